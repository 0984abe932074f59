// What the Armory calls things. Nothing is kept: a change of language shows at the next painting.

import '../../game/language/en/communityWindows';
import { weaponSkinsById } from '../../game/content/items/weaponSkins';
import { own } from '../../game/content/shared/records';
import '../../game/language/en/armory';
import { type TextKey, translate, translateOptional } from '../../game/language/translate';

export const armoryScenes = ['day', 'dusk', 'night'] as const;
export type ArmoryScene = (typeof armoryScenes)[number];

/** No text for a word that isn't in the table. */
const labelIn =
  (group: 'rarity' | 'scene' | 'collections') =>
  (word: string): string =>
    translateOptional(`hudChrome.qelStore.${group}.${word}`) ?? '';

export const rarityLabel = labelIn('rarity');
export const sceneLabel = labelIn('scene');
export const collectionLabel = labelIn('collections');
export const badgeLabel = (badge: string): string =>
  translate(`hudChrome.qelStore.badge.${badge === 'flagship' ? 'flagship' : 'hero'}`);

export const isArmorySkin = (skinId: string): boolean => own(weaponSkinsById, skinId) !== undefined;

export interface ArmorySkinTexts {
  name: string;
  collection: string;
  look: string;
  lore: string;
}

export function armorySkinText({ id, collection }: { id: string; collection: string }): ArmorySkinTexts {
  if (!isArmorySkin(id)) throw new Error(`Unknown Armory skin: ${id}`);
  const text = (part: 'name' | 'look' | 'lore') => translate(`hudChrome.qelStore.skin.${id}.${part}` as TextKey);
  return { name: text('name'), collection: collectionLabel(collection), look: text('look'), lore: text('lore') };
}
