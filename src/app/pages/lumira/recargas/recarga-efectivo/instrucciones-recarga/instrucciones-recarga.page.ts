import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '@app/commons/config/app-config';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { parametro } from '@app/commons/navegacion/registro-recibido';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { BilleteraService } from '@app/services/lumira/billetera.service';
import { abrirMapa, redDelPunto, type RedDePuntos } from '../../../comun/mapa';
import { PaginaLumira } from '../../../comun/pagina-lumira';
import { parametrosDeTexto } from '../../../comun/parametros';

/**
 * Being a Record over RedDePuntos, it does not compile until a newly added network has its picture
 * and wording too.
 */
const instrucciones: Record<RedDePuntos, { imagen: string; lugar: string }> = {
  Tivra: { imagen: 'fondo_puntostivra-curvas3.svg', lugar: 'un Punto Tivra' },
  Baloto: { imagen: 'fondo_puntosbaloto-curvas3.svg', lugar: 'un punto vía Baloto' },
};

/** How a wallet is topped up at a point of one network. */
@Component({
  selector: 'app-instrucciones-recarga',
  imports: [HeaderLumiraComponent, IonButton, IonContent],
  templateUrl: './instrucciones-recarga.page.html',
  styleUrl: './instrucciones-recarga.page.css',
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class InstruccionesRecargaPage {
  private readonly navegacion = inject(Navegacion);
  /**
   * Must stay above titulo and red: field initialisers run in order, and both read it.
   */
  private readonly punto = leerRed();

  protected readonly titulo = `RECARGAS EFECTIVO ${this.punto?.toUpperCase() ?? ''}`;
  protected readonly red = this.punto && instrucciones[this.punto];
  protected readonly billetera = inject(AppConfig).configuracion.Billetera;
  protected readonly celular = inject(BilleteraService).titular().mobile;

  protected verPuntos(): void {
    abrirMapa(this.navegacion, this.punto ?? 'Todos');
  }

  protected seguir(): void {
    void this.navegacion.adelante('lumira');
  }
}

/** A point that was picked on the map counts more than the network that was chosen before. */
function leerRed(): RedDePuntos | undefined {
  const elegida = parametro('punto')?.toLowerCase();
  // A tipoLocalizacion that redDelPunto gives no network for also falls back to the chosen punto.
  return redDelPunto(parametrosDeTexto()('tipoLocalizacion')) ?? redDelPunto(elegida);
}
