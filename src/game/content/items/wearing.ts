import { classDefs } from '../classes/classDefs';
import { EQUIP_SLOTS, type EquipSlot, type PlayerClass } from '../shared/constants';
import { type ArmorType, type ItemDef, isTwoHander, isWearable } from './item';
import { itemDefs } from './itemDefs';
import { gearScore, meetsRequiredLevel } from './levels';
import { weaponKindOf } from './weaponSkins';

export type Equipment = Readonly<Partial<Record<EquipSlot, string>>>;
/** Who is dressing, as far as the rules of wearing care. */
export interface Wearer {
  cls: PlayerClass;
  spec: string | null;
  level: number;
  equipment: Equipment;
}
export type EquipRefusal = 'slot' | 'class' | 'level' | 'unique';

const ARMOR_TIERS: Record<ArmorType, number> = { cloth: 1, leather: 2, mail: 3 };

export function wornItem(equipment: Equipment, slot: EquipSlot): ItemDef | undefined {
  return itemDefs[equipment[slot] ?? ''];
}

function weaponFamily(item: ItemDef): 'blade' | 'staff' | 'dagger' {
  if (item.weapon?.dagger) return 'dagger';
  const kind = weaponKindOf(item.id);
  return kind === 'staff' || kind === 'wand' ? 'staff' : 'blade';
}

export function canClassUseItem(cls: PlayerClass, item: ItemDef): boolean {
  const listed = item.requiredClass?.includes(cls) ?? true;
  if (item.shield || item.kind === 'held_offhand') return listed;
  if (item.armorType) return ARMOR_TIERS[item.armorType] <= ARMOR_TIERS[classDefs[cls].armor];
  if (cls === 'rogue' && isTwoHander(item)) return false;
  if (item.kind === 'weapon' && !item.requiredClass) return classDefs[cls].weapons.includes(weaponFamily(item));
  return listed;
}

export function canDualWield(cls: PlayerClass, spec: string | null): boolean {
  const { dualWield } = classDefs[cls];
  return dualWield === true || (spec !== null && dualWield === spec);
}

export function canPairTwoHanders(cls: PlayerClass, spec: string | null): boolean {
  return spec !== null && classDefs[cls].twinTwoHanders === spec;
}

/** Staves and wands are held in one hand, but never in the off hand. */
export function weaponHandKind(item: ItemDef): 'mainhand' | 'twohand' | 'onehand' {
  if (isTwoHander(item)) return 'twohand';
  return weaponFamily(item) === 'staff' ? 'mainhand' : 'onehand';
}

/** By shape alone, whoever wears it. */
export function itemFitsSlot(item: ItemDef, slot: EquipSlot): boolean {
  if (item.slot === 'ring') return slot === 'ring1' || slot === 'ring2';
  return item.slot === slot || (item.kind === 'weapon' && slot === 'offhand');
}

export function canEquipInSlot(cls: PlayerClass, item: ItemDef, slot: EquipSlot, spec: string | null): boolean {
  if (!isWearable(item) || !itemFitsSlot(item, slot) || !canClassUseItem(cls, item)) return false;
  if (item.kind !== 'weapon' || slot === 'mainhand') return true;
  const hand = weaponHandKind(item);
  return hand === 'twohand' ? canPairTwoHanders(cls, spec) : hand === 'onehand' && canDualWield(cls, spec);
}

export function defaultArmorSlot(item: ItemDef, equipment: Equipment): EquipSlot | null {
  if (item.slot === 'ring') return equipment.ring1 && !equipment.ring2 ? 'ring2' : 'ring1';
  return item.slot ?? null;
}

export function defaultEquipSlot({ cls, spec, equipment }: Wearer, item: ItemDef): EquipSlot | null {
  if (item.kind !== 'weapon') return defaultArmorSlot(item, equipment);
  if (!equipment.mainhand || !canEquipInSlot(cls, item, 'offhand', spec)) return 'mainhand';
  const holdsTwoHander = isTwoHander(wornItem(equipment, 'mainhand'));
  if (isTwoHander(item)) return holdsTwoHander && !equipment.offhand ? 'offhand' : 'mainhand';
  return holdsTwoHander && !canPairTwoHanders(cls, spec) ? 'mainhand' : 'offhand';
}

