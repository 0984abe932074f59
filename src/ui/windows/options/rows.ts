import '../../../game/language/en/optionPages';
import { musicPlayer } from '../../../game/audio/music';
import { soundEffects } from '../../../game/audio/soundEffects';
import { formatNumber } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { SETTING_DEFS } from '../../../game/settings/settingDefs';
import type { SettingKey, SettingsRecord } from '../../../game/settings/settings';
import { makeElement } from '../../kit/elements';
import { type ChoiceOption, nearestOption, type OptionControl } from './schemas';

/** Where the rows of a page read and write: the settings, or on the graphics page a draft of some of them. */
export interface RowHost {
  values(): SettingsRecord;
  set<Key extends SettingKey>(key: Key, value: SettingsRecord[Key]): void;
  redraw(): void;
}

/** The focus key lets the focus find the button again when its page has been drawn anew. */
export function optionButton(
  text: string,
  focusKey: string,
  classes: string,
  onClick: () => void,
  disabled = false,
): HTMLButtonElement {
  const button = makeElement('button', { type: 'button', class: `btn ${classes}`, 'data-focus-key': focusKey }, text);
  button.disabled = disabled;
  button.addEventListener('click', () => {
    soundEffects.click();
    onClick();
  });
  return button;
}

export function settingRow(labelKey: TextKey, ...controls: HTMLElement[]): HTMLElement {
  return makeElement(
    'div',
    { class: 'set-row' },
    makeElement('span', { class: 'set-name' }, translate(labelKey)),
    ...controls,
  );
}

export function toggleRow(labelKey: TextKey, on: boolean, set: (on: boolean) => void, disabled = false): HTMLElement {
  const text = translate(on ? 'hud.options.on' : 'hud.options.off');
  const button = optionButton(text, labelKey, on ? 'set-toggle' : 'set-toggle off', () => set(!on), disabled);
  button.setAttribute('aria-pressed', String(on));
  button.setAttribute('aria-label', translate(labelKey));
  return settingRow(labelKey, button);
}

export function choiceRow<Value>(
  labelKey: TextKey,
  options: ChoiceOption<Value>[],
  chosen: Value,
  set: (value: Value) => void,
  disabled = false,
): HTMLElement {
  const buttons = options.map(({ value, labelKey: optionKey }) => {
    const classes = value === chosen ? 'set-choice-btn sel' : 'set-choice-btn';
    const button = optionButton(translate(optionKey), `${labelKey}:${value}`, classes, () => set(value), disabled);
    button.setAttribute('aria-pressed', String(value === chosen));
    return button;
  });
  return settingRow(
    labelKey,
    makeElement('div', { class: 'set-choice', role: 'group', 'aria-label': translate(labelKey) }, ...buttons),
  );
}

type Control<Kind> = Extract<OptionControl, { control: Kind }>;

export function rangeRow(
  labelKey: TextKey,
  { min, max, step }: { min: number; max: number; step: number },
  initial: number,
  set: (value: number) => void,
  { fmt, commitOnChange }: Pick<Control<'slider'>, 'fmt' | 'commitOnChange'> = {},
): HTMLElement {
  const range = { min: String(min), max: String(max), step: String(step) };
  const input = makeElement('input', {
    type: 'range',
    class: 'set-slider',
    'aria-label': translate(labelKey),
    'data-focus-key': labelKey,
    ...range,
  });
  const label = makeElement('span', { class: 'set-val', 'aria-hidden': 'true' });
  const show = (value: number): void => {
    input.valueAsNumber = value;
    const number = formatNumber(value, fmt ? undefined : { style: 'percent' });
    label.textContent = fmt === 'degrees' ? translate('hudChrome.options.degrees', { value: number }) : number;
    input.setAttribute('aria-valuetext', label.textContent);
    input.style.setProperty('--at', `${((value - min) / (max - min)) * 100}%`);
  };
  input.addEventListener('input', () => show(input.valueAsNumber));
  input.addEventListener(commitOnChange ? 'change' : 'input', () => set(input.valueAsNumber));
  show(initial);
  return settingRow(labelKey, input, label);
}

const ROW_BUILDERS: { [Kind in OptionControl['control']]: (control: Control<Kind>, host: RowHost) => HTMLElement } = {
  slider: ({ key, labelKey, ...manner }, host) =>
    rangeRow(labelKey, SETTING_DEFS[key], host.values()[key], (value) => host.set(key, value), manner),
  toggle: ({ key, labelKey }, host) =>
    toggleRow(labelKey, host.values()[key] >= 0.5, (on) => change(host, key, Number(on))),
  boolToggle: ({ key, labelKey, disabled }, host) =>
    toggleRow(labelKey, host.values()[key], (on) => change(host, key, on), disabled),
  choice: ({ key, labelKey, options }, host) =>
    choiceRow(labelKey, options, nearestOption(options, host.values()[key]), (value) => change(host, key, value)),
  note: ({ labelKey }) => makeElement('p', { class: 'set-note' }, translate(labelKey)),
  musicToggle: ({ labelKey }, host) =>
    toggleRow(labelKey, musicPlayer.enabled, (on) => {
      musicPlayer.setEnabled(on);
      host.redraw();
    }),
};

function change<Key extends SettingKey>(host: RowHost, key: Key, value: SettingsRecord[Key]): void {
  host.set(key, value);
  host.redraw();
}

export function controlRows(controls: readonly OptionControl[], host: RowHost): HTMLElement[] {
  return controls.map((control) =>
    (ROW_BUILDERS[control.control] as (control: OptionControl, host: RowHost) => HTMLElement)(control, host),
  );
}
