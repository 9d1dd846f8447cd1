/*
 * Builds a small page that carries the accent directive and both painting directives, then changes
 * the active colour to see whether they follow it. They must not, since each takes its colour
 * once, as the page is built or after its first render.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { AppConfig } from '@app/commons/config/app-config';
import { Acento } from './acento';
import { DirectivesModule } from './directives.module';

@Component({
  hostDirectives: [Acento],
  imports: [DirectivesModule],
  template: `
    <div appNavbar [temaApp]="{ navFondoColor: 'red' }" style="color: red"></div>
    <div appButton style="color: red"></div>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
class Pantalla {}

describe('the theme on a page', () => {
  it('is the active colour of the moment in which the page was built', async () => {
    const config = TestBed.inject(AppConfig);
    config.setColorActivo('#FBDF58');
    const pantalla = TestBed.createComponent(Pantalla);
    await pantalla.whenStable();
    // If a directive read the colour again, #FF6600 would turn up in the checks below.
    config.setColorActivo('#FF6600');
    await pantalla.whenStable();

    const pagina = pantalla.nativeElement as HTMLElement;
    expect(pagina.style.getPropertyValue('--my-var')).toBe('#FBDF58');
    // The whole inline style is compared: the template's `color: red` must be gone, the `red`
    // given to `temaApp` must not count, and a theme without a text colour must add no property.
    expect([...pagina.querySelectorAll('div')].map((div) => div.style.cssText)).toEqual([
      '--fondoNav: #FBDF58;',
      '--fondoButton: #FBDF58;',
    ]);
  });
});
