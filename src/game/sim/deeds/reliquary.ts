// What a character has collected: each find is told, a full page is lit for ever, and the whole makes him a curator.
import {
  collectionCompletion,
  countedPages,
  curatorRankFor,
  isPageComplete,
  type ProgressSource,
  pagesHolding,
  type RelicKind,
  type RelicOwnership,
  relicPagesById,
  TOP_CURATOR_RANK,
} from '../../content/deeds/relics';
import { itemDefs } from '../../content/items/itemDefs';
import type { Id } from '../../content/shared/constants';
import { isRecord, own } from '../../content/shared/records';
import { grantDeed } from '../quests/deeds';
import { mountsOwnedBy } from '../riding/mounts';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';

export interface ReliquaryJournal {
  // These two are replaced as they grow, never written to: a realm doesn't look into a record that it knows.
  /** By item: how often its page had been cleared at that time. */
  firstFind: Record<string, { clears?: number }>;
  counts: Record<string, number>;
  /** Never taken back. */
  illuminatedPages: Set<string>;
  marks: Set<string>;
  /** The newest last. */
  recent: string[];
}

const RECENT = 12;

const emptyJournal = (): ReliquaryJournal => ({
  firstFind: {},
  counts: {},
  illuminatedPages: new Set(),
  marks: new Set(),
  recent: [],
});

export function journalOf(record: PlayerRecord): ReliquaryJournal {
  record.reliquary ??= emptyJournal();
  return record.reliquary;
}

export function ownershipOf(record: PlayerRecord): RelicOwnership {
  return {
    itemsDiscovered: record.deedStats.itemsDiscovered,
    marks: journalOf(record).marks,
    ownedMounts: new Set(mountsOwnedBy(record)),
    weaponSkins: new Set(record.accountCosmetics.weaponSkinIds),
    deedsEarned: record.deedsEarned,
  };
}

/** The victories behind a page. Null for one that counts none. */
export function deedSourceCount(
  { delveClears, deedStats }: Pick<PlayerRecord, 'delveClears' | 'deedStats'>,
  source: ProgressSource | undefined,
): number | null {
  if (!source) return null;
  if (source.kind === 'deed_stat') return deedStats.counters[source.stat] ?? 0;
  if (source.kind === 'delve') {
    let clears = 0;
    for (const [key, count] of delveClears) if (key.startsWith(`${source.delveId}:`)) clears += count;
    return clears;
  }
  const { dungeonId, difficulty } = source;
  const normal = deedStats.dungeonClears.get(dungeonId) ?? 0;
  const heroic = deedStats.dungeonClears.get(`${dungeonId}:heroic`) ?? 0;
  return difficulty === 'normal' ? normal : difficulty === 'heroic' ? heroic : normal + heroic;
}

/** For anything that has just become his for the first time: an item, a mark, a mount, a skin, a title. */
export function noteRelic(ctx: WorldContext, pid: Id, kind: RelicKind, id: string, retro = false): void {
  const record = ctx.players.get(pid);
  const pageIds = pagesHolding(kind, id);
  if (!record || !ctx.rules.hasDeeds || pageIds.length === 0 || record.isFiestaBot) return;
  const journal = journalOf(record);
  if (kind === 'mark') journal.marks.add(id);
  if (kind === 'item') {
    const clears = deedSourceCount(record, relicPagesById[pageIds[0]].clearSource);
    journal.firstFind = { ...journal.firstFind, [id]: clears ? { clears } : {} };
  }
  journal.recent = [...journal.recent.filter((other) => other !== id), id].slice(-RECENT);
  const view = ownershipOf(record);
  emitReliquaryUnlock(ctx, record, { kind, id, retro }, view);
  grantCollectionDeeds(ctx, record, view, retro);
}

function emitReliquaryUnlock(
  ctx: WorldContext,
  record: PlayerRecord,
  { kind, id, retro }: { kind: RelicKind; id: string; retro: boolean },
  view: RelicOwnership,
): void {
  const { entityId: pid } = record;
  const pageIds = pagesHolding(kind, id);
  const [illuminatedPageId] = illuminate(record, view, pageIds);
  const rank = curatorRankFor(collectionCompletion(view));
  const risen = rank > (ctx.entities.get(pid)?.curatorRank ?? 0);
  showCurator(ctx, record);
  record.wireRev++;
  ctx.emit({
    type: 'reliquaryUnlock',
    ...(kind === 'mark' ? { markId: id } : { itemId: id }),
    pageIds: [...pageIds],
    ...(illuminatedPageId && { illuminatedPageId }),
    ...(risen && { curatorRank: rank }),
    ...(retro && { retro }),
    pid,
  });
}

