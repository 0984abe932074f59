// Content brings its own land, and so keeps the sea far from the very things that belong on a shore. Here it is let
// back in.

import { distanceToSegment, type Point } from '../../shared/geometry';
import { fractalNoise } from '../../shared/noise';
import { lerp, smoothstep } from '../../shared/numbers';
import type { Circle } from '../../zones/zoneDef';
import { boundsAround, lowerTo, type Shaper, WATER_LEVEL as W } from './shaper';

/** A circle of water, or with `to` a band. */
type Reach = Circle & { to?: Point };

interface Cove {
  water: Reach[];
  /** Yards from the water up to the land as it was. */
  bank: number;
  /** Yards by which its edge strays. */
  ragged?: number;
  /** Before the bank lies a strand so many yards wide. */
  beach?: number;
}

const BED = W - 2;
/** Yards above the water at which a strand ends. */
const STRAND_TOP = 1.3;

const at = (x: number, z: number, radius: number, toX = x, toZ = z): Reach => ({
  x,
  z,
  radius,
  to: { x: toX, z: toZ },
});

// biome-ignore format: a table
export const coves: Record<string, Cove> = {
  wickharbor: {
    bank: 7,
    water: [
      at(494, 360, 11), at(481, 375, 11), at(462, 392, 10), at(476, 392, 12), at(500, 385, 24), at(522, 338, 13),
      at(520, 362, 20), at(540, 380, 26), at(478, 356, 5),
    ],
  },
  // Who falls into the harbour can climb out here.
  slipway: { bank: 18, beach: 4, water: [at(477, 357, 2)] },
  landing: { bank: 26, beach: 7, ragged: 1, water: [at(245.5, 2, 1.5, 244.5, -2), at(244, -2, 2.5, 236, -13), at(231, -17, 7, 229, -40), at(228, -52, 16)] },
  drifthaven: {
    bank: 26, beach: 7, ragged: 1.5,
    water: [at(-274, 836, 5, -273, 846), at(-272, 836, 2.5, -255, 819), at(-255, 819, 3, -244, 808), at(-238, 800, 13, -232, 765)],
  },
  palmstrand: { bank: 34, beach: 16, ragged: 3, water: [at(-490, 850, 12, -490, 920)] },
  wreckfields: { bank: 26, beach: 14, ragged: 3, water: [at(321, 663, 8, 304, 696), at(298, 684, 18)] },
  // No sea, but shores that one can get down to, and up from.
  galecrestMere: { bank: 30, beach: 9, water: [at(338, 440, 3)] },
  fenPass: { bank: 12, beach: 7, water: [at(-228, 410, 1)] },
  shiverfen: { bank: 46, beach: 14, ragged: 2, water: [at(-90, 1760, 5)] },
  shear: { bank: 4, ragged: 3, water: [at(484, 520, 13, 485, 548)] },
  oldBeacon: { bank: 4, ragged: 2, water: [at(497, 271, 21), at(522, 270, 17)] },
  sunderedCliffs: {
    bank: 4, ragged: 1.5,
    water: [at(402, -113, 20), at(385, -102, 2, 380, -74), at(416, -104, 1.5, 416, -80), at(362, -106, 2, 357, -84)],
  },
};

function coveShaper({ water, bank, ragged = 0, beach = 0 }: Cove): Shaper {
  const reach = beach + bank + ragged;
  const bounds = boundsAround([...water, ...water.map((part) => ({ ...part, ...part.to }))], reach);
  return {
    bounds,
    shape(x, z, height) {
      if (x < bounds.minX || x > bounds.maxX || z < bounds.minZ || z > bounds.maxZ) return height;
      let out = Infinity;
      for (const part of water) out = Math.min(out, distanceToSegment(part, part.to ?? part, x, z) - part.radius);
      if (out >= reach) return height;
      if (ragged > 0) out += 2 * ragged * (fractalNoise(0.07 * x, 0.07 * z, 9371, 3) - 0.5);
      const shore = beach > 0 ? lerp(BED, W + STRAND_TOP, Math.sqrt(Math.max(0, out) / beach)) : BED;
      return lowerTo(shore, height, 1 - smoothstep(beach, beach + bank, out));
    },
  };
}

export const coveShapers: readonly Shaper[] = Object.values(coves).map(coveShaper);
