// What a skill says of itself, put together from its row, so that no text can promise what the row doesn't do.
import { fillPlaceholders } from '../../shared/placeholders';
import { KAL7_ULTIMATE_HEAL_BPS, kal7CombatProfile } from '../classes';
import { kal7ScaleByLevel } from '../levelScale';
import { kal7Yards } from '../units';
import { type Kal7EffectKind, type Kal7SkillDef, type Kal7SkillEffect, kal7SkillEffects } from './skill';
import { kal7SkillSentences } from './skillSentences';
import { kal7SkillDealsDamage } from './skills';

/** One sentence, in whatever language has its key. */
export interface Kal7Sentence {
  readonly key: keyof typeof kal7SkillSentences;
  readonly values: Readonly<Record<string, number>>;
}

type SentenceName = Kal7Sentence['key'] extends `hudChrome.kal7.skills.${infer Name}` ? Name : never;

const say = (name: SentenceName, values: Kal7Sentence['values'] = {}): Kal7Sentence => ({
  key: `hudChrome.kal7.skills.${name}`,
  values,
});

export const kal7CooldownNote =
  'The cooldown shown above is the base cooldown. Skill Cooldown Reduction can lower it by up to 40% in PvE or 30% in PvP.';

/** A skill that only ever touches its caster or his party. */
export function isKal7SelfOnlySkill(skill: Kal7SkillDef): boolean {
  const effects = kal7SkillEffects(skill);
  return (
    skill.damage === null &&
    effects.length > 0 &&
    effects.every(({ subject }) => subject === 'actor' || subject === 'party')
  );
}

/** These follow what stands before them without a blank. */
const UNSPACED: readonly Kal7Sentence['key'][] = [
  'hudChrome.kal7.skills.blow',
  'hudChrome.kal7.skills.touch',
  'hudChrome.kal7.skills.shield',
  'hudChrome.kal7.skills.heal',
  'hudChrome.kal7.skills.healParty',
  'hudChrome.kal7.skills.ultimate',
];

function inEnglish(sentences: readonly Kal7Sentence[]): string {
  return sentences
    .map(({ key, values }) => (UNSPACED.includes(key) ? '' : ' ') + fillPlaceholders(kal7SkillSentences[key], values))
    .join('');
}

export function kal7SkillDescription(skill: Kal7SkillDef, skillLevel = 1): string {
  const text = inEnglish(kal7SentencesOfSkill(skill, skillLevel));
  return isKal7SelfOnlySkill(skill) ? text : `${text} ${kal7CooldownNote}`;
}

export function kal7SentencesOfSkill(skill: Kal7SkillDef, skillLevel: number): Kal7Sentence[] {
  const effects = kal7SkillEffects(skill).flatMap((effect) => sentencesOfEffect(skill, effect, skillLevel));
  if (isKal7SelfOnlySkill(skill)) return effects;
  if (!kal7SkillDealsDamage(skill)) return [say('touch'), ...effects];
  const others = skill.effect && hitsOthers(skill.effect) ? [secondaryTargets(skill.effect)] : [];
  return [say('blow'), ...others, ...effects];
}

export function kal7SentencesOfUltimate(classId: number): Kal7Sentence[] {
  const count = kal7CombatProfile(classId).ultimate.impactOffsetMs.length;
  const heal = classId === 1 ? [say('selfHeal', { percent: KAL7_ULTIMATE_HEAL_BPS / 100 })] : [];
  return [say('ultimate', { count }), ...heal, say('ultimateNeeds')];
}

export function kal7UltimateDescription(classId: number): string {
  return `${inEnglish(kal7SentencesOfUltimate(classId))} ${kal7CooldownNote}`;
}

function hitsOthers(effect: Kal7SkillEffect): boolean {
  return (
    effect.areaRadiusPx !== undefined &&
    effect.maxSecondaryTargets !== undefined &&
    effect.secondaryDamageBasisPoints !== undefined
  );
}

function secondaryTargets(effect: Kal7SkillEffect): Kal7Sentence {
  const count = effect.maxSecondaryTargets ?? 0;
  const percent = (effect.secondaryDamageBasisPoints ?? 0) / 100;
  if (effect.areaShape === 'frontal-strip') {
    const length = kal7Yards(effect.areaLengthPx ?? 0);
    return say('othersInStrip', { count, length, width: kal7Yards(effect.areaWidthPx ?? 0), percent });
  }
  const radius = kal7Yards(effect.areaRadiusPx ?? 0);
  if (effect.areaOrigin === 'actor') return say('othersAroundYou', { count, radius, percent });
  if (effect.areaOrigin !== 'forward') return say('othersAroundTarget', { count, radius, percent });
  return say('othersAhead', { count, radius, distance: kal7Yards(effect.areaForwardOffsetPx ?? 0), percent });
}

