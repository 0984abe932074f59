import { paint } from '../solid/paints';

// A house is four meshes: walls, turf, wood and light. What was tied on is drawn with them.

/** The downs themselves, cut into blocks and limewashed each spring. */
export const chalk = [0xe9e4d6, 0xdad4c4, 0xf1ede2, 0xcbc5b5].map((hex, k) => paint(`gale_chalk_${k}`, hex, 'Stone'));
export const joint = paint('gale_joint', 0x8f8874, 'Stone');
/** They came out of the chalk, and went back in where it was wet. */
export const flints = [0x9aa09e, 0x86908f, 0xb3b09f].map((hex, k) => paint(`gale_flint_${k}`, hex, 'Stone'));
export const slab = paint('gale_slab', 0x6d7679, 'Stone');
export const paleSlab = paint('gale_slab_pale', 0x8d9594, 'Stone');

export const turf = [0xae9a56, 0x7e8f46, 0xc4b270, 0x8c7048].map((hex, k) => paint(`gale_turf_${k}`, hex, 'Thatch'));
/** What grows at a wall's foot, in the colours of the downs. */
export const meadow = [0x93a862, 0x809a54].map((hex, k) => paint(`gale_meadow_${k}`, hex, 'Thatch'));
export const sod = paint('gale_sod', 0x8a7350, 'Thatch');
export const combed = paint('gale_combed', 0xc4bc74, 'Thatch');
export const thrift = paint('gale_thrift', 0xe387b4, 'Thatch');
export const hemp = paint('gale_hemp', 0xe2cb95, 'Thatch');
export const greyWood = paint('gale_grey_wood', 0x8f8777, 'Wood');
export const tarred = paint('gale_tarred', 0x4d4238, 'Wood');
export const ironwork = paint('gale_iron', 0x5c564f, 'Metal');
export const rust = paint('gale_rust', 0x94542f, 'Metal');
export const door = [0xf0ae22, 0xd0901f].map((hex, k) => paint(`gale_door_${k}`, hex, 'Wood'));
/** What keeps a man dry here, and the kite. */
export const oilskin = paint('gale_oilskin', 0xf7b71f, 'Cloth');
export const oldOilskin = paint('gale_old_oilskin', 0xd18f1a, 'Cloth');
/** The same, drawn over ribs or flown: large, and never quite flat. */
export const sail = {
  blue: paint('gale_blue_sail', 0x2a6699, 'Felt'),
  yellow: paint('gale_yellow_sail', 0xf7b71f, 'Felt'),
};
export const harbourBlue = paint('gale_harbour_blue', 0x1f5580, 'Wood');
export const wool = paint('gale_wool', 0xf4eddb, 'Felt');
export const heather = paint('gale_heather', 0xa884b4, 'Thatch');
export const redWool = paint('gale_red_wool', 0xb8473d, 'Felt');

export const wick = paint('wickGlow', 0xffb347, null);
export const wickHeart = paint('wickHeartGlow', 0xfff0b8, null);
