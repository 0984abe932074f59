import { BAR_LENGTH } from './barStorage';

// On a touch screen four buttons stand for all slots: each for five, its middle and four directions, on two pages.

export const RING_BUTTONS = 4;
const PAGE_SLOTS = 5 * RING_BUTTONS;
export const RING_PAGES = Math.ceil(BAR_LENGTH / PAGE_SLOTS);

/** All counted from 0, the directions as centre, up, right, down, left. Null where the bars have ended. */
export function ringSlot(page: number, button: number, direction: number): number | null {
  const slot = 1 + PAGE_SLOTS * page + RING_BUTTONS * direction + button;
  return slot <= BAR_LENGTH ? slot : null;
}

export function ringPageOf(slot: number): number {
  return slot === 0 ? 0 : Math.floor((slot - 1) / PAGE_SLOTS);
}
