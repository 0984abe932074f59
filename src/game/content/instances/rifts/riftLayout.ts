// The shell of a floor and its furniture. Every step takes its numbers in a fixed order: a step moved or a number more,
// and every rift is another one.

import type { CollisionShape, Point } from '../../shared/geometry';
import { clamp01, smoothstep } from '../../shared/numbers';
import type { SeededRandom } from '../../shared/random';
import { type Box, dungeonInteriorColliders } from '../rooms';
import type { RiftArchetype, RiftHall } from './riftFloor';

const Z_MIN = -19;
const SAMPLE = 6; // yards between two corners of an outline
/** Half of the way down the middle, which no furniture may narrow. */
export const WALKWAY = 5.5;
/** Nearer to the middle than this nothing stands. */
const LEAST_OFFSET = 7.5;

const BOSS_ARCHETYPES: readonly RiftArchetype[] = ['hall', 'rotunda', 'apse', 'taper'];
const ORDINARY_ARCHETYPES: readonly RiftArchetype[] = [
  'hall',
  'rotunda',
  'taper',
  'apse',
  'hourglass',
  'chambers',
  'cavern',
  'corridor',
];

/** Half the width of a floor at a z. */
export type HalfWidth = (z: number) => number;

/**
 * `colliders` is worked out from `layout`, so whoever changes the furniture afterwards must
 * compute them again, as `carveIce` does. `halfWidth` is the exact curve, while the outline only
 * samples it.
 */
export interface RiftShell {
  layout: RiftHall;
  colliders: CollisionShape[];
  halfWidth: HalfWidth;
  archetype: RiftArchetype;
}

/**
 * Halves go up, not away from zero: 7.25 becomes 7.3, but -7.25 becomes -7.2. Mirrored places
 * should therefore be rounded first and negated after, as `outlineOf` does.
 */
export const toTenth = (value: number): number => Math.round(value * 10) / 10;

/** Half the width from 0 at the way in to 1 at the far end. */
export function riftWidthProfile(
  random: SeededRandom,
  archetype: RiftArchetype,
  least: number,
  most: number,
): (t: number) => number {
  const spread = most - least;
  // `times` counts the half waves between 0 and 1: with 1 it is zero at both ends and 1 in the
  // middle, which makes the rotunda's belly and, turned over, the hourglass's waist.
  const wave = (t: number, times: number, phase = 0) => Math.sin(times * Math.PI * t + phase);
  switch (archetype) {
    case 'rotunda':
      return (t) => least + spread * wave(t, 1);
    case 'taper':
      return (t) => least + spread * t;
    case 'apse':
      return (t) => least + spread * smoothstep(0.5, 1, t);
    case 'hourglass':
      return (t) => least + spread * (1 - wave(t, 1));
    // Widest at t = 0, 0.5 and 1, narrowest at 0.25 and 0.75: two necks between three wide parts.
    case 'chambers':
      return (t) => least + spread * (0.5 + 0.5 * Math.cos(4 * Math.PI * t));
    case 'cavern': {
      // The only shape that draws numbers of its own. They are drawn here and not in the returned
      // function, so that asking for the same width twice gives the same answer and takes nothing
      // from `random`.
      const phases = [0, 0, 0].map(() => random.range(0, 2 * Math.PI));
      return (t) =>
        least +
        spread *
          clamp01(0.55 + 0.22 * wave(t, 3, phases[0]) + 0.14 * wave(t, 5, phases[1]) + 0.09 * wave(t, 8, phases[2]));
    }
    case 'corridor':
      return () => least + Math.min(spread, 3);
    default:
      return () => most;
  }
}

/** The right side up and the left side down again, which runs against the clock. */
function outlineOf(halfWidth: HalfWidth, zMax: number): Point[] {
  // The loop stops short of `zMax`, which then gets its own corner, so the last step may be
  // shorter than the others and no corner comes twice. A floor from -19 to 101 has corners up to
  // 95 and then 101: 21 on each side.
  const right: Point[] = [];
  for (let z = Z_MIN; z < zMax; z += SAMPLE) right.push({ x: toTenth(halfWidth(z)), z });
  right.push({ x: toTenth(halfWidth(zMax)), z: zMax });
  return [...right, ...right.map(({ x, z }) => ({ x: -x, z })).reverse()];
}

function drawPillars(random: SeededRandom, halfWidth: HalfWidth, lastZ: number): Point[] {
  const pillars: Point[] = [];
  const farthest = random.pick([12, 14, 16]);
  const spacing = random.pick([14, 16, 18, 20]);
  for (let z = Z_MIN + random.int(22, 30); z <= lastZ; z += spacing) {
    // Three yards off the wall at most: a half width of 15 puts a pillar at 12 even if `farthest`
    // is 14. Where the floor is too narrow the row is left out, before it draws anything.
    const offset = Math.min(farthest, halfWidth(z) - 3);
    if (offset < LEAST_OFFSET) continue;
    if (random.chance(0.25)) pillars.push({ x: random.chance(0.5) ? -offset : offset, z });
    else pillars.push({ x: -offset, z }, { x: offset, z });
  }
  return pillars;
}

function drawTombs(random: SeededRandom, halfWidth: HalfWidth, lastZ: number): Point[] {
  const tombs: Point[] = [];
  if (!random.chance(0.8)) return tombs;
  const spacing = random.pick([20, 24, 28]);
  for (let z = Z_MIN + random.int(16, 24); z <= lastZ; z += spacing) {
    const offset = halfWidth(z) - 4;
    if (offset < LEAST_OFFSET) continue;
    // Each side draws for itself, so a row may have two tombs, one or none.
    for (const x of [-offset, offset]) if (random.chance(0.85)) tombs.push({ x, z });
  }
  return tombs;
}

