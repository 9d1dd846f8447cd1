// Checks what `npm run telefonos -- --ejemplo` has made. Its tools pass over a step that no longer fits
// their templates with no more than a warning.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { construirConfiguracion } from '@app/commons/config/configuracion';
import { ajustes } from '../../src/ajustes/ajustes.ejemplo';

const android = 'android/app/src/main';
const ios = 'ios/App/App';
const version = construirConfiguracion(ajustes).Version.replaceAll('.', '\\.');

const permisos = [
  'CAMERA',
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'READ_CONTACTS',
  'WRITE_CONTACTS',
];
const usos = [
  'Camera',
  'PhotoLibrary',
  'PhotoLibraryAdd',
  'Contacts',
  'LocationWhenInUse',
  'LocationAlwaysAndWhenInUse',
];

const enAmbos = (carpeta: string) => ({
  [`${carpeta}/capacitor.config.json`]: [/"launchAutoHide": false/],
  [`${carpeta}/public/cordova_plugins.js`]: [/window\.networkinterface/],
  // An older web view gets the bridge as an inline script right after <head>, ahead of the policy.
  [`${carpeta}/public/index.html`]: [/<head>.*Content-Security-Policy[^>]*script-src 'self'/s],
});

/** What each file must hold. */
const esperado: Record<string, RegExp[]> = {
  ...enAmbos(`${android}/assets`),
  // Google Play takes no app for less than Android 16. Without a target of its own the app has compileSdk's.
  'android/variables.gradle': [/minSdkVersion = 26\b/, /compileSdkVersion = (3[6-9]|[4-9]\d)\b/],
  'android/app/build.gradle': [
    /^(?!.*targetSdk)/s,
    RegExp(`versionName "${version}"`),
    /versionCode \d{5}/,
  ],
  // Without it no page hears how far the system bars reach into it.
  [`${android}/java/com/velora/app/MainActivity.java`]: [/EdgeToEdge\.enable/],
  [`${android}/AndroidManifest.xml`]: permisos.map((uno) => RegExp(`permission\\.${uno}"`)),
  [`${android}/res/values/styles.xml`]: [/"android:windowBackground">@color\/naranja</],
  [`${android}/res/values/colores.xml`]: [/"naranja">#FF6600</],
  [`${android}/res/xml/config.xml`]: [/<feature name="networkinterface">/],

  ...enAmbos(ios),
  'ios/App/CapApp-SPM/Package.swift': [/\.product\(name: "CordovaPluginNetworkinterface"/],
  [`${ios}.xcodeproj/project.pbxproj`]: [
    /^(?!.*DEPLOYMENT_TARGET = (?!16\.4;)).*DEPLOYMENT_TARGET/s,
    RegExp(`MARKETING_VERSION = "?${version}"?;`),
    /developmentRegion = es;/,
  ],
  [`${ios}/Info.plist`]: [
    /CFBundleDevelopmentRegion<\/key>\s*<string>es</,
    ...usos.map((uso) => RegExp(`NS${uso}UsageDescription</key>\\s*<string>\\w`)),
  ],
  [`${ios}/config.xml`]: [/<feature name="networkinterface">/],
  [`${ios}/Assets.xcassets/Splash.imageset/Contents.json`]: [/^(?!.*splash-2732).*Default@3x/s],
};

/** Pictures that the templates fill with Capacitor's logo. */
const imagenes = [
  `${android}/res/mipmap-xxxhdpi/ic_launcher_foreground.png`,
  `${android}/res/drawable-port-xxxhdpi/splash.png`,
  `${ios}/Assets.xcassets/AppIcon.appiconset/AppIcon-512@2x.png`,
];

const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8')) as {
  dependencies: Record<string, string>;
};

const faltas = [
  ...Object.entries(esperado).flatMap(([archivo, patrones]) => {
    const texto = existsSync(archivo) ? readFileSync(archivo, 'utf8') : '';
    return patrones.filter((uno) => !uno.test(texto)).map((uno) => `${archivo} lacks ${uno}`);
  }),
  ...imagenes.filter(esDeLaPlantilla).map((imagen) => `${imagen} is still the template's`),
  // Apple refuses an app without the privacy manifest that a plugin's own guide asks it to bring.
  ...pluginsCon('README.md', 'PrivacyInfo.xcprivacy').map(
    (plugin) => `${plugin} needs a PrivacyInfo.xcprivacy, which the iOS project lacks`,
  ),
  ...pluginsCon('android/build.gradle', 'proguard-android.txt').map(
    (plugin) => `${plugin} names proguard-android.txt, which Android's build tool refuses`,
  ),
];
if (faltas.length > 0) {
  console.error(faltas.join('\n'));
  process.exit(1);
}
console.log('Both phone projects hold what the app needs.');

/** The plugins with this text in that file of theirs. */
function pluginsCon(archivo: string, texto: string): string[] {
  return Object.keys(dependencies).filter((plugin) => {
    const ruta = `node_modules/${plugin}/${archivo}`;
    return existsSync(ruta) && readFileSync(ruta, 'utf8').includes(texto);
  });
}

function esDeLaPlantilla(imagen: string): boolean {
  const [sistema, ...ruta] = imagen.split('/');
  const nombre = sistema === 'ios' ? 'ios-spm' : sistema;
  const plantilla = `node_modules/@capacitor/cli/assets/${nombre}-template.tar.gz`;
  return execFileSync('tar', ['-xzOf', plantilla, ruta.join('/')]).equals(readFileSync(imagen));
}
