import { estadoDeBilletera } from './estado-de-billetera';

const registro = (cliente: string, ahorro: string) => ({
  cliente: { estado: cliente },
  ahorros: [{ estado: ahorro }],
});

it.each([
  [null, 'sin abrir'],
  [{ cliente: {}, ahorros: [] }, 'sin abrir'],
  [registro('Bloqueado', 'CambioHuella'), 'bloqueada'],
  [registro('Activo', 'CambioHuella'), 'en otro equipo'],
  [registro('Activo', 'Activo'), 'lista'],
])('the wallet of %j is "%s"', (billetera, estado) => {
  expect(estadoDeBilletera(billetera)).toBe(estado);
});
