// The two castles floor by floor: what their maps and titles are made from.

import type { Bounds } from '../zones/zoneDef';
import { extentOf } from './interiors';
import { dawnholdInteriorLayout, lastKeepInteriorLayout } from './keeps';
import { type Box, doorRampHalfLength, doorway, type KeepInteriorLayout, type Room, roomWallSegments } from './rooms';

export type StoryId = 'undercroft' | 'state' | 'residence' | 'tower' | 'ground' | 'solar';

export interface KeepInterior {
  kind: 'lastkeep' | 'dawnhold';
  layout: KeepInteriorLayout;
  bounds: Bounds;
  /** From the bottom to the top: all that lies below a height and above the story before. */
  stories: readonly (readonly [StoryId, below: number])[];
}

export const keepInteriors: Readonly<Record<KeepInterior['kind'], KeepInterior>> = {
  lastkeep: {
    kind: 'lastkeep',
    layout: lastKeepInteriorLayout,
    bounds: extentOf(lastKeepInteriorLayout),
    stories: [
      ['undercroft', 1.6],
      ['state', 5],
      ['residence', 7],
      ['tower', Number.POSITIVE_INFINITY],
    ],
  },
  dawnhold: {
    kind: 'dawnhold',
    layout: dawnholdInteriorLayout,
    bounds: extentOf(dawnholdInteriorLayout),
    stories: [
      ['ground', 2],
      ['solar', Number.POSITIVE_INFINITY],
    ],
  },
};

export function storyForLift({ stories }: KeepInterior, lift: number): StoryId {
  const [story] = stories.find(([, below]) => lift < below) ?? stories[0];
  return story;
}

/** A rectangle of a plan, and whether it belongs to the story that the plan is of. */
export interface PlanPart extends Box {
  part: 'room' | 'edge' | 'step';
  isHere: boolean;
}

/** Yards. */
const EDGE_HALF = 1;
const PROBE = 1.1;
const STEP_HALF = 0.14;
const STEP_BARS = 4;

/** All floors of a castle, from the bottom of the drawing to its top. */
export function keepPlanParts(keep: KeepInterior, storyId: StoryId): PlanPart[] {
  const { rooms, doors } = keep.layout;
  const isOn = ({ lift = 0 }: Room) => storyForLift(keep, lift) === storyId;
  // A wall's middle may lie between two rooms of its side.
  const isIn = ({ x0, x1, z0, z1 }: Room, x: number, z: number) => x >= x0 && x <= x1 && z >= z0 && z <= z1;

  const floors = rooms.map((room): PlanPart => {
    const { x0, x1, z0, z1 } = room;
    const place = { x: (x0 + x1) / 2, z: (z0 + z1) / 2, hw: (x1 - x0) / 2, hd: (z1 - z0) / 2 };
    return { part: 'room', ...place, isHere: isOn(room) };
  });
  const edges = roomWallSegments(rooms, doors).map(({ axis, fixed, a, b }): PlanPart => {
    const [middle, half] = [(a + b) / 2, (b - a) / 2];
    const [x, z] = axis === 'x' ? [middle, fixed] : [fixed, middle];
    const [dx, dz] = axis === 'x' ? [0, PROBE] : [PROBE, 0];
    const isHere = [-1, 1].some((side) => rooms.some((room) => isIn(room, x + side * dx, z + side * dz) && isOn(room)));
    const [hw, hd] = axis === 'x' ? [half, EDGE_HALF] : [EDGE_HALF, half];
    return { part: 'edge', x, z, hw, hd, isHere };
  });
  const steps = doors.flatMap((door): PlanPart[] => {
    const way = doorway(rooms, door);
    const rise = way ? (way.behind.lift ?? 0) - (way.before.lift ?? 0) : 0;
    if (!way || rise === 0) return [];
    const isHere = isOn(way.before) || isOn(way.behind);
    const reach = doorRampHalfLength(way.along === 'z' ? door.hd : door.hw, rise);
    return Array.from({ length: STEP_BARS }, (_, k): PlanPart => {
      const out = -reach + (2 * reach * (k + 1)) / (STEP_BARS + 1);
      const bar = way.along === 'z' ? { z: door.z + out, hd: STEP_HALF } : { x: door.x + out, hw: STEP_HALF };
      return { part: 'step', x: door.x, z: door.z, hw: door.hw, hd: door.hd, ...bar, isHere };
    });
  });
  return [...floors, ...edges, ...steps];
}
