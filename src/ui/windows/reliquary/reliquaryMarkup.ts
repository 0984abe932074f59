// The three faces of the reliquary: its overview, the pages of a shelf, the relics of a page.
import { type RelicShelf, TOP_CURATOR_RANK } from '../../../game/content/deeds/relics';
import { own } from '../../../game/content/shared/records';
import { contentText } from '../../../game/language/contentText';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { type TextKey, translate, translatePlural } from '../../../game/language/translate';
import { PIN_CAP } from './pins';
import { relicSourceText } from './relicSources';
import { cellQuality, pageDescription, pageName, relicImageUrl, relicName } from './relicWords';
import {
  type PageDetail,
  type PageRow,
  RELIC_FILTERS,
  type RelicCell,
  type RelicFilter,
  type ReliquaryView,
} from './reliquaryModel';
import { barHtml, percentText, progressText } from './reliquarySummary';

export interface GridContext {
  pins: readonly string[];
  isSearching: boolean;
  ownedFilter: RelicFilter;
  /** By deed, by `page:` and its id, and by a relic's kind and id. */
  rarity: Readonly<Record<string, number>>;
  /** Ids of relics to light up. */
  flash: ReadonlySet<string>;
  /** The page that has just become full. */
  celebrates: string | null;
}

const HINT_ID = 'reliquary-grid-hint';
const CAP_NOTE_ID = 'reliquary-pin-cap-note';
const emptyHtml = (key: TextKey) => `<p class="deeds-empty reliquary-empty">${textHtml(key)}</p>`;
const iconHtml = (relic: Parameters<typeof relicImageUrl>[0]) =>
  `<img src="${relicImageUrl(relic)}" alt="" draggable="false">`;

// The overview.

export function overviewHtml(view: ReliquaryView, { isSearching }: GridContext): string {
  const { recent, nearly, shelfCards, progress, recentEmptiedBySearch, nearlyEmptiedBySearch } = view;
  const finds = recent.map(({ kind, id, pageId }) => {
    const name = relicName({ kind, id });
    return `<button type="button" class="reliquary-recent-item q-${cellQuality({ kind, id })}" data-page="${pageId}" data-focus-key="recent:${kind}:${escapeHtml(id)}"
      data-relic="${kind}|${escapeHtml(id)}|${pageId}" aria-label="${textHtml('hudChrome.reliquary.recentJumpAria', { name })}">${iconHtml({ kind, id })}<span class="reliquary-recent-name">${escapeHtml(name)}</span></button>`;
  });
  const near = nearly.map(({ page, owned, total }) => {
    const [id, name] = [page.id, pageName(page)];
    const left = escapeHtml(translatePlural('reliquaryToGo', total - owned));
    return `<button type="button" class="reliquary-page-row reliquary-nearly-row" data-page="${id}" data-focus-key="nearly:${id}"
      aria-label="${textHtml('hudChrome.reliquary.nearlyJumpAria', { name, owned, total })}"><b>${escapeHtml(name)}</b>${barHtml(owned / total)}<small>${progressText({ owned, total })}<br><span class="reliquary-to-go">${left}</span></small></button>`;
  });
  const strip = (label: TextKey, rows: string[], classes: string, hint: TextKey) =>
    `<h3 class="section">${textHtml(label)}</h3>${rows.length > 0 ? `<div class="${classes}">${rows.join('')}</div>` : emptyHtml(hint)}`;
  const hintFor = (emptied: boolean, hint: TextKey): TextKey => (emptied ? 'hudChrome.reliquary.searchEmpty' : hint);
  const strips =
    isSearching && finds.length + near.length === 0
      ? emptyHtml('hudChrome.reliquary.searchEmpty')
      : strip(
          'hudChrome.reliquary.recentLabel',
          finds,
          'reliquary-recent',
          hintFor(recentEmptiedBySearch, 'hudChrome.reliquary.recentEmpty'),
        ) +
        strip(
          'hudChrome.reliquary.nearlyLabel',
          near,
          'reliquary-page-list',
          hintFor(nearlyEmptiedBySearch, 'hudChrome.reliquary.nearlyEmpty'),
        );
  const name =
    progress.curatorRank >= TOP_CURATOR_RANK ? contentText({ kind: 'deed', id: 'col_curator', field: 'name' }) : '';
  return `<section class="reliquary-overview">${shelfCardsHtml(shelfCards)}${strips}
    <p class="deeds-empty">${textHtml('hudChrome.reliquary.sharedUniquesNote')}</p>
    ${name && `<p class="reliquary-border-note">${textHtml('hudChrome.reliquary.borderWearableNote', { name })}</p>`}</section>`;
}

