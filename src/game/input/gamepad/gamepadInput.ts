import { onPageHiddenChange } from '../../settings/pageHidden';
import type { InputManager } from '../inputManager';
import { slotOfAction } from '../keyActions';
import { lookFromStick, moveFromStick } from '../touch/stickMath';
import type { GamepadBindings } from './gamepadBindings';
import { HeldPad, type PadSticks } from './heldPad';
import { BUTTON, BUTTON_COUNT, DPAD, type PadDirection } from './padButtons';
import type { PadFamily } from './padFamily';
import { VirtualCursor } from './virtualCursor';

const ZOOM_STEP = 1.4; // yards
/** Beyond the dead zone. A worn stick rests a little beside the middle, and every push runs at full speed. */
const LEAST_PUSH = 0.1;
/** Seconds between looks at the page for what has opened by itself: they take longer than all else here. */
const LOOK_EVERY = 0.1;
/** What a direction does that has nothing else to do: it looks through the people near. */
const DPAD_FALLBACK: Partial<Record<PadDirection, string>> = {
  left: 'targetNpcPrev',
  right: 'targetNpcNext',
  up: 'targetFriendly',
  down: 'subcommands',
};

export interface PadSettings {
  gamepadStickDeadzone: number;
  /** Radians a second, with the stick pushed all the way. */
  gamepadCameraSpeed: number;
  gamepadInvertY: boolean;
}

/** Moves among the controls of whatever is open over the world. */
export interface PadFocus {
  /** Whether something is open that wants the pad. */
  isPointerMode(): boolean;
  enter(): void;
  leave(): void;
  /** Once a frame in pointer mode. Answers whether it did anything. */
  step(pressed: readonly boolean[], rising: readonly boolean[], sticks: PadSticks, seconds: number): boolean;
  readonly isShown: boolean;
  drop(): void;
  activate(): boolean;
  move(direction: PadDirection): void;
}

/** The bar that the triggers open. */
export interface PadHotbar {
  readonly isOn: boolean;
  readonly isEditing: boolean;
  /** Takes the triggers as they stand. */
  hold(left: boolean, right: boolean): void;
  readonly isHeld: boolean;
  owns(button: number): boolean;
  /** Uses the held layer's cell under a button; false for an empty one. */
  press(button: number): boolean;
  /** Begins what grows while it is held, out of a slot of the other bars; false for what a press uses at once. */
  charge(button: number, slot: number): boolean;
  /** The button under which a cell was used has come up again. */
  lift(button: number): void;
  editPress(button: number, isConfirm: boolean): boolean;
  toggleEdit(): void;
  cycleSet(): void;
  /** Lets go of triggers and of what is being carried. */
  release(): void;
}

export interface GamepadCallbacks {
  onAction(action: string): void;
  /** The pad came, went, or another took over. */
  onPadChange(): void;
  onInputEdge?(): void;
  settings(): PadSettings;
}

/** Reads one pad in every frame, and turns it into what the keyboard gives: movement, a turning view, and actions. */
export class GamepadInput {
  private readonly held = new HeldPad(() => this.onPadChange());
  private enabled = true;
  private mouseMode = false;
  private prevPointerMode = false;
  private lookIn = 0;
  private readonly walked = { x: 0, y: 0 };
  private readonly cursor = new VirtualCursor();
  /** A hidden page has no frames in which a lifted button would be seen. */
  private readonly stopWatchingPage = onPageHiddenChange((hidden) => hidden && this.letGo());

  constructor(
    private readonly input: InputManager,
    private readonly bindings: GamepadBindings,
    private readonly focus: PadFocus,
    private readonly hotbar: PadHotbar,
    private readonly cb: GamepadCallbacks,
  ) {
    this.held.takePresent();
  }

  getKind(): PadFamily {
    return this.held.kind;
  }

  isConnected(): boolean {
    return this.held.index !== null;
  }

  get presses(): number {
    return this.held.presses;
  }

  setEnabled(on: boolean): void {
    this.enabled = on;
    if (!on) this.leaveScreen();
  }

  /** The pad in the player's hands. */
  get pad(): Gamepad | null {
    return this.held.gamepad;
  }

  poll(seconds: number): void {
    if (!this.enabled) return;
    if (!this.held.read(this.cb.settings().gamepadStickDeadzone)) {
      this.letGo();
      return;
    }
    const { rising, lifted } = this.held;
    for (let button = 0; button < BUTTON_COUNT; button++) {
      if (rising[button]) this.cb.onInputEdge?.();
      if (lifted[button]) this.hotbar.lift(button);
    }
    this.readChords();

    if (this.mouseMode) this.driveCursor(seconds);
    else if (this.isInPointerMode(seconds)) this.driveFocus(seconds);
    else this.play(seconds);
  }

  /** One pressed button, in the world. */
  dispatch(button: number): void {
    const { hotbar, focus, input } = this;
    const action = this.bindings.actionFor(button);
    const slot = slotOfAction(action);
    if (hotbar.isEditing && hotbar.editPress(button, action === 'confirm')) return;
    if (hotbar.isOn) {
      if (button === BUTTON.LT || button === BUTTON.RT) return;
      if (hotbar.isEditing && hotbar.owns(button) && action !== 'confirm') return;
      if (hotbar.isHeld && hotbar.owns(button)) {
        hotbar.press(button);
        return;
      }
    }
    if (this.isIdle(button)) return;
    if (action === 'cancel' && focus.isShown) focus.drop();
    else if (action === 'cycleHotbarSet') hotbar.cycleSet();
    else if (action === 'confirm') {
      if (!focus.isShown || !focus.activate()) this.cb.onAction('interact');
    } else if (action === 'jump') input.triggerJump();
    else if (action === 'autorun') input.setAutorun(!input.autorun);
    else if (action === 'zoomIn') input.zoomBy(-ZOOM_STEP);
    else if (action === 'zoomOut') input.zoomBy(ZOOM_STEP);
    else if (slot === null || !hotbar.charge(button, slot)) this.cb.onAction(action);
  }

