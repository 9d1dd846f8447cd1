import { inject, Injectable } from '@angular/core';
import { falloFinal } from '@app/commons/mensajemodal/mensajes-comunes';
import { AppConfig } from '@app/commons/config/app-config';
import { Eventos } from '@app/commons/eventos';
import { sesionTerminada } from '@app/commons/respuestas/falla';
import { leer } from '@app/commons/respuestas/lectura';
import { leerListado, sinListaHacia } from '@app/commons/respuestas/listado';
import { leerLista, traeCodigoDeError } from '@app/commons/respuestas/respuesta';
import { CuentalumiraModel } from '@app/models/cuenta-lumira.model';
import { DatafonoModel, type Datafono } from '@app/models/datafono.model';
import { TemaUsuarioModel } from '@app/models/tema-usuario.model';
import type { RespuestaIngreso, Usuario } from '@app/models/usuario';
import { ProductoService } from '@app/services/cliente/producto.service';
import { PropiedadesAppService } from '@app/services/commons/propiedades-app.service';
import { DatafonoService } from '@app/services/corresponsal/datafono.service';
import { ProductolumiraService } from '@app/services/corresponsal/productolumira.service';
import { Alto } from './alto';
import { datafonoAjeno, equipoSinComercio, productosSinCopiar } from './mensajes';

/** Nothing paints with it: a merchant's pages take the active colour, as all do. */
const temaComercio = { navFondoColor: '#E1C148' };

/** What a merchant's sign-in needs before the point home: a terminal of their own, and its account. */
@Injectable({ providedIn: 'root' })
export class EntradaComercio {
  private readonly config = inject(AppConfig);
  private readonly eventos = inject(Eventos);
  private readonly temaUsuario = inject(TemaUsuarioModel);
  private readonly propiedades = inject(PropiedadesAppService);
  private readonly datafono = inject(DatafonoModel);
  private readonly cuentaLumira = inject(CuentalumiraModel);
  private readonly productos = inject(ProductoService);
  private readonly datafonos = inject(DatafonoService);
  private readonly cuentas = inject(ProductolumiraService);

  /** A copy that was refused stops the sign-in; one that could not be asked for does not. */
  async copiarProductosComercio(ingreso: RespuestaIngreso): Promise<Alto | undefined> {
    this.temaUsuario.setObjTema(temaComercio);
    this.propiedades.temaService = temaComercio;
    this.eventos.publicar('temaUsuario');
    const lectura = await leer(this.productos.copiarProductosComercio(ingreso));
    const rechazada = lectura.ok && lectura.valor && traeCodigoDeError(lectura.valor);
    return rechazada ? new Alto(productosSinCopiar) : undefined;
  }

  async verificarRegistro(usuario: Usuario): Promise<Alto | undefined> {
    const lectura = await leer(
      this.datafonos.verificarRegistroDatafono(usuario, this.config.terminal!),
    );
    if (!lectura.ok && (lectura.falla.status === 0 || sesionTerminada(lectura.falla))) {
      return new Alto(falloFinal(lectura.falla));
    }
    // However the back end says that it has no such terminal, the way on is to register one.
    const [datafono] = (lectura.ok && leerLista(lectura.valor)) || [];
    if (!datafono) return new Alto(equipoSinComercio(this.config.terminal), { conSesion: true });
    this.datafono.setObjDatafono(datafono);
    return this.registrarCuentaLumira(usuario, datafono);
  }

  private async registrarCuentaLumira(
    usuario: Usuario,
    datafono: Datafono,
  ): Promise<Alto | undefined> {
    const lectura = await leer(
      this.cuentas.listarProductosLumiraConfiguracionLumira(usuario, datafono),
    );
    const cuentas = leerListado(lectura);
    if (!cuentas.ok) {
      const Titulo = 'Lo sentimos, hubo un error al validar la información de la cuenta';
      return new Alto({ ...sinListaHacia('login', cuentas), Titulo });
    }
    this.cuentaLumira.setObjCuentaLumira(cuentas.lista[0]);
    // Two numbers that are missing are not the same one.
    const esSuyo = !!usuario.mobile && datafono.celular === usuario.mobile;
    return esSuyo ? undefined : new Alto(datafonoAjeno);
  }
}
