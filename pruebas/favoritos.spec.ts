/*
 * Checks the accounts that a member enrols as favourites: adding, changing, removing and listing
 * them, in the cooperative and in other banks. Tests walk through the forms or open a page
 * directly with the account as a JSON parameter, and then compare the screen with the list that
 * the simulated bank holds for ana. Much of it turns on telling three outcomes apart, namely done,
 * refused and unknown, because a member who is told the wrong one might enrol or remove an account
 * twice. Held, lost and failed answers are scripted by operation, before the press that triggers
 * the request.
 */
import type { Simulador } from '../simulador/simulador';
import { ana, lucia, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

/**
 * Reads the bank's list anew at each call. Its order matters to the tests: ana starts with
 * 'Carlos', an account of the cooperative, at 0 and 'Arriendo', in another bank, at 1, and new
 * accounts are added at the end.
 */
const deAna = (simulador: Simulador) => simulador.banco.socio(ana)!.inscritas;
const alias = (simulador: Simulador) =>
  deAna(simulador).map(({ numCuentaDestAlias }) => numCuentaDestAlias);

/**
 * The account as the form would hand it to the page where the image is chosen, so that tests can
 * start there without filling in the form.
 */
const internaNueva = {
  cuentaOrigenId: '40100733508',
  identificacionDest: '52334455',
  nombreTitular: 'Lucía Torres Marín',
  numCuentaDestAlias: 'Lucía',
  numeroCuentaDest: '40100733508',
  tipo: 'E',
  tipoR: 'Entidad',
  tipoIdentificacionDest: 1,
  tipoProductoDest: 'DV',
  tipoCuentaDest: '',
  tipoCuentaDestR: '',
  bancoIdDest: '',
};
/**
 * These three fields are all that differs from `internaNueva`, and they make the page register the
 * account with '2008' in place of '2007'.
 */
const externaNueva = { ...internaNueva, cuentaOrigenId: '', tipo: 'O', tipoR: 'Otra entidad' };

/**
 * The parameter bears the name of the page itself, and the account travels in it as JSON text.
 */
const elegirImagen = (app: App, cuenta: object) =>
  app.entrar(ana, {
    pagina: 'registrocuentaselimg',
    parametros: { registrocuentaselimg: JSON.stringify(cuenta) },
  });

/** Opens the enrolment in the cooperative, as its list does, and asks for a document. */
async function consultar(app: App, documento: string): Promise<void> {
  // The enrolled number is handed over with a trailing blank, while the test for duplicates types
  // it without one and still expects a refusal.
  await app.entrar(ana, {
    pagina: 'registrocuenta',
    parametros: { listaCuentasInternas: JSON.stringify([{ numeroCuentaDest: '40100612094 ' }]) },
  });
  await app.elegir('Tipo documento', 'Cédula de ciudadanía');
  await app.page.getByLabel('Número documento').fill(documento);
  await app.boton('CONSULTAR').click();
}

test('an account that has just been enrolled receives money at once', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana);
  // Fixes the starting point before the transfer. Calling `deLucia()` at the end gives what has
  // been added since, here the 30000 typed as "Monto".
  const deLucia = app.diferencia(lucia);
  await app.boton('Mis favoritos').click();
  await app.boton('Cuentas internas').click();
  await app.boton('Agregar cuenta').click();
  await app.elegir('Tipo documento', 'Cédula de ciudadanía');
  // Typed key by key, where `fill` would set the value at once, so the field handles the dots and
  // the blank as they come; the holder of 52334455 must still be found.
  await page.getByLabel('Número documento').pressSequentially('52.334.455 ');
  await app.boton('CONSULTAR').click();
  await expect(page.getByText('Lucía Torres Marín')).toBeVisible();
  await app.elegir('Tipo producto', 'AHORRO');
  await page.getByLabel('Número Producto').fill('40100733508');
  await page.getByLabel('Apodo').fill('Lucía');
  await app.boton('CONTINUAR').click();
  await app.tocarDosVeces('Imagen 7');
  await app.aceptar('Registro completado');
  await expect(page).toHaveURL('/gestionarcuenta');
  // The image was tapped twice, yet the account may be sent to the bank only once.
  expect(simulador.en('2007').peticiones).toHaveLength(1);

  // The transfer follows in the same session, so the new account must be on offer as a destination
  // without signing in again.
  await app.boton('Volver').click();
  await app.boton('Transacciones').click();
  await app.boton('Cuentas Terceros').click();
  await app.elegir('Cuenta origen', /TIVRA AGIL/);
  await app.elegir('Cuenta destino', /Lucía/);
  await page.getByLabel('Monto').fill('30000');
  await app.boton('CONTINUAR').click();
  await app.boton('Confirmar').click();
  await app.confirmarConCodigo();
  await app.aceptar('¡Transacción Exitosa!');
  expect(deLucia()).toBe(30_000);
});

