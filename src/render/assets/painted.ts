// Small textures that are painted at run time instead of downloaded. Each painter answers a new texture.
import { CanvasTexture, DataTexture, NoColorSpace, RepeatWrapping, SRGBColorSpace, type Texture } from 'three';
import { SeededRandom } from '../../game/content/shared/random';

export type Pen = CanvasRenderingContext2D;
type Painter = (pen: Pen, random: SeededRandom) => void;
export type GradientStop = readonly [at: number, colour: string];

const TILE = 256;
export const rgba = (r: number, g: number, b: number, alpha = 1): string =>
  `rgba(${Math.floor(r)},${Math.floor(g)},${Math.floor(b)},${alpha})`;
const grey = (value: number, alpha = 1): string => rgba(value, value, value, alpha);

export function paintCanvas(
  width: number,
  height: number,
  paint: Painter,
  seed = 1,
  fault = '2d canvas context unavailable',
): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  if (!pen) throw new Error(fault);
  paint(pen, new SeededRandom(seed));
  return canvas;
}

export function canvasTexture(canvas: HTMLCanvasElement, { repeat = false, linear = false } = {}): CanvasTexture {
  const texture = new CanvasTexture(canvas);
  texture.colorSpace = linear ? NoColorSpace : SRGBColorSpace;
  if (repeat) texture.wrapS = texture.wrapT = RepeatWrapping;
  return texture;
}

const flatTextures = new Map<number, Texture>();

/** One shared texel of data, to stand in for a file that is missing. */
export function flatTexture(hex: number): Texture {
  let texture = flatTextures.get(hex);
  if (!texture) {
    texture = new DataTexture(new Uint8Array([hex >> 16, (hex >> 8) & 255, hex & 255, 255]), 1, 1);
    texture.needsUpdate = true;
    flatTextures.set(hex, texture);
  }
  return texture;
}

export function fillRadial(pen: Pen, x: number, y: number, radius: number, stops: readonly GradientStop[]): void {
  const gradient = pen.createRadialGradient(x, y, 0, x, y, radius);
  for (const [at, colour] of stops) gradient.addColorStop(at, colour);
  pen.fillStyle = gradient;
  pen.fillRect(x - radius, y - radius, 2 * radius, 2 * radius);
}

function fillBox(pen: Pen, colour: string, x: number, y: number, width: number, height: number): void {
  pen.fillStyle = colour;
  pen.fillRect(x, y, width, height);
}

function strokeLine(pen: Pen, colour: string, x0: number, y0: number, x1: number, y1: number): void {
  pen.strokeStyle = colour;
  pen.beginPath();
  pen.moveTo(x0, y0);
  pen.lineTo(x1, y1);
  pen.stroke();
}

function paintTile(base: string, paint: Painter, seed = 1): HTMLCanvasElement {
  const grounded: Painter = (pen, random) => {
    fillBox(pen, base, 0, 0, TILE, TILE);
    paint(pen, random);
  };
  return paintCanvas(TILE, TILE, grounded, seed);
}

/** Soft spots, each also at its copies around the tile, so that the edges meet. */
function blotches(
  count: number,
  small: number,
  large: number,
  stops: (random: SeededRandom) => GradientStop[],
): Painter {
  return (pen, random) => {
    for (let i = 0; i < count; i++) {
      const [x, y, radius, colours] = [
        random.range(0, TILE),
        random.range(0, TILE),
        random.range(small, large),
        stops(random),
      ];
      for (const dx of [-TILE, 0, TILE])
        for (const dy of [-TILE, 0, TILE]) fillRadial(pen, x + dx, y + dy, radius, colours);
    }
  };
}

const fadingGrey =
  (darkest: number, lightest: number, alpha: number) =>
  (random: SeededRandom): GradientStop[] => {
    const value = random.int(darkest, lightest);
    return [
      [0, grey(value, alpha)],
      [1, grey(value, 0)],
    ];
  };

export function paintGritTexture(): CanvasTexture {
  const canvas = paintTile('#b8b8b8', (pen, random) => {
    for (let i = 0; i < 5000; i++) {
      const side = random.range(1, 3.5);
      fillBox(pen, grey(random.int(150, 254), 0.35), random.range(0, TILE), random.range(0, TILE), side, side);
    }
    for (let i = 0; i < 1400; i++) {
      const [x, y] = [random.range(0, TILE), random.range(0, TILE)];
      strokeLine(pen, grey(random.int(120, 219), 0.3), x, y, x + random.range(-1.5, 1.5), y - random.range(2, 6));
    }
  });
  return canvasTexture(canvas, { repeat: true });
}

export function paintMottleTexture(): CanvasTexture {
  return canvasTexture(paintTile('#808080', blotches(160, 18, 64, fadingGrey(40, 215, 0.3))), {
    repeat: true,
    linear: true,
  });
}

/** A broad and a fine normal map. */
export function paintMacroNoiseTextures(): [CanvasTexture, CanvasTexture] {
  const shades = fadingGrey(70, 210, 0.55);
  return [
    heightToNormalMap(paintTile('#808080', blotches(220, 10, 34, shades)), 3),
    heightToNormalMap(paintTile('#808080', blotches(420, 5, 16, shades), 2), 3.4),
  ];
}

export function heightToNormalMap(heights: HTMLCanvasElement, strength = 2): CanvasTexture {
  const side = heights.width;
  const canvas = paintCanvas(side, side, (pen) => {
    pen.drawImage(heights, 0, 0);
    const source = pen.getImageData(0, 0, side, side).data;
    const at = (x: number, y: number) => source[(((y + side) % side) * side + ((x + side) % side)) * 4] / 255;
    const image = pen.createImageData(side, side);
    for (let pixel = 0; pixel < side * side; pixel++) {
      const [x, y] = [pixel % side, Math.floor(pixel / side)];
      const [dx, dy] = [(at(x - 1, y) - at(x + 1, y)) * strength, (at(x, y - 1) - at(x, y + 1)) * strength];
      const scale = 127.5 / Math.hypot(dx, dy, 1);
      image.data.set([127.5 + dx * scale, 127.5 + dy * scale, 127.5 + scale, 255], pixel * 4);
    }
    pen.putImageData(image, 0, 0);
  });
  return canvasTexture(canvas, { repeat: true, linear: true });
}

export function makeSoftGlowTexture(): CanvasTexture {
  const stops: GradientStop[] = [
    [0, grey(255, 0.85)],
    [0.4, grey(255, 0.34)],
    [1, grey(255, 0)],
  ];
  return canvasTexture(paintCanvas(128, 128, (pen) => fillRadial(pen, 64, 64, 64, stops)));
}
