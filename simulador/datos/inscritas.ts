import type { CuentaInscrita } from '../../src/app/services/transferencias/ibktrninscuentas.service';

export const inscritasDeAna = (): CuentaInscrita[] => [
  {
    ibktrnInsCuentasId: 71,
    numCuentaDestAlias: 'Carlos',
    numeroCuentaDest: '40100612094 ',
    nombreTitular: 'Carlos Mejía Duque',
    identificacionDest: '52223344',
    tipoIdentificacionDest: 1,
    tipo: 'E',
    tipoR: 'Entidad',
    tipoProductoDest: 'DV',
    imagenContacto: '3',
  },
  {
    ibktrnInsCuentasId: 72,
    numCuentaDestAlias: 'Arriendo',
    numeroCuentaDest: '0088123407',
    nombreTitular: 'Inmobiliaria El Prado',
    identificacionDest: '900123456',
    tipoIdentificacionDest: 2,
    tipo: 'O',
    tipoR: 'Otros bancos',
    bancoIdDest: 7,
    tipoCuentaDest: 'AH',
    imagenContacto: '5',
  },
];
