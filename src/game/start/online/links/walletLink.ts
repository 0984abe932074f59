// The account's wallet: which address is proven to be his, which wallet is connected, and the ways from one to the other.
import { showWalletNotice } from '../../../../ui/wallets/notice';
import { openWalletPicker } from '../../../../ui/wallets/walletPicker';
import { translate } from '../../../language/translate';
import { findDesktopBridge } from '../../../session/origin';
import type { HandoffResult } from '../../../session/wallets/desktopHandoff';
import { hudWallet, NO_WALLET } from '../../../session/wallets/hudWallet';
import { type WalletLinkStatus, walletLinkStatus } from '../../../session/wallets/linkStatus';
import { walletSupported } from '../../../session/wallets/supported';
import { findNativeApp } from '../../nativeApp/nativeApp';
import { api } from '../api';
import { lendWalletPage } from './lentPage';
import { paintWalletRow, type VerifyPhase } from './walletRow';
import '../../../language/en/wallets';

/**
 * A type alone, which loads nothing. The module itself comes through loadWallet when it is first
 * needed.
 */
type WalletLayer = typeof import('../../../session/wallets/wallet');

const SELECTION_TIMEOUT_MS = 120_000;

/**
 * The state that the functions here share. A change is seen by nobody until syncWalletButton runs.
 * Each balance belongs to the address of its own kind, and null means that it hasn't been read.
 * awaitingSelection and linkInProgress keep a second link from starting.
 */
const link = {
  enabled: false,
  linkedAddress: null as string | null,
  linkedBalance: null as number | null,
  connectedBalance: null as number | null,
  externalSignerAvailable: false,
  statusLoading: false,
  awaitingSelection: false,
  linkInProgress: false,
  verifyPhase: null as VerifyPhase | null,
};

let offered: Promise<boolean> | undefined;
let layer: WalletLayer | undefined;
let layerLoad: Promise<WalletLayer> | undefined;
let giveUp: ReturnType<typeof setTimeout> | undefined;

/** Whether wallets are offered here at all. */
export function walletsOffered(): Promise<boolean> {
  const [nativeApp, desktopApp] = [findNativeApp(), findDesktopBridge()];
  // The promise itself is kept, so the question is asked once and later callers share the first
  // answer.
  offered ??= walletSupported({
    disabled: import.meta.env?.VITE_WALLETS === 'off',
    nativeApp: nativeApp !== undefined,
    desktopApp: desktopApp !== undefined,
    bridge: nativeApp ?? desktopApp,
  });
  return offered;
}

export function loadWallet(): Promise<WalletLayer> {
  // Callers that come during the loading share one promise. A failure clears it, so that the next
  // call tries again and isn't stuck with the old error.
  layerLoad ??= Promise.all([import('../../../session/wallets/wallet'), lendWalletPage()]).then(
    ([loaded, page]) => {
      loaded.joinWalletPage(page);
      // Decided once, at loading. link.enabled must therefore be set before the first loadWallet,
      // or later changes of the wallet go unheard.
      if (link.enabled) loaded.onWalletChange(({ address }) => void onWalletChange(address));
      layer = loaded;
      return loaded;
    },
    (error) => {
      layerLoad = undefined;
      throw error;
    },
  );
  return layerLoad;
}

export const linkedWalletAddress = (): string | null => link.linkedAddress;

/** In the desktop app the player's own browser signs. */
export const signsInBrowser = (): boolean => findDesktopBridge()?.openWalletBrowser !== undefined;

/**
 * Doesn't load the wallet code: until that is there, no wallet counts as connected.
 */
const connectedAddress = (): string | null => layer?.currentWallet().address ?? null;

function statusNow(): WalletLinkStatus {
  return walletLinkStatus({ ...link, connectedAddress: connectedAddress() });
}

/**
 * Brings the HUD and the row into line with the state, and has to follow each change that a player
 * should see.
 */
export function syncWalletButton(): void {
  if (!link.enabled) {
    hudWallet.publish(NO_WALLET);
    return;
  }
  const status = statusNow();
  // A balance of 1234.5 for a linked address is published as verified. The same number for a
  // wallet that is connected but not linked goes out as unverified, and in other states null is
  // published.
  const verified = status.balanceVerified ? status.balance : null;
  const unverified = status.kind === 'connected_unlinked' ? status.balance : null;
  hudWallet.publish({
    enabled: true,
    balance: verified ?? unverified,
    balanceVerified: verified !== null,
    linkedAddress: link.linkedAddress,
    connectedAddress: connectedAddress(),
    externalSignerAvailable: link.externalSignerAvailable,
  });
  paintWalletRow({ ...link, status, loggedIn: Boolean(api.token) });
}

