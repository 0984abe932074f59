// What lies about in Highwatch, trodden into the snow or shovelled out of the way of it.

import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { granite, quoin, watchBlue } from './paints';
import { drift } from './snowfall';

const RANKS = 6;
const FILES = 7;
const APART = 1.18;

function flat(
  model: SolidModel,
  x: number,
  z: number,
  [half, deep]: readonly [number, number],
  y: number,
  paint: p.Paint,
  tone = 1,
): void {
  const corners: Triple[] = [
    [x - half, y, z + deep],
    [x + half, y, z + deep],
    [x + half, y, z - deep],
    [x - half, y, z - deep],
  ];
  model.face(corners, paint, tone);
}

/** Where each of the watch stands to be counted. Forty-one stones are worn, and one has just been painted. */
export function musterStones(model: SolidModel): void {
  for (const [rank, z] of spread(-APART * (RANKS - 1) * 0.5, APART * (RANKS - 1) * 0.5, RANKS).entries())
    for (const [file, x] of spread(-APART * (FILES - 1) * 0.5, APART * (FILES - 1) * 0.5, FILES).entries()) {
      const isYours = rank === RANKS - 1 && file === (FILES - 1) / 2;
      const place = at(x + model.stray(0.03), 0, z + model.stray(0.03), model.stray(0.05));
      model.within(place, () => {
        model.box(at(0, 0, 0), [0.74, 0.12, 0.74], isYours ? watchBlue : model.pick([quoin, quoin, granite[2]]), {
          taper: 0.94,
          vary: 0.1,
        });
        for (const side of bothSides)
          model.within(at(0.12 * side, 0, 0.03, -0.3 * side), () => {
            flat(model, 0, 0, [0.07, 0.17], 0.13, isYours ? p.linen : granite[0], 0.85);
          });
      });
    }
}

/** Shovelled aside, or blown there: it hides where a house ends and the hill begins. */
export function snowBank(model: SolidModel): void {
  drift(model, at(0, 0, -0.1), 5.2, 1.2, 0.55);
  drift(model, at(0, 0, -0.1, Math.PI), 5.2, 0.7, 0.55);
}

/** Boards for whoever has only summer boots. */
export function duckboards(model: SolidModel): void {
  for (const x of [-0.4, 0.4]) model.box(at(x, 0, 0), [0.1, 0.11, 3], p.driftwood);
  for (const z of spread(-1.4, 1.4, 11))
    model.box(at(model.stray(0.05), 0.1, z, model.stray(0.05)), [1.15, 0.05, 0.2], p.driftwood, { vary: 0.25 });
}
