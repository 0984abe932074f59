// Each answers an action to confirm, or why there is none. The first check that fails decides.

import { PASSWORD_LENGTH } from '../../game/session/api/refusals';
import { type AdminTextKey, lookupAdminText } from '../language/adminText';
import { GENERAL_LIMIT, isStreamerLink, MAX_BRAND_HOURS, MAX_REASON, MAX_REWARDS_BAN_HOURS } from '../records';
import {
  accountRow,
  actionRow,
  addressRow,
  type Checked,
  expiryInHours,
  lengthRow,
  noteRow,
  type PendingAdminAction,
  readExpiry,
  row,
  untilRow,
  warningRow,
} from './pendingAction';

const moderation = (id: number, deed: string): string => `/admin/api/moderation/accounts/${id}/${deed}`;
const refuse = (errorKey: AdminTextKey): Checked => ({ errorKey });
const isWhole = (value: number | undefined, least: number, most: number): value is number =>
  Number.isInteger(value) && (value as number) >= least && (value as number) <= most;

/** One that takes a reason and nothing else. */
function reasoned(deed: string, title: AdminTextKey, action: AdminTextKey, danger = false) {
  return (id: number, note: string): Checked => {
    if (!note) return refuse('alert.noteRequired');
    const rows = [accountRow(id), actionRow(action), noteRow(note)];
    return {
      pending: { title: lookupAdminText(title), rows, endpoint: moderation(id, deed), body: { reason: note }, danger },
    };
  };
}

/** One that ends by itself, after so many hours or at a chosen time. */
function timed(
  deed: string,
  action: AdminTextKey,
  titles: [hours: AdminTextKey, custom: AdminTextKey],
  missing: AdminTextKey,
) {
  const build = (id: number, note: string, expiresAt: string, title: AdminTextKey, hours?: number): Checked => ({
    pending: {
      title: lookupAdminText(title),
      rows: [
        accountRow(id),
        actionRow(action),
        ...(hours ? [lengthRow(hours)] : []),
        untilRow(expiresAt),
        noteRow(note),
      ],
      endpoint: moderation(id, deed),
      body: { reason: note, expiresAt },
    },
  });
  return {
    forHours: (id: number, hours: number, note: string): Checked =>
      note ? build(id, note, expiryInHours(hours), titles[0], hours) : refuse('alert.noteRequired'),
    until(id: number, entry: string, note: string): Checked {
      if (!note) return refuse('alert.noteRequired');
      const expiresAt = readExpiry(entry);
      return expiresAt ? build(id, note, expiresAt, titles[1]) : refuse(missing);
    },
  };
}

const suspension = timed(
  'suspend',
  'dialog.actionSuspend',
  ['dialog.confirmSuspension', 'dialog.confirmCustomSuspension'],
  'alert.customExpiryRequired',
);
export const suspendAccountAction = suspension.forHours;
export const customSuspendAction = suspension.until;

const mute = timed(
  'chat-mute',
  'dialog.actionChatMute',
  ['dialog.confirmChatMute', 'dialog.confirmCustomChatMute'],
  'alert.customChatMuteRequired',
);
export const chatMuteAction = mute.forHours;
export const customChatMuteAction = mute.until;

export const liftSuspensionAction = reasoned(
  'lift-suspension',
  'dialog.confirmLiftSuspension',
  'dialog.actionLiftSuspension',
);
export const banAction = reasoned('ban', 'dialog.confirmBan', 'dialog.actionBan', true);
export const unbanAction = reasoned('unban', 'dialog.confirmUnban', 'dialog.actionUnban');
export const restoreAccountAction = reasoned('restore', 'dialog.confirmRestoreAccount', 'dialog.actionRestoreAccount');
export const liftChatMuteAction = reasoned('lift-chat-mute', 'dialog.confirmChatUnmute', 'chatMod.liftChatMute');
export const resetChatStrikesAction = reasoned(
  'reset-chat-strikes',
  'dialog.confirmResetChatStrikes',
  'chatMod.resetChatStrikes',
);
export const liftChatRateLimitAction = reasoned(
  'lift-chat-rate-limit',
  'generalChatRateLimit.confirmLift',
  'generalChatRateLimit.lift',
);
export const liftCheaterMarkAction = reasoned(
  'lift-cheater-mark',
  'dialog.confirmCheaterMarkLift',
  'dialog.actionCheaterMarkLift',
);
export const liftDailyRewardsBanAction = reasoned(
  'lift-daily-rewards-ban',
  'dialog.confirmDailyRewardsUnban',
  'dialog.actionDailyRewardsUnban',
);

