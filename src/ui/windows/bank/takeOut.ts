import { soundEffects } from '../../../game/audio/soundEffects';
import { translate } from '../../../game/language/translate';
import type { HudServices } from '../../hud/services';
import { delegate } from '../../kit/repaint';
import { itemDisplayName } from '../../tooltips/itemParts';
import { moveStack, type Store } from '../bags/errands';
import type { HeldStack } from '../bags/itemDrag';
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

/** From a bank into the bags; of a part of the stack he is first asked how much. */
export function takeOut(hud: HudServices, owner: HTMLElement, stack: HeldStack, part: boolean, vault: Store): void {
  const send = (count?: number) => {
    soundEffects.click();
    moveStack(stack, vault, count);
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
