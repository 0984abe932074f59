// Group loot or master loot: the leader's choice, and telling the members of it.
import type { Id } from '../../content/shared/constants';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { announce, playerName } from './announcing';
import { groupMessages as text } from './messages';
import { actingMasterLooter, type LootThreshold, type PartyRecord, partyOf } from './party';

export function setLootMethod(
  ctx: WorldContext,
  pid: Id,
  enabled: boolean,
  wantedLooter: Id,
  threshold: LootThreshold,
): boolean {
  const party = partyOf(ctx, pid);
  if (!party) return false;
  if (party.leader !== pid) return refuse(ctx, pid, text.onlyLeaderSetsLoot);

  const before = party.lootStrategies.master;
  const looter = party.members.includes(wantedLooter) ? wantedLooter : 0;
  party.lootStrategies.master = { enabled, looter, threshold };
  const tell = (line: string) =>
    announce(ctx, party.members, line, { player: playerName(ctx, looter || pid), threshold });
  if (enabled !== before.enabled) tell(enabled ? text.nowMasterLoot : text.nowGroupLoot);
  else if (enabled) {
    if (looter !== before.looter) tell(text.newMasterLooter);
    if (threshold !== before.threshold) tell(text.newThreshold);
  }
  return true;
}

export function announceLootSettings(ctx: WorldContext, party: PartyRecord, pids: readonly Id[] = party.members): void {
  const looter = actingMasterLooter(party);
  if (looter === null) announce(ctx, pids, text.summaryGroupLoot);
  else {
    const { threshold } = party.lootStrategies.master;
    announce(ctx, pids, text.summaryMasterLoot, { player: playerName(ctx, looter), threshold });
  }
}

/** After a change of leader or members. `before` is who looted until then. */
export function announceLooterShift(ctx: WorldContext, party: PartyRecord, before: Id | null): void {
  const looter = actingMasterLooter(party);
  if (party.members.length <= 1 || looter === null || looter === before) return;
  announce(ctx, party.members, text.newMasterLooter, { player: playerName(ctx, looter) });
}
