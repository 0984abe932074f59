// What the staff does to an account. Each takes effect at once for a player who is here, and lasts over a restart.
import * as v from 'valibot';
import { GENERAL_LIMIT, MAX_BRAND_HOURS, MAX_REWARDS_BAN_HOURS } from '../../../src/admin/records';
import { fillPlaceholders } from '../../../src/game/content/shared/placeholders';
import { refusals } from '../../../src/game/session/api/refusals';
import { chatMessages } from '../../../src/game/sim/chat/messages';
import type { Account } from '../store/accounts';
import { sentenceFor } from '../store/characterStore';
import { standingOf } from '../store/standing';
import { isOfStaff, readableHistory, requireAddress } from './addresses';
import {
  type AdminCall,
  AdminRefusal,
  type AdminRoute,
  accountIn,
  adminRoute,
  changeableIn,
  expiryIn,
  idIn,
  pageOf,
  reason,
  recorded,
  requireNoStaff,
  requireSayOver,
  shortWords,
} from './adminRoute';
import { timeLeft } from './warden';

const HOUR_MS = 3_600_000;
const QUEUE_ROWS = 200;

function subjectIn(call: AdminCall): Account {
  const account = accountIn(call);
  requireNoStaff(call, account.id);
  return account;
}

/** Sends his characters away, with the words that he will hear wherever he tries to come back. */
function showOut({ store, realms, now }: AdminCall, accountId: number): void {
  const account = store.accounts.byId(accountId);
  const sentence = (account && sentenceFor(account, now())) ?? refusals.notAuthenticated;
  realms.expelAccount(accountId, sentence);
}

/** Or he would learn it only when he next speaks. Why is a note for other operators. */
function tellOfMute({ realms, now }: AdminCall, accountId: number, until: number): void {
  const sentence = fillPlaceholders(chatMessages.muted, { time: timeLeft(until - now()) });
  for (const live of realms.all) for (const { pid } of live.peopleOf(accountId)) live.world.ctx.notice(pid, sentence);
}

type Reasoned = AdminCall<{ reason: string }>;

/** For all that takes nothing but a reason. */
function act(
  path: string,
  action: string,
  subject: (call: AdminCall) => Account,
  change: (call: Reasoned, account: Account) => boolean,
  afterwards?: (call: Reasoned, account: Account) => void,
): AdminRoute {
  return adminRoute(`POST moderation/accounts/:id/${path}`, 'moderation.act', { reason }, (call) => {
    const account = subject(call);
    recorded(call, { action, accountId: account.id, reason: call.body.reason }, () => change(call, account));
    afterwards?.(call, account);
  });
}

const wholeBetween = (least: number, most: number) =>
  v.pipe(v.number(), v.integer(), v.minValue(least), v.maxValue(most));

