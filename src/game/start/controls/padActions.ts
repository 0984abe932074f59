import { distXZ } from '../../content/shared/geometry';
import type { PetCommand } from '../../input/inputCallbacks';
import { slotOfAction } from '../../input/keyActions';
import type { GameWorld } from '../../sim/world/gameWorld';
import type { RunningWorld } from '../runningWorld';
import { onUiKey, PET_COMMANDS } from './actions';
import { attackNearest, currentTarget, switchTarget } from './hostility';

/** Yards in which the pad steps from one person to the next. */
const NPC_REACH = 40;

/** From the nearest outward, and round again. */
function stepThroughNpcs(world: GameWorld, step: 1 | -1): void {
  const { pos } = world.player;
  const people = [...world.entities.values()]
    .filter((unit) => unit.kind === 'npc' && distXZ(unit.pos, pos) <= NPC_REACH)
    .sort((a, b) => distXZ(a.pos, pos) - distXZ(b.pos, pos));
  const at = people.findIndex(({ id }) => id === world.player.targetId);
  const next = at < 0 ? people[0] : people[(at + step + people.length) % people.length];
  if (next) world.targetEntity(next.id);
}

const petOrder = (command: PetCommand) => (game: RunningWorld) => PET_COMMANDS[command](game.world);

/** What a key reaches by a callback of its own. Every other action is the same as for a key. */
const PAD_ACTIONS: Record<string, (game: RunningWorld) => unknown> = {
  attack(game) {
    attackNearest(game.world);
    onUiKey(game, 'attack');
  },
  target: (game) => switchTarget(game, (world) => world.tabTarget()),
  targetPrev: (game) => switchTarget(game, (world) => world.tabTargetPrev()),
  targetFriendly: ({ world }) => world.targetNearestFriendly(),
  targetFriendlyNext: ({ world }) => world.friendlyTabTarget(),
  targetNpcNext: ({ world }) => stepThroughNpcs(world, 1),
  targetNpcPrev: ({ world }) => stepThroughNpcs(world, -1),
  petStop: petOrder('stop'),
  petTaunt: petOrder('taunt'),
  petAttack: petOrder('attack'),
  petDefensive: petOrder('defensive'),
  petAggressive: petOrder('aggressive'),
  targetPet: ({ hud }) => hud.targetOwnPet(),
};

/** Everything that a button of a pad can be given. `openSubcommands` answers whether it took the press. */
export function dispatchUiAction(game: RunningWorld, action: string, openSubcommands: () => boolean): void {
  const { hud, world } = game;
  if (action === 'cancel') {
    if (!hud.cancelGroundAim() && !hud.closeAll() && currentTarget(world)) world.targetEntity(null);
    return;
  }
  if (action === 'cycleHud') {
    hud.cycleVisibility();
    return;
  }
  if (action === 'escape') {
    onUiKey(game, action);
    return;
  }
  if (game.worldHeld || hud.isModalOpen()) return;
  const slot = slotOfAction(action);
  if (slot !== null) {
    hud.castSlot(slot);
    return;
  }
  hud.cancelGroundAim();
  if (action === 'subcommands') {
    if (!openSubcommands()) hud.toggleWindow('map');
  } else if (Object.hasOwn(PAD_ACTIONS, action)) PAD_ACTIONS[action](game);
  else onUiKey(game, action);
}
