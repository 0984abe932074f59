import '../../../game/language/en/socialWindows';
import '../../../game/language/en/deedsWindow';
import { soundEffects } from '../../../game/audio/soundEffects';
import { type DeedRailCategory, deedRailCategories, railCategoryOf } from '../../../game/content/deeds/deed';
import { deedIds, deedTable } from '../../../game/content/deeds/deedTable';
import { own } from '../../../game/content/shared/records';
import { titleName } from '../../../game/language/communityText';
import { contentText } from '../../../game/language/contentText';
import { escapeHtml, formatDate, formatNumber, textHtml } from '../../../game/language/format';
import { plainText } from '../../../game/language/plainText';
import { translate } from '../../../game/language/translate';
import { iconImageUrl } from '../../../icons/images';
import type { HudServices } from '../../hud/services';
import { delegate, delegateTyping, isComposingIn, repaint } from '../../kit/repaint';
import { FollowingWindow } from '../followingWindow';
import { titleBarHtml } from '../goodsWindow';
import { DEED_FILTERS, type DeedEntry, type DeedFilter, type DeedsBookView, deedsBookModel } from './deedsBook';
import { readWatchList, WATCH_CAP, writeWatchList } from './watchList';
import './deeds.css';

export const deedName = (id: string): string => contentText({ kind: 'deed', id, field: 'name' });
const deedDescription = (id: string): string => contentText({ kind: 'deed', id, field: 'description' });

const deedTooltip = (id: string): string =>
  id && `<b>${escapeHtml(deedName(id))}</b><div class="tt-sub">${escapeHtml(deedDescription(id))}</div>`;

const whole = (value: number) => formatNumber(value, { maximumFractionDigits: 0 });
const percentHtml = (share: number, digits = 0) =>
  formatNumber(share, { style: 'percent', maximumFractionDigits: digits });
const crestHtml = (id: string, classes = '') =>
  `<img class="deed-crest ${classes}" src="${iconImageUrl('crest', id)}" alt="" loading="lazy" draggable="false">`;

const barHtml = (classes: string, share: number) =>
  `<span class="deed-bar ${classes}"><i style="width:${Math.round(100 * share)}%"></i></span>`;