test('an account in another bank is locked to be looked over, also after a double tap, and is kept as it was shown', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'cuentaexterna' });
  await expect(page.getByText('0088123407')).toBeVisible();
  await app.boton('Agregar cuenta').click();
  await app.elegir('Tipo documento destino', /NIT/);
  await page.getByLabel('Número documento destino').fill('900.555 ');
  await page.getByLabel('Nombre titular cuenta destino').fill('Colegio Las Palmas');
  await app.elegir('Banco destino', /CORDILLERA/);
  await app.elegir('Tipo cuenta destino', 'Corriente');
  await page.getByLabel('Alias cuenta destino').fill('Colegio');
  await expect(app.boton('CONTINUAR')).toBeDisabled();
  await page.getByLabel('Número cuenta destino').fill('7002');
  // The first tap locks the form so that it can be looked over. The second must not count as the
  // confirmation, which is why a separate press follows once the locked fields have been seen.
  await app.tocarDosVeces('CONTINUAR');
  // Four text fields were filled in (document, holder, alias and account number) and three values
  // chosen from lists (document type, bank and account type). The counts of 4 and 3 show that none
  // of them stays open to change.
  await expect(page.getByRole('textbox', { disabled: true })).toHaveCount(4);
  await expect(page.getByRole('button', { name: 'destino', disabled: true })).toHaveCount(3);
  await app.boton('CONTINUAR').click();
  await app.boton('Imagen 12').click();
  await app.aceptar('¡Registro completado!');
  // New accounts go to the end of the list. The document was typed as '900.555 ' and must be kept
  // as '900555'. The two twelves are unrelated: `bancoIdDest` is the bank's number,
  // `imagenContacto` the chosen image as text.
  expect(deAna(simulador).at(-1)).toMatchObject({
    numeroCuentaDest: '7002',
    nombreTitular: 'Colegio Las Palmas',
    identificacionDest: '900555',
    tipoIdentificacionDest: '2',
    bancoIdDest: 12,
    tipoCuentaDest: 'CC',
    imagenContacto: '12',
  });
});

test('the lookups of an account in another bank stop at the first that fails', async ({
  app,
  page,
  simulador,
}) => {
  simulador.en('admbanco/listar-service').responder({ mensajeError: 'Consulta no permitida' });
  await app.entrar(ana, { pagina: 'registrocuentaexterna' });
  await expect(app.mensaje('Lo sentimos')).toContainText('Consulta no permitida');
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL('/gestionarcuenta');

  // The failure above was for the new account's form; this one is for the page that shows an
  // existing account, which must lead to /home.
  simulador.en('504').fallar(500, 'El sistema central no responde');
  await app.boton('Cuentas externas').click();
  await page.getByText('0088123407').click();
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL('/home');
  // The requests are counted over the whole test. None of these three may have been sent in either
  // half, so the lookups must run one after another and not side by side.
  for (const operacion of ['adreflist/listar-service', '503', '505']) {
    expect(simulador.en(operacion).peticiones).toEqual([]);
  }
});

