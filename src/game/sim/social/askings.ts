// How often one player may ask another for something. Whoever is asked hears nobody else meanwhile, so a pest who asked again
// and again would keep all others from him.

export const INVITATION_SECONDS = 30;
/** Of one asker at once. */
const MOST_OPEN = 5;
/** Before he asks the same player again: after the first question in a row that comes to nothing, the second … */
const PAUSES = [0, 30, 120, 600]; // seconds
const FORGOTTEN_AFTER = 3600; // seconds

interface Asking {
  isOpen: boolean;
  /** When it was answered, or lapses without an answer. */
  endsAt: number;
  /** How many in a row have had no "yes", this one included. */
  unheeded: number;
}

/** `Key` names a character, so that nobody begins anew by logging out. */
export class Askings<Key> {
  private readonly askers = new Map<Key, Map<Key, Asking>>();
  private sweepAt = 0;

  /** `now` answers seconds. */
  constructor(private readonly now: () => number) {}

  /** Why he may not ask just now: his last question still waits for that player's answer, or he asks too often. */
  refusal(asker: Key, asked: Key): 'pending' | 'tooHasty' | null {
    const last = this.recall(asker, asked);
    if (last && this.isOpen(last)) return 'pending';
    if (last && this.now() < last.endsAt + PAUSES[Math.min(last.unheeded, PAUSES.length) - 1]) return 'tooHasty';
    const open = [...(this.askers.get(asker)?.values() ?? [])].filter((asking) => this.isOpen(asking));
    return open.length >= MOST_OPEN ? 'tooHasty' : null;
  }

  /** Also where the question never arrives: one who is blocked is to notice nothing. */
  ask(asker: Key, asked: Key): void {
    if (this.now() >= this.sweepAt) this.sweep();
    const unheeded = (this.recall(asker, asked)?.unheeded ?? 0) + 1;
    const own = this.askers.get(asker) ?? new Map<Key, Asking>();
    this.askers.set(asker, own.set(asked, { isOpen: true, endsAt: this.now() + INVITATION_SECONDS, unheeded }));
  }

  /** Something that keeps nobody else away, but is heard each time all the same. */
  knock(asker: Key, asked: Key): void {
    if (this.refusal(asker, asked) === 'pending') return;
    this.ask(asker, asked);
    this.end(asker, asked);
  }

  accept(asker: Key, asked: Key): void {
    this.askers.get(asker)?.delete(asked);
  }

  /** He has said no, or nobody waits for an answer any more. */
  end(asker: Key, asked: Key): void {
    const asking = this.recall(asker, asked);
    if (asking && this.isOpen(asking)) Object.assign(asking, { isOpen: false, endsAt: this.now() });
  }

  /** Of one who leaves the world: what he has asked, and what he was asked. */
  endAllOf(key: Key): void {
    for (const [asker, own] of this.askers)
      for (const asked of asker === key ? own.keys() : [key]) this.end(asker, asked);
  }

  /** It holds until its last moment is over, as an invitation does. */
  private isOpen({ isOpen, endsAt }: Asking): boolean {
    return isOpen && this.now() <= endsAt;
  }

  private recall(asker: Key, asked: Key): Asking | undefined {
    const asking = this.askers.get(asker)?.get(asked);
    return asking && this.now() < asking.endsAt + FORGOTTEN_AFTER ? asking : undefined;
  }

  private sweep(): void {
    for (const [asker, own] of this.askers) {
      for (const asked of own.keys()) if (!this.recall(asker, asked)) own.delete(asked);
      if (own.size === 0) this.askers.delete(asker);
    }
    this.sweepAt = this.now() + FORGOTTEN_AFTER;
  }
}
