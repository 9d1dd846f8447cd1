/*
 * Drives a credit application from the legal terms through simulation, proof of identity, loans to
 * pay off and documents to the filed request. The first test walks the whole road; most of the
 * others start on one page, using abrir with a ready credit. The credit travels between the pages
 * as JSON, which is why tests read it from the address or override its fields. The simulator's
 * credit book keeps the filed requests and the folders of stored files, and the tests compare
 * these with what the member was told.
 */
import { libroSolicitudes } from '../simulador/areas/solicitudes';
import {
  diasDePago,
  libroCreditos,
  lineasDeCredito,
  periodicidadesDeCredito,
} from '../simulador/datos/creditos';
import { ana, carlos, type App } from './soporte/app';
import { aceptarMarco, aviso, contestar, dato, elegir, respuestasDeAna } from './soporte/creditos';
import { irA } from './soporte/direccion';
import { expect, test } from './soporte/prueba';

const solicitud = 'ibktrnsolicitudcredito/scdaxcoop-service';
const simulacion = 'ibktrnsolicitudcredito/simulacionCredito-service';

/**
 * A refusal that arrives as a normal answer. Some tests lay it over an empty list, since a page
 * that looked at the list alone would take the refusal for "there are none".
 */
const enMantenimiento = { resultado: 'ERROR', mensajeError: 'Estamos en mantenimiento.' };

/**
 * Stands for what the simulation hands on. The number 7 and the folder Sol_Cre_7 belong together,
 * and the document tests look for their files in that folder.
 */
const simulado = {
  producto: lineasDeCredito[0],
  periocidad: periodicidadesDeCredito[0],
  formaPago: { valor: 'CAJA' },
  destinoCreditoId: 300001,
  monto: 4_000_000,
  desembolso: 4_000_000,
  plazo: 12,
  fechaDesembolso: '02/03/2026',
  valorCuota: 369_900,
  tasaTotal: 21.5,
  ibktrnSolicitudCreditoId: 7,
  complementoRuta: 'Sol_Cre_7',
};

/** Opens a page in the middle of the road, with a credit that has been simulated. */
async function abrir(app: App, pagina: string, cambios: object = {}): Promise<void> {
  // The last page of the road reads its credit from a parameter of another name.
  const parametro = pagina === 'desembolso-credito' ? 'datosPage' : 'dataCredito';
  // The changes win over the ready credit. A field set to undefined is dropped by JSON.stringify,
  // which is how a test takes the application's number away.
  const texto = JSON.stringify({ ...simulado, ...cambios });
  await app.entrar(ana, { pagina: 'solicitudes' });
  // The text is handed over inside the app as well as in the address. The address alone is not
  // enough, as the tests at the end show.
  await app.page.evaluate(
    ([pagina, parametro, texto]) =>
      window.puerta!.entrega.adelante(pagina, texto, { [parametro]: texto }),
    [pagina, parametro, texto] as const,
  );
}

/**
 * The product has to come first, because choosing another one empties the destination. The number
 * of instalments is left to the caller, as a revolving quota has no such field.
 */
async function llenar(app: App, producto: string, monto: string): Promise<void> {
  await elegir(app, 'Producto / Línea', producto);
  await app.page.getByLabel('Monto Solicitado').fill(monto);
  await elegir(app, 'Periodicidad de cuotas', 'MENSUAL');
  await elegir(app, 'Destino de crédito', 'Compra de cartera');
}

async function adjuntar(
  app: App,
  documento: string,
  name: string,
  contenido: number | Buffer = 2000,
): Promise<void> {
  // The wait for the file chooser begins before the click that opens it; begun afterwards, it
  // could miss the event.
  const selector = app.page.waitForEvent('filechooser');
  await app.boton(`Adjuntar ${documento}`).click();
  // A number makes a file of that many equal bytes; a Buffer is used as it is. The upload is not
  // waited for, so callers can act while it is under way.
  const buffer = typeof contenido === 'number' ? Buffer.alloc(contenido, 200) : contenido;
  // The type is left empty, so the page cannot learn from it what kind of file it gets.
  await (await selector).setFiles({ name, mimeType: '', buffer });
}

/** A picture of noise, which can't be compressed, with a transparent strip on its left. */
async function dibujarRuido(app: App, tipo: string, ancho: number, alto: number): Promise<Buffer> {
  const direccion = await app.page.evaluate(
    ([tipo, ancho, alto]) => {
      const lienzo = Object.assign(document.createElement('canvas'), {
        width: ancho,
        height: alto,
      });
      const pincel = lienzo.getContext('2d')!;
      const ruido = new ImageData(ancho, alto);
      // No more bytes are given at a time.
      for (let byte = 0; byte < ruido.data.length; byte += 65_536)
        crypto.getRandomValues(ruido.data.subarray(byte, byte + 65_536));
      pincel.putImageData(ruido, 0, 0);
      // Has to follow putImageData, which would overwrite the strip. A PNG keeps it transparent,
      // whereas a JPEG has no transparency and the canvas writes it as black.
      pincel.clearRect(0, 0, 100, alto);
      return lienzo.toDataURL(tipo, 0.95);
    },
    [tipo, ancho, alto] as const,
  );
  return Buffer.from(direccion.split(',')[1]!, 'base64');
}

