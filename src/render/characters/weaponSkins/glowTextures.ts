// The bright parts of a weapon's picture light up, and darken beneath their own light.
import { CanvasTexture, SRGBColorSpace, type Texture } from 'three';
import { clamp01 } from '../../../game/content/shared/numbers';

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

/** Counts who uses a value. Some that nobody uses are kept, since the next weapon is often like the last. */
export class WeaponVfxPool<Value> {
  private readonly entries = new Map<string, { value: Value; uses: number }>();
  private readonly maxIdle: number;

  constructor(
    maxIdle: number,
    private readonly evict: (value: Value) => void,
  ) {
    this.maxIdle = Number.isFinite(maxIdle) ? Math.max(0, Math.floor(maxIdle)) : 0;
  }

  get size(): number {
    return this.entries.size;
  }

  acquire(key: string, make: () => Value): Value {
    const known = this.entries.get(key);
    const entry = known ?? { value: make(), uses: 0 };
    if (!known) this.entries.set(key, entry);
    entry.uses++;
    return entry.value;
  }

  release(key: string): boolean {
    const entry = this.entries.get(key);
    if (!entry || entry.uses === 0) return false;
    if (--entry.uses > 0) return true;
    // To the end: those idle for longest go first.
    this.entries.delete(key);
    this.entries.set(key, entry);
    this.evictIdleOverflow();
    return true;
  }

  evictIdleOverflow(): void {
    let excess = [...this.entries.values()].filter(({ uses }) => uses === 0).length - this.maxIdle;
    for (const [key, { value, uses }] of this.entries) {
      if (excess <= 0) return;
      if (uses > 0) continue;
      this.entries.delete(key);
      this.evict(value);
      excess--;
    }
  }

  drain(): Value[] {
    const values = Array.from(this.entries.values(), ({ value }) => value);
    this.entries.clear();
    return values;
  }
}

const IDLE_PAIRS = 8;
export const weaponGlowTexturePool = new WeaponVfxPool<GlowTextures>(IDLE_PAIRS, ({ glow, albedo }) => {
  glow.dispose();
  albedo.dispose();
});
