// The search box: a field with a list of answers under it, for keys and mouse alike.
import { isComposingKey } from '../../game/input/keyCodes';
import { escapeHtml } from '../../game/language/format';
import { frameText } from '../language/guideText';
import {
  buildGuideSearchIndex,
  type GuideSearchEntry,
  groupGuideResults,
  guideMatches,
  searchGuideIndex,
} from './entries';
import { readGuideSections } from './sections';

const INPUT_ID = 'guide-search-input';
const RESULTS_ID = 'guide-search-results';

export function guideSearchHtml(): string {
  const label = escapeHtml(frameText('guide.search.label'));
  const placeholder = escapeHtml(frameText('guide.search.placeholder'));
  return `<div class="guide-search" role="search">
    <label class="guide-search-label" for="${INPUT_ID}">${label}</label>
    <input id="${INPUT_ID}" class="guide-search-input" type="search" role="combobox" aria-expanded="false" aria-controls="${RESULTS_ID}" aria-autocomplete="list" autocomplete="off" placeholder="${placeholder}">
    <kbd class="guide-search-hint" aria-hidden="true">/</kbd>
    <div id="${RESULTS_ID}" class="guide-search-results" role="listbox" aria-label="${label}" hidden></div>
  </div>`;
}

export function highlightGuideMatch(label: string, query: string): string {
  let html = '';
  let from = 0;
  for (const [start, end] of guideMatches(label, query)) {
    html += `${escapeHtml(label.slice(from, start))}<mark>${escapeHtml(label.slice(start, end))}</mark>`;
    from = end;
  }
  return html + escapeHtml(label.slice(from));
}

/** Of two that fit alike, what explains comes before what is only called so. */
export function allThatCanBeFound(): GuideSearchEntry[] {
  const entries = buildGuideSearchIndex();
  const sections = readGuideSections(entries);
  const read = new Set(sections.map(({ href }) => href));
  return [...sections, ...entries.filter(({ href }) => !read.has(href))];
}

/** Works in the frame in which it finds its field, until the signal ends that frame. */
export class GuideSearchBox {
  /** Made for the first search, since all pages are read for it. */
  private entries: GuideSearchEntry[] | undefined;
  private options: HTMLElement[] = [];
  private active = -1;
  private chosenCardId: string | undefined;

  private constructor(
    private readonly input: HTMLInputElement,
    private readonly results: HTMLElement,
    signal: AbortSignal,
  ) {
    input.addEventListener('input', () => this.search(), { signal });
    input.addEventListener('keydown', (event) => this.onKey(event), { signal });
    results.addEventListener(
      'click',
      ({ target }) => {
        const option = target instanceof Element ? target.closest<HTMLElement>('.guide-search-opt') : null;
        this.chosenCardId = option?.dataset.card;
        this.clear();
      },
      { signal },
    );
    document.addEventListener(
      'click',
      ({ target }) => {
        if (!(target instanceof Element && target.closest('.guide-search'))) this.close();
      },
      { signal },
    );
  }

  static wire(root: ParentNode, signal: AbortSignal): GuideSearchBox | undefined {
    const input = root.querySelector<HTMLInputElement>(`#${INPUT_ID}`);
    const results = root.querySelector<HTMLElement>(`#${RESULTS_ID}`);
    return input && results ? new GuideSearchBox(input, results, signal) : undefined;
  }

  focus(): void {
    this.input.focus();
  }

  open(query: string): void {
    this.input.value = query;
    this.focus();
    this.search();
  }

  /** What the page that opens next should show, if it was chosen here; asked once. */
  takeChosenCard(): string | undefined {
    const id = this.chosenCardId;
    this.chosenCardId = undefined;
    return id;
  }

  private search(): void {
    const query = this.input.value;
    this.forgetOptions();
    this.entries ??= allThatCanBeFound();
    const found = searchGuideIndex(this.entries, query);
    if (found.length === 0) {
      if (!query.trim()) this.close();
      else this.show(`<p class="guide-search-empty">${escapeHtml(frameText('guide.search.noResults'))}</p>`);
      return;
    }
    let number = 0;
    const groups = groupGuideResults(found).map(({ type, entries }) => {
      const name = escapeHtml(type);
      const options = entries.map(
        ({ label, href, cardId = '' }) =>
          `<a class="guide-search-opt" role="option" id="gso-${number++}" data-card="${escapeHtml(cardId)}" href="${escapeHtml(href)}" aria-selected="false" tabindex="-1"><span class="guide-search-opt-label">${highlightGuideMatch(label, query)}</span><span class="guide-sr-only">, ${name}</span></a>`,
      );
      return `<div role="group" aria-label="${name}"><div class="guide-search-group-h" aria-hidden="true">${name}</div>${options.join('')}</div>`;
    });
    this.show(groups.join(''));
    this.options = [...this.results.querySelectorAll<HTMLElement>('.guide-search-opt')];
  }

  private show(html: string): void {
    this.results.innerHTML = html;
    this.results.hidden = false;
    this.input.setAttribute('aria-expanded', 'true');
  }

  private forgetOptions(): void {
    this.input.removeAttribute('aria-activedescendant');
    this.options = [];
    this.active = -1;
  }

  private close(): void {
    this.forgetOptions();
    this.results.hidden = true;
    this.results.replaceChildren();
    this.input.setAttribute('aria-expanded', 'false');
  }

  private clear(): void {
    this.input.value = '';
    this.close();
  }

  private activate(index: number): void {
    const { options } = this;
    if (options.length === 0) return;
    this.active = (index + options.length) % options.length;
    for (const [place, option] of options.entries()) {
      option.setAttribute('aria-selected', String(place === this.active));
      option.classList.toggle('is-active', place === this.active);
    }
    this.input.setAttribute('aria-activedescendant', options[this.active].id);
    options[this.active].scrollIntoView({ block: 'nearest' });
  }

  private onKey(event: KeyboardEvent): void {
    const { active, options } = this;
    if (isComposingKey(event)) return;
    if (event.key === 'ArrowDown' || event.key === 'ArrowUp') {
      event.preventDefault();
      // Upwards from none is the last one.
      if (event.key === 'ArrowDown') this.activate(active + 1);
      else this.activate(active < 0 ? -1 : active - 1);
    } else if (event.key === 'Enter') {
      // A click beside it has closed the list, and the question still stands there.
      if (options.length === 0) this.search();
      // Whoever has chosen none is after the first.
      const option = this.options[Math.max(0, active)];
      if (option) event.preventDefault();
      option?.click();
    } else if (event.key === 'Escape') this.clear();
  }
}
