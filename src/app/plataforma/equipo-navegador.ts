/** The phone that a browser stands in for; the simulated back end knows it. */
export const equipoDelNavegador = {
  platform: 'Android',
  model: 'Velora Navegador',
  uuid: '5e1f0a9c3b7d2468',
  serial: 'unknown',
  version: '14',
  manufacturer: 'Velora',
  isVirtual: true,
};
