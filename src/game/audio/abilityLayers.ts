// What the moments of an ability sound like where no recording covers them. An effect's palette is also its sound.

import { own } from '../content/shared/records';
import { type Layer, noise, partials, sub, ticks, tone } from './synthesis';

/** `force` is about 1; `weight` scales the sub drops; a heavy blow lands after a `delay`. */
type Impact = (force: number, weight: number, delay: number) => Layer[][];

// biome-ignore format: a table
const IMPACTS: Record<string, Impact> = {
  storm: (force, weight, delay) => [
    noise(7500, 0.1, 0.5 * force, { type: 'highpass', delay }),
    noise(420, 0.9, 0.42 * force, { delay }),
    sub(130, force >= 1.2 ? 26 : 32, 0.55 * (0.7 + 0.3 * force), 0.55 * weight, delay),
    ticks(Math.round(6 * (0.6 + 0.5 * force)), 0.4, 0.07 * force),
  ],
  fire: (force, weight, delay) => [
    noise(520, 0.5, 0.55 * force, { sweep: 90, delay }),
    sub(100, force >= 1.2 ? 32 : 40, 0.45 * (0.7 + 0.3 * force), 0.5 * weight, delay),
    ticks(Math.round(9 * (0.6 + 0.5 * force)), 0.55, 0.09 * force, 2800, 6000),
  ],
  blood: (force, weight, delay) => [
    noise(1200, 0.28, 0.32 * force, { sweep: 300, type: 'bandpass', q: 3, delay }),
    noise(180, 0.22, 0.45 * force, { sweep: 90, delay }),
    sub(85, 45, 0.3, 0.5 * weight, delay),
    sub(70, 40, 0.26, 0.4 * weight, delay + 0.26),
  ],
  frost: (force, _, delay) => [
    ticks(11, 0.28, 0.1 * force, 1900, 5400, true),
    partials([1780, 2350, 3160], 0.85, 0.16 * force, 0.015),
    noise(7000, 0.3, 0.28 * force, { type: 'highpass', delay }),
  ],
  moon: (force, _, delay) => [
    tone(1320, 0.6, 0.2 * force, { delay }),
    noise(4200, 0.7, 0.1 * force, { type: 'highpass', attack: 0.15, delay }),
    partials([1174, 880, 587], 1.3, 0.12 * force, 0.06),
  ],
  arcane: (force, _, delay) => [
    tone(700, 0.28, 0.28 * force, { slide: 1500, fmRatio: 1.6, fmDepth: 380, delay }),
    partials([1320, 1980], 0.6, 0.13 * force, 0.03),
  ],
  shadow: (force, weight, delay) => [
    sub(160, 26, 0.7, 0.55 * weight, delay),
    noise(380, 0.7, 0.35 * force, { attack: 0.1, delay }),
    noise(5200, 0.5, 0.1 * force, { type: 'highpass', delay: delay + 0.08 }),
  ],
  venom: (force, _, delay) => [
    ...[0, 1, 2, 3].map((i) => tone(300 - 40 * i, 0.12, 0.16 * force, { slide: 140, delay: delay + 0.06 * i })),
    noise(5200, 0.6, 0.14 * force, { type: 'highpass', delay }),
  ],
  holy: (force, _, delay) => [
    partials([523, 785, 1046, 1568], 1.2, 0.26 * force, 0.025),
    noise(3000, 0.25, 0.12 * force, { type: 'highpass', delay }),
  ],
  gold: (force, weight, delay) => [
    partials([2140, 3420, 5580], 0.42, 0.2 * force, 0.02),
    partials([523, 784], 0.9, 0.16 * force, 0.04),
    sub(110, 60, 0.35, 0.3 * weight, delay),
  ],
  nature: (force, _, delay) => [
    tone(175, 0.12, 0.35 * force, { type: 'triangle', delay }),
    noise(1150, 0.45, 0.24 * force, { type: 'bandpass', q: 2, delay }),
  ],
  physical: (force, weight, delay) => [
    tone(420, 0.14, 0.3 * force, { slide: 300, type: 'triangle', delay }),
    noise(260, 0.16, 0.5 * force, { delay }),
    sub(82, 50, 0.24, 0.42 * weight, delay),
    partials([2870, 3350], 0.15, 0.13 * force),
  ],
};
const HAS_OWN_WEIGHT = new Set(['storm', 'fire', 'blood', 'shadow', 'physical', 'gold']);

// biome-ignore format: a table
const WINDUPS: Record<string, (force: number) => Layer[][]> = {
  nature: (force) => [
    noise(900, 1.1, 0.14 * force, { sweep: 700, type: 'bandpass', q: 0.9, attack: 0.55 }),
    partials([392, 588, 784], 1.2, 0.07 * force, 0.14),
  ],
  moon: (force) => [
    noise(5200, 1.2, 0.07 * force, { type: 'highpass', attack: 0.7 }),
    tone(660, 1.1, 0.08 * force, { slide: 990, attack: 0.5 }),
  ],
};

const MOST_POWER = 1.5;

export function abilityImpact(palette: string, power: number, lite: boolean, heavy: boolean): Layer[] {
  const force = Math.min(MOST_POWER, power) * (lite ? 0.6 : 1);
  const delay = heavy ? 0.035 : 0;
  const weight = force * (lite ? 0 : heavy ? 0.45 : 1);
  const layers = (own(IMPACTS, palette) ?? IMPACTS.physical)(force, weight, delay).flat();
  if (force >= 1.15 && !HAS_OWN_WEIGHT.has(palette))
    layers.push(...sub(92, 44, 0.28 + 0.1 * force, 0.22 * force, delay));
  if (heavy) layers.push(...partials([65, 98], 1.2, 0.3, 0, 'triangle'));
  return layers;
}

export function windupMoment(palette: string, power: number): Layer[] {
  return own(WINDUPS, palette)?.(0.6 + 0.4 * Math.min(MOST_POWER, power)).flat() ?? [];
}

/** Air parting. */
export function releaseMoment(power: number): Layer[] {
  return noise(600, 0.24, 0.4 * Math.min(MOST_POWER, power), { sweep: 1900, type: 'bandpass', q: 1.6, attack: 0.07 });
}

/** A light echo of the impact, for ground that keeps burning. */
export const abilityPulse = (palette: string, power: number): Layer[] =>
  abilityImpact(palette, 0.7 * power, true, false);

/** A figure appears: a breath and an open fifth. */
export function spiritMoment(): Layer[] {
  return [
    ...noise(500, 0.9, 0.2, { sweep: 1600, type: 'bandpass', q: 3, attack: 0.3 }),
    ...partials([294, 440], 1.1, 0.1, 0.12, 'triangle'),
  ];
}
