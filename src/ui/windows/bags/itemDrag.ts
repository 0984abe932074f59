import { cloneInventoryEntry, type InventoryEntry } from '../../../game/content/items/item';
import { sameCopy } from '../../../game/content/items/stacks';
import type { EquipSlot } from '../../../game/content/shared/constants';
import type { BagRef } from '../../../game/sim/world/views';

/** A stack as the player saw it when he took hold of it. The bags may have moved on by the time he lets go. */
export interface HeldStack {
  seen: InventoryEntry;
  index: number;
}

export function holdStack(inventory: readonly InventoryEntry[], index: number): HeldStack {
  return { seen: cloneInventoryEntry(inventory[index]), index };
}

/** Where that stack lies now: in its old cell, else the one like it in size, else any of the same copies. */
export function findStack(inventory: readonly InventoryEntry[], { seen, index }: HeldStack): BagRef | null {
  const alike = inventory.flatMap((entry, at) => (sameCopy(entry, seen) ? [at] : []));
  const whole = alike.filter((at) => inventory[at].count === seen.count);
  const choices = whole.length > 0 ? whole : alike;
  return choices.length > 0 ? { slotIndex: choices.includes(index) ? index : choices[0] } : null;
}

/** Firefox drags nothing without data, and plain text would be written into the letter that it is dropped on. */
export const ITEM_DRAG_TYPE = 'application/x-ostravel-item';

type ItemDragPayload = { from: 'bags'; stack: HeldStack } | { from: 'body'; slot: EquipSlot };

/** The one item drag of the page, shared by the bags, the character sheet and the ground. */
export const itemDrag = {
  current: null as ItemDragPayload | null,
  /** The stack on its way out of the bags, if that is what is being dragged. */
  get stack(): HeldStack | null {
    return this.current?.from === 'bags' ? this.current.stack : null;
  },
};

/** Makes the matching elements under `root` take drops. `accepts` is asked all along the way, `drop` once. */
export function wireDropTargets(
  root: HTMLElement,
  selector: string,
  accepts: (target: HTMLElement, dragged: ItemDragPayload) => boolean,
  drop: (target: HTMLElement, dragged: ItemDragPayload) => void,
): void {
  const take = (event: DragEvent) => {
    const dragged = itemDrag.current;
    const target = event.target instanceof Element ? event.target.closest<HTMLElement>(selector) : null;
    if (!dragged || !target || !accepts(target, dragged)) return;
    event.preventDefault();
    event.stopPropagation();
    if (event.dataTransfer) event.dataTransfer.dropEffect = 'move';
    if (event.type !== 'drop') return;
    itemDrag.current = null;
    drop(target, dragged);
  };
  for (const type of ['dragenter', 'dragover', 'drop'] as const) root.addEventListener(type, take);
}
