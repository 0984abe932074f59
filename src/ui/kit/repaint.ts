/** A disabled control would let the focus fall to the page. */
const byKey = (root: HTMLElement, key: string) =>
  root.querySelector<HTMLElement>(`[data-focus-key="${CSS.escape(key)}"]:not(:disabled)`);

/** The first of these keys whose control can take the focus has it. */
export function focusByKey(root: HTMLElement, ...keys: (string | undefined)[]): void {
  keys
    .map((key) => (key ? byKey(root, key) : null))
    .find(Boolean)
    ?.focus({ preventScroll: true });
}

/** Whether the player is steering by keys. A focus that the mouse left behind isn't worth carrying over. */
export function keyboardFocusIn(root: HTMLElement): HTMLElement | null {
  return root.querySelector<HTMLElement>(':focus-visible');
}

const cellsOf = (root: HTMLElement, grid?: string) => [
  ...root.querySelectorAll<HTMLElement>(`${grid ? `[data-grid="${CSS.escape(grid)}"] ` : ''}[data-cell]`),
];

/** The nearest that can be pressed: at the old place itself, then one further, one before, two further and so on. */
function nearestCell(cells: readonly HTMLElement[], index: number): HTMLElement | undefined {
  for (let step = 0; index >= 0 && step <= Math.max(index, cells.length); step++) {
    const cell = [cells[index + step], cells[index - step]].find((each) => each && !each.matches(':disabled'));
    if (cell) return cell;
  }
  return undefined;
}

const scrollersIn = (root: HTMLElement) => [...root.querySelectorAll<HTMLElement>('[data-scroll], [role="tablist"]')];
const offsetsIn = (root: HTMLElement) => scrollersIn(root).map(({ scrollTop, scrollLeft }) => [scrollTop, scrollLeft]);

/** What its tabs have a window show. */
const pageIn = (root: HTMLElement) =>
  [...root.querySelectorAll<HTMLElement>('[role="tab"][aria-selected="true"]')]
    .map(({ dataset }) => dataset.tab)
    .join();

const offsetsLeft = new WeakMap<HTMLElement, number[][]>();

/**
 * Before a window is hidden. Asked when it shows again, its old content would be laid out once more, only to be written
 * anew.
 */
export function rememberOffsets(root: HTMLElement): void {
  offsetsLeft.set(root, offsetsIn(root));
}

/** Once it has been painted: from now on they are the player's. */
export function forgetOffsets(root: HTMLElement): void {
  offsetsLeft.delete(root);
}

/**
 * Writes a window's content anew and keeps the player's place in it: the offsets of each `[data-scroll]` and tab strip,
 * the caret, and the focus, by `data-focus-key`, else on the `[data-cell]` now nearest to the old one (in its `[data-grid]`
 * first), else on `home`, or the close button. The page of another tab begins at its top.
 */
export function repaint(root: HTMLElement, html: string, wire?: () => void, home?: string): void {
  const focused = keyboardFocusIn(root);
  const grid = focused?.closest<HTMLElement>('[data-grid]')?.dataset.grid;
  const indexIn = (name?: string) => (focused ? cellsOf(root, name).indexOf(focused) : -1);
  const [inGrid, inWindow] = [indexIn(grid), indexIn()];
  const caret = focused instanceof HTMLInputElement ? [focused.selectionStart, focused.selectionEnd] : null;
  const offsets = offsetsLeft.get(root) ?? offsetsIn(root);
  const page = pageIn(root);

  root.innerHTML = html;
  wire?.();

  const hasTurned = pageIn(root) !== page;
  for (const [index, scroller] of scrollersIn(root).entries()) {
    const [top, left] = offsets[index] ?? [0, 0];
    if (top && !(hasTurned && scroller.matches('[role="tabpanel"]'))) scroller.scrollTop = top;
    if (left) scroller.scrollLeft = left;
  }
  if (!focused) return;
  const nearest = nearestCell(cellsOf(root, grid), inGrid) ?? nearestCell(cellsOf(root), inWindow);
  focusByKey(root, focused.dataset.focusKey, nearest?.dataset.focusKey, home, 'close');
  const field = document.activeElement;
  if (caret && caret[0] !== null && field instanceof HTMLInputElement) field.setSelectionRange(caret[0], caret[1]);
}

/** One listener on a window for all its controls of a kind, so that a repaint has nothing to wire again. */
export function delegate<Type extends keyof HTMLElementEventMap>(
  root: HTMLElement,
  type: Type,
  selector: string,
  handle: (control: HTMLElement, event: HTMLElementEventMap[Type]) => void,
): void {
  root.addEventListener(type, (event) => {
    const control = event.target instanceof Element && event.target.closest<HTMLElement>(selector);
    if (control && root.contains(control)) handle(control, event);
  });
}

/** Longer than a click, or a finger's hold until it drags. A list that opens over the page keeps the release to itself. */
const LONGEST_CLICK_MS = 500;
let pressedAt = Number.NEGATIVE_INFINITY;

export function watchPresses(): void {
  for (const type of ['pointerdown', 'pointerup', 'pointercancel'] as const) {
    const note = () => {
      pressedAt = type === 'pointerdown' ? performance.now() : Number.NEGATIVE_INFINITY;
    };
    window.addEventListener(type, note, true);
  }
}

/** Whether a click has begun and not ended. Of a control that is painted anew meanwhile a mouse's click is lost. */
export const isPressing = (): boolean => performance.now() - pressedAt < LONGEST_CLICK_MS;

let composingField: HTMLElement | null = null;

/** Whether a word is being composed in a field of `delegateTyping`. Until its end the window must not be painted. */
export const isComposingIn = (root: HTMLElement): boolean =>
  composingField !== null && composingField === document.activeElement && root.contains(composingField);

/** Each new text of a field. A word that is still being composed is none yet, and a repaint would break it off. */
export function delegateTyping(root: HTMLElement, selector: string, handle: (text: string) => void): void {
  delegate(root, 'compositionstart', selector, (field) => {
    composingField = field;
  });
  delegate(root, 'input', selector, (field, event) => {
    if (!(event as InputEvent).isComposing) handle((field as HTMLInputElement).value);
  });
  delegate(root, 'compositionend', selector, (field) => {
    composingField = null;
    handle((field as HTMLInputElement).value);
  });
}

const STEPS: Record<string, [across: number, down: number]> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};

/** Arrow keys move among the `[data-cell]` of a grid, for a player who has come there by Tab. */
export function wireGridKeys(root: HTMLElement): void {
  delegate(root, 'keydown', '[data-cell]:focus-visible', (cell, event) => {
    const step = STEPS[event.key];
    if (!step) return;
    event.preventDefault();
    event.stopPropagation();
    const cells = [...root.querySelectorAll<HTMLElement>('[data-cell]')];
    const column = cells.filter(({ offsetLeft }) => offsetLeft === cell.offsetLeft);
    const line = step[1] === 0 ? cells : column;
    line[line.indexOf(cell) + step[0] + step[1]]?.focus();
  });
}
