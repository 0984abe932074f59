import { abilityDefs } from '../abilities/abilityDefs';
import type { TalentEffect, TalentStatBonus, TalentTotals } from './talents';

export interface TalentIcon {
  kind: 'ability' | 'crest';
  id: string;
}

const entryFor = (effect: TalentEffect, id: string) => effect.ability?.find(({ ability }) => ability === id);
const leadingEntry = (effect: TalentEffect, id: string) =>
  effect.ability?.[0]?.ability === id ? effect.ability[0] : undefined;

/** Pictures drawn for one talent; they win over the icon of the ability it changes. */
const ownPictures: Record<string, (effect: TalentEffect) => unknown> = {
  double_charge: (effect) => entryFor(effect, 'charge')?.bonusCharges,
  crushing_charge: (effect) => entryFor(effect, 'charge')?.addEffects?.length,
  double_blink: (effect) => leadingEntry(effect, 'blink')?.bonusCharges,
  blink_while_casting: (effect) => effect.global?.blinkCast,
  warded: (effect) => effect.global?.barrierDrPct,
  temporal_rift: (effect) => entryFor(effect, 'ice_barrier')?.addEffects?.some(({ type }) => type === 'breakRoots'),
  elemental_convergence: (effect) => effect.global?.convergence,
  overflowing_power: (effect) => effect.global?.manaDefCdrPer10,
  snap_polymorph: (effect) => leadingEntry(effect, 'polymorph')?.castPct === -1,
  twin_frost_nova: (effect) => leadingEntry(effect, 'frost_nova')?.bonusCharges,
};

const totalPictures: [keyof TalentTotals, string][] = [
  ['bloodbathPct', 'bloodbath'],
  ['cdrPerRage', 'colossal_might'],
  ['secondWindPctPerSec', 'second_wind'],
  ['onKillSpeedPct', 'pursuit'],
  ['fearBreakPct', 'lingering_dread'],
  ['autoRagePct', 'anger_management'],
  ['abilityRagePct', 'anger_management'],
  ['battleRhythm', 'battle_rhythm'],
  ['stanceMastery', 'combat_mastery'],
];

const statCrests: Partial<Record<keyof TalentStatBonus, string>> = {
  armor: 'talent_armor',
  armorPct: 'talent_armor',
  crit: 'talent_crit',
};

/** The picture for an option that names none. */
export function talentIconChoice(effect: TalentEffect): TalentIcon {
  const abilityId = effect.grant?.ability ?? effect.ability?.[0]?.ability ?? '';
  const picture =
    Object.keys(ownPictures).find((id) => ownPictures[id](effect)) ??
    abilityDefs[abilityId]?.id ??
    totalPictures.find(([total]) => effect.global?.[total])?.[1];
  if (picture) return { kind: 'ability', id: picture };

  const [stat] = Object.keys(effect.stats ?? {}) as (keyof TalentStatBonus)[];
  if (stat) return { kind: 'crest', id: statCrests[stat] ?? 'talent_generic' };
  if (effect.global) return { kind: 'crest', id: effect.global.threatPct ? 'talent_armor' : 'talent_crit' };
  return { kind: 'crest', id: 'talent_choice' };
}
