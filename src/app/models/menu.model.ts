import { Injectable, signal } from '@angular/core';

export interface ItemMenu {
  nombre: string;
  /** A route, with or without a leading slash, or one of the menu's special links. */
  link: string;
  /** An icon's name. */
  imagen: string;
}

/** The signed-in member's side menu and role number. */
@Injectable({ providedIn: 'root' })
export class MenuModel {
  private readonly objMenu = signal<ItemMenu[]>([]);
  private readonly rolUsuario = signal<number | ''>('');

  readonly getObjMenu = this.objMenu.asReadonly();

  setObjMenu(menu: ItemMenu[]): void {
    this.objMenu.set(menu);
  }

  readonly getRolMenu = this.rolUsuario.asReadonly();

  setRolMenu(rol: number): void {
    this.rolUsuario.set(rol);
  }

  vaciarObjMenu(): void {
    this.objMenu.set([]);
    this.rolUsuario.set('');
  }
}
