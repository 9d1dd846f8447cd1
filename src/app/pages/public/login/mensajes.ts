import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { sinServicio, type Mensaje } from '@app/commons/mensajemodal/mensaje';
import type { DatosEquipo } from '@app/plataforma/equipo';

export const versionVencida: Mensaje = {
  Tipo: 'Error',
  Titulo: '¡Nueva Versión!',
  Mensaje: 'Actualiza la nueva versión disponible, y sigue disfrutando de todos los beneficios.',
};

export const credencialesInvalidas: Mensaje = {
  Tipo: 'Alerta',
  Titulo: 'Credenciales inválidas',
  Mensaje:
    'No se encontró un usuario con los datos ingresados, por favor valídalos e intenta de nuevo.',
  Titulo_btn: 'Regresar',
  MetodoNavegacion: 'root',
  NavegarPagina: '/login',
};

export const terminosPendientes: Mensaje = {
  Tipo: 'Alerta',
  Titulo: 'Lo sentimos',
  Mensaje:
    'Debes aceptar los términos y condiciones, por favor realizarlo desde la oficina digital.',
};

export const registroPendiente: Mensaje = {
  Tipo: 'Alerta',
  Titulo: 'Lo sentimos',
  Mensaje:
    'Debes completar el registro requerido de seguridad, por favor realizarlo desde la oficina digital. ',
};

export const rolRechazado: Mensaje = {
  Tipo: 'Error',
  Titulo: 'Lo sentimos',
  Mensaje: 'El usuario no tiene el rol por defecto para ingresar a la app.',
  MetodoNavegacion: 'root',
  NavegarPagina: '/login',
};

export const sinRol = (lineaAtencion: string): Mensaje => ({
  ...rolRechazado,
  Mensaje: `Al parecer no tienes un rol asignado para esta aplicación. Comunícate con nuestra línea ${lineaAtencion} para más información.`,
});

export const equipoNuevo: Mensaje = {
  Tipo: 'Alerta',
  Titulo: 'Hemos detectado un nuevo dispositivo',
  Mensaje:
    'Tu cuenta se encuentra registrado en otro celular. Por tu seguridad vamos a hacerte algunas preguntas.',
  MetodoNavegacion: 'root',
  NavegarPagina: '/preguntasvalidacion',
};

export const equipoSinComercio = (equipo?: DatosEquipo): Mensaje => ({
  Tipo: 'Alerta',
  Titulo: 'Lo sentimos',
  Mensaje: 'Para continuar con el proceso de apertura, debes registrar este equipo como comercio.',
  MetodoNavegacion: 'root',
  NavegarPagina: '/registrar-datafono',
  Parametros: { ...equipo },
});

export const datafonoAjeno: Mensaje = {
  Tipo: 'Error',
  Titulo: 'Lo sentimos',
  Datos: 'La información de usuario que estás ingresando no corresponde a la información asignada.',
  MetodoNavegacion: 'root',
  NavegarPagina: '/login',
};

export const productosSinCopiar: Mensaje = {
  Tipo: 'Error',
  Titulo: 'Lo sentimos',
  Mensaje: 'Error copiando productos del comercio.',
  MetodoNavegacion: 'root',
  NavegarPagina: '/login',
};

export const ingresoSinServicio = rechazado(sinServicio);
