import { activeWorld, hasCustomTopology } from '../activeWorld';
import { beaconColliders } from '../castles/beaconStair';
import { castleColliders, castles } from '../castles/castles';
import { valeCupStadiumColliders, valeCupStandSteps } from '../contests/sowfield';
import { hedgeMazeColliders } from '../mazes/hedgeMaze';
import { decorModels, isDecorKey } from '../models/decor';
import {
  BENCH_SEAT,
  DUNGEON_GATE,
  GATE_POST,
  GATHER_NODE_RADIUS,
  RACE_ARCH,
  STATION_RADIUS,
  STREETLAMP_RADIUS,
} from '../models/sizes';
import { resourceNodesOf } from '../professions/worldNodes';
import type { CollisionShape, Point } from '../shared/geometry';
import { CellIndex, oncePer } from '../terrain/cellIndex';
import { terrainHeight } from '../terrain/lattice';
import { type BuildingPlot, type DecorProp, mergeTownProps, type WorldAssembly } from '../zones/assembly';
import { iceFieldPlacements, iceSpireBody } from '../zones/frostveil/iceFields';
import { IMPACT_SITE, METEOR } from '../zones/mirefen/impactSite';
import { buildingGroundFit, buildingHeight } from './buildings';
import {
  bankerChestsOf,
  dungeonJambsOf,
  gateJambsOf,
  gatePostsOf,
  raceArchPostsOf,
  squareLampsOf,
  stationPropsOf,
} from './fixtures';
import { townExclusionShapes } from './keptClear';
import { decorFoot, type PlacedDecor, placedDecor } from './placedDecor';
import { placementShapes } from './placements';
import { box, climbable, reachOf, roofed, standingBody, touches } from './solids';

const LARGEST_PROBE = 2; // yards

function building(plot: BuildingPlot, seed: number): CollisionShape {
  const ridge = buildingGroundFit(plot, (x, z) => terrainHeight(x, z, seed)).cameraTopY;
  return roofed(plot, ridge, buildingHeight(plot));
}

function decorBodies(placed: PlacedDecor): CollisionShape[] {
  const { bodies, size } = decorModels[placed.key];
  return (placed.bodyGiven ? [] : bodies).map((body) => standingBody(body, placed, size[1]));
}

/** Whether or not its model can be had. Without a height it hides nobody. */
function givenBody(prop: DecorProp, seed: number): CollisionShape[] {
  const { x, z, r, h = 0 } = prop;
  return r === undefined ? [] : [{ type: 'circle', x, z, r, cameraTopY: decorFoot(prop, seed) + h }];
}

/** A wall's round body reaches yards over the ground beside it, where things may well grow. */
function footprint(prop: DecorProp, seed: number): CollisionShape[] {
  const model = isDecorKey(prop.key) ? decorModels[prop.key] : undefined;
  if (prop.r === undefined || !model?.draped) return givenBody(prop, seed);
  const { scale = 1, rot = 0 } = prop;
  return [box(prop, model.size[0] * scale, model.size[2] * scale, rot, 0)];
}

function landmarkColliders(seed: number): CollisionShape[] {
  const spires = iceFieldPlacements((x, z) => terrainHeight(x, z, seed));
  return [
    ...castles.flatMap(castleColliders),
    ...beaconColliders(),
    ...hedgeMazeColliders(),
    ...valeCupStadiumColliders(),
    ...valeCupStandSteps(),
    ...spires.map(iceSpireBody),
  ];
}

/** Reeds and bones are many, and standing one up makes the ground under it. */
const mayBeSolid = ({ key }: Point & { key?: string }): boolean =>
  key === undefined || !isDecorKey(key) || decorModels[key].bodies.length > 0;

