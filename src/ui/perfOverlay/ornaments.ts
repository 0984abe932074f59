// The overlay's gilt frame, drawn by code from fixed seeds and handed to the style sheet as images.
import { lerp } from '../../game/content/shared/numbers';
import { SeededRandom } from '../../game/content/shared/random';

export const perfOrnamentGoldPalette = [
  'var(--color-gold-600)',
  'var(--color-gold-500)',
  'var(--color-gold-400)',
  'var(--color-gold-500)',
  'var(--color-gold-600)',
  'var(--color-gold-400)',
  'var(--color-gold-700)',
  'color-mix(in srgb, var(--color-gold-500) 60%, var(--color-gold-300) 40%)',
  'color-mix(in srgb, var(--color-gold-600) 65%, var(--color-gold-800) 35%)',
  'var(--color-gold-300)',
] as const;

type Format = (value: number) => string;
interface Spot {
  x: number;
  y: number;
}
type Wobble = (t: number) => number;

const oneDecimal: Format = (value) => String(Math.round(value * 10) / 10);
const turn = (degrees: number): number => (degrees * Math.PI) / 180;

/** A gentle wave of so many bumps, the same for the same seed. */
function seededWobble(seed: number, bumps: number, amount: number): Wobble {
  const random = new SeededRandom(seed);
  const waves = [1, 0.55].map((strength, i) => ({
    strength,
    frequency: bumps * (1 + i * 0.7) * random.range(0.85, 1.15),
    phase: random.next(),
  }));
  return (t) =>
    (amount * waves.reduce((sum, w) => sum + w.strength * Math.sin(2 * Math.PI * (w.frequency * t + w.phase)), 0)) /
    1.55;
}

/** It winds round its start, at a distance that grows or shrinks. */
interface Vine {
  start: Spot;
  /** In which direction it begins; degrees, clockwise from the right. */
  angle: number;
  /** Turns on its way: a whole one makes a curl, hardly any a straight twig. */
  bend: number;
  /** How far off it begins and ends. */
  sizes: readonly [number, number];
  wobble: Wobble;
}

const VINE_STEPS = 36;

function pointOnVine(fraction: number, { start, angle, bend, sizes, wobble }: Vine): Spot {
  const direction = turn(angle + 360 * bend * fraction);
  const distance = lerp(sizes[0], sizes[1], fraction) + wobble(fraction);
  return { x: start.x + Math.cos(direction) * distance, y: start.y + Math.sin(direction) * distance };
}

/** A stroke that grows thinner towards its end. */
function vineStroke(vine: Vine, thickness: number, opacity: number, colour: string, format: Format): string {
  const course = Array.from({ length: VINE_STEPS + 1 }, (_, step) => pointOnVine(step / VINE_STEPS, vine));
  const sides: [string[], string[]] = [[], []];
  for (const [i, spot] of course.entries()) {
    const next = course[Math.min(i + 1, course.length - 1)];
    const before = course[Math.max(i - 1, 0)];
    const along = Math.atan2(next.y - before.y, next.x - before.x) + Math.PI / 2;
    const half = (thickness / 2) * (1 - 0.82 * (i / (course.length - 1)));
    const offset = { x: Math.cos(along) * half, y: Math.sin(along) * half };
    sides[0].push(`${format(spot.x + offset.x)} ${format(spot.y + offset.y)}`);
    sides[1].unshift(`${format(spot.x - offset.x)} ${format(spot.y - offset.y)}`);
  }
  return `<path d="M${[...sides[0], ...sides[1]].join('L')}Z" fill="${colour}" opacity="${opacity}"/>`;
}

export function ornamentLeafPair(
  x: number,
  y: number,
  length: number,
  width: number,
  angle: number,
  format: Format = oneDecimal,
): string {
  const place = (from: Spot, degrees: number, along: number, across: number): Spot => {
    const [cos, sin] = [Math.cos(turn(degrees)), Math.sin(turn(degrees))];
    return { x: from.x + along * cos - across * sin, y: from.y + along * sin + across * cos };
  };
  const leaf = (base: Spot, degrees: number, long: number, wide: number, belly: readonly [number, number]): string => {
    const at = (along: number, across: number) => {
      const spot = place(base, degrees, along, across);
      return `${format(spot.x)} ${format(spot.y)}`;
    };
    const tip = at(long, 0);
    return `M${at(0, 0)}Q${at(0.4 * long, -wide)} ${tip}Q${at(belly[0] * long, belly[1] * wide)} ${at(0, 0)}Z`;
  };
  const origin = { x, y };
  const side = place(origin, angle, 0.42 * length, -0.55 * width);
  const main = leaf(origin, angle, length, width, [0.55, 0.7]);
  return `${main} ${leaf(side, angle - 32, 0.42 * length, 0.55 * width, [0.5, 0.6])}`;
}

