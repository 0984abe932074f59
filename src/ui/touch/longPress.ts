import { ECHO_MS, TAP_SLOP } from '../../game/input/touch/tapBinders';

const HOLD_MS = 500;

/** A finger held on a frame does what a right click does there; what else that press would come to is dropped. */
export function bindMobileFrameLongPress(
  frame: HTMLElement,
  callback: (x: number, y: number, target: Element) => void,
  { isMobileLayout, ignoreSelector }: { isMobileLayout(): boolean; ignoreSelector?: string },
): void {
  let press: PointerEvent | null = null;
  let timer = 0;
  let quietUntil = -1;
  let calling = false;
  const cancel = (): void => {
    clearTimeout(timer);
    press = null;
  };
  frame.addEventListener('pointerdown', (event) => {
    const target = event.target as Element;
    if (event.pointerType === 'mouse' || !isMobileLayout() || (ignoreSelector && target.closest(ignoreSelector)))
      return;
    cancel();
    press = event;
    timer = window.setTimeout(() => {
      quietUntil = performance.now() + ECHO_MS;
      calling = true;
      callback(event.clientX, event.clientY, target);
      calling = false;
    }, HOLD_MS);
  });
  frame.addEventListener('pointermove', ({ pointerId, clientX, clientY }) => {
    if (!press || pointerId !== press.pointerId) return;
    if (Math.hypot(clientX - press.clientX, clientY - press.clientY) > TAP_SLOP) cancel();
  });
  for (const type of ['pointerup', 'pointercancel'] as const) {
    frame.addEventListener(type, (event) => {
      if (event.pointerId !== press?.pointerId) return;
      // The lift comes long after: its click must still find the frame quiet.
      if (performance.now() < quietUntil || event.timeStamp - press.timeStamp > HOLD_MS)
        quietUntil = performance.now() + ECHO_MS;
      cancel();
    });
  }
  for (const type of ['click', 'contextmenu'] as const) {
    frame.addEventListener(
      type,
      (event) => {
        if (calling || !isMobileLayout() || performance.now() >= quietUntil) return;
        event.preventDefault();
        event.stopImmediatePropagation();
      },
      true,
    );
  }
}
