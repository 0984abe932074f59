// The rankings. Each walks one index to find who is on the page, and reads the rows of those alone.
import { developerTiers, tierFor } from '../../../src/game/content/community/tiers';
import { clamp, levelForXp } from '../../../src/game/content/shared/formulas';
import type { DeedsPage, DeedsRow, DeveloperRow, GuildRow } from '../../../src/game/sim/social/boards';
import type { LeaderboardPage, LeaderboardRow, ValeCupInfo } from '../../../src/game/sim/world/views';
import type { Database, SqlValue } from './database';

export interface ContestLeader {
  name: string;
  class: string;
  level: number;
  rating: number;
  wins: number;
  losses: number;
  draws: number;
}

type CupWinner = ValeCupInfo['board'][number];

/** What the fields of a saved standing begin with. */
const LADDER_FIELDS = { arena_1v1: 'arena', arena_2v2: 'arena2v2', battleground: 'bg' } as const;

export interface PageWish {
  page: number;
  pageSize: number;
}

/** Each realm has boards of its own. All begin with its name, as their indexes do. */
const PLAYERS = 'FROM characters INDEXED BY players_board WHERE realm = ? AND in_good_standing';
const BY_EXPERIENCE = 'ORDER BY lifetime_xp DESC, level DESC, name_key';
const RENOWNED =
  'FROM characters INDEXED BY deeds_board WHERE realm = ? AND in_good_standing AND most_renowned AND renown > 0';
const BY_RENOWN = 'ORDER BY renown DESC, id';
const DEVELOPERS = `FROM accounts INDEXED BY developers_board
  WHERE merged_prs > 0 AND github_login IS NOT NULL AND deactivated_at IS NULL AND banned_at IS NULL`;
const GUILD_TOTALS = `SELECT guild_id, count(*) AS memberCount, sum(lifetime_xp) AS totalLifetimeXp, max(level) AS topLevel
  FROM characters INDEXED BY guild_members WHERE guild_id IS NOT NULL AND realm = ? AND in_good_standing GROUP BY guild_id`;

export class Boards {
  constructor(private readonly db: Database) {}

  players(realm: string, wish: PageWish): LeaderboardPage {
    const { leaders, ...page } = this.page<LeaderboardRow>(
      wish,
      [realm],
      PLAYERS,
      `SELECT name, realm, class AS cls, level, lifetime_xp AS lifetimeXp, prestige_rank AS prestigeRank,
       active_title AS title, (SELECT name FROM guilds WHERE id = guild_id) AS guild
       FROM characters WHERE id IN (SELECT id ${PLAYERS} ${BY_EXPERIENCE} LIMIT ? OFFSET ?) ${BY_EXPERIENCE}`,
    );
    const shown = (row: LeaderboardRow) => ({
      ...row,
      guild: row.guild ?? undefined,
      virtualLevel: levelForXp(row.lifetimeXp),
    });
    return { ...page, leaders: leaders.map(shown) };
  }

  /** His place on the players' board; 0 when he isn't on it. */
  standing(characterId: number): { rank: number; total: number } {
    const rank = this.db.count(
      `SELECT count(*) AS count FROM characters AS own, characters AS other INDEXED BY players_board
       WHERE own.id = ? AND other.realm = own.realm AND own.in_good_standing AND other.in_good_standing
       AND (other.lifetime_xp, other.level, own.name_key) >= (own.lifetime_xp, own.level, other.name_key)`,
      characterId,
    );
    const { realm } = this.db.one<{ realm: string }>('SELECT realm FROM characters WHERE id = ?', characterId) ?? {};
    return { rank, total: this.total(PLAYERS, [realm ?? null]) };
  }

