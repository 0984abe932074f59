import { describe, expect, it } from 'vitest';
import { deedIds, deedTable } from '../../content/deeds/deedTable';
import { relicPagesById } from '../../content/deeds/relics';
import { zoneList } from '../../content/zones/allZones';
import { dealDamage } from '../combat/damage';
import { addFlatThreat } from '../mobs/threat';
import { bumpDeedStat } from '../quests/deeds';
import type { Entity } from '../world/entity';
import { addMob, run, teleport, testWorld } from '../world/testWorld';
import type { World } from '../world/world';

const unlocked = (world: World, seconds = 0.1) =>
  run(world, seconds).flatMap((event) => (event.type === 'deedUnlocked' ? event.deedId : []));

const kill = ({ ctx, player }: World, mob: Entity) => dealDamage(ctx, player, mob, mob.hp + 1, { school: 'physical' });

it('the table names every deed once, and every list in it has something to ask for', () => {
  expect(new Set(deedIds).size).toBe(deedIds.length);
  for (const id of deedIds) {
    const { trigger } = deedTable[id];
    if (trigger.kind === 'visits') expect([id, trigger.markIds.length]).not.toEqual([id, 0]);
    if (trigger.kind === 'meta') expect([id, trigger.deedIds.filter((other) => !deedTable[other])]).toEqual([id, []]);
  }
});

describe('a deed', () => {
  it('is granted once, with its renown, when a count is reached', () => {
    const world = testWorld({});
    const { record } = { record: world.ctx.players.get(world.playerId) };
    bumpDeedStat(world.ctx, world.playerId, 'kills', 9);
    expect(unlocked(world)).toEqual([]);
    kill(world, addMob(world, 'forest_wolf', { x: 2, z: 0 }));
    expect(unlocked(world)).toEqual(['cmb_kills_10']);
    bumpDeedStat(world.ctx, world.playerId, 'kills');
    expect([unlocked(world), record?.renown]).toEqual([[], 5]);
  });

  it('of a land asks for each of its places, and the last of all completes the set in the same breath', () => {
    const world = testWorld({ content: { zones: zoneList } });
    const record = world.ctx.players.get(world.playerId);
    const [vale, ...others] = zoneList;
    for (const { id } of deedIds.map((deedId) => deedTable[deedId])) {
      if (id.startsWith('exp_') && others.some((_, index) => id === deedIdOf(index + 1)))
        record?.deedsEarned.set(id, '');
    }
    const [last, ...points] = vale.pois;
    for (const poi of points) record?.deedStats.visited.add(`poi:${vale.id}:${poi.id}`);
    teleport(world, world.player, last);
    expect(unlocked(world, 1.1)).toEqual([deedIdOf(0), 'exp_all_lands']);
  });

  it('for three counts a fourth who only healed, and left before the end', () => {
    const fellMorthen = (healers: number) => {
      const world = testWorld({ level: 20 });
      const boss = addMob(world, 'morthen', { x: 3, z: 0 });
      dealDamage(world.ctx, world.player, boss, 1, { school: 'physical' });
      const pids = Array.from({ length: healers }, (_, index) => world.addPlayer('priest', `Wren${index}`));
      for (const pid of pids) addFlatThreat(boss, pid, 5);
      run(world, 1);
      for (const pid of pids) world.removePlayer(pid);
      kill(world, boss);
      return unlocked(world).includes('dgn_morthen_three');
    };
    expect([fellMorthen(2), fellMorthen(3)]).toEqual([true, false]);
  });

  it('for three wolves waits ten seconds, no longer', () => {
    const world = testWorld({});
    const wolf = () => kill(world, addMob(world, 'forest_wolf', { x: 2, z: 0 }));
    wolf();
    run(world, 11);
    wolf();
    wolf();
    expect(unlocked(world)).not.toContain('chr_vale_packbreaker');
    wolf();
    expect(unlocked(world)).toContain('chr_vale_packbreaker');
  });

  it('reaches a character from before it in silence, and so does what he has collected', () => {
    const [relic] = relicPagesById.hollow_crypt.relics;
    const world = testWorld({ level: 12 });
    const saved = { ...world.saveCharacter(world.playerId), inventory: [{ itemId: relic.id, count: 1 }] };
    const rubbish = {
      counters: { kills: 3, x: 1 },
      itemsDiscovered: ['x', 'worn_sword'],
      visited: ['x', 'x:y', 'npc:bank'],
    };
    saved.deedStats = { ...rubbish, dungeonClears: {} };
    const later = testWorld({});
    later.loadCharacter(later.playerId, saved);
    const { counters, itemsDiscovered, visited } = later.ctx.players.get(later.playerId)?.deedStats ?? {};
    expect([counters, [...(itemsDiscovered ?? [])], [...(visited ?? [])]]).toEqual([
      { kills: 3 },
      ['worn_sword'],
      ['npc:bank'],
    ]);
    const events = run(later, 0.1).filter(({ type }) => type === 'deedUnlocked' || type === 'reliquaryUnlock');
    expect(events.map((event) => 'retro' in event && event.retro)).toEqual(events.map(() => true));
    expect(events.some(({ type }) => type === 'reliquaryUnlock')).toBe(true);
    expect([...(later.ctx.players.get(later.playerId)?.deedsEarned.keys() ?? [])]).toContain('prog_level_10');
  });
});

function deedIdOf(zoneIndex: number): string {
  const name = zoneList[zoneIndex].name;
  return deedIds.find((id) => deedTable[id].description === `Visit every place of note in ${name}.`) ?? '';
}
