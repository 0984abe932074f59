// The ball game's place in the tick: who plays next, who plays now, and who only watches.
import { valeCupCrestIds } from '../../../content/contests/crests';
import { isAtCupStands, SOWFIELD } from '../../../content/contests/sowfield';
import { PRACTICE_SLOTS } from '../../../content/contests/vcup';
import type { Id } from '../../../content/shared/constants';
import { refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { vcupMessages as text } from '../messages';
import { removeIdleVcupBots } from './botSquad';
import { updateVcupBot } from './bots';
import { isCupBracket, type VcupMatch, type VcupState } from './match';
import { closeVcupMatch, endVcupMatch, startVcupMatch, updateVcupMatch } from './matches';
import { type Call, isAnybodyQueued, leaveVcupQueue, nextCall, pruneVcupQueues, whyNotToThePitch } from './queue';
import { type CupTeam, fillWithBots, packUnits, teamOf } from './teams';

/** Bots alone. */
const EXHIBITION = { bracket: 3, afterIdle: 30, unwatchedFor: 60 } as const; // seconds
const LOOK_PERIOD = 20; // ticks
/** Of the centre spot: the whole ground lies within. */
const EARSHOT = 70; // yards

/** Once a tick. */
export function updateValeCup(ctx: WorldContext): void {
  const { vcup } = ctx;
  if (!vcup) return;
  updateVcupParticipants(ctx, vcup);
  if (vcup.match) updateVcupMatch(ctx, vcup.match);
  for (const match of vcup.practices) updateVcupMatch(ctx, match);
}

/** Who is called to play, who may go, and what the bots do. */
function updateVcupParticipants(ctx: WorldContext, vcup: VcupState): void {
  if (removeIdleVcupBots(ctx)) vcup.lastActivityAt = ctx.time;
  if (ctx.tickCount % LOOK_PERIOD === 0 && isWatched(ctx)) vcup.lastWatchedAt = ctx.time;
  if (isAnybodyQueued(vcup)) pruneVcupQueues(ctx, vcup);
  callNext(ctx, vcup);
  if (vcup.match) vcup.lastActivityAt = ctx.time;
  else showExhibition(ctx, vcup);
  if (vcup.match) moveBots(ctx, vcup.match);
  for (const match of vcup.practices) moveBots(ctx, match);
}

/** Each side is last in turn: a keeper who always moved after the others would see every shot a tick sooner. */
function moveBots(ctx: WorldContext, match: VcupMatch): void {
  const bots = [...match.bots];
  if (ctx.tickCount % 2 === 1) bots.reverse();
  for (const pid of bots) updateVcupBot(ctx, pid, match);
}

function isWatched(ctx: WorldContext): boolean {
  const { x, z } = SOWFIELD.centre;
  let watched = false;
  ctx.playerGrid.forEachInRadius(x, z, EARSHOT, ({ id, pos }) => {
    watched ||= !ctx.players.get(id)?.isVcupBot && isAtCupStands(pos.x, pos.z);
  });
  return watched;
}

/** People before bots: an exhibition makes way for them. */
function callNext(ctx: WorldContext, vcup: VcupState): void {
  if (vcup.match && !vcup.match.exhibition) return;
  const call = isAnybodyQueued(vcup) ? nextCall(ctx, vcup) : null;
  const isUnwatched = ctx.time - vcup.lastWatchedAt > EXHIBITION.unwatchedFor;
  if (vcup.match && (call || isUnwatched)) callOff(ctx, vcup.match);
  if (call) startFromQueue(ctx, vcup, call);
}

export function callOff(ctx: WorldContext, match: VcupMatch): void {
  endVcupMatch(ctx, match, null);
  closeVcupMatch(ctx, match);
  removeIdleVcupBots(ctx);
}

const levelOf = (ctx: WorldContext, pids: readonly Id[]): number =>
  Math.max(1, ...pids.map((pid) => ctx.entities.get(pid)?.level ?? 1));

function startFromQueue(ctx: WorldContext, vcup: VcupState, { bracket, rated }: Call): void {
  const packed = packUnits(vcup.queues[bracket], bracket);
  const called = [...packed.a, ...packed.b];
  vcup.queues[bracket] = vcup.queues[bracket].filter((unit) => !called.includes(unit));
  const a = teamOf(packed.a, 'vale');
  const b = teamOf(packed.b, a.nation === 'coliseum' ? 'ogre' : 'coliseum');
  fillAndStart(ctx, a, b, bracket, { rated });
}

function fillAndStart(
  ctx: WorldContext,
  a: CupTeam,
  b: CupTeam,
  bracket: Call['bracket'],
  kind: Parameters<typeof startVcupMatch>[4],
): VcupMatch | null {
  const level = levelOf(ctx, [...a.pids, ...b.pids]);
  for (const team of [a, b]) fillWithBots(ctx, team, bracket, level);
  return startVcupMatch(ctx, bracket, a, b, kind);
}

/** While the ground lies idle and somebody has come to look. */
function showExhibition(ctx: WorldContext, vcup: VcupState): void {
  if (
    isAnybodyQueued(vcup) ||
    ctx.time - vcup.lastWatchedAt > 1 ||
    ctx.time - vcup.lastActivityAt < EXHIBITION.afterIdle
  )
    return;
  startVcupExhibition(ctx, vcup, EXHIBITION.bracket);
}

export function startVcupExhibition(
  ctx: WorldContext,
  { nextMatchId }: VcupState,
  bracket: Call['bracket'],
): VcupMatch | null {
  const nations = valeCupCrestIds;
  const a = teamOf([], nations[nextMatchId % nations.length]);
  const b = teamOf([], nations[(3 * nextMatchId + 1) % nations.length]);
  return fillAndStart(ctx, a, b, bracket, { exhibition: true });
}

export function startVcupPractice(ctx: WorldContext, pid: Id, bracket: number): boolean {
  const { vcup } = ctx;
  if (!vcup || !isCupBracket(bracket) || !ctx.resolve(pid)) return false;
  const reason = whyNotToThePitch(ctx, pid);
  if (reason) return refuse(ctx, pid, reason.own);
  const slots = Array.from({ length: PRACTICE_SLOTS }, (_, slot) => slot);
  const slot = slots.find((each) => vcup.practices.every(({ practice }) => practice?.slot !== each));
  if (slot === undefined) return refuse(ctx, pid, text.pitchesBusy);
  leaveVcupQueue(ctx, pid);
  const a = teamOf([], 'vale');
  a.pids.push(pid);
  a.roles.set(pid, 'allrounder');
  return fillAndStart(ctx, a, teamOf([], 'coliseum'), bracket, { practice: { ownerPid: pid, slot } }) !== null;
}