test('an account of the cooperative is listed without an "OK", and asks for no bank', async ({
  app,
  page,
  simulador,
}) => {
  // The answer brings the list but no 'OK' beside it. The account also carries a `bancoIdDest` of
  // 7, which would tempt the page to look up a bank with '505' although the account belongs to the
  // cooperative.
  const resultado = [{ ...deAna(simulador)[0], bancoIdDest: 7 }];
  simulador.en('2001').responder({ resultadosList: { resultado } });
  await app.entrar(ana, { pagina: 'cuentainternaPage' });
  await page.getByText('40100612094').click();
  await expect(page.getByText('Cédula de ciudadanía')).toBeVisible();
  expect(simulador.en('505').peticiones).toEqual([]);
});

test('no account is enrolled that is not there, or is there already, and what was typed stays', async ({
  app,
  page,
}) => {
  await consultar(app, '52223344');
  await app.elegir('Tipo producto', 'AHORRO');
  await page.getByLabel('Apodo').fill('Carlos');
  // Both numbers are tried in the same open form. After two refusals the "Apodo" typed before the
  // loop must still be there.
  for (const [numero, texto] of [
    ['999', 'No se encontro el producto.'],
    ['40100612094', 'Ya existe una cuenta registrada.'],
  ] as const) {
    await page.getByLabel('Número Producto').fill(numero);
    await app.boton('CONTINUAR').click();
    await expect(app.mensaje('Registro incompleto')).toContainText(texto);
    await app.aceptar('Registro incompleto');
  }
  await expect(page.getByLabel('Apodo')).toHaveValue('Carlos');
  // The question mark pins the path's end, so a page whose name merely begins with registrocuenta
  // would not match.
  await expect(page).toHaveURL(/\/registrocuenta\?/);
});

test('the client’s own document is not looked up, and one without products says so', async ({
  app,
  page,
  simulador,
}) => {
  await consultar(app, '52112233');
  await expect(app.mensaje('Lo sentimos')).toContainText('inscripción del cupo ingresado');
  await app.aceptar('Lo sentimos');
  // Read after the message has appeared, when the page has already decided; '8005' is the lookup
  // of a holder by document.
  expect(simulador.en('8005').peticiones).toEqual([]);
  await page.getByLabel('Número documento').fill('1');
  await app.boton('CONSULTAR').click();
  await expect(app.mensaje('Lo sentimos')).toContainText('no presenta productos registrados');
});

test('a holder who was given up does not appear under the next document', async ({
  app,
  page,
  simulador,
}) => {
  const primera = simulador.en('8005').retener();
  // The first lookup is held, given up by going back, and overtaken by a second one for another
  // document, so its answer arrives when it is no longer wanted.
  await consultar(app, '52223344');
  await primera.llegada;
  await expect(app.mensaje('Danos un momento por favor')).toBeVisible();
  await app.atras();
  await page.getByLabel('Número documento').fill('52334455');
  await app.boton('CONSULTAR').click();
  await expect(page.getByText('Lucía Torres Marín')).toBeVisible();
  // The wait is set up before `soltar`, or the response could slip by unseen. The second lookup
  // has been answered by then, as its holder is visible, so the next response is the late one.
  const tardia = page.waitForResponse('**/centralizador/consumir');
  primera.soltar();
  await (await tardia).finished();
  await expect(page.getByText('Lucía Torres Marín')).toBeVisible();
  await expect(page.getByText('Carlos Mejía Duque')).toHaveCount(0);
});

