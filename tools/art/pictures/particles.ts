// The sprites of spell effects: grey on black, for the colour comes from the particle.
import { createCanvas, Path2D } from '@napi-rs/canvas';
import { fractalNoise } from '../../../src/game/content/shared/noise';
import { clamp01, smoothstep } from '../../../src/game/content/shared/numbers';
import type { ArtRow } from '../pipeline/artRow';
import { pictureOf } from './brush';

const SIDE = 128;

/** Brightness at a point; x and y run from -1 to 1, y upward. */
type Field = (x: number, y: number, out: number, angle: number) => number;

const bell = (distance: number, width: number): number => Math.exp(-((distance / width) ** 2));
const cloud = (x: number, y: number, seed: number): number => fractalNoise(x * 2.6 + 9, y * 2.6 + 9, seed, 3);
/**
 * Narrows with the square towards the tip, where the floor of 0.01 keeps `bell` from dividing by
 * 0.
 */
const ray = (along: number, across: number, width: number): number =>
  bell(across, width * Math.max(0.01, 1 - Math.abs(along)) ** 2) * clamp01(1.4 * (1 - Math.abs(along)));

/**
 * Keys become file names. A field may go past 1 or below 0, since `paintField` clamps it:
 * `glowCore` reaches 1.3 in the middle and so gets a flat white heart. `angle` runs from -pi to
 * pi, and a field that uses it has to meet itself at that seam.
 */
const FIELDS: Record<string, Field> = {
  glowSoft: (_x, _y, out) => 0.8 * (1 - smoothstep(0, 1, out)) ** 1.5,
  glowCore: (_x, _y, out) => bell(out, 0.36) + 0.3 * bell(out, 0.62),
  sparkle: (x, y, out) => Math.max(ray(x, y, 0.2), ray(y, x, 0.2)) + 0.45 * bell(out, 0.3),
  ring: (_x, _y, out) => bell(out - 0.76, 0.06) + 0.25 * bell(out - 0.68, 0.16),
  flash(_x, _y, out, angle) {
    // Nine tongues, from the absolute cosine of 4.5 angles, reaching out to between 0.42 and 0.97.
    // The slower sine makes them unequal.
    const reach = 0.42 + 0.55 * Math.abs(Math.cos(angle * 4.5)) ** 5 * (0.75 + 0.25 * Math.sin(angle * 4 + 1));
    return (1 - smoothstep(0.15, 1, out / reach)) * 0.85 + 0.4 * bell(out, 0.5);
  },
  flame(x, y) {
    const rise = clamp01((y + 0.8) / 1.72);
    // Nil at the foot and the tip, widest about a quarter of the way up.
    const girth = 1.75 * Math.sqrt(rise) * (1 - rise) ** 1.7 + 0.07 * Math.sin(Math.PI * rise);
    const inside = girth - Math.abs(x - 0.26 * rise * Math.sin(rise * 8));
    return smoothstep(0, 0.06, inside) * (0.55 + 0.45 * smoothstep(0.14, 0.36, inside));
  },
  sparkBurst(_x, _y, out, angle) {
    // Twelve spokes: -6 and 6 are the same one, and both are even, so the long and short ones
    // still alternate across the seam.
    const spoke = (angle / Math.PI) * 6;
    const middle = Math.round(spoke) % 2 === 0 ? 0.62 : 0.45;
    return bell((spoke - Math.round(spoke)) * out, 0.1) * bell(out - middle, 0.22) + 0.5 * bell(out, 0.2);
  },
  smoke: (x, y, out) => 0.6 * smoothstep(0, 0.55, 0.35 + 0.9 * cloud(x, y, 3) - out) * (0.7 + 0.3 * cloud(y, x, 5)),
  firePuff(x, y, out) {
    // Noise moves the puff's edge in and out; in the next step, `-0.2 * y` makes the lower part
    // brighter.
    const inside = 0.42 + 0.62 * cloud(x, y, 11) - out;
    return smoothstep(0, 0.12, inside) * (0.5 + 0.5 * smoothstep(0.15, 0.6, inside - 0.2 * y));
  },
  magicWisp(x, y, out, angle) {
    // Grows from 0 to 1 round the circle while the curl moves in from 0.75 to 0.35 and thickens.
    // Brightness is 0 at both ends, which hides the jump at the seam.
    const tail = (angle + Math.PI) / (2 * Math.PI);
    const curl = bell(out - 0.75 + 0.4 * tail, 0.03 + 0.17 * tail) * tail * (1 - smoothstep(0.9, 1, tail));
    return 0.8 * curl + bell(Math.hypot(x + 0.36, y - 0.08), 0.24);
  },
  // A crescent: inside a circle of radius 1 and outside one of 1.26 further left. On the middle
  // line it runs from 0.06 to 0.38.
  slash: (x, y) => smoothstep(0, 0.07, Math.min(1 - Math.hypot(x + 0.62, y), Math.hypot(x + 1.2, y) - 1.26)),
  trace: (x, y) => bell(x, 0.1) * (1 - smoothstep(0.2, 1, Math.abs(y))) * (0.8 + 0.25 * y),
};

