// The board on which players order pieces from each other. It holds neither goods nor coin, and is not saved.
import { type InventoryEntry, type ItemInstance, isBound, isLocked } from '../../content/items/item';
import { itemDefs, itemNameOf } from '../../content/items/itemDefs';
import { recipeById } from '../../content/professions/recipeIndex';
import { isCommissionEligible } from '../../content/professions/workshop';
import type { Id } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { fillPlaceholders } from '../../content/shared/placeholders';
import { addItemInstance, hasRoomFor, takeOne } from '../items/bags';
import { onInventoryChangedForQuests } from '../quests/objectives';
import { socialMessages } from '../social/messages';
import { hasBlockedKey, type Shunned } from '../social/shunning';
import { characterKey, playerWithKey } from '../world/characterKey';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { commissionMessages } from './messages';

export type CommissionScope = 'open' | 'crafter';
export type CommissionStatus = 'open' | 'accepted' | 'cancelled' | 'expired' | 'delivered';

/** People are held by their characters' keys, so that an order outlasts their logging out. */
export interface CommissionOrder {
  id: number;
  requesterId: string;
  requesterName: string;
  recipeId: string;
  itemId: string;
  scope: CommissionScope;
  crafterId?: string;
  crafterName?: string;
  status: CommissionStatus;
  openedAt: number;
  acceptedBy?: string;
  acceptedByName?: string;
  settledAt?: number;
}

/** As one player sees it. */
export type CommissionOrderView = Omit<
  CommissionOrder,
  'requesterId' | 'crafterId' | 'acceptedBy' | 'openedAt' | 'settledAt'
> & { mine: boolean; mineToCraft: boolean };

export type CommissionRefusal = keyof typeof commissionMessages.refused;
export interface CommissionResult {
  ok: boolean;
  orderId?: number;
  reason?: CommissionRefusal;
  itemId?: string;
}

const MOST_OPEN_ORDERS = 5; // of one requester
// After each change every order is walked for every player, so nobody may heap them up.
const MOST_ACCEPTED_ORDERS = 50; // of one crafter
const MOST_SETTLED_ORDERS = 20; // of one requester
const DELIVERY_RANGE = 10; // yards
const OPEN_SECONDS = 86_400;
const KEEP_SECONDS = 3600;

function refused(ctx: WorldContext, pid: Id, reason: CommissionRefusal, orderId?: number): CommissionResult {
  ctx.error(pid, commissionMessages.refused[reason]);
  return { ok: false, orderId, reason };
}

/** To one of the order's people, if he is in the world. */
function tell(ctx: WorldContext, key: string | undefined, template: string, order: CommissionOrder, about = ''): void {
  const listener = playerWithKey(ctx, key);
  if (listener)
    ctx.notice(listener.entityId, fillPlaceholders(template, { item: itemNameOf(order.itemId), player: about }));
}

function settle(ctx: WorldContext, order: CommissionOrder, status: CommissionStatus): void {
  order.status = status;
  order.settledAt = ctx.time;
}

/** Before a new order of his: of those that are over, the oldest make way. */
function forgetSettledOrders({ commissionOrderBoard: board }: WorldContext, requesterId: string): void {
  const settled = board.filter((order) => order.requesterId === requesterId && order.settledAt !== undefined);
  for (const order of settled.slice(0, -MOST_SETTLED_ORDERS)) board.splice(board.indexOf(order), 1);
}

