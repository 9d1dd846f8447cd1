import { readFileSync } from 'node:fs';

const archivo = (ruta: string) => readFileSync(`node_modules/${ruta}`, 'utf8');

/**
 * What Android runs in the web view before the page, in its order and from the packages' own files.
 * `metodos` are the plugins' methods, as "Plugin.method". Only `androidBridge` is ours: it hands each
 * message to `alTelefono`.
 */
export function guionDelPuente(metodos: string[]): string {
  const partes = metodos.map((metodo) => metodo.split('.'));
  const cabeceras = [...new Set(partes.map(([plugin]) => plugin))].map((name) => ({
    name,
    methods: [
      { name: 'addListener' },
      ...partes
        .filter(([plugin]) => plugin === name)
        .map(([, name]) => ({ name, rtype: 'promise' })),
    ],
  }));
  return `
    window.androidBridge = { postMessage: (mensaje) => void window.alTelefono(mensaje) };
    window.Capacitor = { DEBUG: false, isLoggingEnabled: false, Plugins: {} };
    ${archivo('@capacitor/android/capacitor/src/main/assets/native-bridge.js')}
    Capacitor.PluginHeaders = ${JSON.stringify(cabeceras)};
    for (const { name } of Capacitor.PluginHeaders) {
      Capacitor.Plugins[name] = {
        addListener: (evento, oyente) => Capacitor.addListener(name, evento, oyente),
      };
    }
    ${archivo('@capacitor/core/cordova.js')}
    cordova.define('cordova/plugin_list', (require, exports, module) => {
      module.exports = [{ id: 'networkinterface', clobbers: ['window.networkinterface'] }];
    });
    cordova.define('networkinterface', (require, exports, module) => {
      ${archivo('cordova-plugin-networkinterface/www/networkinterface.js')}
    });`;
}
