// What a deed asks for besides the deed itself: without it, there is none.
import { expect, it } from 'vitest';
import type { GrantedDeedId } from '../../../src/game/content/deeds/deed';
import { dealDamage } from '../../../src/game/sim/combat/damage';
import { addMob, run, testWorld } from '../../../src/game/sim/world/testWorld';
import { type Attempt, hero, recordOf, strikeDown } from './attempt';
import { missedDepths } from './depths';

/**
 * Each row becomes a test of its own below, and it must end in a kill or a finished delve that
 * still leaves the deed unearned.
 */
const missed: Partial<Record<GrantedDeedId, () => Attempt>> = {
  ...missedDepths,
  chr_marsh_hush_the_mending() {
    const { world, pid } = hero();
    const charges = [8, 9].map((x) => addMob(world, 'gravecaller_cultist', { x, z: 8 }));
    const mender = addMob(world, 'gravecaller_mender', { x: 0, z: 2 });
    // One of the two cultists falls before the mender, and that alone spoils the deed.
    strikeDown(world, pid, charges[0]);
    return { world, pid, earn: () => strikeDown(world, pid, mender) };
  },
  cmb_giantslayer() {
    const { world, pid } = hero({ level: 10 });
    // Four levels above him, one fewer than the giant that earns it.
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: 2 }, 14);
    return { world, pid, earn: () => strikeDown(world, pid, wolf) };
  },
};

it.each(Object.entries(missed))('%s is missed', async (deedId, begin) => {
  const { world, pid, earn } = begin();
  const { deedsEarned, deedStats, delveClears } = recordOf(world, pid);
  // The number is copied before `earn`, while the counters are read again afterwards, so the two
  // can differ.
  const { kills = 0 } = deedStats.counters;
  await earn();
  run(world, 2);
  // All else is done: the foe lies slain, or the delve is over.
  expect([(deedStats.counters.kills ?? 0) > kills || delveClears.size > 0, deedsEarned.has(deedId)]).toEqual([
    true,
    false,
  ]);
});

it('a Fiesta against those who keep one company proves nothing, and lends no deeds with its level', () => {
  const world = testWorld({ level: 6, config: { fiestaBots: true } });
  const { ctx, playerId: pid } = world;
  run(world, 0.1);
  const before = [...recordOf(world, pid).deedsEarned.keys()];
  world.arenaQueueJoin('fiesta');
  // The wait ends as soon as the match is active, or after 40 seconds at most.
  run(world, 40, () => ctx.arenaMatches.get(pid)?.state === 'active');
  const match = ctx.arenaMatches.get(pid);
  if (!match?.fiesta) throw new Error('no Fiesta has begun');
  expect(world.player.level).toBe(20);
  const foe = ctx.entities.get(match[match.teamA.includes(pid) ? 'teamB' : 'teamA'][0]);
  if (foe) dealDamage(ctx, world.player, foe, 50, { school: 'physical', crit: true });
  // The blow did land, yet nothing was counted. Without a foe both healths would be undefined and
  // so equal, and the test would fail instead of passing unnoticed.
  expect([foe?.hp === foe?.maxHp, recordOf(world, pid).deedStats.counters]).toEqual([false, {}]);
  Object.assign(match.fiesta, { scoreA: 3, scoreB: 2 });
  // With a score of 3 to 2 and the timer far past its end, the match closes within the next run,
  // and his own level 6 must come back.
  match.timer = 1e6;
  run(world, 20, () => !ctx.arenaMatches.has(pid));
  run(world, 1);
  expect([world.player.level, [...recordOf(world, pid).deedsEarned.keys()]]).toEqual([6, before]);
});
