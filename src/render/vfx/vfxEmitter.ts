// The particles: a ring of typed arrays, moved here and drawn in one call.
import { Color, type Frustum, Sphere, Vector3 } from 'three';
import type { Pos } from '../../game/content/shared/geometry';
import { FULL_TURN, lerp } from '../../game/content/shared/numbers';
import { jitter, type Range, roll } from './chance';
import { BEHIND_BODY } from './draw/inSight';
import { spriteCells, spriteTraits, type VfxSprite } from './draw/spriteAtlas';
import { SpriteBatch } from './draw/spriteBatch';
import type { VfxUniforms } from './draw/vfxMaterial';

export const PARTICLE_CAPACITY = 4096;

/** The colours of one spell, and the small thing that its school scatters: flames, flakes, leaves. */
export interface Look {
  color: number;
  accent: number;
  mote: VfxSprite;
}

/** A colour and the factor that makes it glow. */
export type Tone = readonly [colour: number | 'main' | 'accent', gain: number];

/** A handful of particles around a point. Sprites and tones are dealt out in turn. */
export interface Spray {
  count: number;
  /** The look's mote where absent. */
  sprites?: readonly VfxSprite[];
  tones?: readonly Tone[];
  /** Spaced evenly over so many turns, rising through `height`; else each lies at random. */
  turns?: number;
  radius?: Range;
  height?: Range;
  /** Yards a second: away from the middle, up, and round about. */
  out?: Range;
  up?: Range;
  swirl?: number;
  size: Range;
  life: Range;
  /** Below 0 they rise faster and faster. */
  gravity?: number;
  /** It frames the body that it is about, and doesn't cover it. */
  behind?: boolean;
}

const TONES: readonly Tone[] = [
  ['main', 1.6],
  ['accent', 1.6],
];
// Fields of a particle.
const [X, Y, Z, VX, VY, VZ, COLOUR, SIZE, LIFE, SPAN, GRAVITY, CELL, ANGLE, TIP, BACK, STRIDE] = [
  0, 1, 2, 3, 4, 5, 6, 9, 10, 11, 12, 13, 14, 15, 18, 19,
];

const tint = new Color();
const bounds = new Sphere();
const heading = new Vector3();
const ANYWHERE = new Vector3();

export class VfxEmitter {
  readonly cloud: SpriteBatch;
  activeCount = 0;
  private share = 1;
  private head = 0;
  private back = 0;
  private readonly data = new Float32Array(PARTICLE_CAPACITY * STRIDE);
  private readonly activeSlots = new Int32Array(PARTICLE_CAPACITY);
  private readonly activeSlotFlags = new Uint8Array(PARTICLE_CAPACITY);

  constructor(uniforms: VfxUniforms) {
    this.cloud = new SpriteBatch('vfx-particles', PARTICLE_CAPACITY, 7, uniforms);
  }

  setQuality(quality: number): void {
    this.share = 0.35 + 0.65 * quality;
  }

  scaledCount(count: number): number {
    return Math.max(1, Math.round(count * this.share));
  }

  /** How many a steady source lets go in this frame. */
  emitCount(perSecond: number, dt: number): number {
    return Math.floor(perSecond * dt * this.share + Math.random());
  }

  /** Takes the next slot of the ring, whether its particle still lives or not. `tip` is where it points, if that matters. */
  spawn(
    at: Pos,
    vx: number,
    vy: number,
    vz: number,
    colour: Color,
    size: number,
    life: number,
    gravity = 0,
    sprite: VfxSprite = 'glowSoft',
    tip: Pos = ANYWHERE,
  ): void {
    const { data, head: slot } = this;
    this.head = (slot + 1) % PARTICLE_CAPACITY;
    if (!this.activeSlotFlags[slot]) this.activeSlots[this.activeCount++] = slot;
    this.activeSlotFlags[slot] = 1;
    const p = slot * STRIDE;
    const cell = spriteCells[sprite];
    data[p + X] = at.x;
    data[p + Y] = at.y;
    data[p + Z] = at.z;
    data[p + VX] = vx;
    data[p + VY] = vy;
    data[p + VZ] = vz;
    colour.toArray(data, p + COLOUR);
    data[p + SIZE] = size;
    data[p + LIFE] = data[p + SPAN] = life;
    data[p + GRAVITY] = gravity;
    data[p + CELL] = cell;
    data[p + ANGLE] = jitter(spriteTraits[cell].points ? 0.25 : Math.PI);
    data[p + TIP] = tip.x;
    data[p + TIP + 1] = tip.y;
    data[p + TIP + 2] = tip.z;
    data[p + BACK] = this.back;
  }

