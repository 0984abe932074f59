// Plays the particle recipes at units and points.
import { Vector3 } from 'three';
import type { Id, School } from '../../game/content/shared/constants';
import type { Pos } from '../../game/content/shared/geometry';
import { clamp } from '../../game/content/shared/numbers';
import type { VfxHost } from './host';
import type { Look, VfxEmitter } from './vfxEmitter';
import { BURSTS, RECIPES, type Recipe, type RecipeName } from './visuals/bursts';
import { schoolLook } from './visuals/palettes';
import { BEAM_DOT, DUST, FIREWORK, SPLASH, STREAMS, type StreamName } from './visuals/streams';

const [from, to, point] = [new Vector3(), new Vector3(), new Vector3()];
const tinted: Look = { color: 0, accent: 0, mote: 'sparkle' };

/** A look for one call. */
export function lookOf(colour: number, accent = colour): Look {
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

  burst(at: Pos, school: School, count = 18, power = 1, look = schoolLook(school)): void {
    const spray = school === 'physical' ? BURSTS.sparks : BURSTS.motes;
    this.emitter.spray(spray, at, look, power, this.emitter.scaledCount(count));
  }

  /** A line of motes between two units, bowed upward by `arch` yards. */
  beam(sourceId: Id, targetId: Id, look: Look, arch = 0): void {
    if (!this.host.anchorOf(sourceId, 0.62, from) || !this.host.anchorOf(targetId, 0.55, to)) return;
    const yards = from.distanceTo(to);
    if (yards <= 0.001) return;
    const steps = clamp(Math.ceil(yards / 0.8), 8, 30);
    for (let k = 0; k <= steps; k++) {
      point.lerpVectors(from, to, k / steps).y += arch * Math.sin((Math.PI * k) / steps);
      this.emitter.spray(BEAM_DOT, point, look);
    }
  }

  /** `strength` 1 is a body that walks into the water. */
  waterSplash(at: Pos, strength = 1): void {
    const force = clamp(strength, 0.35, 2.6);
    const count = clamp(Math.round(4 + 6 * force + 8 * Math.max(0, force - 1.5)), 4, 26);
    this.emitter.spray(SPLASH, at, tinted, force, this.emitter.scaledCount(count));
  }

  groundPuff(at: Pos, strength: number): void {
    const force = clamp(strength, 0, 1);
    this.emitter.spray(DUST, at, tinted, 0.5 + force, this.emitter.scaledCount(2 + 7 * force));
  }

  fireworkBurst(
    at: Pos,
    [first = 0xffd14d, second = first]: readonly number[],
    count = FIREWORK.count,
    scale = 1,
  ): void {
    this.emitter.spray(FIREWORK, at, lookOf(first, second), scale, this.emitter.scaledCount(count));
  }
}
