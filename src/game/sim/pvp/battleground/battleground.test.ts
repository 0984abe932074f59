import { beforeAll, describe, expect, it } from 'vitest';
import { battlegroundOrigin, FIELD_TIMES, type FieldTeam } from '../../../content/contests/battleground';
import { loadFieldGround } from '../../../content/contests/field/loadField';
import { bgFieldPoints, bgFieldTeams, bgFieldYards } from '../../../content/contests/field/places';
import { dungeonDefs } from '../../../content/instances/dungeonDefs';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { applyAura } from '../../auras/applyAura';
import { dealDamage } from '../../combat/damage';
import { partyOf } from '../../groups/party';
import { bandTogether } from '../../groups/testParty';
import { instanceAt } from '../../instances/copies';
import { enterDungeonDoor } from '../../instances/doors';
import { setPlayerLevel } from '../../world/population/players';
import { eventsOf, run, teleport, testWorld } from '../../world/testWorld';
import type { WorldEvent } from '../../world/worldEvent';
import { battlegroundMessages as text } from '../messages';
import { finishBattleground, leaveBattleground, releaseBattlegroundFighters } from './result';

beforeAll(loadFieldGround);

const CLASSES = ['warrior', 'priest', 'hunter', 'mage', 'rogue', 'druid', 'shaman', 'paladin', 'warlock'] as const;

function fieldScene(count = 10) {
  const world = testWorld();
  const { ctx } = world;
  const others = Array.from({ length: count - 1 }, (_, i) => world.addPlayer(CLASSES[(i + 1) % 9], `Osk${i}`));
  const pids = [world.playerId, ...others];
  const seats = pids.map((pid, index) => {
    setPlayerLevel(ctx, pid, 20);
    const seat = world.seat(pid);
    teleport(world, seat.player, { x: 3 * index, z: 5 });
    return seat;
  });
  type Seat = (typeof seats)[number];
  const begin = () => {
    for (const seat of seats) seat.bgQueueJoin();
    run(world, 0.1);
    for (const seat of seats) seat.bgRespond(true);
    run(world, FIELD_TIMES.countdown + 0.1);
    const match = ctx.bgMatches.get(pids[0]);
    if (!match) throw new Error('No battle has begun');
    return match;
  };
  const team = (which: FieldTeam): Seat[] => seats.filter(({ bgInfo }) => bgInfo?.match?.myTeam === which);
  const stand = (seat: Seat, at: Point) => {
    const origin = battlegroundOrigin(ctx.bgMatches.get(seat.playerId)?.slot ?? 0);
    teleport(world, seat.player, { x: origin.x + at.x, z: origin.z + at.z });
  };
  const fell = (victim: Seat, killer: Seat) =>
    dealDamage(ctx, killer.player, victim.player, 1e6, { school: 'physical' });
  const steal = (seat: Seat) => {
    const mine = seat.bgInfo?.match?.myTeam ?? 0;
    stand(seat, bgFieldTeams[mine === 0 ? 1 : 0].flag);
    seat.bgFlagAction();
    const events = run(world, 0.05);
    stand(seat, { x: 0, z: 3 });
    return events;
  };
  const bringHome = (seat: Seat) => {
    stand(seat, bgFieldTeams[seat.bgInfo?.match?.myTeam ?? 0].flag);
    return run(world, 0.05);
  };
  return { world, ctx, pids, seats, begin, team, stand, fell, steal, bringHome };
}

const linesFor = (events: WorldEvent[], pid: number) =>
  events.flatMap((event) => ((event.type === 'log' || event.type === 'error') && event.pid === pid ? event.text : []));