  stop(): void {
    this.stopWatchingPage();
    this.held.stop();
  }

  private onPadChange(): void {
    if (this.isConnected()) this.letGo();
    else {
      this.leaveScreen();
      if (this.input.autorun) this.input.setAutorun(false);
    }
    this.cb.onPadChange();
  }

  /** Nor does anything of it stay in sight. */
  private leaveScreen(): void {
    this.letGo();
    this.setMouseMode(false);
    if (this.prevPointerMode) this.focus.leave();
    this.prevPointerMode = false;
  }

  /** Nothing of the pad reaches the world any more. */
  private letGo(): void {
    this.restSticks();
    this.hotbar.release();
  }

  /** A stick that is held until the sticks are his again counts as one that has moved. */
  private restSticks(): void {
    this.walked.x = this.walked.y = 0;
    this.input.setGamepadMove();
    this.input.setGamepadLookActive(false);
  }

  /** Two buttons that mean something together; the later one means nothing else. */
  private readChords(): void {
    const { LB, Y, R3 } = BUTTON;
    if (this.hotbar.isOn && this.chord(LB, Y)) this.hotbar.toggleEdit();
    if (this.chord(LB, R3)) this.setMouseMode(!this.mouseMode);
  }

  private chord(first: number, second: number): boolean {
    const { pressed, rising } = this.held;
    if (!pressed[first] || !pressed[second] || !(rising[first] || rising[second])) return false;
    rising[rising[second] ? second : first] = false;
    return true;
  }

  private setMouseMode(on: boolean): void {
    if (on === this.mouseMode) return;
    this.mouseMode = on;
    if (on) {
      this.focus.drop();
      this.cursor.show();
    } else this.cursor.hide();
  }

  private driveCursor(seconds: number): void {
    const { rising, sticks } = this.held;
    this.restSticks();
    // The triggers are its buttons; the bar can be arranged with it.
    this.hotbar.hold(false, false);
    if (sticks.right.x !== 0 || sticks.right.y !== 0) this.cursor.moveBy(sticks.right.x, sticks.right.y, seconds);
    if (rising[BUTTON.LT]) this.cursor.click(0);
    if (rising[BUTTON.RT]) this.cursor.click(2);
    if (rising[BUTTON.B] || rising[BUTTON.START]) this.cb.onAction('escape');
  }

  private isInPointerMode(seconds: number): boolean {
    this.lookIn -= seconds;
    if (!this.prevPointerMode && this.lookIn > 0 && !this.held.rising.includes(true)) return false;
    this.lookIn = LOOK_EVERY;
    const wanted = this.focus.isPointerMode();
    if (wanted && !this.prevPointerMode && !this.hotbar.isEditing) this.focus.enter();
    // Who came from the spellbook with a spell in hand goes on among the cells.
    else if (!wanted && this.prevPointerMode && !this.hotbar.isEditing) this.focus.leave();
    this.prevPointerMode = wanted;
    return wanted;
  }

  private driveFocus(seconds: number): void {
    const { hotbar } = this;
    const { rising, pressed, sticks } = this.held;
    this.restSticks();
    if (hotbar.isEditing) {
      for (let button = 0; button < BUTTON_COUNT; button++) {
        if (!rising[button]) continue;
        if (hotbar.editPress(button, this.bindings.actionFor(button) === 'confirm')) return;
      }
    } else hotbar.release();
    this.focus.step(pressed, rising, sticks, seconds);
  }

  private play(seconds: number): void {
    const { input, hotbar, focus } = this;
    const { rising, pressed, sticks } = this.held;
    hotbar.hold(pressed[BUTTON.LT], pressed[BUTTON.RT]);
    this.walk();
    this.look(seconds);
    if (focus.isShown && (sticks.left.x !== 0 || sticks.left.y !== 0)) focus.drop();
    // A mouse that was left lying over the world points at nothing, until it moves again.
    if (rising.includes(true)) input.hoverAt(null);
    for (let button = 0; button < BUTTON_COUNT; button++) {
      if (!rising[button]) continue;
      const direction = DPAD.get(button);
      const isFree = direction !== undefined && !hotbar.isHeld;
      if (isFree && (hotbar.isEditing || focus.isShown)) focus.move(direction);
      else if (isFree && this.isIdle(button)) this.cb.onAction(DPAD_FALLBACK[direction] ?? 'none');
      else this.dispatch(button);
    }
    if (input.suspendMovement) input.setGamepadLookActive(false);
  }

  /** The bars themselves have no room on a pad that has the cross hotbar. */
  private isIdle(button: number): boolean {
    const action = this.bindings.actionFor(button);
    return action === 'none' || (this.hotbar.isOn && slotOfAction(action) !== null);
  }

  private walk(): void {
    const { left } = this.held.sticks;
    if (left.x === this.walked.x && left.y === this.walked.y) return;
    this.walked.x = left.x;
    this.walked.y = left.y;
    this.input.setGamepadMove(moveFromStick(left, LEAST_PUSH));
  }

  private look(seconds: number): void {
    const { right } = this.held.sticks;
    const turns = right.x !== 0 || right.y !== 0;
    this.input.setGamepadLookActive(turns);
    if (!turns) return;
    const { gamepadCameraSpeed: speed, gamepadInvertY } = this.cb.settings();
    const { x, y } = lookFromStick(right);
    this.input.applyLook(-x * speed * seconds, y * speed * seconds * (gamepadInvertY ? -1 : 1));
  }
}
