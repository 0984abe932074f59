// The daily contest: what brings points, who may take part, the wheel, and the prizes of a day that is over.
import { randomInt } from 'node:crypto';
import type { Id } from '../../../src/game/content/shared/constants';
import { fillPlaceholders } from '../../../src/game/content/shared/placeholders';
import { PROGRESS_COLOR } from '../../../src/game/sim/casting/known';
import { vcupMatchOf } from '../../../src/game/sim/pvp/vcup/match';
import { socialMessages } from '../../../src/game/sim/social/messages';
import { logLine } from '../../../src/game/sim/world/replies';
import type { DailyRewardEligibility, DailyRewardStatus, DailyTask } from '../../../src/game/sim/world/views';
import type { WorldContext } from '../../../src/game/sim/world/worldContext';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import type { Holdings } from '../money/holdings';
import type { Chain } from '../money/outside';
import type { Store } from '../store/store';

const DAY_MS = 24 * 60 * 60_000;
const MIN_USD = 20;
const LEADERS_SHOWN = 10;
const QUESTS_COUNTED = 10;
const POINTS = { quest: 10, won: 20, lost: 5, delve: 25 };
/** Equally likely, each. */
export const WHEEL = [5, 10, 15, 20, 25, 50, 75, 100];
/** By rank. */
export const PRIZES_USD = [30, 20, 12, 10, 8, 6, 5, 4, 3, 2];
const PRIZE_POOL_USD = PRIZES_USD.reduce((sum, prize) => sum + prize);

const winsCounted = fillPlaceholders(socialMessages.taskWinsCounted, { points: POINTS.lost });
const tasks: Omit<DailyTask, 'completed'>[] = [
  {
    type: 'quest_completion',
    title: socialMessages.taskQuests,
    description: fillPlaceholders(socialMessages.taskQuestsCounted, { count: QUESTS_COUNTED }),
    points: POINTS.quest,
  },
  {
    type: 'arena_result',
    title: socialMessages.taskArena,
    description: winsCounted,
    points: POINTS.won,
  },
  {
    type: 'vale_cup_result',
    title: socialMessages.taskVuzaRoz,
    description: winsCounted,
    points: POINTS.won,
  },
  {
    type: 'delve_clear',
    title: socialMessages.taskDelves,
    description: socialMessages.taskDelvesCounted,
    points: POINTS.delve,
  },
];

interface Feat {
  points: number;
  meta: { taskType: string; [detail: string]: unknown };
}

/** What an event is worth to the player whom it concerns. One against one two friends could take turns at losing. */
function featIn(ctx: WorldContext, event: WorldEvent): Feat | undefined {
  const result = (won: boolean) => (won ? POINTS.won : POINTS.lost);
  switch (event.type) {
    case 'questDone':
      return { points: POINTS.quest, meta: { taskType: 'quest_completion', questId: event.questId } };
    case 'arenaEnd': {
      const { format, won } = event;
      return format === '1v1' ? undefined : { points: result(won), meta: { taskType: 'arena_result', format, won } };
    }
    case 'vcupResult': {
      const match = vcupMatchOf(ctx, event.pid as Id);
      if (!match?.rated || match.bracket === 1) return undefined;
      const { won } = event;
      const meta = { taskType: 'vale_cup_result', matchType: 'rated', bracket: match.bracket, won };
      return { points: result(won), meta };
    }
    case 'delveComplete': {
      const { delveId, tierId } = event;
      return { points: POINTS.delve, meta: { taskType: 'delve_clear', delveId, tierId } };
    }
  }
}

export interface DailyRewardsOptions {
  store: Store;
  /** Null: there is nothing to win on this realm. */
  chain: Chain | null;
  holdings: Holdings;
  now(): number;
  log(line: string): void;
}

export class DailyRewards {
  private readonly awards = new Set<Promise<void>>();

  constructor(private readonly options: DailyRewardsOptions) {}

  get enabled(): boolean {
    return this.options.chain !== null;
  }

  get today(): string {
    return new Date(this.options.now()).toISOString().slice(0, 10);
  }

