import { hasCustomTopology, worldPassages } from '../activeWorld';
import { builtinWorld } from '../builtinWorld';
import { isAmongStonework } from '../castles/castles';
import { dungeonDefs } from '../instances/dungeonDefs';
import { nearHedgeMaze } from '../mazes/hedgeMaze';
import { resourceNodes } from '../professions/nodes';
import { distXZ, type Point } from '../shared/geometry';
import { lerp } from '../shared/numbers';
import { escortDefs } from '../zones/allZones';
import { mergeTownProps } from '../zones/assembly';
import type { EscortDef } from '../zones/escort';
import { paddock } from '../zones/thornpeak/stables';
import { distanceToBounds } from '../zones/zoneDef';
import { CellIndex, length } from './cellIndex';
import { lavaDistance } from './forms/volcanoes';

/** A place where the game needs calm, open ground. */
export interface InteractionSpot extends Point {
  /** Level and clear within this radius. */
  rIn: number;
  /** From about here on the ground is natural again. */
  baseROut: number;
  optional: boolean;
  category: string;
}

const DRESSING_MARGIN = 6;

function spots(
  category: string,
  places: readonly Point[],
  rIn: number,
  baseROut: number,
  optional = true,
): InteractionSpot[] {
  return places.map(({ x, z }) => ({ x, z, rIn, baseROut, optional, category }));
}

/** Spots whose radii grow with the thing that stands there. */
function sized<Place extends Point>(
  category: string,
  places: readonly Place[],
  size: (place: Place) => number,
  rIn: number,
  baseROut: number,
): InteractionSpot[] {
  return places.flatMap((place) => spots(category, [place], size(place) + rIn, size(place) + baseROut));
}

/** Start, waypoints, and a point every 8 yards between them. */
function escortRoute({ start, waypoints }: EscortDef): Point[] {
  const route = [start];
  for (const to of waypoints) {
    const from = route[route.length - 1];
    const leg = distXZ(from, to);
    for (let at = 8; at < leg; at += 8)
      route.push({ x: lerp(from.x, to.x, at / leg), z: lerp(from.z, to.z, at / leg) });
    route.push(to);
  }
  return route;
}

const { services, npcs, groundObjects, zones } = builtinWorld;
const props = mergeTownProps([builtinWorld.props]);
const fromPairs = (pairs: [number, number][]) => pairs.map(([x, z]) => ({ x, z }));
const doors = Object.values(dungeonDefs).filter((dungeon) => dungeon.overworldDoor !== false);

/** Of the built-in world. */
// biome-ignore format: a table
export const interactionSpots: readonly InteractionSpot[] = [
  ...spots('gatherNode', resourceNodes.map((node) => node.pos), 5, 12, false),
  ...spots('npc', Object.values(npcs).map((npc) => npc.pos), 6, 14, false),
  ...spots('glacierTarn', [{ x: 50, z: 1646 }], 22, 34, false),
  ...spots('dungeonDoor', doors.map((dungeon) => dungeon.doorPos), 7, 15),
  ...spots('portal', worldPassages.flatMap(({ a, b }) => [a, b]), 7, 15),
  ...spots('graveyard', services.graveyards, 8, 15),
  ...spots('mailbox', services.mailboxes, 3.5, 9),
  ...spots('noticeboard', services.noticeboards, 3.5, 9),
  ...spots('musterBoard', services.musterBoards, 3.5, 9),
  ...spots('groundObject', groundObjects.flatMap((kind) => kind.positions), 3.5, 9),
  ...spots('escortRoute', Object.values(escortDefs).flatMap(escortRoute), 4, 10),
  ...spots('poi', zones.flatMap((zone) => zone.pois), 2.5, 8),
  ...sized('building', props.buildings, ({ w, d }) => length(w, d) / 2, 1.5, 9),
  ...sized('well', props.wells, ({ r }) => r, 2, 9),
  ...spots('stall', props.stalls, 3, 9),
  ...spots('mine', props.mines, 6, 13),
  ...spots('dock', props.docks, 8, 16),
  ...spots('tent', props.tents, 4, 10),
  ...spots('crate', fromPairs(props.crates), 2.5, 7.5),
  ...spots('campfire', fromPairs(props.campfires), 2.5, 7.5),
  ...spots('mudHut', fromPairs(props.mudHuts), 5, 11),
  ...sized('ruinRing', props.ruinRings, ({ ringR }) => ringR, 2, 9),
  ...spots('bench', props.benches, 2.5, 7.5),
  ...spots('headstones', props.graveyards, 8, 15),
  ...spots('delveMarker', props.delveMarkers, 8, 15),
  ...sized('decorProp', props.decorProps.filter((prop) => !prop.wild), ({ r = 1.5, scale = 1 }) => Math.max(r, 1.2 * scale), 2, 8),
  ...spots('raceCourse', props.raceCourse ? [props.raceCourse.arch, ...props.raceCourse.jumps] : [], 3.5, 9),
];

const spotCells = new CellIndex<InteractionSpot>(32);
for (const spot of interactionSpots) spotCells.add(spot, spot.x, spot.z, spot.rIn + DRESSING_MARGIN);

/** Yards from a castle's pad, the Old Beacon, the maze's rim and a bed of lava. */
const WORKS_MARGIN = 4;

function inWorks(x: number, z: number): boolean {
  if (hasCustomTopology()) return false;
  return isAmongStonework(x, z, WORKS_MARGIN) || nearHedgeMaze(x, z, WORKS_MARGIN) || lavaDistance(x, z) < WORKS_MARGIN;
}

/** Whether a place's own trees must keep away: they may come much nearer than the biome's. */
export function crowdsSpot(x: number, z: number): boolean {
  return inWorks(x, z) || spotCells.at(x, z).some((spot) => length(x - spot.x, z - spot.z) < 0.7 * spot.rIn + 1);
}

/** Whether trees, rocks and bushes must keep away from here. */
export function inDressingExclusion(x: number, z: number): boolean {
  if (distanceToBounds(paddock, x, z) < DRESSING_MARGIN || inWorks(x, z)) return true;
  for (const spot of spotCells.at(x, z)) if (length(x - spot.x, z - spot.z) < spot.rIn + DRESSING_MARGIN) return true;
  return false;
}
