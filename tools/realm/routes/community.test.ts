import { afterAll, beforeAll, expect, it } from 'vitest';
import { SECOND_PROFILE } from '../../../src/game/content/shared/profileClasses';
import { realmQueries } from '../../../src/game/session/realmQueries';
import { type TestCharacter, type TestRealm, testRealm } from '../testRealm';

const MARKUP = '<script>alert("x")</script>';
let realm: TestRealm;
const heroes: TestCharacter[] = [];

const clientOf = ({ token }: TestCharacter) => Object.assign(realm.client(), { token });
const queriesOf = ({ token, characterId }: TestCharacter) => realmQueries(realm.url, token, characterId);
const setColumn = (column: string, value: number, { characterId }: TestCharacter) =>
  realm.store.db.run(`UPDATE characters SET ${column} = ? WHERE id = ?`, value, characterId);

function png(width: number, height: number, bytes = 64): Buffer<ArrayBuffer> {
  const file = Buffer.alloc(bytes);
  file.write('89504e470d0a1a0a0000000d49484452', 'hex');
  file.writeUInt32BE(width, 16);
  file.writeUInt32BE(height, 20);
  return file;
}

beforeAll(async () => {
  realm = await testRealm({ name: MARKUP, standIns: true });
  for (let index = 0; index < 121; index++) {
    heroes.push(realm.addCharacter(`Al${index}`));
    setColumn('lifetime_xp', 1000 - index, heroes[index]);
  }
  realm.store.accounts.deactivate(heroes[1].accountId);
});
afterAll(() => realm.stop());

it('ranks players and guilds in pages, without the deactivated and the banned', async () => {
  const { leaderboard, guildLeaderboard } = queriesOf(heroes[0]);
  const last = await leaderboard(7);
  expect(last).toMatchObject({ page: 2, pageCount: 3, total: 120 });
  expect(last.leaders.at(-1)).toMatchObject({ rank: 120, name: 'Al120', realm: MARKUP });
  expect((await leaderboard(0, 5000)).leaders).toHaveLength(100);
  expect(await clientOf(heroes[2]).characterStanding(heroes[2].characterId)).toEqual({ rank: 2, total: 120 });
  await expect(clientOf(heroes[2]).characterStanding(heroes[3].characterId)).rejects.toThrow('not found');

  const { db, guilds } = realm.store;
  guilds.found('Alone', heroes[0].characterId);
  const many = guilds.found('Many', heroes[100].characterId) ?? 0;
  for (const index of [1, 101, 102]) guilds.join(many, heroes[index].characterId);
  db.run('UPDATE accounts SET banned_at = 1 WHERE id = ?', heroes[102].accountId);
  expect((await guildLeaderboard()).leaders).toEqual([
    { rank: 1, name: 'Many', memberCount: 2, totalLifetimeXp: 1799, topLevel: 1 },
    { rank: 2, name: 'Alone', memberCount: 1, totalLifetimeXp: 1000, topLevel: 1 },
  ]);
});

it('ranks the contests by those who have fought in them', async () => {
  realm.addCharacter('Champion', 'mage', {
    arenaRating: 1700,
    arenaWins: 9,
    arenaDraws: 1,
    bgRating: 1484,
    bgLosses: 1,
  });
  realm.addCharacter('Novice', 'rogue', { arenaRating: 1484, arenaLosses: 1 });
  realm.addCharacter('Onlooker', 'rogue', { arena2v2Rating: 1500 });
  const ladder = async (format: string, contest = 'arena') => {
    const answer = await fetch(`${realm.url}/api/${contest}/leaderboard?format=${format}`);
    return answer.ok ? (await answer.json()).leaders : answer.status;
  };
  expect(await ladder('1v1')).toEqual([
    { name: 'Champion', class: 'mage', level: 1, rating: 1700, wins: 9, losses: 0, draws: 1 },
    { name: 'Novice', class: 'rogue', level: 1, rating: 1484, wins: 0, losses: 1, draws: 0 },
  ]);
  expect([await ladder('2v2'), await ladder('fiesta'), await ladder('x')]).toEqual([[], [], 404]);
  expect(await ladder('', 'battleground')).toEqual([
    { name: 'Champion', class: 'mage', level: 1, rating: 1484, wins: 0, losses: 1, draws: 0 },
  ]);
});

it('ranks an account by its character of most renown, and developers by their work', async () => {
  const [own, rival] = [heroes[5], heroes[6]];
  const second = realm.addCharacter('Second', 'mage', undefined, own.accountId);
  for (const [hero, renown] of [
    [own, 10],
    [rival, 20],
    [second, 30],
  ] as const)
    setColumn('renown', renown, hero);
  const standing = async () => {
    const { leaders, self } = await queriesOf(own).deedsLeaderboard();
    return [leaders.map(({ name }) => name), self?.rank];
  };
  expect(await standing()).toEqual([['Second', 'Al6'], 1]);
  await clientOf(own).deleteCharacter(second.characterId, 'Second');
  expect(await standing()).toEqual([['Al6', 'Al5'], 2]);

  for (const { accountId } of [own, heroes[1]])
    realm.store.profiles.change(accountId, { githubLogin: 'dev', mergedPrs: 15 });
  expect((await queriesOf(own).devLeaderboard()).leaders).toEqual([
    { rank: 1, login: 'dev', mergedPrs: 15, devTier: 3 },
  ]);
});

