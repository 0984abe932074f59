// Things that no record lists, since they follow from others: gate posts from gates, an anvil from its smith.
// Picture and colliders both ask here.

import { hasCustomTopology } from '../activeWorld';
import { npcIndex } from '../builtinWorld';
import { dungeonDefs } from '../instances/dungeonDefs';
import { DUNGEON_GATE, RACE_ARCH } from '../models/sizes';
import { distXZ, type Point } from '../shared/geometry';
import type { CraftingStationType, WorldAssembly } from '../zones/assembly';
import { eastbrookTownLayout as eastbrook, eastbrookNpcSpotsById } from './eastbrookTownLayout';
import { fenbridgeTownLayout as fenbridge } from './fenbridgeTownLayout';
import { bearingTo, pointAtBearing, rotateOffset } from './plan';
import type { Footprint } from './town';

export interface Fixture extends Point {
  rot: number;
}

/** A custom map may do without the town. */
export function hasEastbrook(world: WorldAssembly): boolean {
  return world.props.buildings.some((building) => building.id === eastbrook.buildings[0].id);
}

export function hasFenbridge(world: WorldAssembly): boolean {
  return world.props.buildings.some((building) => building.id === fenbridge.buildings[0].id);
}

/** One at each end of every gate, facing outward. */
export function gatePostsOf(world: WorldAssembly): Fixture[] {
  if (!hasEastbrook(world)) return [];
  const { gates, center } = eastbrook.wall;
  return gates.flatMap(({ start, end }) => [start, end]).map((place) => ({ ...place, rot: bearingTo(center, place) }));
}

/** The two posts of each of Fenbridge's arches. */
export function gateJambsOf(world: WorldAssembly): (Footprint & { height: number })[] {
  if (!hasFenbridge(world)) return [];
  return fenbridge.wall.gates.flatMap(({ arch }) =>
    arch.jambs.map((jamb) => ({ ...jamb, height: arch.nativeDimensions.height })),
  );
}

export function raceArchPostsOf({ props }: WorldAssembly): Point[] {
  const arch = props.raceCourse?.arch;
  const aside = RACE_ARCH.width / 2 - RACE_ARCH.postRadius;
  return arch ? [-aside, aside].map((lateral) => rotateOffset(arch, arch.dir, lateral, 0)) : [];
}

/** Bearings from the square, in degrees, that lie between its roads, stalls and people; and how far out. */
const SQUARE_LAMPS = [
  [72, 8],
  [238, 7.6],
  [32, 13.5],
];

/** The lamps along the roads begin only beyond the square, which would else lie dark. Each looks at the well. */
export function squareLampsOf(world: WorldAssembly): Fixture[] {
  if (!hasEastbrook(world)) return [];
  const { center } = eastbrook.civic;
  return SQUARE_LAMPS.map(([degrees, distance]) => {
    const place = pointAtBearing(center, (degrees * Math.PI) / 180, distance);
    return { ...place, rot: bearingTo(place, center) };
  });
}

export function bankerChestsOf(world: WorldAssembly): (Fixture & { w: number; d: number; height: number })[] {
  if (!hasEastbrook(world)) return [];
  const {
    attachedToNpcId,
    preferredLocalPlacement: wish,
    halfWidth,
    halfDepth,
    targetHeight,
  } = eastbrook.services.bankerChest;
  const { position, facing, bodyRadius } = eastbrookNpcSpotsById[attachedToNpcId];
  const clearOfHisFeet = Math.max(wish.x, halfWidth + bodyRadius + 0.2);
  return [
    {
      ...rotateOffset(position, facing, clearOfHisFeet, wish.z),
      rot: facing + wish.rotation,
      w: 2 * halfWidth,
      d: 2 * halfDepth,
      height: targetHeight,
    },
  ];
}

/** Turned as its master stands; where he is missing, so is his gear. */
export function stationPropsOf(world: WorldAssembly): (Fixture & { type: CraftingStationType })[] {
  return world.services.stations.flatMap(({ type, pos, masterNpcId }) => {
    const master = npcIndex(world).get(masterNpcId);
    return master ? { type, ...pos, rot: master.facing } : [];
  });
}

const DOORSTEP = 5; // yards

/**
 * A dungeon's gate is turned like the building or the mine that it leads into, else so that one looks through it from the
 * nearest road.
 */
export function doorFacing(world: WorldAssembly, door: Point): number {
  const building = Object.values(dungeonDefs).find(
    ({ staticDoor, doorPos }) => staticDoor && distXZ(doorPos, door) < 1,
  );
  if (building?.leaveOffset) return bearingTo({ x: 0, z: 0 }, building.leaveOffset);
  const mine = world.props.mines.find((mouth) => distXZ(mouth, door) < 1);
  if (mine) return mine.rot;
  // A road may end on the doorstep, and that says nothing about where it comes from.
  const before = world.roads.flat().filter((point) => distXZ(point, door) > DOORSTEP);
  const [nearest] = before.sort((a, b) => distXZ(a, door) - distXZ(b, door));
  return nearest ? bearingTo(door, nearest) : 0;
}

export function dungeonJambsOf(world: WorldAssembly): (Fixture & { w: number })[] {
  if (hasCustomTopology(world)) return [];
  const w = (DUNGEON_GATE.width - DUNGEON_GATE.opening) / 2;
  return Object.values(dungeonDefs)
    .filter((dungeon) => dungeon.overworldDoor !== false && !dungeon.staticDoor)
    .flatMap(({ doorPos }) => {
      const rot = doorFacing(world, doorPos);
      return [-1, 1].map((side) => ({
        ...rotateOffset(doorPos, rot, (side * (DUNGEON_GATE.width - w)) / 2, 0),
        rot,
        w,
      }));
    });
}
