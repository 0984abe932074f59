const DOUBLE_TAP_MS = 320;
const CONTROLS = 'button, a, input, textarea, select, [role="button"], [role="option"], [tabindex]';

let installed = false;

/** A pinch or a double tap is the game's business, but iOS zooms the page whatever its viewport says. */
export function blockIosGestureZoom(): void {
  if (installed) return;
  installed = true;
  for (const type of ['gesturestart', 'gesturechange', 'gestureend'])
    document.addEventListener(type, (event) => event.preventDefault(), { passive: false });
  let lastTapAt = -Infinity;
  const onTouchEnd = (event: TouchEvent): void => {
    const onControl = event.target instanceof Element && event.target.closest(CONTROLS);
    if (!onControl && event.cancelable && event.timeStamp - lastTapAt <= DOUBLE_TAP_MS) event.preventDefault();
    lastTapAt = event.timeStamp;
  };
  document.addEventListener('touchend', onTouchEnd, { passive: false });
}
