import type { ArtRow } from '../../pipeline/artRow';
import { type Figure, writeFigure } from './body';

/** The rows of a family of bodies, from its figures by file name. */
export const figureRows = (figures: Record<string, () => Figure>, wave = 1): ArtRow[] =>
  Object.entries(figures).map(([file, figure]) => ({
    path: `/models/creatures/${file}.glb`,
    wave,
    cost: 2,
    make: () => writeFigure('body', figure()),
  }));
