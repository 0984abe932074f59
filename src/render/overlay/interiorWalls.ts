// The walls of an interior that can't fade: those of rooms, and of halls with a broken outline.

import type { Vector3 } from 'three';
import { type InteriorSite, interiorSiteAt } from '../../game/content/instances/interiors';
import { doorHeight, type RoomsLayout, roomLiftAt, roomWallSegments } from '../../game/content/instances/rooms';
import { isInstanceSpace } from '../../game/content/instances/space';
import type { Point } from '../../game/content/shared/geometry';
import { lerp } from '../../game/content/shared/numbers';
import { segmentRectEntry } from '../dressing/occluder';

interface Wall {
  x: number;
  z: number;
  rot: number;
  hw: number;
  hd: number;
  /** Its foot: what stands over a door has one. */
  from: number;
}

/** Yards that the lens keeps from a wall, thickness included. */
const CLEARANCE = 0.3;
const HALF_THICKNESS = 1;

function wallsOfRooms({ rooms, doors = [] }: RoomsLayout): Wall[] {
  const half = HALF_THICKNESS + CLEARANCE;
  return [
    ...roomWallSegments(rooms, doors).map(({ axis, fixed, a, b }) => {
      const [middle, length] = [(a + b) / 2, (b - a) / 2 + CLEARANCE];
      return axis === 'x'
        ? { x: middle, z: fixed, hw: length, hd: half, rot: 0, from: -Infinity }
        : { x: fixed, z: middle, hw: half, hd: length, rot: 0, from: -Infinity };
    }),
    ...doors.map(({ x, z, hw, hd }) => {
      const lifts = [roomLiftAt(rooms, [], x - 0.6, z - 0.6), roomLiftAt(rooms, [], x + 0.6, z + 0.6)];
      const from = Math.max(...lifts) + doorHeight({ x, z, hw, hd }) - CLEARANCE;
      return { x, z, hw: Math.max(hw, half), hd: Math.max(hd, half), rot: 0, from };
    }),
  ];
}

function wallsOfOutline(outline: readonly Point[]): Wall[] {
  return outline.map((a, k) => {
    const b = outline[(k + 1) % outline.length];
    return {
      x: (a.x + b.x) / 2,
      z: (a.z + b.z) / 2,
      hw: Math.hypot(b.x - a.x, b.z - a.z) / 2,
      hd: HALF_THICKNESS + CLEARANCE,
      rot: Math.atan2(-(b.z - a.z), b.x - a.x),
      from: -Infinity,
    };
  });
}

function solidWalls({ interior: { layout } }: InteriorSite): readonly Wall[] {
  if (layout.rooms) return wallsOfRooms(layout);
  return layout.shellPolygon ? wallsOfOutline(layout.shellPolygon) : [];
}

/** Of a door's, which has no turn. */
const isOver = (wall: Wall, x: number, z: number): boolean =>
  Math.abs(x - wall.x) < wall.hw && Math.abs(z - wall.z) < wall.hd;

export class InteriorWalls {
  site: InteriorSite | null = null;
  private walls: readonly Wall[] = [];

  /** Whether a point lies in an interior at all; there the boom keeps to the rules below. */
  enter({ x, z }: Point): boolean {
    if (!isInstanceSpace(x)) {
      this.site = null;
      return false;
    }
    const site = interiorSiteAt(x, z);
    if (site !== this.site) {
      this.site = site;
      this.walls = site ? solidWalls(site) : [];
    }
    return site !== null;
  }

  /** The share of the boom that is free. */
  freeShare(eye: Vector3, lookAt: Vector3): number {
    const { site, walls } = this;
    if (!site) return 1;
    const { x, z } = site.origin;
    let free = 1;
    for (const wall of walls) {
      const entry = segmentRectEntry(wall, lookAt.x - x, lookAt.z - z, eye.x - x, eye.z - z);
      if (entry >= free) continue;
      // Under a lintel the line may still rise into what stands on it.
      const met = Math.max(entry, (wall.from - lookAt.y) / Math.max(1e-6, eye.y - lookAt.y));
      const isMet = met < free && isOver(wall, lerp(lookAt.x, eye.x, met) - x, lerp(lookAt.z, eye.z, met) - z);
      if (met === entry || isMet) free = met;
    }
    return free;
  }
}
