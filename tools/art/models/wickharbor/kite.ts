// The light that the harbour is named for. It went up on the first day of the wind, and hasn't been needed down since.

import { bone } from '../drifthaven/bones';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import {
  chalk,
  greyWood,
  harbourBlue,
  hemp,
  ironwork,
  oilskin,
  paleSlab,
  rust,
  sail,
  slab,
  tarred,
  wick,
  wickHeart,
  wool,
} from './paints';
import { coil, rope, slack } from './rigging';

/** Yards downwind of the well's middle, and above its foot: where the line is made fast, and where the kite stands. */
const RING: Triple = [1.15, 6.35, 0];
const CROSSING: Triple = [13.5, 9.7, 0];
/** From the crossing toward its nose, and the way that the wind pushes its cloth. */
const UP = [-0.5, 0.866] as const;
const OUT = [0.866, 0.5] as const;
const [NOSE, TAIL, WING, SHOULDER] = [4, 4.7, 3.9, 0.1];

const onKite = (along: number, across: number, out = 0): Triple => [
  CROSSING[0] + UP[0] * along + OUT[0] * out,
  CROSSING[1] + UP[1] * along + OUT[1] * out,
  across,
];

/** One quarter of its cloth, with the wind in it. */
function quarter(model: SolidModel, end: number, side: number, paint: p.Paint): void {
  const [tip, wing] = [onKite(end, 0), onKite(SHOULDER, WING * side, 0.9)];
  const middle = onKite(SHOULDER, 0);
  const steps = 3;
  const point = (u: number, v: number): Triple => {
    const [x, y, z] = mix(middle, tip, wing, u, v);
    const belly = 15 * u * v * (1 - u - v) + 0.7 * (u + v) * (1 - u - v);
    return [x + OUT[0] * belly, y + OUT[1] * belly, z];
  };
  for (let i = 0; i < steps; i++)
    for (let j = 0; j < steps - i; j++) {
      const [a, b, c, d] = [
        point(i / steps, j / steps),
        point((i + 1) / steps, j / steps),
        point(i / steps, (j + 1) / steps),
        point((i + 1) / steps, (j + 1) / steps),
      ];
      model.sheet([a, b, c], paint);
      if (i + j < steps - 1) model.sheet([b, d, c], paint);
    }
}

const mix = (o: Triple, a: Triple, b: Triple, u: number, v: number): Triple =>
  o.map((part, axis) => part + (a[axis] - part) * u + (b[axis] - part) * v) as Triple;

/** A flame, from its foot up, as half widths. */
const FLAME = [
  [0, -1.3],
  [0.72, -0.9],
  [0.95, -0.25],
  [0.72, 0.45],
  [0.3, 1.05],
  [0.12, 1.9],
] as const;

export function wickKite(model: SolidModel): void {
  for (const side of bothSides) {
    quarter(model, NOSE, side, side > 0 ? sail.yellow : sail.blue);
    quarter(model, -TAIL, side, side > 0 ? sail.blue : sail.yellow);
  }
  const spars: [Triple, Triple, Triple] = [
    onKite(NOSE + 0.25, 0, 0.05),
    onKite(0, 0, -0.1),
    onKite(-TAIL - 0.2, 0, 0.05),
  ];
  bone(model, spars, [0.09, 0.14, 0.09], { paint: tarred, sides: 5, steps: 2, flat: 1 });
  const yard = spread(-1, 1, 7).map((side) => onKite(SHOULDER, side * (WING + 0.15), 0.9 * side * side - 0.08));
  bone(model, yard, [0.07, 0.1, 0.12, 0.13, 0.12, 0.1, 0.07], { paint: tarred, sides: 5, steps: 1, flat: 1 });
  for (const face of bothSides) {
    // On both sides of the cloth, so that ships and the road see it alike.
    const flame = (size: number, out: number): Triple[] => {
      const half = FLAME.map(([x, y]) => onKite(-0.7 + y * size, x * size, face * out));
      const other = FLAME.map(([x, y]) => onKite(-0.7 + y * size, -x * size, face * out)).reverse();
      const ring = [...half, ...other];
      return face > 0 ? ring.reverse() : ring;
    };
    const roundel = around(12).map((turn) => onKite(-0.35 + 2.5 * Math.cos(turn), 2.5 * Math.sin(turn), face * 0.8));
    model.face(face > 0 ? roundel : [...roundel].reverse(), wool);
    model.face(flame(1.3, 0.88), wick);
    model.face(flame(0.68, 0.95), wickHeart);
  }
  // The line, and the bridle by which it holds the cloth.
  const knot = onKite(-0.3, 0, -3.6);
  rope(model, slack(RING, knot, 0.5, 0, 6), 0.085);
  for (const foot of [onKite(2.6, 0), onKite(-3.6, 0), onKite(SHOULDER, 2.6, 0.4), onKite(SHOULDER, -2.6, 0.4)])
    rope(model, [knot, foot], 0.045);
  tail(model, onKite(-TAIL, 0));
}

