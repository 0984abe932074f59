// What an argument may be. A check converts nothing: it hands back the value, a copy of what it knows of it, or INVALID.
// Whether a number is in range, or an item the player's own, is for the rule to say.

import { isRecord } from '../../content/shared/records';

export const INVALID = Symbol('invalid');
export type Check<Value> = (value: unknown) => Value | typeof INVALID;
export type Checked<Of> = Of extends (value: unknown) => infer Value ? Exclude<Value, typeof INVALID> : never;

const LONGEST_KEY = 200; // characters
const LONGEST_TEXT = 4096;
const LONGEST_LIST = 256; // entries
const DEEPEST_JSON = 8; // levels

export const number: Check<number> = (value) => (typeof value === 'number' && Number.isFinite(value) ? value : INVALID);

export const flag: Check<boolean> = (value) => (typeof value === 'boolean' ? value : INVALID);

/** What a player has typed. */
export const text: Check<string> = (value) =>
  typeof value === 'string' && value.length <= LONGEST_TEXT ? value : INVALID;

/** An id to look up in a table; so never "constructor" or its like, which every table seems to hold. */
export const key: Check<string> = (value) =>
  typeof value === 'string' && value.length <= LONGEST_KEY && !(value in Object.prototype) ? value : INVALID;

export function oneOf<const Value>(values: readonly Value[]): Check<Value> {
  return (value) => (values.includes(value as Value) ? (value as Value) : INVALID);
}

export function either<A, B>(first: Check<A>, second: Check<B>): Check<A | B> {
  return (value) => {
    const checked = first(value);
    return checked === INVALID ? second(value) : checked;
  };
}

export function optional<Value>(check: Check<Value>): Check<Value | undefined> {
  return (value) => (value === undefined ? undefined : check(value));
}

export function nullable<Value>(check: Check<Value>): Check<Value | null> {
  return (value) => (value === null ? null : check(value));
}

export function listOf<Value>(check: Check<Value>): Check<readonly Value[]> {
  return (value) => {
    if (!Array.isArray(value) || value.length > LONGEST_LIST) return INVALID;
    const list = Array.from(value, (entry) => check(entry));
    return list.includes(INVALID) ? INVALID : (list as Value[]);
  };
}

/** A record with keys of the sender's choosing. */
export function recordOf<Value>(check: Check<Value>): Check<Record<string, Value>> {
  return (value) => {
    if (!isRecord(value) || Object.keys(value).length > LONGEST_LIST) return INVALID;
    const copy: Record<string, Value> = {};
    for (const [name, entry] of Object.entries(value)) {
      const checked = check(entry);
      if (checked === INVALID || key(name) === INVALID) return INVALID;
      copy[name] = checked;
    }
    return copy;
  };
}

type Shaped<Fields> = {
  [Name in keyof Fields as undefined extends Checked<Fields[Name]> ? never : Name]: Checked<Fields[Name]>;
} & { [Name in keyof Fields as undefined extends Checked<Fields[Name]> ? Name : never]?: Checked<Fields[Name]> };

/** Copies the fields that it knows, and drops the rest. */
export function shape<Fields extends Record<string, Check<unknown>>>(fields: Fields): Check<Shaped<Fields>> {
  return (value) => {
    if (!isRecord(value)) return INVALID;
    const copy: Record<string, unknown> = {};
    for (const name in fields) {
      const checked = fields[name](value[name]);
      if (checked === INVALID) return INVALID;
      if (checked !== undefined) copy[name] = checked;
    }
    return copy as Shaped<Fields>;
  };
}

function isJson(value: unknown, levels: number): boolean {
  if (typeof value === 'number') return Number.isFinite(value);
  if (typeof value !== 'object' || value === null)
    return value === null || typeof value === 'string' || flag(value) !== INVALID;
  if (levels === 0) return false;
  return Object.entries(value).every(
    ([name, entry]) => key(name) !== INVALID && (entry === undefined || isJson(entry, levels - 1)),
  );
}

/** A record that the rules keep or compare, and never look into. */
export function json<Value extends object = object>(longest: number): Check<Value> {
  return (value) => {
    if (!isRecord(value) || !isJson(value, DEEPEST_JSON)) return INVALID;
    const written = JSON.stringify(value);
    return written.length <= longest ? (JSON.parse(written) as Value) : INVALID;
  };
}
