import { describe, expect, test } from 'vitest';
import type { TalentRole } from '../../content/classes/talents';
import type { Id, PlayerClass } from '../../content/shared/constants';
import { handleDeath } from '../combat/handleDeath';
import { removeFromParty } from '../groups/membership';
import { partyOf } from '../groups/party';
import { makeRaid } from '../groups/raid';
import { bandTogether } from '../groups/testParty';
import { instanceAt } from '../instances/copies';
import { setDungeonDifficulty } from '../instances/difficulty';
import { enterDungeonDoor } from '../instances/doors';
import { lockNormalClearers } from '../instances/lockouts';
import { instanceMessages } from '../instances/messages';
import { startArenaMatch } from '../pvp/arena/matches';
import { leaveOtherQueues } from '../pvp/queues';
import { eventsOf, run, testWorld } from '../world/testWorld';
import { worldMessages } from '../world/worldMessages';
import { assignGroupRoles } from './matching';
import { finderMessages } from './messages';

const CRYPT = 'hollow_crypt_normal';
const RAID = 'nythraxis_boss_arena_normal';
const CALLINGS: Record<TalentRole, [PlayerClass, spec: string]> = {
  tank: ['warrior', 'prot'],
  healer: ['paladin', 'holy'],
  dps: ['warrior', 'arms'],
};
const FIVE: TalentRole[] = ['tank', 'healer', 'dps', 'dps', 'dps'];

function lobby(level = 8) {
  const world = testWorld();
  const seeker = (role: TalentRole): Id => {
    const [cls, spec] = CALLINGS[role];
    const pid = world.addPlayer(cls, `Seeker${world.ctx.players.size}`);
    world.setPlayerLevel(level, pid);
    world.applyTalents({ spec, rows: {} }, pid);
    world.dungeonFinderSetRoles([role], pid);
    return pid;
  };
  const queued = (role: TalentRole): Id => {
    const pid = seeker(role);
    world.dungeonFinderQueueJoin([CRYPT], pid);
    return pid;
  };
  const infoOf = (pid: Id) => world.seat(pid).dungeonFinderInfo ?? expect.unreachable();
  const refusals = () => eventsOf(world.tick(), 'error').map(({ text }) => text);
  const acceptAll = (pids: Id[]) => {
    for (const pid of pids) world.dungeonFinderRespond(true, pid);
  };
  const copyOf = (pid: Id) =>
    instanceAt(world.ctx, world.ctx.entities.get(pid)?.pos ?? expect.unreachable()) ?? expect.unreachable();
  return { world, seeker, queued, infoOf, refusals, acceptAll, copyOf };
}

test('a player of two roles moves over for one who has only one', () => {
  const roles: TalentRole[][] = [['tank', 'dps'], ['tank'], ['healer'], ['dps'], ['dps'], ['dps']];
  const { assigned } = assignGroupRoles(
    roles.map((own, pid) => ({ pid, roles: own })),
    { tank: 1, healer: 1, dps: 3 },
  );
  expect(roles.map((_, pid) => assigned.get(pid))).toEqual(['dps', 'tank', 'healer', 'dps', 'dps', undefined]);
});

