import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { FilaDeslizable } from '@app/components/fila-deslizable/fila-deslizable';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import {
  errorDeTransporte,
  errorLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { SinDatos } from '@app/components/sin-datos/sin-datos';
import type { FavoritoLumira } from '@app/services/lumira/favorito-lumira';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { leerData, tieneEstado } from '@app/services/lumira/respuesta-lumira';
import { TransferenciasLumiraService } from '@app/services/lumira/transferencias-lumira.service';
import { PaginaLumira } from '../comun/pagina-lumira';
import { comoParametros, parametrosDeTexto } from '../comun/parametros';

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
  private readonly navegacion = inject(Navegacion);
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
      const orden = leer(this.transferencias.eliminarFavorito(favoritoId));
      const lectura = await this.mensajes.mientras('Eliminando cuenta.', orden);
      if (!lectura.ok) return this.mensajes.mostrar(errorDeTransporte);
      if (!tieneEstado(lectura.valor, '200')) {
        return this.mensajes.mostrar(errorLumira(lectura.valor.mensaje));
      }
      // It is gone, whatever becomes of the new listing.
      this.favoritos.update((lista) => lista?.filter((uno) => uno.favoritoId !== favoritoId));
      return this.enPantalla() && this.listar();
    });
  }

  protected seleccionarFavorito(favorito: FavoritoLumira): void {
    if (!this.linkSeleccion) return;
    const seleccion = comoParametros({
      nombreReceptor: favorito.nombreReceptor,
      tipoDocumento: favorito.tipoDocumento,
      numeroIdentificacion: favorito.numeroIdentificacion,
      nombreBanco: favorito.nombreBanco,
      tipoCuenta: favorito.tipoCuenta,
      numeroCuenta: favorito.numeroCuenta,
      celular: favorito.celular,
    });
    void this.navegacion.adelante(this.linkSeleccion, seleccion);
  }

  private async listar(): Promise<void> {
    const pedido = this.transferencias.listarFavoritos(this.tipoFavorito);
    const respuesta = await this.mensajes.consultar('Cargando información solicitada.', pedido);
    if (!respuesta) return;
    if (tieneEstado(respuesta, '200')) {
      const lista = leerData<FavoritoLumira[]>(respuesta);
      this.favoritos.set(Array.isArray(lista) ? lista.filter(Boolean) : []);
    } else if (tieneEstado(respuesta, '500') && !this.favoritos()?.length) {
      this.avisarQueNoHay(respuesta);
    }
  }

  private avisarQueNoHay(respuesta: RespuestaLumira): void {
    const texto = leerData(respuesta)?.mensaje === null ? undefined : respuesta.mensaje;
    this.mensajes.mostrar({ ...errorLumira(texto), Tipo: 'Alerta' });
    this.favoritos.set([]);
  }
}
