// A code is a key's `code`, or `Mouse` with the button's number, after its modifiers: `Ctrl+Shift+KeyA`, `Mouse3`.

export interface Modifiers {
  ctrlKey: boolean;
  altKey: boolean;
  shiftKey: boolean;
  metaKey: boolean;
}

/** In Safari a word is over by the time of the key that ended it, which only its number tells. */
const COMPOSING = 229;

/** The key is for a word that is being put together, as in Japanese. */
export const isComposingKey = ({ isComposing, keyCode }: KeyboardEvent): boolean =>
  isComposing || keyCode === COMPOSING;

const RESERVED = /^(Escape|F5|F11|F12|MetaLeft|MetaRight)$/;
/** The browser keeps these for closing and opening tabs, whatever the page says. */
const RESERVED_WITH_CTRL = /^Ctrl\+.*Key[WTNR]$/;
const CHIP_LENGTH = 4;

const KEY_LABELS = new Map(
  Object.entries({
    Minus: '-',
    Equal: '=',
    Backquote: '`',
    BracketLeft: '[',
    BracketRight: ']',
    Backslash: '\\',
    Semicolon: ';',
    Quote: "'",
    Comma: ',',
    Period: '.',
    Slash: '/',
    Escape: 'Esc',
    ArrowUp: '↑',
    ArrowDown: '↓',
    ArrowLeft: '←',
    ArrowRight: '→',
    ShiftLeft: 'LShift',
    ShiftRight: 'RShift',
    ControlLeft: 'LCtrl',
    ControlRight: 'RCtrl',
    AltLeft: 'LAlt',
    AltRight: 'RAlt',
    CapsLock: 'Caps',
    NumpadAdd: 'Num+',
    NumpadSubtract: 'Num-',
    NumpadMultiply: 'Num*',
    NumpadDivide: 'Num/',
    NumpadDecimal: 'Num.',
    NumpadEnter: 'NumEnter',
    Mouse1: 'M3',
  }),
);

type Layout = ReadonlyMap<string, string>;
/** What is printed on the player's keys, by their codes: a Frenchman's `KeyW` says Z. Only some browsers tell. */
let printed: Layout | undefined;
const browser: Partial<Navigator> & { keyboard?: { getLayoutMap(): Promise<Layout> } } = globalThis.navigator ?? {};
browser.keyboard?.getLayoutMap().then(
  (layout) => {
    printed = layout;
  },
  () => {},
);

export function comboCode(code: string, { ctrlKey, altKey, shiftKey, metaKey }: Modifiers): string {
  return `${ctrlKey ? 'Ctrl+' : ''}${altKey ? 'Alt+' : ''}${shiftKey ? 'Shift+' : ''}${metaKey ? 'Meta+' : ''}${code}`;
}

export const bareCode = (combo: string): string => combo.slice(combo.lastIndexOf('+') + 1);
export const isModifierCode = (code: string): boolean => /^(Shift|Control|Alt|Meta)(Left|Right)$/.test(code);
export const isReservedCode = (combo: string): boolean =>
  RESERVED.test(bareCode(combo)) || RESERVED_WITH_CTRL.test(combo);

/** Null for the left and the right button, which belong to the camera. */
export function mouseCode(button: number): string | null {
  return button === 1 || button > 2 ? `Mouse${button}` : null;
}

function bareLabel(code: string): string {
  // Where a digit needs Shift it is printed there all the same.
  const sign = code.startsWith('Digit') ? undefined : printed?.get(code);
  if (sign) return sign === 'ß' ? sign : sign.toUpperCase();
  return (
    KEY_LABELS.get(code) ??
    code
      .replace(/^(?:Digit(?=\d$)|Key(?=[A-Z]$))/, '')
      .replace(/^Numpad(?=\d$)/, 'Num')
      .replace(/^Mouse(\d+)$/, (_, button) => `M${Number(button) + 1}`)
  );
}

/** "Shift+Z", "Num7", "M4". */
export function keyLabel(combo: string | null): string {
  if (!combo) return '';
  const bare = bareCode(combo);
  return combo.slice(0, -bare.length) + bareLabel(bare);
}

/** For the corner of a button: "SZ", "N7". */
export function keyChipLabel(combo: string | null): string {
  if (!combo) return '';
  const initials = combo
    .split('+')
    .slice(0, -1)
    .map((modifier) => modifier[0]);
  return (initials.join('') + bareLabel(bareCode(combo)).replace(/^Num/, 'N')).slice(0, CHIP_LENGTH);
}
