// The reliquary as plain records.
import {
  collectionCompletion,
  completionOf,
  countedPages,
  curatorRankFor,
  curatorSealOf,
  isNearlyComplete,
  nearestFirst,
  ownsRelic,
  type PageCompletion,
  type Relic,
  type RelicCollection,
  type RelicOwnership,
  type RelicShelf,
  relicNamed,
  relicShelves,
  relicSourcesOf,
} from '../../../game/content/deeds/relics';
import { own } from '../../../game/content/shared/records';
import { type RelicSourcePlan, relicSourcePlans } from './relicSources';

export const RELIC_FILTERS = ['all', 'owned', 'missing'] as const;
export type RelicFilter = (typeof RELIC_FILTERS)[number];
export type ReliquaryNav = 'overview' | RelicShelf;
export const reliquaryNavIds: readonly ReliquaryNav[] = ['overview', ...relicShelves];

type RelicRef = Pick<Relic, 'kind' | 'id'>;

interface Finds {
  firstFind: Readonly<Record<string, { clears?: number }>>;
  obtainCounts: Readonly<Record<string, number>>;
}

export interface ReliquaryInput extends Finds {
  pages: readonly RelicCollection[];
  view: RelicOwnership;
  /** The newest last. */
  recent: readonly string[];
  nav: ReliquaryNav;
  pageId: string | null;
  /** In lower case; empty for none. */
  search: string;
  ownedFilter: RelicFilter;
  pageSearchText(page: RelicCollection): string;
  relicSearchText(relic: RelicRef): string;
  /** Null for a page that counts no victories. */
  clearCount(pageId: string): number | null;
  secondaryClearCount(page: RelicCollection): number | null;
}

export interface PageRow extends PageCompletion {
  page: RelicCollection;
  clears: number | null;
}

export interface RelicCell extends RelicRef {
  owned: boolean;
  /** Where a missing one is to be had. */
  sourcePlans: readonly RelicSourcePlan[];
  firstFindClears?: number;
  obtainedCount?: number;
}

export function reliquaryPageRelics(page: RelicCollection, view: RelicOwnership, finds: Finds): RelicCell[] {
  return page.relics.map((relic) => {
    const { kind, id } = relic;
    const owned = ownsRelic(view, relic);
    const isFound = owned && kind === 'item';
    return {
      kind,
      id,
      owned,
      sourcePlans: relicSourcePlans(relicSourcesOf(page, relic), page.clearSource),
      firstFindClears: isFound ? own(finds.firstFind, id)?.clears : undefined,
      obtainedCount: isFound ? own(finds.obtainCounts, id) : undefined,
    };
  });
}

export function reliquaryModel(input: ReliquaryInput) {
  const { pages, view, nav, pageId, search, ownedFilter, relicSearchText } = input;
  const rowOf = (page: RelicCollection): PageRow => ({
    page,
    ...completionOf(view, page),
    clears: input.clearCount(page.id),
  });
  const isNamed = (relic: RelicRef) => !search || relicSearchText(relic).includes(search);
  const isPageNamed = (page: RelicCollection) => input.pageSearchText(page).includes(search);
  const matches = (page: RelicCollection) => isPageNamed(page) || page.relics.some(isNamed);

  const whole = collectionCompletion(view);
  const curatorRank = curatorRankFor(whole);
  const finds = input.recent.toReversed().flatMap((id) => relicNamed(id) ?? []);
  const recent = finds.filter(isNamed);
  const allNearly = countedPages.map(rowOf).filter(isNearlyComplete).sort(nearestFirst);
  const nearly = allNearly.filter(({ page }) => matches(page));

  const pagesOn = (shelf: RelicShelf) => pages.filter((page) => page.shelf === shelf);
  const shelfCards = relicShelves.map((shelf) => ({
    shelf,
    ...collectionCompletion(
      view,
      pagesOn(shelf).filter(({ excludeFromCompletion }) => !excludeFromCompletion),
    ),
    recent: finds.find((find) => pages.find(({ id }) => id === find.pageId)?.shelf === shelf) ?? null,
  }));
  const onShelf = nav === 'overview' ? [] : pagesOn(nav);
  const shelfPages = onShelf.filter(matches).map(rowOf);
  const open = pages.find(({ id }) => id === pageId);
  const filtered =
    nav === 'overview'
      ? recent.length < finds.length || nearly.length < allNearly.length
      : shelfPages.length < onShelf.length;
  return {
    progress: {
      ...whole,
      fraction: whole.total > 0 ? whole.owned / whole.total : 0,
      curatorRank,
      curatorSealId: curatorSealOf(curatorRank),
    },
    recent,
    nearly,
    shelfCards,
    shelfPages,
    pageDetail: open ? pageDetailOf(open) : null,
    /** The search hides something. */
    filtered,
    recentEmptiedBySearch: recent.length === 0 && finds.length > 0,
    nearlyEmptiedBySearch: nearly.length === 0 && allNearly.length > 0,
  };

  function pageDetailOf(page: RelicCollection) {
    // Found by its own name alone, it shows all that it holds.
    const showsAll = isPageNamed(page) && !page.relics.some(isNamed);
    const cells = reliquaryPageRelics(page, view, input).filter(
      (cell) => (ownedFilter === 'all' || (ownedFilter === 'owned') === cell.owned) && (showsAll || isNamed(cell)),
    );
    return {
      ...rowOf(page),
      secondaryClears: input.secondaryClearCount(page),
      cells,
      filtered: cells.length < page.relics.length,
      accountScoped: page.relics.some(({ kind }) => kind === 'weapon_skin'),
    };
  }
}

export type ReliquaryView = ReturnType<typeof reliquaryModel>;
export type PageDetail = NonNullable<ReliquaryView['pageDetail']>;
