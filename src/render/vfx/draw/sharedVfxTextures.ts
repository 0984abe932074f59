// The two textures that all shapes share, painted once a page: a noise that tiles, and the marks left on the ground.
import { CanvasTexture, DataTexture, LinearFilter, RedFormat, RepeatWrapping, type Texture } from 'three';
import { FULL_TURN, lerp, smoothstep } from '../../../game/content/shared/numbers';
import { SeededRandom } from '../../../game/content/shared/random';
import { type Pen, paintCanvas } from '../../assets/painted';

export interface SharedVfxTextures {
  noise: Texture;
  /** Red is what glows in the spell's colour, green what darkens the ground. */
  decals: Texture;
}

const NOISE_PIXELS = 128;
const DECAL_PIXELS = 256;
export const DECAL_GRID = { columns: 3, rows: 2 };
const light = (alpha: number): string => `rgba(255,0,0,${alpha})`;
const soot = (alpha: number): string => `rgba(0,255,0,${alpha})`;

export function paintOnBlack(width: number, height: number, paint: (pen: Pen) => void): HTMLCanvasElement {
  const onBlack = (pen: Pen) => {
    pen.fillRect(0, 0, width, height);
    paint(pen);
  };
  return paintCanvas(width, height, onBlack, 1, '2D canvas context unavailable');
}

function paintNoise(dice: SeededRandom): Texture {
  const sum = new Float32Array(NOISE_PIXELS ** 2);
  for (let cells = 8, weight = 0.5; cells <= 64; cells *= 2, weight /= 2) {
    const lattice = Array.from({ length: cells * cells }, () => dice.next());
    const at = (x: number, y: number): number => lattice[(Math.floor(y) % cells) * cells + (Math.floor(x) % cells)];
    for (let pixel = 0; pixel < sum.length; pixel++) {
      const x = ((pixel % NOISE_PIXELS) * cells) / NOISE_PIXELS;
      const y = (Math.floor(pixel / NOISE_PIXELS) * cells) / NOISE_PIXELS;
      const [across, down] = [smoothstep(0, 1, x % 1), smoothstep(0, 1, y % 1)];
      sum[pixel] +=
        weight * lerp(lerp(at(x, y), at(x + 1, y), across), lerp(at(x, y + 1), at(x + 1, y + 1), across), down);
    }
  }
  const texture = new DataTexture(
    Uint8Array.from(sum, (value) => 255 * value),
    NOISE_PIXELS,
    NOISE_PIXELS,
    RedFormat,
  );
  texture.wrapS = texture.wrapT = RepeatWrapping;
  texture.minFilter = texture.magFilter = LinearFilter;
  texture.needsUpdate = true;
  return texture;
}

function stroke(pen: Pen, width: number, ...points: number[]): void {
  pen.lineWidth = width;
  pen.beginPath();
  for (let k = 0; k < points.length; k += 2) pen.lineTo(points[k], points[k + 1]);
  pen.stroke();
}

function blot(pen: Pen, x: number, y: number, radius: number, ink: typeof light, alpha: number): void {
  const fade = pen.createRadialGradient(x, y, 0.35 * radius, x, y, radius);
  fade.addColorStop(0, ink(alpha));
  fade.addColorStop(1, ink(0));
  pen.fillStyle = fade;
  pen.fillRect(x - radius, y - radius, 2 * radius, 2 * radius);
}

function around(pen: Pen, count: number, draw: (k: number) => void): void {
  for (let k = 0; k < count; k++) {
    draw(k);
    pen.rotate(FULL_TURN / count);
  }
}

