import { addEnglish } from '../../translate';

/** The cards that tell how a risk turned out. */
export const kal7ResultTexts = {
  'hudChrome.kal7.results.enhancementSuccess': 'Enhancement Successful',
  'hudChrome.kal7.results.enhancementProtected': 'Equipment Protected',
  'hudChrome.kal7.results.enhancementFailed': 'Enhancement Failed',
  'hudChrome.kal7.results.enhancementDestroyed': 'Equipment Destroyed',
  'hudChrome.kal7.results.enhancementDetail': 'Attempt +{target}. Current level +{level}. Chance {chance}%.',
  'hudChrome.kal7.results.spiritSummoned': 'Spirit Summoned',
  'hudChrome.kal7.results.mountSummoned': 'Mount Summoned',
  'hudChrome.kal7.results.collectionReveal': 'Grade {grade}: {name}',
  'hudChrome.kal7.results.collectionBatchReveal': '{count} summons · Best — Grade {grade}: {name} · {distribution}',
  'hudChrome.kal7.results.gradeDistributionEntry': 'Grade {grade} × {count}',
  'hudChrome.kal7.results.combinationSuccess': 'Combination Successful',
  'hudChrome.kal7.results.combinationFailed': 'Combination Failed',
  'hudChrome.kal7.results.combinationBatchReveal':
    '{count} combinations · {successes} succeeded · {failures} failed · Best — Grade {grade}: {name}',
  'hudChrome.kal7.results.missionComplete': 'Mission Complete',
  'hudChrome.kal7.results.missionFailed': 'Mission Failed',
  'hudChrome.kal7.results.battleVictory': 'Battle Victory',
  'hudChrome.kal7.results.missionDetail': 'Campaign {quest}',
  'hudChrome.kal7.results.verdictDetail': 'Result recorded',
  'hudChrome.kal7.results.solitudeSuccess': 'Training Successful',
  'hudChrome.kal7.results.solitudeFailed': 'Training Failed',
  'hudChrome.kal7.results.solitudeCriticalFailed': 'Critical Training Failure',
  'hudChrome.kal7.results.solitudeDetail': 'Branch {branch}. Level {previous} to {level}. Success chance {chance}.',
  'hudChrome.kal7.results.skip': 'Skip',
} as const;
addEnglish(kal7ResultTexts);
