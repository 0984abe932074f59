import { clamp } from '../../game/content/shared/formulas';
import { fitInto, placeAt, SCREEN_MARGIN } from './popups/placement';

export const WINDOW = '.window.panel';
const CONTROLS = 'button, input, textarea, select, a, [draggable="true"]';
const MIN_WIDTH = 220; // style pixels
const MIN_HEIGHT = 140;

interface GestureHooks {
  getScale(): number;
  bringToFront(window: HTMLElement): void;
  hideTooltip(): void;
}

/** On a phone windows fill the screen, and are neither moved nor resized. */
const isFixed = () => document.body.classList.contains('mobile-touch');
const windowAround = (event: Event) =>
  event.target instanceof Element ? event.target.closest<HTMLElement>(WINDOW) : null;
const isOnControl = (event: Event) => (event.target as Element).closest(CONTROLS) !== null;

export function capturePointer(element: Element, pointerId: number): void {
  try {
    element.setPointerCapture(pointerId);
  } catch {
    // The pointer is gone already; the listeners on the document still end the gesture.
  }
}

/** Turns whatever anchors a window has into left and top, and answers its box in style pixels. */
function pin(window: HTMLElement, scale: number) {
  const rect = window.getBoundingClientRect();
  const corner = placeAt(window, rect.left, rect.top, scale, rect);
  window.dataset.windowMoved = '1';
  return { left: corner.x / scale, top: corner.y / scale, width: rect.width / scale, height: rect.height / scale };
}
type Box = ReturnType<typeof pin>;

/** While a window is dragged only its transform changes; the place is written once, at the end. */
export function createWindowDragController(hooks: GestureHooks): { cancel(window: HTMLElement): void } {
  let drag: { window: HTMLElement; from: PointerEvent; scale: number; box: Box; left: number; top: number } | null =
    null;
  let frame = 0;

  function paint(): void {
    frame = 0;
    if (drag) drag.window.style.transform = `translate(${drag.left - drag.box.left}px, ${drag.top - drag.box.top}px)`;
  }
  function end(): void {
    if (!drag) return;
    const { window, left, top, scale } = drag;
    drag = null;
    cancelAnimationFrame(frame);
    frame = 0;
    placeAt(window, left * scale, top * scale, scale);
    window.classList.remove('window-dragging');
    document.body.classList.remove('window-drag-active');
  }

  document.addEventListener('pointerdown', (event) => {
    const window = windowAround(event);
    if (!window || window.id === 'confirm-dialog') return;
    hooks.bringToFront(window);
    if (
      drag ||
      isFixed() ||
      event.button !== 0 ||
      isOnControl(event) ||
      !(event.target as Element).closest('.panel-title')
    )
      return;
    event.preventDefault();
    hooks.hideTooltip();
    const scale = hooks.getScale();
    const box = pin(window, scale);
    drag = { window, from: event, scale, box, left: box.left, top: box.top };
    window.classList.add('window-dragging');
    document.body.classList.add('window-drag-active');
    capturePointer(event.target as Element, event.pointerId);
  });
  document.addEventListener('pointermove', (event) => {
    if (event.pointerId !== drag?.from.pointerId) return;
    event.preventDefault();
    const { box, from, scale } = drag;
    drag.left = fitInto(box.left + (event.clientX - from.clientX) / scale, box.width, innerWidth / scale);
    drag.top = fitInto(box.top + (event.clientY - from.clientY) / scale, box.height, innerHeight / scale);
    frame ||= requestAnimationFrame(paint);
  });
  for (const type of ['pointerup', 'pointercancel'] as const) {
    document.addEventListener(type, (event) => {
      if (event.pointerId === drag?.from.pointerId) end();
    });
  }
  return {
    cancel(window) {
      if (drag?.window === window) end();
    },
  };
}

/** Resizing by the grip in a window's lower right corner. */
export function createWindowResizeController(getScale: () => number): void {
  let resize: { window: HTMLElement; from: PointerEvent; box: Box | null } | null = null;
  let hot: HTMLElement | null = null;
  const blockScrolling = (event: Event) => event.preventDefault();

  function windowAtGrip(event: PointerEvent): HTMLElement | null {
    const window = windowAround(event);
    if (!window?.classList.contains('window-resizable') || isOnControl(event)) return null;
    const grip = (event.pointerType === 'touch' ? 28 : 18) * getScale();
    const { right, bottom } = window.getBoundingClientRect();
    return event.clientX >= right - grip && event.clientY >= bottom - grip ? window : null;
  }
  function end(): void {
    resize?.window.classList.remove('window-resizing');
    resize = null;
    document.removeEventListener('touchmove', blockScrolling);
  }

  document.addEventListener('pointerdown', (event) => {
    const window = event.button === 0 && !resize && !isFixed() ? windowAtGrip(event) : null;
    if (!window) return;
    resize = { window, from: event, box: null };
    if (event.pointerType === 'touch') document.addEventListener('touchmove', blockScrolling, { passive: false });
  });
  document.addEventListener('pointermove', (event) => {
    if (!resize) {
      const under = event.pointerType === 'touch' ? null : windowAtGrip(event);
      if (under === hot) return;
      hot?.classList.remove('window-resize-hot');
      hot = under;
      hot?.classList.add('window-resize-hot');
      return;
    }
    const { window, from, box } = resize;
    if (event.pointerId !== from.pointerId) return;
    const dx = event.clientX - from.clientX;
    const dy = event.clientY - from.clientY;
    const scale = getScale();
    if (box) {
      event.preventDefault();
      const widest = innerWidth / scale - box.left - SCREEN_MARGIN;
      const highest = innerHeight / scale - box.top - SCREEN_MARGIN;
      window.style.width = `${clamp(box.width + dx / scale, MIN_WIDTH, widest)}px`;
      window.style.height = `${clamp(box.height + dy / scale, MIN_HEIGHT, highest)}px`;
    } else if (event.buttons === 0) {
      end();
    } else if (Math.max(Math.abs(dx), Math.abs(dy)) >= (event.pointerType === 'touch' ? 10 : 4)) {
      resize = { window, from: event, box: pin(window, scale) };
      window.classList.add('window-resizing', 'window-sized');
      capturePointer(window, event.pointerId);
    }
  });
  for (const type of ['pointerup', 'pointercancel'] as const) {
    document.addEventListener(type, (event) => {
      if (event.pointerId === resize?.from.pointerId) end();
    });
  }
}
