import { translateOptional } from '../language/translate';

export type KeyCategory = 'Movement' | 'Action Bar' | 'Targeting' | 'Pet' | 'Windows' | 'General' | 'Tools';
/** Primary and alternate. */
export type CodePair = [string | null, string | null];

export interface KeybindAction {
  id: string;
  /** English, for where the translation has no name. */
  label: string;
  /** An edge fires once, on the whole combination; a held action counts while down, whatever the modifiers. */
  kind: 'edge' | 'held';
  defaults: CodePair;
  category: KeyCategory;
  /** Its codes may also belong to another action. */
  shares: boolean;
}

type Row = [id: string, label: string, primary?: string, alternate?: string];

export const SLOT_COUNT = 34;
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
    ['forward', 'Move Forward', 'KeyW', 'ArrowUp'],
    ['back', 'Move Backward', 'KeyS', 'ArrowDown'],
    ['turnLeft', 'Turn Left', 'KeyA', 'ArrowLeft'],
    ['turnRight', 'Turn Right', 'KeyD', 'ArrowRight'],
    ['strafeLeft', 'Strafe Left', 'KeyQ'],
    ['strafeRight', 'Strafe Right', 'KeyE'],
    ['jump', 'Jump', 'Space'],
    ['dive', 'Swim Down', 'ControlLeft'],
    ['autorun', 'Toggle Autorun', 'NumLock', 'Mouse4'],
    ['attackMove', 'Attack Move', 'KeyA'],
  ],
  'Action Bar': Array.from(
    { length: SLOT_COUNT },
    (_, slot): Row => [`slot${slot}`, `Action Slot ${slot + 1}`, SLOT_KEYS[slot]],
  ),
  Targeting: [
    ['target', 'Target Nearest Enemy', 'Tab'],
    ['targetPrev', 'Cycle Target Backward', 'Shift+Tab'],
    ['targetFriendly', 'Target Nearest Friendly', 'KeyG'],
    ['targetFriendlyNext', 'Cycle Friendly Target', 'Shift+KeyG'],
    ['interact', 'Interact / Loot', 'KeyF'],
    ['attack', 'Toggle Attack', 'KeyT'],
  ],
  Pet: [
    ['petAttack', 'Pet: Attack', 'Shift+Digit1'],
    ['petStop', 'Pet: Stop', 'Shift+Digit2'],
    ['petTaunt', 'Pet: Taunt', 'Shift+Digit3'],
    ['petDefensive', 'Pet: Defensive', 'Shift+Digit4'],
    ['petAggressive', 'Pet: Aggressive', 'Shift+Digit5'],
    ['targetPet', 'Pet: Mark', 'Shift+KeyT'],
  ],
  Windows: [
    ['bags', 'Bags', 'KeyB'],
    ['char', 'Character', 'KeyC'],
    ['spellbook', 'Spellbook', 'KeyP'],
    ['talents', 'Talents', 'KeyN'],
    ['questlog', 'Quest Log', 'KeyL'],
    ['map', 'World Map', 'KeyM'],
    ['social', 'Social', 'KeyO'],
    ['leaderboard', 'Leaderboard', 'KeyK'],
    ['calendar', 'Calendar', 'KeyI'],
    ['crafting', 'Crafting', 'KeyJ'],
    ['professions', 'Professions', 'KeyU'],
    ['deeds', 'Deeds', 'KeyY'],
    ['reliquary', 'Reliquary', 'Shift+KeyY'],
    ['arena', 'Arena', 'KeyH'],
    ['dungeonFinder', 'Dungeon Finder', 'Shift+KeyI'],
    ['valecup', 'Vuza Roz', 'Shift+KeyV'],
    ['meters', 'Meters', 'Shift+KeyM'],
    ['targetAuras', 'Target Buffs and Debuffs', 'Shift+KeyB'],
    ['discord', 'Discord'],
  ],
  General: [
    ['chat', 'Open Chat', 'Enter'],
    ['nameplates', 'Toggle nameplates', 'KeyV'],
    ['sheathe', 'Sheathe/Unsheathe Weapon', 'KeyZ'],
    ['mount', 'Mount / Dismount', 'KeyX'],
    ['emoteWheel', 'Emote Wheel', 'KeyR'],
    ['bgFlag', 'Battleground Flag Action', 'Shift+KeyF'],
  ],
  Tools: [
    ['toggleAutoCollect', 'Toggle Auto Collect', 'Shift+KeyC'],
    ['toggleAutoBattle', 'Toggle Auto Battle', 'Shift+KeyR'],
  ],
};

/** Every bindable action. Where two hold one code, the earlier wins. */
export const keybindActionList: readonly KeybindAction[] = Object.entries(ROWS).flatMap(([category, rows]) =>
  rows.map(
    ([id, label, primary, alternate]): KeybindAction => ({
      id,
      label,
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

export function keyActionName({ id, label }: KeybindAction): string {
  return translateOptional(`hud.keybinds.actions.${id}`) ?? translateOptional(`hudChrome.keybinds.${id}`) ?? label;
}
