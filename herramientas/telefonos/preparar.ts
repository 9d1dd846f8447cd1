// npm run telefonos: builds the app, and makes or updates the projects in android/ and ios/.
import { spawnSync } from 'node:child_process';
import { cpSync, existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { construirConfiguracion } from '@app/commons/config/configuracion';
import { construirParaServidores } from '../construir-app';

const aqui = 'herramientas/telefonos';
const naranja = '#FF6600';
/** The oldest iOS that runs the scripts which the build makes, though Angular promises only 17. */
const iosMinimo = '16.4';

exigirJava();
exigirProyectosNuevos();
const { Version } = construirConfiguracion(await construirParaServidores());
const compilacion = numeroDeCompilacion(Version);

for (const sistema of ['android', 'ios']) {
  if (!existsSync(sistema)) correr('npx', ['cap', 'add', sistema]);
}
dibujarMarca();
correr(`${aqui}/node_modules/.bin/trapeze`, ['run', `${aqui}/proyectos.yaml`, '-y', '--quiet'], {
  VERSION: Version,
  COMPILACION: String(compilacion),
});
completarIos();
corregirContactos();
correr('npx', ['cap', 'sync']);
console.log(
  'Both projects are ready. Open them with `npx cap open android` or `npx cap open ios`.',
);

/** Looks where the tool that edits the Gradle files will. */
function exigirJava(): void {
  const { JAVA_HOME } = process.env;
  const java = JAVA_HOME ? join(JAVA_HOME, 'bin', 'java') : 'java';
  if (spawnSync(java, ['-version']).status === 0) return;
  parar('The Android project needs Java: install a JDK (21), or name its folder in JAVA_HOME.');
}

/** Those of an older Capacitor keep their old target, which the stores refuse. They alone have a Podfile. */
function exigirProyectosNuevos(): void {
  if (!existsSync('ios/App/Podfile')) return;
  parar('android/ and ios/ were made by an older Capacitor. Delete both, and run this again.');
}

/** The stores want a whole number that grows with each release: 4.1.2 gives 40102. */
function numeroDeCompilacion(version: string): number {
  const [mayor = 0, menor = 0, parche = 0] = version.split('.').map(Number);
  return mayor * 10_000 + menor * 100 + parche;
}

/** Icons and splash screens. The mark's own ground is the same orange, so its corners vanish. */
function dibujarMarca(): void {
  const carpeta = 'dist/marca';
  cpSync('src/assets/icono.svg', `${carpeta}/logo.svg`);
  const fondos = ['icon', 'splash'].flatMap((pieza) => [
    `--${pieza}BackgroundColor=${naranja}`,
    `--${pieza}BackgroundColorDark=${naranja}`,
  ]);
  // The scale is a share of the screen on Android, but of the mark's own 512 pixels on iOS.
  for (const sistema of [
    ['--android', '--logoSplashScale=0.4'],
    ['--ios', '--logoSplashScale=1.2'],
  ]) {
    const palabras = ['generate', `--assetPath=${carpeta}`, ...fondos, ...sistema];
    correr(`${aqui}/node_modules/.bin/capacitor-assets`, palabras);
  }
  // The template's own, which nothing names any more and Xcode would warn of.
  for (const copia of ['', '-1', '-2']) {
    rmSync(`ios/App/App/Assets.xcassets/Splash.imageset/splash-2732x2732${copia}.png`, {
      force: true,
    });
  }
}

/** What proyectos.yaml can't reach: the settings of the whole Xcode project. */
function completarIos(): void {
  reescribir('ios/App/App.xcodeproj/project.pbxproj', (texto) =>
    texto
      .replaceAll(/(?<=IPHONEOS_DEPLOYMENT_TARGET = )[\d.]+/g, iosMinimo)
      .replaceAll(/(?<=developmentRegion = |knownRegions = \(\s*)en\b/g, 'es'),
  );
}

/** The plugin names a file of rules that Android's build tool refuses since its version 9. */
function corregirContactos(): void {
  reescribir('node_modules/@capacitor-community/contacts/android/build.gradle', (texto) =>
    texto.replace('proguard-android.txt', 'proguard-android-optimize.txt'),
  );
}

function reescribir(archivo: string, cambiar: (texto: string) => string): void {
  writeFileSync(archivo, cambiar(readFileSync(archivo, 'utf8')));
}

function correr(programa: string, palabras: string[], entorno: Record<string, string> = {}): void {
  const { status } = spawnSync(programa, palabras, {
    stdio: 'inherit',
    env: { ...process.env, ...entorno },
  });
  if (status !== 0) parar(`This step has failed: ${programa} ${palabras.join(' ')}`);
}

function parar(motivo: string): never {
  console.error(motivo);
  process.exit(1);
}
