import { z } from 'zod';
import { puntosDeServicio } from '../datos/puntos';
import { servicioLumira } from './billetera-comun';

const listar = (codigo: string, ...tipos: string[]) =>
  servicioLumira(codigo, z.strictObject({}), () =>
    puntosDeServicio.filter(({ tipo }) => tipos.includes(tipo)),
  );

/** Where the wallet's cash is handed out and taken in. */
export const puntos = [
  listar('DAXCPB', 'baloto'),
  listar('DAXCPW', 'tivra'),
  listar('DAXCPT', 'baloto', 'tivra'),
];
