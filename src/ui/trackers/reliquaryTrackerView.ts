// Which pages of the reliquary stand at the edge of the picture: the pinned ones, else those that are nearly full.
import { isNearlyComplete, nearestFirst, type PageCompletion, relicCollections } from '../../game/content/deeds/relics';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { TRACKER_LINES, type TrackerView } from './trackerPainter';

/** How many updates a line stays lit after a find. */
const FLASH_UPDATES = 2;

export interface ReliquaryTrackerInput {
  pinned: ReadonlySet<string>;
  pageIds: readonly string[];
  completion(pageId: string): PageCompletion | null;
  /** Changes with whatever he owns. */
  ownershipSig(): string;
  collapsed: boolean;
  enabled: boolean;
}

interface PageLine {
  pageId: string;
  owned: number;
  total: number;
}

export interface ReliquaryTrackerView extends TrackerView {
  lines: (PageLine & { flash: boolean })[];
  prev: { pageId: string; owned: number; hold: number }[];
  /** The nearly full pages, and what he owned when they were found. */
  memoRows: PageLine[];
  memoSig: string;
}

export const newReliquaryTrackerView = (): ReliquaryTrackerView => ({
  visible: false,
  collapsed: false,
  chip: false,
  count: 0,
  lines: [],
  prev: [],
  memoRows: [],
  memoSig: '',
});

export function createReliquaryTrackerInput(world: () => GameWorld): ReliquaryTrackerInput {
  return {
    pinned: new Set(),
    pageIds: relicCollections.map(({ id }) => id),
    completion: (pageId) => world().reliquaryPageCompletion(pageId),
    ownershipSig() {
      const { deedStats, reliquaryMarks, deedsEarned, accountCosmetics } = world();
      const { length: mounts } = world().ownedMounts();
      const { length: skins } = accountCosmetics.weaponSkinIds;
      return [deedStats.itemsDiscovered.size, reliquaryMarks.size, deedsEarned.size, mounts, skins].join();
    },
    collapsed: false,
    enabled: true,
  };
}

const counted = new Set(relicCollections.flatMap((page) => (page.excludeFromCompletion ? [] : page.id)));

function refreshNearlyCompleteMemo(view: ReliquaryTrackerView, input: ReliquaryTrackerInput): void {
  const sig = input.ownershipSig();
  if (sig === view.memoSig) return;
  view.memoSig = sig;
  view.memoRows = input.pageIds
    .flatMap((pageId) => {
      const made = counted.has(pageId) ? input.completion(pageId) : null;
      return made && isNearlyComplete(made) ? [{ pageId, owned: made.owned, total: made.total }] : [];
    })
    .sort(nearestFirst)
    .slice(0, TRACKER_LINES);
}

function pinnedRows({ pinned, completion }: ReliquaryTrackerInput): PageLine[] {
  return [...pinned]
    .flatMap((pageId) => {
      const made = completion(pageId);
      return made && made.total > 0 && !made.complete ? [{ pageId, owned: made.owned, total: made.total }] : [];
    })
    .slice(0, TRACKER_LINES);
}

/** A line whose count has risen is lit for this update and the next. */
export function updateReliquaryTrackerView(
  view: ReliquaryTrackerView,
  input: ReliquaryTrackerInput,
): ReliquaryTrackerView {
  view.collapsed = input.collapsed;
  let rows: PageLine[] = [];
  if (input.enabled && input.pinned.size > 0) rows = pinnedRows(input);
  else if (input.enabled) {
    refreshNearlyCompleteMemo(view, input);
    rows = view.memoRows;
  }
  const holds = rows.map(({ pageId, owned }) => {
    const last = view.prev.find((line) => line.pageId === pageId);
    return last && owned > last.owned ? FLASH_UPDATES : (last?.hold ?? 0);
  });
  view.lines = rows.map((row, index) => ({ ...row, flash: holds[index] > 0 }));
  view.prev = rows.map(({ pageId, owned }, index) => ({ pageId, owned, hold: Math.max(0, holds[index] - 1) }));
  view.count = rows.length;
  view.visible = rows.length > 0;
  return view;
}
