/*
 * Collects the document type, its number, its day of issue and an account number, and joins them
 * with the member's own account into the identity that later steps extend. The constructor decides
 * how the page starts: with an account it loads the document types, without one it shows a message
 * that leads back to choose. datos stays undefined until every field passes its rule.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { cargandoInformacion } from '@app/commons/mensajemodal/mensajes-comunes';
import { leerTextoJson } from '@app/commons/navegacion/forma';
import { parametro } from '@app/commons/navegacion/registro-recibido';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { esDiaDeExpedicion } from '@app/commons/persona';
import { Consultas } from '@app/commons/respuestas/consultas';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { CampoExpedicion } from '@app/components/campo-expedicion/campo-expedicion';
import { CampoNumero } from '@app/components/campo-numero/campo-numero';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import {
  AdidentificationtypeService,
  type TipoIdentificacion,
} from '@app/services/cliente/adidentificationtype.service';
import type { ConIdentidad } from '@app/services/grupo-amparados.service';
import { faltaLaCuenta } from '../comun/grupo';
import { faltaDeNumero, leerNumero } from '../comun/numero';
import { PasoInscripcion } from '../comun/paso-inscripcion';

/** The first step of registering a covered person: their document and their account. */
@Component({
  selector: 'app-registro-amparados',
  imports: [CampoExpedicion, CampoNumero, ElegirOpcion, PasoInscripcion],
  templateUrl: './registro-amparados.page.html',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RegistroAmparadosPage {
  private readonly listas = inject(AdidentificationtypeService);
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();
  /**
   * The group page sends a single JSON text here and not a record, so it is read directly instead
   * of through recibido.
   */
  private readonly numeroProducto = leerTextoJson(parametro('numeroProducto'));

  protected readonly tipos = signal<TipoIdentificacion[]>([]);
  protected readonly faltaDeNumero = faltaDeNumero;
  protected readonly nombreDe = ({ name }: TipoIdentificacion) => name;

  protected readonly tipo = signal<TipoIdentificacion | undefined>(undefined);
  protected readonly documento = signal('');
  protected readonly expedicion = signal('');
  protected readonly numCuenta = signal('');
  /**
   * Two accounts end up in this record: numCuenta is typed in the form, while numeroProducto is
   * the member's own, received from the group page.
   */
  protected readonly datos = computed((): ConIdentidad | undefined => {
    const { numeroProducto } = this;
    const [documentoAmparado, dia] = [this.tipo(), this.expedicion()];
    // Both fields follow one rule: '12345' becomes 12345, and a text with letters becomes
    // undefined. map also passes an index, which leerNumero ignores because it takes one
    // parameter.
    const [ndocumento, numCuenta] = [this.documento(), this.numCuenta()].map(leerNumero);
    if (!numeroProducto || !documentoAmparado || !esDiaDeExpedicion(dia)) return undefined;
    // Compared with undefined and not tested for truth, since a parsed 0 is falsy as well.
    if (ndocumento === undefined || numCuenta === undefined) return undefined;
    return { documentoAmparado, ndocumento, numCuenta, fecha_expedicion: dia, numeroProducto };
  });

  constructor() {
    // The types are not asked for without an account, because the form could never be completed.
    if (this.numeroProducto) void this.listarTipodDoc();
    else
      this.mensajes.mostrarMensaje(
        errorHacia(faltaLaCuenta.pagina, { Mensaje: faltaLaCuenta.texto }),
      );
  }

  private async listarTipodDoc(): Promise<void> {
    const tipos = await this.consultas.listar(
      cargandoInformacion,
      this.listas.listarTipoDocumentos(this.usuario),
      { omiteLaVacia: true, salida: 'login' },
    );
    // Without a result the list stays empty. Code 3 is left out whether it comes as 3 or '3'. The
    // filter is a constant declared below the class, which works because it is read only when this
    // line runs, after the whole module has been evaluated.
    if (tipos) this.tipos.set(tipos.filter(sirveParaAmparar));
  }
}

/** The code comes as text or as a number. */
const sirveParaAmparar = ({ code }: TipoIdentificacion) => String(code) !== '3';
