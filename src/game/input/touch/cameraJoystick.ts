import { haptics } from './haptics';
import { clampLength, lookFromStick } from './stickMath';
import { TAP_SLOP } from './tapBinders';
import { capture, DOUBLE_TAP_MS, elementsOf, px, releaseCapture, TAP_MS, type TouchContext } from './touchContext';

const KNOB_TRAVEL = 0.42;
const FLASH_MS = 220;

/** A second stick for the view, for who would rather push than swipe. Two quick taps bring the camera back behind him. */
export class CameraJoystick {
  private readonly parts = elementsOf('mobile-camera-joystick', 'mobile-camera-stick');
  private lookPointer: number | null = null;
  private cameraDownAt = 0;
  private cameraDownX = 0;
  private cameraDownY = 0;
  private cameraMoved = false;
  private lastCameraTapAt = -Infinity;

  constructor(private readonly touch: TouchContext) {
    const joystick = this.parts?.['mobile-camera-joystick'];
    joystick?.addEventListener('pointerdown', (event) => this.onCameraDown(event));
    joystick?.addEventListener('pointermove', (event) => this.onCameraMove(event));
    joystick?.addEventListener('pointerup', (event) => this.onCameraEnd(event));
    joystick?.addEventListener('pointercancel', () => this.releaseCamera());
  }

  get isHeld(): boolean {
    return this.lookPointer !== null;
  }

  onCameraDown(event: PointerEvent): void {
    const { touch, parts } = this;
    if (!parts || !touch.isActive() || !touch.settings().mobileCameraJoystick) return;
    if (this.isHeld || touch.isWindowOpen()) return;
    event.preventDefault();
    touch.owners.set(event.pointerId, 'camera');
    this.lookPointer = event.pointerId;
    this.cameraDownAt = event.timeStamp;
    this.cameraDownX = event.clientX;
    this.cameraDownY = event.clientY;
    this.cameraMoved = false;
    parts['mobile-camera-joystick'].classList.add('active');
    touch.input.setTouchLook(true);
    haptics.pulse(6);
    capture(parts['mobile-camera-joystick'], event.pointerId);
    this.onCameraMove(event);
  }

  onCameraMove(event: PointerEvent): void {
    const { touch, parts } = this;
    if (!parts || event.pointerId !== this.lookPointer) return;
    if (touch.isWindowOpen()) {
      this.releaseCamera();
      return;
    }
    event.preventDefault();
    this.cameraMoved ||= Math.hypot(event.clientX - this.cameraDownX, event.clientY - this.cameraDownY) > TAP_SLOP;
    const { left, top, width, height } = parts['mobile-camera-joystick'].getBoundingClientRect();
    const radius = Math.max(1, width / 2);
    const push = clampLength((event.clientX - left - width / 2) / radius, (event.clientY - top - height / 2) / radius);
    const travel = KNOB_TRAVEL * radius;
    parts['mobile-camera-stick'].style.translate = `${px(push.x * travel)} ${px(push.y * travel)}`;
    const look = lookFromStick(push);
    touch.input.setTouchLookVector(look.x, look.y);
  }

  onCameraEnd(event: PointerEvent): void {
    const { touch, parts } = this;
    if (!parts || event.pointerId !== this.lookPointer) return;
    event.preventDefault();
    const tapped = !this.cameraMoved && event.timeStamp - this.cameraDownAt <= TAP_MS;
    const again = tapped && event.timeStamp - this.lastCameraTapAt <= DOUBLE_TAP_MS;
    this.lastCameraTapAt = tapped && !again ? event.timeStamp : -Infinity;
    if (again) {
      touch.onRecenterCamera();
      const { classList } = parts['mobile-camera-joystick'];
      classList.add('recentering');
      setTimeout(() => classList.remove('recentering'), FLASH_MS);
    }
    this.releaseCamera();
  }

  releaseCamera(): void {
    const { touch, parts } = this;
    if (!parts || this.lookPointer === null) return;
    const pointerId = this.lookPointer;
    this.lookPointer = null;
    touch.owners.release(pointerId);
    releaseCapture(parts['mobile-camera-joystick'], pointerId);
    parts['mobile-camera-joystick'].classList.remove('active');
    parts['mobile-camera-stick'].style.removeProperty('translate');
    touch.input.setTouchLookVector(0, 0);
    touch.input.setTouchLook(false);
  }
}
