// An account from its first day to its last, through the page's own client and a real realm.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { TOTP } from 'otpauth';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { defaultAppearance } from '../../../src/game/content/models/appearance';
import type { ApiClient } from '../../../src/game/session/api/apiClient';
import { APPLE_STAND_IN_PREFIX, MAX_SCREENSHOT_BYTES } from '../../../src/game/session/api/records';
import { refusals } from '../../../src/game/session/api/refusals';
import { type TestRealm, testRealm } from '../testRealm';
import { Table } from '../wire/testClients';

const MINUTE = 60_000;
const PASSWORD = 'wolves at the fence';
const EMAIL = 'orla@example.org';

let realm: TestRealm;
let api: ApiClient;

beforeEach(async () => {
  realm = await testRealm({ standIns: true });
  api = realm.client();
  await api.register('Orla', PASSWORD, EMAIL);
});
afterEach(() => realm.stop());

const refused = (call: Promise<unknown>, message: string, status?: number) =>
  expect(call).rejects.toMatchObject({ message, ...(status && { status }) });

async function signedIn(password = PASSWORD): Promise<ApiClient> {
  const client = realm.client();
  await client.login('orla', password);
  return client;
}

async function turnOnSecondFactor() {
  const { secret, otpauthUri } = await api.twoFactorSetup(PASSWORD);
  const codeAt = (steps = 0) => new TOTP({ secret }).generate({ timestamp: realm.running.now() + steps * 30_000 });
  const { recoveryCodes } = await api.twoFactorEnable(codeAt());
  return { secret, otpauthUri, codeAt, recoveryCodes };
}

const enterWorld = ({ token }: ApiClient, characterId: number) =>
  new Table(realm).dial({ token, characterId, accountId: 0 });

const resetTokenMailedTo = (email: string) => new URL(realm.linkMailedTo(email)).searchParams.get('reset') ?? '';

it('registers only what is sound, and a name once whatever its case', async () => {
  const cases = [
    ['ORLA', PASSWORD, EMAIL, refusals.usernameTaken],
    ['no', PASSWORD, EMAIL, refusals.usernameShape],
    ["x'; DROP--", PASSWORD, EMAIL, refusals.usernameShape],
    ['Bran', 'short', EMAIL, refusals.passwordShort],
    ['Bran', 'x'.repeat(129), EMAIL, refusals.passwordLong],
    ['Bran', PASSWORD, 'a@b.c\nBcc: d@e.f', refusals.emailInvalid],
  ];
  for (const [name, password, email, text] of cases)
    await refused(realm.client().register(name, password, email), text);
  const twins = await Promise.allSettled(['Bran', 'bran'].map((name) => realm.client().register(name, PASSWORD, '')));
  expect(twins.map(({ status }) => status).sort()).toEqual(['fulfilled', 'rejected']);
  expect(await api.getAccount()).toMatchObject({ username: 'Orla', email: EMAIL, twoFactorEnabled: false });
});

it('keeps a session through a restart, until logging out or for 30 days', async () => {
  const other = await signedIn();
  await realm.restart();
  await other.logout();
  await refused(other.getAccount(), refusals.notAuthenticated, 401);
  realm.advance(30 * 24 * 60 * MINUTE - 1);
  await api.getAccount();
  realm.advance(1);
  await refused(api.getAccount(), refusals.notAuthenticated, 401);
});

it('allows five guesses in a quarter of an hour, over all routes and however fast they come', async () => {
  await refused(realm.client().login('Nobody', PASSWORD), refusals.invalidCredentials, 401);
  await refused(api.changePassword('guess', 'another one'), refusals.currentPassword, 403);
  const guesses = Array.from({ length: 8 }, (_, n) => signedIn(`guess ${n}`).catch((error) => error.message));
  expect((await Promise.all(guesses)).filter((text) => text === refusals.invalidCredentials)).toHaveLength(4);
  await refused(signedIn(), refusals.tooManyFailed, 429);
  await refused(api.twoFactorSetup(PASSWORD), refusals.tooManyFailed);
  realm.advance(15 * MINUTE);
  await signedIn();
});