it('tells what a character has earned last, and how rare each deed is', async () => {
  const earned = ['prog_level_5', 'unheard_of', 'prog_level_10'];
  const own = realm.addCharacter('Proud', 'mage', {
    deedsEarned: Object.fromEntries(earned.map((id) => [id, ''])),
    reliquary: { illuminatedPages: ['mounts', 'no_page'], marks: ['slain:old_greyjaw', 'slain:nobody'] },
  });
  const { deedsRecent, deedsRarity } = queriesOf(own);
  expect(await deedsRecent()).toEqual(['prog_level_10', 'prog_level_5']);
  const { count } = realm.store.db.all<{ count: number }>('SELECT count(*) AS count FROM characters')[0];
  // Who can't earn any makes none rarer.
  realm.addCharacter('Lanca', 'paladin', {}, own.accountId, realm.running.realms.ofProfile(SECOND_PROFILE)?.name);
  const rare = ['prog_level_5', 'prog_level_10', 'page:mounts', 'mark:slain:old_greyjaw'];
  expect(await deedsRarity()).toEqual(Object.fromEntries(rare.map((id) => [id, 1 / count])));
  expect(await realmQueries(realm.url, own.token, heroes[0].characterId).deedsRecent()).toBeNull();
});

it('finds a short name among all that begin like it', async () => {
  realm.addCharacter('Al');
  const { searchCharacters } = queriesOf(heroes[0]);
  expect((await searchCharacters('aL'))[0]).toEqual({ name: 'Al', cls: 'warrior', level: 1 });
  expect(await searchCharacters('%')).toEqual([]);
});

it('publishes a card for anybody to see, and counts who registers through it', async () => {
  const [owner, other] = [heroes[10], heroes[11]];
  const api = clientOf(owner);
  const refused = [
    [other.characterId, png(1200, 630), 404],
    [owner.characterId, Buffer.from(MARKUP.repeat(3)), 400],
    [owner.characterId, png(1200, 631), 400],
    [owner.characterId, png(1200, 630, 2 * 1024 * 1024 + 1), 413],
  ] as const;
  for (const [id, file, status] of refused) await expect(api.uploadCard(id, file)).rejects.toMatchObject({ status });
  expect(await api.referralStats(owner.characterId)).toEqual({ slug: null, count: 0 });

  await api.uploadCard(owner.characterId, png(1200, 630));
  const newer = png(1200, 630, 99);
  const { url } = await api.uploadCard(owner.characterId, newer, MARKUP);
  for (const path of [url, '/c/al10']) {
    const page = await (await fetch(realm.url + path)).text();
    expect(page).not.toContain('<script');
    expect(page).toContain('&lt;script&gt;');
    expect(page).toContain('href="/?ref=al10"');
    const picture = await fetch(/"og:image" content="(.*?)"/.exec(page)?.[1] ?? '');
    expect(Buffer.from(await picture.arrayBuffer())).toEqual(newer);
  }
  for (const path of ['/p/nobody', '/c/Al1', '/c/%00']) expect((await fetch(realm.url + path)).status).toBe(404);

  await realm.client().register('newcomer', 'a long password', '', '', 'al10');
  expect(await api.referralStats(owner.characterId)).toEqual({ slug: 'al10', count: 1 });

  for (let count = refused.length + 2; count < 10; count++) await api.uploadCard(owner.characterId, newer);
  await expect(api.uploadCard(owner.characterId, newer)).rejects.toMatchObject({ status: 429 });
});

it('gives a piece of swag once, for its points', async () => {
  const api = clientOf(heroes[20]);
  realm.store.profiles.change(heroes[20].accountId, { points: 550, lifetimePoints: 750 });
  await expect(api.claimSwag('wallpapers')).rejects.toThrow('linked');
  realm.store.profiles.change(heroes[20].accountId, { discordName: 'al' });
  const claims = await Promise.allSettled([api.claimSwag('wallpapers'), api.claimSwag('wallpapers')]);
  expect(claims.map(({ status }) => status).sort()).toEqual(['fulfilled', 'rejected']);
  await expect(api.claimSwag('stickers')).rejects.toThrow('not enough points');
  await expect(api.claimSwag('mug')).rejects.toThrow('tier');
  expect((await api.communityStatus()).status).toMatchObject({
    points: 450,
    statusTier: 4,
    claimedSwagIds: ['wallpapers'],
  });
});
