// Waiting for a group: units join, are matched into a proposal, and every member confirms it.
import { type FinderActivity, finderActivityOf, isInLevelRange } from '../../content/instances/finderActivities';
import { type Id, TICK_SECONDS } from '../../content/shared/constants';
import { formDungeonFinderGroup, isUnitIntact } from '../groups/membership';
import { groupMemberIds, partyOf } from '../groups/party';
import { claimedCopy, instanceAt, instanceKeyFor } from '../instances/copies';
import { agreeOnDifficulty } from '../instances/difficulty';
import { begunCopyOf, settleInDungeon, sharedLockOf } from '../instances/lockouts';
import { heldBackOf } from '../pvp/lending';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import type { DungeonFinderProposal, DungeonFinderUnit } from './dungeonFinder';
import { leaveBoard, sweepBoard } from './listings';
import { coverRoles, fitTogether, shortlist, tryAssemble } from './matching';
import { finderMessages } from './messages';
import {
  aboutMember,
  allowedRoles,
  isPresent,
  levelOf,
  memberRolesError,
  queueRefusal,
  seekersOf,
  tell,
} from './roles';

const PROPOSAL_SECONDS = 30;
const COOLDOWN_SECONDS = 60;
const SWEEP_EVERY_TICKS = Math.round(1 / TICK_SECONDS);

const oldestFirst = (a: DungeonFinderUnit, b: DungeonFinderUnit) => a.joinedAt - b.joinedAt || a.id - b.id;

export function proposalOf(ctx: WorldContext, pid: Id): DungeonFinderProposal | undefined {
  return ctx.dungeonFinder.proposals.find(({ roles }) => roles.has(pid));
}

/** His unit while it waits; one that stands in a proposal doesn't. */
export function queuedUnitOf(ctx: WorldContext, pid: Id): DungeonFinderUnit | undefined {
  return proposalOf(ctx, pid) ? undefined : ctx.dungeonFinder.unitByPid.get(pid);
}

export function dropUnit(ctx: WorldContext, unit: DungeonFinderUnit): void {
  const finder = ctx.dungeonFinder;
  finder.queue = finder.queue.filter((other) => other !== unit);
  for (const pid of unit.members) finder.unitByPid.delete(pid);
  // A search looks at the oldest only, and others have now moved up among them.
  finder.matchDirty = true;
}

export function joinQueue(ctx: WorldContext, pid: Id, activityIds: readonly string[]): boolean {
  const finder = ctx.dungeonFinder;
  const party = partyOf(ctx, pid);
  if (finder.unitByPid.has(pid)) return refuse(ctx, pid, finderMessages.alreadyQueued);
  if (party && party.leader !== pid) return refuse(ctx, pid, finderMessages.onlyLeader);
  const members = [...groupMemberIds(ctx, pid)];
  for (const member of members) {
    if (finder.unitByPid.has(member)) return refuse(ctx, pid, finderMessages.alreadyQueued);
    const about = (own: string, other: string) => (member === pid ? own : aboutMember(ctx, other, member));
    if (heldBackOf(ctx, member)) return refuse(ctx, pid, about(finderMessages.inMatch, finderMessages.memberInMatch));
    if ((finder.cooldownUntil.get(member) ?? 0) > ctx.time)
      return refuse(ctx, pid, about(finderMessages.onCooldown, finderMessages.memberOnCooldown));
  }
  const wanted = [...new Set(activityIds)].flatMap((id) => finderActivityOf(id) ?? []).filter((row) => row.autoQueue);
  if (wanted.length === 0) return refuse(ctx, pid, finderMessages.noActivity);
  for (const activity of wanted) {
    if (members.length >= activity.size) return refuse(ctx, pid, finderMessages.tooLarge);
    for (const member of members) {
      const refusal = queueRefusal(ctx, pid, member, activity);
      if (!refusal) continue;
      // Nobody else can choose their roles for them.
      const lacksRole = member !== pid && refusal === memberRolesError(ctx, pid, member);
      const roleless = lacksRole ? members.filter((each) => allowedRoles(ctx, each).length === 0) : [];
      for (const each of roleless) ctx.notice(each, memberRolesError(ctx, each, each));
      return refuse(ctx, pid, refusal);
    }
    if (!findsRoles(ctx, members, activity)) return refuse(ctx, pid, finderMessages.rolesDoNotFit);
  }

  const unit: DungeonFinderUnit = {
    id: finder.nextUnitId++,
    joinedAt: ctx.time,
    partyId: party?.id ?? null,
    leaderPid: pid,
    members,
    activities: wanted.map(({ id }) => id),
  };
  finder.queue.push(unit);
  for (const member of members) finder.unitByPid.set(member, unit);
  finder.matchDirty = true;
  tell(ctx, members, finderMessages.joined);
  return true;
}

