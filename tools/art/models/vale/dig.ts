// A mine's surroundings.

import { at } from '../solid/faces';
import { beddedRock, looseStones } from '../solid/growth';
import * as p from '../solid/paints';
import { around, type SolidModel, spread } from '../solid/solidModel';
import * as wares from '../solid/wares';

const spoil = p.paint('spoil', 0x6f6357, 'Rock');
const verdigris = p.paint('verdigris', 0x4fb59a, 'Rock');

export function crag(model: SolidModel): void {
  // Four rocks make one mass: the tallest stands furthest back, and the two lowest stand in front
  // to step it down towards +z.
  beddedRock(model, at(0.7, 0, -0.4), [3.3, 7.2, 2.6], { narrowing: 0.5 });
  beddedRock(model, at(-2, 0, 0.3), [2.4, 4.9, 2.1], { narrowing: 0.45 });
  beddedRock(model, at(-0.3, 0, 1.7), [1.3, 3.2, 1.1], { bed: 0.8, narrowing: 0.5 });
  beddedRock(model, at(2.2, 0, 1.6), [1.7, 2.1, 1.3], { bed: 0.7 });
}

/** Low rock with a seam of copper in it. */
export function outcrop(model: SolidModel): void {
  beddedRock(model, at(0.3, 0, 0, 0, 0, 0.16), [1.3, 1.9, 1], { bed: 0.5, narrowing: 0.45, turf: false });
  beddedRock(model, at(-0.9, 0, 0.3, 1, 0, 0.1), [0.8, 0.9, 0.75], { bed: 0.4, turf: false });
  for (const [k, angle] of around(9).entries()) {
    // The same sine drives x and height, so the ring is tilted: it climbs from 0.45 at the left to
    // 1.05 at the right and reads as one slanting seam.
    const place = at(0.2 + Math.sin(angle), 0.75 + 0.3 * Math.sin(angle), 0.8 * Math.cos(angle), angle);
    // Every third lump, three of the nine, has turned green.
    model.lump(place, [0.24, 0.09, 0.14], k % 3 ? p.copper : verdigris);
  }
}

export function spoilHeap(model: SolidModel): void {
  const cone: [number, number][] = [
    [2.5, 0],
    [2, 0.3],
    [1.3, 1],
    [0.5, 1.6],
    [0, 1.72],
  ];
  model.turned(at(0, 0, 0), cone, spoil, { sides: 15, rough: 0.08, vary: 0.1 });
  for (const angle of around(46)) {
    // The square root pushes stones outward, where there is more ground to cover. A plain random
    // number would crowd them round the top.
    const [out, size] = [0.4 + 2.1 * Math.sqrt(model.random()), 0.1 + 0.16 * model.random()];
    // Follows the slope of the cone: 1.15 high at a distance of 1. Beyond about 2.36 the line
    // would sink too low, and 0.06 keeps the stones on the ground.
    const place = at(out * Math.sin(angle), Math.max(0.06, 1.95 - 0.8 * out), out * Math.cos(angle), angle);
    model.lump(place, [size * 1.3, size, size], model.pick([p.rock, p.rock, p.soil, spoil, p.greyStone]));
  }
  model.beam([0.5, 1.4, 0.4], [0.85, 2.15, 0.6], 0.06, p.paleWood);
  model.box(at(0.45, 1.3, 0.38, 0.9, 0.4), [0.3, 0.36, 0.03], p.steel);
}

/** Along x. */
export function rails(model: SolidModel): void {
  // Sleepers lie 0.8 apart from -1.6, so a second length set 4 further along x carries on at the
  // same spacing.
  for (const x of spread(-1.6, 1.6, 5))
    model.box(at(x, 0, model.stray(0.05), model.stray(0.07)), [0.28, 0.14, 1.4], model.pick([p.timber, p.driftwood]), {
      vary: 0.2,
    });
  // Pieces of 1.02 at steps of 1 overlap by 0.02. Without jitter they stay in line and look like
  // one rail.
  for (const z of [-0.45, 0.45])
    for (const x of spread(-1.5, 1.5, 4)) model.box(at(x, 0.13, z), [1.02, 0.1, 0.08], p.steel, { jitter: 0, vary: 0 });
}

export function lanternPost(model: SolidModel): void {
  model.beam([-0.4, 0, 0], [-0.35, 2.9, 0], 0.17, p.oak);
  model.beam([-0.55, 2.7, 0], [0.55, 2.75, 0], 0.12, p.oak);
  model.beam([-0.36, 2.15, 0], [0.1, 2.7, 0], 0.08);
  model.beam([0.38, 2.5, 0], [0.38, 2.72, 0], 0.03, p.iron);
  wares.lantern(model, at(0.38, 1.95, 0), 0.8, p.glint);
  // `looseStones` is given a spread but no place, so the frame is moved to the foot of the post.
  model.within(at(-0.4, 0, 0), () => looseStones(model, [0.25, 0.25], 5, 0.26));
}
