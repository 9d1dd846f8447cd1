import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { AppConfig } from '@app/commons/config/app-config';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { equipoDelNavegador } from '@app/plataforma/equipo-navegador';
import { proveedoresDeEnvio, socia } from '@app/services/envio.testing';
import { EntradaCliente } from './entrada-cliente';
import { equipoNuevo } from './mensajes';

describe('the check of the phone', () => {
  const listado = (...resultado: object[]): Respuesta => ({ resultadosList: { resultado } });
  const rechazo = { Tipo: 'Error', Titulo: 'Lo sentimos', Mensaje: 'No disponible' };

  it.each<[caso: string, respuesta: Respuesta | null, mensaje: object | undefined]>([
    ['passes a phone that the back end lists', listado({}), undefined],
    ['passes on an answer that says nothing', null, undefined],
    ['stops at an empty list', listado(), equipoNuevo],
    ['stops at a record that does not exist', { codigoError: 'IBKWS0109' }, equipoNuevo],
    ['tells a refusal', { ...listado(), mensajeError: 'No disponible' }, rechazo],
  ])('%s', async (_caso, respuesta, mensaje) => {
    TestBed.configureTestingModule({ providers: [...proveedoresDeEnvio, EntradaCliente] });
    const config = TestBed.inject(AppConfig);
    config.datosCelular = equipoDelNavegador;
    config.terminal = false;
    const alto = TestBed.inject(EntradaCliente).validarDispositivo(socia);
    TestBed.inject(HttpTestingController)
      .expectOne(() => true)
      .flush(respuesta);
    expect((await alto)?.mensaje).toEqual(mensaje);
  });
});
