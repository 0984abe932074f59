/*
 * Pairs each entry of the decor catalogue with the function of the same key that models it, and
 * makes an art row from its url, that function and its size. The lamp is added by hand with its
 * own path.
 */
import { hedgewickDecor } from '../../../../src/game/content/models/decor/hedgewick';
import type { ArtRow } from '../../pipeline/artRow';
import { hedgeRow } from '../foliage/hedgeRow';
import * as beds from './beds';
import { broodyInn, peacockTavern } from './birds';
import { spiralChapel } from './chapel';
import { clippedHouse, tallHouse } from './houses';
import { topiaryLamp } from './lamp';
import { greatShears, shearHandles } from './shears';
import * as works from './works';

/**
 * Keys must match the catalogue's. Among equal names the last wins, so beds would override works.
 */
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

export const rows: ArtRow[] = [
  ...Object.entries(hedgewickDecor).map(([key, { url, size }]) =>
    hedgeRow(url, builders[key as keyof typeof hedgewickDecor], size),
  ),
  hedgeRow('/models/props/streetlamp_evergarden_flower.glb', topiaryLamp, [1.1, 5.12, 1.1]),
];
