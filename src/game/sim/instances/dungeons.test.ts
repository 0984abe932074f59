import { describe, expect, it } from 'vitest';
import { dungeonDefs } from '../../content/instances/dungeonDefs';
import { DUNGEON_SLOTS } from '../../content/instances/space';
import type { Id } from '../../content/shared/constants';
import { distXZ, type Point } from '../../content/shared/geometry';
import { emptyMoveInput } from '../../content/shared/moveInput';
import { applyAura } from '../auras/applyAura';
import { makeAura } from '../auras/makeAura';
import { dealDamage } from '../combat/damage';
import { handleDeath } from '../combat/handleDeath';
import { finderMessages } from '../finder/messages';
import { bandTogether } from '../groups/testParty';
import { countItem } from '../items/bags';
import { applyKnockback, dragToward, startLeap } from '../movement/forced';
import { placeOnGround } from '../movement/ground';
import type { Entity } from '../world/entity';
import { eventsOf, run, TEST_GRAVEYARD, teleport, testWorld } from '../world/testWorld';
import type { World } from '../world/world';
import type { WorldConfig, WorldContext } from '../world/worldContext';
import { type DungeonInstance, instanceAt, placeInCopy } from './copies';
import { setDungeonDifficulty } from './difficulty';
import { enterDungeonDoor } from './doors';
import { instanceMessages as text } from './messages';

const CRYPT = 'hollow_crypt';
const RELEASED_AFTER = 301; // seconds

function scene(players: number, config?: Partial<WorldConfig>) {
  const world = testWorld({ config: { playerClass: undefined, ...config } });
  const { ctx } = world;
  const pids = Array.from({ length: players }, (_, n) =>
    world.addPlayer('warrior', `Hero${String.fromCharCode(97 + n)}`),
  );
  for (const pid of pids) world.setPlayerLevel(20, pid);
  return {
    world,
    ctx,
    pids,
    unit: (pid: Id) => ctx.entities.get(pid) as Entity,
    /** Answers what he is told if the door stays shut. */
    enter(pid: Id, dungeonId = CRYPT): string | true {
      world.tick();
      if (enterDungeonDoor(ctx, pid, dungeonId)) return true;
      return eventsOf(world.tick(), 'error').find((event) => event.pid === pid)?.text ?? '';
    },
    copyOf: (pid: Id) => instanceAt(ctx, (ctx.entities.get(pid) as Entity).pos) as DungeonInstance,
  };
}

function slay(world: World, slayer: Entity, mobId: string): Entity {
  const copy = instanceAt(world.ctx, slayer.pos) as DungeonInstance;
  const mob = copy.mobIds.map((id) => world.ctx.entities.get(id)).find((unit) => unit?.templateId === mobId);
  if (!mob) throw new Error(`no ${mobId} in this copy`);
  teleport(world, slayer, { x: mob.pos.x, z: mob.pos.z - 3 });
  dealDamage(world.ctx, slayer, mob, 1e7, { school: 'physical' });
  return mob;
}

it('lets go who is trapped in his own copy, to the graveyard by its door, and nobody who has strayed into another', () => {
  const { world, pids, unit, enter, copyOf } = scene(2);
  for (const pid of pids) expect(enter(pid)).toBe(true);
  const ends = (seconds: number) =>
    eventsOf(run(world, seconds), 'unstuck')
      .map(({ pid, reason }) => [pid, reason])
      .at(-1);
  const [trapped, stranger] = pids;
  for (const id of copyOf(trapped).mobIds) world.ctx.dropEntity(id);
  teleport(world, unit(stranger), unit(trapped).pos);
  run(world, 6);
  world.unstuck(stranger);
  expect(ends(0.1)).toEqual([stranger, 'invalid_area']);
  world.unstuck(trapped);
  expect(ends(10.1)).toEqual([trapped, 'moved_to_graveyard']);
  expect(distXZ(unit(trapped).pos, TEST_GRAVEYARD)).toBe(0);

  expect(enter(trapped)).toBe(true);
  unit(trapped).cooldowns.clear();
  dealDamage(world.ctx, null, unit(trapped), 1e7, { school: 'fire' });
  run(world, 6);
  world.unstuck(trapped);
  expect(ends(10.1)).toEqual([trapped, 'revived_at_graveyard']);
  expect([unit(trapped).dead, distXZ(unit(trapped).pos, TEST_GRAVEYARD)]).toEqual([false, 0]);
});

