import '../../../game/language/en/contestWindows';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { itemSetDefs } from '../../../game/content/items/sets';
import { contentText } from '../../../game/language/contentText';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { currencyIconHtml } from '../../../icons/art';
import { unitName } from '../../frames/unitWords';
import { setDialogA11y } from '../../kit/focus';
import { repaint } from '../../kit/repaint';
import { itemDisplayName, itemIconHtml, itemNameHtml } from '../../tooltips/itemParts';
import { titleBarHtml } from '../goodsWindow';
import { KeeperShop } from '../vendor/keeperShop';
import { groupWarfareVendor, type WarfareOffer, type WarfareSection } from './warfareShopModel';
import './warfareShop.css';

const honorHtml = (amount: number) =>
  `${currencyIconHtml('honor')}${formatNumber(amount, { maximumFractionDigits: 0 })}`;

function warfareItemButton({ key }: WarfareSection, { itemId, honor, affordable, owned }: WarfareOffer): string {
  const id = escapeHtml(itemId);
  const words = { item: itemDisplayName(itemId), honor: formatNumber(honor) };
  const label = textHtml(owned ? 'hudChrome.warfareShop.buyOwnedAria' : 'hudChrome.warfareShop.buyAria', words);
  return `<button type="button" class="vendor-item ${owned ? 'warfare-owned' : ''}" data-cell data-item="${id}"
    data-focus-key="buy:${key}:${id}" aria-disabled="${!affordable}" aria-label="${label}">
    <span class="vi-icon">${itemIconHtml(itemId)}</span>
    <span class="vi-name">${itemNameHtml(itemId)}${owned ? `<small class="vi-sub">${textHtml('hudChrome.warfareShop.owned')}</small>` : ''}</span>
    <span class="vi-price"><span class="warfare-price ${affordable ? '' : 'unaffordable'}">${honorHtml(honor)}</span></span>
  </button>`;
}

function sectionHtml(section: WarfareSection): string {
  const { kind, key, ownedPieces: owned = 0, totalPieces: total = 0, nextTier, offers } = section;
  const title =
    kind === 'set'
      ? escapeHtml(contentText({ kind: 'itemSet', id: key, field: 'name' }))
      : textHtml(`hudChrome.warfareShop.section.${kind}`);
  const count = kind === 'set' ? ` <small>${textHtml('hudChrome.warfareShop.pieces', { owned, total })}</small>` : '';
  const next = nextTier ? `<p class="muted">${textHtml('hudChrome.warfareShop.nextTier', { ...nextTier })}</p>` : '';
  return `<h3 class="section vendor-section-title">${title}${count}</h3>${next}
    <div class="vendor-goods-grid" data-grid="${escapeHtml(key)}">${offers.map((offer) => warfareItemButton(section, offer)).join('')}</div>`;
}

function contextOf({ honor, inventory, equipment }: GameWorld) {
  const equippedItemIds = new Set(Object.values(equipment));
  return {
    honor,
    equippedItemIds,
    ownedItemIds: new Set([...equippedItemIds, ...inventory.map(({ itemId }) => itemId)]),
  };
}

/** The quartermasters who take nothing but honor. */
export class WarfareShopWindow extends KeeperShop {
  protected signature(): unknown {
    const { honor, inventory, equipment } = this.hud.world();
    return [honor, inventory, equipment];
  }

  protected paint(): void {
    const keeper = this.keeper();
    if (!keeper) return;
    const world = this.hud.world();
    const name = unitName(keeper);
    setDialogA11y(this.root, { label: name });
    const { sections, balance } = groupWarfareVendor(keeper.vendorItems, itemDefs, itemSetDefs, contextOf(world));
    const title = `<span>${textHtml('itemUi.vendor.goodsTitle', { name })}</span>`;
    const amount = formatNumber(balance, { maximumFractionDigits: 0 });
    repaint(
      this.root,
      `${titleBarHtml(title, translate('itemUi.vendor.close'))}
      <p class="warfare-balance">${currencyIconHtml('honor')}${textHtml('hudChrome.warfare.balance', { amount })}</p>
      <div class="warfare-sections" data-scroll>${sections.map(sectionHtml).join('')}</div>`,
      () => this.wareTooltips(),
    );
  }

  protected requestPurchase(itemId: string): void {
    const { npcId } = this;
    const price = itemDefs[itemId]?.priceHonor ?? 0;
    if (npcId === null || price <= 0) return;
    const honor = translate('hudChrome.warfare.honorAmount', { amount: formatNumber(Math.floor(price)) });
    this.hud.confirmDialog(
      translate('hudChrome.warfareShop.buyConfirmTitle'),
      translate('hudChrome.warfareShop.buyConfirmBody', { item: itemDisplayName(itemId), honor }),
      translate('hudChrome.warfareShop.buyConfirmAccept'),
      translate('hud.chat.context.cancel'),
      () => {
        this.hud.world().buyItem(npcId, itemId);
        this.acted();
        this.refreshIfChanged();
      },
    );
  }
}
