// The few things of which every panel of the editor is made.

import { formatNumber } from '../../game/language/format';

export function editorElement<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  className = '',
  text?: string,
): HTMLElementTagNameMap[Tag] {
  const element = document.createElement(tag);
  if (className) element.className = className;
  if (text !== undefined) element.textContent = text;
  return element;
}

export function editorSection(title: string): HTMLElement {
  const section = editorElement('section', 'ed-section');
  section.append(editorElement('h2', 'ed-section-title', title));
  return section;
}

export const editorHint = (text: string): HTMLElement => editorElement('p', 'ed-hint', text);
export const editorMuted = (text: string): HTMLElement => editorElement('p', 'ed-muted', text);
export const editorChosen = (text: string): HTMLElement => editorElement('p', 'ed-chosen', text);

export function editorButton(label: string, action: () => void, classes = '', tooltip?: string): HTMLButtonElement {
  const button = editorElement('button', `ed-button ${classes}`.trim(), label);
  button.type = 'button';
  if (tooltip) button.title = tooltip;
  button.addEventListener('click', action);
  return button;
}

export function editorRow(...buttons: HTMLElement[]): HTMLElement {
  const row = editorElement('div', buttons.length > 2 ? 'ed-row ed-wrap' : 'ed-row');
  row.append(...buttons);
  return row;
}

/**
 * A control that has the focus keeps the letters of the tools to itself. One that is used by pointer has no need of them,
 * and gives the focus back.
 */
function givesFocusBack(root: HTMLElement, control: HTMLElement): void {
  let isPointed = false;
  const giveBack = () => isPointed && control.blur();
  root.addEventListener('pointerdown', () => {
    isPointed = true;
  });
  control.addEventListener('keydown', () => {
    isPointed = false;
  });
  // A slider may be let go of far from itself, which clicks nothing.
  for (const end of ['click', 'change']) control.addEventListener(end, giveBack);
}

export function editorToggle(label: string, isOn: boolean, onChange: (isOn: boolean) => void): { root: HTMLElement } {
  const root = editorElement('label', 'ed-toggle');
  const input = editorElement('input');
  input.type = 'checkbox';
  input.checked = isOn;
  input.addEventListener('change', () => onChange(input.checked));
  root.append(input, editorElement('span', '', label));
  givesFocusBack(root, input);
  return { root };
}

/** Short, and with the decimals that steps of 0.1 and 0.5 make. */
export const formatEditorNumber = (value: number): string =>
  formatNumber(value, { maximumFractionDigits: 2, useGrouping: false });

interface SliderOptions {
  min: number;
  max: number;
  step: number;
  value: number;
  onInput(value: number): void;
  /** When it is let go. */
  onChange?(value: number): void;
  format?(value: number): string;
}

export function editorSlider(label: string, options: SliderOptions) {
  const { min, max, step, value, onInput, onChange, format = String } = options;
  const root = editorElement('label', 'ed-slider');
  const caption = editorElement('span', 'ed-slider-label');
  const input = editorElement('input');
  input.type = 'range';
  Object.assign(input, { min: String(min), max: String(max), step: String(step), value: String(value) });
  input.setAttribute('aria-label', label);
  const describe = (now: number) => {
    caption.textContent = `${label}: ${format(now)}`;
  };
  describe(value);
  // A browser needn't tell of a change that ended where it began.
  let isMoving = false;
  input.addEventListener('input', () => {
    isMoving = true;
    describe(Number(input.value));
    onInput(Number(input.value));
  });
  for (const end of ['change', 'pointerup', 'blur'])
    input.addEventListener(end, () => {
      if (isMoving) onChange?.(Number(input.value));
      isMoving = false;
    });
  givesFocusBack(root, input);
  root.append(caption, input);
  const set = (now: number): void => {
    input.value = String(now);
    describe(now);
  };
  return { root, input, set };
}

/** Its keys are letters here, and not tools. */
export function keepKeys(field: HTMLElement): void {
  field.addEventListener('keydown', (event) => event.stopPropagation());
}

export const shownCoordinate = (value: number): string => String(Math.round(value * 100) / 100);

export function coordField(caption: string, value: number, onChange: (value: number) => void): HTMLElement {
  const root = editorElement('label', 'ed-field');
  const input = editorElement('input');
  input.type = 'number';
  input.step = '0.5';
  input.value = shownCoordinate(value);
  keepKeys(input);
  input.addEventListener('change', () => {
    const number = input.value.trim() === '' ? Number.NaN : Number(input.value);
    if (Number.isFinite(number)) onChange(number);
  });
  root.append(editorElement('span', '', caption), input);
  return root;
}

export function editorSelect(
  options: readonly { id: string; label: string }[],
  chosen: string,
  onChange: (id: string) => void,
): HTMLSelectElement {
  const select = editorElement('select', 'ed-field');
  for (const { id, label } of options) {
    const option = editorElement('option', '', label);
    option.value = id;
    option.selected = id === chosen;
    select.append(option);
  }
  keepKeys(select);
  select.addEventListener('change', () => onChange(select.value));
  return select;
}
