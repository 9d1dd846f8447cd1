import { TestBed } from '@angular/core/testing';
import type { Observable } from 'rxjs';
import type { Usuario } from '@app/models/usuario';
import { comprobarEnvios, enviado, idsSocia, proveedoresDeEnvio, socia } from '../envio.testing';
import { AhorrovistaService } from './ahorrovista.service';
import { AperturaAportesService } from './apertura-aportes.service';
import type { DatosCredito, DatosPreaprobado } from './credito';
import { SolicitudCDATService } from './solicitud-cdat.service';
import { solicitudDeCredito, solicitudPreaprobada } from './solicitud-credito';
import { SolicitudCreditoService } from './solicitud-credito.service';
import { SolicitudahorrocontractualService } from './solicitudahorrocontractual.service';
import { partirNombre } from './validacion-previa';

it.each([
  [undefined, []],
  ['', []],
  ['Ana', ['Ana']],
  [' Ana', [' Ana']],
  ['Ana ', ['Ana', '']],
  ['María del Pilar', ['María del', 'Pilar']],
])('splits the name %j at its last blank', (nombre, partes) => {
  expect(partirNombre(nombre)).toEqual(partes);
});

describe('the request for a credit', () => {
  const ruta = 'ibktrnsolicitudcredito/scdaxcoop-service U';
  const documento = { identificacion: '52123456', tipoIdentificacion: 1 };
  const simulado = {
    monto: 4000000.5,
    fechaDesembolso: '02/03/2026',
    valorCuota: 369900,
    destinoCreditoId: 300001,
    cpoPeriodicidad: { cpoPeriodicidadId: 2, diaPago: 20, diaCorte: 5 },
  };

  const prestamo = { numeroProducto: '50200008841', saldo: 40 };
  const credito = {
    ...simulado,
    producto: {
      prdProductoId: 279,
      codigoProducto: '301',
      tipoComportamiento: 'PR',
      tipoCredito: 'R',
    },
    periocidad: { admPeriodicidadId: 18 },
    formaPago: { valor: 'CAJA' },
    desembolso: 3999960.5,
    plazo: 12,
    tasaTotal: 21.5,
    creditosCancelarList: [prestamo],
    ibktrnSolicitudCreditoId: 7,
    complementoRuta: 'Sol_Cre_7',
  } as DatosCredito;
  const solicitud = () => solicitudDeCredito(credito, { usuario: socia, otp: '01234' });
  const abierta = {
    ...idsSocia,
    ...documento,
    complementoRuta: 'Sol_Cre_7',
    plazo: 12,
    monto: 4000000.5,
    ibkadmLineaId: 279,
    tasa: 21.5,
    cuota: 369900,
    formaPago: 'CAJA',
    admPeriodicidadId: 18,
    destinoCreditoId: 300001,
    fechaDesembolso: '02/03/2026',
    ibktrnSolicitudCreditoId: 7,
    estado: 'PE',
    otp: '01234',
    abonosExtraList: [],
    lineaCreditoVO: { tipoLinea: 'PR', codigoProducto: '301', tipoCredito: 'R' },
    creditoCancelarList: [prestamo],
    desembolso: {
      transferencia: 'N',
      transferenciaTerceros: 'N',
      cancelacionCreditos: 'Y',
      valor: 4000000.5,
    },
    cpoPeriodicidadId: 2,
  };

  const oferta: DatosPreaprobado = {
    ...simulado,
    montoCredito: 4000000.5,
    tasa: 16.9,
    prdProductoId: 179,
    cuotas: 24,
    formaPago: 'A',
    periodicidadId: 19,
    tipoCredito: 'P',
    nombreProducto: 'LIBRE INVERSION',
    codigoProducto: '201',
    entidadId: '14',
  };
  const entrega = {
    formaDesembolso: 'ACT',
    ...documento,
    numeroCuenta: '0042',
    cuentaDestinoId2: '0043',
  } as const;

  comprobarEnvios(SolicitudCreditoService, [
    [
      ruta,
      (creditos) => creditos.solicitarCredito(socia, solicitud()),
      { objetoVO: abierta, usuario: socia, titular: documento },
    ],
    [
      'wflproceso/guardar-service U',
      (creditos) => creditos.wflProceso(socia, solicitud()),
      {
        objetoVO: {
          dataJson: JSON.stringify({ solicitudCredito: abierta }),
          wflTipoProcesoId: 1,
          ...idsSocia,
          tipoIdentificacion: 1,
          identificacion: '52123456',
          monto: 4000000.5,
          estado: 'Radicación',
          nota: 'Solicitud de crédito',
        },
        usuario: socia,
      },
    ],
    [
      ruta,
      (creditos) =>
        creditos.solicitarCredito(
          socia,
          solicitudPreaprobada(oferta, 'Sol_Cre_8', { usuario: socia, entrega, otp: '01234' }),
        ),
      {
        objetoVO: {
          ...idsSocia,
          ...documento,
          complementoRuta: 'Sol_Cre_8',
          plazo: 24,
          monto: 4000000.5,
          ibkadmLineaId: 179,
          tasa: 16.9,
          cuota: 369900,
          formaPago: 'A',
          admPeriodicidadId: 19,
          destinoCreditoId: 300001,
          fechaDesembolso: '02/03/2026',
          otp: '01234',
          estado: 'PE',
          entidadIdPreaprobado: '14',
          abonosExtraList: [],
          lineaCreditoVO: { tipoLinea: 'PR', codigoProducto: '201', tipoCredito: 'P' },
          desembolso: {
            ...documento,
            numeroCuenta: '0042',
            cuentaDestinoId2: '0043',
            formaDesembolso: 'ACT',
            abonoCuenta: 'Y',
            abonoCuentaTerceros: 'N',
            cheque: 'N',
            efectivo: 'N',
            transferencia: 'N',
            transferenciaTerceros: 'N',
            cancelacionCreditos: 'N',
            valor: 4000000.5,
          },
        },
        entidadIdPreAprobado: '14',
        usuario: socia,
        titular: documento,
      },
    ],
  ]);
});

