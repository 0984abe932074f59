// What stands in the air for a moment: bursts, columns of light, spikes of ice and stone.
import { Vector3 } from 'three';
import type { Pos } from '../../../game/content/shared/geometry';
import type { ShapeBatch } from '../draw/shapeBatch';
import { lives, Slots } from './slots';

export type FlipbookStyle = 'flame' | 'shatter' | 'electric' | 'void' | 'verdant' | 'radiance' | 'shell';

const CLIP_SECONDS = 0.55;
const BEHIND_BODY = 0.6; // yards
const ENCLOSING_OPACITY = 0.5;
/** A burst wider than this many yards thins out, so that its victim is still seen. */
const OPAQUE_SIZE = 2.6;
/** All of them clear from their start, the wide ones sooner. */
const fadeOf = (size: number): number => (size > OPAQUE_SIZE ? 2 : 1);
/** The share of a burst after which smoke shows. */
const SMOKE_FROM = 0.4;
const SMOKE = 0x787c88;
const top = new Vector3();

export class FlipbookPool {
  readonly slots = new Slots(12, () => ({
    at: new Vector3(),
    size: 1,
    colour: 0,
    hdr: 1,
    style: 'flame' as FlipbookStyle,
    seed: 0,
    opacity: 1,
  }));

  spawn(at: Pos, size: number, colour: number, hdr: number, style: FlipbookStyle, delay = 0) {
    const clip = this.slots.take(CLIP_SECONDS, delay);
    clip.at.copy(at);
    clip.size = size;
    clip.colour = colour;
    clip.hdr = hdr;
    clip.style = style;
    clip.seed = Math.random();
    clip.opacity = style === 'shell' ? 1 : Math.min(1, OPAQUE_SIZE / size);
    return clip;
  }

  update(dt: number, air: ShapeBatch): void {
    for (const clip of this.slots.all) {
      if (!lives(clip, dt)) continue;
      const share = clip.age / clip.life;
      const radius = 0.5 * clip.size * (0.65 + 0.55 * (1 - (1 - share) ** 3));
      const smoke = clip.style === 'shell' ? 0 : 2.5 * (share - SMOKE_FROM) * (1 - share);
      if (smoke > 0) air.brush('smoke', SMOKE, 1, smoke * clip.opacity, share, clip.seed).backdrop(clip.at, radius);
      const left = clip.style === 'shell' ? Math.min(1, (1 - share) / 0.3) : (1 - share) ** fadeOf(clip.size);
      air.brush(clip.style, clip.colour, clip.hdr, clip.opacity * left, share, clip.seed);
      if (clip.style === 'shell') air.billboard(clip.at, radius);
      else air.backdrop(clip.at, radius);
    }
  }
}

export class PillarPool {
  readonly slots = new Slots(20, () => ({
    at: new Vector3(),
    radius: 1,
    height: 1,
    colour: 0,
    falls: false,
    /** Is drawn behind whoever stands in it, not over him. */
    encloses: false,
  }));

  /** One that `falls` comes down from the sky; others shoot up from the ground. */
  spawn(at: Pos, radius: number, height: number, colour: number, seconds: number, falls = false) {
    const pillar = this.slots.take(seconds);
    pillar.at.copy(at);
    pillar.radius = radius;
    pillar.height = height;
    pillar.colour = colour;
    pillar.falls = falls;
    pillar.encloses = false;
    return pillar;
  }

  update(dt: number, air: ShapeBatch): void {
    for (const pillar of this.slots.all) {
      if (!lives(pillar, dt)) continue;
      const share = pillar.age / pillar.life;
      const rise = Math.min(1, share / 0.12);
      const radius = pillar.radius * (pillar.falls ? 1.2 - 0.7 * share : 0.85 + 0.3 * share);
      top.copy(pillar.at).y += pillar.height * (pillar.falls ? 1 : 0.25 + 0.75 * rise);
      air.brush(
        'pillar',
        pillar.colour,
        1.7,
        rise * Math.min(1, (1 - share) / 0.4) * (pillar.encloses ? ENCLOSING_OPACITY : 1),
        pillar.falls ? -1 : 1,
        pillar.at.x % 1,
      );
      air.post(pillar.at, top, radius, pillar.encloses ? -BEHIND_BODY : radius);
    }
  }
}

export class SpikePool {
  readonly slots = new Slots(64, () => ({ at: new Vector3(), reach: new Vector3(), colour: 0, gleam: 0 }));

  /** Grows from `at` by `reach`; ice gleams, stone doesn't. */
  spawn(at: Pos, reach: Pos, colour: number, gleam: number, seconds: number, delay: number): void {
    const spike = this.slots.take(seconds, delay);
    spike.at.copy(at);
    spike.reach.copy(reach);
    spike.colour = colour;
    spike.gleam = gleam;
  }

  update(dt: number, air: ShapeBatch): void {
    for (const spike of this.slots.all) {
      if (!lives(spike, dt)) continue;
      const grown = Math.min(1, spike.age / 0.08, (spike.life - spike.age) / 0.25);
      top.copy(spike.at).addScaledVector(spike.reach, grown);
      air.brush('crystal', spike.colour, 1.3, 1, spike.gleam).post(spike.at, top, 0.2 * grown * spike.reach.length());
    }
  }
}