export function createCommissionOrder(
  ctx: WorldContext,
  pid: Id,
  recipeId: string,
  scope: CommissionScope,
  crafterName = '',
): CommissionResult {
  const player = ctx.players.get(pid);
  if (!player) return { ok: false };
  const recipe = recipeById(recipeId);
  if (!recipe) return refused(ctx, pid, 'unknown_recipe');
  if (!isCommissionEligible(itemDefs[recipe.resultItemId])) return refused(ctx, pid, 'not_commission_eligible');
  const wanted = scope === 'crafter' ? crafterName.trim().toLowerCase() : null;
  const crafter = [...ctx.players.values()].find(({ name }) => name.toLowerCase() === wanted);
  if (scope === 'crafter' && !crafter) return refused(ctx, pid, 'unknown_crafter');
  if (crafter === player) return refused(ctx, pid, 'self_crafter');
  const requesterId = characterKey(player);
  const open = ctx.commissionOrderBoard.filter((order) => order.requesterId === requesterId && order.status === 'open');
  if (open.length >= MOST_OPEN_ORDERS) return refused(ctx, pid, 'too_many_open');
  if (crafter && ctx.askings.refusal(requesterId, characterKey(crafter)) === 'tooHasty') {
    ctx.error(pid, socialMessages.tooHasty);
    return { ok: false };
  }

  const order: CommissionOrder = {
    id: ctx.nextCommissionOrderId++,
    requesterId,
    requesterName: player.name,
    recipeId,
    itemId: recipe.resultItemId,
    scope,
    ...(crafter && { crafterId: characterKey(crafter), crafterName: crafter.name }),
    status: 'open',
    openedAt: ctx.time,
  };
  forgetSettledOrders(ctx, requesterId);
  ctx.commissionOrderBoard.push(order);
  ctx.commissionOrderBoardRev++;
  tell(ctx, requesterId, commissionMessages.opened, order);
  if (crafter && !hasBlockedKey(crafter, requesterId))
    tell(ctx, order.crafterId, commissionMessages.asked, order, player.name);
  return { ok: true, orderId: order.id };
}

/** Runs a rule about one order, which answers why not, or nothing when it has acted. */
function withOrder(
  ctx: WorldContext,
  pid: Id,
  orderId: number,
  act: (order: CommissionOrder, player: PlayerRecord, key: string) => CommissionRefusal | null,
): CommissionResult {
  const player = ctx.players.get(pid);
  if (!player) return { ok: false, orderId };
  const order = ctx.commissionOrderBoard.find(({ id }) => id === orderId);
  const reason = order ? act(order, player, characterKey(player)) : 'unknown_order';
  if (reason) return refused(ctx, pid, reason, orderId);
  ctx.commissionOrderBoardRev++;
  return { ok: true, orderId, itemId: order?.itemId };
}

export function cancelCommissionOrder(ctx: WorldContext, pid: Id, orderId: number): CommissionResult {
  return withOrder(ctx, pid, orderId, (order, _player, key) => {
    if (order.requesterId !== key) return 'not_your_order';
    if (order.status !== 'open') return 'order_not_open';
    settle(ctx, order, 'cancelled');
    if (order.crafterId) ctx.askings.knock(key, order.crafterId);
    tell(ctx, key, commissionMessages.cancelled, order);
    return null;
  });
}

export function acceptCommissionOrder(ctx: WorldContext, pid: Id, orderId: number): CommissionResult {
  return withOrder(ctx, pid, orderId, (order, player, key) => {
    if (order.status !== 'open') return 'order_not_open';
    if (order.requesterId === key) return 'self_order';
    if (order.scope === 'crafter' && order.crafterId !== key) return 'not_eligible_crafter';
    const taken = ctx.commissionOrderBoard.filter((each) => each.acceptedBy === key && each.status === 'accepted');
    if (taken.length >= MOST_ACCEPTED_ORDERS) return 'too_many_accepted';
    order.status = 'accepted';
    order.acceptedBy = key;
    order.acceptedByName = player.name;
    tell(ctx, key, commissionMessages.accepted, order, order.requesterName);
    tell(ctx, order.requesterId, commissionMessages.taken, order, player.name);
    return null;
  });
}

/** An unsigned piece that is bound was delivered to him; passing it on would be a release without the fee. */
function isOwnWork(instance: ItemInstance, crafterName: string): boolean {
  return instance.signer ? instance.signer === crafterName : !isBound(instance);
}

