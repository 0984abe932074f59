// How the console writes times, sums and sizes.
import { adminFormatLocale, lookupAdminText } from '../language/adminText';

const KIB = 1024;
const DAY_HOURS = 24;

export function formatDurationShort(seconds: number): string {
  const total = Math.max(0, Math.round(seconds));
  const minutes = Math.floor(total / 60);
  const hours = Math.floor(minutes / 60);
  if (total < 60) return lookupAdminText('duration.secondsShort', { n: total });
  if (minutes < 60)
    return `${lookupAdminText('duration.minutesShort', { n: minutes })} ${lookupAdminText('duration.secondsShort', { n: total % 60 })}`;
  if (hours < 2 * DAY_HOURS)
    return `${lookupAdminText('duration.hoursShort', { n: hours })} ${lookupAdminText('duration.minutesShort', { n: minutes % 60 })}`;
  const days = Math.floor(hours / DAY_HOURS);
  return `${lookupAdminText('duration.daysShort', { n: days })} ${lookupAdminText('duration.hoursShort', { n: hours % DAY_HOURS })}`;
}

export function formatRelativeTime(timestamp: string | null | undefined): string {
  const passed = timestamp ? Date.now() - Date.parse(timestamp) : Number.NaN;
  if (!Number.isFinite(passed)) return lookupAdminText('common.never');
  if (passed < 0) return lookupAdminText('common.justNow');
  const seconds = Math.floor(passed / 1000);
  const [minutes, hours, days] = [60, 3600, 86_400].map((unit) => Math.floor(seconds / unit));
  const value =
    seconds < 60
      ? lookupAdminText('duration.secondsShort', { n: seconds })
      : minutes < 60
        ? lookupAdminText('duration.minutesShort', { n: minutes })
        : hours < DAY_HOURS
          ? lookupAdminText('duration.hoursShort', { n: hours })
          : lookupAdminText('duration.daysShort', { n: days });
  return lookupAdminText('common.ago', { value });
}

const dateIn = (timestamp: string | null | undefined): Date | null =>
  timestamp && !Number.isNaN(Date.parse(timestamp)) ? new Date(timestamp) : null;

export function formatDateTime(timestamp: string | null | undefined): string {
  const form = { year: 'numeric', month: 'short', day: 'numeric', hour: '2-digit', minute: '2-digit' } as const;
  return dateIn(timestamp)?.toLocaleString(adminFormatLocale(), form) ?? lookupAdminText('common.emptyValue');
}

export function formatChartLabel(timestamp: string, granularity: string): string {
  const form =
    granularity === 'hour'
      ? ({ hour: '2-digit', minute: '2-digit' } as const)
      : ({ month: 'short', day: 'numeric' } as const);
  return dateIn(timestamp)?.toLocaleString(adminFormatLocale(), form) ?? timestamp;
}

export function formatAdminMoney(copperInAll: number): string {
  const total = Math.max(0, Math.round(copperInAll));
  const gold = Math.floor(total / 10_000);
  const silver = Math.floor((total % 10_000) / 100);
  const parts = [`${total % 100}${lookupAdminText('money.copper')}`];
  if (gold > 0 || silver > 0) parts.unshift(`${silver}${lookupAdminText('money.silver')}`);
  if (gold > 0) parts.unshift(`${gold}${lookupAdminText('money.gold')}`);
  return parts.join(' ');
}

export const formatInteger = (value: number): string => Math.round(value).toLocaleString(adminFormatLocale());

export const formatDecimal = (value: number, maximumFractionDigits = 2): string =>
  value.toLocaleString(adminFormatLocale(), { maximumFractionDigits });

export const formatPercent = (fraction: number): string =>
  fraction.toLocaleString(adminFormatLocale(), { style: 'percent', maximumFractionDigits: 1 });

export function formatBytes(bytes: number): string {
  if (bytes >= KIB ** 3) return lookupAdminText('bytes.gigabytes', { n: (bytes / KIB ** 3).toFixed(2) });
  if (bytes >= KIB ** 2) return lookupAdminText('bytes.megabytes', { n: Math.round(bytes / KIB ** 2) });
  return lookupAdminText('bytes.kilobytes', { n: Math.round(bytes / KIB) });
}