// The simulated back end checks each record, but not the text inside it.
describe('the content of an application', () => {
  const usuario: Usuario = {
    ...socia,
    origenOperacion: 'WEB',
    socioNegocio: '01',
    puntoVenta: '7',
  };
  const titular = { tipoIdentificacion: 1, identificacion: '52123456' };
  const canal = { canalServicio: 'WEB', socioNegocio: '01', puntoVenta: '7' };
  const producto = { prdProductoId: 900, codigoProducto: 12, nombreProducto: 'Semilla' };
  const periodicidad = { codigo: 'T', nombre: 'Trimestral', tipoPeriodo: 'M' };

  const cuerpo = (llamada: Observable<unknown>) =>
    JSON.parse(enviado(llamada).serializeBody() as string) as {
      usuario: Usuario;
      objetoVO: { dataJson: string };
    };
  const contenido = (llamada: Observable<unknown>) => cuerpo(llamada).objetoVO.dataJson;

  beforeEach(() => TestBed.configureTestingModule({ providers: proveedoresDeEnvio }));

  it.each([
    ['Y', { snSolicitarTarjetaNo: 'N', snSolicitarTarjetaSi: 'Y', snSolicitartarjeta: true }],
    ['N', { snSolicitarTarjetaNo: 'Y', snSolicitarTarjetaSi: 'N', snSolicitartarjeta: false }],
    [undefined, { snSolicitarTarjetaNo: 'Y', snSolicitartarjeta: false }],
  ])('of a savings account tells the card answer %s', (tarjeta, miembros) => {
    const montos = { prdProductoId: 901, manejaMontoApertura: 'N', valorMontoApertura: 5000 };
    const solicitud = { producto, montos, tarjeta, fechaInicio: '2026-03-04' };
    const ahoAlaVistaData = {
      clasificacion: 'AV',
      formaPago: 'CAJA',
      wflTipoProcesoId: 3,
      ...idsSocia,
      tipoIdentificacion: 1,
      ...miembros,
      ctaExentaGravamen: false,
      identificacion: '52123456',
      ...canal,
      nota: 'Solicitud de AHORRO A LA VISTA',
      estado: 'Radicación',
      montoApertura: 5000,
      monto: 5000,
      codigoProducto: 12,
      prdProductoId: 901,
      fechaInicio: '2026-03-04',
      terminosYcondiciones: 'Y',
    };
    expect(
      contenido(
        TestBed.inject(AhorrovistaService).putConfirmacionApertura(usuario, solicitud, 'CAJA'),
      ),
    ).toBe(JSON.stringify({ ahoAlaVistaData }));
  });

  it('of contributions names no account without automatic debit', () => {
    const solicitud = { producto, monto: '120000.00', cuota: 60000, periodicidad };
    expect(
      contenido(TestBed.inject(AperturaAportesService).guardarAportes(usuario, solicitud)),
    ).toBe(
      JSON.stringify({
        ...titular,
        nombre: 'Ana María Ríos',
        prdProductoId: 900,
        montoApertura: '120000.00',
        cuotaAhorro: 60000,
        periodicidadPagoCuota: 'M',
        terminosYcondiciones: true,
        prdProductoIdCuentas: 900,
        clasificacion: 'AT',
        wflTipoProcesoId: 2,
        ...idsSocia,
        monto: '120000.00',
        nota: 'Solicitud de Aportes',
        estado: 'Radicación',
        codigoProducto: 12,
        ...canal,
        cuentaDebitoAutomatico: false,
        productoDebitoAutomatico: '',
      }),
    );
  });

  it('of contractual savings repeats its record, and leaves the member as they are', () => {
    const socio = { ...usuario, cBpartnerId: 5512 };
    const enviada = cuerpo(
      TestBed.inject(SolicitudahorrocontractualService).enviarDatosSolicitudAhorroContractual(
        socio,
        {
          productoLinea: producto,
          periodicidad,
          plazoMes: '6',
          valorAhorro: 1500.5,
          renovacionAuto: false,
          otp: '01234',
        },
      ),
    );
    const { dataJson, ...registro } = enviada.objetoVO;
    expect(dataJson).toBe(JSON.stringify(registro));
    expect(registro).toMatchObject({
      ...canal,
      canalServicio: 'APPM',
      prdProductoId: '12',
      codigoProducto: '12',
      periodicidadPagoCuota: 'M',
    });
    expect([enviada.usuario.cBpartnerId, socio.cBpartnerId]).toEqual([1, 5512]);
  });

  it('leaves out what the back end gave as null, and so does its record', () => {
    const socio = { ...usuario, socioNegocio: null } as unknown as Usuario;
    const solicitud = { producto, monto: 120000, cuota: 60000, periodicidad };
    const { objetoVO } = cuerpo(
      TestBed.inject(AperturaAportesService).guardarAportes(socio, solicitud),
    );
    expect(JSON.stringify(objetoVO)).not.toContain('socioNegocio');
  });

  it('of a term deposit has the simulated figures, and 0 for a rate that is missing', () => {
    const llamada = TestBed.inject(SolicitudCDATService).guardarSolicitud(usuario, {
      producto,
      monto: 1000000.12,
      plazo: 6,
      periodicidad,
      rendimiento: {
        fechaVenc: '04/09/2026',
        plazoDias: 180,
        montoInteres: 10,
        montoRteFuente: 1,
        montoTotal: 20,
        tasaInteres: '',
      },
      destino: { numeroProducto: '42', nombreLinea: 'A', codigoProducto: 1, destinoIntereses: 'C' },
      renovacionAutomatica: false,
    });
    expect(contenido(llamada)).toBe(
      JSON.stringify({
        prdProductoId: 12,
        monto: 1000000.12,
        plazo: 6,
        periodoCapitalizacion: 'T',
        fechaVencimiento: '04/09/2026',
        plazoDias: 180,
        montoInteresPorPeriodo: 10,
        montoReteFuente: 1,
        montoTotalPagarIntereses: 20,
        tasaInteres: 0,
        tipoIdentificacion: 1,
        identification: '52123456',
      }),
    );
  });
});
