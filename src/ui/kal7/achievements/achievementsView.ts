import {
  type Kal7AchievementDef,
  type Kal7AchievementStatus,
  kal7AchievementStatus,
  kal7Achievements,
} from '../../../game/content/kal7/growth/achievements';
import { clamp } from '../../../game/content/shared/numbers';
import { formatList } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import { formatFixed } from '../../tooltips/itemParts';
import '../../../game/language/en/kal7/achievements';

const LEVEL_GROUP = 201;

export interface Kal7AchievementRewards {
  readonly copper: number;
  readonly darksteel: number;
  readonly effectPoints: number;
  readonly knowledgeTomeCommon: number;
}

export interface Kal7AchievementEntry
  extends Pick<Kal7AchievementDef, 'achievementId' | 'groupGrade' | 'requiredLevel'> {
  readonly progress: { readonly current: number; readonly target: number };
  readonly rewards: Kal7AchievementRewards;
  readonly status: Kal7AchievementStatus;
}

export interface Kal7AchievementsView {
  readonly summary: Kal7AchievementRewards & { readonly claimed: number; readonly total: number };
  readonly entries: readonly Kal7AchievementEntry[];
}

const balance = (amount: number | undefined): number => Math.max(0, Math.floor(amount ?? 0));

export function kal7AchievementsModel(
  characterLevel: number,
  copper: number,
  state: Kal7ProfilePayload,
): Kal7AchievementsView {
  const level = Math.max(1, Math.floor(characterLevel));
  const clears = state.kal7AchievementClears;
  const total = kal7Achievements.length;
  return {
    summary: {
      claimed: clamp(clears?.[LEVEL_GROUP] ?? 0, 0, total),
      total,
      copper: balance(copper),
      darksteel: balance(state.kal7Currencies?.darksteel),
      effectPoints: balance(state.kal7SkillResources?.effectPoints),
      knowledgeTomeCommon: balance(state.kal7Materials?.knowledgeTomeCommon),
    },
    entries: kal7Achievements.map((row) => ({
      achievementId: row.achievementId,
      groupGrade: row.groupGrade,
      requiredLevel: row.requiredLevel,
      progress: { current: Math.min(level, row.requiredLevel), target: row.requiredLevel },
      rewards: { ...row.rewards, knowledgeTomeCommon: row.knowledgeTomes ?? 0 },
      status: kal7AchievementStatus(row, level, clears),
    })),
  };
}

const rewardKeys = {
  copper: 'rewardCopper',
  darksteel: 'rewardDarksteel',
  effectPoints: 'rewardEffectPoints',
  knowledgeTomeCommon: 'rewardSkillTomes',
} as const;

type RewardKind = keyof Kal7AchievementRewards;

/** One text of all that is paid. `shown` may dress up each part. */
export function kal7AchievementRewardText(
  rewards: Kal7AchievementRewards,
  shown = (text: string, _kind: RewardKind): string => text,
): string {
  const parts = (Object.keys(rewardKeys) as RewardKind[]).flatMap((kind) => {
    const amount = formatFixed(rewards[kind]);
    const text = translate(`hudChrome.kal7.achievements.${rewardKeys[kind]}`, { amount });
    return rewards[kind] > 0 ? shown(text, kind) : [];
  });
  return formatList(parts);
}
