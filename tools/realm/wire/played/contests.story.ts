// The last minutes of a battle between ten pages, each of which knows only what the realm has sent it.
import { expect, it } from 'vitest';
import { FIELD_TIMES } from '../../../../src/game/content/contests/battleground';
import { eventsOf } from '../../../../src/game/sim/world/testWorld';
import { Contestant } from '../../../story/contests/contestant';
import { tenBuilds as builds } from '../../../story/contests/lists';
import { fieldMind } from '../../../story/contests/minds';
import { wearOutfit } from '../../../story/training/outfit';
import { layTable, type Player } from '../testClients';

/**
 * How much of the battle is really played; the clock is set forward past the rest.
 */
const SECONDS = 150;

it('ten pages fight for the flags, and all hear the same result', async () => {
  const table = await layTable();
  const { ctx } = table.world;
  const players: Player[] = [];
  for (const [index, { cls, spec }] of builds.entries()) {
    const player = await table.join(`Osk${'ABCDEFGHIJ'[index]}`, cls, { level: 20, pos: { x: 3 * index, z: 9 } });
    wearOutfit(ctx, table.unitOf(player).id, spec);
    players.push(player);
  }
  for (const { session } of players) session.bgQueueJoin();
  await table.step(2);
  for (const { session } of players) session.bgRespond(true);
  await table.step(2);
  const match = ctx.bgMatches.get(table.unitOf(players[0]).id);
  if (!match) throw new Error('No battle has begun');
  // One tick's worth of waiting, so the battle opens within the next steps.
  match.timer = 0.05;
  await table.step(2);
  match.timer = FIELD_TIMES.match - SECONDS;
  const fighters = players.map(({ session }, index) => new Contestant(session, builds[index]));
  // The realm's own match says when to stop, while the fighters decide from their sessions alone.
  while (match.state === 'active') {
    // All ten decide and send before the one step, so nobody acts on a later state of the field
    // than another.
    for (const [index, fighter] of fighters.entries()) {
      fieldMind(fighter);
      players[index].session.sendInput();
    }
    await table.step();
  }
  // Gives the closing events time to reach every page before they are read.
  await table.step(2);
  const results = players.map(({ events }) => eventsOf(events, 'bgEnd')[0]);
  const { scoreCrimson, scoreAzure } = results[0];
  const felled = [...match.stats.values()].reduce((sum, { kills }) => sum + kills, 0);
  const flags = eventsOf(players[0].events, 'bgFlag').map(({ action }) => action);
  console.log(`${scoreCrimson}:${scoreAzure}, ${felled} felled, flags ${flags.join(' ')}`);
  // Each page is held against the realm's score and not just against the others, which could all
  // be wrong alike.
  expect(
    results.every((result) => result.scoreCrimson === match.scores[0] && result.scoreAzure === match.scores[1]),
  ).toBe(true);
  expect(players.map(({ session }) => session.bgInfo?.match?.state)).toEqual(Array(10).fill('ended'));
  // A battle in which nobody met would pass all the checks above; a kill and a taken flag show
  // that there was a fight.
  expect([felled > 0, flags.includes('taken')]).toEqual([true, true]);
});
