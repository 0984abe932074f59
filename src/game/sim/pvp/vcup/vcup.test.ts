import { describe, expect, it } from 'vitest';
import type { SportAbilityId } from '../../../content/abilities/sport';
import type { PlayerClass } from '../../../content/shared/constants';
import { dealDamage } from '../../combat/damage';
import { isHostileTo } from '../../combat/relations';
import { bandTogether } from '../../groups/testParty';
import { leaderboardPage } from '../../world/standings';
import { addMob, eventsOf, run, teleport } from '../../world/testWorld';
import type { WorldConfig } from '../../world/worldContext';
import { vcupMessages as text } from '../messages';
import type { VcupMatch } from './match';
import { cupWorld } from './testPitch';

const NATIONS = ['vale', 'moon', 'ogre'];

function cupScene(people: number, config: Partial<WorldConfig> = {}, classes: PlayerClass[] = ['warrior']) {
  const world = cupWorld(config, classes[0]);
  const { ctx } = world;
  const others = Array.from({ length: people - 1 }, (_, index) =>
    world.addPlayer(classes[(index + 1) % classes.length], `Player${index + 1}`),
  );
  const seats = [world.playerId, ...others].map((pid) => world.seat(pid));
  const [me] = seats;
  for (const [index, seat] of seats.entries()) teleport(world, seat.player, { x: 100 + 3 * index, z: 100 });
  /** All queue, are ready, and play. */
  const begin = (bracket: number): VcupMatch => {
    for (const [index, seat] of seats.entries()) seat.vcupQueueJoin(bracket, NATIONS[index % 3], 'striker', false);
    run(world, 0.1);
    for (const seat of seats) seat.vcupReady();
    run(world, 5, () => world.cup.match?.phase === 'active');
    const { match } = world.cup;
    if (!match) throw new Error('no match has begun');
    return match;
  };
  /** A ball that nobody can stop. */
  const score = (match: VcupMatch, side: 'A' | 'B') => {
    const [x, vx] = side === 'A' ? [24.5, 28] : [-46.5, -28];
    if (match.ball) Object.assign(match.ball, { x, y: 0, z: -112, vx, vz: 0, holderPid: null });
    const events = run(world, 0.2, () => match.phase === 'goal');
    return [...events, ...run(world, 4.1)];
  };
  return { world, ctx, cup: world.cup, seats, me, begin, score };
}

