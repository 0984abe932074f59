// The reliquary: what there is to collect, by page and shelf. Lists are read off the tables that hand the things out.
import { delveList } from '../instances/delves/delveDefs';
import { dungeonDefs, heroicDungeonTuning } from '../instances/dungeonDefs';
import { heroicLootTable } from '../instances/heroicLoot';
import { riftEpicItemIds, riftLegendaryItemIds, riftRareItemIds } from '../instances/riftItems';
import { qualityRank } from '../items/item';
import { itemDefs } from '../items/itemDefs';
import { nodeKinds } from '../items/materials';
import { reliquaryItems } from '../items/tables/delveItems';
import { warfareVendorItems } from '../items/tables/warfareItems';
import { mountList } from '../riding/mountDefs';
import { mobTemplates } from '../zones/allMobs';
import { deedIds, deedTable } from './deedTable';
import { slainMarkTemplates } from './fights';

export type RelicKind = 'item' | 'mark' | 'mount' | 'title';
export type RelicSourceKind = 'boss' | 'profession' | 'deed' | 'vendor' | 'delve' | 'rift';

export interface RelicSource {
  sourceKind: RelicSourceKind;
  sourceId: string;
}
export interface Relic {
  kind: RelicKind;
  id: string;
  source?: RelicSource;
}

export const relicShelves = ['conquerors', 'wilds', 'artisans', 'honors'] as const;
export type RelicShelf = (typeof relicShelves)[number];

