import '../../../language/en/communityWindows';
import { formatNumber } from '../../../language/format';
import { type TextKey, translate } from '../../../language/translate';
import type { WalletLinkStatus } from '../../../session/wallets/linkStatus';

export type VerifyPhase = 'connect' | 'sign' | 'verify';

interface WalletRowView {
  status: WalletLinkStatus;
  loggedIn: boolean;
  verifyPhase: VerifyPhase | null;
  linkedBalance: number | null;
  connectedBalance: number | null;
}

const PHASE_HELP: Record<VerifyPhase, TextKey> = {
  connect: 'wallet.flowConnect',
  sign: 'wallet.flowSign',
  verify: 'wallet.flowVerify',
};
const BUTTON_CLASSES = ['is-connected', 'is-linked', 'needs-link', 'connect-app'];

export const shortAddress = (address: string): string =>
  address.length > 10 ? `${address.slice(0, 4)}…${address.slice(-4)}` : address;

const balanceText = (balance: number): string =>
  translate('wallet.balanceAmount', { amount: formatNumber(balance, { maximumFractionDigits: 2 }) });

/** The same sentence, with the balance where there is one. */
function withBalance(key: string, address: string, balance: number | null): string {
  const values = { address: shortAddress(address), balance: balance === null ? '' : balanceText(balance) };
  return translate((balance === null ? key : `${key}WithBalance`) as TextKey, values);
}

export function walletHelpText(address: string, linked: boolean, balance: number | null, loggedIn = true): string {
  if (linked) return withBalance('wallet.helpLinked', address, balance);
  return withBalance(loggedIn ? 'wallet.helpReadyToLink' : 'wallet.helpLoginToLink', address, balance);
}

interface Painting {
  button: string;
  label: string;
  title: string;
  aria?: string;
  chip?: string;
  help: string;
  tone: 'default' | 'attention' | 'verified';
}

/** The first that fits. */
function paintingOf({ status, loggedIn, verifyPhase, linkedBalance, connectedBalance }: WalletRowView): Painting {
  const { linkedAddress, connectedAddress: shown, kind } = status;
  if (verifyPhase)
    return {
      button: '',
      label: translate('wallet.verifying'),
      title: translate('wallet.verifyingTitle'),
      help: translate(PHASE_HELP[verifyPhase]),
      tone: 'attention',
    };
  if (!shown)
    return loggedIn && linkedAddress
      ? {
          button: 'connect-app',
          label: translate('wallet.connectApp'),
          title: translate('wallet.connectAppTitle'),
          aria: translate('wallet.connectAppAria'),
          chip: withBalance('wallet.statusVerified', linkedAddress, linkedBalance),
          help: translate('wallet.helpLinkedDisconnected'),
          tone: 'verified',
        }
      : {
          button: 'needs-link',
          label: translate('wallet.verify'),
          title: translate('wallet.verifyTitle'),
          aria: translate('wallet.verifyAria'),
          help: translate('wallet.helpDisconnected'),
          tone: 'default',
        };
  if (kind === 'linked_connected')
    return {
      button: 'is-linked',
      label: translate('wallet.appConnected'),
      title: translate('wallet.linkedTitle'),
      chip: withBalance('wallet.statusVerified', shown, status.balance),
      help: walletHelpText(shown, true, status.balance),
      tone: 'verified',
    };
  const help = walletHelpText(shown, false, connectedBalance, loggedIn);
  if (loggedIn)
    return {
      button: 'needs-link',
      label: translate(linkedAddress ? 'wallet.verifyNew' : 'wallet.verify'),
      title: translate('wallet.verifyTitle'),
      aria: translate('wallet.verifyAddressAria', { address: shortAddress(shown) }),
      help,
      tone: 'attention',
    };
  const address = shortAddress(shown);
  return {
    button: 'is-connected',
    label:
      connectedBalance === null
        ? address
        : translate('wallet.chipWithBalance', { address, balance: balanceText(connectedBalance) }),
    title: translate('wallet.connectedTitle'),
    help,
    tone: 'default',
  };
}

function show(id: string, shown: boolean): void {
  const element = document.getElementById(id);
  if (element) element.hidden = !shown;
}

function write(id: string, text: string): HTMLElement | null {
  const element = document.getElementById(id);
  if (element && element.textContent !== text) element.textContent = text;
  return element;
}

export function paintWalletRow(view: WalletRowView): void {
  const button = document.getElementById('btn-wallet');
  const label = document.getElementById('wallet-label');
  if (!button || !label) return;
  const { status, loggedIn, verifyPhase } = view;
  const hasLink = loggedIn && status.linkedAddress !== null;
  show('btn-wallet-switch', hasLink);
  show('btn-wallet-unlink', hasLink);
  show('btn-wallet-signout', status.connectedAddress !== null);

  const painting = paintingOf(view);
  for (const name of BUTTON_CLASSES) button.classList.toggle(name, name === painting.button);
  button.classList.toggle('busy', verifyPhase !== null);
  button.title = painting.title;
  button.setAttribute('aria-label', painting.aria ?? painting.title);
  write('wallet-label', painting.label);
  write('wallet-status', painting.chip ?? '');
  show('wallet-status', painting.chip !== undefined);
  const help = write('wallet-help', painting.help);
  if (help) help.dataset.tone = painting.tone;
}