export const moderationRoutes = [
  adminRoute('POST moderation/accounts/:id/suspend', 'moderation.act', { reason, expiresAt: shortWords }, (call) => {
    const { id } = subjectIn(call);
    const expiresAt = expiryIn(call, call.body.expiresAt);
    recorded(call, { action: 'suspend', accountId: id, reason: call.body.reason, expiresAt }, () =>
      call.store.standings.change(id, { suspendedUntil: expiresAt }),
    );
    showOut(call, id);
  }),
  act('lift-suspension', 'lift_suspension', changeableIn, ({ store }, { id }) =>
    store.standings.change(id, { suspendedUntil: null }),
  ),
  act(
    'ban',
    'ban',
    subjectIn,
    ({ store, now }, { id }) => store.standings.change(id, { bannedAt: now() }),
    (call, { id }) => showOut(call, id),
  ),
  act('unban', 'unban', changeableIn, ({ store }, { id }) => store.standings.change(id, { bannedAt: null })),
  act('restore', 'restore_account', changeableIn, ({ store }, { id }) => store.accounts.reactivate(id)),

  adminRoute('POST moderation/accounts/:id/chat-mute', 'moderation.act', { reason, expiresAt: shortWords }, (call) => {
    const { id } = subjectIn(call);
    const expiresAt = expiryIn(call, call.body.expiresAt);
    recorded(call, { action: 'chat_mute', accountId: id, reason: call.body.reason, expiresAt }, () =>
      call.store.standings.change(id, { mutedUntil: expiresAt, muteReason: call.body.reason }),
    );
    tellOfMute(call, id, expiresAt);
  }),
  act('lift-chat-mute', 'lift_chat_mute', changeableIn, ({ store }, { id }) =>
    store.standings.change(id, { mutedUntil: null, muteReason: null }),
  ),
  act('reset-chat-strikes', 'reset_chat_strikes', changeableIn, ({ store }, { id }) =>
    store.standings.change(id, { strikes: 0 }),
  ),
  adminRoute(
    'POST moderation/accounts/:id/chat-rate-limit',
    'moderation.act',
    {
      reason,
      messages: wholeBetween(1, GENERAL_LIMIT.mostMessages),
      windowMinutes: wholeBetween(1, GENERAL_LIMIT.mostMinutes),
    },
    (call) => {
      const { id } = subjectIn(call);
      const { reason: note, messages, windowMinutes } = call.body;
      const subject = `${messages}/${windowMinutes} min`;
      recorded(call, { action: 'chat_rate_limit', accountId: id, subject, reason: note }, () =>
        call.store.standings.change(id, { generalMessages: messages, generalMinutes: windowMinutes }),
      );
    },
  ),
  act('lift-chat-rate-limit', 'lift_chat_rate_limit', changeableIn, ({ store }, { id }) =>
    store.standings.change(id, { generalMessages: null, generalMinutes: null }),
  ),

  adminRoute(
    'POST moderation/accounts/:id/cheater-mark',
    'moderation.act',
    { reason, seconds: v.pipe(wholeBetween(3600, MAX_BRAND_HOURS * 3600), v.multipleOf(3600)) },
    (call) => {
      const { id } = subjectIn(call);
      const { reason: note, seconds } = call.body;
      recorded(call, { action: 'cheater_mark', accountId: id, subject: `${seconds / 3600} h`, reason: note }, () =>
        call.store.standings.change(id, { brandSeconds: seconds, brandReason: note, brandedAt: call.now() }),
      );
      call.brands.set(id, seconds);
    },
  ),
  act(
    'lift-cheater-mark',
    'lift_cheater_mark',
    changeableIn,
    ({ store }, { id }) => store.standings.change(id, { brandSeconds: null, brandReason: null, brandedAt: null }),
    ({ brands }, { id }) => brands.lift(id),
  ),

  adminRoute(
    'POST moderation/accounts/:id/daily-rewards-ban',
    'moderation.act',
    { reason, durationHours: v.optional(wholeBetween(1, MAX_REWARDS_BAN_HOURS)) },
    (call) => {
      const { id } = changeableIn(call);
      const { reason: note, durationHours } = call.body;
      const expiresAt = durationHours === undefined ? null : call.now() + durationHours * HOUR_MS;
      recorded(call, { action: 'rewards_ban', accountId: id, reason: note, expiresAt }, () =>
        call.store.rewards.ban(id, { reason: note, expiresAt }),
      );
    },
  ),
  act('lift-daily-rewards-ban', 'lift_rewards_ban', changeableIn, ({ store }, { id }) => store.rewards.liftBan(id)),
  ...(['ban', 'unban'] as const).map((verb) =>
    adminRoute(
      `POST moderation/accounts/:id/daily-rewards-ip-${verb}`,
      'moderation.act',
      { reason, ip: shortWords },
      (call) => {
        const { id } = changeableIn(call);
        const { addresses } = call.store;
        const ip = requireAddress(call.body.ip);
        if (!call.can('ip.view') || (isOfStaff(call, ip) && !call.can('staff.manage')))
          throw new AdminRefusal(403, refusals.notPermitted);
        recorded(call, { action: `rewards_ip_${verb}`, accountId: id, subject: ip, reason: call.body.reason }, () =>
          verb === 'ban' ? addresses.banFromRewards(ip) : addresses.allowRewards(ip),
        );
      },
    ),
  ),

  adminRoute('GET moderation/queue', 'moderation.view', null, ({ store, realms, now }) => ({
    rows: store.playerReports.queue(QUEUE_ROWS).flatMap(({ accountId, latestReportAt, ...row }) => {
      const account = store.accounts.byId(accountId);
      if (!account) return [];
      return {
        ...row,
        ...standingOf(account, now()),
        accountId,
        latestReportAt: new Date(latestReportAt).toISOString(),
        username: account.username,
        isAdmin: store.accounts.rightsOf(accountId) !== null,
        online: realms.hasInWorld(accountId),
        characterNames: store.characters.namesOf(accountId),
      };
    }),
  })),

  adminRoute('POST moderation/reports/:id/close', 'moderation.act', { reason }, (call) => {
    const { store, admin, body } = call;
    const id = idIn(call.params);
    store.db.transaction(() => {
      const accountId = store.playerReports.close(id, admin.id, body.reason);
      if (accountId === undefined) throw new AdminRefusal(409, 'That report is closed already.');
      requireSayOver(call, accountId);
      recorded(call, { action: 'close_report', accountId, subject: `#${id}`, reason: body.reason }, () => {});
    });
  }),

  adminRoute('GET moderation/history', 'moderation-history.view', null, (call) => {
    const { page, limit, offset } = pageOf(call.query);
    const { rows, total } = call.store.adminHistory.page(limit, offset);
    return { rows: readableHistory(call, rows), total, page, limit };
  }),
];
