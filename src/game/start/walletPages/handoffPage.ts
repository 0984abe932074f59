// Where the desktop app sends its player to sign. The code in the address stands for the request and its account; the page
// needs no session, so it says whose account it is before anything is signed.

import { byId } from '../../../ui/kit/elements';
import { formatBaseAmount } from '../../../ui/wallets/amounts';
import { formatNumber } from '../../language/format';
import { getLanguage, loadLocale, translate } from '../../language/translate';
import type { OpenedHandoff } from '../../session/api/storeRecords';
import { handoffCodeIn } from '../../session/wallets/desktopHandoff';
import { isWalletSelectionCancelled } from '../../session/wallets/wallet';
import { api } from '../online/api';
import { loadWallet } from '../online/links/walletLink';
import { shortAddress } from '../online/links/walletRow';
import '../../language/en/wallets';

const DEEP_LINK = 'ostravel://wallet-handoff';

type Request = Extract<OpenedHandoff, { status: 'open' }>;
interface Signed {
  address: string;
  signature: string;
  nonce?: string;
}

const code = handoffCodeIn(location.hash);
const sign = byId<HTMLButtonElement>('handoff-sign');
/** Kept until the realm knows: a payment that was sent must not be sent again. */
let signed: Signed | null = null;

const say = (id: string, text: string): void => {
  byId(id).textContent = text;
};

async function connectedWallet(expected: string | null) {
  const wallet = await loadWallet();
  // One that can't be used is let go of, or it would only be found again.
  if (expected && wallet.currentWallet().address !== expected) await wallet.disconnectWallet();
  if (!wallet.currentWallet().isConnected) await wallet.openWalletModal();
  const { address } = wallet.currentWallet();
  if (!address) return null;
  if (!expected || address === expected) return { wallet, address };
  say('handoff-trouble', translate('wallet.handoff.wrongWallet', { address: shortAddress(address) }));
  return null;
}

async function signFor(request: Request): Promise<Signed | null> {
  const found = await connectedWallet(request.kind === 'transaction' ? request.expectedAddress : null);
  if (!found) return null;
  const { wallet, address } = found;
  if (request.kind === 'transaction')
    return { address, signature: await wallet.signAndSendTransactionBase64(request.transactionBase64) };
  const { message, nonce } = await api.call<{ message: string; nonce: string }>('POST', 'desktop-wallet/challenge', {
    code,
    address,
  });
  return { address, signature: await wallet.signMessageBase58(message), nonce };
}

function finish(): void {
  const link = `${DEEP_LINK}?${new URLSearchParams({ code: code ?? '' })}`;
  const back = byId<HTMLAnchorElement>('handoff-return');
  sign.hidden = true;
  back.hidden = false;
  back.href = link;
  back.textContent = translate('wallet.handoff.return');
  say('handoff-request', translate('wallet.handoff.done'));
  for (const id of ['handoff-payer', 'handoff-care']) say(id, '');
  location.href = link;
}

async function answer(request: Request): Promise<void> {
  say('handoff-trouble', '');
  sign.disabled = true;
  try {
    signed ??= await signFor(request);
    if (!signed) return;
    await api.call('POST', 'desktop-wallet/complete', { code, ...signed });
    finish();
  } catch (error) {
    if (isWalletSelectionCancelled(error)) return;
    console.warn('[wallet] hand-off failed', error);
    // A text that was signed in vain costs nothing and is signed anew.
    if (request.kind === 'link') signed = null;
    say('handoff-trouble', translate(signed ? 'wallet.handoff.notReported' : 'wallet.handoff.failed'));
  } finally {
    sign.disabled = false;
  }
}

function show(request: Request): void {
  const { username } = request;
  if (request.kind === 'link') say('handoff-request', translate('wallet.handoff.link', { username }));
  else {
    const { amountBase, decimals, rail, sorvium, expectedAddress } = request;
    const amount = translate('wallet.test.amount', {
      amount: formatBaseAmount(amountBase, decimals),
      asset: rail.toUpperCase(),
    });
    say('handoff-request', translate('wallet.handoff.pay', { amount, sorvium: formatNumber(sorvium), username }));
    say('handoff-payer', translate('wallet.handoff.payer', { address: shortAddress(expectedAddress) }));
  }
  say('handoff-care', translate('wallet.handoff.notYours'));
  sign.textContent = translate(`wallet.handoff.${request.kind === 'link' ? 'linkButton' : 'payButton'}`);
  sign.hidden = false;
  sign.addEventListener('click', () => void answer(request));
}

await loadLocale(getLanguage()).catch(() => {});
say('handoff-title', translate('wallet.handoff.title'));
say('handoff-request', translate('wallet.handoff.opening'));
try {
  const [opened, { standIns }] = await Promise.all([
    code ? api.call<OpenedHandoff>('POST', 'desktop-wallet/open', { code }) : null,
    api.outsideServices(),
  ]);
  if (opened?.status === 'open') {
    if (standIns.includes('wallet')) say('handoff-test', translate('wallet.test.note'));
    show(opened);
  } else say('handoff-request', translate('wallet.handoff.missing'));
} catch (error) {
  console.warn('[wallet] hand-off failed', error);
  say('handoff-request', translate('wallet.handoff.missing'));
}