describe('the queue', () => {
  it('asks ten whether they come; who declines waits, the others keep their place', () => {
    const { world, seats, pids, ctx } = fieldScene();
    for (const seat of seats.slice(1)) seat.bgQueueJoin();
    expect([run(world, 0.1).length, seats[1].bgInfo?.proposal]).toEqual([expect.any(Number), null]);
    seats[0].bgQueueJoin();
    expect(eventsOf(run(world, 0.05), 'bgProposed')).toHaveLength(10);
    expect(seats[3].bgInfo?.proposal).toMatchObject({ kind: 'match', size: 10, accepted: 0, remaining: 30 });
    seats[1].bgRespond(true);
    seats[0].bgRespond(false);
    seats[0].bgQueueJoin();
    const refusal = 'You must wait 30 seconds before queueing for Thornhollow Fields again.';
    expect(linesFor(run(world, 0.05), pids[0])).toEqual([text.leaveQueue, refusal]);
    expect([seats[0].bgInfo?.requeueIn, seats[1].bgInfo?.queueSize, ctx.bgBusySlots.size]).toEqual([30, 9, 0]);

    // Silence is a no as well.
    run(world, 30);
    seats[0].bgQueueJoin();
    run(world, 0.1);
    for (const seat of seats.slice(1)) seat.bgRespond(true);
    run(world, 30);
    expect([seats[0].bgInfo?.queued, seats[1].bgInfo?.queued, ctx.bgProposals]).toEqual([false, true, []]);
  });

  it('gives nobody two matches', () => {
    const { world, seats, ctx, pids } = fieldScene();
    for (const seat of seats) seat.bgQueueJoin();
    run(world, 0.05);
    seats[0].arenaQueueJoin('1v1');
    seats[1].arenaQueueJoin('1v1');
    ctx.cardDuelQueue.push(pids[0]);
    run(world, 0.1);
    expect(ctx.cardDuelQueue).toEqual([]);
    expect([ctx.arenaMatches.size, ctx.bgProposals, seats[0].bgInfo?.requeueIn, seats[2].bgInfo?.queued]).toEqual([
      2,
      [],
      0,
      true,
    ]);
    expect([seats[0].bgRespond(true), seats[0].bgQueueJoin(), ctx.bgMatches.size]).toEqual([false, false, 0]);
    expect(linesFor(run(world, 0.05), pids[0])).toEqual([text.errNoOffer, text.errQueueInMatch]);
  });
});

