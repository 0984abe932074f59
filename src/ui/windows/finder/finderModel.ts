// All that the finder's window shows, as plain data.
import type { TalentRole } from '../../../game/content/classes/talents';
import {
  dungeonFinderActivities,
  dungeonFinderEligibleRoles,
  finderActivityOf,
  GROUP_ROLES,
  needsSpecialization,
} from '../../../game/content/instances/finderActivities';
import type { Id, PlayerClass } from '../../../game/content/shared/constants';
import type { DungeonFinderInfo, GroupListingView } from '../../../game/sim/finder/dungeonFinder';
import { type ActivityLine, activityLine, dungeonFinderActivityRow, type Lockouts } from './catalogueModel';

export type FinderTab = 'catalogue' | 'queue' | 'board';

export interface FinderInputs {
  info: DungeonFinderInfo;
  board: readonly GroupListingView[];
  playerLevel: number;
  playerClass: PlayerClass;
  playerId: Id;
  specRole: TalentRole | null;
  party: { leader: Id; size: number } | null;
  partyLeaderName: string | null;
  lockouts: Lockouts;
  tab: FinderTab;
  selectedActivityId: string | null;
  stagedActivityIds: ReadonlySet<string>;
}

function queueModel(inputs: FinderInputs, lines: ActivityLine[], isLeader: boolean) {
  const { info, playerClass, playerLevel, specRole } = inputs;
  const eligibleRoles = dungeonFinderEligibleRoles(playerClass, playerLevel, specRole);
  const ticked = info.queue ? new Set(info.queue.activities) : inputs.stagedActivityIds;
  const options = lines.filter(({ autoQueue }) => autoQueue).map((line) => ({ ...line, checked: ticked.has(line.id) }));
  const queued = info.queue !== null;
  const onCooldown = info.cooldown > 0;
  const hasChoice = options.some(({ checked, eligible }) => checked && eligible);
  const proposed = info.proposal && finderActivityOf(info.proposal.activityId);
  return {
    roles: GROUP_ROLES.map((role) => ({
      role,
      eligible: eligibleRoles.includes(role),
      selected: info.roles.includes(role),
    })),
    needsSpec: needsSpecialization(playerLevel, specRole),
    isLeader,
    queued,
    onCooldown,
    options,
    canQueue: !queued && !onCooldown && isLeader && info.roles.length > 0 && hasChoice,
    proposal:
      proposed && info.proposal
        ? { ...proposed, role: info.proposal.role, myResponse: info.proposal.myResponse }
        : null,
  };
}

function boardModel({ info, board, party, partyLeaderName }: FinderInputs, lines: ActivityLine[], isLeader: boolean) {
  const { myListing, myApplication } = info;
  const listings = board.flatMap((row) => {
    const activity = lines.find(({ id }) => id === row.activityId);
    const applied = myApplication?.listingId === row.id;
    if (!activity || row.id === myListing?.id || row.leaderName === partyLeaderName) return [];
    if (activity.lockedMinutes > 0 && !applied) return [];
    const { needed } = row;
    const isWanted = row.size < row.capacity && (!needed || info.roles.some((role) => needed[role] > 0));
    const { dungeonId, difficulty, blocked } = activity;
    return { ...row, dungeonId, difficulty, applied, canApply: isWanted && !blocked && !party && !myApplication };
  });
  return {
    listings,
    /** Roles are chosen on another tab, and without one most of these can't be applied for. From a party none can. */
    lacksRole: !party && info.roles.length === 0 && listings.some(({ needed }) => needed),
    myListing,
    createGate: myListing ? 'exists' : isLeader ? null : 'leader',
    createOptions: lines.filter(({ eligible, size }) => eligible && size > (party?.size ?? 1)),
  };
}

export function dungeonFinderModel(inputs: FinderInputs) {
  const { info, playerLevel, specRole, lockouts, party, tab } = inputs;
  const selected = finderActivityOf(inputs.selectedActivityId ?? '') ?? dungeonFinderActivities[0];
  const rows = dungeonFinderActivities.map((activity) => activityLine(activity, playerLevel, specRole, lockouts));
  const isLeader = !party || party.leader === inputs.playerId;
  const queue = queueModel(inputs, rows, isLeader);
  const board = boardModel(inputs, rows, isLeader);
  const { options, proposal, ...choices } = queue;
  return {
    tab,
    rows,
    detail: dungeonFinderActivityRow(selected, playerLevel, specRole, lockouts),
    queue,
    board,
    /** Without the clocks: a ticking second repaints nothing. */
    sig: JSON.stringify([
      tab,
      selected.id,
      rows.map(({ blocked, lockedMinutes }) => [blocked, lockedMinutes]),
      choices,
      options.map(({ checked }) => checked),
      [info.proposal?.id, proposal?.role, proposal?.myResponse],
      tab === 'board' && { ...board, createOptions: board.createOptions.length },
    ]),
  };
}
export type DungeonFinderView = ReturnType<typeof dungeonFinderModel>;
