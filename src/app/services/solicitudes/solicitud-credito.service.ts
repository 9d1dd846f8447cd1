import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import type { TipoIdentificacion } from '../cliente/adidentificationtype.service';
import type { Producto } from '../cliente/producto.service';
import { cabecerasDeUsuario } from '../clientes/cabeceras';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import { documentoDe, ids } from '../cuerpo';
import type { Banco } from '../transferencias/admbanco.service';
import type { TipoCuenta } from '../transferencias/adreflist.service';
import type { CuentaInscrita } from '../transferencias/ibktrninscuentas.service';
import {
  sinExtension,
  type ArchivoGuardado,
  type CanalDesembolso,
  type CuentaAbono,
  type DestinoCredito,
  type DiaPago,
  type DocumentoRequerido,
  type Oferta,
  type PedidoSimulacion,
  type PeriodicidadCredito,
  type ProductoCredito,
  type RespuestaId,
  type Simulacion,
} from './credito';
import {
  motivoConsulta,
  registroPreparacion,
  type BloqueCuestionario,
  type Cuestionario,
  type PreguntaContestada,
  type RespuestaEvidente,
} from './cuestionario';
import type { SolicitudCredito } from './solicitud-credito';
import {
  SolicitudesService,
  type RespuestaFormaPago,
  type RespuestaTextos,
} from './solicitudes.service';
import type { RespuestaValidacion } from './validacion-previa';
import { registroComun, tipoProceso, WflprocesoService } from './wflproceso.service';

type Lista<Elemento> = Observable<Respuesta<unknown, Elemento>>;
type Proceso = 'SOL_CREDITO_VALIDACIONES_INICIALES' | 'SOL_CREDITO_VALIDACIONES_POST';

const rutaTextos = 'admtextodet/listarAdmTextoDetPublico-service';

/** Everything that an application for a credit asks and files, pre-approved or not. */
@Injectable({ providedIn: 'root' })
export class SolicitudCreditoService {
  private readonly directa = inject(OperacionDirecta);
  private readonly solicitudes = inject(SolicitudesService);
  private readonly procesos = inject(WflprocesoService);
  private readonly config = inject(AppConfig).configuracion;

  marcoLegal(usuario: Usuario): Observable<RespuestaTextos> {
    const texto = { llave: 'TERMINOS_Y_CONDICIONES_CREDITO', pantalla: '/solicitar-credito' };
    return this.consultar(rutaTextos, usuario, texto);
  }

  marcoLegalPreaprobado(usuario: Usuario): Observable<RespuestaTextos> {
    const texto = { pantalla: '/marco-legal-preaprobado', llave: 'MARCO_LEGAL_PREAPROBADO' };
    return this.consultar(rutaTextos, usuario, texto);
  }

  /** What those are told who have failed the questionnaire. */
  textoValidacionFalsa(usuario: Usuario): Observable<RespuestaTextos> {
    const texto = { pantalla: '/evidente', llave: 'EVIDENTE_VAL_PREGUNTAS' };
    return this.consultar(rutaTextos, usuario, texto);
  }

  estadoCliente(usuario: Usuario): Observable<Respuesta> {
    return this.consultar('ibktrnsolicitudcredito/estadoCliente-service', usuario, {
      userId: usuario.userId,
      identificationType: usuario.tipoIdentificacion,
      identificacion: usuario.identificacion,
      pvProceso: 'SOL_CREDITO',
    });
  }

  productoLinea(usuario: Usuario): Lista<ProductoCredito> {
    const filtro = { snPermiteApertura: 'Y', tipoComportamiento: 'PR' };
    return this.consultar('prdproducto/listar-service', usuario, filtro);
  }

  periodicidad(usuario: Usuario): Lista<PeriodicidadCredito> {
    return this.consultar('admperiodicidad/listar-service', usuario, { codigoProducto: 'BP' });
  }

  formaPago(usuario: Usuario): Observable<RespuestaFormaPago> {
    return this.solicitudes.getFormaPago(usuario);
  }

  destinoCredito(usuario: Usuario, value?: string): Lista<DestinoCredito> {
    return this.consultar('prdcondesc/cpcd-service', usuario, { prdCodTitleId: '100166', value });
  }

