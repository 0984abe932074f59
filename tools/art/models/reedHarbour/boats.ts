// Boats of bound reed: both ends curl up out of the water, where the rot can't get at them.

import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { along, bundle } from './bundles';
import { deckPlank, gilt, greenReed, nightSail, reed, rope, tar, tarredPlank, workSail } from './paints';

interface Hull {
  length: number;
  /** Half of its width. */
  beam: number;
  /** Of the rail amidships, and of both ends. */
  rail: number;
  ends: number;
  /** Sheaves a side, from rail to keel. */
  sheaves: number;
  /** Between two ropes, and so on over the whole length. */
  ties: number;
  deck?: p.Paint;
}

const lift = (share: number, power: number) => Math.abs(2 * share - 1) ** power;

/** The bow looks to +z. Answers places on the rail: share 0 is the bow. */
export function reedHull(model: SolidModel, { length, beam, rail, ends, sheaves, ties, deck = deckPlank }: Hull) {
  const z = (share: number) => length * (0.5 - share);
  const railAt = (share: number) => rail + (ends - rail) * lift(share, 3);
  const keelAt = (share: number) => 0.86 * ends * lift(share, 3.3);
  const half = (share: number) => beam * (1 - lift(share, 2.8)) ** 0.7 + 0.06 * beam;
  /** `up` from keel to rail; each sheaf swells out between its two seams. */
  const skin = (side: number, share: number, up: number, swell: number): Triple => {
    const out = Math.sin((up * Math.PI) / 2) ** 0.75;
    const rise = 1 - Math.cos((up * Math.PI) / 2);
    const bulge = swell * half(share);
    const [low, high] = [keelAt(share), railAt(share)];
    return [side * (half(share) * out + bulge * out), low + (high - low) * rise - bulge * (1 - out), z(share)];
  };
  for (let tie = 0; tie < ties; tie++) {
    for (const [from, to, isRope] of [
      [tie / ties, (tie + 0.82) / ties, false],
      [(tie + 0.82) / ties, (tie + 1) / ties, true],
    ] as const) {
      for (let sheaf = 0; sheaf < sheaves; sheaf++) {
        const paint = isRope ? tar : sheaf === sheaves - 1 ? greenReed : reed;
        const tone = 0.84 + 0.16 * model.random();
        const swell = isRope ? 0.055 : 0.075;
        for (const [low, high, lowSwell, highSwell] of [
          [sheaf, sheaf + 0.5, 0, swell],
          [sheaf + 0.5, sheaf + 1, swell, 0],
        ]) {
          const corner = (side: number, share: number, up: number, bulge: number) =>
            skin(side, share, up / sheaves, bulge);
          for (const side of bothSides) {
            const [left, right] = side > 0 ? [from, to] : [to, from];
            const edge = [corner(side, left, low, lowSwell), corner(side, right, low, lowSwell)];
            model.face(
              [...edge, corner(side, right, high, highSwell), corner(side, left, high, highSwell)],
              paint,
              tone,
            );
          }
        }
      }
    }
  }
  const onRail = (side: number, share: number): Triple => [side * half(share), railAt(share), z(share)];
  // The deck, a little under the rail.
  const rows = spread(0.01, 0.99, ties + 1);
  for (let row = 1; row < rows.length; row++) {
    const [bow, stern] = [rows[row - 1], rows[row]];
    const corner = (side: number, share: number): Triple => {
      const [x, y, deep] = onRail(side, share);
      return [0.97 * x, y - 0.12 * rail, deep];
    };
    model.face(
      [corner(-1, bow), corner(1, bow), corner(1, stern), corner(-1, stern)],
      deck,
      0.8 + 0.2 * model.random(),
    );
  }
  return { onRail, railAt, z };
}

interface Sail {
  top: number;
  foot: number;
  /** Its widths at the yard and at the foot. */
  wide: number;
  narrow: number;
  belly: number;
  /** A side. */
  cells: number;
}

/** Hangs from its yard and bellies toward +z. Answers places on it, in shares of its width and height. */
function squareSail(model: SolidModel, { top, foot, wide, narrow, belly, cells }: Sail) {
  const on = (across: number, down: number, out = 0): Triple => {
    const half = (wide + (narrow - wide) * down) / 2;
    const deep = belly * Math.sin(Math.PI * (0.12 + 0.8 * down)) * (1 - 0.5 * (2 * across - 1) ** 2);
    // The foot is cut in an arch.
    const sag = 0.09 * (top - foot) * down * (1 - (2 * across - 1) ** 2);
    return [(2 * across - 1) * half, top + (foot - top) * down + sag, deep + out];
  };
  for (let row = 0; row < cells; row++)
    for (let column = 0; column < cells; column++) {
      const [left, right, high, low] = [column, column + 1, row, row + 1].map((edge) => edge / cells);
      const tone = 0.78 + 0.22 * (column % 2);
      model.sheet([on(left, low), on(right, low), on(right, high), on(left, high)], nightSail, tone);
    }
  return on;
}

