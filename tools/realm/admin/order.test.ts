// Each deed of the staff as the player meets it.
import { expect, it, onTestFinished } from 'vitest';
import type { InventoryEntry } from '../../../src/game/content/items/item';
import { itemDefs } from '../../../src/game/content/items/itemDefs';
import { refusals, suspendedUntil } from '../../../src/game/session/api/refusals';
import { chatMessages } from '../../../src/game/sim/chat/messages';
import { CHEATER_MARK } from '../../../src/game/sim/dev/cheaterMark';
import { placeOnGround } from '../../../src/game/sim/movement/ground';
import { worldMessages } from '../../../src/game/sim/world/worldMessages';
import { layTable, type Player, type Table, TestSocket } from '../wire/testClients';
import { TestConsole } from './testConsole';

const HOUR = 3_600_000;
const because = { reason: 'as agreed' };

async function open() {
  const table = await layTable();
  return { table, staff: TestConsole.of(table.realm, 'Warden', 'admin') };
}

const ahead = ({ realm }: Table, ms: number) => new Date(realm.running.now() + ms).toISOString();

/** What he has read since the last asking. */
const read = ({ events }: Player): string[] =>
  events.splice(0).flatMap((event) => (event.type === 'log' || event.type === 'error' ? [event.text] : []));

async function say(table: Table, { session }: Player, line: string): Promise<void> {
  session.chat(line);
  // No faster than a hand writes.
  await table.step(10);
}

it('shuts a player out at once, for as long as it says', async () => {
  const { table, staff } = await open();
  const { realm } = table;
  const orla = await table.join('Orla');
  const at = `moderation/accounts/${orla.accountId}`;
  const expiresAt = ahead(table, HOUR);
  await staff.post(`${at}/suspend`, { ...because, expiresAt });
  await table.step(2);
  const sentence = suspendedUntil(new Date(expiresAt));
  expect([orla.reports, realm.live.playerCount]).toEqual([[sentence], 0]);
  expect((await table.dial(orla)).sentAway).toBe(sentence);
  const client = Object.assign(realm.client(), { token: orla.token });
  const asked = () => client.listCharacters().then(({ length }) => length);
  await expect(asked()).rejects.toMatchObject({
    status: 403,
    message: refusals.suspended,
    code: 'moderation.suspended_until',
    params: { date: expiresAt },
  });
  await realm.restart();
  await expect(asked()).rejects.toMatchObject({ status: 403 });
  // It ends by itself.
  realm.advance(HOUR);
  expect(await asked()).toBe(1);

  await staff.post(`${at}/ban`, because);
  await expect(asked()).rejects.toMatchObject({ message: refusals.banned });
  await staff.post(`${at}/unban`, because);
  expect(await asked()).toBe(1);
  const { history } = await staff.get(`accounts/${orla.accountId}`);
  expect(
    history.map(({ action, reason, adminUsername }: Record<string, string>) => [action, reason, adminUsername]),
  ).toEqual(['unban', 'ban', 'suspend'].map((action) => [action, because.reason, 'Warden']));
});