/** The Book of Deeds: what one has done, what is nearly done, and what there is to wear for it. */
export class DeedsWindow extends FollowingWindow {
  protected readonly titleId = 'deeds-title';
  protected override readonly display = 'flex';
  private category: DeedRailCategory | 'titles' = 'progression';
  private filter: DeedFilter = 'all';
  private search = '';
  private watchedSet = new Set<string>();
  private watchedKey = '';
  private rarity: Record<string, number> | null = null;
  private recentOrder: string[] | null = null;
  private fetchSeq = 0;
  private focusDeedId: string | null = null;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    const onPress = (marker: string, press: (value: string) => void, painted?: () => void) =>
      delegate(root, 'click', `button[data-${marker}]:not(:disabled)`, (control) => {
        if (hud.consumePeek()) return;
        press(control.getAttribute(`data-${marker}`) ?? '');
        soundEffects.click();
        this.render();
        painted?.();
      });
    onPress('cat', (category) => {
      const rail = deedRailCategories.find((known) => known === category);
      this.category = category === 'titles' ? 'titles' : (rail ?? 'progression');
    });
    onPress('filter', (filter) => {
      this.filter = DEED_FILTERS.find((known) => known === filter) ?? 'all';
    });
    onPress(
      'recent',
      (id) => this.turnTo(id),
      () => this.focusDeed(),
    );
    onPress('watch', (id) => this.toggleWatch(id));
    onPress('title', (id) => hud.world().setActiveTitle(id || null));
    onPress('border-pick', (id) => hud.world().setActiveBorder(id || null));
    delegateTyping(root, '.deed-search', (text) => {
      this.search = text;
      this.render();
    });
  }

  get watched(): ReadonlySet<string> {
    this.loadWatched();
    return this.watchedSet;
  }

  override open(category = this.category): void {
    this.category = category;
    if (this.isOpen) {
      this.render();
      return;
    }
    super.open();
    this.fetchShares();
  }

  openWithDeed(id: string): void {
    this.turnTo(id);
    this.open();
    this.focusDeed();
  }

  private turnTo(id: string): void {
    const deed = own(deedTable, id);
    if (deed) {
      this.category = railCategoryOf(deed);
      this.filter = 'all';
      this.search = '';
      this.focusDeedId = id;
    }
  }

  private focusDeed(): void {
    const card = this.root.querySelector<HTMLElement>('.deed-card-flash');
    card?.scrollIntoView({ block: 'center' });
    card?.focus({ preventScroll: true });
  }

  override close(): void {
    super.close();
    this.focusDeedId = null;
  }

  protected override firstControl(): HTMLElement | null {
    return this.root.querySelector<HTMLElement>('.deed-card-flash') ?? super.firstControl();
  }

  refreshIfChanged(): void {
    if (this.currentSig() !== this.lastSig) this.render();
  }

  private currentSig(): string {
    const { renown, deedsEarned, activeTitle, activeBorder, deedStats } = this.hud.world();
    return JSON.stringify([
      renown,
      deedsEarned.size,
      activeTitle,
      activeBorder,
      deedStats.counters,
      deedStats.visited.size,
      deedStats.itemsDiscovered.size,
      [...deedStats.dungeonClears],
    ]);
  }

  /** How rare each is, and what came last: only a realm knows. It may count long, and the second doesn't wait for that. */
  protected fetchShares(): void {
    const seq = ++this.fetchSeq;
    const world = this.hud.world();
    const take = async <Answer>(
      asked: Promise<Answer | null>,
      known: Answer | null,
      keep: (answer: Answer | null) => void,
    ) => {
      const answer = await asked.catch(() => null);
      // Most often it is what he has been shown already.
      if (seq !== this.fetchSeq || !this.isOpen || JSON.stringify(answer) === JSON.stringify(known)) return;
      keep(answer);
      this.render();
    };
    void take(world.deedsRarity(), this.rarity, (rarity) => {
      this.rarity = rarity;
    });
    void take(world.deedsRecent(), this.recentOrder, (recent) => {
      this.recentOrder = recent;
    });
  }

  private loadWatched(): void {
    const world = this.hud.world();
    const key = `${world.cfg.playerClass} ${world.player.name}`;
    if (key !== this.watchedKey && this.watchedKey) this.hud.overlays.deedTracker.sessionUnlocks.length = 0;
    this.watchedKey = key;
    const stored = readWatchList(world);
    this.watchedSet = new Set(stored.filter((id) => !world.deedsEarned.has(id) && own(deedTable, id)));
    if (this.watchedSet.size < stored.length) writeWatchList(world, this.watchedSet);
  }

  private toggleWatch(id: string): void {
    this.loadWatched();
    if (!this.watchedSet.delete(id) && this.watchedSet.size < WATCH_CAP) this.watchedSet.add(id);
    writeWatchList(this.hud.world(), this.watchedSet);
    this.hud.overlays.deedTracker.everySecond();
  }

  render(): void {
    if (!this.isOpen || isComposingIn(this.root)) return;
    this.loadWatched();
    const { deedsEarned, deedStats, renown, activeTitle, activeBorder } = this.hud.world();
    const view = deedsBookModel({
      deedsEarned,
      deedStats,
      renown,
      activeTitle,
      activeBorder,
      deeds: deedTable,
      order: deedIds,
      category: this.category,
      filter: this.filter,
      search: plainText(this.search.trim()),
      watched: this.watchedSet,
      searchText: (id) => plainText(`${deedName(id)} ${deedDescription(id)}`),
      recentOrder: this.recentOrder,
      sessionUnlocks: this.hud.overlays.deedTracker.sessionUnlocks,
      focusDeedId: this.focusDeedId,
    });
    this.hud.hideTooltip();
    const title = `<span id="deeds-title">${textHtml('hudChrome.deeds.title')}</span><input type="search" class="deed-search" data-focus-key="search"
      value="${escapeHtml(this.search)}" placeholder="${textHtml('hudChrome.deeds.searchPlaceholder')}" aria-label="${textHtml('hudChrome.deeds.searchAria')}">`;
    repaint(
      this.root,
      `${titleBarHtml(title, translate('hudChrome.deeds.close'))}${summaryHtml(view)}
      <div class="deeds-body">${this.railHtml(view)}<div class="deeds-scroll" data-scroll>${this.contentHtml(view)}</div></div>
      ${this.category === 'titles' ? '' : this.filterBarHtml()}`,
    );
    for (const card of this.root.querySelectorAll<HTMLElement>('.deed-card'))
      this.hud.attachTooltip(card, () => deedTooltip(card.dataset.deed ?? ''));
    this.lastSig = this.currentSig();
  }

  private railHtml({ categories }: DeedsBookView): string {
    const button = (value: string, label: string, counts: string, aria: string) =>
      `<button type="button" class="deeds-cat ${value === this.category ? 'active' : ''}" data-cat="${value}" data-focus-key="cat-${value}"
        aria-pressed="${value === this.category}" aria-label="${aria}">${label}${counts}</button>`;
    const rows = categories.map(({ category, earned, visible }) => {
      const label = translate(`hudChrome.deeds.category.${category}`);
      const aria = textHtml('hudChrome.deeds.categoryCountAria', { category: label, earned, visible });
      return button(category, escapeHtml(label), `<small>${earned}/${visible}</small>`, aria);
    });
    const honours = textHtml('hudChrome.deeds.cosmeticsSection');
    return `<nav class="deeds-rail" aria-label="${textHtml('hudChrome.deeds.categoriesAria')}">${rows.join('')}${button('titles', honours, '', honours)}</nav>`;
  }

  private contentHtml(view: DeedsBookView): string {
    if (this.category === 'titles') return titlesHtml(view);
    if (view.entries.length === 0) return `<p class="deeds-empty">${textHtml('hudChrome.deeds.emptyCategory')}</p>`;
    return `<div class="deeds-list">${view.entries.map((entry) => this.entryHtml(entry, view.focusDeedId)).join('')}</div>`;
  }

  private entryHtml(entry: DeedEntry, focusDeedId: string | null): string {
    const { id, earned, progress, earnedDay, watched, renown } = entry;
    const chips = [
      entry.feat && `<span class="deed-chip deed-feat">${textHtml('hudChrome.deeds.featRibbon')}</span>`,
      entry.hiddenBadge && `<span class="deed-chip deed-hidden">${textHtml('hudChrome.deeds.hiddenBadge')}</span>`,
      entry.titleReward && `<span class="deed-chip deed-title-chip">${textHtml('hudChrome.deeds.titleChip')}</span>`,
      entry.borderReward && `<span class="deed-chip deed-title-chip">${textHtml('hudChrome.deeds.borderChip')}</span>`,
      !entry.feat && `<span class="deed-chip deed-renown">${textHtml('hudChrome.deeds.renownChip', { renown })}</span>`,
    ];
    const made = progress && { current: whole(progress.current), target: whole(progress.target) };
    const bar =
      progress && made
        ? `<div class="deed-progress" role="img" aria-label="${textHtml('hudChrome.deeds.progressAria', made)}">${barHtml('', progress.current / progress.target)}${textHtml('hudChrome.deeds.progressText', made)}</div>`
        : '';
    const share = this.rarity ? own(this.rarity, id) : undefined;
    const rarity =
      share === undefined
        ? ''
        : `<div class="deed-rarity">${textHtml('hudChrome.deeds.rarityLine', { percent: percentHtml(share, 1) })}</div>`;
    return `<article class="deed-card ${earned ? 'earned' : 'unearned'} ${id === focusDeedId ? 'deed-card-flash' : ''}" data-deed="${escapeHtml(id)}" data-focus-key="deed-${escapeHtml(id)}" tabindex="-1" data-pad-skip>
      ${crestHtml(entry.crestId, earned ? '' : 'desat')}
      <div class="deed-main"><b>${escapeHtml(deedName(id))}</b> ${chips.filter(Boolean).join('')}
        <p class="deed-desc">${escapeHtml(deedDescription(id))}</p>${bar}${rarity}
        ${earned ? dateHtml(earnedDay) : ''}</div>${earned ? '' : this.watchHtml(id, watched)}</article>`;
  }

  private watchHtml(id: string, watched: boolean): string {
    const isFull = !watched && this.watchedSet.size >= WATCH_CAP;
    const word = watched ? 'unwatch' : 'watch';
    const aria = textHtml(`hudChrome.deeds.${word}Aria`, { name: deedName(id) });
    const full = isFull ? `disabled title="${textHtml('hudChrome.deeds.watchFull', { cap: WATCH_CAP })}"` : '';
    return `<button type="button" class="deed-watch ${watched ? 'watching' : ''}" data-watch="${escapeHtml(id)}" data-focus-key="watch-${escapeHtml(id)}"
      aria-pressed="${watched}" aria-label="${aria}" ${full}>${textHtml(`hudChrome.deeds.${word}`)}</button>`;
  }

  private filterBarHtml(): string {
    const chips = DEED_FILTERS.map((filter) => {
      const active = filter === this.filter;
      return `<button type="button" class="deed-filter-chip ${active ? 'active' : ''}" data-filter="${filter}" data-focus-key="filter-${filter}" aria-pressed="${active}">${textHtml(`hudChrome.deeds.filter.${filter}`)}</button>`;
    });
    return `<div class="deeds-filterbar" role="group" aria-label="${textHtml('hudChrome.deeds.filterGroupAria')}">${chips.join('')}</div>`;
  }
}

