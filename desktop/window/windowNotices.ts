// What the page can't see of its own window.
import { clamp, isNumber, isRecord } from '../records';

export const MIN_SCALE_FACTOR = 0.25;
export const MAX_SCALE_FACTOR = 10;

export interface PresentationState {
  hidden: boolean;
}

export function presentationStatePayload(hidden: unknown): PresentationState {
  return { hidden: hidden === true };
}

export interface DisplayReading {
  scaleFactor: number;
  /** Tells a move between two like displays. The page never hears it. */
  displayId: number;
}

export interface DisplayChange {
  scaleFactor: number;
}

export function displayChangedPayload(display?: unknown): DisplayReading {
  const { scaleFactor, id } = isRecord(display) ? display : ({} as Record<string, unknown>);
  return {
    scaleFactor: isNumber(scaleFactor) && scaleFactor > 0 ? clamp(scaleFactor, MIN_SCALE_FACTOR, MAX_SCALE_FACTOR) : 1,
    displayId: isNumber(id) ? Math.trunc(id) : 0,
  };
}

export function shouldForwardDisplayChange(last: DisplayReading | null | undefined, next: DisplayReading): boolean {
  return !last || last.displayId !== next.displayId || last.scaleFactor !== next.scaleFactor;
}

export function displayWirePayload(reading: unknown): DisplayChange {
  return { scaleFactor: displayChangedPayload(reading).scaleFactor };
}