/** Has a JPEG picture say what one of a phone held upright does: that its left side belongs on top. */
const girar = (foto: Buffer): Buffer =>
  Buffer.concat([
    foto.subarray(0, 2),
    Buffer.from('ffe100224578696600004d4d002a00000008000101120003000000010006000000000000', 'hex'),
    foto.subarray(2),
  ]);

/** The size of a picture, and how bright its first corner is. */
const mirar = (app: App, contenido: string): Promise<number[]> =>
  app.page.evaluate(async (contenido) => {
    // No type is named in the address, so the browser recognises the picture by its bytes.
    const imagen = Object.assign(new Image(), { src: `data:;base64,${contenido}` });
    await imagen.decode();
    const pincel = document.createElement('canvas').getContext('2d')!;
    pincel.drawImage(imagen, 0, 0);
    // Width and height are those after the browser has applied a turn noted in the file. The
    // canvas may be smaller than the picture, since one pixel of the corner is all that is read,
    // and of it the red value.
    return [imagen.width, imagen.height, pincel.getImageData(0, 0, 1, 1).data[0]!];
  }, contenido);

test('a credit is applied for as it was simulated, and pays off the loan that was chosen', async ({
  app,
  page,
  simulador,
}) => {
  // Gives the test three times the usual time, as it passes through every step of the road.
  test.slow();
  await app.entrar(ana, { pagina: 'solicitud-credito' });
  await expect(app.boton('CONFIRMAR')).toBeDisabled();
  await aceptarMarco(app);
  // Typed with a decimal comma, 10000000,50 has to come back as $10,000,000.50 and be filed as
  // 10,000,000.5.
  await llenar(app, 'LIBRE INVERSION', '10000000,50');
  await page.getByLabel('Número de cuotas').fill('24');
  await page.getByRole('checkbox', { name: 'Ver plan de cuotas' }).click();
  await app.boton('SIMULAR CRÉDITO').click();
  await expect(dato(app, 'Monto:')).toHaveText('$10,000,000.50');
  await expect(page.getByText(/Cuota \d+ · para pagar/)).toHaveCount(24);
  // Freed of its signs, the instalment shown here is compared with the one that is filed at the
  // end.
  const cuota = Number((await dato(app, 'Valor cuota:').innerText()).replace(/[$,]/g, ''));
  await app.boton('CONFIRMAR').click();

  await app.confirmarConCodigo();
  await contestar(app, respuestasDeAna);

  await page
    .locator('app-ficha', { hasText: 'CREDITO EDUCATIVO' })
    .getByRole('button', { name: 'PAGAR' })
    .click();
  // Both taps together may lead just one page on, to the documents that are attached next.
  await app.tocarDosVeces('CONTINUAR');

  await adjuntar(app, 'Documento de identidad', 'cedula.pdf');
  await adjuntar(app, 'Certificado de ingresos', 'ingresos.pdf');
  await expect(app.boton('Eliminar Certificado de ingresos')).toBeVisible();
  await app.boton('CONTINUAR').click();

  const { saldo } = simulador.banco
    .socio(ana)!
    .cuentas.find(({ nombreLinea }) => nombreLinea === 'CREDITO EDUCATIVO')!;
  // The payout is the amount less the loan paid off. toLocaleString writes .5 with one decimal, so
  // a 0 is added: a balance of 1,000,000 would give "$9,000,000.50". This holds as long as the
  // balance is a whole number.
  await expect(dato(app, 'Monto a desembolsar:')).toHaveText(
    `$${(10_000_000.5 - saldo).toLocaleString('en-US')}0`,
  );
  await elegir(app, 'Forma desembolso', 'Abono a cuenta propia');
  await elegir(app, 'Cuenta destino', '40100458213-TIVRA AGIL');
  await app.boton('SOLICITAR').click();
  await app.confirmarConCodigo();
  await expect(aviso(app, 'Solicitud de Crédito')).toContainText('ya está en estudio');
  await expect(page).toHaveURL(/solicitudes$/);

  const { solicitudes, carpetas } = simulador.banco.libro(libroCreditos);
  // The road asks for a code twice, and the request must carry the last one sent, not the one
  // given before the questions.
  expect(solicitudes).toMatchObject([
    {
      monto: 10_000_000.5,
      plazo: 24,
      cuota,
      destinoCreditoId: 300002,
      complementoRuta: 'Sol_Cre_7301',
      otp: simulador.banco.codigos.at(-1)!.codigo,
      creditoCancelarList: [{ numeroProducto: '50200008841', saldo }],
      desembolso: { abonoCuenta: 'Y', numeroCuenta: '40100458213', cancelacionCreditos: 'Y' },
    },
  ]);
  // Both files lie in the folder named by the request's complementoRuta.
  expect([...carpetas.get('Sol_Cre_7301')!]).toEqual(['cedula.pdf', 'ingresos.pdf']);
  // Polled, since the notice on the page does not say that the filing has arrived. What is filed
  // must equal the stored request.
  await expect
    .poll(() => simulador.banco.libro(libroSolicitudes).radicadas)
    .toMatchObject([{ contenido: { solicitudCredito: solicitudes[0] } }]);
});

