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
    for (const [household, own] of this.waiting) {
      if (taken.length === most) break;
      // Behind a proxy that nobody has named all are one household, and thousands wait here: what is left is not copied.
      taken.push(own.shift() as Thing);
      // Whoever is set anew comes last.
      this.waiting.delete(household);
      if (own.length > 0) this.waiting.set(household, own);
    }
    return taken;
  }
}
