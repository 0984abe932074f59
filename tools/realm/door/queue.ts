/** Each household has its turn before any has a second, or a few could keep all others waiting. */
export class Queue<Thing> {
  private readonly waiting = new Map<string, Thing[]>();

  get isEmpty(): boolean {
    return this.waiting.size === 0;
  }

  add(household: string, thing: Thing): void {
    const own = this.waiting.get(household);
    if (own) own.push(thing);
    else this.waiting.set(household, [thing]);
  }

  take(most: number): Thing[] {
    const taken: Thing[] = [];
    // Whoever is set anew comes last.
    for (const [household, [first, ...others]] of this.waiting) {
      if (taken.length === most) break;
      taken.push(first);
      this.waiting.delete(household);
      if (others.length > 0) this.waiting.set(household, others);
    }
    return taken;
  }
}
