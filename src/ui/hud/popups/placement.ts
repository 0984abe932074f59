import { clamp } from '../../../game/content/shared/formulas';

export const SCREEN_MARGIN = 8; // style pixels

/** A coordinate of a box's corner, moved so that the box lies in the room; the near edge wins where it doesn't fit. */
export function fitInto(start: number, size: number, room: number): number {
  return clamp(start, SCREEN_MARGIN, Math.max(SCREEN_MARGIN, room - size - SCREEN_MARGIN));
}

/** Anchors an element by its top left corner at a screen point, inside the screen. Answers the screen point it took. */
export function placeAt(
  element: HTMLElement,
  x: number,
  y: number,
  scale: number,
  size: { width: number; height: number } = element.getBoundingClientRect(),
): { x: number; y: number } {
  const left = fitInto(x / scale, size.width / scale, innerWidth / scale);
  const top = fitInto(y / scale, size.height / scale, innerHeight / scale);
  Object.assign(element.style, {
    left: `${left}px`,
    top: `${top}px`,
    right: 'auto',
    bottom: 'auto',
    transform: 'none',
  });
  return { x: left * scale, y: top * scale };
}
