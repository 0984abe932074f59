// Which procs a character has, and by which aura each is known.
import type { AuraKind } from '../../game/content/abilities/auraKind';
import { talentDefs } from '../../game/content/classes/talentDefs';
import type { ProcResponse, TalentAllocation, TalentOption } from '../../game/content/classes/talents';
import type { PlayerClass } from '../../game/content/shared/constants';
import type { TextKey } from '../../game/language/translate';

type Theme = PlayerClass | 'rage' | 'battle' | 'victory' | 'death' | 'fire' | 'frost' | 'arcane';

export interface AuraOverlayDef {
  id: string;
  auraKind: AuraKind | typeof COUNTERFANG;
  auraId?: string;
  iconAbilityId: string;
  theme: Theme;
  labelKey?: TextKey;
  talentChoice?: TalentOption;
  /** No rule rewards it, so it starts switched off. */
  idle?: true;
}

/** The moment after a dodge. It is a time on the unit, not an aura. */
export const COUNTERFANG = 'counterfang_window';

interface ClassRow extends Omit<AuraOverlayDef, 'iconAbilityId' | 'talentChoice'> {
  /** Offered to who knows all of `needs`, and one of `needsOneOf`. */
  needs?: string[];
  needsOneOf?: string[];
  /** The first that is known, else the last. */
  icons: string[];
}

const label = <Name extends string>(name: Name) => ({ labelKey: `hudChrome.auraOverlay.procs.${name}` as const });

/** The proc of one ability, whose aura bears its name. */
const ofAbility = (id: string, auraKind: AuraKind, theme: Theme, auraId = id): ClassRow => ({
  id,
  auraKind,
  auraId,
  theme,
  needs: [id],
  icons: [id],
});

// biome-ignore format: a table
const CLASS_ROWS: Partial<Record<PlayerClass, ClassRow[]>> = {
  warrior: [
    { id: 'revenge_free', auraKind: 'next_cast_free', auraId: 'revenge_free', theme: 'rage', ...label('revenge'),
      needs: ['revenge'], icons: ['revenge'] },
    { id: 'battle_trance', auraKind: 'next_cast_free', auraId: 'battle_trance', theme: 'battle', ...label('battleTrance'),
      needsOneOf: ['mortal_strike', 'heroic_strike'], icons: ['mortal_strike', 'heroic_strike'] },
    ofAbility('raised_guard', 'buff_dr_phys', 'battle', 'raised_guard_dr'),
    ofAbility('iron_resolve', 'absorb', 'victory'),
    { id: 'overpower_charge', auraKind: 'overpower_charge', theme: 'battle', ...label('overpowerCharge'),
      needs: ['overpower', 'mortal_strike'], icons: ['overpower'] },
    { id: 'sudden_death', auraKind: 'next_execute_free', auraId: 'sudden_death', theme: 'death', ...label('suddenDeath'),
      needs: ['sudden_death', 'execute'], icons: ['execute'] },
    { ...ofAbility('victory_rush', 'victory_rush', 'victory'), ...label('victoryRush') },
    { id: 'enrage', auraKind: 'enrage', theme: 'rage', ...label('enrage'),
      needsOneOf: ['enrage_passive', 'bloodthirst', 'red_harvest'], icons: ['bloodthirst', 'red_harvest'] },
  ],
  mage: [
    { id: 'heating_up', auraKind: 'internal_cd', auraId: 'heating_up', theme: 'fire', ...label('heatingUp'),
      needs: ['hot_streak'], icons: ['fireball'] },
    ofAbility('hot_streak', 'next_cast_free', 'fire'),
    { ...ofAbility('fingers_of_frost', 'fingers_of_frost', 'frost'), needs: ['ice_lance', 'fingers_of_frost'] },
    { ...ofAbility('brain_freeze', 'next_cast_free', 'frost'), needs: ['flurry', 'brain_freeze'] },
    { ...ofAbility('arcane_surge', 'arcane_charge', 'arcane'), id: 'arcane_charge', ...label('arcaneCharge') },
    { ...ofAbility('arcane_surge', 'next_cast_free', 'arcane', 'aether_surge_free'), id: 'aether_rush',
      ...label('aetherRush'), idle: true },
    ofAbility('perfect_moment', 'perfect_moment', 'arcane'),
  ],
  hunter: [
    { id: COUNTERFANG, auraKind: COUNTERFANG, auraId: COUNTERFANG, theme: 'hunter',
      needs: ['mongoose_bite'], icons: ['mongoose_bite'], idle: true },
  ],
  rogue: [ofAbility('cold_blood', 'next_attack_crit', 'rogue')],
  priest: [ofAbility('inner_focus', 'next_cast_free', 'priest')],
  shaman: [ofAbility('elemental_mastery', 'next_cast_instant', 'shaman', 'shaman_primal_mastery_instant')],
};

function classProcDefs(cls: PlayerClass, knows: (abilityId: string) => boolean): AuraOverlayDef[] {
  return (CLASS_ROWS[cls] ?? [])
    .filter(({ needs = [], needsOneOf }) => needs.every(knows) && (needsOneOf?.some(knows) ?? true))
    .map(({ needs, needsOneOf, icons, ...def }) => ({
      ...def,
      iconAbilityId: icons.find(knows) ?? icons[icons.length - 1],
    }));
}

function auraKindOnSelf(response: ProcResponse): AuraKind | undefined {
  if (response.kind === 'empowerNext') return response.aura;
  if (response.kind === 'aura') return response.auraKind;
  return response.kind === 'absorb' && response.target === 'self' ? 'absorb' : undefined;
}

function talentProcDefs(theme: PlayerClass, options: readonly TalentOption[]): AuraOverlayDef[] {
  return options.flatMap((talentChoice) => {
    const { proc } = talentChoice.effect;
    const auraKind = proc?.responses.map(auraKindOnSelf).find(Boolean);
    if (!proc || !auraKind) return [];
    return { id: proc.id, auraId: proc.id, auraKind, iconAbilityId: talentChoice.icon ?? proc.id, theme, talentChoice };
  });
}

const withoutRepeats = (defs: AuraOverlayDef[]) =>
  defs.filter(({ id }, index) => defs.findIndex((other) => other.id === id) === index);

/** Class rows come first, and win an id that a talent has too. */
export function procDefsForLoadout(
  cls: PlayerClass,
  knownIds: readonly string[],
  talents?: TalentAllocation,
): AuraOverlayDef[] {
  const chosen = talentDefs[cls].rows.flatMap(({ level, options }) =>
    options.filter(({ id }) => id === talents?.rows[level]),
  );
  return withoutRepeats([...classProcDefs(cls, (id) => knownIds.includes(id)), ...talentProcDefs(cls, chosen)]);
}

/** All that a class can ever have, whatever its talents. */
export function everyProcOf(cls: PlayerClass): AuraOverlayDef[] {
  const options = talentDefs[cls].rows.flatMap((row) => row.options);
  return withoutRepeats([...classProcDefs(cls, () => true), ...talentProcDefs(cls, options)]);
}
