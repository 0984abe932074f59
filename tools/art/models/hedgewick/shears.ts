// The shears of Hedgewick: nobody uses them, it's more of a religion. What they were about to cut has gone on growing.

import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { grownOut, rose, swelling } from './hedge';
import { ladder } from './joinery';
import { blade, box, brass, darkLacquer, lacquer, pane, roses, weathered, whetted, yew } from './paints';

/** Yards. */
const PIVOT = 3.9;
const OPEN = 0.58; // radians, each blade
const LENGTH = 7;
const HIP = { x: 1.8, down: 1 };
const FOOT = 3.2;

/** On the plane of a blade that points up: the cutting edge runs along x 0, and the back bulges toward +x. */
function shearBlade(model: SolidModel): void {
  const shares = [-0.1, 0.02, 0.14, 0.3, 0.48, 0.66, 0.82, 0.93, 1];
  const section = (share: number) => {
    const back = share < 0 ? 0.8 : 1.45 * (1 - share ** 2.2) ** 0.8 + 0.02;
    const ridge = Math.min(0.42, 0.5 * back);
    const y = share * LENGTH;
    const thick = 0.22 * (1 - 0.7 * share);
    const point = (x: number, z: number): Triple => [x, y, z];
    return {
      edge: point(-0.12, 0),
      front: point(ridge, thick),
      back: point(ridge, -thick),
      spine: [point(back, 0.6 * thick), point(back, -0.6 * thick)],
    };
  };
  for (let k = 1; k < shares.length; k++) {
    const [low, high] = [section(shares[k - 1]), section(shares[k])];
    model.face([low.edge, low.front, high.front, high.edge], whetted);
    model.face([low.back, low.edge, high.edge, high.back], whetted);
    model.face([low.front, low.spine[0], high.spine[0], high.front], blade);
    model.face([low.spine[1], low.back, high.back, high.spine[1]], blade);
    model.face([low.spine[0], low.spine[1], high.spine[1], high.spine[0]], blade, 0.8);
  }
}

/** From the pivot to the ground. */
function shearHandle(model: SolidModel, side: number, z: number): void {
  const [hip, foot]: Triple[] = [
    [side * HIP.x, PIVOT - HIP.down, z],
    [side * FOOT, 0, 0],
  ];
  model.beam([-0.15 * side, PIVOT + 0.2, z], [hip[0], hip[1] - 0.1, z], 0.6, blade, 0.3);
  const down = Math.hypot(foot[0] - hip[0], hip[1], z);
  const lean = Math.atan2(foot[0] - hip[0], hip[1]);
  model.within(at(foot[0], 0, 0, 0, 0, lean), () => {
    lathe(model, at(0, 0, 0), [0.62, 0, 0.66, 0.28, 0.5, 0.5, 0.36, 0.75], darkLacquer, 9);
    lathe(model, at(0, 0, 0), [0.36, 0.7, 0.48, 1.3, 0.48, 2, 0.38, down - 0.7], lacquer, 9);
    lathe(model, at(0, 0, 0), [0.42, down - 0.75, 0.46, down - 0.45, 0.4, down + 0.12, 0, down + 0.2], brass, 9);
  });
}

/** Up one handle, round the pivot, and on. */
function climber(model: SolidModel): void {
  const knee = PIVOT - HIP.down;
  for (const [k, y] of spread(0.3, PIVOT - 0.3, 11).entries()) {
    const x = y < knee ? FOOT - ((FOOT - HIP.x) * y) / knee : (HIP.x * (PIVOT - y)) / HIP.down;
    const turn = 2.2 * k;
    const place: Triple = [x + 0.42 * Math.cos(turn), y, 0.5 * Math.sin(turn)];
    model.lump(at(...place), [0.44, 0.36, 0.4], model.pick([yew[2], box[0], box[1]]), { rough: 0.25 });
    rose(model, [place[0] + 0.3 * Math.cos(turn), y + 0.05, 0.78 * Math.sin(turn)], 0.24, roses[k % 2]);
  }
}

/** One goes in and out between them. */
export function shearHandles(model: SolidModel): void {
  for (const side of bothSides) shearHandle(model, side, -0.17 * side);
  climber(model);
  ladder(model, at(-3.9, 0, 1.75, 0, -0.17, -0.4), 7, 0.8);
}

export function greatShears(model: SolidModel): void {
  // Each edge looks at the other.
  for (const side of bothSides)
    model.within(at(0, PIVOT, 0.17 * side, 0, 0, -side * OPEN).multiply(at(0, 0, 0, side > 0 ? 0 : Math.PI)), () =>
      shearBlade(model),
    );
  model.disc(at(0, PIVOT, -0.5), 0.6, 1, brass, 10);
  model.disc(at(0, PIVOT, -0.62), 0.28, 1.24, weathered, 6);
  bush(model);
}

/** One half of it was cut to a ball. Then he got tired. */
function bush(model: SolidModel): void {
  const [y, radius] = [PIVOT + 2.85, 1.4];
  lathe(model, at(0, PIVOT, 0), [0.26, 0, 0.18, 1.7], yew[0], 6);
  swelling(model, at(0, y, 0), [radius, radius, radius], { paints: [box], sides: 14, rows: 8 });
  const wild = spread(-0.9, 1.25, 7).flatMap((height, row) =>
    spread(0.35, 2.8, 5).map((turn) => {
      const angle = turn + 0.2 * (row % 2);
      return at(0, y, 0, angle).multiply(
        at(0, radius * Math.sin(height), 0.96 * radius * Math.cos(height), 0, 1.1 - 0.7 * height),
      );
    }),
  );
  grownOut(model, wild, 0.75, 4);
  for (const [k, turn] of spread(0, 5.5, 8).entries()) {
    const height = k % 2 ? -0.35 : 0.3;
    const place = at(0, y, 0, turn).multiply(at(0, radius * Math.sin(height), radius * Math.cos(height)));
    model.lump(place, [0.2, 0.2, 0.2], pane, { rough: 0 });
  }
}
