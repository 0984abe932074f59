import '../game/language/en/classPieces';
import type { MobTemplate } from '../game/content/zones/mob';

type SpecialKey = 'hud.pet.abyssalChain' | 'hud.pet.felbolt';

/** The button of a pet's special ability. */
export interface PetAbilityHudInfo {
  iconId: string;
  labelKey: SpecialKey;
  titleKey: `${SpecialKey}Title`;
  descKey: `${SpecialKey}Desc`;
  /** Whole seconds left. */
  cooldown: number;
  autocast: boolean;
}

const FELBOLT = 'emberkin_felbolt';

export function petAbilityHudInfo(
  { petChainPull, petRanged }: Pick<MobTemplate, 'petChainPull' | 'petRanged'>,
  timer: number | undefined,
  auto: unknown,
): PetAbilityHudInfo | null {
  const button = (iconId: string, key: SpecialKey): PetAbilityHudInfo => ({
    iconId,
    labelKey: key,
    titleKey: `${key}Title`,
    descKey: `${key}Desc`,
    cooldown: Math.ceil(Math.max(0, timer ?? 0)),
    autocast: auto === true,
  });
  if (petChainPull) return button(petChainPull.ability, 'hud.pet.abyssalChain');
  return petRanged?.active && petRanged.ability === FELBOLT ? button(FELBOLT, 'hud.pet.felbolt') : null;
}
