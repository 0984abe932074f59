// The only shape that the wind has left standing: turf that rises off the ground on its weather side and breaks over
// a white wall in the lee.

import type { Matrix4 } from 'three';
import { lerp } from '../../../../src/game/content/shared/numbers';
import { at, between, type Triple } from '../solid/faces';
import type { SolidModel } from '../solid/solidModel';
import { chalk, flints, joint } from './paints';
import { cutEdges, cutTurf, growGrass, layTurf, slopeAt, tieDown, whole } from './turf';

export type Side = 'front' | 'right' | 'back' | 'left';
const SIDES: readonly Side[] = ['front', 'right', 'back', 'left'];

export interface Wave {
  /** Yards along the wind, across it, and up to the turf's highest point. */
  long: number;
  wide: number;
  crest: number;
  /** Its middle, from the plot's: along the wind and across it. */
  from?: readonly [along: number, across: number];
  ropes?: number;
  /** The lee side stands open. */
  open?: boolean;
  /** In its weather side. */
  doorway?: boolean;
}

const LEE_WALL = 0.56;
const FLINTS = 0.16;

/** Nobody dressed it: no corner is square, and one in two is missing. */
export function chipped(model: SolidModel, [a, b, c, d]: Triple[]): Triple[] {
  const corners = [a, b, c, d].map((corner) => corner.map((part) => part + model.stray(0.025)) as Triple);
  if (model.random() < 0.5) return corners;
  const k = Math.floor(4 * model.random());
  const cut = [3, 1].map((way) => between(corners[k], corners[(k + way) % 4], 0.15 + 0.15 * model.random()));
  return corners.toSpliced(k, 1, ...cut);
}

/** Limewashed rubble up to `top`. `wall` answers a point for a share across it, from left to right. */
function rubble(
  model: SolidModel,
  wall: (share: number, y: number, out: number) => Triple,
  width: (y: number) => number,
  top: number,
): void {
  const rows = Math.max(3, Math.round(top / (0.38 + 0.055 * top)));
  for (let row = 0; row < rows; row++) {
    const [low, high] = [(row * top) / rows, ((row + 1) * top) / rows];
    const across = Math.max(width((low + high) / 2), 0.3);
    const stone = (left: number, right: number, [foot, head]: number[], out: number) => [
      wall(left, foot, out),
      wall(right, foot, out),
      wall(right, head, out),
      wall(left, head, out),
    ];
    whole(model, stone(0, 1, [low, high], 0), joint, 0.85);
    for (let left = 0, right = 0; left < 1; left = right) {
      right = left + (left === 0 && row % 2 ? 0.6 : 0.7 + 0.55 * model.random()) / across;
      if (right > 1 - 0.4 / across) right = 1;
      const gap = 0.03 / across;
      const face = stone(left + gap, right - gap, [low + 0.03, high - 0.03], 0.05 + 0.05 * model.random());
      const paints = row === 0 || model.random() < FLINTS ? flints : chalk;
      model.face(chipped(model, face), model.pick(paints), 0.9 + model.stray(0.1));
    }
  }
}

/**
 * Builds it so that it breaks toward `lee`, and answers places on its walls that look outward. On the two walls that
 * stand along the wind `along` is yards downwind.
 */
export function raiseWave(model: SolidModel, lee: Side, wave: Wave) {
  const { long, wide, crest, from: [ahead, aside] = [0, 0], ropes = 2, open = false, doorway } = wave;
  const quarter = SIDES.indexOf(lee) - 1;
  const frame = at(0, 0, 0, (quarter * Math.PI) / 2).multiply(at(ahead, 0, aside));
  const half = long / 2;
  const gable = wide / 2 - 0.36;
  const leeAt = (y: number) => half * LEE_WALL + 0.22 * (1 - y / crest);
  const weatherAt = (y: number) => half * slopeAt(Math.min(0.999, (y + 0.12) / crest)) + 0.05;

  model.within(frame, () => {
    const turf = cutTurf(model, half, wide / 2, crest);
    layTurf(model, turf, doorway);
    cutEdges(model, turf, gable);
    growGrass(model, turf, doorway);
    if (ropes > 0) tieDown(model, turf, ropes, 0.22 * crest);
    for (const end of [1, -1])
      rubble(
        model,
        (share, y, out) => [lerp(weatherAt(y), leeAt(y), end > 0 ? share : 1 - share), y, end * (gable + out)],
        (y) => leeAt(y) - weatherAt(y),
        0.93 * crest - 0.1,
      );
    if (open) return;
    const leeWall = (share: number, y: number, out: number): Triple => [leeAt(y) + out, y, lerp(gable, -gable, share)];
    rubble(model, leeWall, () => 2 * gable, 0.8 * crest);
  });

  return (side: Side, along: number, y: number, out = 0): Matrix4 => {
    const local = (SIDES.indexOf(side) - quarter + 4) % 4;
    const places = [
      at(along, y, gable + 0.1 + out),
      at(along, y, leeAt(y) + 0.1 + out),
      at(-along, y, gable + 0.1 + out),
      at(along, y, out - half * slopeAt(y / crest)),
    ];
    return frame
      .clone()
      .multiply(at(0, 0, 0, (local * Math.PI) / 2))
      .multiply(places[local]);
  };
}
