// The console's words for what the realm knows by an id.
import { own } from '../../game/content/shared/records';
import { type AdminTextKey, lookupAdminText } from '../language/adminText';
import type { BadgeVariant } from './parts';

const readable = (id: string): string => id.replace(/[_-]+/g, ' ').replace(/^./, (first) => first.toUpperCase());

export const classLabel = (id: string): string => readable(id);
export const zoneLabel = (id: string): string => readable(id);
export const rankLabel = (rank: string): string => readable(rank);

const REASONS: Record<string, AdminTextKey> = {
  harassment: 'report.reasonHarassment',
  spam: 'report.reasonSpam',
  cheating: 'report.reasonCheating',
  offensive_name_or_chat: 'report.reasonOffensive',
  other: 'report.reasonOther',
};

export function reportReasonLabel(code: string): string {
  const key = own(REASONS, code);
  return key ? lookupAdminText(key) : readable(code);
}

const SEVERE = ['ban', 'suspend', 'block_ip', 'cheater_mark', 'purge_guild_bank', 'reset_password'];

/** An action of the history, as a badge. */
export function historyBadge(action: string): { variant: BadgeVariant; text: string } {
  const variant = SEVERE.includes(action) ? 'bad' : /^(lift|un|restore|reset)/.test(action) ? 'success' : 'warn';
  return { variant: action === 'note' ? 'neutral' : variant, text: readable(action) };
}
