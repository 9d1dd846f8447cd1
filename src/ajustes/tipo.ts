import type { configuracionPorDefecto } from '@app/commons/config/configuracion';
import type { MenuGeneral } from '@app/commons/config/menu-general';

/** What is chosen anew for each build of the app: its servers, its keys and a few switches. */
export interface Ajustes extends Partial<typeof configuracionPorDefecto> {
  /** A release build, whose logger is silent. */
  production: boolean;
  /** Entries of the menus that differ from the usual ones. */
  menuGeneral?: Partial<MenuGeneral>;

  /** Base address of the cooperative's back end, without a final slash. */
  Url: string;
  UrlMarketplace: string;
  /** Answers the caller's public address and position. Only a build with `dispositivoLocal` asks it. */
  UrlIpCliente: string;
  /** Draws the QR codes. */
  UrlQR: string;
  /** No screen calls it, nor the two hosts of the registry of persons. They may stay empty. */
  UrlDatosPersonales: string;
  UrlRegistraduria: string;
  UrlRegistraduriaAlterna: string;

  UrlSorel: string;
  UrlSorelAccessKey: string;
  UrlSorelSecretKey: string;
  /** It has a query, to which the member's data is added. */
  UrlSorelPSE: string;
  /** Web site of the deposit's brand, without a final slash. It has the rules that a holder accepts. */
  UrlTivra: string;

  UrlFerrox: string;
  passFerrox: string;

  UrlFirmas: string;
  UsuarioFirmas: string;

  /** Security field of the QR texts: 32 upper-case hexadecimal digits. */
  OrgUUID: string;
  TokenListasAmlrisk: string;
  /** A key for the Maps JavaScript API and the Places API (New). Without one there are no maps. */
  llaveMapas: string;
  /** The device serial and the key string that every central-service call carries. */
  serialServicio: string;
  llaveServicio: string;
  /** The phone that a build with `dispositivoLocal` pretends to be. */
  uuidLocal: string;
  serialLocal: string;

  /**
   * The wallet from which the partner credits each top-up: "(+57)" and ten digits, without a space. The
   * money has left the member's product by the time a wrong one is noticed.
   */
  cuentaCompensatoriaSorel: string;
  /** Telephone lines quoted in messages. */
  lineaAtencion: string;
  LineaAtencionTivra: string;
}
