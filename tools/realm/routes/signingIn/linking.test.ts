// Wallets and accounts elsewhere: how they come to belong to an account here, and what its characters show of them.
import { createHash } from 'node:crypto';
import { afterAll, beforeAll, expect, it } from 'vitest';
import type { ApiClient } from '../../../../src/game/session/api/apiClient';
import type { ProviderLoginResult } from '../../../../src/game/session/api/records';
import { refusals } from '../../../../src/game/session/api/refusals';
import { linkWallet, TestWallet } from '../../money/testWallet';
import { type TestCharacter, type TestRealm, testRealm } from '../../testRealm';

let realm: TestRealm;
beforeAll(async () => {
  realm = await testRealm({ standIns: true });
});
afterAll(() => realm.stop());

const clientOf = ({ token }: TestCharacter): ApiClient => Object.assign(realm.client(), { token });
const stateIn = (url: string): string => new URL(url, realm.url).searchParams.get('state') ?? '';

/** Says at the service who he is, and answers where that leads him. */
async function visit(url: string, answer: Record<string, string>): Promise<{ to: string; code: string }> {
  const service = /stand-ins\/(\w+)/.exec(url)?.[1];
  const query = new URLSearchParams({ state: stateIn(url), ...answer });
  const response = await fetch(`${realm.url}/api/auth/${service}/callback?${query}`, { redirect: 'manual' });
  const to = response.headers.get('Location') ?? '';
  return { to, code: /code"?[:=]"?(\w+)/.exec(to || (await response.text()))?.[1] ?? '' };
}

it('links a wallet by its signature, and lets go of it', async () => {
  const owner = realm.addCharacter('Owner');
  const api = clientOf(owner);
  const wallet = new TestWallet();
  expect(await linkWallet(api, wallet)).toEqual({ pubkey: wallet.address });
  expect(await api.linkedWallet()).toEqual({ pubkey: wallet.address });
  expect(await api.call('GET', `wallet/balance?address=${wallet.address}`)).toEqual({ balance: 5000 });
  expect(realm.store.profiles.of(owner.accountId).holderBalance).toBe(5000);

  await api.call('DELETE', 'wallet');
  expect(await api.linkedWallet()).toBeNull();
  expect(realm.store.profiles.of(owner.accountId).holderBalance).toBe(0);
  await linkWallet(clientOf(realm.addCharacter('Heir')), wallet);
});

it('lets a browser sign for the desktop app, once', async () => {
  const api = clientOf(realm.addCharacter('Desk'));
  const browser = realm.client();
  const wallet = new TestWallet();
  const { code } = await api.createDesktopWalletHandoff({ kind: 'link' });
  expect(code).toMatch(/^[\w-]{43}$/);
  expect(await browser.call('POST', 'desktop-wallet/open', { code })).toMatchObject({ username: 'Desk_account' });
  expect(await api.desktopWalletHandoffResult(code)).toEqual({ status: 'pending' });

  const { address } = wallet;
  const asked = await browser.call<{ message: string; nonce: string }>('POST', 'desktop-wallet/challenge', {
    code,
    address,
  });
  const answer = { code, address, signature: wallet.sign(asked.message), nonce: asked.nonce };
  await browser.call('POST', 'desktop-wallet/complete', answer);
  await expect(browser.call('POST', 'desktop-wallet/complete', answer)).rejects.toThrow(refusals.invalidLink);
  const done = await api.desktopWalletHandoffResult(code);
  if (done.status !== 'complete' || done.result.kind !== 'link') throw new Error(done.status);
  expect(await api.linkWallet(address, done.result.signature, done.result.nonce)).toEqual({ pubkey: address });
});

it('makes an account by a visit to Discord, which only a password frees of it', async () => {
  const friend = realm.addCharacter('Friend');
  const slug = realm.store.cards.publish(
    { id: friend.characterId, accountId: friend.accountId, name: 'Friend' },
    { file: 'a picture', byteSize: 1 },
    'en',
  );
  const api = realm.client();
  const { url } = await api.discordStart('login', false, '', slug);
  const { to, code } = await visit(url, { name: 'Wren Ash', amount: '300' });
  expect(to).toBe(`/?discord_code=${code}`);
  const exchange = (state: string) => api.call<ProviderLoginResult>('POST', 'auth/discord/exchange', { code, state });
  // Somebody else's page, to which the code was sent.
  await expect(exchange(stateIn((await api.discordStart('login')).url))).rejects.toThrow(refusals.invalidLink);
  const { linkToken, username } = await exchange(stateIn(url));
  expect(username).toBe('Wren_Ash');
  await api.discordLoginNew(linkToken);
  expect(api.emailMissing).toBe(true);
  expect(realm.store.cards.recruitsOf(friend.accountId)).toBe(1);

  const { status } = await api.communityStatus();
  expect(status).toMatchObject({ linked: true, username: 'Wren Ash', points: 300, passwordSet: false });
  await expect(api.unlinkDiscord()).rejects.toMatchObject({ status: 400 });
  await api.unlinkDiscord('a new password');
  expect((await api.communityStatus()).status).toMatchObject({ linked: false, passwordSet: true });
  expect(await realm.client().login('Wren_Ash', 'a new password')).toEqual({ twoFactorRequired: false });
});

it("takes a native app's visit by its verifier", async () => {
  const verifier = 'a verifier that never leaves the app';
  const challenge = createHash('sha256').update(verifier).digest('base64url');
  const { url } = await realm.client().discordStart('login', true, challenge);
  const { code } = await visit(url, { name: 'Native' });
  await expect(realm.client().exchangeNativeDiscordCode(code, 'another')).rejects.toThrow(refusals.invalidLink);
  expect(await realm.client().exchangeNativeDiscordCode(code, verifier)).toMatchObject({ choose: true });
});

it('links GitHub, Steam and Epic, each to one account, and shows what they bring', async () => {
  const [first, second] = ['First', 'Second'].map((name) => clientOf(realm.addCharacter(name)));
  const fetchCode = async (api: ApiClient) =>
    (await visit((await api.githubStart()).url, { name: 'Coder', amount: '5' })).code;
  const code = await fetchCode(first);
  await expect(second.call('POST', 'github/link', { code })).rejects.toThrow(refusals.invalidLink);
  await first.call('POST', 'github/link', { code });
  expect(await first.githubStatus()).toEqual({ enabled: true, linked: true, login: 'Coder', devTier: 2 });
  const sameAgain = { code: await fetchCode(second) };
  await expect(second.call('POST', 'github/link', sameAgain)).rejects.toThrow(refusals.identityTaken);
  await first.call('POST', 'github/unlink');
  expect(await first.githubStatus()).toMatchObject({ linked: false, devTier: 0 });

  for (const [name, proof, id] of [
    ['steam', { ticket: '0a1b' }, 'steamId'],
    ['epic', { proof: 'an-exchange-code' }, 'epicAccountId'],
  ] as const) {
    await first.call('POST', `${name}/link`, proof);
    await expect(second.call('POST', `${name}/link`, proof)).rejects.toThrow(refusals.identityTaken);
    expect(await first.call('GET', `${name}/status`)).toMatchObject({
      linked: true,
      [id]: expect.stringMatching(/^\w+$/),
    });
    await first.call('POST', `${name}/unlink`);
    expect(await first.call('GET', `${name}/status`)).toMatchObject({ linked: false, [id]: null });
  }
});