/** A balance that can't be read leaves the earlier one. */
async function readLinkedBalance(fresh: boolean, failure: string): Promise<void> {
  const address = link.linkedAddress;
  if (!address) return;
  try {
    const balance = await (await loadWallet()).fetchQelBalance(address, fresh);
    // The link may have changed while the reading was on its way, and a balance must not be shown
    // for another address.
    if (link.linkedAddress !== address) return;
    link.linkedBalance = balance;
    syncWalletButton();
  } catch (error) {
    console.warn(failure, error);
  }
}

/**
 * Reads the account's link anew, or clears it when nobody is signed in. The token is noted after
 * the first wait and compared after the second, so an answer for an earlier session is dropped.
 */
export async function refreshWalletLink(): Promise<void> {
  link.enabled = await walletsOffered();
  const { token } = api;
  if (!link.enabled || !token) {
    Object.assign(link, {
      linkedAddress: null,
      linkedBalance: null,
      externalSignerAvailable: false,
      statusLoading: false,
    });
    // Logging out ends the link but not the connection to the wallet, so its balance is forgotten
    // here only where wallets aren't offered at all.
    if (!link.enabled) link.connectedBalance = null;
    return syncWalletButton();
  }
  link.statusLoading = true;
  try {
    const wallet = await api.linkedWallet();
    // Somebody else may have signed in meanwhile, and it is not his.
    if (api.token !== token) return;
    link.linkedAddress = wallet?.pubkey ?? null;
    // The old balance may belong to another address, so it goes before the row is drawn again.
    link.linkedBalance = null;
  } catch (error) {
    console.warn('[wallet] could not load link status', error);
  } finally {
    // This also runs on the early return above. With another token in place the flag belongs to
    // that player's own refresh and is left alone.
    if (api.token === token) link.statusLoading = false;
  }
  if (api.token !== token) return;
  syncWalletButton();
  await readLinkedBalance(false, '[wallet] could not load linked balance');
}

/** After a payment, which the realm's last reading doesn't know of yet. */
export const refreshHolding = (): Promise<void> => readLinkedBalance(true, '[wallet] could not load linked balance');

/**
 * Ends the wait for a choice and its timer. The phase stays while a link is in progress, since
 * then it tells of the signing and not of the choosing.
 */
function stopAwaiting(): void {
  clearTimeout(giveUp);
  link.awaitingSelection = false;
  if (!link.linkInProgress) link.verifyPhase = null;
}

function setPhase(phase: VerifyPhase): void {
  link.verifyPhase = phase;
  syncWalletButton();
}

/** One link at a time; whatever happens, the row is left at rest. */
async function whileLinking(failure: string, work: () => Promise<void>): Promise<void> {
  // Without a session, or with a link under way, the call ends quietly and `work` isn't started.
  if (!api.token || link.linkInProgress) return;
  // The two-minute timer has to go now, or it could fire while the player is still signing.
  stopAwaiting();
  link.linkInProgress = true;
  let failed = false;
  try {
    await work();
  } catch (error) {
    failed = true;
    console.warn(failure, error);
  }
  // Lowered before stopAwaiting, which otherwise would leave the last phase standing in the row.
  link.linkInProgress = false;
  stopAwaiting();
  syncWalletButton();
  // The error ends here as a notice. Callers get a promise that resolves, and can't tell from it
  // whether the link was made.
  if (failed) showWalletNotice(translate('wallet.verifyFailed'));
}

/**
 * The realm gives a text and a nonce, the wallet signs the text, and the realm gets address,
 * signature and nonce back. The address counts as linked once the realm has returned it, not when
 * the wallet has signed.
 */
export function linkWalletAddress(address: string): Promise<void> {
  return whileLinking('[wallet] verification failed', async () => {
    const wallet = await loadWallet();
    setPhase('sign');
    const { message, nonce } = await api.walletLinkChallenge(address);
    const signature = await wallet.signMessageBase58(message);
    setPhase('verify');
    link.linkedAddress = (await api.linkWallet(address, signature, nonce)).pubkey;
    // The wallet that signed is the connected one, so its balance can be taken over. It is read
    // from the realm's side only when it isn't known yet.
    link.linkedBalance = link.connectedBalance;
    syncWalletButton();
    if (link.linkedBalance === null) await readLinkedBalance(false, '[wallet] could not load linked balance');
  });
}