it('lets nobody hear who is muted, is counted out, or writes what is not to be read', async () => {
  const { table, staff } = await open();
  const orla = await table.join('Orla', 'warrior', { copper: 1000 });
  const bran = await table.join('Bran');
  const at = `moderation/accounts/${orla.accountId}`;
  const heard = async (line: string) => {
    read(bran);
    await say(table, orla, line);
    return read(bran);
  };
  await staff.post(`${at}/chat-mute`, { ...because, expiresAt: ahead(table, HOUR) });
  await table.step(2);
  expect(read(orla)).toEqual([chatMessages.muted.replace('{time}', '60 minutes')]);
  for (const line of ['hello', '/w Bran hello', '/y hello', '/wave', '!lfg hello'])
    expect(await heard(line)).toEqual([]);
  expect(read(orla)).toContain(chatMessages.muted.replace('{time}', '60 minutes'));
  await say(table, orla, '/played');
  expect(read(orla).join()).toMatch(/played/i);
  // Nor does she write to them; an empty letter can still carry a parcel.
  const { ctx, entities } = table.world;
  const mailbox = entities.get([...ctx.postOffice.mailboxIds][0]);
  if (mailbox) placeOnGround(ctx, mailbox, table.unitOf(orla).pos.x, table.unitOf(orla).pos.z);
  orla.session.mailSend('Bran', '', 'hello', 1, []);
  orla.session.mailSend('Bran', '', '', 1, []);
  await table.step(2);
  expect(ctx.postOffice.mail.filter(({ senderName }) => senderName === 'Orla').map(({ body }) => body)).toEqual(['']);
  await staff.post(`${at}/lift-chat-mute`, because);

  await staff.post(`${at}/chat-rate-limit`, { ...because, messages: 1, windowMinutes: 5 });
  expect([await heard('/general one'), await heard('/general two'), await heard('three')]).toEqual([
    ['[General] Orla: one'],
    [],
    ['Orla says: three'],
  ]);

  for (const [list, word] of [
    ['masked', 'Fudge'],
    ['masked', 'fudge and fudge'],
    ['masked', 'half-wit [c++]'],
    ['masked', 'cặc'],
    ['masked', '傻逼'],
    ['masked', 'カス'],
    ['stopped', '개'],
    ['stopped', 'Grûbber'],
  ])
    await staff.post('chat-filter/add', { list, word });
  expect([await heard('fúdge and fudges'), await heard('You GRUBBER!')]).toEqual([['Orla says: ***** and fudges'], []]);
  expect(await heard('a half-wit [c++]!')).toEqual([`Orla says: a ${'*'.repeat(14)}!`]);
  expect(await heard('các bạn cac 你是傻逼吗 ガス欠 객실')).toEqual(['Orla says: các bạn *** 你是**吗 ガス欠 객실']);
  await heard('grubber');
  expect(await heard('and now?')).toEqual([]);
  const { chat } = await staff.get(`accounts/${orla.accountId}`);
  expect([chat.chatStrikes, chat.violations.map(({ action }: { action: string }) => action)]).toEqual([
    2,
    ['muted', 'warned'],
  ]);
  const client = Object.assign(table.realm.client(), { token: bran.token });
  await expect(client.createCharacter('Grubber', 'mage')).rejects.toMatchObject({
    message: refusals.characterNameNotAllowed,
  });
  bran.session.guildCreate('Grubber Owls');
  await table.step();
  expect([read(bran), table.unitOf(bran).guild]).toEqual([[chatMessages.nameStopped], '']);
});

it('lets a household say only so much to strangers, and all that it likes to friends', async () => {
  const table = await layTable({ proxies: ['127.0.0.1'] });
  onTestFinished(() => {
    TestSocket.address = '';
  });
  const stranger = await table.join('Bran');
  TestSocket.address = '192.0.2.7';
  const household: Player[] = [];
  for (const letter of 'abcde') household.push(await table.join(`Twin${letter}`));
  const [first] = household;
  const { people } = table.realm.store;
  const heard = async (listener: Player, line: string, speakers = household) => {
    read(listener);
    for (const { session } of speakers) for (let time = 0; time < 10; time++) session.chat(line);
    await table.step();
    return read(listener).filter((text) => text.endsWith('boo')).length;
  };
  expect(await heard(stranger, 'boo')).toBe(40);
  expect(read(household[4])).toContain(chatMessages.tooFast);
  // A second later.
  await table.step(19);
  expect(await heard(stranger, '/w Bran boo')).toBe(8);
  await table.step(100);
  await heard(stranger, 'boo', household.slice(1));
  people.befriend(first.characterId, stranger.characterId);
  expect(await heard(stranger, '/w Bran boo', [first])).toBe(10);
});

it('brands a cheater for as long as he plays, whatever happens to him', async () => {
  const { table, staff } = await open();
  const orla = await table.join('Orla');
  const at = `moderation/accounts/${orla.accountId}`;
  const isBranded = () => table.unitOf(orla).auras.some(({ id }) => id === CHEATER_MARK);
  await staff.post(`${at}/cheater-mark`, { ...because, seconds: 3600 });
  expect(isBranded()).toBe(true);
  table.unitOf(orla).auras.length = 0;
  await table.step(20);
  expect([isBranded(), orla.session.player.cheaterMark]).toEqual([true, true]);
  const left = async () => (await staff.get(`accounts/${orla.accountId}`)).account.cheaterMark?.secondsRemaining;
  expect(await left()).toBe(3599);
  table.realm.advance(10 * HOUR);
  expect(await left()).toBe(3599);
  await staff.post(`${at}/lift-cheater-mark`, because);
  expect([isBranded(), await left()]).toEqual([false, undefined]);
});

