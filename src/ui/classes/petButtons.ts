// Which buttons a pet has, and what each of them shows and does.
import '../../game/language/en/classPieces';
import { itemDefs } from '../../game/content/items/itemDefs';
import { canPetTaunt, hasWaterJet, PET_MODES, type PetMode } from '../../game/content/pets/petTraits';
import { own } from '../../game/content/shared/records';
import { mobTemplates } from '../../game/content/zones/allMobs';
import { type TextKey, translate } from '../../game/language/translate';
import type { Entity } from '../../game/sim/world/entity';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { petActionIcons } from '../../icons/art';
import { petAbilityHudInfo } from '../../icons/petAbility';
import { petOfPlayer } from '../frames/petMenu';

export interface PetButton {
  focusKey: string;
  iconId: string;
  label: string;
  title: string;
  description: TextKey;
  run(): void;
  /** Whole seconds. */
  cooldown?: number;
  active?: boolean;
  disabled?: boolean;
  autocast?: { on: boolean; set(on: boolean): void };
}

/** What the bar remembers between its buttons. */
export interface PetBarState {
  readonly pendingPetFeed: boolean;
  petModeMenuOpen: boolean;
  toggleFeeding(): void;
}

/** His living pet; without one, the first of those whom he has raised for a while. */
export function whoObeys(world: GameWorld): Entity | undefined {
  const pet = petOfPlayer(world);
  if (pet && !pet.dead) return pet;
  for (const id of world.player.summonedIds) {
    const summon = world.entities.get(id);
    if (summon && !summon.dead) return summon;
  }
  return undefined;
}

export const wholeSeconds = (timer = 0): number => Math.ceil(Math.max(0, timer));
const stanceOf = (pet: Entity): PetMode => pet.petMode ?? 'defensive';

export function hasPetFood({ inventory }: GameWorld): boolean {
  for (const { itemId } of inventory)
    if (own(itemDefs, itemId)?.foodHp && itemDefs[itemId].kind === 'food') return true;
  return false;
}

export function whyNotFed(world: GameWorld, pet: Entity): TextKey | null {
  if (pet.hp >= pet.maxHp) return 'hudChrome.petFeed.disabledFullHp';
  return hasPetFood(world) ? null : 'hudChrome.petFeed.disabledNoFood';
}

function button(iconId: string, label: TextKey, title: TextKey, description: TextKey, run: () => void): PetButton {
  return { focusKey: iconId, iconId, label: translate(label), title: translate(title), description, run };
}

/** The others call a new one. */
function careButton(world: GameWorld, pet: Entity, state: PetBarState): PetButton | null {
  if (world.player.templateId === 'warlock') {
    const name = 'hud.pet.healDemon';
    return button(petActionIcons.healDemon, name, name, 'hud.pet.healDemonDesc', () => world.healPet());
  }
  if (world.player.templateId !== 'hunter') return null;
  const reason = whyNotFed(world, pet);
  const name = 'hud.pet.healPet';
  return {
    ...button(petActionIcons.feed, name, name, reason ?? 'hud.pet.healPetDesc', () => state.toggleFeeding()),
    active: state.pendingPetFeed,
    disabled: reason !== null && !state.pendingPetFeed,
  };
}

export function commandButtons(world: GameWorld, pet: Entity, state: PetBarState): PetButton[] {
  const { attack, waterJet, taunt } = petActionIcons;
  const buttons = [
    button(attack, 'hud.pet.attack', 'hud.pet.petAttackTitle', 'hud.pet.petAttackDesc', () => world.petAttack()),
  ];
  // All who follow him attack on his word and heed his stance; the other orders are for a pet of his own.
  if (pet.id !== world.player.petId) return buttons;
  const cooldown = wholeSeconds(pet.petTauntTimer);
  const template = own(mobTemplates, pet.templateId);
  const special =
    world.petSpecialCommandsSupported && template && petAbilityHudInfo(template, pet.petSkillTimer, pet.petAutoSkill);
  if (hasWaterJet(pet.templateId)) {
    buttons.push({
      ...button(waterJet, 'hud.pet.waterJet', 'hud.pet.waterJetTitle', 'hud.pet.waterJetDesc', () =>
        world.petWaterJet(),
      ),
      cooldown,
      autocast: { on: pet.petAutoWaterJet === true, set: (on) => world.setPetAutoWaterJet(on) },
    });
  }
  if (special) {
    buttons.push({
      ...button(special.iconId, special.labelKey, special.titleKey, special.descKey, () => world.petSpecial()),
      cooldown: special.cooldown,
      autocast: { on: special.autocast, set: (on) => world.setPetAutoSpecial(on) },
    });
  }
  if (canPetTaunt(pet.templateId)) {
    buttons.push({
      ...button(taunt, 'hud.pet.taunt', 'hud.pet.petTauntTitle', 'hud.pet.petTauntDesc', () => world.petTaunt()),
      cooldown,
      autocast: { on: pet.petAutoTaunt === true, set: (on) => world.setPetAutoTaunt(on) },
    });
  }
  const care = careButton(world, pet, state);
  return care ? [...buttons, care] : buttons;
}

export function stanceButtons(world: GameWorld, pet: Entity, state: PetBarState): PetButton[] {
  const choice = (mode: PetMode): PetButton => ({
    ...button(petActionIcons[mode], `hud.pet.${mode}`, `hud.pet.${mode}`, `hud.pet.${mode}Desc`, () => {
      world.setPetMode(mode);
      state.petModeMenuOpen = false;
    }),
    focusKey: `stance-${mode}`,
    active: mode === stanceOf(pet),
  });
  const current = choice(stanceOf(pet));
  const opener: PetButton = {
    ...current,
    focusKey: 'stance-menu',
    title: `${translate('hud.pet.stanceTitle')}: ${current.label}`,
    description: 'hud.pet.stanceDesc',
    run() {
      state.petModeMenuOpen = !state.petModeMenuOpen;
    },
  };
  return [opener, ...(state.petModeMenuOpen ? PET_MODES.map(choice) : [])];
}
