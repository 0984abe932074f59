// The shadow of shorn hair: round dots of many sizes, strewn in rings about the crown.
import { MathUtils } from 'three';
import type { ModularLook } from '../../../../game/content/models/appearance';
import { bodyKits } from '../../../../game/content/models/bodyParts';
import { smoothstep } from '../../../../game/content/shared/numbers';
import { own } from '../../../../game/content/shared/records';
import { eachHeadTexel, type Polar } from './headFrame';

export interface StubbleInput {
  scalp: string | null;
  beard: string | null;
}

interface Stubble {
  /** How strong it is, and the share of that which doesn't depend on the dots. */
  alpha: number;
  floor: number;
  covers(spot: Readonly<Polar>): number;
}

export const STUBBLE_SIZE = 512;
const LEAST = 0.002;

/** By azimuth, the polar angle down to which hair grows: the brow, the temple, before and behind the ear, the nape. */
const HAIRLINE: readonly (readonly [azimuth: number, polar: number])[] = [
  [0, 50],
  [35, 54],
  [58, 62],
  [80, 92],
  [100, 100],
  [130, 106],
  [180, 118],
];
/** The same for the upper edge of a beard: the lip, the cheek, the whiskers. */
const CHEEK_LINE: readonly (readonly [azimuth: number, polar: number])[] = [
  [0, 119],
  [22, 121],
  [45, 124],
  [70, 112],
  [88, 92],
  [100, 104],
];
const BEARD_ENDS = 104; // degrees of azimuth

function along(line: typeof HAIRLINE, azimuth: number): number {
  const turn = Math.abs(azimuth);
  const next = line.findIndex(([end]) => end >= turn);
  if (next <= 0) return line[next < 0 ? line.length - 1 : 0][1];
  const [[a, from], [b, to]] = [line[next - 1], line[next]];
  return from + ((to - from) * (turn - a)) / (b - a);
}

const onScalp = ({ polar, azimuth }: Readonly<Polar>) => {
  const edge = along(HAIRLINE, azimuth);
  return 1 - smoothstep(edge - 9, edge + 1, polar);
};
const onJaw = ({ polar, azimuth }: Readonly<Polar>) => {
  const edge = along(CHEEK_LINE, azimuth);
  const side = 1 - smoothstep(BEARD_ENDS - 14, BEARD_ENDS, Math.abs(azimuth));
  return smoothstep(edge - 4, edge + 6, polar) * (1 - smoothstep(148, 158, polar)) * side;
};

/** By the hair over it. A ring of hair leaves the crown nearly bare. */
const scalps: Readonly<Record<string, Stubble>> = {
  crop: { alpha: 0.62, floor: 0.55, covers: onScalp },
  mohawk: { alpha: 0.55, floor: 0.4, covers: onScalp },
  bald_top: { alpha: 0.4, floor: 0.3, covers: (spot) => onScalp(spot) * smoothstep(18, 52, spot.polar) },
};
const beards: Readonly<Record<string, Stubble>> = {
  short: { alpha: 0.55, floor: 0.35, covers: onJaw },
  moustache: { alpha: 0.38, floor: 0.2, covers: onJaw },
};

/** What a helmet covers needs none. */
export function stubbleOf({ app, worn }: ModularLook): StubbleInput {
  const helm = worn.head ? bodyKits[worn.head].helm : 'open';
  return {
    scalp: helm === 'open' && own(scalps, app.hair) ? app.hair : null,
    beard: helm !== 'full' && own(beards, app.beard) ? app.beard : null,
  };
}
export const hasStubble = ({ scalp, beard }: StubbleInput): boolean => scalp !== null || beard !== null;
export const stubbleKey = ({ scalp, beard }: StubbleInput): string => `${scalp}|${beard}`;

const scalpOf = ({ scalp }: StubbleInput) => own(scalps, scalp ?? '');
const beardOf = ({ beard }: StubbleInput) => own(beards, beard ?? '');

