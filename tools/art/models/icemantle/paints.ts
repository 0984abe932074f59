import { Color } from 'three';
import { paint } from '../solid/paints';

/** Pitch keeps the water out of a hull, whichever way up it is. */
export const pitch = [0x4a3529, 0x3d2b22, 0x56402f].map((hex, k) => paint(`pitched_strake_${k}`, hex, 'Wood'));
/** Split from the same pines, and grey wherever the weather gets at them. */
export const shingles = [0x94765f, 0x7c614d, 0xa88b77, 0x998d82].map((hex, k) =>
  paint(`hall_shingle_${k}`, hex, 'Wood'),
);
export const logs = [0xc4966a, 0xb1845a, 0xd3a67a].map((hex, k) => paint(`hall_log_${k}`, hex, 'Wood'));
/** What the adze took off some of them, and left on others. */
export const barkLeft = paint('log_rind', 0x745740, 'Wood');
export const hewn = paint('hewn_log', 0xe9c69c, 'Wood');
/** Sawn through by whoever had no time to carve it. */
export const sawn = paint('sawn_log', 0xf3d3a2, 'Wood');
/** Stuffed between the logs. */
export const wool = paint('log_caulking', 0xeee8da, 'Wood');
export const logEnd = paint('log_end', 0xc99b62, 'Wood');
/** Carved anew whenever the wind has licked the old ones smooth. */
export const carved = paint('carved_pine', 0xe6ae58, 'Wood');
export const carvedShade = paint('carved_pine_dark', 0xac7238, 'Wood');
export const fang = paint('carved_fang', 0xf1e9d6, 'Wood');
export const ochre = paint('beast_red', 0xa63f2b, 'Wood');
/** Out of the ships that weren't turned over. The sea has bleached them blue. */
export const doorPlanks = [0x4d6a80, 0x5b7b92, 0x43596c].map((hex, k) => paint(`door_plank_${k}`, hex, 'Wood'));
export const hides = [0xa9815a, 0x8b6747, 0xc4a27a].map((hex, k) => paint(`hide_${k}`, hex, 'Wood'));
export const fur = paint('thick_fur', 0xd9cdb8, 'Wood');
/** From the frost on its edges to where it is a yard thick. */
export const frost = paint('ice_frost', 0xe3f5fc, 'Leaves');
export const ice = [0xa9def2, 0x7cc6e6, 0x56aad6, 0x93d2ec].map((hex, k) => paint(`clear_ice_${k}`, hex, 'Leaves'));
/** Round a coal that has been frozen in: it goes out once it has made itself room. */
export const warmIce = paint('warm_ice', 0xffd9a4, 'Leaves');
const depths = [0xe6f6fc, 0xcdecf9, 0xb4e1f6, 0x9cd6f3, 0x86cbef, 0x72c0ea, 0x60b4e4, 0x52a8dc].map(
  (hex) => new Color(hex),
);
const SHADES = 14;
/** From the pale foot of the hand to the blue of its fingertips. */
export const handIce = Array.from({ length: SHADES }, (_, k) => {
  const place = (k / (SHADES - 1)) * (depths.length - 1.001);
  const shade = depths[Math.floor(place)].clone().lerp(depths[Math.floor(place) + 1], place % 1);
  return paint(`hand_ice_${k}`, shade.getHex(), 'Leaves');
});
/** A hide before a fire, and the gap where it doesn't quite close. */
export const litHide = paint('hideGlow', 0xd8681c, null);
export const firelight = paint('hideGlow', 0xffb347, null);
export const coals = paint('emberGlow', 0xff6a2a, null);
