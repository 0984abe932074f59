import { escapeHtml } from '../../game/language/format';

export interface TabSpec {
  id: string;
  label: string;
  buttonId?: string;
  /** Markup after the label; it is not escaped. */
  extraHtml?: string;
}

export interface TabStripSpec {
  ariaLabel: string;
  stripClass: string;
  tabClass: string;
  selectedClass: string;
  panelId?: string;
  tabs: readonly TabSpec[];
  /** Id of the selected tab. */
  selected: string;
  /** Begins each tab's focus key, where a window has two strips. */
  focusKey?: string;
}

export type TabOrientation = 'horizontal' | 'both';

const optional = (name: string, value?: string): string => (value ? ` ${name}="${escapeHtml(value)}"` : '');

/** A strip is one stop of Tab; the arrow keys move inside it. */
export function tabStripHtml(spec: TabStripSpec): string {
  const tabs = spec.tabs.map(({ id, label, buttonId, extraHtml = '' }) => {
    const selected = id === spec.selected;
    const classes = selected ? `${spec.tabClass} ${spec.selectedClass}` : spec.tabClass;
    const links = optional('id', buttonId) + optional('aria-controls', spec.panelId);
    const state = `aria-selected="${selected}" tabindex="${selected ? 0 : -1}"`;
    return `<button type="button" role="tab" class="${classes}" data-tab="${escapeHtml(id)}" data-focus-key="${spec.focusKey ?? 'tab'}:${escapeHtml(id)}" ${state}${links}>${escapeHtml(label)}${extraHtml}</button>`;
  });
  return `<div class="${spec.stripClass}" role="tablist" aria-label="${escapeHtml(spec.ariaLabel)}">${tabs.join('')}</div>`;
}

/** Where a key moves among tabs or cells, wrapping at the ends; null for any other key. */
export function tabKeyTarget(
  key: string,
  index: number,
  count: number,
  orientation: TabOrientation = 'horizontal',
): number | null {
  const vertical = orientation === 'both';
  if (count === 0) return null;
  if (key === 'ArrowRight' || (vertical && key === 'ArrowDown')) return (index + 1) % count;
  if (key === 'ArrowLeft' || (vertical && key === 'ArrowUp')) return (index - 1 + count) % count;
  if (key === 'Home') return 0;
  return key === 'End' ? count - 1 : null;
}

/** Selection follows focus: the caller draws anew and, after a key, calls `focusSelectedTab`. */
export function wireTabStrip(
  root: ParentNode,
  tabClass: string,
  select: (id: string, byKeyboard: boolean) => void,
  orientation: TabOrientation = 'horizontal',
): void {
  const tabs = [...root.querySelectorAll<HTMLElement>(`.${tabClass}`)];
  for (const [index, tab] of tabs.entries()) {
    tab.addEventListener('click', () => select(tab.dataset.tab ?? '', false));
    tab.addEventListener('keydown', (event) => {
      const pressed = event.key === 'Enter' || event.key === ' ';
      const target = pressed ? index : tabKeyTarget(event.key, index, tabs.length, orientation);
      if (target === null) return;
      event.preventDefault();
      // The arrows also steer the character.
      event.stopPropagation();
      if (pressed || target !== index) select(tabs[target].dataset.tab ?? '', true);
    });
  }
}

export function focusSelectedTab(root: ParentNode, tabClass: string, selectedClass: string): void {
  root.querySelector<HTMLElement>(`.${tabClass}.${selectedClass}`)?.focus();
}
