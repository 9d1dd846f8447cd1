import type { ClienteLumira } from '@app/models/usuario-lumira.model';

/** What must happen before a member can use the wallet, if anything. */
export function estadoDeBilletera(registro: Partial<ClienteLumira> | null) {
  const ahorro = registro?.ahorros?.[0];
  if (!registro?.cliente || !ahorro) return 'sin abrir';
  if (registro.cliente.estado === 'Bloqueado') return 'bloqueada';
  return ahorro.estado === 'CambioHuella' ? 'en otro equipo' : 'lista';
}
