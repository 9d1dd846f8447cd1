import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import type { Datos } from '@app/commons/datos';
import { Ficha } from '@app/components/ficha/ficha';
import { UsuarioModel } from '@app/models/usuario.model';

/** Who applies: always the member who is signed in. */
@Component({
  selector: 'app-solicitante',
  imports: [Ficha],
  template: '<app-ficha [datos]="datos()" />',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class Solicitante {
  private readonly usuario = inject(UsuarioModel).getObjUsu()!.usuario;

  /** The name of the member's kind of document. */
  readonly tipoDocumento = input.required<string>();
  readonly rotulos = input<[tipo: string, numero: string, nombre: string]>([
    'Tipo Documento:',
    'Número documento *',
    'Nombre *',
  ]);

  protected readonly datos = computed<Datos>(() => {
    const [tipo, numero, nombre] = this.rotulos();
    return [
      [tipo, this.tipoDocumento()],
      [numero, this.usuario.identificacion ?? ''],
      [nombre, this.usuario.nombre ?? ''],
    ];
  });
}