function drawCrossWalls(random: SeededRandom, wallX: number, daisZ: number): Box[] {
  const stubs: Box[] = [];
  if (!random.chance(0.5)) return stubs;
  const count = random.pick([1, 2]);
  for (let k = 0; k < count; k++) {
    // Spreads the walls over the way to the dais. With the dais at 100, a single wall stands at
    // 51, and two stand at 34 and 67.
    const z = Z_MIN + Math.round(((k + 1) / (count + 1)) * (daisZ - 20 - Z_MIN)) + 20;
    const gap = WALKWAY + random.range(1.5, 3);
    // Each half fills the span from the gap to the side wall. With `wallX` 30 and a gap of 8, `hw`
    // is 11 about x = 19, so it reaches from 8 to 30 and leaves 16 yards open in the middle.
    const hw = (wallX - gap) / 2;
    if (hw <= 0.5) continue;
    const hd = random.pick([3, 4, 5]);
    stubs.push({ x: -(wallX + gap) / 2, z, hw, hd }, { x: (wallX + gap) / 2, z, hw, hd });
  }
  return stubs;
}

function drawSideStubs(random: SeededRandom, halfWidth: HalfWidth, lastZ: number): Box[] {
  const stubs: Box[] = [];
  const spacing = random.pick([10, 12, 14]);
  let side = random.chance(0.5) ? -1 : 1;
  for (let z = Z_MIN + random.int(24, 32); z <= lastZ; z += spacing) {
    const width = halfWidth(z);
    if (width >= 10.5) {
      // The cap keeps the inner edge at least 1.5 yards off the walkway: at a width of 11, `hw` is
      // at most 1.75, the centre lies at 8.75 and the edge at 7.
      const hw = Math.min(random.range(2, 3.5), (width - WALKWAY - 2) / 2);
      stubs.push({ x: side * (width - hw - 0.5), z, hw, hd: random.pick([1.5, 2, 2.5]) });
    }
    side = -side;
  }
  return stubs;
}

function drawClutter(random: SeededRandom, halfWidth: HalfWidth, daisZ: number): Point[] {
  const clutter: Point[] = [];
  for (let tries = random.int(4, 10); tries > 0; tries--) {
    const z = Z_MIN + random.range(14, daisZ - 18 - Z_MIN);
    const width = halfWidth(z);
    // Also keeps the range below in order: from a width of 9.5 on, `width - 2` is no less than
    // LEAST_OFFSET. A try that fails here isn't made up for.
    if (width - WALKWAY < 4) continue;
    const side = random.chance(0.5) ? -1 : 1;
    clutter.push({ x: toTenth(side * random.range(LEAST_OFFSET, width - 2)), z: toTenth(z) });
  }
  return clutter;
}

export function buildRiftFloorLayout(random: SeededRandom, _floorIndex: number, isBoss: boolean): RiftShell {
  const zMax = Z_MIN + (isBoss ? random.int(120, 146) : random.int(130, 168));
  const midZ = (Z_MIN + zMax) / 2;
  const length = zMax - Z_MIN;
  const archetype = random.pick(isBoss ? BOSS_ARCHETYPES : ORDINARY_ARCHETYPES);
  const least = random.range(11, 15);
  const most = isBoss ? random.range(28, 37) : random.range(22, 36);
  const profile = riftWidthProfile(random, archetype, least, Math.max(least + 4, most));
  // A z beyond either end gets the width of that end, so callers may ask a little outside the
  // floor.
  const halfWidth: HalfWidth = (z) => Math.max(least, profile(clamp01((z - Z_MIN) / length)));

  const shellPolygon = archetype === 'hall' ? undefined : outlineOf(halfWidth, zMax);
  // The outline is mirrored, so its largest x is its half width. The straight walls lie outside
  // it: a widest corner at 27.3 gives 30.
  const wallX = shellPolygon ? Math.ceil(Math.max(...shellPolygon.map(({ x }) => x))) + 2 : Math.round(most);

  const wanted = isBoss ? random.range(12, 15) : random.range(8, 10.5);
  // The dais must fit the floor near its far end, so a narrow end makes it smaller than wanted.
  // With a reach of 9 its centre lies 14 yards before `zMax`, which leaves about 5 yards behind
  // it.
  const reach = Math.min(wanted, halfWidth(zMax - 12) - 2);
  const dais = { x: 0, z: zMax - Math.round(reach + 5), r: Math.max(6, reach) };

  // The limits count from the centre of the dais, whose radius is at most 15, so the centres of
  // pillars, tombs and side stubs stay off it.
  const pillars = drawPillars(random, halfWidth, dais.z - 16);
  const tombs = drawTombs(random, halfWidth, dais.z - 20);
  const stubs = shellPolygon ? [] : drawCrossWalls(random, wallX, dais.z);
  // A corridor gets its side stubs without drawing for them, and a boss floor neither draws nor
  // gets any.
  if (!isBoss && (archetype === 'corridor' || random.chance(0.4))) {
    stubs.push(...drawSideStubs(random, halfWidth, dais.z - 18));
  }
  const clutter = drawClutter(random, halfWidth, dais.z);

  const layout: RiftHall = {
    zMin: Z_MIN,
    zMax,
    sideWallZ: midZ,
    sideWallHd: length / 2 + 1,
    wallX,
    endWallHw: wallX + 1,
    floorHalfX: wallX,
    doorZ: -17,
    pillars,
    tombs,
    stubs,
    dais,
    clutter,
    ...(shellPolygon && { shellPolygon, shellPole: { x: 0, z: midZ } }),
  };
  // Comes last because the colliders must include all the furniture drawn above.
  return { layout, colliders: dungeonInteriorColliders(layout), halfWidth, archetype };
}