/**
 * Leaves the wallet's part to the browser through the desktop shell. The code for it is loaded on
 * first use.
 */
async function handOff(request: Parameters<typeof api.createDesktopWalletHandoff>[0]): Promise<HandoffResult> {
  const bridge = findDesktopBridge();
  if (!bridge) throw new Error('the desktop app is not there');
  const { runDesktopWalletHandoff } = await import('../../../session/wallets/desktopHandoff');
  return runDesktopWalletHandoff(request, api, bridge);
}

export async function linkWalletViaDesktopBrowser(): Promise<void> {
  await whileLinking('[wallet] desktop browser verification failed', async () => {
    try {
      setPhase('connect');
      const result = await handOff({ kind: 'link' });
      // A handoff can end in a link or in a transaction, and only the first carries the nonce that
      // the realm needs here.
      if (result.kind !== 'link') throw new Error('invalid wallet link authorization');
      setPhase('verify');
      link.linkedAddress = (await api.linkWallet(result.address, result.signature, result.nonce)).pubkey;
      // The browser has just signed, so it counts as a signer from now on. A failure in these
      // steps takes that back in the catch below.
      link.externalSignerAvailable = true;
      link.connectedBalance = null;
      syncWalletButton();
    } catch (error) {
      link.externalSignerAvailable = false;
      throw error;
    }
    await readLinkedBalance(true, '[wallet] linked wallet balance hydration failed');
  });
}

/** The desktop app's way to pay: the browser signs what the quote asks for, and this gives the signature. */
export async function authorizeInBrowser(reference: string): Promise<string> {
  const expectedAddress = link.linkedAddress;
  if (!expectedAddress) throw new Error('connect a wallet first');
  // The linked address goes along as the one expected to sign, so a payment needs a link first.
  const result = await handOff({ kind: 'transaction', reference, expectedAddress });
  if (result.kind !== 'transaction') throw new Error('wallet returned an invalid transaction authorization');
  link.externalSignerAvailable = true;
  syncWalletButton();
  return result.signature;
}

/** `fresh` lets go of the connected wallet, so that he can choose another. */
export async function startWalletLink(fresh = false): Promise<void> {
  // A click while a choice or a link is pending does nothing, so no second picker opens over the
  // first.
  if (!api.token || link.awaitingSelection || link.linkInProgress) return;
  if (signsInBrowser()) return linkWalletViaDesktopBrowser();
  const wallet = await loadWallet();
  if (fresh) {
    await wallet.disconnectWallet();
    link.connectedBalance = null;
  }
  const { address } = wallet.currentWallet();
  // A wallet that is still connected is used straight away; the picker is for when there is none.
  if (address) return linkWalletAddress(address);

  // Set before the picker opens, because onWalletChange starts the link itself when it sees this
  // flag.
  link.awaitingSelection = true;
  clearTimeout(giveUp);
  // After 120 000 ms, two minutes, without a choice the row goes back to rest and can be clicked
  // again.
  giveUp = setTimeout(() => {
    stopAwaiting();
    syncWalletButton();
  }, SELECTION_TIMEOUT_MS);
  setPhase('connect');
  try {
    await wallet.openWalletModal();
    const chosen = wallet.currentWallet().address;
    // Covers a wallet that is connected without onWalletChange having begun the link. Had it
    // begun, whileLinking would have lowered the flag already, so the address isn't linked twice.
    if (link.awaitingSelection && chosen) await linkWalletAddress(chosen);
  } catch (error) {
    stopAwaiting();
    syncWalletButton();
    // Closing the picker is the player's own choice and brings no notice.
    if (wallet.isWalletSelectionCancelled(error)) return;
    console.warn('[wallet] open modal failed', error);
    showWalletNotice(translate('wallet.verifyFailed'));
  }
}

export async function disconnectWalletApp(): Promise<void> {
  const wallet = await loadWallet();
  // Shown at once, whatever the wallet makes of it.
  link.externalSignerAvailable = false;
  syncWalletButton();
  // Comes after the redraw, so a slow or failing wallet doesn't hold the row back.
  if (wallet.currentWallet().isConnected) await wallet.disconnectWallet();
}

/**
 * Shows the wallets found, or one entry for the browser if there are none. A text as the answer
 * starts a link, another answer that isn't empty disconnects, and no answer changes nothing.
 */
