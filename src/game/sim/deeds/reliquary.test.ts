import { expect, it } from 'vitest';
import { deedTable } from '../../content/deeds/deedTable';
import {
  gatherMarks,
  ownsRelic,
  type Relic,
  type RelicSourceKind,
  relicCollections,
  relicPagesById,
  relicSourcesOf,
} from '../../content/deeds/relics';
import { delveSpoils } from '../../content/instances/delves/rewards';
import { dungeonDefs } from '../../content/instances/dungeonDefs';
import { heroicLootTable } from '../../content/instances/heroicLoot';
import { heroicMarkWares } from '../../content/instances/heroicWares';
import { isWearable } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { vendorPrice } from '../../content/items/trade';
import { weaponSkinsById } from '../../content/items/weaponSkins';
import type { RecipeDef } from '../../content/professions/recipe';
import { recipeIndex } from '../../content/professions/recipeIndex';
import type { RiftTier } from '../../content/shared/constants';
import { mobTemplates } from '../../content/zones/allMobs';
import { campList, npcDefs, zoneList } from '../../content/zones/allZones';
import type { NpcDef } from '../../content/zones/npcDef';
import { worldBossList } from '../../content/zones/worldBosses';
import { riftSpoils } from '../instances/rifts/loot';
import { addItem } from '../items/bags';
import { markVisited } from '../quests/deeds';
import { eventsOf, run, testWorld } from '../world/testWorld';
import { loadReliquaryJournal, ownershipOf } from './reliquary';

const spawns = Object.values(dungeonDefs).flatMap((dungeon) => dungeon.spawns);
const standing = new Set([...campList, ...spawns, ...worldBossList].map(({ mobId }) => mobId));
const drops = (mobId: string) =>
  [...(mobTemplates[mobId]?.loot ?? []), ...(heroicLootTable[mobId] ?? [])].map(({ itemId }) => itemId);
/** One whom only a quest wakes can be met for as long as he still carries what it asks for. */
const isMet = (mobId: string) => standing.has(mobId) || mobTemplates[mobId].loot.some(({ questId }) => questId);
const makesGear = ({ professionId, resultItemId }: RecipeDef, craft: string) =>
  professionId === craft && isWearable(itemDefs[resultItemId]);
const reinsOf = ({ kind, id }: Relic) => (kind === 'mount' ? `reins_${id}` : id);
const waresOf = ({ vendorItems = [], heroicVendor }: NpcDef): readonly string[] =>
  heroicVendor
    ? heroicMarkWares.map(({ itemId }) => itemId)
    : vendorItems.filter((itemId) => vendorPrice(itemDefs[itemId]).copper || vendorPrice(itemDefs[itemId]).honor);

/** Whether there is such a source, and what it hands out holds the relic: not once, but to whoever comes for it. */
const gives: Record<RelicSourceKind, (sourceId: string, relic: Relic) => boolean> = {
  boss: (mobId, relic) =>
    relic.id === `slain:${mobId}` ? isMet(mobId) : standing.has(mobId) && drops(mobId).includes(reinsOf(relic)),
  zone: (zoneId) => zoneList.some(({ id }) => id === zoneId),
  profession: (craft, { id }) =>
    id === `masterwork:${craft}`
      ? recipeIndex.some((recipe) => makesGear(recipe, craft))
      : gatherMarks[id.slice('gather_event:'.length)] === craft,
  deed: (deedId, { id }) => deedId === id && deedTable[id].reward?.kind === 'title',
  vendor: (npcId, relic) => waresOf(npcDefs[npcId]).includes(reinsOf(relic)),
  delve: (delveId, { id }) => delveSpoils[delveId].includes(id),
  rift: (rank, relic) =>
    zoneList.some(({ riftTierWeights }) => riftTierWeights?.[rank as RiftTier]) &&
    riftSpoils(rank as RiftTier).includes(reinsOf(relic)),
  store: (_, { id }) => Object.hasOwn(weaponSkinsById, id),
};

