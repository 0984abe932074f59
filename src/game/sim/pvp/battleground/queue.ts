// Who waits for Thornhollow Fields, and how ten of them become two teams.
import { FIELD_LEVEL, FIELD_SLOTS, FIELD_TEAM_SIZE } from '../../../content/contests/battleground';
import { isFieldLaid } from '../../../content/contests/field/loadField';
import { FIRST_RATING } from '../../../content/contests/ratings';
import { type Id, TICK_SECONDS } from '../../../content/shared/constants';
import { groupMemberIds, partyOf } from '../../groups/party';
import { logLine, refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { type Assembly, assembleAnyhow } from '../assembly';
import { heldBackOf } from '../lending';
import { battlegroundMessages as text } from '../messages';
import type { BattlegroundQueueGroup } from './match';
import { failBattlegroundProposal, proposalOf, proposeBattleground } from './proposals';

export const FIELD_COLOR = '#7fd4ff';
const CHAMPIONS = 2 * FIELD_TEAM_SIZE;
const ASSEMBLIES_A_TICK = 4;

export const waitingCount = ({ bgQueue }: WorldContext): number =>
  bgQueue.reduce((sum, { pids }) => sum + pids.length, 0);

export const queueGroupOf = ({ bgQueue }: WorldContext, pid: Id): BattlegroundQueueGroup | undefined =>
  bgQueue.find(({ pids }) => pids.includes(pid));

/** Seconds before he may queue again. */
export const lockoutLeft = (ctx: WorldContext, pid: Id): number =>
  Math.max(0, Math.ceil((ctx.bgProposalLockouts.get(pid) ?? 0) - ctx.time));

export const battlegroundRatingOf = (ctx: WorldContext, pid: Id): number =>
  ctx.players.get(pid)?.bgRating ?? FIRST_RATING;

export function joinBattlegroundQueue(ctx: WorldContext, pid: Id): boolean {
  const say = (template: string, values?: Record<string, number>) => refuse(ctx, pid, template, values);
  const isBeginner = (who: Id) => (ctx.entities.get(who)?.level ?? FIELD_LEVEL) < FIELD_LEVEL;
  if (ctx.entities.get(pid)?.dead) return say(text.errQueueDead);
  if (ctx.bgMatches.has(pid)) return say(text.errInBattleground);
  if (heldBackOf(ctx, pid)) return say(text.errQueueInMatch);
  const seconds = lockoutLeft(ctx, pid);
  if (seconds > 0) return say(text.errRequeueLocked, { seconds });
  if (proposalOf(ctx, pid)) return say(text.errOfferWaiting);
  if (isBeginner(pid)) return say(text.errLevelTooLow, { level: FIELD_LEVEL });
  const waiting = ctx.bgQueue.findIndex(({ pids }) => pids.includes(pid));
  if (waiting >= 0) {
    ctx.emit({ type: 'bgQueued', position: waiting + 1, pid });
    return true;
  }

  const pids = [...groupMemberIds(ctx, pid)];
  if (pids.length > FIELD_TEAM_SIZE) return say(text.errPartyTooLarge);
  if (pids.length > 1 && partyOf(ctx, pid)?.leader !== pid) return say(text.errPartyLeaderOnly);
  for (const member of pids) {
    if (heldBackOf(ctx, member) || queueGroupOf(ctx, member) || proposalOf(ctx, member))
      return say(text.errMemberQueued);
    if (lockoutLeft(ctx, member) > 0) return say(text.errMemberRequeueLocked);
    if (isBeginner(member)) return say(text.errMemberLevelTooLow, { level: FIELD_LEVEL });
  }
  ctx.bgQueue.push({ pids, waited: 0 });
  const [line, count] = pids.length > 1 ? [text.partyJoinQueue, pids.length] : [text.joinQueue, CHAMPIONS];
  for (const member of pids) {
    ctx.emit({ type: 'bgQueued', position: ctx.bgQueue.length, pid: member });
    logLine(ctx, member, FIELD_COLOR, line, { count });
  }
  return true;
}

export function tellUnqueued(ctx: WorldContext, pid: Id, line: string): void {
  if (!ctx.players.has(pid)) return;
  ctx.emit({ type: 'bgUnqueued', pid });
  logLine(ctx, pid, FIELD_COLOR, line);
}

/** Whoever leaves takes his group along. */
export function leaveBattlegroundQueue(ctx: WorldContext, pid: Id): boolean {
  const group = queueGroupOf(ctx, pid);
  if (!group) return false;
  ctx.bgQueue.splice(ctx.bgQueue.indexOf(group), 1);
  for (const member of group.pids) tellUnqueued(ctx, member, member === pid ? text.leaveQueue : text.groupLeaveQueue);
  return true;
}

/** Into another match, or out of the world: his open offer counts as declined, but nobody is locked out for that. */
export function callAway(ctx: WorldContext, pid: Id): void {
  const proposal = proposalOf(ctx, pid);
  if (proposal) failBattlegroundProposal(ctx, proposal, new Set([pid]), { lockout: false });
  const group = queueGroupOf(ctx, pid);
  if (!group) return;
  group.pids = group.pids.filter((member) => member !== pid);
  if (group.pids.length === 0) ctx.bgQueue.splice(ctx.bgQueue.indexOf(group), 1);
  tellUnqueued(ctx, pid, text.leaveQueue);
}

/** Nobody is turned away for the gap between the two. */
export const assembleBattlegroundTeams = (ctx: WorldContext): Assembly<BattlegroundQueueGroup> | null =>
  assembleAnyhow(ctx.bgQueue, FIELD_TEAM_SIZE, (pid) => battlegroundRatingOf(ctx, pid));

export function freeFieldSlot({ bgBusySlots }: WorldContext): number | null {
  for (let slot = 0; slot < FIELD_SLOTS; slot++) if (!bgBusySlots.has(slot)) return slot;
  return null;
}

/** Once a tick. */
export function matchmakeBattleground(ctx: WorldContext): void {
  if (ctx.bgQueue.length === 0) return;
  for (const group of ctx.bgQueue) {
    if (!group.pids.every((pid) => ctx.entities.has(pid) && !heldBackOf(ctx, pid)))
      group.pids = group.pids.filter((pid) => ctx.entities.has(pid) && !heldBackOf(ctx, pid));
    group.waited += TICK_SECONDS;
  }
  if (ctx.bgQueue.some(({ pids }) => pids.length === 0))
    ctx.bgQueue = ctx.bgQueue.filter(({ pids }) => pids.length > 0);
  for (let assembled = 0; assembled < ASSEMBLIES_A_TICK && isFieldLaid(); assembled++) {
    const slot = freeFieldSlot(ctx);
    if (slot === null || waitingCount(ctx) < CHAMPIONS) return;
    const assembly = assembleBattlegroundTeams(ctx);
    if (!assembly) return;
    ctx.bgQueue = ctx.bgQueue.filter((group) => !assembly.groups.includes(group));
    proposeBattleground(ctx, assembly, slot);
  }
}
