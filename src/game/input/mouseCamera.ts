import { detectBrowserEngine } from '../settings/motion';

export type IntentKind = 'move' | 'look' | 'zoom';

/** What the mouse turns, and whom it tells. */
export interface MouseCameraHost {
  readonly clickMoveMouseButton: number | null;
  readonly lockCursorOnRotate: boolean;
  /** Pixels of a drag. */
  turnByDrag(dx: number, dy: number): void;
  clickWorld(x: number, y: number, button: number): void;
  noteIntent(kind: IntentKind): void;
  updateCursor(): void;
}

export const LEFT_BUTTON = 0;
export const RIGHT_BUTTON = 2;

const DRAG_DISTANCE_PX = 6;
const DRAG_TIME_MS = 250;
const CLICK_TIME_MS = 400;
const EDGE_PX = 2;
/** A click-to-move click may wobble this long without turning the camera. */
const CLICK_MOVE_GRACE_MS = 280;
/** Browsers refuse a new lock for about this long after they have ended one. */
const RELOCK_HOLD_OFF_MS = 1300;
/** Gecko grants a lock only within five seconds of a press. */
const GECKO_GRANTS_MS = 4500;
/** On Windows a right click opens menus only when the button is let go. */
const MENU_FOLLOWS_MS = 100;

/** The pointer can go no further. Only Gecko says where a second screen begins. */
function isAtEdge({ screenX, screenY }: MouseEvent): boolean {
  const { left, top, width, height } = screen as Screen & { left: number; top: number };
  const [x, y] = [screenX - left, screenY - top];
  return Math.min(x, y, width - 1 - x, height - 1 - y) <= EDGE_PX;
}

