// An area that the world tells of by its pulses. Any of them can begin it, so that who comes late sees it too,
// and it is given up when they stop.
import { Vector3 } from 'three';
import { abilityDefs } from '../../../../game/content/abilities/abilityDefs';
import { findEffect } from '../../../../game/content/abilities/effect';
import type { Id } from '../../../../game/content/shared/constants';
import type { Tier } from '../../admission';
import { Slots } from '../../pools/slots';
import type { GroundCue } from '../show';
import type { ShowStage } from './showStage';

/** Seconds by which a pulse may be late, and that an area lasts at least after one. */
const SLACK = 0.6;

export type PulsingArea = PulsingAreas['slots']['all'][number];

export class PulsingAreas {
  readonly slots = new Slots(8, () => ({
    at: new Vector3(),
    radius: 1,
    duration: 1,
    sourceId: -1,
    tier: 0 as Tier,
    pulsedAt: 0,
  }));
  /** Seconds, as the ability's row has them. */
  readonly duration: number;
  private readonly interval: number;

  constructor(
    private readonly stage: ShowStage,
    private readonly abilityId: string,
  ) {
    const { duration = 1, interval = 1 } = findEffect(abilityDefs[abilityId].effects, 'groundAoE') ?? {};
    this.duration = duration;
    this.interval = interval;
  }

  /** Begins the cue's area, or renews it. `duration` is for one that doesn't last as long as its row says. */
  keep({ fx, x, z, radius, sourceId = -1 }: GroundCue, duration = this.duration): PulsingArea | undefined {
    const { stage, abilityId } = this;
    if (!radius) return undefined;
    const isCast = fx !== 'tick';
    const isSame = (area: PulsingArea) => area.sourceId === sourceId && area.at.x === x && area.at.z === z;
    let area = isCast ? undefined : this.slots.all.find((old) => old.active && isSame(old));
    if (!area) {
      const tier = stage.admit(sourceId, abilityId);
      area = Object.assign(this.slots.take(0, 0, stage.concernsPlayer(sourceId)), { radius, duration, sourceId, tier });
      stage.onGround(area.at, x, z);
    }
    area.pulsedAt = area.age;
    area.life = Math.min(Math.max(area.duration, area.age + SLACK), area.age + this.interval + SLACK);
    if (isCast) stage.gesture(sourceId, abilityId);
    if (area.tier < 2) stage.sound(isCast ? 'impact' : 'pulse', abilityId, area.at);
    return area;
  }

  endOf(sourceId: Id): void {
    for (const area of this.slots.all) if (area.sourceId === sourceId) area.active = false;
  }
}
