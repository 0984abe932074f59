import type { PadFocus } from '../../game/input/gamepad/gamepadInput';
import type { PadSticks } from '../../game/input/gamepad/heldPad';
import { BUTTON, DPAD, type PadDirection } from '../../game/input/gamepad/padButtons';
import { hasBox } from '../kit/focus';
import { nearestInDirection } from './nearestInDirection';

/** Some groups of controls are but one. */
const ONE_CONTROL = 'button, [role=button]';
/** Also what the Tab key passes over, such as the tabs of a strip that are not chosen. */
const CONTROLS =
  ':is(button, input, select, textarea, a[href], summary, [role=tab], [role=menuitem], [role=option], [role=slider], [tabindex]):not(:disabled, [role=dialog], [role=tabpanel], [data-pad-skip])';

/** Taken hold of before they take pushes, since what lies beside them must be within reach too. */
const GRABBED_FIRST = 'canvas, [data-pad-grab]';

const FIRST_REPEAT = 0.38; // seconds
const REPEAT = 0.11;
const STICK_PUSH = 0.5;
const SCROLL_SPEED = 900; // pixels a second
/** Seconds in which a window that is drawn anew may bring the focused control back. */
const RESTORE_SECONDS = 1.5;

/** Pixels within which one control has taken another's place. */
const NEIGHBOUR = 60;

/** The first question can be answered without working out the page's styles, which in a fight change all the time. */
export const isSeen = (element: Element): boolean =>
  !element.closest('[hidden], [inert], [style*="display: none"]') &&
  // Safari has it from 17.4 on.
  (element.checkVisibility?.({ visibilityProperty: true }) ??
    (hasBox(element) && getComputedStyle(element).visibility === 'visible'));

/** Who opens a window hasn't come to close it, whatever the keyboard's focus begins with. */
const isFirstChoice = (control: Element) => !control.matches('[data-close], [data-skip-open-focus]');
/** Has to be chosen before it is typed in: a text field would call up a keyboard by merely being passed. */
const TYPED_IN = 'textarea, input:not([type=checkbox], [type=radio], [type=range], [type=number])';

interface Remembered {
  surface: Element;
  key: string | null;
  x: number;
  y: number;
}

/** The focus of whoever has neither mouse nor keys. It knows no window, only controls and where they are. */
export abstract class PadNavigation implements PadFocus {
  isShown = false;
  protected current: HTMLElement | null = null;
  private remembered: Remembered | null = null;
  private restoreSeconds = 0;
  private direction: PadDirection | null = null;
  private repeatIn = 0;
  private hasJustEntered = false;
  /** The map or a list, while pushes go to it and not to its neighbours. */
  protected grabbed: HTMLElement | null = null;

  /** What the focus moves in now, from the front to the back. */
  protected abstract surfaces(): HTMLElement[];

  /** Closes what is in front, if it doesn't do so itself. */
  protected abstract closeFront(): void;

  /** What a push up or down goes through first: what a list has rolled out of sight comes before the buttons beneath. */
  protected groupOf(control: HTMLElement): Element | null {
    return scrollerOf(control);
  }

  isPointerMode(): boolean {
    return this.surfaces().length > 0;
  }

  enter(): void {
    this.hasJustEntered = true;
    const surfaces = this.surfaces();
    // Who has come to a merchant wants his wares first, and then his own bags beside them.
    const surface = surfaces.find(({ dataset }) => dataset.atNpc) ?? surfaces[0];
    const controls = this.controls();
    const inside = controls.filter((control) => surface?.contains(control));
    const choices = inside.filter(isFirstChoice);
    const first =
      choices.find((control) => control === document.activeElement) ??
      choices.find((control) => control.matches('[data-first]') && !control.matches(TYPED_IN)) ??
      choices[0];
    this.show(first ?? controls.find(isFirstChoice) ?? controls[0] ?? null);
  }

  leave(): void {
    this.drop();
  }

