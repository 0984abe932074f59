import { baseArmor } from './baseArmor';
import { baseGoods } from './baseGoods';
import { baseWeapons } from './baseWeapons';

/** Ids are kept by saves and letters: a row may be renamed, its id never. */
export const baseItems = { ...baseWeapons, ...baseArmor, ...baseGoods };
