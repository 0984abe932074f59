import { paint } from '../solid/paints';

// What isn't stone takes no relief, so that a house is three meshes: walls, all that grows or was tied on, and light.

/** The downs themselves, cut into blocks and limewashed each spring. */
export const chalk = [0xe9e4d6, 0xdad4c4, 0xf1ede2, 0xcbc5b5].map((hex, k) => paint(`gale_chalk_${k}`, hex, 'Stone'));
export const joint = paint('gale_joint', 0xcdc6b4, 'Stone');
export const slab = paint('gale_slab', 0x6d7679, 'Stone');
export const paleSlab = paint('gale_slab_pale', 0x8d9594, 'Stone');

export const turf = [0x8a783c, 0x7b6a35, 0x9a8a4c, 0x6e5f33].map((hex, k) => paint(`gale_turf_${k}`, hex, 'Leaves'));
export const sod = paint('gale_sod', 0x5a4733, 'Leaves');
export const combed = paint('gale_combed', 0xc0bd74, 'Leaves');
export const thrift = paint('gale_thrift', 0xe387b4, 'Leaves');
export const hemp = paint('gale_hemp', 0xe2cb95, 'Leaves');
export const greyWood = paint('gale_grey_wood', 0x8f8777, 'Leaves');
export const tarred = paint('gale_tarred', 0x4d4238, 'Leaves');
export const ironwork = paint('gale_iron', 0x5c564f, 'Leaves');
export const rust = paint('gale_rust', 0x94542f, 'Leaves');
/** What keeps a man dry here, and the doors, and the kite. */
export const oilskin = paint('gale_oilskin', 0xf7b71f, 'Leaves');
export const oldOilskin = paint('gale_old_oilskin', 0xd18f1a, 'Leaves');
export const harbourBlue = paint('gale_harbour_blue', 0x1f5580, 'Leaves');
export const wool = paint('gale_wool', 0xf4eddb, 'Leaves');
export const heather = paint('gale_heather', 0xa884b4, 'Leaves');
export const redWool = paint('gale_red_wool', 0xb8473d, 'Leaves');

export const wick = paint('wickGlow', 0xffb347, null);
export const wickHeart = paint('wickHeartGlow', 0xfff0b8, null);
