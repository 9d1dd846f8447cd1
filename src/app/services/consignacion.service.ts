import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { unirNombres } from '@app/commons/persona';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import type { Producto } from './cliente/producto.service';
import { OperacionDirecta } from './clientes/operacion-directa.service';
import type { Texto } from './commons/commons.service';
import { ids } from './cuerpo';
import {
  armarConfeccion,
  lineaDePago,
  type FormaPago,
  type OrdenPago,
  type RespuestaConfeccion,
} from './pagos-consignaciones/confeccion-pago';
import { registroComun, tipoProceso, WflprocesoService } from './solicitudes/wflproceso.service';

const textos = 'admtextodet/listarAdmTextoDetPublico-service';

/** Puts money into the member's own products. */
@Injectable({ providedIn: 'root' })
export class ConsignacionService {
  private readonly directa = inject(OperacionDirecta);
  private readonly procesos = inject(WflprocesoService);

  mostrarTextoIntroductorio(usuario: Usuario): Observable<Respuesta<unknown, Texto>> {
    // This text alone names its screen so.
    const texto = { admPantallaId: '/consignaciones', llave: 'CONSIGNACION_INTRO' };
    return this.enviar(textos, usuario, texto);
  }

  /** The products that take deposits. */
  listarProductos(usuario: Usuario): Observable<Respuesta<unknown, Producto>> {
    return this.enviar('producto/listar-productos-service', usuario, {
      tipoIdentificacion: usuario.tipoIdentificacion,
      identificacion: usuario.identificacion,
      cuCustomermasterId: null,
      tipoLinea: null,
      proceso: 'CONSIGNACIONES',
      origen: 'ORVT',
    });
  }

  listarFormasPago(usuario: Usuario, monto: number): Observable<Respuesta<unknown, FormaPago>> {
    const consulta = { montoRecaudo: monto, proceso: 'CONSIGNACION' };
    return this.enviar('ibktrnpagoelec/listarFormasPago-service', usuario, consulta);
  }

  registrarConfeccionDePago(usuario: Usuario, orden: OrdenPago): Observable<RespuestaConfeccion> {
    // A deposit settles nothing that is pending.
    const detalle = orden.productos.map((uno) =>
      lineaDePago({ ...uno, valorPendiente: undefined }),
    );
    const confeccion = armarConfeccion(usuario, orden, detalle);
    return this.enviar('pagos/registrar-confeccion-pago', usuario, confeccion);
  }

  /** What a member is told after a deposit. */
  mostrarMensajeDePago(usuario: Usuario, llave: string): Observable<Respuesta<unknown, Texto>> {
    return this.enviar(textos, usuario, { pantalla: '/consignaciones', llave });
  }

  /** Files the deposit for the back office. */
  guardarConsignacion(usuario: Usuario, orden: OrdenPago): Observable<Respuesta> {
    const { pagador } = orden;
    const productos = orden.productos.map(({ identificador, numeroProducto }) => ({
      identificador,
      numeroProducto,
    }));
    const depositanteData = {
      ...ids(usuario),
      tipoIdentificacion: pagador.identificationType,
      identificacion: pagador.identification,
      nombres: unirNombres(pagador.primerNombre, pagador.segundoNombre),
      apellidos: unirNombres(pagador.primerApellido, pagador.segundoApellido),
      email: pagador.email,
      canalRecaudo: pagador.canalRecaudo,
      telefono: pagador.telefono,
    };
    const objetoVO = registroComun(usuario, {
      contenido: { productos, depositanteData },
      wflTipoProcesoId: tipoProceso.consignacion,
      monto: orden.total,
      nota: 'Consignacion productos',
    });
    return this.procesos.radicar({ usuario, objetoVO });
  }

  private enviar<T>(ruta: string, usuario: Usuario, datos: object): Observable<T> {
    const objetoVO = { ...ids(usuario), ...datos };
    return this.directa.enviar(ruta, { usuario, objetoVO }, { usuario });
  }
}