/** The left and the right button over the world: a press becomes either a click or a drag that turns the view. */
export class MouseCamera {
  leftDown = false;
  rightDown = false;
  dragActive = false;
  private downButton = -1;
  private isControlClick = false;
  private downX = 0;
  private downY = 0;
  private downAt = 0;
  private rightReleasedAt = -Infinity;
  private dragDistance = 0;
  private lockRequested = false;
  private movesLocked = false;
  private forcedUnlockAt = -Infinity;
  private lastChance: ReturnType<typeof setTimeout> | undefined;
  private readonly engine = detectBrowserEngine(navigator.userAgent).engine;
  private readonly isMac = /Macintosh/.test(navigator.userAgent);

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly host: MouseCameraHost,
  ) {
    document.addEventListener('pointerlockchange', () => this.onLockChange());
    document.addEventListener('pointerlockerror', () => this.onLockRefused());
    window.addEventListener('contextmenu', (event) => this.onContextMenu(event), { capture: true });
  }

  get locked(): boolean {
    return document.pointerLockElement === this.canvas;
  }

  get anyDown(): boolean {
    return this.leftDown || this.rightDown;
  }

  press(event: MouseEvent): void {
    if (event.button !== LEFT_BUTTON && event.button !== RIGHT_BUTTON) return;
    event.preventDefault();
    // Beside the other button it stays what it is: both together swim on, though Control dives.
    this.isControlClick = this.isMac && event.ctrlKey && !this.anyDown;
    const button = this.buttonOf(event);
    this.setButton(button, true);
    this.downButton = button;
    this.downX = event.clientX;
    this.downY = event.clientY;
    this.downAt = event.timeStamp;
    this.dragDistance = 0;
    // Both buttons together are a walk, never a click.
    this.dragActive = this.leftDown && this.rightDown;
    this.lockRequested = false;
    // It grants the lock only inside the press itself.
    const needsGesture = this.engine === 'webkit';
    if (needsGesture && button === RIGHT_BUTTON && button !== this.host.clickMoveMouseButton) this.lockPointer();
    clearTimeout(this.lastChance);
    // Whether or not he turns just then: he may still do so later, and then it would be refused.
    if (this.engine === 'gecko') this.lastChance = setTimeout(() => this.lockPointer(), GECKO_GRANTS_MS);
    this.host.updateCursor();
  }

  move(event: MouseEvent): void {
    if (!this.anyDown) return;
    const { movementX: dx, movementY: dy } = event;
    const wasLocked = this.movesLocked;
    this.movesLocked = this.locked;
    // Gecko measures the first move under a lock from the window's middle: the view would leap by half a screen.
    if (this.engine === 'gecko' && this.locked && !wasLocked) return;
    if (this.dragActive) {
      // Gecko announces each lock across the top of the picture, for seconds.
      if (this.engine !== 'gecko' || isAtEdge(event)) this.lockPointer();
      if (dx !== 0 || dy !== 0) this.host.turnByDrag(dx, dy);
      return;
    }
    const age = event.timeStamp - this.downAt;
    if (dx === 0 && dy === 0) return;
    if (this.downButton === this.host.clickMoveMouseButton && age <= CLICK_MOVE_GRACE_MS) return;
    this.dragDistance += Math.abs(dx) + Math.abs(dy);
    if (this.dragDistance < DRAG_DISTANCE_PX && age < DRAG_TIME_MS) return;
    this.dragActive = true;
    this.host.noteIntent('look');
    this.host.updateCursor();
  }

  /** A release arrives twice, as a pointer and as a mouse event; the second finds no press left. */
  release(event: MouseEvent): void {
    if (event.type === 'pointercancel') {
      this.dropButtons();
      return;
    }
    const button = this.buttonOf(event);
    if (button !== LEFT_BUTTON && button !== RIGHT_BUTTON) return;
    const clicked =
      !this.dragActive &&
      button === this.downButton &&
      (event.target === this.canvas || this.locked) &&
      event.timeStamp - this.downAt <= CLICK_TIME_MS;
    if (button === RIGHT_BUTTON && this.rightDown) this.rightReleasedAt = event.timeStamp;
    this.setButton(button, false);
    this.downButton = -1;
    if (!this.anyDown) this.dropButtons();
    if (clicked) this.host.clickWorld(this.downX, this.downY, button);
  }

  /** Ends the drag and gives the pointer back, which the browser puts where it was. */
  dropButtons(): void {
    this.leftDown = this.rightDown = this.dragActive = this.lockRequested = this.movesLocked = false;
    this.downButton = -1;
    clearTimeout(this.lastChance);
    if (this.locked) document.exitPointerLock();
    this.host.updateCursor();
  }

  /** On a Mac a click with Control is one with the right button. Only Firefox says so itself. */
  private buttonOf({ button }: MouseEvent): number {
    return button === LEFT_BUTTON && this.isControlClick ? RIGHT_BUTTON : button;
  }

  private setButton(button: number, down: boolean): void {
    if (button === LEFT_BUTTON) this.leftDown = down;
    else this.rightDown = down;
    this.host.noteIntent(button === RIGHT_BUTTON ? 'look' : 'move');
  }

  /** Without a lock the pointer wanders: what lies under it when a turn ends, such as a thing in a bag, wasn't clicked. */
  private onContextMenu(event: MouseEvent): void {
    if (event.target === this.canvas || event.timeStamp - this.rightReleasedAt > MENU_FOLLOWS_MS) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  }

  private lockPointer(): void {
    if (this.lockRequested || this.locked || !this.host.lockCursorOnRotate) return;
    if (performance.now() - this.forcedUnlockAt < RELOCK_HOLD_OFF_MS) return;
    this.lockRequested = true;
    Promise.resolve(this.canvas.requestPointerLock?.()).catch(() => this.onLockRefused());
  }

  private onLockRefused(): void {
    this.lockRequested = false;
    this.forcedUnlockAt = performance.now();
  }

  private onLockChange(): void {
    if (this.locked && this.anyDown) return;
    if (this.anyDown) this.forcedUnlockAt = performance.now();
    // Lost in mid-drag, or granted after the buttons were let go.
    this.dropButtons();
  }
}
