// The Book of Deeds as plain records: how far one has come, and what to show of it.
import {
  type Deed,
  type DeedCriterion,
  type DeedProgress,
  type DeedRailCategory,
  deedCountsTowardCompletion,
  deedCrestId,
  deedRailCategories,
  railCategoryOf,
} from '../../../game/content/deeds/deed';
import { own } from '../../../game/content/shared/records';
import type { DeedStatsView } from '../../../game/sim/deeds/deedStats';

const progress = (current: number, target: number): DeedProgress => ({ current: Math.min(current, target), target });

const held = (ids: readonly string[], set: ReadonlySet<string>) => ids.filter((id) => set.has(id)).length;

/** Null for what is done at one stroke, or can't be counted from here. */
export function deedCriteriaProgress(trigger: DeedCriterion, stats: DeedStatsView): DeedProgress | null {
  switch (trigger.kind) {
    case 'stat':
      return progress(stats.counters[trigger.stat] ?? 0, trigger.count);
    case 'dungeonClears': {
      const { dungeonId, difficulty, count } = trigger;
      const normal = stats.dungeonClears.get(dungeonId) ?? 0;
      const heroic = stats.dungeonClears.get(`${dungeonId}:heroic`) ?? 0;
      return progress(difficulty === 'normal' ? normal : difficulty === 'heroic' ? heroic : normal + heroic, count);
    }
    case 'collectItems':
      return progress(held(trigger.itemIds, stats.itemsDiscovered), trigger.count ?? trigger.itemIds.length);
    case 'visits':
      return progress(held(trigger.markIds, stats.visited), trigger.count ?? trigger.markIds.length);
    default:
      return null;
  }
}

const shareOf = (made: DeedProgress | null): number => (made && made.target > 0 ? made.current / made.target : 0);

export const DEED_FILTERS = ['all', 'earned', 'unearned', 'inProgress'] as const;
export type DeedFilter = (typeof DEED_FILTERS)[number];
const passes: Record<DeedFilter, (earned: boolean, made: DeedProgress | null) => boolean> = {
  all: () => true,
  earned: (earned) => earned,
  unearned: (earned) => !earned,
  inProgress: (earned, made) => !earned && shareOf(made) > 0,
};

export interface DeedsBookInput {
  deedsEarned: ReadonlyMap<string, string>;
  deedStats: DeedStatsView;
  renown: number;
  activeTitle: string | null;
  activeBorder: string | null;
  deeds: Readonly<Record<string, Deed>>;
  order: readonly string[];
  category: DeedRailCategory | 'titles';
  filter: DeedFilter;
  /** In lower case; empty for none. */
  search: string;
  watched: ReadonlySet<string>;
  searchText(id: string): string;
  /** Newest first, as a realm remembers. */
  recentOrder: readonly string[] | null;
  /** Oldest first. */
  sessionUnlocks: readonly string[];
  focusDeedId: string | null;
}

export interface DeedEntry {
  id: string;
  earned: boolean;
  earnedDay: string | null;
  renown: number;
  progress: DeedProgress | null;
  watched: boolean;
  feat: boolean;
  hiddenBadge: boolean;
  titleReward: boolean;
  borderReward: boolean;
  crestId: string;
}

const RECENT = 5;
const NEAREST = 3;

function isShown(deed: Deed | undefined, earned: boolean): deed is Deed {
  return deed !== undefined && (earned || !deed.hidden);
}

export function deedsBookModel(input: DeedsBookInput) {
  const { deeds, order, deedsEarned, deedStats, activeTitle, activeBorder, watched, search } = input;
  const categories = deedRailCategories.map((category) => ({ category, earned: 0, visible: 0 }));
  const titles = [{ id: null as string | null, active: activeTitle === null }];
  const borders = [{ id: null as string | null, active: activeBorder === null }];
  const entries: DeedEntry[] = [];
  const completion = { earned: 0, total: 0 };
  for (const id of order) {
    const deed = own(deeds, id);
    const earned = deedsEarned.has(id);
    if (!isShown(deed, earned)) continue;
    const rail = railCategoryOf(deed);
    const row = categories.find(({ category }) => category === rail);
    if (row) {
      row.visible += 1;
      row.earned += Number(earned);
    }
    if (deedCountsTowardCompletion(deed)) {
      completion.total += 1;
      completion.earned += Number(earned);
    }
    if (earned && deed.reward?.kind === 'title') titles.push({ id, active: id === activeTitle });
    if (earned && deed.reward?.kind === 'border') borders.push({ id, active: id === activeBorder });
    if (rail !== input.category) continue;
    const made = earned ? null : deedCriteriaProgress(deed.trigger, deedStats);
    if (!passes[input.filter](earned, made) || (search && !input.searchText(id).includes(search))) continue;
    entries.push({
      id,
      earned,
      earnedDay: (earned && deedsEarned.get(id)) || null,
      renown: deed.renown,
      progress: made,
      watched: watched.has(id),
      feat: deed.feat === true,
      hiddenBadge: deed.hidden === true,
      titleReward: deed.reward?.kind === 'title',
      borderReward: deed.reward?.kind === 'border',
      crestId: deedCrestId(deed),
    });
  }
  const focusDeedId = entries.some(({ id }) => id === input.focusDeedId) ? input.focusDeedId : null;
  return { summary: deedsSummary(input, completion), categories, entries, titles, borders, focusDeedId };
}

function deedsSummary(input: DeedsBookInput, { earned, total }: { earned: number; total: number }) {
  const { deeds, order, deedsEarned, deedStats, sessionUnlocks, recentOrder, renown } = input;
  const place = new Map(order.map((id, index) => [id, index]));
  const byDay = [...deedsEarned].sort(
    ([a, dayA], [b, dayB]) => Number(dayB > dayA) - Number(dayB < dayA) || (place.get(b) ?? 0) - (place.get(a) ?? 0),
  );
  const newest = new Set([...sessionUnlocks.toReversed(), ...(recentOrder ?? []), ...byDay.map(([id]) => id)]);
  const recent = [...newest]
    .filter((id) => deedsEarned.has(id) && own(deeds, id))
    .slice(0, RECENT)
    .map((id) => ({ id, crestId: deedCrestId(deeds[id]), earnedDay: deedsEarned.get(id) ?? '' }));
  const nearest = order
    .flatMap((id) => {
      const deed = own(deeds, id);
      const made =
        deed && !deed.feat && !deed.hidden && !deedsEarned.has(id) && deedCriteriaProgress(deed.trigger, deedStats);
      return made && made.current > 0 ? [{ id, progress: made }] : [];
    })
    .sort((a, b) => shareOf(b.progress) - shareOf(a.progress))
    .slice(0, NEAREST);
  return { renown, earned, visibleTotal: total, completion: total > 0 ? earned / total : 0, recent, nearest };
}

export type DeedsBookView = ReturnType<typeof deedsBookModel>;

/** What one batch of unlocks has to say. */
export function summarizeDeedUnlocks(
  events: readonly { deedId: string; retro?: boolean }[],
  deeds: Readonly<Record<string, Deed>>,
) {
  const known = events.filter(({ deedId }) => own(deeds, deedId));
  const logIds = known.filter(({ retro }) => !retro).map(({ deedId }) => deedId);
  const granting = (kind: 'title' | 'border') => logIds.filter((id) => deeds[id].reward?.kind === kind);
  return {
    logIds,
    bannerId: logIds.at(-1) ?? null,
    titleHintIds: granting('title'),
    borderHintIds: granting('border'),
    playSound: logIds.length > 0,
    retroCount: known.length - logIds.length,
  };
}
