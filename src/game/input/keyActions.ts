import { translate, translateOptional } from '../language/translate';

export type KeyCategory = 'Movement' | 'Action Bar' | 'Targeting' | 'Pet' | 'Windows' | 'General' | 'Tools';
/** Primary and alternate. */
export type CodePair = [string | null, string | null];

export interface KeybindAction {
  id: string;
  /** An edge fires once, on the whole combination; a held action counts while down, whatever the modifiers. */
  kind: 'edge' | 'held';
  defaults: CodePair;
  category: KeyCategory;
  /** Its codes may also belong to another action. */
  shares: boolean;
}

type Row = [id: string, primary?: string, alternate?: string];

const SLOT_COUNT = 34;
/** With the attack seat. */
export const FIRST_BAR_SLOTS = 12;

const DIGITS = [...'1234567890'];
const SLOT_KEYS = [
  ...DIGITS.map((digit) => `Digit${digit}`),
  'Minus',
  'Equal',
  ...DIGITS.map((digit) => `Numpad${digit}`),
  'NumpadDecimal',
];
const HELD = new Set([
  'forward',
  'back',
  'turnLeft',
  'turnRight',
  'strafeLeft',
  'strafeRight',
  'jump',
  'dive',
  'emoteWheel',
]);

const ROWS: Record<KeyCategory, Row[]> = {
  Movement: [
    ['forward', 'KeyW', 'ArrowUp'],
    ['back', 'KeyS', 'ArrowDown'],
    ['turnLeft', 'KeyA', 'ArrowLeft'],
    ['turnRight', 'KeyD', 'ArrowRight'],
    ['strafeLeft', 'KeyQ'],
    ['strafeRight', 'KeyE'],
    ['jump', 'Space'],
    ['dive', 'ControlLeft'],
    ['autorun', 'NumLock', 'Mouse4'],
    ['attackMove', 'KeyA'],
  ],
  'Action Bar': Array.from({ length: SLOT_COUNT }, (_, slot): Row => [`slot${slot}`, SLOT_KEYS[slot]]),
  Targeting: [
    ['target', 'Tab'],
    ['targetPrev', 'Shift+Tab'],
    ['targetFriendly', 'KeyG'],
    ['targetFriendlyNext', 'Shift+KeyG'],
    ['interact', 'KeyF'],
    ['attack', 'KeyJ'],
  ],
  Pet: [
    ['petAttack', 'Shift+Digit1'],
    ['petStop', 'Shift+Digit2'],
    ['petTaunt', 'Shift+Digit3'],
    ['petDefensive', 'Shift+Digit4'],
    ['petAggressive', 'Shift+Digit5'],
    ['targetPet', 'Shift+KeyT'],
  ],
  Windows: [
    ['bags', 'KeyB'],
    ['char', 'KeyC'],
    ['spellbook', 'KeyP'],
    ['talents', 'KeyN'],
    ['questlog', 'KeyL'],
    ['map', 'KeyM'],
    ['social', 'KeyO'],
    ['leaderboard', 'KeyK'],
    ['calendar', 'KeyI'],
    ['crafting', 'KeyT'],
    ['professions', 'Shift+KeyP'],
    ['deeds', 'Shift+KeyZ'],
    ['reliquary', 'Shift+KeyX'],
    ['arena', 'KeyH'],
    ['dungeonFinder', 'Shift+KeyI'],
    ['valecup', 'Shift+KeyV'],
    ['meters', 'Shift+KeyM'],
    ['targetAuras', 'Shift+KeyB'],
    ['discord'],
  ],
  General: [
    ['chat', 'Enter'],
    ['nextPane', 'F6'],
    ['nameplates', 'KeyV'],
    ['sheathe', 'KeyZ'],
    ['mount', 'KeyX'],
    ['emoteWheel', 'KeyR'],
    ['bgFlag', 'Shift+KeyF'],
  ],
  Tools: [
    ['toggleAutoCollect', 'Shift+KeyC'],
    ['toggleAutoBattle', 'Shift+KeyR'],
  ],
};

/** Every bindable action. Where two hold one code, the earlier wins. */
export const keybindActionList: readonly KeybindAction[] = Object.entries(ROWS).flatMap(([category, rows]) =>
  rows.map(
    ([id, primary, alternate]): KeybindAction => ({
      id,
      kind: HELD.has(id) ? 'held' : 'edge',
      defaults: [primary ?? null, alternate ?? null],
      category: category as KeyCategory,
      shares: id === 'attackMove',
    }),
  ),
);

/** The slot that an action presses, or null. */
export function slotOfAction(id: string): number | null {
  return /^slot\d+$/.test(id) ? Number(id.slice('slot'.length)) : null;
}

export function actionDisplayName({ id }: KeybindAction): string {
  const slot = slotOfAction(id);
  if (slot !== null) return translate('hud.keybinds.actions.slot', { number: slot + 1 });
  return translateOptional(`hud.keybinds.actions.${id}`) ?? id;
}
