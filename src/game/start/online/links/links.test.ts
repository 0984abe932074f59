// @vitest-environment happy-dom
import { base58 } from '@scure/base';
import { getWallets, type Wallets } from '@wallet-standard/app';
import nacl from 'tweetnacl';
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { ApiError } from '../../../session/api/request';
import { hudWallet } from '../../../session/wallets/hudWallet';
import { api } from '../api';
import { forgetAccount } from '../signedIn';
import { openDiscordKeepModal } from './keepAccount';
import { refreshLinkGroups } from './linkGroups';
import { askForRecoveryEmail } from './recoveryEmail';
import { linkSteamAccount, syncSteamLink } from './storefrontLinks';
import { refreshWalletLink } from './walletLink';

vi.mock('../../../../ui/wallets/walletIcons', () => ({ walletIcon: () => '' }));

/**
 * The cast reaches past inputs: with it one helper also reads value and disabled state from
 * buttons and lines, and an id that isn't on the page fails at the first property read.
 */
const byId = (id: string) => document.getElementById(id) as HTMLInputElement;
/**
 * Null stands for a hidden element, so one assertion covers both the words and whether they show.
 * The element's own hidden flag is what counts; a hidden parent goes unnoticed here.
 */
const textOf = (id: string) => (byId(id).hidden ? null : byId(id).textContent);
const notice = () => document.querySelector('.wallet-notice')?.textContent ?? null;

/**
 * Options appear some time after the click, since the wallet code is loaded on demand. waitUntil
 * repeats the query until it finds one, and the first option found is clicked.
 */
async function pickWallet(): Promise<void> {
  byId('btn-wallet').click();
  (await vi.waitUntil(() => document.querySelector<HTMLElement>('.wallet-picker-option'))).click();
}

/**
 * A real key pair, so that a signature made by the scripted wallet can truly be checked against
 * the address, which is the same public key in base58.
 */
const keys = nacl.sign.keyPair();
const address = base58.encode(keys.publicKey);
/** What the wallet does with a text that it is to sign. */
let answer = (message: Uint8Array) => ({
  signedMessage: message,
  signature: nacl.sign.detached(message, keys.secretKey),
});

const feature = 'solana:signMessage';
/**
 * A Wallet Standard wallet with no accounts until connect hands over the one above. signMessage
 * looks up `answer` at the moment of the call, so a test changes the behaviour of the registered
 * wallet by assigning that variable.
 */
const wallet = {
  version: '1.0.0',
  name: 'Scripted',
  icon: 'data:,',
  chains: ['solana:mainnet'],
  accounts: [],
  features: {
    'standard:connect': {
      connect: async () => ({ accounts: [{ address, chains: ['solana:mainnet'], features: [feature] }] }),
    },
    [feature]: { signMessage: async ({ message }: { message: Uint8Array }) => [answer(message)] },
  },
} as unknown as Parameters<Wallets['register']>[0];

