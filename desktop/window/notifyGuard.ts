// Whatever runs in the page must not be able to fill the player's desktop with notices.
import { clampText, escapeNotificationMarkup } from '../diagnostics';
import type { ShellPlatform, ShellWindow } from '../platform';
import { isRecord, requirePositive } from '../records';

export const NOTIFY_MIN_INTERVAL_MS = 10_000;
export const MAX_NOTIFICATIONS_PER_SESSION = 50;
const MAX_TITLE_LENGTH = 120;
const MAX_BODY_LENGTH = 240;

export interface ShellNotification {
  kind: 'update-ready' | 'party-invite';
  title: string;
  body: string;
}

export function isShellNotification(value: unknown): value is ShellNotification {
  if (!isRecord(value)) return false;
  const { kind, title, body } = value;
  return (kind === 'update-ready' || kind === 'party-invite') && typeof title === 'string' && typeof body === 'string';
}

interface NotifyGuardOptions {
  now: () => number;
  minIntervalMs?: number;
  sessionMax?: number;
}

export function createNotifyGuard({
  now,
  minIntervalMs = NOTIFY_MIN_INTERVAL_MS,
  sessionMax = MAX_NOTIFICATIONS_PER_SESSION,
}: NotifyGuardOptions) {
  if (typeof now !== 'function') throw new TypeError('createNotifyGuard: now must be a function');
  requirePositive('createNotifyGuard', { minIntervalMs });
  if (!Number.isInteger(sessionMax) || sessionMax <= 0)
    throw new TypeError('createNotifyGuard: sessionMax must be a positive integer');
  const lastShownAt = new Map<string, number>();
  let shownThisSession = 0;
  return {
    /** Counts the notice when it may be shown. A refusal changes nothing, or asking often would block a kind for good. */
    allow(kind: unknown): boolean {
      if (typeof kind !== 'string' || shownThisSession >= sessionMax) return false;
      const at = now();
      if (at - (lastShownAt.get(kind) ?? Number.NEGATIVE_INFINITY) < minIntervalMs) return false;
      lastShownAt.set(kind, at);
      shownThisSession++;
      return true;
    },
  };
}

export type NotifyGuard = ReturnType<typeof createNotifyGuard>;

/** Answers whether it is shown. The guard is asked last, so that no other refusal uses up a turn. */
export function showShellNotification(
  platform: ShellPlatform,
  guard: NotifyGuard,
  window: ShellWindow | null,
  request: unknown,
  onClick: () => void,
): boolean {
  if (!isShellNotification(request)) return false;
  const texts = [clampText(request.title, MAX_TITLE_LENGTH), clampText(request.body, MAX_BODY_LENGTH)];
  if (texts.some((text) => text.trim() === '')) return false;
  if (!window || window.isDestroyed() || window.isFocused()) return false;
  if (!platform.areNotificationsSupported() || !guard.allow(request.kind)) return false;
  const [title, body] = platform.system === 'linux' ? texts.map(escapeNotificationMarkup) : texts;
  platform.notify({ title, body, silent: false }, onClick);
  return true;
}
