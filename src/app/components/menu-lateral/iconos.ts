import { addIcons } from 'ionicons';
import {
  barChart,
  bookmark,
  briefcase,
  business,
  calculator,
  call,
  card,
  cart,
  cash,
  chatbubbles,
  closeCircle,
  documentText,
  ellipseOutline,
  gift,
  helpCircle,
  home,
  key,
  list,
  location,
  lockClosed,
  logOut,
  notifications,
  people,
  person,
  phonePortrait,
  power,
  qrCode,
  receipt,
  settings,
  star,
  storefront,
  swapHorizontal,
  time,
  wallet,
} from 'ionicons/icons';

/** Every icon that a menu can name. */
const iconos: Record<string, string> = {
  'bar-chart': barChart,
  bookmark,
  briefcase,
  business,
  calculator,
  call,
  card,
  cart,
  cash,
  chatbubbles,
  'close-circle': closeCircle,
  'document-text': documentText,
  gift,
  'help-circle': helpCircle,
  home,
  key,
  list,
  location,
  'lock-closed': lockClosed,
  'log-out': logOut,
  notifications,
  people,
  person,
  'phone-portrait': phonePortrait,
  power,
  'qr-code': qrCode,
  receipt,
  settings,
  star,
  storefront,
  'swap-horizontal': swapHorizontal,
  time,
  wallet,
};

/** Names that the menus still carry, and what these icons are called today. */
const antiguos: Record<string, string> = {
  lock: 'lock-closed',
  pin: 'location',
  document: 'document-text',
  contact: 'person',
  contacts: 'people',
  swap: 'swap-horizontal',
  exit: 'log-out',
  stats: 'bar-chart',
};

export function registrarIconosDeMenu(): void {
  addIcons({ ...iconos, 'ellipse-outline': ellipseOutline });
}

/** The icon for a name out of a menu; a neutral one when nobody knows it. */
export function iconoDeMenu(nombre: string | null | undefined): string {
  const sinPlataforma = (nombre ?? '').replace(/^(md|ios)-/, '');
  const actual = antiguos[sinPlataforma] ?? sinPlataforma;
  return actual in iconos ? actual : 'ellipse-outline';
}
