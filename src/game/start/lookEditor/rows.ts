/*
 * Makes the plain controls of the look editor: segments, swatches, steppers and sliders. Each row
 * writes to its Binding when the player acts and shows the bound value only in refresh(), which
 * reads it back. Rows are not drawn from the binding when created, so their owner must refresh
 * them once after building and again after each change.
 */
import { makeElement } from '../../../ui/kit/elements';
import { type UiIconName, uiIconHtml } from '../../../ui/kit/uiIcons';

/** One control of the look editor; `refresh` draws it again from the current look. */
export interface LookRow {
  element: HTMLElement;
  refresh(): void;
}

/** Reads and writes one value of the look. */
export interface Binding<Value> {
  get(): Value;
  set(value: Value): void;
}

export interface Choice<Value = string> {
  value: Value;
  label: string;
  /** A swatch's colour; absent draws "none". */
  tone?: string;
}

export function markSelected(button: Element, selected: boolean): void {
  button.classList.toggle('sel', selected);
  button.setAttribute('aria-pressed', String(selected));
}

export function iconButton(
  icon: UiIconName,
  attributes: Record<string, string>,
  onClick: () => void,
): HTMLButtonElement {
  const button = makeElement('button', { type: 'button', ...attributes });
  // The icon brings no text label, so callers give an aria-label or hide the button from assistive
  // technology.
  button.innerHTML = uiIconHtml(icon);
  button.addEventListener('click', onClick);
  return button;
}

export function swatchButton(label: string, tone?: string): HTMLButtonElement {
  // The colour travels as the CSS variable --tone; without one, a class marks the "none" swatch
  // instead.
  const look: Record<string, string> = tone ? { style: `--tone:${tone}` } : { class: 'ac-mk-none' };
  return makeElement('button', { type: 'button', 'aria-label': label, title: label, ...look });
}

function buttonRow<Value>(
  label: string,
  groupClass: string,
  choices: Choice<Value>[],
  binding: Binding<Value>,
  buttonFor: (choice: Choice<Value>) => HTMLButtonElement,
): LookRow {
  const buttons = choices.map(buttonFor);
  // Only writes the value; the mark moves when the owner refreshes. Buttons and choices are paired
  // by index.
  for (const [i, button] of buttons.entries()) button.addEventListener('click', () => binding.set(choices[i].value));
  const group = makeElement('div', { class: groupClass, role: 'group', 'aria-label': label }, ...buttons);
  return {
    element: makeElement('div', { class: 'look-row' }, makeElement('span', {}, label), group),
    refresh() {
      // Compares strictly, so a value outside the choices leaves no button marked.
      for (const [i, button] of buttons.entries()) markSelected(button, choices[i].value === binding.get());
    },
  };
}

export function segmentedRow<Value>(label: string, choices: Choice<Value>[], binding: Binding<Value>): LookRow {
  return buttonRow(label, 'segments', choices, binding, (choice) =>
    makeElement('button', { type: 'button' }, choice.label),
  );
}

export function swatchRow(label: string, choices: Choice[], binding: Binding<string>): LookRow {
  return buttonRow(label, 'swatches few', choices, binding, (choice) => swatchButton(choice.label, choice.tone));
}

export function stepperRow(label: string, choices: Choice[], binding: Binding<string>): LookRow {
  const options = choices.map((choice) => makeElement('option', { value: choice.value }, choice.label));
  const select = makeElement('select', { 'aria-label': label }, ...options);
  select.addEventListener('change', () => binding.set(select.value));
  // The list itself serves keyboards and screen readers.
  const arrow = (icon: UiIconName, step: number) =>
    iconButton(icon, { tabindex: '-1', 'aria-hidden': 'true' }, () => {
      const index = choices.findIndex((choice) => choice.value === binding.get());
      // Wraps at both ends: with three choices, back from 0 gives (0 - 1 + 3) % 3 = 2, and forward
      // from 2 gives 0. Adding the length keeps the remainder from going negative. The list must
      // not be empty.
      binding.set(choices[(index + step + choices.length) % choices.length].value);
    });
  const stepper = makeElement('div', { class: 'stepper' }, arrow('prev', -1), select, arrow('next', 1));
  return {
    element: makeElement('div', { class: 'look-row' }, makeElement('span', {}, label), stepper),
    refresh() {
      select.value = binding.get();
    },
  };
}

/** From -1 to 1; a double click puts it to rest. */
export function sliderRow(label: string, binding: Binding<number>): LookRow {
  // The input counts in whole percent, while the binding holds -1 to 1.
  const input = makeElement('input', { type: 'range', class: 'notched', min: '-100', max: '100', step: '5' });
  input.addEventListener('input', () => binding.set(input.valueAsNumber / 100));
  input.addEventListener('dblclick', () => binding.set(0));
  return {
    element: makeElement('label', { class: 'look-row inline' }, makeElement('span', {}, label), input),
    refresh() {
      // The range input snaps to its step of 5, so 0.33 shows at 35; the stored value stays 0.33
      // until the slider is moved.
      input.value = String(Math.round(binding.get() * 100));
      // Maps -1, 0 and 0.5 to 0%, 50% and 75% of the track for the stylesheet.
      input.style.setProperty('--at', `${(binding.get() + 1) * 50}%`);
    },
  };
}
