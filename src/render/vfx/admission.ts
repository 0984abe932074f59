// A crowded fight must not flood the frame: every effect asks for its place, and is told how much of it to draw.
import type { Id } from '../../game/content/shared/constants';
import { clamp } from '../../game/content/shared/numbers';
import type { SpellVisualSpec } from './visuals/spellVisual';

/** In full, reduced, or dropped to a plain burst. */
export type Tier = 0 | 1 | 2;

const WINDOW = 1; // seconds
/** Effects a second; from half as many on they are reduced. */
const LIMITS = { all: 40, caster: 12, accents: 8 };
const PRUNE_FROM = 64; // casters

class Stamps {
  private readonly times: Float64Array;
  private head = 0;

  constructor(limit: number) {
    this.times = new Float64Array(limit).fill(-Infinity);
  }

  /** How much of the limit is used up, 0 to 1. */
  load(now: number): number {
    let recent = 0;
    for (const time of this.times) if (time > now - WINDOW) recent++;
    return recent / this.times.length;
  }

  record(now: number): void {
    this.times[this.head] = now;
    this.head = (this.head + 1) % this.times.length;
  }
}

export class VfxAdmissionBudget {
  readonly casters = new Map<Id, Stamps>();
  private readonly globalTimes = new Stamps(LIMITS.all);
  private readonly accentTimes = new Stamps(LIMITS.accents);

  /** What `admit` would answer. */
  peek(casterId: Id, now: number): Tier {
    const load = Math.max(this.globalTimes.load(now), this.casters.get(casterId)?.load(now) ?? 0);
    return load >= 1 ? 2 : load >= 0.5 ? 1 : 0;
  }

  admit(casterId: Id, now: number): Tier {
    let own = this.casters.get(casterId);
    if (!own) {
      if (this.casters.size >= PRUNE_FROM)
        for (const [id, stamps] of this.casters) if (stamps.load(now) === 0) this.casters.delete(id);
      own = new Stamps(LIMITS.caster);
      this.casters.set(casterId, own);
    }
    const tier = this.peek(casterId, now);
    if (tier === 2) return tier;
    this.globalTimes.record(now);
    own.record(now);
    return tier;
  }

  /** For the small things: a pulse, the trace of a plain swing, the sparks of a hit. */
  admitAccent(now: number): boolean {
    if (this.accentTimes.load(now) >= 1) return false;
    this.accentTimes.record(now);
    return true;
  }
}

export interface VfxProfile {
  projScale: number;
  volley: number;
  burstCount: number;
  burstPower: number;
}

const PLAIN_SPARKS = 14;
const MOST_BURST_POWER = 2.2;

export function resolveVfxProfile(
  spec: SpellVisualSpec,
  quality: number,
  tier: Tier = 0,
  sparkShare = 1,
  powerShare = 1,
): VfxProfile {
  const { power = 1, bolt, impact } = spec;
  const sparks = (impact?.sparks ?? PLAIN_SPARKS) * sparkShare * (0.4 + 0.6 * quality) * (tier === 1 ? 0.5 : 1);
  return {
    projScale: clamp((bolt?.headScale ?? 1) * (0.7 + 0.3 * power), 0.5, 2),
    volley: tier === 2 ? 1 : Math.round(clamp(bolt?.volley ?? 1, 1, 4)),
    burstCount: Math.round(clamp(sparks, 4, tier === 2 ? 6 : 60)),
    burstPower: tier === 2 ? 1 : clamp(power * powerShare, 0.1, MOST_BURST_POWER),
  };
}

export function resolveHitVfxProfile(
  spec: SpellVisualSpec,
  crit: boolean,
  quality: number,
  tier: Tier = 0,
): VfxProfile {
  return resolveVfxProfile(spec, quality, tier, 0.35 * (crit ? 1.6 : 1), crit ? 1.25 : 0.85);
}
