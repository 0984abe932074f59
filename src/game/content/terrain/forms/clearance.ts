import { activeWorld, hasCustomTopology, zonesOf } from '../../activeWorld';
import { HEDGE_MAZE, nearHedgeMaze } from '../../mazes/hedgeMaze';
import type { Point } from '../../shared/geometry';
import { smoothstep } from '../../shared/numbers';
import type { WorldAssembly } from '../../zones/assembly';
import { distanceToBounds } from '../../zones/zoneDef';
import { CellIndex, length, oncePer } from '../cellIndex';
import { roadDistance } from '../roads';
import { interactionSpots } from '../spots';
import { craters, volcanoCones } from './volcanoes';

/** Ground that is calm within `inner` and wild again from `outer`. */
interface Clearing extends Point {
  inner: number;
  outer: number;
}

/** Yards from the outer hedges. */
const ROUND_THE_MAZE = { calm: 3, wild: 17 };

const clearingsOf = oncePer((world: WorldAssembly) => {
  const clearings = new CellIndex<Clearing>(32);
  const clear = ({ x, z }: Point, inner: number, outer: number) => clearings.add({ x, z, inner, outer }, x, z, outer);
  for (const { hub } of zonesOf(world)) clear(hub, 1.1 * hub.radius, 2 * hub.radius);
  for (const { center, radius } of world.camps)
    clear(center, 1.1 * Math.max(radius, 4), 1.1 * Math.max(radius, 4) + 18);
  if (hasCustomTopology(world)) return clearings;
  for (const spot of interactionSpots) clear(spot, spot.rIn, spot.baseROut + 6);
  for (const cone of volcanoCones) clear(cone, 1.05 * cone.r, 1.7 * cone.r);
  for (const crater of craters) clear(crater, 1.5 * crater.r, 2.8 * crater.r);
  return clearings;
});

/** 0 on roads, in camps and towns and at every spot of the game; 1 where the land may do as it likes. */
export function clearanceAt(x: number, z: number, road = roadDistance(x, z)): number {
  let clearance = smoothstep(4, 18, road);
  for (const clearing of clearingsOf(activeWorld()).at(x, z)) {
    if (clearance === 0) break;
    clearance = Math.min(clearance, smoothstep(clearing.inner, clearing.outer, length(x - clearing.x, z - clearing.z)));
  }
  if (!nearHedgeMaze(x, z, ROUND_THE_MAZE.wild) || hasCustomTopology()) return clearance;
  return Math.min(clearance, smoothstep(ROUND_THE_MAZE.calm, ROUND_THE_MAZE.wild, distanceToBounds(HEDGE_MAZE, x, z)));
}
