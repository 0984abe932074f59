import type { ArtRow } from '../../pipeline/artRow';
import { type Figure, writeFigure } from '../kit/body';
import { valorsteed } from './valorsteed';

const mounts: Record<string, () => Figure> = { valorsteed };

export const rows: ArtRow[] = Object.entries(mounts).map(([key, figure]) => ({
  path: `/models/mounts/${key}.glb`,
  wave: 2,
  cost: 2,
  make: () => writeFigure('body', figure()),
}));
