const nothing: readonly never[] = [];

/** Things listed in every square cell they reach, so that a point asks only those near it. */
export class CellIndex<Item> {
  private readonly cells = new Map<number, Item[]>();

  constructor(private readonly cellSize: number) {}

  add(item: Item, x: number, z: number, reach: number): void {
    const size = this.cellSize;
    for (let column = Math.floor((x - reach) / size); column <= Math.floor((x + reach) / size); column++) {
      for (let row = Math.floor((z - reach) / size); row <= Math.floor((z + reach) / size); row++) {
        const cell = this.cells.get(column * 65536 + row);
        if (cell) cell.push(item);
        else this.cells.set(column * 65536 + row, [item]);
      }
    }
  }

  /** In the order they were added. */
  at(x: number, z: number): readonly Item[] {
    return this.cells.get(Math.floor(x / this.cellSize) * 65536 + Math.floor(z / this.cellSize)) ?? nothing;
  }
}

const everBuilt: WeakMap<object, unknown>[] = [];

/** After a change of what the key holds: all of it is worked out anew when it is next asked for. */
export function forgetAllOf(key: object): void {
  for (const built of everBuilt) built.delete(key);
}

/** Builds something once for each world, and lets it go with the world. */
export function oncePer<Key extends object, Value>(
  build: (key: Key) => Value,
): ((key: Key) => Value) & { forget(key: Key): void } {
  const built = new WeakMap<Key, Value>();
  everBuilt.push(built);
  const get = (key: Key) => {
    let value = built.get(key);
    if (value === undefined) {
      value = build(key);
      built.set(key, value);
    }
    return value;
  };
  return Object.assign(get, { forget: (key: Key) => void built.delete(key) });
}

/** Several times faster than `Math.hypot`, and exactly the same in every engine. */
export function length(dx: number, dz: number): number {
  return Math.sqrt(dx * dx + dz * dz);
}
