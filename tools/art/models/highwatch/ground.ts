// What lies about in Highwatch, trodden into the snow or shovelled out of the way of it.

import { at } from '../solid/faces';
import * as p from '../solid/paints';
import { type SolidModel, spread } from '../solid/solidModel';
import { bank } from './snowfall';

/** Shovelled aside, or blown there: it hides where a house ends and the hill begins. */
export function snowBank(model: SolidModel): void {
  bank(model, at(0, 0, -0.1), 5.2, [1.25, 0.75], 0.65);
}

/** Boards for whoever has only summer boots. */
export function duckboards(model: SolidModel): void {
  for (const x of [-0.4, 0.4]) model.box(at(x, 0, 0), [0.1, 0.11, 3], p.driftwood);
  for (const z of spread(-1.4, 1.4, 11))
    model.box(at(model.stray(0.05), 0.1, z, model.stray(0.05)), [1.15, 0.05, 0.2], p.driftwood, { vary: 0.25 });
}