const percentOf = (fraction: number): number => Math.round(fraction * 1000) / 10;

function sentencesOfEffect(skill: Kal7SkillDef, effect: Kal7SkillEffect, skillLevel: number): Kal7Sentence[] {
  return effectSentences[effect.effect]({
    effect,
    skillLevel,
    seconds: kal7EffectDurationMs(skill, effect, skillLevel) / 1000,
    percent: percentOf(effect.magnitude ?? 0),
    inArea: Boolean(effect.areaRadiusPx),
  });
}

/** A skill's level lengthens its effects only where it deals no damage that could grow instead. */
export function kal7EffectDurationMs(
  skill: Kal7SkillDef,
  { effect, durationMs = 0 }: Kal7SkillEffect,
  skillLevel: number,
): number {
  const fixed = kal7SkillDealsDamage(skill) || effect === 'magic-shield' || effect === 'heal-pulse';
  return fixed ? durationMs : kal7ScaleByLevel(durationMs, skillLevel);
}

interface Wording {
  readonly effect: Kal7SkillEffect;
  readonly skillLevel: number;
  readonly seconds: number;
  readonly percent: number;
  readonly inArea: boolean;
}

const nothing = (): Kal7Sentence[] => [];

const effectSentences: Record<Kal7EffectKind, (wording: Wording) => Kal7Sentence[]> = {
  'area-impact': nothing,
  silence: nothing,
  stun: ({ seconds }) => [say('stun', { seconds })],
  knockdown: ({ effect, seconds, inArea }) => [
    ...(effect.chargeToTarget ? [say('charge')] : []),
    ...(effect.pullToActor ? [say('drawIn')] : []),
    say(inArea ? 'knockdownAll' : 'knockdown', { seconds }),
  ],
  dazed: ({ effect: { pushFromActorYards: distance }, seconds }) => [
    ...(distance ? [say('push', { distance })] : []),
    say('daze', { seconds }),
  ],
  root: ({ seconds }) => [say('root', { seconds })],
  freeze: ({ seconds }) => [say('freeze', { seconds })],
  slow: ({ percent, seconds }) => [say('slow', { percent, seconds })],
  blind: ({ percent, seconds }) => [say('blind', { percent, seconds })],
  'defense-break': ({ effect: { areaRadiusPx, maxSecondaryTargets }, percent, seconds }) => {
    const all = areaRadiusPx !== undefined && maxSecondaryTargets !== undefined;
    return [say(all ? 'defenseBreakAll' : 'defenseBreak', { percent, seconds }), say('defenseBreakLimit')];
  },
  burn: ({ seconds, inArea }) => [say(inArea ? 'burnAll' : 'burn', { ticks: Math.floor(seconds) }), say('burnPower')],
  'magic-shield': ({ effect, seconds, skillLevel }) => [
    say('shield', { percent: percentOf(kal7ShieldMagnitude(effect, skillLevel)), seconds }),
  ],
  'heal-pulse': ({ effect, skillLevel }) => {
    const percent = kal7ScaleByLevel(effect.healMaxHpBasisPoints ?? 0, skillLevel) / 100;
    const count = Math.max(1, effect.maxPartyTargets ?? 1) - 1;
    if (count === 0) return [say('heal', { percent })];
    return [say('healParty', { percent, count, radius: kal7Yards(effect.partyRadiusPx ?? 0) })];
  },
  pull: () => [say('pull')],
  'damage-boost': ({ effect, percent, seconds }) => [
    say(effect.subject === 'party' ? 'damageBoostParty' : 'damageBoost', { percent, seconds }),
  ],
  'defense-boost': ({ effect, percent, seconds }) => [
    say(effect.subject === 'party' ? 'defenseBoostParty' : 'defenseBoost', { percent, seconds }),
  ],
  'dodge-boost': ({ effect, seconds }) => {
    const { magnitude: amount = 0, minimumRank: rank, rank10Magnitude: most } = effect;
    if (rank === undefined || most === undefined) return [say('dodgeBoost', { amount, seconds })];
    return [say('dodgeBoostRanks', { rank, amount, most, seconds })];
  },
  'self-heal': ({ effect }) => {
    const percent = (effect.healMaxHpBasisPoints ?? 0) / 100;
    if (effect.minimumRank === undefined && effect.rank10HealMaxHpBasisPoints === undefined) {
      return [say('selfHeal', { percent })];
    }
    return [say('selfHealRanks', { percent, most: (effect.rank10HealMaxHpBasisPoints ?? 0) / 100 })];
  },
};

/** Never more than all of the damage, however well the skill is known. */
export function kal7ShieldMagnitude(effect: Kal7SkillEffect, skillLevel: number): number {
  return Math.min(1, kal7ScaleByLevel(Math.round((effect.magnitude ?? 0) * 10000), skillLevel) / 10000);
}
