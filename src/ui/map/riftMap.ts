// The plan of a rift's floor: an island under stars, drawn once when one comes to it and then only laid under the
// markers. All of it is read from the record that the rules and the picture are made from.

import type { InteriorSite } from '../../game/content/instances/interiors';
import type { RiftFloor, RiftHall, RiftRooms } from '../../game/content/instances/rifts/riftFloor';
import { roomWallSegments } from '../../game/content/instances/rooms';
import { TOMB } from '../../game/content/models/sizes';
import type { Point } from '../../game/content/shared/geometry';
import { hash01 } from '../../game/content/shared/noise';
import { clamp, FULL_TURN } from '../../game/content/shared/numbers';
import type { DeathZone } from '../../game/sim/world/views';
import { mapPalette } from './palette';
import type { Pen } from './pen';
import {
  disc,
  fillBox,
  type Inks,
  inksOf,
  layPlan,
  paintBlock,
  paintDais,
  paintFlags,
  paintGround,
  ring,
  shellOf,
  strokeWalls,
} from './planSheet';
import { type MapView, toMap } from './projection';
import { riftRoomBounds } from './riftRooms';

const STEP = 1.2;

/** With the death zones of the moment, which belong to the ground and not to the markers. */
export function drawRiftPlan(
  pen: Pen,
  view: MapView,
  { origin }: InteriorSite,
  floor: RiftFloor,
  zones: readonly DeathZone[],
): void {
  drawStars(pen, view, origin);
  layPlan(pen, view, origin, floor, riftRoomBounds(floor.layout), (plan) => paintFloor(plan, floor));
  for (const zone of zones) drawDeathZone(pen, view, zone);
}

/** They move a little slower than the floor, as what lies far behind it does. */
function drawStars(pen: Pen, { size, center, scale }: MapView, origin: Point): void {
  pen.fillStyle = '#0b0a1a';
  pen.fillRect(0, 0, size, size);
  const [shiftX, shiftZ] = [(center.x - origin.x) * scale * 0.3, (center.z - origin.z) * scale * 0.3];
  for (let k = 0; k < 90; k++) {
    const [u, v, bright] = [hash01(k, 1, 5), hash01(k, 2, 5), hash01(k, 3, 5)];
    const wrap = (value: number) => ((value % size) + size) % size;
    pen.globalAlpha = 0.35 + 0.6 * bright * bright;
    pen.fillStyle = bright > 0.86 ? '#cfe0ff' : '#a9a2d8';
    const side = 1 + 1.6 * bright ** 4;
    pen.fillRect(wrap(u * size + shiftX), wrap(v * size + shiftZ), side, side);
  }
  pen.globalAlpha = 1;
}

function drawDeathZone(pen: Pen, view: MapView, { x, z, radius, remaining, total }: DeathZone): void {
  const { mx, my } = toMap(view, { x, z });
  const reach = Math.max(3, radius * view.scale);
  pen.fillStyle = 'rgb(255 40 0 / 0.3)';
  pen.strokeStyle = '#ff5030';
  pen.lineWidth = 1.6;
  pen.beginPath();
  pen.arc(mx, my, reach, 0, FULL_TURN);
  pen.fill();
  pen.stroke();
  pen.fillStyle = 'rgb(255 110 20 / 0.5)';
  pen.beginPath();
  pen.arc(mx, my, reach * (total > 0 ? clamp(1 - remaining / total, 0, 1) : 1), 0, FULL_TURN);
  pen.fill();
}

function paintFloor(pen: Pen, floor: RiftFloor): void {
  const inks = inksOf(floor.style.torch);
  const { layout } = floor;
  if (layout.rooms) paintRooms(pen, layout, inks);
  else paintHall(pen, floor, layout, inks);
  paintEntry(pen, floor, inks);
}

function paintHall(pen: Pen, floor: RiftFloor, layout: RiftHall, inks: Inks): void {
  const { platform, iceZone, rollers, hazards } = floor;
  const { stubs, pillars, tombs, clutter, dais, zMax, wallX } = layout;
  const shell = shellOf(layout);
  paintGround(pen, shell, inks);
  pen.save();
  pen.clip(shell);
  paintFlags(pen, riftRoomBounds(layout));
  if (platform) {
    const { rampZ0, rampZ1 } = platform;
    pen.fillStyle = 'rgb(255 255 255 / 0.2)';
    pen.fillRect(-wallX, rampZ1, 2 * wallX, zMax - rampZ1);
    pen.fillStyle = inks.shade;
    for (let z = rampZ0; z < rampZ1; z += STEP) pen.fillRect(-wallX, z, 2 * wallX, 0.28);
  }
  paintDais(pen, dais, inks);
  paintPools(pen, hazards, inks);
  if (iceZone) paintIce(pen, iceZone);
  for (const { x, z0, z1, r } of rollers) {
    pen.fillStyle = inks.shade;
    pen.fillRect(x - r, z0 - r, 2 * r, z1 - z0 + 2 * r);
    pen.strokeStyle = mapPalette().semanticJammed;
    pen.lineWidth = 0.45;
    for (let z = z0 + 1; z < z1; z += 4) {
      pen.beginPath();
      pen.moveTo(x - 0.8, z);
      pen.lineTo(x, z + 1);
      pen.lineTo(x + 0.8, z);
      pen.stroke();
    }
  }
  paintTracks(pen, floor, inks);
  pen.fillStyle = inks.shade;
  for (const { x, z } of tombs) fillBox(pen, { x, z, hw: TOMB.halfWidth, hd: TOMB.halfDepth });
  for (const { x, z } of clutter) disc(pen, x, z, 0.8);
  const blocks = iceZone?.blocks ?? [];
  for (const stub of stubs) {
    const isIce = blocks.some(({ x, z }) => x === stub.x && z === stub.z);
    paintBlock(pen, stub, isIce ? '#f2fbff' : inks.wall, isIce ? '#5fa8d0' : inks.wallEdge);
  }
  for (const { x, z } of pillars) {
    pen.fillStyle = inks.wall;
    disc(pen, x, z, 1.25);
    pen.fillStyle = inks.light;
    disc(pen, x, z, 0.55);
  }
  pen.restore();
  strokeWalls(pen, inks, () => pen.stroke(shell));
}

