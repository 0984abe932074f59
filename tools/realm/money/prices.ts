// What the store sells, and for how much. Nothing that a request says can change a price.
import { type WeaponSkinCollection, weaponSkinsById } from '../../../src/game/content/items/weaponSkins';
import { own } from '../../../src/game/content/shared/records';
import { RAIL_DECIMALS } from '../../../src/game/session/api/storeRecords';
import type { Asset } from './outside';

export interface Pack {
  sku: string;
  sorvium: number;
  usdCents: number;
}

export const packs: readonly Pack[] = [
  { sku: 'sorvium_500', sorvium: 500, usdCents: 499 },
  { sku: 'sorvium_1050', sorvium: 1050, usdCents: 999 },
  { sku: 'sorvium_2200', sorvium: 2200, usdCents: 1999 },
  { sku: 'sorvium_6000', sorvium: 6000, usdCents: 4999 },
];
export const packOf = (sku: string): Pack | undefined => packs.find((pack) => pack.sku === sku);

const collectionPrices: Record<WeaponSkinCollection, number> = {
  guildmark: 200,
  emberwrought: 600,
  hoarfrost: 1200,
  fallen_star: 2500,
};

/** Undefined for what isn't sold. */
export function skinPrice(skinId: string): number | undefined {
  const skin = own(weaponSkinsById, skinId);
  return skin && collectionPrices[skin.collection];
}

/** For who pays with the game's own token. */
export const QEL_DISCOUNT_BPS = 1000;
const WHOLE_BPS = 10_000n;
/** So that the price of the cheapest token is a whole number too. */
const RATE_PARTS = 1_000_000;

/** In the asset's smallest unit, rounded up. */
export function nativeAmount(asset: Asset, usdCents: number, usdPerUnit: number): bigint {
  const kept = WHOLE_BPS - BigInt(asset === 'qel' ? QEL_DISCOUNT_BPS : 0);
  const owed = BigInt(usdCents) * kept * 10n ** BigInt(RAIL_DECIMALS[asset]) * BigInt(RATE_PARTS);
  const rate = BigInt(Math.round(usdPerUnit * RATE_PARTS)) * 100n * WHOLE_BPS;
  return (owed + rate - 1n) / rate;
}
