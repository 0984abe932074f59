// How Gallowmere builds: tarred boards over a frame that nobody ever set upright, under a roof that is mostly gable.

import { type Matrix4, Vector3 } from 'three';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { candle, candleHeap, drips } from './candles';
import { blackBeam, candleLight, graveStone, mossyRoof, oldGraveStone, paleTrim, tarred, tarredRoof } from './paints';

export interface Crooked {
  /** Half sizes of the walls. */
  x: number;
  z: number;
  eaves: number;
  ridge: number;
  /** Yards that the ridge strays sideways: over the front and over the back. */
  lean: readonly [front: number, back: number];
  /** Where the upper boards jut out. */
  jetty?: number;
  /** Where the walls begin: above the ground for what grows out of a roof. */
  foot?: number;
  /** Only its front stands free. */
  builtOn?: boolean;
}

type Side = 'front' | 'back' | 'left' | 'right';
const BOARD = 0.36;
const LIP = 0.07;
const EAVES_REACH = 0.42;
const GABLE_REACH = 0.38;
const HOLLOW = 0.3;

/** The gable ends look to +z and -z. Answers places on the walls. */
export function raiseCrooked(model: SolidModel, shape: Crooked) {
  const { x: halfX, z: halfZ, eaves, ridge, lean, jetty = Infinity, foot = 0, builtOn = false } = shape;
  const jut = (y: number) => (y >= jetty ? 0.22 : 0);
  /** How far the frame has strayed at a height. It goes one way first, and thinks better of it. */
  const stray = (y: number, z: number) => {
    const up = y / ridge;
    const share = (z / halfZ + 1) / 2;
    return (lean[0] * share + lean[1] * (1 - share)) * (up ** 2 - 0.45 * Math.sin(up * Math.PI));
  };
  const gableHalf = (y: number) => {
    if (y <= eaves) return halfX + jut(y) + 0.05 * Math.sin((y / eaves) * Math.PI);
    const up = (y - eaves) / (ridge - eaves);
    return (halfX + jut(eaves)) * (1 - up) * (1 - HOLLOW * Math.sin(up * Math.PI));
  };
  const corner = (signX: number, signZ: number, y: number, out: number): Triple => {
    const z = signZ * (halfZ + jut(y) + out);
    return [signX * (gableHalf(y) + out) + stray(y, z), y, z];
  };

  function boards(from: number, to: number, left: (y: number, out: number) => Triple, right: typeof left): void {
    const rows = Math.max(1, Math.round((to - from) / BOARD));
    for (let row = 0; row < rows; row++) {
      const low = from + ((to - from) * row) / rows;
      const high = from + ((to - from) * (row + 1)) / rows;
      const [dropLeft, dropRight] = [model.stray(0.03), model.stray(0.03)];
      const a = left(low, LIP);
      const b = right(low, LIP);
      a[1] += dropLeft;
      b[1] += dropRight;
      const tone = 0.72 + model.stray(0.24);
      model.face([a, b, right(high, 0), left(high, 0)], tarred, tone);
      model.face([left(low, 0), right(low, 0), b, a], tarred, 0.3);
    }
  }

  const tiers = jetty < eaves ? [foot, jetty, eaves] : [foot, eaves];
  for (let tier = 1; tier < tiers.length; tier++) {
    const [from, to] = [tiers[tier - 1], tiers[tier] - 0.001];
    for (const side of bothSides) {
      boards(
        from,
        to,
        (y, out) => corner(-side, side, y, out),
        (y, out) => corner(side, side, y, out),
      );
      boards(
        from,
        to,
        (y, out) => corner(side, side, y, out),
        (y, out) => corner(side, -side, y, out),
      );
      if (tier > 1) {
        const [low, high] = [from - 0.01, from];
        model.face(
          [
            corner(-side, side, low, 0),
            corner(side, side, low, 0),
            corner(side, side, high, 0.05),
            corner(-side, side, high, 0.05),
          ],
          blackBeam,
        );
        model.face(
          [
            corner(side, side, low, 0),
            corner(side, -side, low, 0),
            corner(side, -side, high, 0.05),
            corner(side, side, high, 0.05),
          ],
          blackBeam,
        );
      }
    }
  }
  for (const side of builtOn ? [1] : bothSides)
    boards(
      eaves,
      ridge - 0.25,
      (y, out) => corner(-side, side, y, out),
      (y, out) => corner(side, side, y, out),
    );
  for (const [x, z] of [
    [-1, 1],
    [1, 1],
    [1, -1],
    [-1, -1],
  ])
    for (const [from, to] of tiers.slice(1).map((top, k) => [tiers[k], top - 0.001]))
      model.beam(corner(x, z, from, 0.02), corner(x, z, to, 0.02), 0.2, blackBeam);

  roof();

  function roof(): void {
    const drop = EAVES_REACH * 0.9;
    const slope = (side: number, up: number, along: number, lift: number): Triple => {
      const y = eaves - drop + (ridge - eaves + drop) * up - 0.5 * Math.cos((along * Math.PI) / 2) * up;
      const z = along * (halfZ + jut(eaves) + GABLE_REACH);
      const out = (halfX + jut(eaves) + EAVES_REACH) * (1 - up) * (1 - HOLLOW * Math.sin(up * Math.PI));
      return [side * (out + lift) + stray(Math.max(0, y), z), y + 0.6 * lift, z];
    };
    const rows = Math.round(Math.hypot(ridge - eaves, halfX) / 0.52);
    const columns = Math.round((2 * halfZ) / 0.75);
    for (const side of bothSides) {
      for (let row = 0; row < rows; row++) {
        const joints = spread(-0.975, 0.975, columns + 1).map((along, k) =>
          k > 0 && k < columns ? along + model.stray(0.5 / columns) : along,
        );
        for (let k = 1; k <= columns; k++) {
          const [left, right] = side > 0 ? [joints[k], joints[k - 1]] : [joints[k - 1], joints[k]];
          const foot = Math.max(0, (row + model.stray(0.14)) / rows);
          const top = Math.min(1, (row + 1.2) / rows);
          const tone = 0.72 + model.stray(0.26);
          const paint = model.random() < 0.16 ? mossyRoof : tarredRoof;
          const lift = 0.11 + model.stray(0.03);
          const [a, b] = [slope(side, foot, left, lift), slope(side, foot, right, lift)];
          model.face([a, b, slope(side, top, right, 0.02), slope(side, top, left, 0.02)], paint, tone);
          model.face([slope(side, foot, left, -0.02), slope(side, foot, right, -0.02), b, a], paint, 0.5);
        }
      }
      for (let k = 0; k < 4; k++) {
        const under = [
          slope(side, k / 4, -1, -0.04),
          slope(side, k / 4, 1, -0.04),
          slope(side, (k + 1) / 4, 1, -0.04),
          slope(side, (k + 1) / 4, -1, -0.04),
        ];
        model.face(side > 0 ? under : under.reverse(), blackBeam);
      }
      for (const end of builtOn ? [1] : bothSides)
        for (let k = 0; k < 6; k++)
          model.beam(slope(side, k / 6, end, 0.06), slope(side, (k + 1.08) / 6, end, 0.06), 0.1, paleTrim, 0.22);
    }
    for (const end of builtOn ? [1] : bothSides) {
      // The boards cross over the ridge, and nobody has sawn them off.
      for (const side of bothSides) {
        const top = slope(side, 1, end, 0);
        model.beam(
          [top[0] + 0.05 * side, top[1] - 0.1, top[2]],
          [top[0] - 0.3 * side, top[1] + 0.55, top[2] + 0.02 * side],
          0.09,
          paleTrim,
          0.2,
        );
      }
    }
    for (const [from, to] of [
      [-1, 0],
      [0, 1],
    ])
      model.beam(slope(1, 1, from, 0), slope(1, 1, to, 0), 0.2, blackBeam, 0.24);
  }

  /** A place on a wall that looks outward. */
  return (side: Side, along: number, y: number, out = 0): Matrix4 => {
    const isGable = side === 'front' || side === 'back';
    const sign = side === 'front' || side === 'right' ? 1 : -1;
    if (isGable) {
      const z = sign * (halfZ + jut(y) + LIP + out);
      const tilt = Math.atan((stray(y, z) - stray(y + 1, z)) * sign);
      return at(sign * along + stray(y, z), y, z, sign > 0 ? 0 : Math.PI, 0, tilt);
    }
    return at(sign * (gableHalf(y) + LIP + out) + stray(y, -sign * along), y, -sign * along, (sign * Math.PI) / 2);
  };
}

