import { addEnglish } from '../../translate';

export const kal7CharacterTexts = {
  'hudChrome.charSheet.offense': 'Offense',
  'hudChrome.kal7.characterTitle': 'Character',
  'hudChrome.kal7.combatPowerLine': 'Combat Power {value}',
  'hudChrome.kal7.fameLine': 'Fame: {value}',
  'hudChrome.kal7.pkStatusMarked': 'Status: PK - all stats reduced by 50%',
  'hudChrome.kal7.pkStatusSafe': 'Status: peaceful',
  'hudChrome.kal7.equippedMountLine': 'Mount: {mount} (Grade {grade})',
  'hudChrome.kal7.noEquippedMount': 'Mount: none equipped',
  'hudChrome.kal7.equippedSpiritLine': 'Spirit: {spirit} (Grade {grade})',
  'hudChrome.kal7.noEquippedSpirit': 'Spirit: none equipped',
  'hudChrome.kal7.unequipHint': 'Click the X or right-click to unequip.',
  'hudChrome.kal7.unequipHint.touch': 'Tap to take it off.',
  'hudChrome.kal7.unequipHint.pad': '{confirmButton} takes it off.',
  'hudChrome.kal7.unequipAria': 'Unequip {item}',
} as const;
addEnglish(kal7CharacterTexts);
