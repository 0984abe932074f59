// Roofs like nightcaps: pulled down to the ears, with a tip that has nodded off.

import { CatmullRomCurve3, Vector3 } from 'three';
import { lerp } from '../../../../src/game/content/shared/numbers';
import type { Triple } from '../solid/faces';
import { around, type SolidModel } from '../solid/solidModel';
import { eelskin, freshReed, oldReed } from './paints';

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

export function nightcap(model: SolidModel, { spine, girth, layers, parting = 0, turned = 0 }: Nightcap): void {
  const curve = new CatmullRomCurve3(spine.map((point) => new Vector3(...point)));
  const legs = spine.length - 1;
  /** `ragged` lets every other corner hang down. */
  const ring = (share: number, flare: number, ragged: number): Triple[] => {
    const leg = Math.min(legs - 1, Math.floor(share * legs));
    const [halfWidth, halfDepth] = [0, 1].map(
      (axis) => lerp(girth[leg][axis], girth[leg + 1][axis], share * legs - leg) + flare,
    );
    const way = curve.getTangent(share);
    const across = new Vector3(way.y, -way.x, 0).normalize();
    const centre = curve.getPoint(share);
    return around(SIDES).map((turn, k): Triple => {
      const [side, front] = [Math.sin(turn + turned), Math.cos(turn + turned)];
      const reach = (Math.abs(side) ** SQUARENESS + Math.abs(front) ** SQUARENESS) ** (-1 / SQUARENESS);
      const lift = parting * Math.max(0, 1 - 7 * share) * Math.max(0, front) ** 8;
      const hang = (k % 2 ? ragged : 0) + model.stray(0.3 * ragged);
      return centre
        .clone()
        .addScaledVector(across, halfWidth * reach * Math.sin(turn))
        .addScaledVector(way, lift - hang)
        .setZ(centre.z + halfDepth * reach * Math.cos(turn))
        .applyAxisAngle(UP, turned)
        .toArray();
    });
  };
  let below = ring(0, -0.7, 0).map(([x, y, z]): Triple => [x, y + 0.25, z]);
  const join = (above: Triple[], paint: typeof eelskin, tone: number) => {
    for (let side = 0; side < SIDES; side++) {
      const next = (side + 1) % SIDES;
      model.face([below[side], below[next], above[next], above[side]], paint, tone + model.stray(0.07));
    }
    below = above;
  };
  for (let layer = 0; layer < layers; layer++) {
    const thick = 0.2 * (1 - layer / layers);
    join(ring(layer / layers, thick, 0.45 * thick), oldReed, layer ? 0.6 : 0.4);
    join(ring((layer + 1) / layers, 0, 0), STRIPES[layer % STRIPES.length], 0.92);
  }
}
