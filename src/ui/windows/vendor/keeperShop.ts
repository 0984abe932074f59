import { MERCHANT_REACH } from '../../../game/content/items/trade';
import type { Id } from '../../../game/content/shared/constants';
import { distXZ } from '../../../game/content/shared/geometry';
import { translate } from '../../../game/language/translate';
import type { HudServices } from '../../hud/services';
import { delegate, wireGridKeys } from '../../kit/repaint';
import { hintLines, stackTooltip } from '../../tooltips/item';
import { GoodsWindow } from '../goodsWindow';
import './vendor.css';

const TILE = '.vendor-item';
const WALKED_AWAY = MERCHANT_REACH + 1; // yards

/** A keeper whose wares cost something else than coin. It closes behind who walks off. */
export abstract class KeeperShop extends GoodsWindow {
  protected npcId: Id | null = null;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    wireGridKeys(root);
    // What he can't pay for keeps its tooltip, which a button that is disabled for the browser would lose.
    delegate(root, 'click', `${TILE}[aria-disabled="false"]`, ({ dataset }) => {
      if (!hud.consumePeek()) this.requestPurchase(dataset.item ?? '');
    });
  }

  protected abstract requestPurchase(itemId: string): void;

  open(npcId: Id): void {
    if (!this.hud.world().entities.has(npcId)) return;
    this.hud.closeOtherWindows(this.root);
    this.npcId = npcId;
    this.show();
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

  protected wareTooltips(): void {
    this.tooltips(
      TILE,
      ({ dataset, ariaDisabled }) =>
        stackTooltip(this.hud.world(), { itemId: dataset.item ?? '' }) +
        hintLines(ariaDisabled === 'false' && translate('itemUi.tooltip.clickBuy')),
    );
  }

  protected keeper() {
    return this.npcId === null ? undefined : this.hud.world().entities.get(this.npcId);
  }
}
