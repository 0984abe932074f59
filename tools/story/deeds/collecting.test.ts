import { expect, it } from 'vitest';
import { relicCollections } from '../../../src/game/content/deeds/relics';
import { eventsOf, run } from '../../../src/game/sim/world/testWorld';
import { hero } from './attempt';
import { receive } from './collecting';

it('who finds everything lights every page once, and rises from rank to rank', () => {
  const me = hero({ level: 1 });
  const { world, record } = me;
  const finds = relicCollections.flatMap(({ relics }) => {
    for (const relic of relics) receive(me, relic);
    return eventsOf(run(world, 0.1), 'reliquaryUnlock');
  });
  const ranks = finds.flatMap(({ curatorRank }) => curatorRank ?? []);
  const lit = finds.flatMap(({ illuminatedPageId }) => illuminatedPageId ?? []);
  expect([ranks, lit.length]).toEqual([[1, 2, 3, 4, 5], new Set(lit).size]);
  expect([...(record.reliquary?.illuminatedPages ?? [])].sort()).toEqual(relicCollections.map(({ id }) => id).sort());
  expect([...record.deedsEarned.keys()]).toEqual(
    expect.arrayContaining(['col_reliquary_conquerors', 'col_reliquary_complete', 'col_curator']),
  );
});
