import '../../game/language/en/auraWindows';
import { clamp } from '../../game/content/shared/numbers';
import { formatNumber, formatPercent } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { fitInto } from '../hud/popups/placement';
import { append, makeElement } from '../kit/elements';
import { type UiIconName, uiIconHtml } from '../kit/uiIcons';
import { type Choices, FILTERS, OPACITY, ROWS } from './choices';

interface ChoicesHost {
  readonly choices: Readonly<Choices>;
  choose<Name extends keyof Choices>(name: Name, value: Choices[Name]): void;
  uiScale(): number;
}

export function addButton(parent: HTMLElement, classes: string, act: () => void, icon?: UiIconName): HTMLElement {
  const button = parent.appendChild(makeElement('button', { type: 'button', class: classes }));
  if (icon) button.innerHTML = uiIconHtml(icon);
  button.addEventListener('click', act);
  return button;
}

export function nameControl(control: HTMLElement, name: string): void {
  control.title = name;
  control.setAttribute('aria-label', name);
}

/** The gear in the title bar, and the small panel that it opens: filter, rows, sources, opacity. */
export class ChoicesControl {
  private readonly root = makeElement('div', {
    id: 'target-auras-visible-rows-control',
    class: 'panel ta-visible-rows-control',
    role: 'group',
    hidden: '',
  });
  private readonly opener: HTMLElement;
  private readonly filters: HTMLElement[];
  private readonly fewer: HTMLElement;
  private readonly rows: HTMLElement;
  private readonly more: HTMLElement;
  private readonly sources: HTMLElement;
  private readonly slider = makeElement('input', { type: 'range', class: 'ta-opacity-slider' });
  private readonly opacity: HTMLElement;

  constructor(
    private readonly host: ChoicesHost,
    private readonly window: HTMLElement,
    titleBar: HTMLElement,
  ) {
    const { root, slider } = this;
    const strip = append(root, 'div', 'ta-filters');
    const step = (by: number) => () => host.choose('rows', clamp(host.choices.rows + by, ROWS.min, ROWS.max));
    this.opener = addButton(titleBar, 'x-btn ta-rows-config-btn', () => this.setOpen(root.hidden !== false), 'gear');
    this.opener.setAttribute('aria-controls', root.id);
    this.filters = FILTERS.map((filter) => {
      const button = addButton(strip, 'btn', () => host.choose('filter', filter));
      button.dataset.auraFilter = filter;
      return button;
    });
    this.fewer = addButton(root, 'btn ta-visible-rows-step ta-visible-rows-less', step(-1));
    this.rows = append(root, 'span', 'ta-visible-rows-value');
    this.more = addButton(root, 'btn ta-visible-rows-step ta-visible-rows-more', step(1));
    this.fewer.textContent = '−';
    this.more.textContent = '+';
    const flipSources = () => host.choose('sources', !host.choices.sources);
    this.sources = addButton(root, 'btn ta-visible-rows-step ta-source-toggle', flipSources, 'character');
    const label = append(root, 'label', 'ta-opacity-control');
    label.append(Object.assign(slider, { min: OPACITY.min, max: OPACITY.max, step: 5 }));
    this.opacity = append(label, 'span', 'ta-opacity-value');
    slider.addEventListener('input', () => host.choose('opacity', slider.valueAsNumber));
    root.addEventListener('keydown', (event) => {
      if (event.key !== 'Escape') return;
      event.stopPropagation();
      this.setOpen(false);
      this.opener.focus();
    });
    window.append(root);
  }

  /** Answers whether that changed anything. */
  setOpen(open: boolean): boolean {
    if (this.root.hidden !== open) return false;
    this.root.hidden = !open;
    this.refresh();
    if (open) this.filters[0].focus();
    return true;
  }

  refresh(): void {
    const { filter, rows, sources, opacity } = this.host.choices;
    const percent = formatPercent(opacity);
    nameControl(this.opener, translate('hudChrome.targetAuras.configure'));
    this.opener.setAttribute('aria-expanded', String(!this.root.hidden));
    this.root.setAttribute('aria-label', this.opener.title);
    for (const [index, button] of this.filters.entries()) {
      button.textContent = translate(`hudChrome.targetAuras.${FILTERS[index]}`);
      button.setAttribute('aria-pressed', String(FILTERS[index] === filter));
    }
    this.rows.textContent = formatNumber(rows);
    nameControl(this.rows, translate('hudChrome.targetAuras.visibleRows', { count: rows }));
    nameControl(this.fewer, translate('hudChrome.targetAuras.fewerRows'));
    nameControl(this.more, translate('hudChrome.targetAuras.moreRows'));
    this.fewer.setAttribute('aria-disabled', String(rows <= ROWS.min));
    this.more.setAttribute('aria-disabled', String(rows >= ROWS.max));
    nameControl(this.sources, translate(`hudChrome.targetAuras.${sources ? 'hideSources' : 'showSources'}`));
    this.sources.setAttribute('aria-pressed', String(sources));
    nameControl(this.slider, translate('hudChrome.targetAuras.opacity', { percent }));
    this.slider.setAttribute('aria-valuetext', this.slider.title);
    this.slider.value = String(opacity);
    this.slider.style.setProperty('--at', `${(100 * (opacity - OPACITY.min)) / (OPACITY.max - OPACITY.min)}%`);
    this.opacity.textContent = percent;
    if (!this.root.hidden) this.position();
  }

  /** Under its button, and whole on the screen. */
  private position(): void {
    const scale = this.host.uiScale();
    const button = this.opener.getBoundingClientRect();
    const corner = this.window.getBoundingClientRect();
    const left = fitInto(button.left / scale, this.root.offsetWidth, innerWidth / scale);
    const top = fitInto(button.bottom / scale + 4, this.root.offsetHeight, innerHeight / scale);
    this.root.style.left = `${Math.round(left - corner.left / scale)}px`;
    this.root.style.top = `${Math.round(top - corner.top / scale)}px`;
  }
}
