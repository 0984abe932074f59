// The console's words for what the realm knows by an id.
import { own } from '../../game/content/shared/records';
import { type AdminTextKey, lookupAdminText } from '../language/adminText';
import type { BadgeVariant } from './parts';

const readable = (id: string): string => id.replace(/[_-]+/g, ' ').replace(/^./, (first) => first.toUpperCase());

/** An id that came after this console stays readable. */
const named = (keys: Readonly<Record<string, AdminTextKey>>, id: string): string => {
  const key = own(keys, id);
  return key ? lookupAdminText(key) : readable(id);
};

const CLASSES: Record<string, AdminTextKey> = {
  warrior: 'characters.class.warrior',
  paladin: 'characters.class.paladin',
  hunter: 'characters.class.hunter',
  rogue: 'characters.class.rogue',
  priest: 'characters.class.priest',
  shaman: 'characters.class.shaman',
  mage: 'characters.class.mage',
  warlock: 'characters.class.warlock',
  druid: 'characters.class.druid',
  elementalist: 'characters.class.elementalist',
  taoist: 'characters.class.taoist',
  arbalist: 'characters.class.arbalist',
  lancer: 'characters.class.lancer',
};
const RANKS: Record<string, AdminTextKey> = {
  leader: 'guilds.rank.leader',
  officer: 'guilds.rank.officer',
  member: 'guilds.rank.member',
};
const CHAT_ACTIONS: Record<string, AdminTextKey> = {
  warned: 'chatMod.action.warned',
  muted: 'chatMod.action.muted',
};

export const classLabel = (id: string): string => named(CLASSES, id);
export const zoneLabel = (id: string): string => readable(id);
export const rankLabel = (rank: string): string => named(RANKS, rank);
export const chatActionLabel = (action: string): string => named(CHAT_ACTIONS, action);

const REASONS: Record<string, AdminTextKey> = {
  harassment: 'report.reasonHarassment',
  spam: 'report.reasonSpam',
  cheating: 'report.reasonCheating',
  offensive_name_or_chat: 'report.reasonOffensive',
  other: 'report.reasonOther',
};

export const reportReasonLabel = (code: string): string => named(REASONS, code);

/** What the staff has done, in the words of the button that does it. */
const DEEDS: Record<string, AdminTextKey> = {
  suspend: 'dialog.actionSuspend',
  lift_suspension: 'dialog.actionLiftSuspension',
  ban: 'dialog.actionBan',
  unban: 'dialog.actionUnban',
  restore_account: 'dialog.actionRestoreAccount',
  reset_password: 'dialog.actionResetPassword',
  note: 'detail.addNoteLabel',
  close_report: 'report.close',
  force_rename: 'dialog.confirmForceRename',
  restore_item: 'dialog.confirmRestoreItem',
  restore_slot: 'dialog.confirmRestoreSlot',
  chat_mute: 'dialog.actionChatMute',
  lift_chat_mute: 'chatMod.liftChatMute',
  reset_chat_strikes: 'chatMod.resetChatStrikes',
  chat_rate_limit: 'generalChatRateLimit.set',
  lift_chat_rate_limit: 'generalChatRateLimit.lift',
  filter_add: 'moderationHistory.action.filter_add',
  filter_remove: 'moderationHistory.action.filter_remove',
  cheater_mark: 'dialog.actionCheaterMark',
  lift_cheater_mark: 'dialog.actionCheaterMarkLift',
  mark_ai: 'dialog.actionMarkAi',
  unmark_ai: 'dialog.actionUnmarkAi',
  mark_streamer: 'dialog.actionMarkStreamer',
  unmark_streamer: 'dialog.actionUnmarkStreamer',
  streamer_links: 'dialog.actionStreamerLinks',
  rewards_ban: 'dialog.actionDailyRewardsBan',
  lift_rewards_ban: 'dialog.actionDailyRewardsUnban',
  rewards_ip_ban: 'dialog.actionDailyRewardsIpBan',
  rewards_ip_unban: 'dialog.actionDailyRewardsIpUnban',
  block_ip: 'blockedIps.add',
  unblock_ip: 'blockedIps.unblock',
  rename_guild: 'guilds.renameTitle',
  purge_guild_bank: 'guilds.bankPurgeTitle',
  grant_role: 'staff.grant',
  revoke_role: 'staff.revoke',
  detection_settings: 'moderationHistory.action.detection_settings',
  spectate: 'moderationHistory.action.spectate',
};

const SEVERE = ['ban', 'suspend', 'block_ip', 'cheater_mark', 'purge_guild_bank', 'reset_password'];

/** An action of the history, as a badge. */
export function historyBadge(action: string): { variant: BadgeVariant; text: string } {
  const variant = SEVERE.includes(action) ? 'bad' : /^(lift|un|restore|reset)/.test(action) ? 'success' : 'warn';
  return { variant: action === 'note' ? 'neutral' : variant, text: named(DEEDS, action) };
}
