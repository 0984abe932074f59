// A run's rooms follow each other along z in its part of instance space.
import type { Point } from '../../shared/geometry';
import type { Bounds } from '../../zones/zoneDef';
import { extentOf, floorOf, type Interior, type InteriorSite } from '../interiors';
import { delveDefAt, delveSlotAt, delveSlotOrigin, instanceBands } from '../space';
import type { InteriorOptions } from '../variants';
import type { DelveDef } from './delveDefs';
import { delveModuleColliders, delveModuleLength, reliquaryModuleLayouts } from './delveRooms';
import { litanyFloorAt } from './litanyFloor';
import { isLitanyRoom, litanyRoomLayouts } from './litanyRooms';

const BEFORE_FIRST = 8; // yards
const BETWEEN = 16;
/** A room begins this far before its origin: its back wall, and what lies behind that. */
const BEFORE_ROOM = 21;

/** From a run's origin to the origin of each of its rooms. */
export function delveModuleOffset(modules: readonly string[], index: number): number {
  let offset = BEFORE_FIRST;
  for (let k = 0; k < index; k++) offset += delveModuleLength(modules[k]) + BETWEEN;
  return offset;
}

/** All rooms of a delve, where no run is known. */
export const delveModuleIds = ({ modules, finaleModuleId }: DelveDef): readonly string[] => [
  ...modules,
  finaleModuleId,
];

export interface DelveModuleLocation {
  /** The room's origin. */
  ox: number;
  oz: number;
  moduleIndex: number;
  moduleId: string | undefined;
  localX: number;
  localZ: number;
}

const delveBand = instanceBands.find(({ space }) => space === 'delve') ?? instanceBands[0];

export function reliquaryModuleAt(x: number, z: number, moduleIds: readonly string[] = []): DelveModuleLocation {
  const delve = delveDefAt(x);
  const column = delve?.index ?? Math.floor((x - delveBand.firstX) / delveBand.columnPitch + 0.5);
  const modules = moduleIds.length > 0 ? moduleIds : delve ? delveModuleIds(delve) : ['reliquary_sunken_ossuary'];
  const origin = delveSlotOrigin(column, delveSlotAt(z));
  let index = 0;
  while (index + 1 < modules.length && z - origin.z >= delveModuleOffset(modules, index + 1) - BEFORE_ROOM) index++;
  const oz = origin.z + delveModuleOffset(modules, index);
  return { ox: origin.x, oz, moduleIndex: index, moduleId: modules[index], localX: x - origin.x, localZ: z - oz };
}

const dresses: Readonly<Record<string, InteriorOptions>> = {
  reliquary_sunken_ossuary: { variant: 'delve_ossuary' },
  reliquary_bell_niche: { variant: 'delve_bell' },
  reliquary_saintless_hall: { variant: 'delve_hall' },
  reliquary_finale: { variant: 'delve_finale' },
  litany_apse: { variant: 'delve_marsh_apse' },
};

const interiors = new Map<string, Interior>();

export function delveInterior(moduleId: string): Interior {
  let interior = interiors.get(moduleId);
  if (!interior) {
    const layout = reliquaryModuleLayouts[moduleId];
    const dress = dresses[moduleId] ?? { variant: 'delve_marsh' };
    let floorAt = floorOf(layout);
    if (isLitanyRoom(moduleId)) {
      const room = litanyRoomLayouts[moduleId];
      floorAt = (x, z) => litanyFloorAt(room, x, z);
    }
    const colliders = delveModuleColliders(moduleId);
    interior = { key: moduleId, kind: 'delve', layout, colliders, floorAt, dress };
    interiors.set(moduleId, interior);
  }
  return interior;
}

/** An outline may reach beyond the box that its room is named by. */
function reachOf(moduleId: string): Bounds {
  const { layout } = delveInterior(moduleId);
  const box = extentOf(layout);
  const outline = (!layout.rooms && layout.shellPolygon) || [];
  const xs = outline.map(({ x }) => x);
  const zs = outline.map(({ z }) => z);
  return {
    minX: Math.min(box.minX, ...xs.map((x) => x - 1)),
    maxX: Math.max(box.maxX, ...xs.map((x) => x + 1)),
    minZ: Math.min(box.minZ, ...zs.map((z) => z - 1)),
    maxZ: Math.max(box.maxZ, ...zs.map((z) => z + 1)),
  };
}

/** The rooms of a run as they stand in the world, for feet, eyes, picture and plan. */
export function delveSites(origin: Point, modules: readonly string[]): InteriorSite[] {
  return modules.map((moduleId, index) => ({
    origin: { x: origin.x, z: origin.z + delveModuleOffset(modules, index) },
    interior: delveInterior(moduleId),
    extent: reachOf(moduleId),
  }));
}
