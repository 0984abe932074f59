import type { Kal7SkillResources } from '../playerState';

export interface Kal7AchievementDef {
  readonly achievementId: number;
  readonly groupId: number;
  /** Grades of a group are claimed in their order. */
  readonly groupGrade: number;
  readonly requiredLevel: number;
  readonly rewards: { readonly copper: number; readonly darksteel: number } & Pick<Kal7SkillResources, 'effectPoints'>;
  readonly knowledgeTomes?: number;
}

export const kal7Achievements: readonly Kal7AchievementDef[] = [
  {
    achievementId: 20101,
    groupId: 201,
    groupGrade: 1,
    requiredLevel: 10,
    rewards: { copper: 5000, darksteel: 200, effectPoints: 1 },
    knowledgeTomes: 2,
  },
  {
    achievementId: 20102,
    groupId: 201,
    groupGrade: 2,
    requiredLevel: 20,
    rewards: { copper: 20_000, darksteel: 1000, effectPoints: 2 },
    knowledgeTomes: 4,
  },
];

export function kal7AchievementDef(achievementId: number): Kal7AchievementDef | undefined {
  return kal7Achievements.find((row) => row.achievementId === achievementId);
}

export type Kal7AchievementStatus = 'claimed' | 'grade-order' | 'locked' | 'claimable';

export function kal7AchievementStatus(
  row: Kal7AchievementDef,
  level: number,
  clears: Readonly<Record<number, number>> | undefined,
): Kal7AchievementStatus {
  const claimed = clears?.[row.groupId] ?? 0;
  if (claimed >= row.groupGrade) return 'claimed';
  if (claimed < row.groupGrade - 1) return 'grade-order';
  return level < row.requiredLevel ? 'locked' : 'claimable';
}
