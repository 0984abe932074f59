// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import type { HudServices } from '../../hud/services';
import { makeElement, within } from '../../kit/elements';
import { DEV_CATEGORIES } from './devCards';
import { DevCommandWindow } from './devCommandWindow';

vi.mock('../../../icons/images', () => ({ iconImageUrl: () => '' }));

function windowFor(devCommandsAvailable: boolean) {
  const sent: string[] = [];
  const world = { devCommandsAvailable, accountAdmin: {}, chat: (line: string) => sent.push(line) };
  const hud = { world: () => world, focus: { activeFocusable: () => null }, closeOtherWindows() {} };
  const root = document.body.appendChild(makeElement('div'));
  const window = new DevCommandWindow(hud as unknown as HudServices, root);
  window.toggle();
  return { window, root, sent, press: (selector: string) => within(root, selector).click() };
}

test('it opens for a developer alone, and every card but that of an item can be run as it stands', () => {
  expect(windowFor(false).window.isOpen).toBe(false);
  const { sent, press } = windowFor(true);
  for (const [category, cards] of Object.entries(DEV_CATEGORIES)) {
    press(`[data-dev-category="${category}"]`);
    for (const card of cards) press(`[data-dev-run="${card}"]`);
  }
  const cards = Object.values(DEV_CATEGORIES).flat();
  expect(sent.map((line) => line.split(' ')[1])).toEqual(cards.filter((card) => card !== 'give'));
});

test('an item is found by its name, chosen by keys, and asked for by its id', () => {
  const { root, sent, press } = windowFor(true);
  press('[data-dev-category="goods"]');
  const field = within<HTMLInputElement>(root, '[data-dev-item-search]');
  field.value = 'Iron Ore';
  field.dispatchEvent(new Event('input', { bubbles: true }));
  for (const key of ['ArrowUp', 'ArrowDown', 'Enter'])
    field.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));
  press('[data-dev-run="give"]');
  expect(sent).toEqual(['/dev give iron_ore 1']);
});
