import { bagRef, itemInstance } from '../items/checks';
import { flag, key, listOf, nullable, number, optional, shape, text } from '../world/checks';
import { closed } from '../world/command';

const ID = ['id', number] as const;
const COPPER = ['copper', number] as const;
const COUNT = ['count', optional(number)] as const;

const attachment = shape({ itemId: key, count: number, ref: optional(bagRef) });
const marketQuery = shape({
  search: text,
  itemType: key,
  subtype: key,
  armorClass: key,
  primaryStat: key,
  rarity: key,
  sort: key,
  page: number,
  collapseLowest: flag,
});

export const economyCommands = {
  mailSend: closed('mail', [['to', text], ['subject', text], ['body', text], COPPER, ['items', listOf(attachment)]]),
  mailTake: closed('mail', [ID]),
  mailDelete: closed('mail', [ID]),
  mailMarkRead: closed('mail', [ID]),

  marketList: closed('market', [
    ['item', key],
    ['count', number],
    ['price', number],
  ]),
  marketListInstance: closed('market', [
    ['item', key],
    ['price', number],
    ['instance', itemInstance],
  ]),
  marketCancel: closed('market', [ID]),
  marketCollect: closed('market', []),
  marketSearch: closed('market', [['query', marketQuery]]),
  marketBuy: closed('market', [ID]),
  marketSellPrice: closed('market', [['item', nullable(key)]]),

  bankDeposit: closed('bank', [['index', number], COUNT]),
  bankWithdraw: closed('bank', [['slot', number], COUNT]),
  bankBuySlots: closed('bank', []),

  tradeRequest: closed('trade', [ID]),
  tradeCancel: closed('trade', []),
  tradeAccept: closed('trade', []),
  tradeDecline: closed('trade', []),
  setTradeOffer: closed('trade', [['items', listOf(shape({ itemId: key, count: number }))], COPPER]),
  commitTrade: closed('trade', []),
};