/**
 * Two half circles from the leftmost point. Within a filled sign, the even-odd rule makes such a
 * circle a hole, as in the skull's eyes.
 */
const circle = (x: number, y: number, r: number): string =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
/** Corners around the middle, at these distances by turns. */
function spiked(corners: number, ...radii: number[]): string {
  // `corners` should be a multiple of the number of radii, or the pattern breaks where it closes:
  // 10 with 2 for the star, 24 with 4 for the sun. The first corner points up.
  const points = Array.from({ length: corners }, (_, k) => {
    const [angle, radius] = [(2 * Math.PI * k) / corners, radii[k % radii.length]];
    return `${50 + radius * Math.sin(angle)} ${50 - radius * Math.cos(angle)}`;
  });
  return `M${points.join('L')}z`;
}

/** Outlines in a box of 100: what is filled, what is drawn as a line, and what is shaded on top. */
const SIGNS: Record<string, { fill?: string; line?: string; shade?: string; turns?: number }> = {
  star: { fill: spiked(10, 42, 18) },
  magicRune: { line: `${circle(50, 50, 36)}M50 26v48M50 38l15 -7M50 52l-15 -9M38 68l24 -12` },
  debris: {
    fill: 'M20 26l18 -9l8 17l-15 11zM58 22l19 6l-4 16l-13 -4zM26 60l17 -3l3 20l-14 2zM56 55l23 3l-5 21l-19 -7z',
    shade: 'M20 26l26 8l-15 11zM56 55l18 24l-19 -7z',
  },
  leaf: { fill: 'M50 10C80 32 76 66 52 78v12h-4V78C24 66 20 32 50 10z', shade: 'M50 10C80 32 76 66 50 78z' },
  shard: { fill: 'M50 6l14 52l-14 36l-14 -36z', shade: 'M50 6l14 52l-14 36z' },
  snowflake: { line: 'M50 50V12M39 20l11 11l11 -11', turns: 6 },
  drop: { fill: 'M50 12C58 36 72 48 72 64a22 22 0 0 1 -44 0C28 48 42 36 50 12z' },
  feather: { fill: 'M62 8C76 34 68 62 46 76l-5 16l-3 -1l4 -17C30 50 40 22 62 8z', shade: 'M62 8C76 34 68 62 44 76z' },
  skull: {
    fill: `M50 14C14 14 14 56 32 64v18h9v-9h4v9h10v-9h4v9h9V64C86 56 86 14 50 14z${circle(38, 46, 8)}${circle(62, 46, 8)}M50 56l5 9h-10z`,
  },
  shield: {
    fill: 'M50 12q14 10 30 10C82 56 70 76 50 90C30 76 18 56 20 22q16 0 30 -10z',
    shade: 'M50 22q10 7 22 8C72 54 64 69 50 80z',
  },
  sword: { fill: 'M50 6l8 12v44h14v8H54v14l4 5l-8 6l-8 -6l4 -5V70H28v-8h14V18z', shade: 'M50 6l8 12v44h-8z' },
  paw: {
    fill: `M50 48C62 48 80 72 68 82q-8 4 -18 -2q-10 6 -18 2C20 72 38 48 50 48z${circle(21, 48, 9)}${circle(38, 28, 10)}${circle(62, 28, 10)}${circle(79, 48, 9)}`,
  },
  eye: { fill: `M8 50Q50 6 92 50Q50 94 8 50z${circle(50, 50, 18)}M50 34q11 16 0 32q-11 -16 0 -32z` },
  moon: { fill: 'M60 13A38 38 0 1 0 84 66A31 31 0 0 1 60 13z' },
  sun: { fill: `${spiked(24, 44, 26, 35, 26)}${circle(50, 50, 21)}${circle(50, 50, 16)}` },
  cross: { fill: 'M40 14h20v26h26v20H60v26H40V60H14V40h26z' },
  heart: { fill: 'M50 86C6 56 10 20 32 20q12 0 18 14q6 -14 18 -14C90 20 94 56 50 86z' },
  hourglass: {
    fill: 'M26 12h48v8h-4Q70 40 54 50Q70 60 70 80h4v8H26v-8h4Q30 60 46 50Q30 40 30 20h-4zM38 22q0 8 4 12h16q4 -4 4 -12z',
  },
  bolt: { fill: 'M60 8L26 56h20L38 92L76 40H54z' },
  chevron: { fill: 'M50 14l32 28v17L50 32L18 59V42zM50 44l26 24v17L50 62L24 85V68z' },
  hammer: { fill: 'M18 16h64v32H55v42H45V48H18z', shade: 'M28 16h6v32h-6zM66 16h6v32h-6z' },
  arrow: { fill: 'M50 4l9 19l-7 -3v50l7 7v17l-9 -8l-9 8V77l7 -7V20l-7 3z' },
};

