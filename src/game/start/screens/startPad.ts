import { isSeen, PadNavigation } from '../../../ui/gamepad/padNavigation';
import { byId } from '../../../ui/kit/elements';
import { HeldPad } from '../../input/gamepad/heldPad';
import '../../../ui/gamepad/gamepad.css';

const HEADER_MENU = '.homepage-header.menu-open';
/** What lies over the start screens, from the front to the back: one alone counts. */
const ABOVE_ALL = ['[aria-modal=true]', 'dialog[open]', '#mobile-preflight', '.mode-list', HEADER_MENU];
/** News of an update, and word that this browser is too old. */
const NOTICES = 'body > [role=status]';
const WAY_BACK = '.start-panel :is(.back, [id$="-back"])';
/** Seconds. After a page has stood still, no more than this has passed for a held button. */
const LONGEST_FRAME = 0.1;

const allSeen = (selector: string): HTMLElement[] =>
  [...document.querySelectorAll<HTMLElement>(selector)].filter(isSeen);
const seen = (selector: string): HTMLElement | undefined => allSeen(selector).at(-1);

/** On the start screens all of the page is there for the focus, unless something lies over it. */
class StartNavigation extends PadNavigation {
  protected surfaces(): HTMLElement[] {
    if (seen('#loading-screen')) return [];
    for (const selector of ABOVE_ALL) {
      const front = seen(selector);
      if (front) return [front];
    }
    return [byId('start-screen'), ...allSeen(NOTICES)];
  }

  protected override groupOf(control: HTMLElement): Element | null {
    return super.groupOf(control) ?? control.closest('.start-panel');
  }

  protected closeFront(): void {
    const [front] = this.surfaces();
    if (front instanceof HTMLDialogElement) {
      if (front.dispatchEvent(new Event('cancel', { cancelable: true }))) front.close();
    } else if (front?.matches(HEADER_MENU)) byId('mobile-menu-toggle').click();
    else if (front === byId('start-screen')) (seen(WAY_BACK) ?? byId('nav-btn-play')).click();
  }
}

/** From the first press until a world is entered, which has a pad of its own. */
export function moveByPad(deadzone: number): void {
  const focus = new StartNavigation();
  const pad = new HeldPad(() => {});
  pad.takePresent();
  let before = performance.now();
  const frame = (now: number): void => {
    if (document.body.classList.contains('game-active')) {
      pad.stop();
      focus.leave();
      return;
    }
    const seconds = Math.min(LONGEST_FRAME, (now - before) / 1000);
    before = now;
    if (pad.read(deadzone)) focus.step(pad.pressed, pad.rising, pad.sticks, seconds);
    else if (pad.index === null) focus.drop();
    requestAnimationFrame(frame);
  };
  requestAnimationFrame(frame);
}