export function stubbleCoverage(input: StubbleInput, spot: Readonly<Polar>): number {
  return Math.max(scalpOf(input)?.covers(spot) ?? 0, beardOf(input)?.covers(spot) ?? 0);
}

/** Degrees: the distance of the rings, where they begin, a dot's least and further radius; and a seed. */
const LAYERS: readonly (readonly [spacing: number, phase: number, radius: number, spread: number, seed: number])[] = [
  [2.3, 0.3, 0.7, 0.5, 17],
  [3.1, 0.7, 0.8, 0.7, 71],
];
const POLAR_JITTER = 0.32;
const AZIMUTH_JITTER = 0.36;

function dotHash(ring: number, cell: number, seed: number): number {
  let hash =
    Math.imul(ring ^ 0x9e3779b9, 0x85ebca6b) ^ Math.imul(cell + 0x7f4a7c15, 0xc2b2ae35) ^ Math.imul(seed, 0x27d4eb2f);
  hash = Math.imul(hash ^ (hash >>> 15), 0x2c1b3c6d);
  hash = Math.imul(hash ^ (hash >>> 12), 0x297a2d39);
  return (hash ^ (hash >>> 15)) >>> 0;
}

/** How deep in a dot a point lies, 0 to 1. */
export function follicleDensity(polar: number, azimuth: number): number {
  const around = azimuth + 180;
  let most = 0;
  for (const [spacing, phase, radius, spread, seed] of LAYERS) {
    const nearest = Math.floor(polar / spacing + phase);
    for (let ring = nearest - 1; ring <= nearest + 1; ring++) {
      const ringPolar = (ring - phase + 0.5) * spacing;
      const width = Math.max(0.02, Math.sin(MathUtils.degToRad(ringPolar)));
      const cellWidth = 360 / Math.max(1, Math.round((360 * width) / spacing));
      const cell = Math.floor(around / cellWidth);
      const hash = dotHash(ring, cell, seed);
      const size = radius + (spread * ((hash >>> 20) & 1023)) / 1023;
      const down = polar - ringPolar - ((hash & 1023) / 1023 - 0.5) * 2 * POLAR_JITTER * spacing;
      if (Math.abs(down) > size) continue;
      const shift = (((hash >>> 10) & 1023) / 1023 - 0.5) * 2 * AZIMUTH_JITTER * spacing;
      const aside = (around / cellWidth - (cell + 0.5)) * cellWidth * width - shift;
      most = Math.max(most, 1 - smoothstep(0.3 * size, size, Math.sqrt(down * down + aside * aside)));
    }
  }
  return most;
}

/** Some rows of the picture. What isn't covered keeps its alpha. */
export function paintStubbleRows(
  input: StubbleInput,
  pixels: Uint8Array | Uint8ClampedArray,
  firstRow: number,
  endRow: number,
  size: number,
): void {
  for (let at = firstRow * size * 4; at < endRow * size * 4; at += 4)
    pixels[at] = pixels[at + 1] = pixels[at + 2] = 232;
  const scalp = scalpOf(input);
  const beard = beardOf(input);
  if (!scalp && !beard) return;
  eachHeadTexel(firstRow, endRow, size, (spot, at) => {
    const above = scalp?.covers(spot) ?? 0;
    const below = beard?.covers(spot) ?? 0;
    const kind = above >= below ? scalp : beard;
    const coverage = Math.max(above, below);
    if (!kind || coverage <= LEAST) return;
    const density = follicleDensity(spot.polar, spot.azimuth);
    const strength = coverage * kind.alpha * (kind.floor + (1 - kind.floor) * density);
    if (strength <= LEAST) return;
    pixels[at] = pixels[at + 1] = pixels[at + 2] = 208 + Math.round(47 * density);
    pixels[at + 3] = Math.min(255, Math.round(strength * 255));
  });
}
