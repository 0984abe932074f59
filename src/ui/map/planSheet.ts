// What the plans of halls and of rift floors share: the sheet that each is drawn on once, and its strokes. These are in
// yards from the interior's origin.

import type { Box, HallLayout } from '../../game/content/instances/rooms';
import { cssColor } from '../../game/content/shared/colors';
import type { Point } from '../../game/content/shared/geometry';
import { hash01 } from '../../game/content/shared/noise';
import { FULL_TURN } from '../../game/content/shared/numbers';
import type { Bounds } from '../../game/content/zones/zoneDef';
import { newPen, type Pen, whenEmptied } from './pen';
import { type MapView, toMap } from './projection';

/** Of the sheet. The largest map on a dense screen shows about as many. */
const PIXELS_PER_YARD = 6;
const MARGIN = 7; // yards
const TILE = 4;

/** Of the place that was shown last: one is in one place at a time. */
let sheet: { of: object; picture: HTMLCanvasElement } | null = null;
whenEmptied(() => {
  sheet = null;
});

/** Lays the plan `of` a place, whose rooms have these bounds, under a map; `paint` draws it when one comes there. */
export function layPlan(
  pen: Pen,
  view: MapView,
  origin: Point,
  of: object,
  rooms: Bounds,
  paint: (pen: Pen) => void,
): void {
  const width = rooms.maxX - rooms.minX + 2 * MARGIN;
  const height = rooms.maxZ - rooms.minZ + 2 * MARGIN;
  const corner = { x: rooms.maxX + MARGIN, z: rooms.maxZ + MARGIN };
  if (sheet?.of !== of) {
    const side = PIXELS_PER_YARD;
    const plan = newPen(Math.round(width * side), Math.round(height * side));
    // As on every map: +z is up, and +x lies to the left.
    plan.transform(-side, 0, 0, -side, corner.x * side, corner.z * side);
    plan.lineJoin = plan.lineCap = 'round';
    paint(plan);
    sheet = { of, picture: plan.canvas };
  }
  const { mx, my } = toMap(view, { x: origin.x + corner.x, z: origin.z + corner.z });
  pen.drawImage(sheet.picture, mx, my, width * view.scale, height * view.scale);
}

/** 24-bit colours, mixed. */
function blend(a: number, b: number, share: number): string {
  const part = (shift: number) =>
    Math.round(((a >> shift) & 255) * (1 - share) + ((b >> shift) & 255) * share) << shift;
  return cssColor(part(16) | part(8) | part(0));
}

const STONE = 0x8d8878;
const DARK = 0x191621;

export interface Inks {
  stone: string;
  raised: string;
  shade: string;
  wall: string;
  wallEdge: string;
  light: string;
  glow: string;
}

/** Of a place that is lit by such torches, whose stone has taken on so much of their colour. */
export function inksOf(torch: { emissive: number; light: number }, tint = 0.3): Inks {
  return {
    stone: blend(STONE, torch.emissive, tint),
    raised: blend(0xc0b8a2, torch.light, tint),
    shade: blend(DARK, torch.emissive, 0.16),
    wall: blend(0x3c3844, torch.emissive, 0.2),
    wallEdge: blend(0xb0aaa0, torch.light, 0.4),
    light: cssColor(torch.light),
    glow: cssColor(torch.emissive),
  };
}

export const fillBox = (pen: Pen, { x, z, hw, hd }: Box) => pen.fillRect(x - hw, z - hd, 2 * hw, 2 * hd);

/** A piece of wall that stands free, or what bars the way like one. */
export function paintBlock(pen: Pen, block: Box, fill: string, edge: string): void {
  pen.fillStyle = fill;
  fillBox(pen, block);
  pen.strokeStyle = edge;
  pen.lineWidth = 0.35;
  pen.strokeRect(block.x - block.hw, block.z - block.hd, 2 * block.hw, 2 * block.hd);
}

export function disc(pen: Pen, x: number, z: number, rx: number, rz = rx): void {
  pen.beginPath();
  pen.ellipse(x, z, rx, rz, 0, 0, FULL_TURN);
  pen.fill();
}

export function ring(pen: Pen, x: number, z: number, radius: number): void {
  pen.beginPath();
  pen.arc(x, z, radius, 0, FULL_TURN);
  pen.stroke();
}

export function shellOf({ shellPolygon, wallX, zMin, zMax }: HallLayout): Path2D {
  const shell = new Path2D();
  if (shellPolygon) for (const { x, z } of shellPolygon) shell.lineTo(x, z);
  else shell.rect(-wallX, zMin, 2 * wallX, zMax - zMin);
  shell.closePath();
  return shell;
}

/** Light falls out of the floor into the dark about it. */
export function paintGround(pen: Pen, shell: Path2D, inks: Inks): void {
  pen.save();
  pen.shadowColor = inks.glow;
  pen.shadowBlur = 5 * PIXELS_PER_YARD;
  pen.fillStyle = inks.stone;
  pen.fill(shell);
  pen.restore();
}

/** Flags: every tile a little lighter or darker than the next. */
export function paintFlags(pen: Pen, { minX, maxX, minZ, maxZ }: Bounds): void {
  for (let z = minZ; z < maxZ; z += TILE)
    for (let x = minX; x < maxX; x += TILE) {
      const tone = hash01(x, z, 71) - 0.5;
      pen.fillStyle = tone > 0 ? `rgb(255 255 255 / ${0.16 * tone})` : `rgb(0 0 0 / ${-0.3 * tone})`;
      pen.fillRect(x, z, TILE - 0.12, TILE - 0.12);
    }
}

/** A broad dark line and a thin bright one on it. */
export function strokeWalls(pen: Pen, inks: Inks, stroke: () => void): void {
  pen.strokeStyle = inks.wall;
  pen.lineWidth = 2.4;
  stroke();
  pen.strokeStyle = inks.wallEdge;
  pen.lineWidth = 0.5;
  stroke();
}

export function paintDais(pen: Pen, { x, z, r }: Point & { r: number }, inks: Inks): void {
  pen.fillStyle = inks.raised;
  disc(pen, x, z, r);
  pen.strokeStyle = inks.shade;
  pen.lineWidth = 0.4;
  for (const share of [1, 0.72, 0.3]) ring(pen, x, z, r * share);
}
