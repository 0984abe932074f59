// Which icons are files, and where they lie. No answer means: show the drawn icon of the same id.

import { abilityDefs } from '../game/content/abilities/abilityDefs';
import { itemDefs } from '../game/content/items/itemDefs';
import { itemWeaponModels } from '../game/content/models/weaponModels';
import { artAddress } from '../game/files/artAddress';
import { crestFileUrl } from './crestMarkup';
import { warlockTalentRecipes } from './tables/abilityIconRecipes';
import { auraArtRecipes } from './tables/auraIconRecipes';
import { crestIconRecipes } from './tables/crestIconRecipes';

const artUrl = (folder: string, id: string): string => artAddress(`/ui/${folder}/${id}.webp`);

export const classCrestId = (classId: string): string => `class_${classId}`;

export const crestIconUrl = (crestId: string): string | null =>
  crestIconRecipes.has(crestId) ? crestFileUrl(crestId) : null;

/** Of all gear only weapons have files; a heroic one shows the weapon it was made from. */
export function itemIconUrl(itemId: string): string | null {
  const shown = Object.hasOwn(itemWeaponModels, itemId) ? itemId : itemDefs[itemId]?.heroicOf;
  return shown && Object.hasOwn(itemWeaponModels, shown) ? artUrl('items', shown) : null;
}

export const petActionIcons = {
  attack: 'pet_attack',
  taunt: 'pet_growl',
  waterJet: 'pet_water_jet',
  feed: 'pet_feed',
  healDemon: 'pet_mend',
  passive: 'pet_passive',
  defensive: 'pet_defensive',
  aggressive: 'pet_aggressive',
} as const;
const petActionIconIds: ReadonlySet<string> = new Set(Object.values(petActionIcons));
export const skillArtIds: ReadonlySet<string> = new Set([...petActionIconIds, ...warlockTalentRecipes.keys()]);

export function skillIconUrl(id: string): string | null {
  if (!skillArtIds.has(id)) return null;
  return artUrl(`skills/${petActionIconIds.has(id) ? 'pet' : (abilityDefs[id]?.class ?? 'warlock')}`, id);
}

/** Auras whose picture belongs to another part of the game, by its folder. */
const specialAuraArt = new Map([
  ['bad_air', 'delve-affixes'],
  ['pow_berserker', 'fiesta/powerups'],
  ['pow_colossus', 'fiesta/powerups'],
  ['pow_moon_boots', 'fiesta/powerups'],
  ['pow_speed_demon', 'fiesta/powerups'],
]);

export const hasAuraArt = (id: string): boolean => auraArtRecipes.has(id);
export const auraIconUrl = (id: string): string | null =>
  hasAuraArt(id) ? artUrl(specialAuraArt.get(id) ?? 'auras', id) : skillIconUrl(id);

export const currencyIconIds = ['coin_gold', 'coin_silver', 'coin_copper', 'qel_token', 'honor', 'delve_mark'] as const;
export const HEROIC_MARK_URL = artUrl('items', 'heroic_mark');

export const currencyIconUrl = (id: string): string | null =>
  currencyIconIds.some((known) => known === id) ? artUrl('currency', id) : null;

const inlineImage = (name: string, url: string): string =>
  `<img class="currency-inline currency-${name}" src="${url}" alt="" draggable="false">`;

export function currencyIconHtml(id: string): string {
  const url = currencyIconUrl(id);
  return url ? inlineImage(id, url) : '';
}

export const heroicMarkIconHtml = (): string => inlineImage('heroic-mark', HEROIC_MARK_URL);