it('gives an item back exactly once, be its owner here or away, and after a kill', async () => {
  const { table, staff } = await open();
  const { realm } = table;
  const here = await table.join('Orla');
  const away = realm.addCharacter('Bran', 'warrior', {});
  const count = (saved: { inventory?: unknown } | null) =>
    ((saved?.inventory ?? []) as InventoryEntry[]).reduce(
      (sum, { itemId, count: held }) => sum + (itemId === 'wolf_fang' ? held : 0),
      0,
    );
  const body = { ...because, itemId: 'wolf_fang', count: 3 };
  await staff.post(`moderation/characters/${here.characterId}/restore-item`, body);
  await staff.post(`moderation/characters/${away.characterId}/restore-item`, { ...body, itemId: 'Wolf fang' });
  // What the file has at this moment is all that a killed realm would find.
  expect([count(table.savedOf(here)), count(table.savedOf(away))]).toEqual([3, 3]);
  await table.step(700);
  expect(count(table.savedOf(here))).toBe(3);
  for (const bad of [{ count: 21 }, { itemId: 'no_such' }, { reason: ' ' }])
    expect(
      await staff.ask('POST', `moderation/characters/${here.characterId}/restore-item`, { ...body, ...bad }),
    ).toMatchObject({
      status: 400,
    });
  expect(count(table.savedOf(here))).toBe(3);
  const twins = { ...body, itemId: itemDefs.boundstone_helm.name };
  expect(await staff.ask('POST', `moderation/characters/${here.characterId}/restore-item`, twins)).toMatchObject({
    status: 400,
    error: expect.stringContaining('boundstone_helm or heroic_boundstone_helm'),
  });
  const part = { ...body, itemId: 'wolf fa' };
  expect(await staff.ask('POST', `moderation/characters/${here.characterId}/restore-item`, part)).toMatchObject({
    status: 400,
    error: expect.stringContaining(itemDefs.wolf_fang.name),
  });

  const charm = { ...because, professionId: 'mining', effectId: 'gatherers_cache' };
  for (const one of [here, away]) {
    await staff.post(`moderation/characters/${one.characterId}/restore-slot`, charm);
    expect(table.savedOf(one)?.toolEffectSlots).toMatchObject({ mining: { effectId: charm.effectId } });
  }
});

it('keeps a character out until he has another name', async () => {
  const { table, staff } = await open();
  const { realm } = table;
  const orla = await table.join('Orla');
  const client = Object.assign(realm.client(), { token: orla.token });
  await expect(client.renameCharacter(orla.characterId, 'Maren')).rejects.toMatchObject({ status: 409 });
  const made = { itemId: 'gathering_sickle', count: 1, instance: { signer: 'Orla' } };
  table.world.ctx.players.get(orla.session.playerId)?.inventory.push(made);
  await staff.post(`moderation/characters/${orla.characterId}/force-rename`, because);
  await table.step(2);
  expect(orla.reports).toEqual([refusals.renameOrdered]);
  expect((await table.dial(orla)).sentAway).toBe(refusals.renameFirst);
  expect((await client.listCharacters())[0].mustRename).toBe(true);
  expect(await client.renameCharacter(orla.characterId, 'Maren')).toMatchObject({ name: 'Maren' });
  await expect(client.renameCharacter(orla.characterId, 'Again')).rejects.toMatchObject({
    message: refusals.renameNotPermitted,
  });
  expect(table.savedOf(orla)?.inventory).toContainEqual({ ...made, instance: { signer: 'Maren' } });
  const socket = await table.dial(orla);
  await table.step();
  expect(socket.sentAway).toBeUndefined();
});

it('turns an address away, but never the own one', async () => {
  const { table, staff } = await open();
  expect(await staff.ask('POST', 'blocked-ips', { ip: '127.0.0.1', expiresAt: null })).toMatchObject({ status: 409 });
  expect(await staff.ask('POST', 'blocked-ips', { ip: '10.0.0.1; x', expiresAt: null })).toMatchObject({ status: 400 });
  const orla = await table.join('Orla');
  table.realm.store.addresses.block('127.0.0.1', staff.accountId, '', null);
  expect((await table.dial(orla)).sentAway).toBe(refusals.rejected);
  await expect(table.realm.client().register('Bran', 'wolves at the fence', '')).rejects.toMatchObject({ status: 403 });
  await staff.post('blocked-ips/remove', { ip: '127.0.0.1' });
  await table.realm.client().register('Bran', 'wolves at the fence', '');

  // At home he has another long address each day, and many networks.
  const mate = table.realm.addCharacter('Mate');
  for (const [n, { accountId }] of [orla, mate].entries())
    table.realm.store.accounts.noteSignIn(accountId, `2001:db8:0:${7 + n}::1`);
  expect((await staff.get('shared-ips')).rows).toMatchObject([{ accountCount: 2 }]);
  expect((await staff.get('ip?ip=2001:db8:0:9::1')).accounts).toHaveLength(2);
  // One that ends by itself.
  await staff.post('blocked-ips', { ip: '2001:db8:0:9::1', expiresAt: ahead(table, HOUR) });
  table.realm.advance(HOUR);
  await staff.post('blocked-ips', { ip: '2001:db8:0:7::1', expiresAt: null });
  const blocked = () => ['2001:db8:0:8::2', '2001:db8:0:107::1'].map((ip) => table.realm.store.addresses.isBlocked(ip));
  expect(blocked()).toEqual([true, false]);
  await staff.post('blocked-ips/remove', { ip: '2001:db8:0:8::2' });
  expect(blocked()).toEqual([false, false]);
  const { rows } = await staff.get('moderation/history');
  expect(rows.slice(0, 2).map(({ action, subject }: Record<string, string>) => `${action} ${subject}`)).toEqual([
    'unblock_ip 2001:db8:0:7::1',
    'block_ip 2001:db8:0:7::1',
  ]);
});

