// What stands in the hall of a rift, from its theme's own pieces: in the places that stop feet, along the walls wherever
// they run, and strewn over the floor where nothing else is.

import type { RiftFloor } from '../../../game/content/instances/rifts/riftFloor';
import type { Box, HallLayout } from '../../../game/content/instances/rooms';
import type { Point } from '../../../game/content/shared/geometry';
import { drawAt, wallKind } from '../dressings';
import { CELL, placeStubs, WALL_FACE, WALL_SCALE, wallPiecesOf } from '../halls';
import type { Works } from '../works';
import { daisTop, type FloorAt } from './ground';
import type { RiftLook } from './riftLooks';

const TURN = 2 * Math.PI;

export interface RiftWorks extends Works {
  floor: RiftFloor;
  look: RiftLook;
  floorAt: FloorAt;
  /** A piece of the theme's own. */
  own(piece: string): string;
}

const shellOf = ({ shellPolygon, wallX, zMin, zMax }: HallLayout): readonly Point[] =>
  shellPolygon ?? [
    { x: wallX, z: zMin },
    { x: wallX, z: zMax },
    { x: -wallX, z: zMax },
    { x: -wallX, z: zMin },
  ];

const isIn = ({ x, z, hw, hd }: Box, at: Point, margin = 0): boolean =>
  Math.abs(at.x - x) < hw + margin && Math.abs(at.z - z) < hd + margin;

export function* placeRiftWalls(works: RiftWorks, layout: HallLayout): Generator<void> {
  const { cast, dressing, wallTint, floorAt, own } = works;
  for (const { x, z, yaw, length } of wallPiecesOf(shellOf(layout))) {
    const [inX, inZ] = [Math.sin(yaw), Math.cos(yaw)];
    const [alongX, alongZ] = [(Math.cos(yaw) * length) / 2, (-Math.sin(yaw) * length) / 2];
    // Beside steps a wall begins where the lowest does.
    const foot = Math.min(
      ...[-0.95, 0, 0.95].map((share) => floorAt(x + 1.4 * inX + share * alongX, z + 1.4 * inZ + share * alongZ)),
    );
    const kind = wallKind(dressing, drawAt(x * 13.7, z));
    const plain = kind === 'wall_archedwindow_gated' ? 'wall_cracked' : kind;
    const draw = drawAt(x * 3.1, z * 1.7);
    const dressed =
      draw < 0.62 &&
      length > 3.4 &&
      z < layout.zMax - 1 &&
      !layout.stubs.some((stub) => isIn(stub, { x: x + inX, z: z + inZ }, 1));
    const finish = { tint: wallTint, shell: true, seenFrom: 'front' } as const;
    cast.add(dressed ? 'wall' : plain, x, foot, z, yaw, [(length + 0.1) / CELL, WALL_SCALE, WALL_SCALE], finish);
    if (dressed) {
      const size = 0.92 + 0.2 * drawAt(z, x);
      cast.add(own(draw < 0.34 ? 'wallA' : 'wallB'), x + WALL_FACE * inX, foot, z + WALL_FACE * inZ, yaw, size, {
        floor: foot,
        seenFrom: 'front',
      });
    }
    yield;
  }
}

/** The wall behind the dais, which one walks toward from the first step. */
function placeAltarpiece({ cast, own, floorAt }: RiftWorks, { zMax, wallX, shellPolygon }: HallLayout): void {
  const y = floorAt(0, zMax - 1.5);
  const half = shellPolygon ? Math.max(...shellPolygon.filter(({ z }) => z === zMax).map(({ x }) => x)) : wallX;
  const hang = (piece: string, x: number, size: number) =>
    cast.add(own(piece), x, y, zMax - WALL_FACE, Math.PI, [size, size, 1], { floor: y });
  hang('wallA', 0, 1.45);
  for (const side of [-1, 1]) {
    if (half > 10) hang('wallB', side * 7.4, 1.2);
    if (half > 16) hang('wallA', side * 13.6, 1.05);
  }
}

/** Blocks of the ice puzzle are stubs to feet, and ice to eyes. */
function placeBlocks(works: RiftWorks, layout: HallLayout): void {
  const { cast, floor, floorAt } = works;
  const blocks = floor.iceZone?.blocks ?? [];
  const isIce = (stub: Box) => blocks.some(({ x, z }) => x === stub.x && z === stub.z);
  for (const stub of layout.stubs) {
    if (isIce(stub)) continue;
    cast.lift = Math.min(floorAt(stub.x, stub.z - stub.hd - 0.5), floorAt(stub.x, stub.z + stub.hd + 0.5));
    placeStubs(works, [stub]);
  }
  cast.lift = 0;
  for (const [k, { x, z, hw, hd }] of blocks.entries())
    cast.add('rift_ice_block', x, 0, z, 0, [hw, 0.85 + 0.4 * drawAt(k, x), hd], { floor: 0 });
}

