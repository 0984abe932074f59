import { soundEffects } from '../../../game/audio/soundEffects';
import { isPageComplete, pagesHolding, relicCollections, relicPagesById } from '../../../game/content/deeds/relics';
import { own } from '../../../game/content/shared/records';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import type { HudServices } from '../../hud/services';
import { setDialogA11y } from '../../kit/focus';
import { delegate, repaint, wireGridKeys } from '../../kit/repaint';
import { titleBarHtml } from '../goodsWindow';
import { PlainWindow } from '../plainWindow';
import { PIN_CAP, readPins, togglePin } from './pins';
import { relicOwnershipIn } from './relicOwnership';
import { relicImageUrl, relicName, relicQuality, relicSourceText } from './relicWords';
import {
  type PageRow,
  RELIC_FILTERS,
  type RelicFilter,
  type ReliquaryNav,
  type ReliquaryView,
  reliquaryModel,
  reliquaryNavIds,
} from './reliquaryModel';
import './reliquary.css';

const countHtml = ({ owned, total }: { owned: number; total: number }) =>
  textHtml('hudChrome.reliquary.progressText', { owned, total });
const barHtml = (share: number) => `<span class="deed-bar"><i style="width:${Math.round(100 * share)}%"></i></span>`;

/** The collection log: relics on pages, pages on shelves. */
export class ReliquaryWindow extends PlainWindow {
  private nav: ReliquaryNav = 'overview';
  private pageId: string | null = null;
  private search = '';
  private ownedFilter: RelicFilter = 'all';
  private lastSig = '';

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    wireGridKeys(root);
    const onPress = (marker: string, press: (value: string) => void) =>
      delegate(root, 'click', `button[data-${marker}]:not(:disabled)`, (control) => {
        press(control.getAttribute(`data-${marker}`) ?? '');
        soundEffects.click();
        this.render();
      });
    onPress('nav', (id) => {
      this.nav = reliquaryNavIds.find((known) => known === id) ?? 'overview';
      this.pageId = null;
    });
    onPress('page', (id) => this.goTo(id));
    onPress('back', () => {
      this.pageId = null;
    });
    onPress('filter', (filter) => {
      this.ownedFilter = RELIC_FILTERS.find((known) => known === filter) ?? 'all';
    });
    onPress('pin', (id) => {
      if (!togglePin(hud.world(), id)) hud.showError(translate('hudChrome.reliquary.pinFull', { cap: PIN_CAP }));
    });
    delegate(root, 'input', '.reliquary-search', (field) => {
      this.search = (field as HTMLInputElement).value;
      this.render();
    });
  }

  protected begin(): void {
    this.search = '';
    setDialogA11y(this.root, { label: translate('hudChrome.reliquary.title') });
    this.render();
    this.root.querySelector<HTMLElement>('[data-close]')?.focus();
  }

  openWithPage(pageId: string): void {
    this.goTo(pageId);
    if (this.isOpen) this.render();
    else this.open();
  }

  private goTo(pageId: string): void {
    const page = own(relicPagesById, pageId);
    if (!page) return;
    this.nav = page.shelf;
    this.pageId = pageId;
  }

  refreshIfChanged(): void {
    if (this.isOpen && this.currentSig() !== this.lastSig) this.render();
  }

  override relocalize(): void {
    setDialogA11y(this.root, { label: translate('hudChrome.reliquary.title') });
    super.relocalize();
  }

  private currentSig(): string {
    const { reliquaryRecent, reliquaryMarks, deedsEarned, deedStats } = this.hud.world();
    return [reliquaryRecent, reliquaryMarks.size, deedsEarned.size, deedStats.itemsDiscovered.size].join('|');
  }

  render(): void {
    if (!this.isOpen) return;
    const world = this.hud.world();
    const view = reliquaryModel({
      pages: relicCollections,
      view: relicOwnershipIn(world),
      recent: world.reliquaryRecent,
      nav: this.nav,
      pageId: this.pageId,
      search: this.search.trim().toLocaleLowerCase(),
      ownedFilter: this.ownedFilter,
      relicText: (relic) => relicName(relic).toLocaleLowerCase(),
      clearCount: (pageId) => world.reliquaryPageClearCount(pageId),
    });
    this.hud.hideTooltip();
    const title = `<span>${textHtml('hudChrome.reliquary.title')}</span><input type="search" class="deed-search reliquary-search" data-focus-key="search"
      value="${escapeHtml(this.search)}" placeholder="${textHtml('hudChrome.reliquary.searchPlaceholder')}" aria-label="${textHtml('hudChrome.reliquary.searchAria')}">`;
    const content = view.pageDetail
      ? this.pageHtml(view.pageDetail)
      : this.nav === 'overview'
        ? this.overviewHtml(view)
        : this.shelfHtml(view);
    repaint(
      this.root,
      `${titleBarHtml(title, translate('hudChrome.reliquary.close'))}${summaryHtml(view)}
      <div class="deeds-body">${this.railHtml(view)}<div class="deeds-scroll reliquary-scroll" data-scroll>${content}</div></div>`,
    );
    for (const cell of this.root.querySelectorAll<HTMLElement>('[data-relic]'))
      this.hud.attachTooltip(cell, () => this.relicTooltip(cell.dataset.relic ?? ''));
    this.lastSig = this.currentSig();
  }

  private railHtml({ shelves }: ReliquaryView): string {
    const rows = shelves.map(({ id, owned, total }) => {
      const shelf = translate(`hudChrome.reliquary.shelf.${id}`);
      const isOverview = id === 'overview';
      const aria = isOverview
        ? escapeHtml(shelf)
        : textHtml('hudChrome.reliquary.navCountAria', { shelf, owned, total });
      return `<button type="button" class="deeds-cat reliquary-nav ${id === this.nav ? 'active' : ''}" data-nav="${id}" data-focus-key="nav:${id}"
        aria-pressed="${id === this.nav}" aria-label="${aria}">${escapeHtml(shelf)}${isOverview ? '' : `<small>${owned}/${total}</small>`}</button>`;
    });
    return `<nav class="deeds-rail" aria-label="${textHtml('hudChrome.reliquary.shelvesAria')}">${rows.join('')}</nav>`;
  }

  private overviewHtml({ recent, nearly, shelves }: ReliquaryView): string {
    const finds = recent.map(({ kind, id, pageId }) => {
      const name = relicName({ kind, id });
      return `<button type="button" class="reliquary-recent-item q-${relicQuality({ kind, id })}" data-page="${pageId}" data-focus-key="recent:${kind}:${escapeHtml(id)}"
        data-relic="${kind}|${escapeHtml(id)}|${pageId}" aria-label="${textHtml('hudChrome.reliquary.recentJumpAria', { name })}"><img src="${relicImageUrl({ kind, id })}" alt="" draggable="false"></button>`;
    });
    const near = nearly.map(({ page, owned, total }) => {
      const label = textHtml('hudChrome.reliquary.nearlyJumpAria', { name: page.name, owned, total });
      return `<button type="button" class="reliquary-page-row" data-page="${page.id}" data-focus-key="nearly:${page.id}" aria-label="${label}">
        <b>${escapeHtml(page.name)}</b>${barHtml(owned / total)}<small>${textHtml('hudChrome.reliquary.toGo', { count: total - owned })}</small></button>`;
    });
    const cards = shelves
      .filter(({ id }) => id !== 'overview')
      .map(
        ({
          id,
          owned,
          total,
        }) => `<button type="button" class="reliquary-shelf-card" data-nav="${id}" data-focus-key="card:${id}">
        <b>${textHtml(`hudChrome.reliquary.shelf.${id}`)}</b><small>${countHtml({ owned, total })}</small>${barHtml(total > 0 ? owned / total : 0)}</button>`,
      );
    const strip = (label: TextKey, empty: TextKey, rows: string[], classes: string) =>
      `<h3 class="section">${textHtml(label)}</h3>${rows.length > 0 ? `<div class="${classes}">${rows.join('')}</div>` : `<p class="deeds-empty">${textHtml(this.search ? 'hudChrome.reliquary.searchEmpty' : empty)}</p>`}`;
    return `<div class="reliquary-shelf-cards">${cards.join('')}</div>
      ${strip('hudChrome.reliquary.recentLabel', 'hudChrome.reliquary.recentEmpty', finds, 'reliquary-recent')}
      ${strip('hudChrome.reliquary.nearlyLabel', 'hudChrome.reliquary.nearlyEmpty', near, 'reliquary-page-list')}
      <p class="deeds-empty">${textHtml('hudChrome.reliquary.sharedUniquesNote')}</p>`;
  }

  private shelfHtml({ shelfPages }: ReliquaryView): string {
    if (shelfPages.length === 0) return `<p class="deeds-empty">${textHtml('hudChrome.reliquary.searchEmpty')}</p>`;
    const rows = shelfPages.map((row) => {
      const { page, owned, total, complete } = row;
      return `<div class="reliquary-page-item ${complete ? 'complete' : ''}"><button type="button" class="reliquary-page-row" data-page="${page.id}" data-focus-key="page:${page.id}">
        <span><b>${escapeHtml(page.name)}</b>${chipHtml(row)}<br><small>${escapeHtml(page.description)}</small></span>${barHtml(owned / total)}<small>${countHtml(row)}</small></button>${this.pinHtml(row)}</div>`;
    });
    return `<div class="reliquary-page-list" role="list">${rows.join('')}</div>`;
  }

  private pinHtml({ page, complete }: PageRow): string {
    if (complete) return '';
    const pinned = readPins(this.hud.world()).includes(page.id);
    const word = pinned ? 'unpin' : 'pin';
    return `<button type="button" class="deed-watch ${pinned ? 'watching' : ''}" data-pin="${page.id}" data-focus-key="pin:${page.id}" aria-pressed="${pinned}"
      aria-label="${textHtml(`hudChrome.reliquary.${word}Aria`, { name: page.name })}">${textHtml(`hudChrome.reliquary.${word}`)}</button>`;
  }

  private pageHtml(detail: NonNullable<ReliquaryView['pageDetail']>): string {
    const { page, owned, total, complete, clears, cells } = detail;
    const chips = RELIC_FILTERS.map((filter) => {
      const active = filter === this.ownedFilter;
      return `<button type="button" class="deed-filter-chip ${active ? 'active' : ''}" data-filter="${filter}" data-focus-key="filter:${filter}" aria-pressed="${active}">${textHtml(`hudChrome.reliquary.filter.${filter}`)}</button>`;
    });
    const grid = cells.map(({ relic, owned: isOwned }) => {
      const name = relicName(relic);
      const source = relicSourceText(relic.source ?? page.sourceDefault);
      const key = isOwned ? 'cellOwnedAria' : source ? 'cellMissingSourceAria' : 'cellMissingAria';
      const label = textHtml(`hudChrome.reliquary.${key}`, { name, source });
      return `<button type="button" class="reliquary-cell ${isOwned ? 'owned' : 'missing'} q-${relicQuality(relic)}" data-cell data-relic="${relic.kind}|${escapeHtml(relic.id)}|${page.id}"
        data-focus-key="cell:${relic.kind}:${escapeHtml(relic.id)}" aria-label="${label}"><img src="${relicImageUrl(relic)}" alt="" draggable="false"></button>`;
    });
    return `<section class="reliquary-page-detail ${complete ? 'is-illuminated' : ''}">
      <button type="button" class="deed-filter-chip" data-back data-focus-key="back">${textHtml('hudChrome.reliquary.backToShelf')}</button>
      <h3 class="reliquary-page-title">${escapeHtml(page.name)} ${chipHtml(detail)} ${this.pinHtml(detail)}</h3>
      <p class="deed-desc">${escapeHtml(page.description)}</p>
      <div class="deed-progress">${barHtml(owned / total)}${countHtml(detail)}</div>
      ${clears > 0 ? `<p class="deeds-empty">${textHtml('hudChrome.reliquary.clearsLabel', { count: clears })}</p>` : ''}
      <div class="reliquary-filterbar" role="group" aria-label="${textHtml('hudChrome.reliquary.filterGroupAria')}">${chips.join('')}</div>
      ${grid.length > 0 ? `<div class="reliquary-grid" aria-label="${textHtml('hudChrome.reliquary.gridAria', { name: page.name })}">${grid.join('')}</div>` : `<p class="deeds-empty">${textHtml('hudChrome.reliquary.gridEmpty')}</p>`}</section>`;
  }

  private relicTooltip(ref: string): string {
    const world = this.hud.world();
    const [kind, id, pageId] = ref.split('|');
    const page = own(relicPagesById, pageId);
    const relic = page?.relics.find((each) => each.kind === kind && each.id === id);
    if (!page || !relic) return '';
    const owned = relicOwnershipIn(world);
    const line = (text: string) => `<div class="tt-sub">${text}</div>`;
    const has = isPageComplete(owned, { ...page, relics: [relic] });
    const clears = own(world.reliquaryFirstFind, id)?.clears;
    const count = own(world.reliquaryObtainCounts, id);
    const more = [
      !has && escapeHtml(relicSourceText(relic.source ?? page.sourceDefault)),
      has && clears && textHtml('hudChrome.reliquary.firstFindClears', { count: formatNumber(clears) }),
      has && count && textHtml('hudChrome.reliquary.obtained', { count: formatNumber(count) }),
    ].filter(Boolean);
    const status = textHtml(
      has ? 'hudChrome.reliquary.ownedTooltipStatus' : 'hudChrome.reliquary.missingTooltipStatus',
    );
    const head =
      relic.kind === 'item' ? this.hud.itemTooltip(id) : `<div class="tt-title">${escapeHtml(relicName(relic))}</div>`;
    return head + line(status) + more.map((text) => line(String(text))).join('');
  }
}

