// Just enough of a HUD to open one window over a world that the test makes up.
import { vi } from 'vitest';
import { classicHud } from '../hud/profileHud';
import type { HudServices } from '../hud/services';
import { makeElement } from '../kit/elements';
import { ModalFocusStack } from '../kit/focus';

export const MARKUP = '<img src=x onerror=alert(1)>"';

export const find = <Found extends HTMLElement = HTMLElement>(selector: string) =>
  document.querySelector(selector) as Found;
export const textsOf = (selector: string) =>
  [...document.querySelectorAll(selector)].map(({ textContent }) => textContent.trim());

export function openOver<Window extends { toggle(): void }>(
  Kind: new (hud: HudServices, root: HTMLElement) => Window,
  world: object,
  optionsHooks: object = { online: true },
): Window {
  const hud = {
    world: () => world,
    focus: new ModalFocusStack(),
    settings: { get: () => true, set: vi.fn() },
    optionsHooks,
    profile: classicHud,
    attachTooltip: vi.fn(),
    consumePeek: () => false,
    overlays: { deedTracker: { everySecond: vi.fn(), sessionUnlocks: [] }, reliquaryTracker: { everySecond: vi.fn() } },
    closeOtherWindows: vi.fn(),
    hideTooltip: vi.fn(),
  };
  const root = makeElement('div');
  document.body.replaceChildren(root);
  const window = new Kind(hud as unknown as HudServices, root);
  window.toggle();
  return window;
}
