/** A finger that wandered farther than this, in pixels, has not tapped. */
export const TAP_SLOP = 12;
/** For this long after a tap the browser may still send its own click. */
export const ECHO_MS = 700;

/** What a lift does may put something else under the finger, which must not get the browser's click. */
export function dropEchoes(element: HTMLElement): void {
  element.addEventListener('touchend', (event) => event.cancelable && event.preventDefault(), { passive: false });
}

/** Calls back with each touch that comes up near where it went down, and with null for one that did not. */
function onTouchUp(element: HTMLElement, ended: (tap: PointerEvent | null, event: PointerEvent) => void): void {
  let down: PointerEvent | null = null;
  element.addEventListener('pointerdown', (event) => {
    if (event.pointerType !== 'mouse') down = event;
  });
  element.addEventListener('pointercancel', (event) => {
    if (event.pointerId === down?.pointerId) down = null;
  });
  element.addEventListener('pointerup', (event) => {
    if (!down || event.pointerId !== down.pointerId) return;
    const travelled = Math.hypot(event.clientX - down.clientX, event.clientY - down.clientY);
    down = null;
    ended(travelled <= TAP_SLOP ? event : null, event);
  });
}

/** For fingers and mouse alike. A browser makes no click for a second finger, so a lifted one counts at once. */
export function bindTouchTap(element: HTMLElement, handler: (event: MouseEvent) => void): void {
  let echoUntil = -1;
  dropEchoes(element);
  onTouchUp(element, (tap, event) => {
    // One that slid away must not come back as a click either.
    echoUntil = event.timeStamp + ECHO_MS;
    if (tap) handler(tap);
  });
  element.addEventListener('click', (event) => {
    if (event.detail > 0 && event.timeStamp < echoUntil) {
      event.preventDefault();
      event.stopPropagation();
    } else handler(event);
  });
}

/** Acts as the finger comes down, for what can't wait: a blow, a jump. */
export function bindPress(element: HTMLElement, handler: (event: Event) => void): void {
  let echoUntil = -1;
  element.addEventListener('pointerdown', (event) => {
    if (event.button !== 0) return;
    event.preventDefault();
    echoUntil = Infinity;
    handler(event);
  });
  for (const type of ['pointerup', 'pointercancel'] as const) {
    element.addEventListener(type, ({ timeStamp }) => {
      echoUntil = timeStamp + ECHO_MS;
    });
  }
  element.addEventListener('click', (event) => {
    if (event.detail === 0 || event.timeStamp > echoUntil) handler(event);
  });
}
