/** Pixels. Most mouse wheels make more of a notch; a touchpad sends as much in many small parts. */
const WHEEL_STEP = 50;
/** Milliseconds between two such parts: one comes with each picture. After a longer rest it is a notch, small on a Mac. */
const LONGEST_GAP_MS = 60;

/** Hears a wheel by its notches, and a touchpad alike. Up is 1. */
export function onWheelStep(element: HTMLElement, step: (direction: number, at: WheelEvent) => void): void {
  let turned = 0;
  let lastAt = Number.NEGATIVE_INFINITY;
  const turn = (event: WheelEvent) => {
    event.preventDefault();
    const { deltaMode, deltaY, timeStamp } = event;
    const isNotch = deltaMode !== WheelEvent.DOM_DELTA_PIXEL || timeStamp - lastAt > LONGEST_GAP_MS;
    turned = isNotch ? WHEEL_STEP * Math.sign(deltaY) : turned + deltaY;
    lastAt = timeStamp;
    if (Math.abs(turned) < WHEEL_STEP) return;
    step(-Math.sign(turned), event);
    turned = 0;
  };
  element.addEventListener('wheel', turn, { passive: false });
}
