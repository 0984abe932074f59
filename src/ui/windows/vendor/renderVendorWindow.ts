import { type InventoryEntry, isWearable } from '../../../game/content/items/item';
import { escapeHtml, formatMoney, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { moneyHtml } from '../../hud/moneyHtml';
import { tabStripHtml } from '../../kit/tabs';
import { professionName } from '../../tooltips/gatherNode';
import { formatFixed, itemDisplayName, itemIconHtml, itemNameHtml, stackCountHtml } from '../../tooltips/itemParts';
import { titleBarHtml } from '../goodsWindow';
import { PURCHASE_MULTIPLES, type VendorGoodsRow, type VendorWindowModel } from './vendorWindowModel';

export const VENDOR_TABS = ['browse', 'sell', 'buyback'] as const;
export type VendorTab = (typeof VENDOR_TABS)[number];

interface Tile extends InventoryEntry {
  /** Also the focus key: `buy:`, `sell:` or `buyback:` and which row. */
  key: string;
  row: number;
  labelKey: TextKey;
  price: number; // copper
  honor?: number;
  affordable?: boolean;
  /** Gear: of a double click the second would buy it again. */
  once?: boolean;
  note?: string;
}

/** A tile that can't be afforded stays in reach of pointer and keys: its tooltip and the world's refusal say why. */
function tileHtml({
  key,
  row,
  labelKey,
  itemId,
  count,
  instance,
  price,
  honor,
  affordable = true,
  once = false,
  note,
}: Tile): string {
  const label = textHtml(labelKey, { item: itemDisplayName(itemId), count, price: formatMoney(price, 'long') });
  const cost =
    (price > 0 || !honor ? moneyHtml(price) : '') +
    (honor ? textHtml('itemUi.vendor.honorPrice', { amount: formatFixed(honor) }) : '');
  return `<button type="button" class="vendor-item" data-cell data-first data-row="${row}" data-item="${escapeHtml(itemId)}"
    data-focus-key="${escapeHtml(key)}" aria-label="${label}${note ? `. ${note}` : ''}"${once ? ' data-once' : ''}>
    <span class="vi-icon">${itemIconHtml(itemId, instance)}${stackCountHtml(count)}</span>
    <span class="vi-name">${itemNameHtml(itemId, instance)}</span>
    <span class="vi-price${affordable ? '' : ' unaffordable'}">${cost}${note ? `<span class="vi-sub">${note}</span>` : ''}</span>
  </button>`;
}

function goodsTile({ item, count, price, affordable, unmet, requiredLevel = 1 }: VendorGoodsRow, row: number): Tile {
  return {
    key: `buy:${item.id}`,
    row,
    labelKey: 'itemUi.vendor.buyAria',
    itemId: item.id,
    count: count === 'custom' ? 1 : count,
    price: price.copper,
    honor: price.honor,
    affordable,
    once: isWearable(item),
    note: unmet
      ? textHtml('itemUi.vendor.needsSkill', {
          profession: professionName(unmet.professionId) ?? '',
          skill: unmet.skill,
        })
      : requiredLevel > 1
        ? textHtml('questUi.detail.requiresLevel', { level: requiredLevel })
        : undefined,
  };
}

const TABS: Record<VendorTab, { emptyKey: TextKey; tiles(model: VendorWindowModel): Tile[] }> = {
  browse: { emptyKey: 'itemUi.vendor.noGoods', tiles: ({ goods }) => goods.map(goodsTile) },
  sell: {
    emptyKey: 'itemUi.vendor.nothingToSell',
    tiles: ({ sellable }) =>
      sellable.map((stack, row) => ({
        ...stack,
        row,
        key: `sell:${stack.itemId}:${stack.index}`,
        labelKey: 'itemUi.vendor.sellAria',
      })),
  },
  buyback: {
    emptyKey: 'itemUi.vendor.noBuyback',
    tiles: ({ buyback }) =>
      buyback.map((stack, row) => ({
        ...stack,
        row,
        key: `buyback:${stack.itemId}:${stack.index}`,
        labelKey: 'itemUi.vendor.buyBackAria',
      })),
  },
};

function multiplesHtml({ multiple: chosen }: VendorWindowModel): string {
  const chips = PURCHASE_MULTIPLES.map(
    (multiple) => `<button type="button" class="chip" data-multiple="${multiple}" data-focus-key="multiple:${multiple}"
      aria-pressed="${multiple === chosen}">${multiple === 'custom' ? textHtml('itemUi.vendor.multipleCustom') : multiple}</button>`,
  );
  return `<div class="vendor-multiples" role="group" aria-label="${textHtml('itemUi.vendor.multiple')}">${chips.join('')}</div>`;
}

export function renderVendorWindow(npcName: string, model: VendorWindowModel, tab: VendorTab, more = ''): string {
  const { junk, honorBalance } = model;
  const tiles = TABS[tab].tiles(model).map(tileHtml).join('');
  const tabs = tabStripHtml({
    ariaLabel: translate('itemUi.vendor.tabsAria'),
    stripClass: 'tab-strip vendor-tabs',
    tabClass: 'vendor-tab',
    selectedClass: 'active',
    panelId: 'vendor-goods',
    tabs: VENDOR_TABS.map((id) => ({ id, label: translate(`itemUi.vendor.tab.${id}`) })),
    selected: tab,
  });
  return `${titleBarHtml(`<span>${textHtml('itemUi.vendor.goodsTitle', { name: npcName })}</span>`, translate('itemUi.vendor.close'))}
    ${tabs}
    <div id="vendor-goods" class="vendor-goods-grid" role="tabpanel" data-scroll>
      ${more + tiles || `<p class="goods-empty">${textHtml(TABS[tab].emptyKey)}</p>`}
    </div>
    <div class="vendor-foot">
      ${tab === 'browse' ? multiplesHtml(model) : ''}
      ${honorBalance === null ? '' : textHtml('hudChrome.warfare.balance', { amount: formatFixed(honorBalance) })}
      <button type="button" class="btn vendor-junk" data-focus-key="sell-junk" aria-disabled="${junk.count === 0}">
        ${textHtml('itemUi.vendor.sellJunk', { count: junk.count })}${junk.count > 0 ? moneyHtml(junk.copper) : ''}
      </button>
    </div>`;
}
