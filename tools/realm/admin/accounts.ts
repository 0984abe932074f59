// Accounts: the list, all that is known of one, and what it is shown as.
import * as v from 'valibot';
import { isStreamerLink, MAX_NOTE } from '../../../src/admin/records';
import { STREAM_PLATFORMS } from '../../../src/game/content/community/tiers';
import { soundPassword } from '../routes/accountFields';
import { closeEndedSessions } from '../routes/signingIn/proof';
import type { Account } from '../store/accounts';
import { isoTime } from '../store/adminHistory';
import { ACCOUNT_ORDERS, type AccountRow } from '../store/directory';
import { hashPassword } from '../store/passwords';
import { streamerLinksOf } from '../store/profiles';
import { standingOf } from '../store/standing';
import { readableHistory } from './addresses';
import {
  type AdminCall,
  AdminRefusal,
  accountIn,
  adminRoute,
  changeableIn,
  oneOfQuery,
  pageOf,
  reason,
  reasonOrNone,
  recorded,
  requireSayOver,
} from './adminRoute';

const HISTORY_SHOWN = 50;
const INCIDENTS_SHOWN = 50;
const REPORTS_SHOWN = 100;
const ADDRESSES_SHOWN = 25;
const EVENTS_SHOWN = 100;
/** Before any look at which platform it is for. */
const links = v.optional(
  v.object(
    Object.fromEntries(STREAM_PLATFORMS.map((platform) => [platform, v.optional(v.pipe(v.string(), v.trim()), '')])),
  ),
  {},
);

const listed = ({ realms, now }: AdminCall, row: AccountRow) => ({
  id: row.id,
  username: row.username,
  createdAt: isoTime(row.createdAt),
  lastLogin: isoTime(row.lastLogin),
  characterCount: row.characterCount,
  isAdmin: row.isAdmin === 1,
  isAi: row.isAi === 1,
  isStreamer: row.isStreamer === 1,
  online: realms.hasInWorld(row.id),
  deactivated: row.deactivatedAt !== null,
  ...standingOf(row, now()),
});

/** Only for whoever may see the pages about addresses. */
function addressesOf({ store, can }: AdminCall, accountId: number) {
  if (!can('ip.view')) return { lastLoginIp: null, recentSessions: [], blockedIps: [] };
  const sessions = store.addresses.ofAccount(accountId, ADDRESSES_SHOWN);
  return {
    lastLoginIp: sessions[0]?.ip ?? null,
    recentSessions: sessions.map(({ ip, startedAt }) => ({ ip, startedAt: isoTime(startedAt) })),
    blockedIps: sessions.map(({ ip }) => ip).filter((ip) => store.addresses.isBlocked(ip)),
  };
}

function detailOf(call: AdminCall, account: Account) {
  const { store, realms, brands, now } = call;
  const { id } = account;
  const standing = store.standings.of(id);
  const profile = store.profiles.of(id);
  const rewardsBan = store.rewards.banOf(id);
  const secondsRemaining = brands.secondsLeft(id);
  return {
    account: {
      id,
      username: account.username,
      createdAt: isoTime(account.createdAt),
      lastLogin: isoTime(store.addresses.ofAccount(id, 1)[0]?.startedAt ?? null),
      ...addressesOf(call, id),
      isAdmin: store.accounts.rightsOf(id) !== null,
      isAi: profile.isAi === 1,
      isStreamer: profile.isStreamer === 1,
      streamerLinks: streamerLinksOf(profile),
      online: realms.hasInWorld(id),
      ...standingOf(standing, now()),
      bannedAt: isoTime(standing.bannedAt),
      deactivatedAt: isoTime(account.deactivatedAt),
      cheaterMark:
        secondsRemaining === null
          ? null
          : { reason: standing.brandReason, secondsRemaining, setAt: isoTime(standing.brandedAt) },
      generalChatRateLimit:
        standing.generalMessages === null
          ? null
          : { messages: standing.generalMessages, windowMinutes: standing.generalMinutes },
      dailyRewardsBan: rewardsBan ? { reason: rewardsBan.reason, expiresAt: isoTime(rewardsBan.expiresAt) } : null,
    },
    chat: {
      chatMutedUntil: isoTime(standing.mutedUntil),
      chatMuteReason: standing.muteReason,
      chatStrikes: standing.strikes,
      violations: store.chatFilter
        .incidentsOf(id, INCIDENTS_SHOWN)
        .map((incident) => ({ ...incident, createdAt: isoTime(incident.createdAt) })),
    },
    characters: store.characters.ofAccount(id).map((character) => ({
      id: character.id,
      name: character.name,
      class: realms.classOn(character.realm, character.cls),
      level: character.level,
      online: realms.isInWorld(character.id),
      mustRename: character.mustRename === 1,
      lastPlayedAt: isoTime(character.lastPlayedAt),
    })),
    reports: store.playerReports.against(id, REPORTS_SHOWN).map((report) => ({
      ...report,
      createdAt: isoTime(report.createdAt),
      closedAt: isoTime(report.closedAt),
    })),
    history: readableHistory(call, store.adminHistory.ofAccount(id, HISTORY_SHOWN)),
  };
}