  drop(): void {
    this.grab(null);
    this.current?.classList.remove('pad-focus');
    if (this.current === document.activeElement) this.current?.blur();
    this.current = this.remembered = null;
    this.isShown = false;
  }

  activate(): boolean {
    const { current } = this;
    if (!current?.isConnected) return false;
    if (current.matches(GRABBED_FIRST)) {
      // The map of all lands opens the chosen one. The page must not hear of it: there the key begins a line of chat.
      if (this.grabbed) current.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter' }));
      this.grab(this.grabbed ? null : current);
    } else if (current.matches(TYPED_IN) || current.matches('[type=number]')) current.focus();
    else current.click();
    return true;
  }

  move(direction: PadDirection): void {
    const next = this.neighbour(direction);
    if (next && next !== this.current) this.show(next);
  }

  /** Where a push leads from here. */
  neighbour(direction: PadDirection): HTMLElement | undefined {
    const controls = this.controls();
    const from = (this.current ?? document.activeElement) as HTMLElement;
    const lead = (among: readonly HTMLElement[]) => {
      const boxes = among.map((control) => control.getBoundingClientRect());
      return among[nearestInDirection(boxes, among.indexOf(from), direction)];
    };
    const group = direction === 'up' || direction === 'down' ? this.groupOf(from) : null;
    const inGroup = group && lead(controls.filter((control) => group.contains(control)));
    if (inGroup && inGroup !== from) return inGroup;
    const inView = lead(controls.filter((control) => control === from || !isRolledAway(control)));
    return inView === from ? lead(controls) : inView;
  }

  step(pressed: readonly boolean[], rising: readonly boolean[], sticks: PadSticks, seconds: number): boolean {
    this.keepPlace(seconds);
    this.scroll(sticks.right.y * SCROLL_SPEED * seconds);
    const direction = this.heldDirection(pressed, sticks);
    let acted = false;
    if (this.hasJustEntered) {
      // The push that opened the window, or led to it, is not yet one within it.
      this.hasJustEntered = false;
      this.direction = direction;
      this.repeatIn = Infinity;
    } else if (direction !== this.direction) {
      this.direction = direction;
      this.repeatIn = FIRST_REPEAT;
      if (direction) acted = this.push(direction);
    } else if (direction) {
      this.repeatIn -= seconds;
      if (this.repeatIn <= 0) {
        this.repeatIn = REPEAT;
        acted = this.push(direction);
      }
    }
    for (const [button, act] of this.buttons) {
      if (!rising[button]) continue;
      act();
      acted = true;
    }
    return acted;
  }

  private readonly buttons = new Map<number, () => unknown>([
    [BUTTON.A, () => this.activate()],
    [BUTTON.X, () => this.rightClick()],
    [BUTTON.Y, () => this.key('Delete')],
    [BUTTON.B, () => this.back()],
    [BUTTON.START, () => this.back()],
    [BUTTON.LB, () => this.changeTab(-1)],
    [BUTTON.RB, () => this.changeTab(1)],
  ]);

  private heldDirection(pressed: readonly boolean[], { left }: PadSticks): PadDirection | null {
    for (const [button, direction] of DPAD) if (pressed[button]) return direction;
    if (Math.max(Math.abs(left.x), Math.abs(left.y)) < STICK_PUSH) return null;
    if (Math.abs(left.x) > Math.abs(left.y)) return left.x < 0 ? 'left' : 'right';
    return left.y < 0 ? 'up' : 'down';
  }

