import '../../../game/language/en/counterWindows';
import { GUILD_BANK_LOG } from '../../../game/content/economy/counters';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { escapeHtml, formatDate, formatMoney, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { moneyHtml } from '../../hud/moneyHtml';
import { uiIconHtml } from '../../kit/uiIcons';
import { formatFixed, itemDisplayName } from '../../tooltips/itemParts';
import { stackFaceHtml, stackLabel } from '../bags/bagsMarkup';
import { buySlotsHtml, capacityHtml, emptyCellsHtml } from '../bank/bankMarkup';
import type { GuildBankLogRow, GuildBankLogState, LogKind } from './guildBankLog';
import type { GuildBankModel } from './guildBankModel';

/** With an arrow that says at a glance whether the guild has gained or lost by it. */
const LOG_ARROWS: Partial<Record<LogKind, 'in' | 'out'>> = {
  depositItem: 'in',
  depositMoney: 'in',
  withdrawItem: 'out',
  withdrawMoney: 'out',
  adminPurge: 'out',
};

const noteHtml = (key: TextKey, className: string, spoken = false) =>
  `<p class="gbank-note ${className}"${spoken ? ' role="status" aria-live="polite"' : ''}>${textHtml(key)}</p>`;

function treasuryHtml({ treasury }: GuildBankModel): string {
  const button = (mode: 'deposit' | 'withdraw', label: TextKey, enabled: boolean) =>
    `<button type="button" class="btn gbank-gold-btn" data-gold="${mode}" data-focus-key="gbank:${mode}-gold"
      ${enabled ? '' : 'disabled'}>${textHtml(label)}</button>`;
  return `<div class="gbank-treasury"><span class="gbank-treasury-label section">${textHtml('hudChrome.bank.guildTreasury')}</span>
    <span class="gbank-treasury-amount">${moneyHtml(treasury.copper)}</span><span class="gbank-treasury-actions">
    ${button('deposit', 'hudChrome.bank.guildDepositGold', treasury.canDepositGold)}
    ${button('withdraw', 'hudChrome.bank.guildWithdrawGold', treasury.canWithdrawGold)}</span></div>`;
}

export function guildItemName(itemId: string): string {
  return itemDefs[itemId] ? itemDisplayName(itemId) : translate('hudChrome.bank.guildUnknownItem');
}

function gridHtml({ slots, emptyCells, readOnly }: Extract<GuildBankModel, { kind: 'guild' }>): string {
  if (slots.length === 0) return `<p class="goods-empty bank-empty">${textHtml('hudChrome.bank.guildEmpty')}</p>`;
  const cells = slots.map(({ entry, dormant }, index) => {
    const values = { item: guildItemName(entry.itemId), count: entry.count };
    const label = dormant ? translate('hudChrome.bank.guildDormantAria', values) : stackLabel(entry);
    return `<button type="button" class="bank-item bag-item${dormant ? ' gbank-dormant' : ''}" data-cell data-guild-slot="${index}"
      data-focus-key="gbank:slot:${index}" aria-label="${escapeHtml(label)}"${readOnly ? ' aria-disabled="true"' : ''}>
      ${stackFaceHtml(entry)}${dormant ? `<span class="gbank-dormant-mark">${uiIconHtml('lock')}</span>` : ''}</button>`;
  });
  return cells.join('') + emptyCellsHtml(emptyCells);
}

/** `announced`: he has just lost the right to move anything. */
export function guildContentsHtml(model: GuildBankModel, announced: boolean): string {
  const { readOnly, buy } = model;
  const looksOnly = readOnly ? noteHtml('hudChrome.bank.guildReadOnlyNote', 'gbank-readonly-note', announced) : '';
  if (model.kind === 'unopened') {
    const short = buy && !buy.affordable ? 'hudChrome.bank.guildPurseShort' : undefined;
    return `${looksOnly}${treasuryHtml(model)}<div class="gbank-unopened">${uiIconHtml('chest')}
      ${noteHtml(buy ? 'hudChrome.bank.guildOpenNote' : 'hudChrome.bank.guildUnopenedNote', 'gbank-buy-note')}
      ${buy ? buySlotsHtml(translate('hudChrome.bank.guildOpenBank'), buy.price, short) : ''}
      ${short ? `<span class="gbank-buy-short-label">${textHtml(short)}</span>` : ''}</div>`;
  }
  const short = buy?.price && !buy.affordable ? 'hudChrome.bank.guildTreasuryShort' : undefined;
  const { used, total, blockSlots: count } = model;
  return `${looksOnly}${treasuryHtml(model)}
    ${model.hasDormant ? noteHtml('hudChrome.bank.guildDormantNote', 'gbank-dormant-note') : ''}
    <div class="bank-scroll" data-scroll><div class="bank-grid">${gridHtml(model)}</div></div>
    <div class="bank-foot gbank-foot">${capacityHtml(used, total, 'hudChrome.bank.guildCapacityAria')}
      <span class="bank-status">${buy ? textHtml(short ?? 'hudChrome.bank.guildBuyNote') : ''}</span>
      ${buy ? buySlotsHtml(translate('hudChrome.bank.buySlots', { count }), buy.price, short) : ''}</div>`;
}

function sentenceHtml({ kind, actor, itemId, count, copper }: GuildBankLogRow): string {
  return textHtml(`hudChrome.bank.log.${kind}`, {
    actor: actor ?? translate('hudChrome.bank.logFormerMember'),
    count: formatFixed(count),
    item: itemId ? itemDisplayName(itemId) : '',
    amount: formatMoney(copper),
  });
}

const NOTICES = {
  loading: 'hudChrome.bank.logLoading',
  refused: 'hudChrome.bank.logUnavailable',
  empty: 'hudChrome.bank.logEmpty',
} as const;

export function guildLogHtml(state: GuildBankLogState): string {
  if (state.kind !== 'rows') {
    const spoken = state.kind === 'empty' ? '' : ' role="status" aria-live="polite"';
    return `<div class="gbank-log"><p class="goods-empty bank-empty gbank-log-notice gbank-log-${state.kind}"${spoken}>${textHtml(NOTICES[state.kind])}</p></div>`;
  }
  const rows = state.rows.map((row) => {
    const time = formatDate(row.at, { dateStyle: 'short', timeStyle: 'short' });
    return `<li class="gbank-log-row" data-way="${LOG_ARROWS[row.kind] ?? 'paid'}"><span class="gbank-log-text">${sentenceHtml(row)}</span>
      <time class="gbank-log-time">${escapeHtml(time)}</time></li>`;
  });
  return `<div class="gbank-log"><p class="gbank-note gbank-log-note">${textHtml('hudChrome.bank.logNote', { count: GUILD_BANK_LOG })}</p>
    <div class="bank-scroll" data-scroll tabindex="0"><ul class="gbank-log-list" aria-label="${textHtml('hudChrome.bank.logAria')}">${rows.join('')}</ul></div></div>`;
}
