import { paint } from '../solid/paints';

// What is of one stuff is one mesh. Sails are drawn with bone and sand: all three are smooth and bleached.
export const silverDrift = paint('silver_drift', 0xb4a895, 'Wood');
export const darkDrift = paint('dark_drift', 0x6f5e4c, 'Wood');
/** Boards of ships, with some of their paint. */
export const paleDrift = paint('pale_drift', 0xe2d6bd, 'Wood');
export const brownDrift = paint('brown_drift', 0xb08f6a, 'Wood');
export const seaworn = paint('seaworn_paint', 0x86b3ab, 'Wood');
/** Behind walls and under floors. */
export const unlit = paint('under_a_house', 0x241f2b, 'Wood');
export const cane = paint('split_cane', 0xd3a862, 'Wood');
export const palmThatch = paint('palm_thatch', 0xc8984a, 'Thatch');
export const oldThatch = paint('old_palm_thatch', 0xa27a3c, 'Thatch');
export const freshThatch = paint('fresh_palm_thatch', 0xeccb7c, 'Thatch');
export const coralSail = paint('coral_sail', 0xd9503a, 'Plaster');
export const creamSail = paint('cream_sail', 0xf8ecd0, 'Plaster');
export const net = paint('tarred_net', 0x4d6a64, 'Leaves');
export const whalebone = paint('whalebone', 0xfdf8ee, 'Plaster');
export const oldBone = paint('old_whalebone', 0xd9c7a0, 'Plaster');
export const strandSand = paint('strand_sand', 0xcfc49f, 'Plaster');

/** What the sea has emptied. Each bottle keeps its own light. */
export const bottles = [0xffa838, 0x3fe0a4, 0x48b8ff, 0xff7a4c].map((hex, k) => paint(`bottle${k}Glow`, hex, null));
/** Glass that once held up a net, and is larger than any net asks for. */
export const seaLight = paint('seaGlow', 0x54ecc8, null);
