// The inside of every instance, one record each: feet, eyes, picture and plan all read it, so that a wall is drawn
// where it stops and a plan shows what was drawn. The copies of the dungeons always stand; what is laid out only while
// it is played (a delve's rooms, a rift's floors) is furnished and cleared away.
import { arenaSiteNear } from '../contests/arenaHalls';
import { devuSiteNear } from '../contests/devuMaze';
import type { CollisionShape, Point } from '../shared/geometry';
import type { Footing } from '../terrain/footing';
import type { Bounds } from '../zones/zoneDef';
import type { DungeonDef } from './dungeonDefs';
import { cryptHallLayout, raidArenaHallLayout, sanctumHallLayout, templeHallLayout } from './halls';
import { keepFurnitureColliders } from './keepFurniture';
import { dawnholdInteriorLayout, lastKeepInteriorLayout } from './keeps';
import type { RiftIceZone } from './rifts/riftFloor';
import { daisLiftAt, dungeonInteriorColliders, type HallLayout, type InteriorLayout, roomLiftAt } from './rooms';
import {
  DUNGEON_SLOTS,
  dungeonAtX,
  dungeonInstanceOrigin,
  dungeonSlotAt,
  isInstanceSpace,
  type Space,
  spaceAt,
} from './space';
import type { InteriorOptions } from './variants';
import { wildheartBounds, wildheartColliders, wildheartFloor } from './wildheartField';

export type InteriorKind =
  | 'crypt'
  | 'temple'
  | 'sanctum'
  | 'nythraxis'
  | 'wildheart'
  | 'lastkeep'
  | 'dawnhold'
  | 'delve'
  | 'rift'
  | 'arena'
  | 'battleground'
  | 'devuMaze';

/** All in the interior's own frame: x across, z along, the entrance toward low z. */
export interface Interior {
  /** The same for rooms that are alike, so that what was built for one copy serves the next. A dungeon's is its id. */
  key: string;
  kind: InteriorKind;
  layout: InteriorLayout;
  colliders: readonly CollisionShape[];
  floorAt(x: number, z: number): number;
  /** What a foot comes down on, where that doesn't follow from its kind. */
  footingAt?(x: number, z: number): Footing;
  /** Who steps on it slides. */
  ice?: RiftIceZone;
  /** How it looks, where that doesn't follow from its kind. */
  dress?: InteriorOptions;
}

/** An interior and where it stands: a dungeon's hall, one room of a delve, one floor of a rift. */
export interface InteriorSite {
  origin: Point;
  interior: Interior;
  /** How far it reaches from its origin. */
  extent: Bounds;
}

const WALL_HALF = 1;

export function extentOf(layout: InteriorLayout): Bounds {
  if (!layout.rooms) {
    const { wallX, zMin, zMax } = layout;
    const half = wallX + WALL_HALF;
    return { minX: -half, maxX: half, minZ: zMin - WALL_HALF, maxZ: zMax + WALL_HALF };
  }
  const { rooms } = layout;
  return {
    minX: Math.min(...rooms.map(({ x0 }) => x0)) - WALL_HALF,
    maxX: Math.max(...rooms.map(({ x1 }) => x1)) + WALL_HALF,
    minZ: Math.min(...rooms.map(({ z0 }) => z0)) - WALL_HALF,
    maxZ: Math.max(...rooms.map(({ z1 }) => z1)) + WALL_HALF,
  };
}

export function floorOf(layout: InteriorLayout): Interior['floorAt'] {
  if (!layout.rooms) return (x, z) => daisLiftAt(layout, x, z);
  const { rooms, doors = [] } = layout;
  return (x, z) => roomLiftAt(rooms, doors, x, z);
}

/** The basin as a hall: only its closed edge, for what stands in it is no hall's furniture. */
const wildheartFrame: HallLayout = {
  zMin: wildheartBounds.minZ,
  zMax: wildheartBounds.maxZ,
  sideWallZ: (wildheartBounds.minZ + wildheartBounds.maxZ) / 2,
  sideWallHd: (wildheartBounds.maxZ - wildheartBounds.minZ) / 2 + WALL_HALF,
  wallX: wildheartBounds.maxX,
  endWallHw: wildheartBounds.maxX + WALL_HALF,
  stubs: [],
  pillars: [],
  tombs: [],
  dais: { x: 0, z: 213, r: 33 },
};

const layouts: Partial<Record<InteriorKind, InteriorLayout>> = {
  sanctum: sanctumHallLayout,
  temple: templeHallLayout,
  nythraxis: raidArenaHallLayout,
  wildheart: wildheartFrame,
  lastkeep: lastKeepInteriorLayout,
  dawnhold: dawnholdInteriorLayout,
};

