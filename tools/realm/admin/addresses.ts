import { isIP } from 'node:net';
import * as v from 'valibot';
import { refusals } from '../../../src/game/session/api/refusals';
import { networkAddress } from '../callerAddress';
import { shareHousehold } from '../households';
import { type HistoryRow, isoTime } from '../store/adminHistory';
import { standingOf } from '../store/standing';
import type { Presence } from '../wire/presence';
import {
  type AdminCall,
  AdminRefusal,
  adminRoute,
  expiryIn,
  oneOfQuery,
  pageOf,
  reasonOrNone,
  recorded,
  shortWords,
} from './adminRoute';

const ACCOUNTS_SHOWN = 100;

export function requireAddress(typed: string): string {
  const address = networkAddress(typed);
  if (!address) throw new AdminRefusal(400, 'That is no network address.');
  return address;
}

/** Somebody of the staff has signed in from that household, or plays there just now. */
export function isOfStaff({ store, realms }: AdminCall, ip: string): boolean {
  const playsThere = ({ accountId, holder }: Presence) =>
    holder !== null && shareHousehold(holder.link.address, ip) && store.accounts.rightsOf(accountId) !== null;
  return store.addresses.isOfStaff(ip) || realms.people.some(playsThere);
}

/** Deeds are no secret among the staff, but an address is for those who may see the pages of addresses. */
export function readableHistory({ can }: AdminCall, rows: readonly HistoryRow[]): readonly HistoryRow[] {
  return can('ip.view') ? rows : rows.map((row) => (isIP(row.subject) ? { ...row, subject: '' } : row));
}

function householdsOnline({ realms, store }: AdminCall): Set<string> {
  return new Set(realms.people.flatMap(({ accountId }) => store.addresses.homeOf(accountId) ?? []));
}

export const addressRoutes = [
  adminRoute('GET shared-ips', 'shared-ips.view', null, (call) => {
    const { store, query } = call;
    const sort = oneOfQuery(query.sort, ['accounts', 'last_seen']);
    const dir = oneOfQuery(query.dir, ['desc', 'asc']);
    const { page, limit, offset } = pageOf(query, 50);
    const only = query.online === '1' ? householdsOnline(call) : undefined;
    const { rows, total } = store.addresses.shared(sort, dir, limit, offset, only && [...only]);
    return { rows: rows.map((row) => ({ ...row, lastSeenAt: isoTime(row.lastSeenAt) })), total, page, limit };
  }),

  adminRoute('GET ip', 'ip.view', null, ({ store, realms, query, now }) => {
    const ip = requireAddress(query.ip ?? '');
    const accounts = store.addresses.accountsAt(ip, ACCOUNTS_SHOWN).map(({ accountId, username, lastSeenAt }) => ({
      accountId,
      username,
      lastSeenAt: isoTime(lastSeenAt),
      online: realms.hasInWorld(accountId),
      isAdmin: store.accounts.rightsOf(accountId) !== null,
      ...standingOf(store.standings.of(accountId), now()),
    }));
    return {
      ip,
      blocked: store.addresses.isBlocked(ip),
      rewardsBanned: store.addresses.isBannedFromRewards(ip),
      accounts,
    };
  }),

  adminRoute('GET blocked-ips', 'blocked-ips.view', null, ({ store, query }) => {
    const { page, limit, offset } = pageOf(query);
    const { rows, total } = store.addresses.blocks(limit, offset);
    const told = rows.map((row) => ({
      ...row,
      createdAt: isoTime(row.createdAt),
      expiresAt: isoTime(row.expiresAt),
    }));
    return { rows: told, total, page, limit };
  }),

  adminRoute(
    'POST blocked-ips',
    'moderation.act',
    { ip: shortWords, reason: reasonOrNone, expiresAt: v.nullable(shortWords) },
    (call) => {
      const { store, admin, body, address, realms } = call;
      const ip = requireAddress(body.ip);
      if (shareHousehold(ip, address)) throw new AdminRefusal(409, 'That is your own address.');
      if (isOfStaff(call, ip)) throw new AdminRefusal(409, refusals.staffProtected);
      const expiresAt = body.expiresAt === null ? null : expiryIn(call, body.expiresAt);
      recorded(call, { action: 'block_ip', subject: ip, reason: body.reason, expiresAt }, () =>
        store.addresses.block(ip, admin.id, body.reason, expiresAt),
      );
      realms.closeBlocked((each) => store.addresses.isBlocked(each));
    },
  ),

  adminRoute('POST blocked-ips/remove', 'moderation.act', { ip: shortWords }, ({ store, admin, body }) => {
    const ip = requireAddress(body.ip);
    store.db.transaction(() => {
      const unblocked = store.addresses.unblock(ip);
      if (unblocked.length === 0) throw new AdminRefusal(404, 'That address is not blocked.');
      for (const subject of unblocked) store.adminHistory.add({ action: 'unblock_ip', subject, adminId: admin.id });
    });
  }),
];
