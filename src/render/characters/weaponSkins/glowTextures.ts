// The bright parts of a weapon's picture light up, and darken beneath their own light.
import { CanvasTexture, SRGBColorSpace, type Texture } from 'three';
import { clamp01 } from '../../../game/content/shared/numbers';
import { ClaimLruCache } from '../surfaces/claimLruCache';

export interface WeaponGlowParams {
  /** Degrees, from and to. */
  hue: readonly [number, number];
  minS: number;
  minL: number;
  whiteL: number;
  whiteScale: number;
  tint: number;
  intensity: number;
  pulse: number;
  pulseHz: number;
}

const TOWARD_TINT = 0.62;
const DARKENING = 0.72;
const LEAST = 0.01;

/** How much one colour glows, from 0 to 1. Channels run from 0 to 1, too. */
function glowOf(r: number, g: number, b: number, params: WeaponGlowParams): number {
  const { hue, minS, minL, whiteL, whiteScale } = params;
  const high = Math.max(r, g, b);
  const span = high - Math.min(r, g, b);
  const light = high - span / 2;
  let [degrees, saturation] = [0, 0];
  if (span > 0) {
    saturation = span / (1 - Math.abs(2 * light - 1));
    const sixth = high === r ? ((g - b) / span + 6) % 6 : high === g ? (b - r) / span + 2 : (r - g) / span + 4;
    degrees = 60 * sixth;
  }
  const isOnHue = degrees >= hue[0] && degrees <= hue[1];
  if (isOnHue && saturation >= minS && light >= minL)
    return Math.min(1, 0.45 + (saturation - minS) * 1.4) * Math.min(1, 0.5 + (light - minL) * 1.3);
  return light >= whiteL && (saturation < 0.14 || isOnHue) ? whiteScale * Math.min(1, 0.4 + (light - whiteL) * 4) : 0;
}

/** Turns `glow` into what shines, and `albedo` into what is left of the weapon. Both begin as the same picture. */
export function weaponGlowMask(glow: Uint8ClampedArray, albedo: Uint8ClampedArray, params: WeaponGlowParams): void {
  const tint = [params.tint >> 16, (params.tint >> 8) & 255, params.tint & 255].map((v) => v / 255);
  for (let at = 0; at < glow.length; at += 4) {
    const share = glowOf(glow[at] / 255, glow[at + 1] / 255, glow[at + 2] / 255, params);
    for (let channel = 0; channel < 3; channel++) {
      const own = glow[at + channel] / 255;
      const pulled = own + (tint[channel] - own) * TOWARD_TINT;
      glow[at + channel] = share > LEAST ? Math.round(255 * clamp01(pulled * share)) : 0;
      if (share > LEAST) albedo[at + channel] = Math.round(albedo[at + channel] * (1 - DARKENING * share));
    }
  }
}

export interface GlowTextures {
  glow: Texture;
  albedo: Texture;
}

function textureLike(source: Texture, pixels: ImageData): Texture {
  const canvas = Object.assign(document.createElement('canvas'), { width: pixels.width, height: pixels.height });
  canvas.getContext('2d')?.putImageData(pixels, 0, 0);
  const texture = new CanvasTexture(canvas);
  texture.flipY = false;
  texture.colorSpace = SRGBColorSpace;
  texture.wrapS = source.wrapS;
  texture.wrapT = source.wrapT;
  return texture;
}

export function buildWeaponGlowTextures(source: Texture, params: WeaponGlowParams): GlowTextures {
  const image = source.image as CanvasImageSource & { width: number; height: number };
  const canvas = Object.assign(document.createElement('canvas'), { width: image.width, height: image.height });
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  if (!pen) throw new Error('This browser gives no canvas to read a weapon from');
  pen.drawImage(image, 0, 0);
  const glow = pen.getImageData(0, 0, image.width, image.height);
  const albedo = pen.getImageData(0, 0, image.width, image.height);
  weaponGlowMask(glow.data, albedo.data, params);
  return { glow: textureLike(source, glow), albedo: textureLike(source, albedo) };
}

/** Some values that nobody uses are kept, since the next weapon is often like the last. */
export class WeaponVfxPool<Value> extends ClaimLruCache<Value> {
  acquire(key: string, make: () => Value): Value {
    return this.claim(key, make);
  }
}

const IDLE_PAIRS = 8;
export const weaponGlowTexturePool = new WeaponVfxPool<GlowTextures>(IDLE_PAIRS, ({ glow, albedo }) => {
  glow.dispose();
  albedo.dispose();
});
