// What can be done with a stack beyond its usual action.
import { type InventoryEntry, isLocked, qualityRank } from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { canWear } from '../../../game/content/items/wearing';
import { isDisenchantable, isSalvageable } from '../../../game/content/professions/breaking';
import { isEnchantReagent } from '../../../game/content/professions/enchants';
import { type TextKey, translate } from '../../../game/language/translate';
import type { HudServices, MenuItem } from '../../hud/services';
import { riftGearItems } from '../../instances/riftGearMenu';
import { itemDisplayName, shownQuality, wearerOf } from '../../tooltips/itemParts';
import type { HeldStack } from './itemDrag';
import type { ItemAction } from './resolveItemAction';
import { isSplittable, withStack } from './stackActions';

export type ItemWorkAction = 'disenchant' | 'salvage' | 'enchant';

export function itemWorkActions({ itemId, instance }: InventoryEntry): ItemWorkAction[] {
  const item = itemDefs[itemId];
  if (isEnchantReagent(itemId)) return ['enchant'];
  if (isLocked(instance) || !isSalvageable(item)) return [];
  return isDisenchantable(item) ? ['disenchant', 'salvage'] : ['salvage'];
}

export function asksBeforeBreaking({ itemId, instance }: InventoryEntry): boolean {
  return (
    qualityRank(shownQuality(itemId, instance)) >= qualityRank('rare') || !!(instance?.signer || instance?.enchant)
  );
}

function runItemWork(hud: HudServices, stack: HeldStack, action: ItemWorkAction): void {
  const { itemId } = stack.seen;
  if (action === 'enchant') {
    hud.withWindow('enchanting', (window) => window.open(itemId));
    return;
  }
  const send = () => withStack(hud, stack, (ref) => hud.world()[`${action}Item`](itemId, ref));
  const verb = translate(`hudChrome.itemMenu.${action}`);
  const question = translate(`hudChrome.itemMenu.confirm.${action}`, { item: itemDisplayName(itemId) });
  if (asksBeforeBreaking(stack.seen))
    hud.confirmDialog(verb, question, verb, translate('hud.chat.context.cancel'), send);
  else send();
}

/** `counter`: what a click does at the one that is open. At none of them a stack can be split. */
function partKey(seen: InventoryEntry, counter: ItemAction['code'] | null): TextKey | false {
  if (seen.count < 2) return false;
  if (counter === null) return 'itemUi.bags.splitConfirm';
  if (counter === 'vendorSell') return 'hudChrome.itemMenu.sellSome';
  const deposits = counter === 'bankDeposit' || counter === 'guildBankDeposit';
  return deposits && isSplittable(seen) && 'hudChrome.itemMenu.depositSome';
}

/** What Shift and Ctrl make of a click, for hands without a keyboard. */
export function handlingItems(
  seen: InventoryEntry,
  counter: ItemAction['code'] | null,
  act: { part(): void; lock(): void },
): MenuItem[] {
  const item = itemDefs[seen.itemId];
  const part = item && partKey(seen, counter);
  const lock = translate(`hudChrome.itemMenu.${isLocked(seen.instance) ? 'unlock' : 'lock'}`);
  return [
    ...(part ? [{ label: translate(part), run: act.part }] : []),
    ...(item && item.kind !== 'quest' ? [{ label: lock, run: act.lock }] : []),
  ];
}

/** Whether there is anything to do with a stack beside its usual action. */
export const hasItemMenu = (seen: InventoryEntry): boolean =>
  itemWorkActions(seen).length > 0 || seen.instance?.rift !== undefined;

/** Empty for a stack that has only its usual action. A reagent has none of those. */
export function itemMenuOf(
  hud: HudServices,
  stack: HeldStack,
  at: { x: number; y: number },
  usualAction: () => void,
): MenuItem[] {
  const work = itemWorkActions(stack.seen).map((action) => ({
    label: translate(`hudChrome.itemMenu.${action}`),
    run: () => runItemWork(hud, stack, action),
  }));
  const all = [...riftGearItems(hud, stack, at), ...work];
  const wears = all.length > 0 && canWear(wearerOf(hud.world()), itemDefs[stack.seen.itemId]);
  return wears ? [{ label: translate('hudChrome.itemMenu.equip'), run: usualAction }, ...all] : all;
}
