// Whole matches of every kind, fought by scripts that have nothing but a player's commands.
import { beforeAll, describe, expect, it } from 'vitest';
import type { ArenaFormat } from '../../../src/game/content/contests/arenas';
import { DEVU } from '../../../src/game/content/contests/devu';
import { loadFieldGround } from '../../../src/game/content/contests/field/loadField';
import { distXZ } from '../../../src/game/content/shared/geometry';
import { hasLostControl, isRooted } from '../../../src/game/sim/auras/control';
import { endArenaMatch, startArenaMatch } from '../../../src/game/sim/pvp/arena/matches';
import { startBattleground } from '../../../src/game/sim/pvp/battleground/entering';
import { finishBattleground } from '../../../src/game/sim/pvp/battleground/result';
import { eventsOf, run, testWorld } from '../../../src/game/sim/world/testWorld';
import type { World } from '../../../src/game/sim/world/world';
import { Contestant } from './contestant';
import { tenBuilds as builds, Lists } from './lists';
import { arenaMind, devuMind, fieldMind, fiestaMind, type Mind } from './minds';

beforeAll(loadFieldGround);

const PATIENCE = 10; // seconds

/** For how long the most patient of them has held his keys down and come nowhere. */
class Patience {
  /**
   * Never shrinks, so it can be read once when the match is over.
   */
  longest = 0;
  /**
   * By entity id: where each was when his clock last started, and when that was.
   */
  private readonly places = new Map<number, { x: number; z: number; since: number }>();

  constructor(private readonly world: World) {}

  watch(): void {
    const { ctx, time } = this.world;
    for (const { entityId, moveInput } of ctx.players.values()) {
      const unit = ctx.entities.get(entityId);
      if (!unit) continue;
      const last = this.places.get(entityId);
      // Whoever is dead, rooted, out of his own control or not pressing forward has an excuse, and
      // his clock starts again.
      const isHeld = unit.dead || hasLostControl(unit) || isRooted(unit) || !moveInput.forward;
      // The clock also restarts once he is more than a yard from the noted place. Noted at 20 s
      // and still within that yard at 26.5 s, he brings longest to 6.5. Running in a tiny circle
      // counts as getting nowhere.
      if (isHeld || !last || distXZ(unit.pos, last) > 1) this.places.set(entityId, { ...unit.pos, since: time });
      else this.longest = Math.max(this.longest, time - last.since);
    }
  }
}

/**
 * Takes count builds from first onward and wraps around: first 9 with two fighters pairs the fire
 * mage with the arms warrior. The same number shifts the match id, which changes the floor from
 * bout to bout.
 */
function bout(format: ArenaFormat, count: number, mind: Mind, seed = 1, first = 0) {
  const chosen = Array.from({ length: count }, (_, index) => builds[(first + index) % builds.length]);
  const lists = new Lists(chosen, seed);
  const patience = new Patience(lists.world);
  // Sand and water in turn.
  lists.world.ctx.nextArenaMatchId += first;
  for (const { seat } of lists.fighters) seat.arenaQueueJoin(format);
  // Looked up afresh on each call, because the view belongs to the moment at which it is asked
  // for.
  const match = () => lists.fighters[0].seat.arenaInfo?.match;
  expect(lists.until(15, () => match()?.state === 'active')).toBe(true);
  const start = lists.world.time;
  // Ends as soon as the state is no longer active, which includes the match having vanished from
  // the view. False after 1000 seconds without a decision.
  const isDecided = lists.play(mind, 1000, () => {
    patience.watch();
    return match()?.state !== 'active';
  });
  expect([isDecided, patience.longest < PATIENCE]).toEqual([true, true]);
  return { seconds: lists.world.time - start, map: match()?.map, results: eventsOf(lists.events, 'arenaEnd') };
}

it('every class fights, on both floors', () => {
  const maps = new Set<string | undefined>();
  // With neighbours paired and the list wrapping around, each of the ten builds fights twice, once
  // in either place.
  for (let first = 0; first < builds.length; first++) {
    const { map, results, seconds } = bout('1v1', 2, arenaMind, first + 1, first);
    maps.add(map);
    // Each fighter gets an arenaEnd of his own, so a duel has two of them.
    expect([results.length, seconds < 300]).toEqual([2, true]);
  }
  expect(bout('2v2', 4, arenaMind, 1, 3).results).toHaveLength(4);
  expect([...maps].sort()).toEqual(['coliseum', 'drowned_court']);
});

it.each([
  ['devu3', 6],
  ['devu5', 10],
] as const)('%s is decided before both cats have bled to death', (format, count) => {
  const { seconds, results } = bout(format, count, devuMind);
  console.log(`${format}: ${Math.round(seconds)} s`);
  // The bout may run into sudden death, but must be settled within two minutes of its start.
  expect([results.length, seconds < DEVU.suddenDeathAt + 120]).toEqual([count, true]);
});

