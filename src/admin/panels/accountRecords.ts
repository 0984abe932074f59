// All that the realm answers about one account.
import type { StreamerLinkEntries } from '../actions/accountActions';

export interface AccountRecord {
  id: number;
  username: string;
  createdAt: string;
  lastLogin: string | null;
  lastLoginIp: string | null;
  recentSessions: { ip: string; startedAt: string }[];
  blockedIps: string[];
  isAdmin: boolean;
  isAi: boolean;
  isStreamer: boolean;
  streamerLinks: Partial<StreamerLinkEntries>;
  online: boolean;
  status: string;
  suspendedUntil: string | null;
  bannedAt: string | null;
  deactivatedAt: string | null;
  cheaterMark: { reason: string; secondsRemaining: number; setAt: string | null } | null;
  generalChatRateLimit: { messages: number; windowMinutes: number } | null;
  dailyRewardsBan: { reason: string | null; expiresAt: string | null } | null;
}

export interface ChatRecord {
  chatMutedUntil: string | null;
  chatMuteReason: string | null;
  chatStrikes: number;
  violations: {
    id: number;
    createdAt: string;
    channel: string;
    term: string;
    action: string;
    muteSeconds: number;
    message: string;
  }[];
}

export interface HistoryEntry {
  id: number;
  action: string;
  adminUsername: string | null;
  createdAt: string;
  reason: string;
  expiresAt: string | null;
  accountId: number | null;
  username: string | null;
  subject: string;
}

export interface AccountDetail {
  account: AccountRecord;
  chat: ChatRecord;
  characters: {
    id: number;
    name: string;
    class: string;
    level: number;
    online: boolean;
    mustRename: boolean;
    lastPlayedAt: string | null;
  }[];
  reports: {
    id: number;
    createdAt: string;
    reason: string;
    details: string;
    reporterName: string;
    reporterAccountId: number;
    targetName: string;
    closedAt: string | null;
    closedBy: string | null;
    closingNote: string | null;
  }[];
  history: HistoryEntry[];
}

export interface KnownIp {
  ip: string;
  lastSeenAt: string | null;
  isLastLogin: boolean;
}

const KNOWN_IPS = 10;

/** One entry an address, the latest seen first. */
export function mergeKnownIps(
  { lastLoginIp, lastLogin, recentSessions }: Pick<AccountRecord, 'lastLoginIp' | 'lastLogin' | 'recentSessions'>,
  limit = KNOWN_IPS,
): KnownIp[] {
  const known = new Map<string, { at: number; isLastLogin: boolean }>();
  const add = (ip: string | null, seenAt: string | null, isLastLogin: boolean): void => {
    if (!ip) return;
    const at = Math.max(0, Date.parse(seenAt ?? '') || 0);
    const before = known.get(ip);
    known.set(ip, { at: Math.max(at, before?.at ?? 0), isLastLogin: isLastLogin || before?.isLastLogin === true });
  };
  add(lastLoginIp, lastLogin, true);
  for (const { ip, startedAt } of recentSessions) add(ip, startedAt, false);
  return [...known]
    .sort(([, a], [, b]) => b.at - a.at)
    .slice(0, Math.max(0, Math.floor(limit)))
    .map(([ip, { at, isLastLogin }]) => ({ ip, lastSeenAt: at > 0 ? new Date(at).toISOString() : null, isLastLogin }));
}

export interface KnownIpRow {
  ip: string;
  isLast: boolean;
  blocked: boolean;
}

export const knownIpRows = ({ account }: Pick<AccountDetail, 'account'>): KnownIpRow[] =>
  mergeKnownIps(account).map(({ ip, isLastLogin }) => ({
    ip,
    isLast: isLastLogin,
    blocked: account.blockedIps.includes(ip),
  }));
