import { soundEffects } from '../../../game/audio/soundEffects';
import type { InventoryEntry } from '../../../game/content/items/item';
import { translate } from '../../../game/language/translate';
import type { HudServices } from '../../hud/services';
import { delegate } from '../../kit/repaint';
import { itemDisplayName } from '../../tooltips/itemParts';
import { runErrand } from '../bags/errands';
import { findStack, type HeldStack } from '../bags/itemDrag';
import { showItemPrompt } from '../bags/itemPrompt';
import { isSplittable } from '../bags/stackActions';

/** A press on a stack of a bank. `part`: with Shift, the pad's second button, or what the bags have for fingers. */
export function onVaultPress(
  hud: HudServices,
  root: HTMLElement,
  selector: string,
  press: (cell: HTMLElement, part: boolean) => void,
): void {
  delegate(root, 'click', selector, (cell, { shiftKey }) => {
    if (!hud.consumePeek()) press(cell, shiftKey || hud.windows.bags.takeAskNext());
  });
  delegate(root, 'contextmenu', selector, (cell) => hud.bindings.labelInHand && press(cell, true));
}

interface Vault {
  /** What it holds by now. */
  slots(): readonly InventoryEntry[];
  /** No `count`: the whole stack. */
  take(slotIndex: number, count?: number): Promise<unknown>;
  done(): void;
}

/** From a bank into the bags; of a part of the stack he is first asked how much. */
export function takeOut(hud: HudServices, owner: HTMLElement, stack: HeldStack, part: boolean, vault: Vault): void {
  const send = (count?: number) => {
    const slots = vault.slots();
    const at = findStack(slots, stack);
    if (!at) return;
    const whole = count === undefined || count >= slots[at.slotIndex].count;
    soundEffects.click();
    runErrand(
      () => vault.take(at.slotIndex, whole ? undefined : count),
      () => vault.done(),
    );
  };
  hud.hideTooltip();
  if (!part || !isSplittable(stack.seen)) {
    send();
    return;
  }
  showItemPrompt(owner, {
    className: 'bank-quantity-prompt',
    title: translate('hudChrome.bank.withdrawQuantityTitle', { item: itemDisplayName(stack.seen.itemId) }),
    confirmText: translate('hudChrome.bank.withdrawQuantityConfirm'),
    cancelText: translate('itemUi.vendor.sellQuantityCancel'),
    field: { label: translate('hudChrome.bank.withdrawQuantityInput'), maxCount: stack.seen.count },
    send,
  });
}
