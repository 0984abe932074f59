// What it takes to know a skill better.

import { clamp } from '../../shared/numbers';
import { KAL7_MAX_SKILL_LEVEL } from '../levelScale';
import type { Kal7MaterialKey } from '../materials';
import { kal7ClassSkills } from '../skills/skills';

/** The tome for each step up to a level; it asks for one more each time. */
const TOMES: readonly { last: number; key: Kal7MaterialKey }[] = [
  { last: 5, key: 'knowledgeTomeCommon' },
  { last: 9, key: 'knowledgeTomeRare' },
  { last: 12, key: 'knowledgeTomeEpic' },
  { last: KAL7_MAX_SKILL_LEVEL, key: 'knowledgeTomeLegendary' },
];

export interface Kal7TomeCost {
  readonly key: Kal7MaterialKey;
  readonly count: number;
}

export function kal7SkillUpgradeCost(currentLevel: number): Kal7TomeCost | undefined {
  const target = currentLevel + 1;
  const index = TOMES.findIndex(({ last }) => target <= last);
  if (index < 0) return undefined;
  const first = index === 0 ? 1 : TOMES[index - 1].last;
  return { key: TOMES[index].key, count: target - first };
}

export interface Kal7SkillUpgradePreview {
  readonly skillId: number;
  readonly currentLevel: number;
  readonly nextLevel?: number;
  readonly maxLevel: number;
  readonly status: 'maxed' | 'blocked' | 'ready';
  readonly canUpgrade: boolean;
  readonly missing: readonly 'knowledge-tome'[];
  readonly cost?: Kal7TomeCost;
  readonly held: number;
}

export function kal7SkillUpgradePreview(
  classId: number,
  skillId: number,
  level: number | undefined,
  materials: Partial<Record<Kal7MaterialKey, number>> | undefined,
): Kal7SkillUpgradePreview | undefined {
  if (!kal7ClassSkills(classId).some((row) => row.skillId === skillId)) return undefined;
  const currentLevel = clamp(Math.floor(level || 1), 1, KAL7_MAX_SKILL_LEVEL);
  const cost = kal7SkillUpgradeCost(currentLevel);
  const held = cost ? (materials?.[cost.key] ?? 0) : 0;
  const status = !cost ? 'maxed' : held < cost.count ? 'blocked' : 'ready';
  return {
    skillId,
    currentLevel,
    ...(cost && { nextLevel: currentLevel + 1, cost }),
    maxLevel: KAL7_MAX_SKILL_LEVEL,
    status,
    canUpgrade: status === 'ready',
    missing: status === 'blocked' ? ['knowledge-tome'] : [],
    held,
  };
}
