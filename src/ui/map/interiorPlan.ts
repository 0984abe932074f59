// The plan of the hall or the keep that the player is in, drawn from the record that stops him. In a keep the other
// floors are there too, but faint.

import { dungeonDefs } from '../../game/content/instances/dungeonDefs';
import { type InteriorSite, interiorSiteAt } from '../../game/content/instances/interiors';
import { isInJail, jailSite } from '../../game/content/instances/jail';
import {
  type Box,
  type HallLayout,
  type Room,
  type RoomsLayout,
  type RoomWall,
  roomLiftAt,
  roomWallSegments,
} from '../../game/content/instances/rooms';
import { delveAt } from '../../game/content/instances/space';
import { type Storey, storeyForLift } from '../../game/content/instances/storeys';
import {
  type WildheartPropKind,
  wildheartBounds,
  wildheartProps,
  wildheartStreamX,
} from '../../game/content/instances/wildheartField';
import type { Point } from '../../game/content/shared/geometry';
import { FULL_TURN } from '../../game/content/shared/numbers';
import { localizeContentName } from '../../game/language/contentNames';
import { contentText } from '../../game/language/contentText';
import { translate, translateOptional } from '../../game/language/translate';
import type { DeathZone } from '../../game/sim/world/views';
import { fieldChart } from './battleground/loadFieldChart';
import { type MapPalette, mapPalette } from './palette';
import type { Pen } from './pen';
import { type MapView, regionView, toMap } from './projection';
import { drawRiftPlan, riftFloorOf, riftRoomBounds } from './riftMap';

export interface InteriorPlace {
  site: InteriorSite;
  storey: Storey | null;
}

export function interiorPlaceAt({ x, z }: Point): InteriorPlace | null {
  const site = isInJail(x, z) ? jailSite : interiorSiteAt(x, z);
  if (!site) return null;
  const { origin, interior } = site;
  return { site, storey: storeyForLift(interior.kind, interior.floorAt(x - origin.x, z - origin.z)) };
}

/** Null for a place without a name of its own. Under the round map there is room for a short one only. */
export function interiorTitle({ site, storey }: InteriorPlace, isShort = false): string | null {
  const { key, kind } = site.interior;
  const riftFloor = riftFloorOf(site);
  if (riftFloor) return localizeContentName(riftFloor.name);
  if (kind === 'battleground') return translate('hudChrome.bg.title');
  if (kind === 'devuMaze') return translate('devu.hud.title');
  if (kind === 'arena') return translateOptional(`hudChrome.contest.floor.${key}`);
  if (site === jailSite) return translate('hudChrome.keepMap.jail');
  const delve = kind === 'delve' && delveAt(site.origin.x);
  if (delve) {
    const name = contentText({ kind: 'delve', id: delve.id, field: 'name' });
    const room = translateOptional(`delveUi.moduleName.${key}`);
    if (!room || isShort) return room ?? name;
    return translate('delveUi.mapTitle', { delve: name, room });
  }
  if (!Object.hasOwn(dungeonDefs, key)) return null;
  const keep = contentText({ kind: 'dungeon', id: key, field: 'name' });
  if (!storey || (kind !== 'lastkeep' && kind !== 'dawnhold')) return keep;
  const story = translate(`hudChrome.keepMap.story.${storey}`);
  return translate('hudChrome.keepMap.title', { keep, story });
}

/** All of it, with a margin; a long hall fills the height. */
export function interiorView({ site }: InteriorPlace, size: number): MapView {
  const margin = 8;
  const { origin } = site;
  const riftFloor = riftFloorOf(site);
  const extent = riftFloor ? riftRoomBounds(riftFloor.layout) : site.extent;
  // A floor's far end is where one wants to go: the title must not cover it.
  const headroom = riftFloor ? 14 : 0;
  return regionView(
    {
      minX: origin.x + extent.minX - margin,
      maxX: origin.x + extent.maxX + margin,
      minZ: origin.z + extent.minZ - margin,
      maxZ: origin.z + extent.maxZ + margin + headroom,
    },
    size,
  );
}

const FAINT = 0.28;
const STEPS = 5;

