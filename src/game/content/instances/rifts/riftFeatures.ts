// What a floor asks of its visitors: a puzzle, pools, rolling boulders, a climb or a gate. Each is set down only where it
// leaves a way to all that is there.

import type { CollisionShape, Point } from '../../shared/geometry';
import type { SeededRandom } from '../../shared/random';
import { type Box, dungeonInteriorColliders } from '../rooms';
import { FloorGrid, isClearOf } from './floorGrid';
import { ICE_CELL, iceColumns, layIce } from './iceSlide';
import type {
  RiftFloor,
  RiftGate,
  RiftHall,
  RiftIceZone,
  RiftObject,
  RiftPlatform,
  RiftPool,
  RiftRoller,
  RiftSpawn,
} from './riftFloor';
import { type RiftShell, toTenth } from './riftLayout';

const NO_PUZZLE = 0.3;
/** A body that must get past pools and boulders: the way is three yards wide. */
const SAFE_WAY = 1.5;

export function drawPuzzle(random: SeededRandom, isBoss: boolean): RiftFloor['puzzle'] {
  if (isBoss || random.chance(NO_PUZZLE)) return { kind: 'none', pylonCount: 0 };
  const kind = random.pick(['rune_pylons', 'ice_slide', 'boulder_push', 'sequence'] as const);
  const most = { rune_pylons: 4, sequence: 4, ice_slide: 0, boulder_push: 0 }[kind];
  return { kind, pylonCount: most && random.int(kind === 'sequence' ? 3 : 2, most) };
}

const ICE_MARGIN = 5; // yards from a wall, for the way round

export function drawIceZone(random: SeededRandom, { halfWidth, layout }: RiftShell): RiftIceZone | null {
  const rows = random.int(7, 9);
  const depth = rows * ICE_CELL;
  const seed = Math.floor(random.next() * 2 ** 32);
  // Where the floor is widest all along the sheet.
  let farZ = 0;
  let room = 0;
  for (let z = layout.zMin + 36 + depth; z <= layout.dais.z - layout.dais.r - 8; z += 4) {
    let narrowest = Infinity;
    for (let at = z - depth; at <= z; at += 3) narrowest = Math.min(narrowest, halfWidth(at) - ICE_MARGIN);
    if (narrowest <= room) continue;
    room = narrowest;
    farZ = z;
  }
  const columns = iceColumns(room);
  return columns >= 3 ? layIce(seed, farZ, columns, rows) : null;
}

/** Clears the furniture off the ice and away from the way round it, and sets its blocks down. */
export function carveIce(shell: RiftShell, zone: RiftIceZone): void {
  const { layout } = shell;
  const isAway = ({ z }: Point, reach = 0) => Math.abs(z - zone.z) > zone.hd + 3 + reach;
  layout.pillars = layout.pillars.filter((pillar) => isAway(pillar));
  layout.tombs = layout.tombs.filter((tomb) => isAway(tomb, 2));
  layout.clutter = layout.clutter.filter((item) => isAway(item));
  layout.stubs = [...layout.stubs.filter((stub) => isAway(stub, stub.hd)), ...zone.blocks];
  shell.colliders = dungeonInteriorColliders(layout);
}

const asCircle = ({ x, z }: Point, r: number): CollisionShape => ({ type: 'circle', x, z, r });
const asBox = ({ x, z, hw, hd }: Box): CollisionShape => ({ type: 'obb', x, z, hw, hd, rot: 0 });

/** All that one must be able to walk to. */
interface Goals {
  entry: Point;
  spawns: readonly RiftSpawn[];
  objects: readonly RiftObject[];
}

/** Keeps a floor passable while things are added to it. */
export class SafeWays {
  private grid: FloorGrid;

  constructor(
    { zMin, zMax }: RiftHall,
    shapes: readonly CollisionShape[],
    private readonly goals: Goals,
  ) {
    this.grid = new FloorGrid(zMin, zMax, shapes, SAFE_WAY);
  }

  /** False, and nothing has changed, where it would cut something off. */
  add(shape: CollisionShape): boolean {
    const grid = this.grid.copy();
    grid.block(shape);
    grid.flood(this.goals.entry);
    const { spawns, objects } = this.goals;
    if (![...spawns, ...objects].every((goal) => grid.reaches(goal, 2))) return false;
    this.grid = grid;
    return true;
  }
}

const POOLS = 0.37;
const ROLLERS = 0.3;
const PLATFORMS = 0.3;

/** Nothing burns where one arrives, fights for the floor or has work to do. */
const isFreeOf = (goals: Goals, at: Point, room: number): boolean =>
  Math.hypot(at.x - goals.entry.x, at.z - goals.entry.z) > room + 16 &&
  [...goals.spawns, ...goals.objects].every((goal) => Math.hypot(at.x - goal.x, at.z - goal.z) > room + 3);