// The rows differ in what the member may conclude. A lost answer leaves the outcome open, so the
// message says that it isn't known; a 400 or an ERROR is a definite no and is told with a reason.
// The last column is the page reached after accepting. The cast gives `simulador` its type in the
// arrow functions.
for (const [caso, cuenta, preparar, texto, pagina] of [
  [
    'an account whose answer is lost is told as neither kept nor refused',
    internaNueva,
    (simulador) => simulador.en('2007').perder(),
    'no sabemos si la cuenta quedó registrada',
    '/gestionarcuenta',
  ],
  [
    'an account that the back end finds fault with is told with the reason',
    internaNueva,
    (simulador) => simulador.en('2007').fallar(400, [{ message: 'El alias es muy largo' }]),
    'El alias es muy largo',
    '/home',
  ],
  [
    'a refused account of the cooperative is not told as kept',
    internaNueva,
    (simulador) => simulador.en('2007').responder({ resultado: 'ERROR' }),
    'No es posible realizar la inscripción del cupo',
    '/home',
  ],
  [
    'a refused account of another bank is not told as kept',
    externaNueva,
    (simulador) => simulador.en('2008').responder({ resultado: 'ERROR' }),
    'Su registro no se pudo procesar en el CORE.',
    '/gestionarcuenta',
  ],
] as [string, object, (simulador: Simulador) => void, string, string][]) {
  test(caso, async ({ app, page, simulador }) => {
    await elegirImagen(app, cuenta);
    preparar(simulador);
    await app.boton('Imagen 1').click();
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(pagina);
  });
}

test('a remark beside the "OK" refuses neither an account nor its change or removal', async ({
  app,
  simulador,
}) => {
  // `resultado` alone decides: neither a `codigoError` of '0' nor a remark in `mensajeError` may
  // turn the OK into a refusal.
  const conObservacion = { resultado: 'OK', codigoError: '0', mensajeError: 'Sin novedad' };
  simulador.en('2007').responder(conObservacion);
  await elegirImagen(app, internaNueva);
  await app.boton('Imagen 1').click();
  await app.aceptar('Registro completado');

  simulador.en('2009').responder(conObservacion);
  // Named after the page so that the shorthand property below yields the parameter under the name
  // that the page reads.
  const edicioncuentaselimg = JSON.stringify(deAna(simulador)[0]);
  await app.entrar(ana, { pagina: 'edicioncuentaselimg', parametros: { edicioncuentaselimg } });
  await app.boton('Imagen 1').click();
  await expect(app.page.getByText('se editó correctamente')).toBeVisible();

  simulador.en('2010').responder(conObservacion);
  await app.entrar(ana, { pagina: 'cuentainternaPage' });
  await app.eliminarFila();
  await app.aceptar('Eliminando cuenta');
});

test('a member who leaves while an account is being kept is still told, and can’t keep it twice', async ({
  app,
  simulador,
}) => {
  await elegirImagen(app, internaNueva);
  const guardado = simulador.en('2007').retener();
  await app.boton('Imagen 1').click();
  await guardado.llegada;
  await expect(app.mensaje('Espera un momento por favor')).toBeVisible();
  await app.atras();
  // Going back closes the waiting message but doesn't call off the request. While its outcome is
  // open the images stay disabled, or a second press would send the account again.
  await expect(app.boton('Imagen 2')).toBeDisabled();
  await app.boton('Volver').click();
  await expect(app.boton('Cuentas internas')).toBeVisible();
  guardado.soltar();
  await app.aceptar('Registro completado');
  // The answer was let go after the member had moved on to another page; the account is there
  // once, after the two that ana had.
  expect(alias(simulador)).toEqual(['Carlos', 'Arriendo', 'Lucía']);
});

test('a change keeps everything that the client has not changed', async ({
  app,
  page,
  simulador,
}) => {
  const [, antes] = deAna(simulador);
  await app.entrar(ana, { pagina: 'cuentaexterna' });
  await page.getByText('0088123407').click();
  await expect(page.getByText('BANCO DEL LITORAL')).toBeVisible();
  await page.getByLabel('Alias cuenta destino').fill('');
  await expect(app.boton('CONTINUAR')).toBeDisabled();
  await page.getByLabel('Alias cuenta destino').fill('Apartamento');
  await page.getByLabel('Nuevo nombre titular cuenta destino').fill('El Prado SAS');
  await app.boton('CONTINUAR').click();
  await app.boton('Imagen 9').click();
  await expect(page.getByText('La información de la cuenta se editó correctamente.')).toBeVisible();
  await app.boton('Aceptar').click();
  await expect(page).toHaveURL('/gestionarcuenta');
  // Compares the whole record and not a part of it, so a field that the change drops or alters by
  // accident fails the test. Only the three named here may differ.
  expect(deAna(simulador)[1]).toEqual({
    ...antes,
    numCuentaDestAlias: 'Apartamento',
    nombreTitular: 'El Prado SAS',
    imagenContacto: '9',
  });
});

