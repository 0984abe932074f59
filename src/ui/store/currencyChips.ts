// What the bags' money row shows beside the coins: the player's token, and the way to the Sorvium window.
import { artAddress } from '../../game/files/artAddress';
import '../../game/language/en/communityWindows';
import { escapeHtml, formatNumber, textHtml } from '../../game/language/format';
import '../../game/language/en/store';
import { translate } from '../../game/language/translate';
import type { hudWallet } from '../../game/session/wallets/hudWallet';
import './currencyChips.css';

const actionTexts: Partial<Record<string, 'wallet.bagReconnect' | 'wallet.bagLink'>> = {
  linked_disconnected: 'wallet.bagReconnect',
  connected_unlinked: 'wallet.bagLink',
  mismatched: 'wallet.bagLink',
};
const COIN = '<span class="qel-coin" aria-hidden="true"></span>';

/** Never a zero for what isn't known: then it is the way to know it. */
export function qelBalanceHtml(wallet: Pick<typeof hudWallet, 'status'>): string {
  const { enabled, kind, balance, balanceVerified } = wallet.status();
  if (!enabled) return '';
  if (balance === null) {
    const label = textHtml(actionTexts[kind] ?? 'wallet.bagConnect');
    return `<button type="button" class="qel-balance qel-wallet-action" data-wallet-action data-focus-key="wallet" aria-label="${label}">${COIN}${label}</button>`;
  }
  const text = translate('wallet.balanceAmount', { amount: formatNumber(balance, { maximumFractionDigits: 2 }) });
  const content = COIN + escapeHtml(text);
  return balanceVerified
    ? `<span class="qel-balance is-verified" title="${textHtml('wallet.balanceTitle')}" aria-label="${textHtml('wallet.balanceAria', { balance: text })}">${content}</span>`
    : `<button type="button" class="qel-balance is-preview" data-wallet-action data-focus-key="wallet" title="${textHtml('wallet.balancePreviewTitle')}" aria-label="${textHtml('wallet.balancePreviewAria', { balance: text })}">${content}</button>`;
}

export const SMALL_COIN = artAddress('/sorvium/icons/sorvium_coin_64.webp');

export function sorviumLauncherHtml(balance: number | null): string {
  const shown = balance === null ? '--' : formatNumber(balance, { maximumFractionDigits: 0 });
  const label = textHtml('hudChrome.sorvium.open');
  return `<button type="button" class="sorvium-launcher" data-sorvium-launcher data-focus-key="sorvium" title="${label}" aria-label="${label}">
    <img class="sorvium-coin" src="${SMALL_COIN}" alt="" draggable="false"><span class="sorvium-launcher-balance">${escapeHtml(shown)}</span></button>`;
}
