// The board: a leader says what he has in mind, strangers apply, and he chooses among them.
import {
  type FinderActivity,
  finderActivityOf,
  isInLevelRange,
  type ListingTag,
} from '../../content/instances/finderActivities';
import type { Id } from '../../content/shared/constants';
import { formDungeonFinderGroup } from '../groups/membership';
import { groupMemberIds, partyOf } from '../groups/party';
import { agreeOnDifficulty } from '../instances/difficulty';
import { heldBackOf } from '../pvp/lending';
import { socialMessages } from '../social/messages';
import { hasBlocked } from '../social/shunning';
import { characterKeyOf as keyOf } from '../world/characterKey';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import type { GroupListing } from './dungeonFinder';
import { assignGroupRoles } from './matching';
import { finderMessages } from './messages';
import { dropUnit, queuedUnitOf } from './queue';
import { aboutMember, allowedRoles, isPresent, levelOf, memberRolesError, seekersOf, tell } from './roles';

export function listingOf(ctx: WorldContext, pid: Id): GroupListing | undefined {
  return ctx.dungeonFinder.listings.find(({ leaderPid }) => leaderPid === pid);
}

/** Only known activities are ever listed. */
export function activityOf({ activityId }: GroupListing): FinderActivity {
  return finderActivityOf(activityId) as FinderActivity;
}

function isFollower(ctx: WorldContext, pid: Id): boolean {
  return (partyOf(ctx, pid)?.leader ?? pid) !== pid;
}

function listingRefusal(ctx: WorldContext, leader: Id, activity: FinderActivity): string | null {
  const members = groupMemberIds(ctx, leader);
  if (isFollower(ctx, leader)) return finderMessages.onlyLeader;
  if (members.length >= activity.size) return finderMessages.tooLarge;
  const misfit = members.find((pid) => !isInLevelRange(activity, levelOf(ctx, pid)));
  return misfit === undefined ? null : aboutMember(ctx, finderMessages.memberOutOfLevel, misfit);
}

export function createListing(ctx: WorldContext, pid: Id, activityId: string, tags: readonly ListingTag[]): boolean {
  const finder = ctx.dungeonFinder;
  const activity = finderActivityOf(activityId);
  if (!activity) return refuse(ctx, pid, finderMessages.noSuchListing);
  if (heldBackOf(ctx, pid)) return refuse(ctx, pid, finderMessages.inMatch);
  const refusal = listingOf(ctx, pid) ? finderMessages.alreadyListed : listingRefusal(ctx, pid, activity);
  if (refusal) return refuse(ctx, pid, refusal);
  const id = finder.nextListingId++;
  finder.listings.push({ id, activityId, leaderPid: pid, tags: [...new Set(tags)], createdAt: ctx.time });
  finder.boardRev++;
  ctx.notice(pid, finderMessages.published);
  return true;
}

function closeListing(ctx: WorldContext, listing: GroupListing, { notifyLeader = false } = {}): void {
  const finder = ctx.dungeonFinder;
  finder.listings = finder.listings.filter((other) => other !== listing);
  for (const { pid, listingId } of finder.applications.values()) {
    if (listingId !== listing.id) continue;
    finder.applications.delete(pid);
    tell(ctx, [pid], finderMessages.appliedListingClosed);
  }
  if (notifyLeader) tell(ctx, [listing.leaderPid], finderMessages.listingClosed);
  finder.boardRev++;
}

export function closeOwnListing(ctx: WorldContext, pid: Id): boolean {
  const listing = listingOf(ctx, pid);
  if (!listing) return refuse(ctx, pid, finderMessages.noListing);
  closeListing(ctx, listing, { notifyLeader: true });
  return true;
}

function hasRoleFor(ctx: WorldContext, listing: GroupListing, pid: Id): boolean {
  const { composition } = activityOf(listing);
  const members = [...groupMemberIds(ctx, listing.leaderPid), pid];
  return !composition || assignGroupRoles(seekersOf(ctx, members), composition).assigned.has(pid);
}

function isFull(ctx: WorldContext, listing: GroupListing): boolean {
  return groupMemberIds(ctx, listing.leaderPid).length >= activityOf(listing).size;
}