function dateHtml(day: string | null): string {
  if (!day) return '';
  const date = formatDate(new Date(`${day}T00:00:00Z`), { dateStyle: 'medium', timeZone: 'UTC' });
  return `<small class="deed-earned-date">${textHtml('hudChrome.deeds.earnedDate', { date })}</small>`;
}

function summaryHtml({ summary }: DeedsBookView): string {
  const { renown, earned, visibleTotal: total, completion, recent, nearest } = summary;
  const jumps = recent.map(({ id, crestId }) => {
    const name = deedName(id);
    return `<button type="button" class="deeds-recent-item" data-recent="${escapeHtml(id)}" data-focus-key="recent-${escapeHtml(id)}"
      title="${escapeHtml(name)}" aria-label="${textHtml('hudChrome.deeds.recentJumpAria', { name })}">${crestHtml(crestId)}</button>`;
  });
  const near = nearest.map(({ id, progress: { current, target } }) => {
    const words = textHtml('hudChrome.deeds.progressText', { current: whole(current), target: whole(target) });
    return `<span><b>${escapeHtml(deedName(id))}</b> ${words}</span>`;
  });
  return `<div class="deeds-summary"><span>${textHtml('hudChrome.deeds.renownLabel')} <b class="deeds-renown">${whole(renown)}</b></span>
      <span class="deeds-count">${textHtml('hudChrome.deeds.countLabel', { earned, total })}</span>
      <span class="deeds-pct" role="img" aria-label="${textHtml('hudChrome.deeds.completionAria', { earned, total })}">${barHtml('deeds-completion', completion)}${percentHtml(completion)}</span></div>
    ${jumps.length > 0 ? `<div class="deeds-recent"><small>${textHtml('hudChrome.deeds.recentLabel')}</small>${jumps.join('')}</div>` : ''}
    ${near.length > 0 ? `<div class="deeds-nearest"><small>${textHtml('hudChrome.deeds.nearestLabel')}</small>${near.join('')}</div>` : ''}`;
}

