import { SETTINGS_CHANGE_EVENT } from '../../settings/settings';
import type { RunningWorld } from '../runningWorld';
import { currentTarget, isAttackableHostile, nearestHostile } from './hostility';
import { dispatchUiAction } from './padActions';

/** Yards in which an ability looks for an enemy of its own. */
const AUTO_TARGET_REACH = 40;

async function buildPad(game: RunningWorld) {
  const { buildPadLayer } = await import('../../../ui/gamepad/padLayer');
  const { hud, input, settings, world } = game;
  return buildPadLayer(hud, input, {
    settings: () => settings.values,
    act: (action, openSubcommands) => dispatchUiAction(game, action, openSubcommands),
    autoTarget({ type, id }) {
      const needsFoe =
        id === 'attack' ||
        (type === 'ability' &&
          ((def) => def?.requiresTarget && def.targetType !== 'friendly')(world.resolvedAbility(id)?.def));
      if (!needsFoe || isAttackableHostile(world, currentTarget(world))) return;
      const foe = nearestHostile(world, AUTO_TARGET_REACH);
      if (foe) world.targetEntity(foe.id);
    },
  });
}

/** Nothing of the pad is fetched before one is there and wanted. */
export function followPads(game: RunningWorld): void {
  let building: ReturnType<typeof buildPad> | null = null;
  const apply = async (): Promise<void> => {
    const wanted = game.settings.get('gamepadEnabled') && navigator.getGamepads().some((pad) => pad?.connected);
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
