import { WINDOW } from './windowGestures';

/** Sooner, and nearer to the first click, nobody answers what he has only just been shown. */
const TWICE = { ms: 350, pixels: 24 };

/** Who clicks twice means it once: a window that his first click has brought under the pointer doesn't get the second. */
export function dropStrayClicks(): void {
  let last: PointerEvent | null = null;
  let meant: Element | null = null;
  let strays = false;
  const onDown = (event: PointerEvent) => {
    const hit = (event.target as Element).closest(WINDOW);
    const isSecond =
      last !== null &&
      event.timeStamp - last.timeStamp < TWICE.ms &&
      Math.hypot(event.clientX - last.clientX, event.clientY - last.clientY) < TWICE.pixels;
    strays = isSecond && hit !== null && hit !== meant;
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
