import { sumarMontos } from '@app/commons/dinero/sumar-montos';
import type { GiroAnterior } from '@app/services/cliente/giros.service';
import { julian, rosa } from './personas';

/** What the cooperative knows of the cash that its agents have taken. */
export class LibroCorresponsal {
  readonly cupoTotal = 5_000_000;
  cupoDisponible = 3_200_000;
  readonly giros: { codigoOtp: string; ordenante: string; beneficiario: string; monto: number }[] =
    [];
  readonly historial: (GiroAnterior & { documentoOrdenante: string })[] = [
    {
      documentoOrdenante: rosa.documento,
      documentoBeneficiario: julian.documento,
      primerNombreBeneficiario: julian.nombre1,
      primerApellidoBeneficiario: julian.apellido1,
      numeroCelularOrdenante: '3157778899',
    },
  ];

  /** Cash that an agent takes uses their limit up. False when it does not fit. */
  recibir(monto: number): boolean {
    if (monto > this.cupoDisponible) return false;
    this.cupoDisponible = sumarMontos([this.cupoDisponible, -monto]);
    return true;
  }
}

export const libroCorresponsal = () => new LibroCorresponsal();

export const sinCupo = {
  resultado: 'ERROR',
  codigoError: 'CUPO01',
  mensajeError: 'El punto no tiene cupo suficiente.',
};