test.describe('the legal frame', () => {
  test('terms that were refused are no blank page to accept', async ({ app, page, simulador }) => {
    await app.entrar(ana, { pagina: 'solicitudes' });
    // Set after the sign-in and right before the page that asks for the terms, so that the refusal
    // meets that request.
    simulador.en('admtextodet/listarAdmTextoDetPublico-service').responder(enMantenimiento);
    await irA(page, '/solicitud-credito');
    await expect(app.mensaje('Lo sentimos')).toContainText('Estamos en mantenimiento.');
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(/login$/);
  });

  test('a blocked member is told why, over the applications', async ({ app, page, simulador }) => {
    simulador.banco
      .libro(libroCreditos)
      .estados.set(ana, { resultado: 'BLOQUEADO', mensaje: 'Tienes un embargo.' });
    await app.entrar(ana, { pagina: 'solicitud-credito' });
    await aceptarMarco(app);
    await expect(page).toHaveURL(/solicitudes$/);
    await expect(app.mensaje('Bloqueado')).toContainText('Tienes un embargo.');
  });

  test('a failed check can be repeated, and a warning stays until it is read', async ({
    app,
    page,
    simulador,
  }) => {
    // The failure serves the first check. CONFIRMAR then repeats it, and the answer MORA lets the
    // member through with a warning, where BLOQUEADO in the test before ended the application.
    simulador.en('ibktrnsolicitudcredito/estadoCliente-service').fallar(500, 'Sin servicio');
    simulador.banco
      .libro(libroCreditos)
      .estados.set(ana, { resultado: 'MORA', mensaje: 'Tienes cuotas vencidas.' });
    await app.entrar(ana, { pagina: 'solicitud-credito' });
    await aceptarMarco(app);
    await app.aceptar('Lo sentimos');
    await app.boton('CONFIRMAR').click();
    await expect(page).toHaveURL(/simular-credito/);
    // Waits until the new page has made a request of its own, so the alert is proved to outlive
    // the change of page and its loading.
    await expect
      .poll(() => simulador.en('congen/consultarFormaPago-service').peticiones)
      .toHaveLength(1);
    await expect(app.mensaje('Alerta')).toContainText('Tienes cuotas vencidas.');
  });
});

test.describe('the simulation', () => {
  test('what the product does not allow is not sent, and another product asks for its own destination', async ({
    app,
    page,
    simulador,
  }) => {
    await app.entrar(ana, { pagina: 'simular-credito' });
    await llenar(app, 'LIBRE INVERSION', '1000000');
    // One more than the 60 that the message names. The page stops it by itself, and no simulation
    // is asked for.
    await page.getByLabel('Número de cuotas').fill('61');
    await app.boton('SIMULAR CRÉDITO').click();
    await expect(app.mensaje('¡Atención!')).toContainText('mayor a 6 meses y menor a 60 meses.');
    await app.aceptar('¡Atención!');
    expect(simulador.en(simulacion).peticiones).toEqual([]);

    await page.getByLabel('Número de cuotas').fill('12');
    await elegir(app, 'Producto / Línea', 'EDUCATIVO');
    // Amount, instalments and periodicity are still filled in; the button is disabled because the
    // destination went with the old product.
    await expect(app.boton('SIMULAR CRÉDITO')).toBeDisabled();
    await elegir(app, 'Destino de crédito', 'Matrícula');
    // This refusal has its text inside objetoVO, not in mensajeError, and still has to be shown.
    simulador.en(simulacion).responder({ resultado: 'ERROR', objetoVO: { msgError: 'Sin cupo.' } });
    await app.boton('SIMULAR CRÉDITO').click();
    await expect(app.mensaje('Lo sentimos')).toContainText('Sin cupo.');
    await app.aceptar('Lo sentimos');

    await app.boton('SIMULAR CRÉDITO').click();
    await expect(dato(app, 'Destino:')).toHaveText('Matrícula');
    await app.boton('Nueva Simulacion').click();
    // Going back keeps the form as it was filled in, so it can be sent again without typing.
    await expect(page.getByLabel('Monto Solicitado')).toHaveValue('1.000.000');
    await expect(app.boton('SIMULAR CRÉDITO')).toBeEnabled();
  });

  test('a refused list says why and is asked for again, and the form then works', async ({
    app,
    page,
    simulador,
  }) => {
    // The list is empty as well as refused, and the page has to tell the refusal.
    simulador
      .en('prdproducto/listar-service')
      .responder({ ...enMantenimiento, resultadosList: { resultado: [] } });
    await app.entrar(ana, { pagina: 'simular-credito' });
    await expect(page.getByText('Estamos en mantenimiento.')).toBeVisible();
    await app.boton('Reintentar').click();
    await llenar(app, 'LIBRE INVERSION', '1000000');
    await page.getByLabel('Número de cuotas').fill('12');
    await app.boton('SIMULAR CRÉDITO').click();
    await expect(dato(app, 'Cuotas:')).toHaveText('12');
  });

  test('is not made without the form of payment, which the member cannot choose', async ({
    app,
    page,
    simulador,
  }) => {
    simulador.en('congen/consultarFormaPago-service').responder(enMantenimiento);
    await app.entrar(ana, { pagina: 'simular-credito' });
    await expect(app.mensaje('Simular Crédito')).toContainText('Se presento un problema');
    // The member has no field in which to mend this, so accepting the message leads out of the
    // simulation.
    await app.aceptar('Simular Crédito');
    await expect(page).toHaveURL(/solicitudes$/);
  });

  test('a revolving quota needs a payment day, and one who may not apply is told why', async ({
    app,
    page,
  }) => {
    await app.entrar(carlos, { pagina: 'simular-credito' });
    await llenar(app, 'CUPO ROTATIVO', '2000000');
    await expect(page.getByLabel('Número de cuotas')).toHaveCount(0);
    await expect(app.boton('SIMULAR CRÉDITO')).toBeDisabled();
    await elegir(app, 'Día de pago', '20');
    await app.boton('SIMULAR CRÉDITO').click();
    // The member typed no number of instalments; the 36 and the cut-off day come with the
    // simulation.
    await expect(dato(app, 'Cuotas:')).toHaveText('36');
    await expect(dato(app, 'Día de corte:')).toHaveText('5');
    await app.boton('CONFIRMAR').click();
    await expect(page).toHaveURL(/solicitudes$/);
    await expect(aviso(app, 'Simular Crédito')).toContainText('actualizar tus datos personales');
  });
});

