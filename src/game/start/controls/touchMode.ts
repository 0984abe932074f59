import { readDeviceProfile, wantsTouchInterface } from '../../settings/device';
import { SETTINGS_CHANGE_EVENT } from '../../settings/settings';
import type { RunningWorld } from '../runningWorld';
import { onUiKey } from './actions';
import { attackNearest, autoTarget, switchTarget } from './hostility';
import type { WorldPointer } from './pointer';

const IN_WORLD = 'world';

/** Android's Back closes what is open, as in every app. It would else leave the world, on a realm without a question. */
function takeBack({ hud }: RunningWorld): void {
  const stay = () => history.state !== IN_WORLD && history.pushState(IN_WORLD, '');
  stay();
  addEventListener('popstate', () => {
    stay();
    if (!hud.cancelGroundAim()) hud.closeAll();
  });
}

async function buildTouchLayer(game: RunningWorld, pointer: WorldPointer) {
  const [{ buildTouchPage, TouchLayer }, { TouchControls }] = await Promise.all([
    import('../../../ui/touch/touchLayer'),
    import('../../input/touch/touchControls'),
  ]);
  const { input, hud, world, settings } = game;
  buildTouchPage();
  const controls = new TouchControls(input, input.canvas, {
    settings: () => settings.values,
    onRecenterCamera: () => input.recenterCamera(world.player.facing),
    onGroundAimMove: (x, y) => pointer.aimByFinger(x, y),
    onGroundAimTap: (x, y) => pointer.commitAimByFinger(x, y),
    onWorldTap: (x, y) => input.clickWorld(x, y, 0),
  });
  const layer = new TouchLayer(hud, {
    controls,
    act: (action) => onUiKey(game, action),
    jump: () => input.triggerJump(),
    nextTarget: () => switchTarget(game, () => world.tabTarget()),
    attackNearest: () => attackNearest(world),
    autoTarget: (action) => autoTarget(world, action),
  });
  hud.addPiece(layer);
  return layer;
}

/** Puts the controls for thumbs on the screen and takes them off it, as device and setting have it. */
export async function followTouchMode(game: RunningWorld, pointer: WorldPointer): Promise<void> {
  let building: ReturnType<typeof buildTouchLayer> | null = null;
  const wanted = () => wantsTouchInterface(game.settings.get('interfaceMode'));
  const apply = async (): Promise<void> => {
    if (!building && !wanted()) return;
    building ??= buildTouchLayer(game, pointer);
    try {
      (await building).setActive(wanted());
    } catch (error) {
      building = null;
      throw error;
    }
  };
  const follow = () => {
    apply().catch((error) => console.warn('The touch controls could not be loaded', error));
  };
  addEventListener(SETTINGS_CHANGE_EVENT, follow);
  // A tablet is taken off its keyboard in mid-game.
  matchMedia('(pointer: coarse)').addEventListener('change', follow);
  if (readDeviceProfile().platform === 'android') takeBack(game);
  await apply();
}
