// The sea as it came over one wall, and froze: a crest that curls over whoever walks below it, and never falls.

import { Color } from 'three';
import type { HallLayout } from '../../../../game/content/instances/rooms';
import { valueNoise } from '../../../../game/content/shared/noise';
import { lerp, smoothstep } from '../../../../game/content/shared/numbers';
import { drawAt } from '../../dressings';
import { type KitPlacements, UNDIMMED } from '../../kitPlacements';
import { Stonework, type Triple } from '../../stonework';
import { wallAt } from '../spans';

const STEP = 1.7; // yards
const SALT = 811;

const deep = new Color(0x1d5f80);
const clear = new Color(0x58b4cc);
const pale = new Color(0xa8dcea);
const foam = new Color(0xe8f6fc);

/** From its foot up the wall, under the curl, over its lip and back: yards into the hall, and up; and what it is made of. */
const SECTION: readonly (readonly [into: number, up: number, colour: Color])[] = [
  [0.9, 0, foam],
  [0.4, 0.8, pale],
  [0.16, 2.4, clear],
  [0.2, 4.2, deep],
  [0.8, 5.7, deep],
  [2, 7, clear],
  [3.6, 7.6, clear],
  [5, 7.3, pale],
  [5.9, 6.4, foam],
  [6.3, 7.5, foam],
  [5.5, 8.8, foam],
  [3.6, 9.8, pale],
  [0.8, 9.7, pale],
  [-2.4, 8.6, clear],
];
/** What stands higher has come over the wall, and is of another size from place to place. */
const OVER = 4.2;
/** From this corner of the section on it hangs over the hall. */
const CREST = 5;
/** The corner from which it drips. */
const LIP = 8;

/** So many steps vanish together for a camera behind their wall. */
const REACH = 8;

export function* raiseBreaker(cast: KitPlacements, layout: HallLayout, side: number): Generator<void> {
  const { zMin, zMax, dais } = layout;
  const count = Math.round((zMax - zMin) / STEP);
  let [sheet, crest] = [new Stonework('plain'), new Stonework('plain')];
  /** It is highest where it broke in, and runs out toward the way in. */
  const sizeAt = (z: number) =>
    lerp(0.35, 1, smoothstep(zMin + 4, zMin + 34, z)) *
    lerp(1, 0.6, smoothstep(dais.z - 14, dais.z, z)) *
    (0.78 + 0.5 * valueNoise(0.11 * z, side, SALT));
  const sectionAt = (k: number): Triple[] => {
    const z = lerp(zMin, zMax, k / count);
    const { x, yaw } = wallAt(layout, side, z);
    const size = sizeAt(z);
    const ragged = 0.7 * (drawAt(k, 1) - 0.5);
    return SECTION.map(([into, up], row) => {
      const over = up > OVER;
      // Below the crest it came down in folds.
      const fold = 0.42 * drawAt(k, 2) + 0.2 * drawAt(k, row);
      const out = over ? 0.2 + (into - 0.2) * size + (row >= LIP - 1 && row <= LIP + 2 ? ragged : 0) : into + fold;
      return [x + out * Math.sin(yaw), over ? OVER + (up - OVER) * size : up, z + out * Math.cos(yaw)];
    });
  };
  let near = sectionAt(0);
  for (let k = 1; k <= count; k++) {
    const far = sectionAt(k);
    for (let row = 1; row < SECTION.length; row++) {
      const corners = [near[row - 1], near[row], far[row], far[row - 1]];
      const [low, high] = [SECTION[row - 1][2], SECTION[row][2]];
      const tone = 0.86 + 0.28 * drawAt(k, row);
      const ice = row < CREST ? sheet : crest;
      const colours = [low, high, high, low];
      if (side > 0) ice.face(corners.reverse(), colours.reverse(), tone);
      else ice.face(corners, colours, tone);
    }
    for (const share of [0.2, 0.7]) drip(crest, lerpOf(near[LIP], far[LIP], share), drawAt(k, share), side);
    near = far;
    if (k % REACH && k < count) continue;
    const seenFrom = wallAt(layout, side, lerp(zMin, zMax, (k - (k % REACH || REACH) / 2) / count));
    // What clings to the wall hides nobody.
    cast.lay(sheet.mould(), { shell: true, runOut: UNDIMMED, seenFrom });
    cast.lay(crest.mould(), { overhead: true, runOut: UNDIMMED, seenFrom });
    [sheet, crest] = [new Stonework('plain'), new Stonework('plain')];
    yield;
  }
}

const lerpOf = (a: Triple, b: Triple, share: number): Triple => [
  lerp(a[0], b[0], share),
  lerp(a[1], b[1], share),
  lerp(a[2], b[2], share),
];

/** A claw of spray. */
function drip(ice: Stonework, [x, y, z]: Triple, draw: number, side: number): void {
  const [length, reach] = [0.5 + 2.3 * draw * draw, 0.16 + 0.2 * draw];
  const tip: Triple = [x - 0.5 * side * length * (0.4 - draw), y - length, z];
  const rim = [0, 1, 2, 3].map((k): Triple => {
    const turn = (k * Math.PI) / 2;
    return [x + reach * Math.sin(turn), y + 0.3, z + reach * Math.cos(turn)];
  });
  for (let k = 0; k < 4; k++) ice.face([tip, rim[(k + 1) % 4], rim[k]], [foam, pale, pale], 0.85 + 0.15 * (k % 2));
}
