import { heroicMarkItemId } from '../../../game/content/instances/dungeonDefs';
import { heroicMarkWares } from '../../../game/content/instances/heroicWares';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { MERCHANT_REACH } from '../../../game/content/items/trade';
import type { Id } from '../../../game/content/shared/constants';
import { distXZ } from '../../../game/content/shared/geometry';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { unitName } from '../../frames/unitWords';
import type { HudServices } from '../../hud/services';
import { setDialogA11y } from '../../kit/focus';
import { delegate, repaint, wireGridKeys } from '../../kit/repaint';
import { hintLines, stackTooltip } from '../../tooltips/item';
import { itemDisplayName, itemIconHtml, itemNameHtml } from '../../tooltips/itemParts';
import { GoodsWindow, titleBarHtml } from '../goodsWindow';
import { type HeroicShopModel, type HeroicShopRow, heroicShopModel, marksIn } from './heroicShopModel';
import '../vendor/vendor.css';
import './heroicShop.css';

const TILE = '.vendor-item';
const WALKED_AWAY = MERCHANT_REACH + 1; // yards

const markIcon = () => `<span class="heroic-mark">${itemIconHtml(heroicMarkItemId)}</span>`;

function rowHtml({ itemId, marks, affordable }: HeroicShopRow): string {
  return `<button type="button" class="vendor-item" data-cell data-item="${escapeHtml(itemId)}"
    data-focus-key="buy:${escapeHtml(itemId)}" aria-disabled="${!affordable}"
    aria-label="${textHtml('heroicShop.buyAria', { item: itemDisplayName(itemId), marks })}">
    <span class="vi-icon">${itemIconHtml(itemId)}</span>
    <span class="vi-name">${itemNameHtml(itemId)}</span>
    <span class="vi-price${affordable ? '' : ' unaffordable'}">${markIcon()}${textHtml('heroicShop.price', { marks })}</span>
  </button>`;
}

function shopHtml(npcName: string, { balance, rows }: HeroicShopModel): string {
  const count = formatNumber(balance, { maximumFractionDigits: 0 });
  return `${titleBarHtml(`<span>${textHtml('itemUi.vendor.goodsTitle', { name: npcName })}</span>`, translate('itemUi.vendor.close'))}
    <p class="heroic-balance">${markIcon()}${textHtml('heroicShop.balance', { count })}</p>
    <div class="vendor-goods-grid" data-scroll>${rows.map(rowHtml).join('')}</div>`;
}

/** The quartermaster who takes nothing but the marks of heroic victories. */
export class HeroicShopWindow extends GoodsWindow {
  private npcId: Id | null = null;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    wireGridKeys(root);
    delegate(root, 'click', TILE, ({ dataset }) => !hud.consumePeek() && this.buy(dataset.item ?? ''));
  }

  open(npcId: Id): void {
    if (!this.hud.world().entities.has(npcId)) return;
    const byKeys = document.activeElement?.matches(':focus-visible');
    this.hud.closeOtherWindows(this.root);
    this.npcId = npcId;
    this.show();
    if (byKeys) this.hud.focus.focusFirst(this.root, TILE);
  }

  override close(): void {
    super.close();
    this.npcId = null;
  }

  override refreshIfChanged(): void {
    const { player } = this.hud.world();
    const keeper = this.keeper();
    if (!keeper || player.dead || distXZ(player.pos, keeper.pos) > WALKED_AWAY) this.close();
    else super.refreshIfChanged();
  }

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
      this.tooltips(
        TILE,
        ({ dataset }) =>
          stackTooltip(world, { itemId: dataset.item ?? '' }) + hintLines(translate('itemUi.tooltip.clickBuy')),
      ),
    );
  }

  private keeper() {
    return this.npcId === null ? undefined : this.hud.world().entities.get(this.npcId);
  }

  private buy(itemId: string): void {
    if (this.npcId !== null) this.hud.world().buyHeroicItem(this.npcId, itemId);
    this.acted();
    this.refreshIfChanged();
  }
}
