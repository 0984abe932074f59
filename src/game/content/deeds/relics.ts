// The reliquary: what there is to collect, by page and shelf. Lists are read off the tables that hand the things out.
import { delveList } from '../instances/delves/delveDefs';
import { delveSpoils } from '../instances/delves/rewards';
import { dungeonDefs, heroicDungeonTuning } from '../instances/dungeonDefs';
import { heroicLootTable } from '../instances/heroicLoot';
import { heroicMarkWares } from '../instances/heroicWares';
import { RIFT_MOUNT, riftEpicItemIds, riftLegendaryItemIds, riftRareItemIds } from '../instances/riftItems';
import { qualityRank } from '../items/item';
import { itemDefs } from '../items/itemDefs';
import { nodeKinds } from '../items/materials';
import { warfareVendorItems } from '../items/tables/warfareItems';
import { weaponSkinList } from '../items/weaponSkins';
import { masterworkStats } from '../professions/masterwork';
import { recipeIndex } from '../professions/recipeIndex';
import { LESSON_MOUNT, mountList } from '../riding/mountDefs';
import type { DeedStatKey } from '../shared/constants';
import { mobTemplates } from '../zones/allMobs';
import { campList, zoneList } from '../zones/allZones';
import { zoneHolds } from '../zones/zoneDef';
import { deedIds, deedTable } from './deedTable';
import { slainMarkTemplates } from './fights';

export const RELIC_KINDS = ['item', 'mark', 'mount', 'weapon_skin', 'title'] as const;
export type RelicKind = (typeof RELIC_KINDS)[number];
export type RelicSourceKind = 'boss' | 'zone' | 'profession' | 'deed' | 'vendor' | 'delve' | 'rift' | 'store';

export interface RelicSource {
  sourceKind: RelicSourceKind;
  sourceId: string;
}
export interface Relic {
  kind: RelicKind;
  id: string;
  source?: RelicSource | readonly RelicSource[];
}

/** Whose victories a page counts. */
export type ProgressSource =
  | { kind: 'dungeon'; dungeonId: string; difficulty: 'normal' | 'heroic' | 'any' }
  | { kind: 'delve'; delveId: string }
  | { kind: 'deed_stat'; stat: DeedStatKey };

export const relicShelves = ['conquerors', 'wilds', 'artisans', 'honors'] as const;
export type RelicShelf = (typeof relicShelves)[number];

export interface RelicCollection {
  id: string;
  shelf: RelicShelf;
  /** A dungeon's or delve's page is named after it. */
  name?: string;
  description?: string;
  relics: readonly Relic[];
  sourceDefault?: RelicSource;
  clearSource?: ProgressSource;
  /** Harder victories, counted beside the others. */
  secondaryClearSource?: { stat: DeedStatKey };
  /** No single class can fill it, so it counts in no total. */
  excludeFromCompletion?: 'personal';
}

const isPrized = (itemId: string): boolean => {
  const item = itemDefs[itemId];
  return (
    item !== undefined &&
    item.kind !== 'quest' &&
    !item.heroicOf &&
    qualityRank(item.quality ?? 'common') >= qualityRank('rare')
  );
};

type Loot = readonly { itemId?: string }[];

/** With everybody who drops it. */
function dropsOf(
  mobIds: readonly string[],
  lootOf: (mobId: string) => Loot,
  sourcesOf: (mobId: string) => RelicSource[] = bossSource,
): Relic[] {
  const found = new Map<string, RelicSource[]>();
  for (const mobId of mobIds) {
    for (const { itemId } of lootOf(mobId)) {
      if (!itemId || !isPrized(itemId)) continue;
      // He may have several rows for it, and a neighbour in the same land.
      const known = found.get(itemId) ?? [];
      const isNew = (source: RelicSource) =>
        !known.some(({ sourceKind, sourceId }) => sourceKind === source.sourceKind && sourceId === source.sourceId);
      found.set(itemId, [...known, ...sourcesOf(mobId).filter(isNew)]);
    }
  }
  return [...found].map(([id, source]) => ({ kind: 'item', id, source }));
}

const bossSource = (mobId: string): RelicSource[] => [{ sourceKind: 'boss', sourceId: mobId }];

