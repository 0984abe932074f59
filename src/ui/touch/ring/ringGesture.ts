import { bindTouchTap } from '../../../game/input/touch/tapBinders';
import { HeldFinger } from '../heldFinger';
import {
  type AnchorRole,
  DIRECTIONS,
  type Direction,
  gestureMenuTapDecision,
  type RingPlacement,
  ringPetalLayout,
} from './gestureGeometry';

export interface RingGestureOptions {
  buttons: readonly HTMLElement[];
  tapMenus(): boolean;
  anchorRole?: AnchorRole;
  /** Says in `--radial-reach` and `--petal-size` how large the radial is. */
  metricsHost: HTMLElement;
  /** Whether there is anything to choose in a direction. */
  hasSlot(button: number, direction: Direction): boolean;
  cast(button: number, direction: Direction): void;
  /** The press belongs to somebody else. */
  pressClaimed?(button: number): boolean;
  onCancel(): void;
  repaint(): void;
}

const MARGIN = 6;

/** Buttons that each stand for five things: a tap is the one in the middle, a hold or a flick shows the others round it. */
export class RingGesture {
  placement: RingPlacement | null = null;
  liveDirection: Direction | null = null;
  /** The finger is back on the middle: lifted there, it chooses nothing. */
  cancelIsLive = false;
  openButton = -1;
  private readonly finger: HeldFinger;
  private readonly petals: HTMLElement[] = [];

  constructor(private readonly options: RingGestureOptions) {
    const { buttons } = options;
    this.finger = new HeldFinger(buttons, {
      claims: (button) => !options.pressClaimed?.(button),
      onOpen: (button) => this.hasPetals(button) && this.openAt(button),
      onMove: () => this.track(),
      onLift: (button, tapped) => this.lift(button, tapped),
      onLost: () => this.cancel(),
    });
    for (const [button, element] of buttons.entries()) {
      // Only from a keyboard: whatever else clicks has acted as a finger already.
      element.addEventListener('click', (event) => event.detail === 0 && this.tapAnchor(button));
    }
    document.addEventListener('pointerdown', (event) => this.onPressElsewhere(event.target as Node), true);
  }

  get isOpen(): boolean {
    return this.placement !== null;
  }

  attachPetals(petals: readonly { direction: Direction; element: HTMLElement }[], cancel: HTMLElement): void {
    for (const { direction, element } of petals) {
      this.petals.push(element);
      bindTouchTap(element, () => {
        const index = DIRECTIONS.indexOf(direction);
        const { openButton } = this;
        const { kind } = gestureMenuTapDecision({ target: 'item', tapMenus: true, open: this.isOpen, index });
        if (kind !== 'choose' || !this.options.hasSlot(openButton, direction)) return;
        this.close();
        this.options.cast(openButton, direction);
      });
    }
    this.petals.push(cancel);
    bindTouchTap(cancel, () => this.cancel());
  }

  /** For a lost finger, a turned phone, a hidden page. */
  cancelDrag(): void {
    this.finger.drop();
    if (this.isOpen) this.cancel();
  }

  private hasPetals(button: number): boolean {
    return DIRECTIONS.some((direction) => direction !== 'center' && this.options.hasSlot(button, direction));
  }

  private openAt(button: number): void {
    const { buttons, metricsHost, repaint } = this.options;
    const { left, top, width, height } = buttons[button].getBoundingClientRect();
    const style = getComputedStyle(metricsHost);
    this.placement = ringPetalLayout({
      buttonCx: left + width / 2,
      buttonCy: top + height / 2,
      radius: Number.parseFloat(style.getPropertyValue('--radial-reach')) || 66,
      petalHalf: (Number.parseFloat(style.getPropertyValue('--petal-size')) || 50) / 2,
      margin: MARGIN,
      viewportWidth: innerWidth,
      viewportHeight: innerHeight,
    });
    this.openButton = button;
    this.liveDirection = null;
    this.cancelIsLive = false;
    repaint();
  }

  /** By the way the finger went, not by where it is: near an edge the radial stands beside the button. */
  private track(): void {
    if (!this.isOpen) return;
    const { dx, dy, isFar, travelled } = this.finger;
    const across = Math.abs(dx) > Math.abs(dy);
    const toward: Direction = across ? (dx > 0 ? 'right' : 'left') : dy > 0 ? 'down' : 'up';
    const live = isFar && this.options.hasSlot(this.openButton, toward) ? toward : null;
    const cancels = travelled && !isFar;
    if (live === this.liveDirection && cancels === this.cancelIsLive) return;
    this.liveDirection = live;
    this.cancelIsLive = cancels;
    this.options.repaint();
  }

  private lift(button: number, tapped: boolean): void {
    const { liveDirection } = this;
    const isToggle = this.options.anchorRole === 'toggle';
    // With nothing round it, a button is only a button, however long it is held.
    if (tapped || (!this.finger.travelled && !this.isOpen)) this.tapAnchor(button);
    else if (liveDirection) {
      this.close();
      this.options.cast(button, liveDirection);
    } else if (!isToggle || this.finger.travelled) this.cancel();
  }

  private tapAnchor(button: number): void {
    const { anchorRole, tapMenus } = this.options;
    const open = this.isOpen && this.openButton === button;
    const { kind } = gestureMenuTapDecision({ target: 'anchor', tapMenus: tapMenus(), open, anchorRole });
    if (kind === 'dismiss') this.cancel();
    else if (anchorRole === 'toggle' || (kind === 'open' && this.hasPetals(button))) this.openAt(button);
    else {
      if (this.isOpen) this.close();
      this.options.cast(button, 'center');
    }
  }

  private onPressElsewhere(target: Node): void {
    const { buttons, tapMenus, anchorRole } = this.options;
    if (!this.isOpen || this.finger.isDown) return;
    if ([...this.petals, ...buttons].some((element) => element.contains(target))) return;
    const decision = gestureMenuTapDecision({ target: 'elsewhere', tapMenus: tapMenus(), open: true, anchorRole });
    if (decision.kind === 'dismiss') this.cancel();
  }

  private cancel(): void {
    this.close();
    this.options.onCancel();
  }

  private close(): void {
    this.placement = this.liveDirection = null;
    this.cancelIsLive = false;
    this.openButton = -1;
    this.options.repaint();
  }
}
