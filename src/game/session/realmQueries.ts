// What a window asks of the realm's routes instead of the socket. A route that isn't there answers as an empty one.

import { isRecord } from '../content/shared/records';
import type { GameWorldQueries } from '../sim/world/gameWorld';
import type { DailyRewardHistory, DailyRewardStatus, LeaderboardPage } from '../sim/world/views';
import type { GameProfile } from '../sim/world/worldContext';
import { forProfile } from './api/request';
import { apiUrl } from './origin';

const PAGE_SIZE = 50;
const RECENT_DEEDS = 8;

// biome-ignore lint/suspicious/noExplicitAny: whatever a server has answered; each reader takes only what fits
type Body = Record<string, any>;

export function realmQueries(base: string, token: string, characterId: number, profile: GameProfile = 'qel-classic') {
  const signed = { Authorization: `Bearer ${token}` };

  /** Null for any failure. */
  async function get(path: string, signature?: Record<string, string>): Promise<Body | null> {
    try {
      const headers = { ...forProfile(profile), ...signature };
      const response = await fetch(apiUrl(path, base), { headers });
      return response.ok ? await response.json() : null;
    } catch {
      return null;
    }
  }

  /** `path` ends where the query's further keys go. */
  function board<Row>(path: string, headers?: Record<string, string>, extras?: (body: Body | null) => object) {
    return async (page = 0, pageSize = PAGE_SIZE): Promise<LeaderboardPage<Row>> => {
      const body = await get(`${path}page=${page}&pageSize=${pageSize}`, headers);
      const leaders = Array.isArray(body?.leaders) ? body.leaders : [];
      return {
        leaders,
        page: body ? (body.page ?? page) : 0,
        pageCount: body?.pageCount ?? 1,
        total: body?.total ?? leaders.length,
        pageSize: body?.pageSize ?? pageSize,
        ...extras?.(body),
      };
    };
  }

  const deedsLeaderboard: GameWorldQueries['deedsLeaderboard'] = board(
    '/api/leaderboard?board=deeds&',
    signed,
    (body) => (body?.self ? { self: body.self } : {}),
  );

  return {
    leaderboard: board('/api/leaderboard?metric=lifetimeXp&'),
    guildLeaderboard: board('/api/leaderboard?board=guilds&'),
    devLeaderboard: board('/api/leaderboard?board=devs&'),
    deedsLeaderboard,
    dailyRewardLeaderboard: board('/api/daily-rewards/leaderboard?', signed, (body) => ({ day: body?.day ?? '' })),

    async searchCharacters(text) {
      const found = (await get(`/api/characters/search?${new URLSearchParams({ name: text })}`, signed))?.characters;
      return Array.isArray(found) ? found : [];
    },

    async characterProfile(typed) {
      const asked = typed.trim();
      const body = asked ? await get(`/api/public/characters/${encodeURIComponent(asked)}/sheet`) : null;
      if (typeof body?.name !== 'string') return null;
      return {
        name: body.name,
        cls: body.class,
        classLabel: body.classLabel ?? body.class,
        spec: body.spec ?? '',
        level: body.level ?? 1,
        guild: body.guild ?? null,
        zone: body.zone ?? '',
        skin: body.skin ?? 0,
        realm: body.realm ?? '',
      };
    },

    async deedsRecent() {
      const deeds: unknown = (await get(`/api/characters/${characterId}/deeds-recent`, signed))?.deeds;
      return Array.isArray(deeds) ? deeds.filter((id) => typeof id === 'string').slice(0, RECENT_DEEDS) : null;
    },

    async deedsRarity(): Promise<Record<string, number> | null> {
      const shares: unknown = (await get('/api/deeds/rarity'))?.deeds;
      if (!isRecord(shares)) return null;
      return Object.fromEntries(
        Object.entries(shares).filter((row): row is [string, number] => typeof row[1] === 'number'),
      );
    },

    async guildBankLog() {
      const entries: unknown = (await get(`/api/characters/${characterId}/guild-bank-log`, signed))?.entries;
      return Array.isArray(entries) ? entries : null;
    },

    async dailyRewards() {
      const status = await get('/api/daily-rewards', signed);
      if (!isRecord(status?.eligibility) || !isRecord(status.spin)) throw new Error('daily rewards unavailable');
      return status as DailyRewardStatus;
    },

    async dailyRewardHistory() {
      const history = await get('/api/daily-rewards/history', signed);
      if (!Array.isArray(history?.payouts)) throw new Error('daily reward history unavailable');
      return history as DailyRewardHistory;
    },

    async spinDailyReward() {
      const headers = { ...signed, 'Content-Type': 'application/json' };
      const response = await fetch(apiUrl('/api/daily-rewards/spin', base), { method: 'POST', headers, body: '{}' });
      const body = await response.json().catch(() => ({}));
      if (!response.ok) throw new Error(body?.error ?? 'daily spin unavailable');
      return body as DailyRewardStatus;
    },
  } satisfies Partial<GameWorldQueries>;
}
