// What a skill says of itself, put together from its row, so that no text can promise what the row doesn't do.
import { kal7ScaleByLevel } from '../levelScale';
import { kal7Yards } from '../units';
import { type Kal7EffectKind, type Kal7SkillDef, type Kal7SkillEffect, kal7SkillEffects } from './skill';
import { kal7SkillDealsDamage } from './skills';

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

export function kal7SkillDescription(skill: Kal7SkillDef, skillLevel = 1): string {
  const effects = kal7EffectsText(skill, skillLevel);
  if (isKal7SelfOnlySkill(skill)) return effects;
  const dealsDamage = kal7SkillDealsDamage(skill);
  const opening = dealsDamage ? 'Deals $d damage to an enemy.' : 'Affects an enemy.';
  const others = dealsDamage && skill.effect && hitsOthers(skill.effect) ? kal7SecondaryTargetsText(skill.effect) : '';
  return `${opening}${others}${effects} ${kal7CooldownNote}`;
}

function hitsOthers(effect: Kal7SkillEffect): boolean {
  return (
    effect.areaRadiusPx !== undefined &&
    effect.maxSecondaryTargets !== undefined &&
    effect.secondaryDamageBasisPoints !== undefined
  );
}

export function kal7SecondaryTargetsText(effect: Kal7SkillEffect): string {
  const others = `Up to ${effect.maxSecondaryTargets ?? 0} other enemies`;
  const share = `${(effect.secondaryDamageBasisPoints ?? 0) / 100}% damage`;
  if (effect.areaShape === 'frontal-strip') {
    const length = kal7Yards(effect.areaLengthPx ?? 0);
    return ` ${others} in a ${length}-yard-long, ${kal7Yards(effect.areaWidthPx ?? 0)}-yard-wide frontal strip take ${share}.`;
  }
  return ` ${others} within ${kal7Yards(effect.areaRadiusPx ?? 0)} yards of ${centreText(effect)} take ${share}.`;
}

function centreText(effect: Kal7SkillEffect): string {
  if (effect.areaOrigin === 'actor') return 'you';
  if (effect.areaOrigin !== 'forward') return 'the target';
  return `a point ${kal7Yards(effect.areaForwardOffsetPx ?? 0)} yards in front of you`;
}

export function kal7EffectsText(skill: Kal7SkillDef, skillLevel = 1): string {
  return kal7SkillEffects(skill)
    .map((effect) => kal7EffectText(skill, effect, skillLevel))
    .join('');
}

export function kal7PercentText(fraction: number): string {
  return `${Math.round(fraction * 1000) / 10}%`;
}

export function kal7EffectText(skill: Kal7SkillDef, effect: Kal7SkillEffect, skillLevel = 1): string {
  return effectTexts[effect.effect]({
    effect,
    skillLevel,
    seconds: kal7EffectDurationMs(skill, effect, skillLevel) / 1000,
    percent: kal7PercentText(effect.magnitude ?? 0),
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
  readonly percent: string;
  readonly inArea: boolean;
}

const nothing = (): string => '';

const effectTexts: Record<Kal7EffectKind, (wording: Wording) => string> = {
  'area-impact': nothing,
  silence: nothing,
  stun: ({ seconds }) => ` Stuns the target for ${seconds} sec.`,
  knockdown: ({ effect, seconds, inArea }) =>
    (effect.chargeToTarget ? ' Charges to the target.' : '') +
    (effect.pullToActor ? ' Pulls nearby enemies toward you.' : '') +
    ` Knocks ${inArea ? 'each enemy hit' : 'the target'} down for ${seconds} sec.`,
  dazed: ({ effect, seconds }) =>
    (effect.pushFromActorYards ? ` Pushes each enemy hit ${effect.pushFromActorYards} yards away.` : '') +
    ` Dazes the target for ${seconds} sec.`,
  root: ({ seconds }) => ` Roots the target for ${seconds} sec.`,
  freeze: ({ seconds }) => ` Freezes the target for ${seconds} sec.`,
  slow: ({ percent, seconds }) => ` Slows the target by ${percent} for ${seconds} sec.`,
  blind: ({ percent, seconds }) => ` Reduces the target's damage by ${percent} for ${seconds} sec.`,
  'defense-break': ({ effect, percent, seconds }) =>
    (effect.areaRadiusPx !== undefined && effect.maxSecondaryTargets !== undefined
      ? ` Each enemy hit has its Physical and Magic Defense reduced by ${percent} for ${seconds} sec.`
      : ` Reduces the target's Physical and Magic Defense by ${percent} for ${seconds} sec.`) +
    ' Defense Breaks stack multiplicatively, but Defense cannot fall below 20% of its original value.',
  burn: ({ seconds, inArea }) =>
    ` Burns ${inArea ? 'each enemy hit' : 'the target'} for {burnPerTick} base damage every 1 sec` +
    ` (${Math.floor(seconds)} ticks, {burnTotal} total before mitigation).` +
    ' Damage is based on your Spell Power when the Burn is applied.',
  'magic-shield': ({ effect, seconds, skillLevel }) => {
    const magnitude = kal7ShieldMagnitude(effect, skillLevel);
    return `Reduces damage taken by ${kal7PercentText(magnitude)} for ${seconds} sec.`;
  },
  'heal-pulse': ({ effect, skillLevel }) => {
    const share = kal7ScaleByLevel(effect.healMaxHpBasisPoints ?? 0, skillLevel) / 100;
    const reached = Math.max(1, effect.maxPartyTargets ?? 1);
    if (reached === 1) return `Restores ${share}% of maximum health.`;
    const yards = kal7Yards(effect.partyRadiusPx ?? 0);
    return `Restores ${share}% of maximum health to you and up to ${reached - 1} party members within ${yards} yards.`;
  },
  pull: () => ' Pulls each enemy hit toward you.',
  'damage-boost': ({ effect, percent, seconds }) =>
    ` Increases ${effect.subject === 'party' ? 'party damage' : 'your damage'} by ${percent} for ${seconds} sec.`,
  'defense-boost': ({ effect, percent, seconds }) => {
    const whose = effect.subject === 'party' ? "the party's" : 'your';
    return ` Increases ${whose} Physical and Magic Defense by ${percent} for ${seconds} sec.`;
  },
  'dodge-boost': ({ effect, seconds }) => {
    const { magnitude = 0, minimumRank, rank10Magnitude } = effect;
    if (minimumRank === undefined || rank10Magnitude === undefined) {
      return ` Increases your Dodge by ${magnitude} for ${seconds} sec.`;
    }
    return ` At rank ${minimumRank}, increases your Dodge by ${magnitude}; at rank 10, by ${rank10Magnitude} for ${seconds} sec.`;
  },
  'self-heal': ({ effect }) => {
    const share = (effect.healMaxHpBasisPoints ?? 0) / 100;
    if (effect.minimumRank === undefined && effect.rank10HealMaxHpBasisPoints === undefined) {
      return ` Restores ${share}% of your maximum health.`;
    }
    const later = (effect.rank10HealMaxHpBasisPoints ?? 0) / 100;
    return ` At rank 8, restores ${share}% of your maximum health; at rank 10, restores ${later}%.`;
  },
};

/** Never more than all of the damage, however well the skill is known. */
export function kal7ShieldMagnitude(effect: Kal7SkillEffect, skillLevel: number): number {
  return Math.min(1, kal7ScaleByLevel(Math.round((effect.magnitude ?? 0) * 10000), skillLevel) / 10000);
}
