// The small arithmetic of timelines.
import type { Id } from '../../../../game/content/shared/constants';
import { smoothstep } from '../../../../game/content/shared/numbers';
import type { Aura } from '../../../../game/sim/world/aura';
import type { Timed } from '../../pools/slots';

export const ease = (share: number): number => smoothstep(0, 1, share);

/** Whether the step that has just aged a slot by `dt` has passed a mark. */
export const passes = ({ age }: Timed, dt: number, mark: number): boolean => age - dt < mark && mark <= age;

/** The same share, 0 to 1, for the same number. */
export function hash(value: number): number {
  const wave = 43_758.5453 * Math.sin(12.9898 * value + 78.233);
  return wave - Math.floor(wave);
}

const PRUNE_FROM = 32;
/** Seconds. A state that wasn't drawn for longer has ended meanwhile. */
const GAP = 0.3;

/** How long each unit has borne a state, by the picture's clock: the world's own moves in steps of a tick. */
export class Onsets {
  private readonly seen = new Map<Id, { since: number; last: number }>();

  /** One who comes late finds the state as old as it is. */
  ageOf(id: Id, { duration, remaining }: Pick<Aura, 'duration' | 'remaining'>, now: number): number {
    let onset = this.seen.get(id);
    if (!onset || now - onset.last > GAP) {
      if (this.seen.size > PRUNE_FROM)
        for (const [other, { last }] of this.seen) if (now - last > GAP) this.seen.delete(other);
      onset = { since: now - Math.max(0, duration - remaining), last: now };
      this.seen.set(id, onset);
    }
    onset.last = now;
    return now - onset.since;
  }
}
