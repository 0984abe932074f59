import { pinchZoom } from './stickMath';
import { capture, DOUBLE_TAP_MS, releaseCapture, TAP_MS, type TouchContext } from './touchContext';

/** Pixels that a finger travels before it turns the view: less is a tap. */
const SWIPE_THRESHOLD = 9;

/** Pixels between two taps that are one double tap: farther off, the second means something else. */
const DOUBLE_TAP_REACH = 40;

/** Milliseconds after which a finger that rests on a thing asks what it is. */
const LOOK_MS = 400;

interface Spot {
  x: number;
  y: number;
}

/** Fingers on the world itself: one looks round, aims or taps; two zoom. */
export class WorldFingers {
  private readonly pinchPointers = new Map<number, Spot>();
  /** The fingers' distance at the last step of the zoom; 0 while there is none. */
  private pinchPrevDist = 0;
  private swipeLookPointer: number | null = null;
  private swipeLookStartX = 0;
  private swipeLookStartY = 0;
  private swipeLookLastX = 0;
  private swipeLookLastY = 0;
  private swipeLookActive = false;
  private swipeLookDownAt = 0;
  /** The next move only says where the finger is. */
  private swipeLookResync = false;
  /** Left over from a pinch: it looks round, but its lift is no tap. */
  private swipeLookAdopted = false;
  private lastSwipeTapAt = -Infinity;
  private lastSwipeTap: Spot = { x: 0, y: 0 };
  private lookTimer = 0;

  constructor(
    private readonly touch: TouchContext,
    private readonly canvas: HTMLElement,
    private readonly isCameraStickHeld: () => boolean,
  ) {
    canvas.addEventListener('pointerdown', (event) => this.onDown(event));
    canvas.addEventListener('pointermove', (event) => {
      this.onPinchMove(event);
      this.onSwipeLookMove(event);
    });
    for (const type of ['pointerup', 'pointercancel'] as const) {
      canvas.addEventListener(type, (event) => {
        if (event.pointerType === 'mouse') return;
        this.onSwipeLookEnd(event);
        this.onPinchEnd(event);
      });
    }
  }

  private onDown(event: PointerEvent): void {
    const { touch, pinchPointers } = this;
    if (!touch.isActive() || event.pointerType === 'mouse') return;
    // Else the browser makes a mouse of the finger, and every tap would count twice.
    event.preventDefault();
    if (touch.isWindowOpen() || pinchPointers.size === 2) return;
    pinchPointers.set(event.pointerId, { x: event.clientX, y: event.clientY });
    if (pinchPointers.size === 2) {
      const first = this.swipeLookPointer;
      const aims = first !== null && touch.owners.get(first) === 'groundAim';
      this.releaseSwipeLook();
      // After the zoom it goes on choosing its spot.
      if (aims) touch.owners.set(first, 'groundAim');
      this.pinchPrevDist = this.pinchDistance();
      capture(this.canvas, event.pointerId);
    } else this.onSwipeLookDown(event);
  }

  onPinchMove(event: PointerEvent): void {
    const { touch, pinchPointers } = this;
    const spot = pinchPointers.get(event.pointerId);
    if (!spot) return;
    if (touch.isWindowOpen()) {
      this.releasePinch();
      return;
    }
    spot.x = event.clientX;
    spot.y = event.clientY;
    if (pinchPointers.size !== 2 || this.pinchPrevDist === 0) return;
    event.preventDefault();
    const distance = this.pinchDistance();
    const zoom = pinchZoom(this.pinchPrevDist, distance);
    if (zoom === 0) return;
    touch.input.zoomBy(zoom);
    this.pinchPrevDist = distance;
  }

  onPinchEnd({ pointerId, type }: PointerEvent): void {
    const { touch, pinchPointers } = this;
    const wasPinching = pinchPointers.size === 2;
    if (!pinchPointers.delete(pointerId)) return;
    this.pinchPrevDist = 0;
    const [left] = pinchPointers;
    if (!wasPinching || !left || type === 'pointercancel' || this.swipeLookPointer !== null) return;
    if (!touch.isActive() || touch.isWindowOpen() || this.isCameraStickHeld()) return;
    const [rest, spot] = left;
    if (touch.owners.get(rest) !== 'groundAim') touch.owners.set(rest, 'camera');
    this.follow(rest, spot, performance.now());
    this.swipeLookResync = this.swipeLookAdopted = true;
  }

  onSwipeLookDown(event: PointerEvent): void {
    const { touch } = this;
    if (this.swipeLookPointer !== null || this.isCameraStickHeld()) return;
    const aims = touch.onGroundAimMove(event.clientX, event.clientY);
    touch.owners.set(event.pointerId, aims ? 'groundAim' : 'camera');
    this.follow(event.pointerId, { x: event.clientX, y: event.clientY }, event.timeStamp);
  }

