import { heroicMarkWares } from '../../../game/content/instances/heroicWares';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { heroicMarkIconHtml } from '../../../icons/art';
import { unitName } from '../../frames/unitWords';
import { setDialogA11y } from '../../kit/focus';
import { repaint } from '../../kit/repaint';
import { itemDisplayName, itemIconHtml, itemNameHtml } from '../../tooltips/itemParts';
import { titleBarHtml } from '../goodsWindow';
import { KeeperShop } from '../vendor/keeperShop';
import { type HeroicShopModel, type HeroicShopRow, heroicShopModel, marksIn } from './heroicShopModel';
import '../../../game/language/en/counterWindows';
import './heroicShop.css';

function rowHtml({ itemId, marks, affordable }: HeroicShopRow): string {
  return `<button type="button" class="vendor-item" data-cell data-item="${escapeHtml(itemId)}"
    data-focus-key="buy:${escapeHtml(itemId)}" aria-disabled="${!affordable}"
    aria-label="${textHtml('heroicShop.buyAria', { item: itemDisplayName(itemId), marks })}">
    <span class="vi-icon">${itemIconHtml(itemId)}</span>
    <span class="vi-name">${itemNameHtml(itemId)}</span>
    <span class="vi-price${affordable ? '' : ' unaffordable'}">${heroicMarkIconHtml()}${textHtml('heroicShop.price', { marks })}</span>
  </button>`;
}

function shopHtml(npcName: string, { balance, rows }: HeroicShopModel): string {
  const count = formatNumber(balance, { maximumFractionDigits: 0 });
  return `${titleBarHtml(`<span>${textHtml('itemUi.vendor.goodsTitle', { name: npcName })}</span>`, translate('itemUi.vendor.close'))}
    <p class="heroic-balance">${heroicMarkIconHtml()}${textHtml('heroicShop.balance', { count })}</p>
    <div class="vendor-goods-grid" data-scroll>${rows.map(rowHtml).join('')}</div>`;
}

/** The quartermaster who takes nothing but the marks of heroic victories. */
export class HeroicShopWindow extends KeeperShop {
  protected signature(): unknown {
    return marksIn(this.hud.world().inventory);
  }

  protected paint(): void {
    const keeper = this.keeper();
    if (!keeper) return;
    const world = this.hud.world();
    const name = unitName(keeper);
    setDialogA11y(this.root, { label: name });
    repaint(this.root, shopHtml(name, heroicShopModel(heroicMarkWares, itemDefs, marksIn(world.inventory))), () =>
      this.wareTooltips(),
    );
  }

  /** Nobody buys it back, so he is asked first. */
  protected requestPurchase(itemId: string): void {
    const marks = heroicMarkWares.find((ware) => ware.itemId === itemId)?.marks ?? 0;
    const verb = translate('itemUi.vendor.buyQuantityConfirm');
    const question = translate('heroicShop.buyAria', { item: itemDisplayName(itemId), marks });
    this.hud.confirmDialog(
      translate('itemUi.market.buyConfirmTitle'),
      question,
      verb,
      translate('hud.chat.context.cancel'),
      () => this.buy(itemId),
    );
  }

  private buy(itemId: string): void {
    if (this.npcId !== null) this.hud.world().buyHeroicItem(this.npcId, itemId);
    this.acted();
    this.refreshIfChanged();
  }
}
