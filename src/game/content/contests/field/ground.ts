// The ground of the field: worked out once from its forms, and kept as a grid of heights that feet, picture and map share.
import { fractalNoise } from '../../shared/noise';
import { clamp, smoothstep } from '../../shared/numbers';
import {
  BG_FIELD_HALF_X,
  BG_FIELD_HALF_Z,
  bgFieldKeeps,
  bgFieldPoints,
  bgFieldYards,
  type FieldYard as Rect,
} from './places';
import { distanceToLine, sunkenLane } from './tracks';

export const BG_HEIGHT_COLS = 101;
export const BG_HEIGHT_ROWS = 281;
export const BG_HEIGHT_STEP = 1; // yards
export const BG_HEIGHT_BASE = -2.3838;
const SEED = 7132;

/** 0 on the rectangle, 1 from `reach` beyond it. */
function beyond({ x: cx, z: cz, hw, hd }: Rect, x: number, z: number, reach: number): number {
  const [dx, dz] = [Math.max(0, Math.abs(x - cx) - hw), Math.max(0, Math.abs(z - cz) - hd)];
  return smoothstep(0, reach, Math.sqrt(dx * dx + dz * dz));
}

const hall: Rect = { x: 0, z: 0, hw: 18, hd: 18 };
const gaps = [
  { x: 13, z: -56 },
  { x: -26, z: -56 },
  { x: 40, z: -56 },
];

/** Where people built or pass, the ground was levelled. */
function wildness(x: number, z: number): number {
  let wild = beyond(hall, x, z, 9);
  for (const keep of bgFieldKeeps) wild *= beyond(keep, x, z, 9);
  for (const yard of bgFieldYards) wild *= beyond(yard, x, z, 6);
  for (const gap of gaps) {
    const near = Math.min(Math.hypot(x - gap.x, z - gap.z), Math.hypot(x + gap.x, z + gap.z));
    wild *= 0.15 + 0.85 * smoothstep(3, 12, near);
  }
  for (const point of bgFieldPoints) wild *= 0.4 + 0.6 * smoothstep(2, 8, Math.hypot(x - point.x, z - point.z));
  return wild;
}

/** What only one half has; its twin adds itself. */
function forms(x: number, z: number): number {
  const along = smoothstep(-106, -90, z) * (1 - smoothstep(-72, -59, z));
  const fromCrest = Math.abs(x - 26 - 2.5 * Math.sin(z * 0.13)) / 8.5;
  const ridge = 4.3 * along * (1 - smoothstep(0, 1, fromCrest));
  const fromLane = distanceToLine(sunkenLane, x, z);
  const deep = smoothstep(-99, -88, z) * (1 - smoothstep(-68, -57, z));
  const lane = deep * (1.1 * smoothstep(1.8, 5.2, fromLane) * (1 - smoothstep(5.2, 10.5, fromLane)));
  const bed = -2.1 * deep * (1 - smoothstep(1.6, 5, fromLane));
  const knoll = 2.2 * (1 - smoothstep(0, 13, Math.hypot(x + 38, z + 98)));
  const courtMound = 1.5 * (1 - smoothstep(0, 12, Math.hypot(x - 27, z + 27)));
  return ridge + lane + bed + knoll + courtMound;
}

const roll = (x: number, z: number) => fractalNoise(x * 0.042 + 9, z * 0.042 + 9, SEED, 2) - 0.5;

function composedHeight(x: number, z: number): number {
  const rolling = 2.6 * (roll(x, z) + roll(-x, -z));
  const bank = Math.max(
    smoothstep(45, 50, Math.abs(x)),
    smoothstep(136.5, 140, Math.abs(z)) * smoothstep(19, 24, Math.abs(x)),
  );
  return wildness(x, z) * (rolling + forms(x, z) + forms(-x, -z)) + 1.7 * bank;
}

let samples: Float32Array | undefined;

/** Column by column. */
export function bgFieldHeightSamples(): Float32Array {
  if (samples) return samples;
  const made = new Float32Array(BG_HEIGHT_COLS * BG_HEIGHT_ROWS);
  for (let column = 0; column < BG_HEIGHT_COLS; column++) {
    for (let row = 0; row * 2 < BG_HEIGHT_ROWS; row++) {
      const steps = Math.round(
        (composedHeight(column - BG_FIELD_HALF_X, row - BG_FIELD_HALF_Z) - BG_HEIGHT_BASE) * 100,
      );
      const height = BG_HEIGHT_BASE + Math.max(0, steps) / 100;
      const n = column * BG_HEIGHT_ROWS + row;
      made[n] = height;
      made[made.length - 1 - n] = height;
    }
  }
  samples = made;
  return made;
}

/** Beyond its edge the ground is as high as there. */
export function bgFieldHeightLocal(x: number, z: number): number {
  const heights = samples ?? bgFieldHeightSamples();
  const u = clamp((x + BG_FIELD_HALF_X) / BG_HEIGHT_STEP, 0, BG_HEIGHT_COLS - 1.001);
  const v = clamp((z + BG_FIELD_HALF_Z) / BG_HEIGHT_STEP, 0, BG_HEIGHT_ROWS - 1.001);
  const [column, row] = [Math.floor(u), Math.floor(v)];
  const [s, t] = [u - column, v - row];
  const n = column * BG_HEIGHT_ROWS + row;
  const a = heights[n];
  const b = heights[n + BG_HEIGHT_ROWS];
  const c = heights[n + 1];
  const d = heights[n + BG_HEIGHT_ROWS + 1];
  return a + (b - a) * s + (c - a) * t + (a - b - c + d) * s * t;
}