function paintField(field: Field): Uint8Array {
  return pictureOf(SIDE, SIDE, (pixel) => {
    const x = (2 * ((pixel % SIDE) + 0.5)) / SIDE - 1;
    const y = 1 - (2 * (Math.floor(pixel / SIDE) + 0.5)) / SIDE;
    const out = Math.hypot(x, y);
    // Fades out by 0.98, so no sprite touches the edge of its square.
    const grey = 255 * clamp01(field(x, y, out, Math.atan2(y, x))) * (1 - smoothstep(0.9, 0.98, out));
    return [grey, grey, grey];
  }).toBuffer('image/png');
}

function paintSign({ fill, line, shade, turns = 1 }: (typeof SIGNS)[string]): Uint8Array {
  const canvas = createCanvas(SIDE, SIDE);
  const pen = canvas.getContext('2d');
  pen.fillRect(0, 0, SIDE, SIDE);
  pen.translate(SIDE / 2, SIDE / 2);
  // Divides by 112 rather than 100, which leaves 6 units round the box for the glow and round line
  // ends.
  pen.scale(SIDE / 112, SIDE / 112);
  Object.assign(pen, { fillStyle: '#e4e4e4', strokeStyle: '#e4e4e4', lineWidth: 6, lineCap: 'round' });
  Object.assign(pen, { shadowColor: '#aaa', shadowBlur: 8 });
  for (let turn = 0; turn < turns; turn++) {
    pen.save();
    // The origin is still the middle here, so the turn goes about it; only then does the pen move
    // to the box's corner.
    pen.rotate((2 * Math.PI * turn) / turns);
    pen.translate(-50, -50);
    if (fill) pen.fill(new Path2D(fill), 'evenodd');
    if (line) pen.stroke(new Path2D(line));
    // Shade gets no glow of its own. `restore` brings back the light fill and the blur for the
    // next turn.
    Object.assign(pen, { fillStyle: '#999', shadowBlur: 0 });
    if (shade) pen.fill(new Path2D(shade));
    pen.restore();
  }
  return canvas.toBuffer('image/png');
}

const row = (name: string, make: ArtRow['make']): ArtRow => ({ path: `/vfx/${name}.png`, wave: 1, make });

/**
 * Both tables write into one folder, so a name may stand in only one of them.
 */
export const rows: ArtRow[] = [
  ...Object.entries(FIELDS).map(([name, field]) => row(name, () => paintField(field))),
  ...Object.entries(SIGNS).map(([name, sign]) => row(name, () => paintSign(sign))),
];
