import { SETTINGS_CHANGE_EVENT } from '../../settings/settings';
import type { RunningWorld } from '../runningWorld';
import { autoTarget } from './hostility';
import { dispatchUiAction } from './padActions';

async function buildPad(game: RunningWorld) {
  const { buildPadLayer } = await import('../../../ui/gamepad/padLayer');
  const { hud, input, settings, world } = game;
  return buildPadLayer(hud, input, {
    settings: () => settings.values,
    act: (action, openSubcommands) => dispatchUiAction(game, action, openSubcommands),
    autoTarget: (action) => autoTarget(world, action),
  });
}

/** Nothing of the pad is fetched before one is there and wanted. */
export function followPads(game: RunningWorld): void {
  let building: ReturnType<typeof buildPad> | null = null;
  const apply = async (): Promise<void> => {
    const wanted = game.settings.get('gamepadEnabled') && navigator.getGamepads?.().some((pad) => pad?.connected);
    if (wanted) building ??= buildPad(game);
    const layer = await building;
    if (!layer) return;
    layer.setEnabled(game.settings.get('gamepadEnabled'));
    game.gamepad = layer.input;
  };
  const follow = () => {
    apply().catch((error) => {
      building = null;
      console.warn('The controls for the gamepad could not be loaded', error);
    });
  };
  addEventListener('gamepadconnected', follow);
  addEventListener(SETTINGS_CHANGE_EVENT, follow);
  follow();
}