it('gives every party a copy of its own, and tells the next that all are busy', () => {
  const { enter, pids, copyOf, unit, world, ctx } = scene(DUNGEON_SLOTS + 2);
  const late = pids[pids.length - 1];
  bandTogether(ctx, pids.slice(0, 2));
  expect(new Set(pids.slice(0, -1).map((pid) => enter(pid)))).toEqual(new Set([true]));
  const [ann, bob, cai] = pids.map(copyOf);
  expect(ann).toBe(bob);
  expect(ann).not.toBe(cai);
  expect(ann.mobIds).toHaveLength(dungeonDefs[CRYPT].spawns.length);
  const before = ctx.entities.size;
  expect(enter(late)).toBe('All instances of The Hollow Crypt are busy. Try again soon.');
  expect(ctx.entities.size).toBe(before);
  // A storm in one is no more than silence in the other.
  slay(world, unit(pids[0]), 'morthen');
  expect(cai.mobIds.every((id) => ctx.entities.get(id)?.hp === ctx.entities.get(id)?.maxHp)).toBe(true);
});

it('lets nobody stand in another, newborn, on either side of the door or fallen, and puts the next where one has left', () => {
  const { enter, pids, unit, ctx, world } = scene(6);
  const closest = () =>
    Math.min(...pids.flatMap((a, n) => pids.slice(0, n).map((b) => distXZ(unit(a).pos, unit(b).pos))));
  expect(closest()).toBeGreaterThan(1.5);
  const party = pids.slice(0, 5);
  const [first] = party;
  bandTogether(ctx, party);
  for (const pid of party) enter(pid);
  expect(closest()).toBeGreaterThan(1.5);
  const place = { ...unit(first).pos };
  world.leaveDungeon(first);
  enter(first);
  expect(distXZ(unit(first).pos, place)).toBe(0);
  for (const pid of party) world.leaveDungeon(pid);
  expect(closest()).toBeGreaterThan(1.5);
  for (const pid of party) handleDeath(ctx, unit(pid), null);
  for (const pid of party) world.releaseSpirit(pid);
  expect(closest()).toBeGreaterThan(1);
});

it('stays with its people when they band together inside, and when one is left alone there', () => {
  const { enter, pids, copyOf, ctx, world } = scene(3);
  const [ann, bob, cai] = pids;
  expect(enter(ann)).toBe(true);
  const copy = copyOf(ann);
  bandTogether(ctx, [bob, ann]);
  expect([enter(bob), copyOf(bob)]).toEqual([true, copy]);
  world.removePlayer(bob);
  expect(world.leaveDungeon(ann)).toBe(true);
  expect([enter(ann), copyOf(ann)]).toEqual([true, copy]);
  expect([enter(cai), copyOf(cai) === copy]).toEqual([true, false]);
});

it('waits for a pair that parts outside its door, and comes back alone or together', () => {
  const { enter, pids, copyOf, ctx, world } = scene(2);
  const enterAll = (who: Id[]) => {
    for (const pid of who) expect(enter(pid)).toBe(true);
    const copies = who.map(copyOf);
    for (const pid of who) world.leaveDungeon(pid);
    return copies;
  };
  bandTogether(ctx, pids);
  const [copy] = enterAll(pids);
  world.partyLeave(pids[0]);
  expect(enterAll([pids[1]])).toEqual([copy]);
  bandTogether(ctx, pids);
  expect(new Set(enterAll(pids))).toEqual(new Set([copy]));
});

it('goes on with a friend who takes the place of one who has left, and tells who is in another where to find it', () => {
  const { enter, pids, copyOf, ctx, world } = scene(4);
  const [ann, bob, cai, dan] = pids;
  const invite = (pid: Id) => {
    world.partyInvite(pid, ann);
    world.partyAccept(pid);
    return eventsOf(world.tick(), 'log').flatMap((event) =>
      event.text === finderMessages.otherInstance ? [event.pid] : [],
    );
  };
  bandTogether(ctx, [ann, bob]);
  expect(enter(ann)).toBe(true);
  const copy = copyOf(ann);
  world.leaveDungeon(ann);
  world.partyLeave(bob);
  expect(invite(cai)).toEqual([]);
  expect([enter(cai), copyOf(cai)]).toEqual([true, copy]);

  expect(enter(dan)).toBe(true);
  expect(invite(dan)).toEqual([dan]);
  world.leaveDungeon(dan);
  expect([enter(dan), copyOf(dan)]).toEqual([true, copy]);
});