/** Yards as pen units, from the interior's origin. */
export function drawInteriorPlan(
  pen: Pen,
  view: MapView,
  { site, storey }: InteriorPlace,
  deathZones: readonly DeathZone[] = [],
): void {
  const riftFloor = riftFloorOf(site);
  if (riftFloor) {
    drawRiftPlan(pen, view, site, riftFloor, deathZones);
    return;
  }
  if (site.interior.kind === 'battleground') {
    fieldChart()?.drawFieldGround(pen, view, site.origin);
    return;
  }
  const palette = mapPalette();
  const { layout, kind } = site.interior;
  const { mx, my } = toMap(view, site.origin);
  pen.save();
  pen.fillStyle = palette.semanticDark;
  pen.fillRect(0, 0, view.size, view.size);
  pen.transform(-view.scale, 0, 0, -view.scale, mx, my);
  if (kind === 'wildheart') drawBasin(pen, palette);
  else if (kind === 'devuMaze') drawMaze(pen, site, palette);
  else if (layout.rooms) drawRooms(pen, layout, palette, (lift) => storeyForLift(kind, lift) === storey);
  else drawHall(pen, layout, palette);
  pen.restore();
}

const fillBox = (pen: Pen, { x, z, hw, hd }: Box) => pen.fillRect(x - hw, z - hd, 2 * hw, 2 * hd);

const wallsOf = new WeakMap<RoomsLayout, (RoomWall & { lifts: number[] })[]>();

/** With the floors on both sides of each wall. */
function keepWalls(layout: RoomsLayout) {
  const known = wallsOf.get(layout);
  if (known) return known;
  const { rooms, doors = [] } = layout;
  const isIn = (room: Room, x: number, z: number) => x > room.x0 && x < room.x1 && z > room.z0 && z < room.z1;
  const walls = roomWallSegments(rooms, doors).map((wall) => {
    const middle = (wall.a + wall.b) / 2;
    const beside = [-1.1, 1.1].flatMap((off) => {
      const [x, z] = wall.axis === 'x' ? [middle, wall.fixed + off] : [wall.fixed + off, middle];
      return rooms.filter((room) => isIn(room, x, z));
    });
    return { ...wall, lifts: beside.map(({ lift = 0 }) => lift) };
  });
  wallsOf.set(layout, walls);
  return walls;
}

function drawRooms(pen: Pen, layout: RoomsLayout, palette: MapPalette, isHere: (lift: number) => boolean): void {
  const { rooms, doors = [], decor = [], ledges = [] } = layout;
  // What is on this floor covers what is on the others.
  for (const here of [false, true]) {
    pen.globalAlpha = here ? 1 : FAINT;
    pen.fillStyle = palette.castleCourt;
    for (const { x0, x1, z0, z1, lift = 0 } of rooms) if (isHere(lift) === here) pen.fillRect(x0, z0, x1 - x0, z1 - z0);
    pen.fillStyle = palette.castleTower;
    for (const { axis, fixed, a, b, lifts } of keepWalls(layout)) {
      if (lifts.some(isHere) !== here) continue;
      if (axis === 'x') pen.fillRect(a, fixed - 0.8, b - a, 1.6);
      else pen.fillRect(fixed - 0.8, a, 1.6, b - a);
    }
    pen.fillStyle = palette.castleWall;
    for (const ledge of ledges) if (isHere(roomLiftAt(rooms, doors, ledge.x, ledge.z)) === here) fillBox(pen, ledge);
    for (const { x, z, r } of decor) {
      if (!r || isHere(roomLiftAt(rooms, doors, x, z)) !== here) continue;
      pen.beginPath();
      pen.arc(x, z, r, 0, FULL_TURN);
      pen.fill();
    }
  }
  drawStairs(pen, layout, palette, isHere);
  pen.globalAlpha = 1;
}

function drawStairs(
  pen: Pen,
  { rooms, doors = [] }: RoomsLayout,
  palette: MapPalette,
  isHere: (lift: number) => boolean,
): void {
  pen.fillStyle = palette.castleTower;
  for (const { x, z, hw, hd } of doors) {
    for (const alongZ of [true, false]) {
      const [reach, half] = alongZ ? [hd, hw] : [hw, hd];
      const [before, behind] = [-1, 1].map((side) =>
        alongZ ? roomLiftAt(rooms, [], x, z + 0.5 * side) : roomLiftAt(rooms, [], x + 0.5 * side, z),
      );
      const isDoor = rooms.some((room) =>
        alongZ ? room.z0 === z && x >= room.x0 && x <= room.x1 : room.x0 === x && z >= room.z0 && z <= room.z1,
      );
      if (!isDoor || before === behind) continue;
      pen.globalAlpha = isHere(before) || isHere(behind) ? 0.8 : FAINT;
      const out = Math.max(reach, Math.abs(before - behind));
      for (let k = 1; k < STEPS; k++) {
        const at = -out + (2 * out * k) / STEPS;
        fillBox(pen, alongZ ? { x, z: z + at, hw: half, hd: 0.14 } : { x: x + at, z, hw: 0.14, hd: half });
      }
      break;
    }
  }
}

