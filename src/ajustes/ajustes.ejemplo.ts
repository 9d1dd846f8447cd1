import type { Ajustes } from './tipo';

/**
 * An example of the settings for real servers. Copy it to `ajustes.propios.ts`, which git ignores,
 * fill in the cooperative's values there and build with `npm run telefonos`.
 */
export const ajustes: Ajustes = {
  production: true,
  Url: 'https://banca.velora.example',
  UrlMarketplace: 'https://tienda.velora.example',
  UrlIpCliente: 'https://ip.velora.example/json',
  UrlQR: 'https://qr.velora.example/v1/create-qr-code/',
  UrlDatosPersonales: 'https://datos.velora.example',
  UrlRegistraduria: 'https://registro.velora.example',
  UrlRegistraduriaAlterna: 'https://registro2.velora.example',
  UrlSorel: 'https://billetera.velora.example/lumira',
  UrlSorelAccessKey: '',
  UrlSorelSecretKey: '',
  UrlSorelPSE: 'https://pse.velora.example/mppse/?marca=billeteradigital',
  UrlTivra: 'https://www.tivra.example',
  UrlFerrox: 'https://autorizador.velora.example/autorizador',
  passFerrox: '',
  UrlFirmas: 'https://firmas.velora.example',
  UsuarioFirmas: '',
  OrgUUID: '',
  TokenListasAmlrisk: '',
  llaveMapas: '',
  serialServicio: '',
  llaveServicio: '',
  uuidLocal: '',
  serialLocal: '',
  cuentaCompensatoriaSorel: '',
  lineaAtencion: '',
  LineaAtencionTivra: '',
};
