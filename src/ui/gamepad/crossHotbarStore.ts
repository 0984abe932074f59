/*
 * Keeps a character's two sets of cells, and the abilities already offered to him, in memory and
 * in browser storage. Loading forces whatever was stored into the fixed shape; each change then
 * replaces the layout with a copy and saves it. While abilities are lent, saving does nothing, and
 * the end of the loan loads the stored state again.
 */
import { isRecord } from '../../game/content/shared/records';
import { read, readJson, type StorageKey, write, writeJson } from '../../game/settings/storage';
import { parseBarAction } from '../bars/barStorage';
import type { BarAction } from '../hud/services';
import { CELL_COUNT } from './crossHotbarCells';

const BASE_KEY = 'qel_cross_hotbar';
const CLAIMED_KEY = 'qel_cross_hotbar_claimed';
const SETS = 2;

type Cells = readonly (BarAction | null)[];
export type CrossHotbarLayout = readonly Cells[];

/**
 * Gives the shape of each layout and is shared by all stores, so it must never be written to;
 * withCell copies for that reason.
 */
const EMPTY: CrossHotbarLayout = Array.from({ length: SETS }, () => Array<null>(CELL_COUNT).fill(null));

/**
 * Walks over EMPTY and not over the input, so surplus sets and cells are cut off and absent ones
 * go through parseBarAction as undefined.
 */
function sanitised(stored: unknown): CrossHotbarLayout {
  const sets = Array.isArray(stored) ? stored : [];
  return EMPTY.map((cells, set) => {
    const given = Array.isArray(sets[set]) ? sets[set] : [];
    return cells.map((_, position) => parseBarAction(given[position]));
  });
}

const holdsAny = (layout: CrossHotbarLayout) => layout.some((cells) => cells.some((action) => action !== null));
const abilitiesOf = (layout: CrossHotbarLayout) =>
  layout.flat().flatMap((action) => (action?.type === 'ability' ? [action.id] : []));
const isSame = (one: BarAction | null, other: BarAction) => one?.type === other.type && one.id === other.id;

/** What lies under the triggers of one character's pad: two sets of cells, kept apart from the bars. */
export class CrossHotbarStore {
  layout = EMPTY;
  /** Abilities that were offered a cell once. One that the player took off doesn't come back. */
  private seen = new Set<string>();
  private readonly storeKey: StorageKey;
  private isLent = false;

  constructor(suffix = '') {
    this.storeKey = suffix ? `${BASE_KEY}:${suffix}` : BASE_KEY;
    this.load();
  }

  /**
   * Read from the cells and not kept as a flag: a layout with nothing in it counts as unseeded and
   * can be filled again.
   */
  get isSeeded(): boolean {
    return holdsAny(this.layout);
  }

  load(): void {
    const own = readJson(this.storeKey);
    const record = own ?? this.claimLegacyLayout();
    const { layout, seen } = isRecord(record) ? record : { layout: null, seen: null };
    this.layout = sanitised(layout);
    this.seen = new Set(Array.isArray(seen) ? seen.filter((id) => typeof id === 'string') : []);
    // Only a layout just taken over goes on from here. It is saved under the character's own key,
    // which is found first from then on.
    if (own || !record) return;
    this.markSeededSeen();
    this.save();
  }

  /** A match lends him abilities for a while: they lie here too, and are gone with it. */
  lend(isLent: boolean): void {
    // The owner repeats this call every second; without the check each one outside a match would
    // reload the layout.
    if (this.isLent === isLent) return;
    this.isLent = isLent;
    if (!isLent) this.load();
  }

  save(): void {
    if (this.isLent) return;
    writeJson(this.storeKey, { layout: this.layout, seen: [...this.seen] });
  }

  setActions(set: number): Cells {
    return this.layout[set] ?? EMPTY[0];
  }

  bind(set: number, position: number, action: BarAction | null): void {
    if (!this.exists(set, position)) return;
    this.layout = withCell(this.layout, set, position, action);
    this.save();
  }

  swap(set: number, position: number, otherSet: number, otherPosition: number): void {
    if (!this.exists(set, position) || !this.exists(otherSet, otherPosition)) return;
    const one = this.layout[set][position];
    const other = this.layout[otherSet][otherPosition];
    // Both actions were read beforehand, since the inner call already overwrites the first cell.
    this.layout = withCell(withCell(this.layout, set, position, other), otherSet, otherPosition, one);
    this.save();
  }

  reset(): void {
    this.layout = EMPTY;
    // Forgetting the seen abilities lets those that the player had taken off come back.
    this.seen.clear();
    this.save();
  }

  /** Once for a layout: in the order of the bars, then what is on none of them. */
  seedOnce(bar: Cells, extra: readonly BarAction[]): boolean {
    // Waits until the bars hold something, so that the order isn't settled by the extras alone.
    if (this.isSeeded || !bar.some((action) => action !== null)) return false;
    const wanted: BarAction[] = [{ type: 'ability', id: 'attack' }];
    for (const action of [...bar, ...extra]) {
      if (action && !wanted.some((other) => isSame(other, action))) wanted.push(action);
    }
    // Set 0 takes the first sixteen wanted actions and set 1 the rest: its position 3 gets
    // wanted[19]. What goes beyond both sets is dropped.
    this.layout = EMPTY.map((cells, set) => cells.map((_, position) => wanted[set * CELL_COUNT + position] ?? null));
    this.markSeededSeen();
    this.save();
    return true;
  }

  /** Gives each newly learnt ability a free cell. */
  syncKnown(ids: readonly string[]): boolean {
    // Before seeding nothing may be marked as seen, or those abilities would count as offered
    // without having had a cell.
    if (!this.isSeeded) return false;
    const fresh = ids.filter((id) => !this.seen.has(id));
    for (const id of fresh) {
      // Marked even if no cell is free, so an ability that meets a full layout isn't offered again
      // later.
      this.seen.add(id);
      const set = this.layout.findIndex((cells) => cells.includes(null));
      if (set >= 0) this.layout = withCell(this.layout, set, this.layout[set].indexOf(null), { type: 'ability', id });
    }
    if (fresh.length > 0) this.save();
    return fresh.length > 0;
  }

  private markSeededSeen(): void {
    for (const id of abilitiesOf(this.layout)) this.seen.add(id);
  }

  private exists(set: number, position: number): boolean {
    // An empty cell is null and exists; only a set or position out of range gives undefined.
    return this.layout[set]?.[position] !== undefined;
  }

  /** The first character to come takes over the one layout that all shared before. */
  private claimLegacyLayout(): Record<string, unknown> | null {
    if (this.storeKey === BASE_KEY || read(CLAIMED_KEY) === '1') return null;
    const record = readJson(BASE_KEY);
    // A shared layout with nothing usable in it is left unclaimed.
    if (!isRecord(record) || !holdsAny(sanitised(record.layout))) return null;
    write(CLAIMED_KEY, '1');
    return record;
  }
}

function withCell(
  layout: CrossHotbarLayout,
  set: number,
  position: number,
  action: BarAction | null,
): CrossHotbarLayout {
  const cells = [...layout[set]];
  cells[position] = action;
  return layout.map((old, index) => (index === set ? cells : old));
}
