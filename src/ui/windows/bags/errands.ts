import type { InventoryEntry } from '../../../game/content/items/item';
import { findStack, type HeldStack } from './itemDrag';

let underway = false;
const waiting: (() => void)[] = [];

/**
 * Moves goods, one order at a time. A list closes up behind what has left it, and a command names a place in it: so `send`
 * looks for the goods only when its turn has come.
 */
export async function runErrand(send: () => Promise<unknown>, done: () => void): Promise<void> {
  if (underway) {
    waiting.push(() => void runErrand(send, done));
    return;
  }
  underway = true;
  try {
    await send();
  } finally {
    underway = false;
    done();
    waiting.shift()?.();
  }
}

export interface Store {
  /** What it holds by now. */
  slots(): readonly InventoryEntry[];
  /** No `count`: the whole stack. */
  take(slotIndex: number, count?: number): Promise<unknown>;
  done(): void;
}

/** By the record of the cell that was clicked: a stack like it in another cell is one more to move. */
const moving = new Set<HeldStack>();

/** From the bags into a bank, or back. A double click moves one stack, though another like it lies beside it. */
export function moveStack(stack: HeldStack, store: Store, count = Number.POSITIVE_INFINITY): void {
  if (moving.has(stack)) return;
  moving.add(stack);
  const send = async () => {
    const slots = store.slots();
    const at = findStack(slots, stack);
    if (at) await store.take(at.slotIndex, count >= slots[at.slotIndex].count ? undefined : count);
  };
  runErrand(send, () => {
    moving.delete(stack);
    store.done();
  });
}
