// What the Merchant sells on the World Market for himself. It never runs out, and costs twice what a vendor asks or, for
// gear that no vendor keeps, would ask.
import { itemDefs } from '../items/itemDefs';

const FOOD = ['baked_bread', 'spring_water', 'roasted_boar', 'tough_jerky'];
const REAGENTS = ['smithing_flux', 'spool_of_thread', 'tanning_agent', 'cooking_salt', 'glass_vial'];
/** Left by caravans that never came to claim it: nobody else hands these out. */
const GEAR = [
  'crossroads_saber',
  'tradesman_hatchet',
  'drovers_staff',
  'caravan_warden_dirk',
  'valeborn_spellblade',
  'roadwardens_helm',
  'wayfarers_hood',
  'acolytes_circlet',
  'monarch_crown_helm',
  'reinforced_pauldrons',
  'bristlehide_spaulders',
  'embroidered_mantle',
  'outrider_brigandine',
  'wanderers_chestguard',
  'bramblehide_jerkin',
  'caravan_quilted_vest',
  'roughspun_gloves',
  'sturdy_belt',
  'silk_sash',
  'sableweb_cord',
  'outrider_legguards',
  'pilgrims_leggings',
  'hollowbound_legguards',
  'outrider_sabatons',
  'gravepath_treads',
];
const BUNDLE = 20;
/** What vendors ask for gear, as a multiple of what they pay. */
const GEAR_PRICE = 10;
const MARK_UP = 2;

export interface HouseListing {
  itemId: string;
  count: number;
  /** For the whole bundle. */
  price: number;
}

const listing = (itemId: string, count: number, unitPrice = 0): HouseListing => ({
  itemId,
  count,
  price: count * MARK_UP * unitPrice,
});

export const houseStock: readonly HouseListing[] = [
  ...[...FOOD, ...REAGENTS].map((itemId) => listing(itemId, BUNDLE, itemDefs[itemId].buyValue)),
  ...GEAR.map((itemId) => listing(itemId, 1, GEAR_PRICE * itemDefs[itemId].sellValue)),
];
