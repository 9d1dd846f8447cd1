import { Component, signal, inject } from '@angular/core';
import { HttpClient } from '@angular/common/http';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonInput } from '@ionic/angular/ion-input';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { form, FormField, required, minLength } from '@angular/forms/signals';
@Component({
  selector: 'app-login',
  imports: [IonButton, IonContent, IonHeader, IonInput, IonTitle, IonToolbar, FormField],
  template: `<ion-header
      ><ion-toolbar><ion-title>VELORA</ion-title></ion-toolbar></ion-header
    ><ion-content>
      <ion-input label="a" [formField]="f.usuario" /><ion-input
        type="password"
        label="b"
        [formField]="f.clave"
      /><ion-button (click)="ok()">ok</ion-button></ion-content
    >`,
})
export class LoginPage {
  m = signal({ usuario: '', clave: '' });
  f = form(this.m, (p) => {
    required(p.usuario);
    minLength(p.clave, 4);
  });
  clave = signal('');
  http = inject(HttpClient);
  ok() {
    this.http.get('/x').subscribe();
  }
}