/** Narrow and pointed, with a candle behind it and what has run down from it under the sill. */
export function candleWindow(model: SolidModel, place: Matrix4, width = 0.55, height = 1.3, run = 0.7): void {
  const [half, shoulder] = [width / 2, height - 0.8 * width];
  model.within(place, () => {
    const outline: Triple[] = [
      [-half, 0, 0.03],
      [half, 0, 0.03],
      [half, shoulder, 0.03],
      [0, height, 0.03],
      [-half, shoulder, 0.03],
    ];
    // Brightest round the flame.
    const bands: [number, number][] = [
      [0, 1],
      [0.3 * shoulder, 0.9],
      [0.62 * shoulder, 0.6],
      [shoulder, 0.36],
    ];
    for (const [k, [low, tone]] of bands.entries()) {
      const high = bands[k + 1]?.[0];
      const top: Triple[] =
        high === undefined
          ? [[0, height, 0.03]]
          : [
              [half, high, 0.03],
              [-half, high, 0.03],
            ];
      model.face([[-half, low, 0.03], [half, low, 0.03], ...top], candleLight, tone);
    }
    const frame = [...outline, outline[0]];
    for (let k = 1; k < frame.length; k++) model.beam(frame[k - 1], frame[k], 0.1, paleTrim, 0.16);
    model.beam([0, 0, 0.05], [0, height, 0.05], 0.045, blackBeam);
    model.beam([-half, 0.55 * shoulder, 0.05], [half, 0.55 * shoulder, 0.05], 0.045, blackBeam);
    model.box(at(0, -0.1, 0.12), [width + 0.3, 0.1, 0.3], paleTrim, { closed: true });
    candle(model, at(0.1, 0, 0.16), 0.26, 0.055);
    if (run > 0) drips(model, at(0, -0.05, 0.24), width + 0.1, run, 4);
  });
}

