import { enElMes } from './cuenta';

/** A signature as the signature server keeps it. */
export interface FirmaGuardada {
  celular: string;
  firmaId: number;
  documentoId: number;
  cadenaDocumentoId: string;
  entidad: string;
  nombreDocumento: string;
  descripcionDocumento: string;
  fechaCreacion: Date;
  fechaActualizacion: Date;
  /** With 3 the key is handed to the app; otherwise the member is sent a code. */
  tipoFirmaId: 1 | 3;
  otp?: string;
  firmada: boolean;
  procesada: boolean;
}

const firma = (
  numero: number,
  nombreDocumento: string,
  descripcionDocumento: string,
  cambios: Partial<FirmaGuardada> = {},
): FirmaGuardada => ({
  celular: '3001112233',
  firmaId: 700 + numero,
  documentoId: 300 + numero,
  cadenaDocumentoId: `VL-00${4810 + numero}`,
  entidad: 'VELORA',
  nombreDocumento,
  descripcionDocumento,
  fechaCreacion: enElMes(-1, 20 + numero),
  fechaActualizacion: enElMes(-1, 20 + numero),
  tipoFirmaId: 1,
  firmada: false,
  procesada: false,
  ...cambios,
});

/** Ana's: one of each kind to sign, and one that she has signed. */
export const firmasDeDemostracion = (): FirmaGuardada[] => [
  firma(1, 'Autorización de datos', 'Autorización para tratar tus datos personales', {
    fechaActualizacion: new Date(enElMes(-1, 22).setHours(15, 4, 9)),
    firmada: true,
    procesada: true,
  }),
  firma(2, 'Pagaré', 'Pagaré y carta de instrucciones de tu crédito educativo'),
  firma(3, 'Reglamento de ahorro', 'Aceptación del reglamento de tu cuenta Tivra Ágil', {
    tipoFirmaId: 3,
    otp: '583920',
  }),
];