test.describe('the proof of identity', () => {
  // Each answer holds a field that could mislead on its own: an empty record in the first, and a
  // "false" for whether questions are needed in the second. In both the refusal has to win.
  for (const [caso, operacion, respuesta] of [
    [
      'a refusal with an empty record is no inactive service',
      'evidente/preparar-cuestionario',
      { satisfactorio: false, objetoVO: {} },
    ],
    [
      'an error lets nobody pass, though it asks no questions',
      'evidente/obtener-cuestionario',
      { resultado: 'ERROR', preguntas: { idenRequiereCuestionario: 'false' } },
    ],
  ] as const) {
    test(caso, async ({ app, page, simulador }) => {
      // Without the code, the page goes straight to preparing and fetching the questions.
      simulador.banco.libro(libroCreditos).identidad.conCodigo = false;
      simulador.en(operacion).responder({ ...respuesta, mensajeError: 'Sin historia.' });
      await abrir(app, 'simular-preguntas');
      await expect(aviso(app, 'Simular Crédito')).toContainText('Sin historia.');
      await app.boton('Cancelar').click();
      await expect(page).toHaveURL(/solicitudes$/);
    });
  }

  test.describe('east of Greenwich', () => {
    test.use({ timezoneId: 'Europe/Madrid' });

    test('the day of issue is the same', async ({ app, simulador }) => {
      await abrir(app, 'simular-preguntas');
      // Five o'clock UTC is midnight of 14 March at UTC-5. Had the browser's own zone been used,
      // midnight in Madrid would give 23:00 UTC on the 13th, a day too early.
      await expect
        .poll(() => simulador.en('evidente/preparar-cuestionario').peticiones)
        .toMatchObject([{ objetoVO: { fechaExpedicion: '2008-03-14T05:00:00.000Z' } }]);
    });
  });

  test('wrong answers end the application', async ({ app, page, simulador }) => {
    simulador.banco.libro(libroCreditos).identidad.conCodigo = false;
    await abrir(app, 'simular-preguntas');
    // with() gives a copy in which the second answer is wrong, so the shared list of right answers
    // stays whole for the other tests.
    await contestar(app, respuestasDeAna.with(1, '1080'));
    await expect(page).toHaveURL(/solicitudes$/);
    await expect(aviso(app, 'Solicitar Crédito').getByRole('status')).toHaveText(
      /^No pudimos confirmar tu identidad/,
    );
  });

  test('a closed code dialog opens again, and when its time runs out the back end decides', async ({
    app,
    page,
    simulador,
  }) => {
    await abrir(app, 'simular-preguntas');
    const campo = page.getByLabel('Ingresa código de verificación');
    await expect(campo).toBeVisible();
    await app.atras();
    await app.boton('Reintentar').click();
    // Between 110 and 129 seconds are left, so the dialog opens with a fresh count.
    await expect(page.getByRole('timer')).toContainText(/1[12]\d/);
    expect(simulador.en('evidente/obtener-cuestionario').peticiones).toEqual([]);
    // 121 seconds are more than the two minutes or so of the count, so it runs out with no code
    // typed.
    await page.clock.fastForward('02:01');
    await aviso(app, 'Simular Crédito').getByRole('button', { name: 'Regresar' }).click();
    await expect(page).toHaveURL(/simular-credito$/);
  });
});

