// Roofs like nightcaps: pulled down to the ears, with a tip that has nodded off.

import { CatmullRomCurve3, type Matrix4, Vector3 } from 'three';
import { lerp } from '../../../../src/game/content/shared/numbers';
import type { Triple } from '../solid/faces';
import type { Paint } from '../solid/paints';
import { around, type SolidModel, spread } from '../solid/solidModel';
import { eelskin, freshReed, oldReed, paleReed, wetReed } from './paints';

interface Nightcap {
  /** From the eaves to the tip. It bends in the x-y plane. */
  spine: readonly Triple[];
  /** Half its width and half its depth at each point of the spine. */
  girth: readonly (readonly [number, number])[];
  layers: number;
  /** How far the eaves are pushed up over a door at +z. */
  parting?: number;
  /** Which way it nods: radians from +x. Its eaves stay square to the house. */
  turned?: number;
}

const UP = new Vector3(0, 1, 0);
const SIDES = 18;
/** 2 is round, more is squarer. */
const SQUARENESS = 3.4;
const STRIPES = [oldReed, freshReed, freshReed, eelskin];
const REEDS = [freshReed, paleReed, oldReed, wetReed, freshReed];
/** Yards from one strand to the next. */
const STRAND = { ofRoof: 0.1759, ofBrow: 0.1333 };

/** Some reeds of a roof, in front of the others: wide at `left` and `right`, where they are held, and frayed to a `tip`. */
function strand(model: SolidModel, left: Triple, right: Triple, tip: Triple): void {
  model.face([tip, right, left], model.pick(REEDS), 0.82 + model.stray(0.18));
}

/** A lid of reeds that looks along +z, like a brow: a ball round the point of `place`, with its fringe. */
export function brow(model: SolidModel, place: Matrix4, radii: Triple): void {
  const [width, height, depth] = radii;
  /** In shares of its sizes, on its front. */
  const point = (x: number, y: number, out = 1.03): Triple => [
    out * width * x,
    out * height * y,
    out * depth * Math.sqrt(Math.max(0, 1 - x * x - y * y)),
  ];
  model.lump(place, radii, freshReed, { rough: 0.04 });
  model.within(place, () => {
    // Two rows of reeds, from the height where they are held to where they end.
    for (const [held, ends] of [
      [0.62, -0.2],
      [0.12, -0.95],
    ]) {
      const reach = Math.sqrt(1 - held * held) - 0.08;
      const places = spread(-reach, reach, Math.round((2 * width * reach) / STRAND.ofBrow));
      const half = 0.8 * (places[1] - places[0]);
      for (const x of places) {
        const [left, right] = [Math.max(-reach, x - half), Math.min(reach, x + half)];
        const [tipX, , tipZ] = point(1.06 * x, 0, 1.05);
        const tip: Triple = [tipX, height * (ends + model.stray(0.22)), tipZ];
        strand(model, point(left, held), point(right, held), tip);
      }
    }
  });
}

/** A place on a roof: `turn` goes round it, `share` from its eaves to its tip, `flare` yards out and `hang` below that. */
type OnCap = (turn: number, share: number, flare: number, hang: number) => Triple;

function surfaceOf({ spine, girth, parting = 0, turned = 0 }: Nightcap): OnCap {
  const curve = new CatmullRomCurve3(spine.map((point) => new Vector3(...point)));
  const legs = spine.length - 1;
  return (turn, share, flare, hang) => {
    const leg = Math.min(legs - 1, Math.floor(share * legs));
    const [halfWidth, halfDepth] = [0, 1].map(
      (axis) => lerp(girth[leg][axis], girth[leg + 1][axis], share * legs - leg) + flare,
    );
    const way = curve.getTangent(share);
    const across = new Vector3(way.y, -way.x, 0).normalize();
    const centre = curve.getPoint(share);
    const [side, front] = [Math.sin(turn + turned), Math.cos(turn + turned)];
    const reach = (Math.abs(side) ** SQUARENESS + Math.abs(front) ** SQUARENESS) ** (-1 / SQUARENESS);
    const lift = parting * Math.max(0, 1 - 7 * share) * Math.max(0, front) ** 8;
    return centre
      .clone()
      .addScaledVector(across, halfWidth * reach * Math.sin(turn))
      .addScaledVector(way, lift - hang)
      .setZ(centre.z + halfDepth * reach * Math.cos(turn))
      .applyAxisAngle(UP, turned)
      .toArray();
  };
}

export function nightcap(model: SolidModel, cap: Nightcap): void {
  const { girth, layers } = cap;
  const point = surfaceOf(cap);
  /** `ragged` lets every other corner hang down. */
  const ring = (share: number, flare: number, ragged: number): Triple[] =>
    around(SIDES).map((turn, k) => point(turn, share, flare, (k % 2 ? ragged : 0) + model.stray(0.3 * ragged)));
  let below = ring(0, -0.7, 0).map(([x, y, z]): Triple => [x, y + 0.25, z]);
  const join = (above: Triple[], paint: Paint, tone: number) => {
    for (let side = 0; side < SIDES; side++) {
      const next = (side + 1) % SIDES;
      model.face([below[side], below[next], above[next], above[side]], paint, tone + model.stray(0.07));
    }
    below = above;
  };
  /** Reeds that come out from under the next layer, and end where they like. */
  const fray = (layer: number, thick: number) => {
    const [width, depth] = girth[Math.floor((layer / layers) * (girth.length - 1))];
    const count = Math.max(9, Math.round((Math.PI * (width + depth)) / STRAND.ofRoof));
    const held = (layer + 1) / layers;
    for (const turn of around(count, model.random())) {
      const half = (1.2 + model.stray(0.4)) * (Math.PI / count);
      const tip = point(turn + model.stray(0.5 * half), layer / layers, thick + 0.03, thick * (0.9 + model.stray(0.7)));
      strand(model, point(turn - half, held, 0.03, 0), point(turn + half, held, 0.03, 0), tip);
    }
  };
  for (let layer = 0; layer < layers; layer++) {
    const thick = 0.2 * (1 - layer / layers);
    join(ring(layer / layers, thick, 0.45 * thick), oldReed, layer ? 0.6 : 0.4);
    const stripe = STRIPES[layer % STRIPES.length];
    join(ring((layer + 1) / layers, 0, 0), stripe, 0.92);
    if (stripe !== eelskin) fray(layer, thick);
  }
}
