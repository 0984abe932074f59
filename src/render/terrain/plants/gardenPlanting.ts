// The Evergarden is planted, not grown: hedges along its roads, flowers in bands beside them and around its windmills.

import { activeWorld } from '../../../game/content/activeWorld';
import { castleAt } from '../../../game/content/castles/castles';
import { hedgeDistance } from '../../../game/content/mazes/hedgeMaze';
import type { Point } from '../../../game/content/shared/geometry';
import { fractalNoise, valueNoise } from '../../../game/content/shared/noise';
import { FULL_TURN, smoothstep } from '../../../game/content/shared/numbers';
import { oncePer } from '../../../game/content/terrain/cellIndex';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { roadDistance } from '../../../game/content/terrain/roads';
import { crowdsSpot } from '../../../game/content/terrain/spots';
import { currentWaterLevel } from '../../../game/content/terrain/water';
import { touchesProp } from '../../../game/content/towns/propColliders';
import type { WorldAssembly } from '../../../game/content/zones/assembly';
import { evergardenRoads, evergardenZone } from '../../../game/content/zones/evergarden/zone';
import { type Bounds, zoneMaxX, zoneMinX } from '../../../game/content/zones/zoneDef';

export const GARDEN_FLOWERS = [
  0xd8385a, 0xf27ba6, 0xf7c6d9, 0xffffff, 0xf2c94c, 0xf5a25d, 0xb07bd8, 0x7b9bd8, 0xc9b8e8, 0xf27b62,
];
const [ROSE, PINK, , WHITE, YELLOW, ORANGE, VIOLET, BLUE, LILAC] = GARDEN_FLOWERS;
const VERGE_FLOWERS = [WHITE, PINK, YELLOW];
const WILDFLOWERS = [VIOLET, WHITE, BLUE, LILAC, YELLOW];

const RINGS = [
  { x: 504, z: 760, r: 8.5, centre: YELLOW, colours: [ROSE, WHITE] },
  { x: 492, z: 744, r: 7, centre: WHITE, colours: [VIOLET, PINK] },
  { x: 516, z: 750, r: 6.5, centre: WHITE, colours: [ORANGE, YELLOW] },
];
/** The lane through the garden gate: flowers on one side of it. */
const LANE = { x: 391, z: 747, turn: 2.97, ahead: 24, behind: 45, from: 7 };
const [LANE_X, LANE_Z] = [Math.cos(LANE.turn), -Math.sin(LANE.turn)];

// Yards.
const VERGE = { from: 5.2, to: 6.6 };
const HEDGEROW = 4.15;
const BUSH_SPACING = 2.1;
const AT_WALL = 0.1;

const { hub, zMin, zMax } = evergardenZone;
const [xMin, xMax] = [zoneMinX(evergardenZone), zoneMaxX(evergardenZone)];

const inside = (x: number, z: number): boolean =>
  x > xMin + 12 && x < xMax - 12 && z > zMin + 10 && z < zMax - 10 && !castleAt(x, z, 1);
const fromHub = (x: number, z: number): number => Math.hypot(x - hub.x, z - hub.z) - hub.radius;

/** The colour of what a gardener has set here, or -1. */
export function groundDecorSlot(x: number, z: number): number {
  if (!inside(x, z)) return -1;
  for (const { x: ringX, z: ringZ, r, centre, colours } of RINGS) {
    const out = Math.hypot(x - ringX, z - ringZ) / r;
    if (out <= 0.9) return out < 0.16 ? centre : colours[Math.floor((out - 0.16) / 0.15) % 2];
  }
  const fromHedge = hedgeDistance(x, z);
  if (fromHedge < 1.5) return fromHedge > 0.15 ? (valueNoise(5.1 * x, 5.1 * z, 7501) < 0.5 ? WHITE : YELLOW) : -1;
  const [dx, dz] = [x - LANE.x, z - LANE.z];
  const [along, across] = [dx * LANE_X + dz * LANE_Z, dx * LANE_Z - dz * LANE_X];
  const onLane = (along > LANE.from && along < LANE.ahead) || (-along > LANE.from && -along < LANE.behind);
  if (onLane && across > 2.8 && across < 4.6) return VERGE_FLOWERS[Math.floor((along + 60) / 6) % 3];
  if (fromHub(x, z) < 5 || crowdsSpot(x, z)) return -1;
  const fromRoad = roadDistance(x, z);
  if (fromRoad < VERGE.from || fromRoad >= VERGE.to) return -1;
  return VERGE_FLOWERS[Math.abs(Math.floor((x + 0.618 * z) / 8)) % 3];
}

