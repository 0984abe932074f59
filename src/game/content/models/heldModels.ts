// What an item looks like in the hand: its model, and how dear that looks.
import { qualityOf } from '../items/item';
import { itemDefs } from '../items/itemDefs';
import { weaponKindOf } from '../items/weaponSkins';
import { own } from '../shared/records';
import { type ArmorRank, rankByQuality } from './bodyParts';
import { itemWeaponModels } from './weaponModels';

export interface HeldModel {
  model: string;
  rank: ArmorRank;
}

const modelByKind: Record<string, string> = {
  sword: 'sword_b',
  dagger: 'dagger_b',
  staff: 'staff_a',
  axe: 'axe_a',
  mace: 'hammer_a',
  wand: 'wand_a',
  polearm: 'spear_a',
};

function modelOf(itemId: string): string | null {
  const item = own(itemDefs, itemId);
  const named = own(itemWeaponModels, itemId) ?? own(itemWeaponModels, item?.heroicOf ?? '');
  if (named || !item) return named ?? null;
  if (item.shield) return 'shield_round';
  if (item.weapon) return modelByKind[weaponKindOf(itemId) ?? ''] ?? modelByKind.sword;
  if (item.slot !== 'offhand' || item.occupiesHand === false) return null;
  if (/lantern|candle|lamp/.test(itemId)) return 'offhand_lantern';
  return itemId.endsWith('_orb') ? 'offhand_orb' : 'spellbook_open';
}

export function rankOfItem(itemId: string | null): ArmorRank {
  const item = itemId && own(itemDefs, itemId);
  return item ? rankByQuality[qualityOf(item)] : 'common';
}

/** Null for what isn't seen in a hand, such as a quiver. */
export function heldModelOf(itemId: string | null): HeldModel | null {
  const model = itemId && modelOf(itemId);
  return model ? { model, rank: rankOfItem(itemId) } : null;
}
