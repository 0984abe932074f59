export interface Timed {
  active: boolean;
  /** Seconds; below 0 while it waits for its start. */
  age: number;
  life: number;
  /** It concerns the player, and is the last to give way. */
  precious: boolean;
}

/** A fixed number of records, used in turn: one more than there are replaces the oldest. */
export class Slots<Fields extends object> {
  readonly all: (Fields & Timed)[];
  private next = 0;

  constructor(capacity: number, make: () => Fields) {
    this.all = Array.from({ length: capacity }, () =>
      Object.assign(make(), { active: false, age: 0, life: 1, precious: false }),
    );
  }

  get activeCount(): number {
    let count = 0;
    for (const slot of this.all) if (slot.active) count++;
    return count;
  }

  /** The one that `take` would give: a free one if there is any, else one that isn't precious. */
  peek(): Fields & Timed {
    const { all } = this;
    for (let k = 0; k < all.length; k++) {
      const slot = all[(this.next + k) % all.length];
      if (!slot.active) return slot;
    }
    for (let k = 0; k < all.length; k++) {
      const slot = all[(this.next + k) % all.length];
      if (!slot.precious) return slot;
    }
    return all[this.next];
  }

  take(life: number, delay = 0, precious = false): Fields & Timed {
    const slot = this.peek();
    this.next = (this.all.indexOf(slot) + 1) % this.all.length;
    slot.active = true;
    slot.age = -delay;
    slot.life = life;
    slot.precious = precious;
    return slot;
  }

  clear(): void {
    for (const slot of this.all) slot.active = false;
  }
}

/** Ages a slot, and says whether it is to be drawn. */
export function lives(slot: Timed, dt: number): boolean {
  if (!slot.active) return false;
  slot.age += dt;
  slot.active = slot.age < slot.life;
  return slot.active && slot.age >= 0;
}
