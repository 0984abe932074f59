import { type Id, TICK_SECONDS } from '../../content/shared/constants';
import { groupMemberIds } from '../groups/party';
import { hasBlocked } from '../social/shunning';
import type { Viewer } from '../world/viewer';
import type { WorldContext } from '../world/worldContext';
import type {
  DungeonFinderInfo,
  DungeonFinderProposal,
  GroupListing,
  GroupListingView,
  ProposalView,
} from './dungeonFinder';
import { activityOf, listingOf } from './listings';
import { assignGroupRoles } from './matching';
import { proposalOf } from './queue';
import { allowedRoles, eligibleRolesFor, levelOf, seekersOf } from './roles';

const BOARD_ROWS = 50;
/** The world's time is a sum of twentieths, and a hair off the whole second. */
const HAIR = 1e-6;

const secondsLeft = (ctx: WorldContext, until: number) => Math.max(0, Math.ceil(until - ctx.time - HAIR));

function calling(ctx: WorldContext, pid: Id) {
  return { cls: ctx.players.get(pid)?.cls ?? 'warrior', level: levelOf(ctx, pid) };
}

function proposalViewFor(ctx: WorldContext, proposal: DungeonFinderProposal, pid: Id): ProposalView {
  const { id, activityId, roles, accepted } = proposal;
  const acceptedByRole = { tank: 0, healer: 0, dps: 0 };
  for (const [member, role] of roles) if (accepted.has(member)) acceptedByRole[role]++;
  return {
    id,
    activityId,
    role: roles.get(pid) ?? 'dps',
    size: roles.size,
    accepted: accepted.size,
    acceptedByRole,
    myResponse: accepted.has(pid) ? 'accepted' : 'pending',
    remaining: secondsLeft(ctx, proposal.expiresAt),
  };
}

function ownListingView(ctx: WorldContext, listing: GroupListing): DungeonFinderInfo['myListing'] {
  const { id, activityId, tags, leaderPid } = listing;
  const applicants = [...ctx.dungeonFinder.applications.values()]
    .filter(({ pid, listingId }) => listingId === id && !hasBlocked(ctx, leaderPid, pid))
    .sort((a, b) => a.at - b.at)
    .map(({ pid, roles }) => ({
      pid,
      name: ctx.players.get(pid)?.name ?? '',
      ...calling(ctx, pid),
      roles: [...roles],
    }));
  return { id, activityId, tags: [...tags], applicants };
}

function buildInfoFor({ ctx, pid }: Viewer): DungeonFinderInfo | null {
  const finder = ctx.dungeonFinder;
  const unit = finder.unitByPid.get(pid);
  const proposal = unit && proposalOf(ctx, pid);
  const listing = listingOf(ctx, pid);
  const application = finder.applications.get(pid);
  return {
    roles: allowedRoles(ctx, pid),
    eligibleRoles: eligibleRolesFor(ctx, pid),
    queue: unit ? { activities: [...unit.activities], waited: Math.floor(ctx.time - unit.joinedAt + HAIR) } : null,
    cooldown: secondsLeft(ctx, finder.cooldownUntil.get(pid) ?? 0),
    proposal: proposal ? proposalViewFor(ctx, proposal, pid) : null,
    myListing: listing ? ownListingView(ctx, listing) : null,
    myApplication: application ? { listingId: application.listingId } : null,
  };
}

function listingViewFor(ctx: WorldContext, listing: GroupListing): GroupListingView {
  const { size, composition } = activityOf(listing);
  const members = groupMemberIds(ctx, listing.leaderPid);
  const roles = composition && assignGroupRoles(seekersOf(ctx, members), composition);
  return {
    id: listing.id,
    activityId: listing.activityId,
    leaderName: ctx.players.get(listing.leaderPid)?.name ?? '',
    tags: [...listing.tags],
    size: members.length,
    capacity: size,
    needed: roles?.open ?? null,
    members: members.map((pid) => ({ ...calling(ctx, pid), role: roles?.assigned.get(pid) ?? null })),
  };
}

/** One list for all who ask. Levels and parties change without the finder's hearing of it, so it lasts a second. */
function buildBoard({ ctx }: Viewer): readonly GroupListingView[] {
  const finder = ctx.dungeonFinder;
  const second = Math.floor(ctx.tickCount * TICK_SECONDS);
  if (finder.boardCacheRev !== finder.boardRev || finder.boardCacheTick !== second) {
    finder.boardCache = finder.listings.slice(0, BOARD_ROWS).map((listing) => listingViewFor(ctx, listing));
    finder.boardCacheRev = finder.boardRev;
    finder.boardCacheTick = second;
  }
  return finder.boardCache;
}

export const finderReadings = { dungeonFinderInfo: buildInfoFor, dungeonFinderBoard: buildBoard };
