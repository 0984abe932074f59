import { itemCopy, itemInstance } from '../items/checks';
import { flag, key, listOf, nullable, number, optional, shape, text } from '../world/checks';
import { command } from '../world/command';
import { bankBuySlots, bankDeposit, bankWithdraw } from './bank';
import {
  guildBankBuySlots,
  guildBankDeposit,
  guildBankDepositGold,
  guildBankWithdraw,
  guildBankWithdrawGold,
} from './guildBank';
import { mailDelete, mailMarkRead, mailSend, mailTake } from './mail';
import { marketSearch, marketSellPriceCheck } from './marketBrowse';
import { marketBuy, marketCancel, marketCollect, marketList, marketListInstance } from './marketDeals';
import { acceptTrade, cancelTrade, commitTrade, declineTrade, requestTrade, setTradeOffer } from './trade';

const ID = ['id', number] as const;
const ITEM = ['item', key] as const;
const PRICE = ['price', number] as const;
const COPPER = ['copper', number] as const;
const INDEX = ['index', number] as const;
const SLOT = ['slot', number] as const;
const COUNT = ['count', optional(number)] as const;
/** The list closes up behind what has left it, so a window takes no further click on it until the answer is there. */
const AWAITED = { alive: true, awaited: true } as const;

const parcel = shape({ itemId: key, count: number, instance: optional(itemInstance) });
const marketQuery = shape({
  search: text,
  named: optional(listOf(key)),
  itemType: key,
  subtype: key,
  armorClass: key,
  primaryStat: key,
  rarity: key,
  sort: key,
  page: number,
  collapseLowest: flag,
});

const ALIVE = { alive: true } as const;
/** A second one like it, sent before the first is answered, is never meant. */
const ONCE = { alive: true, once: true } as const;

export const economyCommands = {
  mailSend: command(
    [['to', text], ['subject', text], ['body', text], COPPER, ['items', listOf(parcel)]],
    mailSend,
    ONCE,
  ),
  mailTake: command([ID], mailTake, ONCE),
  mailDelete: command([ID], mailDelete, ONCE),
  mailMarkRead: command([ID], mailMarkRead, { quiet: true }),

  marketList: command([ITEM, ['count', number], PRICE], marketList, ONCE),
  marketListInstance: command([ITEM, PRICE, ['instance', itemInstance]], marketListInstance, ONCE),
  marketCancel: command([ID], marketCancel, ONCE),
  marketCollect: command([], marketCollect, ONCE),
  marketSearch: command([['query', marketQuery]], marketSearch, { quiet: true }),
  marketBuy: command([ID], marketBuy, ONCE),
  marketSellPrice: command([['item', nullable(key)]], marketSellPriceCheck, { quiet: true }),

  bankDeposit: command([INDEX, COUNT], bankDeposit, AWAITED),
  bankWithdraw: command([SLOT, COUNT], bankWithdraw, AWAITED),
  bankBuySlots: command([], bankBuySlots, ONCE),

  guildBankDeposit: command([INDEX, COUNT], guildBankDeposit, AWAITED),
  guildBankWithdraw: command([SLOT, COUNT, ['seen', optional(itemCopy)]], guildBankWithdraw, AWAITED),
  guildBankBuySlots: command([], guildBankBuySlots, ONCE),
  guildBankDepositGold: command([COPPER], guildBankDepositGold, ONCE),
  guildBankWithdrawGold: command([COPPER], guildBankWithdrawGold, ONCE),

  tradeRequest: command([ID], requestTrade, ALIVE),
  // The other one may have ended it in the same moment.
  tradeCancel: command([], cancelTrade, { quiet: true }),
  tradeAccept: command([], acceptTrade, ALIVE),
  tradeDecline: command([], declineTrade, { quiet: true }),
  setTradeOffer: command([['items', listOf(shape({ itemId: key, count: number }))], COPPER], setTradeOffer, {
    ...ALIVE,
    quiet: true,
  }),
  commitTrade: command([['revision', number]], commitTrade, { ...ONCE, quiet: true }),
};
