import { figureRows } from '../kit/figureRows';
import { dye } from '../kit/paint';
import { coat, quadruped } from './beastFigure';
import { horse, horseParts } from './horse';

const cobColors = {
  fur: coat(0x4a342c, 0x96603a, 0xc08850, 0xf6ecd8),
  hair: coat(0x2e2428, 0x4a3830, 0x6a5040),
  eye: dye(0x6a4228),
};

export const rows = figureRows({ stable_horse: () => quadruped(horse, horseParts(true), cobColors, 'butt') }, 2);
