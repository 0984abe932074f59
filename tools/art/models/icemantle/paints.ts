import { Color } from 'three';
import { paint } from '../solid/paints';

/** Pitch keeps the water out of a hull, whichever way up it is. */
export const pitch = [0x4a3529, 0x3d2b22, 0x56402f].map((hex, k) => paint(`pitched_strake_${k}`, hex, 'Wood'));
export const logs = [0x8a603c, 0x7a5233, 0x966b45].map((hex, k) => paint(`hall_log_${k}`, hex, 'Wood'));
export const logEnd = paint('log_end', 0xc99b62, 'Wood');
/** Carved anew whenever the wind has licked the old ones smooth. */
export const carved = paint('carved_pine', 0xd79a48, 'Wood');
export const carvedShade = paint('carved_pine_dark', 0x9c6430, 'Wood');
export const fang = paint('carved_fang', 0xf1e9d6, 'Wood');
export const ochre = paint('beast_red', 0xa63f2b, 'Wood');
export const hides = [0xa9815a, 0x8b6747, 0xc4a27a].map((hex, k) => paint(`hide_${k}`, hex, 'Wood'));
export const fur = paint('thick_fur', 0xd9cdb8, 'Wood');
/** From the frost on its edges to where it is a yard thick. */
export const frost = paint('ice_frost', 0xe3f5fc, 'Leaves');
export const ice = [0xa9def2, 0x7cc6e6, 0x56aad6, 0x93d2ec].map((hex, k) => paint(`clear_ice_${k}`, hex, 'Leaves'));
export const deepIce = paint('deep_ice', 0x2f7fb4, 'Leaves');
const thawing = [0xe4f4f8, 0xd4f0fa, 0xc4ebf9, 0xa4def6, 0x88d0f2, 0x70c2ec, 0x5ab2e4, 0x48a0d8].map(
  (hex) => new Color(hex),
);
const SHADES = 14;
/** Firelight that has got into the ice: from where it is nearest to where none comes. */
export const litIce = Array.from({ length: SHADES }, (_, k) => {
  const place = (k / (SHADES - 1)) * (thawing.length - 1.001);
  const shade = thawing[Math.floor(place)].clone().lerp(thawing[Math.floor(place) + 1], place % 1);
  return paint(`lit_ice_${k}`, shade.getHex(), 'Leaves');
});
/** A hide before a fire, and the gap where it doesn't quite close. */
export const litHide = paint('hideGlow', 0xd8681c, null);
export const firelight = paint('hideGlow', 0xffb347, null);
export const coals = paint('emberGlow', 0xff6a2a, null);
