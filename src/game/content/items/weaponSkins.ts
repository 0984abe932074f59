import type { PlayerClass } from '../shared/constants';
import { HEROIC_PREFIX } from './item';
import { weaponsByKind } from './tables/weaponKinds';

export type WeaponKind = keyof typeof weaponsByKind;
/** A hunter's bow is no item, so these two exist as skins only. */
export type WeaponSkinKind = WeaponKind | 'bow' | 'crossbow';
export interface WeaponSkin {
  id: string;
  weaponType: WeaponSkinKind;
}

/** Empty until there is a store to sell them. */
export const weaponSkinsById: Readonly<Record<string, WeaponSkin>> = {};
export const weaponSkinList: readonly WeaponSkin[] = Object.values(weaponSkinsById);

const kindByItemId = new Map(
  Object.entries(weaponsByKind).flatMap(([kind, ids]) => ids.map((id) => [id, kind as WeaponKind])),
);

export function weaponKindOf(itemId: string | null | undefined): WeaponKind | null {
  if (!itemId) return null;
  return kindByItemId.get(itemId.startsWith(HEROIC_PREFIX) ? itemId.slice(HEROIC_PREFIX.length) : itemId) ?? null;
}

export function weaponSkinKindsFor(
  cls: PlayerClass,
  mainhandId: string | null | undefined,
  catalog: string,
): WeaponSkinKind[] {
  if (!mainhandId) return [];
  const kind = weaponKindOf(mainhandId);
  const held = kind && kind !== 'polearm' ? [kind] : [];
  if (cls !== 'hunter') return held;
  return ['crossbow', 'bow', ...(catalog === 'mech' ? held : [])];
}

export function selectWeaponSkin(
  cls: PlayerClass,
  mainhandId: string | null | undefined,
  loadout: Readonly<Record<string, string>> | null | undefined,
  catalog = 'class',
): string | null {
  for (const kind of weaponSkinKindsFor(cls, mainhandId, catalog)) {
    const skin = weaponSkinsById[loadout?.[kind] ?? ''];
    if (skin?.weaponType === kind) return skin.id;
  }
  return null;
}

/** A copy of the loadout in which that skin is worn. */
export function withWeaponSkin(loadout: Readonly<Record<string, string>>, skinId: string): Record<string, string> {
  const { weaponType } = weaponSkinsById[skinId];
  const worn: Record<string, string> = { ...loadout, [weaponType]: skinId };
  // A hunter carries one of the two.
  if (weaponType === 'bow') delete worn.crossbow;
  if (weaponType === 'crossbow') delete worn.bow;
  return worn;
}

export function skinFitsItem(skinId: string | null | undefined, itemId: string | null | undefined): boolean {
  const skin = weaponSkinsById[skinId ?? ''];
  return !!skin && skin.weaponType === weaponKindOf(itemId);
}
