// What the ground of the field is painted with, to a quarter of a yard.
import type { Point } from '../../shared/geometry';
import { fractalNoise } from '../../shared/noise';
import { clamp, clamp01, lerp, smoothstep } from '../../shared/numbers';
import type { Footing } from '../../terrain/footing';
import { bgFieldHeightLocal } from './ground';
import { BG_FIELD_HALF_X, BG_FIELD_HALF_Z, bgFieldKeeps, bgFieldTeams, bgFieldYards, type FieldYard } from './places';
import { fieldWalls } from './stones';
import { trackDistance } from './tracks';

export const BG_PAINT_CELL = 0.25; // yards
export const BG_PAINT_COLS = 401;
export const BG_PAINT_ROWS = 1121;
export const BG_PAINT_ORIGIN_X = -BG_FIELD_HALF_X;
export const BG_PAINT_ORIGIN_Z = -BG_FIELD_HALF_Z;
export const BG_PAINT_UNPAINTED = 255;

export interface PaintSwatch {
  id: number;
  /** A ground texture. */
  texture: string;
  /** Yards from one repeat to the next. */
  tileSize: number;
  /** How much lighter it is laid on. */
  light: number;
}

// biome-ignore format: a table
export const bgPaintSwatches: readonly PaintSwatch[] = [
  { id: 200, texture: 'Grass002', tileSize: 26, light: 0 },
  { id: 201, texture: 'Grass004', tileSize: 11, light: -0.08 },
  { id: 206, texture: 'Cobblestone002', tileSize: 14, light: 0 },
  { id: 211, texture: 'Ground116', tileSize: 14, light: 0 },
  { id: 212, texture: 'Ground107', tileSize: 14, light: 0 },
  { id: 216, texture: 'Grass003', tileSize: 14, light: 0 },
  { id: 217, texture: 'Cobblestone001', tileSize: 14, light: 0 },
];

const DRY = 200;
const MEADOW = 201;
const SETTS = 206;
const EARTH = 211;
const GRAVEL = 212;
const MOSS = 216;
const COBBLES = 217;

/** How far a rectangle is, in yards; less than 0 inside. */
function distanceTo({ x: cx, z: cz, hw, hd }: FieldYard, x: number, z: number): number {
  const [dx, dz] = [Math.abs(x - cx) - hw, Math.abs(z - cz) - hd];
  return dx > 0 && dz > 0 ? Math.sqrt(dx * dx + dz * dz) : Math.max(dx, dz);
}

function wallDistance({ x, z }: Point): number {
  let nearest = 9;
  for (const wall of fieldWalls) {
    const [cos, sin] = [Math.cos(wall.rot), Math.sin(wall.rot)];
    const [dx, dz] = [x - wall.x, z - wall.z];
    const from = { x: 0, z: 0, hw: wall.hw, hd: wall.hd };
    nearest = Math.min(nearest, distanceTo(from, dx * cos - dz * sin, dx * sin + dz * cos));
  }
  return nearest;
}

const ROWS = BG_FIELD_HALF_Z + 1;

/** A slow measure of the southern half, taken once a yard and read in between. */
function survey(measure: (at: Point) => number): (x: number, z: number) => number {
  const columns = 2 * BG_FIELD_HALF_X + 1;
  const values = new Float32Array(columns * (ROWS + 1));
  for (let n = 0; n < values.length; n++)
    values[n] = measure({ x: (n % columns) - BG_FIELD_HALF_X, z: Math.floor(n / columns) - BG_FIELD_HALF_Z });
  return (x, z) => {
    const [u, v] = [clamp(x + BG_FIELD_HALF_X, 0, columns - 1.001), clamp(z + BG_FIELD_HALF_Z, 0, ROWS - 0.001)];
    const [i, j] = [Math.floor(u), Math.floor(v)];
    const n = j * columns + i;
    const [s, t] = [u - i, v - j];
    return lerp(lerp(values[n], values[n + 1], s), lerp(values[n + columns], values[n + columns + 1], s), t);
  };
}

const hall: FieldYard = { x: 0, z: 0, hw: 15, hd: 15 };
const [keep] = bgFieldKeeps;
const [yard] = bgFieldYards;
const [{ flag }] = bgFieldTeams;
const SEED = 1121;