/** A copy of his own making with the commission mark; one that isn't bound to him goes first. */
function commissionPiece({ inventory, name }: PlayerRecord, itemId: string): InventoryEntry | undefined {
  const pieces = inventory.filter(
    ({ itemId: id, instance }) =>
      id === itemId && instance?.bindOnTrade && isOwnWork(instance, name) && !isLocked(instance),
  );
  return pieces.find(({ instance }) => !isBound(instance)) ?? pieces[0];
}

export function deliverCommissionOrder(ctx: WorldContext, pid: Id, orderId: number): CommissionResult {
  return withOrder(ctx, pid, orderId, (order, player, key) => {
    if (order.status !== 'accepted') return 'order_not_accepted';
    if (order.acceptedBy !== key) return 'not_your_acceptance';
    const piece = commissionPiece(player, order.itemId);
    if (!piece) return 'not_crafted';
    const here = ctx.entities.get(pid);
    const requester = ctx.resolve(playerWithKey(ctx, order.requesterId)?.entityId ?? -1);
    if (!here || !requester || requester.e.dead || distXZ(here.pos, requester.e.pos) > DELIVERY_RANGE)
      return 'deliver_out_of_range';
    const instance = { ...piece.instance, boundTo: order.requesterId };
    if (!hasRoomFor(requester.meta, { ...piece, count: 1, instance })) return 'no_space';

    const { itemId, craftedRecipeId } = takeOne(player.inventory, player.inventory.indexOf(piece));
    onInventoryChangedForQuests(ctx, player);
    addItemInstance(ctx, requester.e.id, itemId, instance, 1, { movement: true, craftedRecipeId });
    settle(ctx, order, 'delivered');
    ctx.changedHands(pid, requester.e.id);
    tell(ctx, key, commissionMessages.delivered, order, order.requesterName);
    tell(ctx, order.requesterId, commissionMessages.received, order, player.name);
    return null;
  });
}

const lastList = new WeakMap<PlayerRecord, { rev: number; shunned?: Shunned; rows: CommissionOrderView[] }>();

/** Newest first. */
export function listCommissionOrders(ctx: WorldContext, player: PlayerRecord): CommissionOrderView[] {
  const { commissionOrderBoardRev: rev } = ctx;
  const { shunned } = player;
  const last = lastList.get(player);
  if (last?.rev === rev && last.shunned === shunned) return last.rows;

  const key = characterKey(player);
  const rows: CommissionOrderView[] = [];
  for (const order of ctx.commissionOrderBoard) {
    const open = order.status === 'open';
    const mine = order.requesterId === key;
    const askedOfMe = open && order.crafterId === key && !hasBlockedKey(player, order.requesterId);
    const mineToCraft = order.acceptedBy === key || askedOfMe;
    if (!mine && !mineToCraft && !(open && order.scope === 'open')) continue;
    const { requesterId, crafterId, acceptedBy, openedAt, settledAt, ...shown } = order;
    rows.push({ ...shown, mine, mineToCraft });
  }
  lastList.set(player, { rev, shunned, rows: rows.reverse() });
  return rows;
}

/** Of a deleted character: what he has ordered, or was to make, would stand there for ever. */
export function purgeCommissionOrders(ctx: WorldContext, characterId: number): void {
  const { commissionOrderBoard: board } = ctx;
  const key = String(characterId);
  const bereft = board.filter((order) => [order.requesterId, order.crafterId, order.acceptedBy].includes(key));
  for (const order of bereft) board.splice(board.indexOf(order), 1);
  ctx.commissionOrderBoardRev++;
}

export function expireCommissionOrders(ctx: WorldContext): void {
  const board = ctx.commissionOrderBoard;
  for (let index = board.length - 1; index >= 0; index--) {
    const order = board[index];
    if (order.status === 'open' && ctx.time - order.openedAt > OPEN_SECONDS) settle(ctx, order, 'expired');
    else if (order.settledAt !== undefined && ctx.time - order.settledAt > KEEP_SECONDS) board.splice(index, 1);
    else continue;
    ctx.commissionOrderBoardRev++;
  }
}
