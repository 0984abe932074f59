// What a page of each board costs a realm that has many characters. Times are milliseconds.
import { performance } from 'node:perf_hooks';
import { SeededRandom } from '../../src/game/content/shared/random';
import type { PageWish } from '../realm/store/boards';
import { type TestRealm, testRealm } from '../realm/testRealm';

const CHARACTERS = 10_000;
const PAGE_SIZE = 100;
const REPEATS = 9;

export function formGuilds(
  { store: { guilds } }: TestRealm,
  characters: readonly { characterId: number }[],
  size: number,
): void {
  let guildId = 0;
  for (const [index, { characterId }] of characters.entries()) {
    if (index % size === 0) guildId = guilds.found(`Guild ${index}`, characterId) ?? 0;
    else guilds.join(guildId, characterId);
  }
}

function median(read: () => unknown): number {
  const times = Array.from({ length: REPEATS }, () => {
    const start = performance.now();
    JSON.stringify(read());
    return performance.now() - start;
  });
  return times.sort((a, b) => a - b)[REPEATS >> 1];
}

/** Everybody is on every board. Of the first page and the last, the slower. */
export async function measureBoards(): Promise<Record<string, number>> {
  const realm = await testRealm();
  const { db, boards, profiles } = realm.store;
  const random = new SeededRandom(1);
  const { name } = realm.running.settings;
  try {
    const characters = db.transaction(() => {
      const all = Array.from({ length: CHARACTERS }, (_, index) => realm.addCharacter(`Bot${index}`));
      for (const { accountId, characterId } of all) {
        const sql = 'UPDATE characters SET lifetime_xp = ?, renown = ? WHERE id = ?';
        db.run(sql, random.int(0, 3_000_000), random.int(1, 2000), characterId);
        profiles.change(accountId, { githubLogin: `bot${accountId}`, mergedPrs: random.int(1, 200) });
      }
      formGuilds(realm, all, 50);
      return all;
    });
    const slowest = (read: (wish: PageWish) => unknown) =>
      Math.max(...[0, CHARACTERS].map((page) => median(() => read({ page, pageSize: PAGE_SIZE }))));
    return {
      players: slowest((wish) => boards.players(name, wish)),
      guilds: slowest((wish) => boards.guilds(name, wish)),
      deeds: slowest((wish) => boards.deeds(name, wish, characters[0].accountId)),
      developers: slowest((wish) => boards.developers(wish)),
    };
  } finally {
    await realm.stop();
  }
}
