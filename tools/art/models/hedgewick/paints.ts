import { paint } from '../solid/paints';

/** Yew and box that have been clipped for a century, from their shade to this year's growth. */
export const yew = [0x44805a, 0x4a885d, 0x508f60].map((hex, k) => paint(`old_yew_${k}`, hex, 'Hedge'));
export const box = [0x67a845, 0x78b84c, 0x8bc858].map((hex, k) => paint(`box_edge_${k}`, hex, 'Hedge'));
/** What the shears haven't come to. */
const shootGreens = [0x9ccf52, 0xb2dd66];
export const shoots = shootGreens.map((hex, k) => paint(`new_shoots_${k}`, hex, 'Leaves'));
export const twigs = shootGreens.map((hex, k) => paint(`new_twigs_${k}`, hex, 'Twig'));
/** Planted by turns, and still in step. */
const rosy = [0xe2426c, 0xfff3ee];
export const petals = rosy.map((hex, k) => paint(`hedgewick_petal_${k}`, hex, 'Leaves'));
export const roses = rosy.map((hex, k) => paint(`hedgewick_rose_${k}`, hex, 'Rose'));
export const whitewash = paint('garden_white', 0xf6f2e6, 'Wood');
export const weathered = paint('garden_white_old', 0xcfccbc, 'Wood');
export const lacquer = paint('handle_red', 0xc8303f, 'Wood');
export const darkLacquer = paint('handle_red_dark', 0x8a2434, 'Wood');
export const blade = paint('shear_steel', 0x4a5966, 'Metal');
export const whetted = paint('shear_edge', 0xffffff, 'Metal');
export const brass = paint('garden_brass', 0xd9a441, 'Metal');
export const zinc = paint('watering_zinc', 0x9db2b8, 'Metal');
export const terracotta = [0xc4663c, 0xb25a35, 0xd07a4c].map((hex, k) => paint(`terracotta_${k}`, hex, 'Clay'));
/** What rain has drawn out of the clay, and what has come up into it from the ground. */
export const lime = paint('pot_lime', 0xe9c3a2, 'Clay');
export const dampClay = paint('damp_clay', 0x663a2b, 'Clay');
export const glass = paint('cold_glass', 0xb9dcd6, 'Glass');
export const path = paint('path_brick', 0xa9745c, 'Stone');
export const petalBricks = [0xa37468, 0xb07f70, 0x96685e].map((hex, k) => paint(`petal_brick_${k}`, hex, 'Stone'));
export const joint = paint('brick_joint', 0x6e5a50, 'Stone');
export const lavender = paint('lavender', 0x8f7bd0, 'Rose');
export const thyme = paint('clipped_thyme', 0x5f8a4a, 'Hedge');
export const pebbles = [0xc3b79a, 0xb3a688, 0xcfc4a8].map((hex, k) => paint(`path_pebble_${k}`, hex, 'Stone'));
export const gloom = paint('hedge_gloom', 0x16261f, 'Wood');
export const pane = paint('paneGlow', 0xffb25a, null);