/** The colour of what has sown itself, or -1. */
export function wildflowerSlot(x: number, z: number): number {
  if (!inside(x, z) || fromHub(x, z) < 10) return -1;
  const drift = fractalNoise(0.045 * x, 0.045 * z, 7301, 2);
  if (drift < 0.62 || valueNoise(3.1 * x, 3.1 * z, 7311) > 0.35 + 0.4 * smoothstep(0.62, 0.8, drift)) return -1;
  if (roadDistance(x, z) < 7.5 || hedgeDistance(x, z) < 4 || crowdsSpot(x, z)) return -1;
  return WILDFLOWERS[Math.floor(valueNoise(7.3 * x, 7.3 * z, 7321) * WILDFLOWERS.length) % WILDFLOWERS.length];
}

export interface BushPlacement {
  x: number;
  z: number;
  kind: 'bush' | 'bushFlowers';
  scale: number;
  bloomTint?: number;
}

/** On both sides of every road, as it has come to lie: it wanders off the line on which it was laid out. */
const hedgerowsOf = oncePer((_world: WorldAssembly): readonly Point[] => {
  const places: Point[] = [];
  for (const road of evergardenRoads) {
    let next = BUSH_SPACING / 2;
    for (let k = 1; k < road.length; k++) {
      const [from, to] = [road[k - 1], road[k]];
      const length = Math.hypot(to.x - from.x, to.z - from.z);
      if (length < 0.000001) continue;
      const [wayX, wayZ] = [(to.x - from.x) / length, (to.z - from.z) / length];
      for (; next < length; next += BUSH_SPACING)
        for (const side of [-1, 1]) {
          let out = HEDGEROW;
          const x = () => from.x + wayX * next - wayZ * side * out;
          const z = () => from.z + wayZ * next + wayX * side * out;
          for (let tries = 0; tries < 3; tries++) out += HEDGEROW - Math.min(2 * HEDGEROW, roadDistance(x(), z()));
          places.push({ x: x(), z: z() });
        }
      next -= length;
    }
  }
  return places.filter(
    ({ x, z }) => inside(x, z) && fromHub(x, z) >= 4 && roadDistance(x, z) >= 3.35 && !crowdsSpot(x, z),
  );
});

/** Those in a rectangle; its lower edges count as inside. */
export function bushRingPlacements(seed: number, area: Bounds): readonly BushPlacement[] {
  const bushes: BushPlacement[] = [];
  if (area.maxX <= xMin || area.minX >= xMax || area.maxZ <= zMin || area.minZ >= zMax) return bushes;
  const isFree = (x: number, z: number, margin = 0.8) =>
    x >= area.minX &&
    x < area.maxX &&
    z >= area.minZ &&
    z < area.maxZ &&
    terrainHeight(x, z, seed) > currentWaterLevel() + 0.3 &&
    !touchesProp(seed, x, z, margin);
  const plain = (x: number, z: number, margin?: number): void => {
    if (isFree(x, z, margin)) bushes.push({ x, z, kind: 'bush', scale: 0.82 });
  };
  for (const { x, z, r, colours } of RINGS) {
    const count = Math.round((FULL_TURN * 0.98 * r) / BUSH_SPACING);
    for (let k = 0; k < count; k++) {
      const turn = (k / count) * FULL_TURN;
      plain(x + Math.sin(turn) * 0.98 * r, z + Math.cos(turn) * 0.98 * r);
    }
    for (let quarter = 0; quarter < 4; quarter++) {
      const turn = (quarter / 4) * FULL_TURN;
      // Farther in stands the mill.
      const [at, to] = [x + Math.sin(turn) * 0.82 * r, z + Math.cos(turn) * 0.82 * r];
      const bloomTint = colours[(quarter + 1) % 2];
      if (isFree(at, to)) bushes.push({ x: at, z: to, kind: 'bushFlowers', scale: 0.95, bloomTint });
    }
  }
  for (const { x, z } of hedgerowsOf(activeWorld())) plain(x, z);
  for (const [side, length] of [
    [-1, LANE.behind],
    [1, LANE.ahead],
  ])
    for (let along = 8; along < length - 1; along += BUSH_SPACING)
      plain(LANE.x + side * along * LANE_X + 2 * LANE_Z, LANE.z + side * along * LANE_Z - 2 * LANE_X, AT_WALL);
  return bushes;
}
