// Plays the particle recipes at units and points.
import { Color, Vector3 } from 'three';
import type { Id, School } from '../../game/content/shared/constants';
import type { Pos } from '../../game/content/shared/geometry';
import { clamp, FULL_TURN } from '../../game/content/shared/numbers';
import { between, jitter } from './chance';
import type { VfxHost } from './host';
import type { Look, VfxEmitter } from './vfxEmitter';
import { BURSTS, RECIPES, type Recipe, type RecipeName } from './visuals/bursts';
import { schoolLook } from './visuals/palettes';
import { BEAM_DOT, DUST, SOUL_FIRE, SPLASH, STREAMS, type StreamName } from './visuals/streams';

/**
 * Scratch vectors shared by all calls. `point` is refilled for each particle, so whoever receives
 * it must read it at once.
 */
const [from, to, point] = [new Vector3(), new Vector3(), new Vector3()];
const tint = new Color();
const FLASH_WHITE = 0xfff6e0;
const EXHAUST = { usual: 0x8ed2ff, other: 0xd98aff, otherShare: 0.3 };
const tinted: Look = { color: 0, accent: 0, mote: 'sparkle' };

/** A look for one call. */
export function lookOf(colour: number, accent = colour): Look {
  // Rewrites the one shared look, so a result holds only until the next call. Keep a copy if it
  // must last longer.
  tinted.color = colour;
  tinted.accent = accent;
  return tinted;
}

/** Whatever names a unit does nothing when that unit is gone. */
export class Recipes {
  constructor(
    private readonly emitter: VfxEmitter,
    private readonly host: VfxHost,
  ) {}

  play(name: RecipeName, id: Id, look = schoolLook('holy'), scale = 1): void {
    const { at, sprays }: Recipe = RECIPES[name];
    if (this.host.anchorOf(id, at, point)) for (const spray of sprays) this.emitter.spray(spray, point, look, scale);
  }

  stream(name: StreamName, id: Id, dt: number): void {
    const { at, sprays }: Recipe = STREAMS[name];
    if (this.host.anchorOf(id, at, point)) for (const spray of sprays) this.emitter.stream(spray, point, tinted, dt);
  }

  soulFire(at: Pos, dt: number): void {
    this.emitter.stream(SOUL_FIRE, at, tinted, dt);
  }

  burst(at: Pos, school: School, count = 18, power = 1, look = schoolLook(school)): void {
    const spray = school === 'physical' ? BURSTS.sparks : BURSTS.motes;
    // The scaled count is passed along with the spray, and `power` takes the place of the scale.
    this.emitter.spray(spray, at, look, power, this.emitter.scaledCount(count));
  }

  /** A line of motes between two units, bowed upward by `arch` yards. */
  beam(sourceId: Id, targetId: Id, look: Look, arch = 0): void {
    if (!this.host.anchorOf(sourceId, 0.62, from) || !this.host.anchorOf(targetId, 0.55, to)) return;
    const yards = from.distanceTo(to);
    if (yards <= 0.001) return;
    // About one mote per 0.8 yards: 10 yards give 13 steps and so 14 motes, both ends included.
    // Short beams keep 8 steps, and those beyond 24 yards stay at 30.
    const steps = clamp(Math.ceil(yards / 0.8), 8, 30);
    for (let k = 0; k <= steps; k++) {
      // The sine is 0 at both ends, so the bow leaves the beam fixed to its two units.
      point.lerpVectors(from, to, k / steps).y += arch * Math.sin((Math.PI * k) / steps);
      this.emitter.spray(BEAM_DOT, point, look);
    }
  }

  /** `strength` 1 is a body that walks into the water. */
  waterSplash(at: Pos, strength = 1): void {
    const force = clamp(strength, 0.35, 2.6);
    // Grows faster above a force of 1.5. Strength 1 gives 10 drops; the greatest force, 2.6, would
    // give 28 and is held to 26.
    const count = clamp(Math.round(4 + 6 * force + 8 * Math.max(0, force - 1.5)), 4, 26);
    this.emitter.spray(SPLASH, at, tinted, force, this.emitter.scaledCount(count));
  }