test('loans are paid off only while something is left to pay out', async ({
  app,
  page,
  simulador,
}) => {
  const prestamos = [40, 60, 101].map((saldo) => ({ saldo, numeroProducto: `P${saldo}` }));
  simulador.en('producto/listar-service').responder({ resultadosList: { resultado: prestamos } });
  await abrir(app, 'pagar-creditos', { monto: 100, desembolso: 100 });
  // Of the loans of 40, 60 and 101, the last exceeds the payout of 100 and gets no button.
  await expect(app.boton('PAGAR')).toHaveCount(2);
  await app.boton('PAGAR').first().click();
  await expect(app.boton('SELECCIONADO')).toBeVisible();
  // The first loan now says SELECCIONADO, so this is the one of 60. With it 40 + 60 = 100 would
  // leave nothing to pay out, and it is refused.
  await app.boton('PAGAR').click();
  await expect(aviso(app, 'Pagar Créditos')).toContainText(
    'El monto a pagar es superior al desembolso.',
  );
  await app.aceptar('Pagar Créditos');
  await app.boton('SELECCIONADO').click();
  await expect(app.boton('PAGAR')).toHaveCount(2);
  await app.boton('PAGAR').last().click();
  await app.boton('CONTINUAR').click();
  await expect(page).toHaveURL(/documentos-credito/);
  // With 60 alone chosen, 100 - 60 = 40 remain as the payout, while the amount of the credit stays
  // at 100.
  expect(JSON.parse(new URL(page.url()).searchParams.get('dataCredito')!)).toMatchObject({
    monto: 100,
    desembolso: 40,
    creditosCancelarList: [{ numeroProducto: 'P60' }],
  });
});