/** One who lives in the open is looked for in his land. */
function wildSource(mobId: string): RelicSource[] {
  const at = campList.find((camp) => camp.mobId === mobId)?.center;
  const zone = at && zoneList.find((each) => zoneHolds(each, at.x, at.z));
  return [...bossSource(mobId), ...(zone ? [{ sourceKind: 'zone', sourceId: zone.id } as const] : [])];
}

const usualLoot = (mobId: string) => mobTemplates[mobId]?.loot ?? [];

function dungeonPages(): RelicCollection[] {
  return Object.keys(heroicDungeonTuning).flatMap((dungeonId): RelicCollection[] => {
    const { spawns } = dungeonDefs[dungeonId];
    const mobIds = [...new Set(spawns.map(({ mobId }) => mobId))];
    const usual = dropsOf(mobIds, usualLoot);
    const known = new Set(usual.map(({ id }) => id));
    const heroic = dropsOf(mobIds, (mobId) => heroicLootTable[mobId] ?? []).filter(({ id }) => !known.has(id));
    const shelf = 'conquerors';
    return [
      {
        id: dungeonId,
        shelf,
        relics: usual,
        clearSource: { kind: 'dungeon', dungeonId, difficulty: 'any' },
      },
      {
        id: `${dungeonId}_heroic`,
        shelf,
        relics: heroic,
        clearSource: { kind: 'dungeon', dungeonId, difficulty: 'heroic' },
      },
    ];
  });
}

const itemRelics = (itemIds: readonly string[]): Relic[] => itemIds.map((id) => ({ kind: 'item', id }));

const delvePages = delveList.map(
  ({ id }): RelicCollection => ({
    id,
    shelf: 'conquerors',
    relics: itemRelics([...new Set(delveSpoils[id])].filter(isPrized)),
    sourceDefault: { sourceKind: 'delve', sourceId: id },
    clearSource: { kind: 'delve', delveId: id },
    excludeFromCompletion: 'personal',
  }),
);

/** Where a mount's reins come from. */
function mountSources(key: string): RelicSource[] {
  if (key === LESSON_MOUNT) return [{ sourceKind: 'vendor', sourceId: 'stablemaster_marla' }];
  if (key === RIFT_MOUNT) return [{ sourceKind: 'rift', sourceId: 'S' }];
  if (heroicMarkWares.some(({ itemId }) => itemId === `reins_${key}`))
    return [{ sourceKind: 'vendor', sourceId: 'heroic_quartermaster' }];
  const holdsReins = (loot: Loot = []) => loot.some(({ itemId }) => itemId === `reins_${key}`);
  return Object.keys(mobTemplates)
    .filter((mobId) => holdsReins(heroicLootTable[mobId]) || holdsReins(usualLoot(mobId)))
    .flatMap(bossSource);
}

/** By the lowest rank of rift that yields them. */
const riftRelics = Object.entries({ C: riftRareItemIds, B: riftEpicItemIds, S: riftLegendaryItemIds }).flatMap(
  ([sourceId, itemIds]): Relic[] =>
    itemIds.flatMap((id) => (itemDefs[id] ? { kind: 'item', id, source: { sourceKind: 'rift', sourceId } } : [])),
);

const rares = [...slainMarkTemplates];
const standing = [...campList, ...Object.values(dungeonDefs).flatMap(({ spawns }) => spawns)];
/** The others are woken by a quest, once: what they didn't drop then would be missing for ever. */
const returningRares = rares.filter((id) => standing.some(({ mobId }) => mobId === id));

const UNATTUNED = { activeArchetype: null, pairedMajor: null, hobbyCraft: null };
/** The other crafts make nothing to wear, and so nothing that could come out better. */
const masterCrafts = new Set(
  recipeIndex.filter((recipe) => masterworkStats(recipe, UNATTUNED)).map(({ professionId }) => professionId),
);

/** Who finds what: a skinned beast can yield a perfect piece, too. */
export const gatherMarks: Readonly<Record<string, string>> = {
  ...Object.fromEntries(Object.values(nodeKinds).map(({ rareFind, professionId }) => [rareFind, professionId])),
  perfect_specimen: 'leatherworking',
};

