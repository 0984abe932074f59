// What the staff reads of people and guilds, and the rest of what it may change about them.
import { expect, it } from 'vitest';
import { jailOrigin } from '../../../src/game/content/instances/jail';
import { delveSlotOrigin } from '../../../src/game/content/instances/space';
import { refusals } from '../../../src/game/session/api/refusals';
import { layTable } from '../wire/testClients';
import { adminRoutes } from './adminApi';
import { TestConsole } from './testConsole';

const because = { reason: 'as agreed' };
const REFUSED = [refusals.notPermitted, refusals.staffProtected, refusals.ownCharacter];

it('shows what players say of each other as the words that they are, until somebody has dealt with it', async () => {
  const table = await layTable();
  const { realm } = table;
  const staff = TestConsole.of(realm, 'Warden', 'moderator');
  const [orla, bran] = [await table.join('Orla'), await table.join('Bran')];
  const details = '<img src=x onerror=alert(1)>';
  await Object.assign(realm.client(), { token: bran.token }).reportPlayer({
    reporterCharacterId: bran.characterId,
    targetCharacterName: 'Orla',
    reason: 'spam',
    details,
  });
  const queue = async () => (await staff.get('moderation/queue')).rows;
  expect(await queue()).toMatchObject([
    { accountId: orla.accountId, openReports: 1, latestReason: 'spam', online: true, characterNames: ['Orla'] },
  ]);
  const { reports, characters } = await staff.get(`accounts/${orla.accountId}`);
  expect([reports[0].details, characters[0]]).toMatchObject([details, { name: 'Orla', online: true }]);
  // However many have come later, and are closed.
  const { playerReports, characters: rows } = realm.store;
  const [reporter, target] = [bran, orla].map(({ characterId }) => rows.byId(characterId));
  if (reporter && target) playerReports.add(reporter, target, 'spam', '');
  playerReports.close(reports[0].id + 1, staff.accountId, '');
  expect(playerReports.against(orla.accountId, 1)).toMatchObject([{ id: reports[0].id }]);
  await staff.post(`moderation/reports/${reports[0].id}/close`, because);
  expect(await queue()).toEqual([]);
  expect(await staff.ask('POST', `moderation/reports/${reports[0].id}/close`, because)).toMatchObject({ status: 409 });
  expect((await staff.get('moderation/history')).rows).toMatchObject([
    { action: 'close_report', username: 'Orla_account' },
  ]);
});

it('says of whoever is in an instance from which land he has come', async () => {
  const table = await layTable();
  const staff = TestConsole.of(table.realm, 'Warden', 'viewer');
  const unit = table.unitOf(await table.join('Orla'));
  const seen = async () => {
    const [{ zone, location }] = (await staff.get('online')).players;
    return [zone, location.kind];
  };
  expect(await seen()).toEqual(['eastbrook_vale', 'overworld']);
  Object.assign(unit.pos, delveSlotOrigin(0, 1));
  expect(await seen()).toEqual(['eastbrook_vale', 'delve']);
  Object.assign(unit.pos, jailOrigin);
  expect((await seen())[1]).toBe('jail');
});

it('tells the keeper when the realm needs him', async () => {
  const table = await layTable();
  const staff = TestConsole.of(table.realm, 'Warden', 'viewer');
  const health = async () => (await staff.get('overview')).health;
  const fine = { disk: { isWell: true }, copy: { isWell: true, day: null }, tick: { isWell: true } };
  expect(await health()).toMatchObject(fine);
  table.realm.store.room.freeBytes = () => 1000;
  expect(await health()).toMatchObject({ ...fine, disk: { isWell: false, freeBytes: 1000 } });
});

it('finds people by any part of a name, and takes no sign of a search for more than itself', async () => {
  const table = await layTable();
  const staff = TestConsole.of(table.realm, 'Warden', 'viewer');
  for (const name of ['Orla', 'Gorlan', 'Bran']) table.realm.addCharacter(name, 'mage', { level: name.length });
  const names = async (query: string) =>
    (await staff.get(`characters?${query}`)).rows.map(({ name }: { name: string }) => name);
  expect(await names('search=ORLA')).toEqual(['Gorlan', 'Orla']);
  expect(await names('sort=name&dir=asc')).toEqual(['Bran', 'Gorlan', 'Orla']);
  expect([await names('search=%25'), await names('search=_')]).toEqual([[], []]);
  // By the class that his player knows him by.
  table.realm.addCharacter('Toma', 'paladin', undefined, undefined, 'Eastbrook KAL7');
  expect((await staff.get('characters?search=toma')).rows).toMatchObject([{ name: 'Toma', class: 'lancer' }]);
  for (const list of ['characters', 'accounts'])
    expect(await staff.ask('GET', `${list}?sort=level;DROP TABLE accounts`)).toMatchObject({ status: 400 });
  const { account } = await staff.get(`accounts/${table.realm.store.accounts.byName('Orla_account')?.id}`);
  // A viewer sees no addresses, not even those that were blocked.
  expect([account.lastLoginIp, account.recentSessions]).toEqual([null, []]);
  const chief = TestConsole.of(table.realm, 'Chief', 'admin');
  await chief.post('blocked-ips', { ip: '2001:DB8:0:0::7', expiresAt: null });
  const subjects = async (reader: TestConsole) =>
    (await reader.get('moderation/history')).rows.map(({ subject }: { subject: string }) => subject);
  expect([await subjects(chief), await subjects(staff)]).toEqual([['2001:db8::7'], ['']]);
});

