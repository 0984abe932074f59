import '../../../game/language/en/counterWindows';
import { own } from '../../../game/content/shared/records';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import type { BankInfo } from '../../../game/sim/economy/views';
import { moneyHtml } from '../../hud/moneyHtml';
import { uiIconHtml } from '../../kit/uiIcons';
import type { BagFilter } from '../bags/bagGridModel';
import { chipsHtml, searchAndSortHtml, stackFaceHtml, stackLabel } from '../bags/bagsMarkup';
import { type BankGridModel, bankGridModel } from './bankModel';

/** What each source of further slots is called, and how a player comes by it. */
const bankBonusLabels: Record<string, { label: TextKey; advert: TextKey }> = {
  email: { label: 'hudChrome.bank.bonus.email', advert: 'hudChrome.bank.bonus.emailAdvert' },
  discord: { label: 'hudChrome.bank.bonus.discord', advert: 'hudChrome.bank.bonus.discordAdvert' },
  wallet: { label: 'hudChrome.bank.bonus.wallet', advert: 'hudChrome.bank.bonus.walletAdvert' },
  referrals: { label: 'hudChrome.bank.bonus.referrals', advert: 'hudChrome.bank.bonus.referralsAdvert' },
};

export function capacityHtml(used: number, total: number, aria: TextKey): string {
  return `<span class="bank-capacity${used > total ? ' over' : ''}" role="img" aria-label="${textHtml(aria, { used, total })}">
    ${uiIconHtml('chest')}${textHtml('hudChrome.bank.capacity', { used, total })}</span>`;
}

export function emptyCellsHtml(count: number): string {
  return '<span class="bank-item bag-item empty" aria-hidden="true"></span>'.repeat(count);
}

export function bankGridHtml({ state, stacks, emptyCells }: BankGridModel): string {
  if (state !== 'items') {
    const why = state === 'empty' ? 'hudChrome.bank.empty' : 'hudChrome.bags.noMatch';
    return `<p class="goods-empty bank-empty">${textHtml(why)}</p>`;
  }
  const cells = stacks.map(
    ({ entry, index }) => `<button type="button" class="bank-item bag-item" data-cell data-slot="${index}"
      data-focus-key="bank:${escapeHtml(entry.itemId)}:${index}" aria-label="${escapeHtml(stackLabel(entry))}">${stackFaceHtml(entry)}</button>`,
  );
  return cells.join('') + emptyCellsHtml(emptyCells);
}

function bonusHtml({ bonusSources, bonusSlots }: BankInfo): string {
  if (bonusSources.length === 0) return '';
  const rows = bonusSources.map(({ id, slots, count, cap }) => {
    const words = own(bankBonusLabels, id);
    if (!words) return '';
    const advert = textHtml(words.advert);
    const counted = count !== undefined && cap !== undefined;
    const earned = textHtml('hudChrome.bank.bonusStatusEarned', { count: slots });
    const status = counted ? textHtml('hudChrome.bank.bonusReferralProgress', { count, cap }) : slots > 0 && earned;
    return `<li class="bank-bonus-row${slots > 0 ? ' earned' : ''}"><span class="bank-bonus-mark">${slots > 0 ? uiIconHtml('check') : ''}</span>
      <span class="bank-bonus-label">${textHtml(words.label)}</span>
      ${status ? `<span class="bank-bonus-status">${status}</span>` : ''}
      ${!status || counted ? `<span class="bank-bonus-detail">${advert}</span>` : ''}</li>`;
  });
  return `<section class="bank-bonus" aria-label="${textHtml('hudChrome.bank.bonusSectionAria')}">
    <div class="bank-bonus-head"><h3 class="section bank-bonus-title">${textHtml('hudChrome.bank.bonusTitle')}</h3>
      <span class="bank-bonus-total">${textHtml('hudChrome.bank.bonusEarned', { count: bonusSlots })}</span></div>
    <ul>${rows.join('')}</ul></section>`;
}

/** `price` null: there is nothing more to buy. */
export function buySlotsHtml(label: string, price: number | null, short?: TextKey): string {
  if (price === null) return `<span class="bank-buy-maxed">${textHtml('hudChrome.bank.buySlotsMaxed')}</span>`;
  return `<button type="button" class="btn bank-buy-btn${short ? ' short' : ''}" data-buy data-focus-key="bank-buy">
    <span class="bank-buy-label">${escapeHtml(label)}</span>${moneyHtml(price)}
    ${short ? `<span class="visually-hidden">${textHtml(short)}</span>` : ''}</button>`;
}

export interface BankPage {
  info: BankInfo | null;
  filter: BagFilter;
  canDepositAll: boolean;
  status: string;
}

export function personalBankHtml({ info, filter, canDepositAll, status }: BankPage): string {
  const model = bankGridModel(info, filter);
  if (!info || !model) return `<p class="goods-empty bank-empty">${textHtml('hudChrome.bank.tooFar')}</p>`;
  const tools = model.used > 0;
  const { blockSlots: count, price } = model.buy;
  return `<div class="bank-filter-bar">
      ${tools ? chipsHtml('bank', translate('hudChrome.bank.filterGroupAria'), filter.chip) : ''}
      <div class="bag-tools">
        ${tools ? searchAndSortHtml('bank', translate('hudChrome.bank.searchAria'), translate('hudChrome.bank.sortAria'), filter) : ''}
        <button type="button" class="btn bank-deposit-all" data-focus-key="bank-deposit-all" aria-describedby="bank-deposit-all-desc"
          aria-disabled="${!canDepositAll}">${textHtml('hudChrome.bank.depositAll')}</button>
        <span id="bank-deposit-all-desc" class="visually-hidden">${textHtml('hudChrome.bank.depositAllTooltip')}</span>
      </div>
    </div>
    <div class="bank-scroll" data-scroll><div class="bank-grid">${bankGridHtml(model)}</div>${bonusHtml(info)}</div>
    <div class="bank-foot">${capacityHtml(model.used, model.total, 'hudChrome.bank.capacityAria')}
      <span class="bank-status" role="status" aria-live="polite">${escapeHtml(status)}</span>
      ${buySlotsHtml(translate('hudChrome.bank.buySlots', { count }), price)}</div>`;
}
