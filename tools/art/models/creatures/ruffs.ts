// Long fur in layers. Each is one sheet over the skin that ends in torn tips: from afar a mass, and no scales.

import { lerp } from '../../../../src/game/content/shared/numbers';
import { type Field, gradient, pullOnto } from '../kit/field';
import { addVertex, emptyShape, type Shape } from '../kit/grids';
import { across, cross, plus, several, stray, times, unit, type Vec } from '../kit/maths';

const { abs, cos, sin } = Math;

export interface Layer {
  /** A point inside the body; from there its upper edge is thrown out onto the skin. */
  at: Vec;
  /** Where the hair points. */
  way?: Vec;
  /** Round that way, from the top at 0; right of it below 0. */
  turn: Vec;
  tips: number;
  /** Metres from its upper edge to the longest tips, and how far these stand off. */
  reach: number;
  lift: number;
  /** How much further they stand off below. */
  shag?: number;
  /** How much it hangs down where it doesn't lie on top. */
  fall?: number;
}

const BACK = [0, 0, -1];
const SUNK = 0.006; // metres that its upper edge lies under the skin
const RIDGE = 0.012;
const STANDS = 0.06; // of lift: such tips are seen from behind too

/** Where one comes out of the skin, so that a tail's fur never lands on a leg. */
function comeOut(skin: Field, from: Vec, way: Vec): Vec {
  let place = from;
  for (let step = 0; step < 60; step++) {
    const depth = -skin(place[0], place[1], place[2]);
    if (depth < 3e-4) break;
    place = plus(place, times(way, depth));
  }
  return place;
}

/** A place `far` metres along the skin from `root`, `high` over it. */
function walk(skin: Field, root: Vec, way: Vec, far: number, high: number): { place: Vec; out: Vec } {
  let foot = root;
  for (let step = 0; step < 2; step++)
    foot = pullOnto(skin, plus(foot, times(unit(across(way, gradient(skin, foot, 0.03))), far / 2)));
  const out = gradient(skin, foot, 0.04);
  return { place: plus(foot, times(out, high)), out };
}

function layer(shape: Shape, skin: Field, row: Layer): void {
  const { at, way = BACK, turn, tips, reach, lift, shag = 0, fall = 0.4 } = row;
  const ahead = unit(way);
  const up = unit(across(abs(ahead[1]) < 0.95 ? [0, 1, 0] : [0, 0, 1], ahead));
  const side = cross(ahead, up);
  const hair = (angle: number) => plus(ahead, [0, -fall * (cos(angle) < 0 ? 1 : abs(sin(angle))), 0]);
  const rootAt = (angle: number) => comeOut(skin, at, unit(plus(times(side, sin(angle)), times(up, cos(angle)))));
  const liftAt = (angle: number) => lift + (shag * (1 - cos(angle))) / 2;
  const put = ({ place, out }: { place: Vec; out: Vec }, root: Vec, along: number, ridge: number) => {
    shape.root?.push(root);
    return addVertex(shape, place, out, along, ridge);
  };
  const seed = at[2] * 31 + at[1] * 17;
  const angleOf = (i: number) => lerp(turn[0], turn[1], (i + (i % tips ? 0.22 * stray(i + seed) : 0)) / tips);

  const columns = several(tips + 1, (i) => {
    const root = rootAt(angleOf(i));
    const out = gradient(skin, root, 0.04);
    const far = reach * (0.5 + 0.1 * stray(i * 3 + seed));
    return [
      put({ place: plus(root, times(out, -SUNK)), out }, root, 0, 0),
      put(walk(skin, root, hair(angleOf(i)), far, liftAt(angleOf(i)) * 0.3), root, 0.5, 0),
    ];
  });
  for (let i = 0; i < tips; i++) {
    const angle = (angleOf(i) + angleOf(i + 1)) / 2;
    const root = rootAt(angle);
    const far = reach * (0.82 + 0.18 * stray(i * 5 + seed + 1));
    const ridge = put(walk(skin, root, hair(angle), far * 0.45, liftAt(angle) * 0.35 + RIDGE), root, 0.45, 1);
    const aside = times(plus(times(side, cos(angle)), times(up, -sin(angle))), 0.16 * stray(i * 7 + seed));
    const tip = put(walk(skin, root, plus(hair(angle), aside), far, liftAt(angle)), root, 1, 0.6);
    const [[a, b], [c, d]] = [columns[i], columns[i + 1]];
    shape.idx.push(a, c, ridge, a, ridge, b, c, d, ridge, b, ridge, tip, ridge, d, tip);
    if (liftAt(angle) > STANDS) shape.idx.push(b, tip, ridge, ridge, tip, d);
  }
}

export function ruffs(skin: Field, layers: readonly Layer[]): Shape {
  const shape: Shape = { ...emptyShape(), root: [] };
  for (const row of layers) layer(shape, skin, row);
  return shape;
}
