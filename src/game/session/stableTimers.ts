// A realm tells when a timer ends, once. From then on it is the client who counts down, by each snapshot's time.
import { type Id, TIMER_EPSILON } from '../content/shared/constants';
import type { Entity } from '../sim/world/entity';
import type { SnapFrame, WireUnit } from './protocol';
import type { WireDeadlines } from './selfReadings';
import { ownerFields, publicFields, type UnitField } from './unitFields';
import {
  countdown,
  evaluateStableSchedule,
  type StableSchedule,
  type WireCharges,
  type WireCooldowns,
} from './wireForms';
import { unpack } from './wireValues';

const countdownsIn = (fields: readonly UnitField[]) =>
  fields.filter(({ form }) => form === countdown).map(({ name }) => name as 'castRemaining');
const PUBLIC_COUNTDOWNS = countdownsIn(publicFields);
const ALL_COUNTDOWNS = countdownsIn([...publicFields, ...ownerFields]);

interface Timed {
  readonly playerId: Id;
  readonly entities: ReadonlyMap<Id, Entity>;
}

/** In place and in order. The auras of the dead stand still, and so does a permanent one, at whatever it reads. */
function ageAuras({ auras, dead }: Entity, elapsed: number): void {
  if (dead || auras.length === 0) return;
  let kept = 0;
  for (const aura of auras) {
    if (!aura.permanent) aura.remaining = Math.max(0, aura.remaining - elapsed);
    if (aura.permanent || aura.remaining > TIMER_EPSILON) auras[kept++] = aura;
  }
  auras.length = kept;
}

export class StableTimers {
  /** Seconds left, by gathering node. */
  nodeCooldowns = new Map<string, number>();
  private timerWireMode: string | null = null;
  private stableTimerTime: number | null = null;
  private stableTimerOwnerId: Id | null = null;
  private stableCooldownSchedules = new Map<string, StableSchedule>();
  private stableNodeDeadlines = new Map<string, number>();
  private stableChargeRecharges = new Map<string, [deadline: number, length: number]>();

  constructor(private readonly world: Timed) {}

  /** Before a snapshot is applied: brings every timer to its time, so that what it says of them holds over that. */
  prepareSnapshotTimers(snapshot: Pick<SnapFrame, 'timers'>, time: number): { mode: string; time: number | null } {
    const mode = snapshot.timers ?? 'stable';
    if (mode === 'unsupported') return { mode, time: null };
    if (mode !== this.timerWireMode) {
      this.timerWireMode = mode;
      this.stableTimerTime = this.stableTimerOwnerId = null;
      this.forgetSchedules();
    }
    if (mode !== 'stable' || !Number.isFinite(time) || time < 0) return { mode, time: null };
    if (this.stableTimerOwnerId !== this.world.playerId) {
      this.stableTimerOwnerId = this.world.playerId;
      this.forgetSchedules();
      this.nodeCooldowns = new Map();
    }
    const elapsed = time - (this.stableTimerTime ?? time);
    if (elapsed < 0) this.forgetSchedules();
    else if (elapsed > 0) this.countDown(elapsed);
    this.stableTimerTime = time;
    this.refreshStableSelfTimers(time);
    return { mode, time };
  }

  refreshStableSelfTimers(time: number): void {
    const own = this.world.entities.get(this.world.playerId);
    const run = (schedules: Map<string, StableSchedule>, seconds: Map<string, number>) => {
      for (const [id, schedule] of schedules) {
        const left = evaluateStableSchedule(schedule, time) ?? 0;
        if (left > TIMER_EPSILON && left < Infinity) seconds.set(id, left);
        else for (const table of [schedules, seconds]) table.delete(id);
      }
    };
    if (own) run(this.stableCooldownSchedules, own.cooldowns);
    run(this.stableNodeDeadlines, this.nodeCooldowns);
    for (const [abilityId, [ends, length]] of this.stableChargeRecharges) {
      const record = own?.abilityCharges?.get(abilityId);
      if (!record) continue;
      const running = ends - time > TIMER_EPSILON;
      record.recharge = running ? ends - time : 0;
      if (running) record.rechargeLength = length;
      else this.stableChargeRecharges.delete(abilityId);
    }
  }

  /** What a snapshot says of the own unit. */
  takeSchedules({ cooldowns, abilityCharges }: WireUnit): void {
    if (cooldowns) this.stableCooldownSchedules = new Map(unpack(cooldowns) as WireCooldowns);
    if (!abilityCharges) return;
    const records = (unpack(abilityCharges) ?? []) as WireCharges;
    this.stableChargeRecharges = new Map(records.map(([id, , , ends, length]) => [id, [ends, length]]));
  }

  takeNodeDeadlines(deadlines: WireDeadlines, time: number): void {
    this.stableNodeDeadlines = new Map(deadlines);
    this.nodeCooldowns = new Map();
    this.refreshStableSelfTimers(time);
  }

  forgetSchedules(): void {
    this.stableCooldownSchedules.clear();
    this.stableNodeDeadlines.clear();
    this.stableChargeRecharges.clear();
  }

  private countDown(elapsed: number): void {
    const { playerId, entities } = this.world;
    for (const unit of entities.values()) {
      ageAuras(unit, elapsed);
      for (const name of unit.id === playerId || unit.ownerId === playerId ? ALL_COUNTDOWNS : PUBLIC_COUNTDOWNS) {
        const seconds = unit[name];
        if (seconds > 0 && seconds < Infinity) unit[name] = seconds - elapsed > TIMER_EPSILON ? seconds - elapsed : 0;
      }
    }
  }
}
