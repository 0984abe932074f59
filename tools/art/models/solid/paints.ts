/**
 * What a thing is made of decides the relief that the game lays over it. `Hedge`, `Rose` and `Twig` get painted leaves
 * instead, from `hedgeRow`.
 */
export type Stuff =
  | 'Stone'
  | 'Plaster'
  | 'Wood'
  | 'Roof'
  | 'Thatch'
  | 'Felt'
  | 'Rawhide'
  | 'Clay'
  | 'Snow'
  | 'Petal'
  | 'Paper'
  | 'Rind'
  | 'Metal'
  | 'Cloth'
  | 'Rock'
  | 'Bark'
  | 'Hedge'
  | 'Rose'
  | 'Twig'
  | 'Leaves'
  | 'Glass'
  | 'Water';

/** Large paper with a lamp behind it. All its paints have this name, and so run into each other. */
export const LIT_PAPER = 'wallGlow';

/** What has no edges of its own: its faces share their light and colours wherever they meet at less than a corner. */
export const SOFT: ReadonlySet<string> = new Set<Stuff | typeof LIT_PAPER>([
  'Thatch',
  'Felt',
  'Rawhide',
  'Clay',
  'Snow',
  'Petal',
  'Paper',
  'Rind',
  'Hedge',
  LIT_PAPER,
]);

export interface Paint {
  name: string;
  /** sRGB. */
  hex: number;
  /** Null: it shines, and keeps a mesh of its own. */
  stuff: Stuff | null;
}

export const paint = (name: string, hex: number, stuff: Stuff | null): Paint => ({ name, hex, stuff });

// The town's atlas is chosen by these very colours: see `townSurfaces`.
export const stone = paint('light_stone', 0xa9a69c, 'Stone');
export const warmStone = paint('warm_stone', 0xb9ab8c, 'Stone');
export const greyStone = paint('masonry', 0x7d7f80, 'Stone');
export const darkStone = paint('dark_stone', 0x4c4e52, 'Stone');
export const plaster = paint('plaster', 0xe2cfa8, 'Plaster');
export const oak = paint('walnut_plank', 0x8a5a32, 'Wood');
export const timber = paint('timber_beam', 0x5d4330, 'Wood');
export const townBlue = paint('cobalt_planks', 0x2f5fb0, 'Wood');
export const blueRoof = paint('cobalt_roof', 0x2a5f96, 'Wood'); // a deeper blue turns violet in warm light
export const redRoof = paint('red_roof', 0xa5482f, 'Wood');
export const greenRoof = paint('green_roof', 0x4f7a55, 'Wood');
export const gold = paint('gold_trim', 0xc8962f, 'Metal');
export const iron = paint('iron_band', 0x3a3836, 'Metal');
export const leather = paint('leather', 0x5a3a24, 'Cloth');
export const awning = paint('canvas', 0xe9ddbe, 'Cloth');

export const steel = paint('steel', 0x9aa1a8, 'Metal');
export const copper = paint('copper', 0xb8683a, 'Metal');
export const paleWood = paint('pale_wood', 0xc9a46a, 'Wood');
export const driftwood = paint('driftwood', 0x857460, 'Wood');
export const bark = paint('bark', 0x6b5440, 'Bark');
export const rock = paint('rock', 0x8a857c, 'Rock');
export const mud = paint('mud', 0x8b7352, 'Plaster');
export const soil = paint('soil', 0x5f4630, 'Plaster');
export const linen = paint('linen', 0xfbf4e4, 'Cloth');
export const sacking = paint('sacking', 0xbfa577, 'Cloth');
export const redCloth = paint('red_cloth', 0xb0413e, 'Cloth');
export const lilac = paint('lilac_cloth', 0x8e6fb5, 'Cloth');
export const saffron = paint('saffron_cloth', 0xe9b64c, 'Cloth');
export const teal = paint('teal_cloth', 0x3f9a96, 'Cloth');
export const straw = paint('straw', 0xd2ab55, 'Leaves');
export const thatch = paint('thatch', 0xb8914a, 'Leaves');
export const leaf = paint('leaf', 0x5e8a3e, 'Leaves');
export const paleLeaf = paint('pale_leaf', 0x8fb86a, 'Leaves');
export const pumpkin = paint('pumpkin', 0xd9772b, 'Leaves');
export const blossom = paint('blossom', 0xd4566e, 'Leaves');
export const bone = paint('bone', 0xdcd3ba, 'Plaster');
export const gloom = paint('gloom', 0x241f2b, 'Leaves');
export const water = paint('water', 0x2c5f78, 'Leaves');

/** Panes and lantern glass: the game lights them at dusk. */
export const pane = paint('paneGlow', 0xffb25a, null);
export const ember = paint('emberGlow', 0xff6a2a, null);
export const crystal = paint('crystalGlow', 0x7fe6f2, null);
export const witchlight = paint('witchGlow', 0xb98cff, null);
/** Catches the eye on things to be picked up. */
export const glint = paint('glintGlow', 0xffe39a, null);