it.each([
  ['partyLeave', 2],
  ['partyKick', 3],
] as const)('leaves its lord to those who fight him on, after %s to %i of three', (parting, sharers) => {
  const { enter, pids, unit, world, ctx, copyOf } = scene(3);
  const [ann, bob, cai] = pids;
  bandTogether(ctx, pids);
  for (const pid of pids) enter(pid);
  const lord = copyOf(ann)
    .mobIds.map((id) => unit(id))
    .find(({ templateId }) => templateId === 'morthen');
  if (!lord) throw new Error('he has gone');
  for (const pid of [cai, bob, ann]) {
    teleport(world, unit(pid), { x: lord.pos.x, z: lord.pos.z - 3 });
    dealDamage(ctx, unit(pid), lord, 100, { school: 'fire' });
  }
  if (parting === 'partyKick') world.partyKick(cai, ann);
  else world.partyLeave(cai);
  dealDamage(ctx, unit(cai), lord, 1e7, { school: 'fire' });
  expect(lord.lootRecipientIds).toEqual(pids.slice(0, sharers));
});

it('shares its kills among those whose copy it is, also when one who has left them before strikes first', () => {
  const { enter, pids, unit, world, ctx } = scene(3);
  const [ann] = pids;
  bandTogether(ctx, pids);
  for (const pid of pids) enter(pid);
  world.partyLeave(ann);
  expect(slay(world, unit(ann), 'crypt_shambler').lootRecipientIds).toEqual(pids);
});

it('leaves nothing behind after two hundred claims, many of them left in mid-fight or as a spirit', () => {
  const { enter, pids, unit, world, ctx, copyOf } = scene(1);
  const [pid] = pids;
  const ann = unit(pid);
  const census = () => ({
    entities: ctx.entities.size,
    cells: ctx.grid.cellCount + ctx.playerGrid.cellCount,
    groundEffects: ctx.groundAoEs.length,
    projectiles: ctx.pendingProjectiles.length,
    events: ctx.delayedEvents.length,
    respawns: ctx.pendingMobRespawns.length,
    rolls: ctx.pendingLootRolls.size,
    bindings: ctx.ghostInstanceBindings.size,
    locks: ctx.dungeonResetLocks.size,
    doors: ctx.dungeonDoorIds.length,
    claimed: ctx.instances.filter((copy) => copy.partyKey !== null).length,
  });
  const { x, z } = ann.pos;
  const untouched = census();
  const dungeons = Object.keys(dungeonDefs).filter(
    (id) => !dungeonDefs[id].internalOnly && id !== 'nythraxis_boss_arena',
  );
  for (let visit = 0; visit < 200; visit++) {
    expect(enter(pid, dungeons[visit % dungeons.length])).toBe(true);
    ann.hp = 1e6;
    const copy = copyOf(pid);
    const mobs = copy.mobIds.map((id) => ctx.entities.get(id) as Entity);
    const isWon = visit % 3 === 0;
    const foe = isWon ? mobs.find(({ mobBoss }) => mobBoss) : mobs[0];
    if (foe) {
      teleport(world, ann, { x: foe.pos.x, z: foe.pos.z - 3 });
      dealDamage(ctx, ann, foe, isWon ? 1e7 : 10, { school: 'physical' });
    }
    run(world, 0.5);
    if (visit % 5 === 0) {
      handleDeath(ctx, ann, null);
      world.releaseSpirit(pid);
    }
    expect(world.leaveDungeon(pid)).toBe(true);
    // As if five minutes had passed.
    copy.emptyFor = RELEASED_AFTER;
    run(world, 1.1);
    Object.assign(ann, { dead: false, ghost: false });
  }
  teleport(world, ann, { x, z });
  run(world, 60);
  expect(census()).toEqual(untouched);
});

