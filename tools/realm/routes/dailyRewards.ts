import { clamp } from '../../../src/game/content/shared/formulas';
import { refusals } from '../../../src/game/session/api/refusals';
import type { DailyRewardHistory, DailyRewardStatus } from '../../../src/game/sim/world/views';
import { pageIn } from './boards';
import { Refusal, route } from './route';

export const dailyRewardRoutes = [
  route('GET daily-rewards', null, ({ account, dailyRewards }) => dailyRewards.statusOf(account.id)),

  route('GET daily-rewards/history', null, ({ store }): DailyRewardHistory => ({ payouts: store.rewards.history() })),

  route('GET daily-rewards/leaderboard', null, ({ account, dailyRewards, store, query }) => {
    const { page: wanted, pageSize } = pageIn(query);
    const day = dailyRewards.today;
    const pageCount = Math.max(1, Math.ceil(store.rewards.playersOn(day) / pageSize));
    const page = clamp(wanted, 0, pageCount - 1);
    const { rows, total } = store.rewards.board(day, page, pageSize);
    const leaders = rows.map(({ accountId, ...row }) => ({ ...row, me: accountId === account.id }));
    return { leaders, page, pageSize, pageCount, total, day };
  }),

  route('POST daily-rewards/spin', null, async ({ account, dailyRewards, store }): Promise<DailyRewardStatus> => {
    if (!dailyRewards.enabled) throw new Refusal(404, refusals.spinUnavailable);
    // The board goes by a character's name, so there must be one.
    const isPlayer = store.characters.ofAccount(account.id).length > 0;
    const { eligible } = await dailyRewards.eligibilityOf(account.id);
    if (!eligible || !isPlayer) throw new Refusal(403, refusals.notEligible);
    const awardedPoints = dailyRewards.spin(account.id);
    if (awardedPoints === null) throw new Refusal(409, refusals.spinUsed);
    return { ...(await dailyRewards.statusOf(account.id)), awardedPoints };
  }),
];
