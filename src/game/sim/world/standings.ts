// Views that are put together from players' records, afresh at every read.
import { clamp, levelForXp } from '../../content/shared/formulas';
import { isBot } from './playerRecord';
import type { LeaderboardPage } from './views';
import type { WorldContext } from './worldContext';

export function pageOf<Row>(rows: Row[], wanted = 0, size = 50): LeaderboardPage<Row> {
  const pageSize = Math.max(1, Math.floor(size) || 1);
  const pageCount = Math.max(1, Math.ceil(rows.length / pageSize));
  const page = clamp(Math.floor(wanted) || 0, 0, pageCount - 1);
  return { leaders: rows.slice(page * pageSize, (page + 1) * pageSize), page, pageCount, total: rows.length, pageSize };
}

export function leaderboardPage(ctx: WorldContext, page?: number, size?: number): LeaderboardPage {
  const players = [...ctx.players.keys()].flatMap((pid) => ctx.resolve(pid) ?? []).filter(({ meta }) => !isBot(meta));
  players.sort(
    (a, b) => b.meta.lifetimeXp - a.meta.lifetimeXp || b.e.level - a.e.level || a.meta.name.localeCompare(b.meta.name),
  );
  const rows = players.map(({ meta: { name, cls, lifetimeXp, prestigeRank, activeTitle }, e }, index) => ({
    rank: index + 1,
    name,
    cls,
    level: e.level,
    virtualLevel: levelForXp(lifetimeXp),
    lifetimeXp,
    prestigeRank,
    title: activeTitle,
    ...(e.guild && { guild: e.guild }),
  }));
  return pageOf(rows, page, size);
}
