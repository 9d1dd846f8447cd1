import { equipoDelNavegador } from '@app/plataforma/equipo-navegador';
import type { TransferenciaPasada } from '@app/services/transferencias/transferencia.service';
import { ahorroParaRecargar, mateo, valentina } from './billeteras';
import { bolsillosDeAna, type Bolsillo } from './bolsillos';
import type { Cuenta } from './cuenta';
import { inscritasDeAna, type Inscrita } from './inscritas';
import {
  productosDeAna,
  productosDeCarlos,
  productosDeLaTienda,
  productosDeLucia,
} from './productos';

/** The member's record as the password check gives it, without the token. */
export interface DatosUsuario {
  adClientId: number;
  adOrgId: number;
  userId: number;
  username: string;
  tipoIdentificacion: number;
  identificacion: string;
  nombre: string;
  nombres: string;
  apellidos: string;
  mobile: string;
  email: string;
  remoteAddress: string;
  ultimoAcceso: string;
  defaultRol: number;
  perfilProducto: string;
  keyUser: string;
  fechaExpedicion?: string;
  socioNegocio?: string;
  puntoVenta?: string;
  cBpartnerIdentification?: string;
  cBpartnerName?: string;
}

export interface Socio {
  usuario: DatosUsuario;
  clave: string;
  /** Keeps the member out until something has been done about it. */
  pendiente?: 'SR' | 'NUOD' | 'TYC' | 'CC' | 'RR';
  /** The role that the user lookup tells, when it is another one than the password check's. */
  rolConsultado?: number;
  /** Phones that this member has registered, by their identifier. */
  telefonos: string[];
  preguntas: { question: string; answer: string }[];
  cuentas: Cuenta[];
  /** Accounts of others that this member has enrolled to send money to. */
  inscritas: Inscrita[];
  bolsillos: Bolsillo[];
  transferencias: (TransferenciaPasada & { fechaTransferencia: string })[];
  /** Announcements that this member no longer wants to see. */
  anunciosOcultos: Set<string>;
}

export const rolCliente = 148;
export const rolComercio = 147;
export const rolCorresponsal = 140001;

/** What only some records have. The app passes it on where it is there. */
const fichaCompleta = {
  fechaExpedicion: '2008-03-14',
  socioNegocio: '01',
  puntoVenta: '14',
  cBpartnerIdentification: '890900100',
  cBpartnerName: 'Cooperativa Velora',
};

/** People whom anybody may sign in as to try the app. */
export const sociosDeDemostracion = (): Socio[] => [
  crearSocio(
    101,
    '3001112233',
    'Ana María',
    'Ríos Cardona',
    {
      cuentas: productosDeAna(),
      inscritas: inscritasDeAna(),
      bolsillos: bolsillosDeAna(),
      telefonos: [equipoDelNavegador.uuid],
    },
    fichaCompleta,
  ),
  crearSocio(102, '3002223344', 'Carlos', 'Mejía Duque', { cuentas: productosDeCarlos() }),
  crearSocio(103, '3003334455', 'Lucía', 'Torres Marín', {
    pendiente: 'CC',
    cuentas: productosDeLucia(),
    telefonos: [equipoDelNavegador.uuid],
  }),
  crearSocio(
    131,
    valentina,
    'Valentina',
    'Gómez Arango',
    {
      cuentas: ahorroParaRecargar('40100731015'),
      telefonos: [equipoDelNavegador.uuid],
    },
    fichaCompleta,
  ),
  crearSocio(132, mateo, 'Mateo', 'Salazar Peña', {
    cuentas: ahorroParaRecargar('40100731023'),
    telefonos: [equipoDelNavegador.uuid],
  }),
  crearSocio(
    104,
    '3004445566',
    'Tienda',
    'La Esquina',
    { cuentas: productosDeLaTienda() },
    { defaultRol: rolComercio },
  ),
  // The sign-in admits an agent only when the password check calls them a client.
  crearSocio(105, '3006660101', 'Papelería', 'Central', {
    rolConsultado: rolCorresponsal,
    telefonos: [equipoDelNavegador.uuid],
  }),
];

export function crearSocio(
  userId: number,
  username: string,
  nombres: string,
  apellidos: string,
  socio: Partial<Socio> = {},
  usuario: Partial<DatosUsuario> = {},
): Socio {
  return {
    usuario: {
      adClientId: 1000000,
      adOrgId: 14,
      userId,
      username,
      tipoIdentificacion: 1,
      identificacion: `52${username.slice(-6)}`,
      nombre: `${nombres} ${apellidos}`,
      nombres,
      apellidos,
      mobile: username,
      email: `${username}@correo.example`,
      remoteAddress: '192.168.1.23',
      ultimoAcceso: '24/12/2026 08:15:42',
      defaultRol: rolCliente,
      perfilProducto: 'agil',
      keyUser: `LLAVE${username}`,
      ...usuario,
    },
    clave: '1357',
    telefonos: [],
    preguntas: [
      { question: '¿Cuál fue tu primer trabajo?', answer: 'panadería' },
      { question: '¿Cómo se llamaba tu primera mascota?', answer: 'canela' },
      { question: '¿En qué barrio creciste?', answer: 'laureles' },
      { question: '¿Cuál es tu comida preferida?', answer: 'ajiaco' },
      { question: '¿Cuál es el segundo nombre de tu madre?', answer: 'inés' },
    ],
    cuentas: [],
    inscritas: [],
    bolsillos: [],
    transferencias: [],
    anunciosOcultos: new Set(),
    ...socio,
  };
}
