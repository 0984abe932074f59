/*
 * Plays whole arena matches in a small test world and checks what each one gives, takes and puts
 * back. Every test builds its players with arenaScene, sends them all into one queue, and moves
 * time on with run, so what it may expect hangs on the seconds that have run before. Blows go
 * straight to dealDamage, which spares the tests any real fighting. Saved characters from before
 * and after a match are compared, since a fighter must come home with nothing of it left on him.
 */
import { describe, expect, it } from 'vitest';
import { ARENA_TIMES, type ArenaFormat } from '../../../content/contests/arenas';
import { distXZ } from '../../../content/shared/geometry';
import { emptyMoveInput } from '../../../content/shared/moveInput';
import { applyAura } from '../../auras/applyAura';
import { dealDamage } from '../../combat/damage';
import { grantExperience } from '../../combat/experience';
import { addItem } from '../../items/bags';
import { setPlayerLevel } from '../../world/population/players';
import { run, teleport, testWorld } from '../../world/testWorld';
import type { WorldConfig } from '../../world/worldContext';
import { arenaMessages as text } from '../messages';
import { fiestaCentre } from './fiesta';
import { arenaAllPids } from './match';
import { endArenaMatch } from './matches';

/**
 * The world's own player counts among `count`, so 1 leaves him alone and 4 adds Foe0 to Foe2. Pids
 * and seats share one order, with him at index 0.
 */
function arenaScene(count: number, config: Partial<WorldConfig> = {}, level = 20) {
  const world = testWorld({ config });
  const { ctx } = world;
  const pids = [world.playerId, ...Array.from({ length: count - 1 }, (_, i) => world.addPlayer('hunter', `Foe${i}`))];
  const seats = pids.map((pid) => {
    setPlayerLevel(ctx, pid, level);
    return world.seat(pid);
  });
  // Everybody joins before time moves, and the 0.1 seconds that follow are enough for a full match
  // to be made.
  const queue = (format: ArenaFormat) => {
    for (const seat of seats) seat.arenaQueueJoin(format);
    return run(world, 0.1);
  };
  // Takes places in `seats`, not pids. The answer is the damage done, so 0 means that the blow was
  // not allowed.
  const strike = (from: number, to: number) =>
    dealDamage(ctx, seats[from].player, seats[to].player, 1e6, { school: 'physical' });
  // Keeps only what the first player is told in words; the empty array makes flatMap drop every
  // other event.
  const lines = (seconds: number) =>
    run(world, seconds).flatMap((event) =>
      (event.type === 'log' || event.type === 'error') && event.pid === pids[0] ? event.text : [],
    );
  return { world, ctx, pids, seats, queue, strike, lines };
}

/** All that a match must give back. */
const stateOf = ({ world, ctx, pids }: ReturnType<typeof arenaScene>) =>
  pids.map((pid) => {
    // Reads the character as he would be stored, which during a match differs from the unit that
    // is fighting. The place is copied, so a later step can't change an earlier snapshot.
    const { pos, facing, hp, resource, cooldowns, pet, level, xp, death, sickness } = world.saveCharacter(pid);
    return {
      pos: { ...pos },
      facing,
      hp,
      resource,
      cooldowns,
      pet,
      level,
      xp,
      death,
      sickness,
      known: ctx.players.get(pid)?.known.length,
    };
  });

