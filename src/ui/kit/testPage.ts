// A page with the few elements that the HUD's parts hang on, and a HUD that has only what they ask of one.
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { HudServices } from '../hud/services';
import { createDomWriter } from './createDomWriter';

export function testHud(world: Partial<GameWorld>, services: Partial<HudServices> = {}) {
  document.body.innerHTML = '<div id="ui"><div id="minimap-badges"></div></div>';
  const tooltips = new Map<Element, () => string>();
  const page = { writes: 0 };
  const hud = {
    world: () => world,
    writer: createDomWriter(() => page.writes++),
    uiScale: () => 1,
    isMobileLayout: () => false,
    attachTooltip: (element: Element, html: () => string) => tooltips.set(element, html),
    ...services,
  } as HudServices;
  return { hud, page, tooltips };
}

export const element = (selector: string) => document.querySelector(selector) as HTMLElement;

/** Of those that aren't hidden. */
export function textsOf(selector: string): string[] {
  return [...document.querySelectorAll<HTMLElement>(selector)]
    .filter((found) => !found.closest('[hidden], [style*="display: none"]'))
    .map(({ textContent }) => textContent);
}