it('lets a spirit rise at the entrance, walk out, and come back to life on its way in', () => {
  const { enter, pids, unit, world, ctx, copyOf } = scene(1);
  const [pid] = pids;
  const ann = unit(pid);
  enter(pid);
  const copy = copyOf(pid);
  teleport(world, ann, placeInCopy(copy, { x: 0, z: 60 }));
  handleDeath(ctx, ann, null);
  expect(world.releaseSpirit(pid)).toBe(true);
  expect(distXZ(ann.pos, placeInCopy(copy, dungeonDefs[CRYPT].entry))).toBeLessThan(1);
  expect(world.resurrectAtCorpse(pid)).toBe(false);

  // Through the exit at his back.
  world.setMoveInput({ ...emptyMoveInput(), forward: true }, Math.PI, pid);
  run(world, 3, () => !instanceAt(ctx, ann.pos));
  expect(distXZ(ann.pos, dungeonDefs[CRYPT].doorPos)).toBeLessThan(8);
  expect(ann.ghost).toBe(true);
  expect(enter(pid)).toBe(true);
  expect(copyOf(pid)).toBe(copy);
  expect([ann.dead, ann.ghost, ann.corpsePos, ctx.ghostInstanceBindings.size]).toEqual([false, false, null, 0]);
});

describe('a heroic victory', () => {
  it('pays marks once, and shuts the door until midnight', () => {
    let now = Date.UTC(2026, 4, 1, 22);
    const { enter, pids, unit, world, ctx, copyOf } = scene(3, { lockoutNowMs: () => now });
    const [ann, bob] = pids;
    bandTogether(ctx, [ann, bob]);
    setDungeonDifficulty(ctx, ann, 'heroic');
    enter(ann);
    enter(bob);
    const boss = slay(world, unit(ann), 'morthen');
    expect([boss.level, boss.ccImmune]).toEqual([22, true]);
    expect([ann, bob].map((pid) => countItem(ctx, pid, 'heroic_mark'))).toEqual([1, 0]);
    expect(world.seat(bob).raidLockouts()).toEqual([{ id: 'hollow_crypt:heroic', msRemaining: 2 * 3_600_000 }]);
    // He helped to clear this one, so he may come back to it; not to another.
    world.leaveDungeon(ann);
    expect(enter(ann)).toBe(true);
    world.leaveDungeon(ann);
    world.leaveDungeon(bob);
    run(world, RELEASED_AFTER);
    expect(enter(ann)).toBe('You are locked to Heroic The Hollow Crypt.');
    now += 3 * 3_600_000;
    expect(enter(ann)).toBe(true);
    expect(copyOf(ann).difficulty).toBe('heroic');
  });
});

it('keeps who finished a normal run to it until it is released, and no longer, nor whoever was in his party since', () => {
  const { enter, pids, unit, world, ctx } = scene(3);
  const [ann, bob, cai] = pids;
  enter(ann);
  slay(world, unit(ann), 'morthen');
  world.leaveDungeon(ann);
  bandTogether(ctx, pids);
  expect(enter(bob)).toBe(text.resetTooSoon);
  world.partyLeave(cai);
  expect(enter(cai)).toBe(true);
  run(world, RELEASED_AFTER);
  expect(enter(bob)).toBe(true);
});

it('lets go of who has stayed away from it for five minutes, though one whom he has left there never comes out', () => {
  const { enter, pids, unit, world, ctx } = scene(2);
  const [ann, bob] = pids;
  bandTogether(ctx, pids);
  for (const pid of pids) enter(pid);
  slay(world, unit(ann), 'morthen');
  run(world, RELEASED_AFTER);
  world.leaveDungeon(bob);
  world.partyLeave(bob);
  expect(enter(bob)).toBe(text.resetTooSoon);
  run(world, RELEASED_AFTER);
  expect(enter(bob)).toBe(true);
});

it('is soon over for a group, though one who has left it stays inside', () => {
  const { enter, pids, unit, world, ctx, copyOf } = scene(3);
  const [ann, bob, cai] = pids;
  bandTogether(ctx, pids);
  for (const pid of pids) enter(pid);
  const copy = copyOf(ann);
  slay(world, unit(ann), 'morthen');
  world.partyLeave(ann);
  for (const pid of [bob, cai]) world.leaveDungeon(pid);
  run(world, RELEASED_AFTER);
  expect([enter(bob), copyOf(ann) === copy, copyOf(bob) === copy]).toEqual([true, true, false]);
});