describe('a bout', () => {
  it('takes two from the queue, ends with a defeat, and brings both home as they were', () => {
    const scene = arenaScene(2);
    const { world, ctx, seats, queue, strike, lines } = scene;
    const [me, foe] = seats;
    teleport(world, me.player, { x: 5, z: 5 });
    // Health of 77 and a long cooldown are values that getting ready for a bout would wipe out, so
    // they show whether his own state is really put back.
    me.player.hp = 77;
    me.player.cooldowns.set('charge', 500);
    const before = stateOf(scene);
    queue('1v1');
    expect(me.arenaInfo?.match).toMatchObject({ state: 'countdown', format: '1v1', oppName: 'Foe0' });
    // In the countdown a blow does nothing, and the two stand 36 yards apart.
    expect([strike(0, 1), distXZ(me.player.pos, foe.player.pos)]).toEqual([0, 36]);
    // He pushes forward for two seconds of the countdown and must stay where he is: more than 34
    // of the 36 yards have to be left.
    me.setMoveInput({ ...emptyMoveInput(), forward: true }, null);
    run(world, 2);
    expect(distXZ(me.player.pos, foe.player.pos)).toBeGreaterThan(34);
    // A save in the middle of it is the character who will come back.
    expect(stateOf(scene).map(({ pos, hp }) => [pos.x, hp])).toEqual(before.map(({ pos, hp }) => [pos.x, hp]));

    expect(lines(10.1)).toContain(text.fight);
    strike(0, 1);
    // No tick has run since the blow, so the defeat ends the match within dealDamage itself. The
    // fallen can't release his spirit there.
    expect([foe.player.dead, foe.releaseSpirit(), me.arenaInfo?.match?.state]).toEqual([true, false, 'over']);
    expect(ctx.players.get(foe.playerId)?.deedStats.counters.deaths).toBe(1);
    expect(lines(8.2)).toContain('You gain 25 honor.');
    const after = stateOf(scene);
    // Cooldowns are left out because they needn't be the same to the last fraction of a second;
    // the next check deals with them.
    expect(after.map(({ cooldowns: _, ...rest }) => rest)).toEqual(before.map(({ cooldowns: _, ...rest }) => rest));
    // By now 20.4 seconds have run, which would leave 479.6 of the 500 had the cooldown gone on
    // all the time. More than 490 shows that it stood still for most of the match.
    expect(me.player.cooldowns.get('charge')).toBeGreaterThan(490);
    // Both began at 1500, so the bout moved 16 points from one to the other. The empty collections
    // show that the match and its slot have been given up.
    expect([me.arenaInfo?.rating, foe.arenaInfo?.rating, ctx.arenaMatches.size, ctx.arenaBusySlots.size]).toEqual([
      1516, 1484, 0, 0,
    ]);
  });

  it('is won by who stays, and given up by who leaves the world', () => {
    const { world, ctx, pids, seats, queue } = arenaScene(2);
    queue('1v1');
    run(world, 11);
    // Taken while he still fights: the save already holds his place at home, at an x below 1000,
    // and not the one in the arena.
    const home = world.saveCharacter(pids[1]).pos;
    world.removePlayer(pids[1]);
    run(world, 0.1);
    expect([home.x < 1000, seats[0].arenaInfo?.standings['1v1'].wins, ctx.arenaMatches.size]).toEqual([true, 1, 0]);
    // The winner is home after 0.1 seconds; here nobody waits out a closing phase.
    expect(seats[0].player.pos.x).toBeLessThan(1000);
  });

  it('of pairs ends with the second of a team, and refuses beginners', () => {
    const { seats, queue, strike, world } = arenaScene(4);
    queue('2v2');
    run(world, 11);
    // The teams aren't known beforehand, so the first player's mate is looked up from what he is
    // shown, and the other two are the foes.
    const sides = seats.map((seat) => seat.arenaInfo?.match?.allies[0]?.pid);
    const mate = seats.findIndex(({ playerId }) => playerId === sides[0]);
    const foes = [1, 2, 3].filter((index) => index !== mate);
    // A mate can't be hurt, and the first defeat on the other side leaves the bout running; only
    // the second one ends it.
    expect([strike(0, mate), strike(0, foes[0]) > 0, seats[0].arenaInfo?.match?.state]).toEqual([0, true, 'active']);
    strike(mate, foes[1]);
    expect(seats[0].arenaInfo?.match?.state).toBe('over');

    // Level 14 is one short of what the arena asks.
    const low = arenaScene(1, {}, 14);
    expect([low.seats[0].arenaQueueJoin('1v1'), low.lines(0.1)]).toEqual([
      false,
      ['You must be level 15 to queue for the arena.'],
    ]);
  });

  // Half his health loses him the bout, but a lead of one hundredth is too small and makes a draw,
  // which leaves the rating at 1500.
  it.each([
    [0.5, 1, 1516],
    [0.99, 0, 1500],
  ])('goes to the healthier when the time is up, if the other has but %s of his health', (share, wins, rating) => {
    const { world, ctx, pids, seats, queue } = arenaScene(2);
    queue('1v1');
    run(world, 11);
    seats[1].player.hp = seats[1].player.maxHp * share;
    const match = ctx.arenaMatches.get(pids[0]);
    // Puts the clock just short of the limit, so that the next 0.05 seconds carry it over.
    if (match) match.timer = ARENA_TIMES.limit - 0.04;
    run(world, 0.05);
    expect([match?.state, seats[0].arenaInfo?.standings['1v1']]).toMatchObject([
      'over',
      { wins, draws: 1 - wins, rating },
    ]);
  });
});

