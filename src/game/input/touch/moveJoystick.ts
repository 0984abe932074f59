import { haptics } from './haptics';
import { autorunZone, clampLength, moveFromStick } from './stickMath';
import { TAP_SLOP } from './tapBinders';
import { capture, elementsOf, px, releaseCapture, TAP_MS, type TouchContext } from './touchContext';

/** Pixels from its resting place to which the joystick follows a thumb. */
const LONGEST_JUMP = 140;
const USUAL_RADIUS = 61;
const KNOB_TRAVEL = 0.46;

/** The joystick that comes to the thumb. Pushed up into the target above it, it keeps the character running. */
export class MoveJoystick {
  private readonly parts = elementsOf(
    'mobile-move-zone',
    'mobile-move-joystick',
    'mobile-autorun-target',
    'mobile-move-stick',
  );
  private joyPointer: number | null = null;
  private moveOriginX = 0;
  private moveOriginY = 0;
  private moveRadius = USUAL_RADIUS;
  private moveStickRadius = USUAL_RADIUS;
  private moveAutorunLocked = false;
  /** When the thumb came down, while it may still be a tap on what stands behind the zone. */
  private tapSince = -Infinity;

  constructor(
    private readonly touch: TouchContext,
    private readonly tapWorld: (tap: PointerEvent) => void,
  ) {
    const { parts } = this;
    if (!parts) return;
    for (const element of [parts['mobile-move-zone'], parts['mobile-move-joystick']]) {
      element.addEventListener('pointerdown', (event) => this.onMoveDown(event, element));
      element.addEventListener('pointermove', (event) => this.onMoveMove(event));
      element.addEventListener('pointerup', (event) => this.onMoveUp(event));
      element.addEventListener('pointercancel', (event) => event.pointerId === this.joyPointer && this.cancelMove());
    }
  }

  onMoveDown(event: PointerEvent, surface: HTMLElement): void {
    const { touch, parts } = this;
    if (!parts || this.joyPointer !== null || touch.owners.get(event.pointerId) !== 'movement') return;
    event.preventDefault();
    const joystick = parts['mobile-move-joystick'];
    this.joyPointer = event.pointerId;
    haptics.pulse(6);
    const rest = joystick.getBoundingClientRect();
    this.moveStickRadius = Math.max(1, joystick.offsetWidth / 2 || USUAL_RADIUS);
    this.moveRadius = Math.max(1, rest.width / 2 || this.moveStickRadius);
    this.moveOriginX = event.clientX;
    this.moveOriginY = event.clientY;
    this.moveAutorunLocked = false;
    // A thumb that ends a run has done what it came for.
    this.tapSince = surface === joystick || touch.input.autorun ? -Infinity : event.timeStamp;
    if (touch.input.autorun) touch.input.setAutorun(false);
    const jump = clampLength(
      event.clientX - rest.left - rest.width / 2,
      event.clientY - rest.top - rest.height / 2,
      LONGEST_JUMP,
    );
    joystick.style.left = px(joystick.offsetLeft + jump.x);
    joystick.style.top = px(joystick.offsetTop + jump.y);
    joystick.classList.add('floating', 'active');
    capture(surface, event.pointerId);
    this.onMoveMove(event);
  }

  onMoveMove(event: PointerEvent): void {
    const { touch, parts } = this;
    if (!parts || event.pointerId !== this.joyPointer) return;
    if (touch.isWindowOpen()) {
      this.releaseMove();
      return;
    }
    event.preventDefault();
    if (Math.hypot(event.clientX - this.moveOriginX, event.clientY - this.moveOriginY) > TAP_SLOP)
      this.tapSince = -Infinity;
    const offset = {
      x: (event.clientX - this.moveOriginX) / this.moveRadius,
      y: (event.clientY - this.moveOriginY) / this.moveRadius,
    };
    const push = clampLength(offset.x, offset.y);
    const travel = KNOB_TRAVEL * this.moveStickRadius;
    parts['mobile-move-stick'].style.translate = `${px(push.x * travel)} ${px(push.y * travel)}`;

    const zone = autorunZone(offset);
    this.showTarget(zone);
    if (zone === 'locked') {
      if (!this.moveAutorunLocked) {
        touch.input.setTouchMove();
        touch.input.setAutorun(true);
        haptics.pulse(10);
      }
      this.moveAutorunLocked = true;
      return;
    }
    if (this.moveAutorunLocked) touch.input.setAutorun(false);
    this.moveAutorunLocked = false;
    touch.input.setTouchMove(moveFromStick(push, touch.settings().joystickDeadzone));
  }

  private onMoveUp(event: PointerEvent): void {
    if (event.pointerId !== this.joyPointer) return;
    this.releaseMove();
    if (event.timeStamp - this.tapSince <= TAP_MS) this.tapWorld(event);
  }

  /** Not let go but lost, with the page or the touch: then nothing may run on by itself. */
  cancelMove(): void {
    const { input } = this.touch;
    if (input.autorun) input.setAutorun(false);
    this.releaseMove();
    this.showTarget('hidden');
  }

  /** A run that is locked goes on; the next touch of the joystick ends it. */
  releaseMove(): void {
    const { touch, parts } = this;
    if (!parts || this.joyPointer === null) return;
    const pointerId = this.joyPointer;
    this.joyPointer = null;
    this.moveAutorunLocked = false;
    for (const element of Object.values(parts)) releaseCapture(element, pointerId);
    touch.owners.release(pointerId);
    touch.input.setTouchMove();
    this.followRun();
    const joystick = parts['mobile-move-joystick'];
    joystick.classList.remove('floating', 'active');
    for (const side of ['left', 'top']) joystick.style.removeProperty(side);
    parts['mobile-move-stick'].style.removeProperty('translate');
  }

  /** A run may have been ended by something else, such as a tap on the ground. */
  followRun(): void {
    if (this.joyPointer === null) this.showTarget(this.touch.input.autorun ? 'locked' : 'hidden');
  }

  private showTarget(state: 'locked' | 'near' | 'hidden'): void {
    const target = this.parts?.['mobile-autorun-target'];
    target?.classList.toggle('near', state === 'near');
    target?.classList.toggle('locked', state === 'locked');
  }
}
