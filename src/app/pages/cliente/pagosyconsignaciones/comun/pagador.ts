import type { Usuario } from '@app/models/usuario';
import type { TipoIdentificacion } from '@app/services/cliente/adidentificationtype.service';
import type { CuentaUsuario } from '@app/services/cliente/user.service';
import type { Pagador } from '@app/services/pagos-consignaciones/confeccion-pago';
import { partirNombre } from '@app/services/solicitudes/validacion-previa';

export const sinTeclear = {
  documento: '',
  nombre: '',
  segundoNombre: '',
  apellido: '',
  segundoApellido: '',
  correo: '',
  telefono: '',
};

/** What stands in the fields that ask who pays. */
export type Tecleado = typeof sinTeclear;

export function elSocioPaga(usuario: Usuario, canalRecaudo: string): Pagador {
  const [primerNombre, segundoNombre] = partirNombre(usuario.nombres);
  const [primerApellido, segundoApellido] = partirNombre(usuario.apellidos);
  return {
    identificationType: usuario.tipoIdentificacion,
    identification: usuario.identificacion,
    primerNombre,
    segundoNombre,
    primerApellido,
    segundoApellido,
    email: usuario.email,
    telefono: usuario.mobile,
    canalRecaudo,
  };
}

const obligatorios = ['documento', 'nombre', 'apellido', 'correo', 'telefono'] as const;

/** The first field that must still be filled in. */
export const campoQueFalta = (tipo: TipoIdentificacion | undefined, tecleado: Tecleado) =>
  tipo ? obligatorios.find((campo) => !tecleado[campo].trim()) : 'tipo';

/** Absent until everything but the second names is filled in. */
export function pagadorTecleado(
  tipo: TipoIdentificacion | undefined,
  tecleado: Tecleado,
  canalRecaudo: string,
): Pagador | undefined {
  const valor = (campo: keyof Tecleado) => tecleado[campo].trim() || undefined;
  if (!tipo || campoQueFalta(tipo, tecleado)) return undefined;
  return {
    identificationType: tipo.code,
    identification: valor('documento'),
    primerNombre: valor('nombre'),
    segundoNombre: valor('segundoNombre'),
    primerApellido: valor('apellido'),
    segundoApellido: valor('segundoApellido'),
    email: valor('correo'),
    telefono: valor('telefono'),
    canalRecaudo,
  };
}

/** What the cooperative knows of a person, by the field that takes it. */
export function sabidoDe({ firstname, lastname, email, phone }: CuentaUsuario): Partial<Tecleado> {
  const [nombre, segundoNombre] = partirNombre(firstname);
  const [apellido, segundoApellido] = partirNombre(lastname);
  return {
    nombre,
    segundoNombre,
    apellido,
    segundoApellido,
    correo: email,
    telefono: phone?.toString(),
  };
}

/** Fills in what a lookup has found. Of the other fields, those that an earlier lookup filled are emptied. */
export function completar(
  tecleado: Tecleado,
  sabido: Partial<Tecleado>,
  anterior: Partial<Tecleado>,
): Tecleado {
  const completo = { ...tecleado };
  for (const campo of Object.keys(tecleado) as (keyof Tecleado)[]) {
    completo[campo] = sabido[campo] || (tecleado[campo] === anterior[campo] ? '' : tecleado[campo]);
  }
  return completo;
}