/** Its rim, the stream down to the pool, and what stands out of the green. */
function drawBasin(pen: Pen, palette: MapPalette): void {
  const { minX, maxX, minZ, maxZ } = wildheartBounds;
  pen.fillStyle = palette.tree;
  pen.fillRect(minX - 8, minZ - 8, maxX - minX + 16, maxZ - minZ + 16);
  // The floor of the valley: the same green, with sun on it.
  pen.globalAlpha = 0.42;
  pen.fillStyle = palette.castleCourt;
  pen.beginPath();
  pen.roundRect(minX + 8, minZ, maxX - minX - 16, maxZ - minZ, 30);
  pen.fill();
  pen.globalAlpha = 1;
  pen.fillStyle = palette.paving;
  pen.beginPath();
  pen.ellipse(0, 213, 33, 24, 0, 0, FULL_TURN);
  pen.fill();
  pen.fillStyle = pen.strokeStyle = palette.sea;
  pen.beginPath();
  pen.ellipse(0, 88, 14, 22, 0, 0, FULL_TURN);
  pen.fill();
  pen.lineWidth = 6;
  pen.beginPath();
  for (let z = 38; z <= 176; z += 6) pen.lineTo(wildheartStreamX(z), z);
  pen.stroke();
  for (const { kind, x, z, rot, scale } of wildheartProps) {
    const half = BASIN_MARKS[kind];
    if (!half) continue;
    pen.save();
    pen.translate(x, z);
    pen.rotate(-rot);
    pen.fillStyle = half[2] ? palette.timber : palette.castleTower;
    pen.fillRect(-half[0] * scale, -half[1] * scale, 2 * half[0] * scale, 2 * half[1] * scale);
    pen.restore();
  }
}

/** Half their width and depth, and whether they are of wood. */
const BASIN_MARKS: Partial<Record<WildheartPropKind, readonly [number, number, boolean]>> = {
  wildheart_jaguar_gate: [13, 2.4, false],
  wildheart_ritual_pyramid: [13, 8.5, false],
  wildheart_limestone_cliff: [6, 4, false],
  wildheart_ancestor_ruin: [3, 1, false],
  wildheart_rope_bridge: [7, 1.6, true],
  wildheart_beast_den: [4, 4, true],
  wildheart_canopy_platform: [3, 3, true],
};

/** As one would draw it on squared paper. */
function drawMaze(pen: Pen, { interior, extent }: InteriorSite, palette: MapPalette): void {
  const { minX, maxX, minZ, maxZ } = extent;
  pen.fillStyle = palette.castleCourt;
  pen.fillRect(minX, minZ, maxX - minX, maxZ - minZ);
  pen.fillStyle = palette.castleTower;
  for (const shape of interior.colliders) if (shape.type === 'obb') fillBox(pen, shape);
}

function drawHall(pen: Pen, layout: HallLayout, palette: MapPalette): void {
  const { zMin, zMax, wallX = 23, shellPolygon, pillars, stubs, tombs, dais, hazards = [], islands = [] } = layout;
  const shell = new Path2D();
  if (shellPolygon) for (const { x, z } of shellPolygon) shell.lineTo(x, z);
  else shell.rect(-wallX, zMin, 2 * wallX, zMax - zMin);
  shell.closePath();
  pen.fillStyle = palette.castleCourt;
  pen.fill(shell);
  const disc = (x: number, z: number, rx: number, rz = rx) => {
    pen.beginPath();
    pen.ellipse(x, z, rx, rz, 0, 0, FULL_TURN);
    pen.fill();
  };
  // The shallow first, then what is deep in it, and the islands over both.
  pen.save();
  pen.clip(shell);
  for (const isDeep of [false, true]) {
    pen.fillStyle = isDeep ? palette.blackwater : palette.shallows;
    for (const { x, z, r, rx = r, rz = r, tier } of hazards) if ((tier !== 'shallow') === isDeep) disc(x, z, rx, rz);
  }
  pen.restore();
  pen.fillStyle = palette.paving;
  for (const island of islands) fillBox(pen, island);
  pen.strokeStyle = palette.castleTower;
  pen.lineWidth = 2;
  pen.stroke(shell);
  pen.fillStyle = palette.paving;
  disc(dais.x, dais.z, dais.r + 1);
  pen.fillStyle = palette.castleWall;
  disc(dais.x, dais.z, dais.r);
  for (const { x, z } of tombs) fillBox(pen, { x, z, hw: 1.1, hd: 2.1 });
  pen.fillStyle = palette.castleTower;
  for (const stub of stubs) fillBox(pen, stub);
  for (const { x, z } of pillars) disc(x, z, 1.3);
}