test.describe('the documents', () => {
  test('every one has to be stored, and none above a megabyte is sent', async ({
    app,
    simulador,
  }) => {
    const subidas = simulador.en('util/subir-service');
    await abrir(app, 'documentos-credito');
    // One byte above 1,048,576, the size that passes below. It is stopped in the page and is
    // missing from the uploads.
    await adjuntar(app, 'Certificado de ingresos', 'grande.pdf', 1_048_577);
    await app.aceptar('Alerta');
    // The empty file does go out, as the list of uploads shows.
    await adjuntar(app, 'Certificado de ingresos', 'vacío.pdf', 0);
    await expect(app.mensaje('Lo sentimos')).toContainText('El archivo está vacío.');
    await app.aceptar('Lo sentimos');
    await adjuntar(app, 'Documento de identidad', 'cédula.v2.pdf', 1_048_576);
    await expect(app.boton('Eliminar Documento de identidad')).toBeVisible();
    // The name loses just its last ending, so "cédula.v2.pdf" becomes "cédula.v2".
    expect(subidas.peticiones).toMatchObject([
      { file: { nombre: 'vacío.pdf' } },
      { data: { objetoVO: { name: 'cédula.v2' } }, file: { bytes: 1_048_576 } },
    ]);
    await expect(app.boton('CONTINUAR')).toBeDisabled();
    // A name without any ending is taken as well.
    await adjuntar(app, 'Certificado de ingresos', 'ingresos');
    await expect(app.boton('CONTINUAR')).toBeEnabled();

    await app.boton('Eliminar Documento de identidad').click();
    await app.aceptar('Eliminado');
    await expect(app.boton('CONTINUAR')).toBeDisabled();
    expect([...simulador.banco.libro(libroCreditos).carpetas.get('Sol_Cre_7')!]).toEqual([
      'ingresos',
    ]);
  });

  test('a photograph of several megabytes is handed in as a smaller one, upright and on white', async ({
    app,
    simulador,
  }) => {
    const subidas = simulador.en('util/subir-service');
    await abrir(app, 'documentos-credito');
    const foto = girar(await dibujarRuido(app, 'image/jpeg', 2600, 1950));
    const captura = await dibujarRuido(app, 'image/png', 800, 600);
    // Makes sure that both pictures exceed the megabyte; smaller ones would not show that they are
    // reduced.
    expect(Math.min(foto.length, captura.length)).toBeGreaterThan(1_500_000);
    // The start of a photograph, still above the limit. It cannot be read whole and so cannot be
    // made smaller, and it is not among the uploads below.
    await adjuntar(app, 'Documento de identidad', 'a medias.jpeg', foto.subarray(0, 1_500_000));
    await app.aceptar('Alerta');
    await adjuntar(app, 'Documento de identidad', 'IMG_0042.jpeg', foto);
    await expect(app.boton('Eliminar Documento de identidad')).toBeVisible();
    await adjuntar(app, 'Certificado de ingresos', 'captura.png', captura);
    await expect(app.boton('CONTINUAR')).toBeEnabled();

    const enviadas = subidas.peticiones as { file: { nombre: string; contenido: string } }[];
    // Both are sent as JPEG, so the ending of the name changes with them.
    expect(enviadas.map(({ file }) => file.nombre)).toEqual(['IMG_0042.jpg', 'captura.jpg']);
    const [deFoto, deCaptura] = enviadas.map(({ file }) => mirar(app, file.contenido));
    // Turned upright, 2600 by 1950 becomes 1950 by 2600, and scaled to a height of 1600 it is 1200
    // wide. The dark strip from the left now lies on top, so the corner is still black.
    expect(await deFoto).toEqual([1200, 1600, 0]);
    // The size is kept and just the format changes. The transparent corner has become white, where
    // a plain conversion would make it black.
    expect(await deCaptura).toEqual([800, 600, 255]);
  });

  test('a photograph that is still made smaller gives way to the file picked after it', async ({
    app,
    simulador,
  }) => {
    await abrir(app, 'documentos-credito');
    const foto = await dibujarRuido(app, 'image/jpeg', 2600, 1950);
    await adjuntar(app, 'Documento de identidad', 'IMG_0042.jpeg', foto);
    // Picked without waiting for the photograph, which takes a while to be drawn smaller.
    await adjuntar(app, 'Documento de identidad', 'cedula.pdf');
    // Both files are uploaded, and still the folder may hold nothing but the later one.
    await expect.poll(() => simulador.en('util/subir-service').peticiones.length).toBe(2);
    expect([...simulador.banco.libro(libroCreditos).carpetas.get('Sol_Cre_7')!]).toEqual([
      'cedula.pdf',
    ]);
  });

  test('two files of one name are both kept, also while the first is on its way', async ({
    app,
    simulador,
  }) => {
    // The first upload is held back, so the second file has to get another name before the first
    // is known to be stored.
    const retenida = simulador.en('util/subir-service').retener();
    await abrir(app, 'documentos-credito');
    await adjuntar(app, 'Documento de identidad', 'image.jpg');
    await retenida.llegada;
    await adjuntar(app, 'Certificado de ingresos', 'image.jpg');
    retenida.soltar();
    await expect(app.boton('CONTINUAR')).toBeEnabled();
    await app.boton('Eliminar Documento de identidad').click();
    await app.aceptar('Eliminado');
    // Removing the first leaves the second alone, which shows that they were stored under two
    // names.
    expect([...simulador.banco.libro(libroCreditos).carpetas.get('Sol_Cre_7')!]).toEqual([
      'image-2.jpg',
    ]);
  });

  // With the same name twice, a removal of the first that came after the second upload would take
  // away the wanted file, because the folder knows files by their names.
  for (const [caso, segundo] of [
    ['the same file', 'cedula.pdf'],
    ['another file', 'pasaporte.pdf'],
  ] as const) {
    test(`${caso}, picked while the first is on its way, takes its place`, async ({
      app,
      simulador,
    }) => {
      const { carpetas } = simulador.banco.libro(libroCreditos);
      const subidas = simulador.en('util/subir-service');
      const retenida = subidas.retener();
      await abrir(app, 'documentos-credito');
      await adjuntar(app, 'Documento de identidad', 'cedula.pdf');
      await retenida.llegada;
      await adjuntar(app, 'Documento de identidad', segundo);
      retenida.soltar();
      await expect(app.boton('Eliminar Documento de identidad')).toBeVisible();
      expect(subidas.peticiones).toHaveLength(2);
      expect([...carpetas.get('Sol_Cre_7')!]).toEqual([segundo]);
    });
  }

  test('a file whose answer was lost does not stay beside the next one', async ({
    app,
    simulador,
  }) => {
    // The answer is lost, so the page cannot know whether the file was stored. It has to see to it
    // that no trace is left once another takes its place.
    simulador.en('util/subir-service').perder();
    await abrir(app, 'documentos-credito');
    await adjuntar(app, 'Documento de identidad', 'cedula.pdf');
    await app.aceptar('Lo sentimos');
    await adjuntar(app, 'Documento de identidad', 'pasaporte.pdf');
    await expect(app.boton('Eliminar Documento de identidad')).toBeVisible();
    expect([...simulador.banco.libro(libroCreditos).carpetas.get('Sol_Cre_7')!]).toEqual([
      'pasaporte.pdf',
    ]);
  });

  test('a file whose removal was lost counts no more, and does not stay beside the next one', async ({
    app,
    simulador,
  }) => {
    const retenida = simulador.en('util/subir-service').retener();
    simulador.en('util/eliminar-service').perder();
    // With this product a single document is enough for CONTINUAR, so the button depends on the
    // one file the test deals with.
    await abrir(app, 'documentos-credito', { producto: lineasDeCredito[2] });
    await adjuntar(app, 'Documento de identidad', 'cedula.pdf');
    await retenida.llegada;
    await adjuntar(app, 'Documento de identidad', 'pasaporte.pdf');
    retenida.soltar();
    await app.aceptar('Lo sentimos');
    // The loss of the removal leaves the row without a file that counts, although two had been
    // picked for it.
    await expect(app.boton('CONTINUAR')).toBeDisabled();
    await adjuntar(app, 'Documento de identidad', 'pasaporte.pdf');
    await expect(app.boton('CONTINUAR')).toBeEnabled();
    expect([...simulador.banco.libro(libroCreditos).carpetas.get('Sol_Cre_7')!]).toEqual([
      'pasaporte.pdf',
    ]);
  });

  test('a file that was in doubt and then stored is removed once', async ({ app, simulador }) => {
    const subidas = simulador.en('util/subir-service');
    // The order matters: the first upload loses its answer and the second is held back.
    subidas.perder();
    const retenida = subidas.retener();
    await abrir(app, 'documentos-credito');
    await adjuntar(app, 'Documento de identidad', 'cedula.pdf');
    await app.aceptar('Lo sentimos');
    await adjuntar(app, 'Documento de identidad', 'cedula.pdf');
    await adjuntar(app, 'Documento de identidad', 'pasaporte.pdf');
    retenida.soltar();
    await expect(app.boton('Eliminar Documento de identidad')).toBeVisible();
    // The file was in doubt after its first upload and replaced after its second. These two
    // reasons together may cause just one removal.
    expect(simulador.en('util/eliminar-service').peticiones).toMatchObject([
      { objetoVO: { name: 'cedula.pdf' } },
    ]);
  });

  test('an application without a number gets one for all its files, and keeps it', async ({
    app,
    page,
    simulador,
  }) => {
    const numeros = simulador.en('ibktrnsolicitudcredito/generarID-service');
    // The first request for a number fails and the second is held, so that both files are picked
    // while no number is there yet.
    numeros.fallar(503);
    const retenido = numeros.retener();
    await abrir(app, 'documentos-credito', {
      ibktrnSolicitudCreditoId: undefined,
      complementoRuta: undefined,
    });
    await adjuntar(app, 'Documento de identidad', 'cedula.pdf');
    await expect(app.mensaje('Lo sentimos')).toContainText('al momento de cargar el archivo');
    await app.aceptar('Lo sentimos');
    await adjuntar(app, 'Documento de identidad', 'cedula.pdf');
    await adjuntar(app, 'Certificado de ingresos', 'ingresos.pdf');
    retenido.soltar();
    await app.boton('CONTINUAR').click();
    await expect(page).toHaveURL(/desembolso-credito/);
    // The whole map is compared, so a second number, with a folder of its own, would be noticed.
    expect(simulador.banco.libro(libroCreditos).carpetas).toEqual(
      new Map([['Sol_Cre_7301', new Set(['cedula.pdf', 'ingresos.pdf'])]]),
    );
    // The number goes on with the credit, so the request is filed under the one that names the
    // folder.
    expect(JSON.parse(new URL(page.url()).searchParams.get('datosPage')!)).toMatchObject({
      ibktrnSolicitudCreditoId: 7301,
      complementoRuta: 'Sol_Cre_7301',
    });
  });

  test('a refused list is not a credit that needs none', async ({ app, page, simulador }) => {
    simulador
      .en('prddocumento/listar-service')
      .responder({ ...enMantenimiento, resultadosList: { resultado: [] } });
    await abrir(app, 'documentos-credito');
    await expect(app.mensaje('Lo sentimos')).toContainText('Estamos en mantenimiento.');
    await app.aceptar('Lo sentimos');
    // An empty list that was refused must not open the way, as the empty list in the next test
    // does.
    await expect(page.getByText('no requiere documentos')).toHaveCount(0);
    await expect(app.boton('CONTINUAR')).toBeDisabled();
    await app.boton('Reintentar').click();
    await expect(app.boton('Adjuntar Documento de identidad')).toBeVisible();
  });

  test('a member who has no loan to pay off and needs no document is not held up', async ({
    app,
    page,
    simulador,
  }) => {
    simulador.en('prddocumento/listar-service').responder({ resultadosList: { resultado: [] } });
    await abrir(app, 'pagar-creditos', { monto: 500_000, desembolso: 500_000 });
    await expect(page.getByText('Este crédito no requiere documentos')).toBeVisible();
    // toBeHidden also holds for a page that is kept in the document but not shown, so the loans
    // page need not be gone.
    await expect(page.locator('app-pagar-creditos')).toBeHidden();
    await app.boton('CONTINUAR').click();
    await expect(dato(app, 'Monto a desembolsar:')).toHaveText('$500,000.00');
  });
});