/** Half a sun that stands on the foot of a sail, on both of its sides. */
function risingSun(model: SolidModel, on: ReturnType<typeof squareSail>, radius: number): void {
  const place = (reach: number, turn: number, out: number) =>
    on(0.5 - reach * Math.cos(turn), 0.985 - 1.06 * reach * Math.sin(turn), out);
  const patch = (from: number, to: number, first: number, last: number, narrowing = 1) => {
    const middle = (first + last) / 2;
    const drawn = (turn: number) => middle + (turn - middle) * narrowing;
    for (const out of [-0.09, 0.09]) {
      const corners = [
        place(from, first, out),
        place(to, drawn(first), out),
        place(to, drawn(last), out),
        place(from, last, out),
      ];
      model.face(out > 0 ? corners.reverse() : corners, gilt, 1);
    }
  };
  const rim = spread(0, Math.PI, 13);
  for (let k = 1; k < rim.length; k++) {
    patch(0.01, 0.5 * radius, rim[k - 1], rim[k]);
    patch(0.5 * radius, radius, rim[k - 1], rim[k]);
  }
  for (const [k, turn] of spread(0.16, Math.PI - 0.16, 9).entries())
    patch(1.18 * radius, (k % 2 ? 1.95 : 1.6) * radius, turn - 0.1, turn + 0.1, 0.25);
}

/** As large as a church, and the whole town looks past her. */
export function boaAurora(model: SolidModel): void {
  const hull = reedHull(model, { length: 34, beam: 4.6, rail: 4, ends: 11.5, sheaves: 5, ties: 13 });
  for (const end of bothSides) {
    // Each end goes on in a scroll.
    const foot = hull.z(end > 0 ? 0.015 : 0.985);
    const reach = end > 0 ? 3.4 : 4.4;
    const scroll = along(9, (share) => {
      const turn = -0.5 + share * 4.4;
      const size = reach * (1 - 0.62 * share);
      return [0, 13.3 + size * Math.sin(turn) * 1.05 + 1.1 * share, foot - end * (2.6 - size * Math.cos(turn) * 0.95)];
    });
    bundle(model, [[0, 8.8, foot - 0.9 * end], ...scroll], 0.95, { tip: 0.42, paint: gilt, bound: 1.9, sides: 7 });
    for (const side of bothSides)
      bundle(
        model,
        along(8, (share) => {
          const [x, y, z] = hull.onRail(side, 0.5 - end * (0.48 - 0.48 * share));
          return [x, y + 0.12, z];
        }),
        0.3,
        { paint: gilt, bound: 0, sides: 5 },
      );
  }
  mast(model, 1.5, 31, 0.5);
  mast(model, -8.4, 22.5, 0.38);
  mast(model, 10.2, 19, 0.32);
  // She brings the morning with her, and it is painted on.
  model.within(at(0, 0, 2), () => {
    const on = squareSail(model, { top: 26, foot: 12.2, wide: 15.4, narrow: 14, belly: 2.1, cells: 7 });
    risingSun(model, on, 0.3);
  });
  model.within(at(0, 0, -8), () => {
    squareSail(model, { top: 19.6, foot: 12.6, wide: 9.6, narrow: 8.6, belly: 1.2, cells: 4 });
  });
  for (const [z, y, half] of [
    [1.95, 26.1, 8.2],
    [-8, 19.7, 5.2],
    [10.5, 15.6, 3.8],
  ]) {
    model.pole([-half, y - 0.35, z], [0, y + 0.1, z], 0.16, tar, { taper: 1.6, sides: 5 });
    model.pole([half, y - 0.35, z], [0, y + 0.1, z], 0.16, tar, { taper: 1.6, sides: 5 });
  }
  // Forward it is furled.
  bundle(
    model,
    along(5, (share) => [7 * share - 3.5, 15.1 - 0.5 * Math.sin(share * Math.PI), 10.7]),
    0.42,
    {
      paint: nightSail,
      bound: 1.6,
    },
  );
  for (const [from, to] of [
    [
      [0, 30, 1.5],
      [0, 18.6, 10.2],
    ],
    [
      [0, 18.6, 10.2],
      [0, 15.4, 15.6],
    ],
    [
      [0, 29.4, 1.5],
      [0, 22, -8.4],
    ],
    [
      [0, 22, -8.4],
      [0, 16, -16],
    ],
    ...bothSides.flatMap((side) => [
      [
        [0, 27, 1.5],
        [4.6 * side, 4.1, 3.6],
      ],
      [
        [0, 27, 1.5],
        [4.6 * side, 4.1, -1.6],
      ],
      [
        [0, 20, -8.4],
        [3.9 * side, 4.8, -9.8],
      ],
    ]),
  ] as [Triple, Triple][])
    model.beam(from, to, 0.09, rope);
  cabin(model);
  // Six voices, each in a glass of its own.
  for (const [k, z] of spread(-3.4, 8.4, 6).entries())
    for (const side of bothSides)
      if ((k + (side > 0 ? 1 : 0)) % 2)
        model.within(at(4.35 * side, 4.6, z), () => {
          model.beam([0, -0.5, 0], [0.5 * side, 1.7, 0], 0.16, gilt);
          lamp(model, [0.55 * side, 1.6, 0], 0.55);
        });
}

