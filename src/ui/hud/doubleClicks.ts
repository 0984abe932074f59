import { WINDOW } from './windowGestures';

/** Sooner, and nearer to where he clicked, nobody answers what he has only just been shown. */
const AGAIN = { ms: 500, pixels: 24 };

export const clicksAgain = (event: MouseEvent, last: MouseEvent | undefined): boolean =>
  last !== undefined &&
  event.timeStamp - last.timeStamp < AGAIN.ms &&
  Math.hypot(event.clientX - last.clientX, event.clientY - last.clientY) < AGAIN.pixels;

/** Who clicks twice means it once: a window that his first click has brought under the pointer doesn't get the second. */
export function dropStrayClicks(): void {
  let last: PointerEvent | undefined;
  let meant: Element | null = null;
  let strays = false;
  const onDown = (event: PointerEvent) => {
    const hit = (event.target as Element).closest(WINDOW);
    strays = hit !== null && hit !== meant && clicksAgain(event, last);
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
