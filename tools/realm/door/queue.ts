interface Link<Thing> {
  thing: Thing;
  next?: Link<Thing>;
}

/** Each household has its turn before any has a second, or a few could keep all others waiting. */
export class Queue<Thing> {
  /** Linked, since thousands may wait in one of them, and a long list is moved whole whenever its first leaves. */
  private readonly waiting = new Map<string, { first: Link<Thing>; last: Link<Thing> }>();

  get isEmpty(): boolean {
    return this.waiting.size === 0;
  }

  add(household: string, thing: Thing): void {
    const link: Link<Thing> = { thing };
    const own = this.waiting.get(household);
    if (own) own.last = own.last.next = link;
    else this.waiting.set(household, { first: link, last: link });
  }

  take(most: number): Thing[] {
    const taken: Thing[] = [];
    for (const [household, own] of this.waiting) {
      if (taken.length === most) break;
      taken.push(own.first.thing);
      // Whoever is set anew comes last.
      this.waiting.delete(household);
      if (!own.first.next) continue;
      own.first = own.first.next;
      this.waiting.set(household, own);
    }
    return taken;
  }
}
