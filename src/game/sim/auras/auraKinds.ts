import type { AuraKind } from '../../content/abilities/auraKind';
import type { Id } from '../../content/shared/constants';
import type { Aura } from '../world/aura';

const CONTROL_KINDS = new Set<AuraKind>([
  'stun',
  'incapacitate',
  'polymorph',
  'fear',
  'stasis',
  'root',
  'silence',
  'lockout',
  'disarm',
]);

const HARMFUL_KINDS = new Set<AuraKind>([
  'stun',
  'incapacitate',
  'polymorph',
  'fear',
  'root',
  'silence',
  'lockout',
  'disarm',
  'blind',
  'slow',
  'forced_move',
  'dot',
  'heal_absorb',
  'attackspeed',
  'bleed_vuln',
  'cast_slow',
  'corrode',
  'cost_tax',
  'crit_vuln',
  'debuff_ap',
  'faerie_fire',
  'hex',
  'mortal_wound',
  'spellvuln',
  'sunder',
  'vuln_source',
  'vulnerability',
  'mark',
  'sated',
  'cauterize_fatigue',
  'ruinous_brand',
  'winters_chill',
  'affliction_eye',
  'affliction_eye_secondary',
  'affliction_violence',
  'necromancy_harvest_mark',
  'necromancy_ossuary_mark',
]);

/** Two healers' mendings, and two casters' wounds and marks, stand side by side. */
const KINDS_OF_EACH_SOURCE = new Set<AuraKind>([
  'dot',
  'hot',
  'absorb',
  'heal_echo',
  'doctrine',
  'tally',
  'mark',
  'ruinous_brand',
  'affliction_eye',
  'affliction_eye_secondary',
  'affliction_violence',
  'affliction_accomplice',
  'necromancy_harvest_mark',
  'necromancy_ossuary_mark',
]);

/** A paladin's, which his whole group bears for as long as he does. Only he can end them. */
export const RADIATED_AURAS: readonly string[] = ['devotion_ward', 'retribution_aura'];

const STANCES = new Set<AuraKind>(['battle_stance', 'berserker_stance', 'defensive_stance']);
const OTHER_STAT_KINDS = new Set<AuraKind>(['debuff_ap', 'die_by_sword', 'bloodbath']);

export function isControlKind(kind: AuraKind): boolean {
  return CONTROL_KINDS.has(kind);
}

export function standsBesideOthers({ kind, ofEachSource }: Aura): boolean {
  return ofEachSource === true || KINDS_OF_EACH_SOURCE.has(kind);
}

export function isStance(kind: AuraKind): boolean {
  return STANCES.has(kind);
}

export function isForm(kind: AuraKind): boolean {
  return kind.startsWith('form_');
}

/** Shapes without hands: in them only the abilities made for the shape work. */
export function isBeastShape(kind: AuraKind): boolean {
  return kind === 'form_bear' || kind === 'form_cat' || kind === 'form_travel' || kind === 'form_fireball';
}

export function affectsStats(kind: AuraKind): boolean {
  return kind.startsWith('buff_') || isForm(kind) || OTHER_STAT_KINDS.has(kind);
}

/** A curse that lowers a stat is the stat's own kind with a negative value. */
export function isHarmfulAura(aura: Pick<Aura, 'kind' | 'value'>): boolean {
  return HARMFUL_KINDS.has(aura.kind) || (aura.value < 0 && aura.kind.startsWith('buff_'));
}

/** Lockouts look harmless, but taking one off would make its talent ready again. */
export function canCancelAura(aura: Aura, bearerId: Id): boolean {
  if (isHarmfulAura(aura) || aura.undispellable || aura.kind === 'internal_cd') return false;
  return aura.sourceId === bearerId || !RADIATED_AURAS.includes(aura.id);
}

export function isDispellable(aura: Aura): boolean {
  if (aura.school === 'physical' || aura.undispellable || aura.permanent || aura.unbreakableControl) return false;
  return aura.kind !== 'internal_cd' && aura.kind !== 'tally' && !isForm(aura.kind);
}

export function hindersMovement(aura: Aura): boolean {
  return (aura.kind === 'root' || aura.kind === 'slow') && !aura.unbreakableControl;
}
