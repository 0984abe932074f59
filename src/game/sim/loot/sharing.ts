// Which way a copy goes when one of a group loots it: to the master looter, to a roll, or to whose turn it is.
import { type ItemQuality, qualityOf, qualityRank } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { actingMasterLooter, type PartyRecord, partyOf } from '../groups/party';
import { hasRoomFor } from '../items/bags';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { lootRecipients } from './corpses';
import { startMasterLoot, startNeedGreedRoll } from './rolls';

const ROLLED_FROM: ItemQuality = 'uncommon';

function nextInTurn(party: PartyRecord, recipients: readonly PlayerRecord[], itemId: string): PlayerRecord | null {
  for (let passedOver = 0; passedOver < recipients.length; passedOver++) {
    const player = recipients[(party.lootTurn + passedOver) % recipients.length];
    if (!hasRoomFor(player, { itemId, count: 1 })) continue;
    party.lootTurn += passedOver + 1;
    return player;
  }
  return null;
}

/** The tapper's, unless he has gone over to another since: he could make himself its master looter. */
function governingParty(ctx: WorldContext, { tappedById, lootPartyId }: Entity): PartyRecord | null {
  const party = tappedById === null ? null : partyOf(ctx, tappedById);
  return party?.id === lootPartyId ? party : null;
}

/** Who is to have it; 'rolled' when it has gone into a roll; null when nobody has room. */
export function offerToGroup(
  ctx: WorldContext,
  corpse: Entity,
  itemId: string,
  looter: PlayerRecord,
): PlayerRecord | 'rolled' | null {
  const item = itemDefs[itemId];
  const recipients = lootRecipients(ctx, corpse);
  if (!item || item.kind === 'quest' || recipients.length <= 1) return looter;

  const party = governingParty(ctx, corpse);
  const candidates = recipients.map(({ entityId }) => entityId);
  const drop = { mobId: corpse.id, itemId, candidates, partyMembers: [...(party?.members ?? candidates)] };
  const reaches = (quality: ItemQuality) => qualityRank(qualityOf(item)) >= qualityRank(quality);
  const master = party && reaches(party.lootStrategies.master.threshold) ? actingMasterLooter(party) : null;
  if (master !== null && !ctx.players.get(master)?.leaving) startMasterLoot(ctx, drop, master);
  // Also when the party has broken up since the kill: leaving it must not be a way to keep the best.
  else if (reaches(ROLLED_FROM)) startNeedGreedRoll(ctx, drop);
  else return party ? nextInTurn(party, recipients, itemId) : looter;
  return 'rolled';
}
