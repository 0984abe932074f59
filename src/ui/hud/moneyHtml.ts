import { escapeHtml, formatMoney, formatNumber, splitMoney, textHtml } from '../../game/language/format';
import './money.css';

function coinHtml(amount: number, unit: 'gold' | 'silver' | 'copper'): string {
  return (
    `<span class="coin-part"><span class="coin-amount">${formatNumber(amount)}</span>` +
    `<span class="coin ${unit[0]}" aria-hidden="true"></span>` +
    `<span class="visually-hidden">${textHtml(`itemUi.money.${unit}`)}</span></span>`
  );
}

/** An amount as coins, from the largest that isn't zero down to copper. */
export function moneyHtml(amount: number): string {
  const { gold, silver, copper } = splitMoney(amount);
  const coins =
    (gold > 0 ? coinHtml(gold, 'gold') : '') +
    (gold > 0 || silver > 0 ? coinHtml(silver, 'silver') : '') +
    coinHtml(copper, 'copper');
  return `<span class="money-inline" aria-label="${escapeHtml(formatMoney(amount, 'long'))}">${coins}</span>`;
}
