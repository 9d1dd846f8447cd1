import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { FilaDeslizable } from '@app/components/fila-deslizable/fila-deslizable';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { errorLumira } from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { SinDatos } from '@app/components/sin-datos/sin-datos';
import type { FavoritoLumira } from '@app/services/lumira/favorito-lumira';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import {
  leerData,
  motivoExterno,
  sinContenido,
  tieneEstado,
} from '@app/services/lumira/respuesta-lumira';
import { TransferenciasLumiraService } from '@app/services/lumira/transferencias-lumira.service';
import { avisoDeNegativa } from '../comun/aviso-de-negativa';
import { porCodigoExterno, sinPrueba } from '../comun/fin-lumira';
import { PaginaLumira } from '../comun/pagina-lumira';
import { parametrosDeTexto } from '../comun/parametros';
import { PasosLumira } from '../comun/pasos-lumira';
import { EleccionDeFavorito } from './eleccion-de-favorito';

/** The recipients whom the partner has kept: to pick one for a transfer, or to delete one. */
@Component({
  selector: 'app-favoritos',
  imports: [FilaDeslizable, HeaderLumiraComponent, IonButton, IonContent, SinDatos],
  templateUrl: './favoritos.page.html',
  styleUrls: ['../../../../estilos/lista-deslizable.css', './favoritos.page.css'],
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class FavoritosPage {
  private readonly transferencias = inject(TransferenciasLumiraService);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly pasos = inject(PasosLumira);
  private readonly eleccion = inject(EleccionDeFavorito);
  private readonly enPantalla = enPantalla();
  private readonly parametro = parametrosDeTexto();

  private readonly tipoFavorito = this.parametro('tipoFavorito') ?? '';
  /** The page that wants a favourite. Without one a tap does nothing. */
  protected readonly linkSeleccion = this.parametro('linkSeleccion');
  protected readonly ocupado = new Ocupado();
  /** Absent until the partner has told. */
  protected readonly favoritos = signal<FavoritoLumira[] | undefined>(undefined);

  constructor() {
    void this.listarFavoritos();
  }

  protected listarFavoritos(): Promise<void> {
    return this.ocupado.correr(() => this.listar());
  }

  protected eliminarFavorito({ favoritoId }: FavoritoLumira): Promise<void> {
    return this.ocupado.correr(async () => {
      const orden = this.transferencias.eliminarFavorito(favoritoId);
      const fin = await this.pasos.ordenar('Eliminando cuenta.', orden, porCodigoExterno);
      if (fin.tipo !== 'hecha') {
        return this.pasos.contar(
          sinPrueba(fin, { rechazada: (respuesta) => errorLumira(motivoExterno(respuesta)) }),
        );
      }
      // It is gone, whatever becomes of the new listing.
      this.favoritos.update((lista) => lista?.filter((uno) => uno.favoritoId !== favoritoId));
      return this.enPantalla() && this.listar();
    });
  }

  protected seleccionarFavorito(favorito: FavoritoLumira): void {
    if (this.linkSeleccion) this.eleccion.entregar(this.linkSeleccion, favorito);
  }

  private async listar(): Promise<void> {
    const pedido = this.transferencias.listarFavoritos(this.tipoFavorito);
    const respuesta = await this.mensajes.consultar('Cargando información solicitada.', pedido);
    if (!respuesta) return;
    const lista = leerFavoritos(respuesta);
    if (lista) this.favoritos.set(lista);
    else if (!this.favoritos()?.length) this.mensajes.mostrar(avisoDeNegativa(respuesta));
  }
}

/** Under its "200" the partner may leave an empty list out. */
function leerFavoritos(respuesta: RespuestaLumira): FavoritoLumira[] | undefined {
  if (!tieneEstado(respuesta, '200')) return undefined;
  if (sinContenido(respuesta)) return [];
  const lista = leerData<FavoritoLumira[]>(respuesta);
  return Array.isArray(lista) ? lista.filter(Boolean) : undefined;
}
