// What the Merchant sells on the World Market for himself. It never runs out, and costs twice what a vendor asks.
import { itemDefs } from '../items/itemDefs';

const FOOD = ['baked_bread', 'spring_water', 'roasted_boar', 'tough_jerky'];
const REAGENTS = ['smithing_flux', 'spool_of_thread', 'tanning_agent', 'cooking_salt', 'glass_vial'];
const BUNDLE = 20;
const MARK_UP = 2;

export interface HouseListing {
  itemId: string;
  count: number;
  /** For the whole bundle. */
  price: number;
}

export const houseStock: readonly HouseListing[] = [...FOOD, ...REAGENTS].map((itemId) => ({
  itemId,
  count: BUNDLE,
  price: BUNDLE * MARK_UP * (itemDefs[itemId].buyValue ?? 0),
}));
