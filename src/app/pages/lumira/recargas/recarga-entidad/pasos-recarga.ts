/*
 * Carries a top-up through its steps: the code, the quotes, the confirmation, and then the money.
 * Without the authorizer the wallet is simply credited and the end is told. With it the debit goes
 * first, the credit follows only once the debit is proved, and a pending note is reworded along
 * the way to say what the member must know if things stop there. A refused credit may be tried
 * again with a new code, but the debit is sent only once. Any step before the money that yields
 * nothing ends the run.
 */
import { inject, Injectable } from '@angular/core';
import { from } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import { sumarMontos } from '@app/commons/dinero/sumar-montos';
import { juzgarOrden } from '@app/commons/ordenes/veredicto';
import { leer } from '@app/commons/respuestas/lectura';
import { errorLumira } from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import type { Usuario } from '@app/models/usuario';
import type { RespuestaFerrox } from '@app/services/ferrox/ferrox.service';
import type { Costos } from '@app/services/lumira/billetera.service';
import { RecargasLumiraService, type Recarga } from '@app/services/lumira/recargas-lumira.service';
import type { FinLumira } from '../../comun/fin-lumira';
import { PasosLumira, type Cotizacion } from '../../comun/pasos-lumira';
import { Pendientes } from '../../comun/pendientes';
import { filasDeCostos } from '../../comun/montos';
import { Autorizador } from '../autorizador';
import {
  abonoEnBilletera,
  contarAbono,
  debitoEnDuda,
  esRepetible,
  preguntaDeRepeticion,
  trasElDebito,
  type Debito,
} from './fin-recarga';

/**
 * Its loading text also serves the authorizer's quote, so the two queries show the member the same
 * wait.
 */
const cotizacion: Cotizacion = {
  tipoOperacion: 'TR',
  tipoTransaccion: 'CON',
  referencia: 'Recarga desde Entidad',
  carga: 'Estamos consultando servicio, espere un momento.',
  siRechaza: 'recargas',
};

const recargando = 'Estamos realizando la recarga. Un momento por favor.';

/** A top-up from the code to the end. Once confirmed, it goes on whether or not its page stays. */
@Injectable({ providedIn: 'root' })
export class PasosRecarga {
  private readonly config = inject(AppConfig).configuracion;
  private readonly pasos = inject(PasosLumira);
  private readonly pendientes = inject(Pendientes);
  private readonly recargas = inject(RecargasLumiraService);
  private readonly autorizador = inject(Autorizador);
  private readonly mensajes = inject(MensajeLumiraService);

  readonly activo = this.pasos.activo;

  recargar(usuario: Usuario, recarga: Recarga): Promise<void> {
    return this.pasos.mover(async () => {
      // The code is not checked at this point; it is kept and sent with the credit. Without one
      // the run ends before anything is quoted.
      const otp = await this.pedirCodigo();
      if (!otp) return;
      // Holds the quote of a debit, not a debit that was made. It stays undefined while the
      // authorizer is off, and its presence later decides between debit with credit and credit
      // alone.
      let debito: RespuestaFerrox | undefined;
      if (this.config.activoFerrox === 'Y') {
        debito = await this.consultarComisionFerrox(recarga);
        if (!debito) return;
      }
      const costos = await this.pasos.cotizar(cotizacion, recarga.monto);
      // The window opens only if the partner's quote has come. No money has moved yet, so leaving
      // here needs nothing undone.
      if (!costos || !(await this.confirmarDatos(recarga, costos, debito))) return;

      if (debito) {
        // The authorizer debits without a session, but the partner wants one for the credit.
        if (!(await this.pasos.comprobarSesion(recargando, usuario))) return;
        return this.recargarConDebito(usuario, recarga, otp, debito);
      }
      // No product was debited on this path, so the end is told by contarAbono; the wording of
      // trasElDebito would speak of money that has left.
      const abono = await this.mensajes.mientras(recargando, this.abonar(usuario, recarga, otp));
      return this.pasos.contar(contarAbono(abono));
    });
  }

  private pedirCodigo(): Promise<string | undefined> {
    return this.pasos.pedirCodigo('recarga', 'recarga-entidad');
  }

