// What quarrymen leave in a hillside: a level ring round its top, and straight ways down.

import type { Point } from '../../shared/geometry';
import { lerp, smoothstep } from '../../shared/numbers';
import { length } from '../cellIndex';
import { boundsAround, type Shaper } from './shaper';

/** A way that leads from its point toward `angle` (from +x to +z), and falls by `slope` until it meets `floorH`. */
interface Descent extends Point {
  angle: number;
  endR: number;
  slope: number;
  floorH: number;
}

export interface Ramp extends Descent {
  startH: number;
}

/** Level at `benchH` from `benchFull` to `benchOut`; it fades toward `benchIn` and `benchFade`. */
export interface QuarryBench extends Descent {
  benchIn: number;
  benchFull: number;
  benchOut: number;
  benchFade: number;
  benchH: number;
}

/** No zone has either yet. */
export const quarryBenches: QuarryBench[] = [];
export const ramps: Ramp[] = [];

const WIDEST = 8; // yards to either side of a way

const alongOf = (way: Descent, x: number, z: number): number =>
  (x - way.x) * Math.cos(way.angle) + (z - way.z) * Math.sin(way.angle);
const acrossOf = (way: Descent, x: number, z: number): number =>
  Math.abs((x - way.x) * Math.sin(way.angle) - (z - way.z) * Math.cos(way.angle));
const fallen = ({ slope, floorH }: Descent, top: number, run: number): number =>
  Math.max(top - slope * Math.max(0, run), floorH);

export function benchShaper(bench: QuarryBench): Shaper {
  const { benchIn, benchFull, benchOut, benchFade, benchH, endR } = bench;
  return {
    bounds: boundsAround([{ ...bench, radius: Math.max(benchFade, endR + WIDEST) }]),
    shape(x, z, height) {
      const out = length(x - bench.x, z - bench.z);
      const onRing = smoothstep(benchIn, benchFull, out) * (1 - smoothstep(benchOut, benchFade, out));
      const along = alongOf(bench, x, z);
      const onWay =
        (1 - smoothstep(4, WIDEST, acrossOf(bench, x, z))) *
        smoothstep(benchFull, benchOut, along) *
        (1 - smoothstep(endR - 8, endR, along));
      return lerp(lerp(height, benchH, onRing), fallen(bench, benchH, along - benchOut), onWay);
    },
  };
}

export function rampShaper(ramp: Ramp): Shaper {
  const { endR, startH } = ramp;
  return {
    bounds: boundsAround([{ ...ramp, radius: endR + WIDEST }]),
    shape(x, z, height) {
      const along = alongOf(ramp, x, z);
      const share =
        (1 - smoothstep(2.5, 5.5, acrossOf(ramp, x, z))) *
        smoothstep(2, 6, along) *
        (1 - smoothstep(endR - 6, endR, along));
      return lerp(height, fallen(ramp, startH, along - 5), share);
    },
  };
}
