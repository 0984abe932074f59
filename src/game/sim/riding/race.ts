// One timed round of the paddock: over every jump, in any order, then through the arch.
import { isAtRaceStart, isInPaddock, passesGate } from '../../content/riding/course';
import { type Id, TICK_SECONDS } from '../../content/shared/constants';
import type { QuestLogEntry } from '../../content/zones/quest';
import { raceCourse } from '../../content/zones/thornpeak/stables';
import { itemMessages } from '../items/messages';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import type { WorldEventFields } from '../world/worldEvent';
import { completeLessonObjective, isLessonOpen, startLessonRide } from './lesson';

export interface MountRace {
  raceId: string;
  ownerId: Id;
  phase: 'countdown' | 'racing';
  goTick: number;
  deadlineTick: number;
  /** Bit i is set once jump i is cleared. */
  clearedMask: number;
}

export interface MountRaceView extends Pick<MountRace, 'raceId' | 'phase' | 'clearedMask'> {
  cleared: number;
  jumpsTotal: number;
  goTicksLeft: number;
  ticksLeft: number;
  timeLimitTicks: number;
}

const COUNTDOWN_TICKS = 60;
const { arch, archHalfWidth, jumps, jumpHalfWidth, timeLimitSeconds } = raceCourse;
const TIME_LIMIT_TICKS = Math.round(timeLimitSeconds / TICK_SECONDS);
const ALL_CLEARED = 2 ** jumps.length - 1;

export function isJumpCleared(clearedMask: number, jump: number): boolean {
  return (clearedMask & (1 << jump)) !== 0;
}

function clearedCount(clearedMask: number): number {
  return jumps.filter((_, jump) => isJumpCleared(clearedMask, jump)).length;
}

/** A rider, or a learner, who will be lent a horse. */
export function mayRace(unit: Entity, seeker: { questLog: ReadonlyMap<string, QuestLogEntry> }): boolean {
  return !unit.dead && (unit.mountKey !== '' || isLessonOpen(seeker));
}

export function startMountRace(ctx: WorldContext, pid: Id): boolean {
  const who = ctx.resolve(pid);
  if (!who || who.e.dead || who.meta.mountRace) return false;
  const { meta: player, e: unit } = who;
  if (!isAtRaceStart(unit.pos)) return refuse(ctx, pid, itemMessages.tooFar);
  if (!unit.onGround || !mayRace(unit, player)) return false;
  if (isLessonOpen(player) && !startLessonRide(ctx, player, unit)) return false;

  const raceId = `race_${pid}_${ctx.tickCount}`;
  const goTick = ctx.tickCount + COUNTDOWN_TICKS;
  const deadlineTick = goTick + TIME_LIMIT_TICKS;
  player.mountRace = { raceId, ownerId: pid, phase: 'countdown', goTick, deadlineTick, clearedMask: 0 };
  ctx.emit({ type: 'mountRaceCountdown', raceId, countdownTicks: COUNTDOWN_TICKS, pid });
  return true;
}

export function cancelMountRace(ctx: WorldContext, pid: Id): boolean {
  const player = ctx.players.get(pid);
  if (!player?.mountRace) return false;
  endMountRace(ctx, player, player.mountRace, 'abandoned');
  return true;
}

function endMountRace(
  ctx: WorldContext,
  player: PlayerRecord,
  { raceId, goTick }: MountRace,
  outcome: WorldEventFields['mountRaceEnd']['outcome'],
): void {
  const ticks = Math.max(0, ctx.tickCount - goTick);
  player.mountRace = undefined;
  ctx.emit({ type: 'mountRaceEnd', raceId, outcome, ticks, pid: player.entityId });
  if (outcome === 'finished' && player.mountTraining) completeLessonObjective(ctx, player);
}

export function tickMountRace(ctx: WorldContext, unit: Entity, player: PlayerRecord): void {
  const race = player.mountRace;
  if (!race) return;
  if (unit.dead || !unit.mountKey || !isInPaddock(unit.pos)) endMountRace(ctx, player, race, 'abandoned');
  else if (race.phase === 'countdown') awaitStart(ctx, race);
  else if (ctx.tickCount >= race.deadlineTick) endMountRace(ctx, player, race, 'timeout');
  else if (race.clearedMask !== ALL_CLEARED) clearJump(ctx, unit, race);
  else if (passesGate(arch, archHalfWidth, unit.prevPos, unit.pos)) endMountRace(ctx, player, race, 'finished');
}

function awaitStart(ctx: WorldContext, race: MountRace): void {
  if (ctx.tickCount < race.goTick) return;
  const { raceId, ownerId: pid } = race;
  race.phase = 'racing';
  ctx.emit({ type: 'mountRaceStart', raceId, timeLimitTicks: TIME_LIMIT_TICKS, jumpsTotal: jumps.length, pid });
}

function clearJump(ctx: WorldContext, { jumping, prevPos, pos }: Entity, race: MountRace): void {
  if (!jumping) return;
  const jump = jumps.findIndex(
    (gate, index) => !isJumpCleared(race.clearedMask, index) && passesGate(gate, jumpHalfWidth, prevPos, pos),
  );
  if (jump < 0) return;
  race.clearedMask |= 1 << jump;
  const { raceId, clearedMask: mask, ownerId: pid } = race;
  ctx.emit({ type: 'mountRaceJump', raceId, jump, cleared: clearedCount(mask), mask, jumpsTotal: jumps.length, pid });
}

export function mountRaceViewOf(ctx: WorldContext, { mountRace }: PlayerRecord): MountRaceView | null {
  if (!mountRace) return null;
  const { raceId, phase, clearedMask, goTick, deadlineTick } = mountRace;
  return {
    raceId,
    phase,
    clearedMask,
    cleared: clearedCount(clearedMask),
    jumpsTotal: jumps.length,
    goTicksLeft: Math.max(0, goTick - ctx.tickCount),
    ticksLeft: Math.min(TIME_LIMIT_TICKS, Math.max(0, deadlineTick - ctx.tickCount)),
    timeLimitTicks: TIME_LIMIT_TICKS,
  };
}
