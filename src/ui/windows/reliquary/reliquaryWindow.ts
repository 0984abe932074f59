import { soundEffects } from '../../../game/audio/soundEffects';
import { type RelicShelf, relicCollections, relicPagesById, relicShelves } from '../../../game/content/deeds/relics';
import { own } from '../../../game/content/shared/records';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { plainText } from '../../../game/language/plainText';
import { translate, translatePlural } from '../../../game/language/translate';
import '../../../game/language/en/armory';
import '../../../game/language/en/reliquaryWindow';
import type { HudServices } from '../../hud/services';
import { AriaAnnouncer } from '../../kit/ariaAnnouncer';
import { makeElement } from '../../kit/elements';
import { delegate, delegateTyping, focusByKey, isComposingIn, repaint, wireGridKeys } from '../../kit/repaint';
import { FollowingWindow } from '../followingWindow';
import { titleBarHtml } from '../goodsWindow';
import { dropFullPins, PIN_CAP, readPins, togglePin } from './pins';
import { relicOwnershipIn } from './relicOwnership';
import { pageDescription, pageName, relicName } from './relicWords';
import { cellTooltipHtml, type GridContext, overviewHtml, pageDetailHtml, shelfListHtml } from './reliquaryMarkup';
import {
  RELIC_FILTERS,
  type RelicFilter,
  type ReliquaryInput,
  type ReliquaryNav,
  type ReliquaryView,
  reliquaryModel,
  reliquaryNavIds,
  reliquaryPageRelics,
} from './reliquaryModel';
import { railHtml, summaryHtml } from './reliquarySummary';
import './reliquary.css';