export function drawPools(
  random: SeededRandom,
  { layout, halfWidth, colliders }: RiftShell,
  goals: Goals,
  ways: SafeWays,
  ice: RiftIceZone | null,
): RiftPool[] {
  const pools: RiftPool[] = [];
  if (!random.chance(POOLS) || ice) return pools;
  for (let tries = random.int(5, 9); tries > 0; tries--) {
    const z = toTenth(random.range(layout.zMin + 26, layout.dais.z - layout.dais.r - 4));
    const x = toTenth(random.range(-1, 1) * (halfWidth(z) - 5));
    const r = toTenth(random.range(2.6, 5.4));
    const slim = toTenth(r * random.range(0.6, 1));
    const lengthwise = random.chance(0.5);
    const tier = random.chance(0.4) ? 'deep' : 'shallow';
    const pool: RiftPool = { x, z, r, rx: lengthwise ? slim : r, rz: lengthwise ? r : slim, tier };
    const apart = pools.every((other) => Math.hypot(other.x - x, other.z - z) > other.r + r + 1.5);
    if (!apart || !isClearOf(colliders, x, z, r + 0.5) || !isFreeOf(goals, pool, r)) continue;
    if (ways.add(asCircle(pool, r))) pools.push(pool);
  }
  return pools;
}

const ROLLER_RADIUS = 1.6;

export function drawRollers(
  random: SeededRandom,
  { layout, halfWidth, colliders }: RiftShell,
  goals: Goals,
  ways: SafeWays,
  { hazards, iceZone }: Pick<RiftFloor, 'hazards' | 'iceZone'>,
): RiftRoller[] {
  const rollers: RiftRoller[] = [];
  if (!random.chance(ROLLERS) || iceZone) return rollers;
  for (let tries = random.int(8, 14); tries > 0 && rollers.length < 4; tries--) {
    const z0 = Math.round(random.range(layout.zMin + 28, layout.dais.z - 52));
    const hd = random.range(11, 22);
    const x = toTenth(random.range(-1, 1) * (halfWidth(z0 + hd) - 5));
    const speed = toTenth(random.range(5, 9));
    const phase = toTenth(random.next());
    const lane = { x, z: z0 + hd, hw: ROLLER_RADIUS, hd };
    const samples = Array.from({ length: Math.ceil(hd) + 1 }, (_, k) => ({ x, z: z0 + 2 * Math.min(k, hd) }));
    const isOpen =
      samples.every((at) => isClearOf(colliders, at.x, at.z, ROLLER_RADIUS + 0.2)) &&
      samples.every((at) => goals.objects.every((goal) => Math.hypot(at.x - goal.x, at.z - goal.z) > 5)) &&
      samples.every((at) => hazards.every((pool) => Math.hypot(at.x - pool.x, at.z - pool.z) > pool.r + 2)) &&
      rollers.every((other) => Math.abs(other.x - x) > 6);
    if (isOpen && ways.add(asBox(lane)))
      rollers.push({ x, z0, z1: toTenth(z0 + 2 * hd), r: ROLLER_RADIUS, speed, phase });
  }
  return rollers;
}

const RAMP_SLOPE = 0.4;

/** The far end with its dais lies higher, unless something else lies where one would climb. */
export function drawPlatform(
  random: SeededRandom,
  { dais }: RiftHall,
  { hazards, rollers, iceZone, objects }: Pick<RiftFloor, 'hazards' | 'rollers' | 'iceZone' | 'objects'>,
): RiftPlatform | null {
  if (!random.chance(PLATFORMS) || iceZone) return null;
  const height = toTenth(random.range(1.8, 3));
  const rampZ1 = Math.floor(dais.z - dais.r - 5);
  const rampZ0 = toTenth(rampZ1 - height / RAMP_SLOPE);
  const isBefore = (farZ: number) => farZ < rampZ0 - 1;
  const free =
    hazards.every(({ z, r }) => isBefore(z + r)) &&
    rollers.every(({ z1, r }) => isBefore(z1 + r)) &&
    objects.every(({ kind, z }) => !/boulder/.test(kind) || isBefore(z + 2));
  return free ? { rampZ0, rampZ1, height } : null;
}

const GATES = 0.5;
const GATE_HALF_DEPTH = 0.8;

/** Somewhere in the middle, with its switch on this side; null where there is no room for either. */
export function drawGate(
  random: SeededRandom,
  { layout, halfWidth, colliders }: RiftShell,
  goals: Goals,
): RiftGate | null {
  if (!random.chance(GATES)) return null;
  const side = random.chance(0.5) ? -1 : 1;
  const { pillars, tombs, stubs, clutter, zMin, dais } = layout;
  const things = [...pillars, ...tombs, ...clutter, ...goals.spawns, ...goals.objects];
  const isFree = (z: number) =>
    things.every((thing) => Math.abs(thing.z - z) > 3.5) && stubs.every((stub) => Math.abs(stub.z - z) > stub.hd + 2);
  const middle = Math.round((zMin + dais.z) / 2);
  const z = Array.from({ length: 40 }, (_, k) => middle + (k % 2 ? (k + 1) / 2 : -k / 2)).find(isFree);
  if (z === undefined) return null;
  const hw = Math.min(39, toTenth(halfWidth(z) + 1));
  const grid = new FloorGrid(zMin, layout.zMax, colliders, 1.2);
  grid.block(asBox({ x: 0, z, hw, hd: GATE_HALF_DEPTH }));
  grid.flood(goals.entry);
  const wanted = { x: side * (halfWidth(z - 8) - 5), z: z - 8 };
  const { x: switchX, z: switchZ } = grid.nearest(
    wanted,
    (x, at) => Math.hypot(x - goals.entry.x, at - goals.entry.z) > 12,
  );
  return { x: 0, z, hw, hd: GATE_HALF_DEPTH, switchX, switchZ };
}
