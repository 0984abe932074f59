/*
 * Puts players into an arena bout and a battleground through their sessions, and checks both what
 * they see during the contest and what is saved of them after a restart. The tests reach into the
 * realm's match to shorten its waits or set its score, while the moves come from the clients. Both
 * end by reading the saves, in which a contest must leave its ratings but not the place or health
 * it lent.
 */
import { expect, test } from 'vitest';
import { battlegroundOrigin } from '../../../../src/game/content/contests/battleground';
import { bgFieldTeams } from '../../../../src/game/content/contests/field/places';
import type { PlayerClass } from '../../../../src/game/content/shared/constants';
import { distXZ } from '../../../../src/game/content/shared/geometry';
import { eventsOf, teleport } from '../../../../src/game/sim/world/testWorld';
import { Contestant } from '../../../story/contests/contestant';
import { build } from '../../../story/contests/lists';
import { arenaMind } from '../../../story/contests/minds';
import { layTable, type Player } from '../testClients';

test('two fight a bout over the wire, and the realm remembers how it ended', async () => {
  const table = await layTable();
  const { world } = table;
  const players = [
    await table.join('Ada', 'warrior', { level: 20 }),
    await table.join('Bo', 'mage', { level: 20, pos: { x: 3, z: 9 } }),
  ];
  for (const { session } of players) session.arenaQueueJoin('1v1');
  await table.step(3);
  const match = world.ctx.arenaMatches.get(table.unitOf(players[0]).id);
  if (!match) throw new Error('Nobody was paired');
  match.timer = 0.05;
  await table.step(3);
  // In the order of the players, since a fighter finds his session by his index.
  const builds = [build('warrior', 'arms'), build('mage', 'frost')];
  const fighters = players.map(({ session }, index) => new Contestant(session, builds[index]));
  // At twenty ticks a second this is a minute of fighting; a bout still going then fails at the
  // next check.
  for (let ticks = 0; match.state === 'active' && ticks < 1200; ticks++) {
    for (const fighter of fighters) {
      arenaMind(fighter);
      players[fighters.indexOf(fighter)].session.sendInput();
    }
    await table.step();
  }
  expect(match.state).toBe('over');
  const results = players.map(({ events }) => eventsOf(events, 'arenaEnd')[0]);
  // Either may win, so the results are sorted, which puts false before true.
  expect(results.map(({ won }) => won).sort()).toEqual([false, true]);
  // The bout is over but its aftermath has a timer of its own, which is cut short here.
  match.timer = 0.05;
  await table.step(3);
  expect(players.map(({ session }) => session.arenaInfo?.rating)).toEqual(
    results.map(({ ratingAfter }) => ratingAfter),
  );
  await table.realm.restart();
  const [ada, bo] = players.map((player) => table.savedOf(player));
  // Bo is back at the place he queued from. The honor is added up because it is not known who won,
  // and both shares together make 33.
  expect([bo?.pos, ada?.arenaRating, Number(ada?.honor) + Number(bo?.honor)]).toEqual([
    { x: 3, z: 9 },
    results[0].ratingAfter,
    33,
  ]);
});

test('a battle goes on without who has lost his connection, and no crash keeps what it lent', async () => {
  const table = await layTable();
  const { world } = table;
  const { ctx } = world;
  const classes: PlayerClass[] = ['warrior', 'priest', 'hunter', 'mage', 'rogue'];
  const players: Player[] = [];
  // Five classes, twice over. Each has a place of his own, 3 * index, and an odd health of 77, by
  // which the saves are recognised at the end.
  for (let index = 0; index < 10; index++)
    players.push(
      await table.join(`Osk${'ABCDEFGHIJ'[index]}`, classes[index % 5], {
        level: 20,
        hp: 77,
        pos: { x: 3 * index, z: 9 },
      }),
    );
  for (const { session } of players) session.bgQueueJoin();
  await table.step(2);
  expect(players[9].session.bgInfo?.proposal).toMatchObject({ kind: 'match', size: 10, myResponse: 'pending' });
  for (const { session } of players) session.bgRespond(true);
  await table.step(2);
  const match = ctx.bgMatches.get(table.unitOf(players[0]).id);
  if (!match) throw new Error('No battle has begun');
  match.timer = 0.05;
  await table.step(2);

  // The realm makes up the teams, so the sides are read from what each client was told.
  const teamOf = ({ session }: Player) => session.bgInfo?.match?.myTeam;
  const [first, mate] = players.filter((player) => teamOf(player) === 0);
  const foes = players.filter((player) => teamOf(player) === 1);
  // The field's places are relative to the slot in which this match is held.
  const origin = battlegroundOrigin(match.slot);
  const flag = bgFieldTeams[1].flag;
  teleport(world, table.unitOf(first), { x: origin.x + flag.x, z: origin.z + flag.z - 1 });
  for (const { playerId } of foes.map(({ session }) => session)) {
    const foe = ctx.entities.get(playerId);
    if (foe) teleport(world, foe, { x: origin.x + 30, z: origin.z + 100 });
  }
  await table.step(8);
  first.session.bgFlagAction();
  await table.step(2);
  // His team sees him and the flag across the whole field, but no foe so far away.
  const far = mate.session.entities;
  // Makes sure the next check means something: nearby, he would be sent the others anyway.
  expect(distXZ(table.unitOf(mate).pos, table.unitOf(first).pos)).toBeGreaterThan(200);
  expect([
    far.has(first.session.playerId),
    far.has(match.flags[1].entityId),
    far.has(foes[0].session.playerId),
  ]).toEqual([true, true, false]);
  expect(mate.session.bgInfo?.match?.flags[1]).toMatchObject({ state: 'carried', carrierPid: first.session.playerId });
  expect(eventsOf(mate.events, 'bgFlag')[0]).toMatchObject({ action: 'taken', team: 1 });

  // Two ways of going: the first foe leaves by command and is out at once, the second merely loses
  // his socket and keeps his place for now, so 5 - 1 = 4.
  foes[0].session.bgLeave();
  foes[1].socket.terminate();
  await table.step(4);
  expect([match.teams[1].length, match.state]).toEqual([4, 'active']);
  // He had a minute to come back.
  table.realm.advance(61_000);
  await table.step(2);
  expect(match.teams[1].length).toBe(3);
  // The lead must not count, as the restart comes before the battle has a result.
  match.scores[0] = 2;
  await table.realm.restart();
  const saved = players.map((player) => table.savedOf(player));
  // Dividing by 3 gives back the index at which each one joined. The operator "in" asks for a key,
  // and [0, 1] has the keys 0 and 1: the two foes who left match, while a team mate at -1 or a foe
  // at 2 does not. So the leavers lose 16 and everybody else stays at 1500.
  expect(saved.map((save) => [Math.round((save?.pos.x ?? 0) / 3), save?.bgRating])).toEqual(
    players.map((player, index) => [index, foes.indexOf(player) in [0, 1] ? 1484 : 1500]),
  );
  // The health he came with, not what he had on the field.
  expect(saved[players.indexOf(first)]?.hp).toBe(77);
});