export function resetPasswordAction(id: number, password: string, note: string): Checked {
  if (!note) return refuse('alert.noteRequired');
  const { least, most } = PASSWORD_LENGTH;
  if (password.length < least || password.length > most) return refuse('alert.passwordLength');
  return {
    pending: {
      title: lookupAdminText('dialog.confirmResetPassword'),
      rows: [accountRow(id), actionRow('dialog.actionResetPassword'), noteRow(note)],
      endpoint: `/admin/api/accounts/${id}/reset-password`,
      body: { password, reason: note },
      danger: true,
    },
  };
}

/** For good without hours. */
export function dailyRewardsBanAction(id: number, note: string, hours?: number): Checked {
  if (!note) return refuse('alert.noteRequired');
  if (hours !== undefined && !isWhole(hours, 1, MAX_REWARDS_BAN_HOURS))
    return refuse('alert.dailyRewardsBanDurationInvalid');
  const length =
    hours === undefined ? row('dialog.length', lookupAdminText('detail.dailyRewardsPermanent')) : lengthRow(hours);
  return {
    pending: {
      title: lookupAdminText('dialog.confirmDailyRewardsBan'),
      rows: [accountRow(id), actionRow('dialog.actionDailyRewardsBan'), length, noteRow(note)],
      endpoint: moderation(id, 'daily-rewards-ban'),
      body: { reason: note, ...(hours !== undefined && { durationHours: hours }) },
      danger: true,
    },
  };
}

export function dailyRewardsIpAction(id: number, ip: string, ban: boolean, note: string): Checked {
  if (!note) return refuse('alert.noteRequired');
  const action = ban ? 'dialog.actionDailyRewardsIpBan' : 'dialog.actionDailyRewardsIpUnban';
  return {
    pending: {
      title: lookupAdminText(ban ? 'dialog.confirmDailyRewardsIpBan' : 'dialog.confirmDailyRewardsIpUnban'),
      rows: [accountRow(id), addressRow(ip), actionRow(action), noteRow(note), ...(ban ? [warningRow()] : [])],
      endpoint: moderation(id, `daily-rewards-ip-${ban ? 'ban' : 'unban'}`),
      body: { ip, reason: note },
      danger: ban,
    },
  };
}

const DURATION_HOURS: Record<string, number> = { '1d': 24, '7d': 7 * 24, '30d': 30 * 24 };

/** An empty code is a block without end. */
export function blockIpAction(ip: string, action: string, duration: string, note: string): PendingAdminAction {
  const hours = DURATION_HOURS[duration];
  const shown = note || lookupAdminText('common.emptyValue');
  return {
    title: lookupAdminText('blockedIps.confirmBanTitle'),
    rows: [addressRow(ip), row('dialog.action', action), noteRow(shown), warningRow()],
    endpoint: '/admin/api/blocked-ips',
    body: { ip, reason: note, expiresAt: hours ? expiryInHours(hours) : null },
    danger: true,
  };
}

export type StreamerLinkEntries = Record<string, string>;

