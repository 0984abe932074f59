// Who groups with whom. Only records and questions, so that any rule may import it.
import type { Id } from '../../content/shared/constants';
import type { Invite } from '../world/views';
import type { WorldContext } from '../world/worldContext';

export const PARTY_SIZE = 5;
export const RAID_SIZE = 10;
export const RAID_GROUPS = [1, 2] as const;
export type RaidGroup = (typeof RAID_GROUPS)[number];

export const LOOT_THRESHOLDS = ['uncommon', 'rare', 'epic'] as const;
export type LootThreshold = (typeof LOOT_THRESHOLDS)[number];

/** Replaced as a whole and never edited: all new parties share the default one. */
export interface MasterLoot {
  readonly enabled: boolean;
  /** 0 stands for whoever leads. */
  readonly looter: Id;
  readonly threshold: LootThreshold;
}
export interface LootStrategies {
  currency: 'fair-split';
  commonItems: 'round-robin';
  premiumItems: 'need-greed';
  master: MasterLoot;
}

export interface PartyRecord {
  readonly id: number;
  leader: Id;
  /** In the order of joining. */
  members: Id[];
  raid: boolean;
  /** A member without an entry is in the first. */
  readonly raidGroups: Map<Id, RaidGroup>;
  readonly lootStrategies: LootStrategies;
  /** Counts the lesser items that have gone round. */
  lootTurn: number;
  /** Absent: normal. */
  dungeonDifficulty?: 'heroic';
  /** By marker, the creature that carries it. */
  readonly markers: (Id | null)[];
}

export interface PartyRegistry {
  readonly parties: Map<number, PartyRecord>;
  readonly partyByPid: Map<Id, number>;
  /** By the invitee. */
  readonly partyInvites: Map<Id, Invite>;
  nextPartyId: number;
}

export function createPartyRegistry(): PartyRegistry {
  return { parties: new Map(), partyByPid: new Map(), partyInvites: new Map(), nextPartyId: 1 };
}

export function partyOf({ party: registry }: WorldContext, pid: Id): PartyRecord | null {
  const id = registry.partyByPid.get(pid);
  return id === undefined ? null : (registry.parties.get(id) ?? null);
}

/** His party, or himself alone. */
export function groupMemberIds(ctx: WorldContext, pid: Id): readonly Id[] {
  return partyOf(ctx, pid)?.members ?? [pid];
}

export function partyCapacity(party: { raid: boolean } | null): number {
  return party?.raid ? RAID_SIZE : PARTY_SIZE;
}

export function raidGroupOf(party: PartyRecord, pid: Id): RaidGroup {
  return party.raidGroups.get(pid) ?? 1;
}

export function isRaidGroupFull(party: PartyRecord, group: RaidGroup): boolean {
  return party.members.filter((pid) => raidGroupOf(party, pid) === group).length >= PARTY_SIZE;
}

/** The chosen looter while he is a member, else the leader; nobody while master loot is off. */
export function actingMasterLooter({ lootStrategies: { master }, leader, members }: PartyRecord): Id | null {
  if (!master.enabled) return null;
  return members.includes(master.looter) ? master.looter : leader;
}