it('every relic exists, and whoever goes to a source that it names can have it', () => {
  const wrong = relicCollections.flatMap((page) =>
    page.relics.flatMap((relic) => {
      const sources = relicSourcesOf(page, relic);
      const isReal = relic.kind !== 'item' || itemDefs[relic.id] !== undefined;
      const isTrue =
        sources.length > 0 && sources.every(({ sourceKind, sourceId }) => gives[sourceKind](sourceId, relic));
      return isReal && isTrue ? [] : [[page.id, relic.id, sources]];
    }),
  );
  expect(wrong).toEqual([]);
});

it('tells of a find once, lights a full page once, and survives a save', () => {
  const world = testWorld({});
  const { ctx, playerId: pid } = world;
  const page = relicPagesById.hollow_crypt_heroic;
  const [last, ...others] = page.relics;
  for (const { id } of others) addItem(ctx, pid, id);
  const lit = () => eventsOf(run(world, 0.1), 'reliquaryUnlock').map((event) => event.illuminatedPageId ?? '');
  expect(lit()).toEqual(others.map(() => ''));
  addItem(ctx, pid, last.id);
  addItem(ctx, pid, last.id);
  addItem(ctx, pid, others[0].id, 1, { movement: true });
  expect(lit()).toEqual([page.id]);
  const record = ctx.players.get(pid);
  expect([
    record?.deedsEarned.has('col_page_crypt'),
    record?.reliquary?.counts[last.id],
    record?.reliquary?.counts[others[0].id],
  ]).toEqual([true, 2, 1]);

  const later = testWorld({});
  later.loadCharacter(later.playerId, world.saveCharacter(pid));
  const kept = later.ctx.players.get(later.playerId);
  expect(kept?.reliquary).toEqual(record?.reliquary);
  if (kept) expect(page.relics.every((relic) => ownsRelic(ownershipOf(kept), relic))).toBe(true);
});

it('remembers a rare creature by a mark, and makes its finder known to others', () => {
  const world = testWorld({});
  markVisited(world.ctx, world.playerId, 'slain:old_greyjaw');
  expect(eventsOf(run(world, 0.1), 'reliquaryUnlock')).toMatchObject([{ markId: 'slain:old_greyjaw', curatorRank: 1 }]);
  expect(world.player.relicsOwned).toBe(1);
});

it('is given the marks that were kept before there was a journal', () => {
  const world = testWorld({});
  const record = world.ctx.players.get(world.playerId) ?? expect.unreachable();
  for (const mark of ['masterwork:tailoring', 'poi:nowhere:at_all']) record.deedStats.visited.add(mark);
  const later = testWorld({});
  later.loadCharacter(later.playerId, { ...world.saveCharacter(world.playerId), reliquary: null });
  expect(eventsOf(run(later, 0.1), 'reliquaryUnlock')).toMatchObject([{ markId: 'masterwork:tailoring', retro: true }]);
});

it('of a spoilt journal only the spoilt entries are lost', () => {
  const [{ id: mark }] = relicPagesById.rare_kills.relics;
  const [{ id: item }, { id: other }] = relicPagesById.hollow_crypt_heroic.relics;
  const stored = {
    firstFind: { [item]: { clears: 3.7, count: 2 }, [other]: { clears: -1, count: 'x' }, worn_sword: {}, [mark]: 7 },
    marks: [mark, 4, 'slain:nobody'],
    illuminatedPages: ['rare_kills', 'no_page', null],
    recent: 'x',
  };
  const { firstFind, counts, marks, illuminatedPages, recent } = loadReliquaryJournal(stored);
  expect([firstFind, counts]).toEqual([{ [item]: { clears: 3 }, [other]: {} }, { [item]: 2 }]);
  expect([[...marks], [...illuminatedPages], recent]).toEqual([[mark], ['rare_kills'], []]);
});
