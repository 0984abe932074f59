// Which skill a character chooses when he fights by himself.
import { type Kal7SkillDef, type Kal7SkillRole, kal7SkillEffects } from '../../../content/kal7/skills/skill';
import { kal7ClassSkills, kal7SkillById } from '../../../content/kal7/skills/skills';
import { isKal7SelfOnlySkill } from '../../../content/kal7/skills/skillTexts';
import { kal7Yards } from '../../../content/kal7/units';
import { distXZ } from '../../../content/shared/geometry';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { kal7NearbyHostiles, kal7PartyInRange } from '../combat/areas';
import {
  isKal7UltimateReady,
  kal7BasicRange,
  kal7SkillRange,
  kal7SkillRefusal,
  kal7UltimateRange,
} from '../combat/attacks';
import { isKal7HardControlled, isKal7Silenced } from '../combat/controls';
import { kal7EffectId } from '../combat/skillEffects';

const HEAL_BELOW = 45; // percent of health
const EXECUTE_BELOW = 30;
const AREA_TARGETS = 3;
const COUNTED_AT_MOST = 40;

export interface AcquireCircle {
  anchorX: number;
  anchorZ: number;
  acquireRadiusYards: number;
}

export interface Kal7AutoSkillChoice {
  skillId: number;
  /** It needs no target, and doesn't count as the blow of this moment. */
  selfUtility: boolean;
  actorCentered: boolean;
}

const isKal7SelfUtilitySkill = (skill: Kal7SkillDef): boolean => isKal7SelfOnlySkill(skill);
const isKal7ActorCenteredSkill = (skill: Kal7SkillDef): boolean =>
  !skill.requiresTarget && !isKal7SelfUtilitySkill(skill);
const healthPercent = (unit: Entity): number => (100 * unit.hp) / unit.maxHp;

export function kal7AreaHostileCount(
  ctx: WorldContext,
  unit: Entity,
  target: Entity,
  skill: Kal7SkillDef,
  { anchorX, anchorZ, acquireRadiusYards }: AcquireCircle,
): number {
  const radius = kal7Yards(skill.effect?.areaRadiusPx ?? 0);
  if (radius <= 0) return 0;
  const centre = skill.requiresTarget ? target.pos : unit.pos;
  const anchor = { x: anchorX, z: anchorZ };
  return kal7NearbyHostiles(ctx, unit, centre, radius, COUNTED_AT_MOST).filter(
    (foe) => distXZ(foe.pos, anchor) <= acquireRadiusYards,
  ).length;
}

/** What would change nothing on this target: a boost that still runs, a control that it is immune to. */
function kal7SkillSkipsTarget(unit: Entity, target: Entity, skill: Kal7SkillDef): boolean {
  const { effect } = skill;
  if (!effect) return false;
  const bearer = effect.subject === 'actor' || effect.subject === 'party' ? unit : target;
  const runs = bearer.kal7Effects?.active.some((held) => held.effectId === kal7EffectId(skill, effect));
  if (effect.effect === 'magic-shield') return unit.kal7Shield !== undefined;
  return runs === true && skill.damage === null;
}

function neediest(ctx: WorldContext, unit: Entity, skill: Kal7SkillDef): number {
  const { effect } = skill;
  if (effect?.effect !== 'heal-pulse') return healthPercent(unit);
  const reach = { radiusYards: kal7Yards(effect.partyRadiusPx ?? 0), maxTargets: effect.maxPartyTargets ?? 1 };
  return Math.min(...kal7PartyInRange(ctx, unit, reach).map(healthPercent));
}

export function pickKal7AutoSkill(
  ctx: WorldContext,
  unit: Entity,
  target: Entity,
  circle: AcquireCircle,
  disabled: readonly number[] = [],
): Kal7AutoSkillChoice | null {
  if (unit.gcdRemaining > 0 || unit.queuedCastAbility !== null || isKal7Silenced(unit)) return null;
  const bound = isKal7HardControlled(target);
  // On one who can't fight back the blows come first, on all others what weakens them.
  const candidates = kal7ClassSkills(unit.kal7?.classId ?? 1)
    .filter((skill) => !disabled.includes(skill.skillId))
    .sort((a, b) => (bound ? Number(a.damage === null) - Number(b.damage === null) : 0) || a.slot - b.slot)
    .filter((skill) => kal7SkillRefusal(unit, skill) === null && !kal7SkillSkipsTarget(unit, target, skill));
  const tests: [Kal7SkillRole, (skill: Kal7SkillDef) => boolean][] = [
    ['survival-utility', (skill) => neediest(ctx, unit, skill) <= HEAL_BELOW],
    [
      'aoe',
      (skill) =>
        kal7AreaHostileCount(ctx, unit, target, skill, circle) >= Math.max(AREA_TARGETS, skill.minTargets ?? 0),
    ],
    ['debuff', (skill) => kal7SkillEffects(skill).length > 0 && fits(ctx, unit, target, skill, circle)],
    ['execution', () => healthPercent(target) <= EXECUTE_BELOW],
    ['single-target', () => true],
  ];
  for (const [role, test] of tests) {
    const chosen = candidates.find((skill) => skill.roles.includes(role) && test(skill));
    if (chosen) return choiceOf(chosen);
  }
  const any = candidates.find((skill) => !isKal7SelfUtilitySkill(skill) && fits(ctx, unit, target, skill, circle));
  return any ? choiceOf(any) : null;
}

function fits(ctx: WorldContext, unit: Entity, target: Entity, skill: Kal7SkillDef, circle: AcquireCircle): boolean {
  return !isKal7ActorCenteredSkill(skill) || kal7AreaHostileCount(ctx, unit, target, skill, circle) >= 1;
}

function choiceOf(skill: Kal7SkillDef): Kal7AutoSkillChoice {
  return {
    skillId: skill.skillId,
    selfUtility: isKal7SelfUtilitySkill(skill),
    actorCentered: isKal7ActorCenteredSkill(skill),
  };
}

/** How near he must be for what he is about to do. */
export function kal7EngageRange(unit: Entity, choice: Kal7AutoSkillChoice | null, ultimate?: boolean): number {
  if (!isKal7Silenced(unit) && (ultimate ?? isKal7UltimateReady(unit))) return kal7UltimateRange(unit);
  const skill = choice && kal7SkillById(choice.skillId);
  if (!skill) return kal7BasicRange(unit);
  const area = kal7Yards(skill.effect?.areaRadiusPx ?? 0);
  if (choice.actorCentered && area > 0) return area;
  if (!choice.selfUtility && unit.gcdRemaining <= 0) return kal7SkillRange(unit, skill);
  return kal7BasicRange(unit);
}