  groundPuff(at: Pos, strength: number, colour: number): void {
    const force = clamp(strength, 0, 1);
    // Strength 0 still raises a little dust, at half scale and a count of 2; strength 1 gives
    // scale 1.5 and 9, before the emitter scales the count.
    this.emitter.spray(DUST, at, lookOf(colour), 0.5 + force, this.emitter.scaledCount(2 + 7 * force));
  }

  /** A flash, a ball of stars in all the colours in turn, and what sinks out of it. */
  fireworkBurst(at: Pos, colours: readonly number[], count = 46, scale = 1): void {
    const { emitter } = this;
    // Takes the colours in turn. With an empty list the index is NaN and the fallback colour
    // serves. It answers the shared `tint`, which the next call overwrites.
    const dip = (turn: number) => tint.setHex(colours[turn % colours.length] ?? 0xffd14d).multiplyScalar(1.8);
    emitter.spawn(at, 0, 0.3, 0, tint.setHex(FLASH_WHITE).multiplyScalar(2.2), 1.5 * scale, 0.2, 0, 'flash');
    for (let k = emitter.scaledCount(count) - 1; k >= 0; k--) {
      const angle = FULL_TURN * Math.random();
      const up = jitter(1);
      const speed = scale * between(6, 8.6);
      // What is left for the horizontal part, so that the direction keeps length 1: with `up` at
      // 0.6 it is 0.8.
      const out = speed * Math.sqrt(1 - up * up);
      // The ball is flattened a little in height and pushed upward by 1.2, whatever the scale.
      const [vx, vy, vz] = [Math.cos(angle) * out, 0.85 * up * speed + 1.2, Math.sin(angle) * out];
      // Each third particle, where `k` divides by 3, is a star and the rest are sparkles.
      const sprite = k % 3 ? 'sparkle' : 'star';
      emitter.spawn(at, vx, vy, vz, dip(k), between(0.4, 0.6), between(0.95, 1.45), 4.5, sprite);
    }
    // The debris is slower, lives longer and comes on top of `count`: 46 stars bring 18 pieces
    // before scaling.
    for (let k = emitter.scaledCount(Math.round(0.4 * count)); k > 0; k--) {
      const angle = FULL_TURN * Math.random();
      const out = scale * between(1.5, 3.5);
      const [vx, vy, vz] = [Math.cos(angle) * out, between(0, 1.5), Math.sin(angle) * out];
      emitter.spawn(at, vx, vy, vz, dip(k), 0.22, between(1.4, 2), 1.6, 'debris');
    }
  }

  /** `at` is the middle of the machine, which looks where `facing` points. */
  mountExhaust({ x, y, z }: Pos, facing: number, dt: number, moving: boolean): void {
    // Facing 0 looks along +z, so the smoke leaves toward -z.
    const [backX, backZ] = [-Math.sin(facing), -Math.cos(facing)];
    const speed = moving ? 3.2 : 1.1;
    // 34 and 12 are puffs a second; `dt` turns them into this frame's number, so the density
    // doesn't hang on the frame rate.
    for (let k = this.emitter.emitCount(moving ? 34 : 12, dt); k > 0; k--) {
      point.set(x + 1.1 * backX + jitter(0.15), y + 0.85 + jitter(0.125), z + 1.1 * backZ + jitter(0.15));
      tint.setHex(Math.random() < EXHAUST.otherShare ? EXHAUST.other : EXHAUST.usual);
      this.emitter.spawn(
        point,
        backX * speed + jitter(0.3),
        between(0.25, 0.65),
        backZ * speed + jitter(0.3),
        tint,
        between(0.28, 0.48),
        between(0.5, 0.8),
        0,
        'sparkle',
      );
    }
  }
}
