// What has come down on Wyrmwatch, and what nobody has had time to pick up.

import { drift } from '../highwatch/snowfall';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { around, type SolidModel, spread } from '../solid/solidModel';
import { greatBolt } from './bolts';
import { onPanel, type Panel } from './hides';
import { ash, charred, clay, ink, lime } from './paints';

/** Some of it is mountain, some is the last garrison, and some was on the roof yesterday. */
export function ashBank(model: SolidModel): void {
  for (const x of [-0.95, 0.75]) drift(model, at(x + model.stray(0.15), 0, -0.1), 1.75, 0.85, 0.5, ash);
  drift(model, at(0, 0, -0.1, Math.PI), 3.4, 0.45, 0.45, ash);
  for (const [x, z] of [
    [-1.3, 0.42],
    [-0.1, 0.3],
    [0.35, 0.62],
    [1.35, 0.35],
  ])
    model.lump(at(x, 0.08, z, 3 * model.random()), [0.17, 0.13, 0.14], model.pick([charred, charred, clay[0]]));
  model.beam([-0.55, 0.04, 0.75], [0.15, 0.34, 0.1], 0.14, charred, 0.06);
}

/** It missed. */
export function spentBolt(model: SolidModel): void {
  // A buried bolt has its origin where the shaft goes in and its feathers at the far end, so the
  // lumps below lie round the hole and not round the feathers.
  greatBolt(model, at(-0.3, 0, 0, Math.PI / 2, 0.24), { length: 3.7, thick: 0.19, isBuried: true });
  for (const turn of around(7))
    model.lump(at(0.5 * Math.sin(turn) - 0.25, 0.05, 0.5 * Math.cos(turn)), [0.26, 0.16, 0.22], charred);
}

/** What the quartermaster hasn't got. It is longer than the square. */
export function longList(model: SolidModel): void {
  const half = 0.34;
  // The middle of the paper, in 15 spots along 6.2 yards, swinging up to 0.55 to either side.
  const way = spread(0, 1, 15).map((share): Triple => [0.55 * Math.sin(5.2 * share), 0.1, 6.2 * share - 3.1]);
  // Steps half a width sideways from the line between the two neighbouring spots; at either end
  // the spot itself stands in for the missing one. The result hangs on `k` and `side` alone, so
  // two lengths that meet share their corners and leave no gap. Odd spots lie 0.03 higher, which
  // makes the folds.
  const edge = (k: number, side: number): Triple => {
    const [from, to] = [way[Math.max(0, k - 1)], way[Math.min(way.length - 1, k + 1)]];
    const [dx, dz] = [to[0] - from[0], to[2] - from[2]];
    const size = (side * half) / Math.hypot(dx, dz);
    return [way[k][0] + dz * size, way[k][1] + 0.03 * (k % 2), way[k][2] - dx * size];
  };
  for (let k = 1; k < way.length; k++) {
    const length: Panel = [edge(k - 1, -1), edge(k, -1), edge(k, 1), edge(k - 1, 1)];
    model.face([...length], lime, k % 2 ? 1 : 0.93);
    // Here `u` runs along the list and `v` across it. The height is fixed at 0.14 because the
    // folds reach 0.13: ink that followed the paper would lie in its plane.
    const written = (u: number, v: number): Triple => {
      const [x, , z] = onPanel(length, u, v);
      return [x, 0.14, z];
    };
    for (const u of [0.25, 0.7]) {
      const end = 0.6 + 0.28 * model.random();
      model.face([written(u, 0.1), written(u + 0.18, 0.1), written(u + 0.18, end), written(u, end)], ink);
    }
  }
  // What is still rolled up. Its axis lies as high as its radius, 0.13, so it rests on the ground,
  // and it is 0.8 long, centred on the last spot.
  const end = way[way.length - 1];
  lathe(model, at(end[0] - 0.4, 0.13, end[2], 0, 0, -Math.PI / 2), [0, 0, 0.13, 0, 0.13, 0.8, 0, 0.8], lime, 8);
}
