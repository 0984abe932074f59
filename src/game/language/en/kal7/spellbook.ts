import { addEnglish } from '../../translate';

export const kal7SpellbookTexts = {
  'hudChrome.kal7.skillUpgrade.label': 'Raise to {level}',
  'hudChrome.kal7.skillUpgrade.aria': 'Raise {skill} to level {level}',
  'hudChrome.kal7.skillUpgrade.cost': '{tome}: {held} of {needed}',
} as const;
addEnglish(kal7SpellbookTexts);
