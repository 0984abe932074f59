// An action that has passed its checks and can be sent. The dialog that asked for it has words of its own, so that its
// title, rows and danger are shown nowhere.
import { type AdminTextKey, lookupAdminText } from '../language/adminText';
import { formatDateTime } from '../session/format';

export interface ConfirmRow {
  label: string;
  value: string;
}

export interface PendingAdminAction {
  title: string;
  rows: ConfirmRow[];
  endpoint: string;
  body: object;
  danger?: boolean;
}

export type Checked = { errorKey: AdminTextKey } | { pending: PendingAdminAction };

const HOUR_MS = 3_600_000;

export const row = (label: AdminTextKey, value: string): ConfirmRow => ({ label: lookupAdminText(label), value });
export const accountRow = (id: number): ConfirmRow => row('dialog.account', `#${id}`);
export const actionRow = (action: AdminTextKey): ConfirmRow => row('dialog.action', lookupAdminText(action));
export const lengthRow = (hours: number): ConfirmRow =>
  row('dialog.length', lookupAdminText('detail.lengthHours', { count: hours }));
export const untilRow = (expiresAt: string): ConfirmRow => row('dialog.until', formatDateTime(expiresAt));
export const noteRow = (note: string): ConfirmRow => row('dialog.reason', note);
export const addressRow = (ip: string): ConfirmRow => row('blockedIps.colIp', ip);
export const warningRow = (): ConfirmRow => row('dialog.warning', lookupAdminText('blockedIps.sharedIpWarning'));

export const expiryInHours = (hours: number): string => new Date(Date.now() + hours * HOUR_MS).toISOString();

/** A local date and time, as a field gives it; null for what is none, or has passed. */
export function readExpiry(entry: string): string | null {
  const at = Date.parse(entry);
  return at > Date.now() ? new Date(at).toISOString() : null;
}