describe('resetting', () => {
  it('starts the empty copies over in the new difficulty, and refuses all else', () => {
    const { enter, pids, unit, world, ctx, copyOf } = scene(2);
    const [ann, bob] = pids;
    bandTogether(ctx, pids);
    const reset = (pid = ann) => {
      world.tick();
      world.chat('/dungeon reset', pid);
      return eventsOf(world.tick(), 'error')[0]?.text;
    };
    expect(reset(bob)).toBe('You are not the party leader.');
    expect(reset()).toBe(text.nothingToReset);
    enter(ann);
    enter(bob);
    const copy = copyOf(ann);
    expect(reset()).toBe(text.sameDifficulty);
    setDungeonDifficulty(ctx, ann, 'heroic');
    expect(reset()).toBe(text.someoneInside);
    const corpse = slay(world, unit(ann), 'crypt_shambler');
    for (const pid of pids) world.leaveDungeon(pid);
    corpse.loot ??= { copper: 1, items: [] };
    corpse.lootable = true;
    expect(reset()).toBe(text.lootInside);
    corpse.loot = null;
    const claim = copy.exitId;
    expect(reset()).toBe(text.allReset);
    expect([copy.difficulty, copy.exitId === claim]).toEqual(['heroic', false]);
    setDungeonDifficulty(ctx, ann, 'normal');
    expect(reset()).toBe(text.resetTooSoon);
  });
});

it('turns a raid away from small doors, and others from the royal one', () => {
  const { enter, pids, ctx } = scene(6);
  const [ann] = pids;
  expect(enter(ann, 'nythraxis_boss_arena')).toBe(text.raidOnly);
  expect([enter(ann, 'campaign_trial_room'), enter(ann, 'nowhere')]).toEqual(['', '']);
  bandTogether(ctx, pids);
  expect(enter(ann)).toBe(text.noRaidsHere);
  expect(enter(ann, 'nythraxis_boss_arena')).toBe(text.royalDoorSealed);
  ctx.players.get(ann)?.questsDone.add('q_nythraxis_bound_guardian');
  expect(enter(ann, 'nythraxis_boss_arena')).toBe(true);
});

it.each<[string, (ctx: WorldContext, hero: Entity, exit: Point) => void]>([
  [
    'leaps',
    (ctx, hero, exit) => startLeap(ctx, hero, exit, { school: 'physical', abilityName: 'Leap', abilityId: '' }),
  ],
  ['is knocked', (ctx, hero, { x, z }) => applyKnockback(ctx, { ...hero, pos: { x, y: 0, z: z + 20 } }, hero, 9)],
  ['is dragged', (ctx, hero, exit) => dragToward(ctx, hero, exit, 9)],
  [
    'flees',
    (ctx, hero, exit) => {
      applyAura(ctx, hero, makeAura(hero, 'dread', 'Dread', 'fear', 0.2, 0, 'shadow'));
      placeOnGround(ctx, hero, exit.x, exit.z);
    },
  ],
])('who %s to the way out stays inside until he walks out', (_, go) => {
  const { world, ctx, pids, unit, enter, copyOf } = scene(1);
  enter(pids[0]);
  const hero = unit(pids[0]);
  const { pos: exit } = ctx.entities.get(copyOf(pids[0]).exitId ?? 0) as Entity;
  const isInside = () => copyOf(pids[0]) !== null;
  teleport(world, hero, { x: exit.x, z: exit.z + 10 });
  go(ctx, hero, exit);
  run(world, 2);
  expect([isInside(), distXZ(hero.pos, exit) < 2]).toEqual([true, true]);

  teleport(world, hero, { x: exit.x, z: exit.z + 4 });
  world.tick();
  world.seat(pids[0]).setMoveInput({ ...emptyMoveInput(), forward: true }, Math.PI);
  run(world, 1);
  expect(isInside()).toBe(false);
});

it('leads who backs out of a fight away from the door, and not into it again', () => {
  const { world, ctx, pids, unit, enter, copyOf } = scene(1);
  enter(pids[0]);
  const hero = unit(pids[0]);
  const { pos: exit } = ctx.entities.get(copyOf(pids[0]).exitId ?? 0) as Entity;
  teleport(world, hero, { x: exit.x, z: exit.z + 4 });
  const seat = world.seat(pids[0]);
  for (const facing of [0, null]) seat.setMoveInput({ ...emptyMoveInput(), back: true }, facing);
  run(world, 3, () => copyOf(pids[0]) === null);
  const fromDoor = () => distXZ(hero.pos, dungeonDefs[CRYPT].doorPos);
  const before = fromDoor();
  run(world, 1);
  expect(fromDoor()).toBeGreaterThan(before + 3);
});