/** A stone that was meant for somebody, upright on `place`. */
export function headstone(model: SolidModel, place: Matrix4, width: number, height: number): void {
  const [half, shoulder] = [width / 2, height - 0.42 * width];
  const stone = model.random() < 0.6 ? graveStone : oldGraveStone;
  const rim: [number, number][] = [
    [-half, 0],
    [half, 0],
    [half, shoulder],
    [0.6 * half, height - 0.08],
    [0, height],
    [-0.6 * half, height - 0.08],
    [-half, shoulder],
  ];
  const tone = 0.85 + model.stray(0.15);
  model.within(place, () => {
    model.face(
      rim.map(([x, y]): Triple => [x, y, 0.08]),
      stone,
      tone,
    );
    model.face(rim.map(([x, y]): Triple => [x, y, -0.06]).reverse(), stone, tone * 0.8);
    for (const [k, [x, y]] of rim.entries()) {
      const [nextX, nextY] = rim[(k + 1) % rim.length];
      if (k > 0)
        model.face(
          [
            [x, y, 0.08],
            [x, y, -0.06],
            [nextX, nextY, -0.06],
            [nextX, nextY, 0.08],
          ],
          stone,
          tone,
        );
    }
  });
}

/** The foot of a wall: `length` along x, shod with headstones that lean on it. */
export function shodWith(model: SolidModel, place: Matrix4, length: number, gap?: readonly [number, number]): void {
  model.within(place, () => {
    for (let x = -length / 2; x < length / 2 - 0.2; ) {
      const width = 0.5 + 0.3 * model.random();
      const middle = x + width / 2;
      x += width + 0.03;
      if (gap && middle > gap[0] && middle < gap[1]) continue;
      headstone(
        model,
        at(middle, 0, 0.16, 0, -0.14 + model.stray(0.05), model.stray(0.07)),
        width,
        0.6 + 0.4 * model.random(),
      );
    }
  });
}

/** Stones that wait for a name, where a plot has room that nobody may walk on. */
export function waitingStones(model: SolidModel, x: number, z: number, turn = 0): void {
  model.within(at(x, 0, z, turn), () => {
    for (const row of [-0.3, 0.3]) shodWith(model, at(0.5 * row, 0, row), 1.25);
    candleHeap(model, at(0, 0, 0.05), 0.26, 4);
  });
}

/** The lid of a coffin for a door, and a slab with a name on it for a step. */
export function coffinDoor(model: SolidModel, place: Matrix4): void {
  model.within(place, () => {
    const lid: Triple[] = [
      [-0.4, 0.25, 0.1],
      [0.4, 0.25, 0.1],
      [0.62, 1.65, 0.1],
      [0.38, 2.3, 0.1],
      [-0.38, 2.3, 0.1],
      [-0.62, 1.65, 0.1],
    ];
    model.face(lid, blackBeam);
    const rim = [...lid, lid[0]];
    for (let k = 1; k < rim.length; k++) model.beam(rim[k - 1], rim[k], 0.15, paleTrim, 0.2);
    model.beam([0, 0.6, 0.14], [0, 2, 0.14], 0.09, paleTrim, 0.06);
    model.beam([-0.3, 1.6, 0.14], [0.3, 1.6, 0.14], 0.09, paleTrim, 0.06);
    model.box(at(0, 0, 0.3), [1.5, 0.25, 0.5], oldGraveStone, { closed: true });
    headstone(model, at(0, 0.2, -0.05, 0, Math.PI / 2 + 0.1), 1.05, 0.98);
    candleHeap(model, at(0.78, 0, 0.55), 0.26, 4);
    candle(model, at(-0.66, 0.24, 0.4), 0.42, 0.08);
  });
}