  /** A slider, a number, a list and the map take the push themselves; anything else hands it on to its neighbour. */
  private push(direction: PadDirection): true {
    const { current } = this;
    const step = direction === 'right' || direction === 'up' ? 1 : -1;
    const sideways = direction === 'left' || direction === 'right';
    if (current instanceof HTMLInputElement && /^(range|number)$/.test(current.type) && sideways) {
      if (step > 0) current.stepUp();
      else current.stepDown();
      this.announce(current);
    } else if (current instanceof HTMLSelectElement && this.choosesBy(direction, current)) {
      const onward = direction === 'right' || direction === 'down' ? 1 : -1;
      current.selectedIndex = Math.min(current.length - 1, Math.max(0, current.selectedIndex + onward));
      this.announce(current);
    } else if (
      !current ||
      (current !== this.grabbed && !current.matches('[role=slider]')) ||
      !this.key(arrowOf(direction))
    )
      this.move(direction);
    return true;
  }

  private choosesBy(direction: PadDirection, list: HTMLSelectElement): boolean {
    if (list.matches(GRABBED_FIRST)) return list === this.grabbed;
    return direction === 'left' || direction === 'right';
  }

  private announce(control: HTMLElement): void {
    for (const type of ['input', 'change']) control.dispatchEvent(new Event(type, { bubbles: true }));
  }

  /** Answers whether the control took the key. */
  private key(key: string): boolean {
    return this.current !== null && !this.current.dispatchEvent(keyDown(key));
  }

  /** Answers whether something between the focus and the page kept the key to itself. */
  protected escape(): boolean {
    let isTaken = true;
    const reachPage = (event: Event): void => {
      isTaken = event.defaultPrevented;
      // The game's own keys would close a window, and the caller then the next.
      event.stopPropagation();
    };
    document.addEventListener('keydown', reachPage);
    (this.current?.isConnected ? this.current : document.body).dispatchEvent(keyDown('Escape'));
    document.removeEventListener('keydown', reachPage);
    return isTaken;
  }

  private grab(control: HTMLElement | null): void {
    this.grabbed?.classList.remove('pad-held');
    this.grabbed = control;
    control?.classList.add('pad-held');
  }

  private rightClick(): void {
    const { current } = this;
    if (!current) return;
    const { left, top, width, height } = current.getBoundingClientRect();
    const place = { clientX: left + width / 2, clientY: top + height / 2 };
    current.dispatchEvent(new MouseEvent('contextmenu', { bubbles: true, cancelable: true, button: 2, ...place }));
  }

  /** Whatever is in front knows best how it is left. */
  protected back(): void {
    if (this.grabbed) this.grab(null);
    else if (!this.escape()) this.closeFront();
  }

  private changeTab(step: number): void {
    const strips = this.surfaces().flatMap((surface) => [...surface.querySelectorAll('[role=tablist]')].filter(isSeen));
    const strip = strips.find((each) => each.contains(this.current)) ?? strips[0];
    const tabs = [...(strip?.querySelectorAll<HTMLElement>('[role=tab]:not(:disabled)') ?? [])];
    const chosen = tabs.findIndex((tab) => tab.ariaSelected === 'true');
    const next = tabs[(chosen + step + tabs.length) % tabs.length];
    if (!next) return;
    this.show(next);
    next.click();
  }

  private scroll(pixels: number): void {
    if (pixels === 0) return;
    scrollerOf(this.current)?.scrollBy({ top: pixels, behavior: 'instant' });
  }

  show(control: HTMLElement | null): void {
    const before = this.current;
    if (control !== this.grabbed) this.grab(null);
    this.current = control;
    this.isShown = control !== null;
    // The browser lays out the page before it moves the focus, so nothing on it is changed until then.
    if (control) takeFocus(control);
    before?.classList.remove('pad-focus');
    if (!control) return;
    control.classList.add('pad-focus');
    control.scrollIntoView({ block: 'nearest', inline: 'nearest' });
    this.remember();
  }

  private remember(): void {
    const { current } = this;
    const surface = current && this.surfaces().find((each) => each.contains(current));
    if (!current || !surface) return;
    const { left, top, width, height } = current.getBoundingClientRect();
    this.remembered = { surface, key: keyOf(current), x: left + width / 2, y: top + height / 2 };
  }

