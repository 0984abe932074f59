import '../../../../game/language/en/craftWindows';
import type { InventoryEntry, ItemInstance } from '../../../../game/content/items/item';
import { itemDefs } from '../../../../game/content/items/itemDefs';
import { formatMoney, textHtml } from '../../../../game/language/format';
import { translate } from '../../../../game/language/translate';
import { isReleasable, unbindFee } from '../../../../game/sim/items/locks';
import type { Entity } from '../../../../game/sim/world/entity';
import { unitName } from '../../../frames/unitWords';
import type { HudServices } from '../../../hud/services';
import { wireGridKeys } from '../../../kit/repaint';
import { stackTooltip } from '../../../tooltips/item';
import { itemDisplayName, itemNameHtml, tooltipLine } from '../../../tooltips/itemParts';
import { socketHtml } from '../craftsWindow';
import { feeHtml, StationWindow } from './stationWindow';

export interface UnbindRow {
  itemId: string;
  boundCount: number;
  /** Of the first bound copy, which is the one that the world releases. */
  instance?: ItemInstance;
  feeCopper: number;
  affordable: boolean;
}

export function unbindableItems({ inventory, copper }: { inventory: readonly InventoryEntry[]; copper: number }) {
  const rows = new Map<string, UnbindRow>();
  for (const entry of inventory) {
    if (!isReleasable(entry)) continue;
    const { itemId, count, instance } = entry;
    const feeCopper = unbindFee(itemDefs[itemId]);
    const row = rows.get(itemId) ?? { itemId, boundCount: 0, instance, feeCopper, affordable: copper >= feeCopper };
    row.boundCount += count;
    rows.set(itemId, row);
  }
  return [...rows.values()];
}

function wordsOf(itemId: string) {
  return { name: itemDisplayName(itemId), fee: formatMoney(unbindFee(itemDefs[itemId]), 'long') };
}

function rowHtml({ itemId, boundCount, instance, feeCopper, affordable }: UnbindRow): string {
  return `<button type="button" class="vendor-item unbind-row" data-unbind="${itemId}" data-cell data-focus-key="unbind:${itemId}"
    aria-label="${textHtml('hudChrome.unbind.unbindAria', wordsOf(itemId))}" aria-disabled="${!affordable}">
    ${socketHtml(itemId, 1, instance)}
    <span class="vi-name">${itemNameHtml(itemId, instance)}${boundCount > 1 ? ` x${boundCount}` : ''}
      ${tooltipLine('vi-sub', 'hudChrome.unbind.rowSub')}</span>${feeHtml(feeCopper, affordable)}</button>`;
}

export class UnbindWindow extends StationWindow {
  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    wireGridKeys(root);
    this.onPress('[data-unbind]', ({ unbind = '' }) =>
      hud.confirmDialog(
        translate('hudChrome.unbind.confirmTitle'),
        translate('hudChrome.unbind.confirmBody', wordsOf(unbind)),
        translate('hudChrome.unbind.confirmOk'),
        translate('hudChrome.unbind.confirmCancel'),
        () => hud.world().unbindItem(unbind),
      ),
    );
  }

  protected signature(): unknown {
    const world = this.hud.world();
    return [unbindableItems(world), world.copper];
  }

  protected paintFor(master: Entity): void {
    const world = this.hud.world();
    const rows = unbindableItems(world);
    const list = rows.map(rowHtml).join('') || tooltipLine('vendor-empty', 'hudChrome.unbind.empty');
    this.paintPage(
      {
        title: translate('hudChrome.unbind.title', { name: unitName(master) }),
        closeLabel: 'hudChrome.unbind.close',
        body: `<div class="crafts-list" data-scroll>${tooltipLine('vi-sub unbind-intro', 'hudChrome.unbind.intro')}${list}</div>${this.purseHtml()}`,
      },
      () =>
        this.tooltips('[data-unbind]', ({ dataset: { unbind = '' } }) =>
          stackTooltip(world, rows.find(({ itemId }) => itemId === unbind) ?? { itemId: unbind }),
        ),
    );
  }
}
