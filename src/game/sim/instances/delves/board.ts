// What a keeper gives for marks.
import {
  companionUpgradeCosts,
  delveCompanions,
  HIGHEST_COMPANION_RANK,
} from '../../../content/instances/delves/companions';
import { delveDefs, delveList } from '../../../content/instances/delves/delveDefs';
import { type DelveWare, delveWares } from '../../../content/instances/delves/rewards';
import { itemDefs, itemNameOf } from '../../../content/items/itemDefs';
import type { Id } from '../../../content/shared/constants';
import { own } from '../../../content/shared/records';
import { addItem, canAddItem } from '../../items/bags';
import { itemMessages } from '../../items/messages';
import { markDeedsDirty } from '../../quests/deeds';
import type { PlayerRecord } from '../../world/playerRecord';
import { logLine, refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { rankOf } from './companion';
import { isAtBoard } from './entering';
import { delveMessages as text } from './messages';
import type { DelveShopOffer } from './views';

export function companionUpgrade(ctx: WorldContext, pid: Id, companionId: string): boolean {
  const who = ctx.resolve(pid);
  if (!who || who.e.dead) return false;
  const companion = own(delveCompanions, companionId);
  if (!companion) return refuse(ctx, pid, text.unknownCompanion);
  const { name } = companion;
  const delve = delveList.find(({ autoCompanionId }) => autoCompanionId === companionId);
  if (!delve || !isAtBoard(ctx, pid, delve)) return refuse(ctx, pid, itemMessages.tooFar);
  const rank = rankOf(ctx, pid, companionId) + 1;
  if (rank > HIGHEST_COMPANION_RANK) return refuse(ctx, pid, text.companionComplete);
  const cost = companionUpgradeCosts[rank];
  if (!cost) return false;
  const { meta: record } = who;
  if (record.delveMarks < cost.marks) return refuse(ctx, pid, text.upgradeMarks, { marks: cost.marks, name });
  if (record.copper < cost.copper) return refuse(ctx, pid, text.upgradeCopper);
  record.delveMarks -= cost.marks;
  record.copper -= cost.copper;
  record.companionUpgrades.set(companionId, rank);
  markDeedsDirty(ctx, pid);
  logLine(ctx, pid, '#8f8', text.companionRises, { name, rank });
  return true;
}

function clearsOf({ delveClears }: PlayerRecord, delveId: string): number {
  return delveDefs[delveId].tiers.reduce((sum, { id }) => sum + (delveClears.get(`${delveId}:${id}`) ?? 0), 0);
}

const offerOf = (record: PlayerRecord, delveId: string, ware: DelveWare): DelveShopOffer => ({
  itemId: ware.itemId,
  marks: ware.marks,
  unlocked:
    (!ware.afterHeroicClear || record.delveClears.has(`${delveId}:heroic`)) &&
    clearsOf(record, delveId) >= (ware.afterClears ?? 0),
  requiresHeroicClear: ware.afterHeroicClear === true,
  requiresClears: ware.afterClears ?? 0,
});

export function delveShopOffersFor(record: PlayerRecord, delveId: string): DelveShopOffer[] {
  return (own(delveWares, delveId) ?? []).map((ware) => offerOf(record, delveId, ware));
}

export function delveBuyShopItem(ctx: WorldContext, pid: Id, delveId: string, itemId: string): boolean {
  const who = ctx.resolve(pid);
  if (!who || who.e.dead) return false;
  const { meta: record } = who;
  const offer = delveShopOffersFor(record, delveId).find((row) => row.itemId === itemId);
  if (!offer) return refuse(ctx, pid, itemMessages.notSoldHere);
  if (!own(itemDefs, itemId)) return refuse(ctx, pid, itemMessages.notForSale);
  if (!isAtBoard(ctx, pid, delveDefs[delveId])) return refuse(ctx, pid, itemMessages.tooFar);
  if (!offer.unlocked) return refuse(ctx, pid, text.notUnlocked);
  const { marks } = offer;
  if (record.delveMarks < marks) return refuse(ctx, pid, text.needsMarks, { marks, item: itemNameOf(itemId) });
  if (!canAddItem(ctx, pid, itemId)) return refuse(ctx, pid, itemMessages.bagsFull);
  record.delveMarks -= marks;
  addItem(ctx, pid, itemId);
  ctx.emit({ type: 'vendor', action: 'buy', itemId, pid });
  return true;
}