function chipHtml({ page, complete }: PageRow): string {
  if (complete) return ` <span class="deed-chip deed-feat">${textHtml('hudChrome.reliquary.pageComplete')}</span>`;
  return page.excludeFromCompletion
    ? ` <span class="deed-chip">${textHtml('hudChrome.reliquary.personalLabel')}</span>`
    : '';
}

function summaryHtml({ progress: { owned, total, fraction, curatorRank } }: ReliquaryView): string {
  const rank =
    curatorRank > 0 ? (`hudChrome.reliquary.rank.${curatorRank}` as TextKey) : 'hudChrome.reliquary.curatorUnranked';
  return `<div class="deeds-summary reliquary-summary"><b class="deeds-renown reliquary-rank" data-rank="${curatorRank}">${textHtml(rank)}</b>
    <span>${textHtml('hudChrome.reliquary.countLabel', { owned, total })}</span>
    <span class="deeds-pct" role="img" aria-label="${textHtml('hudChrome.reliquary.completionAria', { owned, total })}">${barHtml(fraction)}${formatNumber(fraction, { style: 'percent', maximumFractionDigits: 0 })}</span></div>`;
}

/** The page on which a find is shown first. */
export const firstPageOf = (id: string): string | undefined =>
  (['item', 'mark', 'title', 'mount'] as const).flatMap((kind) => pagesHolding(kind, id))[0];