export interface RelicCollection {
  id: string;
  shelf: RelicShelf;
  name: string;
  description: string;
  relics: readonly Relic[];
  sourceDefault?: RelicSource;
  clearSource?: { dungeonId: string; difficulty: 'normal' | 'heroic' | 'any' } | { delveId: string };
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

function dropsOf(mobIds: readonly string[], lootOf: (mobId: string) => readonly { itemId?: string }[]): Relic[] {
  const found = new Map<string, Relic>();
  for (const mobId of mobIds) {
    for (const { itemId } of lootOf(mobId)) {
      if (itemId && !found.has(itemId) && isPrized(itemId))
        found.set(itemId, { kind: 'item', id: itemId, source: { sourceKind: 'boss', sourceId: mobId } });
    }
  }
  return [...found.values()];
}

const usualLoot = (mobId: string) => mobTemplates[mobId]?.loot ?? [];

function dungeonPages(): RelicCollection[] {
  return Object.keys(heroicDungeonTuning).flatMap((dungeonId): RelicCollection[] => {
    const { name, spawns } = dungeonDefs[dungeonId];
    const mobIds = [...new Set(spawns.map(({ mobId }) => mobId))];
    const usual = dropsOf(mobIds, usualLoot);
    const known = new Set(usual.map(({ id }) => id));
    const heroic = dropsOf(mobIds, (mobId) => heroicLootTable[mobId] ?? []).filter(({ id }) => !known.has(id));
    const shelf = 'conquerors';
    return [
      {
        id: dungeonId,
        shelf,
        name,
        description: `What ${name} keeps from those who don't come back.`,
        relics: usual,
        clearSource: { dungeonId, difficulty: 'any' },
      },
      {
        id: `${dungeonId}_heroic`,
        shelf,
        name: `${name}, Heroic`,
        description: 'Given up only by those who fight their hardest.',
        relics: heroic,
        clearSource: { dungeonId, difficulty: 'heroic' },
      },
    ];
  });
}

const itemRelics = (itemIds: readonly string[]): Relic[] => itemIds.map((id) => ({ kind: 'item', id }));

const [reliquary, litany] = delveList;
const delvePage = (delve: typeof reliquary, isIts: (id: string) => boolean): RelicCollection => ({
  id: delve.id,
  shelf: 'conquerors',
  name: delve.name,
  description: `Carried up the stairs from ${delve.name}.`,
  relics: itemRelics(Object.keys(reliquaryItems).filter((id) => isPrized(id) && isIts(id))),
  sourceDefault: { sourceKind: 'delve', sourceId: delve.id },
  clearSource: { delveId: delve.id },
  excludeFromCompletion: 'personal',
});
const isOfTheDry = (id: string) => /reliquary|varric|deacon/.test(id) && !id.startsWith('sunken');

const rares = [...slainMarkTemplates];
const CRAFTS = [
  'weaponcrafting',
  'armorcrafting',
  'leatherworking',
  'tailoring',
  'jewelcrafting',
  'engineering',
  'inscription',
];

/** Who finds what: a skinned beast can yield a perfect piece, too. */
export const gatherMarks: Readonly<Record<string, string>> = {
  ...Object.fromEntries(Object.values(nodeKinds).map(({ rareFind, professionId }) => [rareFind, professionId])),
  perfect_specimen: 'leatherworking',
};

const pages: RelicCollection[] = [
  ...dungeonPages(),
  delvePage(reliquary, isOfTheDry),
  ...(litany ? [delvePage(litany, (id) => !isOfTheDry(id))] : []),
  {
    id: 'rifts',
    shelf: 'conquerors',
    name: 'From Beyond the Seam',
    description: 'Things that had no business being on this side.',
    relics: itemRelics([...riftRareItemIds, ...riftEpicItemIds, ...riftLegendaryItemIds].filter((id) => itemDefs[id])),
    sourceDefault: { sourceKind: 'rift', sourceId: 'S' },
  },
  {
    id: 'waking_peak',
    shelf: 'conquerors',
    name: 'The Waking Peak',
    description: 'Shaken loose from Thunzharr.',
    relics: dropsOf(['thunzharr_waking_peak'], usualLoot),
  },
  {
    id: 'rare_kills',
    shelf: 'wilds',
    name: 'One of Each',
    description: 'The rare ones, each met and each remembered.',
    relics: rares.map((mobId) => ({
      kind: 'mark',
      id: `slain:${mobId}`,
      source: { sourceKind: 'boss', sourceId: mobId },
    })),
  },
  {
    id: 'rare_drops',
    shelf: 'wilds',
    name: 'What They Carried',
    description: 'Trophies of the rare ones.',
    relics: dropsOf(rares, usualLoot),
  },
  {
    id: 'masterworks',
    shelf: 'artisans',
    name: 'Better Than Asked For',
    description: 'A masterwork of every craft that can make one.',
    relics: CRAFTS.map((craft) => ({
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
    relics: mountList.filter(({ key }) => key !== 'drakemaw_raptor').map(({ key }) => ({ kind: 'mount', id: key })),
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

export interface RelicOwnership {
  itemsDiscovered: ReadonlySet<string>;
  marks: ReadonlySet<string>;
  ownedMounts: ReadonlySet<string>;
  deedsEarned: ReadonlyMap<string, string>;
}

export function ownsRelic(view: RelicOwnership, { kind, id }: Pick<Relic, 'kind' | 'id'>): boolean {
  if (kind === 'item') return view.itemsDiscovered.has(id);
  if (kind === 'mark') return view.marks.has(id);
  return kind === 'mount' ? view.ownedMounts.has(id) : view.deedsEarned.has(id);
}

/** Each relic once, however many pages hold it. */
export function collectionCompletion(
  view: RelicOwnership,
  among: readonly RelicCollection[] = relicCollections.filter(({ excludeFromCompletion }) => !excludeFromCompletion),
): { owned: number; total: number } {
  const distinct = new Map(among.flatMap(({ relics }) => relics.map((relic) => [keyOf(relic.kind, relic.id), relic])));
  let owned = 0;
  for (const relic of distinct.values()) if (ownsRelic(view, relic)) owned++;
  return { owned, total: distinct.size };
}

export const isPageComplete = (view: RelicOwnership, { relics }: RelicCollection): boolean =>
  relics.every((relic) => ownsRelic(view, relic));

/** Shares of the catalogue that raise a curator's rank; the first relic gives the first. */
const RANK_SHARES = [0.1, 0.25, 0.5, 0.75];
export const TOP_CURATOR_RANK = RANK_SHARES.length + 1;

export function curatorRankFor({ owned, total }: { owned: number; total: number }): number {
  if (owned === 0 || total === 0) return 0;
  return 1 + RANK_SHARES.filter((share) => owned / total >= share).length;
}
