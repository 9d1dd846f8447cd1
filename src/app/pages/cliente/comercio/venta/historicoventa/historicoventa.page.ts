import { Component, inject } from '@angular/core';
import { ListaCobros, type ClaseDeCobros } from '../../../../../components/cobros/lista-cobros';
import { Acento } from '../../../../../directives/acento';
import { DatafonoModel } from '../../../../../models/datafono.model';
import { UsuarioModel } from '../../../../../models/usuario.model';
import { VentaService } from '../../../../../services/transacciones/venta.service';
import { listaDeVentas } from '../comun/lista-ventas';

/** The terminal's sales that were paid. */
@Component({
  selector: 'page-historicoventa',
  imports: [ListaCobros],
  template: '<app-lista-cobros [clase]="clase" />',
  hostDirectives: [Acento],
})
export class HistoricoventaPage {
  private readonly ventas = inject(VentaService);
  private readonly usuario = inject(UsuarioModel).getObjUsu()!.usuario;
  private readonly datafono = inject(DatafonoModel).getObjDatafono()!;

  protected readonly clase: ClaseDeCobros = {
    ...listaDeVentas,
    titulo: 'HISTÓRICO VENTAS',
    encabezado: 'Listado de ventas',
    carga: { Titulo: 'Espera un momento por favor', Mensaje: 'Validando datos.' },
    listar: () => this.ventas.listarTodasEfectivas(this.usuario, this.datafono),
    siFalla: 'volver',
  };
}
