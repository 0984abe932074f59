// A character's skills as the abilities that bars and spellbook show, and how he learns them.
import type { AbilityDef, KnownAbility } from '../../../content/abilities/ability';
import { kal7ClassById, kal7ClassRangeYards } from '../../../content/kal7/classes';
import { scaleKal7Reward } from '../../../content/kal7/growth/training';
import { KAL7_MAX_SKILL_LEVEL } from '../../../content/kal7/levelScale';
import { kal7LevelProgress } from '../../../content/kal7/levelTable';
import { kal7SkillLearnLevel } from '../../../content/kal7/skills/skill';
import {
  KAL7_ULTIMATE_COOLDOWN,
  kal7SkillAbility,
  kal7UltimateAbility,
} from '../../../content/kal7/skills/skillAbilities';
import { kal7ClassSkills } from '../../../content/kal7/skills/skills';
import { clamp } from '../../../content/shared/numbers';
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';
import { kal7SkillCost } from '../combat/attacks';
import { kal7StatusValues } from '../combat/sides';
import { markKal7StateChanged } from '../playerFields';
import { reapplyKal7Stats } from '../stats/applyStats';

function known(def: AbilityDef, rank: number, cooldownId: string): KnownAbility {
  return {
    def,
    rank,
    cost: def.cost,
    castTime: 0,
    cooldown: def.cooldown,
    cooldownId,
    effects: def.effects,
    threatFlat: 0,
    threatMult: 1,
    bonusCharges: 0,
  };
}

export function kal7KnownAbilities(
  classId: number,
  level: number,
  ranks: Readonly<Record<number, number>> | undefined,
  unit: Entity,
): KnownAbility[] {
  const row = kal7ClassById(classId);
  if (!row) return [];
  const range = kal7ClassRangeYards(row);
  const skills = kal7ClassSkills(classId)
    .filter((skill) => kal7SkillLearnLevel(skill) <= level)
    .map((skill) => {
      const rank = clamp(Math.floor(ranks?.[skill.skillId] ?? 1), 1, KAL7_MAX_SKILL_LEVEL);
      return known(kal7SkillAbility(skill, range, kal7SkillCost(unit, skill), rank), rank, String(skill.skillId));
    });
  return level >= 1 ? [...skills, known(kal7UltimateAbility(classId), 1, KAL7_ULTIMATE_COOLDOWN)] : skills;
}

export function refreshKal7Skills(ctx: WorldContext, record: PlayerRecord): void {
  const unit = ctx.entities.get(record.entityId);
  if (!unit || record.kal7ClassId === undefined) return;
  record.known = kal7KnownAbilities(record.kal7ClassId, unit.level, record.kal7SkillLevels, unit);
}

export function grantKal7Xp(
  ctx: WorldContext,
  record: PlayerRecord,
  earned: number,
  kind: 'hunting' | 'reward' = 'reward',
): void {
  const unit = ctx.entities.get(record.entityId);
  if (!unit || !(earned > 0)) return;
  const pid = record.entityId;
  const amount = scaleKal7Reward(earned, kind === 'hunting' ? 'hunting-xp' : 'reward-xp', kal7StatusValues(unit));
  record.counters.xpGained += amount;
  record.lifetimeXp = Math.min(Number.MAX_SAFE_INTEGER, record.lifetimeXp + amount);
  const progress = kal7LevelProgress(unit.level, record.xp, amount);
  record.xp = progress.xp;
  if (progress.levelUps > 0) {
    const before = new Set(record.known.map(({ def }) => def.id));
    unit.level = progress.level;
    record.counters.levelUps += progress.levelUps;
    reapplyKal7Stats(ctx, record, 'full');
    refreshKal7Skills(ctx, record);
    markKal7StateChanged(record);
    ctx.emit({ type: 'levelup', level: unit.level, pid });
    for (const { def, rank } of record.known) {
      if (!before.has(def.id)) ctx.emit({ type: 'learnAbility', abilityId: def.id, rank, pid });
    }
  }
  ctx.emit({ type: 'xp', amount, pid });
}
