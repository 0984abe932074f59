import { addEnglish } from '../../translate';

export const kal7TrainingTexts = {
  'hudChrome.kal7.training.tabsAria': 'Training systems',
  'hudChrome.kal7.constitution.title': 'Constitution',
  'hudChrome.kal7.constitution.description':
    'Strengthen seven independent attributes. Every branch must reach level 5 before the next promotion tier.',
  'hudChrome.kal7.constitution.branch1': 'Stone Skin',
  'hudChrome.kal7.constitution.branch2': 'Quiet Mind',
  'hudChrome.kal7.constitution.branch3': 'Deep Breath',
  'hudChrome.kal7.constitution.branch4': 'Clear Spring',
  'hudChrome.kal7.constitution.branch5': 'Bending Reed',
  'hudChrome.kal7.constitution.branch6': 'Steady Eye',
  'hudChrome.kal7.constitution.branch7': 'Iron Fist',
  'hudChrome.kal7.innerForce.title': 'Inner Force',
  'hudChrome.kal7.innerForce.description':
    'Cultivate the four channels of the current manual. Every channel must reach level 5 before promotion.',
  'hudChrome.kal7.innerForce.manual': 'Manual of the Four Rivers',
  'hudChrome.kal7.innerForce.branch1': 'River of the Sun',
  'hudChrome.kal7.innerForce.branch2': 'River of the Hunt',
  'hudChrome.kal7.innerForce.branch3': 'River of the Earth',
  'hudChrome.kal7.innerForce.branch4': 'River of the Moon',
  'hudChrome.kal7.solitude.title': 'Solitude Training',
  'hudChrome.kal7.solitude.description':
    'Open the Conception Vessel with Darksteel and ranked materials. A normal failure keeps the level, while a critical failure removes one level.',
  'hudChrome.kal7.solitude.manual': 'Scroll of the Silent Summit',

  'hudChrome.kal7.growth.energy': 'Energy',
  'hudChrome.kal7.growth.darksteel': 'Darksteel',
  'hudChrome.kal7.growth.tier': 'Tier {tier}',
  'hudChrome.kal7.growth.level': 'Level {level}/{maximum}',
  'hudChrome.kal7.growth.successChance': 'Success: {chance}',
  'hudChrome.kal7.growth.criticalFailChance': 'Critical failure: {chance}',
  'hudChrome.kal7.growth.requirements': 'Required Materials',
  'hudChrome.kal7.growth.materialProgress': '{owned}/{required}',
  'hudChrome.kal7.growth.sourceHerbalism': 'Herbalism areas',
  'hudChrome.kal7.growth.sourceHunting': 'Monster hunting',
  'hudChrome.kal7.growth.sourceCrafting': 'Crafting',
  'hudChrome.kal7.growth.unlockLevel': 'Unlocks at level {level}',
  'hudChrome.kal7.growth.promotionRequired': 'Promotion Required',
  'hudChrome.kal7.growth.enhance': 'Enhance',
  'hudChrome.kal7.growth.darksteelCost': '{cost} Darksteel',
  'hudChrome.kal7.growth.energyCost': '{cost} Energy',
} as const;
addEnglish(kal7TrainingTexts);
