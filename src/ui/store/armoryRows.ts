import { classesForWeaponKind } from '../../game/content/items/weaponSkinClasses';
import {
  skinRarityOrder,
  type WeaponSkin,
  type WeaponSkinCollection,
  weaponSkinKindsFor,
  weaponSkinList,
} from '../../game/content/items/weaponSkins';
import type { ModularLook } from '../../game/content/models/appearance';
import type { PlayerClass } from '../../game/content/shared/constants';
import { artAddress } from '../../game/files/artAddress';
import '../../game/language/en/store';
import { translateOptional } from '../../game/language/translate';
import type { StoreItem } from '../../game/session/api/storeRecords';
import type { AccountCosmetics } from '../../game/sim/world/playerRecord';

/** How the player looks, as far as trying a weapon on goes. */
export interface ArmoryAppearance {
  cls: PlayerClass;
  skin: number;
  skinCatalog: string;
  mainhandItemId: string | null;
  /** Null for who looks like his class. */
  look: ModularLook | null;
}

export interface ArmoryContext extends Pick<ArmoryAppearance, 'cls' | 'skinCatalog' | 'mainhandItemId'> {
  cosmetics: Pick<AccountCosmetics, 'weaponSkinIds' | 'weaponSkinLoadout'>;
}

export interface ArmoryRow {
  skin: WeaponSkin;
  art: string;
  costSorvium: number | null;
  purchasable: boolean;
  owned: boolean;
  applied: boolean;
  canApplyNow: boolean;
  affordable: boolean;
  shortfall: number | null;
  eligibleClasses: readonly PlayerClass[];
}

export interface ArmorySection {
  collection: WeaponSkinCollection;
  rarity: WeaponSkin['rarity'];
  rows: ArmoryRow[];
}

export const armorySkinArtUrl = (skinId: string): string => artAddress(`/ui/armory/${skinId}.webp`);

export const weaponTypeName = (type: string): string => translateOptional(`hudChrome.qelStore.wtype.${type}`) ?? '';

/** The catalogue as this player sees it, the rarest collection first. */
export function armoryRows(
  balance: number | null,
  items: readonly StoreItem[],
  { cls, mainhandItemId, skinCatalog, cosmetics }: ArmoryContext,
): ArmorySection[] {
  const itemsById = new Map(items.filter(({ kind }) => kind === 'skin').map((item) => [item.itemId, item]));
  const kindsNow = weaponSkinKindsFor(cls, mainhandItemId, skinCatalog);
  const sections = new Map<WeaponSkinCollection, ArmorySection>();
  for (const skin of weaponSkinList) {
    const item = itemsById.get(skin.id);
    const price = item?.costSorvium;
    const costSorvium = typeof price === 'number' && Number.isFinite(price) && price > 0 ? price : null;
    const owned = item?.owned === true || cosmetics.weaponSkinIds.includes(skin.id);
    const isPriced = balance !== null && costSorvium !== null;
    const section = sections.get(skin.collection) ?? { collection: skin.collection, rarity: skin.rarity, rows: [] };
    sections.set(skin.collection, section);
    section.rows.push({
      skin,
      art: armorySkinArtUrl(skin.id),
      costSorvium,
      purchasable: costSorvium !== null,
      owned,
      applied: owned && cosmetics.weaponSkinLoadout[skin.weaponType] === skin.id,
      canApplyNow: owned && kindsNow.includes(skin.weaponType),
      affordable: !owned && isPriced && balance >= costSorvium,
      shortfall: isPriced ? (owned ? 0 : Math.max(0, costSorvium - balance)) : null,
      eligibleClasses: classesForWeaponKind(skin.weaponType),
    });
  }
  const rankOf = ({ rarity }: ArmorySection) => skinRarityOrder.indexOf(rarity);
  return [...sections.values()].sort((a, b) => rankOf(b) - rankOf(a));
}
