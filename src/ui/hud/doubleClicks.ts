import { WINDOW } from './windowGestures';

/** Sooner, and nearer to where he clicked, nobody answers what he has only just been shown. */
const AGAIN = { ms: 500, pixels: 24 };

/** Spoils lie under the pointer so that one can take them at once, and a phone's windows all close at one corner. */
const WELCOME = '[data-close], .loot-item, .loot-take';

const clicksAgain = (event: MouseEvent, last: MouseEvent | undefined): boolean =>
  last !== undefined &&
  event.timeStamp - last.timeStamp < AGAIN.ms &&
  Math.hypot(event.clientX - last.clientX, event.clientY - last.clientY) < AGAIN.pixels;

/** Rows of one list go by one kind: who empties it by quick clicks means each that moves up. */
const kindOf = (target: Element): string | undefined =>
  target.closest<HTMLElement>('[data-focus-key]')?.dataset.focusKey?.split(/[:-]/)[0];

/**
 * Who clicks twice means it once: what his first click has brought under the pointer, a window or another page of the same,
 * doesn't get the second.
 */
export function dropStrayClicks(): void {
  let last: PointerEvent | undefined;
  let meant: { window: Element | null; kind?: string } = { window: null };
  let strays = false;
  const onDown = (event: PointerEvent) => {
    const target = event.target as Element;
    const hit = { window: target.closest(WINDOW), kind: kindOf(target) };
    const isWelcome = target.closest(WELCOME) !== null;
    const isAnother = hit.window !== meant.window || (hit.kind && meant.kind && hit.kind !== meant.kind);
    strays = hit.window !== null && !!isAnother && !isWelcome && clicksAgain(event, last);
    if (!strays) meant = hit;
    last = event;
  };
  const onClick = (event: MouseEvent) => {
    if (!strays || (event.type === 'click' && event.detail === 0)) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  window.addEventListener('pointerdown', onDown, true);
  for (const type of ['click', 'contextmenu'] as const) window.addEventListener(type, onClick, true);
}

/** For a list in which the next row is dear, too: who goes on clicking where one was used up doesn't mean that. */
export class SteadyClicks {
  private last: { id?: string; click?: MouseEvent } = {};

  isStray(id: string | undefined, click: MouseEvent): boolean {
    const { last } = this;
    const isStray = id !== last.id && click.detail > 0 && clicksAgain(click, last.click);
    this.last = { id: isStray ? last.id : id, click };
    return isStray;
  }
}
