// How long a request of the admin console holds up the thread of a realm's worlds, on one with a long past.
import { performance } from 'node:perf_hooks';
import { adminRoutes } from '../realm/admin/adminApi';
import type { AdminCall } from '../realm/admin/adminRoute';
import { CHARACTER_ORDERS } from '../realm/store/directory';
import { testRealm } from '../realm/testRealm';

const ACCOUNTS = 10_000;
const CHARACTERS = 30_000;
const SIGN_INS = 100_000;
const REPEATS = 5;

/** Beyond the first page without a search: the last, a common part of a name, and one that nobody has. */
const WISHES: AdminCall['query'][] = [{}, { page: '400' }, { search: 'bot1' }, { search: 'nobody' }];

/** Each path with its slowest wish, the slowest first, in milliseconds. */
export async function measureConsole(): Promise<[path: string, ms: number][]> {
  const realm = await testRealm();
  const { db, accounts } = realm.store;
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
      db.run(
        `WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 5000)
         INSERT INTO player_reports (created_at, reason, details, reporter_account_id, reporter_character_id, reporter_name,
         target_account_id, target_character_id, target_name) SELECT i, 'spam', 'x', 2, 1, 'a', 3 + i % 2000, 1, 'b' FROM n`,
      );
    });
    const admin = accounts.byId(first.accountId);
    const heldBy = async (route: (typeof adminRoutes)[number], query: AdminCall['query']): Promise<number> => {
      const params = { id: String(route.path.startsWith('characters') ? first.characterId : first.accountId) };
      const call = {
        ...realm.running,
        admin,
        tokenId: 0,
        can: () => true,
        params,
        query,
        address: '',
        body: undefined,
      };
      const times: number[] = [];
      for (let repeat = 0; repeat < REPEATS; repeat++) {
        const start = performance.now();
        const answer = await route.handle(call as unknown as AdminCall);
        JSON.stringify(answer ?? null);
        times.push(performance.now() - start);
      }
      return times.sort((a, b) => a - b)[REPEATS >> 1];
    };
    const slowest = new Map<string, number>();
    for (const route of adminRoutes) {
      // What has no such row is refused at once.
      if (route.method !== 'GET' || /screenshot|guilds\/:id/.test(route.path)) continue;
      const sorts = route.path === 'characters' ? Object.keys(CHARACTER_ORDERS) : [undefined];
      for (const sort of sorts)
        for (const wish of WISHES) {
          const query = { ...wish, ...(sort && { sort }), ...(route.path === 'ip' && { ip: '10.0.1.1' }) };
          slowest.set(route.path, Math.max(slowest.get(route.path) ?? 0, await heldBy(route, query)));
        }
    }
    return [...slowest].sort(([, a], [, b]) => b - a);
  } finally {
    await realm.stop();
  }
}
