// What a player may be in a group, and why he may not take part.
import type { TalentRole } from '../../content/classes/talents';
import {
  dungeonFinderEligibleRoles,
  type FinderActivity,
  GROUP_ROLES,
  isInLevelRange,
  lockoutIdOf,
} from '../../content/instances/finderActivities';
import type { Id } from '../../content/shared/constants';
import { fillPlaceholders } from '../../content/shared/placeholders';
import { isLockedOut } from '../instances/lockouts';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import type { RoleSeeker } from './matching';
import { finderMessages } from './messages';

export function levelOf(ctx: WorldContext, pid: Id): number {
  return ctx.entities.get(pid)?.level ?? 0;
}

export function isPresent(ctx: WorldContext, pid: Id): boolean {
  return ctx.players.get(pid)?.leaving === false && ctx.entities.has(pid);
}

export function tell(ctx: WorldContext, pids: readonly Id[], text: string): void {
  for (const pid of pids) if (isPresent(ctx, pid)) ctx.notice(pid, text);
}

export function eligibleRolesFor(ctx: WorldContext, pid: Id): TalentRole[] {
  const record = ctx.players.get(pid);
  return record ? dungeonFinderEligibleRoles(record.cls, levelOf(ctx, pid), record.talentMods.role) : [];
}

/** Those he has chosen, less what a change of specialisation has taken since. */
export function allowedRoles(ctx: WorldContext, pid: Id): TalentRole[] {
  const chosen = ctx.dungeonFinder.roleSelections.get(pid);
  return chosen ? eligibleRolesFor(ctx, pid).filter((role) => chosen.includes(role)) : [];
}

export function seekersOf(ctx: WorldContext, pids: readonly Id[]): RoleSeeker[] {
  return pids.map((pid) => ({ pid, roles: allowedRoles(ctx, pid) }));
}

export function setRoles(ctx: WorldContext, pid: Id, wanted: readonly TalentRole[]): boolean {
  const eligible = eligibleRolesFor(ctx, pid);
  if (eligible.length === 0) return refuse(ctx, pid, finderMessages.needsSpec);
  const roles = GROUP_ROLES.filter((role) => wanted.includes(role));
  if (roles.some((role) => !eligible.includes(role))) return refuse(ctx, pid, finderMessages.cannotFillRole);
  const finder = ctx.dungeonFinder;
  finder.roleSelections.set(pid, roles);
  finder.matchDirty ||= finder.unitByPid.has(pid);
  finder.boardRev++;
  return true;
}

export function aboutMember(ctx: WorldContext, template: string, pid: Id): string {
  return fillPlaceholders(template, { player: ctx.players.get(pid)?.name ?? '' });
}

export function memberRolesError(ctx: WorldContext, actor: Id, pid: Id): string {
  if (pid !== actor) return aboutMember(ctx, finderMessages.memberNeedsRole, pid);
  return eligibleRolesFor(ctx, pid).length === 0 ? finderMessages.needsSpec : finderMessages.needsRole;
}

/** Why he can't wait for this activity, as `actor` is told; null if he can. */
export function queueRefusal(ctx: WorldContext, actor: Id, pid: Id, activity: FinderActivity): string | null {
  const record = ctx.players.get(pid);
  if (!record || !isInLevelRange(activity, levelOf(ctx, pid)))
    return aboutMember(ctx, finderMessages.memberOutOfLevel, pid);
  if (allowedRoles(ctx, pid).length === 0) return memberRolesError(ctx, actor, pid);
  if (isLockedOut(ctx, record, lockoutIdOf(activity))) return aboutMember(ctx, finderMessages.memberLockedOut, pid);
  if (activity.attunementQuestId && !record.questsDone.has(activity.attunementQuestId))
    return aboutMember(ctx, finderMessages.memberNotAttuned, pid);
  return null;
}