  /** `scale` widens it, quickens it and, by less, enlarges its particles. `count` is taken as it is. */
  spray(spray: Spray, at: Pos, look: Look, scale = 1, count = this.scaledCount(spray.count)): void {
    const { sprites, tones = TONES, turns, height = 0, swirl = 0 } = spray;
    this.back = spray.behind ? BEHIND_BODY : 0;
    const first = count < spray.count ? Math.floor(Math.random() * 12) : 0;
    for (let k = 0; k < count; k++) {
      const angle = turns ? (FULL_TURN * turns * k) / count : FULL_TURN * Math.random();
      const sin = Math.sin(angle);
      const cos = Math.cos(angle);
      const radius = scale * roll(spray.radius ?? 0);
      const out = scale * roll(spray.out ?? 0);
      const rise = turns && typeof height !== 'number' ? lerp(height[0], height[1], k / count) : roll(height);
      const [colour, gain] = tones[(first + k) % tones.length];
      tint.setHex(colour === 'main' ? look.color : colour === 'accent' ? look.accent : colour).multiplyScalar(gain);
      this.spawn(
        heading.set(at.x + sin * radius, at.y + rise, at.z + cos * radius),
        sin * out + cos * swirl,
        roll(spray.up ?? 0),
        cos * out - sin * swirl,
        tint,
        roll(spray.size) * Math.sqrt(Math.min(scale, 2)),
        roll(spray.life),
        spray.gravity,
        sprites?.[(first + k) % sprites.length] ?? look.mote,
      );
    }
    this.back = 0;
  }

  /** For a source that runs: `count` is then particles a second. */
  stream(spray: Spray, at: Pos, look: Look, dt: number, scale = 1): void {
    this.spray(spray, at, look, scale, this.emitCount(spray.count, dt));
  }

  update(dt: number): void {
    const { data, activeSlots } = this;
    let kept = 0;
    for (let k = 0; k < this.activeCount; k++) {
      const slot = activeSlots[k];
      const p = slot * STRIDE;
      data[p + LIFE] -= dt;
      data[p + VY] -= data[p + GRAVITY] * dt;
      data[p + X] += data[p + VX] * dt;
      data[p + Y] += data[p + VY] * dt;
      data[p + Z] += data[p + VZ] * dt;
      if (data[p + LIFE] > 0) activeSlots[kept++] = slot;
      else this.activeSlotFlags[slot] = 0;
    }
    this.activeCount = kept;
  }

  /** Packs the particles that can be seen. */
  prepareDraw(frustum: Frustum): void {
    const { data, cloud } = this;
    cloud.beginFrame();
    for (let k = 0; k < this.activeCount; k++) {
      const p = this.activeSlots[k] * STRIDE;
      const left = data[p + LIFE] / data[p + SPAN];
      const { swell, points } = spriteTraits[data[p + CELL]];
      // Not by `fromArray`: it serves every kind of array, and boxes each number on the way.
      const { x, y, z } = bounds.center.set(data[p + X], data[p + Y], data[p + Z]);
      bounds.radius = data[p + SIZE] * lerp(1, swell, (1 - left) ** (swell < 1 ? 2 : 1));
      if (!frustum.intersectsSphere(bounds)) continue;
      const alpha = Math.min(1, (swell > 1 ? 1.5 : 4) * left);
      const tip = p + (points === 'ahead' ? VX : TIP);
      heading.set(data[tip], data[tip + 1], data[tip + 2]);
      tint.r = data[p + COLOUR];
      tint.g = data[p + COLOUR + 1];
      tint.b = data[p + COLOUR + 2];
      // It may have flown toward the eye since.
      cloud.setBack = data[p + BACK] * (2 - left);
      cloud.write(x, y, z, tint, bounds.radius, data[p + CELL], alpha, data[p + ANGLE], heading);
    }
    cloud.commit();
  }

  clear(): void {
    this.activeCount = 0;
    this.activeSlotFlags.fill(0);
  }
}