/** Lights those of the pages that have become full; answers them. */
export function illuminate(record: PlayerRecord, view: RelicOwnership, pageIds: readonly string[]): string[] {
  const { illuminatedPages } = journalOf(record);
  const lit = pageIds.filter((id) => !illuminatedPages.has(id) && isPageComplete(view, relicPagesById[id]));
  for (const id of lit) illuminatedPages.add(id);
  return lit;
}

/** Each time anew, but not when it only moves between his own hands. A heroic copy is the same relic. */
export function countRelic(record: PlayerRecord, itemId: string, count: number): void {
  const id = itemDefs[itemId]?.heroicOf ?? itemId;
  if (pagesHolding('item', id).length === 0) return;
  const journal = journalOf(record);
  journal.counts = { ...journal.counts, [id]: (own(journal.counts, id) ?? 0) + count };
}

const ONE_PAGE: Record<string, string> = {
  col_page_crypt: 'hollow_crypt_heroic',
  col_page_raid: 'nythraxis_boss_arena',
  col_page_rares: 'rare_kills',
};

export function grantCollectionDeeds(
  ctx: WorldContext,
  record: PlayerRecord,
  view: RelicOwnership,
  retro = false,
): void {
  for (const [deedId, pageId] of Object.entries(ONE_PAGE)) {
    const page = relicPagesById[pageId];
    if (page && isPageComplete(view, page)) grantDeed(ctx, record, deedId, retro);
  }
  const conquered = countedPages
    .filter(({ shelf }) => shelf === 'conquerors')
    .every((page) => isPageComplete(view, page));
  if (conquered) grantDeed(ctx, record, 'col_reliquary_conquerors', retro);
  const whole = collectionCompletion(view);
  if (record.deedsEarned.has('col_reliquary_conquerors') && whole.owned === whole.total)
    grantDeed(ctx, record, 'col_reliquary_complete', retro);
  if (curatorRankFor(whole) >= TOP_CURATOR_RANK) grantDeed(ctx, record, 'col_curator', retro);
}

/** For the others to see. */
export function showCurator(ctx: WorldContext, record: PlayerRecord): void {
  const unit = ctx.entities.get(record.entityId);
  if (!unit) return;
  const { owned, total } = collectionCompletion(ownershipOf(record));
  unit.curatorRank = curatorRankFor({ owned, total });
  unit.relicsOwned = owned;
  unit.relicsTotal = total;
}

// Saving.

export function saveReliquaryJournal(journal: ReliquaryJournal): unknown {
  const { firstFind, counts, illuminatedPages, marks, recent } = journal;
  const ids = Object.keys(firstFind).sort();
  return {
    firstFind: Object.fromEntries(
      ids.map((id) => [id, { ...firstFind[id], ...(own(counts, id) && { count: counts[id] }) }]),
    ),
    illuminatedPages: [...illuminatedPages].sort(),
    marks: [...marks].sort(),
    recent: [...recent],
  };
}

const atLeastOne = (value: unknown): number | undefined =>
  typeof value === 'number' && Number.isFinite(value) && value >= 1 ? Math.floor(value) : undefined;
const textsIn = (value: unknown): string[] =>
  Array.isArray(value) ? value.filter((entry): entry is string => typeof entry === 'string') : [];

/** What is no relic any more is dropped. */
export function loadReliquaryJournal(stored: unknown): ReliquaryJournal {
  const journal = emptyJournal();
  if (!isRecord(stored)) return journal;
  for (const [id, find] of Object.entries(isRecord(stored.firstFind) ? stored.firstFind : {})) {
    if (!isRecord(find) || pagesHolding('item', id).length === 0) continue;
    const clears = atLeastOne(find.clears);
    const count = atLeastOne(find.count);
    journal.firstFind[id] = clears ? { clears } : {};
    if (count) journal.counts[id] = count;
  }
  for (const id of textsIn(stored.marks)) if (pagesHolding('mark', id).length > 0) journal.marks.add(id);
  for (const id of textsIn(stored.illuminatedPages)) if (own(relicPagesById, id)) journal.illuminatedPages.add(id);
  journal.recent = textsIn(stored.recent).slice(-RECENT);
  return journal;
}
