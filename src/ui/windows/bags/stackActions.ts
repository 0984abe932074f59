// Selling, splitting and destroying a stack. Each asks first where it must, and looks for the stack again when the answer comes.
import { type InventoryEntry, type ItemDef, qualityOf, qualityRank } from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { translate } from '../../../game/language/translate';
import { localizeSystemText } from '../../../game/language/worldText';
import { itemMessages } from '../../../game/sim/items/messages';
import type { BagRef } from '../../../game/sim/world/views';
import type { HudServices } from '../../hud/services';
import { itemDisplayName } from '../../tooltips/itemParts';
import { moveStack, type Store } from './errands';
import { findStack, type HeldStack } from './itemDrag';
import { showItemPrompt } from './itemPrompt';

export function isSplittable({ count, instance }: InventoryEntry): boolean {
  return count > 1 && !instance;
}

/** Runs `act` on the stack where it lies now, or says that it has gone. */
export function withStack(hud: HudServices, stack: HeldStack, act: (ref: BagRef, count: number) => void): void {
  const { inventory } = hud.world();
  const ref = findStack(inventory, stack);
  if (ref) act({ ...ref, seen: stack.seen }, inventory[ref.slotIndex].count);
  else hud.showError(localizeSystemText(itemMessages.notHeld));
}

export function askToDiscard(hud: HudServices, owner: HTMLElement, stack: HeldStack, done: () => void): void {
  const { itemId, count: maxCount } = stack.seen;
  if (itemDefs[itemId]?.noDiscard) {
    hud.showError(translate('itemUi.tooltip.cannotDestroy'));
    return;
  }
  hud.hideTooltip();
  showItemPrompt(owner, {
    className: 'discard-item-prompt',
    title: translate('itemUi.bags.destroyTitle', { item: itemDisplayName(itemId) }),
    confirmText: translate('itemUi.bags.destroyConfirm'),
    cancelText: translate('itemUi.bags.destroyCancel'),
    field: maxCount > 1 ? { label: translate('itemUi.bags.destroyInput'), maxCount } : undefined,
    send: (count) => {
      withStack(hud, stack, (ref, held) => hud.world().discardItem(itemId, Math.min(count, held), ref));
      done();
    },
  });
}

/** What was hard to come by and no vendor pays for has its worth elsewhere: one click must not give it away. */
const isTreasureForNothing = (item: ItemDef | undefined): boolean =>
  item?.sellValue === 0 && qualityRank(qualityOf(item)) >= qualityRank('rare');

/** The whole stack, or with `part` as many as the player then names. */
export function sellStack(
  hud: HudServices,
  owner: HTMLElement,
  stack: HeldStack,
  part: boolean,
  done: () => void,
): void {
  const { itemId, count: maxCount, instance } = stack.seen;
  const sell = (count: number) => {
    withStack(hud, stack, (ref, held) => hud.world().sellItem(itemId, Math.min(count, held), ref));
    done();
  };
  const asksCount = part && maxCount > 1;
  const question = isTreasureForNothing(itemDefs[itemId])
    ? 'itemUi.vendor.sellForNothingTitle'
    : instance?.rolled
      ? 'itemUi.vendor.sellRolledTitle'
      : null;
  if (!asksCount && !question) {
    sell(maxCount);
    return;
  }
  hud.hideTooltip();
  showItemPrompt(owner, {
    className: 'sell-quantity-prompt',
    title: translate(question ?? 'itemUi.vendor.sellQuantityTitle', { item: itemDisplayName(itemId) }),
    confirmText: translate('itemUi.vendor.sellQuantityConfirm'),
    cancelText: translate('itemUi.vendor.sellQuantityCancel'),
    field: asksCount ? { label: translate('itemUi.vendor.sellQuantityInput'), maxCount } : undefined,
    send: (count) => sell(asksCount ? count : maxCount),
  });
}

/** The whole stack, or with `part` as many as the player then names. A copy with marks of its own can't be parted. */
export function depositStack(
  hud: HudServices,
  owner: HTMLElement,
  stack: HeldStack,
  command: 'bankDeposit' | 'guildBankDeposit',
  part: boolean,
  done: () => void,
): void {
  const bags: Store = {
    slots: () => hud.world().inventory,
    take: (slotIndex, count) => hud.world()[command](slotIndex, count),
    done,
  };
  const deposit = (count?: number) => moveStack(stack, bags, count);
  hud.hideTooltip();
  if (!part || !isSplittable(stack.seen)) {
    deposit();
    return;
  }
  showItemPrompt(owner, {
    className: 'bank-deposit-prompt',
    title: translate('hudChrome.bank.depositQuantityTitle', { item: itemDisplayName(stack.seen.itemId) }),
    confirmText: translate('hudChrome.bank.depositQuantityConfirm'),
    cancelText: translate('itemUi.vendor.sellQuantityCancel'),
    field: { label: translate('hudChrome.bank.depositQuantityInput'), maxCount: stack.seen.count },
    send: deposit,
  });
}

export function askToSplit(hud: HudServices, owner: HTMLElement, stack: HeldStack, done: () => void): void {
  hud.hideTooltip();
  showItemPrompt(owner, {
    className: 'split-stack-prompt',
    title: translate('itemUi.bags.splitTitle', { item: itemDisplayName(stack.seen.itemId) }),
    confirmText: translate('itemUi.bags.splitConfirm'),
    cancelText: translate('itemUi.vendor.sellQuantityCancel'),
    field: { label: translate('itemUi.bags.splitInput'), maxCount: stack.seen.count - 1 },
    send: (count) => {
      withStack(hud, stack, ({ slotIndex }) => hud.world().splitInventoryStack(slotIndex, count));
      done();
    },
  });
}
