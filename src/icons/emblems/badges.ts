// A player's badges, ready to be shown: picture, name and colours. Each is made once.
import { developerTiers, holderTiers, tierAt } from '../../game/content/community/tiers';
import { translate } from '../../game/language/translate';
import { paintDeveloperShield, shieldDesigns } from './developerShield';
import { paintHolderMedallion } from './medallions';

export interface Badge {
  url: string;
  label: string;
  ring: string;
  glow: string;
}

/**
 * Developer and holder badges share this map, so a tier key must not occur in both lists, or one
 * badge would show the other's picture. Entries stay for as long as the module does.
 */
const painted = new Map<string, string>();

/**
 * Paints only when the key is new. The key joins tier and size, so the same tier in two sizes is
 * painted twice.
 */
function once(key: string, paint: () => string): string {
  const url = painted.get(key) ?? paint();
  painted.set(key, url);
  return url;
}

/** `size` in pixels. Null for no tier, or one that we don't know. */
export function developerBadge(index: number | null | undefined, size: number): Badge | null {
  const tier = tierAt(developerTiers, index);
  if (!tier) return null;
  const { key, ring, glow } = tier;
  const url = once(key + size, () => paintDeveloperShield(shieldDesigns[key], size));
  // Only the picture is kept. The label is translated at every call, so it isn't tied to the
  // language of the first one.
  return { url, ring, glow, label: translate(`hudChrome.devBadge.tiers.${key}`) };
}

export function holderBadge(index: number | null | undefined, size: number): (Badge & { caption: string }) | null {
  const tier = tierAt(holderTiers, index);
  if (!tier) return null;
  const { key, ring, glow } = tier;
  const url = once(key + size, () => paintHolderMedallion(key, size));
  const [label, caption] = [
    translate(`wallet.holderTiers.${key}.name`),
    translate(`wallet.holderTiers.${key}.caption`),
  ];
  return { url, ring, glow, label, caption };
}