// Page body and wallet are set up once for the whole file, so what one test mounts is still there
// for the next. Warnings are silenced because several tests provoke failures that the code logs.
beforeAll(() => {
  document.body.innerHTML = '<div id="start-screen"><b id="nav-item-login"></b><div id="charselect-side"></div></div>';
  getWallets().register(wallet);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
// Some tests end with an empty token or a notice on the page; both are put right here, or the next
// one would begin logged out or read old words.
beforeEach(() => {
  api.token = 'token';
  document.querySelector('.wallet-notice')?.remove();
});

it('links a wallet by its signature, and nothing by an altered or refused one', async () => {
  const message = 'link this';
  let balance = 1234.5;
  // Plays the realm by path. Every path that isn't named gets an empty object, so a new request in
  // the code shows up as missing fields and not as a network error.
  const call = vi.spyOn(api, 'call').mockImplementation(async (method, path, body = {}) => {
    if (path === 'wallet/challenge') return { message, nonce: 'n' };
    if (path.startsWith('wallet/balance')) return { balance };
    if (path === 'wallet/link') {
      const { signature } = body as { signature: string };
      // The realm's part of the proof: the signature has to fit the UTF-8 bytes of the very
      // challenge text that was given out, under the wallet's public key.
      const valid = nacl.sign.detached.verify(
        new TextEncoder().encode(message),
        base58.decode(signature),
        keys.publicKey,
      );
      if (!valid) throw new ApiError(400, { error: 'wrong' });
      return { pubkey: address };
    }
    if (path === 'github/status') return { enabled: true, linked: true, login: 'orla', devTier: 2 };
    return path === 'wallet' && method === 'GET' ? { pubkey: null } : {};
  });
  vi.spyOn(api, 'outsideServices').mockResolvedValue({ standIns: ['github'], tokenMint: null });
  await refreshLinkGroups();
  expect(textOf('wallet-label')).toBe('Verify Wallet');
  expect(textOf('github-status')).toBe('@orla · Artificer');
  expect(byId('cs-steam-group').hidden).toBe(true);

  const sound = answer;
  // The first wallet appends byte 33 and signs the longer text, so its signature is sound but for
  // another message. The second refuses outright. Both must end in the same notice.
  for (const bad of [
    (bytes: Uint8Array) => sound(Uint8Array.from([...bytes, 33])),
    (): never => {
      throw new Error('User rejected the request');
    },
  ]) {
    answer = bad;
    await pickWallet();
    await vi.waitFor(() => expect(notice()).toBe('The wallet could not be verified. Please try again.'));
    expect(byId('btn-wallet').classList.contains('busy')).toBe(false);
    // The altered text has to be caught on the page: no request to link may have left it, not even
    // one that the realm would refuse.
    expect(call.mock.calls.some(([, path]) => path === 'wallet/link')).toBe(false);
    document.querySelector('.wallet-notice')?.remove();
    // The failed round leaves the wallet connected, and startWalletLink takes a connected wallet
    // at once without a picker. Signing out makes the next pickWallet find its options again.
    byId('btn-wallet-signout').click();
    await vi.waitFor(() => expect(byId('btn-wallet-signout').hidden).toBe(true));
  }

  answer = sound;
  await pickWallet();
  await vi.waitFor(() => expect(textOf('wallet-label')).toBe('Connected'));
  await vi.waitFor(() => expect(textOf('wallet-status')).toContain('1,234.5 QEL'));
  expect(hudWallet.status()).toMatchObject({ kind: 'linked_connected', balance: 1234.5, balanceVerified: true });
  balance = 2000;
  // With an address linked, refresh reads the linked balance once more. The changed number, 2000
  // after 1234.5, shows that a second reading reached the HUD.
  hudWallet.refresh();
  await vi.waitFor(() => expect(hudWallet.balance).toBe(2000));

  // Letting go of the wallet app leaves the account's link alone, hence linked_disconnected and
  // not an unlinked state.
  byId('btn-wallet-signout').click();
  await vi.waitFor(() => expect(textOf('wallet-label')).toBe('Connect Wallet App'));
  expect(hudWallet.status().kind).toBe('linked_disconnected');

  forgetAccount();
  await vi.waitFor(() => expect(textOf('cs-github-group')).toBeNull());
  api.token = 'of somebody else';
  // A status request that fails leaves linkedAddress as it was. The null expected below therefore
  // proves that the first player's address was dropped at logout, before the second one came.
  call.mockRejectedValue(new TypeError('Failed to fetch'));
  await refreshLinkGroups();
  expect([hudWallet.status().linkedAddress, textOf('wallet-status')]).toEqual([null, null]);
});

it('drops a linked address that arrives after its player has logged out', async () => {
  // The resolver is kept outside the promise, so the test decides when the realm's answer arrives.
  let arrive = (_: { pubkey: string }): void => {};
  vi.spyOn(api, 'linkedWallet').mockReturnValueOnce(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  const asked = refreshWalletLink();
  // refreshWalletLink waits for walletsOffered before it reads the token. Clearing the token
  // before the request is out would merely take the logged-out branch and leave the late answer
  // untested.
  await vi.waitFor(() => expect(api.linkedWallet).toHaveBeenCalled());
  api.token = '';
  await refreshWalletLink();
  // The first call still holds 'token' while api.token is empty by now, so it has to return
  // without writing the address.
  arrive({ pubkey: address });
  await asked;
  expect(hudWallet.status()).toMatchObject({ linkedAddress: null });
});

it('links Steam once for two clicks, and tells the shell when a proof is done with', async () => {
  const settled = vi.fn(async () => null);
  // Read anew at each request for a ticket: null plays a shell that gives no proof, and any text
  // one that does.
  let ticket: string | null = null;
  const bridge = {
    ...Object.fromEntries(['openBrowserLogin', 'takeLoginCode', 'onLoginCode'].map((name) => [name, vi.fn()])),
    steamLinkSupported: async () => true,
    steamLinkTicket: async () => ticket,
    steamLinkSettled: settled,
  };
  vi.stubGlobal('qelDesktop', bridge);
  let linked = false;
  vi.spyOn(api, 'steamAdvert').mockResolvedValue(true);
  vi.spyOn(api, 'steamStatus').mockImplementation(async () => ({
    enabled: true,
    linked,
    steamId: linked ? '7656' : null,
  }));
  const link = vi.spyOn(api, 'steamLink').mockImplementation(async () => {
    linked = true;
  });
  await syncSteamLink(api);
  expect([byId('btn-steam-link').hidden, byId('btn-steam-unlink').hidden]).toEqual([false, true]);

  await linkSteamAccount(api);
  expect(notice()).toContain('Steam gave no proof');
  ticket = 'ab';
  // linkAccount sets its busy flag before its first wait, so the second call finds it set and
  // returns at once.
  await Promise.all([linkSteamAccount(api), linkSteamAccount(api)]);
  // One link, but two settlements: one for the try without a ticket and one for the try that
  // linked. The click that was turned away settles nothing.
  expect([link.mock.calls.length, settled.mock.calls.length]).toEqual([1, 2]);
  await vi.waitFor(() => expect(textOf('steam-status')).toBe('Linked to 7656'));
  vi.unstubAllGlobals();
  // Without the shell nothing can be proven, yet a linked account must still offer its unlink
  // button.
  await syncSteamLink(api);
  expect([byId('btn-steam-link').hidden, byId('btn-steam-unlink').hidden]).toEqual([true, false]);
  api.token = '';
  await syncSteamLink(api);
  expect(byId('cs-steam-group').hidden).toBe(true);
});

it('lets go of Discord only for a password that was typed twice', async () => {
  const unlink = vi.spyOn(api, 'unlinkDiscord').mockResolvedValue();
  const closed = openDiscordKeepModal();
  // Cancelable, as a real submit event is, so that the handler can keep the browser from sending
  // the form. The error is read one microtask later, so the checks of the password mustn't wait
  // for anything longer.
  const submit = async (password: string, again: string) => {
    byId('discord-keep-pass').value = password;
    byId('discord-keep-confirm').value = again;
    byId('discord-keep-form').dispatchEvent(new Event('submit', { cancelable: true }));
    await Promise.resolve();
    return byId('discord-keep-error').textContent;
  };
  // 'short' has five characters, one below the least allowed, and is typed alike twice, so length
  // is the one thing wrong with it.
  expect(await submit('short', 'short')).toBe('The password needs at least 6 characters.');
  expect(await submit('seven geese', 'seven')).toBe('The two passwords are not the same.');
  expect(unlink).not.toHaveBeenCalled();
  await submit('seven geese', 'seven geese');
  await closed;
  expect(unlink).toHaveBeenCalledWith('seven geese');
});

it('takes a recovery address, or learns that there is one', async () => {
  // Status 409 means that the account has an address already, which the form must treat as an
  // answer and not as a failure.
  const set = vi.spyOn(api, 'setInitialEmail').mockRejectedValue(new ApiError(409, {}));
  api.emailMissing = true;
  askForRecoveryEmail();
  const submit = (email: string) => {
    byId('recovery-email-input').value = email;
    byId('recovery-email-form').dispatchEvent(new Event('submit', { cancelable: true }));
  };
  // The ending has five characters, so this address has 255 and is refused before any request.
  submit(`${'a'.repeat(250)}@b.cd`);
  await vi.waitFor(() => expect(textOf('recovery-email-error')).toBe('Enter a valid email address.'));
  expect(set).not.toHaveBeenCalled();
  // 249 and 5 make 254, which passes. The blanks around it would make 256, so this also shows that
  // the text is trimmed before it is measured.
  submit(` ${'a'.repeat(249)}@b.cd `);
  await vi.waitFor(() => expect(byId('recovery-email-modal').hasAttribute('open')).toBe(false));
  expect(set.mock.calls).toEqual([[`${'a'.repeat(249)}@b.cd`]]);
  expect(api.emailMissing).toBe(false);
});