test.describe('the request, confirmed with the password', () => {
  // Has to be set before the sign-in that abrir makes. It is why these tests confirm with
  // confirmarConClave, and why no otp is filed.
  test.beforeEach(({ simulador }) => simulador.ajustar({ metodoValClave: 'clave' }));

  test('a transfer keeps what was typed for a cheque, and is filed once however often the member taps', async ({
    app,
    page,
    simulador,
  }) => {
    simulador.en('admbanco/listar-service').fallar(503);
    await abrir(app, 'desembolso-credito');
    await elegir(app, 'Forma desembolso', 'Cheque');
    await elegir(app, 'Tipo de documento', 'NIT');
    // Typed key by key, as a member would. The dot and the dash are dropped, and 900123456 is
    // filed.
    await page.getByLabel('Número documento').pressSequentially('900.123-456');
    await page.getByLabel('Nombre*').fill('Inmobiliaria El Prado');
    await elegir(app, 'Forma desembolso', 'Transferencia a otro banco');
    // The banks could not be read, so a transfer lacks its bank, although the document and the
    // name typed for the cheque are still there.
    await expect(app.boton('SOLICITAR')).toBeDisabled();
    await app.boton('Reintentar').click();
    await elegir(app, 'Banco*', 'BANCO CORDILLERA');
    await elegir(app, 'Tipo de cuenta', 'Corriente');
    await page.getByLabel('Número de cuenta').fill('0088123407');

    const retenida = simulador.en(solicitud).retener();
    await app.tocarDosVeces('SOLICITAR');
    await app.confirmarConClave();
    // The request has to be on its way before going back is tried; until then there would be
    // nothing to hold the member.
    await retenida.llegada;
    // Only the cooperative could tell whoever left now whether the request was filed.
    await app.atrasEnVano('Solicitud de Crédito');
    retenida.soltar();
    await expect(aviso(app, 'Solicitud de Crédito')).toContainText('ya está en estudio');
    const { solicitudes } = simulador.banco.libro(libroCreditos);
    expect(solicitudes).toHaveLength(1);
    expect(solicitudes[0]).not.toHaveProperty('otp');
    // The document and the name were typed under "Cheque" and are filed with the transfer, while
    // cheque itself is "N".
    expect(solicitudes[0]!['desembolso']).toMatchObject({
      identificacion: '900123456',
      tipoIdentificacion: '2',
      nombre: 'Inmobiliaria El Prado',
      admBancoId: 12,
      tipoCuenta: 'CC',
      numeroCuenta: '0088123407',
      cheque: 'N',
      transferenciaTerceros: 'Y',
    });
  });

  test("a revolving quota is filed with its payment day, and not again from the browser's history", async ({
    app,
    page,
    simulador,
  }) => {
    await abrir(app, 'desembolso-credito', {
      producto: lineasDeCredito[2],
      cpoPeriodicidad: diasDePago[1],
    });
    await app.boton('SOLICITAR').click();
    await app.confirmarConClave();
    await expect(aviso(app, 'Solicitud de Crédito')).toContainText('ya está en estudio');
    await app.aceptar('Solicitud de Crédito');
    expect(simulador.banco.libro(libroCreditos).solicitudes).toMatchObject([
      { cpoPeriodicidadId: 2 },
    ]);

    // The address in the history still carries the credit, but since it has been filed the page
    // must not offer to send it again.
    await page.goBack();
    await expect(app.mensaje('Lo sentimos')).toContainText('Inicia de nuevo la solicitud.');
    await expect(page.getByText('SOLICITAR', { exact: true })).toHaveCount(0);
  });

  test('an own account is not taken for that of another member, and a lost answer is an unknown result', async ({
    app,
    page,
    simulador,
  }) => {
    simulador.en('transferencia/listar-cuentasdp-service-tipo').responder(enMantenimiento);
    await abrir(app, 'desembolso-credito');
    await elegir(app, 'Forma desembolso', 'Abono a cuenta propia');
    await app.boton('Reintentar').click();
    await elegir(app, 'Cuenta destino', /TIVRA AGIL/);
    await elegir(app, 'Forma desembolso', 'Abono a cuenta de terceros');
    // Changing the form of payout drops the chosen account; otherwise the member's own would be
    // sent as that of another.
    await expect(app.boton('SOLICITAR')).toBeDisabled();
    await elegir(app, 'Cuenta destino', /Carlos/);
    simulador.en(solicitud).perder();
    await app.boton('SOLICITAR').click();
    await app.confirmarConClave();
    await expect(aviso(app, 'Solicitud de Crédito')).toContainText('no sabemos si tu solicitud');
    await expect(page).toHaveURL(/solicitudes$/);
    // The request was stored although its answer was lost, so the page would be wrong to call it
    // failed. The blank at the end of the account counts, as strings are compared exactly.
    expect(simulador.banco.libro(libroCreditos).solicitudes).toMatchObject([
      { desembolso: { abonoCuentaTerceros: 'Y', cuentaDestinoId2: '40100612094 ' } },
    ]);
  });
});

for (const [pagina, parametro, salida] of [
  ['simular-preguntas', 'dataCredito', 'solicitudes'],
  ['pagar-creditos', 'dataCredito', 'solicitudes'],
  ['documentos-credito', 'dataCredito', 'solicitudes'],
  ['desembolso-credito', 'datosPage', 'solicitudes'],
  ['desembolso-preaprobado', 'dataCredito', 'home'],
] as const) {
  test(`a credit in a forged address does not open ${pagina}`, async ({ app, page }) => {
    // The credit is valid and comes under the right parameter, but in the address alone. abrir
    // hands it over inside the app too, and that is what opens these pages.
    await app.entrar(ana, { pagina, parametros: { [parametro]: JSON.stringify(simulado) } });
    await expect(app.mensaje('Lo sentimos')).toContainText('Inicia de nuevo la solicitud.');
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(new RegExp(`/${salida}$`));
  });
}