const pages: RelicCollection[] = [
  ...dungeonPages(),
  ...delvePages,
  {
    id: 'rifts',
    shelf: 'conquerors',
    name: 'From Beyond the Seam',
    description: 'Things that had no business being on this side.',
    relics: riftRelics,
    clearSource: { kind: 'deed_stat', stat: 'riftClears' },
    secondaryClearSource: { stat: 'riftSRankClears' },
  },
  {
    id: 'waking_peak',
    shelf: 'conquerors',
    name: 'The Waking Peak',
    description: 'Shaken loose from Thunzharr.',
    relics: dropsOf(['thunzharr_waking_peak'], usualLoot),
    clearSource: { kind: 'deed_stat', stat: 'thunzharrKills' },
  },
  {
    id: 'rare_kills',
    shelf: 'wilds',
    name: 'One of Each',
    description: 'The rare ones, each met and each remembered.',
    relics: rares.map((mobId) => ({
      kind: 'mark',
      id: `slain:${mobId}`,
      source: wildSource(mobId),
    })),
  },
  {
    id: 'rare_drops',
    shelf: 'wilds',
    name: 'What They Carried',
    description: 'Trophies of the rare ones.',
    relics: dropsOf(returningRares, usualLoot, wildSource),
  },
  {
    id: 'masterworks',
    shelf: 'artisans',
    name: 'Better Than Asked For',
    description: 'A masterwork of every craft that can make one.',
    relics: [...masterCrafts].map((craft) => ({
      kind: 'mark',
      id: `masterwork:${craft}`,
      source: { sourceKind: 'profession', sourceId: craft },
    })),
  },
  {
    id: 'rare_finds',
    shelf: 'artisans',
    name: 'Luck of the Gatherer',
    description: 'What the land gives once, to whoever happens to be there.',
    relics: Object.entries(gatherMarks).map(([event, professionId]) => ({
      kind: 'mark',
      id: `gather_event:${event}`,
      source: { sourceKind: 'profession', sourceId: professionId },
    })),
  },
  {
    id: 'mounts',
    shelf: 'honors',
    name: 'The Stable',
    description: 'Everything that has ever let you sit on it.',
    relics: mountList.map(({ key }) => ({ kind: 'mount', id: key, source: mountSources(key) })),
  },
  {
    id: 'titles',
    shelf: 'honors',
    name: 'What They Call You',
    description: 'Every title there is to earn.',
    relics: deedIds
      .map((id) => deedTable[id])
      .filter(({ reward, category, feat }) => reward?.kind === 'title' && category !== 'collection' && !feat)
      .map(({ id }) => ({ kind: 'title', id, source: { sourceKind: 'deed', sourceId: id } })),
  },
  {
    id: 'warfare',
    shelf: 'honors',
    name: 'Paid For in Honor',
    description: 'All that the honor quartermasters sell.',
    relics: itemRelics(warfareVendorItems),
    sourceDefault: { sourceKind: 'vendor', sourceId: 'fury' },
    excludeFromCompletion: 'personal',
  },
  {
    id: 'weapon_skins',
    shelf: 'honors',
    name: 'Too Good to Use',
    description: 'New faces for old weapons.',
    relics: weaponSkinList.map(({ id }) => ({ kind: 'weapon_skin', id })),
    sourceDefault: { sourceKind: 'store', sourceId: 'qel_store' },
    excludeFromCompletion: 'personal',
  },
];

/** In the catalogue's order, without those that the world has nothing for yet. */
export const relicCollections: readonly RelicCollection[] = pages.filter(({ relics }) => relics.length > 0);

export const relicPagesById: Readonly<Record<string, RelicCollection>> = Object.fromEntries(
  relicCollections.map((page) => [page.id, page]),
);

/** Kind and id of a relic to the pages that hold it. */
const pagesByRelic = new Map<string, string[]>();
const keyOf = (kind: RelicKind, id: string) => `${kind}:${id}`;
for (const { id: pageId, relics } of relicCollections) {
  for (const { kind, id } of relics)
    pagesByRelic.set(keyOf(kind, id), [...(pagesByRelic.get(keyOf(kind, id)) ?? []), pageId]);
}
export const pagesHolding = (kind: RelicKind, id: string): readonly string[] => pagesByRelic.get(keyOf(kind, id)) ?? [];

