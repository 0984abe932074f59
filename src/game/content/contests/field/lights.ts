// What burns on the field, and what has been spilt there.
import type { Point, Pos } from '../../shared/geometry';
import { FULL_TURN } from '../../shared/numbers';
import { bothSides } from './places';

export interface FieldLight extends Pos {
  color: number;
  intensity: number;
  range: number;
}

const LANTERN = 0xffc35a;
const TORCH = 0xffb04a;
const GHOST = 0x9fd8c8;

// biome-ignore format: a table
export const bgFieldLights: readonly FieldLight[] = [
  ...bothSides([
    { x: 13, y: 6.5, z: -56, color: LANTERN, intensity: 26, range: 26 },
    { x: -26, y: 4, z: -56, color: LANTERN, intensity: 24, range: 24 },
    { x: 11, y: 3, z: 11, color: TORCH, intensity: 30, range: 30 },
    { x: -11, y: 3, z: 11, color: TORCH, intensity: 30, range: 30 },
    { x: 33, y: 3, z: -130, color: GHOST, intensity: 20, range: 24 },
  ]),
  { x: 0, y: 4.5, z: -118, color: 0xff6a4a, intensity: 30, range: 32 },
  { x: 0, y: 4.5, z: 118, color: 0x5aa0ff, intensity: 30, range: 32 },
];

export interface FieldDecal extends Point {
  tex: 'blood_pool' | 'blood_splatter';
  /** Yards. */
  size: number;
  rot: number;
}

// biome-ignore format: a table
const halfDecals: FieldDecal[] = [
  { x: 6.4, z: -3.2, tex: 'blood_pool', size: 5.5, rot: 1.2 },
  { x: -4.1, z: -7.8, tex: 'blood_splatter', size: 7.5, rot: 4.1 },
  { x: 1.2, z: -13.5, tex: 'blood_pool', size: 4, rot: 2.6 },
  { x: 12.5, z: -18, tex: 'blood_splatter', size: 9, rot: 5.4 },
  { x: -13.5, z: -24, tex: 'blood_pool', size: 4.5, rot: 0.4 },
  { x: 13, z: -50, tex: 'blood_splatter', size: 8, rot: 3.3 },
  { x: -26, z: -56, tex: 'blood_pool', size: 5, rot: 2.1 },
];

export const bgFieldDecals: readonly FieldDecal[] = bothSides(halfDecals).map((decal) => ({
  ...decal,
  rot: decal.rot % FULL_TURN,
}));
