import type { Usuario } from '../../../../models/usuario';
import type { TipoIdentificacion } from '../../../../services/cliente/adidentificationtype.service';
import type { CuentaUsuario } from '../../../../services/cliente/user.service';
import type { Pagador } from '../../../../services/pagos-consignaciones/confeccion-pago';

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

/** "María del Mar" is "María del" and "Mar"; a single word has no second part. */
export function separarNombre(texto?: string | null): [primero?: string, segundo?: string] {
  const nombre = texto?.trim();
  if (!nombre) return [];
  const blanco = nombre.lastIndexOf(' ');
  return blanco < 0 ? [nombre] : [nombre.slice(0, blanco), nombre.slice(blanco + 1)];
}

export function elSocioPaga(usuario: Usuario, canalRecaudo: string): Pagador {
  const [primerNombre, segundoNombre] = separarNombre(usuario.nombres);
  const [primerApellido, segundoApellido] = separarNombre(usuario.apellidos);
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

/** Absent until everything but the second names is filled in. */
export function pagadorTecleado(
  tipo: TipoIdentificacion | undefined,
  tecleado: Tecleado,
  canalRecaudo: string,
): Pagador | undefined {
  const valor = (campo: keyof Tecleado) => tecleado[campo].trim() || undefined;
  const obligatorios = ['documento', 'nombre', 'apellido', 'correo', 'telefono'] as const;
  if (!tipo || !obligatorios.every(valor)) return undefined;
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
  const [nombre = tecleado.nombre, segundoNombre = tecleado.segundoNombre] = separarNombre(
    cuenta.firstname,
  );
  const [apellido = tecleado.apellido, segundoApellido = tecleado.segundoApellido] = separarNombre(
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
