import { paint } from '../solid/paints';

/** Yew and box that have been clipped for a century, from their shade to this year's growth. */
export const yew = [0x44805a, 0x4a885d, 0x508f60].map((hex, k) => paint(`old_yew_${k}`, hex, 'Leaves'));
export const box = [0x67a845, 0x78b84c, 0x8bc858].map((hex, k) => paint(`box_edge_${k}`, hex, 'Leaves'));
/** What the shears haven't come to. */
export const shoots = [0x9ccf52, 0xb2dd66].map((hex, k) => paint(`new_shoots_${k}`, hex, 'Leaves'));
/** Planted by turns, and still in step. */
export const roses = [0xe2426c, 0xfff3ee].map((hex, k) => paint(`hedgewick_rose_${k}`, hex, 'Leaves'));
export const whitewash = paint('garden_white', 0xf6f2e6, 'Leaves');
export const weathered = paint('garden_white_old', 0xcfccbc, 'Leaves');
export const lacquer = paint('handle_red', 0xc8303f, 'Leaves');
export const darkLacquer = paint('handle_red_dark', 0x8a2434, 'Leaves');
export const blade = paint('shear_steel', 0x4a5966, 'Leaves');
export const whetted = paint('shear_edge', 0xffffff, 'Leaves');
export const brass = paint('garden_brass', 0xd9a441, 'Leaves');
export const zinc = paint('watering_zinc', 0x9db2b8, 'Leaves');
export const terracotta = [0xc4663c, 0xb25a35, 0xd07a4c].map((hex, k) => paint(`terracotta_${k}`, hex, 'Leaves'));
export const glass = paint('cold_glass', 0xb9dcd6, 'Leaves');
export const path = paint('path_brick', 0xa9745c, 'Leaves');
export const petalBrick = paint('petal_brick', 0xa37468, 'Leaves');
export const lavender = paint('lavender', 0x8f7bd0, 'Leaves');
export const thyme = paint('clipped_thyme', 0x5f8a4a, 'Leaves');
export const pebble = paint('path_pebble', 0xc3b79a, 'Leaves');
export const gloom = paint('hedge_gloom', 0x16261f, 'Leaves');
export const pane = paint('paneGlow', 0xffb25a, null);
