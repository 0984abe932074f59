// What the fen gives: reeds, withies and eels. Whatever a house has of reeds is one mesh; all else is wood.

import { paint } from '../solid/paints';

export const freshReed = paint('fresh_reed', 0xd9b866, 'Thatch');
export const oldReed = paint('old_reed', 0xab8b54, 'Thatch');
export const paleReed = paint('pale_reed', 0xeed694, 'Thatch');
export const wetReed = paint('wet_reed', 0x967742, 'Thatch');
/** Found nowhere else: it has not let in a drop yet. */
export const eelskin = paint('eelskin', 0x2f5560, 'Thatch');
export const willowLeaf = paint('willow_leaf', 0xb9cf62, 'Leaves');
export const willowShade = paint('willow_shade', 0x86ab55, 'Leaves');
export const paleWillow = paint('pale_willow', 0xd6df84, 'Leaves');
export const willowBark = paint('willow_bark', 0x6f6250, 'Leaves');
export const sedge = paint('tall_sedge', 0x7fa548, 'Leaves');
export const lilyPad = paint('broad_lily', 0x4f9d4c, 'Leaves');
export const lilyRim = paint('lily_rim', 0xd9718a, 'Leaves');
export const stillWater = paint('still_water', 0x2a5a5c, 'Leaves');
export const bankMud = paint('bank_mud', 0x4a3f2c, 'Leaves');

export const silverPlank = paint('silver_plank', 0x8b806c, 'Wood');
export const bogOak = paint('bog_oak', 0x4a3e34, 'Wood');
export const throat = paint('trap_throat', 0x241f2b, 'Wood');
export const withy = paint('withy', 0xc39a5c, 'Wood');
export const wattle = paint('fen_wattle', 0xdccb9e, 'Wood');
export const fenRope = paint('fen_rope', 0xd0b67c, 'Wood');
export const tarredRope = paint('tarred_rope', 0x7c6443, 'Wood');
export const gnarledBark = paint('gnarled_bark', 0x6f6250, 'Wood');
export const eel = paint('eel', 0x2f5560, 'Wood');
export const eelBelly = paint('eel_belly', 0xb9c2a4, 'Wood');
export const bellCopper = paint('fen_copper', 0xc47a3e, 'Wood');
export const sleeper = paint('sleeper', 0xe0a888, 'Wood');
export const heronGrey = paint('heron_grey', 0x9fb0ba, 'Wood');
export const heronWhite = paint('heron_white', 0xf3f2ea, 'Wood');

/** What burns in a lamp whose panes are eelskin. */
export const greenLight = paint('eelGlow', 0x7f9a4c, null);
/** The same flame behind a wall of withies, which have been browned by it for a hundred years. */
export const basketLight = paint('eelGlow', 0x8a5526, null);
