import { paint } from '../solid/paints';

export const livingWood = paint('living_wood', 0xb08c8c, 'Bark');
export const root = paint('hollow_root', 0x7a5a70, 'Bark');
export const petals = [0xe08ac0, 0xb878d0, 0xf0a8c8].map((hex, k) => paint(`hollow_leaf_${k}`, hex, 'Leaves'));
export const teal = paint('hollow_teal', 0x4fb7ae, 'Leaves');
export const duskStone = paint('dusk_stone', 0xa79cba, 'Stone');
export const amethyst = paint('amethyst', 0x9a62d8, 'Metal');
export const amethystGlow = paint('amethystGlow', 0xc88cff, null);
export const roseGlow = paint('roseGlow', 0xff9fd8, null);
export const tealGlow = paint('tealGlow', 0x7ff0e0, null);
/** The Hollow's dusk never ends, so its windows are never dark. */
export const hearth = paint('hearthGlow', 0xffc878, null);
