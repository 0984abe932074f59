// Two fingers on a map: pinching zooms, and the fingers of a pinch never count as taps.
import { onWheelStep } from '../../game/input/wheelSteps';
import { capturePointer } from '../hud/windowGestures';

interface Finger {
  x: number;
  y: number;
}

const PINCH_STEP = 0.08; // of the distance between the fingers
const TAP_TOLERANCE = 10; // screen pixels

export class MapTouchGestures {
  private readonly fingers = new Map<number, Finger>();
  /** Where each finger came down, while it may still be a tap. */
  private readonly taps = new Map<number, Finger>();
  private previousDistance = 0;

  get isPinching(): boolean {
    return this.fingers.size > 1;
  }

  pointerDown(id: number, at: Finger): void {
    this.fingers.set(id, at);
    if (this.isPinching) this.taps.clear();
    else this.taps.set(id, at);
    this.previousDistance = this.pinchDistance();
  }

  /** 1 for a step in, -1 for a step out, else 0. Small movements add up until they make a step. */
  pointerMove(id: number, at: Finger): number {
    if (!this.fingers.has(id)) return 0;
    this.fingers.set(id, at);
    const distance = this.pinchDistance();
    const growth = distance / this.previousDistance - 1;
    if (Math.abs(growth) <= PINCH_STEP) return 0;
    this.previousDistance = distance;
    return distance > 0 && Number.isFinite(growth) ? Math.sign(growth) : 0;
  }

  /** Answers whether it was a tap. A finger that was lost has no place. */
  pointerEnd(id: number, at?: Finger): boolean {
    const start = this.taps.get(id);
    this.taps.delete(id);
    if (this.fingers.delete(id)) this.previousDistance = this.pinchDistance();
    return start !== undefined && at !== undefined && Math.hypot(at.x - start.x, at.y - start.y) <= TAP_TOLERANCE;
  }

  /** 0 unless exactly two fingers are down. */
  private pinchDistance(): number {
    const [a, b] = this.fingers.values();
    return this.fingers.size === 2 ? Math.hypot(a.x - b.x, a.y - b.y) : 0;
  }
}

export interface MapGestureHandlers {
  /** About the pointer, where there is one. */
  zoom(direction: number, at?: MouseEvent): void;
  grab(at: MouseEvent): void;
  drag(at: MouseEvent): void;
  release(): void;
  hover(at: MouseEvent): void;
  tap(at: MouseEvent): void;
}

export function wireMapGestures(canvas: HTMLElement, handlers: MapGestureHandlers): void {
  const touch = new MapTouchGestures();
  const placeOf = ({ clientX, clientY }: MouseEvent) => ({ x: clientX, y: clientY });
  onWheelStep(canvas, handlers.zoom);
  canvas.addEventListener('pointerdown', (event) => {
    if (event.button !== 0) return;
    capturePointer(canvas, event.pointerId);
    // A pad's pointer only clicks.
    if (!canvas.hasPointerCapture(event.pointerId)) return;
    if (event.pointerType !== 'mouse') touch.pointerDown(event.pointerId, placeOf(event));
    if (touch.isPinching) handlers.release();
    else handlers.grab(event);
  });
  canvas.addEventListener('pointermove', (event) => {
    const step = touch.pointerMove(event.pointerId, placeOf(event));
    if (step !== 0) handlers.zoom(step);
    else if (canvas.hasPointerCapture(event.pointerId)) handlers.drag(event);
    else if (event.pointerType === 'mouse') handlers.hover(event);
  });
  canvas.addEventListener('pointerup', (event) => {
    if (touch.pointerEnd(event.pointerId, placeOf(event))) handlers.tap(event);
  });
  canvas.addEventListener('lostpointercapture', ({ pointerId }) => {
    touch.pointerEnd(pointerId);
    handlers.release();
  });
}