  listarCpoPeriodicidad(usuario: Usuario): Lista<DiaPago> {
    return this.consultar('cpoperiodicidad/listar-service', usuario);
  }

  consultarCreditoPreaprobado(usuario: Usuario, entidadId?: string): Observable<Respuesta<Oferta>> {
    const cuerpo = {
      objetoVO: { ...ids(usuario), userId: usuario.userId },
      usuario,
      titular: titular(usuario),
      entidadIdPreAprobado: entidadId,
    };
    const ruta = 'ibktrnsolicitudcredito/consultaCredito-por-entidad-service';
    return this.directa.enviar(ruta, cuerpo, { usuario });
  }

  simularCredito(usuario: Usuario, pedido: PedidoSimulacion): Observable<Respuesta<Simulacion>> {
    const ruta = 'ibktrnsolicitudcredito/simulacionCredito-service';
    return this.consultar(ruta, usuario, { userId: usuario.userId, ...pedido });
  }

  /** Reserves the number of an application. */
  generarID(usuario: Usuario): Observable<RespuestaId> {
    const ruta = 'ibktrnsolicitudcredito/generarID-service';
    const cuerpo = { usuario, objetoVO: ids(usuario) };
    return this.directa.enviar(ruta, cuerpo, { usuario, metodo: 'PUT' });
  }

  validacion(usuario: Usuario, proceso: Proceso): Observable<RespuestaValidacion> {
    const motivo = {
      tipoEntidadRel: 'PRM',
      codMotivoConsulta: motivoConsulta.codMotivoConsulta,
      codMotivoValidacion: 'CRV',
      descMotivoConsulta: motivoConsulta.descMotivoConsulta,
    } as const;
    return this.solicitudes.validarSolicitante(usuario, motivo, proceso);
  }

  prepararEvidente(usuario: Usuario): Observable<RespuestaEvidente<BloqueCuestionario>> {
    const registro = registroPreparacion(usuario, this.config.OrigenOperacion);
    return this.consultar('evidente/preparar-cuestionario', usuario, registro);
  }

  evidentePreguntas(
    usuario: Usuario,
    preguntas: BloqueCuestionario,
  ): Observable<RespuestaEvidente<Cuestionario>> {
    const objetoVO = { ...ids(usuario), codigoCanal: usuario.origenOperacion };
    return this.enReserva('evidente/obtener-cuestionario', { objetoVO, preguntas, usuario });
  }

  validarCuestionario(
    usuario: Usuario,
    { detalle, socioHomologacion, socioHomologacionId }: BloqueCuestionario,
    { id, consultaCentralCabId, registro }: Cuestionario,
    contestadas: PreguntaContestada[],
  ): Observable<Respuesta> {
    return this.enReserva('evidente/validar-cuestionario', {
      objetoVO: {
        ...ids(usuario),
        id,
        consultaCentralCabId,
        codigoCanal: usuario.origenOperacion,
        preguntas: contestadas,
        registro,
      },
      preguntas: { detalle, socioHomologacion, socioHomologacionId },
      usuario,
    });
  }

  /** The member's loans, which the new credit could pay off. */
  pagarCreditos(usuario: Usuario): Lista<Producto> {
    const filtro = { ...documentoDe(usuario), tipoLinea: 'PR' };
    return this.consultar('producto/listar-service', usuario, filtro);
  }

  listarDocumentos(usuario: Usuario, producto: ProductoCredito): Lista<DocumentoRequerido> {
    return this.consultar('prddocumento/listar-service', usuario, {
      prdProductoId: producto.prdProductoId,
      tipoContrato: producto.tipoCredito,
      tipoUtilizacion: 'E',
    });
  }

  cargarDocumentos(
    usuario: Usuario,
    archivo: File,
    complementoRuta?: string,
  ): Observable<Respuesta & { data?: unknown }> {
    const objetoVO = { ...ids(usuario), name: sinExtension(archivo.name), complementoRuta };
    const formulario = new FormData();
    formulario.append('data', JSON.stringify({ usuario: sinExpedicion(usuario), objetoVO }));
    formulario.append('file', archivo);
    const cabeceras = cabecerasDeUsuario(usuario);
    return this.directa.enviar('util/subir-service', formulario, { cabeceras });
  }

