// From a board's answer to what is shown of it.
import { levelForXp } from '../../../game/content/shared/formulas';
import type { DeedsPage, DeveloperRow, GuildRow } from '../../../game/sim/social/boards';
import type { LeaderboardPage, LeaderboardRow } from '../../../game/sim/world/views';

export interface Pager {
  page: number;
  pageCount: number;
  prevDisabled: boolean;
  nextDisabled: boolean;
}

/** The viewer's own line, for a page that he isn't on. */
export type Standing = Omit<LeaderboardRow, 'rank' | 'virtualLevel'>;

export function pagerOf({ page, pageCount }: LeaderboardPage<unknown>): Pager | null {
  return pageCount > 1 ? { page, pageCount, prevDisabled: page <= 0, nextDisabled: page >= pageCount - 1 } : null;
}

const marked = <Row>(rows: Row[], isMine: (row: Row) => boolean) => rows.map((row) => ({ ...row, me: isMine(row) }));

export function playerLeaderboardPage({ leaders }: LeaderboardPage, viewer: Standing) {
  const rows = marked(leaders, ({ name }) => name === viewer.name);
  const standing = { ...viewer, rank: 0, virtualLevel: levelForXp(viewer.lifetimeXp), me: true };
  return { rows, standing: rows.some(({ me }) => me) ? null : standing };
}

export const guildLeaderboardPage = ({ leaders }: LeaderboardPage<GuildRow>, ownGuild: string) =>
  marked(leaders, ({ name }) => name === ownGuild);

export const deedsLeaderboardPage = ({ leaders, self }: DeedsPage) =>
  marked(leaders, ({ rank }) => rank === self?.rank);

export const devLeaderboardPage = ({ leaders }: LeaderboardPage<DeveloperRow>, ownLogin: string | undefined) =>
  marked(leaders, ({ login }) => login.toLowerCase() === ownLogin?.toLowerCase());
