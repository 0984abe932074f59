// Which armour set a piece of gear shows as, and the looks of townsfolk who have no body of their own.
import { classDefs } from '../classes/classDefs';
import { type ArmorType, qualityOf } from '../items/item';
import { itemDefs } from '../items/itemDefs';
import type { EquipSlot } from '../shared/constants';
import { fnv1aHash, SeededRandom } from '../shared/random';
import { own } from '../shared/records';
import { type ModularLook, randomAppearance, sanitizeAppearance } from './appearance';
import {
  type ArmorSetId,
  armorSetList,
  BODY_SLOTS,
  type BodySlot,
  GENDERS,
  outfitList,
  rankByQuality,
  type WornArmor,
} from './bodyParts';
import { classCutOf, firstDressOf } from './classDress';

const setByArmorType: Record<ArmorType, ArmorSetId> = { mail: 'knight', leather: 'rogue', cloth: 'mage' };

/** What is made of hide, fur or moss looks it, whoever wears it and whatever it counts as. */
const setByMaterial: Readonly<Record<string, ArmorSetId>> = {
  greyjaw_pelt_cloak: 'druid',
  greyjaw_hide_boots: 'barbarian',
  marshstrider_boots: 'barbarian',
  trollhide_leggings: 'barbarian',
  frostmane_mantle: 'barbarian',
  mossy_handwraps: 'druid',
  mosshide_vest: 'druid',
  mirebloom_treads: 'druid',
};

/** Each piece shows on its own part of the body, over plain clothes, so that whatever is put on is seen. */
export const SHOWN_GEAR: readonly (readonly [EquipSlot, readonly BodySlot[]])[] = [
  ['chest', ['chest', 'back']],
  ['shoulder', ['arms']],
  ['legs', ['legs']],
  ['gloves', ['hands']],
  ['feet', ['feet']],
  ['helmet', ['head']],
];

const isArmorSet = (value: unknown): value is ArmorSetId => armorSetList.includes(value as ArmorSetId);

/** A set's id gives the whole set; a map keeps its valid slots. Always a new record, so a caller may empty `head`. */
export function normalizeArmorSet(set: string | WornArmor | null | undefined): WornArmor {
  const worn: WornArmor = {};
  for (const slot of BODY_SLOTS) {
    const id = typeof set === 'string' ? set : set?.[slot];
    worn[slot] = isArmorSet(id) ? id : null;
  }
  return worn;
}

function armorSetOfItem(itemId: string, cls: string): ArmorSetId {
  const type = own(itemDefs, itemId)?.armorType;
  const [ownCut, ...ownTypes] = classCutOf(cls);
  const byMaterial = own(setByMaterial, itemId);
  if (byMaterial) return byMaterial;
  return !type || ownTypes.includes(type) ? ownCut : setByArmorType[type];
}

export function wornArmorOf(
  cls: string,
  equipped: Partial<Record<EquipSlot, string | null>> | undefined,
  helmHidden = false,
): WornArmor {
  const worn: WornArmor = {};
  for (const [gearSlot, bodySlots] of SHOWN_GEAR) {
    const itemId = equipped?.[gearSlot];
    if (!itemId) continue;
    if (itemId === own(classDefs, cls)?.startChest) {
      Object.assign(worn, firstDressOf(cls));
      continue;
    }
    const item = own(itemDefs, itemId);
    const rank = item && rankByQuality[qualityOf(item)];
    for (const slot of bodySlots) {
      worn[slot] = armorSetOfItem(itemId, cls);
      if (rank) worn.ranks = { ...worn.ranks, [slot]: rank };
    }
  }
  if (helmHidden) worn.head = null;
  return worn;
}

/** Those that there were when people moved in: with one more to draw from, all would change their clothes. */
const TOWNSFOLK_SETS: readonly ArmorSetId[] = ['knight', 'barbarian', 'druid', 'rogue', 'mage', 'priest', 'warlock'];

const NPC_HAIR = [
  [24, 0.5, 0.2],
  [30, 0.55, 0.42],
  [42, 0.5, 0.62],
  [14, 0.62, 0.36],
  [30, 0.06, 0.7],
] as const;

/** The same face for the same template, in natural colours, bareheaded. */
export function npcLook(templateId: string, overrides: WornArmor = {}): ModularLook {
  const random = new SeededRandom(fnv1aHash(templateId));
  const rolled = randomAppearance({ gender: random.pick(GENDERS), outfit: random.pick(outfitList) }, () =>
    random.next(),
  );
  const [hairHue, hairSat, hairLight] = random.pick(NPC_HAIR);
  const lashes = { lashHue: hairHue, lashSat: hairSat, lashLight: hairLight };
  return {
    app: sanitizeAppearance({ ...rolled, ...lashes, hairHue, hairSat, hairLight, ears: 'round' }),
    worn: { ...normalizeArmorSet(random.pick(TOWNSFOLK_SETS)), head: null, ...overrides },
  };
}