describe('the queue', () => {
  test('takes the oldest who fit, keeps a party whole, and forms the group when all have confirmed', () => {
    const { world, seeker, queued, infoOf, acceptAll } = lobby();
    const [first, second] = [queued('dps'), queued('dps')];
    const pair = [seeker('dps'), seeker('healer')];
    bandTogether(world.ctx, pair);
    world.dungeonFinderQueueJoin([CRYPT], pair[0]);
    const late = queued('dps');
    expect(eventsOf(run(world, 3), 'dfProposal')).toEqual([]);

    const group = [first, second, ...pair, queued('tank')];
    expect(eventsOf(world.tick(), 'dfProposal').map(({ pid }) => pid)).toEqual(group);
    acceptAll(group.slice(1));
    expect(infoOf(first).proposal).toMatchObject({ accepted: 4, myResponse: 'pending', role: 'dps', remaining: 30 });
    expect(partyOf(world.ctx, first)).toBeNull();
    acceptAll([first]);
    expect(partyOf(world.ctx, first)).toMatchObject({ leader: pair[0], members: expect.arrayContaining(group) });
    expect([infoOf(first).queue, infoOf(late).queue?.waited]).toEqual([null, 3]);
  });

  test.each(['heroic', 'normal'] as const)('makes a party for %s of them, whatever they were', (difficulty) => {
    const { world, seeker, acceptAll } = lobby(20);
    const { ctx } = world;
    const [founder, ...others] = ['dps' as const, ...FIVE].map(seeker);
    // What is left of a raid, whose leader last chose the other one.
    const leftOver = bandTogether(ctx, [founder, others[0]]);
    makeRaid(leftOver);
    world.dungeonFinderSetRoles(['dps'], founder);
    setDungeonDifficulty(ctx, founder, difficulty === 'heroic' ? 'normal' : 'heroic');
    const group = [founder, ...others.slice(0, 4)];
    for (const pid of [founder, ...others.slice(1, 4)])
      world.dungeonFinderQueueJoin([`gravewyrm_sanctum_${difficulty}`], pid);
    world.tick();
    acceptAll(group);
    const told = eventsOf(world.tick(), 'error').map(({ text }) => text);
    const party = partyOf(ctx, others[3]);
    expect([party?.raid, party?.members.length, party?.dungeonDifficulty ?? 'normal']).toEqual([false, 5, difficulty]);
    expect(told).toEqual(Array(5).fill(difficulty === 'heroic' ? worldMessages.heroicSet : worldMessages.normalSet));
  });

  test.each([
    ['lets newcomers into the dungeon that friends have begun', false],
    ['gives newcomers a dungeon of their own where friends have finished theirs', true],
  ])('%s, and waits for nobody’s last one', (_, isFinished) => {
    const { world, seeker, acceptAll, copyOf } = lobby();
    const { ctx } = world;
    const group = FIVE.map(seeker);
    const [tank, healer, finisher] = group;
    const friend = seeker('dps');
    bandTogether(ctx, [tank, healer]);
    bandTogether(ctx, [friend, finisher]);
    for (const pid of [tank, friend, finisher]) expect(enterDungeonDoor(ctx, pid, 'hollow_crypt')).toBe(true);
    const left = [tank, friend].map(copyOf);
    for (const copy of left.slice(isFinished ? 0 : 1)) {
      copy.clearedBy.add('somebody');
      lockNormalClearers(ctx, copy);
    }
    world.leaveDungeon(finisher);
    removeFromParty(ctx, finisher, '');

    for (const pid of [tank, ...group.slice(2)]) world.dungeonFinderQueueJoin([CRYPT], pid);
    world.tick();
    acceptAll(group);
    const told = eventsOf(world.tick(), 'log').filter(({ text }) => text === finderMessages.otherInstance);
    expect(told.map(({ pid }) => pid)).toEqual(isFinished ? [tank] : []);
    world.leaveDungeon(tank);
    expect(group.map((pid) => enterDungeonDoor(ctx, pid, 'hollow_crypt'))).toEqual(Array(5).fill(true));
    expect(new Set(group.map(copyOf)).size).toBe(1);
    expect(left.indexOf(copyOf(tank))).toBe(isFinished ? -1 : 0);
  });

  test('takes a group on to the dungeon in which some of them have come farthest', () => {
    const { world, seeker, acceptAll, copyOf } = lobby();
    const { ctx } = world;
    const group = FIVE.map(seeker);
    for (const pair of [group.slice(0, 2), group.slice(2, 4)]) bandTogether(ctx, pair);
    for (const pid of [group[0], group[2]]) enterDungeonDoor(ctx, pid, 'hollow_crypt');
    const farther = copyOf(group[2]);
    handleDeath(ctx, ctx.entities.get(farther.mobIds[0]) ?? expect.unreachable(), null);
    for (const pid of [group[0], group[2], group[4]]) world.dungeonFinderQueueJoin([CRYPT], pid);
    world.tick();
    acceptAll(group);
    enterDungeonDoor(ctx, group[4], 'hollow_crypt');
    expect(copyOf(group[4])).toBe(farther);
  });

  test('spares a five that has finished its dungeon no wait for the next run, but lets it go on to the heroic one', () => {
    const { world, seeker, acceptAll, copyOf } = lobby(20);
    const { ctx } = world;
    const group = FIVE.map(seeker);
    const enterAll = () => {
      for (const pid of group) expect(enterDungeonDoor(ctx, pid, 'gravewyrm_sanctum')).toBe(true);
      return copyOf(group[4]);
    };
    bandTogether(ctx, group);
    const finished = enterAll();
    const foes = finished.mobIds.map((id) => ctx.entities.get(id) ?? expect.unreachable());
    for (const foe of foes) if (foe.templateId === 'korzul_the_gravewyrm') handleDeath(ctx, foe, null);
    const { sameDifficulty, resetTooSoon } = instanceMessages;
    const runs = [
      ['normal', sameDifficulty],
      ['heroic', null],
      ['normal', resetTooSoon],
    ] as const;
    const next = runs.map(([difficulty, refusal]) => {
      for (const pid of group) world.leaveDungeon(pid);
      removeFromParty(ctx, group[4], '');
      for (const pid of [group[0], group[4]]) world.dungeonFinderQueueJoin([`gravewyrm_sanctum_${difficulty}`], pid);
      world.tick();
      acceptAll(group);
      const told = eventsOf(world.tick(), 'log').flatMap(({ text }) =>
        text === sameDifficulty || text === resetTooSoon ? text : [],
      );
      expect(told).toEqual(refusal ? Array(5).fill(refusal) : []);
      return enterAll();
    });
    expect(next[0]).toBe(finished);
    expect([next[1].difficulty, next[2]]).toEqual(['heroic', next[1]]);
  });

  test('finds the tank and the healer who come after a crowd of dealers', () => {
    const { world, queued } = lobby();
    const dealers = Array.from({ length: 30 }, () => queued('dps'));
    const group = [...dealers.slice(0, 3), queued('tank'), queued('healer')];
    expect(eventsOf(world.tick(), 'dfProposal').map(({ pid }) => pid)).toEqual(group);
  });

  test.each([
    ['declines', 60],
    ['stays silent', 60],
    ['leaves the world', null],
  ] as const)('when one %s, the others keep their waiting time', (what, cooldown) => {
    const { world, queued, infoOf, acceptAll, refusals } = lobby();
    const [offender, ...others] = FIVE.map(queued);
    run(world, 5);
    acceptAll(others);
    if (what === 'declines') world.dungeonFinderRespond(false, offender);
    else if (what === 'stays silent') run(world, 40, () => !infoOf(offender).proposal);
    else world.removePlayer(offender);

    const waited = Math.floor(world.time + 0.01);
    for (const pid of others) expect(infoOf(pid)).toMatchObject({ queue: { waited }, cooldown: 0, proposal: null });
    expect(world.ctx.dungeonFinder.roleSelections.has(offender)).toBe(cooldown !== null);
    if (cooldown === null) return;
    // A match that calls him away frees him of neither his choice nor his penalty.
    leaveOtherQueues(world.ctx, offender);
    expect(infoOf(offender)).toMatchObject({ queue: null, cooldown, roles: ['tank'] });
    world.dungeonFinderQueueJoin([CRYPT], offender);
    expect(refusals()).toEqual([finderMessages.onCooldown]);
  });

  test('tells the leader who lacks a role, and all who do, who alone can choose one', () => {
    const { world, seeker } = lobby();
    const [leader, ...undecided] = [seeker('tank'), seeker('dps'), seeker('dps')];
    bandTogether(world.ctx, [leader, ...undecided]);
    for (const pid of undecided) world.dungeonFinderSetRoles([], pid);
    world.tick();
    world.dungeonFinderQueueJoin([CRYPT], leader);
    const events = world.tick();
    const name = world.ctx.players.get(undecided[0])?.name;
    expect(eventsOf(events, 'error')).toMatchObject([
      { pid: leader, text: `${name} has not selected a Dungeon Finder role.` },
    ]);
    expect(eventsOf(events, 'log')).toMatchObject(undecided.map((pid) => ({ pid, text: finderMessages.needsRole })));
  });

  test('is closed during a match', () => {
    const { world, seeker, refusals } = lobby();
    const [fighter, rival, leader] = [seeker('dps'), seeker('dps'), seeker('dps')];
    startArenaMatch(world.ctx, '1v1', [fighter], [rival]);
    bandTogether(world.ctx, [leader, rival]);
    world.tick();
    for (const pid of [fighter, leader]) world.dungeonFinderQueueJoin([CRYPT], pid);
    world.dungeonFinderListingCreate(CRYPT, [], fighter);
    expect(refusals()).toEqual([finderMessages.inMatch, 'Seeker2 is in a match.', finderMessages.inMatch]);
  });

  test('refuses a party that no group has room for, and drops one that has become so', () => {
    const { world, seeker, infoOf, refusals } = lobby();
    const four = Array.from({ length: 4 }, () => seeker('dps'));
    bandTogether(world.ctx, four);
    world.dungeonFinderQueueJoin([CRYPT], four[0]);
    expect([refusals(), infoOf(four[0]).queue]).toEqual([[finderMessages.rolesDoNotFit], null]);

    world.applyTalents({ spec: 'prot', rows: {} }, four[3]);
    world.dungeonFinderSetRoles(['tank'], four[3]);
    world.dungeonFinderQueueJoin([CRYPT], four[0]);
    run(world, 2);
    expect(infoOf(four[0]).queue).not.toBeNull();
    world.dungeonFinderSetRoles(['dps'], four[3]);
    run(world, 2);
    expect(infoOf(four[0]).queue).toBeNull();
  });

  test('drops a unit whose party has changed, and one who has outgrown the place', () => {
    const { world, queued, infoOf } = lobby();
    const [joins, grows, stays] = [queued('tank'), queued('dps'), queued('dps')];
    bandTogether(world.ctx, [joins, world.playerId]);
    world.setPlayerLevel(11, grows);
    run(world, 1);
    expect([joins, grows, stays].map((pid) => infoOf(pid).queue !== null)).toEqual([false, false, true]);
  });

  test('names the member who is not attuned or locked out; ten who may are a raid', () => {
    const { world, seeker, refusals, acceptAll } = lobby(20);
    const ten = [...FIVE, ...FIVE].map(seeker);
    const recordOf = (pid: Id) => world.ctx.players.get(pid) ?? expect.unreachable();
    world.dungeonFinderQueueJoin([RAID], ten[0]);
    for (const pid of ten) recordOf(pid).questsDone.add('q_nythraxis_bound_guardian');
    recordOf(ten[0]).raidLockouts.set('nythraxis_boss_arena:heroic', Number.MAX_SAFE_INTEGER);
    world.dungeonFinderQueueJoin(['nythraxis_boss_arena_heroic'], ten[0]);
    world.dungeonFinderQueueJoin(['nythraxis_crypt_normal'], ten[0]);
    expect(refusals()).toEqual([
      'Seeker1 lacks the attunement for that activity.',
      'Seeker1 is locked out of that activity.',
      finderMessages.noActivity,
    ]);

    for (const pid of ten) world.dungeonFinderQueueJoin([RAID], pid);
    world.tick();
    acceptAll(ten);
    expect(partyOf(world.ctx, ten[9])).toMatchObject({ raid: true, members: ten });
  });
});