  private async consultarComisionFerrox(recarga: Recarga): Promise<RespuestaFerrox | undefined> {
    const pedida = this.autorizador.transar((cabeceras) =>
      this.recargas.cotizarDebito(recarga, cabeceras),
    );
    // The request is already under way when from wraps its promise, so subscribing again would not
    // send a second one.
    const cotizada = await this.mensajes.consultar(cotizacion.carga, from(pedida));
    if (cotizada?.tipo === 'hecha') return cotizada.prueba;
    // A quote that ended badly is told here, while an absent one stops the run without a message
    // from this method.
    if (cotizada) this.mensajes.mostrar(errorLumira(cotizada.texto, '/recargas'));
    return undefined;
  }

  private confirmarDatos({ monto }: Recarga, costos: Costos, debito?: RespuestaFerrox) {
    // Two quotes end in one row: fees of '500' from the partner and '300' from the authorizer go
    // in as [500, 300], and without a debit the second is 0. The result replaces the partner's own
    // costoTransaccion in the rows below.
    const costoTransaccion = sumarMontos(
      [costos, debito].map((parte) => Number(parte?.costoTransaccion ?? 0)),
    );
    return this.mensajes.confirmar([
      ['Punto: ', this.config.Billetera],
      ...filasDeCostos(monto, { ...costos, costoTransaccion }),
    ]);
  }

  private async recargarConDebito(
    usuario: Usuario,
    recarga: Recarga,
    otp: string,
    { idCotizacion }: RespuestaFerrox,
  ): Promise<void> {
    const { monto } = recarga;
    const debito = { monto, idCotizacion, lineaAtencion: this.config.lineaAtencion };
    // Noted before the debit is sent, and worded for a debit in doubt, because from the next
    // request on the money may have moved. The steps below change the message of this same object,
    // which concluir receives at the end.
    const pendiente = this.pendientes.anotar('Recarga', monto, debitoEnDuda(debito));

    const abonar = async (codigo: string) => {
      // Set before the request leaves: the debit is proved but the credit has no answer yet, so
      // the note must already say that the money is out. On a repetition this also replaces the
      // refusal of the attempt before.
      pendiente.mensaje = trasElDebito({ tipo: 'desconocida' }, debito);
      const abono = await this.abonar(usuario, recarga, codigo);
      pendiente.mensaje = trasElDebito(abono, debito);
      return abono;
    };
    const debitarYAbonar = async () => {
      const retiro = await this.autorizador.transar((cabeceras) =>
        this.recargas.debitar(recarga, idCotizacion, cabeceras),
      );
      // There is no credit unless the debit is proved.
      if (retiro.tipo === 'hecha') return abonar(otp);
      // A debit that ended otherwise is told with its own reason, whereas an unknown one keeps the
      // note's first wording. Both return undefined, so the loop below is not entered.
      if (retiro.tipo !== 'desconocida') pendiente.mensaje = errorLumira(retiro.texto, '/recargas');
      return undefined;
    };

    let abono = await this.sinSalida(debitarYAbonar());
    // The partner checks the code only now, when a slip of the finger would strand the money.
    while (abono && esRepetible(abono) && (await this.quiereRepetir(abono, debito))) {
      const otro = await this.pedirCodigo();
      // Without a new code abono stays as it was, and the same question comes again. The loop ends
      // only when the member declines it or the credit ends in a way that must not be repeated.
      if (otro) abono = await this.sinSalida(abonar(otro));
    }
    // Reached after an unproved debit, a finished credit and a declined repetition alike, with the
    // message that was set last.
    await this.pendientes.concluir(pendiente);
  }

  private async abonar(usuario: Usuario, recarga: Recarga, otp: string): Promise<FinLumira> {
    // The criterion looks inside the answer as well: a DAXRDE_200 that holds an RDE_409 counts as
    // refused, not as done.
    return juzgarOrden(await leer(this.recargas.abonar(usuario, recarga, otp)), abonoEnBilletera);
  }

  private quiereRepetir(abono: FinLumira, debito: Debito): Promise<boolean | undefined> {
    const { filas, texto } = preguntaDeRepeticion(abono, debito);
    return this.mensajes.confirmar(filas, texto, { cierre: 'nadie' });
  }

  /** Who got past this window could sign out, which would drop the credit without a word. */
  private sinSalida<Fin>(pasos: Promise<Fin>): Promise<Fin> {
    return this.mensajes.mientras(recargando, pasos, { cierre: 'nadie' });
  }
}
