import { CanvasTexture, type Texture } from 'three';
import { openParcel } from '../../../game/files/parcels';
import { evictTexture, loadTexture } from '../../assets/loaders';
import type { Pen } from '../../assets/painted';
import { paintOnBlack } from './sharedVfxTextures';

interface SpriteTraits {
  /** How much of the background it hides. Pure light would be lost against a sunlit meadow. */
  cover: number;
  /** How white its brightest part burns. */
  heat: number;
  /** Size at the end of a particle's life, as a share of that at its birth. */
  swell: number;
  /** Its tip points where it flies, or up; else it lies at any angle. */
  points?: 'ahead' | 'up';
}

const LIGHT: SpriteTraits = { cover: 0.45, heat: 1, swell: 0.35 };
const SIGN: SpriteTraits = { cover: 0.85, heat: 0.55, swell: 0.8, points: 'up' };
const THING: SpriteTraits = { cover: 0.95, heat: 0.2, swell: 0.7 };

/** In the order of the atlas; each has a picture `/vfx/<name>.png`. */
const SPRITES = {
  glowSoft: { cover: 0.4, heat: 0, swell: 0.6 },
  glowCore: LIGHT,
  sparkle: LIGHT,
  star: { ...LIGHT, cover: 0.7, heat: 0.5 },
  ring: { ...LIGHT, heat: 0.3, swell: 1.7 },
  flash: { ...LIGHT, swell: 1.35 },
  flame: { cover: 0.6, heat: 0.7, swell: 0.25, points: 'up' },
  sparkBurst: { ...LIGHT, swell: 1.2 },
  smoke: { cover: 0.6, heat: 0, swell: 2 },
  firePuff: { cover: 0.8, heat: 0.45, swell: 0.2 },
  magicWisp: { ...LIGHT, cover: 0.7, heat: 0.3 },
  magicRune: { ...SIGN, points: undefined },
  debris: THING,
  slash: { ...LIGHT, swell: 1 },
  trace: { ...LIGHT, swell: 0.7, points: 'ahead' },
  leaf: THING,
  shard: { ...SIGN, heat: 0.6, points: 'ahead' },
  snowflake: { ...LIGHT, cover: 0.7 },
  drop: { ...THING, points: 'up' },
  feather: THING,
  skull: SIGN,
  shield: SIGN,
  sword: SIGN,
  paw: SIGN,
  eye: SIGN,
  moon: SIGN,
  sun: SIGN,
  cross: SIGN,
  heart: SIGN,
  hourglass: SIGN,
  bolt: SIGN,
  chevron: SIGN,
  hammer: SIGN,
  arrow: { ...SIGN, swell: 1, points: 'ahead' },
} satisfies Record<string, SpriteTraits>;

export type VfxSprite = keyof typeof SPRITES;

const spriteNames = Object.keys(SPRITES) as VfxSprite[];
export const spriteTraits: SpriteTraits[] = Object.values(SPRITES);
export const spriteCells = Object.fromEntries(spriteNames.map((name, cell) => [name, cell])) as Record<
  VfxSprite,
  number
>;

export const ATLAS_COLUMNS = 6;
const CELL_PIXELS = 128;
const FAINTEST = 3; // of 255: what is darker isn't drawn

/** By cell, the shares of its width and height that its picture takes. The card is spared the dark rest. */
export const spriteReach = new Float32Array(2 * spriteNames.length).fill(1);

export function cellReach(pixels: Uint8ClampedArray, side: number): [across: number, down: number] {
  const middle = side / 2;
  let [across, down] = [0, 0];
  for (let pixel = 0; pixel < side * side; pixel++) {
    if (pixels[4 * pixel] < FAINTEST) continue;
    across = Math.max(across, Math.abs((pixel % side) + 0.5 - middle));
    down = Math.max(down, Math.abs(Math.floor(pixel / side) + 0.5 - middle));
  }
  // A texel more on each side, over which the last lit one is smoothed.
  return [Math.min(1, (across + 1.5) / middle), Math.min(1, (down + 1.5) / middle)];
}

function measureCells(pen: Pen): void {
  for (let cell = 0; cell < spriteNames.length; cell++) {
    const [column, row] = [cell % ATLAS_COLUMNS, Math.floor(cell / ATLAS_COLUMNS)];
    const { data } = pen.getImageData(column * CELL_PIXELS, row * CELL_PIXELS, CELL_PIXELS, CELL_PIXELS);
    spriteReach.set(cellReach(data, CELL_PIXELS), 2 * cell);
  }
}

export const SPRITE_PATHS = spriteNames.map((name) => `/vfx/${name}.png`);

async function buildVfxSpriteAtlasCanvas(): Promise<HTMLCanvasElement> {
  openParcel('sprites');
  const pictures = await Promise.allSettled(SPRITE_PATHS.map((path) => loadTexture(path)));
  for (const path of SPRITE_PATHS) evictTexture(path);
  return paintOnBlack(ATLAS_COLUMNS * CELL_PIXELS, ATLAS_COLUMNS * CELL_PIXELS, (pen) => {
    pictures.forEach((picture, cell) => {
      pen.resetTransform();
      pen.translate((cell % ATLAS_COLUMNS) * CELL_PIXELS, Math.floor(cell / ATLAS_COLUMNS) * CELL_PIXELS);
      if (picture.status === 'fulfilled') {
        pen.drawImage(picture.value.image as CanvasImageSource, 0, 0, CELL_PIXELS, CELL_PIXELS);
        return;
      }
      // A picture that never came is a soft dot: the spell is still seen.
      const middle = CELL_PIXELS / 2;
      const dot = pen.createRadialGradient(middle, middle, 2, middle, middle, middle);
      dot.addColorStop(0, '#fff');
      dot.addColorStop(0.4, '#808080');
      dot.addColorStop(1, '#000');
      pen.fillStyle = dot;
      pen.fillRect(0, 0, CELL_PIXELS, CELL_PIXELS);
    });
    try {
      measureCells(pen);
    } catch {
      // Some browsers let no canvas be read back. Then every cell is drawn whole.
    }
  });
}

let canvas: Promise<HTMLCanvasElement> | undefined;

/** The canvas is put together once a page; each renderer gets a texture of its own over it. */
export async function getVfxSpriteAtlas(): Promise<Texture> {
  canvas ??= buildVfxSpriteAtlasCanvas().catch((error: unknown) => {
    canvas = undefined;
    throw error;
  });
  return Object.assign(new CanvasTexture(await canvas), { flipY: false });
}
