import { expect, it } from 'vitest';
import { profileWorldContent } from '../../../src/game/content/kal7/arc/campaignWorld';
import { kal7QelComparisonWorld } from '../../../src/game/content/kal7/arc/comparison/comparisonWorld';
import { Kal7TicketRules } from '../../../src/game/content/kal7/arc/dungeonSources';
import { kal7Classes } from '../../../src/game/content/kal7/classes';
import { DEFAULT_SEED } from '../../../src/game/content/shared/constants';
import { kal7Rules } from '../../../src/game/sim/kal7/kal7Rules';
import { run } from '../../../src/game/sim/world/testWorld';
import { World } from '../../../src/game/sim/world/world';
import { Campaigner } from './campaigner';

/** What a quest lays out, and clears away again. */
function leftovers({ ctx }: World) {
  const { entities, instances, kal7RuntimeMobTemplates } = ctx;
  const claimed = instances.filter(({ partyKey }) => partyKey !== null);
  return { entities: entities.size, claimed: claimed.length, templates: kal7RuntimeMobTemplates.size };
}

it.each(kal7Classes)('a $key plays the campaign to its end', ({ key }) => {
  const hero = new Campaigner(key);
  run(hero.world, 1);
  const before = leftovers(hero.world);
  hero.playTo('M20-Q06');
  hero.world.setKal7AutoQuest(false);
  run(hero.world, 1);
  expect(leftovers(hero.world)).toEqual(before);
  for (const { mapId, minutes, level, deaths, lastFight, fighting, crowd, gear } of hero.reports) {
    const share = `${(100 * fighting).toFixed(0)} % of it fighting up to ${crowd} at once`;
    const fought = `${share}, ${deaths} deaths, last fight ${lastFight.toFixed(0)} s`;
    console.log(`${key} ${mapId}: ${minutes.toFixed(0)} minutes, level ${level}, ${fought}, ${gear}`);
  }
  for (const [index, { level, lastFight }] of hero.reports.entries()) {
    expect(level).toBeGreaterThan(10 * (index + 1));
    expect(level).toBeLessThanOrEqual(10 * (index + 1) + 10);
    expect(lastFight).toBeGreaterThan(25);
    expect(lastFight).toBeLessThan(60);
  }
  expect(hero.deaths).toBeLessThanOrEqual(40);
  const { defaultMax } = Kal7TicketRules;
  expect(hero.record.kal7DungeonTickets?.count ?? defaultMax).toBe(defaultMax);
});

it.each(kal7Classes)('a $key lives through his first two errands, wherever the wolves stroll', ({ key }) => {
  const world = profileWorldContent();
  const who = { playerClass: 'warrior', playerName: 'Story', playerClassKal7: key } as const;
  const config = { ...who, rules: kal7Rules, world, idleMobTickRadius: 100 };
  const deaths = Array.from({ length: 10 }, (_, index) => {
    const hero = new Campaigner(key, new World({ ...config, seed: DEFAULT_SEED + index }));
    hero.playTo('M01-Q02');
    return hero.deaths;
  });
  expect(deaths).toEqual(deaths.map(() => 0));
});

it.each(kal7Classes)('a $key who never changes his gear gets past the fourth map', ({ key }) => {
  const hero = new Campaigner(key, profileWorldContent(4));
  hero.keepsFirstGear = true;
  hero.playTo('M04-Q06', 4);
  expect(hero.deaths).toBeLessThanOrEqual(8);
});

it('can be played to its end in the classic land as well', () => {
  const world = kal7QelComparisonWorld();
  const config = { seed: DEFAULT_SEED, playerClass: 'warrior', playerName: 'Story', rules: kal7Rules, world } as const;
  const hero = new Campaigner('warrior', new World({ ...config, playerClassKal7: 'warrior' }));
  hero.playTo('M20-Q06');
  expect(hero.reports).toHaveLength(20);
});
