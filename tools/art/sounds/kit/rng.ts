import { fnv1aHash, SeededRandom } from '../../../../src/game/content/shared/random';

/** Seeded by a name, so that a sound has the same bytes on every run; another name is another take of it. */
export class Rng extends SeededRandom {
  constructor(name: string) {
    super(fnv1aHash(name));
  }

  /** Spread evenly to the ear: as many values between 100 and 200 as between 1,000 and 2,000. */
  logRange(low: number, high: number): number {
    return low * (high / low) ** this.next();
  }

  /** A factor near 1. */
  around(spread: number): number {
    return 1 + (this.next() * 2 - 1) * spread;
  }

  /** Bell-shaped around 0, spread about 0.6. */
  normal(): number {
    return this.next() + this.next() + this.next() + this.next() - 2;
  }
}
