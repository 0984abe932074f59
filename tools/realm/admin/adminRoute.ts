// A row of the console's API: its address under `/admin/api/`, the right that it takes, its body, and what it does.
import * as v from 'valibot';
import { MAX_REASON } from '../../../src/admin/records';
import type { AdminPermission } from '../../../src/admin/rights';
import { clamp } from '../../../src/game/content/shared/formulas';
import { refusals } from '../../../src/game/session/api/refusals';
import { Refusal } from '../routes/route';
import type { Services } from '../routes/services';
import type { Account } from '../store/accounts';
import type { AdminDeed } from '../store/adminHistory';

export interface AdminCall<Body = unknown> extends Services {
  /** Who asks, and what he may do as of now. */
  admin: Account;
  tokenId: number;
  can(permission: AdminPermission): boolean;
  body: Body;
  params: Record<string, string>;
  query: Record<string, string | undefined>;
  address: string;
}

/** `open`: anybody; `staff`: any token of the console. */
export type AdminAccess = AdminPermission | 'open' | 'staff';

export interface AdminRoute {
  method: 'GET' | 'POST';
  path: string;
  access: AdminAccess;
  body: v.GenericSchema | null;
  // biome-ignore lint/suspicious/noConfusingVoidType: a route with nothing to tell needs no `return`
  handle(call: AdminCall): object | void | Promise<object | void>;
}

type BodyOf<Fields> = Fields extends v.ObjectEntries ? v.InferOutput<v.ObjectSchema<Fields, undefined>> : undefined;

export function adminRoute<Fields extends v.ObjectEntries | null>(
  at: `${AdminRoute['method']} ${string}`,
  access: AdminAccess,
  fields: Fields,
  handle: (call: AdminCall<BodyOf<Fields>>) => ReturnType<AdminRoute['handle']>,
): AdminRoute {
  const [method, path] = at.split(' ');
  return { method, path, access, body: fields && v.object(fields), handle } as AdminRoute;
}

/** A refusal whose words the operator reads as they are. */
export class AdminRefusal extends Refusal {
  constructor(status: number, sentence: string) {
    super(status, refusals.invalidRequest);
    this.message = sentence;
  }
}

const words = v.pipe(v.string(), v.trim(), v.excludes('\0'));
const longNote = v.maxLength<string, number>(MAX_REASON);

/** Why it was done. Nothing is done to a player without a word. */
export const reason = v.pipe(words, v.minLength(1), longNote);
export const reasonOrNone = v.optional(v.pipe(words, longNote), '');
export const shortWords = v.pipe(words, v.minLength(1), v.maxLength(200));
export const wholeId = v.pipe(v.number(), v.safeInteger(), v.minValue(1));

const LIST_ROWS = 25;

export function pageOf(query: AdminCall['query'], limit = LIST_ROWS) {
  const page = clamp(Math.floor(Number(query.page)) || 1, 1, Number.MAX_SAFE_INTEGER / limit);
  return { page, limit, offset: (page - 1) * limit };
}

/** One of the names that the route knows; a request without any gets the first. */
export function oneOfQuery<const Name extends string>(given: string | undefined, known: readonly Name[]): Name {
  const found = known.find((name) => name === (given ?? known[0]));
  if (!found) throw new Refusal(400, refusals.invalidRequest);
  return found;
}

export function idIn(params: AdminCall['params']): number {
  const id = /^\d{1,15}$/.test(params.id) ? Number(params.id) : 0;
  if (!id) throw new Refusal(404, refusals.notFound);
  return id;
}

export function accountIn({ store, params }: AdminCall): Account {
  const account = store.accounts.byId(idIn(params));
  if (!account) throw new AdminRefusal(404, 'There is no such account.');
  return account;
}

/** For a deed against somebody. The staff keeps order among itself by taking roles away. */
export function requireNoStaff({ store }: AdminCall, accountId: number): void {
  if (store.accounts.rightsOf(accountId)) throw new AdminRefusal(409, refusals.staffProtected);
}

/** For whatever else changes something of his: with the staff's own only who manages the staff may do as he likes. */
export function requireSayOver({ store, can }: AdminCall, accountId: number): void {
  if (store.accounts.rightsOf(accountId) && !can('staff.manage')) throw new Refusal(403, refusals.notPermitted);
}

export function changeableIn(call: AdminCall): Account {
  const account = accountIn(call);
  requireSayOver(call, account.id);
  return account;
}

/** The change and its line in the history, both or neither. One that answers false has found everything so already. */
export function recorded<Result>(call: AdminCall, deed: Omit<AdminDeed, 'adminId'>, change: () => Result): Result {
  return call.store.db.transaction(() => {
    const result = change();
    if (result !== false) call.store.adminHistory.add({ ...deed, adminId: call.admin.id });
    return result;
  });
}

/** An instant that lies ahead, as milliseconds. */
export function expiryIn({ now }: AdminCall, text: string): number {
  const at = Date.parse(text);
  if (!(at > now())) throw new AdminRefusal(400, 'The end must lie ahead.');
  return at;
}