export function leaveQueue(ctx: WorldContext, pid: Id): boolean {
  const unit = queuedUnitOf(ctx, pid);
  if (!unit) return refuse(ctx, pid, finderMessages.notQueued);
  if (unit.leaderPid !== pid) return refuse(ctx, pid, finderMessages.onlyLeader);
  dropUnit(ctx, unit);
  tell(ctx, unit.members, finderMessages.leave);
  return true;
}

function findsRoles(ctx: WorldContext, members: readonly Id[], { composition }: FinderActivity): boolean {
  return !composition || fitTogether(seekersOf(ctx, members), composition);
}

function eligibleActivities(ctx: WorldContext, { activities, members }: DungeonFinderUnit): FinderActivity[] {
  return activities
    .flatMap((id) => finderActivityOf(id) ?? [])
    .filter((activity) => members.every((pid) => !queueRefusal(ctx, pid, pid, activity)))
    .filter((activity) => findsRoles(ctx, members, activity));
}

function runMatching(ctx: WorldContext): void {
  const finder = ctx.dungeonFinder;
  let waiting = finder.queue
    .filter((unit) => isUnitIntact(ctx, unit))
    .sort(oldestFirst)
    .map((unit) => ({ unit, activities: eligibleActivities(ctx, unit), seekers: seekersOf(ctx, unit.members) }));

  const findGroup = () => {
    const pools = new Map<FinderActivity, typeof waiting>();
    for (const activity of new Set(waiting.flatMap(({ activities }) => activities))) {
      const pool = waiting.filter(({ activities }) => activities.includes(activity));
      const { composition } = activity;
      if (composition && coverRoles(pool, composition)) pools.set(activity, shortlist(pool, composition));
    }
    for (const anchor of waiting) {
      for (const activity of anchor.activities) {
        const pool = pools.get(activity);
        const group = pool?.includes(anchor) && activity.composition && tryAssemble(pool, anchor, activity.composition);
        if (group) return { activity, ...group };
      }
    }
    return null;
  };

  for (let group = findGroup(); group; group = findGroup()) {
    const { activity, units: chosen, roles } = group;
    waiting = waiting.filter((entry) => !chosen.includes(entry));
    const units = chosen.map(({ unit }) => unit);
    createProposal(ctx, { activityId: activity.id, units, roles });
  }
}

function createProposal(ctx: WorldContext, group: Pick<DungeonFinderProposal, 'activityId' | 'units' | 'roles'>): void {
  const finder = ctx.dungeonFinder;
  finder.queue = finder.queue.filter((unit) => !group.units.includes(unit));
  const id = finder.nextProposalId++;
  finder.proposals.push({ ...group, id, accepted: new Set(), expiresAt: ctx.time + PROPOSAL_SECONDS });
  for (const pid of group.roles.keys()) {
    ctx.notice(pid, finderMessages.ready);
    ctx.emit({ type: 'dfProposal', pid });
  }
  for (const pid of group.roles.keys()) if (ctx.players.get(pid)?.isDevBot) answerProposal(ctx, pid, true);
}

export function answerProposal(ctx: WorldContext, pid: Id, accept: boolean): boolean {
  const proposal = proposalOf(ctx, pid);
  if (!proposal) return refuse(ctx, pid, finderMessages.noProposal);
  if (!accept) failProposal(ctx, proposal, [pid], { blame: true });
  else if (proposal.accepted.add(pid).size === proposal.roles.size) completeProposal(ctx, proposal);
  return true;
}

function failProposal(
  ctx: WorldContext,
  proposal: DungeonFinderProposal,
  offenders: Id[],
  { blame = false } = {},
): void {
  const finder = ctx.dungeonFinder;
  finder.proposals = finder.proposals.filter((other) => other !== proposal);
  finder.matchDirty = true;
  for (const unit of proposal.units) {
    if (isUnitIntact(ctx, unit) && !unit.members.some((pid) => offenders.includes(pid))) {
      finder.queue.push(unit);
      tell(ctx, unit.members, finderMessages.keptPlace);
      continue;
    }
    dropUnit(ctx, unit);
    for (const pid of unit.members) {
      const offended = offenders.includes(pid);
      if (offended && blame && isPresent(ctx, pid)) finder.cooldownUntil.set(pid, ctx.time + COOLDOWN_SECONDS);
      tell(ctx, [pid], offended ? finderMessages.left : finderMessages.groupLeft);
    }
  }
}

