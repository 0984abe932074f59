// Values that would change in every tick travel in a form that doesn't: a countdown as the time at which it ends.
import { TIMER_EPSILON } from '../content/shared/constants';
import { auraOfKind } from '../sim/auras/find';
import type { Aura } from '../sim/world/aura';
import type { AbilityCharge, CorpseLoot, Entity, PaladinDevotion } from '../sim/world/entity';
import { NONE } from '../sim/world/viewer';

export interface WireForm<Value, Wire = unknown, Holder = Entity> {
  toWire(value: Value, time: number, holder: Holder): Wire;
  fromWire(wire: Wire, time: number): Value;
}

/** To the millisecond. The nudge keeps the noise in a sum of ticks from tipping the rounding to and fro. */
export function deadline(time: number, seconds: number): number {
  return Math.round((time + seconds) * 1000 + 1e-3) / 1000;
}

export function secondsUntil(at: number, time: number): number {
  return at - time > TIMER_EPSILON ? at - time : 0;
}

export const countdown: WireForm<number | undefined, number | undefined> = {
  toWire: (seconds, time) => seconds && (seconds > 0 ? deadline(time, seconds) : 0),
  fromWire: (at, time) => at && secondsUntil(at, time),
};

/** The rules' own bookkeeping, which moves with every tick or blow and is shown nowhere. */
const AURA_BOOKKEEPING: ReadonlySet<string> = new Set<keyof Aura>([
  'tickTimer',
  'icd',
  'icdMax',
  'damageAccrued',
  'threatMult',
  'finalDamage',
  'grantedBy',
  'ofBuild',
  'exclusiveGroup',
]);
const AURA_CORE = ['id', 'name', 'kind', 'duration', 'value', 'sourceId', 'school', 'remaining'] as const;
const UNSENT_BY_NAME: ReadonlySet<string> = new Set([...AURA_BOOKKEEPING, ...AURA_CORE]);

/** What every aura has stands by its position, since auras are much of all that is sent. */
type WireAura = [
  string,
  string,
  Aura['kind'],
  number,
  number,
  number,
  Aura['school'],
  ends: number,
  rest?: Partial<Aura>,
];

function auraToWire(aura: Aura, time: number, bearer: Entity): WireAura {
  const { id, name, kind, duration, value, sourceId, school, remaining } = aura;
  // What stands still is told as it is, and known by its sign.
  const ends = aura.permanent || bearer.dead ? -Math.max(0, remaining) : deadline(time, remaining);
  const wire: WireAura = [id, name, kind, duration, value, sourceId, school, ends || 0];
  for (const field in aura) {
    if (UNSENT_BY_NAME.has(field) || aura[field as keyof Aura] === undefined) continue;
    wire[8] ??= {};
    (wire[8] as Record<string, unknown>)[field] = aura[field as keyof Aura];
  }
  return wire;
}

export const auraList: WireForm<Aura[], readonly WireAura[]> = {
  toWire: (auras, time, bearer) => (auras.length === 0 ? NONE : auras.map((aura) => auraToWire(aura, time, bearer))),
  fromWire: (auras, time) =>
    auras.map(([id, name, kind, duration, value, sourceId, school, ends, rest]) => {
      const remaining = ends > 0 ? secondsUntil(ends, time) : Math.abs(ends);
      return { id, name, kind, duration, value, sourceId, school, remaining, ...rest };
    }),
};

/** A deadline; or a countdown that runs `rate` times as fast until the knee, and ends at the deadline. */
export type StableSchedule = number | [deadline: number, rate: number, knee: number];

/** Seconds left, which may be below zero. Null for a schedule or a time that is none. */
export function evaluateStableSchedule(schedule: unknown, time: number): number | null {
  const isTime = (value: unknown) => typeof value === 'number' && Number.isFinite(value) && value >= 0;
  if (!isTime(time)) return null;
  if (typeof schedule === 'number') return schedule - time;
  if (!Array.isArray(schedule) || schedule.length !== 3 || !schedule.every(isTime) || schedule[1] === 0) return null;
  const [ends, rate, knee] = schedule as number[];
  const bend = Math.min(ends, knee);
  const left = time >= bend ? ends - time : (bend - time) * rate + (ends - bend);
  return Number.isFinite(left) ? left : null;
}

function scheduleOf(seconds: number, time: number, unit: Entity): StableSchedule {
  // The value of a stasis is the rate at which cooldowns recover in it.
  const stasis = auraOfKind(unit, 'stasis');
  if (!stasis || stasis.value <= 1) return deadline(time, seconds);
  const hurried = Math.min(stasis.remaining, seconds / stasis.value);
  return [deadline(time, hurried + seconds - hurried * stasis.value), stasis.value, deadline(time, stasis.remaining)];
}

export type WireCooldowns = readonly (readonly [abilityId: string, StableSchedule])[];

export const cooldownSchedules: WireForm<Map<string, number>, WireCooldowns> = {
  toWire: (cooldowns, time, unit) =>
    cooldowns.size === 0 ? NONE : Array.from(cooldowns, ([id, seconds]) => [id, scheduleOf(seconds, time, unit)]),
  fromWire: (schedules, time) => new Map(schedules.map(([id, each]) => [id, evaluateStableSchedule(each, time) ?? 0])),
};

/** Of the charges on their way back, only the next. */
export type WireCharges = [abilityId: string, charges: number, maxCharges: number, ends: number, length: number][];

export const chargeRecords: WireForm<Map<string, AbilityCharge> | undefined, WireCharges | undefined> = {
  toWire: (records, time) =>
    records &&
    Array.from(records, ([id, { charges, maxCharges, recharge, rechargeLength }]) => [
      id,
      charges,
      maxCharges,
      recharge && deadline(time, recharge),
      rechargeLength,
    ]),
  fromWire: (records, time) =>
    records &&
    new Map(
      records.map(([id, charges, maxCharges, ends, rechargeLength]) => [
        id,
        { charges, maxCharges, recharge: secondsUntil(ends, time), rechargeLength, recharges: [] },
      ]),
    ),
};

/** The gauge, without the clocks by which it fades. */
export const devotionGauge: WireForm<PaladinDevotion | undefined, number[] | undefined> = {
  toWire: (gauge) => gauge && [gauge.value, gauge.ascensionCharges, gauge.ascensionRemaining],
  fromWire(wire) {
    if (!wire) return undefined;
    const [value, ascensionCharges, ascensionRemaining] = wire;
    return { value, ascensionCharges, ascensionRemaining, outOfCombatTime: 0, decayProgress: 0, blockIcdRemaining: 0 };
  },
};

/** What is for all, and what is for this player alone. That it is for others too is none of his business. */
export function lootShownTo(loot: CorpseLoot | null, pid: number | null): CorpseLoot | null {
  if (!loot) return null;
  const items = loot.items.flatMap((item) => {
    if (!item.personalFor) return item;
    return pid !== null && item.personalFor.includes(pid) ? { ...item, personalFor: [pid] } : [];
  });
  return { copper: loot.copper, items };
}

export const sharedLoot: WireForm<CorpseLoot | null, CorpseLoot | null> = {
  toWire: (loot) => lootShownTo(loot, null),
  fromWire: (loot) => loot,
};

export const bit: WireForm<boolean, number> = { toWire: Number, fromWire: (wire) => wire === 1 };

/** For a record of which a client only asks whether there is one. */
export const presence: WireForm<object | undefined, 1 | undefined> = {
  toWire: (record) => record && 1,
  fromWire: (wire) => wire && {},
};
