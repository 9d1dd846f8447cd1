/*
 * Adds gender, e-mail, mobile number and amount to the record from the names step and hands the
 * whole to the picture step. Each field writes to a signal, and datos is computed from those
 * signals. While datos is undefined PasoInscripcion keeps its button disabled; once it is
 * complete, PasoInscripcion sends it on as JSON.
 */
import { ChangeDetectionStrategy, Component, computed, signal } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import { CampoNumero } from '@app/components/campo-numero/campo-numero';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { Valor } from '@app/directives/valor';
import type { ConContacto, ConNombres } from '@app/services/grupo-amparados.service';
import { recibido } from '../comun/grupo';
import { faltaDeNumero, leerNumero } from '../comun/numero';
import { PasoInscripcion } from '../comun/paso-inscripcion';

/**
 * Taken from the service's record, so the choices offered here cannot drift from what that record
 * accepts.
 */
type Genero = ConContacto['genero'];

/** The third step of registering a covered person: how to reach them, and how much they may use. */
@Component({
  selector: 'app-correo-amparados',
  imports: [CampoMonto, CampoNumero, ElegirOpcion, IonInput, PasoInscripcion, Valor],
  template: `
    <app-paso-inscripcion
      encabezado="Contacto y monto"
      boton="Continuar"
      [datos]="datos()"
      siguiente="img-amparado"
    >
      <app-elegir-opcion
        label="Selecciona tu genero"
        [opciones]="generos"
        [texto]="nombreDe"
        [(elegida)]="genero"
      />
      <ion-input
        label="Correo Electronico:"
        labelPlacement="floating"
        fill="outline"
        inputmode="email"
        autocomplete="off"
        enterkeyhint="next"
        [(valor)]="correo"
      />
      <app-campo-numero label="Celular:" [falta]="faltaDeNumero(celular())" [(numero)]="celular" />
      <app-campo-monto label="Moton a asignar:" [(monto)]="monto" />
    </app-paso-inscripcion>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CorreoAmparadosPage {
  /**
   * Alias is asked for because the names step adds it, so a record from an earlier step does not
   * pass for a complete one. Without a record datos stays undefined, whatever is typed.
   */
  private readonly nombres = recibido<ConNombres>('dataConfiguracion', {
    Alias: 'texto',
  });

  protected readonly generos: Genero[] = ['M', 'F'];
  /**
   * A template sees only members of its class, so the imported function needs this reference.
   */
  protected readonly faltaDeNumero = faltaDeNumero;
  protected readonly nombreDe = (genero: Genero) => ({ M: 'Masculino', F: 'Femenino' })[genero];

  protected readonly genero = signal<Genero | undefined>(undefined);
  protected readonly correo = signal('');
  protected readonly celular = signal('');
  protected readonly monto = signal('');
  protected readonly datos = computed((): ConContacto | undefined => {
    const [genero, corroeElectronico, celular] = [
      this.genero(),
      this.correo(),
      leerNumero(this.celular()),
    ];
    const montoAsignado = montoAEnviar(this.monto());
    if (!this.nombres || !genero || !corroeElectronico) return undefined;
    // The mobile number is compared with undefined because a parsed 0 would be falsy too.
    if (celular === undefined || !montoAsignado) return undefined;
    // The earlier steps' fields travel along, since the last step saves one record built from all
    // of them.
    return { genero, ...this.nombres, corroeElectronico, celular, montoAsignado };
  });
}
