// Small things that several paintings share.

import { fractalNoise } from '../../../../src/game/content/shared/noise';
import { FULL_TURN, smoothstep } from '../../../../src/game/content/shared/numbers';
import type { SeededRandom } from '../../../../src/game/content/shared/random';
import { css, ellipse, type Pen, rgb } from '../brush';
import { type Mesh, type Model, type Triple, tone } from '../studio/mesh';
import { box, sheet, tube, turned } from '../studio/shapes';
import { HEIGHT, type Stage, WIDTH } from '../studio/stage';
import { LAMP_LIGHT } from './figures';

/**
 * `share` is not held within 0 to 1, so a colour can go past either end: from 0.2 to 0.6, a share
 * of 1.5 gives 0.8.
 */
export const blended = (from: Triple, to: Triple, share: number): Triple =>
  from.map((part, k) => part + (to[k] - part) * share);

/** About -0.5 to 0.5, in swells of `size` yards. */
export const swell = (x: number, z: number, size: number, octaves = 3): number =>
  (fractalNoise(x / size, z / size, size, octaves) - 0.5) * 1.6;

/** 0 to 1, with sharp crests and gullies at every scale. */
export function crags(x: number, z: number, size: number): number {
  let [sum, weight] = [0, 0.55];
  // Five scales, from `size` down to about `size` / 19; the next would fall under the limit of
  // `size` / 40.
  for (let scale = size; scale > size / 40; scale /= 2.1) {
    // Noise of 0.5 makes a crest of 1, noise of 0 or 1 makes 0, and the square narrows the crests.
    const crest = (1 - Math.abs(2 * fractalNoise(x / scale, z / scale, size, 1) - 1)) ** 2;
    sum += crest * weight;
    // A crest passes 0.6 of the weight on to the next finer scale, a gully 0.3, so gullies stay
    // smoother than ridges.
    weight *= 0.3 + 0.3 * crest;
  }
  return sum;
}

/** 1 at a place, falling to 0 at `radius`. */
export const mound = (x: number, z: number, [atX, atZ]: Triple, radius: number, flat = 0): number =>
  smoothstep(radius, flat, Math.hypot(x - atX, z - atZ));

/** Blades of grass or reed, one yard high. */
export function tuft(random: SeededRandom, root: number, tip: number, width = 0.035): Model {
  return Array.from({ length: 7 }, (): Mesh => {
    const [angle, bend, height] = [random.range(0, FULL_TURN), random.range(0.1, 0.55), random.range(0.55, 1)];
    const placeAt = (u: number, v: number) => {
      const out = 0.12 + bend * v * v;
      const aside = (u - 0.5) * 2 * width * (1 - v * v);
      return [Math.cos(angle) * out + aside, v * height, Math.sin(angle) * out + aside];
    };
    // Colour goes by height in yards, so a blade of 0.55 ends just over halfway to the tip's
    // colour.
    return { ...sheet(1, 4, placeAt, (_, y) => blended(tone(root), tone(tip), y)), leafy: true };
  });
}

/** A fire on an iron stem, `y` above the ground. */
export function torch(stage: Stage, [x, y, z]: Triple, strength: number, throws = false): void {
  const iron = tone(0x2a2422);
  stage.add([
    box(iron, [x, y - 0.9, z + 0.1], [0.09, 0.8, 0.09]),
    tube(iron, [x, y - 0.3, z, 0.06], [x, y - 0.05, z, 0.17]),
    tube(
      tone(0xff8a30, 8),
      [x, y, z, 0.12],
      [x + 0.02, y + 0.18, z, 0.16],
      [x - 0.05, y + 0.42, z, 0.07],
      [x + 0.04, y + 0.7, z, 0.005],
    ),
  ]);
  stage.lamp([x, y + 0.3, z - 0.55], LAMP_LIGHT, strength, 0.8, throws);
}

/** Sparks, fireflies or dust within [left, top, right, bottom], in shares of the picture. */
export function motes(
  { touches, random }: Stage,
  hex: number,
  count: number,
  [left, top, right, bottom]: Triple,
): void {
  // Kept for the painting, so these random draws come after those made while the stage was set up.
  touches.push((pen) => {
    Object.assign(pen, { globalCompositeOperation: 'lighter', shadowColor: css(rgb(hex)), shadowBlur: 12 });
    for (let mote = 0; mote < count; mote++) {
      const radius = 1 + 2.6 * random.next() ** 3;
      pen.fillStyle = css(rgb(hex), random.range(0.3, 0.95));
      ellipse(pen, random.range(left, right) * WIDTH, random.range(top, bottom) * HEIGHT, radius, radius);
    }
  });
}