it.each([1, 2, 3])('ten fight for the flags, and none of them loses his way (%i)', (seed) => {
  const lists = new Lists(builds, seed);
  const { world, fighters } = lists;
  const patience = new Patience(world);
  for (const { seat } of fighters) seat.bgQueueJoin();
  // One tick between joining and answering, so that the queue can make the proposal that bgRespond
  // accepts.
  lists.tick();
  for (const { seat } of fighters) seat.bgRespond(true);
  const match = () => fighters[0].seat.bgInfo?.match;
  expect(lists.until(30, () => match()?.state === 'active')).toBe(true);
  const start = world.time;
  lists.play(fieldMind, 730, () => {
    patience.watch();
    return match()?.state !== 'active';
  });
  const { scores, players } = match() ?? {};
  const flags = eventsOf(lists.events, 'bgFlag').filter(({ pid }) => pid === fighters[0].seat.playerId);
  console.log(`${scores?.join(':')} after ${Math.round(world.time - start)} s, ${flags.length} times a flag`);
  expect([match()?.state, patience.longest < PATIENCE]).toEqual(['ended', true]);
  expect(flags.some(({ action }) => action === 'taken')).toBe(true);
  // Everyone must have killed, died or assisted at least once; a fighter who merely wandered about
  // would make this fewer than ten.
  expect(players?.filter(({ deaths, kills, assists }) => deaths + kills + assists > 0)).toHaveLength(10);
});

it('whoever is alone has a fair Fiesta with the three who keep him company', () => {
  const score = { won: 0, lost: 0 };
  for (let seed = 1; seed <= 20; seed++) {
    // Seeds 1 to 20 go through the ten builds twice; seed 10 comes round to index 0.
    const own = builds[seed % builds.length];
    const world = testWorld({ seed, playerClass: own.cls, config: { fiestaBots: true } });
    const seat = world.seat(world.playerId);
    const me = new Contestant(seat, own);
    const patience = new Patience(world);
    seat.arenaQueueJoin('fiesta');
    run(world, 6);
    // Bounded in ticks, so that a match without an end can't hang the test. Within a tick the
    // order matters: the mind sets the keys, patience reads them together with the position, and
    // then the world moves.
    for (let ticks = 0; seat.arenaInfo?.match?.state === 'active' && ticks < 8000; ticks++) {
      fiestaMind(me);
      patience.watch();
      world.tick();
    }
    const { myScore = 0, theirScore = 0 } = seat.arenaInfo?.match?.fiesta ?? {};
    // A draw counts as lost, as only a higher score of his own is a win.
    score[myScore > theirScore ? 'won' : 'lost'] += 1;
    expect(patience.longest).toBeLessThan(PATIENCE);
    run(world, 9);
    // Some seconds after the match he is the only player left in the world, and has gained neither
    // level nor honor from it.
    expect([seat.player.level, seat.honor, world.ctx.players.size]).toEqual([1, 0, 1]);
  }
  console.log(score);
  // Fair means here that twenty matches hold at least one win and one loss.
  expect(Math.min(score.won, score.lost)).toBeGreaterThan(0);
});

describe('200 matches', () => {
  it('leave nothing behind', () => {
    const world = testWorld({ level: 20 });
    const { ctx } = world;
    // The world's own player takes the first of the ten places, so only the other nine builds are
    // added.
    const pids = [world.playerId, ...builds.slice(1).map(({ cls }, index) => world.addPlayer(cls, `Osk${index}`))];
    for (const pid of pids) world.setPlayerLevel(20, pid);
    // Sizes only, taken once before the matches and once after them. A table that keeps even one
    // entry per match would show up many times over after 200 rounds.
    const traces = () => ({
      entities: ctx.entities.size,
      parties: ctx.party.parties.size,
      tables: [ctx.arenaMatches, ctx.bgMatches, ctx.devuCatMatches, ctx.lentFighters, ctx.arenaBusySlots].map(
        ({ size }) => size,
      ),
      more: [
        ctx.devuBusySlots.size,
        ctx.bgBusySlots.size,
        ctx.bgQueue.length,
        ctx.bgProposals.length,
        ctx.bgProposalLockouts.size,
      ],
      queues: [
        ctx.arenaQueue1v1,
        ctx.arenaQueue2v2,
        ctx.arenaQueueFiesta,
        ctx.arenaQueueDevu3,
        ctx.arenaQueueDevu5,
      ].map(({ length }) => length),
    });
    // Lets the newcomers settle before the sizes are noted.
    run(world, 1);
    const before = traces();
    const formats: [ArenaFormat, number][] = [
      ['1v1', 1],
      ['2v2', 2],
      ['fiesta', 2],
      ['devu3', 3],
      ['devu5', 5],
    ];
    for (let round = 0; round < 200; round++) {
      const [format, size] = formats[round % formats.length];
      const teams: [number[], number[]] = [pids.slice(0, size), pids.slice(size, 2 * size)];
      // Every fourth round is a battle, with teams as large as that round's format would have.
      // Since 4 and 5 share no factor, battles meet each entry of formats in turn: rounds 3, 7,
      // 11, 15 and 19 have teams of 3, 2, 2, 1 and 5.
      const isBattle = round % 4 === 3;
      const battle = isBattle ? startBattleground(ctx, teams) : null;
      const arena = isBattle ? null : startArenaMatch(ctx, format, ...teams);
      // Matches are cut off after half a second, 11 or 22 seconds, so that they end at different
      // stages.
      run(world, [0.5, 11, 22][round % 3]);
      // He leaves while the match is still running. It is round 4, 9, 14 and so on, which are the
      // rounds of five a side, and the first pid stands in team A. The newcomer takes over his
      // place in pids, so there are ten again.
      if (round % 5 === 4) {
        // Somebody goes, and another comes in his place.
        world.removePlayer(pids[0]);
        pids[0] = world.addPlayer('warrior', `New${round}`);
        world.setPlayerLevel(20, pids[0]);
      }
      if (battle) finishBattleground(ctx, battle, 0, 'caps');
      if (arena) endArenaMatch(ctx, arena, 'A', 'defeat');
      // Time for the aftermath, so that the same players are free for the next round.
      run(world, 13);
    }
    expect(traces()).toEqual(before);
  });
});