describe('a rated match', () => {
  it('of one a side is won by the fifth goal, counts once, and takes everybody home', () => {
    const scene = cupScene(2);
    const { world, cup, seats, me, begin, score } = scene;
    const [, foe] = seats;
    const match = begin(1);
    expect([match.rated, match.nationA, match.nationB, me.cupInfo?.match?.team]).toEqual([true, 'vale', 'moon', 'A']);
    expect(me.known.map(({ def }) => def.id)).toEqual<SportAbilityId[]>([
      'sport_shoot',
      'sport_pass',
      'sport_second_wind',
    ]);
    expect(isHostileTo(world.ctx, me.player, foe.player)).toBe(true);
    for (let goal = 0; goal < 4; goal++) score(match, 'A');
    score(match, 'B');
    expect([match.scoreA, match.scoreB, match.phase, match.kickoffTeam]).toEqual([4, 1, 'active', 'A']);
    const events = score(match, 'A');
    expect(eventsOf(events, 'vcupEnd')).toMatchObject([{ scoreA: 5, scoreB: 1, winner: 'A' }]);
    expect(eventsOf(events, 'vcupResult')).toMatchObject([
      { won: true, draw: false, pid: me.playerId },
      { won: false, draw: false, pid: foe.playerId },
    ]);
    run(world, 8.1);
    expect([cup.match, cup.seats.size, [...world.entities.values()].some(({ kind }) => kind === 'mob')]).toEqual([
      null,
      0,
      false,
    ]);
    expect([me.player.pos.x, foe.player.pos.x, me.known.some(({ def }) => def.id === 'sport_shoot')]).toEqual([
      100,
      103,
      false,
    ]);
    expect([me.cupInfo?.standing, foe.cupInfo?.standing]).toEqual([
      { wins: 1, losses: 0, draws: 0 },
      { wins: 0, losses: 1, draws: 0 },
    ]);
    expect(me.cupInfo?.board).toEqual([{ name: 'Tester', wins: 1 }]);
  });

  it('of three a side is led at full time; a level one is decided by the next goal, or by none', () => {
    const scene = cupScene(6);
    const { world, cup, seats, me, begin, score } = scene;
    const nearlyOver = (match: VcupMatch) => {
      match.clock = 359.9;
      run(world, 0.2);
      return match.phase;
    };
    const first = begin(3);
    score(first, 'B');
    expect([nearlyOver(first), first.ended]).toEqual(['over', true]);
    run(world, 8.1);

    const second = begin(3);
    expect([nearlyOver(second), me.cupInfo?.match?.golden, me.cupInfo?.match?.timeLeft]).toEqual(['golden', true, 120]);
    score(second, 'A');
    expect(second.ended).toBe(true);
    run(world, 8.1);

    const third = begin(3);
    nearlyOver(third);
    third.goldenClock = 119.9;
    expect(eventsOf(run(world, 0.2), 'vcupEnd')).toMatchObject([{ winner: null }]);
    run(world, 8.1);
    const played = seats.map(({ cupInfo }) => cupInfo?.standing);
    expect(played.every((each) => each && each.draws === 1 && each.wins + each.losses === 2)).toBe(true);
    expect(cup.match).toBe(null);
  });

  it('of five a side is lost by deserters, each once, who may not queue again', () => {
    const scene = cupScene(10);
    const { world, ctx, cup, seats, begin } = scene;
    const match = begin(5);
    const leavers = match.teamB.map((pid) => ctx.players.get(pid));
    for (const pid of match.teamB) {
      expect(match.ended).toBe(false);
      world.preparePlayerLeave(pid);
      expect(world.saveCharacter(pid).pos).toMatchObject({ z: 100 });
      world.removePlayer(pid);
      run(world, 0.1);
    }
    expect([match.ended, leavers.map((record) => record?.vcupLosses)]).toEqual([true, [1, 1, 1, 1, 1]]);
    expect(seats.filter(({ cupInfo }) => cupInfo?.standing.wins === 1)).toHaveLength(5);
    run(world, 8.1);
    const back = world.seat(world.addPlayer('mage', leavers[0]?.name ?? ''));
    expect([back.vcupQueueJoin(5, 'vale', 'keeper', false), back.cupInfo?.deserterFor]).toEqual([false, 292]);
    expect(cup.queues[5]).toEqual([]);
  });
});

describe('the queue', () => {
  it('gets bots after exactly a minute, and they go with the match', () => {
    const { world, ctx, cup, me } = cupScene(1);
    me.vcupQueueJoin(3, 'coliseum', 'keeper', false);
    run(world, 59.95);
    expect([cup.match, me.cupInfo?.queued]).toEqual([null, true]);
    run(world, 0.1);
    expect(cup.match).toMatchObject({ rated: false, nationA: 'coliseum', nationB: 'ogre', teamA: { length: 3 } });
    const sheet = me.cupInfo?.match;
    expect(sheet?.teamA.map(({ bot }) => bot)).toEqual([false, true, true]);
    expect([sheet?.teamA, sheet?.teamB].map((team) => team?.filter(({ role }) => role === 'keeper').length)).toEqual([
      1, 1,
    ]);
    expect([ctx.players.size, leaderboardPage(ctx).total]).toEqual([6, 1]);
    if (cup.match) cup.match.clock = cup.match.briefingTimer = 0;
    world.preparePlayerLeave(me.playerId);
    run(world, 8.2);
    expect([cup.match, cup.botPids, ctx.players.size]).toEqual([null, [], 1]);
  });

  it('takes a party as one, and says why not', () => {
    const { world, ctx, cup, seats } = cupScene(4);
    const [leader, mate, third, other] = seats;
    bandTogether(
      ctx,
      [leader, mate, third].map(({ playerId }) => playerId),
    );
    const refusals = (ask: () => void) => {
      ask();
      return eventsOf(world.tick(), 'error').map((event) => event.text);
    };
    expect(refusals(() => leader.vcupQueueJoin(2, 'vale', 'striker', false))).toEqual([text.partyTooLarge]);
    expect(refusals(() => mate.vcupQueueJoin(3, 'vale', 'striker', false))).toEqual([text.leaderQueues]);
    expect(refusals(() => leader.vcupQueueJoin(3, 'atlantis', 'striker', false))).toEqual([text.noNation]);
    leader.vcupQueueJoin(3, 'vale', 'striker', false);
    expect(eventsOf(world.tick(), 'vcupQueued').map(({ position }) => position)).toEqual([3, 3, 3]);
    other.vcupQueueJoin(1, 'vale', 'striker', false);
    expect([leader.cupInfo?.queueSizes, other.cupInfo?.position]).toMatchObject([{ 1: 1, 3: 3 }, 1]);
    mate.player.dead = true;
    run(world, 0.1);
    expect([cup.queues[3], ctx.vcup?.queues[1].length]).toEqual([[], 1]);
  });
});

