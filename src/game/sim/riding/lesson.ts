// Learning to ride: the fee, and the lesson on the stablemaster's horse.

import { isInPaddock, LESSON_OBJECTIVE, ridingLessonAnchor } from '../../content/riding/course';
import { LESSON_MOUNT } from '../../content/riding/mountDefs';
import type { Id } from '../../content/shared/constants';
import { distXZ, type Point } from '../../content/shared/geometry';
import type { QuestLogEntry } from '../../content/zones/quest';
import { itemMessages } from '../items/messages';
import { markDeedsDirty } from '../quests/deeds';
import { creditObjectUse } from '../quests/objectives';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { ridingMessages } from './messages';
import { isAtWork, isMountBlocked, seatRider } from './mounts';

export interface MountTraining {
  sessionId: string;
  ownerId: Id;
  anchor: Point;
  state: 'IN_PROGRESS';
  /** Waiting for him to get up, or riding the course. */
  phase: 'mount' | 'ride';
}

const STABLEMASTER = 'stablemaster_marla';
const LESSON_QUEST = 'q_riding_lessons';
export const RIDING_LEVEL = 20;
const RIDING_FEE = 800_000; // copper
const TEACHING_REACH = 7; // yards

export function learnRiding(ctx: WorldContext, pid: Id, npcId: Id): boolean {
  const who = ctx.resolve(pid);
  if (!who) return false;
  const { meta: player, e: unit } = who;
  const npc = ctx.entities.get(npcId);
  if (player.ridingTrained) return refuse(ctx, pid, ridingMessages.alreadyTrained);
  if (unit.dead) return refuse(ctx, pid, itemMessages.dead);
  if (unit.level < RIDING_LEVEL) return refuse(ctx, pid, ridingMessages.tooYoungToLearn);
  if (npc?.kind !== 'npc' || npc.templateId !== STABLEMASTER) return refuse(ctx, pid, ridingMessages.wrongTeacher);
  if (distXZ(unit.pos, npc.pos) > TEACHING_REACH) return refuse(ctx, pid, itemMessages.tooFar);
  if (player.copper < RIDING_FEE) return refuse(ctx, pid, ridingMessages.notEnoughMoney);

  player.copper -= RIDING_FEE;
  player.ridingTrained = true;
  markDeedsDirty(ctx, pid);
  ctx.notice(pid, ridingMessages.learned);
  return true;
}

/** He has taken the lesson on, and has yet to ride the course. */
export function isLessonOpen({ questLog }: { questLog: ReadonlyMap<string, QuestLogEntry> }): boolean {
  return questLog.get(LESSON_QUEST)?.state === 'active';
}

export function startRidingLesson(ctx: WorldContext, pid: Id): boolean {
  const who = ctx.resolve(pid);
  if (!who) return false;
  const { meta: player, e: unit } = who;
  if (unit.dead) return refuse(ctx, pid, itemMessages.dead);
  if (unit.level < RIDING_LEVEL) return refuse(ctx, pid, ridingMessages.tooYoungForLessons);
  if (unit.mountKey || unit.mountCastRemaining > 0) return refuse(ctx, pid, ridingMessages.dismountFirst);
  if (distXZ(unit.pos, ridingLessonAnchor) > TEACHING_REACH) return refuse(ctx, pid, itemMessages.tooFar);
  if (!isLessonOpen(player)) return refuse(ctx, pid, ridingMessages.needsLessonQuest);
  if (player.mountTraining) return refuse(ctx, pid, ridingMessages.lessonInProgress);

  enterPhase(ctx, player, 'mount');
  return true;
}

/** For a learner who starts the race: he is put on the lesson's horse at once. */
export function startLessonRide(ctx: WorldContext, player: PlayerRecord, unit: Entity): boolean {
  const pid = unit.id;
  if (!isLessonOpen(player)) return false;
  if (unit.dead) return refuse(ctx, pid, itemMessages.dead);
  if (unit.level < RIDING_LEVEL) return refuse(ctx, pid, ridingMessages.tooYoungForLessons);
  if (unit.inCombat) return refuse(ctx, pid, ridingMessages.inCombat);
  if (isAtWork(unit)) return refuse(ctx, pid, ridingMessages.busy);
  if (isMountBlocked(ctx, unit)) return refuse(ctx, pid, ridingMessages.cannotMountHere);

  if (player.mountTraining?.phase !== 'ride') enterPhase(ctx, player, 'ride');
  seatRider(ctx, unit, player, LESSON_MOUNT);
  return true;
}

function enterPhase(ctx: WorldContext, player: PlayerRecord, phase: MountTraining['phase']): void {
  const pid = player.entityId;
  const { x, z } = ridingLessonAnchor;
  const sessionId = player.mountTraining?.sessionId ?? `mt_${pid}_${ctx.tickCount}`;
  player.mountTraining = { sessionId, ownerId: pid, anchor: { x, z }, state: 'IN_PROGRESS', phase };
  ctx.emit({ type: 'mountTrainSession', sessionId, phase, pid });
}

export function completeLessonObjective(ctx: WorldContext, player: PlayerRecord): void {
  creditObjectUse(ctx, player, LESSON_OBJECTIVE);
  endLesson(player);
}

/** A horse that was only lent leaves him within the next few ticks, as any mount without reins does. */
function endLesson(player: PlayerRecord): void {
  player.mountTraining = undefined;
}

export function updateRidingLesson(ctx: WorldContext, unit: Entity, player: PlayerRecord): void {
  const lesson = player.mountTraining;
  if (!lesson) return;
  const onHorse = unit.mountKey === LESSON_MOUNT;
  if (unit.dead) endLesson(player);
  else if (!isInPaddock(unit.pos)) {
    ctx.notice(unit.id, ridingMessages.leftPaddock);
    endLesson(player);
  } else if (lesson.phase === 'mount' && onHorse) enterPhase(ctx, player, 'ride');
  else if (lesson.phase === 'ride' && !onHorse) endLesson(player);
}
