// Where a rider is on the paddock's course. Lengths in yards.
import { activeWorld } from '../activeWorld';
import { distXZ, type Point } from '../shared/geometry';
import { paddock, raceStart } from '../zones/thornpeak/stables';

/** The pad on which lessons and races start. */
export const ridingLessonAnchor = { ...raceStart, size: 5 };

/** What the lesson's objective names in place of an object. */
export const LESSON_OBJECTIVE = 'train_valorsteed';

const START_RADIUS = 6;
/** Who swings wide of a fence hasn't left yet. */
const PADDOCK_MARGIN = 6;

/** A land of its own making may have none, and anything else in its place. */
const hasCourse = (): boolean => activeWorld().props.raceCourse !== undefined;

export function isAtRaceStart(at: Point): boolean {
  return distXZ(at, raceStart) <= START_RADIUS && hasCourse();
}

export function isInPaddock({ x, z }: Point, margin = PADDOCK_MARGIN): boolean {
  const { minX, maxX, minZ, maxZ } = paddock;
  const isInside = x >= minX - margin && x <= maxX + margin && z >= minZ - margin && z <= maxZ + margin;
  return isInside && hasCourse();
}

/** Whether a step crosses a gate's line between its posts, from either side. The course runs through it along `dir`. */
export function passesGate(gate: Point & { dir: number }, halfWidth: number, from: Point, to: Point): boolean {
  const sin = Math.sin(gate.dir);
  const cos = Math.cos(gate.dir);
  const before = (from.x - gate.x) * sin + (from.z - gate.z) * cos;
  const after = (to.x - gate.x) * sin + (to.z - gate.z) * cos;
  if (before < 0 === after < 0) return false;
  const share = before / (before - after);
  const x = from.x + (to.x - from.x) * share - gate.x;
  const z = from.z + (to.z - from.z) * share - gate.z;
  return Math.abs(x * cos - z * sin) <= halfWidth;
}