it('offers eight practice pitches beside the live match, and no ninth', () => {
  const { world, cup, seats, begin, me } = cupScene(2);
  const match = begin(1);
  const players = Array.from({ length: 9 }, (_, index) => world.seat(world.addPlayer('rogue', `Learner${index}`)));
  expect(players.map((player) => player.vcupPracticeStart(2))).toEqual([...Array(8).fill(true), false]);
  for (const player of players) player.vcupReady();
  run(world, 4);
  expect([match.phase, cup.practices.map(({ phase }) => phase)]).toEqual(['active', Array(8).fill('active')]);
  expect([
    players[0].player.pos.x > 101_400,
    players[0].cupInfo?.match?.practice,
    me.cupInfo?.practicing.length,
  ]).toEqual([true, true, 8]);
  for (const { playerId } of players) world.removePlayer(playerId);
  run(world, 9);
  expect([cup.practices, cup.botPids]).toEqual([[], []]);
  expect([seats.length, world.ctx.players.size]).toEqual([2, 2]);
});

it('hurts nobody, keeps creatures off, and leaves no item, mount or blow to anybody on the pitch', () => {
  const { world, ctx, seats, me, begin } = cupScene(2);
  const bandit = addMob(world, 'vale_bandit', { x: -11, z: -88 }, 10);
  begin(1);
  const [, foe] = seats;
  teleport(world, me.player, { x: -11, z: -94 });
  const health = me.player.hp;
  expect(dealDamage(ctx, foe.player, me.player, 50, { school: 'fire' })).toBe(0);
  expect(dealDamage(ctx, bandit, me.player, 50, { school: 'physical' })).toBe(0);
  me.targetEntity(foe.playerId);
  me.startAutoAttack();
  run(world, 4);
  expect([me.player.hp, bandit.aiState, me.player.autoAttack]).toEqual([health, 'idle', false]);
  expect([me.useItem('baked_bread'), me.vcupPracticeStart(1), me.arenaQueueJoin('fiesta')]).toEqual([
    false,
    false,
    false,
  ]);
});

it('shows an exhibition to who comes to an idle ground, and ends it when he has gone', () => {
  const { world, ctx, cup, me } = cupScene(1);
  run(world, 40);
  expect(cup.match).toBe(null);
  teleport(world, me.player, { x: -11, z: -86 });
  run(world, 1.1);
  expect(cup.match).toMatchObject({ exhibition: true, rated: false, bracket: 3, phase: 'briefing' });
  expect([me.cupInfo?.spectate?.team, me.cardMinigameInfo.available]).toEqual([null, false]);
  // Whoever walks onto the pitch is put outside.
  teleport(world, me.player, { x: 0, z: -95 });
  run(world, 0.1);
  expect(me.player.pos.z).toBeGreaterThan(-92);
  teleport(world, me.player, { x: 200, z: 200 });
  run(world, 59);
  expect(cup.match).not.toBe(null);
  run(world, 3);
  expect([cup.match, cup.botPids, ctx.players.size]).toEqual([null, [], 1]);
});