export function streamerAction(id: number, streamer: boolean, entries: StreamerLinkEntries, note = ''): Checked {
  const given = Object.entries(entries).map(([platform, link]): [string, string] => [platform, link.trim()]);
  const links = Object.fromEntries(given.filter(([, link]) => link !== ''));
  if (!Object.entries(links).every(([platform, link]) => isStreamerLink(platform, link)))
    return refuse('alert.invalidStreamerUrl');
  const action = streamer ? 'dialog.actionMarkStreamer' : 'dialog.actionUnmarkStreamer';
  const shown = Object.values(links).join(', ') || lookupAdminText('common.emptyValue');
  return {
    pending: {
      title: lookupAdminText(streamer ? 'dialog.confirmMarkStreamer' : 'dialog.confirmUnmarkStreamer'),
      rows: [accountRow(id), actionRow(action), row('detail.streamerLinks', shown)],
      endpoint: `/admin/api/accounts/${id}/streamer`,
      body: { streamer, links, ...(note && { reason: note }) },
    },
  };
}

export function aiMarkAction(id: number, ai: boolean, note = ''): Checked {
  return {
    pending: {
      title: lookupAdminText(ai ? 'dialog.confirmMarkAi' : 'dialog.confirmUnmarkAi'),
      rows: [accountRow(id), actionRow(ai ? 'dialog.actionMarkAi' : 'dialog.actionUnmarkAi')],
      endpoint: `/admin/api/accounts/${id}/ai`,
      body: { ai, ...(note && { reason: note }) },
    },
  };
}

export function addNoteAction(id: number, note: string): Checked {
  if (!note) return refuse('alert.noteRequired');
  return {
    pending: {
      title: lookupAdminText('detail.addNote'),
      rows: [accountRow(id), noteRow(note)],
      endpoint: `/admin/api/accounts/${id}/note`,
      body: { note },
    },
  };
}

export function cheaterMarkAction(id: number, hours: number | undefined, note: string): Checked {
  if (!note) return refuse('alert.noteRequired');
  if (!isWhole(hours, 1, MAX_BRAND_HOURS)) return refuse('alert.cheaterMarkDurationInvalid');
  return {
    pending: {
      title: lookupAdminText('dialog.confirmCheaterMark'),
      rows: [accountRow(id), actionRow('dialog.actionCheaterMark'), lengthRow(hours), noteRow(note)],
      endpoint: moderation(id, 'cheater-mark'),
      body: { reason: note, seconds: hours * 3600 },
      danger: true,
    },
  };
}

export interface RateLimitErrors {
  messages?: AdminTextKey;
  windowMinutes?: AdminTextKey;
  reason?: AdminTextKey;
}

/** A form of three fields, which are all told at once what is wrong with them. */
export function chatRateLimitAction(
  id: number,
  messagesEntry: string,
  minutesEntry: string,
  reasonEntry: string,
): { errors: RateLimitErrors } | { pending: PendingAdminAction } {
  const wholeIn = (entry: string, most: number) => {
    const value = entry.trim() === '' ? Number.NaN : Number(entry);
    return isWhole(value, 1, most) ? value : undefined;
  };
  const messages = wholeIn(messagesEntry, GENERAL_LIMIT.mostMessages);
  const windowMinutes = wholeIn(minutesEntry, GENERAL_LIMIT.mostMinutes);
  const reason = reasonEntry.trim();
  const errors: RateLimitErrors = {
    ...(messages === undefined && { messages: 'generalChatRateLimit.messagesError' }),
    ...(windowMinutes === undefined && { windowMinutes: 'generalChatRateLimit.windowMinutesError' }),
    ...(reason === '' && { reason: 'generalChatRateLimit.reasonRequired' }),
    ...(reason.length > MAX_REASON && { reason: 'generalChatRateLimit.reasonTooLong' }),
  };
  if (Object.keys(errors).length > 0) return { errors };
  return {
    pending: {
      title: lookupAdminText('generalChatRateLimit.title'),
      rows: [accountRow(id), noteRow(reason)],
      endpoint: moderation(id, 'chat-rate-limit'),
      body: { messages, windowMinutes, reason },
    },
  };
}