it('lets in with a new password whom guesses at the old one had shut out', async () => {
  await api.forgotPassword('orla');
  for (let guess = 0; guess < 5; guess++) await refused(signedIn('guess'), refusals.invalidCredentials);
  await refused(signedIn(), refusals.tooManyFailed);
  await api.resetPassword(resetTokenMailedTo(EMAIL), 'under the chapel');
  await signedIn('under the chapel');
});

it('asks for the second factor, and takes each code once', async () => {
  await refused(api.twoFactorEnable('123456'), refusals.twoFactorNotStarted);
  const { secret, otpauthUri, codeAt, recoveryCodes } = await turnOnSecondFactor();
  expect(otpauthUri).toContain(secret);
  expect(new Set(recoveryCodes.filter((code) => /^\w{4}-\w{4}-\w{4}$/.test(code))).size).toBe(10);
  await refused(api.twoFactorSetup(PASSWORD), refusals.twoFactorAlreadyOn);

  const phone = realm.client();
  const login = (code: string, recoveryCode = '') => phone.login('Orla', PASSWORD, '', code, recoveryCode);
  expect([await login(''), phone.token]).toEqual([{ twoFactorRequired: true }, '']);
  await refused(login(codeAt(0)), refusals.signInCode);
  await refused(login(codeAt(2)), refusals.signInCode);
  await login(codeAt(1));
  await refused(login(codeAt(1)), refusals.signInCode);
  await login('', recoveryCodes[0].toUpperCase());
  await refused(login('', recoveryCodes[0]), refusals.signInCode);
  // The right password in between has bought no further guesses.
  await refused(login('12345x'), refusals.signInCode);
  await refused(login('', recoveryCodes[1]), refusals.tooManyFailed);

  realm.advance(15 * MINUTE);
  await phone.twoFactorDisable(PASSWORD);
  expect(await login('')).toEqual({ twoFactorRequired: false });
});

it('with a new password ends the other sessions and their sockets', async () => {
  const { id } = await api.createCharacter('Brannoc', 'warrior');
  const thief = await signedIn();
  const socket = await enterWorld(thief, id);
  await api.forgotPassword('Orla');
  await api.changePassword(PASSWORD, 'rats in the mine');
  await socket.settle();
  expect(socket.sentAway).toBe(refusals.notAuthenticated);
  await refused(thief.getAccount(), refusals.notAuthenticated);
  await refused(api.resetPassword(resetTokenMailedTo(EMAIL), 'too late now'), refusals.invalidLink);
  await refused(signedIn(), refusals.invalidCredentials);
  await signedIn('rats in the mine');
  await api.getAccount();
});

it('resets a forgotten password by a link that works once, and leaves the second factor on', async () => {
  await turnOnSecondFactor();
  await api.forgotPassword('Nobody');
  expect(realm.mail()).toEqual([]);
  await api.forgotPassword('orla');
  realm.advance(60 * MINUTE);
  await refused(api.resetPassword(resetTokenMailedTo(EMAIL), 'an hour late'), refusals.invalidLink);

  await api.forgotPassword('orla');
  const token = resetTokenMailedTo(EMAIL);
  await refused(Object.assign(realm.client(), { token }).getAccount(), refusals.notAuthenticated);
  await refused(api.resetPassword(token, 'short'), refusals.passwordShort);
  const twice = await Promise.allSettled([1, 2].map(() => api.resetPassword(token, 'under the chapel')));
  expect(twice.map(({ status }) => status).sort()).toEqual(['fulfilled', 'rejected']);
  await refused(api.getAccount(), refusals.notAuthenticated);
  expect(await realm.client().login('Orla', 'under the chapel')).toEqual({ twoFactorRequired: true });
});

it('changes the address when the link sent to the new one is opened', async () => {
  await refused(api.changeEmail(PASSWORD, 'Orla@example.org'), refusals.emailUnchanged);
  await refused(api.changeEmail('guess', 'thief@example.org'), refusals.passwordIncorrect);
  await refused(api.setInitialEmail('thief@example.org'), refusals.emailAlreadySet, 409);
  await api.changeEmail(PASSWORD, 'new@example.org');
  expect(realm.mail().find((letter) => letter.startsWith(`To: ${EMAIL}`))).toContain('new@example.org');
  expect((await api.getAccount()).email).toBe(EMAIL);
  const link = realm.linkMailedTo('new@example.org');
  expect([(await fetch(link)).status, (await fetch(link)).status]).toEqual([200, 400]);
  expect((await api.getAccount()).email).toBe('new@example.org');
});

