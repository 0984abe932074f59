// How a skill's row is written. What it doesn't say for itself follows from its slot: the later one learns a skill,
// the longer it rests and the harder it strikes.
import {
  buildKal7SkillDamage,
  joinDamage,
  type Kal7EffectKind,
  type Kal7HardControl,
  type Kal7SkillDamage,
  type Kal7SkillDef,
  type Kal7SkillEffect,
} from './skill';

const COOLDOWN_BY_SLOT = [10, 12, 14, 18, 20, 20, 24, 28, 32, 38, 45, 55]; // seconds
const COEFFICIENT_PER_SECOND = 1200; // of cooldown, over all impacts
const LEVEL_UP_SHARE = 0.02;
/** Those who strike from afar, or with a spear's weight, need less of it to win as narrowly as the others. */
const STRENGTH_BY_CLASS = [0.9, 1, 1, 0.7, 0.8];
const COST_PER_SECOND = 110;
const ANIMATION_MS = 1200;
const UNLOCK_LEVELS = [0, 0, 0, 0, 5, 8, 16, 24, 32, 40, 48, 56]; // 0: there from the start

export type Power = 'attack' | 'spell' | 'both';

export interface RowText extends Partial<Omit<Kal7SkillDef, 'skillId' | 'displayName' | 'roles'>> {
  readonly skillId: number;
  readonly displayName: string;
  readonly roles: Kal7SkillDef['roles'];
  /** In how many impacts it strikes, and with which power; absent: it deals no damage. */
  readonly blows?: readonly [count: number, power: Power, attribute?: number];
  /** Strikes so many times as hard as its slot would have it. */
  readonly force?: number;
}

export function skillRow(slot: number, { blows, force = 1, ...row }: RowText): Kal7SkillDef {
  const classId = Math.floor(row.skillId / 1000);
  const cooldown = COOLDOWN_BY_SLOT[slot - 1];
  return {
    classId,
    slot,
    unlock: unlockOf(slot),
    cooldownMs: cooldown * 1000,
    skillCostType: 2,
    skillCost: cooldown * COST_PER_SECOND,
    attackAnimationMs: ANIMATION_MS,
    hitCount: blows?.[0] ?? 0,
    requiresTarget: blows !== undefined,
    browserRangePx: 0,
    attackIds: [row.skillId * 100 + 1],
    damage: blows ? damageBySlot(row.skillId, force * cooldown, blows) : null,
    minTargets: row.roles.includes('aoe') ? 3 : null,
    effect: null,
    provenance: 'native-catalog',
    sourceRuntimeStatus: 'official-client-catalog',
    ...row,
  };
}

export function unlockOf(slot: number): Kal7SkillDef['unlock'] {
  const level = UNLOCK_LEVELS[slot - 1];
  return level > 0 ? { kind: 'level', level } : { kind: 'initial-deck' };
}

function damageBySlot(
  skillId: number,
  cooldown: number,
  [count, power, attribute = 0]: NonNullable<RowText['blows']>,
): Kal7SkillDamage {
  const attackId = skillId * 100 + 1;
  const strength = STRENGTH_BY_CLASS[Math.floor(skillId / 1000) - 1];
  const total = cooldown * COEFFICIENT_PER_SECOND * strength;
  const each = Math.floor(total / count / (power === 'both' ? 2 : 1));
  const tuple = [attackId, each, Math.round(each * LEVEL_UP_SHARE), count] as const;
  if (power !== 'both') return buildKal7SkillDamage([tuple], power === 'attack' ? 1 : 2, attribute);
  return joinDamage([1, 2].flatMap((type) => buildKal7SkillDamage([tuple], type, attribute).components));
}

/** Others near the target are hit too. */
export const NEARBY = { areaRadiusPx: 96, maxSecondaryTargets: 3, secondaryDamageBasisPoints: 6500 } as const;
export const AROUND_CASTER = { ...NEARBY, areaOrigin: 'actor' } as const;
export const areaImpact: Kal7SkillEffect = { effect: 'area-impact', ...NEARBY };

export function hardControl(effect: Kal7HardControl): Kal7SkillEffect {
  return { effect, durationMs: 1500, pveChanceBasisPoints: 10000, pvpChanceBasisPoints: 1000 };
}

export function weaken(effect: Extract<Kal7EffectKind, 'slow' | 'blind' | 'defense-break'>): Kal7SkillEffect {
  return { effect, durationMs: 6000, magnitude: 0.25 };
}

export function boost(
  effect: Extract<Kal7EffectKind, 'damage-boost' | 'defense-boost'>,
  subject: 'actor' | 'party' = 'actor',
): Kal7SkillEffect {
  return { effect, subject, durationMs: 15000, magnitude: 0.25 };
}

export const root: Kal7SkillEffect = { effect: 'root', durationMs: 3000 };
