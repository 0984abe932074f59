import { AXIS, BUTTON_COUNT, readPressed, readStick } from './padButtons';
import { gamepadBrand, type PadFamily } from './padFamily';

export interface PadSticks {
  readonly left: Readonly<{ x: number; y: number }>;
  readonly right: Readonly<{ x: number; y: number }>;
}

const upButtons = (): boolean[] => new Array(BUTTON_COUNT).fill(false);

/** By their ids, for the world that is entered after the start screens. */
const usedPads = new Set<string>();

/** Many a mouse or keyboard calls itself a pad, and rests with a stick pushed. Without the usual layout, one has to be used first. */
const isPad = (pad: Gamepad | null): pad is Gamepad =>
  pad?.connected === true && (pad.mapping !== '' || usedPads.has(pad.id) || pad.buttons.some(({ pressed }) => pressed));

/** The pad in the player's hands, and what he does with it. With several, it is the one on which he pressed last. */
export class HeldPad {
  /** Buttons pressed so far, whatever they meant. */
  presses = 0;
  index: number | null = null;
  kind: PadFamily = 'generic';
  readonly pressed = upButtons();
  /** What has gone down since the last look, and what has come up. */
  readonly rising = upButtons();
  readonly lifted = upButtons();
  readonly sticks = { left: { x: 0, y: 0 }, right: { x: 0, y: 0 } };
  private readonly prevPressed = upButtons();
  /** What was held down on each of the pads that lie about, by its index. */
  private readonly lyingPads: boolean[][] = [];
  private readonly listening = new AbortController();

  /** `onChange`: it came, went, or another took over. */
  constructor(private readonly onChange: () => void) {
    const { signal } = this.listening;
    addEventListener('gamepadconnected', () => this.index ?? this.takePresent(), { signal });
    addEventListener('gamepaddisconnected', ({ gamepad }) => this.replace(gamepad), { signal });
  }

  /** For one that was there before anybody listened. */
  takePresent(): void {
    const present = navigator.getGamepads().find(isPad);
    if (present) this.take(present);
  }

  get gamepad(): Gamepad | null {
    return this.index === null ? null : (navigator.getGamepads()[this.index] ?? null);
  }

  /** Once a frame. False without a pad, and while the player looks at another window. */
  read(deadzone: number): boolean {
    const pad = this.activePad();
    if (!pad) return false;
    const { pressed, prevPressed, rising, lifted, sticks } = this;
    readPressed(pad, pressed);
    const isHeard = document.hasFocus();
    for (let button = 0; button < BUTTON_COUNT; button++) {
      rising[button] = isHeard && pressed[button] && !prevPressed[button];
      lifted[button] = isHeard && prevPressed[button] && !pressed[button];
      if (rising[button]) this.presses++;
    }
    this.remember();
    readStick(pad.axes, AXIS.LEFT_X, deadzone, sticks.left);
    readStick(pad.axes, AXIS.RIGHT_X, deadzone, sticks.right);
    return isHeard;
  }

  private putDown(): void {
    this.index = null;
    this.kind = 'generic';
    this.prevPressed.fill(false);
    this.onChange();
  }

  stop(): void {
    this.listening.abort();
    this.putDown();
  }

  /** `held` is what counts as pressed for something else: without it, all that is down already. */
  private take(pad: Gamepad, held?: readonly boolean[]): void {
    usedPads.add(pad.id);
    this.index = pad.index;
    this.kind = gamepadBrand(pad.id);
    readPressed(pad, this.pressed);
    this.remember(held);
    this.onChange();
  }

  /** Another that is plugged in goes on in its place. */
  private replace(gone: Gamepad): void {
    delete this.lyingPads[gone.index];
    if (gone.index !== this.index) return;
    this.putDown();
    const other = navigator.getGamepads().find((pad) => isPad(pad) && pad.index !== gone.index);
    if (other) this.take(other);
  }

  private remember(held: readonly boolean[] = this.pressed): void {
    for (let button = 0; button < BUTTON_COUNT; button++) this.prevPressed[button] = held[button];
  }

  private activePad(): Gamepad | null {
    const pads = navigator.getGamepads();
    const active = pads[this.index ?? -1] ?? null;
    for (const other of pads) {
      if (!other?.connected || other === active) continue;
      if (!this.isPickedUp(other, active)) continue;
      if (active) this.layDown(active);
      this.take(other, this.lyingPads[other.index]);
      return other;
    }
    return active;
  }

  /** A button that only stays down, such as one that is stuck, is no hand. Down on both, it is one pad that a driver shows twice. */
  private isPickedUp(pad: Gamepad, active: Gamepad | null): boolean {
    const { pressed } = this;
    readPressed(pad, pressed);
    const held = this.lyingPads[pad.index];
    const isNew = (down: boolean, button: number) => down && !held[button] && !active?.buttons[button]?.pressed;
    if (held && pressed.some(isNew)) return true;
    this.layDown(pad);
    return false;
  }

  private layDown(pad: Gamepad): void {
    this.lyingPads[pad.index] ??= [];
    readPressed(pad, this.lyingPads[pad.index]);
  }
}
