const TEXT_FIELDS = 'textarea, input:not([type=range], [type=checkbox], [type=radio], [type=color])';
export const isTyping = (): boolean => document.activeElement?.matches(TEXT_FIELDS) ?? false;

/** They wait for an answer, and Enter gives it. He may still jump beside them. */
const ASKS = '[data-asks], [role=menu], [role=listbox], .item-prompt';
const MODAL = '[aria-modal="true"]:not(.item-prompt), dialog';
const SLIDER = 'input[type=range], [role=slider]';
/** Whoever has clicked them, or was led there by a pad, moves them on by the arrows. */
const MOVED = `${SLIDER}, [aria-keyshortcuts*=Arrow], .pad-focus`;
/** What the browser works by which keys. */
const WORKED: [key: RegExp, what: string][] = [
  [/^Tab$/, '*'],
  [/^(Enter|Space)$/, 'button, input, select, a, summary, [role=button]'],
  [/^Arrow/, 'input, select, [role=log]'],
];
const RIGHT_BUTTON = 2;

/**
 * Enter, Space and Tab open the chat, jump and pick a target, and they also work the control that has the focus. It has
 * them once he has gone to a control by keys, and until he clicks or plays on. The focus alone can't tell: a window that
 * opens or asks takes it by itself.
 */
export class KeyOwner {
  /** What he has used last. */
  private hand: 'mouse' | 'game' | 'controls' = 'game';

  constructor(private readonly canvas: HTMLCanvasElement) {
    window.addEventListener('pointerdown', () => this.take('mouse'), true);
    // Before the control acts: the window or menu that it opens would give the focus back to it.
    window.addEventListener('click', ({ detail }) => detail > 0 && this.leaveHud(), true);
    window.addEventListener('contextmenu', ({ button }) => button === RIGHT_BUTTON && this.leaveHud(), true);
    // Escape has left a search by the time the browser empties it, which then no longer counts as typing.
    document.addEventListener('search', ({ target }) => target?.dispatchEvent(new Event('input', { bubbles: true })));
  }

  take(hand: 'mouse' | 'game' | 'controls'): void {
    this.hand = hand;
    if (hand === 'game') this.canvas.focus({ preventScroll: true });
  }

  /** Whether the game has a key before any control hears of it. A Tab or an arrow that it doesn't have leads to a control. */
  isGames({ code, ctrlKey, metaKey, repeat }: KeyboardEvent): boolean {
    // After a click the arrows walk: a list or a grid would take them, and the next Enter work what they have led to.
    const shared = this.hand === 'mouse' ? /^((Numpad)?Enter|Space|Tab|Arrow\w+)$/ : /^((Numpad)?Enter|Space|Tab)$/;
    const isGames = shared.test(code) && !ctrlKey && !metaKey && !this.isForFocused(code);
    // In a text an arrow leads to another letter, on a slider to another value.
    const leads = isTyping() || document.activeElement?.matches(SLIDER) ? /^Tab$/ : /^(Tab|Arrow)/;
    if (!isGames && !repeat && leads.test(code)) this.take('controls');
    return isGames;
  }

  /** Whether a key that no handler has taken is left to the browser. */
  isBrowsers(code: string): boolean {
    const isWorked = WORKED.some(([key, what]) => key.test(code) && document.activeElement?.matches(what));
    return isWorked && this.isForFocused(code);
  }

  /** Escape leads out of a field, the next one out of the window. So does Enter out of a search that he has clicked. */
  leaveField(code: string): void {
    const isFound = code === 'Enter' && this.hand !== 'controls' && document.activeElement?.matches('[type=search]');
    if (code === 'Escape' || isFound) this.take('game');
  }

  private isForFocused(code: string): boolean {
    const focused = document.activeElement;
    if (!focused || focused === document.body || focused === this.canvas) return false;
    if (this.hand === 'controls' || isTyping() || focused.closest(MODAL)) return true;
    if (code === 'Space') return false;
    if (code.startsWith('Arrow') && focused.matches(MOVED)) return true;
    // Tab leads into a window that a key has opened.
    return (code === 'Tab' && this.hand === 'game') || focused.closest(ASKS) !== null;
  }

  private leaveHud(): void {
    if (!document.activeElement?.closest(`.window, ${MODAL}, ${ASKS}, input, textarea, select`))
      this.canvas.focus({ preventScroll: true });
  }
}