  /** Here the file goes by its whole name, though it was stored without its extension. */
  eliminarDocumentos(usuario: Usuario, archivo: ArchivoGuardado): Observable<Respuesta> {
    const { adOrgId, adClientId } = usuario;
    return this.directa.enviar(
      'util/eliminar-service',
      { usuario: sinExpedicion(usuario), objetoVO: { ...archivo, adOrgId, adClientId } },
      { cabeceras: cabecerasDeUsuario(usuario) },
    );
  }

  formasDesembolso(usuario: Usuario, montoDesembolso: number): Lista<CanalDesembolso> {
    const ruta = 'ibkadmCanalDesembolso/obtenerCanales-service';
    return this.consultar(ruta, usuario, { montoDesembolso });
  }

  getTipoCuenta(usuario: Usuario): Lista<TipoCuenta> {
    return this.consultar('adreflist/listar-service', usuario, { adReferenceId: 800608 });
  }

  tipoDocumento(usuario: Usuario): Lista<TipoIdentificacion> {
    return this.consultar('adidentificationtype/listar-service', usuario);
  }

  getBanco(usuario: Usuario): Lista<Banco> {
    return this.consultar('admbanco/listar-service', usuario);
  }

  getCuentaInterna(usuario: Usuario): Observable<CuentaAbono[]> {
    const ruta = 'transferencia/listar-cuentasdp-service-tipo';
    return this.listarCuentas(ruta, usuario, { tipoProductoOrigen: 'AV' });
  }

  getCuentaInternaPreaprobado(usuario: Usuario): Observable<CuentaAbono[]> {
    const ruta = 'ibktrnsolicitudcredito/listar-cuentasdp-service-tipo-preaprobados';
    return this.listarCuentas(ruta, usuario);
  }

  /** The savings accounts of other members that this one has enrolled. */
  getCuentasTerceros(usuario: Usuario): Lista<CuentaInscrita> {
    const filtro = { ...documentoDe(usuario), tipo: 'E', clasificacion: 'AV' };
    return this.consultar('ibktrninscuentas/listar-service', usuario, filtro);
  }

  /** Files a copy of the request for the back office. */
  wflProceso(usuario: Usuario, solicitudCredito: SolicitudCredito): Observable<Respuesta> {
    const objetoVO = registroComun(usuario, {
      contenido: { solicitudCredito },
      wflTipoProcesoId: tipoProceso.credito,
      monto: solicitudCredito.monto,
      nota: 'Solicitud de crédito',
    });
    return this.procesos.radicar({ objetoVO, usuario });
  }

  solicitarCredito(usuario: Usuario, solicitud: SolicitudCredito): Observable<Respuesta> {
    const cuerpo = {
      objetoVO: solicitud,
      entidadIdPreAprobado:
        'entidadIdPreaprobado' in solicitud ? solicitud.entidadIdPreaprobado : undefined,
      usuario,
      titular: titular(usuario),
    };
    const ruta = 'ibktrnsolicitudcredito/scdaxcoop-service';
    return this.directa.enviar(ruta, cuerpo, { usuario, metodo: 'PUT' });
  }

  private consultar<T>(ruta: string, usuario: Usuario, campos: object = {}): Observable<T> {
    const objetoVO = { ...ids(usuario), ...campos };
    return this.directa.enviar(ruta, { objetoVO, usuario }, { usuario });
  }

  /** The code stands in a list of pairs, where the logger would not know it. */
  private enReserva<T>(
    ruta: string,
    cuerpo: { objetoVO: object; preguntas: object; usuario: Usuario },
  ): Observable<T> {
    return this.directa.enviar(ruta, cuerpo, { usuario: cuerpo.usuario, reservada: true });
  }

  private listarCuentas(ruta: string, usuario: Usuario, filtro = {}): Observable<CuentaAbono[]> {
    const campos = { userId: usuario.userId, ...documentoDe(usuario), ...filtro };
    // The back end wants this id, the same for every member.
    return this.consultar(ruta, { ...usuario, cBpartnerId: '1' }, campos);
  }
}

const titular = ({ cuCustumermasterId, identificacion, tipoIdentificacion }: Usuario) => ({
  cuCustumermasterId,
  identificacion,
  tipoIdentificacion,
});

const sinExpedicion = (usuario: Usuario): Usuario => ({ ...usuario, fechaExpedicion: undefined });