it('renames a guild and empties a slot of its bank, as long as that holds what was meant', async () => {
  const table = await layTable();
  const staff = TestConsole.of(table.realm, 'Warden', 'admin');
  const orla = await table.join('Orla');
  orla.session.guildCreate('Night Owls');
  await table.step();
  const { id } = (await staff.get('guilds?search=owl')).rows[0];
  table.world.ctx.cfg.goodsKeeper
    ?.guildBankOf(orla.session.player.id)
    ?.state.inventory.push({ itemId: 'wolf_fang', count: 5 });
  const purge = (itemId: string) => staff.ask('POST', `guilds/${id}/bank-purge`, { ...because, slot: 0, itemId });
  expect((await purge('linen_cloth')).status).toBe(409);
  expect((await purge('wolf_fang')).status).toBe(200);
  expect(table.realm.store.goods.guildBank(id).inventory).toEqual([]);
  expect((await staff.get(`guilds/${id}`)).log).toMatchObject([{ op: 'admin_purge', itemId: 'wolf_fang', count: 5 }]);
  await staff.post(`guilds/${id}/rename`, { ...because, name: 'Day Owls' });
  await table.step(2);
  expect(orla.session.socialInfo?.guild?.name).toBe('Day Owls');
});

it('marks streamers only with links to their own platforms, and leaves passwords to administrators', async () => {
  const table = await layTable();
  const staff = TestConsole.of(table.realm, 'Warden', 'moderator');
  const orla = await table.join('Orla');
  const mark = (twitch: string) =>
    staff.ask('POST', `accounts/${orla.accountId}/streamer`, { streamer: true, links: { twitch } });
  for (const link of [
    'javascript:alert(1)',
    'http://twitch.tv/a',
    'https://twitch.tv.evil.example/a',
    'https://x.com/a',
  ])
    expect([link, (await mark(link)).status]).toEqual([link, 400]);
  expect((await mark('https://www.twitch.tv/orla')).status).toBe(200);
  expect(table.unitOf(orla).streamerLinks).toEqual({ twitch: 'https://www.twitch.tv/orla' });
  // Without the mark the links are kept, and shown to nobody.
  const links = { twitch: 'https://twitch.tv/orla2' };
  await staff.post(`accounts/${orla.accountId}/streamer`, { streamer: false, links });
  expect(table.unitOf(orla).streamerLinks).toBeUndefined();
  expect((await staff.get(`accounts/${orla.accountId}`)).account).toMatchObject({
    isStreamer: false,
    streamerLinks: links,
  });
  await staff.post(`accounts/${orla.accountId}/ai`, { ai: true });
  expect(table.unitOf(orla).aiAccount).toBe(true);

  const chief = TestConsole.of(table.realm, 'Chief', 'admin');
  expect(
    await staff.ask('POST', `accounts/${orla.accountId}/reset-password`, { ...because, password: 'secret' }),
  ).toMatchObject({ status: 403 });
  await chief.post(`accounts/${orla.accountId}/reset-password`, { ...because, password: 'a new secret' });
  await table.step();
  expect(orla.reports).toEqual([refusals.notAuthenticated]);
  expect(JSON.stringify((await chief.get('moderation/history')).rows)).not.toContain('a new secret');
});