/** With the first page that holds it; null for what is no relic. */
export function relicNamed(id: string): { kind: RelicKind; id: string; pageId: string } | null {
  const kind = RELIC_KINDS.find((each) => pagesHolding(each, id).length > 0);
  return kind ? { kind, id, pageId: pagesHolding(kind, id)[0] } : null;
}

/** Its own, else its page's. */
export function relicSourcesOf({ sourceDefault }: RelicCollection, { source }: Relic): readonly RelicSource[] {
  const named = source ?? sourceDefault ?? [];
  return 'sourceKind' in named ? [named] : named;
}

export interface RelicOwnership {
  itemsDiscovered: ReadonlySet<string>;
  marks: ReadonlySet<string>;
  ownedMounts: ReadonlySet<string>;
  weaponSkins: ReadonlySet<string>;
  deedsEarned: ReadonlyMap<string, string>;
}

const holders: Record<RelicKind, (view: RelicOwnership) => ReadonlySet<string> | ReadonlyMap<string, string>> = {
  item: ({ itemsDiscovered }) => itemsDiscovered,
  mark: ({ marks }) => marks,
  mount: ({ ownedMounts }) => ownedMounts,
  weapon_skin: ({ weaponSkins }) => weaponSkins,
  title: ({ deedsEarned }) => deedsEarned,
};

export const ownsRelic = (view: RelicOwnership, { kind, id }: Pick<Relic, 'kind' | 'id'>): boolean =>
  holders[kind](view).has(id);

/** Each relic once, however many pages hold it. */
export function collectionRelicLists(pages: readonly RelicCollection[]): Record<RelicKind, ReadonlySet<string>> {
  const lists = Object.fromEntries(RELIC_KINDS.map((kind) => [kind, new Set<string>()])) as Record<
    RelicKind,
    Set<string>
  >;
  for (const { relics } of pages) for (const { kind, id } of relics) lists[kind].add(id);
  return lists;
}

export const countedPages: readonly RelicCollection[] = relicCollections.filter((page) => !page.excludeFromCompletion);

const countedLists = collectionRelicLists(countedPages);

export function collectionCompletion(
  view: RelicOwnership,
  pages?: readonly RelicCollection[],
): { owned: number; total: number } {
  const lists = pages ? collectionRelicLists(pages) : countedLists;
  const completion = { owned: 0, total: 0 };
  for (const kind of RELIC_KINDS) {
    const held = holders[kind](view);
    const listed = lists[kind];
    completion.total += listed.size;
    // A beginner has little, and a list is long.
    const [fewer, more] = held.size < listed.size ? [held, listed] : [listed, held];
    for (const id of fewer.keys()) if (more.has(id)) completion.owned++;
  }
  return completion;
}

export interface PageCompletion {
  owned: number;
  total: number;
  complete: boolean;
}

export function completionOf(view: RelicOwnership, page: RelicCollection): PageCompletion {
  const { owned, total } = collectionCompletion(view, [page]);
  return { owned, total, complete: owned === total };
}

const MOST_MISSING = 3;

/** Half of it is there, and little is missing. */
export const isNearlyComplete = ({ owned, total }: Pick<PageCompletion, 'owned' | 'total'>): boolean =>
  owned < total && owned * 2 >= total && total - owned <= MOST_MISSING;

type Missing = Pick<PageCompletion, 'owned' | 'total'>;
export const nearestFirst = (a: Missing, b: Missing): number => a.total - a.owned - (b.total - b.owned);

export const isPageComplete = (view: RelicOwnership, { relics }: RelicCollection): boolean =>
  relics.every((relic) => ownsRelic(view, relic));

/** Shares of the catalogue that raise a curator's rank; the first relic gives the first. */
const RANK_SHARES = [0.1, 0.25, 0.5, 0.75];
export const TOP_CURATOR_RANK = RANK_SHARES.length + 1;

/** The crest of a rank; none for who has found nothing yet. */
export const curatorSealOf = (rank: number): string | null => (rank > 0 ? `curator_seal_${rank}` : null);

export function curatorRankFor({ owned, total }: { owned: number; total: number }): number {
  if (owned === 0 || total === 0) return 0;
  return 1 + RANK_SHARES.filter((share) => owned / total >= share).length;
}
