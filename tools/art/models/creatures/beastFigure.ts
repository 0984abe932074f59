// From a four-legged beast's parts to its finished figure.

import { type Figure, type Part, sculpt } from '../kit/body';
import { plus } from '../kit/maths';
import type { Palette } from '../kit/paint';
import { type JointRow, makeRig } from '../kit/rig';
import type { Clips } from './looseClips';
import type { Beast } from './quadruped';
import { quadrupedClips } from './quadrupedClips';
import { beastColors, wolfCoat } from './wolf';

/** Up to four colours, from the saddle to the belly. */
export const coat = (...colors: number[]) => ({ ...wolfCoat, colors });

/** Moved so that it turns about the point midway between its feet. `gaits` replace the trot and the gallop. */
export function quadruped(beast: Beast, parts: Part[], colors: Palette, gaits?: Clips): Figure {
  const shift = [0, 0, -(beast.paws.fore + beast.paws.hind) / 2];
  const joints = Object.entries(beast.rig.joints).map(([name, [parent, place]]): [string, JointRow] => [
    name,
    [parent, parent ? plus(place, shift) : place],
  ]);
  const pieces = sculpt(parts, beast.rig).map((piece) => ({
    ...piece,
    vertices: piece.vertices.map((vertex) => ({ ...vertex, place: plus(vertex.place, shift) })),
  }));
  const clips = { ...quadrupedClips(beast), ...gaits };
  for (const { moves } of Object.values(clips)) moves.hips = Array.from(moves.hips, (v, i) => v + shift[i % 3]);
  return { pieces, rig: makeRig(Object.fromEntries(joints), {}), clips, palette: { ...beastColors, ...colors } };
}