it('keeps a roster of ten, with names that differ by more than their case', async () => {
  const first = await api.createCharacter('éowen', 'mage', 2, { ...defaultAppearance, skinHue: 9000 }, true);
  expect(first).toMatchObject({ name: 'Éowen', level: 1, skin: 2, helmHidden: true, zoneId: 'eastbrook_vale' });
  expect([first.appearance?.skinHue, first.equipped.mainhand]).toEqual([360, expect.any(String)]);
  await refused(api.createCharacter('ÉOWEN', 'rogue'), refusals.nameTaken);
  await refused(api.createCharacter('R2', 'rogue'), refusals.characterName);
  await refused(api.createCharacter('Bran', 'king' as 'mage'), refusals.invalidClass);
  for (const letter of 'abcdefghi') await api.createCharacter(`Twin${letter}`, 'rogue');
  await refused(api.createCharacter('Eleventh', 'rogue'), refusals.characterLimit);

  const last = (await api.listCharacters())[9];
  await refused(api.deleteCharacter(last.id, 'Éowen'), refusals.deleteConfirm);
  await api.deleteCharacter(last.id, 'twini');
  expect((await api.createCharacter('Twini', 'druid')).id).toBeGreaterThan(last.id);
  expect(await api.projectStats()).toEqual({ characters_created: 11 });
  expect(await api.call('GET', 'public/characters/%C3%A9owen/sheet')).toMatchObject({
    name: 'Éowen',
    classLabel: 'Mage',
  });

  await realm.restart({ name: 'Renamed' });
  expect(await api.listCharacters()).toHaveLength(10);
  expect(await api.call('GET', 'realms')).toMatchObject({ current: 'Renamed', characters: { Renamed: 10 } });
  expect(await api.releases(1)).toHaveLength(1);
});

it('changes nothing of a character who is in the world, and redesigns one who has left', async () => {
  const { id } = await api.createCharacter('Brannoc', 'warrior', 3, defaultAppearance);
  await enterWorld(api, id);
  expect(await api.listCharacters()).toMatchObject([{ online: true }]);
  await refused(api.saveAppearance(id, defaultAppearance, true), refusals.characterOnline);
  await refused(api.deleteCharacter(id, 'Brannoc'), refusals.characterOnline);
  await refused(api.deactivateAccount('Orla', PASSWORD), refusals.charactersOnline);

  realm.live.world.setPlayerLevel(6, realm.live.pidOf(id));
  await realm.restart();
  await api.saveAppearance(id, { ...defaultAppearance, gender: 'female' }, true);
  expect(await api.listCharacters()).toMatchObject([{ online: false, level: 6, appearance: { gender: 'female' } }]);
  await enterWorld(api, id);
  const unit = realm.live.world.ctx.entities.get(realm.live.pidOf(id) ?? -1);
  expect(unit).toMatchObject({ level: 6, skin: 3, helmHidden: true, modularAppearance: { gender: 'female' } });
});

it('exports all that it knows but the secrets, and keeps no password, token or code as it was given', async () => {
  const { secret, recoveryCodes } = await turnOnSecondFactor();
  await api.createCharacter('Brannoc', 'warrior');
  const exported = await api.exportData();
  expect(exported).toMatchObject({
    account: { username: 'Orla', signIns: [{ address: '127.0.0.1' }] },
    characters: [{ name: 'Brannoc' }],
  });
  expect(realm.mail()).toHaveLength(1);

  const shown = JSON.stringify([exported, realm.mail(), realm.lines]);
  const files = readdirSync(realm.data).filter((name) => name.startsWith('realm.sqlite'));
  const stored = files.map((name) => readFileSync(join(realm.data, name), 'latin1')).join();
  expect(stored).toContain(EMAIL);
  for (const hidden of [PASSWORD, api.token, recoveryCodes[0]]) expect(shown + stored).not.toContain(hidden);
  for (const hidden of [secret, 'scrypt$']) expect(shown).not.toContain(hidden);
});