export function* placeRiftFurniture(works: RiftWorks, layout: HallLayout): Generator<void> {
  const { cast, fires, look, torch, floorAt, own, floor } = works;
  const [out, up, intensity, radius] = look.lamp;
  for (const { x, z } of layout.pillars) {
    const y = floorAt(x, z);
    const side = x < 0 ? 1 : -1;
    const yaw = side * (Math.PI / 2);
    cast.add(own('pillar'), x, y, z, yaw, 1, { floor: y });
    for (const [away, high, size] of look.flames ?? []) fires.flame(x + away * side, y + high, z, size, torch);
    fires.light(x + out * side, y + up, z, torch.light, intensity, radius);
    fires.addTorchGlow(x + out * side, z, torch.light, y + 0.07);
  }
  yield;
  for (const { x, z } of layout.tombs) {
    const y = Math.min(floorAt(x, z - 2), floorAt(x, z + 2));
    cast.add(own('tomb'), x, y, z, x < 0 ? 0 : Math.PI, 1, { floor: y });
    fires.light(x + (x < 0 ? 1 : -1), y + 2, z, torch.light, 12, 8, 0.4);
  }
  for (const { x, z } of layout.clutter ?? []) {
    const y = floorAt(x, z);
    const draw = drawAt(x, z);
    cast.add(own(draw < 0.5 ? 'clutterA' : 'clutterB'), x, y, z, draw * 2 * TURN, 0.95, { floor: y });
  }
  placeBlocks(works, layout);
  yield;
  const { dais } = layout;
  const top = daisTop(layout, floor.platform);
  const count = Math.max(6, 2 * Math.round(dais.r / 2));
  for (let k = 0; k < count; k++) {
    const angle = ((k + 0.5) / count) * TURN;
    const [x, z] = [dais.x + Math.sin(angle) * (dais.r - 0.7), dais.z + Math.cos(angle) * (dais.r - 0.7)];
    cast.add(own('ring'), x, top, z, angle, floor.isBoss ? 1.7 : 1.15, { floor: top });
    if (k % 2 === 0) fires.light(x, top + 1.8, z, torch.light, 22, 9, 0.6);
  }
  fires.addTorchGlow(dais.x, dais.z, torch.light, top + 0.08, 1.7);
  if (!look.landmark) placeAltarpiece(works, layout);
  for (const side of [-1, 1]) fires.light(side * 5, top + 4, layout.zMax - 4, torch.light, 60, 17, 0.4);
}

const STRIDE = 4.8; // yards

/** More of it gathers by the walls than in the way. */
export function placeStrewn(works: RiftWorks, layout: HallLayout): void {
  const { cast, floor, look, floorAt, own } = works;
  const { wallX, zMin, zMax, dais } = layout;
  const { hazards, iceZone, rollers, platform, objects, entry } = floor;
  const boulders = objects.filter(({ kind }) => kind === 'boulder');
  const outline = shellOf(layout);
  const isFree = (at: Point) =>
    Math.hypot(at.x - dais.x, at.z - dais.z) > dais.r + 3 &&
    Math.hypot(at.x - entry.x, at.z - entry.z) > 3 &&
    layout.stubs.every((stub) => !isIn(stub, at, 1.6)) &&
    [...layout.pillars, ...layout.tombs].every(({ x, z }) => Math.hypot(at.x - x, at.z - z) > 2.6) &&
    objects.every(({ x, z }) => Math.hypot(at.x - x, at.z - z) > 3.6) &&
    hazards.every(({ x, z, r }) => Math.hypot(at.x - x, at.z - z) > r + 2) &&
    rollers.every(({ x, z0, z1 }) => Math.abs(at.x - x) > 4 || at.z < z0 - 3 || at.z > z1 + 3) &&
    boulders.every(({ x, z }) => Math.abs(at.x - x) > 3 || at.z < z - 2 || at.z > z + 12) &&
    !(iceZone && isIn(iceZone, at, 2.4)) &&
    !(platform && at.z > platform.rampZ0 - 2 && at.z < platform.rampZ1 + 2);
  for (let z = zMin + 3; z < zMax - 2; z += STRIDE)
    for (let x = -wallX + 2; x < wallX - 1; x += STRIDE) {
      const at = { x: x + 3.6 * (drawAt(x, z) - 0.5), z: z + 3.6 * (drawAt(z, 3 * x) - 0.5) };
      const room = distanceToWalls(outline, at);
      if (room < 2.1 || !isFree(at)) continue;
      const share = look.strewn * (room < 7 ? 1.15 : 0.55);
      if (drawAt(5.3 * x, z) > share) continue;
      const y = floorAt(at.x, at.z);
      cast.add(own('floor'), at.x, y, at.z, drawAt(z, x) * TURN, 0.7 + 0.6 * drawAt(x * 2, z), { floor: y });
    }
}

/** Yards to the nearest wall; negative outside. */
function distanceToWalls(outline: readonly Point[], { x, z }: Point): number {
  let least = Infinity;
  let inside = false;
  for (const [k, a] of outline.entries()) {
    const b = outline[(k + 1) % outline.length];
    const [dx, dz] = [b.x - a.x, b.z - a.z];
    const share = Math.min(1, Math.max(0, ((x - a.x) * dx + (z - a.z) * dz) / (dx * dx + dz * dz || 1)));
    least = Math.min(least, Math.hypot(x - a.x - share * dx, z - a.z - share * dz));
    if (a.z > z !== b.z > z && x < a.x + (dx * (z - a.z)) / dz) inside = !inside;
  }
  return inside ? least : -least;
}
