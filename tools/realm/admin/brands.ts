// The mark of a cheater, which all can see. It runs out with time played, on whichever of his characters.
import { CHEATER_MARK } from '../../../src/game/sim/dev/cheaterMark';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { Store } from '../store/store';
import type { LiveRealm } from '../wire/liveRealm';

/** How often the rest is written down; a crash gives back no more than this. */
const KEPT_EVERY = 60; // seconds

export class Brands {
  /** By account, the seconds that are left. */
  private readonly left: Map<number, number>;

  constructor(
    private readonly store: Store,
    private readonly realms: () => readonly LiveRealm[],
  ) {
    this.left = new Map(store.standings.branded().map(({ accountId, secondsLeft }) => [accountId, secondsLeft]));
  }

  secondsLeft(accountId: number): number | null {
    return this.left.get(accountId) ?? null;
  }

  set(accountId: number, seconds: number): void {
    this.left.set(accountId, seconds);
    this.show(accountId, seconds);
  }

  lift(accountId: number): void {
    this.left.delete(accountId);
    this.show(accountId, 0);
  }

  /** Once a second. A match or a death may have taken the mark off, so it is looked for each time. */
  beat(): void {
    for (const [accountId, before] of this.left) {
      if (!this.realms().some((live) => live.hasInWorld(accountId))) continue;
      const seconds = before - 1;
      if (seconds <= 0) {
        this.lift(accountId);
        this.store.standings.change(accountId, { brandSeconds: null, brandReason: null, brandedAt: null });
        continue;
      }
      this.left.set(accountId, seconds);
      if (seconds % KEPT_EVERY === 0) this.store.standings.change(accountId, { brandSeconds: seconds });
      this.show(accountId, seconds, ({ auras }) => !auras.some(({ id }) => id === CHEATER_MARK));
    }
  }

  private show(accountId: number, seconds: number, to: (unit: Entity) => boolean = () => true): void {
    for (const live of this.realms())
      for (const { pid, viewer } of live.peopleOf(accountId))
        if (to(viewer.unit)) live.world.setCheaterMark(seconds, pid);
  }
}