it('once deactivated has no way in', async () => {
  const { id } = await api.createCharacter('Brannoc', 'warrior');
  await refused(api.deactivateAccount('Bran', PASSWORD), refusals.usernameMismatch);
  await refused(api.deactivateAccount('orla', 'guess'), refusals.passwordIncorrect);
  const { guilds } = realm.store;
  const mate = realm.addCharacter('Mate').characterId;
  guilds.join(guilds.found('Watch', id) ?? 0, mate);
  expect(await api.exportData()).toMatchObject({ characters: [{ guild: 'Watch', friends: [] }] });
  await refused(api.deactivateAccount('orla', PASSWORD), refusals.accountLeadsGuild);
  guilds.leave(mate);
  await api.deactivateAccount('orla', PASSWORD);
  await refused(api.getAccount(), refusals.notAuthenticated);
  await refused(signedIn('guess'), refusals.invalidCredentials);
  await refused(signedIn(), refusals.deactivated);
  await refused(api.call('GET', 'public/characters/Brannoc/sheet'), refusals.characterNotFound);
  const sent = realm.mail().length;
  await api.forgotPassword('Orla');
  expect(realm.mail()).toHaveLength(sent);
});

it('lets an outside identity make an account or join one, only where stand-ins run', async () => {
  const apple = (client: ApiClient, name: string) => client.appleLogin(APPLE_STAND_IN_PREFIX + name, name);
  const stranger = realm.client();
  const choice = await apple(stranger, 'Orla');
  expect([choice.choose, stranger.token]).toEqual([true, '']);
  await stranger.appleLoginNew(choice.linkToken);
  expect(stranger).toMatchObject({ username: expect.stringMatching(/^Orla\d{4}$/), emailMissing: true });
  await refused(realm.client().appleLoginNew(choice.linkToken), refusals.invalidLink);
  await refused(realm.client().login(stranger.username, ''), refusals.invalidCredentials);

  const { codeAt } = await turnOnSecondFactor();
  const owner = realm.client();
  const { linkToken } = await apple(owner, 'Her phone');
  await refused(owner.appleLoginLink(linkToken, 'Orla', 'guess'), refusals.invalidCredentials);
  expect(await owner.appleLoginLink(linkToken, 'Orla', PASSWORD)).toEqual({ twoFactorRequired: true });
  await owner.appleLoginLink(linkToken, 'Orla', PASSWORD, codeAt(1));
  expect(await apple(realm.client(), 'her phone')).toMatchObject({ choose: false, username: 'Orla' });

  expect(await api.standIns()).toContain('apple');
  await realm.restart({ standIns: false });
  expect(await realm.client().standIns()).toEqual([]); // a page remembers what it has been told
  await refused(apple(realm.client(), 'her phone'), refusals.notFound, 404);
});

it('takes five bug reports an hour, and their words even when the picture is too large', async () => {
  const picture = (bytes: number) => `data:image/jpeg;base64,${Buffer.alloc(bytes, 1).toString('base64')}`;
  const report = (screenshot: string | null, description = 'A wolf stands in the well.') =>
    api.submitBugReport({ description, screenshot, meta: { preset: 2 } });
  await refused(report(null, '  '), refusals.describeBug);
  await refused(report(null, 'x'.repeat(2001)), refusals.invalidRequest);
  const sent = [MAX_SCREENSHOT_BYTES, MAX_SCREENSHOT_BYTES + 1, 9 * MAX_SCREENSHOT_BYTES].map(picture);
  const stored = [];
  for (const screenshot of [...sent, 'javascript:alert(1)', null])
    stored.push((await report(screenshot)).screenshotStored);
  expect(stored).toEqual([true, false, false, false, false]);
  await expect(report(null)).rejects.toMatchObject({
    code: 'rate_limit.exceeded',
    params: { retryAfterSeconds: 3600 },
  });
  realm.advance(60 * MINUTE);
  await report(null);
});