export function rain({ touches, random }: Stage, count: number, slant: number): void {
  touches.push((pen) => {
    for (let drop = 0; drop < count; drop++) {
      // `near` is squared, so that most drops are far off: short, thin and faint. The nearest fall
      // about 100 pixels.
      const [x, y, near] = [random.range(0, WIDTH), random.range(-60, HEIGHT), random.next() ** 2];
      pen.strokeStyle = css([200, 220, 235], 0.06 + 0.12 * near);
      pen.lineWidth = 1 + near;
      pen.beginPath();
      pen.moveTo(x, y);
      pen.lineTo(x + slant * (30 + 70 * near), y + 30 + 70 * near);
      pen.stroke();
    }
  });
}

/** In a film a flock comes out of the light, passes over the viewer, and the next one follows. */
export function birds(stage: Stage, hex: number, count: number, [across, down]: Triple, span = 11): void {
  const { touches, random, moment, mood } = stage;
  const [fromX, fromY] = [mood.glare.at[0] * WIDTH, mood.glare.at[1] * HEIGHT];
  touches.push((pen) => {
    for (let bird = 0; bird < count; bird++) {
      const [x, y] = [(across + random.range(-0.07, 0.07)) * WIDTH, (down + random.range(-0.05, 0.05)) * HEIGHT];
      const [half, beat] = [span * random.range(0.6, 1.2), random.range(-0.6, 0.2)];
      // The point in the beat at which the formula below gives the still picture's pose. For a
      // beat of 0 it is acos(0.5), and 0.4 * 0.5 - 0.2 is 0 again. A beat outside -0.6 to 0.2
      // would have no such point.
      const raised = Math.acos((beat + 0.2) / 0.4);
      // Each bird beats a whole number of times in a film, 11 to 17, so its wings match where the
      // film begins again.
      const wings = moment ? 0.4 * Math.cos(raised + moment * (11 + ((bird * 3) % 7)) * FULL_TURN) - 0.2 : beat;
      // Two flocks in a film: one leaving its place and one a whole film behind. At moment 1 the
      // second stands where the first began.
      for (const gone of moment ? [moment, moment - 1] : [0]) {
        // At 0 `near` is 1, which puts the bird at its place in the still picture. At -1 it is
        // 0.25, close to the glare, and at 1 it is 4.1.
        const near = Math.exp(1.4 * gone);
        pen.fillStyle = css(rgb(hex), 0.85 * smoothstep(-1, -0.8, gone));
        pen.beginPath();
        bend(pen, fromX + (x - fromX) * near, fromY + (y - fromY) * near - 40 * (near - 1) ** 2, half * near, wings);
        pen.fill();
      }
    }
  });
}

/**
 * Adds both wings to a path that the caller begins and fills. The canvas counts y downwards, so a
 * positive beat lowers the wing tips.
 */
function bend(pen: Pen, x: number, y: number, half: number, beat: number): void {
  for (const side of [-half, half]) {
    pen.moveTo(x, y);
    pen.quadraticCurveTo(x + side * 0.5, y - half * 0.7, x + side, y + half * beat);
    pen.quadraticCurveTo(x + side * 0.45, y - half * 0.25, x, y + half * 0.3);
  }
}

/** Stones of about `size`, each of its own shade and a little askew, over all the ground in view. */
export function pave(stage: Stage, hex: number, size: number, [halfWidth, near, far]: Triple): void {
  const { random } = stage;
  // Four-sided, with corners 0.69 from the middle: each side is 0.69 * 1.41 = 0.98 of `size`,
  // which leaves a thin joint. The eighth of a turn below squares the stones to their rows.
  const stone = [turned(tone(hex), [0, 0, 0], 4, [0.69, 0], [0.64, 0.05], [0, 0.055])];
  for (let z = near, row = 0; z < far; z += size, row++) {
    for (let x = -halfWidth + (row % 2) * size * 0.5; x < halfWidth; x += size) {
      if (Math.abs(x) > stage.across(1.1, z)) continue;
      const shade = random.range(0.65, 1.1) + swell(x, z, 4) * 0.6;
      stage.put(stone, x, z, {
        scale: size,
        turn: Math.PI / 4 + random.range(-0.07, 0.07),
        lean: random.range(-0.03, 0.03),
        tint: [shade * random.range(0.92, 1.08), shade, shade],
      });
    }
  }
}
