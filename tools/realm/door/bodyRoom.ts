import { crowdsOf, Held } from '../households';
import { MAX_BODY_BYTES } from '../routes/request';

const MB = 1024 * 1024;
/** Of bodies that have arrived in part or whole, and are still needed. */
export const MOST_HELD = { household: 32 * MB, all: 192 * MB };

/** What one request holds of the room for bodies. */
export interface Holding {
  /** False when there is no room for so many bytes more. */
  add(bytes: number): boolean;
  release(): void;
}

/** Counts what has come, and not what was announced: an announcement costs nothing, and would keep others out. */
export class BodyRoom {
  private readonly held = new Held();
  private bytes = 0;

  /** `address` is the caller's. */
  holdFor(address: string): Holding {
    const crowds = crowdsOf(address);
    let own = 0;
    const change = (bytes: number) => {
      own += bytes;
      this.bytes += bytes;
      this.held.change(crowds, bytes);
    };
    return {
      add: (bytes) => {
        // What most routes take always has room, or a few uploads that hang would keep a whole household from signing in.
        const isLarge = own + bytes > MAX_BODY_BYTES;
        const all = this.held.by(crowds) + bytes;
        // Who comes last has his share all the same, however much the others hold.
        const isFull = this.bytes + bytes > MOST_HELD.all && all > MOST_HELD.all / Math.max(1, this.held.holders);
        if (isLarge && (all > MOST_HELD.household || isFull)) return false;
        change(bytes);
        return true;
      },
      release: () => change(-own),
    };
  }
}