/** It streams to one side, so that the road sees the flame; with a bow for each ship that found the way home by it. */
function tail(model: SolidModel, [x, y, z]: Triple): void {
  const BOWS = 11;
  const point = (share: number): Triple => [
    x + 15 * share,
    y + 1.3 * Math.sin(2.4 * share) + 0.45 * Math.sin(11 * share),
    z + 7 * share ** 1.4 + 0.5 * Math.sin(7 * share),
  ];
  const line = spread(0, 1, 15).map(point);
  rope(model, line, 0.06);
  for (let k = 0; k < BOWS; k++) {
    const place = point((k + 0.7) / BOWS);
    const size = 0.85 - 0.025 * k;
    const paint = [oilskin, harbourBlue, wool][k % 3];
    if (k % 4 === 2) stormLantern(model, place, 0.75);
    else
      model.within(at(...place, 0, 0.5 * Math.sin(k), 0.3), () => {
        for (const side of bothSides)
          model.sheet(
            [
              [0, 0, 0],
              [-0.34 * size, 0.45 * size, 0.95 * size * side],
              [0.4 * size, -0.35 * size, 0.95 * size * side],
            ],
            paint,
          );
      });
  }
}

/** Built to burn under water, should it come to that. It hangs from `place`, and a little downwind. */
function stormLantern(model: SolidModel, [x, y, z]: Triple, size = 1): void {
  model.within(at(x, y, z, 0, 0, 0.5).multiply(at(0, 0, 0).makeScale(size, size, size)), () => {
    lathe(model, at(0, -1.1, 0), [0, 0, 0.26, 0.02, 0.3, 0.12, 0.2, 0.2], ironwork, 7);
    lathe(model, at(0, -0.92, 0), [0.2, 0, 0.27, 0.2, 0.2, 0.44], wick, 7);
    lathe(model, at(0, -0.5, 0), [0.32, 0, 0.3, 0.08, 0.14, 0.22, 0.06, 0.36, 0.03, 0.5], oilskin, 7);
    for (const turn of [0, Math.PI / 2]) model.hoop(at(0, -0.7, 0, turn), 0.31, 0.035, 0.035, ironwork, 6);
  });
}

/** They dropped it down the well on the day that the kite went up. Both have held. */
export function anchorWell(model: SolidModel): void {
  const stones = 11;
  for (const [k, turn] of around(stones).entries())
    model.within(at(0, 0, 0, turn), () => {
      model.box(at(0, 0, 1.25), [0.8, 0.62, 0.42], chalk[k % 4], { vary: 0.1 });
      model.box(at(0, 0.6, 1.25), [0.8, 0.2, 0.56], k % 2 ? slab : paleSlab, { vary: 0.1 });
    });
  lathe(model, at(0, 0.42, 0), [1.15, 0, 0, 0], p.water, 11);
  // Laid for people who wait for a bucket, in the lee or out of it.
  for (const turn of around(18))
    model.within(at(0, 0, 0, turn), () =>
      model.box(
        at(0, 0, 2.16),
        [0.72 + model.stray(0.04), 0.06, 1.3],
        model.pick([slab, paleSlab, paleSlab, chalk[3]]),
        {
          vary: 0.14,
        },
      ),
    );
  // Here it is the wind's way that is -x: a well has no front.
  model.within(at(0, 0, 0, Math.PI), () =>
    model.within(at(0, 0.1, 0, 0, 0, -0.18), () => {
      const shank: Triple[] = [
        [0, 0, 0],
        [0, 3, 0],
        [0, 5.9, 0],
      ];
      bone(model, shank, [0.36, 0.27, 0.24], { paint: ironwork, sides: 6, steps: 1, flat: 0.8 });
      for (const side of bothSides) {
        const arm: Triple[] = [
          [0, 0.15, 0],
          [0, 0.55, 1.05 * side],
          [0, 1.5, 1.95 * side],
          [0, 2.75, 2.45 * side],
        ];
        bone(model, arm, [0.42, 0.36, 0.28, 0.1], { paint: ironwork, sides: 6, flat: 0.8 });
        const [root, tip]: Triple[] = [
          [0, 1.15, 1.75 * side],
          [0, 2.95, 2.6 * side],
        ];
        for (const half of bothSides)
          model.sheet([root, [0.62 * half, 1.85, 1.75 * side], tip], rust, half > 0 ? 1 : 0.82);
      }
      for (const end of bothSides) {
        model.pole([0, 4.75, 0], [2 * end, 4.75, 0], 0.24, greyWood, { taper: 0.62 });
        for (const x of [0.55, 1.25])
          lathe(model, at(x * end - 0.07, 4.75, 0, 0, 0, -Math.PI / 2), [0.25, 0, 0.25, 0.16], ironwork, 6);
      }
      model.hoop(at(0, 6.25, 0), 0.52, 0.13, 0.15, rust, 10);
      for (const y of [2.2, 2.36, 2.52, 2.68]) lathe(model, at(0, y, 0), [0.34, 0, 0.37, 0.08, 0.34, 0.16], hemp, 7);
      rope(model, slack([-1.7, 4.6, 0], [-1.3, 1.95, 0], 0, 0.25, 3), 0.045);
      lathe(model, at(-1.25, 1.3, 0), [0, 0, 0.24, 0.02, 0.32, 0.55, 0.26, 0.5, 0, 0.3], oilskin, 8);
    }),
  );
  coil(model, at(1, 0.02, 0.95), 0.3, 2);
}
