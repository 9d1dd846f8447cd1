import { leerConsultado, leerGenerado, tiempoRestante } from './retiro';

const respuesta = (data: object) => ({ codigoRespuesta: '', data: JSON.stringify(data) });

it.each([
  [545, '00:09:05'],
  [4500, '00:75:00'],
])('%i seconds are shown as %s', (segundos, texto) => {
  expect(tiempoRestante(segundos)).toBe(texto);
});

it('reads the day of a pending withdrawal before its month', () => {
  const pendiente = { codigoResultado: 'CER_200', validezOTP: '03-02-2027 10:15:00' };
  expect(leerConsultado(respuesta(pendiente))).toMatchObject({
    vence: new Date(2027, 1, 3, 10, 15),
  });
});

it.each([
  ['DAXCMV_500', 'CER_404', 'negado'],
  ['DAXCMV_404', undefined, 'negado'],
  // A partner that is out of order says nothing of the withdrawal.
  ['DAXCMV_500', undefined, undefined],
  ['', undefined, undefined],
])(
  '%s around %s tells of an earlier withdrawal "%s"',
  (codigoRespuesta, codigoResultado, estado) => {
    const { data } = respuesta({ codigoResultado, estadoRetiro: 'vencido' });
    expect(leerConsultado({ codigoRespuesta, data })).toBe(estado);
  },
);

it.each([{ codigoResultado: 'RDI_200' }, { codigoResultado: 'RDI_500', otp: '123456' }])(
  'sees no withdrawal in %j',
  (data) => expect(leerGenerado(respuesta(data), '50000')).toBeUndefined(),
);
