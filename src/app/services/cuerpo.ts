import type { Configuracion } from '@app/commons/config/configuracion';
import type { Usuario } from '@app/models/usuario';

/** The member's ids as they stand in the record of nearly every request. */
export const ids = ({ adClientId, adOrgId }: Usuario) => ({ adClientId, adOrgId });

/** The same two of the app itself, for requests made without a session. They are texts. */
export const idsPublicos = ({ AdClientId, OrgId }: Configuracion) => ({
  adClientId: AdClientId,
  adOrgId: OrgId,
});

/** Who somebody is by document. A member's own record has both members too. */
export interface Documento {
  tipoIdentificacion: number | string;
  identificacion: string;
}

export const documentoDe = ({ tipoIdentificacion, identificacion }: Usuario) => ({
  tipoIdentificacion,
  identificacion,
});
