// Coming into a party and going out of it, with all that hangs on being a member.
import { isInstanceSpace } from '../../content/instances/space';
import { type Id, LOOT_METHOD_DEFAULTS } from '../../content/shared/constants';
import { cutRadiatedAuras, syncPersistentPaladinPartyAuras } from '../classes/kits/paladin';
import { openSoulwellsTo } from '../classes/kits/soulwell';
import { keepPlaces } from '../instances/heirs';
import { inheritDungeonResetLocks } from '../instances/lockouts';
import { dropMemberFromLootRolls, keepOwnRolls } from '../loot/rolls';
import { bumpDeedStat } from '../quests/deeds';
import type { Entity } from '../world/entity';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { announce, playerName } from './announcing';
import { announceLooterShift, announceLootSettings } from './lootMethod';
import { MARKER_COUNT } from './markers';
import { groupMessages as text } from './messages';
import { actingMasterLooter, type PartyRecord, partyCapacity, partyOf } from './party';
import { makeParty, makeRaid, nextRaidGroupFor } from './raid';

/** Of one member: whoever founds it admits a second at once. */
export function foundParty(ctx: WorldContext, leader: Id): PartyRecord {
  const party: PartyRecord = {
    id: ctx.party.nextPartyId++,
    leader,
    members: [leader],
    raid: false,
    raidGroups: new Map([[leader, 1]]),
    lootStrategies: { ...LOOT_METHOD_DEFAULTS },
    lootTurn: 0,
    markers: new Array(MARKER_COUNT).fill(null),
  };
  if (ctx.players.get(leader)?.dungeonDifficulty === 'heroic') party.dungeonDifficulty = 'heroic';
  ctx.party.parties.set(party.id, party);
  ctx.party.partyByPid.set(leader, party.id);
  bumpDeedStat(ctx, leader, 'partiesJoined');
  return party;
}

export function admitMembers(ctx: WorldContext, party: PartyRecord, pids: readonly Id[]): void {
  for (const pid of pids) {
    party.raidGroups.set(pid, nextRaidGroupFor(party));
    party.members.push(pid);
    ctx.party.partyByPid.set(pid, party.id);
    bumpDeedStat(ctx, pid, 'partiesJoined');
  }
  keepPlaces(ctx, party.members);
  for (const pid of pids) inheritDungeonResetLocks(ctx, pid);
  openSoulwellsTo(ctx, party);
  syncPersistentPaladinPartyAuras(ctx, party.members);
}

/** Its markers and its ready check end with it, in silence. */
function dissolve(ctx: WorldContext, party: PartyRecord): void {
  for (const pid of party.members) ctx.party.partyByPid.delete(pid);
  ctx.party.parties.delete(party.id);
  ctx.readyChecks.delete(party.id);
}

function makeLeader(ctx: WorldContext, party: PartyRecord, pid: Id): void {
  party.leader = pid;
  announce(ctx, party.members, text.newLeader, { player: playerName(ctx, pid) });
}

const keepPart = (mob: Entity, pids: readonly Id[]): void => {
  mob.partedIds = [...(mob.partedIds ?? []), ...pids];
};

/**
 * Whom he has struck first in their dungeon his friends fight on, and nobody would have the loot but him. Out in the open it
 * may be his own fight, unless he has turned his back on it; they have their part in it if they fight, too.
 */
function leaveFights(ctx: WorldContext, pid: Id, mates: readonly Id[]): void {
  for (const mob of ctx.entities.values()) {
    if (mob.tappedById !== pid || mob.dead) continue;
    const fighters = mates.filter((mate) => mob.threat.has(mate));
    if (mob.threat.has(pid) && !isInstanceSpace(mob.pos.x)) keepPart(mob, fighters);
    else mob.tappedById = fighters[0] ?? pid;
  }
}

/** Who is thrown out amid a fight keeps his part in it: or a leader could throw all out before the last blow. */
function shareFights(ctx: WorldContext, { members }: PartyRecord, pid: Id): void {
  for (const mob of ctx.entities.values()) {
    if (!mob.dead && mob.tappedById !== null && members.includes(mob.tappedById)) keepPart(mob, [pid]);
  }
}

