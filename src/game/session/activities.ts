// A race, a rift floor, a lock being picked: states that their own events keep up between two full snapshots.

import { TICK_SECONDS } from '../content/shared/constants';
import { raceCourse } from '../content/zones/thornpeak/stables';
import type { MountRaceView } from '../sim/riding/race';
import type { LockpickState, RiftFloorState } from '../sim/world/views';
import type { WorldEvent } from '../sim/world/worldEvent';

const TICK_MS = TICK_SECONDS * 1000;

/** Its deadlines are by the page's steady clock, which no change of the wall clock moves. */
interface MountRaceMirror extends Omit<MountRaceView, 'goTicksLeft' | 'ticksLeft'> {
  goDeadlineMs: number;
  deadlineMs: number;
}

function newRace(raceId: string): MountRaceMirror {
  const jumpsTotal = raceCourse.jumps.length;
  return {
    raceId,
    phase: 'countdown',
    clearedMask: 0,
    cleared: 0,
    jumpsTotal,
    goDeadlineMs: 0,
    deadlineMs: 0,
    timeLimitTicks: 0,
  };
}

const inTicks = (ticks: number) => performance.now() + ticks * TICK_MS;
const ticksUntil = (ms: number) => Math.round(Math.max(0, ms - performance.now()) / TICK_MS);

/** Its members are named as the readings that they stand for. */
export class Activities {
  riftFloor: RiftFloorState | null = null;
  lockpickState: LockpickState | null = null;
  /** How far the realm's clock is ahead of the page's. */
  clockOffsetMs = 0;
  /** By the realm's clock. */
  private riftExpiryMs: number | null = null;
  private race: MountRaceMirror | null = null;

  get riftEventExpiresAtMs(): number | null {
    return this.riftExpiryMs === null ? null : this.riftExpiryMs - this.clockOffsetMs;
  }

  set riftEventExpiresAtMs(ms: number | null) {
    this.riftExpiryMs = ms;
  }

  get mountRaceView(): MountRaceView | null {
    if (!this.race) return null;
    const { goDeadlineMs, deadlineMs, ...race } = this.race;
    const racing = race.phase === 'racing';
    const ticksLeft = racing ? ticksUntil(deadlineMs) : race.timeLimitTicks;
    return { ...race, goTicksLeft: racing ? 0 : ticksUntil(goDeadlineMs), ticksLeft };
  }

  set mountRaceView(view: MountRaceView | null) {
    if (!view) this.race = null;
    else {
      const { goTicksLeft, ticksLeft, ...race } = view;
      this.race = { ...race, goDeadlineMs: inTicks(goTicksLeft), deadlineMs: inTicks(ticksLeft) };
    }
  }

  follow(event: WorldEvent): void {
    this.applyMountRaceEvent(event);
    this.applyRiftStateEvent(event);
    this.applyLockpickEvent(event);
  }

  private applyMountRaceEvent(event: WorldEvent): void {
    const same = 'raceId' in event && this.race?.raceId === event.raceId ? this.race : null;
    if (event.type === 'mountRaceCountdown') {
      this.race = { ...newRace(event.raceId), goDeadlineMs: inTicks(event.countdownTicks) };
    } else if (event.type === 'mountRaceStart') {
      const { raceId, jumpsTotal, timeLimitTicks } = event;
      const deadlineMs = inTicks(timeLimitTicks);
      this.race = { ...(same ?? newRace(raceId)), phase: 'racing', jumpsTotal, timeLimitTicks, deadlineMs };
    } else if (same && event.type === 'mountRaceJump') {
      this.race = { ...same, clearedMask: event.mask, cleared: event.cleared, jumpsTotal: event.jumpsTotal };
    } else if (same && event.type === 'mountRaceEnd') this.race = null;
  }

  private applyRiftStateEvent(event: WorldEvent): void {
    // Whoever is first seals the way for all.
    if (event.type === 'riftRaceWorld' && event.eventId === this.riftFloor?.eventId) this.riftEventExpiresAtMs = null;
    if (event.type !== 'riftState') return;
    const { type, pid, active, expiresAtMs, ...floor } = event;
    this.riftFloor = active ? floor : null;
    this.riftEventExpiresAtMs = active ? expiresAtMs : null;
  }

  private applyLockpickEvent(event: WorldEvent): void {
    const same = 'sessionId' in event && this.lockpickState?.sessionId === event.sessionId ? this.lockpickState : null;
    if (event.type === 'lockpickSession') {
      const { type, pid, ...attempt } = event;
      this.lockpickState = attempt;
    } else if (same && event.type === 'lockpickStep') {
      const { type, pid, result, ...step } = event;
      this.lockpickState = { ...same, ...step };
    } else if (same && event.type === 'lockpickEnd') this.lockpickState = null;
  }
}
