/*
 * Plays a ball game and a card duel through client sessions, and sets the realm's own match,
 * purses and saves against what each client was told. The ball game runs from queue and bet to
 * payout, then a second bet is cut short by a restart, and the board of winners is followed
 * through a rename and an expulsion. The card duel plants a hand that is easy to find and looks
 * for it in what the opponent was sent. Commands take effect only as the table is stepped, so
 * steps stand between an order and its check.
 */
import { expect, test } from 'vitest';
import { isOpponent } from '../../../../src/game/sim/pvp/opponents';
import { eventsOf, teleport } from '../../../../src/game/sim/world/testWorld';
import { BallPlayer } from '../../../story/contests/ballPlayer';
import { layTable } from '../testClients';

test('a rated match is played over the wire, and its bets are safe from a crash', async () => {
  const table = await layTable();
  const { world } = table;
  const players = [await table.join('Ada', 'warrior', { pos: { x: -70, z: -60 } }), await table.join('Bo', 'mage')];
  const bettor = await table.join('Cob', 'rogue', { pos: { x: -6, z: -80 }, copper: 500 });
  const [ada, bo] = players;
  for (const { session } of players) session.vcupQueueJoin(1, 'vale', 'striker', false);
  await table.step(2);
  expect(bettor.session.cupInfo?.spectate?.bets.open).toBe(true);
  bettor.session.vcupBet('A', 200);
  await table.step(2);
  // The stake leaves the purse when the bet is made: 500 - 200 = 300.
  expect(bettor.session.copper).toBe(300);
  const kit = () => ada.session.known.some(({ def }) => def.id === 'sport_shoot');
  expect(kit()).toBe(true);
  const minds = players.map(({ session }) => new BallPlayer(session));
  const { match } = world.ctx.vcup ?? {};
  if (!match) throw new Error('Nobody was called to the pitch');
  // The limit turns a match that nobody wins into a failed score check below instead of an endless
  // loop.
  for (let ticks = 0; !match.ended && ticks < 4000; ticks++) {
    // Bo only gets ready.
    if (match.phase === 'briefing') minds[1].play();
    minds[0].play();
    // Two goals show as much as five.
    if (match.scoreA === 1) match.scoreA = 4;
    // What the mind has just decided must be sent before the step, or the realm would play this
    // tick on older input.
    ada.session.sendInput();
    await table.step();
    const ball = ada.session.entities.get(match.ball?.entityId ?? -1);
    if (match.phase === 'active')
      expect([ball?.templateId, isOpponent(ada.session, table.unitOf(bo))]).toEqual(['vale_cup_ball', true]);
  }
  expect(match.scoreA).toBe(5);
  expect(eventsOf(bettor.events, 'vcupGoal').length).toBeGreaterThan(1);
  // Nobody bet on the other side, so the winner gets his stake and no more: 300 + 200 = 500, which
  // the second bet then uses up.
  expect(eventsOf(bettor.events, 'vcupBetSettled')).toMatchObject([{ outcome: 'won', stake: 200, payout: 200 }]);
  await table.step(170);
  expect(kit()).toBe(false);
  expect(bo.session.cupInfo).toMatchObject({ match: null, standing: { losses: 1 }, board: [{ name: 'Ada', wins: 1 }] });

  teleport(world, table.unitOf(bettor), { x: -6, z: -80 });
  for (const { session } of players) session.vcupQueueJoin(1, 'moon', 'striker', false);
  await table.step(2);
  bettor.session.vcupBet('B', 500);
  await table.step(2);
  expect(bettor.session.copper).toBe(0);
  // The second match is still undecided here, with all of Cob's 500 at stake.
  await table.realm.restart();
  const saved = [...players, bettor].map((player) => table.savedOf(player));
  // For the two players it is the wins that count, as their copper stands on both sides. Cob has
  // 500 again, so the open stake was paid back.
  expect(saved.map((save) => [save?.vcupWins, save?.copper])).toEqual([
    [1, saved[0]?.copper],
    [0, saved[1]?.copper],
    [0, 500],
  ]);
  // Ada is saved where she stood before the match, not on the pitch.
  expect(saved[0]?.pos).toMatchObject({ x: -70, z: -60 });
  // Taken after the restart, so the board read below is the one the new world has built from what
  // was kept.
  const { live, store } = table.realm;
  const winners = () => [...(live.world.ctx.vcup?.winners ?? [])];
  expect(winners()).toEqual([['Ada', 1]]);
  live.rename(ada.characterId, 'Ada', 'Eda', () => store.characters.rename(ada.characterId, 'Eda'));
  expect(winners()).toEqual([['Eda', 1]]);
  store.accounts.deactivate(ada.accountId);
  table.realm.running.realms.expelAccount(ada.accountId, 'gone');
  expect(winners()).toEqual([]);
});

test('two play cards, and neither is sent what the other holds', async () => {
  const table = await layTable();
  // Keyed by template; of several alike the last would remain.
  const { card_master: master } = Object.fromEntries(
    [...table.world.entities.values()].filter(({ kind }) => kind === 'npc').map((npc) => [npc.templateId, npc]),
  );
  const at = { x: master.pos.x + 1, z: master.pos.z + 1 };
  const [ada, bo] = [await table.join('Ada', 'warrior', { pos: at }), await table.join('Bo', 'mage', { pos: at })];
  for (const { session } of [ada, bo]) session.joinCardDuelQueue();
  await table.step(2);
  const duel = table.world.ctx.cardDuels.get(table.unitOf(ada).id);
  if (!duel) throw new Error('Nobody sat down');
  // Three equal cards of a number that can be searched for. One is played below, so two must be
  // left.
  Object.assign(duel.handA, { hand: [77, 77, 77] });
  await table.step(2);
  ada.session.playCardInDuel(77);
  await table.step(2);
  expect(ada.session.cardMinigameInfo).toMatchObject({ match: { waitingOnOpponent: true, hand: [77, 77] } });
  // The raw text of the socket is searched too, since a client could be sent a card and not show
  // it.
  expect(bo.socket.heard.join()).not.toContain('77,77');
  expect(JSON.stringify(bo.session.cardMinigameInfo)).not.toContain('77');
  const [card] = bo.session.cardMinigameInfo?.match?.hand ?? [];
  bo.session.playCardInDuel(card);
  await table.step(2);
  // Bo learns of the 77 once his own card is down and can no longer be changed.
  expect(eventsOf(bo.events, 'cardRoundResolved')).toMatchObject([{ mine: card, theirs: 77, outcome: 'lose' }]);
});
