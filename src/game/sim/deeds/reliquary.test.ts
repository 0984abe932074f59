import { expect, it } from 'vitest';
import { ownsRelic, relicCollections, relicPagesById } from '../../content/deeds/relics';
import { itemDefs } from '../../content/items/itemDefs';
import { mobTemplates } from '../../content/zones/allMobs';
import { addItem } from '../items/bags';
import { markVisited } from '../quests/deeds';
import { eventsOf, run, testWorld } from '../world/testWorld';
import { ownershipOf } from './reliquary';

it('every relic is something that exists, and comes from somebody who is there', () => {
  for (const { id: pageId, relics } of relicCollections) {
    for (const { kind, id, source } of relics) {
      if (kind === 'item') expect([pageId, id, itemDefs[id] !== undefined]).toEqual([pageId, id, true]);
      if (source?.sourceKind === 'boss') expect([id, mobTemplates[source.sourceId] !== undefined]).toEqual([id, true]);
    }
  }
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