function mast(model: SolidModel, z: number, height: number, radius: number): void {
  model.pole([0, 3, z], [0, height, z], radius, tar, { taper: 0.45, sides: 7 });
  for (const share of [0.45, 0.7]) model.pole([0, share * height, z], [0, share * height + 0.5, z], radius, gilt);
  model.sheet(
    [
      [0, height - 1.5, z],
      [0.2, height - 0.9, z - 3.4],
      [0, height - 0.1, z],
    ],
    gilt,
  );
}

function cabin(model: SolidModel): void {
  for (const z of spread(-13, -6.8, 6))
    bundle(
      model,
      along(7, (share) => {
        const turn = share * Math.PI;
        return [2.7 * Math.cos(turn), 4 + 3.5 * Math.sin(turn), z];
      }),
      0.66,
      { paint: z < -12.5 || z > -7 ? gilt : reed, bound: 2.6, sides: 5 },
    );
  model.box(at(0, 3.6, -6.75), [3.6, 3.1, 0.2], tar);
  for (const x of [-1.05, 1.05]) model.box(at(x, 4.5, -6.6), [0.8, 1.3, 0.1], p.pane, { vary: 0 });
}

/** Oil behind thin horn, under a cap of tar. It hangs from `place`. */
export function lamp(model: SolidModel, [x, y, z]: Triple, size: number, glass = p.pane): void {
  lathe(model, at(x, y - 2.2 * size, z), [0, 0, 0.75 * size, 0.3 * size, 0.85 * size, 1.5 * size], glass, 6);
  lathe(model, at(x, y - 0.8 * size, z), [1.15 * size, 0, 0.3 * size, 0.7 * size, 0, 0.9 * size], tar, 6);
}

/** Whoever isn't a smuggler fishes from one of these. */
export function reedBoat(model: SolidModel): void {
  reedHull(model, { length: 8.4, beam: 1.3, rail: 0.95, ends: 3.4, sheaves: 3, ties: 7, deck: tarredPlank });
  for (const [k, z] of [1.9, 1.2, -0.9, -1.7].entries())
    lathe(
      model,
      at(k % 2 ? 0.35 : -0.3, 0.85, z),
      [0.42, 0, 0.48, 0.3, 0.3, 0.7, 0, 0.78],
      k % 3 ? rope : greenReed,
      6,
    );
  for (const z of [0.2, -2.4]) model.box(at(0, 0.95, z), [2.3, 0.12, 0.4], reed, { closed: true });
  for (const end of bothSides)
    bundle(
      model,
      [
        [0, 2.7, 3.95 * end],
        [0, 3.7, 4.35 * end],
        [0, 4.4, 4 * end],
        [0, 4.5, 3.4 * end],
      ],
      0.27,
      { tip: 0.5, bound: 0.8, sides: 5 },
    );
  model.pole([0, 0.5, 0.5], [0, 11.6, 0.3], 0.15, tar, { taper: 0.5, sides: 5 });
  model.beam([0, 5.3, 3.1], [0, 11.2, -2.9], 0.13, tar);
  // Furled along its slanting yard.
  bundle(
    model,
    along(5, (share) => [0, 5.3 + 5 * share - 0.3 * Math.sin(3 * share), 2.9 - 5.1 * share]),
    0.27,
    {
      paint: workSail,
      bound: 1.1,
      tip: 0.6,
      sides: 5,
    },
  );
  for (const side of bothSides) model.beam([0, 9.8, 0.3], [1.1 * side, 1, -0.9], 0.05, rope);
  model.sheet(
    [
      [0, 11, 0.3],
      [0.1, 11.2, -1.3],
      [0, 11.6, 0.3],
    ],
    workSail,
  );
  // Unlit, as all the fleet's are: it has no licence.
  lamp(model, [0, 2.6, 3.4], 0.3, gilt);
}
