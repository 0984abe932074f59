// Two players exchange goods and coins face to face. What each offers is kept as item and count; which copies that means
// is worked out anew again and again, and a change withdraws both acceptances, so that nobody gets what he hasn't seen.
import { TRADE } from '../../content/economy/counters';
import { cloneInventoryEntry, type InventoryEntry, isBound, sameFields } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { addItemStacks, bagCapacity, countInStacks } from '../../content/items/stacks';
import type { Id } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { own } from '../../content/shared/records';
import { ask, mayAsk, takeUpInvite, turnDownInvite } from '../groups/invitations';
import { keepLastTest, plainFirst, takeFromStacks } from '../items/bags';
import { bumpDeedStat } from '../quests/deeds';
import { onInventoryChangedForQuests } from '../quests/objectives';
import type { PlayerRecord } from '../world/playerRecord';
import { logLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { boundTo, gathered, handOver } from './counters';
import { tradeMessages as text } from './messages';
import type { TradeLine, TradeOfferView, TradeView } from './views';

const TRADE_COLOR = '#8df';

interface TradeSide {
  readonly pid: Id;
  items: TradeLine[];
  copper: number;
  accepted: boolean;
  /** By line, the copies that would move now. */
  goods: InventoryEntry[][];
}

export interface TradeSession {
  /** Who has asked for the trade. */
  readonly a: TradeSide;
  readonly b: TradeSide;
  /** Rises whenever what would be exchanged changes. */
  revision: number;
}

export function tradeFor(ctx: WorldContext, pid: Id): TradeSession | null {
  return ctx.trades.get(pid) ?? null;
}

/** His own side first. */
function sidesFor({ a, b }: TradeSession, pid: Id): [mine: TradeSide, theirs: TradeSide] {
  return a.pid === pid ? [a, b] : [b, a];
}

const pidsOf = ({ a, b }: TradeSession): [Id, Id] => [a.pid, b.pid];

function sayToBoth(ctx: WorldContext, trade: TradeSession, template: string): void {
  for (const pid of pidsOf(trade)) logLine(ctx, pid, TRADE_COLOR, template);
}

function endTrade(ctx: WorldContext, trade: TradeSession): void {
  for (const pid of pidsOf(trade)) ctx.trades.delete(pid);
}

// Beginning and ending.

function areFurtherApart(ctx: WorldContext, pid: Id, otherPid: Id, yards: number): boolean {
  const [unit, other] = [ctx.entities.get(pid), ctx.entities.get(otherPid)];
  return !unit || !other || distXZ(unit.pos, other.pos) > yards;
}

export function requestTrade(ctx: WorldContext, pid: Id, targetId: Id): boolean {
  const asker = ctx.players.get(pid);
  const target = ctx.players.get(targetId);
  if (!asker || !target || targetId === pid || !ctx.entities.has(targetId)) return false;
  if (tradeFor(ctx, pid) || tradeFor(ctx, targetId)) return refuse(ctx, pid, text.alreadyOpen);
  if (areFurtherApart(ctx, pid, targetId, TRADE.range)) return refuse(ctx, pid, text.tooFar);
  if (!mayAsk(ctx, pid, targetId, text.pending)) return false;

  logLine(ctx, pid, TRADE_COLOR, text.requested, { player: target.name });
  if (!ask(ctx, ctx.tradeInvites, pid, targetId)) return true;
  ctx.emit({ type: 'tradeRequest', fromPid: pid, fromName: asker.name, pid: targetId });
  return true;
}

export function acceptTrade(ctx: WorldContext, pid: Id): boolean {
  const invite = takeUpInvite(ctx, ctx.tradeInvites, pid);
  if (!invite) return refuse(ctx, pid, text.requestExpired);
  const { fromPid } = invite;
  if (!ctx.players.has(fromPid)) return false;
  if (tradeFor(ctx, pid) || tradeFor(ctx, fromPid)) return refuse(ctx, pid, text.otherIsTrading);

  const side = (owner: Id): TradeSide => ({ pid: owner, items: [], copper: 0, accepted: false, goods: [] });
  const trade: TradeSession = { a: side(fromPid), b: side(pid), revision: 1 };
  for (const each of pidsOf(trade)) ctx.trades.set(each, trade);
  sayToBoth(ctx, trade, text.opened);
  return true;
}

export function declineTrade(ctx: WorldContext, pid: Id): boolean {
  const invite = turnDownInvite(ctx, ctx.tradeInvites, pid);
  if (!invite) return false;
  const player = ctx.players.get(pid)?.name ?? '';
  logLine(ctx, invite.fromPid, TRADE_COLOR, text.declined, { player });
  return true;
}

export function cancelTrade(ctx: WorldContext, pid: Id): boolean {
  const trade = tradeFor(ctx, pid);
  if (!trade) return false;
  endTrade(ctx, trade);
  sayToBoth(ctx, trade, text.cancelled);
  return true;
}

function hasFallenThrough(ctx: WorldContext, { a, b }: TradeSession): boolean {
  const isGone = ({ pid }: TradeSide) => !!ctx.entities.get(pid)?.dead || !!ctx.players.get(pid)?.connectionLost;
  return isGone(a) || isGone(b) || areFurtherApart(ctx, a.pid, b.pid, TRADE.breakRange);
}

/** Once a tick. */
export function updateTrades(ctx: WorldContext): void {
  for (const [pid, trade] of ctx.trades) {
    if (pid !== trade.a.pid) continue;
    if (hasFallenThrough(ctx, trade)) cancelTrade(ctx, pid);
    else lookAgain(ctx, trade);
  }
}

// Offering.

/**
 * Takes what a side offers out of a list: of each item the plain copies first, and last those that he has signed. Every
 * step goes by this one choice: what is shown, whether it fits, and what moves.
 */
function takeOffered(list: InventoryEntry[], giver: PlayerRecord, items: readonly TradeLine[]): InventoryEntry[][] {
  const order = plainFirst(isBound, keepLastTest(giver.name));
  return items.map(({ itemId, count }) => gathered(takeFromStacks(list, itemId, count, order)));
}

const copyOf = (list: readonly InventoryEntry[]): InventoryEntry[] => list.map((entry) => ({ ...entry }));

/** Finds out which copies would move. If they aren't the same any more, neither side has accepted them. */
function lookAgain(ctx: WorldContext, trade: TradeSession): void {
  let changed = false;
  for (const side of [trade.a, trade.b]) {
    const giver = ctx.players.get(side.pid);
    if (!giver || (side.items.length === 0 && side.goods.length === 0)) continue;
    const goods = takeOffered(copyOf(giver.inventory), giver, side.items);
    if (sameFields(goods, side.goods)) continue;
    side.goods = goods.map((line) => line.map(cloneInventoryEntry));
    changed = true;
  }
  if (changed) offerChanged(trade);
}

function offerChanged(trade: TradeSession): void {
  trade.revision++;
  trade.a.accepted = false;
  trade.b.accepted = false;
}

function isTradeable(itemId: string): boolean {
  const item = own(itemDefs, itemId);
  return !!item && item.kind !== 'quest' && !item.soulbound;
}

/** At most so many lines, one for each item. */
function readLines(items: readonly TradeLine[]): TradeLine[] {
  const counts = new Map<string, number>();
  for (const { itemId, count } of items.slice(0, TRADE.lines)) {
    if (!Number.isFinite(count) || !isTradeable(itemId)) continue;
    counts.set(itemId, (counts.get(itemId) ?? 0) + Math.max(1, Math.floor(count)));
  }
  return Array.from(counts, ([itemId, count]) => ({ itemId, count }));
}

export function setTradeOffer(ctx: WorldContext, pid: Id, items: readonly TradeLine[], copper: number): boolean {
  const trade = tradeFor(ctx, pid);
  const player = ctx.players.get(pid);
  if (!trade || !player) return false;
  const [mine] = sidesFor(trade, pid);
  let heldBack = false;
  mine.items = readLines(items).flatMap(({ itemId, count }) => {
    if (countInStacks(player.inventory, itemId) < count) return [];
    const free = countInStacks(player.inventory, itemId, ({ instance }) => !isBound(instance));
    if (free < count) heldBack = true;
    return free > 0 ? [{ itemId, count: Math.min(count, free) }] : [];
  });
  mine.copper = Number.isFinite(copper) ? Math.max(0, Math.min(Math.floor(copper), player.copper)) : 0;
  mine.goods = takeOffered(copyOf(player.inventory), player, mine.items).map((line) => line.map(cloneInventoryEntry));
  offerChanged(trade);
  if (heldBack) refuse(ctx, pid, text.boundItem);
  return true;
}

// Exchanging.

const unitsIn = (goods: readonly InventoryEntry[]): number => goods.reduce((sum, { count }) => sum + count, 0);

function deliverTradeGoods(ctx: WorldContext, goods: readonly InventoryEntry[], receiver: PlayerRecord): void {
  for (const entry of goods) handOver(ctx, receiver.entityId, boundTo(receiver, entry));
}

/** Whether his bags can take the goods once his own have left them. */
function hasRoomAfter(
  receiver: PlayerRecord,
  given: readonly TradeLine[],
  received: readonly InventoryEntry[],
): boolean {
  const list = copyOf(receiver.inventory);
  takeOffered(list, receiver, given);
  const stacksLeft = list.length;
  for (const entry of received) {
    const { itemId, count, instance, craftedRecipeId } = boundTo(receiver, entry);
    addItemStacks(list, itemId, count, instance, craftedRecipeId);
  }
  return list.length <= Math.max(bagCapacity(receiver.bags), stacksLeft);
}

/** `revision`: of the offers as he has seen them. */
export function commitTrade(ctx: WorldContext, pid: Id, revision: number): boolean {
  const trade = tradeFor(ctx, pid);
  if (!trade) return false;
  lookAgain(ctx, trade);
  if (revision !== trade.revision) return refuse(ctx, pid, text.offerChanged);
  const [mine, theirs] = sidesFor(trade, pid);
  mine.accepted = true;
  return !theirs.accepted || exchange(ctx, trade);
}

function failTrade(ctx: WorldContext, trade: TradeSession, reason: string): false {
  for (const pid of pidsOf(trade)) refuse(ctx, pid, reason);
  endTrade(ctx, trade);
  return false;
}

function exchange(ctx: WorldContext, trade: TradeSession): boolean {
  const { a, b } = trade;
  const [first, second] = [ctx.players.get(a.pid), ctx.players.get(b.pid)];
  if (!first || !second) {
    cancelTrade(ctx, a.pid);
    return false;
  }
  const stillHeld = ({ items, copper }: TradeSide, { inventory, copper: purse }: PlayerRecord) =>
    copper <= purse &&
    items.every(({ itemId, count }) => countInStacks(inventory, itemId, (entry) => !isBound(entry.instance)) >= count);
  if (!stillHeld(a, first) || !stillHeld(b, second)) return failTrade(ctx, trade, text.goodsGone);
  if (!hasRoomAfter(first, a.items, b.goods.flat()) || !hasRoomAfter(second, b.items, a.goods.flat()))
    return failTrade(ctx, trade, text.noBagSpace);

  first.copper += b.copper - a.copper;
  second.copper += a.copper - b.copper;
  const fromFirst = takeOffered(first.inventory, first, a.items).flat();
  const fromSecond = takeOffered(second.inventory, second, b.items).flat();
  for (const player of [first, second]) onInventoryChangedForQuests(ctx, player);
  deliverTradeGoods(ctx, fromFirst, second);
  deliverTradeGoods(ctx, fromSecond, first);
  ctx.changedHands(a.pid, b.pid);
  const anything = a.copper + b.copper + unitsIn(fromFirst) + unitsIn(fromSecond) > 0;
  endTrade(ctx, trade);
  sayToBoth(ctx, trade, text.complete);
  for (const pid of pidsOf(trade)) {
    ctx.emit({ type: 'tradeDone', pid });
    if (anything) bumpDeedStat(ctx, pid, 'tradesCompleted');
  }
  return true;
}

// Seeing.

function offerView({ items, goods, copper, accepted }: TradeSide): TradeOfferView {
  return { lines: items.map((line, index) => ({ ...line, goods: goods[index] ?? [] })), copper, accepted };
}

export function tradeInfoFor(ctx: WorldContext, pid: Id): TradeView | null {
  const trade = tradeFor(ctx, pid);
  if (!trade) return null;
  const [mine, theirs] = sidesFor(trade, pid);
  return {
    otherPid: theirs.pid,
    otherName: ctx.players.get(theirs.pid)?.name ?? '',
    mine: offerView(mine),
    theirs: offerView(theirs),
    revision: trade.revision,
  };
}
