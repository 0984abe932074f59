import '../../../game/language/en/kal7/tools';
import '../../../game/language/en/kal7/goods';
import { soundEffects } from '../../../game/audio/soundEffects';
import { own } from '../../../game/content/shared/records';
import { escapeHtml, formatMoney, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { kal7ItemPrice, kal7PotionProfiles } from '../../../game/sim/kal7/potions';
import type { Entity } from '../../../game/sim/world/entity';
import { moneyHtml } from '../../hud/moneyHtml';
import type { HudServices } from '../../hud/services';
import { delegate } from '../../kit/repaint';
import type { VendorTab } from '../../windows/vendor/renderVendorWindow';
import { VendorWindow } from '../../windows/vendor/vendorWindow';
import type { PriceList } from '../../windows/vendor/vendorWindowModel';
import {
  kal7EquipmentTooltipHtml,
  kal7PieceIconHtml,
  kal7PieceName,
  kal7PieceNameHtml,
} from '../character/equipmentView';
import { type Kal7ArcVendorRow, kal7ArcVendorOffers } from './arcVendor';
import './vendor.css';

/** The shop, with the gear that one of the village's people keeps. */
export class Kal7VendorWindow extends VendorWindow {
  protected override readonly prices: PriceList = {
    unitPrice: kal7ItemPrice,
    // Said in red, and so only of what he can't drink yet.
    requiredLevel: (itemId) => {
      const level = own(kal7PotionProfiles, itemId)?.requiredLevel ?? 1;
      return level > this.hud.world().player.level ? level : undefined;
    },
  };
  private rows: readonly Kal7ArcVendorRow[] = [];

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    delegate(root, 'click', '[data-kal7-piece]:enabled', ({ dataset }) => {
      const merchant = this.merchant();
      if (!merchant || hud.consumePeek()) return;
      soundEffects.click();
      hud.world().kal7BuyVillageEquipment(merchant.id, Number(dataset.kal7Piece));
      this.acted();
    });
  }

  protected override signature(): unknown {
    return [super.signature(), this.hud.world().player.level, this.rowsOf(this.merchant())];
  }

  protected override moreHtml(merchant: Entity, tab: VendorTab): string {
    this.rows = tab === 'browse' ? this.rowsOf(merchant) : [];
    return this.rows.map(pieceHtml).join('');
  }

  protected override wireMore(): void {
    this.tooltips('[data-kal7-piece]', ({ dataset }) => {
      const row = this.rows.find(({ item }) => item.itemId === Number(dataset.kal7Piece));
      return row ? kal7EquipmentTooltipHtml(row.item) : '';
    });
  }

  private rowsOf(merchant: Entity | undefined): readonly Kal7ArcVendorRow[] {
    const world = this.hud.world();
    return kal7ArcVendorOffers(merchant?.templateId ?? '', world.kal7PlayerState(), world.copper)?.rows ?? [];
  }
}

function pieceHtml({ item, copper, owned, equipped, affordable }: Kal7ArcVendorRow): string {
  const label = translate('hudChrome.kal7.vendor.buyAria', {
    item: kal7PieceName(item),
    price: formatMoney(copper, 'long'),
  });
  const state = equipped ? 'equipped' : 'owned';
  return `<button type="button" class="kal7-vendor-piece" data-cell data-first data-kal7-piece="${item.itemId}"
    data-focus-key="piece:${item.itemId}" aria-label="${escapeHtml(label)}"${owned ? ' disabled' : ''}>
    <span class="vi-icon">${kal7PieceIconHtml(item)}</span>
    <span class="vi-name">${kal7PieceNameHtml(item)}</span>
    <span class="vi-price${affordable || owned ? '' : ' unaffordable'}">${
      owned ? textHtml(`hudChrome.kal7.vendor.${state}`) : moneyHtml(copper)
    }</span></button>`;
}
