import type { SeededRandom } from '../../../src/game/content/shared/random';

/** One file of the game's art. A family's module exports its list as `rows`. */
export interface ArtRow {
  /** Site-rooted address, as the client asks for it. */
  path: string;
  /** 1 is all that the start screens and the first zone load. */
  wave: number;
  /** Rough seconds on one core; the build starts the slow ones first. */
  cost?: number;
  /** Paths of other rows' files that it is made from. It is made anew when one of them changes. */
  from?: readonly string[];
  /** The generator is seeded by the path: the same bytes on every run. */
  make(random: SeededRandom, sources?: readonly Uint8Array[]): Uint8Array | Promise<Uint8Array>;
}
