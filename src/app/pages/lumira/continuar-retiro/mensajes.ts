/*
 * Holds the quote request and the texts of a cash withdrawal, from the rows to confirm to the way
 * it or its cancellation ended. The page hands these to the shared steps and message windows.
 * Refusals take their reason from the answer, while doubtful ends share the wording of
 * ordenEnDuda.
 */
import type { Datos } from '@app/commons/datos';
import {
  errorLumira,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import type { Costos } from '@app/services/lumira/billetera.service';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { motivoInterno } from '@app/services/lumira/respuesta-lumira';
import { ordenEnDuda, sinPrueba, type FinLumira } from '../comun/fin-lumira';
import type { Cotizacion } from '../comun/pasos-lumira';
import { enFormatoUSSinDecimales } from '../comun/montos';

/**
 * Without `aceptada`, cotizar takes only "DAXCCT_200" as a yes; any other code leads to siRechaza.
 */
export const cotizacionDeRetiro: Cotizacion = {
  tipoOperacion: 'CR',
  tipoTransaccion: 'RET',
  referencia: 'Retiros',
  carga: 'Estamos consultando servicio, espere un momento.',
  siRechaza: '/retiros',
};

/**
 * Unlike filasDeCostos, this leaves out costoTransaccion.
 */
export const porConfirmar = (monto: string, costos: Costos): Datos => [
  ['Monto: ', enFormatoUSSinDecimales(monto)],
  ['Tarifa: ', enFormatoUSSinDecimales(costos.costoComision)],
  ['IVA: ', enFormatoUSSinDecimales(costos.costoIVA)],
  ['GMF: ', enFormatoUSSinDecimales(costos.costoGMF)],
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

export const retiroRechazado = (respuesta: Partial<RespuestaLumira>): MensajeLumira =>
  errorLumira(motivoInterno(respuesta), '/retiros');

/** The code of a withdrawal comes once. Without it the money can only be claimed. */
export function retiroEnDuda(lineaAtencion: string): MensajeLumira {
  const enDuda = ordenEnDuda('si tu retiro se generó');
  const Mensaje = `${enDuda.Mensaje} Si el dinero salió de tu billetera, llámanos al ${lineaAtencion}.`;
  // The spread comes first so that the longer text replaces the short one, while the type and the
  // way to "/lumira" stay.
  return { ...enDuda, Mensaje };
}

export const finDeCancelacion = (fin: FinLumira): MensajeLumira =>
  fin.tipo === 'hecha'
    ? {
        Tipo: 'Confirmacion',
        Mensaje: 'Se ha cancelado el retiro exitosamente.',
        Redireccionar: '/retiros',
      }
    : sinPrueba(fin, {
        // No page is named here, unlike in retiroRechazado: after a refused cancellation the page
        // itself moves on to "lumira".
        rechazada: (respuesta) => errorLumira(motivoInterno(respuesta)),
        desconocida: ordenEnDuda('si tu retiro se canceló'),
      });
