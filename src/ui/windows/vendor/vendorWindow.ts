import { soundEffects } from '../../../game/audio/soundEffects';
import { cloneInventoryEntry } from '../../../game/content/items/item';
import { MERCHANT_REACH } from '../../../game/content/items/trade';
import type { Id } from '../../../game/content/shared/constants';
import { distXZ } from '../../../game/content/shared/geometry';
import { translate } from '../../../game/language/translate';
import type { Entity } from '../../../game/sim/world/entity';
import { unitName } from '../../frames/unitWords';
import type { HudServices } from '../../hud/services';
import { setDialogA11y } from '../../kit/focus';
import { delegate, repaint, wireGridKeys } from '../../kit/repaint';
import { focusSelectedTab, wireTabStrip } from '../../kit/tabs';
import { hintLines, stackTooltip } from '../../tooltips/item';
import { itemDisplayName, tooltipLine } from '../../tooltips/itemParts';
import { dismissItemPrompt, showItemPrompt } from '../bags/itemPrompt';
import { sellStack } from '../bags/stackActions';
import { GoodsWindow } from '../goodsWindow';
import { renderVendorWindow, VENDOR_TABS, type VendorTab } from './renderVendorWindow';
import {
  buyCustomMax,
  type PriceList,
  PURCHASE_MULTIPLES,
  type PurchaseMultiple,
  type VendorGoodsRow,
  type VendorWindowModel,
  vendorWindowModel,
} from './vendorWindowModel';
import './vendor.css';

const TILE = '.vendor-item';
const WALKED_AWAY = MERCHANT_REACH + 1; // yards

/** What a tile of the shown tab says and does. */
interface TileRole {
  tooltip(): string;
  press(shift: boolean): void;
}

