// The second game profile. All its commands share one `cmd`, and are told apart by `m`.
import { either, flag, key, nullable, number, oneOf, optional } from '../world/checks';
import { closed } from '../world/command';
import { closedMessages } from '../world/worldMessages';

/** This profile numbers some of its things, and names others. */
const id = either(number, key);

const ITEM = ['itemId', id] as const;
const SKILL = ['skillId', number] as const;
const BRANCH = ['branchId', id] as const;
const LEVEL = ['expectedCurrentLevel', number] as const;
const TARGET = ['target', optional(nullable(number))] as const;
const LAYER = ['layer', key] as const;
const COLLECTION = ['collectionId', id] as const;
const PENDING = ['pendingId', id] as const;
const FUSION = [
  ['grade', number],
  ['all', optional(flag)],
] as const;

const sub = (m: string) => ({ wire: { cmd: 'kal7', m } });
const striking = (m: string) => ({ ...sub(m), answers: { refused: { ok: false }, sent: { ok: true } } });
const saying = (m: string, sent: string) => ({
  ...sub(m),
  answers: { refused: closedMessages.profile as string, sent },
});
const fusing = (m: string) => ({
  ...sub(m),
  trim: (grade: number, all?: boolean): [number, boolean?] => [grade, all || undefined],
});

export const kal7Commands = {
  setKal7AutoBattle: closed('profile', [['on', flag]], sub('auto')),
  cancelKal7AutoRetaliation: closed('profile', [], sub('cancelRetaliation')),
  setKal7AutoPotionThreshold: closed(
    'profile',
    [
      ['kind', oneOf(['health', 'mana'])],
      ['percent', number],
    ],
    sub('autoPotion'),
  ),
  setKal7AutoSkillEnabled: closed('profile', [SKILL, ['enabled', flag]], sub('autoSkill')),
  setKal7AutoQuest: closed(
    'profile',
    [
      ['on', flag],
      ['questId', optional(key)],
    ],
    sub('quest'),
  ),
  kal7AcknowledgeTutorial: closed('profile', [['questId', key]], sub('ackTutorial')),
  kal7SkipNarrativeDialogue: closed('profile', [['dialogueId', key]], sub('skipDialogue')),

  kal7CastSkill: closed('profile', [['skill', number], TARGET], striking('cast')),
  kal7BasicAttack: closed('profile', [TARGET], striking('basic')),
  kal7UpgradeSkill: closed('profile', [SKILL, LEVEL], sub('upgradeSkill')),
  kal7TrainConstitution: closed('profile', [BRANCH, LEVEL], sub('trainConstitution')),
  kal7TrainInnerForce: closed('profile', [BRANCH, LEVEL], sub('trainInnerForce')),
  kal7TrainSolitude: closed('profile', [BRANCH, LEVEL], sub('trainSolitude')),
  kal7ClaimAchievement: closed('profile', [['achievementId', id]], { ...sub('claimAchievement'), awaited: true }),

  kal7EquipStarterWeapon: closed('profile', [], saying('equip', 'Starter weapon equipped.')),
  kal7UnequipWeapon: closed('profile', [], saying('unequip', 'Weapon unequipped.')),
  kal7EquipItem: closed('profile', [ITEM], saying('equipItem', 'Equipment requested.')),
  kal7BuyVillageEquipment: closed(
    'profile',
    [['npcId', number], ITEM],
    saying('buyVillageEquipment', 'Purchase requested.'),
  ),
  kal7UnequipSlot: closed('profile', [['equipSlot', number]], saying('unequipSlot', 'Unequip requested.')),
  kal7EnhanceItem: closed('profile', [ITEM], sub('enhanceItem')),
  kal7RollItemLayer: closed('profile', [ITEM, LAYER], sub('rollLayer')),
  kal7ResolveItemLayer: closed('profile', [ITEM, LAYER, ['rollId', id], ['accept', flag]], sub('resolveLayer')),
  kal7CraftMaterial: closed('profile', [['recipeId', id]], sub('craftMaterial')),
  kal7CampaignProfession: closed('profile', [], sub('campaignProfession')),

  kal7RegisterCodex: closed(
    'profile',
    [COLLECTION, ['requirementId', id], ['count', number], ['expectedRegistered', number]],
    sub('registerCodex'),
  ),
  kal7RegisterAllCodex: closed('profile', [COLLECTION], sub('registerAllCodex')),
  kal7RedeemTicket: closed(
    'profile',
    [
      ['ticketId', id],
      ['count', optional(number)],
    ],
    {
      ...sub('redeemTicket'),
      trim: (ticketId, count) => [ticketId, count === 1 ? undefined : count],
    },
  ),
  kal7ConfirmMount: closed('profile', [PENDING], sub('confirmMount')),
  kal7ConfirmAllMounts: closed('profile', [], sub('confirmAllMounts')),
  kal7EquipMount: closed('profile', [['mountId', nullable(key)]], sub('equipMount')),
  kal7CombineMounts: closed('profile', FUSION, fusing('combineMounts')),
  kal7ConfirmSpirit: closed('profile', [PENDING], sub('confirmSpirit')),
  kal7ConfirmAllSpirits: closed('profile', [], sub('confirmAllSpirits')),
  kal7EquipSpirit: closed('profile', [['spiritId', nullable(key)]], sub('equipSpirit')),
  kal7CombineSpirits: closed('profile', FUSION, fusing('combineSpirits')),
};
