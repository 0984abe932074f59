/*
 * Kills bosses in small test worlds and checks what lies on their corpses. The dungeon tests share
 * slayIn, which enters a copy at a given difficulty, fells the boss in one blow and returns his
 * copper and items; groupsOf then tells which roll groups of the heroic table those items stand
 * for. The last test sets up its own world with a party, a stranger and an onlooker, because there
 * the loot is personal and a second kill must follow in the same world.
 */
import { expect, it } from 'vitest';
import { heroicLootTable } from '../../content/instances/heroicLoot';
import { heroicItemId } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { itemLevel } from '../../content/items/levels';
import type { DungeonDifficulty } from '../../content/shared/constants';
import { mobTemplates } from '../../content/zones/allMobs';
import { dealDamage } from '../combat/damage';
import { bandTogether } from '../groups/testParty';
import { instanceAt } from '../instances/copies';
import { setDungeonDifficulty } from '../instances/difficulty';
import { enterDungeonDoor } from '../instances/doors';
import { lockoutNowMs, raidResetMs } from '../instances/lockouts';
import type { Entity } from '../world/entity';
import { addMob, run, teleport, testWorld } from '../world/testWorld';

/**
 * Each call builds a new world from the seed, so a normal and a heroic kill can't influence each
 * other.
 */
function slayIn(dungeonId: string, mobId: string, difficulty: DungeonDifficulty, seed: number) {
  const world = testWorld({ level: 20, seed });
  const { ctx, player } = world;
  setDungeonDifficulty(ctx, player.id, difficulty);
  enterDungeonDoor(ctx, player.id, dungeonId);
  const copy = instanceAt(ctx, player.pos);
  // The boss is looked up by template among the mobs of the copy. Should he not be there, the cast
  // lets it pass and the next line throws.
  const boss = copy?.mobIds.map((id) => ctx.entities.get(id)).find((unit) => unit?.templateId === mobId) as Entity;
  teleport(world, player, { x: boss.pos.x, z: boss.pos.z - 3 });
  dealDamage(ctx, player, boss, 1e8, { school: 'holy' });
  return { world, boss, copper: boss.loot?.copper ?? 0, items: boss.loot?.items.map(({ itemId }) => itemId) ?? [] };
}

/** Whose items dropped, by the group they stand in. */
function groupsOf(mobId: string, items: string[]): string[] {
  // Rows outside a roll group are ignored. Two different pieces of one group would list that group
  // twice, and sorting makes the result independent of the order of drops.
  const rows = heroicLootTable[mobId].filter(({ itemId, rollGroup }) => rollGroup && items.includes(itemId ?? ''));
  return rows.map(({ rollGroup }) => rollGroup ?? '').sort();
}

it('a heroic boss adds one piece of each of his groups, and drops the better form of the rest', () => {
  // Several fixed seeds give different rolls that stay the same from run to run.
  for (const seed of [1, 2, 3]) {
    const usual = slayIn('gravewyrm_sanctum', 'korzul_the_gravewyrm', 'normal', seed);
    expect(usual.copper).toBeLessThanOrEqual(21_000);
    expect(groupsOf('korzul_the_gravewyrm', usual.items)).toEqual([]);

    const { copper, items } = slayIn('gravewyrm_sanctum', 'korzul_the_gravewyrm', 'heroic', seed);
    expect(copper).toBeGreaterThanOrEqual(60_000);
    // Exact equality covers both directions: no group may be missing, and none may give two
    // different pieces.
    expect(groupsOf('korzul_the_gravewyrm', items)).toEqual(['korzul_heroic', 'korzul_heroic2']);
    const levelOf = (id: string) => (itemDefs[id] && itemLevel(itemDefs[id])) ?? 0;
    // Looks for items whose heroic form has a higher level than what fell; there must be none. A
    // heroic id without a definition counts as level 0, so items that have no better form pass.
    expect(items.filter((id) => levelOf(heroicItemId(id)) > levelOf(id))).toEqual([]);
  }
});

it('the corpse of a cleared room waits with its loot, and nobody stands up again', () => {
  const { world, boss } = slayIn('hollow_crypt', 'morthen', 'normal', 1);
  teleport(world, world.player, { x: boss.pos.x, z: boss.pos.z - 40 });
  run(world, 200);
  expect(boss).toMatchObject({ dead: true, lootable: true });
});

it('a world boss has something for each who brought him down, and for nobody twice a day', () => {
  const world = testWorld({ level: 20 });
  const { ctx, player } = world;
  const bob = world.addPlayer('warrior', 'Bob');
  // Called while only the player and Bob are in the world; the two mages join afterwards and so
  // stay outside the party.
  bandTogether(ctx);
  const [stranger, onlooker] = [world.addPlayer('mage', 'Cai'), world.addPlayer('mage', 'Dora')];
  const slay = () => {
    const boss = addMob(world, 'thunzharr_waking_peak', { x: 0, z: 6 });
    // The player and the stranger each land a small blow before the killing one, so the stranger
    // has a part in the fight. Bob deals no damage and can earn his share only through the party.
    for (const pid of [player.id, stranger])
      dealDamage(ctx, ctx.entities.get(pid) as Entity, boss, 5, { school: 'holy' });
    dealDamage(ctx, player, boss, 1e8, { school: 'holy' });
    return boss;
  };
  const boss = slay();
  // The joined list equals the id only if the item is meant for this one player; one for 3 and 4
  // would read "3,4" and match neither.
  const sharesOf = ({ loot }: Entity, pid: number) =>
    loot?.items.filter(({ personalFor }) => personalFor?.join() === String(pid)).map(({ itemId }) => itemId) ?? [];
  const grouped = new Set(mobTemplates[boss.templateId].loot.filter((row) => row.rollGroup).map((row) => row.itemId));
  const fighters = [player.id, bob, stranger];
  for (const pid of fighters) {
    expect(sharesOf(boss, pid)).toContain('inert_storm_shard');
    expect(sharesOf(boss, pid).filter((id) => grouped.has(id)).length).toBeLessThanOrEqual(1);
  }
  // The shares together make up the whole corpse, so nothing lies there for everybody or for
  // someone who didn't fight.
  expect(boss.loot?.items).toHaveLength(fighters.flatMap((pid) => sharesOf(boss, pid)).length);
  expect(sharesOf(boss, onlooker)).toEqual([]);
  const victories = [...fighters, onlooker].map((pid) => ctx.players.get(pid)?.deedStats.counters.thunzharrKills);
  // Bob and the stranger are credited as well as the one who struck last; the onlooker has no
  // counter at all, rather than one at 0.
  expect(victories).toEqual([1, 1, 1, undefined]);

  teleport(world, player, { x: 0, z: 3 });
  // Loot is taken before the second kill, and the lockout checked next has to last until the raid
  // reset.
  world.lootCorpse(boss.id);
  expect(ctx.players.get(player.id)?.raidLockouts.get(boss.templateId)).toBe(raidResetMs(lockoutNowMs(ctx)));
  const next = slay();
  // The corpse was looted once, after the player was moved to it. He gets nothing from the second
  // boss, while Bob, also in on the first kill, is given a shard again.
  expect([sharesOf(next, player.id), sharesOf(next, bob)[0]]).toEqual([[], 'inert_storm_shard']);
});