function painter(): (x: number, z: number) => number {
  const fromTrack = survey(trackDistance);
  const fromWall = survey(wallDistance);
  return (x, z) => {
    if (z < -BG_FIELD_HALF_Z + 0.4) return SETTS;
    const fine = fractalNoise(x * 0.45, z * 0.45, SEED + 9, 2);
    // Turned against the field and bent, or its patches would have corners.
    const broad = fractalNoise(0.06 * x + 0.035 * z + 0.9 * fine, 0.06 * z - 0.035 * x - 0.9 * fine, SEED, 2);
    const ragged = fine - 0.5;
    const wall = fromWall(x, z) + 2.4 * ragged;
    const track = fromTrack(x, z) + 2.2 * ragged;

    const intoKeep = -distanceTo(keep, x, z) + 5 * ragged;
    if (intoKeep > -2) {
      const toFlag = Math.hypot(x - flag.x, z - flag.z);
      if (toFlag < 5.4 && toFlag > 4.4) return COBBLES;
      if (wall < 0.7 && fine > 0.47) return MOSS;
      if (toFlag > 6 && broad > 0.55 && fine > 0.52) return broad > 0.6 ? EARTH : GRAVEL;
      return intoKeep < 0.5 ? GRAVEL : SETTS;
    }
    const fromHall = distanceTo(hall, x, z) + 3 * ragged;
    if (fromHall < 1) {
      if (fine > 0.6) return MOSS;
      return broad > 0.52 ? EARTH : broad < 0.4 ? GRAVEL : COBBLES;
    }
    const intoYard = -distanceTo(yard, x, z) + 2 * ragged;
    if (intoYard > 0) return Math.abs(z - yard.z) + 2 * ragged < 1.6 ? GRAVEL : MOSS;

    if (track < 0.95) return EARTH;
    if (track < 1.5) return fine > 0.5 ? GRAVEL : EARTH;
    if (track < 2.3) return DRY;
    if (wall < 1.1) return fine > 0.5 ? GRAVEL : MOSS;
    // The court has been fought over so often that little grows there.
    const trampled = smoothstep(-52, -30, z) * (1 - smoothstep(34, 46, Math.abs(x)));
    if (broad + 0.14 * trampled > 0.68 + 0.2 * ragged) return trampled > 0.3 ? EARTH : DRY;
    const height = bgFieldHeightLocal(x, z) + 2 * ragged;
    if (height > 2.2 || broad < 0.36) return DRY;
    return height < -0.55 ? MOSS : MEADOW;
  };
}

let paintAt: ReturnType<typeof painter> | undefined;
const ids = new Uint8Array(BG_PAINT_COLS * BG_PAINT_ROWS);
let paintedRows = 0;
const HALF_ROWS = (BG_PAINT_ROWS + 1) / 2;

/** For who has time to spare: paints so many rows on, and says whether that was all. */
export function paintField(rows: number): boolean {
  paintAt ??= painter();
  for (const end = Math.min(HALF_ROWS, paintedRows + rows); paintedRows < end; paintedRows++) {
    for (let column = 0; column < BG_PAINT_COLS; column++) {
      const id = paintAt(BG_PAINT_ORIGIN_X + column * BG_PAINT_CELL, BG_PAINT_ORIGIN_Z + paintedRows * BG_PAINT_CELL);
      const n = paintedRows * BG_PAINT_COLS + column;
      ids[n] = id;
      ids[ids.length - 1 - n] = id;
    }
  }
  return paintedRows === HALF_ROWS;
}

/** The swatch of every cell, row by row. */
export function fieldPaint(): Uint8Array {
  if (paintedRows < HALF_ROWS) paintField(HALF_ROWS);
  return ids;
}

export function paintIdAt(x: number, z: number): number {
  const column = Math.round(clamp01((x - BG_PAINT_ORIGIN_X) / (2 * BG_FIELD_HALF_X)) * (BG_PAINT_COLS - 1));
  const row = Math.round(clamp01((z - BG_PAINT_ORIGIN_Z) / (2 * BG_FIELD_HALF_Z)) * (BG_PAINT_ROWS - 1));
  return fieldPaint()[row * BG_PAINT_COLS + column];
}

const FOOTINGS: Record<number, Footing> = { 206: 'stone', 217: 'stone', 211: 'dirt', 212: 'dirt' };

export const fieldFootingAt = (x: number, z: number): Footing => FOOTINGS[paintIdAt(x, z)] ?? 'grass';

/** The cells in another palette; what it doesn't know stays unpainted. */
export function bgFieldPaintCells(mapId: (id: number) => number | undefined): Uint8Array {
  const cells = new Uint8Array(BG_PAINT_COLS * BG_PAINT_ROWS).fill(BG_PAINT_UNPAINTED);
  const mapped = new Map(bgPaintSwatches.map(({ id }) => [id, mapId(id) ?? BG_PAINT_UNPAINTED]));
  const source = fieldPaint();
  for (let n = 0; n < cells.length; n++) cells[n] = mapped.get(source[n]) ?? BG_PAINT_UNPAINTED;
  return cells;
}
