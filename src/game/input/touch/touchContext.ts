import type { InputManager } from '../inputManager';
import type { FingerOwners } from './fingers';

export interface TouchSettings {
  joystickDeadzone: number;
  mobileCameraJoystick: boolean;
}

export interface TouchCallbacks {
  settings(): TouchSettings;
  onRecenterCamera(): void;
  /** Answers whether a spot on the ground is being chosen and the point was taken. */
  onGroundAimMove(x: number, y: number): boolean;
  /** Answers whether the tap was used for that. */
  onGroundAimTap(x: number, y: number): boolean;
  /** A tap on the world that nothing else used. */
  onWorldTap(x: number, y: number): void;
}

/** What the controls of the touch layer share. */
export interface TouchContext extends TouchCallbacks {
  readonly input: InputManager;
  readonly owners: FingerOwners;
  isActive(): boolean;
  isWindowOpen(): boolean;
}

export const TAP_MS = 300;
export const DOUBLE_TAP_MS = 300;

/** Elements of a control, or null when the page lacks any: that control is then left out. */
export function elementsOf<Id extends string>(...ids: Id[]): Record<Id, HTMLElement> | null {
  const found = ids.map((id) => [id, document.getElementById(id)] as const);
  return found.every(([, element]) => element) ? (Object.fromEntries(found) as Record<Id, HTMLElement>) : null;
}

export function capture(element: Element, pointerId: number): void {
  try {
    element.setPointerCapture(pointerId);
  } catch {
    // The finger has gone already.
  }
}

export function releaseCapture(element: Element, pointerId: number): void {
  if (element.hasPointerCapture(pointerId)) element.releasePointerCapture(pointerId);
}

export const px = (value: number): string => `${value.toFixed(1)}px`;
