import { addEnglish } from '../../translate';

/** What the start screens say of KAL7's classes. */
export const kal7ClassChoiceTexts = {
  'classDetails.kal7.roles.frontline-control': 'Front line and control',
  'classDetails.kal7.roles.magic-artillery': 'Magic from afar',
  'classDetails.kal7.roles.support-controller': 'Support and control',
  'classDetails.kal7.roles.ranged-marksman': 'Marksman',
  'classDetails.kal7.roles.mobile-controller': 'Mobile control',
  'classDetails.kal7.identity.warrior': 'Walks into the middle of them, and decides there who stays standing.',
  'classDetails.kal7.identity.elementalist': 'Has the weather for an ally, and lets it speak first.',
  'classDetails.kal7.identity.taoist': 'Heals with a word and binds with the next. The moon keeps count.',
  'classDetails.kal7.identity.arbalist': 'Chose the distance long before the fight began.',
  'classDetails.kal7.identity.lancer': 'Is here, then there, and the spear was in between.',
  'classDetails.kal7.labels.role': 'Role',
  'classDetails.labels.weapons': 'Weapon',
  'classDetails.kal7.labels.damage': 'Damage',
  'classDetails.kal7.labels.combatRange': 'Range',
  'classDetails.kal7.labels.startingSkills': 'First skills',
  'classDetails.kal7.rangeYards': '{range} ({yards} yd)',
  'classDetails.kal7.aria': '{className}. Damage: {damage}. Range: {range}. Weapon: {weapon}. First skills: {skills}.',
} as const;
addEnglish(kal7ClassChoiceTexts);
