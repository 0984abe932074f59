// The plan of the hall that the player is in, drawn from the record that stops him. The castles have maps of their own,
// floor by floor, in `keeps`.

import { dungeonDefs } from '../../game/content/instances/dungeonDefs';
import { type InteriorSite, interiorSiteAt } from '../../game/content/instances/interiors';
import { isInJail, jailSite } from '../../game/content/instances/jail';
import { delveDefAt, dungeonAtX, spaceAt } from '../../game/content/instances/space';
import {
  type WildheartPropKind,
  wildheartBounds,
  wildheartProps,
  wildheartRiverX,
} from '../../game/content/instances/wildheartField';
import type { RiftTier } from '../../game/content/shared/constants';
import type { Point } from '../../game/content/shared/geometry';
import { FULL_TURN } from '../../game/content/shared/numbers';
import { localizeContentName } from '../../game/language/contentNames';
import { contentText } from '../../game/language/contentText';
import { translate, translateOptional } from '../../game/language/translate';
import type { DeathZone } from '../../game/sim/world/views';
import { fieldChart } from './battleground/loadFieldChart';
import { drawHallPlan } from './hallPlan';
import { type MapPalette, mapPalette } from './palette';
import type { Pen } from './pen';
import { fillBox } from './planSheet';
import { type MapView, regionView, toMap } from './projection';
import { drawRiftPlan, riftFloorOf, riftRoomBounds } from './riftMap';

export const interiorPlaceAt = ({ x, z }: Point): InteriorSite | null =>
  isInJail(x, z) ? jailSite : interiorSiteAt(x, z);

/**
 * Whoever is in a dungeon is at its door on the map of all lands, unless it has none there; of other places apart from
 * them it knows none.
 */
export function isOnContinent({ x, z }: Point): boolean {
  const space = spaceAt(x);
  if (space === 'dungeon') return !dungeonAtX(x)?.internalOnly;
  return space === 'overworld' && !isInJail(x, z);
}

/** Null for a place without a name of its own. Under the round map there is room for a short one only. */
export function interiorTitle(site: InteriorSite, riftRank?: RiftTier | null, isShort = false): string | null {
  const { key, kind } = site.interior;
  const riftFloor = riftFloorOf(site);
  if (riftFloor) {
    const marker = localizeContentName(riftFloor.name);
    return riftRank ? translate('hud.core.mapMarkerLabels.ranked', { marker, rank: riftRank }) : marker;
  }
  if (kind === 'battleground') return translate('hudChrome.bg.title');
  if (kind === 'devuMaze') return translate('devu.hud.title');
  if (kind === 'arena') return translateOptional(`hudChrome.contest.floor.${key}`);
  if (site === jailSite) return translate('hudChrome.jailMap.title');
  const delve = kind === 'delve' && delveDefAt(site.origin.x);
  if (delve) {
    const name = contentText({ kind: 'delve', id: delve.id, field: 'name' });
    const room = translateOptional(`delveUi.moduleName.${key}`);
    if (!room || isShort) return room ?? name;
    return translate('delveUi.mapTitle', { delve: name, room });
  }
  if (!Object.hasOwn(dungeonDefs, key)) return null;
  return contentText({ kind: 'dungeon', id: key, field: 'name' });
}

/** One keeps to a delve's room or a rift's floor for a while, so the round map shows all of it; zoomed in, it follows. */
export function framedView(site: InteriorSite, size: number, zoom: number, wanted: Point): MapView | null {
  const { origin, interior, extent } = site;
  if (interior.kind !== 'delve' && interior.kind !== 'rift') return null;
  const riftFloor = riftFloorOf(site);
  const { minX, maxX, minZ, maxZ } = riftFloor ? riftRoomBounds(riftFloor.layout) : extent;
  const half = Math.hypot(maxX - minX, maxZ - minZ) / 2 + RIM;
  const middle = { x: origin.x + (minX + maxX) / 2, z: origin.z + (minZ + maxZ) / 2 };
  const region = { minX: middle.x - half, maxX: middle.x + half, minZ: middle.z - half, maxZ: middle.z + half };
  return regionView(region, size, Math.max(1, zoom), wanted);
}
const RIM = 2; // yards

/** Yards. The far end is where one wants to go: the title must not cover it. */
const HEADROOM = 14;

/** All of it, with a margin; a long hall fills the height. */
export function interiorView(site: InteriorSite, size: number): MapView {
  const margin = 8;
  const { origin } = site;
  const riftFloor = riftFloorOf(site);
  const extent = riftFloor ? riftRoomBounds(riftFloor.layout) : site.extent;
  return regionView(
    {
      minX: origin.x + extent.minX - margin,
      maxX: origin.x + extent.maxX + margin,
      minZ: origin.z + extent.minZ - margin,
      maxZ: origin.z + extent.maxZ + margin + HEADROOM,
    },
    size,
  );
}

export function drawInteriorPlan(
  pen: Pen,
  view: MapView,
  site: InteriorSite,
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
  pen.fillStyle = palette.semanticDark;
  pen.fillRect(0, 0, view.size, view.size);
  if (kind !== 'wildheart' && kind !== 'devuMaze') {
    if (!layout.rooms) drawHallPlan(pen, view, site, layout);
    return;
  }
  const { mx, my } = toMap(view, site.origin);
  pen.save();
  pen.transform(-view.scale, 0, 0, -view.scale, mx, my);
  if (kind === 'wildheart') drawBasin(pen, palette);
  else drawMaze(pen, site, palette);
  pen.restore();
}

/** In yards, from the interior's origin: its rim, the stream down to the pool, and what stands out of the green. */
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
  for (let z = 38; z <= 176; z += 6) pen.lineTo(wildheartRiverX(z), z);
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
