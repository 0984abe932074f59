// The day's contest in words and markup.
import '../../game/language/en/socialWindows';
import { escapeHtml, formatDate, formatNumber, textHtml } from '../../game/language/format';
import '../../game/language/en/store';
import { translate } from '../../game/language/translate';
import { localizeSystemText } from '../../game/language/worldText';
import type {
  DailyRewardEligibility,
  DailyRewardHistory,
  DailyRewardStatus,
  DailyTask,
} from '../../game/sim/world/views';

export type DailyRewardsView =
  | { kind: 'loading' | 'error' | 'disabled' }
  | ({ kind: 'status'; status: DailyRewardStatus; history: DailyRewardHistory } & RewardsLock);
interface RewardsLock {
  /** He may not spin, for a reason of eligibility. */
  locked: boolean;
  lockReason: string;
}
type StatusView = Extract<DailyRewardsView, { kind: 'status' }>;

const MINUTE_MS = 60_000;
const PAYOUTS_SHOWN = 10;
const TIME: Intl.DateTimeFormatOptions = { hour: 'numeric', minute: '2-digit' };
const DAY_AND_TIME: Intl.DateTimeFormatOptions = { year: 'numeric', month: 'short', day: 'numeric', ...TIME };
/** Points for those come from matches of which the small ones don't count. */
const WITHOUT_DUELS = new Set(['arena_result', 'vale_cup_result']);

const digits = (value: number, most = 0) => formatNumber(value, { maximumFractionDigits: most });
const minutesUntil = (time: string, now: number) => Math.max(0, Math.ceil((Date.parse(time) - now) / MINUTE_MS));

function hoursAndMinutes(minutes: number): string {
  if (!(minutes >= 1)) return translate('hudChrome.dailyRewards.remainingLessThanMinute');
  const [hours, rest] = [Math.floor(minutes / 60), digits(minutes % 60)];
  return hours === 0
    ? translate('hudChrome.dailyRewards.remainingMinutes', { minutes: rest })
    : translate('hudChrome.dailyRewards.remainingHoursMinutes', { hours: digits(hours), minutes: rest });
}

/** For a countdown: a day and more is still told in hours. */
export const remainingText = (time: string, now = Date.now()): string => hoursAndMinutes(minutesUntil(time, now));

export function remainingTimeText(time: string, now: number): string {
  const minutes = minutesUntil(time, now);
  const days = Math.floor(minutes / 1440);
  if (!(days >= 1)) return hoursAndMinutes(minutes);
  const hours = digits(Math.floor((minutes % 1440) / 60));
  return translate('hudChrome.dailyRewards.remainingDaysHours', { days: digits(days), hours });
}

export function dailyRewardReasonText(eligibility: DailyRewardEligibility, now = Date.now()): string {
  const { reason: code, banReason, banExpiresAt } = eligibility;
  if (code === 'eligible' || code === 'no_wallet' || code === 'under_minimum' || code === 'price_unavailable')
    return translate(`hudChrome.dailyRewards.reason.${code}`);
  if (code !== 'banned') return '';
  const reason = banReason || translate('hudChrome.dailyRewards.unknown');
  if (!banExpiresAt || Number.isNaN(Date.parse(banExpiresAt)))
    return translate('hudChrome.dailyRewards.reason.banned', { reason });
  const until = formatDate(new Date(banExpiresAt), DAY_AND_TIME);
  const remaining = remainingTimeText(banExpiresAt, now);
  return translate('hudChrome.dailyRewards.reason.bannedUntil', { reason, remaining, until });
}

export function dailyRewardsView(kind: 'loading' | 'error'): DailyRewardsView;
export function dailyRewardsView(
  kind: 'status',
  status: DailyRewardStatus,
  history: DailyRewardHistory,
): DailyRewardsView;
export function dailyRewardsView(
  kind: 'loading' | 'error' | 'status',
  status?: DailyRewardStatus,
  history?: DailyRewardHistory,
): DailyRewardsView {
  if (kind !== 'status' || !status || !history) return { kind: kind === 'loading' ? kind : 'error' };
  if (status.enabled === false) return { kind: 'disabled' };
  const { eligible, reason } = status.eligibility;
  return { kind, status, history, locked: !eligible, lockReason: reason };
}

export function dailyTaskDescription(type: string, description: string, oneVsOneExcluded: string): string {
  return WITHOUT_DUELS.has(type) ? `${description} ${oneVsOneExcluded}`.trim() : description;
}

export const endsInText = (resetAt: string): string =>
  translate('hudChrome.dailyRewards.endsIn', { time: remainingText(resetAt) });

const usd = (amount: string) => translate('hudChrome.dailyRewards.usd', { amount });