  async eligibilityOf(accountId: number): Promise<DailyRewardEligibility> {
    const { store, chain, holdings } = this.options;
    const isAddressBanned = store.addresses.barsRewardsOf(accountId);
    const ban = store.rewards.banOf(accountId) ?? (isAddressBanned ? { reason: null, expiresAt: null } : undefined);
    const walletPubkey = store.wallets.linkedTo(accountId);
    const qelUsdPrice = (await chain?.usdPerUnit('qel')) ?? null;
    const qelBalance = walletPubkey && (await holdings.qelOf(walletPubkey));
    const usdValue = typeof qelBalance === 'number' && qelUsdPrice !== null ? qelBalance * qelUsdPrice : null;
    const reason = ban
      ? 'banned'
      : !walletPubkey
        ? 'no_wallet'
        : usdValue === null
          ? 'price_unavailable'
          : usdValue < MIN_USD
            ? 'under_minimum'
            : 'eligible';
    return {
      eligible: reason === 'eligible',
      reason,
      banReason: ban?.reason ?? null,
      ...(ban?.expiresAt && { banExpiresAt: new Date(ban.expiresAt).toISOString() }),
      walletPubkey,
      qelBalance: typeof qelBalance === 'number' ? qelBalance : null,
      qelUsdPrice,
      usdValue,
      minUsd: MIN_USD,
    };
  }

  async statusOf(accountId: number): Promise<DailyRewardStatus> {
    const eligibility = await this.eligibilityOf(accountId);
    const solPrice = await this.options.chain?.usdPerUnit('sol');
    const { rewards } = this.options.store;
    const day = this.today;
    const events = rewards.eventsOf(accountId, day);
    const spin = events.find(({ kind }) => kind === 'spin');
    const { rows, total } = rewards.board(day, 0, LEADERS_SHOWN);
    return {
      enabled: this.enabled,
      day,
      resetAt: new Date(Date.parse(day) + DAY_MS).toISOString(),
      prizePoolUsd: PRIZE_POOL_USD,
      prizePoolSol: solPrice ? PRIZE_POOL_USD / solPrice : null,
      eligibility,
      score: events[0]?.totalPoints ?? 0,
      rank: rewards.rankOf(accountId, day),
      spin: {
        claimed: spin !== undefined,
        points: spin?.points ?? null,
        outcomeKey: spin ? `points_${spin.points}` : null,
        claimedAt: spin?.createdAt ?? null,
      },
      tasks: tasks.map((task) => ({
        ...task,
        completed: task.type === 'quest_completion' && this.questsOf(accountId, day) >= QUESTS_COUNTED,
      })),
      leaderboard: rows.map(({ accountId: id, ...row }) => ({ ...row, me: id === accountId })),
      leaderboardTotal: total,
    };
  }

  /** The points that it gave; null when today's spin is used. Whoever is here must be eligible. */
  spin(accountId: number): number | null {
    const points = WHEEL[randomInt(WHEEL.length)];
    return this.options.store.rewards.add(accountId, this.today, points, 'spin', {}) ? points : null;
  }

  /** After a tick. `accountOf`: of a player in the world. */
  hear(ctx: WorldContext, events: readonly WorldEvent[], accountOf: (pid: Id) => number | undefined): void {
    if (!this.enabled) return;
    for (const event of events) {
      const feat = event.pid === undefined ? undefined : featIn(ctx, event);
      const accountId = feat && accountOf(event.pid as Id);
      if (!feat || accountId === undefined) continue;
      const tell = (points: number) =>
        ctx.players.has(event.pid as Id) &&
        logLine(ctx, event.pid as Id, PROGRESS_COLOR, socialMessages.dailyPoints, { points });
      const award: Promise<void> = this.award(accountId, feat, tell)
        .catch((error) => this.options.log(`Points of account ${accountId}: ${error}`))
        .finally(() => this.awards.delete(award));
      this.awards.add(award);
    }
  }

  /** Once the points for all that was heard are written. */
  async settled(): Promise<void> {
    await Promise.all(this.awards);
  }

  /** Gives the prizes of every day that is over, also of one that ended while the realm was off. */
  closeDays(): void {
    const { rewards } = this.options.store;
    if (this.enabled) for (const day of rewards.unclosedDays(this.today)) rewards.closeDay(day, PRIZES_USD);
  }

  private async award(accountId: number, { points, meta }: Feat, tell: (points: number) => void): Promise<void> {
    if (!(await this.eligibilityOf(accountId)).eligible) return;
    // Only now, since midnight may have passed, and with it the day been closed.
    const day = this.today;
    if (meta.taskType === 'quest_completion' && this.questsOf(accountId, day) >= QUESTS_COUNTED) return;
    if (this.options.store.rewards.add(accountId, day, points, 'task', meta)) tell(points);
  }

  private questsOf(accountId: number, day: string): number {
    const events = this.options.store.rewards.eventsOf(accountId, day);
    return events.filter(({ meta }) => meta.taskType === 'quest_completion').length;
  }
}