function shelfCardsHtml(cards: ReliquaryView['shelfCards']): string {
  const rows = cards.map(({ shelf, owned, total, recent }) => {
    const name = translate(`hudChrome.reliquary.shelf.${shelf}`);
    const last = recent
      ? textHtml('hudChrome.reliquary.shelfRecent', { name: relicName(recent) })
      : owned === 0
        ? textHtml('hudChrome.reliquary.shelfNoFinds')
        : '';
    return `<button type="button" class="reliquary-shelf-card" data-nav="${shelf}" data-focus-key="card:${shelf}" aria-describedby="reliquary-shelf-recent-${shelf}"
      aria-label="${textHtml('hudChrome.reliquary.shelfOpenAria', { name, owned, total })}"><span><b>${escapeHtml(name)}</b> <small>${progressText({ owned, total })}</small></span>
      ${barHtml(total > 0 ? owned / total : 0)}<small class="reliquary-shelf-card-recent" id="reliquary-shelf-recent-${shelf}">${last}</small></button>`;
  });
  return `<div class="reliquary-shelf-cards">${rows.join('')}</div>`;
}

// A shelf.

export function shelfListHtml({ shelfPages }: ReliquaryView, shelf: RelicShelf, context: GridContext): string {
  if (shelfPages.length === 0)
    return emptyHtml(context.isSearching ? 'hudChrome.reliquary.searchEmpty' : 'hudChrome.reliquary.shelfEmpty');
  const rows = shelfPages.map((row) => {
    const { page, owned, total, complete, clears } = row;
    return `<div class="reliquary-page-item ${complete ? 'complete' : ''}" role="listitem"><button type="button" class="reliquary-page-row" data-page="${page.id}" data-focus-key="page:${page.id}">
      <span><b>${escapeHtml(pageName(page))}</b>${chipHtml(row)}<br><small class="reliquary-page-sub">${escapeHtml(pageDescription(page))}</small></span>
      ${barHtml(owned / total)}<small>${progressText(row)}${clears ? `<br><span class="reliquary-clears">${clearsHtml(clears)}</span>` : ''}</small></button>${pinButtonHtml(row, context)}</div>`;
  });
  const name = textHtml(`hudChrome.reliquary.shelf.${shelf}`);
  return `<div class="reliquary-page-list" role="list" aria-label="${name}">${rows.join('')}</div>${capNoteHtml(context)}`;
}

const clearsHtml = (clears: number) => textHtml('hudChrome.reliquary.clearsLabel', { count: formatNumber(clears) });

function chipHtml({ page, complete }: PageRow): string {
  const outside = page.excludeFromCompletion
    ? ` <span class="deed-chip reliquary-complete-badge" data-personal="1">${textHtml('hudChrome.reliquary.personalLabel')}</span>`
    : '';
  return complete
    ? `${outside} <span class="deed-chip deed-feat reliquary-complete-badge">${textHtml('hudChrome.reliquary.pageComplete')}</span>`
    : outside;
}

/** At the cap a button can still be pressed, and says why nothing happens. */
function pinButtonHtml({ page, complete }: PageRow, { pins }: GridContext): string {
  if (complete) return '';
  const { id } = page;
  const pinned = pins.includes(id);
  const word = pinned ? 'unpin' : 'pin';
  const isFull = !pinned && pins.length >= PIN_CAP;
  return `<button type="button" class="deed-watch reliquary-pin ${pinned ? 'watching pinned' : ''}" data-pin="${id}" data-focus-key="pin:${id}" aria-pressed="${pinned}"
    ${isFull ? `aria-disabled="true" aria-describedby="${CAP_NOTE_ID}"` : ''} aria-label="${textHtml(`hudChrome.reliquary.${word}Aria`, { name: pageName(page) })}">${textHtml(`hudChrome.reliquary.${word}`)}</button>`;
}

const capNoteHtml = ({ pins }: GridContext): string =>
  pins.length < PIN_CAP
    ? ''
    : `<p class="muted" id="${CAP_NOTE_ID}">${textHtml('hudChrome.reliquary.pinFull', { cap: PIN_CAP })}</p>`;

// A page.

