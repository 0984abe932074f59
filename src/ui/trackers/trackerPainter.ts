// A short list with bars at the edge of the picture, under a header that folds it away. Its elements are made once.
import { formatNumber } from '../../game/language/format';
import { type TextKey, translate } from '../../game/language/translate';
import type { DomWriter } from '../kit/createDomWriter';
import { makeElement } from '../kit/elements';
import './trackers.css';

export const TRACKER_LINES = 5;

export interface TrackerView {
  visible: boolean;
  collapsed: boolean;
  /** On a small touch screen the header alone is shown, and opens the window. */
  chip: boolean;
  count: number;
}

export interface TrackerLine {
  name: string;
  /** Null for what can't be counted. */
  made: { current: number; target: number } | null;
  flash?: boolean;
}

export interface TrackerWords {
  listId: string;
  label: TextKey;
  progress: 'hudChrome.deeds.progressText' | 'hudChrome.reliquary.progressText';
  open: TextKey;
  expand: TextKey;
  collapse: TextKey;
}

export interface TrackerPainterDeps {
  root: HTMLElement;
  writers: DomWriter;
}

const fmt = (value: number): string => formatNumber(value, { maximumFractionDigits: 0 });

function makeLine() {
  const [name, fill, count] = ['dt-name', 'dt-bar-fill', 'dt-count'].map((part) =>
    makeElement('span', { class: part }),
  );
  const bar = makeElement('span', { class: 'dt-bar', 'aria-hidden': 'true' }, fill);
  const line = makeElement('div', { class: 'dt-line', style: 'display: none' }, name, bar, count);
  return { line, name, bar, fill, count };
}

export class TrackerPainter {
  private readonly chevron = makeElement('span', { class: 'dt-chevron', 'aria-hidden': 'true' });
  private readonly label = makeElement('span', { class: 'dt-label' });
  private readonly tally = makeElement('span', { class: 'dt-tally' });
  private readonly lines = Array.from({ length: TRACKER_LINES }, makeLine);
  readonly header: HTMLElement;
  readonly list: HTMLElement;
  private lastChip: boolean | null = null;

  constructor(
    private readonly deps: TrackerPainterDeps,
    private readonly words: TrackerWords,
  ) {
    const { listId } = words;
    this.header = makeElement(
      'button',
      { type: 'button', class: 'dt-header section', 'aria-controls': listId },
      this.chevron,
      this.label,
      this.tally,
    );
    this.list = makeElement('div', { class: 'dt-list', id: listId }, ...this.lines.map(({ line }) => line));
    deps.root.append(this.header, this.list);
  }

  protected paint(view: TrackerView, lineAt: (index: number) => TrackerLine): void {
    const { root, writers } = this.deps;
    const { visible, collapsed, count } = view;
    writers.setDisplay(root, visible ? 'block' : 'none');
    if (!visible) return;
    writers.setText(this.chevron, collapsed ? '▸' : '▾');
    writers.setText(this.label, translate(this.words.label));
    writers.setText(this.tally, translate('hudChrome.questTracker.count', { count: fmt(count) }));
    this.applyHeaderMode(view);
    writers.setDisplay(this.list, collapsed ? 'none' : 'block');
    if (collapsed) return;
    for (const [index, { line, name, bar, fill, count: text }] of this.lines.entries()) {
      const shown = index < count ? lineAt(index) : null;
      writers.setDisplay(line, shown ? 'grid' : 'none');
      writers.toggleClass(line, 'dt-flash', shown?.flash === true);
      if (!shown) continue;
      const { made } = shown;
      writers.setText(name, shown.name);
      writers.setDisplay(bar, made ? 'block' : 'none');
      if (made) writers.setWidth(fill, `${made.target > 0 ? Math.round((100 * made.current) / made.target) : 0}%`);
      const words = made && { current: fmt(made.current), target: fmt(made.target) };
      writers.setText(
        text,
        words ? translate(this.words.progress, { ...words, owned: words.current, total: words.target }) : '',
      );
    }
  }

  private applyHeaderMode({ chip, collapsed }: TrackerView): void {
    const { header, words } = this;
    const { writers } = this.deps;
    if (chip !== this.lastChip) {
      this.lastChip = chip;
      writers.setAttr(header, 'aria-haspopup', chip ? 'dialog' : null);
      writers.setAttr(header, 'aria-controls', chip ? null : words.listId);
      if (chip) writers.setAttr(header, 'aria-expanded', null);
    }
    writers.setAttr(header, 'title', translate(chip ? words.open : collapsed ? words.expand : words.collapse));
    if (!chip) writers.setAttr(header, 'aria-expanded', String(!collapsed));
  }
}

export const isChipMode = (): boolean =>
  document.body.classList.contains('mobile-touch') && document.body.classList.contains('hud-mobile-compact');
