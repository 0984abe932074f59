// The commands of the second game profile. They share one `cmd`, and are told apart by `m`. Their rules come with that
// profile; in every other world they refuse with a sentence.
import { either, flag, key, nullable, number, oneOf, optional } from '../world/checks';
import { profileCommand } from '../world/command';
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
/** A second press finds it settled already. */
const answering = (m: string) => ({ ...sub(m), quiet: true as const });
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
  setKal7AutoBattle: profileCommand([['on', flag]], sub('auto')),
  cancelKal7AutoRetaliation: profileCommand([], sub('cancelRetaliation')),
  setKal7AutoPotionThreshold: profileCommand(
    [
      ['kind', oneOf(['health', 'mana'])],
      ['percent', number],
    ],
    sub('autoPotion'),
  ),
  setKal7AutoSkillEnabled: profileCommand([SKILL, ['enabled', flag]], sub('autoSkill')),
  setKal7AutoQuest: profileCommand(
    [
      ['on', flag],
      ['questId', optional(key)],
    ],
    sub('quest'),
  ),
  kal7AcknowledgeTutorial: profileCommand([['questId', key]], { ...sub('ackTutorial'), quiet: true }),
  kal7SkipNarrativeDialogue: profileCommand([['dialogueId', key]], answering('skipDialogue')),

  kal7CastSkill: profileCommand([['skill', number], TARGET], striking('cast')),
  kal7BasicAttack: profileCommand([TARGET], striking('basic')),
  kal7UpgradeSkill: profileCommand([SKILL, LEVEL], answering('upgradeSkill')),
  kal7TrainConstitution: profileCommand([BRANCH, LEVEL], answering('trainConstitution')),
  kal7TrainInnerForce: profileCommand([BRANCH, LEVEL], answering('trainInnerForce')),
  kal7TrainSolitude: profileCommand([BRANCH, LEVEL], answering('trainSolitude')),
  kal7ClaimAchievement: profileCommand([['achievementId', id]], { ...sub('claimAchievement'), awaited: true }),

  kal7EquipStarterWeapon: profileCommand([], saying('equip', 'Starter weapon equipped.')),
  kal7UnequipWeapon: profileCommand([], saying('unequip', 'Weapon unequipped.')),
  kal7EquipItem: profileCommand([ITEM], saying('equipItem', 'Equipment requested.')),
  kal7BuyVillageEquipment: profileCommand(
    [['npcId', number], ITEM],
    saying('buyVillageEquipment', 'Purchase requested.'),
  ),
  kal7UnequipSlot: profileCommand([['equipSlot', number]], saying('unequipSlot', 'Unequip requested.')),
  kal7EnhanceItem: profileCommand([ITEM], sub('enhanceItem')),
  kal7RollItemLayer: profileCommand([ITEM, LAYER], sub('rollLayer')),
  kal7ResolveItemLayer: profileCommand([ITEM, LAYER, ['rollId', id], ['accept', flag]], answering('resolveLayer')),
  kal7CraftMaterial: profileCommand([['recipeId', id]], sub('craftMaterial')),
  kal7CampaignProfession: profileCommand([], sub('campaignProfession')),

  kal7RegisterCodex: profileCommand(
    [COLLECTION, ['requirementId', id], ['count', number], ['expectedRegistered', number]],
    sub('registerCodex'),
  ),
  kal7RegisterAllCodex: profileCommand([COLLECTION], sub('registerAllCodex')),
  kal7RedeemTicket: profileCommand(
    [
      ['ticketId', id],
      ['count', optional(number)],
    ],
    {
      ...sub('redeemTicket'),
      trim: (ticketId, count) => [ticketId, count === 1 ? undefined : count],
    },
  ),
  kal7ConfirmMount: profileCommand([PENDING], answering('confirmMount')),
  kal7ConfirmAllMounts: profileCommand([], answering('confirmAllMounts')),
  kal7EquipMount: profileCommand([['mountId', nullable(key)]], sub('equipMount')),
  kal7CombineMounts: profileCommand(FUSION, fusing('combineMounts')),
  kal7ConfirmSpirit: profileCommand([PENDING], answering('confirmSpirit')),
  kal7ConfirmAllSpirits: profileCommand([], answering('confirmAllSpirits')),
  kal7EquipSpirit: profileCommand([['spiritId', nullable(key)]], sub('equipSpirit')),
  kal7CombineSpirits: profileCommand(FUSION, fusing('combineSpirits')),
};
