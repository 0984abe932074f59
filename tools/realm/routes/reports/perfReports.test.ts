import { afterAll, beforeAll, expect, it } from 'vitest';
import { buildPerfReport } from '../../../../src/game/perf/report/perfReport';
import { snapshotOf } from '../../../../src/game/perf/testSnapshot';
import { type TestCharacter, TestRealm } from '../../testRealm';

const realm = new TestRealm({ proxies: ['127.0.0.1'] });
let player: TestCharacter;
let stranger: TestCharacter;

beforeAll(async () => {
  await realm.start();
  player = realm.addCharacter('Ann');
  stranger = realm.addCharacter('Bob');
});
afterAll(() => realm.stop());

const settings = { get: () => 3 } as unknown as Parameters<typeof buildPerfReport>[1];
const report = (characterId: number | null = null) => ({
  ...buildPerfReport(snapshotOf(20), settings, 'tab', characterId, { zoneId: 'vale', simEntities: 40 }),
});

const send = async (body: object, token?: string): Promise<number> => {
  const from = { 'Content-Type': 'application/json', 'X-Forwarded-For': '192.0.2.7' };
  const headers = { ...from, ...(token && { Authorization: `Bearer ${token}` }) };
  const answer = await fetch(`${realm.url}/api/perf-report`, { method: 'POST', headers, body: JSON.stringify(body) });
  return answer.status;
};
const stored = () =>
  realm.store.db.all('SELECT account_id, character_id, fps_avg, raw_summary FROM perf_reports ORDER BY id');

it('keeps whose report it is only on the word of a token', async () => {
  expect(await send(report(player.characterId))).toBe(204);
  expect(await send(report(player.characterId), player.token)).toBe(204);
  expect(await send(report(stranger.characterId), player.token)).toBe(204);
  const { accountId: account_id, characterId: character_id } = player;
  expect(stored()).toMatchObject([
    { account_id: null, character_id: null, fps_avg: 50 },
    { account_id, character_id },
    { account_id, character_id: null, raw_summary: expect.stringContaining('"seconds":10') },
  ]);
});

it('stores nothing of what is malformed, too large or too much, and lets its sender sign in', async () => {
  const before = stored().length;
  expect(await send({ ...report(), fpsAvg: 'fast' })).toBe(400);
  expect(await send({ ...report(), rawSummary: { text: 'x'.repeat(300_000) } })).toBe(413);
  expect(stored()).toHaveLength(before);

  realm.advance(60_000);
  const answers = [];
  for (let i = 0; i < 62; i++) answers.push(await send(report()));
  expect(answers.filter((status) => status === 429)).toHaveLength(2);
  expect(stored()).toHaveLength(before + 60);
  await expect(realm.client().register('newcomer', 'a long enough password', '')).resolves.toBeDefined();
});

it('forgets reports after a month, though nobody plays any more', async () => {
  await realm.restart();
  realm.step(20);
  expect(stored()).not.toEqual([]);
  realm.advance(31 * 86_400_000);
  await realm.restart();
  realm.step(20);
  expect(stored()).toEqual([]);
});
