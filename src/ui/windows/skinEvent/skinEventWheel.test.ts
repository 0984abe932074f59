// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { testWorld } from '../../../game/sim/world/testWorld';
import type { HudServices } from '../../hud/services';
import { makeElement } from '../../kit/elements';
import { ModalFocusStack } from '../../kit/focus';
import { find } from '../testHud';
import { SkinEventWheel } from './skinEventWheel';

vi.mock('../../../game/audio/soundEffects', () => ({ soundEffects: { bagOpen: vi.fn(), click: vi.fn() } }));

function wheel(preloadMechAssets = async () => {}) {
  const world = testWorld({});
  const hud = {
    picture: { preloadMechAssets },
    world: () => world,
    focus: new ModalFocusStack(),
    windows: { char: { preview: { mount: vi.fn() } } },
    reducedMotion: () => true,
    portraitUrl: () => null,
    closeAll: () => false,
    closeTransient: vi.fn(),
    attachTooltip: vi.fn(),
    hideTooltip: vi.fn(),
  };
  const root = makeElement('div');
  document.body.replaceChildren(root);
  return new SkinEventWheel(hud as unknown as HudServices, root);
}

it('the suits are there to choose from when their files are, or cannot be had', async () => {
  let lose = (_: Error) => {};
  const suit = new Promise<void>((_, reject) => {
    lose = reject;
  });
  vi.useFakeTimers();
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  wheel(() => suit).open('epic', { mech: true });
  vi.runAllTimers();
  vi.useRealTimers();
  expect(document.querySelector('.skin-swatch')).toBeNull();
  lose(new Error('offline'));
  await vi.waitFor(() => find('.skin-swatch'));
  expect(warn).toHaveBeenCalledOnce();
});

it('when the wheel has come to rest, the arrows pick among the skins, and only one within the roll can be taken', () => {
  vi.useFakeTimers();
  wheel().open('rare');
  vi.runAllTimers();
  vi.useRealTimers();
  const press = (key: string) => {
    document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));
    const { dataset } = document.activeElement as HTMLElement;
    return [dataset.choice === find('.sel').dataset.choice, find<HTMLButtonElement>('.skin-lock-in').disabled];
  };
  const first = find('.sel').dataset.choice;
  expect([press('ArrowRight'), find('.sel').dataset.choice === first]).toEqual([[true, false], false]);
  // The first of all is epic.
  expect(press('Home')).toEqual([true, true]);
  expect(press('End')).toEqual([true, false]);
});
