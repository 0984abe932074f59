// The daily contest over the realm's routes and its world.
import { afterAll, beforeAll, expect, it } from 'vitest';
import type { ApiClient } from '../../../src/game/session/api/apiClient';
import { eventsOf } from '../../../src/game/sim/world/testWorld';
import type { DailyRewardHistory, DailyRewardStatus, LeaderboardPage } from '../../../src/game/sim/world/views';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { linkWallet, TestWallet } from '../money/testWallet';
import { type TestCharacter, type TestRealm, testRealm } from '../testRealm';
import { enterSecondGame } from '../wire/played/secondGameTable';
import { layTable } from '../wire/testClients';
import { PRIZES_USD, WHEEL } from './dailyRewards';

const DAY_MS = 24 * 60 * 60_000;
let realm: TestRealm;
beforeAll(async () => {
  realm = await testRealm({ standIns: true });
});
afterAll(() => realm.stop());

interface Contender extends TestCharacter {
  api: ApiClient;
}

async function contender(name: string, isEligible = true): Promise<Contender> {
  const character = realm.addCharacter(name);
  const api = Object.assign(realm.client(), { token: character.token });
  if (isEligible) await linkWallet(api, new TestWallet());
  return { ...character, api };
}

const statusOf = ({ api }: Contender) => api.call<DailyRewardStatus>('GET', 'daily-rewards');

/** As if these had come of a tick. Whoever they concern is his account's number as a player. */
async function happen({ accountId }: Contender, ...events: Record<string, unknown>[]): Promise<void> {
  const { live, dailyRewards } = realm.running;
  const heard = events.map((event) => ({ ...event, pid: accountId }) as unknown as WorldEvent);
  dailyRewards.hear(live.world.ctx, heard, (pid) => pid);
  await dailyRewards.settled();
}

it('counts the day’s feats and its one spin, and ranks by them', async () => {
  const [ada, bo, poor] = [await contender('Ada'), await contender('Bo'), await contender('Poor', false)];
  const quest = { type: 'questDone', questId: 'q_wolves' };
  await happen(ada, ...Array.from({ length: 12 }, () => quest));
  await happen(bo, { type: 'arenaEnd', format: '2v2', won: true }, { type: 'arenaEnd', format: '1v1', won: true });
  await happen(
    bo,
    { type: 'arenaEnd', format: 'fiesta', won: false },
    { type: 'delveComplete', delveId: 'd', tierId: 'normal' },
  );
  await happen(poor, quest);

  expect(await statusOf(ada)).toMatchObject({ enabled: true, score: 100, rank: 1, leaderboardTotal: 2 });
  expect((await statusOf(ada)).tasks[0]).toMatchObject({ type: 'quest_completion', completed: true });
  expect(await statusOf(bo)).toMatchObject({ score: 50, rank: 2, spin: { claimed: false } });
  expect(await statusOf(poor)).toMatchObject({ score: 0, rank: null, eligibility: { reason: 'no_wallet' } });

  const spun = await bo.api.call<DailyRewardStatus>('POST', 'daily-rewards/spin', {});
  expect(WHEEL).toContain(spun.awardedPoints);
  expect(spun).toMatchObject({
    score: 50 + (spun.awardedPoints ?? 0),
    spin: { claimed: true, points: spun.awardedPoints },
  });
  const board = await bo.api.call<LeaderboardPage>('GET', 'daily-rewards/leaderboard?page=0&pageSize=1');
  expect(board).toMatchObject({ leaders: [{ rank: 1 }], total: 2, pageCount: 2, day: '2030-01-01' });
});

it('closes a day once, also one that ended while the realm was off', async () => {
  const [first, second] = [await contender('First'), await contender('Second')];
  realm.advance(DAY_MS);
  await realm.running.beat();
  const delve = { type: 'delveComplete', delveId: 'd', tierId: 'normal' };
  await happen(first, delve);
  await happen(second, delve);
  await second.api.call('POST', 'daily-rewards/spin', {});
  await realm.pause();
  realm.advance(DAY_MS);
  await realm.start();
  await Promise.all([realm.running.beat(), realm.running.beat()]);

  const { payouts } = await first.api.call<DailyRewardHistory>('GET', 'daily-rewards/history');
  expect(payouts.filter(({ day }) => day === '2030-01-02')).toEqual([
    { day: '2030-01-02', rank: 1, name: 'Second', prizeUsd: PRIZES_USD[0] },
    { day: '2030-01-02', rank: 2, name: 'First', prizeUsd: PRIZES_USD[1] },
  ]);
  expect(await statusOf(second)).toMatchObject({ day: '2030-01-03', score: 0, spin: { claimed: false } });
});