export const accountRoutes = [
  adminRoute('GET accounts', 'accounts.view', null, (call) => {
    const { store, query } = call;
    const { page, limit, offset } = pageOf(query);
    const sort = oneOfQuery(query.sort, ['id', ...Object.keys(ACCOUNT_ORDERS)]);
    const dir = oneOfQuery(query.dir, ['desc', 'asc']);
    const { rows, total } = store.directory.accounts({ search: query.search ?? '', sort, dir, limit, offset });
    return { rows: rows.map((row) => listed(call, row)), total, page, limit };
  }),

  adminRoute('GET accounts/:id', 'accounts.view', null, (call) => detailOf(call, accountIn(call))),

  adminRoute('GET accounts/:id/daily-rewards-events', 'accounts.view', null, (call) => {
    const { store, dailyRewards, query } = call;
    const { id } = accountIn(call);
    const day = query.day || dailyRewards.today;
    if (!/^\d{4}-\d{2}-\d{2}$/.test(day)) throw new AdminRefusal(400, 'That is no day.');
    const events = store.rewards.eventsOf(id, day);
    const rows = events.slice(0, EVENTS_SHOWN);
    return { day, rows, total: events.length, truncated: events.length > rows.length };
  }),

  adminRoute(
    'POST accounts/:id/reset-password',
    'accounts.password',
    { password: v.string(), reason },
    async (call) => {
      const { store, body } = call;
      const { id } = changeableIn(call);
      const hash = await hashPassword(soundPassword(body.password), call);
      // He may have been given a role meanwhile.
      requireSayOver(call, id);
      recorded(call, { action: 'reset_password', accountId: id, reason: body.reason }, () => {
        store.accounts.setPasswordHash(id, hash);
        store.tokens.endAll(id);
      });
      closeEndedSessions(call, id);
    },
  ),

  adminRoute('POST accounts/:id/ai', 'moderation.act', { ai: v.boolean(), reason: reasonOrNone }, (call) => {
    const { id } = changeableIn(call);
    const { ai, reason: note } = call.body;
    recorded(call, { action: ai ? 'mark_ai' : 'unmark_ai', accountId: id, reason: note }, () =>
      call.store.profiles.change(id, { isAi: ai ? 1 : 0 }),
    );
    call.realms.restyle(id);
  }),

  adminRoute(
    'POST accounts/:id/streamer',
    'moderation.act',
    { streamer: v.boolean(), links, reason: reasonOrNone },
    (call) => {
      const { id } = changeableIn(call);
      const { streamer, reason: note } = call.body;
      const { profiles } = call.store;
      const given = Object.entries(call.body.links).filter((pair): pair is [string, string] => Boolean(pair[1]));
      if (!given.every(([platform, link]) => isStreamerLink(platform, link)))
        throw new AdminRefusal(400, 'Each link must be an https address of its own platform.');
      const isStreamer = streamer ? 1 : 0;
      const streamerLinks = given.length > 0 ? JSON.stringify(Object.fromEntries(given)) : null;
      const marking = streamer ? 'mark_streamer' : 'unmark_streamer';
      const action = profiles.of(id).isStreamer === isStreamer ? 'streamer_links' : marking;
      recorded(call, { action, accountId: id, reason: note }, () => profiles.change(id, { isStreamer, streamerLinks }));
      call.realms.restyle(id);
    },
  ),

  adminRoute(
    'POST accounts/:id/note',
    'moderation.act',
    { note: v.pipe(v.string(), v.trim(), v.minLength(1), v.maxLength(MAX_NOTE), v.excludes('\0')) },
    (call) => recorded(call, { action: 'note', accountId: accountIn(call).id, reason: call.body.note }, () => {}),
  ),
];
