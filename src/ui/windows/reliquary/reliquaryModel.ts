// The reliquary as plain records.
import {
  collectionCompletion,
  curatorRankFor,
  ownsRelic,
  pagesHolding,
  type Relic,
  type RelicCollection,
  type RelicOwnership,
  type RelicShelf,
  relicShelves,
} from '../../../game/content/deeds/relics';

export const RELIC_FILTERS = ['all', 'owned', 'missing'] as const;
export type RelicFilter = (typeof RELIC_FILTERS)[number];
export type ReliquaryNav = 'overview' | RelicShelf;
export const reliquaryNavIds: readonly ReliquaryNav[] = ['overview', ...relicShelves];

export interface ReliquaryInput {
  pages: readonly RelicCollection[];
  view: RelicOwnership;
  /** The newest last. */
  recent: readonly string[];
  nav: ReliquaryNav;
  pageId: string | null;
  search: string;
  ownedFilter: RelicFilter;
  relicText(relic: Pick<Relic, 'kind' | 'id'>): string;
  clearCount(pageId: string): number;
}

export interface PageRow {
  page: RelicCollection;
  owned: number;
  total: number;
  complete: boolean;
  clears: number;
}

const MOST_MISSING = 3;

export function reliquaryModel(input: ReliquaryInput) {
  const { pages, view, nav, pageId, search, ownedFilter, relicText, clearCount } = input;
  const rowOf = (page: RelicCollection): PageRow => {
    const { owned, total } = collectionCompletion(view, [page]);
    return { page, owned, total, complete: owned === total, clears: clearCount(page.id) };
  };
  const matches = ({ name, description, relics }: RelicCollection) =>
    !search ||
    `${name} ${description}`.toLocaleLowerCase().includes(search) ||
    relics.some((relic) => relicText(relic).includes(search));
  const counted = pages.filter(({ excludeFromCompletion }) => !excludeFromCompletion);
  const whole = collectionCompletion(view, counted);

  const recent = input.recent.toReversed().flatMap((id) => {
    const kind = (['item', 'mark', 'title', 'mount'] as const).find((each) => pagesHolding(each, id).length > 0);
    const relic = kind && { kind, id };
    return relic && (!search || relicText(relic).includes(search))
      ? [{ ...relic, pageId: pagesHolding(kind, id)[0] }]
      : [];
  });
  const nearly = counted
    .filter(matches)
    .map(rowOf)
    .filter(({ owned, total }) => owned < total && owned * 2 >= total && total - owned <= MOST_MISSING)
    .sort((a, b) => a.total - a.owned - (b.total - b.owned));
  const shelves = reliquaryNavIds.map((id) => ({
    id,
    ...(id === 'overview'
      ? { owned: 0, total: 0 }
      : collectionCompletion(
          view,
          counted.filter(({ shelf }) => shelf === id),
        )),
  }));
  const open = pages.find(({ id }) => id === pageId);
  const cells = (open?.relics ?? [])
    .map((relic) => ({ relic, owned: ownsRelic(view, relic) }))
    .filter(({ relic, owned }) => {
      const isWanted = ownedFilter === 'all' || (ownedFilter === 'owned') === owned;
      return isWanted && (!search || relicText(relic).includes(search));
    });
  return {
    progress: {
      ...whole,
      fraction: whole.total > 0 ? whole.owned / whole.total : 0,
      curatorRank: curatorRankFor(whole),
    },
    recent,
    nearly,
    shelves,
    shelfPages: nav === 'overview' ? [] : pages.filter((page) => page.shelf === nav && matches(page)).map(rowOf),
    pageDetail: open ? { ...rowOf(open), cells } : null,
  };
}

export type ReliquaryView = ReturnType<typeof reliquaryModel>;

interface Unlock {
  itemId?: string;
  markId?: string;
  illuminatedPageId?: string;
  curatorRank?: number;
  retro?: boolean;
}

/** What a batch has to say: a rank beats a full page, and that beats a find. */
export function summarizeReliquaryUnlocks(events: readonly Unlock[]) {
  const fresh = events.filter(({ itemId, markId, retro }) => !retro && (itemId || markId));
  const curatorRank = fresh.findLast((event) => event.curatorRank)?.curatorRank ?? null;
  const illuminatedPageId = fresh.findLast((event) => event.illuminatedPageId)?.illuminatedPageId ?? null;
  const logs = fresh.map(({ itemId, markId }) => itemId ?? markId ?? '');
  return { logs, curatorRank, illuminatedPageId, playSound: curatorRank !== null || illuminatedPageId !== null };
}
