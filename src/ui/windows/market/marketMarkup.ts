import '../../../game/language/en/socialWindows';
import '../../../game/language/en/counterWindows';
import type { InventoryEntry } from '../../../game/content/items/item';
import { escapeHtml, formatMoney, formatNumber, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import type { MarketInfo } from '../../../game/sim/economy/views';
import { moneyHtml } from '../../hud/moneyHtml';
import { uiIconHtml } from '../../kit/uiIcons';
import { itemDisplayName, itemIconHtml, itemNameHtml } from '../../tooltips/itemParts';
import { coinFieldsHtml } from '../coinFields';
import type { ListedRow, MarketBrowseModel, MarketCollectModel, MarketSellModel } from './marketModels';

export const unitPrice = ({ price, count }: { price: number; count: number }) => Math.ceil(price / count);

const emptyHtml = (key: TextKey) => `<p class="goods-empty mkt-empty">${uiIconHtml('scales')}${textHtml(key)}</p>`;

function countedNameHtml({ itemId, count, instance }: InventoryEntry): string {
  const many = count > 1 ? ` <span class="mkt-count">${textHtml('itemUi.market.stackCount', { count })}</span>` : '';
  return itemNameHtml(itemId, instance) + many;
}

function badgesHtml({ armorType, heroicOf }: ListedRow['item']): string {
  const make = armorType ? textHtml(`itemUi.make.${armorType}`) : '';
  const heroic = heroicOf ? textHtml('hudChrome.itemHeroicLabel') : '';
  return [make, heroic].map((text) => text && `<span class="mkt-badge">${text}</span>`).join('');
}

function rowHtml(row: ListedRow, index: number): string {
  const { id, sellerName, itemId, count, price, mine, house, instance, item } = row;
  const values = { item: itemDisplayName(itemId), price: formatMoney(price, 'long') };
  const action = mine ? 'reclaim' : 'buy';
  const seller = house ? textHtml('itemUi.market.merchantStock') : escapeHtml(sellerName);
  const each =
    count > 1
      ? `<span class="mkt-each">${textHtml('itemUi.market.each', { money: formatMoney(unitPrice(row)) })}</span>`
      : '';
  return `<div class="mkt-row${mine ? ' mine' : ''}" data-row="${index}"><span class="mkt-ico">${itemIconHtml(itemId, instance)}</span>
    <span class="mkt-name">${countedNameHtml(row)}<small class="mkt-seller${house ? ' house' : ''}">${seller}${badgesHtml(item)}</small></span>
    <span class="mkt-price">${moneyHtml(price)}${each}</span>
    <button type="button" class="btn mkt-btn${mine ? ' cancel' : ''}" data-cell data-${action}="${id}" data-focus-key="listing:${id}"
      aria-label="${textHtml(`itemUi.market.${action}Aria`, values)}">${textHtml(`itemUi.market.${action}`)}</button></div>`;
}

function pagerHtml(page: number, pageCount: number): string {
  const button = (way: 'prev' | 'next', disabled: boolean) => {
    const key = way === 'prev' ? 'itemUi.market.pagePrev' : 'itemUi.market.pageNext';
    return `<button type="button" class="btn mkt-page-btn" data-market-page="${way}" data-focus-key="page:${way}"
      aria-label="${textHtml(`${key}Aria`)}"${disabled ? ' disabled' : ''}>${uiIconHtml(way)}</button>`;
  };
  const status = textHtml('itemUi.market.pageStatus', {
    current: formatNumber(page + 1),
    total: formatNumber(pageCount),
  });
  return `<div class="mkt-page">${button('prev', page === 0)}<span>${status}</span>${button('next', page >= pageCount - 1)}</div>`;
}

const REASONS = {
  search: 'itemUi.market.emptySearch',
  filtered: 'itemUi.market.emptyFiltered',
  browse: 'itemUi.market.emptyBrowse',
} as const;

/** What is read out after each search: how much there is. */
export function browseStatus(model: MarketBrowseModel): string {
  if (model.state === 'empty') return translate(REASONS[model.reason]);
  const { start, end, total, items } = model;
  const shown = end > start ? `${start + 1}-${end}` : items.length;
  return translate('itemUi.market.pageRange', { shown, total });
}

export function browseHtml(model: MarketBrowseModel): string {
  if (model.state === 'empty') return emptyHtml(REASONS[model.reason]);
  const { items, page, pageCount, start, end } = model;
  return `<div class="mkt-list" data-scroll>${items.map(rowHtml).join('')}</div>
    <div class="mkt-foot"><span class="mkt-note">${end > start ? escapeHtml(browseStatus(model)) : ''}</span>
      ${pageCount > 1 ? pagerHtml(page, pageCount) : ''}</div>`;
}

export function sellNote({ cutPct: cut, myListingCount: used, maxListings: max }: MarketInfo): string {
  return translate('itemUi.market.sellNote', { cut, used, max });
}

export function sellPriceRefHtml(lowest: number | null): string {
  return lowest === null ? '' : textHtml('itemUi.market.lowestNow', { money: formatMoney(lowest) });
}

export function sellHtml(model: MarketSellModel, info: MarketInfo): string {
  const note = `<p class="mkt-note mkt-sell-note">${escapeHtml(sellNote(info))}</p>`;
  if (model.state !== 'form') {
    const why = model.state === 'pick-empty' ? 'itemUi.market.sellPickEmpty' : 'itemUi.tooltip.cannotMarket';
    return `${note}<div class="mkt-sell-pick empty"><span class="mkt-socket"></span><p>${textHtml(why)}</p></div>`;
  }
  const { itemId, instance, have, suggested } = model;
  const quantity =
    have > 1
      ? `<label class="mkt-line"><span>${textHtml('itemUi.market.quantity')}</span>
          <span><input type="number" class="field mkt-qty" min="1" max="${have}" step="1" value="1" inputmode="numeric" data-focus-key="qty">
          <small>${textHtml('itemUi.market.quantityOf', { count: have })}</small></span></label>`
      : '';
  return `${note}<div class="mkt-sell-form">
    <div class="mkt-sell-pick" tabindex="0"><span class="mkt-socket">${itemIconHtml(itemId, instance)}</span>
      <span>${itemNameHtml(itemId, instance)}<small class="mkt-sell-price-ref"></small></span></div>
    <span class="mkt-sell-price-status visually-hidden" role="status" aria-live="polite"></span>
    <div class="mkt-price-form">${quantity}
      <div class="mkt-line" role="group" aria-label="${textHtml('itemUi.market.priceEach')}"><span>${textHtml('itemUi.market.priceEach')}</span>${coinFieldsHtml('mkt', suggested)}</div>
      <div class="mkt-line mkt-sum"></div></div>
    <button type="button" class="btn btn-primary mkt-list-btn" data-list data-focus-key="list">${textHtml('itemUi.market.listButton')}</button></div>`;
}

/** What the buyer will pay, and what of it will wait for the seller. */
export function sellSumHtml(total: number, { cutPct }: MarketInfo): string {
  const yours = Math.floor((total * (100 - cutPct)) / 100);
  return `<span>${textHtml('itemUi.market.sumTotal')}</span><span>${moneyHtml(total)}<small>${textHtml('itemUi.market.sumYours', { money: formatMoney(yours) })}</small></span>`;
}

export function collectHtml({ isEmpty, proceeds, rows, sales, salesOmitted }: MarketCollectModel): string {
  if (isEmpty) return emptyHtml('itemUi.market.collectEmpty');
  const sold = sales.map(
    (
      sale,
      index,
    ) => `<li class="mkt-sale" data-sale="${index}"><span class="mkt-ico">${itemIconHtml(sale.itemId)}</span>
      <span class="mkt-name">${countedNameHtml(sale)}<small class="mkt-seller">${textHtml('itemUi.market.saleBuyer', { buyer: sale.buyerName })}</small></span>
      <span class="mkt-price">${moneyHtml(sale.proceeds)}</span></li>`,
  );
  const older =
    salesOmitted > 0
      ? `<li class="mkt-sale-more">${textHtml('itemUi.market.saleOlder', { count: salesOmitted })}</li>`
      : '';
  const log = sold.length + salesOmitted > 0 ? `<ul class="mkt-sale-list">${sold.join('')}${older}</ul>` : '';
  const goods = rows.map(
    (
      entry,
      index,
    ) => `<div class="mkt-collect" data-goods="${index}"><span class="mkt-ico">${itemIconHtml(entry.itemId, entry.instance)}</span>
      <span class="mkt-name">${countedNameHtml(entry)}<small class="mkt-seller">${textHtml('itemUi.market.returned')}</small></span></div>`,
  );
  return `<div class="mkt-list" data-scroll tabindex="0">${log}${goods.join('')}</div>
    <div class="mkt-foot mkt-collect-foot"><span class="mkt-proceeds">${proceeds > 0 ? `${textHtml('itemUi.market.saleProceeds')} ${moneyHtml(proceeds)}` : textHtml('itemUi.market.collectNote')}</span>
      <button type="button" class="btn btn-primary mkt-list-btn" data-collect data-first data-focus-key="collect">${textHtml('itemUi.market.collectAll')}</button></div>`;
}

export const noMerchantHtml = () => emptyHtml('itemUi.market.noMerchant');
