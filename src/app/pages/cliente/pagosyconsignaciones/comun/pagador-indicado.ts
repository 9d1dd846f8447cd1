import { inject, signal } from '@angular/core';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { fallo } from '@app/commons/mensajemodal/mensajes-comunes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import type { TipoIdentificacion } from '@app/services/cliente/adidentificationtype.service';
import { UserService } from '@app/services/cliente/user.service';
import { completar, sabidoDe, sinTeclear, type Tecleado } from './pagador';

const buscando = {
  Titulo: 'Consignaciones',
  Mensaje: 'Estamos validando los datos de identificación. Un momento por favor.',
};

interface Revisado {
  tipo?: TipoIdentificacion;
  documento: string;
  sabido: Partial<Tecleado>;
}

/** Whom the member names as the payer. The data of a member fill themselves once the document is typed. */
export class PagadorIndicado {
  private readonly socios = inject(UserService);
  private readonly mensajes = inject(MensajeService);
  private readonly ordenes = inject(Ordenes);
  private readonly consultas = new Consultas();
  private readonly busqueda = new Ocupado();
  private readonly usuario = socioActual();
  private readonly campos = signal(sinTeclear);
  private readonly tipoElegido = signal<TipoIdentificacion | undefined>(undefined);
  /** The document that needs no lookup any more, and what the last lookup has filled in. */
  private revisado: Revisado = { documento: '', sabido: {} };

  readonly tipo = this.tipoElegido.asReadonly();
  readonly tecleado = this.campos.asReadonly();

  elegirTipo(tipo?: TipoIdentificacion): void {
    this.tipoElegido.set(tipo);
    void this.validarDatos();
  }

  escribir(campo: keyof Tecleado, texto: string): void {
    this.campos.update((tecleado) => ({ ...tecleado, [campo]: texto }));
  }

  /** While a lookup runs or is due, the names may be those of somebody else. */
  porRevisar(): boolean {
    const { tipo, documento } = this.revisado;
    return this.busqueda.activo() || this.campos().documento !== documento || this.tipo() !== tipo;
  }

  validarDatos(): Promise<void> {
    return this.busqueda.correr(async () => {
      // An order's window takes the cursor out of the field, and must not give way to a lookup's.
      if (this.ordenes.activo()) return;
      const tipo = this.tipo();
      const { documento } = this.campos();
      const identificacion = documento.trim();
      if (!tipo || !identificacion) {
        this.revisado = { ...this.revisado, tipo, documento };
        return;
      }

      const lectura = await this.consultas.buscar(
        buscando,
        leer(
          this.socios.consultarDatosUsuario(
            { tipoIdentificacion: tipo.adIdentificationtypeId, identificacion },
            this.usuario,
          ),
        ),
      );
      if (!lectura) return;
      if (!lectura.ok) {
        this.escribir('documento', '');
        this.mensajes.mostrarMensaje(fallo(lectura.falla));
        return;
      }
      const sabido = sabidoDe((lectura.valor?.resultado === 'OK' && lectura.valor.objetoVO) || {});
      this.campos.set(completar(this.campos(), sabido, this.revisado.sabido));
      this.revisado = { tipo, documento, sabido };
    });
  }
}