export async function openDesktopWalletPicker(): Promise<void> {
  const wallet = await loadWallet();
  const { EXTERNAL_WALLET_ID: id, EXTERNAL_WALLET_NAME: name, EXTERNAL_WALLET_ICON: icon } = wallet;
  const found = wallet.availableWallets();
  const options =
    found.length > 0 ? found : [{ id, name: name || translate('wallet.inBrowser'), icon, connected: false }];
  // The browser doesn't say which wallet signed there, so the connected one, or else the first, is
  // marked in its place.
  const signer = link.externalSignerAvailable ? (options.find(({ connected }) => connected) ?? options[0]) : undefined;
  const shown = options.map((option) => ({ ...option, connected: option.connected || option === signer }));
  const choice = await openWalletPicker(shown, signer?.id ?? null, 'desktop');
  if (typeof choice === 'string') await startWalletLink();
  else if (choice) await disconnectWalletApp();
}

/** Connects, disconnects or changes the wallet app, and signs nothing. */
async function chooseWalletApp(): Promise<void> {
  if (signsInBrowser()) return openDesktopWalletPicker();
  const wallet = await loadWallet();
  // A cancelled choice is swallowed here; other errors reach `logged`, which tells the player.
  await wallet.openWalletModal().catch((error) => {
    if (!wallet.isWalletSelectionCancelled(error)) throw error;
  });
}

async function takeWalletAction(): Promise<void> {
  const { action } = statusNow();
  if (action === 'connect' || action === 'verify') await startWalletLink();
  else if (action !== 'none') await chooseWalletApp();
}

/** A failure is the page's to log; the player is told that it came to nothing. */
export async function logged(name: string, work: Promise<unknown>): Promise<void> {
  // `work` is already running when it gets here. Its failure is handled, so callers may drop the
  // promise that comes back.
  await work.catch((error) => {
    console.warn(`[wallet] ${name} failed`, error);
    showWalletNotice(translate(name === 'unlink' ? 'wallet.unlinkFailed' : 'wallet.verifyFailed'));
  });
}

export const runWalletAction = (): Promise<void> => logged('action', takeWalletAction());

export async function unlinkWallet(): Promise<void> {
  // The realm goes first: if it refuses, the error leaves the state untouched and the row still
  // shows the link. The connected wallet stays connected.
  await api.call('DELETE', 'wallet');
  Object.assign(link, { linkedAddress: null, linkedBalance: null, externalSignerAvailable: false });
  syncWalletButton();
}

/**
 * The same guard as for the linked balance: a reading for a wallet that has been changed meanwhile
 * is dropped. A failed one counts as null and keeps the number that was there.
 */
async function readConnectedBalance(): Promise<void> {
  const address = connectedAddress();
  if (!address) return;
  const balance = await (await loadWallet()).fetchQelBalance(address).catch(() => null);
  if (connectedAddress() !== address) return;
  link.connectedBalance = balance ?? link.connectedBalance;
  syncWalletButton();
}

async function onWalletChange(address: string | null): Promise<void> {
  // The number belonged to the wallet before, and would otherwise show beside the new address
  // until the reading is done.
  link.connectedBalance = null;
  // Not awaited, so that the row and the balance needn't wait for a signature that may take the
  // player a while.
  if (address && link.awaitingSelection) void linkWalletAddress(address);
  syncWalletButton();
  await readConnectedBalance();
}

/** Of the wallet that the HUD shows. */
function refreshShownBalance(): void {
  // A linked address goes before a connected one, even if the two differ.
  void (link.linkedAddress
    ? readLinkedBalance(false, '[wallet] could not load linked balance')
    : readConnectedBalance());
}

/** Answers whether wallets are offered, once the row may stand. */
export async function startWallets(): Promise<boolean> {
  // The HUD gets a defined state before anything is awaited.
  hudWallet.publish(NO_WALLET);
  // Must be settled before loadWallet below, which listens for changes of the wallet only if this
  // is true.
  link.enabled = await walletsOffered();
  hudWallet.action = () => void runWalletAction();
  if (!link.enabled) return false;
  hudWallet.refresh = refreshShownBalance;
  try {
    const wallet = await loadWallet();
    await wallet.initWallet();
  } catch (error) {
    // The row stands even so, and a later click calls loadWallet again, which makes a new try if
    // the loading was what failed.
    console.warn('[wallet] load failed', error);
  }
  syncWalletButton();
  return true;
}
