// What lives in the dungeons, each in its own copy and with all that it can do.
import { expect, it } from 'vitest';
import { builtinWorld } from '../../content/builtinWorld';
import { DEFAULT_SEED, type DungeonDifficulty } from '../../content/shared/constants';
import { applyAura } from '../auras/applyAura';
import { makeAura } from '../auras/makeAura';
import { dealDamage } from '../combat/damage';
import { bandTogether } from '../groups/testParty';
import { instanceAt } from '../instances/copies';
import { setDungeonDifficulty } from '../instances/difficulty';
import { enterDungeonDoor } from '../instances/doors';
import { hasLineOfSightBetween } from '../movement/sight';
import type { Entity } from '../world/entity';
import { run, teleport, testWorld } from '../world/testWorld';
import { World } from '../world/world';
import type { WorldEvent } from '../world/worldEvent';
import { spawnBossAdds } from './packs';

/** Two who can't die, beside one creature of a dungeon. Its company is gone. */
function before(dungeonId: string, mobId: string, difficulty: DungeonDifficulty = 'normal') {
  const world = testWorld({ config: { playerClass: undefined } });
  const { ctx } = world;
  const pids = ['Ann', 'Bob'].map((name) => world.addPlayer('warrior', name));
  for (const pid of pids) world.setPlayerLevel(20, pid);
  bandTogether(ctx, pids);
  setDungeonDifficulty(ctx, pids[0], difficulty);
  for (const pid of pids) enterDungeonDoor(ctx, pid, dungeonId);
  const heroes = pids.map((pid) => ctx.entities.get(pid) as Entity);
  const copy = instanceAt(ctx, heroes[0].pos);
  if (!copy) throw new Error(`nobody is in ${dungeonId}`);
  const mob = copy.mobIds.map((id) => ctx.entities.get(id)).find((unit) => unit?.templateId === mobId) as Entity;
  for (const id of copy.mobIds) if (id !== mob.id) ctx.dropEntity(id);
  const endure = () => {
    for (const hero of heroes) hero.hp = hero.maxHp = 1_000_000;
  };
  endure();
  return { world, ctx, copy, mob, heroes, endure };
}

function heard(events: WorldEvent[]): Set<string> {
  const names = events.flatMap((event) => {
    if (event.type === 'damage' || event.type === 'heal2') return event.ability ?? [];
    if (event.type === 'aura') return event.name;
    if (event.type === 'log') return event.chat?.words ?? [];
    return event.type === 'spellfx' ? (event.ability ?? []) : [];
  });
  return new Set(names);
}

it.each([
  ['hollow_crypt', 'morthen', ['Shadow Pulse'], 0],
  ['sunken_bastion', 'bastion_revenant', ['Maiming Strike'], 0],
  ['sunken_bastion', 'tidebound_acolyte', ['Second Wind'], 0],
  ['sunken_bastion', 'knight_commander_olen', ['Reaping Arc'], 0],
  ['sunken_bastion', 'vael_the_mistcaller', ['Mist Surge'], 4],
  ['drowned_temple', 'ysolei', ['Lunar Tide', 'creature_enrage'], 4],
  ['gravewyrm_sanctum', 'korgath_the_bound', ['Shuddering Stomp', 'creature_enrage'], 0],
  ['gravewyrm_sanctum', 'grand_necromancer_velkhar', [], 6],
  ['gravewyrm_sanctum', 'korzul_the_gravewyrm', ['Grave Inferno', 'creature_enrage'], 0],
  ['wildheart_basin', 'wildheart_ravager', ['Bloodmane Rend', 'Tusk Sweep'], 0],
  ['wildheart_basin', 'wildheart_stalker', ['Razorvine Spear'], 0],
  ['wildheart_basin', 'wildheart_hexcaller', ['Sunvenom Hex', 'Ancestral Sap'], 0],
  ['wildheart_basin', 'wildheart_beastmaster', ['Call of the Hunt', 'Thickhide Ward', 'Beast Pit Quake'], 0],
  ['wildheart_basin', 'wildheart_high_priest', ['Wildheart Pulse', 'Jaguar Roar', 'creature_enrage'], 0],
])('in %s, %s does all that it can', (dungeonId, mobId, deeds, adds) => {
  const { world, ctx, copy, mob, heroes, endure } = before(dungeonId, mobId);
  const events: WorldEvent[] = [];
  for (let second = 0; second < 60; second++) {
    endure();
    for (const [index, hero] of heroes.entries())
      if (second % 5 === 0) teleport(world, hero, { x: mob.pos.x + index, z: mob.pos.z - 3 });
    if (second % 4 === 0 && mob.hp > mob.maxHp * 0.2)
      dealDamage(ctx, heroes[0], mob, mob.maxHp * 0.08, { school: 'holy' });
    events.push(...run(world, 1));
  }
  const { engage, summon, enrage } = mob.template?.yells ?? {};
  const words = [engage, summon, enrage].flatMap((line) => line ?? []);
  expect([...deeds, ...words].filter((deed) => !heard(events).has(deed))).toEqual([]);
  expect(mob.summonedIds).toHaveLength(adds);
  expect(mob.summonedIds.every((id) => copy.mobIds.includes(id))).toBe(true);
});

