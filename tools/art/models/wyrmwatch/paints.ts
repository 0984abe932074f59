import { paint } from '../solid/paints';

/** Tarred against the rain, before anybody thought of dragons. */
export const logs = [0x6b4a34, 0x5a3d2c, 0x7a563c].map((hex, k) => paint(`tarred_log_${k}`, hex, 'Wood'));
export const beamWood = paint('crossbow_beam', 0x80562f, 'Wood');
export const stake = paint('roof_stake', 0x4a3226, 'Wood');
/** Yesterday's repairs. */
export const freshPlanks = [0xf2c56a, 0xe6b155].map((hex, k) => paint(`fresh_plank_${k}`, hex, 'Wood'));
export const charred = paint('charred_rafter', 0x231d1c, 'Wood');
export const clay = [0xc0946a, 0xad8259, 0xcca47a].map((hex, k) => paint(`fire_clay_${k}`, hex, 'Clay'));
export const shoe = paint('iron_shoe', 0xc3cad0, 'Metal');
export const strap = paint('iron_strap', 0x35343a, 'Metal');
export const oxblood = paint('oxblood', 0xb2301f, 'Wood');
export const badge = paint('badge_yellow', 0xf0b73c, 'Wood');
export const lime = paint('lime_wash', 0xf0e8d6, 'Wood');
export const rope = paint('thick_rope', 0xd6b57c, 'Cloth');
export const gloom = paint('roof_hole', 0x1b1517, 'Wood');
export const ash = paint('fallen_ash', 0x5f5650, 'Clay');
export const ink = paint('list_ink', 0x5b4a44, 'Cloth');
export const muzzle = paint('cow_muzzle', 0xe2a594, 'Rawhide');
export const wellWater = paint('well_water', 0x2f7f9c, 'Water');

const bay = paint('hide_bay', 0x85502f, 'Rawhide');
const dun = paint('hide_dun', 0xa57e55, 'Rawhide');
const dark = paint('hide_dark', 0x4b362c, 'Rawhide');
/** A wet hide from outside, and where it is turned over. */
export const coats = [
  [bay, dark],
  [dun, dark],
  [bay, dark],
  [dark, bay],
  [dun, bay],
] as const;
/** Of the one that still has her own, spots and all. */
export const cowCoat = [paint('hide_cream', 0xf1e6d2, 'Rawhide'), paint('hide_black', 0x30282a, 'Rawhide')] as const;
export type Coat = (typeof coats)[number] | typeof cowCoat;
