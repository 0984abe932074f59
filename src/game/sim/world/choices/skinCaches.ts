// A cosmetic cache rolls a rank, and its owner then chooses one skin of that rank or a lower one.
import { eventSkins, isRankWithin, mechChromas, type SkinCatalog, skinRankOf } from '../../../content/items/skins';
import { outfitList } from '../../../content/models/bodyParts';
import type { Id } from '../../../content/shared/constants';
import { countItem, removeItem } from '../../items/bags';
import type { PlayerRecord } from '../playerRecord';
import { refuse } from '../replies';
import type { WorldContext } from '../worldContext';
import { worldMessages } from '../worldMessages';
import { changeSkin, setPlayerSkin } from './looks';

/** The roll outlasts the window, another use and a new session. Only a claim ends it, and takes the cache. */
export function openSkinSelect(ctx: WorldContext, record: PlayerRecord, catalog: SkinCatalog, itemId: string): true {
  record.pendingSkinRank ??= skinRankOf(ctx.rng.next());
  // Once the cache that was rolled for is gone, this one stands in for it.
  if (!record.pendingSkinItemId || countItem(ctx, record.entityId, record.pendingSkinItemId) === 0) {
    record.pendingSkinItemId = itemId;
    record.pendingSkinCatalog = catalog;
  }
  ctx.emit({
    type: 'skinEvent',
    rank: record.pendingSkinRank,
    ...(record.pendingSkinCatalog === 'mech' && { catalog: 'mech' as const }),
    pid: record.entityId,
  });
  return true;
}

export function claimEventSkin(ctx: WorldContext, pid: Id, index: number): boolean {
  const record = ctx.players.get(pid);
  const { pendingSkinRank: rolled, pendingSkinCatalog: catalog = 'class', pendingSkinItemId: itemId } = record ?? {};
  const skin = eventSkins[catalog].find((choice) => choice.index === index);
  if (!record || !rolled || !itemId || !skin || !isRankWithin(skin.rank, rolled) || countItem(ctx, pid, itemId) === 0)
    return refuse(ctx, pid, worldMessages.skinNotOwned);
  removeItem(ctx, pid, itemId, 1);
  record.pendingSkinRank = record.pendingSkinCatalog = record.pendingSkinItemId = undefined;
  if (skin.chromaId) ownChroma(record, skin.chromaId);
  setPlayerSkin(ctx, pid, index, catalog);
  if (catalog === 'class') wearOutfit(ctx, pid, index);
  // Character and account at once: one without the other would lose the cache or give the skin for nothing.
  ctx.changedHands(pid);
  return true;
}

/** Who has a look of his own shows a class skin in the colours of his clothes, which go by the same order. */
function wearOutfit(ctx: WorldContext, pid: Id, skin: number): void {
  const unit = ctx.entities.get(pid);
  if (unit?.modularAppearance) unit.modularAppearance = { ...unit.modularAppearance, outfit: outfitList[skin] };
}

/** Of a plate that holds one paint: nothing to roll, nothing to choose. */
export function unlockMechChromaFromItem(
  ctx: WorldContext,
  record: PlayerRecord,
  itemId: string,
  chromaId: string,
): boolean {
  const index = mechChromas.findIndex(({ id }) => id === chromaId);
  const pid = record.entityId;
  if (index < 0 || countItem(ctx, pid, itemId) === 0) return false;
  removeItem(ctx, pid, itemId, 1);
  ownChroma(record, chromaId);
  setPlayerSkin(ctx, pid, index, 'mech');
  ctx.changedHands(pid);
  return true;
}

/** He steps out of the suit. The paint stays his. */
export function unequipMechChroma(ctx: WorldContext, pid: Id, chromaId: string): boolean {
  const record = ctx.players.get(pid);
  const isWorn = record?.skinCatalog === 'mech' && mechChromas[record.skin]?.id === chromaId;
  return isWorn && changeSkin(ctx, pid, 0);
}

function ownChroma({ accountCosmetics }: PlayerRecord, chromaId: string): void {
  const { mechChromaIds } = accountCosmetics;
  if (!mechChromaIds.includes(chromaId)) accountCosmetics.mechChromaIds = [...mechChromaIds, chromaId];
}