describe('a battle', () => {
  it('is won by three flags, and gives back ten characters as they came', () => {
    const scene = fieldScene();
    const { world, ctx, seats, pids, begin, team, steal, bringHome, fell } = scene;
    seats[0].player.hp = 50;
    seats[1].player.cooldowns.set('charge', 400);
    const kept = () =>
      pids
        .map((pid) => world.saveCharacter(pid))
        .map(({ pos, hp, level, pet }) => ({ pos: { ...pos }, hp, level, pet }));
    const before = kept();
    const match = begin();
    expect([match.state, seats[0].partyInfo?.members.length, kept()]).toEqual(['active', 5, before]);
    const [carrier, healer] = team(0);
    const [thief, guard] = team(1);

    // Out of reach of a flag, the key says so.
    expect([carrier.bgFlagAction(), linesFor(run(world, 0.05), carrier.playerId)]).toEqual([false, [text.errNoFlag]]);
    expect(eventsOf(steal(carrier), 'bgFlag')[0]).toMatchObject({
      action: 'taken',
      team: 1,
      byName: carrier.player.name,
    });
    // His own flag is away: he must wait with the other.
    steal(thief);
    expect(eventsOf(bringHome(carrier), 'bgFlag')).toEqual([]);
    dealDamage(ctx, healer.player, thief.player, 5, { school: 'physical' });
    const fall = [fell(thief, carrier), run(world, 0.05)] as const;
    expect(eventsOf(fall[1], 'bgFlag')[0]).toMatchObject({ action: 'dropped', team: 0 });
    expect(eventsOf(fall[1], 'bgKill')[0]).toMatchObject({ victimTeam: 1, killerTeam: 0 });
    expect(match.stats.get(healer.playerId)?.assists).toBe(1);
    const { x, z } = match.flags[0].pos;
    teleport(world, healer.player, { x: x + 1, z });
    const seen = eventsOf(run(world, 0.1), 'bgFlag').filter(({ pid }) => pid === carrier.playerId);
    expect(seen.map(({ action }) => action)).toEqual(['returned', 'captured']);

    // He rises from his graveyard with the next wave.
    thief.releaseSpirit();
    run(world, 0.05);
    const yard = battlegroundOrigin(match.slot);
    expect(distXZ(thief.player.pos, { x: yard.x + bgFieldYards[1].x, z: yard.z + bgFieldYards[1].z })).toBeLessThan(8);
    expect(thief.bgInfo?.match?.respawnIn).toBeGreaterThan(0);
    run(world, FIELD_TIMES.wave);
    expect([thief.player.dead, thief.player.hp]).toEqual([false, thief.player.maxHp]);

    for (let captures = 1; captures < 3; captures++) {
      steal(carrier);
      bringHome(carrier);
    }
    expect([match.state, match.winner, guard.bgInfo?.match?.winner, ctx.bgOutcomes.length]).toEqual(['ended', 0, 0, 1]);
    run(world, FIELD_TIMES.goingHome + 0.1);
    expect(kept()).toEqual(before);
    expect([ctx.bgMatches.size, ctx.bgBusySlots.size, ctx.party.parties.size, ctx.lentFighters.size]).toEqual([
      0, 0, 0, 0,
    ]);
    expect([...ctx.entities.values()].filter(({ templateId }) => templateId.startsWith('bg_'))).toEqual([]);
    expect([carrier.bgInfo?.rating, thief.bgInfo?.rating, carrier.bgInfo?.captures]).toEqual([1516, 1484, 3]);
    // 60 for the battle, 20 for the first win of the day, 5 for the thief.
    expect([carrier.honor, thief.honor]).toEqual([85, 20]);
  });

  it('sends friends home as the parties that they came as', () => {
    const { ctx, pids, begin, seats } = fieldScene();
    const pairs = [0, 2, 4, 6].map((first) => pids.slice(first, first + 2));
    for (const pair of pairs) {
      const { lootStrategies } = bandTogether(ctx, pair);
      lootStrategies.master = { ...lootStrategies.master, enabled: true };
    }
    for (const [index, seat] of seats.entries()) if (index % 2 === 0 || index === 9) seat.bgQueueJoin();
    const match = begin();
    expect(match.teams.map((team) => partyOf(ctx, team[0])?.members.length)).toEqual([5, 5]);
    finishBattleground(ctx, match, 0, 'forfeit');
    releaseBattlegroundFighters(ctx, match);
    expect(pids.map((pid) => partyOf(ctx, pid)?.members)).toEqual([
      ...pairs.flatMap((pair) => [pair, pair]),
      undefined,
      undefined,
    ]);
    expect(pids.slice(0, 8).every((pid) => partyOf(ctx, pid)?.lootStrategies.master.enabled)).toBe(true);
  });

  it('leaves no stranger in a party whose friends have given up before him', () => {
    const { ctx, pids, begin, seats } = fieldScene();
    const friends = pids.slice(0, 4);
    bandTogether(ctx, friends);
    for (const seat of [seats[0], ...seats.slice(4)]) seat.bgQueueJoin();
    const match = begin();
    const stranger = match.teams.find((team) => team.includes(pids[0]))?.find((pid) => !friends.includes(pid)) ?? -1;
    expect(partyOf(ctx, stranger)?.members).toEqual([...friends, stranger]);
    for (const pid of [...friends, stranger]) leaveBattleground(ctx, pid);
    expect([partyOf(ctx, stranger), partyOf(ctx, pids[0])?.members]).toEqual([null, friends]);
  });

  it('lets a flag fall where it can be reached, and the poisons of the dead work on', () => {
    const { world, ctx, begin, team, steal, stand, fell } = fieldScene();
    const match = begin();
    const [carrier] = team(0);
    const [{ player: poisoner }] = team(1);
    steal(carrier);
    // A narrow place behind a graveyard, whose wall hides another that nobody can enter.
    stand(carrier, { x: -35.1, z: 138.5 });
    run(world, 0.05);
    const poison = { id: 'poison', name: 'Poison', kind: 'dot', value: 20, tickInterval: 1, school: 'nature' } as const;
    applyAura(ctx, carrier.player, { ...poison, duration: 9, remaining: 9, sourceId: poisoner.id });
    fell(team(1)[0], team(0)[1]);
    const { hp } = carrier.player;
    run(world, 2.1);
    expect(hp - carrier.player.hp).toBeGreaterThanOrEqual(40);

    const { x, z } = carrier.player.pos;
    Object.assign(carrier.player, { onGround: false, vy: 3 });
    carrier.player.pos.x -= 4;
    fell(carrier, team(1)[1]);
    expect([match.flags[1].state, distXZ(match.flags[1].pos, { x, z })]).toEqual(['dropped', 0]);
  });

  it('tires who keeps a flag', () => {
    const { world, begin, team, steal, stand } = fieldScene();
    const match = begin();
    const [carrier] = team(0);
    steal(carrier);
    run(world, 74.8);
    expect(match.flags[1].vulnStacks).toBe(0);
    run(world, 15.3);
    expect([match.flags[1].vulnStacks, carrier.player.auras.find(({ stacks }) => stacks)?.value]).toEqual([2, 0.2]);
    carrier.cancelAura('bg_carried_flag');
    expect([match.flags[1].state, carrier.player.auras.some(({ id }) => id.startsWith('bg_'))]).toEqual([
      'dropped',
      false,
    ]);
    stand(carrier, { x: 20, z: 20 });
    run(world, FIELD_TIMES.flagLies + 0.1);
    expect(match.flags[1].state).toBe('home');

    stand(carrier, bgFieldPoints[2]);
    expect(linesFor(run(world, 0.05), carrier.playerId)).toEqual([text.seizeRune]);
    match.timer = FIELD_TIMES.match - 0.04;
    expect(linesFor(run(world, 0.05), carrier.playerId)).toContain(text.minuteLeft);
    expect([match.state, match.winner, carrier.bgInfo?.draws, carrier.bgInfo?.rating]).toEqual([
      'ended',
      null,
      1,
      1500,
    ]);
  });

  it('goes on without a deserter, and is offered to who waits', () => {
    const { world, ctx, seats, begin, team } = fieldScene(11);
    seats[10].player.level = 1;
    const match = begin();
    const deserter = team(1)[0];
    const home = match.returns.get(deserter.playerId);
    deserter.bgLeave();
    expect([deserter.player.pos.x, deserter.bgInfo?.rating, deserter.bgInfo?.losses, match.teams[1].length]).toEqual([
      home?.x,
      1484,
      1,
      4,
    ]);
    seats[10].player.level = 20;
    seats[10].bgQueueJoin();
    run(world, 0.1);
    expect(seats[10].bgInfo?.proposal).toMatchObject({ kind: 'backfill', size: 1 });
    seats[10].bgRespond(true);
    expect([match.teams[1].length, seats[10].bgInfo?.match?.myTeam, seats[10].partyInfo?.members.length]).toEqual([
      5, 1, 5,
    ]);
    for (const { playerId } of team(0)) world.removePlayer(playerId);
    expect([match.state, match.winner]).toEqual(['ended', 1]);
    run(world, FIELD_TIMES.goingHome + 0.1);
    expect([seats[10].bgInfo?.rating, seats[10].bgInfo?.wins, ctx.bgMatches.size, ctx.lentFighters.size]).toEqual([
      1500, 0, 0, 0,
    ]);
  });

  it('calls its fighters out of the depths, lets them speak to their team alone, and frees who is stuck', () => {
    const { world, ctx, pids, seats, begin, team, steal } = fieldScene();
    enterDungeonDoor(ctx, pids[0], 'hollow_crypt', true);
    expect(instanceAt(ctx, seats[0].player.pos)).not.toBeNull();
    const { doorPos } = dungeonDefs.hollow_crypt;
    expect(distXZ(begin().returns.get(pids[0]) ?? seats[0].player.pos, doorPos)).toBeLessThan(10);

    const [carrier, mate] = team(0);
    const [foe] = team(1);
    carrier.chat('/bg to me');
    const heard = run(world, 0.05);
    expect([mate, foe].map(({ playerId }) => linesFor(heard, playerId))).toEqual([
      [`[Battleground] ${carrier.player.name}: to me`],
      [],
    ]);
    steal(carrier);
    carrier.unstuck();
    run(world, 10.1);
    const yard = battlegroundOrigin(0).x + bgFieldYards[0].x;
    expect([Math.abs(carrier.player.pos.x - yard) < 9, carrier.bgInfo?.match?.flags[1].state]).toEqual([
      true,
      'dropped',
    ]);
    carrier.chat('/desert');
    carrier.chat('/desert');
    expect(carrier.bgInfo?.match).toBeNull();
    expect(linesFor(run(world, 0.05), carrier.playerId)).toContain(text.errNotInBattleground);
  });
});
