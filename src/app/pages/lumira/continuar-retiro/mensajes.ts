import type { Datos } from '@app/commons/datos';
import {
  errorLumira,
  listaLumira,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import type { Costos } from '@app/services/lumira/billetera.service';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { motivoInterno } from '@app/services/lumira/respuesta-lumira';
import { ordenEnDuda, sinPrueba, type FinLumira } from '../comun/fin-lumira';
import type { Cotizacion } from '../comun/pasos-lumira';
import { pesos } from '../comun/pesos';
import type { Retiro } from './retiro';

export const cotizacionDeRetiro: Cotizacion = {
  tipoOperacion: 'CR',
  tipoTransaccion: 'RET',
  referencia: 'Retiros',
  carga: 'Estamos consultando servicio, espere un momento.',
  siRechaza: '/retiros',
};

export const porConfirmar = (monto: string, costos: Costos): Datos => [
  ['Monto: ', pesos(monto)],
  ['Tarifa: ', pesos(costos.costoComision)],
  ['IVA: ', pesos(costos.costoIVA)],
  ['GMF: ', pesos(costos.costoGMF)],
];

/** How a withdrawal has ended. */
export const finales = {
  vencido: {
    Tipo: 'Alerta',
    Mensaje: 'Este retiro ya vencio, puede intenterlo nuevamente.',
    Redireccionar: '/retiros',
  },
  procesado: { Tipo: 'Confirmacion', Mensaje: 'El retiro se ha realizado con éxito.' },
} satisfies Record<string, MensajeLumira>;

export const sinRetiro = {
  rechazada: (respuesta: Partial<RespuestaLumira>) =>
    errorLumira(motivoInterno(respuesta), '/retiros'),
  desconocida: ordenEnDuda('si tu retiro se generó'),
};

export const finDeCancelacion = (fin: FinLumira): MensajeLumira =>
  fin.tipo === 'hecha'
    ? {
        Tipo: 'Confirmacion',
        Mensaje: 'Se ha cancelado el retiro exitosamente.',
        Redireccionar: '/retiros',
      }
    : sinPrueba(fin, {
        rechazada: (respuesta) => errorLumira(motivoInterno(respuesta)),
        desconocida: ordenEnDuda('si tu retiro se canceló'),
      });

/** For a member who has left the page before the code came. */
export const codigoDeRetiro = ({ monto, codigo = '' }: Retiro): MensajeLumira => ({
  Tipo: 'Info',
  Ventana: 'Detalle',
  Lista: listaLumira(
    [
      ['El monto a retirar es:', pesos(monto)],
      ['El código para el retiro es:', codigo],
    ],
    'RETIRO EN PROCESO',
  ),
});