it('the wyrm breathes out under a bar, every blast is worse, and a mage who stays dies', () => {
  const { world, ctx, mob, heroes, endure } = before('gravewyrm_sanctum', 'korzul_the_gravewyrm');
  teleport(world, heroes[0], { x: mob.pos.x, z: mob.pos.z - 4 });
  dealDamage(ctx, heroes[0], mob, mob.maxHp * 0.55, { school: 'holy' });
  run(world, 5, () => mob.castingAbility !== null);
  const mage = world.ctx.entities.get(world.addPlayer('mage', 'Cai')) as Entity;
  world.setPlayerLevel(20, mage.id);
  teleport(world, mage, { x: mob.pos.x, z: mob.pos.z - 10 });
  const bar = [mob.castTotal, mob.channeling];
  const blasts: number[] = [];
  for (let ticks = 0; ticks < 170; ticks++) {
    endure();
    for (const event of world.tick())
      if (event.type === 'damage' && event.ability === 'Grave Inferno' && event.targetId === heroes[0].id)
        blasts.push(event.amount);
  }
  expect([bar, mob.castingAbility, mage.dead]).toEqual([[8, true], null, true]);
  expect(blasts).toHaveLength(4);
  // 7 to 9 at first, 15 times as hard in his hall.
  expect(blasts.map((amount, index) => amount / (index + 1) / 15).every((base) => base > 6.9 && base < 9.1)).toBe(true);
});

it('only heroes are rushed, and what a boss calls is as strong as his hall', () => {
  const chargesIn = (difficulty: DungeonDifficulty) => {
    const { world, mob, heroes } = before('sunken_bastion', 'knight_commander_olen', difficulty);
    teleport(world, heroes[0], { x: mob.pos.x, z: mob.pos.z - 11 });
    return [heard(run(world, 2)).has('Onrush'), mob.level];
  };
  expect([chargesIn('normal'), chargesIn('heroic')]).toEqual([
    [false, 13],
    [true, 22],
  ]);

  const { world, ctx, mob, heroes, endure } = before('sunken_bastion', 'vael_the_mistcaller', 'heroic');
  teleport(world, heroes[0], { x: mob.pos.x, z: mob.pos.z - 3 });
  dealDamage(ctx, heroes[0], mob, mob.maxHp * 0.45, { school: 'holy' });
  endure();
  run(world, 1);
  const thralls = mob.summonedIds.map((id) => ctx.entities.get(id));
  expect(thralls.map((thrall) => [thrall?.level, thrall?.mechanicDamageMult])).toEqual([
    [22, 9.75],
    [22, 9.75],
  ]);

  // A wipe: he is whole, and alone.
  applyAura(ctx, mob, makeAura(heroes[0], 'mark', 'Mark', 'dot', 60, 1, 'holy'));
  for (const hero of heroes) dealDamage(ctx, mob, hero, 1e9, { school: 'shadow' });
  run(world, 40);
  expect(mob).toMatchObject({ hp: mob.maxHp, aiState: 'idle', firedSummons: 0, summonedIds: [], auras: [] });
  expect(thralls.filter((thrall) => thrall && ctx.entities.has(thrall.id))).toEqual([]);
});

it('whom a boss calls with his back to a wall comes on this side of it', () => {
  const { world, ctx, mob } = before('sunken_bastion', 'vael_the_mistcaller');
  teleport(world, mob, { x: mob.pos.x - 21, z: mob.pos.z - 9 });
  spawnBossAdds(ctx, mob, 'drowned_thrall', 4);
  const called = mob.summonedIds.flatMap((id) => ctx.entities.get(id) ?? []);
  expect(called.map(({ pos }) => hasLineOfSightBetween(ctx.cfg.seed, mob.pos, pos))).toEqual([true, true, true, true]);
});

it('whom Mirejaw calls in his lake comes all around him, and not out of one spot', () => {
  const { ctx } = new World({ seed: DEFAULT_SEED, playerClass: 'mage', playerName: 'Tester', world: builtinWorld });
  const mob = [...ctx.entities.values()].find(({ templateId }) => templateId === 'mirejaw_the_ravenous');
  spawnBossAdds(ctx, mob ?? expect.unreachable(), 'drowned_thrall', 4);
  const called = mob?.summonedIds.flatMap((id) => ctx.entities.get(id) ?? []) ?? [];
  expect(new Set(called.map(({ pos: { x, z } }) => `${x} ${z}`)).size).toBe(4);
});
