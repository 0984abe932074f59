// How long a request of the admin console holds up the thread of a realm's worlds, on one with a long past.
import { performance } from 'node:perf_hooks';
import { consoleReadings } from '../realm/admin/testConsole';
import { testRealm } from '../realm/testRealm';

const ACCOUNTS = 10_000;
const CHARACTERS = 30_000;
const SIGN_INS = 100_000;
const REPEATS = 5;

/** Each path with its slowest wish, the slowest first, in milliseconds. */
export async function measureConsole(): Promise<[path: string, ms: number][]> {
  const realm = await testRealm();
  const { db } = realm.store;
  try {
    const first = realm.addCharacter('Bot', 'mage', { level: 12 });
    db.transaction(() => {
      db.run(
        `WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < ?)
         INSERT INTO accounts (username, created_at) SELECT 'bot' || i, i * 250000 FROM n`,
        ACCOUNTS,
      );
      db.run(
        `WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < ?)
         INSERT INTO characters (account_id, realm, name, name_key, class, level, created_at, last_played_at, look, saved)
         SELECT 2 + i % ?, one.realm, 'Bot' || i, 'bot' || i, one.class, 1 + i % 20, i * 1000, i * 7919 % 1000000, one.look,
         one.saved FROM n, characters AS one WHERE one.id = ?`,
        CHARACTERS,
        ACCOUNTS,
        first.characterId,
      );
      db.run(
        `WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < ?)
         INSERT INTO sign_ins (account_id, at, address) SELECT 2 + i % ?, i * 1000, '10.0.' || i * 31 % 100 || '.' || i % 250 FROM n`,
        SIGN_INS,
        ACCOUNTS,
      );
      db.run('INSERT INTO homes SELECT address, account_id, address, last_seen_at FROM address_accounts');
      db.run(
        `WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 5000)
         INSERT INTO player_reports (created_at, reason, details, reporter_account_id, reporter_character_id, reporter_name,
         target_account_id, target_character_id, target_name) SELECT i, 'spam', 'x', 2, 1, 'a', 3 + i % 2000, 1, 'b' FROM n`,
      );
    });
    const slowest = new Map<string, number>();
    for (const { path, read } of consoleReadings(realm, first)) {
      const times: number[] = [];
      for (let repeat = 0; repeat < REPEATS; repeat++) {
        const start = performance.now();
        JSON.stringify((await read()) ?? null);
        times.push(performance.now() - start);
      }
      slowest.set(path, Math.max(slowest.get(path) ?? 0, times.sort((a, b) => a - b)[REPEATS >> 1]));
    }
    return [...slowest].sort(([, a], [, b]) => b - a);
  } finally {
    await realm.stop();
  }
}