/** Up to half a minute has passed since they were matched: who no longer is what he was taken for? */
function firstMisfits(ctx: WorldContext, { units, roles }: DungeonFinderProposal, activity: FinderActivity): Id[] {
  for (const unit of units) {
    if (!isUnitIntact(ctx, unit)) return unit.members;
    const fits = (pid: Id) =>
      isInLevelRange(activity, levelOf(ctx, pid)) && allowedRoles(ctx, pid).some((role) => role === roles.get(pid));
    const misfit = unit.members.find((pid) => !fits(pid));
    if (misfit !== undefined) return [misfit];
  }
  return [];
}

function completeProposal(ctx: WorldContext, proposal: DungeonFinderProposal): void {
  const finder = ctx.dungeonFinder;
  const activity = finderActivityOf(proposal.activityId) as FinderActivity;
  const misfits = firstMisfits(ctx, proposal, activity);
  const raid = activity.kind === 'raid';
  const begun = begunCopyOf(ctx, proposal.units, activity);
  const lock = sharedLockOf(ctx, [...proposal.roles.keys()], activity.dungeonId);
  const party =
    misfits.length === 0 ? formDungeonFinderGroup(ctx, proposal.units.toSorted(oldestFirst), { raid }) : null;
  if (!party) {
    failProposal(ctx, proposal, misfits);
    return;
  }
  finder.proposals = finder.proposals.filter((other) => other !== proposal);
  for (const unit of proposal.units) dropUnit(ctx, unit);
  for (const pid of proposal.roles.keys()) {
    leaveBoard(ctx, pid);
    ctx.notice(pid, finderMessages.assembled);
  }
  agreeOnDifficulty(ctx, party, activity.difficulty, party.members);
  settleInDungeon(ctx, party, activity, { begun, lock });
  const own = claimedCopy(ctx, instanceKeyFor(ctx, party.leader), activity.dungeonId);
  const isInAnother = (pid: Id) => {
    const unit = ctx.entities.get(pid);
    const copy = unit && instanceAt(ctx, unit.pos);
    return copy?.dungeonId === activity.dungeonId && copy !== own;
  };
  tell(ctx, party.members.filter(isInAnother), finderMessages.otherInstance);
}

function sweep(ctx: WorldContext): void {
  const finder = ctx.dungeonFinder;
  for (const proposal of finder.proposals) {
    if (proposal.expiresAt > ctx.time) continue;
    const silent = [...proposal.roles.keys()].filter((pid) => !proposal.accepted.has(pid));
    failProposal(ctx, proposal, silent, { blame: true });
  }
  for (const unit of finder.queue) {
    const left = isUnitIntact(ctx, unit) ? eligibleActivities(ctx, unit) : [];
    if (left.length === 0) {
      dropUnit(ctx, unit);
      tell(ctx, unit.members, finderMessages.groupChanged);
    } else if (left.length < unit.activities.length) {
      unit.activities = left.map(({ id }) => id);
      finder.matchDirty = true;
    }
  }
  sweepBoard(ctx);
}

export function updateDungeonFinder(ctx: WorldContext): void {
  const finder = ctx.dungeonFinder;
  if (ctx.tickCount % SWEEP_EVERY_TICKS === 0) sweep(ctx);
  if (!finder.matchDirty) return;
  finder.matchDirty = false;
  runMatching(ctx);
}

/** For one who leaves the world. A match calls him away too, but he comes back to the roles that he has chosen. */
export function forgetSeeker({ dungeonFinder: finder }: WorldContext, pid: Id): void {
  finder.roleSelections.delete(pid);
  finder.cooldownUntil.delete(pid);
}

export function leaveDungeonFinder(ctx: WorldContext, pid: Id): void {
  const proposal = proposalOf(ctx, pid);
  const unit = queuedUnitOf(ctx, pid);
  if (proposal) failProposal(ctx, proposal, [pid]);
  if (unit) {
    dropUnit(ctx, unit);
    tell(ctx, unit.members, finderMessages.groupLeft);
  }
  leaveBoard(ctx, pid);
}
