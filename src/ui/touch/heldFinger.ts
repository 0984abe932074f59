import { capturePointer } from '../hud/windowGestures';
import { FLICK_PX, HOLD_MS } from './ring/gestureGeometry';

interface FingerHooks {
  /** Whether the press is this gesture's at all. */
  claims(index: number): boolean;
  /** It has rested for long enough, or has gone far enough. */
  onOpen(index: number): void;
  onMove(event: PointerEvent): void;
  /** It came up again; `tapped` when it had neither rested nor moved. */
  onLift(index: number, tapped: boolean, event: PointerEvent): void;
  onLost(): void;
}

/** The one finger that holds a control with a menu. It keeps that control until it is lifted, wherever it slides. */
export class HeldFinger {
  /** Pixels from where it went down. */
  dx = 0;
  dy = 0;
  /** Whether it has gone far enough to mean a direction, now or at any time. */
  travelled = false;
  private pointerId: number | null = null;
  private down: PointerEvent | null = null;
  private opened = false;
  private timer = 0;

  constructor(
    controls: readonly HTMLElement[],
    private readonly hooks: FingerHooks,
  ) {
    for (const [index, control] of controls.entries()) {
      control.addEventListener('pointerdown', (event) => this.onDown(event, control, index));
      control.addEventListener('pointermove', (event) => this.onMove(event, index));
      control.addEventListener('pointerup', (event) => this.onUp(event, index));
      control.addEventListener('pointercancel', (event) => event.pointerId === this.pointerId && this.drop());
    }
  }

  get isDown(): boolean {
    return this.pointerId !== null;
  }

  get isFar(): boolean {
    return Math.hypot(this.dx, this.dy) >= FLICK_PX;
  }

  /** The finger is gone, or no longer counts. */
  drop(): void {
    if (!this.isDown) return;
    this.forget();
    this.hooks.onLost();
  }

  private onDown(event: PointerEvent, control: HTMLElement, index: number): void {
    if (event.button !== 0 || this.isDown || !this.hooks.claims(index)) return;
    event.preventDefault();
    this.pointerId = event.pointerId;
    this.down = event;
    this.dx = this.dy = 0;
    this.travelled = this.opened = false;
    capturePointer(control, event.pointerId);
    this.timer = window.setTimeout(() => this.open(index), HOLD_MS);
  }

  private onMove(event: PointerEvent, index: number): void {
    if (!this.down || event.pointerId !== this.pointerId) return;
    event.preventDefault();
    this.dx = event.clientX - this.down.clientX;
    this.dy = event.clientY - this.down.clientY;
    this.travelled ||= this.isFar;
    if (this.travelled) this.open(index);
    this.hooks.onMove(event);
  }

  private onUp(event: PointerEvent, index: number): void {
    if (event.pointerId !== this.pointerId) return;
    event.preventDefault();
    const tapped = !this.opened;
    this.forget();
    this.hooks.onLift(index, tapped, event);
  }

  private open(index: number): void {
    if (this.opened) return;
    this.opened = true;
    this.hooks.onOpen(index);
  }

  private forget(): void {
    clearTimeout(this.timer);
    this.pointerId = this.down = null;
  }
}