  onSwipeLookMove(event: PointerEvent): void {
    const { touch } = this;
    if (event.pointerId !== this.swipeLookPointer) return;
    const { clientX: x, clientY: y } = event;
    if (touch.isWindowOpen()) {
      this.releaseSwipeLook();
      return;
    }
    if (touch.owners.get(event.pointerId) === 'groundAim') {
      event.preventDefault();
      touch.onGroundAimMove(x, y);
      return;
    }
    if (this.pinchPointers.size > 1) return;
    if (this.swipeLookResync) {
      this.swipeLookResync = false;
      this.swipeLookStartX = this.swipeLookLastX = x;
      this.swipeLookStartY = this.swipeLookLastY = y;
      return;
    }
    if (!this.swipeLookActive) {
      if (Math.hypot(x - this.swipeLookStartX, y - this.swipeLookStartY) < SWIPE_THRESHOLD) return;
      this.swipeLookActive = true;
      this.endHover();
      touch.input.setTouchLook(true);
      touch.input.setTouchLookVector(0, 0);
    }
    event.preventDefault();
    touch.input.applyTouchLookDelta(x - this.swipeLookLastX, y - this.swipeLookLastY);
    this.swipeLookLastX = x;
    this.swipeLookLastY = y;
  }

  onSwipeLookEnd(event: PointerEvent): void {
    const { touch } = this;
    const owner = touch.owners.get(event.pointerId);
    if (event.pointerId !== this.swipeLookPointer) {
      touch.owners.release(event.pointerId);
      return;
    }
    const { clientX: x, clientY: y, timeStamp } = event;
    const lifted = event.type === 'pointerup' && !this.swipeLookAdopted;
    const tapped = lifted && !this.swipeLookActive && timeStamp - this.swipeLookDownAt <= TAP_MS;
    this.releaseSwipeLook();
    event.preventDefault();
    if (owner === 'groundAim') {
      if (lifted) touch.onGroundAimTap(x, y);
      this.lastSwipeTapAt = -Infinity;
    } else if (tapped) this.tap(event);
    else this.lastSwipeTapAt = -Infinity;
  }

  /** Also of a finger that the joystick has let go without a step. */
  tap({ clientX: x, clientY: y, timeStamp }: PointerEvent): void {
    const { touch, lastSwipeTap, swipeLookPointer } = this;
    // Another finger is choosing the spot.
    if (swipeLookPointer !== null && touch.owners.get(swipeLookPointer) === 'groundAim') return;
    const isNear = Math.hypot(x - lastSwipeTap.x, y - lastSwipeTap.y) <= DOUBLE_TAP_REACH;
    if (touch.onGroundAimTap(x, y)) this.lastSwipeTapAt = -Infinity;
    else if (isNear && timeStamp - this.lastSwipeTapAt <= DOUBLE_TAP_MS) {
      this.lastSwipeTapAt = -Infinity;
      touch.onRecenterCamera();
    } else {
      this.lastSwipeTapAt = timeStamp;
      this.lastSwipeTap = { x, y };
      touch.onWorldTap(x, y);
    }
  }

  releaseSwipeLook(): void {
    const { touch } = this;
    if (this.swipeLookPointer === null) return;
    const pointerId = this.swipeLookPointer;
    this.swipeLookPointer = null;
    this.endHover();
    touch.owners.release(pointerId);
    // A pinch that the finger goes on into keeps it.
    if (!this.pinchPointers.has(pointerId)) releaseCapture(this.canvas, pointerId);
    if (this.swipeLookActive) {
      touch.input.setTouchLook(false);
      touch.input.setTouchLookVector(0, 0);
    }
    this.swipeLookActive = this.swipeLookResync = this.swipeLookAdopted = false;
  }

  releasePinch(): void {
    this.pinchPointers.clear();
    this.pinchPrevDist = 0;
  }

  private follow(pointerId: number, { x, y }: Spot, at: number): void {
    this.swipeLookPointer = pointerId;
    this.swipeLookStartX = this.swipeLookLastX = x;
    this.swipeLookStartY = this.swipeLookLastY = y;
    this.swipeLookDownAt = at;
    this.swipeLookActive = this.swipeLookResync = this.swipeLookAdopted = false;
    capture(this.canvas, pointerId);
    this.lookTimer = window.setTimeout(() => this.touch.input.hoverAt(x, y), LOOK_MS);
  }

  private endHover(): void {
    clearTimeout(this.lookTimer);
    this.touch.input.hoverAt(null);
  }

  private pinchDistance(): number {
    const [a, b] = this.pinchPointers.values();
    return a && b ? Math.hypot(a.x - b.x, a.y - b.y) : 0;
  }
}
