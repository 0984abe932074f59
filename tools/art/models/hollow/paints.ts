import { paint } from '../solid/paints';

export const livingWood = paint('living_wood', 0xb08c8c, 'Bark');
export const root = paint('hollow_root', 0x7a5a70, 'Bark');
export const petals = [0xe08ac0, 0xb878d0, 0xf0a8c8].map((hex, k) => paint(`hollow_leaf_${k}`, hex, 'Leaves'));
/** From stalk to tip: each turns from the dusk it grew in to the last light. */
export const roofPetals = [
  [0x8448ac, 0xc474c4, 0xf2a4cc, 0xffdce8],
  [0x6c42a8, 0xa06acc, 0xcc98e0, 0xf0d0f6],
  [0x9450aa, 0xd888c4, 0xfabcd0, 0xffe6e8],
].map((stops, k) => stops.map((hex, stop) => paint(`roof_petal_${k}_${stop}`, hex, 'Petal')));
export const underPetals = paint('under_petals', 0x4a2a6c, 'Petal');
export const tealLeaf = [0x2c7f80, 0x4fb7ae, 0x8fdccb].map((hex, k) => paint(`teal_leaf_${k}`, hex, 'Petal'));
export const teal = paint('hollow_teal', 0x4fb7ae, 'Leaves');
export const duskStone = paint('dusk_stone', 0xa79cba, 'Stone');
/** With years of soot on them. */
export const furnaceStones = [0x6f6584, 0x7d7292, 0x625876].map((hex, k) => paint(`furnace_stone_${k}`, hex, 'Stone'));
export const amethyst = paint('amethyst', 0x9a62d8, 'Metal');
export const amethystGlow = paint('amethystGlow', 0xc88cff, null);
export const roseGlow = paint('roseGlow', 0xff9fd8, null);
export const tealGlow = paint('tealGlow', 0x7ff0e0, null);
/** No crystal, which is dark where it looks down. */
export const gillGlow = paint('gillGlow', 0x7ff0e0, null);
/** The Hollow's dusk never ends, so its windows are never dark. */
export const hearth = paint('hearthGlow', 0xffc878, null);