/** All that stands in a world but its fences, which are lines and not bodies, and its trees and rocks. */
export function propColliders(world: WorldAssembly, seed: number, bodyOf = givenBody): CollisionShape[] {
  const props = mergeTownProps([world.props]);
  const top = ({ x, z }: Point, height: number) => terrainHeight(x, z, seed) + height;
  const post = ({ x, z }: Point, r: number, height: number): CollisionShape => ({
    type: 'circle',
    x,
    z,
    r,
    cameraTopY: top({ x, z }, height),
  });
  return [
    ...props.buildings.map((plot) => building(plot, seed)),
    ...props.walls.map((wall) => box(wall, wall.w, wall.d, wall.rot, top(wall, wall.height ?? 2.7))),
    ...props.wells.map((well) => post(well, well.r, 1)),
    ...props.stalls.map((stall) =>
      stall.w && stall.d ? box(stall, stall.w, stall.d, stall.rot, top(stall, 1)) : post(stall, stall.r, 1),
    ),
    ...props.benches.map((bench) => climbable(box(bench, bench.w, bench.d, bench.rot, 0), top(bench, BENCH_SEAT))),
    ...props.greatTrees.map((tree) => post(tree, tree.r, 30)),
    ...world.services.mailboxes.map((mailbox) => post(mailbox, 0.45, 1.2)),
    ...[...world.services.noticeboards, ...world.services.musterBoards].map((board) =>
      box(board, board.width, board.depth, board.rotation, top(board, board.height)),
    ),
    ...gatePostsOf(world).map((gatePost) =>
      box(gatePost, GATE_POST.width, GATE_POST.depth, gatePost.rot, top(gatePost, GATE_POST.height)),
    ),
    ...gateJambsOf(world).map(({ center, halfWidth, halfDepth, rotation, height }) =>
      box(center, 2 * halfWidth, 2 * halfDepth, rotation, top(center, height)),
    ),
    ...raceArchPostsOf(world).map((archPost) => post(archPost, RACE_ARCH.postRadius, RACE_ARCH.height)),
    ...bankerChestsOf(world).map((chest) =>
      climbable(box(chest, chest.w, chest.d, chest.rot, 0), top(chest, chest.height)),
    ),
    ...squareLampsOf(world).map((lamp) => post(lamp, STREETLAMP_RADIUS, 0)),
    ...stationPropsOf(world).map((station) => post(station, STATION_RADIUS, 1)),
    ...dungeonJambsOf(world).map((jamb) =>
      box(jamb, jamb.w, DUNGEON_GATE.depth, jamb.rot, top(jamb, DUNGEON_GATE.height)),
    ),
    ...resourceNodesOf(world).flatMap(({ type, pos }) =>
      GATHER_NODE_RADIUS[type] > 0 ? post(pos, GATHER_NODE_RADIUS[type], 1) : [],
    ),
    ...(hasCustomTopology(world) ? [] : [IMPACT_SITE.meteor]).map((meteor) =>
      climbable(box(meteor, METEOR.length, METEOR.width, METEOR.rot, 0), top(meteor, METEOR.top)),
    ),
    ...(hasCustomTopology(world) ? [] : landmarkColliders(seed)),
    ...props.decorProps.flatMap((prop) => bodyOf(prop, seed)),
    ...placedDecor(world, seed, mayBeSolid).flatMap(decorBodies),
    ...(world.placements ?? []).flatMap((placement) => placementShapes(placement, seed)),
  ];
}

const probesOf = oncePer((_world: WorldAssembly) => new Map<number, CellIndex<CollisionShape>>());

/** Whether a small circle touches a prop of the active world, or ground that is kept clear. Trees and rocks don't count: they ask this themselves. */
export function touchesProp(seed: number, x: number, z: number, radius: number): boolean {
  const bySeed = probesOf(activeWorld());
  let cells = bySeed.get(seed);
  if (!cells) {
    cells = new CellIndex(16);
    for (const shape of [...propColliders(activeWorld(), seed, footprint), ...townExclusionShapes(activeWorld())]) {
      cells.add(shape, shape.x, shape.z, reachOf(shape) + LARGEST_PROBE);
    }
    bySeed.set(seed, cells);
  }
  return cells.at(x, z).some((shape) => touches(shape, x, z, radius));
}
