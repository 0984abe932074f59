// Values that would change in every tick travel in a form that doesn't: a countdown as the time at which it ends.
import { TIMER_EPSILON } from '../content/shared/constants';
import { auraOfKind } from '../sim/auras/find';
import type { Aura } from '../sim/world/aura';
import type { AbilityCharge, CorpseLoot, Entity, PaladinDevotion } from '../sim/world/entity';
import { NONE } from '../sim/world/viewer';
import { isSame } from './wireValues';

export interface WireForm<Value, Wire = unknown, Holder = Entity> {
  toWire(value: Value, time: number, holder: Holder): Wire;
  fromWire(wire: Wire, time: number): Value;
  /** Whether `toWire` would answer this again. For what is asked about in every tick and dear to make. */
  stillHolds?(value: Value, told: Wire, time: number, holder: Holder): boolean;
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

/** What stands still is told as it is, and known by its sign. */
function endOf({ permanent, remaining }: Aura, time: number, bearer: Entity): number {
  return (permanent || bearer.dead ? -Math.max(0, remaining) : deadline(time, remaining)) || 0;
}

function auraToWire(aura: Aura, time: number, bearer: Entity): WireAura {
  const { id, name, kind, duration, value, sourceId, school } = aura;
  const wire: WireAura = [id, name, kind, duration, value, sourceId, school, endOf(aura, time, bearer)];
  for (const field in aura) {
    if (UNSENT_BY_NAME.has(field) || aura[field as keyof Aura] === undefined) continue;
    wire[8] ??= {};
    (wire[8] as Record<string, unknown>)[field] = aura[field as keyof Aura];
  }
  return wire;
}

function isAuraAsTold(aura: Aura, told: WireAura, time: number, bearer: Entity): boolean {
  // The likeliest to differ come first.
  if (endOf(aura, time, bearer) !== told[7] || aura.value !== told[4] || aura.id !== told[0]) return false;
  const { name, kind, duration, sourceId, school } = aura;
  if (name !== told[1] || kind !== told[2] || duration !== told[3] || sourceId !== told[5] || school !== told[6])
    return false;
  const rest = told[8] as Record<string, unknown> | undefined;
  let fields = 0;
  for (const field in aura) {
    const own = aura[field as keyof Aura];
    if (own === undefined || UNSENT_BY_NAME.has(field)) continue;
    if (!rest || !isSame(own, rest[field])) return false;
    fields++;
  }
  for (const _ in rest) fields--;
  return fields === 0;
}

export const auraList: WireForm<Aura[], readonly WireAura[]> = {
  toWire: (auras, time, bearer) => (auras.length === 0 ? NONE : auras.map((aura) => auraToWire(aura, time, bearer))),
  stillHolds(auras, told, time, bearer) {
    if (auras.length !== told.length) return false;
    for (let index = 0; index < told.length; index++)
      if (!isAuraAsTold(auras[index], told[index], time, bearer)) return false;
    return true;
  },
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
  stillHolds(cooldowns, told, time, unit) {
    if (cooldowns.size !== told.length) return false;
    if (told.length > 0 && auraOfKind(unit, 'stasis')) return false;
    let index = 0;
    for (const [id, seconds] of cooldowns) {
      const [toldId, schedule] = told[index++];
      if (id !== toldId || schedule !== deadline(time, seconds)) return false;
    }
    return true;
  },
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
