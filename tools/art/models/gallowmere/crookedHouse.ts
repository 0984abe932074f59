// How Gallowmere builds: tarred boards over a frame that nobody ever set upright, under a roof that is mostly gable.

import { type Matrix4, Vector3 } from 'three';
import { fourCorners } from '../solid/block';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { lapped, type Slope } from '../solid/slope';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { blackBeam, mossyRoof, oldGraveStone, paleTrim, tarred, tarredRoof } from './paints';

interface Crooked {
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

type Side = 'front' | 'right' | 'back' | 'left';
type Corner = readonly [x: number, z: number];

const BOARD = 0.36;
const LIP = 0.07;
const JUT = 0.22;
const EAVES_REACH = 0.42;
const GABLE_REACH = 0.38;
/** How far gable and roof are drawn in between eaves and ridge, as a share of their width. */
const HOLLOW = 0.3;

/** Rows of shingles between the `joints`, each a little over the one below. `along` runs to the right, seen from outside. */
function shingle(model: SolidModel, slope: Slope, rows: number, jointsOf: () => number[], moss: number): void {
  for (let row = 0; row < rows; row++) {
    const joints = jointsOf();
    for (let k = 1; k < joints.length; k++) {
      const [left, right] = [joints[k - 1], joints[k]];
      const foot = Math.max(0, (row + model.stray(0.14)) / rows);
      const top = Math.min(1, (row + 1.2) / rows);
      const paint = model.random() < moss ? mossyRoof : tarredRoof;
      const { upper, end } = lapped(slope, [left, right], [foot, top], 0.11 + model.stray(0.03));
      model.face(upper, paint, 0.72 + model.stray(0.26));
      model.face(end, paint, 0.5);
    }
  }
}

/** The gable ends look to +z and -z. Answers places on the walls. */
export function raiseCrooked(model: SolidModel, shape: Crooked) {
  const { x: halfX, z: halfZ, eaves, ridge, lean, jetty = Infinity, foot = 0, builtOn = false } = shape;
  const gables = builtOn ? [1] : bothSides;
  const jut = (y: number) => (y >= jetty ? JUT : 0);
  /** How far the frame has strayed at a height. It goes one way first, and thinks better of it. */
  const stray = (y: number, z: number) => {
    const up = y / ridge;
    const share = (z / halfZ + 1) / 2;
    return (lean[0] * share + lean[1] * (1 - share)) * (up ** 2 - 0.45 * Math.sin(up * Math.PI));
  };
  const drawnIn = (up: number) => (1 - up) * (1 - HOLLOW * Math.sin(up * Math.PI));
  const halfWidth = (y: number) =>
    y <= eaves
      ? halfX + jut(y) + 0.05 * Math.sin((y / eaves) * Math.PI)
      : (halfX + jut(eaves)) * drawnIn((y - eaves) / (ridge - eaves));
  const onCorner = ([x, z]: Corner, y: number, out: number): Triple => {
    const deep = z * (halfZ + jut(y) + out);
    return [x * (halfWidth(y) + out) + stray(y, deep), y, deep];
  };

  function boards(from: number, to: number, left: Corner, right: Corner): void {
    const heights = spread(from, to, Math.max(2, Math.round((to - from) / BOARD) + 1));
    for (let row = 1; row < heights.length; row++) {
      const [low, high] = [heights[row - 1], heights[row]];
      const edge = [left, right].map((corner): Triple => {
        const [x, y, z] = onCorner(corner, low, LIP);
        return [x, y + model.stray(0.03), z];
      });
      const top = [onCorner(right, high, 0), onCorner(left, high, 0)];
      model.face([...edge, ...top], tarred, 0.72 + model.stray(0.24));
      model.face([onCorner(left, low, 0), onCorner(right, low, 0), edge[1], edge[0]], tarred, 0.3);
    }
  }

  const storeys = jetty < eaves ? [foot, jetty, eaves] : [foot, eaves];
  for (const [storey, to] of storeys.slice(1).entries()) {
    const [from, top] = [storeys[storey], to - 0.001];
    for (const [k, corner] of fourCorners.entries()) {
      const next = fourCorners[(k + 1) % fourCorners.length];
      boards(from, top, corner, next);
      model.beam(onCorner(corner, from, 0.02), onCorner(corner, top, 0.02), 0.2, blackBeam);
      // The jetty's underside.
      if (storey > 0) {
        const inner = [onCorner(corner, from - 0.01, 0), onCorner(next, from - 0.01, 0)];
        model.face([...inner, onCorner(next, from, 0.05), onCorner(corner, from, 0.05)], blackBeam);
      }
    }
  }
  for (const side of gables) boards(eaves, ridge - 0.25, [-side, side], [side, side]);

  const drop = EAVES_REACH * 0.9;
  const roof = (side: number, up: number, along: number, lift: number): Triple => {
    const y = eaves - drop + (ridge - eaves + drop) * up - 0.5 * Math.cos((along * Math.PI) / 2) * up;
    const z = along * (halfZ + jut(eaves) + GABLE_REACH);
    const out = (halfX + jut(eaves) + EAVES_REACH) * drawnIn(up);
    return [side * (out + lift) + stray(Math.max(0, y), z), y + 0.6 * lift, z];
  };
  const rows = Math.round(Math.hypot(ridge - eaves, halfX) / 0.52);
  const columns = Math.round((2 * halfZ) / 0.75);
  for (const side of bothSides) {
    const slope: Slope = (along, up, lift) => roof(side, up, -side * along, lift);
    const joints = () =>
      spread(-0.975, 0.975, columns + 1).map((along, k) =>
        k > 0 && k < columns ? along + model.stray(0.5 / columns) : along,
      );
    shingle(model, slope, rows, joints, 0.16);
    for (const up of [0, 0.25, 0.5, 0.75])
      model.face(
        [slope(1, up, -0.04), slope(-1, up, -0.04), slope(-1, up + 0.25, -0.04), slope(1, up + 0.25, -0.04)],
        blackBeam,
      );
    for (const end of gables) {
      for (let k = 0; k < 6; k++)
        model.beam(roof(side, k / 6, end, 0.06), roof(side, (k + 1.08) / 6, end, 0.06), 0.1, paleTrim, 0.22);
      // The boards cross over the ridge, and nobody has sawn them off.
      const [x, y, z] = roof(side, 1, end, 0);
      model.beam([x + 0.05 * side, y - 0.1, z], [x - 0.3 * side, y + 0.55, z + 0.02 * side], 0.09, paleTrim, 0.2);
    }
  }
  for (const along of [-1, 0]) model.beam(roof(1, 1, along, 0), roof(1, 1, along + 1, 0), 0.2, blackBeam, 0.24);

  /** A place on a wall that looks outward. */
  return (side: Side, along: number, y: number, out = 0): Matrix4 => {
    const sign = side === 'front' || side === 'right' ? 1 : -1;
    if (side === 'left' || side === 'right') {
      const z = -sign * along;
      return at(sign * (halfWidth(y) + LIP + out) + stray(y, z), y, z, (sign * Math.PI) / 2);
    }
    const z = sign * (halfZ + jut(y) + LIP + out);
    const tilt = Math.atan((stray(y, z) - stray(y + 1, z)) * sign);
    return at(sign * along + stray(y, z), y, z, sign > 0 ? 0 : Math.PI, 0, tilt);
  };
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
      for (let k = 0; k < boards; k++) {
        const height = high - 0.14 - ((high - low) * (k + 0.9)) / boards;
        model.box(at(side * (half - 0.04), 0, (k + 0.5) * depth), [0.07, height, depth - 0.015], tarred, {
          vary: 0.28,
        });
      }
      model.beam([side * (half + 0.1), high + 0.04, 0], [side * (half + 0.1), low + 0.1, out], 0.09, paleTrim, 0.18);
    }
    const slope: Slope = (x, up, lift) => [
      x,
      low + (high - low) * up + lift - 0.1 * Math.sin(up * Math.PI),
      out * (1 - up),
    ];
    const joints = spread(-half - 0.12, half + 0.12, Math.round(width / 0.7) + 1);
    shingle(model, slope, Math.round(Math.hypot(out, high - low) / 0.45), () => joints, 0.3);
  });
}

export function crookedChimney(model: SolidModel, [x, y, z]: Triple, height: number): void {
  const [knee, top]: Triple[] = [
    [x + 0.1, y + 0.5 * height, z],
    [x - 0.08, y + height, z],
  ];
  model.beam([x, y, z], knee, 0.52, oldGraveStone);
  model.beam(knee, top, 0.42, oldGraveStone);
  lathe(model, at(...top), [0.34, 0, 0.34, 0.14, 0.2, 0.14, 0.16, 0.4, 0, 0.4], oldGraveStone, 6);
  model.socket('Socket_Smoke', new Vector3(...top).setY(y + height + 0.4).toArray());
}
