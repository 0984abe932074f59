import { householdOf } from './callerAddress';

/** Heavy work, so much at once. Each household has its turn before any has a second, or a few could keep all others waiting. */
export class Turns {
  private running = 0;
  private readonly waiting = new Map<string, (() => void)[]>();

  constructor(private readonly atOnce: number) {}

  async take<Result>(address: string, work: () => Promise<Result>): Promise<Result> {
    // Who finishes hands his place straight to the next.
    if (this.running < this.atOnce) this.running++;
    else {
      const household = householdOf(address);
      const before = this.waiting.get(household) ?? [];
      await new Promise<void>((begin) => this.waiting.set(household, [...before, begin]));
    }
    try {
      return await work();
    } finally {
      const next = this.next();
      if (next) next();
      else this.running--;
    }
  }

  private next(): (() => void) | undefined {
    const [household, turns] = this.waiting.entries().next().value ?? [];
    if (household === undefined || !turns) return undefined;
    this.waiting.delete(household);
    const next = turns.shift();
    if (turns.length > 0) this.waiting.set(household, turns);
    return next;
  }
}
