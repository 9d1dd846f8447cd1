import { equipoDelNavegador as equipo } from '@app/plataforma/equipo-navegador';
import { comprobarEnvios, idsSocia, socia } from '../envio.testing';
import { DatafonoService } from './datafono.service';
import { ProductolumiraService } from './productolumira.service';

const comercio = { cBpartnerId: 31 };
const punto = { cBpartnerId: 31, cBpartnerLocationId: 42 };
const datafono = { ibktrnDatafonoId: 53, ...punto, celular: '3110000000', estado: 'Libre' };

describe('DatafonoService', () => {
  const telefono = {
    datafonoModel: 'Velora Navegador',
    datafonoPlatform: 'Android',
    datafonoSerial: 'unknown',
    datafonoUuid: '5e1f0a9c3b7d2468',
  };

  comprobarEnvios(DatafonoService, [
    [
      '101 B',
      (datafonos) => datafonos.listarComercioCodigo(socia, '0007'),
      { usuario: socia, objetoVO: { code: '0007', ...idsSocia, isactive: 'Y' } },
    ],
    [
      '102 B',
      (datafonos) => datafonos.listarPuntoComercioCodigo(socia, 31, '01'),
      { usuario: socia, objetoVO: { cBpartnerId: 31, code: '01', ...idsSocia } },
    ],
    [
      '105 B',
      (datafonos) => datafonos.listarDatafono(socia, punto),
      { usuario: socia, objetoVO: { ...idsSocia, cBpartnerId: 31, cBpartnerLocationId: 42 } },
    ],
    [
      '106 B',
      (datafonos) => datafonos.verificarRegistroDatafono(socia, equipo),
      { usuario: socia, objetoVO: { ...idsSocia, ...telefono } },
    ],
    [
      '107 B',
      (datafonos) =>
        datafonos.registrarDatafono(socia, {
          codigoSeguridad: '0099',
          comercio,
          punto,
          equipo,
          datafono,
        }),
      {
        usuario: socia,
        objetoVO: {
          ...idsSocia,
          cBpartnerId: 31,
          cBpartnerLocationId: 42,
          celular: '3007654321',
          codigoSeguridad: '0099',
          ...telefono,
          estado: 'Activado',
          ibktrnDatafonoId: 53,
          isactive: 'Y',
          origenOperacion: 'LMRA',
        },
      },
    ],
  ]);
});

describe('ProductolumiraService', () => {
  comprobarEnvios(ProductolumiraService, [
    [
      '202 B',
      (cuentas) => cuentas.listarProductosLumiraConfiguracionLumira(socia, datafono),
      { usuario: socia, objetoVO: { ...idsSocia, cBpartnerId: 31 } },
    ],
    [
      '203 B',
      (cuentas) => cuentas.listarTipoProductos(socia, ''),
      {
        usuario: socia,
        objetoVO: {
          ...idsSocia,
          identificacion: '52123456',
          tipoIdentificacion: 1,
          tipoLinea: ' ',
        },
      },
    ],
    [
      '204 B',
      (cuentas) => cuentas.productoDetalle(socia, { numeroProducto: '0042 ', tipoLinea: 'DV' }),
      {
        usuario: socia,
        objetoVO: {
          ...idsSocia,
          identificacion: '52123456',
          numeroProducto: '0042 ',
          tipoIdentificacion: 1,
          tipoLineaProducto: 'DV',
        },
      },
    ],
    [
      '205 B',
      (cuentas) =>
        cuentas.productoDetalleCorresponsal(socia, {
          fechaInicial: '01/01/2026 00:00:00',
          fechaFinal: '31/01/2026 23:59:59',
        }),
      {
        tipoOperacion: 12,
        usuario: socia,
        MovimientoCorresponsalDTO: {
          userId: 77,
          ...idsSocia,
          numeroProducto: '',
          tipoIdentifCorresp: 1,
          identificacionCorresp: '52123456',
          fechaFinal: '31/01/2026 23:59:59',
          fechaInicial: '01/01/2026 00:00:00',
        },
      },
    ],
  ]);
});