function paintPools(pen: Pen, pools: RiftFloor['hazards'], inks: Inks): void {
  for (const { x, z, r, rx = r, rz = r, tier } of pools) {
    pen.fillStyle = inks.shade;
    disc(pen, x, z, rx + 0.5, rz + 0.5);
    pen.fillStyle = inks.glow;
    disc(pen, x, z, rx, rz);
    pen.fillStyle = tier === 'deep' ? inks.shade : inks.light;
    disc(pen, x, z, 0.6 * rx, 0.6 * rz);
  }
}

function paintIce(pen: Pen, { x, z, hw, hd, cell }: NonNullable<RiftFloor['iceZone']>): void {
  pen.fillStyle = '#9fd8ee';
  fillBox(pen, { x, z, hw, hd });
  pen.strokeStyle = 'rgb(255 255 255 / 0.65)';
  pen.lineWidth = 0.25;
  pen.beginPath();
  for (let at = -hw; at <= hw + 0.01; at += cell) {
    pen.moveTo(x + at, z - hd);
    pen.lineTo(x + at, z + hd);
  }
  for (let at = -hd; at <= hd + 0.01; at += cell) {
    pen.moveTo(x - hw, z + at);
    pen.lineTo(x + hw, z + at);
  }
  pen.stroke();
}

/** From each boulder to its socket. */
function paintTracks(pen: Pen, { objects }: RiftFloor, inks: Inks): void {
  pen.strokeStyle = inks.shade;
  pen.lineWidth = 1.6;
  for (const boulder of objects) {
    const socket =
      boulder.kind === 'boulder' &&
      objects.find(({ kind, x }) => kind === 'boulder_pad' && Math.abs(x - boulder.x) < 0.6);
    if (!socket) continue;
    pen.beginPath();
    pen.moveTo(boulder.x, boulder.z);
    pen.lineTo(socket.x, socket.z);
    pen.stroke();
  }
}

function paintRooms(pen: Pen, layout: RiftRooms, inks: Inks): void {
  const { rooms, doors, decor, hazards = [], illusionWalls, dais } = layout;
  const all = new Path2D();
  for (const { x0, x1, z0, z1 } of rooms) all.rect(x0, z0, x1 - x0, z1 - z0);
  paintGround(pen, all, inks);
  pen.save();
  pen.clip(all);
  paintFlags(pen, riftRoomBounds(layout));
  pen.fillStyle = 'rgb(255 255 255 / 0.2)';
  for (const { x0, x1, z0, z1, lift = 0 } of rooms) if (lift > 0) pen.fillRect(x0, z0, x1 - x0, z1 - z0);
  paintDais(pen, dais, inks);
  paintPools(pen, hazards as RiftFloor['hazards'], inks);
  pen.fillStyle = inks.shade;
  for (const { x, z, r } of decor) if (r) disc(pen, x, z, r);
  pen.restore();
  paintRamps(pen, layout, inks);
  strokeWalls(pen, inks, () => {
    pen.beginPath();
    for (const { axis, fixed, a, b } of roomWallSegments(rooms, doors)) {
      pen.moveTo(...(axis === 'x' ? ([a, fixed] as const) : ([fixed, a] as const)));
      pen.lineTo(...(axis === 'x' ? ([b, fixed] as const) : ([fixed, b] as const)));
    }
    // Whoever drew this plan believed in them.
    for (const { x, z, hw, hd } of illusionWalls) {
      pen.moveTo(...(hw > hd ? ([x - hw, z] as const) : ([x, z - hd] as const)));
      pen.lineTo(...(hw > hd ? ([x + hw, z] as const) : ([x, z + hd] as const)));
    }
    pen.stroke();
  });
}

/** Steps through the doors between two heights. */
function paintRamps(pen: Pen, { rooms, doors }: RiftRooms, inks: Inks): void {
  pen.fillStyle = inks.shade;
  const liftBeside = (x: number, z: number) =>
    rooms.find(({ x0, x1, z0, z1 }) => x > x0 && x < x1 && z > z0 && z < z1)?.lift ?? 0;
  for (const { x, z, hw, hd } of doors) {
    const alongZ = hw > hd;
    const rise = alongZ
      ? liftBeside(x, z + 1.5) - liftBeside(x, z - 1.5)
      : liftBeside(x + 1.5, z) - liftBeside(x - 1.5, z);
    const reach = Math.abs(rise);
    for (let off = -reach; rise !== 0 && off <= reach; off += 0.8)
      fillBox(pen, alongZ ? { x, z: z + off, hw, hd: 0.16 } : { x: x + off, z, hw: 0.16, hd });
  }
}

/** Where one came in. */
function paintEntry(pen: Pen, { entry }: RiftFloor, inks: Inks): void {
  pen.strokeStyle = inks.light;
  pen.lineWidth = 0.5;
  ring(pen, entry.x, entry.z, 1.5);
  pen.fillStyle = inks.light;
  disc(pen, entry.x, entry.z, 0.6);
}
