import { Queue } from './door/queue';
import { laneOf } from './households';

/** Heavy work, so much at once. */
export class Turns {
  private running = 0;
  private readonly known = new Queue<() => void>();
  private readonly others = new Queue<() => void>();
  private isForKnown = true;

  constructor(private readonly atOnce: number) {}

  /** Every other turn is for those who are known, so that strangers can't keep them waiting, nor they all strangers. */
  async take<Result>(address: string, work: () => Promise<Result>, isKnown = false): Promise<Result> {
    // Who finishes hands his place straight to the next.
    if (this.running < this.atOnce) this.running++;
    else
      await new Promise<void>((begin) => {
        (isKnown ? this.known : this.others).add(laneOf(address), begin);
      });
    try {
      return await work();
    } finally {
      const next = this.next();
      if (next) next();
      else this.running--;
    }
  }

  private next(): (() => void) | undefined {
    const queues = this.isForKnown ? [this.known, this.others] : [this.others, this.known];
    const queue = queues.find(({ isEmpty }) => !isEmpty);
    this.isForKnown = queue !== this.known;
    return queue?.take(1)[0];
  }
}
