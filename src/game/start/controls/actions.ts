import { focusNextPane } from '../../../ui/hud/focusPanes';
import { soundEffects } from '../../audio/soundEffects';
import type { InputCallbacks, PetCommand } from '../../input/inputCallbacks';
import type { GameWorld } from '../../sim/world/gameWorld';
import type { RunningWorld } from '../runningWorld';
import { switchTarget } from './hostility';
import { createInteractionController } from './interaction';
import type { WorldPointer } from './pointer';

/** Actions with a rule of their own; every other one is the name of a window. */
const UI_ACTIONS: Record<string, (game: RunningWorld) => unknown> = {
  escape: ({ hud }) => hud.cancelGroundAim() || hud.closeAll() || hud.toggleWindow('options'),
  interact: (game) => createInteractionController(game).interact() && game.input.clickMove.clear(),
  attack: ({ hud }) => hud.activateFixedAttackSlot(),
  chat: ({ hud }) => hud.chat.openInput(''),
  chatCommand: ({ hud }) => hud.chat.openInput('/'),
  nextPane: focusNextPane,
  mount: ({ world }) => world.toggleMounted(),
  bgFlag: ({ world }) => world.bgFlagAction(),
  nameplates({ renderer }) {
    renderer.showNameplates = !renderer.showNameplates;
  },
  sheathe({ world }) {
    const wasStowed = world.player.weaponStowed;
    world.toggleWeaponStow();
    if (world.player.weaponStowed === wasStowed) return;
    if (wasStowed) soundEffects.weaponUnsheathe();
    else soundEffects.weaponSheathe();
  },
};

export const PET_COMMANDS: Record<PetCommand, (world: GameWorld) => void> = {
  attack: (world) => world.petAttack(),
  taunt: (world) => world.petTaunt(),
  stop: (world) => world.setPetMode('passive'),
  defensive: (world) => world.setPetMode('defensive'),
  aggressive: (world) => world.setPetMode('aggressive'),
};

export function onUiKey(game: RunningWorld, action: string): void {
  if (game.worldHeld) return;
  if (action !== 'escape') game.hud.cancelGroundAim();
  if (Object.hasOwn(UI_ACTIONS, action)) UI_ACTIONS[action](game);
  else if (!game.hud.profile.act(action, game.hud)) game.hud.toggleWindow(action);
}

/** Takes accessors: the input is built before the parts that its keys reach. */
export function createInputCallbacks(game: () => RunningWorld, pointer: () => WorldPointer): InputCallbacks {
  return {
    onAbilityDown: (slot) => game().hud.pressSlot(slot),
    onAbilityUp: (slot) => game().hud.releaseSlot(slot),
    onTab: () => switchTarget(game(), (world) => world.tabTarget()),
    onTabPrev: () => switchTarget(game(), (world) => world.tabTargetPrev()),
    onTargetFriendly: () => game().world.targetNearestFriendly(),
    onCycleFriendly: () => game().world.friendlyTabTarget(),
    onPet: (command) => PET_COMMANDS[command](game().world),
    onTargetPet: () => game().hud.targetOwnPet(),
    onUiKey: (action) => onUiKey(game(), action),
    onEmoteWheel(key) {
      const { emoteWheel } = game().hud.overlays;
      if (key === 'held') emoteWheel.hold();
      else emoteWheel.release(key === 'released');
    },
    onClickPick: (x, y, button) => pointer().handleWorldClick(x, y, button),
    onAttackMove: (x, y) => pointer().startAttackMoveAt(x, y),
    canUseGameKeys: () => !game().worldHeld && !game().hud.isModalOpen(),
  };
}