it('writes down what has changed, and nothing that nobody did', async () => {
  const { realm } = await layTable();
  const staff = ['Chief', 'Second'].map((name) => TestConsole.of(realm, name, 'admin'));
  const at = `accounts/${realm.addCharacter('Orla').accountId}`;
  const links = { twitch: 'https://twitch.tv/orla' };
  // The second still has the page as it was before the first.
  for (const [path, body] of [
    [`${at}/streamer`, { streamer: false, links: {} }],
    [`${at}/streamer`, { streamer: false, links }],
    [`${at}/streamer`, { streamer: true, links }],
    [`${at}/ai`, { ai: false }],
    [`moderation/${at}/chat-rate-limit`, { ...because, messages: 1, windowMinutes: 5 }],
    [`moderation/${at}/lift-chat-rate-limit`, because],
    [`moderation/${at}/unban`, because],
    ['staff/grant', { username: 'Chief', role: 'admin' }],
  ] as const)
    for (const one of staff) await one.post(path, body);
  const { rows } = await staff[0].get('moderation/history');
  expect(rows.map(({ action, adminUsername }: Record<string, string>) => `${adminUsername}: ${action}`)).toEqual(
    ['lift_chat_rate_limit', 'chat_rate_limit', 'mark_streamer', 'streamer_links'].map((action) => `Chief: ${action}`),
  );
});

it('lets a moderator do nothing to the staff or for himself, whatever the deed', async () => {
  const table = await layTable();
  const { store, running } = table.realm;
  const staff = TestConsole.of(table.realm, 'Warden', 'moderator');
  const chief = TestConsole.of(table.realm, 'Chief', 'admin');
  const body = {
    ...because,
    expiresAt: new Date(running.now() + 1e6).toISOString(),
    seconds: 3600,
    durationHours: 1,
    ip: '10.0.0.7',
    messages: 1,
    windowMinutes: 1,
    ai: true,
    streamer: true,
    links: {},
    name: 'Day Owls',
    slot: 0,
    itemId: 'wolf_fang',
    count: 1,
    professionId: 'mining',
    effectId: 'gatherers_cache',
  };
  const reporter = store.characters.byId(table.realm.addCharacter('Bran').characterId);
  const idsOf = (name: string, { accountId }: TestConsole) => {
    const { characterId } = table.realm.addCharacter(name, 'mage', {}, accountId);
    const target = store.characters.byId(characterId);
    if (reporter && target) store.playerReports.add(reporter, target, 'spam', '');
    store.accounts.noteSignIn(accountId, body.ip);
    return {
      accounts: accountId,
      characters: characterId,
      guilds: store.guilds.found(`${name} and friends`, characterId),
      reports: store.playerReports.against(accountId, 1)[0].id,
    };
  };
  // These are about nobody of the staff.
  const harmless = ['chat-filter/add', 'chat-filter/remove', 'accounts/:id/note', 'blocked-ips/remove'];
  for (const ids of [idsOf('Cora', chief), idsOf('Wim', staff)])
    for (const { path, access } of adminRoutes) {
      if (access !== 'moderation.act' || harmless.includes(path)) continue;
      const at = path.replace(/(\w+)\/:id/, (_, kind: keyof typeof ids) => `${kind}/${ids[kind]}`);
      expect([path, (await staff.ask('POST', at, body)).error]).toEqual([path, expect.toBeOneOf(REFUSED)]);
    }
  expect(store.adminHistory.page(1, 0).total).toBe(0);
  // Who manages the staff may, but for gifts to himself and what takes a role away first.
  const own = `moderation/characters/${store.characters.named('Cora')?.id}`;
  expect(await chief.ask('POST', `${own}/restore-item`, body)).toMatchObject({ error: refusals.ownCharacter });
  expect(await chief.ask('POST', `${own}/force-rename`, body)).toMatchObject({ error: refusals.staffProtected });
  await chief.post(`accounts/${staff.accountId}/streamer`, body);
});

it('keeps the banned, and those at a banned address, out of the daily contest', async () => {
  const table = await layTable({ standIns: true });
  const staff = TestConsole.of(table.realm, 'Warden', 'admin');
  const { accountId } = table.realm.addCharacter('Orla');
  table.realm.store.accounts.noteSignIn(accountId, '10.0.0.7');
  const reason = async () => (await table.realm.running.dailyRewards.eligibilityOf(accountId)).reason;
  const at = `moderation/accounts/${accountId}`;
  expect(await reason()).toBe('no_wallet');
  await staff.post(`${at}/daily-rewards-ban`, { ...because, durationHours: 1 });
  expect(await reason()).toBe('banned');
  await staff.post(`${at}/lift-daily-rewards-ban`, because);
  await staff.post(`${at}/daily-rewards-ip-ban`, { ...because, ip: '10.0.0.7' });
  expect(await reason()).toBe('banned');
  await staff.post(`${at}/daily-rewards-ip-unban`, { ...because, ip: '10.0.0.7' });
  expect(await reason()).toBe('no_wallet');
});