export function summaryHtml({ status, locked }: StatusView): string {
  const { prizePoolSol, prizePoolUsd, resetAt, score, eligibility } = status;
  const unknown = translate('hudChrome.dailyRewards.unknown');
  const pool = `$${formatNumber(prizePoolUsd, { minimumFractionDigits: 2, maximumFractionDigits: 2 })}`;
  const prize =
    prizePoolSol === null
      ? unknown
      : `${translate('hudChrome.dailyRewards.sol', { amount: digits(prizePoolSol, 3) })} (${usd(pool)})`;
  const value = eligibility.usdValue === null ? unknown : usd(`$${digits(eligibility.usdValue, 2)}`);
  const figure = (label: 'prize' | 'reset' | 'score' | 'walletValue', text: string, below = '') =>
    `<div class="dr-figure"><span class="muted">${textHtml(`hudChrome.dailyRewards.${label}`)}</span><b>${escapeHtml(text)}</b>${below}</div>`;
  const countdown = `<small data-daily-rewards-countdown="${escapeHtml(resetAt)}">${escapeHtml(endsInText(resetAt))}</small>`;
  return `<section class="dr-summary"><p>${textHtml('hudChrome.dailyRewards.intro')}</p>
    <p class="muted">${textHtml('hudChrome.dailyRewards.disclaimer')}</p>
    <div class="dr-figures">${figure('prize', prize)}${figure('reset', formatDate(new Date(resetAt), TIME), countdown)}
    ${figure('score', digits(score))}${figure('walletValue', value)}</div>
    <p class="${locked ? 'dr-lock' : 'dr-ok'}">${escapeHtml(dailyRewardReasonText(eligibility))}</p></section>`;
}

export function walletHtml({ status, locked, lockReason }: StatusView, walletsOffered: boolean): string {
  if (!locked || lockReason === 'banned') return '';
  const card = (title: string, body: string, button = '') =>
    `<section class="dr-wallet"><h3 class="section">${title}</h3><p>${body}</p>${button}</section>`;
  if (lockReason === 'no_wallet')
    return card(
      textHtml('hudChrome.dailyRewards.walletConnectTitle'),
      textHtml('hudChrome.dailyRewards.walletConnectBody'),
      `<button type="button" class="btn btn-primary" data-wallet-connect data-focus-key="connect"
        ${walletsOffered ? '' : 'disabled'}>${textHtml('hudChrome.dailyRewards.walletConnectButton')}</button>`,
    );
  const amount = digits(status.eligibility.minUsd);
  const body =
    lockReason === 'under_minimum'
      ? textHtml('hudChrome.dailyRewards.walletHoldBody', { amount })
      : textHtml('hudChrome.dailyRewards.walletPriceBody');
  return card(textHtml('hudChrome.dailyRewards.walletHoldTitle'), body);
}

export function spinHtml({ status, locked }: StatusView): string {
  const { claimed } = status.spin;
  const points = digits(status.spin.points ?? 0);
  const text = claimed
    ? textHtml('hudChrome.dailyRewards.spinClaimed', { points })
    : textHtml('hudChrome.dailyRewards.spinReady');
  return `<section class="dr-spin"><div class="dr-wheel-face" aria-hidden="true"><b>${claimed ? `+${points}` : '?'}</b></div>
    <div><h3 class="section">${textHtml('hudChrome.dailyRewards.spinTitle')}</h3><p>${text}</p>
    <button type="button" class="btn btn-primary" data-spin data-focus-key="spin" ${locked || claimed ? 'disabled' : ''}>${textHtml('hudChrome.dailyRewards.spinButton')}</button></div></section>`;
}

function taskHtml({ type, title, description, points, multiplier, completed }: DailyTask): string {
  const excluded = translate('hudChrome.dailyRewards.oneVsOneExcluded');
  const words = dailyTaskDescription(type, localizeSystemText(description), excluded);
  const times =
    typeof multiplier === 'number' && Number.isFinite(multiplier)
      ? ` <em>${textHtml('hudChrome.dailyRewards.taskMultiplier', { multiplier: digits(multiplier, 2) })}</em>`
      : '';
  return `<li class="dr-task${completed ? ' done' : ''}"><div><b>${escapeHtml(localizeSystemText(title))}</b><small>${escapeHtml(words)}${times}</small></div>
    <span>${escapeHtml(digits(points))}</span></li>`;
}

export const tasksHtml = ({ status }: StatusView): string =>
  `<section class="dr-tasks"><h3 class="section">${textHtml('hudChrome.dailyRewards.tasks')}</h3>
  <ul>${status.tasks.map(taskHtml).join('')}</ul></section>`;

export function leaderboardHtml({ leaderboard, leaderboardTotal }: DailyRewardStatus): string {
  const total = textHtml(`hudChrome.dailyRewards.totalPlayer${leaderboardTotal === 1 ? '' : 's'}`, {
    count: digits(leaderboardTotal),
  });
  const rows = leaderboard.map(
    ({ rank, name, points, me }) =>
      `<li${me ? ' class="mine"' : ''}><span>${digits(rank)}</span><b>${escapeHtml(name)}</b><span>${digits(points)}</span></li>`,
  );
  return `<section class="dr-board"><h3 class="section">${textHtml('hudChrome.dailyRewards.leaderboard')}</h3><p class="muted">${total}</p>
    ${rows.length > 0 ? `<ol>${rows.join('')}</ol>` : `<p>${textHtml('hudChrome.dailyRewards.noLeaders')}</p>`}</section>`;
}

export function historyHtml({ payouts }: DailyRewardHistory): string {
  const rows = payouts
    .slice(0, PAYOUTS_SHOWN)
    .map(
      ({ day, rank, name, prizeUsd }) =>
        `<li><span>${escapeHtml(`${day} #${digits(rank)}`)}</span><b>${escapeHtml(name)}</b><span>${escapeHtml(`$${usd(digits(prizeUsd, 2))}`)}</span></li>`,
    );
  return `<section class="dr-history"><h3 class="section">${textHtml('hudChrome.dailyRewards.history')}</h3>
    ${rows.length > 0 ? `<ol>${rows.join('')}</ol>` : `<p>${textHtml('hudChrome.dailyRewards.noHistory')}</p>`}</section>`;
}
