/*
 * Checks that `cerrarTodos` also dismisses an overlay marked `overlay-hidden`, which `elDeEncima`
 * skips, using a bare element with a mocked `dismiss`.
 */
import { cerrarTodos, type Superpuesto } from './superpuestos';

it('a sign-out also closes a dialog that is still coming up', () => {
  const dismiss = vi.fn(() => Promise.resolve(true));
  const dialogo: Superpuesto = Object.assign(document.createElement('ion-modal'), { dismiss });
  dialogo.className = 'overlay-hidden';
  document.body.append(dialogo);
  cerrarTodos();
  dialogo.remove();
  expect(dismiss).toHaveBeenCalledOnce();
});
