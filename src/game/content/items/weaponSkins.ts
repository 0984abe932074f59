import type { WeaponSkinModel } from '../models/weaponModels';
import type { PlayerClass } from '../shared/constants';
import { HEROIC_PREFIX } from './item';
import { weaponsByKind } from './tables/weaponKinds';

export type WeaponKind = keyof typeof weaponsByKind;
/** A hunter's bow is no item, so these two exist as skins only. */
export type WeaponSkinKind = WeaponKind | 'bow' | 'crossbow';
export const weaponSkinCollections = ['guildmark', 'emberwrought', 'hoarfrost', 'fallen_star'] as const;
export type WeaponSkinCollection = (typeof weaponSkinCollections)[number];

export const skinRarityOrder = ['uncommon', 'rare', 'epic', 'legendary'] as const;
export type SkinRarity = (typeof skinRarityOrder)[number];

export interface WeaponSkin {
  /** Its model's name, too. */
  id: WeaponSkinModel;
  collection: WeaponSkinCollection;
  rarity: SkinRarity;
  weaponType: WeaponSkinKind;
  badge?: 'flagship' | 'hero';
}

const collection = (
  name: WeaponSkinCollection,
  rarity: WeaponSkin['rarity'],
  rows: readonly (readonly [WeaponSkinKind, WeaponSkinModel, WeaponSkin['badge']?])[],
): WeaponSkin[] =>
  rows.map(([weaponType, id, badge]) => ({ id, collection: name, rarity, weaponType, ...(badge && { badge }) }));

/** In the order in which they are offered. */
export const weaponSkinList: readonly WeaponSkin[] = [
  ...collection('guildmark', 'uncommon', [
    ['sword', 'guildmark_arming_sword'],
    ['axe', 'brasscap_hatchet'],
    ['mace', 'tempered_flanged_mace'],
    ['dagger', 'guildmark_dirk'],
    ['staff', 'brasscrown_walking_staff'],
    ['wand', 'lacquered_rod'],
    ['bow', 'fletcher_s_guild_bow'],
  ]),
  ...collection('emberwrought', 'rare', [
    ['sword', 'cinderbrand'],
    ['axe', 'emberbite'],
    ['mace', 'smoulderfall'],
    ['dagger', 'ashspark_shiv'],
    ['staff', 'forgeheart_stave'],
    ['wand', 'emberwrought_wand'],
    ['crossbow', 'cinderlatch'],
  ]),
  ...collection('hoarfrost', 'epic', [
    ['axe', 'glaciersplit'],
    ['mace', 'rimecrusher'],
    ['dagger', 'frostbite'],
    ['staff', 'hoarfrost_vigil'],
    ['wand', 'shard_of_everwinter'],
    ['bow', 'winterbite'],
  ]),
  ...collection('fallen_star', 'legendary', [
    ['sword', 'solheim_last_light_of_the_dawn', 'flagship'],
    ['axe', 'skyrender_the_firmament_s_wound'],
    ['mace', 'starfall_judgment_of_the_heavens'],
    ['dagger', 'astravyr_fang_of_the_fallen_star'],
    ['staff', 'cosmarch_spire_of_the_endless_void'],
    ['wand', 'emberwish_mote_of_the_dying_sun'],
    ['crossbow', 'meteorlatch_the_sky_s_last_judgment'],
    ['crossbow', 'encore_the_second_falling_star', 'hero'],
  ]),
];
export const weaponSkinsById: Readonly<Record<string, WeaponSkin>> = Object.fromEntries(
  weaponSkinList.map((skin) => [skin.id, skin]),
);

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
