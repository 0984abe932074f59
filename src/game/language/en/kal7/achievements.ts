import { addEnglish } from '../../translate';

export const kal7AchievementTexts = {
  'hudChrome.kal7.achievements.title': 'Achievements',
  'hudChrome.kal7.achievements.close': 'Close achievements',
  'hudChrome.kal7.achievements.summary': '{claimed}/{total} rewards claimed',
  'hudChrome.kal7.achievements.balances':
    'Copper {copper} · Darksteel {darksteel} · EP {effectPoints} · Common Knowledge Tomes {skillTomes}',
  'hudChrome.kal7.achievements.levelTitle': 'Level {level}',
  'hudChrome.kal7.achievements.levelDescription': 'Reach level {level}.',
  'hudChrome.kal7.achievements.progressAria': 'Level progress: {current}/{target}',
  'hudChrome.kal7.achievements.progressText': '{current}/{target}',
  'hudChrome.kal7.achievements.rewardCopper': '{amount} copper',
  'hudChrome.kal7.achievements.rewardDarksteel': '{amount} Darksteel',
  'hudChrome.kal7.achievements.rewardEffectPoints': '{amount} Effect Points',
  'hudChrome.kal7.achievements.rewardSkillTomes': '{amount} Common Knowledge Tome',
  'hudChrome.kal7.achievements.rewards': 'Rewards: {rewards}',
  'hudChrome.kal7.achievements.claim': 'Claim',
  'hudChrome.kal7.achievements.claimed': 'Claimed',
  'hudChrome.kal7.achievements.locked': 'Reach level {level}',
  'hudChrome.kal7.achievements.previousGrade': 'Claim the previous grade first',
  'hudChrome.kal7.achievements.claimAria': 'Claim the level {level} achievement reward',
} as const;
addEnglish(kal7AchievementTexts);