export function crookedChimney(model: SolidModel, [x, y, z]: Triple, height: number): void {
  const joints: Triple[] = [
    [x, y, z],
    [x + 0.1, y + 0.5 * height, z],
    [x - 0.08, y + height, z],
  ];
  for (let k = 1; k < joints.length; k++) model.beam(joints[k - 1], joints[k], 0.62 - 0.1 * k, oldGraveStone);
  lathe(model, at(...joints[2]), [0.34, 0, 0.34, 0.14, 0.2, 0.14, 0.16, 0.4, 0, 0.4], oldGraveStone, 6);
  model.socket('Socket_Smoke', new Vector3(...joints[2]).setY(y + height + 0.4).toArray());
}

/** A shed against a wall, which `place` is the foot of: boards under a roof that slides off the house. */
export function leanTo(
  model: SolidModel,
  place: Matrix4,
  width: number,
  out: number,
  [low, high]: readonly [number, number],
): void {
  const half = width / 2;
  model.within(place, () => {
    for (const x of spread(-half + 0.2, half - 0.2, Math.round(width / 0.4)))
      model.box(at(x, 0, out - 0.2), [0.4, low - 0.05 + model.stray(0.04), 0.08], tarred, { vary: 0.25 });
    const boards = Math.round((out - 0.2) / 0.32);
    const depth = (out - 0.2) / boards;
    for (const side of bothSides) {
      for (let k = 0; k < boards; k++)
        model.box(
          at(side * (half - 0.04), 0, (k + 0.5) * depth),
          [0.07, high - 0.14 - ((high - low) * (k + 0.9)) / boards, depth - 0.015],
          tarred,
          { vary: 0.28 },
        );
      model.beam([side * (half + 0.1), high + 0.04, 0], [side * (half + 0.1), low + 0.1, out], 0.09, paleTrim, 0.18);
    }
    const slope = (x: number, up: number, lift: number): Triple => [
      x,
      low + (high - low) * up + lift - 0.1 * Math.sin(up * Math.PI),
      out * (1 - up),
    ];
    const rows = Math.round(Math.hypot(out, high - low) / 0.45);
    for (let row = 0; row < rows; row++) {
      const joints = spread(-half - 0.12, half + 0.12, Math.round(width / 0.7) + 1);
      for (let k = 1; k < joints.length; k++) {
        const foot = Math.max(0, (row + model.stray(0.15)) / rows);
        const top = Math.min(1, (row + 1.2) / rows);
        const [a, b] = [slope(joints[k - 1], foot, 0.12), slope(joints[k], foot, 0.12)];
        const paint = model.random() < 0.3 ? mossyRoof : tarredRoof;
        model.face(
          [a, b, slope(joints[k], top, 0.02), slope(joints[k - 1], top, 0.02)],
          paint,
          0.72 + model.stray(0.25),
        );
        model.face([slope(joints[k - 1], foot, -0.03), slope(joints[k], foot, -0.03), b, a], paint, 0.5);
      }
    }
  });
}

/** Made to measure, and stood against a wall until it is wanted. */
export function coffin(model: SolidModel, place: Matrix4, height = 2): void {
  const outline = [
    [-0.24, 0],
    [0.24, 0],
    [0.4, 0.7 * height],
    [0.24, height],
    [-0.24, height],
    [-0.4, 0.7 * height],
  ];
  const ring = (z: number, scale = 1) => outline.map(([x, y]): Triple => [scale * x, y, z]);
  model.within(place, () => {
    const [back, front] = [ring(0), ring(0.34)];
    model.face(front, tarred, 0.95);
    for (const k of front.keys()) {
      const next = (k + 1) % front.length;
      model.face([back[k], back[next], front[next], front[k]], tarred, 0.65);
      model.beam(front[k], front[next], 0.07, paleTrim);
    }
    model.beam([0, 0.35 * height, 0.36], [0, 0.88 * height, 0.36], 0.07, paleTrim, 0.04);
    model.beam([-0.2, 0.7 * height, 0.36], [0.2, 0.7 * height, 0.36], 0.07, paleTrim, 0.04);
  });
}
