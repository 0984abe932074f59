import { expect, it } from 'vitest';
import type { DungeonDifficulty, Id } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { emptyMoveInput } from '../../../content/shared/moveInput';
import { findAura } from '../../auras/find';
import { handleDeath } from '../../combat/handleDeath';
import { bandTogether } from '../../groups/testParty';
import type { Entity } from '../../world/entity';
import { eventsOf, run, teleport, testWorld } from '../../world/testWorld';
import { type DungeonInstance, instanceAt, placeInCopy } from '../copies';
import { setDungeonDifficulty } from '../difficulty';
import { enterDungeonDoor } from '../doors';
import { bossOf } from './encounterState';
import { GRAVEBREAKER_AURA } from './gravebreaker';
import { CAST_WARD, GRAVEBREAKER, PHASE, RAGE, SOUL_REND, WARDSTONE } from './tuning';

const ARENA = 'nythraxis_boss_arena';

/** Ten who can't be hurt by blows stand before the king, spread out. The first is whom he fights. */
function scene(difficulty: DungeonDifficulty = 'normal') {
  const world = testWorld({ config: { playerClass: undefined } });
  const { ctx } = world;
  const pids = Array.from({ length: 10 }, (_, n) => world.addPlayer('warrior', `Hero${'abcdefghijkl'[n]}`));
  for (const pid of pids) {
    world.setPlayerLevel(20, pid);
    ctx.players.get(pid)?.questsDone.add('q_nythraxis_bound_guardian');
  }
  bandTogether(ctx, pids);
  setDungeonDifficulty(ctx, pids[0], difficulty);
  for (const pid of pids) if (!enterDungeonDoor(ctx, pid, ARENA)) throw new Error('The royal door stayed shut');
  const units = pids.map((pid) => ctx.entities.get(pid) as Entity);
  const copy = instanceAt(ctx, units[0].pos) as DungeonInstance;
  const boss = bossOf(ctx, copy) as Entity;
  // His blows are for the scripted raid; here only his spells count.
  boss.weapon.min = boss.weapon.max = 0;
  const place = (unit: Entity, at: Point) => teleport(world, unit, placeInCopy(copy, at));
  const pull = () => {
    for (const [index, unit] of units.entries()) place(unit, { x: index * 12 - 54, z: 70 });
    place(units[0], { x: 0, z: 92 });
    ctx.players.get(pids[0]);
    world.targetEntity(boss.id, pids[0]);
    world.startAutoAttack(pids[0]);
    run(world, 1);
    for (const unit of units) unit.hp = unit.maxHp;
  };
  const toPhaseTwo = () => {
    pull();
    boss.hp = boss.maxHp * PHASE.transitionAt;
    run(world, 1, () => boss.nythraxis?.phase === 'transition');
    return run(world, 60, () => boss.nythraxis?.phase === 2);
  };
  return { world, ctx, pids, units, copy, boss, place, pull, toPhaseTwo };
}

const stonesOf = ({ ctx, copy }: ReturnType<typeof scene>) =>
  copy.objectIds.map((id) => ctx.entities.get(id) as Entity).filter((unit) => unit.objectItemId === WARDSTONE);

it('leaves those alone who only walk in, and shuts the door when he is attacked', () => {
  const { world, ctx, boss, pids, pull } = scene();
  run(world, 3);
  expect([boss.nythraxis, boss.inCombat]).toEqual([undefined, false]);
  pull();
  expect(boss.nythraxis?.phase).toBe(1);
  const late = world.addPlayer('warrior', 'Late');
  world.setPlayerLevel(20, late);
  expect(enterDungeonDoor(ctx, late, ARENA)).toBe(false);
  for (const pid of pids) handleDeath(ctx, ctx.entities.get(pid) as Entity, null);
  run(world, 30);
  expect([boss.nythraxis, boss.hp === boss.maxHp, boss.summonedIds.length]).toEqual([undefined, true, 0]);
});

it('raises his blade in good time, and keeps it raised until a swing strikes', () => {
  const { world, units, boss, place, pull } = scene();
  pull();
  const [tank, bystander] = units;
  const charge = () => findAura(boss, GRAVEBREAKER_AURA);
  const isStruck = (seconds: number) =>
    eventsOf(run(world, seconds), 'damage').some(
      ({ ability, targetId }) => ability === 'Gravebreaker' && targetId === bystander.id,
    );
  place(bystander, { x: 3, z: 91 });
  tank.dodgeChance = 1;
  run(world, 20, () => charge() !== undefined);
  expect(boss.swingTimer).toBeGreaterThanOrEqual(GRAVEBREAKER.warning);
  expect(isStruck(boss.swingTimer + 0.2)).toBe(false);
  expect(charge()?.remaining).toBeCloseTo(boss.swingTimer, 1);
  tank.dodgeChance = 0;
  expect(isStruck(3 * boss.weapon.speed)).toBe(true);
  expect(charge()).toBeUndefined();
});

