import type { InputManager } from '../inputManager';
import { CameraJoystick } from './cameraJoystick';
import { type FingerOwner, FingerOwners, ownerOfTouch } from './fingers';
import { haptics } from './haptics';
import { MoveJoystick } from './moveJoystick';
import { bindPress, bindTouchTap, dropEchoes, ECHO_MS } from './tapBinders';
import type { TouchCallbacks, TouchContext } from './touchContext';
import { WorldFingers } from './worldFingers';

const CHAT_HOLD_MS = 420;
const COMBAT = '#mobile-controls button, #petbar, #stancebar';
const OPEN_CLASSES = ['mobile-more-open', 'mobile-chat-open', 'mobile-chatlog-peek', 'mobile-chat-reply'];

/** Fingers turned into what keyboard and mouse give. Every finger belongs to one control until it is lifted. */
export class TouchControls {
  active = false;
  private readonly owners = new FingerOwners();
  private readonly context: TouchContext;
  private readonly movement: MoveJoystick;
  private readonly camera: CameraJoystick;
  private readonly world: WorldFingers;

  constructor(
    private readonly input: InputManager,
    private readonly canvas: HTMLElement,
    callbacks: TouchCallbacks,
  ) {
    this.context = {
      ...callbacks,
      input,
      owners: this.owners,
      isActive: () => this.active,
      isWindowOpen: () => document.body.classList.contains('mobile-window-open'),
    };
    // Before any control hears of the finger.
    document.addEventListener('pointerdown', (event) => this.classifyTouch(event), true);
    for (const type of ['pointerup', 'pointercancel'] as const) {
      window.addEventListener(type, ({ pointerId }) => this.owners.release(pointerId));
    }
    dropEchoes(canvas);
    this.movement = new MoveJoystick(this.context, (tap) => this.world.tap(tap));
    this.camera = new CameraJoystick(this.context);
    this.world = new WorldFingers(this.context, canvas, () => this.camera.isHeld);
    // The lift that would end a gesture goes elsewhere from now on, or comes back in other places.
    // Switched off, they hold nothing, and a run is the keys'.
    const lose = () => this.active && this.letGo();
    for (const type of ['blur', 'orientationchange', 'pagehide']) window.addEventListener(type, lose);
    document.addEventListener('visibilitychange', () => document.hidden && lose());
  }

  setActive(on: boolean): void {
    const { classList } = document.body;
    const begins = on && !this.active;
    this.active = on;
    classList.toggle('mobile-touch', on);
    if (!on) {
      document.getElementById('mobile-controls')?.classList.remove('expanded');
      classList.remove(...OPEN_CLASSES);
      this.letGo();
    } else if (begins) classList.remove('mobile-chat-open', 'mobile-chat-reply');
  }

  /** Now and then. */
  followRun(): void {
    this.movement.followRun();
  }

  /** Stops all that fingers are doing. */
  letGo(): void {
    this.movement.cancelMove();
    this.camera.releaseCamera();
    this.world.releaseSwipeLook();
    this.world.releasePinch();
    this.owners.releaseAll();
    this.input.setTouchMove();
  }

  classifyTouch({ pointerId, pointerType, target }: PointerEvent): FingerOwner | null {
    if (!this.active || pointerType === 'mouse' || !(target instanceof Element)) return null;
    const owner = ownerOfTouch({
      windowOpen: this.context.isWindowOpen(),
      onMoveZone: target.closest('#mobile-move-zone, #mobile-move-joystick') !== null,
      onCombatButton: target.closest(COMBAT) !== null,
      onWorld: target === this.canvas,
    });
    if (owner) this.owners.set(pointerId, owner);
    return owner;
  }

  /** `pressFirst`: it acts as the finger comes down, for what can't wait. */
  bindButton(id: string, handler: () => void, { pressFirst = false } = {}): void {
    const button = document.getElementById(id);
    if (!button) return;
    const act = (event: Event): void => {
      if (!this.active) return;
      event.preventDefault();
      haptics.pulse(10);
      handler();
    };
    if (pressFirst) bindPress(button, act);
    else bindTouchTap(button, act);
  }

  /** A tap opens the chat; held, the button shows its last lines. */
  bindChatButton(id: string, onChatTap: () => void): void {
    const button = document.getElementById(id);
    if (!button) return;
    let chatPressTimer = 0;
    let chatLongFired = false;
    let pressedAt = -Infinity;
    button.addEventListener('pointerdown', (event) => {
      if (!this.active) return;
      event.preventDefault();
      pressedAt = event.timeStamp;
      chatLongFired = false;
      clearTimeout(chatPressTimer);
      chatPressTimer = window.setTimeout(() => {
        chatLongFired = true;
        haptics.pulse(10);
        document.body.classList.toggle('mobile-chatlog-peek');
      }, CHAT_HOLD_MS);
    });
    button.addEventListener('pointerup', ({ timeStamp }) => {
      clearTimeout(chatPressTimer);
      pressedAt = timeStamp;
      if (this.active && !chatLongFired) onChatTap();
    });
    for (const type of ['pointercancel', 'pointerleave'] as const)
      button.addEventListener(type, () => clearTimeout(chatPressTimer));
    // From a keyboard, or from a finger that slid here.
    button.addEventListener('click', (event) => event.timeStamp - pressedAt > ECHO_MS && onChatTap());
  }
}
