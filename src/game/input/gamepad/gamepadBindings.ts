import { isRecord } from '../../content/shared/records';
import { readJson, writeJson } from '../../settings/storage';
import { keybindActionList } from '../keyActions';
import { BUTTON, type PadButton } from './padButtons';

const STORAGE_KEY = 'qel_gamepad';

/** Each on the button that a player of such pads would try first. */
const DEFAULTS: readonly (readonly [PadButton, string])[] = [
  [BUTTON.A, 'confirm'],
  [BUTTON.B, 'cancel'],
  [BUTTON.X, 'attack'],
  [BUTTON.Y, 'jump'],
  [BUTTON.LB, 'targetPrev'],
  [BUTTON.RB, 'target'],
  [BUTTON.LT, 'slot1'],
  [BUTTON.RT, 'slot0'],
  [BUTTON.BACK, 'map'],
  [BUTTON.START, 'escape'],
  [BUTTON.L3, 'autorun'],
  [BUTTON.R3, 'sheathe'],
  [BUTTON.UP, 'bags'],
  [BUTTON.RIGHT, 'char'],
  [BUTTON.DOWN, 'subcommands'],
  [BUTTON.LEFT, 'questlog'],
];
/** The home button belongs to the system. */
const BINDABLE: readonly number[] = DEFAULTS.map(([button]) => button);

/** What a pad can do and a key can't, or not under this name. */
export const PAD_ONLY_ACTIONS = [
  'escape',
  'confirm',
  'cancel',
  'subcommands',
  'cycleHud',
  'cycleHotbarSet',
  'zoomIn',
  'zoomOut',
  'targetNpcPrev',
  'targetNpcNext',
] as const;

/** Every action that a button can be given, in the order of the list. */
export const gamepadActions: readonly string[] = [
  'none',
  ...PAD_ONLY_ACTIONS,
  ...keybindActionList
    .filter(({ id, kind }) => (kind === 'edge' && id !== 'attackMove') || id === 'jump')
    .map(({ id }) => id),
];

const isGamepadAction = (value: unknown): value is string => gamepadActions.some((action) => action === value);

/** What each button of the pad does. The player's changes are kept on this machine. */
export class GamepadBindings {
  private map = new Map<number, string>(DEFAULTS);

  constructor() {
    this.load();
  }

  load(): void {
    this.map = new Map<number, string>(DEFAULTS);
    const stored = readJson(STORAGE_KEY);
    for (const [button, action] of Object.entries(isRecord(stored) ? stored : {})) {
      if (BINDABLE.includes(Number(button)) && isGamepadAction(action)) this.map.set(Number(button), action);
    }
  }

  save(): void {
    writeJson(STORAGE_KEY, Object.fromEntries(this.map));
  }

  actionFor(button: number): string {
    return this.map.get(button) ?? 'none';
  }

  bind(button: number, action: string): void {
    if (!BINDABLE.includes(button)) return;
    if (action === 'none') this.map.delete(button);
    else this.map.set(button, action);
    this.save();
  }

  reset(): void {
    this.map = new Map<number, string>(DEFAULTS);
    this.save();
  }

  entries(): { button: number; action: string }[] {
    return BINDABLE.map((button) => ({ button, action: this.actionFor(button) }));
  }
}
