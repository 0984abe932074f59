// What the finder remembers, and what it shows a player of it. None of it is saved.
import type { TalentRole } from '../../content/classes/talents';
import type { Composition, ListingTag } from '../../content/instances/finderActivities';
import type { Id, PlayerClass } from '../../content/shared/constants';

/** A player alone or a whole party: it waits, is proposed and leaves as one. */
export interface DungeonFinderUnit {
  id: number;
  joinedAt: number;
  partyId: number | null;
  leaderPid: Id;
  members: Id[];
  activities: string[];
}

export interface DungeonFinderProposal {
  id: number;
  activityId: string;
  units: DungeonFinderUnit[];
  roles: Map<Id, TalentRole>;
  accepted: Set<Id>;
  expiresAt: number;
}

export interface GroupListing {
  id: number;
  activityId: string;
  leaderPid: Id;
  tags: ListingTag[];
  createdAt: number;
}

export interface GroupApplication {
  pid: Id;
  listingId: number;
  roles: TalentRole[];
  /** Orders the applicants. */
  at: number;
}

export interface ProposalView {
  id: number;
  activityId: string;
  role: TalentRole;
  size: number;
  accepted: number;
  acceptedByRole: Composition;
  myResponse: 'accepted' | 'pending';
  remaining: number;
}

export interface ApplicantView {
  pid: Id;
  name: string;
  cls: PlayerClass;
  level: number;
  roles: TalentRole[];
}

/** Its times are whole seconds. */
export interface DungeonFinderInfo {
  roles: TalentRole[];
  eligibleRoles: TalentRole[];
  queue: { activities: string[]; waited: number } | null;
  cooldown: number;
  proposal: ProposalView | null;
  myListing: { id: number; activityId: string; tags: ListingTag[]; applicants: ApplicantView[] } | null;
  myApplication: { listingId: number } | null;
}

export interface GroupListingView {
  id: number;
  activityId: string;
  leaderName: string;
  tags: ListingTag[];
  size: number;
  capacity: number;
  needed: Composition | null;
  members: { cls: PlayerClass; level: number; role: TalentRole | null }[];
}

export class DungeonFinder {
  readonly roleSelections = new Map<Id, TalentRole[]>();
  readonly cooldownUntil = new Map<Id, number>();
  queue: DungeonFinderUnit[] = [];
  proposals: DungeonFinderProposal[] = [];
  /** Every member of a unit that is queued or proposed. */
  readonly unitByPid = new Map<Id, DungeonFinderUnit>();
  /** Something has changed that may let a group form. */
  matchDirty = false;
  nextUnitId = 1;
  nextProposalId = 1;

  listings: GroupListing[] = [];
  readonly applications = new Map<Id, GroupApplication>();
  nextListingId = 1;
  nextApplicationSeq = 1;
  boardRev = 0;
  boardCache: readonly GroupListingView[] = [];
  boardCacheRev = 0;
  /** The world's second in which the board was built. */
  boardCacheTick = 0;
}
