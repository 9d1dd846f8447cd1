/*
 * Gathers in one array the components shared by the savings forms, so that a page can name it
 * whole among its `imports`, which Angular flattens. Beside it stand two pure functions that give
 * the label of a product and of a period.
 */
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { HeaderComponent } from '@app/components/header/header.component';
import type { Periodicidad, ProductoOfrecido } from '@app/services/solicitudes/solicitudes.service';
import { AceptarTerminos } from './aceptar-terminos';
import { Solicitante } from './solicitante';

/** What the form of every savings application is made of. */
export const piezasSolicitud = [
  AceptarTerminos,
  ElegirOpcion,
  HeaderComponent,
  IonButton,
  IonContent,
  Solicitante,
];

export const textoProducto = ({ nombreProducto }: ProductoOfrecido): string => nombreProducto;
export const textoPeriodicidad = ({ nombre }: Periodicidad): string => nombre;