/** The gold that the images are painted with: an image can't see the page's own colours. */
let gold: readonly string[] = perfOrnamentGoldPalette;

function resolveGold(element: HTMLElement): string[] {
  const probe = document.createElement('i');
  element.append(probe);
  const resolved = perfOrnamentGoldPalette.map((colour) => {
    probe.style.color = colour;
    return getComputedStyle(probe).color;
  });
  probe.remove();
  return resolved;
}

const CORNER: Spot = { x: 20, y: 20 };
const CORNER_SIZE = 68;

export function perfCornerOrnament(format: Format = oneDecimal): string {
  const wobble = (seed: number) => seededWobble(seed, 3, 0.3);
  const fork: Vine = { start: CORNER, angle: 100, bend: -0.05, sizes: [12, 24], wobble: wobble(404) };
  const F = pointOnVine(0.62, fork);
  const curl: Vine = { start: CORNER, angle: -20, bend: 1.3, sizes: [12.5, 2], wobble: wobble(401) };
  const hanging: Vine = { start: F, angle: 150, bend: -0.06, sizes: [6, 30], wobble: wobble(406) };
  const vines: [vine: Vine, thickness: number, opacity: number, colour: number][] = [
    [curl, 2.6, 1, 1],
    [{ ...curl, sizes: [9, 4.5], wobble: wobble(402) }, 1.2, 0.55, 2],
    [{ start: CORNER, angle: -20, bend: -0.02, sizes: [12.5, 24], wobble: wobble(403) }, 2.2, 1, 3],
    [fork, 2.3, 0.62, 4],
    [{ start: F, angle: 60, bend: 0.85, sizes: [6, 1.5], wobble: wobble(405) }, 1.5, 1, 5],
    [hanging, 1.6, 1, 0],
  ];
  const leaf = (spot: Spot, length: number, width: number, angle: number, dx = 0, dy = 0) =>
    ornamentLeafPair(spot.x + dx, spot.y + dy, length, width, angle, format);
  const leaves = [
    leaf(pointOnVine(0.12, curl), 9, 3.4, 36.16),
    leaf(pointOnVine(0.3, curl), 7.5, 3, 120.4),
    leaf({ x: 35, y: CORNER.y - 4 }, 11, 3.6, -16),
    leaf({ x: 42, y: CORNER.y - 6 }, 8, 2.7, -8),
    leaf({ x: 23, y: 34 }, 8, 3.2, 82),
    leaf(pointOnVine(0.32, fork), 7, 2.8, 88, -1, 1),
    leaf(F, 7, 2.7, 95, -2, 10),
    leaf(pointOnVine(0.45, hanging), 7.5, 2.9, 110, -1, 1),
    leaf(pointOnVine(0.92, hanging), 6, 2.4, 128),
  ];
  const bud = `<circle cx="${format(CORNER.x)}" cy="${format(CORNER.y)}" r="2.6" fill="${gold[7]}"/><circle cx="${format(
    CORNER.x - 0.8,
  )}" cy="${format(CORNER.y - 0.8)}" r="1" fill="${gold[9]}"/>`;
  return [
    ...vines.map(([vine, thickness, opacity, colour]) => vineStroke(vine, thickness, opacity, gold[colour], format)),
    bud,
    `<path d="${leaves.join(' ')}" fill="${gold[2]}"/>`,
  ].join('');
}

const SPRIG = { size: 80, radius: 4 };

