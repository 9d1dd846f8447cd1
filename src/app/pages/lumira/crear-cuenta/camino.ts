import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';

/** By which road somebody opens a wallet: as a member, or as a newcomer to the wallet's own app. */
export interface Camino {
  /** The applicant is a newcomer, who gets a user too. */
  crearCuenta: boolean;
  /** Where a failure leads. */
  pathError: string;
}

export function leerCamino(): Camino {
  // A page's own navigation hands the value on as it is, an address as text.
  const crearCuenta = String(inject(ActivatedRoute).snapshot.queryParams['crearCuenta']) === 'true';
  return { crearCuenta, pathError: crearCuenta ? '/login' : '/home' };
}
