import { WINDOW } from './windowGestures';

/** Sooner nobody has taken in what his click has brought. A question takes him longer, and so does a shop. */
const GLANCE = { ms: 200, msToRead: 1000 };
const QUESTION = '#confirm-dialog, .item-prompt, #vendor-window';
const SAME_SPOT = 24; // pixels

/** Spoils lie under the pointer so that one can take them at once, and a phone's windows all close at one corner. */
const WELCOME = '[data-close], .loot-item, .loot-take';

/** What comes up over the world, by a click or by itself. */
const SHOWN = `${WINDOW}, .prompt, .loot-roll, #death-panel, #ctx-menu`;

interface Hit {
  event: MouseEvent;
  shown: Element | null;
  kind?: string;
}

/** Rows of one list are of one kind: who empties it by quick clicks means each that moves up. */
function hitBy(event: MouseEvent, target: Element): Hit {
  const key = target.closest<HTMLElement>('[data-focus-key]')?.dataset.focusKey;
  return { event, shown: target.closest(SHOWN), kind: key?.split(/[:-]/)[0] };
}

const isSameSpot = ({ event: a }: Hit, { event: b }: Hit): boolean =>
  a.button === b.button && Math.hypot(a.clientX - b.clientX, a.clientY - b.clientY) < SAME_SPOT;

const differ = (a: Hit, b: Hit): boolean => a.shown !== b.shown || (!!a.kind && !!b.kind && a.kind !== b.kind);

/**
 * A player who clicks twice means it once: what the first click has brought under the pointer, or bared there, is deaf
 * until he can have seen it. So is what bears `data-once`, where a second click would cost as much again or undo the first.
 */
export function dropStrayClicks(): void {
  let last: Hit | undefined;
  /** Since when he can see what the last click has done. */
  let seenAt = 0;
  let strays = false;
  /** Control and a click are the right button on a Mac, after which Safari sends the click as well. */
  let hasCalledMenu = false;

  const isStray = (event: MouseEvent): boolean => {
    const target = event.target as Element;
    const hit = hitBy(event, target);
    const isUnseen = performance.now() < seenAt + (hit.shown?.matches(QUESTION) ? GLANCE.msToRead : GLANCE.ms);
    const isOnce = event.type === 'pointerdown' && target.closest('[data-once]') !== null;
    if (last && isUnseen && isSameSpot(hit, last) && (isOnce || differ(hit, last)) && !target.closest(WELCOME))
      return true;
    last = hit;
    seenAt = Number.POSITIVE_INFINITY;
    requestAnimationFrame(() => {
      seenAt = performance.now();
    });
    return false;
  };

  const hear = (event: MouseEvent) => {
    if (event.type === 'pointerdown') strays = isStray(event);
    if (event.type !== 'click') hasCalledMenu = event.type === 'contextmenu' && event.ctrlKey;
    // A finger's click lands on what is there when it lifts. One without a count is a key's.
    if (event.type === 'click') strays = event.detail > 0 && (strays || hasCalledMenu || isStray(event));
    if (!strays) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  for (const type of ['pointerdown', 'mousedown', 'click', 'contextmenu'] as const)
    window.addEventListener(type, hear, true);
}