export function perfMidEdgeSprig(angle: number, seed: number, format: Format = oneDecimal): string {
  const middle = SPRIG.size / 2;
  const start = {
    x: middle + SPRIG.radius * Math.cos(turn(angle)),
    y: middle + SPRIG.radius * Math.sin(turn(angle)),
  };
  const stem: Vine = { start, angle, bend: 0.03, sizes: [2, 14], wobble: seededWobble(seed, 3, 0.3) };
  const side = (by: number): Vine => ({
    start,
    angle: angle + by,
    bend: -Math.sign(by) * 0.14,
    sizes: [2.5, 13],
    wobble: seededWobble(seed + 1, 3, 0.3),
  });
  const [left, right] = [side(-50), side(50)];
  const leafAtEnd = (vine: Vine, length: number, width: number, degrees: number) => {
    const { x, y } = pointOnVine(1, vine);
    return ornamentLeafPair(x, y, length, width, degrees, format);
  };
  const leaves = [
    leafAtEnd(stem, 7.5, 3, angle),
    leafAtEnd(left, 6, 2.5, angle - 50 + 0.14 * 360),
    leafAtEnd(right, 6, 2.5, angle + 50 - 0.14 * 360),
  ];
  return [
    vineStroke(stem, 2.4, 1, gold[1], format),
    vineStroke(left, 2.2, 1, gold[4], format),
    vineStroke(right, 2.2, 1, gold[4], format),
    `<path d="${leaves.join(' ')}" fill="${gold[5]}"/>`,
  ].join('');
}

const BAND = { length: 400, thickness: 6, width: 2, least: 0.5, samples: 57 };

export function perfEdgeVineBand(seed: number, vertical: boolean, format: Format = oneDecimal): string {
  const centre = seededWobble(seed, 6, 0.3);
  const width = seededWobble(seed + 1000, 5, 1.1);
  const sides: [string[], string[]] = [[], []];
  for (let i = 0; i < BAND.samples; i++) {
    const t = i / (BAND.samples - 1);
    const along = format(t * BAND.length);
    const middle = BAND.thickness / 2 + centre(t);
    const half = Math.max(BAND.least, (BAND.width + width(t)) / 2);
    for (const [side, offset] of [middle - half, middle + half].entries())
      sides[side].push(vertical ? `${format(offset)} ${along}` : `${along} ${format(offset)}`);
  }
  return `<path d="M${[...sides[0], ...sides[1].reverse()].join('L')}Z" fill="${gold[0]}"/>`;
}

const GILT = { size: 212, seed: 71, dots: 150 };

const imageOf = (content: string, width: number, height: number, stretched = false): string => {
  const how = stretched ? ' preserveAspectRatio="none"' : '';
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"${how}>${content}</svg>`;
  return `url("data:image/svg+xml,${encodeURIComponent(svg)}")`;
};

export function perfGiltSpeckles(element: HTMLElement = document.documentElement): string {
  const colours = resolveGold(element);
  const random = new SeededRandom(GILT.seed);
  const centre = GILT.size / 2;
  const dots = Array.from({ length: GILT.dots }, () => {
    const angle = turn(random.next() * 360);
    const radius = 94 + random.next() * 6;
    const size = 1.2 + random.next() * random.next() * 2.6;
    const colour = colours[Math.floor(random.next() * colours.length)];
    const opacity = (0.55 + random.next() * 0.4).toFixed(2);
    const [x, y] = [centre + radius * Math.cos(angle), centre + radius * Math.sin(angle)];
    return `<circle cx="${x.toFixed(2)}" cy="${y.toFixed(2)}" r="${size.toFixed(2)}" fill="${colour}" opacity="${opacity}"/>`;
  });
  return imageOf(dots.join(''), GILT.size, GILT.size, true);
}

/** The same seeds give the same images each time. */
export function applyPerfOrnaments(element: HTMLElement = document.documentElement): void {
  gold = resolveGold(element);
  const { length, thickness } = BAND;
  const across = (seed: number) => imageOf(perfEdgeVineBand(seed, false), length, thickness, true);
  const down = (seed: number) => imageOf(perfEdgeVineBand(seed, true), thickness, length, true);
  const images = {
    corner: imageOf(perfCornerOrnament(), CORNER_SIZE, CORNER_SIZE),
    'mid-edge': imageOf(perfMidEdgeSprig(0, 21) + perfMidEdgeSprig(180, 23), SPRIG.size, SPRIG.size),
    'edge-top': across(1),
    'edge-bottom': across(3),
    'edge-left': down(2),
    'edge-right': down(4),
    gilt: perfGiltSpeckles(element),
  };
  for (const [name, image] of Object.entries(images)) element.style.setProperty(`--perf-ornament-${name}`, image);
}