export function applyToListing(ctx: WorldContext, pid: Id, listingId: number): boolean {
  const finder = ctx.dungeonFinder;
  const listing = finder.listings.find(({ id }) => id === listingId);
  if (finder.applications.has(pid)) return refuse(ctx, pid, finderMessages.alreadyApplied);
  if (!listing || listing.leaderPid === pid) return refuse(ctx, pid, finderMessages.noSuchListing);
  if (heldBackOf(ctx, pid)) return refuse(ctx, pid, finderMessages.inMatch);
  if (partyOf(ctx, pid)) return refuse(ctx, pid, finderMessages.leavePartyFirst);
  const activity = activityOf(listing);
  if (!isInLevelRange(activity, levelOf(ctx, pid))) return refuse(ctx, pid, finderMessages.outOfLevel);
  const roles = activity.composition ? allowedRoles(ctx, pid) : [];
  if (activity.composition && roles.length === 0) return refuse(ctx, pid, memberRolesError(ctx, pid, pid));
  if (isFull(ctx, listing) || !hasRoleFor(ctx, listing, pid)) return refuse(ctx, pid, finderMessages.noRoom);

  const [asker, asked] = [keyOf(ctx, pid), keyOf(ctx, listing.leaderPid)];
  if (ctx.askings.refusal(asker, asked) === 'tooHasty') return refuse(ctx, pid, socialMessages.tooHasty);

  ctx.askings.knock(asker, asked);
  finder.applications.set(pid, { pid, listingId, roles, at: finder.nextApplicationSeq++ });
  finder.boardRev++;
  ctx.notice(pid, finderMessages.applied);
  if (!hasBlocked(ctx, listing.leaderPid, pid))
    tell(ctx, [listing.leaderPid], aboutMember(ctx, finderMessages.applies, pid));
  return true;
}

function dropApplication(ctx: WorldContext, pid: Id): boolean {
  const had = ctx.dungeonFinder.applications.delete(pid);
  if (had) ctx.dungeonFinder.boardRev++;
  return had;
}

export function withdrawApplication(ctx: WorldContext, pid: Id): boolean {
  if (!dropApplication(ctx, pid)) return refuse(ctx, pid, finderMessages.noApplication);
  tell(ctx, [pid], finderMessages.withdrawn);
  return true;
}

function isAvailable(ctx: WorldContext, pid: Id, activity: FinderActivity): boolean {
  return isPresent(ctx, pid) && !partyOf(ctx, pid) && isInLevelRange(activity, levelOf(ctx, pid));
}

export function answerApplication(ctx: WorldContext, pid: Id, applicant: Id, accept: boolean): boolean {
  const listing = listingOf(ctx, pid);
  if (!listing) return refuse(ctx, pid, finderMessages.noListing);
  if (ctx.dungeonFinder.applications.get(applicant)?.listingId !== listing.id)
    return refuse(ctx, pid, finderMessages.applicantGone);
  dropApplication(ctx, applicant);
  if (accept) return admit(ctx, listing, applicant);
  tell(ctx, [applicant], finderMessages.declined);
  return true;
}

function admit(ctx: WorldContext, listing: GroupListing, applicant: Id): boolean {
  const { leaderPid } = listing;
  const activity = activityOf(listing);
  if (!isAvailable(ctx, applicant, activity)) return refuse(ctx, leaderPid, finderMessages.applicantGone);
  if (!hasRoleFor(ctx, listing, applicant)) return refuse(ctx, leaderPid, finderMessages.noRoom);
  if (isFollower(ctx, leaderPid)) {
    closeListing(ctx, listing, { notifyLeader: true });
    return true;
  }
  if (isFull(ctx, listing)) return refuse(ctx, leaderPid, finderMessages.tooLarge);
  const units = [
    { partyId: partyOf(ctx, leaderPid)?.id ?? null, leaderPid, members: [...groupMemberIds(ctx, leaderPid)] },
    { partyId: null, leaderPid: applicant, members: [applicant] },
  ];
  const party = formDungeonFinderGroup(ctx, units, { raid: activity.kind === 'raid' });
  if (!party) return refuse(ctx, leaderPid, finderMessages.applicantGone);

  ctx.askings.accept(keyOf(ctx, applicant), keyOf(ctx, leaderPid));
  ctx.notice(applicant, finderMessages.accepted);
  agreeOnDifficulty(ctx, party, activity.difficulty, [applicant]);
  const waiting = queuedUnitOf(ctx, applicant);
  if (waiting) dropUnit(ctx, waiting);
  if (isFull(ctx, listing)) {
    closeListing(ctx, listing);
    ctx.notice(leaderPid, finderMessages.listingFull);
  }
  return true;
}

/** He has found a group, or left the world. */
export function leaveBoard(ctx: WorldContext, pid: Id): void {
  dropApplication(ctx, pid);
  const listing = listingOf(ctx, pid);
  if (listing) closeListing(ctx, listing);
}

export function sweepBoard(ctx: WorldContext): void {
  const finder = ctx.dungeonFinder;
  for (const listing of finder.listings) {
    if (!isPresent(ctx, listing.leaderPid) || listingRefusal(ctx, listing.leaderPid, activityOf(listing)))
      closeListing(ctx, listing, { notifyLeader: true });
  }
  for (const { pid, listingId } of finder.applications.values()) {
    // Closing a listing takes its applications along.
    const activity = activityOf(finder.listings.find(({ id }) => id === listingId) as GroupListing);
    const lostRole = activity.composition && allowedRoles(ctx, pid).length === 0;
    if (lostRole || !isAvailable(ctx, pid, activity)) withdrawApplication(ctx, pid);
  }
}
