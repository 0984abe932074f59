// What follows a spell's landing by some tenths of a second, and needs nothing more of its show.
import { Vector3 } from 'three';
import type { Pos } from '../../game/content/shared/geometry';
import type { AbilityFxLayer } from './abilityFxLayer';
import { jitter } from './chance';
import type { SpellVisual } from './visuals/spellVisual';

interface Beat {
  /** Null while its place is free. */
  spec: SpellVisual | null;
  kind: BeatKind;
  delay: number;
  /** Yards. */
  size: number;
  readonly at: Vector3;
  readonly from: Vector3;
}

const CAPACITY = 48;
const top = new Vector3();

export type BeatKind = 'burst' | 'pillar' | 'orbital';

const BEATS: Record<BeatKind, (fx: AbilityFxLayer, beat: Beat, spec: SpellVisual) => void> = {
  burst(fx, { at, size }, spec) {
    fx.burstAt(at, spec, 10, size, 'sparks');
    fx.rings.spawn(at, 0.9 * size, 0.35, spec.accent, 1.6, true);
  },
  pillar(fx, { at, size }, spec) {
    at.y = fx.host.groundAt(at.x, at.z);
    fx.pillars.spawn(at, 0.12 * size, size, spec.color, 0.7).encloses = true;
    top.set(at.x + jitter(0.25), at.y + size, at.z + jitter(0.25));
    fx.ribbons.spawnBoltPoints(at, top, spec.color, 0.28, 0.07, 0.8);
    fx.burstAt(at, spec, 7, 1.3, 'embers');
  },
  orbital(fx, { at, from }, spec) {
    fx.ribbons.spawnBoltPoints(from, at, spec.color, 0.25, 0.09, 0.25);
    fx.burstAt(at, spec, 8, 1.3, 'sparks');
  },
};

export class Beats {
  private readonly all = Array.from(
    { length: CAPACITY },
    (): Beat => ({ spec: null, kind: 'burst', delay: 0, size: 1, at: new Vector3(), from: new Vector3() }),
  );

  constructor(private readonly fx: AbilityFxLayer) {}

  /** With all places taken it is dropped. */
  scheduleBeat(delay: number, kind: BeatKind, spec: SpellVisual, at: Pos, size: number, from = at): void {
    const beat = this.all.find((held) => held.spec === null);
    if (!beat) return;
    Object.assign(beat, { spec, kind, delay, size });
    beat.at.copy(at);
    beat.from.copy(from);
  }

  update(dt: number): void {
    for (const beat of this.all) {
      const { spec } = beat;
      beat.delay -= dt;
      if (!spec || beat.delay > 0) continue;
      beat.spec = null;
      BEATS[beat.kind](this.fx, beat, spec);
      this.fx.countPrimitive(spec.id, 2);
    }
  }

  clear(): void {
    for (const beat of this.all) beat.spec = null;
  }
}
