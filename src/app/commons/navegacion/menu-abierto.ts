/**
 * The side menus, reached through the page: they load after the first screen, and their controller
 * would load with it.
 */
const menus = () => [...document.querySelectorAll('ion-menu')];

/** Opens the menu that is in use; a press that comes before the menus do waits for them. */
export async function abrirMenu(): Promise<void> {
  await customElements.whenDefined('ion-menu');
  // They are drawn some frames after that, and can't be opened before.
  while (!document.querySelector('ion-menu.menu-side-start')) {
    await new Promise(requestAnimationFrame);
  }
  await menus()
    .find((menu) => !menu.disabled)
    ?.open();
}

/** Closes the menu that can be seen. False when there is none. */
export async function cerrarMenu(): Promise<boolean> {
  const seVe = (menu: Element) => menu.classList.contains('show-menu');
  const menu = menus().find(seVe);
  if (!menu) return false;
  // It refuses to close as long as it moves, and doesn't count as open while it slides in.
  while (seVe(menu) && !(await menu.close())) {
    await new Promise(requestAnimationFrame);
  }
  return true;
}
