// npm start, and with --desarrollo npm run dev.
import { existsSync, rmSync } from 'node:fs';
import { setTimeout as pausa } from 'node:timers/promises';
import { carpetaWeb, compilar, construirApp } from '../herramientas/construir-app';
import { Simulador } from './simulador';

const recargar = process.argv.includes('--desarrollo');
/**
 * Either way gives the folder to serve. With the flag, later builds go into that same folder,
 * which the simulator watches to reload open pages.
 */
const app = recargar
  ? await construirSiempre('dist/desarrollo')
  : await construirApp('simulador', 'dist/simulador');

/**
 * Without PORT it is 4200. A taken port is swapped for a free one, so the address printed below is
 * read from the simulator.
 */
const simulador = new Simulador({ app, recargar, puerto: Number(process.env['PORT'] ?? 4200) });
// Has to finish before `direccion` is read: the settings it comes from throw until the servers
// listen.
await simulador.iniciar();
// Off unless a cooperative issues them; whoever tries the app should find them.
simulador.ajustar({ menuGeneral: { tarjCredito: true } });
// Hangs on the present Banco. `reiniciar()` puts a new one in its place, which would not carry
// this callback.
simulador.banco.alEnviarCodigo = ({ username, codigo }) =>
  console.log(`Code for ${username}: ${codigo}`);

console.log(`
Velora is open at ${simulador.direccion}

Sign in as one of these, with the password 1357:
${presentarSocios()}

docs/demo.md tells what there is to try.
`);

function presentarSocios(): string {
  const { banco } = simulador;
  const carlos = banco.socio('3002223344');
  // The answers are read from the bank's own data, so the printed ones are those it holds. An
  // unknown member gives undefined, and the list below then goes without these lines.
  const respuestas = carlos?.preguntas.map(({ question, answer }) => `${question} ${answer}`);
  return [
    '  3001112233  a client on their own phone',
    '  3002223344  a client on a new phone, which asks two of these questions:',
    ...(respuestas ?? []).map((respuesta) => `                ${respuesta}`),
    '  3003334455  a client who must choose a new password',
    '  3105550101  a client with a wallet',
    '  3105550102  a client whose wallet is still tied to an earlier phone',
    '  3004445566  a merchant with a terminal',
    '  3006660101  a correspondent agent, whose operations are in the menu',
  ].join('\n');
}

/** Builds at every change; gives the folder after the first build. */
async function construirSiempre(carpeta: string): Promise<string> {
  // An index.html left by an earlier run would end the wait below before the new build is there.
  rmSync(carpeta, { recursive: true, force: true });
  // The watching build is meant to run on. If it ends, the whole process ends with status 1, or
  // the wait below could go on forever.
  compilar('desarrollo', carpeta, ['--watch']).on('exit', () => process.exit(1));
  while (!existsSync(`${carpetaWeb(carpeta)}/index.html`)) await pausa(200);
  return carpetaWeb(carpeta);
}
