import { addEnglish } from '../../translate';

/** What several parts of KAL7's HUD say, from its first step on. */
export const kal7SharedTexts = {
  'hudChrome.kal7.awaitingState': 'Waiting for authoritative character data...',
  'hudChrome.kal7.mountCodex.title': 'Mount Sanctuary',
  'hudChrome.kal7.spiritCodex.title': 'Spirit Sanctuary',
  'hudChrome.kal7.codex.title': 'Codex',
  'hudChrome.kal7.training.title': 'Training',
} as const;
addEnglish(kal7SharedTexts);
