import { staysWithOwner } from '../../../game/content/economy/counters';
import { type ItemDef, type ItemInstance, type ItemKind, isBound } from '../../../game/content/items/item';
import { hasTranslation, type TextKey, translate } from '../../../game/language/translate';
import { localizeSystemText } from '../../../game/language/worldText';
import { bankMessages, guildBankMessages } from '../../../game/sim/economy/messages';

/** What is open beside the bags and would take a clicked stack. */
export type ItemActionContext = Partial<
  Record<
    | 'tradeOpen'
    | 'mailAttach'
    | 'marketSell'
    | 'vendorOpen'
    | 'guildBankDeposit'
    | 'bankDeposit'
    | 'bankOpen'
    | 'petFeed',
    boolean
  >
>;

export type ItemActionCode =
  | 'trade'
  | 'mailAttach'
  | 'marketSell'
  | 'vendorSell'
  | 'guildBankDeposit'
  | 'bankDeposit'
  | 'petFeed'
  | 'discardQuest'
  | 'equipBag'
  | 'use';

/** What a click does or why it doesn't, with the tooltip line that says so beforehand. One rule gives both. */
export type ItemAction = { hint: TextKey | null } & (
  | { code: ItemActionCode }
  /** The refusal is a text of the page, or a sentence that the world would say. */
  | { code: 'blocked'; refusal: TextKey | WorldRefusal }
);
export type WorldRefusal = (typeof REFUSALS)[keyof typeof REFUSALS];

const REFUSALS = {
  bankQuest: bankMessages.questItem,
  guildQuest: guildBankMessages.questItem,
  guildSoulbound: guildBankMessages.soulbound,
  guildOther: guildBankMessages.notStorable,
} as const;

const allowed = (code: ItemActionCode, hint: TextKey | null): ItemAction => ({ code, hint });
const blocked = (hint: TextKey, refusal: TextKey | WorldRefusal = hint): ItemAction => ({
  code: 'blocked',
  hint,
  refusal,
});

const USE_HINTS: Partial<Record<ItemKind, TextKey>> = {
  mount: 'hudChrome.mounts.clickManage',
  weapon: 'itemUi.tooltip.clickEquip',
  armor: 'itemUi.tooltip.clickEquip',
  held_offhand: 'itemUi.tooltip.clickEquip',
  food: 'itemUi.tooltip.clickConsume',
  drink: 'itemUi.tooltip.clickConsume',
  elixir: 'itemUi.tooltip.clickConsume',
  potion: 'itemUi.tooltip.clickUseInstant',
};

function ownAction({ kind, use }: ItemDef): ItemAction {
  if (kind === 'quest' && !use) return allowed('discardQuest', 'itemUi.tooltip.clickDestroy');
  if (kind === 'bag') return allowed('equipBag', 'itemUi.tooltip.clickEquip');
  if (use?.type === 'toolEffect') return allowed('use', 'hudChrome.professions.toolEffectTooltip.openProfessions');
  return allowed('use', USE_HINTS[kind] ?? (use ? 'itemUi.tooltip.clickUse' : null));
}

export function resolveItemAction(item: ItemDef, open: ItemActionContext, instance?: ItemInstance): ItemAction {
  const quest = item.kind === 'quest';
  const mayLeave = !staysWithOwner(item) && !isBound(instance);
  if (item.soulbound && (open.tradeOpen || open.mailAttach || open.marketSell || open.vendorOpen))
    return blocked('hudChrome.itemSoulbound');
  if (open.tradeOpen) return allowed('trade', 'itemUi.tooltip.clickTradeOffer');
  if (open.mailAttach)
    return mayLeave ? allowed('mailAttach', 'hudChrome.mailbox.clickAttach') : blocked('hudChrome.mailbox.cannotMail');
  if (open.marketSell) {
    if (quest) return blocked('itemUi.tooltip.cannotMarket', 'itemUi.errors.noQuestItems');
    if (item.noMarketList) return blocked('itemUi.tooltip.cannotMarket');
    if (isBound(instance)) return blocked('itemUi.tooltip.cannotMarket', 'hud.errors.marketListBound');
    return allowed('marketSell', 'itemUi.tooltip.clickMarketList');
  }
  if (open.vendorOpen)
    return quest || item.noVendorSell
      ? blocked('itemUi.tooltip.cannotVendor')
      : allowed('vendorSell', 'itemUi.tooltip.clickSell');
  if (open.guildBankDeposit) {
    const refused = (sentence: WorldRefusal) => blocked('hudChrome.bank.guildCannotDeposit', sentence);
    if (quest) return refused(REFUSALS.guildQuest);
    if (item.soulbound) return refused(REFUSALS.guildSoulbound);
    return mayLeave ? allowed('guildBankDeposit', 'hudChrome.bank.guildDepositHint') : refused(REFUSALS.guildOther);
  }
  if (open.bankDeposit)
    return quest
      ? blocked('hudChrome.bank.cannotDeposit', REFUSALS.bankQuest)
      : allowed('bankDeposit', 'hudChrome.bank.depositHint');
  if (open.bankOpen) return blocked('hudChrome.bank.cannotDepositNow');
  const own = ownAction(item);
  if (!open.petFeed) return own;
  return item.kind === 'food'
    ? allowed('petFeed', 'hudChrome.petFeed.clickFeed')
    : { code: 'blocked', hint: own.hint, refusal: 'hud.pet.petEatsFoodOnly' };
}

/** Takes any text: to tell thousands of keys from a handful of sentences takes the type check five seconds. */
export function refusalText(refusal: string): string {
  return hasTranslation(refusal) ? translate(refusal) : localizeSystemText(refusal);
}
