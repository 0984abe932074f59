// The real page with the whole HUD on it, over a world but without a picture.
import { vi } from 'vitest';
import page from '../../../index.html?raw';
import { KeyBindings } from '../../game/input/keyBindings';
import { SettingsStore } from '../../game/settings/settings';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { byId } from '../kit/elements';
import { HudController } from './hudController';
import type { ProfileHud } from './profileHud';
import type { HudPicture } from './services';

/** Takes any call and has any member: for canvases, workers and the like. */
export const anything: never = new Proxy(Object.bind(null), {
  get: (_, key) => (key === Symbol.toPrimitive ? () => 0 : key === 'then' ? undefined : anything),
  set: () => true,
  apply: () => anything,
  construct: () => anything,
}) as never;

export async function wholeHud(world: GameWorld, profile?: ProfileHud): Promise<HudController> {
  document.body.innerHTML = page.slice(page.indexOf('<body')).replace(/<script.*?<\/script>/gs, '');
  for (const template of document.querySelectorAll('template')) template.replaceWith(template.content);
  byId('ui').closest('[hidden]')?.removeAttribute('hidden');
  HTMLCanvasElement.prototype.getContext = Element.prototype.animate = anything;
  for (const name of ['Path2D', 'OffscreenCanvas', 'Worker', 'ImageData']) vi.stubGlobal(name, anything);
  vi.stubGlobal('fetch', () => new Promise(() => {}));
  // Pictures that are painted when the page is idle would outlive the test, and miss its document.
  vi.stubGlobal('requestIdleCallback', () => 0);
  const picture: HudPicture = {
    headOnScreen: () => true,
    shownHealth: ({ hp }) => hp,
    cameraYaw: () => 0,
    portraitKey: () => '',
    capturePortrait: async () => null,
    enqueuePreview: async (_label, run) => run(),
    hasHeadroom: () => true,
    releaseStudio() {},
    createPreview: anything,
    preloadMechAssets: async () => {},
    createArmoryPreview: async () => anything,
    setAuraRings: anything,
    setGroundAimReticle: anything,
    showChatBubble: anything,
  };
  const hud = new HudController(world, picture, new SettingsStore(), new KeyBindings(), profile);
  await hud.loadEarlyWindows();
  return hud;
}