  guilds(realm: string, wish: PageWish): LeaderboardPage<GuildRow> {
    return this.page(
      wish,
      [realm],
      'FROM guilds WHERE EXISTS (SELECT 1 FROM characters WHERE guild_id = guilds.id AND realm = ? AND in_good_standing)',
      `SELECT name, memberCount, totalLifetimeXp, topLevel FROM (${GUILD_TOTALS}) JOIN guilds ON id = guild_id
       ORDER BY totalLifetimeXp DESC, name_key LIMIT ? OFFSET ?`,
    );
  }

  deeds(realm: string, wish: PageWish, accountId?: number): DeedsPage {
    const page = this.page<DeedsRow>(
      wish,
      [realm],
      RENOWNED,
      `SELECT name, realm, class AS cls, level, renown, active_title AS title
       FROM characters WHERE id IN (SELECT id ${RENOWNED} ${BY_RENOWN} LIMIT ? OFFSET ?) ${BY_RENOWN}`,
    );
    const own = this.db.one<{ id: number; renown: number }>(
      `SELECT id, renown FROM characters
       WHERE account_id = ? AND realm = ? AND in_good_standing AND most_renowned AND renown > 0`,
      accountId ?? null,
      realm,
    );
    if (!own) return page;
    const { id, renown } = own;
    const rank = this.db.count(`SELECT count(*) AS count ${RENOWNED} AND (renown, ?) >= (?, id)`, realm, id, renown);
    return { ...page, self: { rank, renown, topPercent: Math.ceil((100 * rank) / page.total) } };
  }

  /** The best of all who have fought in that bracket. */
  contest(realm: string, ladder: keyof typeof LADDER_FIELDS, most: number): ContestLeader[] {
    const field = LADDER_FIELDS[ladder];
    const kept = (name: string) => `coalesce(json_extract(saved, '$.${field}${name}'), 0)`;
    return this.db.all<ContestLeader>(
      `SELECT name, class, level, ${ladder}_rating AS rating,
       ${kept('Wins')} AS wins, ${kept('Losses')} AS losses, ${kept('Draws')} AS draws
       FROM characters INDEXED BY ${ladder}_ladder WHERE realm = ? AND in_good_standing AND ${ladder}_rating IS NOT NULL
       ORDER BY ${ladder}_rating DESC, name_key LIMIT ?`,
      realm,
      most,
    );
  }

  cupWinners(realm: string, most: number): CupWinner[] {
    return this.db.all<CupWinner>(
      `SELECT name, cup_wins AS wins FROM characters INDEXED BY cup_winners
       WHERE realm = ? AND in_good_standing AND cup_wins IS NOT NULL ORDER BY cup_wins DESC, name_key LIMIT ?`,
      realm,
      most,
    );
  }

  developers(wish: PageWish): LeaderboardPage<DeveloperRow> {
    const { leaders, ...page } = this.page<DeveloperRow>(
      wish,
      [],
      DEVELOPERS,
      `SELECT github_login AS login, merged_prs AS mergedPrs ${DEVELOPERS} ORDER BY merged_prs DESC, github_login LIMIT ? OFFSET ?`,
    );
    return { ...page, leaders: leaders.map((row) => ({ ...row, devTier: tierFor(developerTiers, row.mergedPrs) })) };
  }

  private total(from: string, of: SqlValue[]): number {
    return this.db.count(`SELECT count(*) AS count ${from}`, ...of);
  }

  /** Both statements take what is in `of`, and `select` then a limit and an offset. A page beyond the last is the last. */
  private page<Row>(
    { page: wanted, pageSize }: PageWish,
    of: SqlValue[],
    from: string,
    select: string,
  ): LeaderboardPage<Row> {
    const total = this.total(from, of);
    const pageCount = Math.max(1, Math.ceil(total / pageSize));
    const page = clamp(wanted, 0, pageCount - 1);
    const rows = this.db.all<Row>(select, ...of, pageSize, page * pageSize);
    const leaders = rows.map((row, index) => ({ ...row, rank: page * pageSize + index + 1 }));
    return { leaders, page, pageCount, total, pageSize };
  }
}
