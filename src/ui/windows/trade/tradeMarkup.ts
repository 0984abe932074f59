import '../../../game/language/en/counterWindows';
import { TRADE } from '../../../game/content/economy/counters';
import { escapeHtml, textHtml } from '../../../game/language/format';
import type { TradeOfferView, TradeView } from '../../../game/sim/economy/views';
import { moneyHtml } from '../../hud/moneyHtml';
import { uiIconHtml } from '../../kit/uiIcons';
import { itemDisplayName, itemIconHtml, itemNameHtml } from '../../tooltips/itemParts';
import { stackFaceHtml } from '../bags/bagsMarkup';

type Line = TradeOfferView['lines'][number];

/** Every kind of copy in a line has its own picture and tooltip: the enchanted sword lies beside its plain twin. */
function goodsHtml({ goods }: Line, line: number): string {
  return goods
    .map(
      (entry, index) =>
        `<span class="trade-goods" tabindex="0" data-goods="${line}:${index}">${stackFaceHtml(entry)}</span>`,
    )
    .join('');
}

function lineHtml(line: Line, index: number, mine: boolean): string {
  const { itemId, count, goods } = line;
  const item = itemDisplayName(itemId);
  const name = itemNameHtml(itemId, goods[0]?.instance);
  const step = (by: -1 | 1, disabled: boolean) =>
    `<button type="button" class="trade-step" data-step="${by}" data-focus-key="trade:${escapeHtml(itemId)}:${by}"${disabled ? ' disabled' : ''}
      aria-label="${textHtml(by > 0 ? 'hudChrome.trade.moreAria' : 'hudChrome.trade.fewerAria', { item })}">${by > 0 ? '+' : '−'}</button>`;
  const own = `<span class="trade-count">${step(-1, count <= 1)}<b>${count}</b>${step(1, false)}</span>
    <button type="button" class="x-btn trade-remove" data-remove data-focus-key="trade:${escapeHtml(itemId)}:remove"
      aria-label="${textHtml('hudChrome.trade.takeBackAria', { item })}">${uiIconHtml('close')}</button>`;
  return `<li class="trade-line" data-line="${index}">${goodsHtml(line, index) || itemIconHtml(itemId)}
    <span class="trade-name">${name}</span>${mine ? own : count > 1 ? `<b class="trade-count">x${count}</b>` : ''}</li>`;
}

export function offerHtml({ lines }: TradeOfferView, mine: boolean): string {
  const free = Array.from(
    { length: TRADE.lines - lines.length },
    (_, index) =>
      `<li class="trade-line free"><span class="trade-goods"></span>${mine && index === 0 ? `<span class="muted">${textHtml('hudChrome.trade.addHint')}</span>` : ''}</li>`,
  );
  return lines.map((line, index) => lineHtml(line, index, mine)).join('') + free.join('');
}

export function standingHtml({ accepted }: TradeOfferView): string {
  return accepted
    ? `${uiIconHtml('check')}${textHtml('hudChrome.trade.accepted')}`
    : textHtml('hudChrome.trade.considering');
}

/** The frame. What changes is written into it afterwards, so that nobody's coins are wiped while he types them. */
export function tradeFrameHtml({ otherName }: TradeView, ownName: string, coinFields: string): string {
  const side = (which: 'mine' | 'theirs', name: string, coins: string) =>
    `<section class="trade-side" data-side="${which}" aria-label="${textHtml('hudChrome.trade.sideAria', { name })}">
      <header><h3 class="section">${escapeHtml(name)}</h3><span class="trade-standing" role="status" aria-live="polite"></span></header>
      <ol class="trade-lines"></ol><div class="trade-coins">${coins}</div></section>`;
  return `<div class="trade-sides">${side('mine', ownName, coinFields)}${side('theirs', otherName, '')}</div>
    <div class="trade-foot"><span class="trade-note muted"></span>
      <button type="button" class="btn" data-close data-focus-key="cancel">${textHtml('hudChrome.trade.cancel')}</button>
      <button type="button" class="btn btn-primary" data-accept data-first data-focus-key="accept">${textHtml('hudChrome.trade.accept')}</button></div>`;
}

export const theirCoinsHtml = ({ copper }: TradeOfferView) => moneyHtml(copper);
