import { addEnglish } from '../../translate';

export const kal7CodexTexts = {
  'hudChrome.kal7.codex.lockedTitle': 'Codex Locked',
  'hudChrome.kal7.codex.lockedBody': 'Reach level {level} to unlock permanent collection bonuses.',
  'hudChrome.kal7.codex.lessonTitle': 'How the Codex Works',
  'hudChrome.kal7.codex.lessonBody':
    'Manual entries permanently consume the listed item. Automatic collections recognize class equipment, Mounts, and Spirits without consuming them.',
  'hudChrome.kal7.codex.summary': '{completed}/{total} collections complete',
  'hudChrome.kal7.codex.filterAll': 'All',
  'hudChrome.kal7.codex.filterManual': 'Registration',
  'hudChrome.kal7.codex.filterAutomatic': 'Collection',
  'hudChrome.kal7.codex.filterCompleted': 'Complete',
  'hudChrome.kal7.codex.manual': 'Manual registration',
  'hudChrome.kal7.codex.automatic': 'Automatic collection',
  'hudChrome.kal7.codex.completed': 'Complete',
  'hudChrome.kal7.codex.inProgress': 'In progress',
  'hudChrome.kal7.codex.requiresLevel': 'Requires level {level}',
  'hudChrome.kal7.codex.noResults': 'No collections match this filter.',
  'hudChrome.kal7.codex.requirementProgress': '{current}/{required} registered · {owned} owned',
  'hudChrome.kal7.codex.registerOne': 'Register 1',
  'hudChrome.kal7.codex.registerAll': 'Register All',
  'hudChrome.kal7.codex.confirmTitle': 'Register Codex Item?',
  'hudChrome.kal7.codex.confirmBody':
    'This permanently consumes {count} item(s). The collection bonus remains active after completion.',
  'hudChrome.kal7.codex.classEquipmentRequirement': '{className} equipment: {slot}',

  'hudChrome.kal7.codex.collection.fieldNotes.title': 'Field Notes',
  'hudChrome.kal7.codex.collection.fieldNotes.description':
    'Record fragments recovered from monsters across the world.',
  'hudChrome.kal7.codex.collection.artisanRecords.title': 'Artisan Records',
  'hudChrome.kal7.codex.collection.artisanRecords.description':
    'Register crafted knowledge to preserve the first workshop discoveries.',
  'hudChrome.kal7.codex.collection.rankTwoArmory.title': 'Class Armory II',
  'hudChrome.kal7.codex.collection.rankTwoArmory.description':
    'Discover every Rank 2 equipment slot made for your current class.',
  'hudChrome.kal7.codex.collection.rankThreeArmory.title': 'Class Armory III',
  'hudChrome.kal7.codex.collection.rankThreeArmory.description':
    'Discover every Rank 3 equipment slot made for your current class.',
  'hudChrome.kal7.codex.collection.commonMounts.title': 'Trail Companions',
  'hudChrome.kal7.codex.collection.commonMounts.description': 'Discover three Common Mount identities.',
  'hudChrome.kal7.codex.collection.commonSpirits.title': 'First Spirit Circle',
  'hudChrome.kal7.codex.collection.commonSpirits.description': 'Discover three Common Spirit identities.',
} as const;
addEnglish(kal7CodexTexts);
