import { availableParallelism } from 'node:os';

/** Hands out the machine's cores, so that what is measured side by side stays out of each other's way. */
export class Cores {
  private free: number;
  private readonly waiting: { wanted: number; start: () => void }[] = [];

  constructor(private readonly count = availableParallelism()) {
    this.free = count;
  }

  async lend<Result>(cores: number, task: () => Promise<Result>): Promise<Result> {
    const wanted = Math.min(cores, this.count);
    await new Promise<void>((start) => {
      this.waiting.push({ wanted, start });
      this.handOut();
    });
    try {
      return await task();
    } finally {
      this.free += wanted;
      this.handOut();
    }
  }

  /** Who wants most is next, or small ones would slip past him for ever. */
  private handOut(): void {
    this.waiting.sort((a, b) => b.wanted - a.wanted);
    while (this.waiting.length > 0 && this.waiting[0].wanted <= this.free) {
      const [next] = this.waiting.splice(0, 1);
      this.free -= next.wanted;
      next.start();
    }
  }
}