  /** A window may be drawn anew under the player's thumb: the same control, else the nearest, takes the focus over. */
  private keepPlace(seconds: number): void {
    const { current, remembered } = this;
    const surfaces = this.surfaces();
    if (current?.isConnected && surfaces.some((surface) => surface.contains(current)) && isSeen(current)) {
      this.restoreSeconds = RESTORE_SECONDS;
      current.classList.add('pad-focus');
      const focused = document.activeElement;
      // The window itself has moved the focus on, as a prompt does.
      if (
        focused !== current &&
        focused instanceof HTMLElement &&
        focused.matches(CONTROLS) &&
        isFirstChoice(focused)
      ) {
        if (surfaces.some((surface) => surface.contains(focused))) this.show(focused);
      }
      return;
    }
    const controls = this.controls();
    if (controls.length === 0) {
      this.restoreSeconds -= seconds;
      if (this.restoreSeconds <= 0) this.drop();
      return;
    }
    const sameSurface = remembered && surfaces.includes(remembered.surface as HTMLElement);
    if (!sameSurface) {
      this.enter();
      return;
    }
    const inside = controls.filter((control) => remembered.surface.contains(control));
    // A window that turns a page may have said itself where that begins.
    const led = inside.find((control) => control === document.activeElement && isFirstChoice(control));
    const same = remembered.key && inside.find((control) => keyOf(control) === remembered.key);
    this.show(led || same || inItsPlace(inside, remembered) || controls[0]);
  }

  /** All that a push can reach just now. */
  controls(): HTMLElement[] {
    return reachableIn(this.surfaces());
  }
}

export const controlsIn = (surface: HTMLElement): HTMLElement[] =>
  surface.matches(ONE_CONTROL) ? [surface] : [...surface.querySelectorAll<HTMLElement>(CONTROLS)];

export const reachableIn = (surfaces: readonly HTMLElement[]): HTMLElement[] =>
  surfaces.flatMap(controlsIn).filter((control) => isSeen(control) && hasArea(control));

function takeFocus(control: HTMLElement): void {
  if (!control.matches(TYPED_IN)) control.focus({ preventScroll: true });
  else if (control !== document.activeElement) (document.activeElement as HTMLElement | null)?.blur();
}

function scrollerOf(control: Element | null): Element | null {
  let scroller = control;
  while (scroller && scroller.scrollHeight <= scroller.clientHeight + 1) scroller = scroller.parentElement;
  return scroller;
}

/** By a list, out of sight: where it would lie on the page one sees something else. */
function isRolledAway(control: HTMLElement): boolean {
  const list = scrollerOf(control.parentElement)?.getBoundingClientRect();
  const { top, bottom } = control.getBoundingClientRect();
  return list !== undefined && (bottom <= list.top || top >= list.bottom);
}

const keyDown = (key: string) => new KeyboardEvent('keydown', { key, code: key, bubbles: true, cancelable: true });
const arrowOf = (direction: PadDirection) => `Arrow${direction[0].toUpperCase()}${direction.slice(1)}`;
const keyOf = ({ id, dataset }: HTMLElement): string | null => dataset.focusKey ?? (id || null);
const hasArea = (control: HTMLElement) => control.offsetWidth > 0 && control.offsetHeight > 0;

/** The nearest. Where all are far off the window shows another page, which begins with what it wants answered. */
function inItsPlace(controls: readonly HTMLElement[], { x, y }: Remembered): HTMLElement | undefined {
  const away = (control: HTMLElement) => {
    const { left, top, width, height } = control.getBoundingClientRect();
    return Math.hypot(left + width / 2 - x, top + height / 2 - y);
  };
  const [nearest] = controls
    .filter(isFirstChoice)
    .map((control) => ({ control, away: away(control) }))
    .sort((a, b) => a.away - b.away);
  const answer = controls.find((control) => control.matches('.btn-primary'));
  return nearest && nearest.away > NEIGHBOUR ? (answer ?? nearest.control) : nearest?.control;
}
