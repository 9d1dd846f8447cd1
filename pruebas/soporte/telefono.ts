import type { Page } from '@playwright/test';
import { test as base } from './prueba';
import { guionDelPuente } from './puente';

export const idDelTelefono = 'c0ffee0123456789';

/** How a plugin's method ends. A Cordova plugin fails with a bare text. */
type Final = { data?: object } | { error: string | { message: string; code?: string } };

type Mensaje = { callbackId: string } & (
  | { type: 'cordova'; service: string; action: string }
  | { type?: undefined; pluginId: string; methodName: string; options: object }
);

export const sinDireccion: Final = { error: 'No valid IP address identified' };

/** As the plugins' Android sources answer, on a phone with Wi-Fi that has granted nothing yet. */
const habituales = {
  'App.exitApp': {},
  'CapacitorBarcodeScanner.scanBarcode': {
    error: {
      message: 'Couldn’t scan because the process was cancelled.',
      code: 'OS-PLUG-BARC-0006',
    },
  },
  'Contacts.getContacts': { error: { message: 'Permission is required to access contacts.' } },
  'Device.getId': { data: { identifier: idDelTelefono } },
  'Device.getInfo': {
    data: {
      model: 'Prueba 8',
      operatingSystem: 'android',
      osVersion: '15',
      platform: 'android',
      manufacturer: 'Pruebas',
      isVirtual: false,
    },
  },
  'Keyboard.hide': {},
  'Network.getStatus': { data: { connected: true, connectionType: 'wifi' } },
  'SplashScreen.hide': {},
  'StatusBar.setBackgroundColor': {},
  'SystemBars.setStyle': {},
  'networkinterface.getWiFiIPAddress': { data: { ip: '192.168.0.57', subnet: '255.255.255.0' } },
  'networkinterface.getCarrierIPAddress': { data: { ip: '10.44.7.9', subnet: '255.255.255.252' } },
} satisfies Record<string, Final>;

type Metodo = keyof typeof habituales;

/** The native side of an Android phone, behind Capacitor's own bridge. */
export class Telefono {
  /** A test may change them. A method without one never answers. */
  readonly respuestas: Partial<Record<Metodo, Final>> = { ...habituales };
  private readonly recibidas: { metodo: string; opciones: object }[] = [];

  constructor(private readonly page: Page) {}

  async conectar(): Promise<void> {
    await this.page.exposeFunction('alTelefono', (texto: string) =>
      this.atender(JSON.parse(texto) as Mensaje),
    );
    await this.page.addInitScript(guionDelPuente(Object.keys(habituales)));
  }

  /** The options of each call of this method so far. */
  llamadas(metodo: Metodo | `${string}.addListener`): object[] {
    return this.recibidas.filter((una) => una.metodo === metodo).map((una) => una.opciones);
  }

  /** Android tells the page of its back button only if somebody listens to the plugin. */
  async atras(): Promise<void> {
    const escuchado = this.llamadas('App.addListener').length > 0;
    await this.page.evaluate(
      escuchado ? 'Capacitor.triggerEvent("backbutton", "document")' : 'history.back()',
    );
  }

  private async atender(mensaje: Mensaje): Promise<void> {
    const [metodo, opciones] =
      mensaje.type === 'cordova'
        ? [`${mensaje.service}.${mensaje.action}`, {}]
        : [`${mensaje.pluginId}.${mensaje.methodName}`, mensaje.options];
    this.recibidas.push({ metodo, opciones });
    const final = this.respuestas[metodo as Metodo];
    if (final) await this.page.evaluate(guionDeRespuesta(mensaje, final));
  }
}

function guionDeRespuesta({ type, callbackId }: Mensaje, final: Final): string {
  const success = !('error' in final);
  if (type === 'cordova') {
    const [estado, valor] = 'error' in final ? [9, final.error] : [1, final.data];
    const argumentos = [callbackId, success, estado, [valor], false];
    return `cordova.callbackFromNative(...${JSON.stringify(argumentos)})`;
  }
  const data = JSON.stringify({ callbackId, save: false, success, ...final });
  return `androidBridge.onmessage(${JSON.stringify({ data })})`;
}

/** Every test of it runs on the phone. */
export const test = base.extend<{ telefono: Telefono }>({
  telefono: [
    async ({ page }, use) => {
      const telefono = new Telefono(page);
      await telefono.conectar();
      await use(telefono);
    },
    { auto: true },
  ],
});

export { expect } from './prueba';