export class VendorWindow extends GoodsWindow {
  /** Absent in the classic game. */
  protected readonly prices?: PriceList;
  private npcId: Id | null = null;
  private tab: VendorTab = 'browse';
  private multiple: PurchaseMultiple = 1;
  private roles: TileRole[] = [];

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    wireGridKeys(this.root);
    for (const type of ['click', 'contextmenu'] as const) {
      delegate(
        this.root,
        type,
        TILE,
        ({ dataset }, { shiftKey }) => hud.consumePeek() || this.roles[Number(dataset.row)].press(shiftKey),
      );
    }
    delegate(this.root, 'click', '[data-multiple]', ({ dataset }) => {
      this.multiple = PURCHASE_MULTIPLES.find((each) => String(each) === dataset.multiple) ?? 1;
      soundEffects.click();
      this.render();
    });
    delegate(this.root, 'click', '.vendor-junk[aria-disabled="false"]', () => {
      hud.world().sellAllJunk();
      this.acted();
    });
  }

  open(npcId: Id, opener?: HTMLElement | null): void {
    const { hud } = this;
    if (!hud.world().entities.has(npcId)) return;
    hud.closeOtherWindows(this.root, hud.windows.bags.root);
    dismissItemPrompt();
    this.npcId = npcId;
    this.tab = 'browse';
    this.multiple = 1;
    document.body.classList.add('vendor-open');
    this.show(opener);
    hud.windows.bags.open();
    this.focusFrame();
  }

  override close(): void {
    // A sale that the bags are still asking about has no buyer any more.
    if (this.isOpen) dismissItemPrompt();
    super.close();
    this.npcId = null;
    document.body.classList.remove('vendor-open');
  }

  override refreshIfChanged(): void {
    const { player } = this.hud.world();
    const merchant = this.merchant();
    if (!merchant || player.dead || distXZ(player.pos, merchant.pos) > WALKED_AWAY) this.close();
    else super.refreshIfChanged();
  }

  protected merchant(): Entity | undefined {
    return this.npcId === null ? undefined : this.hud.world().entities.get(this.npcId);
  }

  protected signature(): unknown {
    const { inventory, vendorBuyback, copper, honor } = this.hud.world();
    return [inventory, vendorBuyback, copper, honor];
  }

  protected paint(): void {
    const merchant = this.merchant();
    if (!merchant) return;
    const world = this.hud.world();
    const stock =
      merchant.vendorItems.length > 0
        ? merchant.vendorItems
        : (world.cfg.world.npcs?.[merchant.templateId]?.vendorItems ?? []);
    const model = vendorWindowModel(stock, world, this.multiple, this.prices);
    const name = unitName(merchant);
    this.roles = this.rolesOf(model, merchant.id);
    setDialogA11y(this.root, { label: name });
    repaint(this.root, renderVendorWindow(name, model, this.tab, this.moreHtml(merchant, this.tab)), () => {
      wireTabStrip(this.root, 'vendor-tab', (id, byKeyboard) => this.selectTab(id, byKeyboard));
      this.tooltips(TILE, ({ dataset }) => this.roles[Number(dataset.row)]?.tooltip() ?? '');
      this.wireMore();
      this.tooltips('.vendor-junk', () =>
        tooltipLine('tt-desc', model.junk.count > 0 ? 'itemUi.vendor.sellJunkHint' : 'itemUi.vendor.noJunk'),
      );
    });
  }

  /** What he sells besides: nothing in the classic game. */
  protected moreHtml(_merchant: Entity, _tab: VendorTab): string {
    return '';
  }

  protected wireMore(): void {}

  private selectTab(id: string, byKeyboard: boolean): void {
    this.tab = VENDOR_TABS.find((each) => each === id) ?? 'browse';
    soundEffects.click();
    this.render();
    if (byKeyboard) focusSelectedTab(this.root, 'vendor-tab', 'active');
  }

  private rolesOf({ goods, sellable, buyback }: VendorWindowModel, npcId: Id): TileRole[] {
    const world = this.hud.world();
    if (this.tab === 'browse') {
      return goods.map((row) => {
        const { item, bulkQuantity: count = 0 } = row;
        const hints = [
          translate('itemUi.tooltip.clickBuy'),
          count > 1 && translate('itemUi.tooltip.clickBuyBulk', { count }),
        ];
        return {
          tooltip: () => stackTooltip(world, { itemId: item.id }) + hintLines(...hints),
          press: (shift) => this.buy(npcId, row, shift),
        };
      });
    }
    if (this.tab === 'sell') {
      return sellable.map((row) => {
        const stack = { seen: cloneInventoryEntry(row), index: row.index };
        const hints = [
          translate('itemUi.tooltip.clickSell'),
          row.count > 1 && translate('itemUi.tooltip.clickSellPart'),
        ];
        return {
          tooltip: () => stackTooltip(world, row) + hintLines(...hints),
          press: (shift) => {
            const part = shift || this.hud.windows.bags.takeAskNext();
            sellStack(this.hud, this.root, stack, part, () => this.acted());
          },
        };
      });
    }
    return buyback.map((row) => ({
      tooltip: () => stackTooltip(world, row) + hintLines(translate('itemUi.tooltip.clickBuyBack')),
      press: () => {
        world.buyBackItem(row.itemId, row.index, row.instance, row.craftedRecipeId);
        this.acted();
      },
    }));
  }

  private buy(npcId: Id, { item, count, bulkQuantity }: VendorGoodsRow, shift: boolean): void {
    const world = this.hud.world();
    const order = (options: { count?: number; bulk?: boolean }) => {
      world.buyItem(npcId, item.id, options);
      this.acted();
    };
    if (shift && bulkQuantity) order({ bulk: true });
    else if (count !== 'custom') order({ count });
    else {
      const max = Math.max(1, buyCustomMax(world.inventory, world.bagCapacity, item.id));
      this.hud.hideTooltip();
      showItemPrompt(this.root, {
        className: 'buy-quantity-prompt',
        title: translate('itemUi.vendor.buyQuantityTitle', { item: itemDisplayName(item.id), max }),
        confirmText: translate('itemUi.vendor.buyQuantityConfirm'),
        cancelText: translate('itemUi.vendor.sellQuantityCancel'),
        field: { label: translate('itemUi.vendor.buyQuantityInput'), maxCount: max },
        send: (typed) => order({ count: typed }),
      });
    }
  }
}