it('gives no place and no prize to who has been shut out since', async () => {
  const [cheat, neighbour, honest] = [
    await contender('Cheat'),
    await contender('Neighbour'),
    await contender('Honest'),
  ];
  for (const player of [cheat, neighbour, honest]) await happen(player, { type: 'questDone', questId: 'q_wolves' });
  const { rewards, accounts, addresses } = realm.store;
  accounts.noteSignIn(neighbour.accountId, '2001:db8:0:7::1');
  accounts.noteSignIn(honest.accountId, '10.0.0.8');
  expect(await statusOf(honest)).toMatchObject({ rank: 3, leaderboardTotal: 3 });
  rewards.ban(cheat.accountId, { reason: 'Two accounts', expiresAt: null });
  // His household: a device has a new long address each day.
  addresses.banFromRewards('2001:db8:0:8::2');
  expect(await statusOf(cheat)).toMatchObject({ rank: null });
  expect(await statusOf(honest)).toMatchObject({ rank: 1, leaderboardTotal: 1 });
  const { day } = await statusOf(honest);
  realm.advance(DAY_MS);
  await realm.running.beat();
  const { payouts } = await honest.api.call<DailyRewardHistory>('GET', 'daily-rewards/history');
  expect(payouts.filter((payout) => payout.day === day).map(({ name }) => name)).toEqual(['Honest']);
});

it('says why somebody may not take part', async () => {
  const player = await contender('Locked', false);
  const { store, money } = realm.running;
  const reason = async () => (await statusOf(player)).eligibility;
  expect(await reason()).toMatchObject({ eligible: false, reason: 'no_wallet', minUsd: 20 });
  await expect(player.api.call('POST', 'daily-rewards/spin', {})).rejects.toMatchObject({ status: 403 });

  await linkWallet(player.api, new TestWallet());
  expect(await reason()).toMatchObject({ eligible: true, reason: 'eligible', qelBalance: 5000, usdValue: 50 });
  const chain = money?.chain as { usdPerUnit(asset: string): Promise<number | null> };
  const { usdPerUnit } = chain;
  for (const [price, why] of [
    [null, 'price_unavailable'],
    [0.001, 'under_minimum'],
  ] as const) {
    chain.usdPerUnit = async () => price;
    expect(await reason()).toMatchObject({ eligible: false, reason: why });
  }
  chain.usdPerUnit = usdPerUnit;

  store.rewards.ban(player.accountId, { reason: 'Two accounts', expiresAt: Date.UTC(2030, 5, 1) });
  expect(await reason()).toMatchObject({
    reason: 'banned',
    banReason: 'Two accounts',
    banExpiresAt: '2030-06-01T00:00:00.000Z',
  });
  store.rewards.liftBan(player.accountId);
  expect(await reason()).toMatchObject({ eligible: true });
});

it('hears of a quest that is handed in over the socket, in either game', async () => {
  const table = await layTable({ standIns: true });
  const marshal = [...table.world.entities.values()].find(({ templateId }) => templateId === 'marshal_redbrook');
  const hero = await table.join('Hero', 'warrior', { pos: marshal && { x: marshal.pos.x, z: marshal.pos.z + 1 } });
  const api = Object.assign(table.realm.client(), { token: hero.token });
  await linkWallet(api, new TestWallet());
  hero.session.acceptQuest('q_wolves');
  await table.step(2);
  const quest = table.world.ctx.players.get(hero.session.playerId)?.questLog.get('q_wolves');
  Object.assign(quest ?? {}, { counts: [8], state: 'ready' });
  hero.session.turnInQuest('q_wolves');
  await table.step(2);
  expect(await api.call('GET', 'daily-rewards')).toMatchObject({ score: 10, rank: 1, leaderboardTotal: 1 });
  await table.step(2);
  expect(eventsOf(hero.events, 'log').map(({ text }) => text)).toContain('10 daily rewards points gained.');

  const lancer = await enterSecondGame(table, 'Lanca', 'paladin', hero.accountId);
  const second = table.realm.running.realms.holding(lancer.characterId) ?? expect.unreachable();
  second.world.ctx.emit({ type: 'questDone', questId: 'M01-Q01', pid: second.pidOf(lancer.characterId) });
  await table.step(2);
  expect(await api.call('GET', 'daily-rewards')).toMatchObject({ score: 20 });
});