it('asks a client to stand before the door that he names', () => {
  const { world, pids } = scene(1);
  expect(world.enterDungeon(CRYPT, pids[0])).toBe(false);
  expect(eventsOf(world.tick(), 'error')[0].text).toBe('Too far away.');
});

it('remembers who stepped out of a fight', () => {
  const { enter, pids, unit, world, ctx, copyOf } = scene(1);
  const [pid] = pids;
  enter(pid);
  const copy = copyOf(pid);
  const mob = ctx.entities.get(copy.mobIds[0]) as Entity;
  dealDamage(ctx, unit(pid), mob, 10, { school: 'physical' });
  world.leaveDungeon(pid);
  run(world, 5);
  expect(mob.hp).toBeLessThan(mob.maxHp);
  enter(pid);
  run(world, 0.1);
  expect(mob.aggroTargetId).toBe(pid);
  world.leaveDungeon(pid);
  run(world, 40);
  expect([mob.hp, mob.inCombat]).toEqual([mob.maxHp, false]);
});

it('puts a character whose copy has forgotten him before its door, and says why, and else where he was', () => {
  const { enter, pids, unit, world, ctx } = scene(1);
  const [pid] = pids;
  enter(pid);
  const saved = JSON.parse(JSON.stringify(world.saveCharacter(pid)));
  const elsewhere = scene(1);
  elsewhere.world.loadCharacter(elsewhere.pids[0], saved);
  expect(distXZ(elsewhere.unit(elsewhere.pids[0]).pos, dungeonDefs[CRYPT].doorPos)).toBeCloseTo(5, 0);
  expect(eventsOf(elsewhere.world.tick(), 'log')).toMatchObject([{ pid: elsewhere.pids[0], text: text.allReset }]);

  const again = world.addPlayer('warrior', 'Again');
  const record = ctx.players.get(again);
  if (record) record.characterId = pid;
  world.loadCharacter(again, saved);
  expect(instanceAt(ctx, unit(again).pos)).toBe(instanceAt(ctx, unit(pid).pos));
});

it('calls the whole basin to its lord, and opens a second way out when he falls', () => {
  const { enter, pids, unit, world, ctx, copyOf } = scene(1);
  const [pid] = pids;
  enter(pid, 'wildheart_basin');
  const copy = copyOf(pid);
  const mobs = () => copy.mobIds.flatMap((id) => ctx.entities.get(id) ?? []);
  const lord = mobs().find((mob) => mob.templateId === 'wildheart_high_priest') as Entity;
  const hero = unit(pid);
  teleport(world, hero, { x: lord.pos.x, z: lord.pos.z - 8 });
  Object.assign(hero, { maxHp: 1e9, hp: 1e9 });
  dealDamage(ctx, hero, lord, 1, { school: 'physical' });
  expect(mobs().every((mob) => mob.aggroTargetId === pid)).toBe(true);
  const haveCome = () => mobs().every((mob) => distXZ(mob.pos, hero.pos) < 30);
  run(world, 60, haveCome);
  expect(haveCome()).toBe(true);
  expect(copy.bossExitId).toBeNull();
  // It opens under his feet, and takes him only once he comes back to it.
  const exit = placeInCopy(copy, dungeonDefs.wildheart_basin.bossExitPortal as Point);
  for (const mob of mobs()) if (mob !== lord) dealDamage(ctx, hero, mob, 1e9, { school: 'physical' });
  teleport(world, hero, exit);
  hero.auras = []; // whoever is stunned goes through no door
  dealDamage(ctx, hero, lord, 1e9, { school: 'physical' });
  expect(ctx.entities.get(copy.bossExitId ?? 0)?.templateId).toBe('dungeon_exit');
  run(world, 1);
  expect(instanceAt(ctx, hero.pos)).toBe(copy);
  teleport(world, hero, { x: exit.x, z: exit.z - 5 });
  run(world, 0.2);
  teleport(world, hero, exit);
  run(world, 0.2);
  expect(instanceAt(ctx, hero.pos)).toBeNull();
});