export function pageDetailHtml(detail: PageDetail, context: GridContext): string {
  const { page, owned, total, complete, clears, secondaryClears, cells, accountScoped } = detail;
  const share = own(context.rarity, `page:${page.id}`);
  const notes = [
    share !== undefined && textHtml('hudChrome.reliquary.pageRarityLine', { percent: percentText(share, 1) }),
    accountScoped && textHtml('hudChrome.reliquary.accountScopeNote'),
    clears && clearsHtml(clears),
    secondaryClears &&
      page.secondaryClearSource &&
      textHtml(`hudChrome.reliquary.secondaryClears.${page.secondaryClearSource.stat}` as TextKey, {
        count: formatNumber(secondaryClears),
      }),
  ].filter(Boolean);
  const chips = RELIC_FILTERS.map((filter) => {
    const active = filter === context.ownedFilter;
    return `<button type="button" class="deed-filter-chip reliquary-filter-chip ${active ? 'active' : ''}" data-filter="${filter}" data-focus-key="filter:${filter}" aria-pressed="${active}">${textHtml(`hudChrome.reliquary.filter.${filter}`)}</button>`;
  });
  const classes = [
    complete && 'is-illuminated',
    accountScoped && 'is-account-scoped',
    context.celebrates === page.id && 'reliquary-page-celebrate',
  ];
  const grid =
    cells.length === 0
      ? emptyHtml('hudChrome.reliquary.gridEmpty')
      : `<span class="visually-hidden" id="${HINT_ID}">${textHtml('hudChrome.reliquary.gridKeyboardHint')}</span>
        <div class="reliquary-grid" role="list" aria-label="${textHtml('hudChrome.reliquary.gridAria', { name: pageName(page) })}">${cells.map((cell) => cellHtml(cell, page.id, context)).join('')}</div>`;
  return `<section class="reliquary-page-detail ${classes.filter(Boolean).join(' ')}">
    <button type="button" class="deed-filter-chip reliquary-back" data-back data-focus-key="back">${textHtml('hudChrome.reliquary.backToShelf')}</button>
    <header class="reliquary-page-header" tabindex="-1" data-focus-key="page-header" data-pad-skip><h3 class="reliquary-page-title">${escapeHtml(pageName(page))}</h3>${chipHtml(detail)} ${pinButtonHtml(detail, context)}</header>
    <p class="deed-desc reliquary-page-desc">${escapeHtml(pageDescription(page))}</p>
    <div class="deed-progress" role="img" aria-label="${textHtml('hudChrome.reliquary.pageProgressAria', { owned, total })}">${barHtml(owned / total, 'reliquary-page-bar')}${progressText(detail)}</div>
    ${notes.map((note) => `<p class="deeds-empty">${note}</p>`).join('')}
    <div class="reliquary-filterbar" role="group" aria-label="${textHtml('hudChrome.reliquary.filterGroupAria')}">${chips.join('')}</div>${grid}</section>`;
}

const sourceTexts = ({ owned, sourcePlans }: RelicCell): string[] =>
  owned ? [] : sourcePlans.map(relicSourceText).filter(Boolean);

function cellAriaBase(cell: RelicCell): string {
  const { owned, firstFindClears: clears, obtainedCount: count } = cell;
  const name = relicName(cell);
  if (!owned) {
    const source = sourceTexts(cell).join('. ');
    return source
      ? translate('hudChrome.reliquary.cellMissingSourceAria', { name, source })
      : translate('hudChrome.reliquary.cellMissingAria', { name });
  }
  if (count && clears) return translatePlural('reliquaryCellOwnedClearsObtainedAria', count, { name, clears, count });
  if (count) return translatePlural('reliquaryCellOwnedObtainedAria', count, { name, count });
  return clears
    ? translate('hudChrome.reliquary.cellOwnedClearsAria', { name, count: clears })
    : translate('hudChrome.reliquary.cellOwnedAria', { name });
}

function cellHtml(cell: RelicCell, pageId: string, { flash }: GridContext): string {
  const { kind, id, owned } = cell;
  const classes = `reliquary-cell ${owned ? 'owned' : 'missing'} q-${cellQuality(cell)} ${flash.has(id) ? 'reliquary-cell-flash' : ''}`;
  return `<button type="button" role="listitem" class="${classes}" data-cell data-relic="${kind}|${escapeHtml(id)}|${pageId}" data-focus-key="cell:${kind}:${escapeHtml(id)}"
    aria-describedby="${HINT_ID}" aria-label="${escapeHtml(cellAriaBase(cell))}">${iconHtml(cell)}</button>`;
}

export function cellTooltipHtml(
  cell: RelicCell,
  itemTooltip: (itemId: string) => string,
  rarity: GridContext['rarity'],
): string {
  const { kind, id, owned, firstFindClears: clears, obtainedCount: count } = cell;
  const head =
    kind === 'item'
      ? itemTooltip(id)
      : `<div class="tt-title q-${cellQuality(cell)}">${escapeHtml(relicName(cell))}</div>`;
  const share = own(rarity, kind === 'title' ? id : `${kind}:${id}`);
  const lines = [
    textHtml(owned ? 'hudChrome.reliquary.ownedTooltipStatus' : 'hudChrome.reliquary.missingTooltipStatus'),
    ...sourceTexts(cell).map(escapeHtml),
    kind === 'weapon_skin' && textHtml('hudChrome.reliquary.accountScopeBadge'),
    clears && textHtml('hudChrome.reliquary.firstFindClears', { count: formatNumber(clears) }),
    count && textHtml('hudChrome.reliquary.obtained', { count: formatNumber(count) }),
    share !== undefined && textHtml('hudChrome.reliquary.rarityLine', { percent: percentText(share, 1) }),
  ].filter(Boolean);
  return head + lines.map((line) => `<div class="tt-sub">${line}</div>`).join('');
}
