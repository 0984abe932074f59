// A full party may become a raid of two groups, and back.
import type { Id } from '../../content/shared/constants';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { announce, playerName } from './announcing';
import { announceLootSettings } from './lootMethod';
import { groupMessages as text } from './messages';
import { isRaidGroupFull, PARTY_SIZE, type PartyRecord, partyOf, type RaidGroup, raidGroupOf } from './party';

export function nextRaidGroupFor(party: PartyRecord): RaidGroup {
  return isRaidGroupFull(party, 1) ? 2 : 1;
}

export function makeRaid(party: PartyRecord): void {
  party.raid = true;
  party.raidGroups.clear();
  for (const [place, pid] of party.members.entries()) party.raidGroups.set(pid, place < PARTY_SIZE ? 1 : 2);
}

export function makeParty(party: PartyRecord): void {
  party.raid = false;
  party.raidGroups.clear();
}

export function convertPartyToRaid(ctx: WorldContext, pid: Id): boolean {
  const party = partyOf(ctx, pid);
  if (!party) return refuse(ctx, pid, text.raidNeedsFive);
  if (party.leader !== pid) return refuse(ctx, pid, text.onlyLeaderMakesRaid);
  if (party.raid) return refuse(ctx, pid, text.alreadyRaid);
  if (party.members.length < PARTY_SIZE) return refuse(ctx, pid, text.raidNeedsFive);
  makeRaid(party);
  announce(ctx, party.members, text.nowRaid);
  announceLootSettings(ctx, party);
  return true;
}

export function convertRaidToParty(ctx: WorldContext, pid: Id): boolean {
  const party = partyOf(ctx, pid);
  if (!party) return refuse(ctx, pid, text.noRaid);
  if (party.leader !== pid) return refuse(ctx, pid, text.onlyLeaderMakesParty);
  if (!party.raid) return refuse(ctx, pid, text.notRaid);
  if (party.members.length > PARTY_SIZE) return refuse(ctx, pid, text.raidTooLarge);
  makeParty(party);
  announce(ctx, party.members, text.nowParty);
  announceLootSettings(ctx, party);
  return true;
}

export function moveRaidMember(ctx: WorldContext, pid: Id, targetId: Id, group: RaidGroup): boolean {
  const party = partyOf(ctx, pid);
  if (!party?.raid) return refuse(ctx, pid, text.noRaid);
  if (party.leader !== pid) return refuse(ctx, pid, text.onlyLeaderMoves);
  if (!party.members.includes(targetId) || raidGroupOf(party, targetId) === group) return false;
  if (isRaidGroupFull(party, group)) return refuse(ctx, pid, text.raidGroupFull, { group });
  party.raidGroups.set(targetId, group);
  announce(ctx, party.members, text.moved, { player: playerName(ctx, targetId), group });
  return true;
}
