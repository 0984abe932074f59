/** Pixels. Most mouse wheels make more of a notch; a touchpad sends as much in many small parts. */
const WHEEL_STEP = 50;
/** Milliseconds between two such parts: one comes with each picture. After a longer rest it is a notch, small on a Mac. */
const LONGEST_GAP_MS = 60;

/** Takes a wheel's events, or a touchpad's, and answers which of them make a notch full: 1 up, -1 down, else 0. */
export function countNotches(): (event: WheelEvent) => number {
  let turned = 0;
  let lastAt = Number.NEGATIVE_INFINITY;
  return ({ deltaMode, deltaX, deltaY, shiftKey, timeStamp }) => {
    // On a Mac a mouse's wheel turns sideways while Shift is held.
    const delta = deltaY || (shiftKey ? deltaX : 0);
    const isNotch = deltaMode !== WheelEvent.DOM_DELTA_PIXEL || timeStamp - lastAt > LONGEST_GAP_MS;
    turned = isNotch ? WHEEL_STEP * Math.sign(delta) : turned + delta;
    lastAt = timeStamp;
    if (Math.abs(turned) < WHEEL_STEP) return 0;
    const direction = -Math.sign(turned);
    turned = 0;
    return direction;
  };
}

/** A pinch over a window has magnified the page: the next one brings it back, wherever the pointer lies by then. */
export const pinchesPage = ({ ctrlKey }: WheelEvent): boolean => ctrlKey && (globalThis.visualViewport?.scale ?? 1) > 1;

/** Hears a wheel by its notches, and a touchpad alike. Up is 1. */
export function onWheelStep(element: HTMLElement, step: (direction: number, at: WheelEvent) => void): void {
  const notchOf = countNotches();
  const turn = (event: WheelEvent) => {
    if (pinchesPage(event)) return;
    event.preventDefault();
    const direction = notchOf(event);
    if (direction !== 0) step(direction, event);
  };
  element.addEventListener('wheel', turn, { passive: false });
}
