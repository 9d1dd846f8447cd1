import { TestBed } from '@angular/core/testing';
import { Consola } from '@app/commons/consola/consola';
import { enviado, proveedoresDeEnvio, socia } from '../envio.testing';
import { conCodigo } from './cuestionario';
import { SolicitudCreditoService } from './solicitud-credito.service';

describe('SolicitudCreditoService', () => {
  const usuario = Object.freeze({ ...socia, fechaExpedicion: '14/03/2005' });
  let servicio: SolicitudCreditoService;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
    servicio = TestBed.inject(SolicitudCreditoService);
  });

  it.each([
    ['14/03/2005', '2005-03-14T05:00:00.000Z'],
    ['2005-03-14', '2005-03-14T05:00:00.000Z'],
    ['2005-03-14 23:30:00', '2005-03-14T05:00:00.000Z'],
    ['2005-03-14T00:00:00Z', '2005-03-14T05:00:00.000Z'],
    ['2005-03-14T21:00:00-05:00', '2005-03-14T05:00:00.000Z'],
    [Date.parse('2005-03-14T00:00Z'), '2005-03-14T05:00:00.000Z'],
    [Date.parse('1968-03-14T00:00-05:00'), '1968-03-14T05:00:00.000Z'],
    ['marzo', undefined],
    [undefined, undefined],
  ])('has the date of issue %j checked as %j', (fecha, enviada) => {
    const { body } = enviado(
      servicio.prepararEvidente({ ...socia, fechaExpedicion: fecha as string }),
    );
    expect((body as { objetoVO: Partial<typeof socia> }).objetoVO.fechaExpedicion).toBe(enviada);
  });

  it('keeps the code of the questionnaire out of the log', () => {
    const escrito = vi.spyOn(TestBed.inject(Consola), 'Debug');
    const bloque = conCodigo({}, '48213');
    expect(JSON.stringify(enviado(servicio.evidentePreguntas(usuario, bloque)).body)).toContain(
      '48213',
    );
    enviado(servicio.validarCuestionario(usuario, bloque, {}, []));
    expect(escrito).toHaveBeenCalledTimes(2);
    expect(JSON.stringify(escrito.mock.calls)).not.toContain('48213');
  });

  it('sends a document without the date of issue, which the member keeps', () => {
    const { body } = enviado(servicio.cargarDocumentos(usuario, new File(['x'], 'cedula')));
    expect(JSON.parse((body as FormData).get('data') as string)).toStrictEqual({
      usuario: socia,
      objetoVO: { adClientId: socia.adClientId, adOrgId: socia.adOrgId, name: 'cedula' },
    });
  });
});
