// How one value goes into a save and comes out again. What comes out is not trusted, and nothing is converted.
import { isRecord } from '../../content/shared/records';

/** A world's clock begins anew with each start, so a save counts its times from the moment it was made. */
export interface Clock {
  time: number;
  tickCount: number;
}

/** Under this clock the times of a save stay what they are. */
export const TIMELESS: Readonly<Clock> = { time: 0, tickCount: 0 };

export interface Keeper<Value> {
  /** Plain JSON that shares nothing with the value. */
  save(value: Value, clock: Clock): unknown;
  /** Undefined for what isn't such a value. */
  load(stored: unknown, clock: Clock): Value | undefined;
  /** A record is sound without this field. */
  optional?: boolean;
}

/** What becomes of each field of a record. One without a decision fails the build. */
export type Decisions<Shape> = {
  [Field in keyof Shape]-?: Keeper<Exclude<Shape[Field], undefined>> | 'derived' | 'notSaved';
};

const MAX_TEXT = 128; // characters

/** A plain value, saved as it is. */
export function plain<Value>(fits: (stored: unknown) => boolean): Keeper<Value> {
  return { save: (value) => value, load: (stored) => (fits(stored) ? (stored as Value) : undefined) };
}

/** A text that is safe as the name of a field. */
export function isKey(stored: unknown): stored is string {
  return typeof stored === 'string' && stored.length <= MAX_TEXT && !(stored in Object.prototype);
}

export const flag = plain<boolean>((stored) => typeof stored === 'boolean');
export const text = plain<string>((stored) => typeof stored === 'string' && stored.length <= MAX_TEXT);
export const key = plain<string>(isKey);
export const anyNumber = plain<number>(Number.isFinite);
export const amount = plain<number>((stored) => Number.isFinite(stored) && (stored as number) >= 0);
export const wholeNumber = wholeBetween(0, Number.MAX_SAFE_INTEGER);

export function wholeBetween(least: number, most: number): Keeper<number> {
  return plain((stored) => Number.isInteger(stored) && (stored as number) >= least && (stored as number) <= most);
}

export function oneOf<const Value extends string>(values: readonly Value[]): Keeper<Value> {
  return plain((stored) => values.includes(stored as Value));
}

/** The id of a row in a table of the content. */
export function idIn<Row>(table: Readonly<Record<string, Row>>, fits: (row: Row) => boolean = () => true) {
  return plain<string>((stored) => isKey(stored) && Object.hasOwn(table, stored) && fits(table[stored]));
}

/** To the millisecond, so that a time is the same after any number of saves under any clocks. */
export function roundSeconds(seconds: number): number {
  return Math.round(seconds * 1000) / 1000;
}

/** Saved as seconds from now. */
export const worldTime: Keeper<number> = {
  save: (at, { time }) => roundSeconds(at - time),
  load: (stored, { time }) => (Number.isFinite(stored) ? time + (stored as number) : undefined),
};

export function optional<Value>(keeper: Keeper<Value>): Keeper<Value> {
  return { ...keeper, optional: true };
}

/** What fails is replaced, so that the record around it is kept. */
export function orElse<Value>(keeper: Keeper<Value>, fallback: () => NoInfer<Value>): Keeper<Value> {
  return { save: keeper.save, load: (stored, clock) => keeper.load(stored, clock) ?? fallback() };
}

export function orNull<Value>(keeper: Keeper<Value>): Keeper<Value | null> {
  return {
    save: (value, clock) => (value === null ? null : keeper.save(value, clock)),
    load: (stored, clock) => keeper.load(stored, clock) ?? null,
  };
}

export function listOf<Value>(entry: Keeper<Value>): Keeper<Value[]> {
  return {
    save: (list, clock) => list.map((value) => entry.save(value, clock)),
    load: (stored, clock) =>
      Array.isArray(stored)
        ? stored.map((value) => entry.load(value, clock)).filter((value) => value !== undefined)
        : undefined,
  };
}

export function setOf<Value>(member: Keeper<Value>): Keeper<Set<Value>> {
  return savedAs(
    listOf(member),
    (set) => [...set],
    (list) => new Set(list),
  );
}

export function recordOf<Value, Key extends string = string>(
  value: Keeper<Value>,
  name: Keeper<Key> = key as Keeper<Key>,
): Keeper<Record<Key, Value>> {
  return {
    save: (record, clock) =>
      Object.fromEntries(
        Object.entries<Value>(record).flatMap(([id, held]) =>
          held === undefined ? [] : [[id, value.save(held, clock)]],
        ),
      ),
    load(stored, clock) {
      if (!isRecord(stored)) return undefined;
      const entries = Object.entries(stored).map(([id, held]) => [name.load(id, clock), value.load(held, clock)]);
      return Object.fromEntries(entries.filter(([id, held]) => id !== undefined && held !== undefined));
    },
  };
}

export function mapOf<Value>(value: Keeper<Value>, name: Keeper<string> = key): Keeper<Map<string, Value>> {
  return savedAs(recordOf(value, name), Object.fromEntries, (record) => new Map(Object.entries(record)));
}

/** A value that is saved in another form. `from` may refuse with undefined. */
export function savedAs<Value, Form>(
  form: Keeper<Form>,
  to: (value: Value, clock: Clock) => Form,
  from: (form: Form, clock: Clock) => Value | undefined,
): Keeper<Value> {
  return {
    save: (value, clock) => form.save(to(value, clock), clock),
    load(stored, clock) {
      const loaded = form.load(stored, clock);
      return loaded === undefined ? undefined : from(loaded, clock);
    },
  };
}

/** With a last word on what was loaded: it may mend it, or refuse with undefined. */
export function mended<Value>(keeper: Keeper<Value>, mend: (loaded: Value) => Value | undefined): Keeper<Value> {
  return savedAs(keeper, (value) => value, mend);
}

function keptFields<Shape>(decisions: Decisions<Shape>): [keyof Shape & string, Keeper<unknown>][] {
  const fields = Object.entries(decisions).filter(([, decision]) => typeof decision !== 'string');
  return fields as [keyof Shape & string, Keeper<unknown>][];
}

export function saveFields<Shape>(decisions: Decisions<Shape>, value: Shape, clock: Clock): Record<string, unknown> {
  const saved: Record<string, unknown> = {};
  for (const [field, keeper] of keptFields(decisions)) {
    if (value[field] !== undefined) saved[field] = keeper.save(value[field], clock);
  }
  return saved;
}

/** Those that are sound, each checked alone. */
export function loadFields<Shape>(
  decisions: Decisions<Shape>,
  stored: Record<string, unknown>,
  clock: Clock,
): Partial<Shape> {
  const loaded: Record<string, unknown> = {};
  for (const [field, keeper] of keptFields(decisions)) {
    const value = keeper.load(stored[field], clock);
    if (value !== undefined) loaded[field] = value;
  }
  return loaded as Partial<Shape>;
}

/** A record that stands or falls with the fields that aren't optional. Unknown fields are dropped. */
export function shape<Shape>(decisions: Decisions<Shape>): Keeper<Shape> {
  const needed = keptFields(decisions).filter(([, keeper]) => !keeper.optional);
  return {
    save: (value, clock) => saveFields(decisions, value, clock),
    load(stored, clock) {
      if (!isRecord(stored)) return undefined;
      const loaded = loadFields(decisions, stored, clock);
      return needed.every(([field]) => field in loaded) ? (loaded as Shape) : undefined;
    },
  };
}