describe('the Fiesta', () => {
  it('is played with bots where nobody else can come, and lends a beginner his strength', () => {
    const scene = arenaScene(1, { fiestaBots: true, playerClass: 'paladin' }, 1);
    const { world, ctx, seats, queue } = scene;
    const [me] = seats;
    ctx.players.get(me.playerId)?.questsDone.add('q_rite_of_redemption');
    const before = stateOf(scene);
    queue('fiesta');
    // Nobody else is there to join, so after this wait three bots have filled the match up to
    // four, and he fights at level 20 instead of 1.
    run(world, 6);
    const match = ctx.arenaMatches.get(me.playerId);
    expect([match?.practice, me.player.level, ctx.players.size]).toEqual([true, 20, 4]);
    // It could raise nobody here.
    expect(me.known.some(({ def }) => def.id === 'recall_the_fallen')).toBe(false);
    // What he puts on and what he learns while his strength is lent must come to nothing: the
    // helmet slot stays empty and no experience is counted.
    const helm = 'furyforged_warhelm';
    addItem(ctx, me.playerId, helm, 1);
    me.equipItem(helm);
    grantExperience(ctx, me.playerId, 50);
    expect([me.equipment.helmet, me.lifetimeXp]).toEqual([undefined, 0]);
    if (!match?.fiesta) throw new Error('There is no Fiesta');

    let seconds = 0;
    // Goes second by second, taking the first augment whenever one is offered. The bound of 400
    // stops the loop if the match should never end.
    for (; match.state === 'active' && seconds < 400; seconds++) {
      run(world, 1);
      const { offer } = me.arenaInfo?.match?.fiesta ?? {};
      if (offer) me.arenaAugmentPick(offer.choices[0]);
      for (const pid of arenaAllPids(match)) {
        const { pos } = ctx.entities.get(pid) ?? me.player;
        expect(distXZ(pos, fiestaCentre(match))).toBeLessThan(50);
      }
    }
    const { scoreA, scoreB, wave } = match.fiesta;
    // Its end is told from what is still to be seen of it.
    expect(me.arenaInfo?.match?.fiesta).toMatchObject({ scoreA, scoreB });
    expect([match.state, scoreA + scoreB > 0, wave > 0, ctx.players.get(me.playerId)?.fiestaAugments.length]).toEqual([
      'over',
      true,
      true,
      expect.any(Number),
    ]);
    run(world, 9);
    // The bots are gone, practice has paid no honor, and he is level 1 again with his own things.
    expect([stateOf(scene), ctx.players.size, me.honor, ctx.fiestaBotPids]).toEqual([before, 1, 0, []]);
  });

  it('is a victory also when the others go, though no whole bout', () => {
    const { world, ctx, pids, queue } = arenaScene(4);
    queue('fiesta');
    run(world, 14);
    const match = ctx.arenaMatches.get(pids[0]) ?? expect.unreachable();
    const mine = match.teamA.includes(pids[0]) ? match.teamA : match.teamB;
    // One of the two foes leaving is enough to end it. The deeds are held as live sets, taken
    // before and read after the victory.
    const quitter = pids.find((pid) => !mine.includes(pid)) ?? expect.unreachable();
    const deeds = mine.map((pid) => ctx.players.get(pid)?.deedsEarned);
    world.removePlayer(quitter);
    run(world, 1);
    for (const earned of deeds)
      expect([earned?.has('pvp_fiesta_first_win'), earned?.has('pvp_fiesta_first_bout')]).toEqual([true, false]);
  });

  it('offers augments to who is down, and counts a bounty twice', () => {
    const { world, ctx, pids, seats, queue, strike } = arenaScene(4);
    queue('fiesta');
    run(world, 14);
    const match = ctx.arenaMatches.get(pids[0]);
    const { fiesta } = match ?? {};
    if (!match || !fiesta) throw new Error('There is no Fiesta');
    const foe = pids.indexOf(match.teamA.includes(pids[0]) ? match.teamB[0] : match.teamA[0]);
    // Without an offer a pick is refused, even of an augment that exists.
    expect([seats[foe].arenaAugmentPick('aug_toughness'), fiesta.wave]).toEqual([false, 1]);
    // Gives him the bounty by hand, with one point extra for a kill: 1 + 1 makes the score of 2
    // below.
    ctx.players.get(pids[0])?.fiestaAugments.push('aug_bounty_hunter');
    Object.assign(ctx.players.get(pids[0])?.fiestaSpecial ?? {}, { scorePerKill: 1 });
    strike(0, foe);
    const offer = seats[foe].arenaInfo?.match?.fiesta?.offer;
    expect([fiesta.scoreA + fiesta.scoreB, offer?.choices.length]).toEqual([2, 3]);
    const { maxHp } = seats[foe].player;
    // Replaces the drawn offer with a known one, so that the gain in health after his return can
    // be checked.
    fiesta.offers.set(pids[foe], { tier: 'silver', wave: 1, choices: ['aug_toughness'] });
    expect(seats[foe].arenaAugmentPick('aug_toughness')).toBe(true);
    run(world, 5.1);
    expect([seats[foe].player.dead, seats[foe].player.maxHp > maxHp]).toEqual([false, true]);

    // No shield keeps the ring's fire off, and nobody scores by it.
    const { player } = seats[foe];
    const shield = { id: 'shield', name: 'Shield', kind: 'absorb', value: 5000, school: 'arcane' } as const;
    applyAura(ctx, player, { ...shield, duration: 30, remaining: 30, sourceId: player.id });
    // A ring of no size leaves everybody outside it. One second costs about a twentieth of his
    // health although the shield could take 5000.
    fiesta.ringRadius = fiesta.ringTarget = 0;
    run(world, 1);
    expect(player.hp / player.maxHp).toBeCloseTo(0.95, 1);
    player.hp = 1;
    run(world, 0.5);
    expect([player.dead, fiesta.scoreA + fiesta.scoreB]).toEqual([true, 2]);
    endArenaMatch(ctx, match, 'A', 'timeout');
  });
});
