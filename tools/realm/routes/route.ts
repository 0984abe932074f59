// A route is one row: its method, its path under `/api/`, the shape of its body, and what it does.
import * as v from 'valibot';
import { type RefusalText, refusals } from '../../../src/game/session/api/refusals';
import type { Holding } from '../bodies/bodyDesk';
import type { BodyKind } from '../bodies/readers';
import type { RealmName } from '../realms';
import type { Account } from '../store/accounts';
import type { Services } from './services';

/** Of JSON: the worst of that size takes some 5 ms to read. */
export const HARMLESS_BYTES = 64 * 1024;

/** Thrown by a route to say no. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    text: RefusalText,
    readonly coded?: { code: string; params: Record<string, unknown> },
  ) {
    super(text);
  }
}

export function rateLimited(waitMs: number): Refusal {
  const params = { retryAfterSeconds: Math.ceil(waitMs / 1000) };
  return new Refusal(429, refusals.tooManyAttempts, { code: 'rate_limit.exceeded', params });
}

export interface Call<Body = unknown> extends Services {
  /** Whichever the caller has chosen. */
  realm: RealmName;
  body: Body;
  /** The body as it came, for a route that takes bytes. */
  bytes?: Buffer;
  /** The parts of the path that begin with a colon. */
  params: Record<string, string>;
  query: Record<string, string | undefined>;
  /** From where he calls, as `callerAddress` has it. */
  address: string;
  /** A person has opened this address, rather than the game. */
  wantsPage: boolean;
}

export interface SignedInCall<Body = unknown> extends Call<Body> {
  account: Account;
  sessionId: number;
  /** The files that its body has been written to. */
  holding: Holding;
}

/** A record is sent as JSON; nothing, as `{ ok: true }`. */
// biome-ignore lint/suspicious/noConfusingVoidType: a route with nothing to tell needs no `return`
type Answer = object | void;

/** What differs from the bounds that every route has. */
export interface RouteOptions {
  maxBodyBytes?: number;
  /** Who reads a body of more than `HARMLESS_BYTES`, on another thread. */
  reader?: BodyKind;
  /** Its body is a file, and no JSON. */
  takesBytes?: boolean;
  /** So many calls a minute, counted before a body is read: of an account, or on an open route of a household. */
  ownLimit?: number;
  /** The same for an hour and a day, which are counted besides. */
  hourlyLimit?: number;
  dailyLimit?: number;
}

export interface Route extends RouteOptions {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  path: string;
  /** Needs no token. */
  open: boolean;
  /** Null for a route that reads no body. */
  body: v.GenericSchema | null;
  handle(call: Call & Partial<SignedInCall>): Answer | Promise<Answer>;
}

type Address = `${Route['method']} ${string}`;
type BodyOf<Fields> = Fields extends v.ObjectEntries ? v.InferOutput<v.ObjectSchema<Fields, undefined>> : undefined;

function row(open: boolean, at: Address, fields: v.ObjectEntries | null, handle: unknown, options?: RouteOptions) {
  const [method, path] = at.split(' ');
  if (fields && !options?.reader && (options?.maxBodyBytes ?? 0) > HARMLESS_BYTES)
    throw new Error(`${at} would hold up the worlds: its large bodies need a reader.`);
  return { ...options, method, path, open, body: fields && v.object(fields), handle } as Route;
}

/** For the bearer of a token. Fields of the body that the row doesn't name are dropped. */
export function route<Fields extends v.ObjectEntries | null>(
  at: Address,
  fields: Fields,
  handle: (call: SignedInCall<BodyOf<Fields>>) => Answer | Promise<Answer>,
  options?: RouteOptions,
): Route {
  return row(false, at, fields, handle, options);
}

/** For anybody. The account is there when a good token came along all the same. */
export function openRoute<Fields extends v.ObjectEntries | null>(
  at: Address,
  fields: Fields,
  handle: (call: Call<BodyOf<Fields>> & { account?: Account }) => Answer | Promise<Answer>,
  options?: RouteOptions,
): Route {
  return row(true, at, fields, handle, options);
}

/** Roomy, so that what is merely too long gets the route's own sentence. SQLite would cut a text at a NUL. */
export const text = v.pipe(v.string(), v.maxLength(1024), v.excludes('\0'));
export const textOrNone = v.optional(text, '');

/** A record of the client's own making, as JSON; null when it is too large or too deep to keep. */
export function looseRecord(maxBytes: number) {
  return v.pipe(
    v.optional(v.unknown(), null),
    v.transform((value): string | null => {
      try {
        const json = typeof value === 'object' && value !== null ? JSON.stringify(value) : null;
        return json !== null && Buffer.byteLength(json) <= maxBytes ? json : null;
      } catch {
        return null;
      }
    }),
  );
}