test('a listing is published with known tags only, takes whom it has a role for, and closes when full', () => {
  const { world, seeker, infoOf, refusals } = lobby();
  const [leader, ...wanted] = FIVE.map(seeker);
  const [secondTank, tooLate] = [seeker('tank'), seeker('dps')];
  world.dungeonFinderListingCreate(CRYPT, ['<b>' as 'learning'], leader);
  expect(world.dungeonFinderBoard).toEqual([]);
  world.dungeonFinderListingCreate(CRYPT, ['learning', 'learning', 'fast_run'], leader);
  const [{ id, ...row }] = world.dungeonFinderBoard;
  expect(row).toMatchObject({ tags: ['learning', 'fast_run'], size: 1, needed: { tank: 0, healer: 1, dps: 3 } });
  world.tick();

  for (const pid of [secondTank, ...wanted, tooLate, tooLate]) world.dungeonFinderApply(id, pid);
  world.dungeonFinderApplicationRespond(wanted[0], true, secondTank);
  expect(refusals()).toEqual([finderMessages.noRoom, finderMessages.alreadyApplied, finderMessages.noListing]);
  expect(infoOf(leader).myListing?.applicants.map(({ pid }) => pid)).toEqual([...wanted, tooLate]);

  for (const pid of wanted) world.dungeonFinderApplicationRespond(pid, true, leader);
  expect(partyOf(world.ctx, leader)?.members).toEqual([leader, ...wanted]);
  expect([world.dungeonFinderBoard, infoOf(tooLate).myApplication]).toEqual([[], null]);
});
