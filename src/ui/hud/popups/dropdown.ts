import { escapeHtml } from '../../../game/language/format';
import { listboxKeyAction } from './listboxKeys';

export interface DropdownOption {
  value: string;
  label: string;
}

const itemsOf = (root: HTMLElement) => [...root.querySelectorAll<HTMLElement>('.ui-dd-item')];

/** Shows another value without telling anybody. */
export function setDropdownValue(root: HTMLElement, value: string): void {
  root.dataset.value = value;
  let label = root.dataset.fallback ?? '';
  for (const item of itemsOf(root)) {
    const chosen = item.dataset.val === value;
    item.classList.toggle('sel', chosen);
    item.setAttribute('aria-selected', String(chosen));
    if (chosen) label = item.textContent;
  }
  root.querySelector('.ui-dd-label')?.replaceChildren(label);
}

let listsBuilt = 0;

export function buildDropdown(
  options: readonly DropdownOption[],
  value: string,
  onChange?: (value: string) => void,
  fallbackLabel = '',
  name: { ariaLabel?: string; labelledBy?: string } = {},
): HTMLElement {
  const id = `ui-dd-${++listsBuilt}`;
  const root = document.createElement('div');
  root.className = 'ui-dd';
  root.dataset.fallback = fallbackLabel;
  const optionHtml = ({ value, label }: DropdownOption, index: number) =>
    `<div class="ui-dd-item" id="${id}-o${index}" role="option" tabindex="-1" data-val="${escapeHtml(value)}">${escapeHtml(label)}</div>`;
  root.innerHTML =
    `<button type="button" class="btn ui-dd-btn" aria-haspopup="listbox" aria-expanded="false" aria-controls="${id}">` +
    '<span class="ui-dd-label"></span><span class="ui-dd-caret" aria-hidden="true">▾</span></button>' +
    `<div class="ui-dd-menu" id="${id}" role="listbox" hidden>${options.map(optionHtml).join('')}</div>`;
  const button = root.firstElementChild as HTMLElement;
  const list = root.lastElementChild as HTMLElement;
  const items = itemsOf(root);
  for (const named of [button, list]) {
    if (name.ariaLabel) named.setAttribute('aria-label', name.ariaLabel);
    else if (name.labelledBy) named.setAttribute('aria-labelledby', name.labelledBy);
  }
  setDropdownValue(root, value);

  const closeOnOutsideClick = (event: Event) => {
    if (!root.contains(event.target as Node)) close(false);
  };
  function open(index: number): void {
    list.hidden = false;
    button.setAttribute('aria-expanded', 'true');
    items[index]?.focus();
    document.addEventListener('click', closeOnOutsideClick, true);
  }
  function close(refocus: boolean): void {
    if (list.hidden) return;
    list.hidden = true;
    button.setAttribute('aria-expanded', 'false');
    document.removeEventListener('click', closeOnOutsideClick, true);
    if (refocus) button.focus();
  }
  function select(index: number): void {
    const option = options[index];
    if (!option) return;
    setDropdownValue(root, option.value);
    close(true);
    onChange?.(option.value);
  }

  button.addEventListener('click', (event) => {
    event.stopPropagation();
    const chosen = options.findIndex((option) => option.value === root.dataset.value);
    if (list.hidden) open(Math.max(0, chosen));
    else close(false);
  });
  for (const [index, item] of items.entries()) item.addEventListener('click', () => select(index));
  root.addEventListener('keydown', (event) => {
    const focused = items.indexOf(document.activeElement as HTMLElement);
    const action = listboxKeyAction(event.key, !list.hidden, focused, items.length);
    if (action.kind === 'none') return;
    if (action.kind === 'tab') return close(true);
    // The key ends here: Escape closes the list and not also its window.
    event.preventDefault();
    event.stopPropagation();
    if ('index' in action) open(action.index);
    else if (action.kind === 'select') select(focused);
    else close(true);
  });
  return root;
}
