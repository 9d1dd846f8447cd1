import { inject, signal, type Signal } from '@angular/core';
import { leer } from '@app/commons/respuestas/lectura';
import { listaEnSilencio } from '@app/commons/respuestas/listado';
import { CommonsService } from '@app/services/commons/commons.service';

/** The HTML texts that the back end keeps for a page: absent until it has answered, none if it fails. */
export function textosDePantalla(pantalla: string, llave: string): Signal<string[] | undefined> {
  const textos = signal<string[] | undefined>(undefined);
  void leer(inject(CommonsService).ListarAdmTextoDetPublico({ pantalla, llave })).then(
    (lectura) => {
      const lista = listaEnSilencio(lectura, { soloConOK: true });
      textos.set(lista.map(({ contenido }) => contenido ?? ''));
    },
  );
  return textos;
}
