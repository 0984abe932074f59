import type { Kal7ControlKind } from '../../../content/kal7/skills/skill';
import { kal7SkillAbilityId } from '../../../content/kal7/skills/skillAbilities';
import type { Entity } from '../../world/entity';

const BOOSTS: readonly Kal7ControlKind[] = ['damage-boost', 'defense-boost', 'dodge-boost'];
const NONE_RUNNING: ReadonlyMap<string, number> = new Map();

/** The skills that strengthen a unit just now, which are no auras: by their ability, the seconds left. */
export function kal7RunningSkills({ kal7Effects, kal7Shield }: Entity): ReadonlyMap<string, number> {
  const boosts = kal7Effects?.active.filter(({ kind }) => BOOSTS.includes(kind)) ?? [];
  if (!kal7Shield && boosts.length === 0) return NONE_RUNNING;
  const running = new Map<string, number>();
  for (const { effectId, remaining } of boosts) {
    const [, skillId] = effectId.split('_');
    const ability = kal7SkillAbilityId(Number(skillId));
    running.set(ability, Math.max(remaining, running.get(ability) ?? 0));
  }
  if (kal7Shield) running.set(kal7SkillAbilityId(kal7Shield.skillId), kal7Shield.remaining);
  return running;
}
