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

/** Fills in what the cooperative knows of a person. Any other field keeps what it held. */
export function completar(tecleado: Tecleado, cuenta: CuentaUsuario): Tecleado {
  const [nombre = tecleado.nombre, segundoNombre = tecleado.segundoNombre] = partirNombre(
    cuenta.firstname,
  );
  const [apellido = tecleado.apellido, segundoApellido = tecleado.segundoApellido] = partirNombre(
    cuenta.lastname,
  );
  return {
    documento: tecleado.documento,
    nombre,
    segundoNombre,
    apellido,
    segundoApellido,
    correo: cuenta.email ?? tecleado.correo,
    telefono: String(cuenta.phone ?? tecleado.telefono),
  };
}
