import { at, type Triple } from '../solid/faces';
import { gold, oak, type Paint, timber } from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';

const FLARE = 0.12; // yards that the middle of a slope hangs in

export interface GableRoof {
  /** Along the ridge, which runs along x. */
  length: number;
  /** From the ridge to each eave, seen from above. */
  run: number;
  eaves: number;
  ridge: number;
  paint: Paint;
  /** As a share of the length. */
  sag?: number;
  /** Of a house's shingles: smaller for a well or a dormer. */
  shingle?: number;
}

/** Two slopes of uneven shingles under a sagging ridge, with curved boards along their ends. */
export function gableRoof(
  model: SolidModel,
  { length, run, eaves, ridge, paint, sag = 0.035, shingle = 1 }: GableRoof,
): void {
  const half = length / 2;
  const rows = Math.max(2, Math.round(Math.hypot(run, ridge - eaves) / (0.62 * shingle)));
  for (const side of bothSides) {
    const slope = (x: number, up: number, lift: number): Triple => {
      const hang = sag * length * (1 - (x / half) ** 2) * up + FLARE * shingle * Math.sin(up * Math.PI);
      return [side * x, eaves + (ridge - eaves) * up - hang + lift, side * run * (1 - up)];
    };
    for (let row = 0; row < rows; row++) {
      const top = Math.min(1, (row + 1.3) / rows);
      for (let left = -half, right = left; left < half - 0.01; left = right) {
        right = left + model.pick([0.5, 0.68, 0.88]) * shingle;
        if (right > half - 0.25 * shingle) right = half;
        const tone = 0.93 + model.stray(0.15);
        const lift = (0.13 + model.stray(0.035)) * shingle;
        const foot = Math.max(0, (row + model.stray(0.13)) / rows);
        const [a, b] = [slope(left + 0.012, foot, lift), slope(right - 0.012, foot, lift)];
        model.face([a, b, slope(right - 0.012, top, 0.02), slope(left + 0.012, top, 0.02)], paint, tone);
        model.face([slope(left, foot, -0.02), slope(right, foot, -0.02), b, a], paint, tone * 0.8); // the lip
      }
    }
    // Boards under the shingles, else the sky shines through the joints.
    const strips = spread(-half, half, 2 + Math.round(length / 1.6));
    for (let k = 1; k < strips.length; k++) {
      for (const [from, to] of [
        [0, 0.5],
        [0.5, 1],
      ]) {
        const corners = [
          slope(strips[k - 1], from, -0.03),
          slope(strips[k], from, -0.03),
          slope(strips[k], to, -0.03),
          slope(strips[k - 1], to, -0.03),
        ];
        model.face(corners, paint, 0.45);
        model.face(corners.reverse(), timber, 0.8);
      }
      if (side > 0)
        model.beam(
          slope(strips[k - 1] - 0.02, 1, 0.03),
          slope(strips[k] + 0.02, 1, 0.03),
          0.22 * shingle,
          paint,
          0.3 * shingle,
        );
    }
    for (const end of [-half, half]) {
      for (let k = 0; k < 3; k++)
        model.beam(slope(end, k / 3, 0.02), slope(end, (k + 1.06) / 3, 0.02), 0.12 * shingle, oak, 0.3 * shingle);
    }
  }
}

/** A steep shingled hood on the origin, hollowed a little, with a gilt spike. `reach` is from its axis to an eave. */
export function spire(model: SolidModel, reach: number, height: number, paint: Paint, sides = 4): void {
  const rows = Math.max(3, Math.round(height / 0.55));
  const reachAt = (up: number) => reach * (1 - up) * (1 - 0.22 * Math.sin(up * Math.PI)) + 0.02;
  const point = (along: number, up: number, lift: number): Triple => [
    along * reachAt(up) * Math.tan(Math.PI / sides),
    height * up,
    reachAt(up) + lift,
  ];
  for (const turn of around(sides)) {
    model.within(at(0, 0, 0, turn), () => {
      model.face([point(1, 0, 0), point(-1, 0, 0), [0, 0, 0]], timber);
      for (let row = 0; row < rows; row++) {
        const [foot, top] = [row / rows, Math.min(1, (row + 1.25) / rows)];
        const joints = spread(-1.04, 1.04, 1 + Math.ceil((2 * reachAt(foot) * Math.tan(Math.PI / sides)) / 0.6));
        for (let k = 1; k < joints.length; k++) {
          const tone = 0.93 + model.stray(0.15);
          const lift = 0.08 + model.stray(0.02);
          const [a, b] = [point(joints[k - 1], foot, lift), point(joints[k], foot, lift)];
          model.face([a, b, point(joints[k], top, 0), point(joints[k - 1], top, 0)], paint, tone);
          model.face([point(joints[k - 1], foot, -0.05), point(joints[k], foot, -0.05), b, a], paint, 0.6);
        }
      }
    });
  }
  model.turned(
    at(0, height - 0.25, 0),
    [
      [0.1, 0],
      [0.05, 0.3],
      [0.14, 0.42],
      [0.04, 0.54],
      [0, 0.85],
    ],
    gold,
    { sides: 5 },
  );
}
