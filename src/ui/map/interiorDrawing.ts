// The plan of the hall that the player is in, drawn from the record that stops him.

import type { InteriorSite } from '../../game/content/instances/interiors';
import {
  type WildheartPropKind,
  wildheartBounds,
  wildheartProps,
  wildheartRiverX,
} from '../../game/content/instances/wildheartField';
import { FULL_TURN } from '../../game/content/shared/numbers';
import type { DeathZone } from '../../game/sim/world/views';
import { fieldChart } from './battleground/loadFieldChart';
import { drawHallPlan } from './hallPlan';
import { type MapPalette, mapPalette } from './palette';
import type { Pen } from './pen';
import { fillBox } from './planSheet';
import { type MapView, toMap } from './projection';
import { drawRiftPlan } from './riftMap';
import { riftFloorOf } from './riftRooms';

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
