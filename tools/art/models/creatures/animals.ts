// Beasts that take their colour from the world are painted pale: the tint is multiplied in.
import type { ArtRow } from '../../pipeline/artRow';
import { type Figure, sculpt, writeFigure } from '../kit/body';
import { dye, glow } from '../kit/paint';
import { bear, bearParts } from './bear';
import { coat, quadruped } from './beastFigure';
import { boar, boarParts } from './boar';
import { cat, catParts } from './cat';
import { sheep, sheepParts } from './sheep';
import { spider, spiderParts } from './spider';
import { spiderClips } from './spiderRig';
import { beastColors, wolf, wolfCoat, wolfParts } from './wolf';

/**
 * The keys become file names. The values are functions, so listing the animals sculpts nothing.
 */
const animals: Record<string, () => Figure> = {
  wolf: () => quadruped(wolf, wolfParts(), { fur: wolfCoat }),
  // The wolf's own frame with other parts and colours. What is given here replaces the entry of
  // that name in beastColors; the rest of the palette stays.
  greyjaw: () =>
    quadruped(wolf, wolfParts(true), { fur: coat(0x4a4856, 0x7c7a84, 0xc4c2c4, 0xfaf6ee), eye: glow(0xffa23a) }),
  wild_boar: () =>
    quadruped(boar, boarParts(), { fur: coat(0x584640, 0x9a7a60, 0xc4a280, 0xf6ead4), snout: dye(0xe0a094) }),
  bear_form: () => quadruped(bear, bearParts(), { fur: coat(0x543a2c, 0x84583a, 0xa87c52, 0xdcc098) }),
  cat_form: () => quadruped(cat, catParts(), { fur: coat(0x3c2c30, 0xb0743a, 0xdca258, 0xf4e6c8), eye: dye(0x9ee05a) }),
  // The sheep's frame and parts again, told apart by file name and colours.
  alpaca: () => quadruped(sheep, sheepParts(), { wool: dye(0xf4ecdc), fur: dye(0x6a5a56), snout: dye(0xd89a94) }),
  // `quadruped` works from fore and hind paws and adds four-legged clips, so the spider puts its
  // figure together itself, beastColors included, and is not shifted along z.
  spider: () => ({
    pieces: sculpt(spiderParts(), spider.rig),
    rig: spider.rig,
    clips: spiderClips(spider),
    palette: { ...beastColors, fur: coat(0x54445e, 0x7c6688, 0xc09a70, 0xf8d878), ember: glow(0xff5a3a) },
  }),
};

export const rows: ArtRow[] = Object.entries(animals).map(([file, figure]) => ({
  path: `/models/creatures/${file}.glb`,
  wave: 1,
  cost: 2,
  // The figure is built afresh at each call, and not before.
  make: () => writeFigure('body', figure()),
}));
