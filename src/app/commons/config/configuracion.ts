import type { Ajustes } from '../../../ajustes/tipo';

/** The settings that a build may change but seldom does. */
export const configuracionPorDefecto = {
  Paths: '/bmovilservices/dax/',
  OrgId: '14',
  AdClientId: '0',
  Nombre: 'VELORA',
  Billetera: 'ZUNA',
  ColorNavBar: '#FF6600',
  CodigoPais: '057',
  CodigoCoop: '0001',
  Version: '4.0',
  Estado: 'PD',

  OrigenOperacionApps: 'APPS',
  OrigenOperacion: 'APPM',
  OrigenCompra: 'LMRA',
  OrigenTransferencia: 'APPM',
  OrigenRecarga: 'RCMO',
  OrigenOperacionUsuario: 'VELORA APP',
  OrigenOperacionCorresponsal: 'XAL punto',
  CodigoOTPLumira: 'SMS',

  /** The app pretends to be one fixed phone and asks a web service for its address. */
  dispositivoLocal: false,
  /** "clave" confirms with the password pad, anything else with a one-time code. */
  metodoValClave: 'codigo',
  metodoImagenTitulo: true,
  metodoComercio: 'comercioQR',
  /** Seconds without activity until the member is signed out. */
  tiempoInactivoApp: 300,
  tiempoInactivoPorDefecto: 300,
  tiempoInactivoRetiros: 300,
  /** Both "Y" make the standalone wallet app. With `appSorel` alone nobody new can join it. */
  esCoreExterno: 'N',
  appSorel: 'N',

  /** The script that draws the maps. Only the simulated servers have another. */
  UrlMapas: 'https://maps.googleapis.com/maps/api/js',

  UrlSorelUri: '/lumira',
  UrlSorelRegion: 'us-east-1',
  activoFerrox: 'Y',
  userFerrox: 'sorel',
  entidadFerrox: 'VELORA',
  codMedioPagoFerrox: 'KEMA',
  codCanalFerrox: 'APP',

  /** Seconds that the sign-in waits for the wallet lookup and for the device check. */
  esperaBilletera: 10,
  esperaDispositivo: 30,
};

export type Configuracion = Readonly<
  typeof configuracionPorDefecto &
    Ajustes & {
      /** Switches the logger on. */
      Consola: boolean;
      /** The back end's own address, as the password check reports it. */
      Host: string;
      /** Must name the host of `UrlSorel`, or the partner refuses the signature. */
      UrlSorelHost: string;
    }
>;

export const construirConfiguracion = (ajustes: Ajustes): Configuracion => ({
  ...configuracionPorDefecto,
  ...ajustes,
  Consola: !ajustes.production,
  Host: ajustes.Url,
  UrlSorelHost: new URL(ajustes.UrlSorel).hostname,
});
