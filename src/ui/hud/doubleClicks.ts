import { hasBox } from '../kit/focus';
import { WINDOW } from './windowGestures';

/** Sooner, and nearer to where he clicked, nobody answers what he has only just been shown. A question takes him longer. */
const AGAIN = { ms: 700, msToRead: 1500, pixels: 24 };
const QUESTION = '#confirm-dialog, .item-prompt';

/** Spoils lie under the pointer so that one can take them at once, and a phone's windows all close at one corner. */
const WELCOME = '[data-close], .loot-item, .loot-take';

/** What comes up over the world, by a click or by itself. */
const SHOWN = `${WINDOW}, .prompt, .loot-roll, #death-panel, #ctx-menu`;

interface Hit {
  shown: Element | null;
  kind?: string;
}

/** Rows of one list go by one kind. */
const kindOf = (key: string | undefined) => key?.split(/[:-]/)[0];

/** Who empties a list by quick clicks means each row that moves up. */
function hitBy(event: Event): Hit {
  const target = event.target as Element;
  const key = target.closest<HTMLElement>('[data-focus-key]')?.dataset.focusKey;
  return { shown: target.closest(SHOWN), kind: kindOf(key) };
}

const differ = (a: Hit, b: Hit): boolean => a.shown !== b.shown || (!!a.kind && !!b.kind && a.kind !== b.kind);

const clicksAgain = (event: MouseEvent, last: MouseEvent | undefined, ms = AGAIN.ms): boolean =>
  last !== undefined &&
  event.button === last.button &&
  event.timeStamp - last.timeStamp < ms &&
  Math.hypot(event.clientX - last.clientX, event.clientY - last.clientY) < AGAIN.pixels;

/** Tells the second of two presses, or of two clicks, where the first has changed what lies under the pointer. */
function strayFinder(): (event: MouseEvent) => boolean {
  let last: MouseEvent | undefined;
  let meant: Hit = { shown: null };
  return (event) => {
    const hit = hitBy(event);
    const isWelcome = (event.target as Element).closest(WELCOME) !== null;
    const isNew = hit.shown ? differ(hit, meant) && !isWelcome : meant.shown !== null && !hasBox(meant.shown);
    const isStray = isNew && clicksAgain(event, last, hit.shown?.matches(QUESTION) ? AGAIN.msToRead : AGAIN.ms);
    // Who goes on clicking at the world means it.
    if (!isStray || !hit.shown) meant = hit;
    last = event;
    return isStray;
  };
}

function drop(event: Event): void {
  event.preventDefault();
  event.stopImmediatePropagation();
}

/**
 * Who clicks twice means it once: what his first click has brought under the pointer, a window or another page of the same,
 * doesn't get the second. Nor does the world, where the first has sent away what lay over it.
 */
export function dropStrayClicks(): void {
  const isStrayPress = strayFinder();
  // On a slow device the page may change only between the second press and its click.
  const isStrayClick = strayFinder();
  let strays = false;
  // The world, a list and a field answer to the press itself, and not to a click.
  const onPress = (event: MouseEvent) => {
    if (event.type === 'pointerdown') strays = isStrayPress(event);
    if (strays && (!hitBy(event).shown || (event.target as Element).closest('select, input, textarea'))) drop(event);
  };
  const onClick = (event: MouseEvent) => event.detail > 0 && (isStrayClick(event) || strays) && drop(event);
  for (const type of ['pointerdown', 'mousedown'] as const) window.addEventListener(type, onPress, true);
  window.addEventListener('click', onClick, true);
  window.addEventListener('contextmenu', (event) => strays && drop(event), true);
}

/** For a list in which the next row is dear, too: who goes on clicking where one was used up doesn't mean that. */
export class SteadyClicks {
  private last: { id?: string; click?: MouseEvent; meant?: MouseEvent } = {};

  /** Without an `id` each click is dear, also on the same row. */
  isStray(id: string | undefined, click: MouseEvent): boolean {
    const { last } = this;
    const isSoon = clicksAgain(click, last.click);
    // Slow clicks go on as well, until he has had the time to read what has moved up.
    const isUnread =
      id !== undefined && kindOf(id) === kindOf(last.id) && clicksAgain(click, last.meant, AGAIN.msToRead);
    const isStray = (id === undefined || id !== last.id) && click.detail > 0 && (isSoon || isUnread);
    this.last = isStray ? { ...last, click } : { id, click, meant: click };
    return isStray;
  }
}