it('finds who commands like a clock, until the threshold is raised', async () => {
  const { table, staff } = await open();
  const [clock, hand] = [await table.join('Clock'), await table.join('Hand')];
  for (let round = 0; round < 60; round++) {
    clock.session.targetEntity(null);
    if (round % 3 === 0 || round % 7 === 0) hand.session.targetEntity(null);
    await table.step(4);
  }
  const found = async () => (await staff.get('suspicious-players')).players.map(({ name }: { name: string }) => name);
  expect(await found()).toEqual(['Clock']);
  await staff.post('antibot-config', {
    overrides: { 'threshold.evenness': 100, 'threshold.commandsPerMinute': 7200 },
    note: 'too strict',
  });
  table.realm.advance(1000);
  clock.session.targetEntity(null);
  await table.step();
  expect(await found()).toEqual([]);
  const { entries } = await staff.get('antibot-config/history');
  expect(entries).toMatchObject([{ note: 'too strict', beforeData: {}, afterData: { 'threshold.evenness': 100 } }]);
  expect(await staff.ask('POST', 'antibot-config', { overrides: { sensitivity: 'x' }, note: '' })).toMatchObject({
    status: 400,
  });
});

it('lets the staff look over a player’s shoulder, and say nothing meanwhile', async () => {
  const { table, staff } = await open();
  const orla = await table.join('Orla');
  const { accountId } = staff;
  const warden = table.open(table.realm.addCharacter('Watcher', 'mage', undefined, accountId), 'mage');
  await table.step();
  await say(table, orla, '/spectate Watcher');
  expect([read(orla).join(), orla.session.spectating]).toEqual([expect.stringContaining('Unknown command'), null]);

  const own = warden.session.player.id;
  await say(table, warden, '/spectate orla');
  const shown = () => [warden.session.spectating, warden.session.player.name];
  expect(shown()).toEqual(['Orla', 'Orla']);
  read(orla);
  await say(table, warden, 'boo');
  warden.socket.say({ cmd: 'chat', text: 'boo' });
  await say(table, orla, 'is somebody there?');
  expect([read(orla), read(warden)]).toEqual([['Orla says: is somebody there?'], ['Orla says: is somebody there?']]);
  orla.session.guildCreate('The Watched');
  await table.step();
  await say(table, warden, '/unspectate');
  expect([...shown(), warden.session.player.id]).toEqual([null, 'Watcher', own]);
  expect(warden.session.socialInfo?.guild).toBeNull();

  await say(table, warden, '/spectate orla');
  await TestConsole.of(table.realm, 'Chief', 'admin').post(`staff/${accountId}/revoke`, { role: 'admin' });
  await table.step();
  expect(shown()).toEqual([null, 'Watcher']);

  // A moderator may watch players, but not the staff.
  table.realm.store.accounts.grant(accountId, 'moderator');
  table.realm.store.accounts.grant(orla.accountId, 'viewer');
  await say(table, warden, '/spectate orla');
  expect([shown(), read(warden).at(-1)]).toEqual([[null, 'Watcher'], worldMessages.cannotDoThat]);
  table.realm.store.accounts.revoke(orla.accountId, 'viewer');

  await say(table, warden, '/spectate orla');
  orla.session.logout();
  await table.step(2);
  expect(shown()).toEqual([null, 'Watcher']);
  const { rows } = await staff.get('moderation/history');
  expect(rows).toMatchObject([{ action: 'spectate', subject: 'Orla' }, { action: 'revoke_role' }, {}, {}]);
});
