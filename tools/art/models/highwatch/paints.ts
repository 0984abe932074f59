import { paint } from '../solid/paints';

/** What the hill is made of, and everything on it. */
export const granite = [0x7a8088, 0x6c727b, 0x878d94, 0x5f656e].map((hex, k) =>
  paint(`watch_granite_${k}`, hex, 'Stone'),
);
export const quoin = paint('watch_quoin', 0x9ba0a3, 'Stone');
export const slate = paint('watch_slate', 0x3e4a60, 'Stone');
export const paleSlate = paint('watch_slate_pale', 0x52607a, 'Stone');
export const snow = paint('drifted_snow', 0xe0e9f5, 'Stone');
/** Where less of the sun gets at it than of the sky. */
export const footShade = paint('drifted_snow_foot', 0xaab8d8, 'Stone');
export const snowShade = paint('drifted_snow_shade', 0xaec5e8, 'Stone');
export const paleShade = paint('drifted_snow_pale_shade', 0xcddbf1, 'Stone');
/** Oiled against the weather until it is nearly black. */
export const oiled = paint('oiled_timber', 0x55402f, 'Wood');
export const darkOiled = paint('oiled_timber_dark', 0x3b2d24, 'Wood');
/** Where something was mended this winter. */
export const freshPlank = paint('fresh_plank', 0xa47d4f, 'Wood');
export const watchBlue = paint('watch_blue', 0x2f4f8c, 'Cloth');
/** From the tip of a horn to its root. */
export const horn = [0x2c231f, 0x4e382a, 0x7b5635, 0xa97a45, 0xd0a565].map((hex, k) =>
  paint(`horn_${k}`, hex, 'Stone'),
);
export const bronze = paint('horn_bronze', 0xb8823c, 'Metal');
/** Firelight behind a pane that was scraped from horn. */
export const hornPane = paint('hearthGlow', 0xffa040, null);
export const coals = paint('emberGlow', 0xff6a2a, null);