/** The other hand, when a two-hander leaves no room for what it holds. */
export function handSlotToClear(
  item: ItemDef,
  slot: EquipSlot,
  equipment: Equipment,
  cls: PlayerClass,
  spec: string | null,
): 'mainhand' | 'offhand' | null {
  if (slot !== 'mainhand' && slot !== 'offhand') return null;
  const main = slot === 'mainhand' ? item : wornItem(equipment, 'mainhand');
  const off = slot === 'offhand' ? item : wornItem(equipment, 'offhand');
  if (!isTwoHander(main) || !off || off.occupiesHand === false) return null;
  if (off.kind === 'weapon' && canPairTwoHanders(cls, spec)) return null;
  return slot === 'mainhand' ? 'offhand' : 'mainhand';
}

/** A legendary is worn once; its heroic copy counts as the same item. */
export function isUniqueEquip(item: ItemDef): boolean {
  return item.quality === 'legendary';
}

export function findUniqueEquipConflict(
  item: ItemDef,
  equipment: Equipment,
  ignored: readonly (EquipSlot | null)[] = [],
): boolean {
  if (!isUniqueEquip(item)) return false;
  return EQUIP_SLOTS.some((slot) => {
    const worn = wornItem(equipment, slot);
    return !!worn && !ignored.includes(slot) && (worn.heroicOf ?? worn.id) === (item.heroicOf ?? item.id);
  });
}

/** The tests of equipping in their order. The world and the windows both ask here, so they never disagree. */
export function equipRefusal(wearer: Wearer, item: ItemDef, slot: EquipSlot): EquipRefusal | null {
  const { cls, spec, level, equipment } = wearer;
  if (!itemFitsSlot(item, slot)) return 'slot';
  if (!canClassUseItem(cls, item)) return 'class';
  if (!meetsRequiredLevel(level, item)) return 'level';
  if (!canEquipInSlot(cls, item, slot, spec)) return 'class';
  const cleared = handSlotToClear(item, slot, equipment, cls, spec);
  return findUniqueEquipConflict(item, equipment, [slot, cleared]) ? 'unique' : null;
}

/** Where he could put it on as he is. */
function slotToWear(wearer: Wearer, item: ItemDef | undefined): EquipSlot | null {
  if (!isWearable(item)) return null;
  const slot = defaultEquipSlot(wearer, item);
  return slot && equipRefusal(wearer, item, slot) === null ? slot : null;
}

export const canWear = (wearer: Wearer, item: ItemDef | undefined): boolean => slotToWear(wearer, item) !== null;

function swingDamage(item: ItemDef | undefined): number {
  return item?.weapon ? item.weapon.min + item.weapon.max : 0;
}

/** Better than what he wears, whatever his taste. */
export function isClearUpgrade(wearer: Wearer, item: ItemDef | undefined): boolean {
  const { cls, spec, equipment } = wearer;
  const slot = item && slotToWear(wearer, item);
  // What he has one of stays on, also against its heroic copy, until he changes it himself.
  if (!slot || findUniqueEquipConflict(item, equipment)) return false;
  // Picking up a lantern must not put the greatsword away.
  const otherHand = handSlotToClear(item, slot, equipment, cls, spec);
  if (otherHand === 'mainhand') return false;

  const worn = wornItem(equipment, slot);
  // Nor may a plain maul put away a fine sword and the shield beside it, for the sake of its heavier blows.
  const worth = (piece: ItemDef | undefined) => (piece ? gearScore(piece) : 0);
  if (worth(item) < worth(worn) + (otherHand ? worth(wornItem(equipment, otherHand)) : 0)) return false;
  if (item.weapon) return swingDamage(item) > swingDamage(wornItem(equipment, 'mainhand'));
  return !worn || (item.stats?.armor ?? 0) > (worn.stats?.armor ?? 0);
}
