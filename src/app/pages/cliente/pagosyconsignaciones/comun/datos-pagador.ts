import { ChangeDetectionStrategy, Component, inject, input, model } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { fallo } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { Valor } from '@app/directives/valor';
import type { TipoIdentificacion } from '@app/services/cliente/adidentificationtype.service';
import { UserService } from '@app/services/cliente/user.service';
import { completar, type Tecleado } from './pagador';

export type EtiquetasPagador = Record<keyof Tecleado | 'tipo', string>;

const buscando = {
  Titulo: 'Consignaciones',
  Mensaje: 'Estamos validando los datos de identificación. Un momento por favor.',
};

/** The fields that ask who pays. Those of a member fill themselves once the document is typed. */
@Component({
  selector: 'app-datos-pagador',
  imports: [ElegirOpcion, IonInput, Valor],
  template: `
    <app-elegir-opcion
      [label]="etiquetas().tipo"
      [opciones]="tipos()"
      [texto]="nombreTipo"
      [(elegida)]="tipo"
    />
    @for (campo of campos; track campo.nombre) {
      <ion-input
        [label]="etiquetas()[campo.nombre]"
        labelPlacement="floating"
        fill="outline"
        [inputmode]="campo.teclado"
        [autocapitalize]="campo.teclado === 'text' ? 'words' : 'off'"
        autocomplete="off"
        [enterkeyhint]="$last ? 'done' : 'next'"
        [valor]="tecleado()[campo.nombre]"
        (valorChange)="escribir(campo.nombre, $event)"
        (ionBlur)="dejar(campo.nombre)"
      />
    }
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DatosPagador {
  private readonly socios = inject(UserService);
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();

  readonly etiquetas = input.required<EtiquetasPagador>();
  readonly tipos = input.required<TipoIdentificacion[]>();
  readonly tipo = model<TipoIdentificacion>();
  readonly tecleado = model.required<Tecleado>();

  protected readonly nombreTipo = ({ name }: TipoIdentificacion) => name;
  protected readonly campos = [
    { nombre: 'documento', teclado: 'numeric' },
    { nombre: 'nombre', teclado: 'text' },
    { nombre: 'segundoNombre', teclado: 'text' },
    { nombre: 'apellido', teclado: 'text' },
    { nombre: 'segundoApellido', teclado: 'text' },
    { nombre: 'correo', teclado: 'email' },
    { nombre: 'telefono', teclado: 'tel' },
  ] as const;

  protected escribir(campo: keyof Tecleado, texto: string): void {
    this.tecleado.update((tecleado) => ({ ...tecleado, [campo]: texto }));
  }

  protected dejar(campo: keyof Tecleado): void {
    if (campo === 'documento') void this.validarDatos();
  }

  private async validarDatos(): Promise<void> {
    const tipoIdentificacion = this.tipo()?.adIdentificationtypeId;
    const identificacion = this.tecleado().documento.trim();
    if (tipoIdentificacion === undefined || !identificacion) return;

    const lectura = await this.consultas.buscar(
      buscando,
      leer(this.socios.consultarDatosUsuario({ tipoIdentificacion, identificacion }, this.usuario)),
    );
    if (!lectura) return;
    if (!lectura.ok) {
      this.escribir('documento', '');
      this.mensajes.mostrarMensaje(fallo(lectura.falla));
    } else if (lectura.valor?.resultado === 'OK') {
      this.tecleado.set(completar(this.tecleado(), lectura.valor.objetoVO ?? {}));
    }
  }
}