/** `farewell` is the line that tells of it, with `{player}` for the one who goes. */
export function removeFromParty(ctx: WorldContext, pid: Id, farewell: string): boolean {
  const party = partyOf(ctx, pid);
  if (!party) return false;
  keepOwnRolls(ctx, pid);
  const looter = actingMasterLooter(party);
  party.members = party.members.filter((member) => member !== pid);
  party.raidGroups.delete(pid);
  ctx.party.partyByPid.delete(pid);
  leaveFights(ctx, pid, party.members);
  for (const member of party.members) {
    cutRadiatedAuras(ctx, pid, member);
    cutRadiatedAuras(ctx, member, pid);
  }
  // Another paladin may radiate the same.
  syncPersistentPaladinPartyAuras(ctx, party.members);
  ctx.readyChecks.get(party.id)?.responses.delete(pid);
  announce(ctx, [...party.members, pid], farewell, { player: playerName(ctx, pid) });

  if (party.members.length <= 1) {
    dissolve(ctx, party);
    announce(ctx, party.members, text.disbanded);
  } else if (party.leader === pid) makeLeader(ctx, party, party.members[0]);
  keepPlaces(ctx, [...party.members, pid]);
  announceLooterShift(ctx, party, looter);
  return true;
}

export function partyLeave(ctx: WorldContext, pid: Id): boolean {
  if (partyOf(ctx, pid)) dropMemberFromLootRolls(ctx, pid);
  return removeFromParty(ctx, pid, text.leaves);
}

export function partyKick(ctx: WorldContext, pid: Id, targetId: Id): boolean {
  const party = partyOf(ctx, pid);
  if (party?.leader !== pid) return refuse(ctx, pid, text.notLeader);
  if (targetId === pid || !party.members.includes(targetId)) return false;
  shareFights(ctx, party, targetId);
  return removeFromParty(ctx, targetId, text.removed);
}

export function partyPromote(ctx: WorldContext, pid: Id, targetId: Id): boolean {
  const party = partyOf(ctx, pid);
  if (party?.leader !== pid) return refuse(ctx, pid, text.notLeader);
  if (targetId === pid || !party.members.includes(targetId)) return false;
  const looter = actingMasterLooter(party);
  makeLeader(ctx, party, targetId);
  announceLooterShift(ctx, party, looter);
  return true;
}

/** A lone player or a whole party, as they were when they asked for a group. */
export interface GroupUnit {
  partyId: number | null;
  leaderPid: Id;
  members: readonly Id[];
}

/** Whether they are all still there, and grouped just as they were. */
export function isUnitIntact(ctx: WorldContext, { partyId, leaderPid, members }: GroupUnit): boolean {
  if (members.some((pid) => ctx.resolve(pid)?.meta.leaving ?? true)) return false;
  const party = partyOf(ctx, leaderPid);
  if (partyId === null) return !party && members.length === 1 && members[0] === leaderPid;
  if (party?.id !== partyId || party.leader !== leaderPid) return false;
  return party.members.length === members.length && members.every((pid) => party.members.includes(pid));
}

/** Merges them into the first party among them, whose leader and settings stay. Null: nothing has changed. */
export function formDungeonFinderGroup(
  ctx: WorldContext,
  units: readonly GroupUnit[],
  options: { raid: boolean },
): PartyRecord | null {
  const everybody = units.flatMap((unit) => unit.members);
  if (new Set(everybody).size !== everybody.length || !units.every((unit) => isUnitIntact(ctx, unit))) return null;
  if (everybody.length < 2 || everybody.length > partyCapacity(options)) return null;

  const base = units.find((unit) => unit.partyId !== null) ?? units[0];
  const party = partyOf(ctx, base.leaderPid) ?? foundParty(ctx, base.leaderPid);
  const joining = units.filter((unit) => unit !== base);
  const changesKind = options.raid !== party.raid;
  if (changesKind) (options.raid ? makeRaid : makeParty)(party);
  for (const { leaderPid } of joining) {
    const former = partyOf(ctx, leaderPid);
    if (former) dissolve(ctx, former);
  }
  admitMembers(
    ctx,
    party,
    joining.flatMap((unit) => unit.members),
  );
  if (changesKind) announce(ctx, party.members, options.raid ? text.nowRaid : text.nowParty);
  announceLootSettings(ctx, party);
  return party;
}
