import { LIT_PAPER, paint } from '../solid/paints';

export const honey = paint('honey_board', 0xc9853a, 'Wood');
export const paleHoney = paint('pale_honey', 0xe2ac5e, 'Wood');
/** Boiled sap, which keeps out the damp: it draws the frames dark on gold. */
export const molasses = paint('molasses_beam', 0x4c2918, 'Wood');
export const underRoof = paint('under_roof', 0x5c1a14, 'Wood');
/** No leaf falls here, so people cut theirs for their roofs. */
export const cutLeaves = [0x8e2217, 0x9f2a1a, 0xb23a1c, 0xc9591f, 0x84201c, 0xd98a2c].map((hex, k) =>
  paint(`cut_leaf_${k}`, hex, 'Wood'),
);
/** Trodden since before anybody swept. */
export const floorLeaves = [0x8c3a24, 0x7e2f20, 0x98472a, 0x732a1e, 0x8a4028].map((hex, k) =>
  paint(`floor_leaf_${k}`, hex, 'Wood'),
);
export const mapleBark = paint('maple_bark', 0x94694c, 'Bark');
export const plinth = paint('plinth_stone', 0xb59a72, 'Stone');
export const rind = paint('pumpkin_rind', 0xe07a22, 'Rind');
export const oldRind = paint('old_rind', 0xc65a1c, 'Rind');
export const flesh = paint('pumpkin_flesh', 0xf2b04e, 'Rind');
export const stalk = paint('pumpkin_stalk', 0x6f7434, 'Wood');
export const sheafStraw = paint('sheaf_straw', 0xe3bf66, 'Thatch');
export const paleStraw = paint('pale_straw', 0xf3da94, 'Thatch');
export const ribbon = paint('harvest_ribbon', 0xa3221c, 'Cloth');
export const brass = paint('lantern_brass', 0xd9a441, 'Metal');

// It has never been allowed to get dark here: paper shines by day as well.
export const paper = paint('paperGlow', 0xdc8434, null);
/** Of walls and all else that is large: by night so much of it would drown the town in light. */
export const wall = paint(LIT_PAPER, 0xca8230, null);
/** From where the paper is only warm to where the lamp stands behind it. */
export const litPapers = [0x98481a, 0xb06224, 0xc67d30, 0xd8983e, 0xe0aa50, 0xe8be6c].map((hex) =>
  paint(LIT_PAPER, hex, null),
);
export const oiledPaper = paint('oiled_paper', 0xf0bd72, 'Paper');
export const creamPaper = paint('creamGlow', 0xdca25a, null);
export const redPaper = paint('vermilionGlow', 0xd24424, null);
export const papers = [paper, paper, creamPaper, redPaper];
export const amber = paint('amberGlow', 0xd87a16, null);
/** In the floor, where it only glimmers. */
export const oldAmber = paint('oldGlow', 0x9a581a, null);
/** Cords belong to their lanterns, and so cost nothing and throw no shadow. */
export const cord = paint('cordGlow', 0x2c180c, null);
export const mast = paint('mastGlow', 0x5a3a1c, null);