function makeInterior({ id, interior: kind, tombDressing }: DungeonDef): Interior {
  const layout = layouts[kind] ?? cryptHallLayout;
  const colliders = dungeonInteriorColliders(layout, tombDressing);
  const floorAt = kind === 'wildheart' ? wildheartFloor : floorOf(layout);
  if (kind === 'wildheart') colliders.push(...wildheartColliders);
  if (kind === 'lastkeep' || kind === 'dawnhold') colliders.push(...keepFurnitureColliders(kind, floorAt));
  return { key: id, kind, layout, colliders, floorAt };
}

const dungeonInteriors = new Map<string, Interior>();

export function dungeonInterior(dungeon: DungeonDef): Interior {
  let interior = dungeonInteriors.get(dungeon.id);
  if (!interior) {
    interior = makeInterior(dungeon);
    dungeonInteriors.set(dungeon.id, interior);
  }
  return interior;
}

const dungeonSites = new Map<number, InteriorSite>();

function dungeonSiteAt(x: number, z: number, margin = 0): InteriorSite | null {
  const dungeon = dungeonAtX(x);
  const slot = dungeonSlotAt(z);
  if (!dungeon || slot < 0 || slot >= DUNGEON_SLOTS) return null;
  const key = dungeon.index * DUNGEON_SLOTS + slot;
  let site = dungeonSites.get(key);
  if (!site) {
    const interior = dungeonInterior(dungeon);
    site = { origin: dungeonInstanceOrigin(dungeon.index, slot), interior, extent: extentOf(interior.layout) };
    dungeonSites.set(key, site);
  }
  return isWithin(site, x, z, margin) ? site : null;
}

const furnished: InteriorSite[] = [];
let revision = 0;

/** Counts the changes, for whoever keeps something that was made from the sites. */
export const interiorsRevision = () => revision;

function overlaps({ origin: a, extent: mine }: InteriorSite, { origin: b, extent: its }: InteriorSite): boolean {
  const [dx, dz] = [b.x - a.x, b.z - a.z];
  const besides = dx + its.minX >= mine.maxX || dx + its.maxX <= mine.minX;
  return !besides && dz + its.minZ < mine.maxZ && dz + its.maxZ > mine.minZ;
}

/** It takes the place of whatever another world may have left there. */
export function furnish(site: InteriorSite): void {
  for (let index = furnished.length - 1; index >= 0; index--)
    if (overlaps(site, furnished[index])) furnished.splice(index, 1);
  furnished.push(site);
  revision++;
}

export function unfurnish({ x, z }: Point): void {
  const index = furnished.findIndex(({ origin }) => origin.x === x && origin.z === z);
  if (index < 0) return;
  furnished.splice(index, 1);
  revision++;
}

const obstacles = new Map<string, readonly CollisionShape[]>();

/** What stands in an instance only for a while: a shut door, a chest. In the world's own frame; an empty list clears. */
export function setObstacles(owner: string, shapes: readonly CollisionShape[]): void {
  if (shapes.length > 0) obstacles.set(owner, shapes);
  else if (!obstacles.delete(owner)) return;
  revision++;
}

export const currentObstacles = (): Iterable<readonly CollisionShape[]> => obstacles.values();

function isWithin({ origin, extent }: InteriorSite, x: number, z: number, margin = 0): boolean {
  const dx = x - origin.x;
  const dz = z - origin.z;
  return (
    dx >= extent.minX - margin && dx <= extent.maxX + margin && dz >= extent.minZ - margin && dz <= extent.maxZ + margin
  );
}

/** What stands at every slot of its kind, played in or not. */
const standing: Partial<Record<Space, (z: number) => InteriorSite | undefined>> = {
  arena: arenaSiteNear,
  fixedLayout: devuSiteNear,
};

function standingSiteAt(x: number, z: number, margin = 0): InteriorSite | null {
  const site = standing[spaceAt(x)]?.(z);
  return site && isWithin(site, x, z, margin) ? site : null;
}

export function interiorSiteAt(x: number, z: number): InteriorSite | null {
  if (!isInstanceSpace(x)) return null;
  if (spaceAt(x) === 'dungeon') return dungeonSiteAt(x, z);
  if (standing[spaceAt(x)]) return standingSiteAt(x, z);
  for (const site of furnished) if (isWithin(site, x, z)) return site;
  return null;
}

/** Those that reach a square of half width `reach` about a point: two rooms of a delve may. */
export function interiorSitesNear(x: number, z: number, reach: number): InteriorSite[] {
  if (standing[spaceAt(x)]) return [standingSiteAt(x, z, reach) ?? []].flat();
  if (spaceAt(x) !== 'dungeon') return furnished.filter((site) => isWithin(site, x, z, reach));
  const site = dungeonSiteAt(x, z, reach);
  return site ? [site] : [];
}

/** The floor under a point of instance space. */
export function interiorFloorAt(x: number, z: number): number {
  const site = interiorSiteAt(x, z);
  return site ? site.interior.floorAt(x - site.origin.x, z - site.origin.z) : 0;
}