/** Each paints around the origin, within a radius of 120. */
const DECALS = {
  rune(pen, dice) {
    blot(pen, 0, 0, 124, soot, 0.25);
    for (const [radius, width] of [
      [112, 4.5],
      [102, 2],
      [70, 3],
      [63, 1.5],
    ]) {
      pen.lineWidth = width;
      pen.beginPath();
      pen.arc(0, 0, radius, 0, FULL_TURN);
      pen.stroke();
    }
    around(pen, 8, () => {
      const point = () => [dice.range(-13, 13), dice.range(77, 95)];
      for (let strokes = 0; strokes < 3; strokes++) stroke(pen, 2.8, ...point(), ...point(), ...point());
    });
    around(pen, 12, (k) => (k % 2 ? stroke(pen, 1.8, 0, 23, 0, 46) : stroke(pen, 1.8, 0, 63, 54.5, -31.5)));
  },
  ember(pen, dice) {
    blot(pen, 0, 0, 120, soot, 0.8);
    around(pen, 190, () => blot(pen, 0, 30 + 76 * dice.next() ** 1.4, dice.range(2, 7), light, dice.range(0.3, 0.9)));
  },
  rime(pen, dice) {
    blot(pen, 0, 0, 115, light, 0.3);
    around(pen, 26, () => {
      const [tip, lean] = [dice.range(58, 118), dice.range(-8, 8)];
      stroke(pen, dice.range(1.5, 4), 0, dice.range(8, 24), lean, tip);
      for (const share of [0.55, 0.75])
        stroke(pen, 1.4, lean - 8, share * tip + 11, lean * share, share * tip, lean + 8, share * tip + 11);
    });
  },
  crack(pen, dice) {
    blot(pen, 0, 0, 70, soot, 0.5);
    around(pen, 7, () => {
      for (let x = 0, y = 0, width = 5; y < 98; width *= 0.8) {
        const [toX, toY] = [x + dice.range(-11, 11), y + dice.range(9, 20)];
        const branch = dice.chance(0.4) ? [toX + dice.range(-22, 22), toY + dice.range(2, 10)] : [];
        pen.strokeStyle = soot(1);
        stroke(pen, 2.6 * width + 1, x, y, toX, toY, ...branch);
        pen.strokeStyle = light(0.8);
        stroke(pen, 0.7 * width, x, y, toX, toY);
        [x, y] = [toX, toY];
      }
    });
  },
  char(pen, dice) {
    blot(pen, 0, 0, 92, soot, 0.9);
    around(pen, 18, (k) => {
      const tip = k % 2 ? dice.range(60, 80) : dice.range(88, 114);
      pen.strokeStyle = soot(0.5);
      stroke(pen, k % 2 ? 5 : 9, 0, 24, 0, tip);
      pen.strokeStyle = light(dice.range(0.3, 0.7));
      stroke(pen, 2, 0, 0.25 * tip, dice.range(-4, 4), dice.range(0.45, 0.7) * tip);
    });
    around(pen, 70, () => blot(pen, 0, dice.range(8, 80), dice.range(2, 5), light, dice.range(0.2, 0.9)));
  },
  web(pen) {
    around(pen, 10, () => {
      stroke(pen, 3, 0, 0, 0, 118);
      for (let out = 22; out < 112; out += 21)
        stroke(pen, 2.4, 0, out, 0.27 * out, 0.84 * out, 0.588 * out, 0.809 * out);
    });
  },
} satisfies Record<string, (pen: Pen, dice: SeededRandom) => void>;

export type DecalKind = keyof typeof DECALS;
export const decalCells = Object.fromEntries(Object.keys(DECALS).map((kind, cell) => [kind, cell])) as Record<
  DecalKind,
  number
>;

function paintDecals(dice: SeededRandom): Texture {
  const { columns, rows } = DECAL_GRID;
  const canvas = paintOnBlack(columns * DECAL_PIXELS, rows * DECAL_PIXELS, (pen) => {
    pen.globalCompositeOperation = 'lighter';
    pen.lineCap = pen.lineJoin = 'round';
    Object.values(DECALS).forEach((paint, cell) => {
      pen.resetTransform();
      pen.translate(((cell % columns) + 0.5) * DECAL_PIXELS, (Math.floor(cell / columns) + 0.5) * DECAL_PIXELS);
      pen.strokeStyle = light(0.9);
      paint(pen, dice);
    });
  });
  return Object.assign(new CanvasTexture(canvas), { flipY: false, anisotropy: 4 });
}

let shared: SharedVfxTextures | undefined;

export function sharedVfxTextures(): SharedVfxTextures {
  const dice = new SeededRandom(77031);
  shared ??= { noise: paintNoise(dice), decals: paintDecals(dice) };
  return shared;
}