it('holds everybody while the priest speaks, and then calls his marks, which two can bear together', () => {
  const raid = scene();
  const { world, units, boss, place, toPhaseTwo } = raid;
  const spoken = eventsOf(toPhaseTwo(), 'log').map(({ text }) => text);
  expect(spoken.filter((text) => text.includes('Fail and we all perish'))).toHaveLength(1);
  expect(units[3].auras.some(({ kind }) => kind === 'stun')).toBe(false);

  run(world, SOUL_REND.first + 2, () => (boss.nythraxis?.soulRendMarks.length ?? 0) > 0);
  const marked = (boss.nythraxis?.soulRendMarks ?? []).map(({ playerId }) => playerId);
  expect(marked).toHaveLength(SOUL_REND.normal.marks);
  expect(marked).not.toContain(units[0].id);
  const [one, other] = marked.map((id: Id) => raid.ctx.entities.get(id) as Entity);
  place(one, { x: 20, z: 60 });
  place(other, { x: 22, z: 60 });
  for (const unit of [one, other]) unit.hp = unit.maxHp;
  expect(distXZ(one.pos, other.pos)).toBeLessThan(SOUL_REND.shareRadius);
  run(world, SOUL_REND.seconds + 0.5);
  for (const unit of [one, other]) {
    expect(unit.dead).toBe(false);
    expect(unit.hp / unit.maxHp).toBeCloseTo(0.5, 1);
  }
  // The next two stay where they are, each on his own.
  if (boss.nythraxis) boss.nythraxis.deathlessTimer = 1000;
  run(world, SOUL_REND.every + 2, () => (boss.nythraxis?.soulRendMarks.length ?? 0) > 0);
  const alone = (boss.nythraxis?.soulRendMarks ?? []).map(({ playerId }) => raid.ctx.entities.get(playerId) as Entity);
  for (const [index, unit] of alone.entries()) place(unit, { x: index * 40 - 20, z: 50 });
  run(world, SOUL_REND.seconds + 0.5);
  expect(alone.map(({ dead }) => dead)).toEqual([true, true]);
});

it.each([true, false])('spares them if three hold the stones: %s', (held) => {
  const raid = scene('heroic');
  const { world, units, pids, boss, toPhaseTwo } = raid;
  toPhaseTwo();
  const state = boss.nythraxis;
  if (!state) throw new Error('The fight is over');
  // Alone with his rage: the marks are another matter.
  run(world, 40, () => {
    state.soulRendTimer = 5;
    return state.deathlessCastRemaining > 0;
  });
  for (const unit of units) unit.hp = unit.maxHp;
  for (const [index, stone] of stonesOf(raid).entries()) {
    if (!held) break;
    teleport(world, units[index + 1], { x: stone.pos.x, z: stone.pos.z - 2 });
    world.stopAutoAttack(pids[index + 1]);
    // Even in the midst of a spell.
    Object.assign(units[index + 1], { castingAbility: 'slam', castRemaining: 2, castTotal: 2 });
    // By the one key, whether or not he has ever heard of such stones elsewhere.
    world.interact(pids[index + 1]);
    expect(units[index + 1].castingAbility).toBe(CAST_WARD);
    expect(world.pickUpObject(stone.id, pids[7])).toBe(false);
  }
  if (held) {
    // He may step aside, but not away.
    const [stone] = stonesOf(raid);
    const [channel] = state.wardChannels;
    const walker = world.seat(pids[1]);
    walker.setMoveInput({ ...emptyMoveInput(), forward: true }, Math.PI);
    run(world, 0.3);
    expect([distXZ(units[1].pos, stone.pos) > 2.5, channel.playerId, channel.remaining < RAGE.channel]).toEqual([
      true,
      pids[1],
      true,
    ]);
    run(world, 1);
    expect([channel.playerId, channel.remaining]).toEqual([null, RAGE.channel]);
    walker.setMoveInput(emptyMoveInput(), null);
    teleport(world, units[1], { x: stone.pos.x, z: stone.pos.z - 2 });
    world.interact(pids[1]);
  }
  run(world, RAGE.cast + 0.5, () => state.deathlessStunRemaining > 0);
  expect(units.map(({ dead }) => dead)).toEqual(units.map(() => !held));
});
