import { clamp } from '../../game/content/shared/numbers';
import { readRecord, remove, type StorageKey, writeJson } from '../../game/settings/storage';
import { arrowStep } from '../frames/movableFrame';
import { capturePointer } from '../hud/windowGestures';
import { makeElement } from '../kit/elements';

/** The element's centre, as fractions of the window's width and height. */
export interface Placement {
  fx: number;
  fy: number;
}

/** Only the style sheet knows a device's notches: this box covers the window, and is padded by them. */
function mountSafeAreaProbe(): CSSStyleDeclaration {
  const padding = ['top', 'right', 'bottom', 'left'].map((side) => `env(safe-area-inset-${side}, 0px)`).join(' ');
  const probe = makeElement('div', { 'aria-hidden': 'true' });
  Object.assign(probe.style, { position: 'fixed', inset: '0', padding, pointerEvents: 'none', visibility: 'hidden' });
  return getComputedStyle(document.body.appendChild(probe));
}

function keptInside(fraction: number, size: number, room: number, insetBefore: string, insetAfter: string): number {
  const least = (Number.parseFloat(insetBefore) || 0) + size / 2;
  const most = room - (Number.parseFloat(insetAfter) || 0) - size / 2;
  return least > most ? 0.5 : clamp(fraction * room, least, most) / room;
}

/**
 * Lets pointer and arrow keys move an element that is centred on its `left` and `top`. The stored place isn't clamped,
 * so one chosen in a large window comes into view in a small one, and goes back when the window grows.
 */
export function placeDraggableOverlay(element: HTMLElement, key: StorageKey, home: Placement) {
  const insets = mountSafeAreaProbe();
  const { fx, fy } = readRecord(key) ?? {};
  let wanted = Number.isFinite(fx) && Number.isFinite(fy) ? ({ fx, fy } as Placement) : home;
  let shown = wanted;
  let grab: { pointerId: number; x: number; y: number } | null = null;

  function apply(): void {
    const { width, height } = element.getBoundingClientRect();
    shown = {
      fx: keptInside(wanted.fx, width, innerWidth, insets.paddingLeft, insets.paddingRight),
      fy: keptInside(wanted.fy, height, innerHeight, insets.paddingTop, insets.paddingBottom),
    };
    element.style.left = `${(shown.fx * 100).toFixed(2)}%`;
    element.style.top = `${(shown.fy * 100).toFixed(2)}%`;
  }

  function moveTo(x: number, y: number): void {
    wanted = { fx: x / innerWidth, fy: y / innerHeight };
    apply();
  }

  element.addEventListener('pointerdown', (event) => {
    if (grab) return;
    const { pointerId, clientX, clientY } = event;
    grab = { pointerId, x: clientX - shown.fx * innerWidth, y: clientY - shown.fy * innerHeight };
    capturePointer(element, pointerId);
    element.classList.add('dragging');
    event.preventDefault();
    event.stopPropagation();
  });
  // Arrow keys move it now, and the press has left the focus with the game.
  element.addEventListener('click', () => element.tabIndex >= 0 && element.focus({ preventScroll: true }));
  element.addEventListener('pointermove', (event) => {
    if (event.pointerId === grab?.pointerId) moveTo(event.clientX - grab.x, event.clientY - grab.y);
  });
  for (const type of ['pointerup', 'pointercancel'] as const) {
    element.addEventListener(type, (event) => {
      if (event.pointerId !== grab?.pointerId) return;
      grab = null;
      element.classList.remove('dragging');
      writeJson(key, wanted);
    });
  }
  element.addEventListener('keydown', (event) => {
    const step = arrowStep(event);
    if (!step) return;
    event.preventDefault();
    event.stopPropagation();
    moveTo(shown.fx * innerWidth + step.x, shown.fy * innerHeight + step.y);
    wanted = shown;
    writeJson(key, wanted);
  });
  apply();

  return {
    apply,
    reset(): void {
      remove(key);
      wanted = home;
      apply();
    },
  };
}