test('an account is removed from its list, or from the page that changes it', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'cuentaexterna' });
  await app.eliminarFila();
  await expect(page).toHaveURL('/gestionarcuenta');
  // The confirmation must be gone along with the page that opened it.
  await expect(page.locator('ion-modal')).toHaveCount(0);
  expect(alias(simulador)).toEqual(['Carlos']);
  await app.boton('Cuentas internas').click();
  await page.getByText('40100612094').click();
  await app.boton('ELIMINAR').click();
  await app.aceptar('Eliminando cuenta');
  expect(alias(simulador)).toEqual([]);
  await app.boton('Cuentas internas').click();
  await expect(page.getByText('Al momento no tienes cuentas registradas')).toBeVisible();
});

test('a removal that was refused or has failed is not told as done', async ({
  app,
  page,
  simulador,
}) => {
  // Three ways of failing and three messages: an ERROR is told with the bank's reason, a 403 is a
  // plain refusal, and a 503 leaves open whether the account was removed.
  for (const [preparar, texto] of [
    [
      () => simulador.en('2010').responder({ resultado: 'ERROR', mensajeError: 'Está en uso' }),
      'Está en uso',
    ],
    [() => simulador.en('2010').fallar(403), 'No fue posible eliminar la cuenta'],
    [() => simulador.en('2010').fallar(503), 'no sabemos si la cuenta se eliminó'],
  ] as const) {
    // Each pass scripts one answer and opens the list anew. The row is still there for the next
    // pass, because none of the scripted failures removes it.
    preparar();
    await app.entrar(ana, { pagina: 'cuentaexterna' });
    await app.eliminarFila();
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL('/gestionarcuenta');
  }
});

test('a list that could not be read is not shown as empty, and can be asked for again', async ({
  app,
  page,
  simulador,
}) => {
  simulador.en('2001').fallar(500, 'El sistema central no responde');
  await app.entrar(ana, { pagina: 'cuentainternaPage' });
  await app.aceptar('Lo sentimos');
  // A failed reading must not pass for an empty list. The failure serves one call, so "Reintentar"
  // gets the real list.
  await expect(page.getByText('Al momento no tienes cuentas')).toHaveCount(0);
  await app.boton('Reintentar').click();
  await expect(page.getByText('40100612094')).toBeVisible();
});

test('the wallet’s favourites are offered only to those who have an account there', async ({
  app,
}) => {
  // The two rounds differ only in `ahorros`: one entry brings the button, an empty list hides it
  // although `cliente` is present in both.
  const billetera = { cliente: {}, ahorros: [{ clienteId: 5 }] };
  await app.entrar(ana, { pagina: 'gestionarcuenta', billetera });
  await expect(app.boton('Favoritos ZUNA')).toBeVisible();
  await app.entrar(ana, { pagina: 'gestionarcuenta', billetera: { cliente: {}, ahorros: [] } });
  // Waits for a button that is shown in either case, so that the count of 0 below is not taken
  // from a page that is still being drawn.
  await expect(app.boton('Cuentas externas')).toBeVisible();
  await expect(app.boton('Favoritos ZUNA')).toHaveCount(0);
});

for (const pagina of [
  'registrocuentaselimg',
  'edicioncuentaselimg',
  'edicioncuentainterna',
  'edicioncuentaexterna',
]) {
  test(`${pagina} leads back to the favourites when it was handed a broken account`, async ({
    app,
    page,
  }) => {
    // JSON cut off in the middle of a key, which makes parsing throw. The computed key passes it
    // under the name of the page being opened.
    await app.entrar(ana, { pagina, parametros: { [pagina]: '{"numeroCuen' } });
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL('/gestionarcuenta');
  });
}
