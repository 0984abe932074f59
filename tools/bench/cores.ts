import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';

/** The machine's, by number. */
export function coresAtHand(): number[] {
  try {
    const [, list] = /^Cpus_allowed_list:\s*(.*)$/m.exec(readFileSync('/proc/self/status', 'utf8')) ?? ['', '0'];
    return list.split(',').flatMap((range) => {
      const [first, last = first] = range.split('-').map(Number);
      return Array.from({ length: last - first + 1 }, (_, index) => first + index);
    });
  } catch {
    // Only Linux tells.
    return Array.from({ length: availableParallelism() }, (_, index) => index);
  }
}

/** From now on a process, and all that it starts, leaves the other cores alone. Where there is no `taskset` nothing holds it. */
export function keepTo(cores: readonly number[], pid = process.pid): void {
  spawnSync('taskset', ['-acp', cores.join(), `${pid}`]);
}

/** Hands out the machine's cores, so that what is measured side by side stays out of each other's way. */
export class Cores {
  private readonly count: number;
  private readonly waiting: { wanted: number; start: (lent: number[]) => void }[] = [];

  constructor(private readonly free = coresAtHand()) {
    this.count = free.length;
  }

  async lend<Result>(cores: number, task: (lent: readonly number[]) => Promise<Result>): Promise<Result> {
    const wanted = Math.min(cores, this.count);
    const lent = await new Promise<number[]>((start) => {
      this.waiting.push({ wanted, start });
      this.handOut();
    });
    try {
      return await task(lent);
    } finally {
      this.free.push(...lent);
      this.handOut();
    }
  }

  /** In the order of asking, but nobody waits for cores that whoever is before him can't use yet. */
  private handOut(): void {
    for (const asker of [...this.waiting]) {
      if (asker.wanted > this.free.length) continue;
      this.waiting.splice(this.waiting.indexOf(asker), 1);
      asker.start(this.free.splice(0, asker.wanted));
    }
  }
}