function titlesHtml({ titles, borders }: DeedsBookView): string {
  return (
    pickerGroupHtml('deeds-titles', 'title', 'titles', titles, titleName) +
    pickerGroupHtml('deeds-borders', 'border-pick', 'borders', borders, deedName)
  );
}

function pickerGroupHtml(
  group: string,
  marker: string,
  words: 'titles' | 'borders',
  options: DeedsBookView['titles'],
  nameOf: (id: string) => string,
): string {
  const buttons = options.map(({ id, active }) => {
    const label = id === null ? textHtml(`hudChrome.deeds.${words}None`) : escapeHtml(nameOf(id));
    return `<button type="button" class="deed-title-option ${active ? 'active' : ''}" data-${marker}="${escapeHtml(id ?? '')}"
      data-focus-key="${marker}-${escapeHtml(id ?? '')}" aria-pressed="${active}">${label}</button>`;
  });
  const empty = options.length > 1 ? '' : `<p class="deeds-empty">${textHtml(`hudChrome.deeds.${words}Empty`)}</p>`;
  return `<div class="${group}" role="group" aria-labelledby="${group}-head"><h3 class="section deeds-picker-head" id="${group}-head">${textHtml(`hudChrome.deeds.${words}Section`)}</h3>${buttons.join('')}${empty}</div>`;
}
