import { hedgewickDecor } from '../../../../src/game/content/models/decor/hedgewick';
import type { ArtRow } from '../../pipeline/artRow';
import { modelRow } from '../solid/modelRow';
import * as beds from './beds';
import { broodyInn, peacockTavern } from './birds';
import { spiralChapel } from './chapel';
import { clippedHouse, tallHouse } from './houses';
import { topiaryLamp } from './lamp';
import { greatShears, shearHandles } from './shears';
import * as works from './works';

const builders = {
  clippedHouse,
  tallHouse,
  broodyInn,
  peacockTavern,
  spiralChapel,
  greatShears,
  shearHandles,
  ...works,
  ...beds,
};

/** White paint takes no more relief than leaves do, so each is one mesh, and all are one material. */
export const rows: ArtRow[] = [
  ...Object.entries(hedgewickDecor).map(([key, { url, size }]) =>
    modelRow(url, builders[key as keyof typeof hedgewickDecor], { size, bodyName: 'Leaves' }),
  ),
  modelRow('/models/props/streetlamp_evergarden_flower.glb', topiaryLamp, { bodyName: 'Leaves' }),
].map((row) => ({ ...row, wave: 2 }));