/** The collection log: relics on pages, pages on shelves. */
export class ReliquaryWindow extends FollowingWindow {
  protected readonly titleId = 'reliquary-title';
  protected override readonly display = 'flex';
  private nav: ReliquaryNav = 'overview';
  private pageId: string | null = null;
  private search = '';
  private ownedFilter: RelicFilter = 'all';
  /** The part of all characters who have filled a page, or found a relic. */
  private rarity: Readonly<Record<string, number>> = {};
  private rarityGen = 0;
  private pendingFlash: ReadonlySet<string> = new Set();
  private celebratePageId: string | null = null;
  private lastAnnounced = '';
  private isOpening = false;
  /** The relic that Tab leads to: the one that had the focus last on this page. */
  private tabStop = '';
  private readonly liveEl = makeElement('div', { class: 'visually-hidden', role: 'status', 'aria-live': 'polite' });
  private readonly announcer = new AriaAnnouncer((text) => {
    this.liveEl.textContent = text;
  }, 0);

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    wireGridKeys(root);
    // A press that leads elsewhere answers what takes the focus there, since the pressed control is gone.
    const onPress = (marker: string, press: (value: string) => unknown) =>
      delegate(root, 'click', `button[data-${marker}]:not(:disabled)`, (control) => {
        const outcome = !hud.consumePeek() && press(control.getAttribute(`data-${marker}`) ?? '');
        if (outcome === false) return;
        soundEffects.click();
        this.tabStop = '';
        this.relocalize();
        if (typeof outcome === 'string') focusByKey(root, outcome);
      });
    onPress('nav', (id) => {
      this.nav = reliquaryNavIds.find((known) => known === id) ?? 'overview';
      this.pageId = null;
      return `nav:${this.nav}`;
    });
    onPress('page', (id) => {
      this.goTo(id);
      return 'page-header';
    });
    onPress('back', () => {
      const left = `page:${this.pageId}`;
      this.pageId = null;
      return left;
    });
    onPress('filter', (filter) => {
      this.ownedFilter = RELIC_FILTERS.find((known) => known === filter) ?? 'all';
    });
    onPress('pin', (id) => this.pin(id));
    onPress('tracker-toggle', () => {
      hud.settings.set('showReliquaryTracker', !hud.settings.get('showReliquaryTracker'));
      hud.overlays.reliquaryTracker.everySecond();
    });
    delegate(root, 'focusin', '.reliquary-cell', ({ dataset }) => {
      this.tabStop = dataset.focusKey ?? '';
      this.alignTabStop();
    });
    delegateTyping(root, '.reliquary-search', (text) => {
      if (text === this.search) return;
      this.search = text;
      this.tabStop = '';
      this.relocalize();
    });
    root.addEventListener('animationend', ({ target }) => {
      if (target instanceof Element) target.classList.remove('reliquary-page-celebrate');
    });
    // A skin's picture may not have been made.
    root.addEventListener(
      'error',
      ({ target }) => {
        if (target instanceof HTMLImageElement) target.remove();
      },
      true,
    );
  }

  /** Asked for a shelf or the overview, it begins there anew. */
  override open(nav?: ReliquaryNav): void {
    if (nav) Object.assign(this, { nav, pageId: null, search: '', ownedFilter: 'all' });
    this.openAt(nav && `nav:${nav}`);
  }

  openWithPage(pageId: string): void {
    this.goTo(pageId);
    this.search = '';
    this.openAt('page-header');
  }

  private openAt(focusKey?: string): void {
    this.tabStop = '';
    if (this.isOpen) this.relocalize();
    else {
      this.isOpening = true;
      super.open();
      soundEffects.click();
      void this.fetchRarity();
    }
    focusByKey(this.root, focusKey);
  }

  override close(): void {
    super.close();
    this.search = this.lastAnnounced = this.liveEl.textContent = '';
    this.pendingFlash = new Set();
    this.celebratePageId = null;
  }

  /** By id: they light up once. What a kill has earned is told when the blow lands, and has been painted by then. */
  flashRelics(ids: readonly string[]): void {
    this.pendingFlash = new Set(ids);
    this.lastSig = '';
  }

  celebrateIllumination(pageId: string): void {
    this.celebratePageId = pageId;
    this.lastSig = '';
  }

  private goTo(pageId: string): void {
    const page = own(relicPagesById, pageId);
    if (!page) return;
    this.nav = page.shelf;
    this.pageId = pageId;
  }

  /** False when there is no room for another. */
  private pin(pageId: string): boolean {
    const { hud } = this;
    if (!togglePin(hud.world(), pageId)) {
      this.announcer.push(translate('hudChrome.reliquary.pinFull', { cap: PIN_CAP }), performance.now());
      return false;
    }
    // What one has just pinned is to be seen.
    if (readPins(hud.world()).includes(pageId)) hud.settings.set('showReliquaryTracker', true);
    hud.overlays.reliquaryTracker.everySecond();
    return true;
  }

  private async fetchRarity(): Promise<void> {
    const shares = await Promise.resolve(this.hud.world().deedsRarity()).catch(() => null);
    if (!shares) return;
    this.rarity = shares;
    this.rarityGen++;
    this.refreshIfChanged();
  }

  refreshIfChanged(): void {
    if (!this.isOpen || isComposingIn(this.root)) return;
    dropFullPins(this.hud.world());
    const input = this.buildInput();
    const sig = this.sigFromInput(input);
    if (sig === this.lastSig) return;
    this.lastSig = sig;
    this.paint(reliquaryModel(input));
  }

  private buildInput(): ReliquaryInput {
    const world = this.hud.world();
    const { counters } = world.deedStats;
    return {
      pages: relicCollections,
      view: relicOwnershipIn(world),
      recent: world.reliquaryRecent,
      firstFind: world.reliquaryFirstFind,
      obtainCounts: world.reliquaryObtainCounts,
      nav: this.nav,
      pageId: this.pageId,
      search: plainText(this.search.trim()),
      ownedFilter: this.ownedFilter,
      pageSearchText: (page) => plainText(`${pageName(page)} ${pageDescription(page)}`),
      relicSearchText: (relic) => plainText(relicName(relic)),
      clearCount: (pageId) => world.reliquaryPageClearCount(pageId),
      secondaryClearCount: ({ secondaryClearSource }) =>
        secondaryClearSource ? (counters[secondaryClearSource.stat] ?? 0) : null,
    };
  }

  private sigFromInput({ view, recent, obtainCounts, clearCount, nav, pageId, search, ownedFilter }: ReliquaryInput) {
    const { itemsDiscovered, marks, ownedMounts, weaponSkins, deedsEarned } = view;
    const owned = [itemsDiscovered, marks, ownedMounts, weaponSkins, deedsEarned].map(({ size }) => size);
    const clears = relicCollections.map(({ id }) => clearCount(id));
    const shown = this.hud.settings.get('showReliquaryTracker');
    const pins = readPins(this.hud.world());
    return JSON.stringify([
      owned,
      recent,
      obtainCounts,
      clears,
      nav,
      pageId,
      search,
      ownedFilter,
      this.rarityGen,
      shown,
      pins,
    ]);
  }

  private paint(view: ReliquaryView): void {
    const { hud, root, search } = this;
    hud.hideTooltip();
    const title = `<span id="reliquary-title">${textHtml('hudChrome.reliquary.title')}</span><input type="search" class="deed-search reliquary-search" data-focus-key="search"
      value="${escapeHtml(search)}" placeholder="${textHtml('hudChrome.reliquary.searchPlaceholder')}" aria-label="${textHtml('hudChrome.reliquary.searchAria')}">`;
    repaint(
      root,
      `${titleBarHtml(title, translate('hudChrome.reliquary.close'))}${summaryHtml(view, hud.settings.get('showReliquaryTracker'))}
      <div class="deeds-body">${railHtml(view, this.nav)}<div class="deeds-scroll reliquary-scroll" data-scroll>${this.contentHtml(view)}</div></div>`,
      () => root.append(this.liveEl),
    );
    this.pendingFlash = new Set();
    if (this.celebratePageId === this.pageId) this.celebratePageId = null;
    for (const cell of root.querySelectorAll<HTMLElement>('[data-relic]'))
      hud.attachTooltip(cell, () => this.tooltipOf(cell.dataset.relic ?? ''));
    const toggle = root.querySelector<HTMLElement>('[data-tracker-toggle]');
    if (toggle)
      hud.attachTooltip(toggle, () =>
        textHtml(`hudChrome.reliquary.trackerToggle${toggle.ariaPressed === 'true' ? 'Hide' : 'Show'}Hint`),
      );
    this.alignTabStop();
    this.announceResults(view);
  }

  /** All relics of a page are one stop of Tab; the arrow keys walk among them. */
  private alignTabStop(): void {
    const cells = [...this.root.querySelectorAll<HTMLElement>('.reliquary-cell')];
    const stop = cells.find(({ dataset }) => dataset.focusKey === this.tabStop) ?? cells[0];
    for (const cell of cells) cell.tabIndex = cell === stop ? 0 : -1;
  }

  private contentHtml(view: ReliquaryView): string {
    const context: GridContext = {
      pins: readPins(this.hud.world()),
      isSearching: this.search.trim() !== '',
      ownedFilter: this.ownedFilter,
      rarity: this.rarity,
      flash: this.pendingFlash,
      celebrates: this.celebratePageId,
    };
    if (view.pageDetail) return pageDetailHtml(view.pageDetail, context);
    if (this.nav === 'overview') return overviewHtml(view, context);
    return shelfListHtml(view, relicShelves.find((shelf) => shelf === this.nav) as RelicShelf, context);
  }

  /** How much a search has found; nothing on opening, and nothing twice. */
  private announceResults({ pageDetail, filtered, recent, nearly, shelfPages }: ReliquaryView): void {
    const isFiltered = pageDetail ? pageDetail.filtered : filtered;
    const count = pageDetail
      ? pageDetail.cells.length
      : this.nav === 'overview'
        ? recent.length + nearly.length
        : shelfPages.length;
    const text = isFiltered ? translatePlural('reliquarySearchResults', count) : '';
    const { isOpening, lastAnnounced } = this;
    this.isOpening = false;
    this.lastAnnounced = text;
    if (isOpening || text === lastAnnounced) return;
    if (text) this.announcer.push(text, performance.now());
    else this.liveEl.textContent = '';
  }

  private tooltipOf(ref: string): string {
    const [kind, id, pageId] = ref.split('|');
    const page = own(relicPagesById, pageId);
    const world = this.hud.world();
    const finds = { firstFind: world.reliquaryFirstFind, obtainCounts: world.reliquaryObtainCounts };
    const cells = page ? reliquaryPageRelics(page, relicOwnershipIn(world), finds) : [];
    const cell = cells.find((each) => each.kind === kind && each.id === id);
    return cell ? cellTooltipHtml(cell, this.hud.itemTooltip, this.rarity) : '';
  }
}
