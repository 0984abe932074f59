import { builtinWorld } from './builtinWorld';
import { dungeonAtX, INSTANCE_SPACE_FROM } from './instances/space';
import type { TravelPortal, WorldAssembly } from './zones/assembly';
import { veiledHollowPassages } from './zones/veiledHollow/zone';
import { type ZoneDef, zoneAtOrNear, zoneHolds } from './zones/zoneDef';

let installed = builtinWorld;

/** The custom map while one is installed, else the built-in world. */
export function activeWorld(): WorldAssembly {
  return installed;
}

/** Null returns to the built-in world. */
export function installWorld(world: WorldAssembly | null): void {
  installed = world ?? builtinWorld;
}

/** A custom map may leave its zone list empty and live in the built-in zones. */
export function zonesOf(world: WorldAssembly): readonly ZoneDef[] {
  return world.zones.length > 0 ? world.zones : builtinWorld.zones;
}

let judgedZones: readonly ZoneDef[] = builtinWorld.zones;
let areOwnZones = false;

/** Whether the world has zones of its own, and so none of the built-in mountains and coasts. A copy keeps its land. */
export function hasCustomTopology(world: WorldAssembly = installed): boolean {
  const zones = zonesOf(world);
  if (zones !== judgedZones) {
    judgedZones = zones;
    areOwnZones = !haveBuiltinPlan(zones);
  }
  return areOwnZones;
}

function haveBuiltinPlan(zones: readonly ZoneDef[]): boolean {
  const isSame = (zone: ZoneDef, { id, zMin, zMax, xMin, xMax }: ZoneDef) =>
    zone.id === id && zone.zMin === zMin && zone.zMax === zMax && zone.xMin === xMin && zone.xMax === xMax;
  return (
    zones.length === builtinWorld.zones.length && zones.every((zone, index) => isSame(zone, builtinWorld.zones[index]))
  );
}

/** Always a zone: outside all of them the nearest, and inside a dungeon that of its door. */
export function zoneAt(x: number, z: number): ZoneDef {
  const door = x > INSTANCE_SPACE_FROM ? dungeonAtX(x)?.doorPos : undefined;
  return zoneAtOrNear(zonesOf(installed), door?.x ?? x, door?.z ?? z);
}

export function zoneContaining(x: number, z: number): ZoneDef | null {
  const zone = zoneAt(x, z);
  return zoneHolds(zone, x, z) ? zone : null;
}

export const worldPassages: readonly TravelPortal[] = [...veiledHollowPassages];
const NONE: readonly TravelPortal[] = [];

const passagesByWorld = new WeakMap<WorldAssembly, readonly TravelPortal[]>();

/** For a world whose rules know its portals by themselves: maps show them all the same. */
export function notePassages(world: WorldAssembly, passages: readonly TravelPortal[]): void {
  passagesByWorld.set(world, passages);
}

/** Unless it names its own: those of the built-in land, where it has that. */
export function travelPortalsOf(world: WorldAssembly): readonly TravelPortal[] {
  return world.travelPortals ?? passagesByWorld.get(world) ?? (hasCustomTopology(world) ? NONE : worldPassages);
}
