import { paint } from '../solid/paints';

/** Tarred against the rain, before anybody thought of dragons. */
export const logs = [0x6b4a34, 0x5a3d2c, 0x7a563c].map((hex, k) => paint(`tarred_log_${k}`, hex, 'Wood'));
export const beamWood = paint('crossbow_beam', 0x80562f, 'Wood');
export const stake = paint('roof_stake', 0x4a3226, 'Wood');
/** Yesterday's repairs. */
export const freshPlanks = [0xf2c56a, 0xe6b155].map((hex, k) => paint(`fresh_plank_${k}`, hex, 'Wood'));
export const charred = paint('charred_rafter', 0x231d1c, 'Wood');
export const clay = [0xd9ae7c, 0xc99a68, 0xe4bf90].map((hex, k) => paint(`fire_clay_${k}`, hex, 'Leaves'));
export const shoe = paint('iron_shoe', 0xc3cad0, 'Leaves');
export const strap = paint('iron_strap', 0x35343a, 'Leaves');
export const oxblood = paint('oxblood', 0xb2301f, 'Leaves');
export const badge = paint('badge_yellow', 0xf0b73c, 'Leaves');
export const lime = paint('lime_wash', 0xf0e8d6, 'Leaves');
export const rope = paint('thick_rope', 0xd6b57c, 'Leaves');
export const gloom = paint('roof_hole', 0x1b1517, 'Leaves');
export const ash = paint('fallen_ash', 0x857b74, 'Leaves');
export const ink = paint('list_ink', 0x5b4a44, 'Leaves');
export const muzzle = paint('cow_muzzle', 0xe2a594, 'Leaves');
export const wellWater = paint('well_water', 0x2f7f9c, 'Leaves');

const cream = paint('hide_cream', 0xf1e6d2, 'Leaves');
const black = paint('hide_black', 0x30282a, 'Leaves');
const chestnut = paint('hide_chestnut', 0x9c4f28, 'Leaves');
/** What a hide is, and what its patches are. */
export const coats = [
  [cream, black],
  [cream, chestnut],
  [cream, black],
  [chestnut, cream],
  [black, cream],
] as const;
export type Coat = (typeof coats)[number];
