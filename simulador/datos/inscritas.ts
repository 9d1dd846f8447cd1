/*
 * Supplies the enrolled accounts with which one demonstration member starts. Each entry merges the
 * sender's shared fields with those of its destination and passes through `inscribir`, which sets
 * the identifier and the creation data last, so that these win over whatever the account brought
 * along.
 */
import type { CuentaInscrita } from '@app/services/transferencias/ibktrninscuentas.service';

/** An enrolled account as the back end keeps it. */
export type Inscrita = CuentaInscrita & { ibktrnInsCuentasId: number };

/** What the back end itself adds to an account that is enrolled. */
export const inscribir = (
  ibktrnInsCuentasId: number,
  cuenta: Omit<CuentaInscrita, 'ibktrnInsCuentasId'>,
): Inscrita => ({
  ...cuenta,
  ibktrnInsCuentasId,
  created: '2026-03-02T10:15:00',
  createdby: 101,
  envioemail: null,
});

const deAna = {
  adClientId: 1000000,
  adOrgId: 14,
  identificacion: '52112233',
  tipoIdentificacion: 1,
  estado: 'A',
  estadoR: 'Activada',
  isactive: 'Y',
  origenOperacion: 'APPM',
};

/**
 * Builds new records on every call, so changing one list leaves the next untouched. The first
 * number ends in a blank, so it equals '40100612094' only once trimmed.
 */
export const inscritasDeAna = (): Inscrita[] => [
  inscribir(71, {
    ...deAna,
    cuentaOrigenId: '40100612094 ',
    numCuentaDestAlias: 'Carlos',
    numeroCuentaDest: '40100612094 ',
    nombreTitular: 'Carlos Mejía Duque',
    identificacionDest: '52223344',
    tipoIdentificacionDest: 1,
    tipo: 'E',
    tipoR: 'Entidad',
    tipoProductoDest: 'DV',
    imagenContacto: '3',
  }),
  inscribir(72, {
    ...deAna,
    numCuentaDestAlias: 'Arriendo',
    numeroCuentaDest: '0088123407',
    nombreTitular: 'Inmobiliaria El Prado',
    identificacionDest: '900123456',
    tipoIdentificacionDest: '2',
    tipo: 'O',
    tipoR: 'Otra entidad',
    bancoIdDest: 7,
    tipoCuentaDest: 'AH',
    tipoCuentaDestR: 'Cuenta de ahorros',
    imagenContacto: '5',
  }),
];
