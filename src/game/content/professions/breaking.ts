// What a piece of gear falls apart into.
import { riftEssenceItem } from '../instances/riftItems';
import { essenceWithin, type RiftGear } from '../instances/rifts/riftGear';
import { type ArmorType, type ItemDef, type ItemQuality, qualityOf, qualityRank } from '../items/item';
import { itemSourceLevel } from '../items/levels';
import { weaponKindOf } from '../items/weaponSkins';

/**
 * Both ends count: where least and most are equal, the number of units is fixed.
 */
export interface BreakingYield {
  itemId: string;
  least: number;
  most: number;
}

/**
 * Disenchanting takes its main material from here, and the recharge of a charm in charms.ts is
 * priced in the same materials, so a change here moves both.
 */
export const arcaneMaterialByQuality: Record<ItemQuality, string> = {
  poor: 'arcane_dust',
  common: 'arcane_dust',
  uncommon: 'arcane_dust',
  rare: 'arcane_essence',
  epic: 'arcane_shard',
  legendary: 'arcane_shard',
};
export const salvageMaterialByQuality: Record<ItemQuality, string> = {
  poor: 'bone_fragments',
  common: 'bone_fragments',
  uncommon: 'iron_ore',
  rare: 'thorium_ore',
  epic: 'arcanite_bar',
  legendary: 'arcanite_bar',
};
const RESONANT_BY_ARMOR: Record<ArmorType, string> = {
  cloth: 'resonant_thread',
  leather: 'resonant_hide',
  mail: 'resonant_links',
};
/**
 * The null in the type lets includes() take a weapon without a kind, which then counts as not
 * wooden and gives resonant_steel.
 */
const WOODEN_WEAPONS: readonly (string | null)[] = ['staff', 'wand', 'bow', 'crossbow'];
const RICHER_DUST_LEVEL = 15;

export function isSalvageable(item: ItemDef | undefined): boolean {
  return item?.kind === 'weapon' || item?.kind === 'armor';
}

/**
 * An item with no quality set passes, since only an explicit 'poor' is turned down.
 * disenchantYield doesn't ask this itself, so its caller must.
 */
export function isDisenchantable(item: ItemDef | undefined): boolean {
  return isSalvageable(item) && item?.quality !== 'poor';
}

/** What a rift has left in a piece comes out again whole. */
export function salvageYield(item: ItemDef, rift?: RiftGear): BreakingYield {
  if (rift) return { itemId: riftEssenceItem, least: essenceWithin(rift), most: essenceWithin(rift) };
  return { itemId: salvageMaterialByQuality[qualityOf(item)], least: 1, most: 2 };
}

/** Rings and necklaces have none. */
function resonantOf(item: ItemDef): string | undefined {
  if (item.kind === 'weapon')
    return WOODEN_WEAPONS.includes(weaponKindOf(item.id)) ? 'resonant_timber' : 'resonant_steel';
  if (item.slot === 'ring' || item.slot === 'neck') return undefined;
  return RESONANT_BY_ARMOR[item.armorType ?? 'mail'];
}

export function disenchantYield(item: ItemDef): { material: BreakingYield; secondary?: BreakingYield } {
  const quality = qualityOf(item);
  const itemId = arcaneMaterialByQuality[quality];
  if (qualityRank(quality) < qualityRank('rare')) {
    // Uncommon gear adds one and a source level of 15 or more adds another. An uncommon piece of
    // level 20 gives 3 to 4 dust, a common one of unknown level 1 to 2.
    const least = 1 + Number(quality === 'uncommon') + Number((itemSourceLevel(item.id) ?? 0) >= RICHER_DUST_LEVEL);
    return { material: { itemId, least, most: least + 1 } };
  }
  const resonant = resonantOf(item);
  // For a ring or necklace resonant is undefined, and spreading that adds nothing, so the
  // secondary key is absent and not merely empty.
  return {
    material: { itemId, least: 1, most: 1 },
    ...(resonant && { secondary: { itemId: resonant, least: 1, most: quality === 'rare' ? 1 : 2 } }),
  };
}
