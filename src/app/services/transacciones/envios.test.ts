/*
 * Checks what three services send for a member, without asserting anything about answers. Each
 * table handed to `comprobarEnvios` has rows of a label, a call on the service and the body
 * expected of that call. The bodies are written out in full, so a member renamed or moved in a
 * service has to be changed here too. One further test looks at the method of a request.
 */
import { TestBed } from '@angular/core/testing';
import { comprobarEnvios, enviado, idsSocia, proveedoresDeEnvio, socia } from '../envio.testing';
import { CodigootpService } from './codigootp.service';
import { GrupobolsilloService } from './grupobolsillo.service';
import { VentaService } from './venta.service';

describe('CodigootpService', () => {
  // The destination differs from the member's own mobile, 3007654321, so a mix-up of the two would
  // show.
  const sms = { destino: '3110000000', asunto: 'Retiro', mensaje: 'Tu código' };

  // The same `sms` goes through both gateways: the first takes its members flat beside `usuario`,
  // the second wants subject and text nested under `mensaje`. In the withdrawal row
  // `canalServicio` comes from the configuration, not from the member.
  comprobarEnvios(CodigootpService, [
    [
      'cli-sedpe/op-sedpe-pservice tipo',
      (codigos) =>
        codigos.GenerarOTP_Retiro({ numeroProducto: '0042 ', montoTrn: 1000000.12 }, socia),
      {
        tipoOperacion: 8,
        sedpeGenerarOTPDTO: {
          userId: 77,
          ...idsSocia,
          tipoIdentif: 1,
          identificacion: '52123456',
          numeroProducto: '0042 ',
          tipoTransaccion: 'RT',
          canalServicio: 'OPERACION',
          montoTrn: 1000000.12,
          numeroCelular: '3007654321',
        },
        usuario: socia,
      },
    ],
    [
      'envios-sms/mensajes-service U',
      (codigos) => codigos.enviarSMS(sms, socia),
      { ...sms, usuario: socia },
    ],
    [
      'vtu/sms-service U',
      (codigos) => codigos.enviarOTP_SMS(sms, socia),
      {
        cuerpo: {
          destino: '3110000000',
          mensaje: { asunto: 'Retiro', mensaje: 'Tu código' },
          servicio: { metodoEnvio: 'sms' },
        },
        usuario: socia,
      },
    ],
    [
      'congen/csv-service U',
      (codigos) => codigos.tiempoCodOTP(socia),
      {
        admSystemVariablesVO: { ...idsSocia, isactive: 'Y', systemVariable: 'TIEMPO_EXP_OTP' },
        objetoVO: { ...idsSocia, identification: '52123456' },
        usuario: socia,
      },
    ],
  ]);
});

describe('GrupobolsilloService', () => {
  // The blank at the end is deliberate input: '0042 ' is expected back as '0042 ' in every body
  // that names the account, so trimming it in the service would break these rows.
  const cuenta = { id: 501, numeroProducto: '0042 ' };
  const bolsillo = { ibktrnInsBolsilloId: 31, nombre: 'Viaje', montoAsignado: 50000 };
  // Name and amount must also arrive as given: ' Viaje' keeps its leading blank and '50000' stays
  // text, while the amount of the existing pocket above stays the number 50000.
  const nuevo = { nombre: ' Viaje', monto: '50000' };

  // The pocket's id, 31, is expected as `ibktrnInsBolsilloId` when deleting but as
  // `ibktrnInsBolsillosId` when updating.
  comprobarEnvios(GrupobolsilloService, [
    [
      'ibktrninsBolsillo/listar-service U',
      (bolsillos) => bolsillos.listarBolsillos(socia, cuenta),
      { usuario: socia, objetoVO: { ...idsSocia, userId: 77, numeroProducto: '0042 ' } },
    ],
    [
      'ibktrninsBolsillo/borrar-service U',
      (bolsillos) => bolsillos.eliminarBolsillo(socia, cuenta, bolsillo),
      {
        usuario: socia,
        objetoVO: {
          ibktrnInsBolsilloId: 31,
          adOrgId: 15,
          adClientId: 1000000,
          userId: 77,
          numeroProducto: '0042 ',
        },
      },
    ],
    [
      'ibktrninsBolsillo/guardar-service U',
      (bolsillos) => bolsillos.guardarBolsillo(socia, cuenta, nuevo),
      {
        usuario: socia,
        objetoVO: {
          ibktrnInsCuentasAmparadasId: 18,
          adOrgId: 15,
          adClientId: 1000000,
          numeroProducto: '0042 ',
          bolsillo: ' Viaje',
          montoAsignado: '50000',
          estado: 'A',
          fecha_expedicion: '03-03-2019',
        },
      },
    ],
    [
      'ibktrninsBolsillos/actualizar-service U',
      (bolsillos) => bolsillos.actualizarBolsillo(socia, bolsillo),
      {
        usuario: socia,
        objetoVO: {
          ibktrnInsBolsillosId: 31,
          nomBolsillo: 'Viaje',
          montoAsignado: 50000,
          estado: 'A',
        },
      },
    ],
  ]);

  // Guards the `metodo: 'PUT'` option of `guardarBolsillo`, which the expected body in the table
  // can't show.
  it('creates a pocket with PUT, the only way that the back end takes', () => {
    TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
    const bolsillos = TestBed.inject(GrupobolsilloService);
    expect(enviado(bolsillos.guardarBolsillo(socia, cuenta, nuevo)).method).toBe('PUT');
  });
});

describe('VentaService', () => {
  // `mobile` must be the number asked about, 3110000000, and not the one in the member's own
  // record.
  comprobarEnvios(VentaService, [
    [
      '405 B',
      (ventas) => ventas.ConsultarNumero(socia, '3110000000'),
      { usuario: socia, objetoVO: { ...idsSocia, mobile: '3110000000' } },
    ],
  ]);
});
