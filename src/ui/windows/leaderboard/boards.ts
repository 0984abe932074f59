// The five boards: how each is fetched, and its columns.
import '../../../game/language/en/socialWindows';
import '../../../game/language/en/deedsWindow';
import { titleName } from '../../../game/language/communityText';
import { escapeHtml, textHtml } from '../../../game/language/format';
import type { TextKey } from '../../../game/language/translate';
import type { DeedsSelf } from '../../../game/sim/social/boards';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { LeaderboardPage } from '../../../game/sim/world/views';
import { developerBadge } from '../../../icons/emblems/badges';
import { prestigeEmblem } from '../../../icons/emblems/prestigeEmblem';
import { paintCrownEmblem } from '../../../icons/emblems/singleEmblems';
import { deedsLeaderboardPage, devLeaderboardPage, guildLeaderboardPage, playerLeaderboardPage } from './boardPages';
import { rankedNameHtml, whole } from './rankedName';

const PAGE_SIZE = 50;
const MEDAL_RANKS = 3;
const CROWN = `<img class="lb-crown" src="${paintCrownEmblem(28)}" alt="1" draggable="false">`;

/** Markup, but for the page. */
export interface BoardBody {
  page: LeaderboardPage<unknown>;
  table: string;
  above?: string;
  below?: string;
}

export interface Board {
  tab: TextKey;
  empty: TextKey;
  /** Stands above it whatever the answer. */
  note?: TextKey;
  /** `levelsGoOn` past the last one. */
  load(world: GameWorld, page: number, levelsGoOn: boolean): Promise<BoardBody>;
}

/** Rank 0: he is somewhere else on the board. */
type Ranked = { rank: number; me?: boolean };
type Column<Row> = [label: TextKey, className: string, cell: (row: Row) => string];

const you = ({ me }: Ranked) => (me ? ` <span class="lb-you">(${textHtml('game.leaderboard.you')})</span>` : '');

/** With his prestige in pips. */
function namedWithPips(row: Parameters<typeof rankedNameHtml>[0]): string {
  const pips = row.prestigeRank ? prestigeEmblem(row.prestigeRank, 24) : '';
  return rankedNameHtml(row, 'lb', `<img class="lb-pips" src="${pips}" alt="" draggable="false">`);
}

function tableOf<Row extends Ranked>(rowClass: string, rows: Row[], columns: Column<Row>[]) {
  const line = (classes: string, rank: string, cell: (column: Column<Row>) => string) =>
    `<div class="lb-row ${rowClass} ${classes}"><span class="lb-rank">${rank}</span>${columns
      .map((column) => `<span class="${column[1]}">${cell(column)}</span>`)
      .join('')}</div>`;
  const rankHtml = ({ rank }: Row) => (rank === 1 ? CROWN : rank ? whole(rank) : '—');
  const rowHtml = (row: Row) => {
    const medal = row.rank >= 1 && row.rank <= MEDAL_RANKS ? `lb-top-${row.rank}` : '';
    return line(`${row.me ? 'lb-mine' : ''} ${medal}`, rankHtml(row), ([, , cell]) => cell(row));
  };
  const head = line('lb-head', textHtml('game.leaderboard.rank'), ([label]) => textHtml(label));
  return { table: head + rows.map(rowHtml).join(''), rowHtml };
}

function selfLineHtml({ rank, topPercent, renown }: DeedsSelf): string {
  const values = { rank: whole(rank), percent: whole(topPercent), renown: whole(renown ?? 0) };
  return `<div class="lb-self">${textHtml(`hudChrome.deeds.lbSelf${renown === undefined ? 'Rank' : 'Account'}`, values)}</div>`;
}

export const boards = {
  players: {
    tab: 'hudChrome.leaderboard.tabPlayers',
    empty: 'game.leaderboard.empty',
    async load(world, wanted, levelsGoOn) {
      const page = await world.leaderboard(wanted, PAGE_SIZE);
      const { player, lifetimeXp, prestigeRank, cfg } = world;
      const { name, level, guild, title } = player;
      const viewer = { name, level, guild, title, lifetimeXp, prestigeRank, cls: cfg.playerClass };
      const { rows, standing } = playerLeaderboardPage(page, viewer);
      const virtual: Column<(typeof rows)[number]> = [
        'game.leaderboard.vlevel',
        'lb-number',
        (row) => whole(row.virtualLevel),
      ];
      const { table, rowHtml } = tableOf(`lb-row-players${levelsGoOn ? '' : ' lb-plain-levels'}`, rows, [
        ['game.leaderboard.name', 'lb-name', (row) => namedWithPips(row) + you(row)],
        ['game.leaderboard.level', 'lb-number', (row) => whole(row.level)],
        ...(levelsGoOn ? [virtual] : []),
        ['game.leaderboard.lifetimeXp', 'lb-number', (row) => whole(row.lifetimeXp)],
        ['hudChrome.deeds.lbTitleCol', 'lb-title', (row) => escapeHtml(titleName(row.title))],
      ]);
      return { page, table, below: standing ? `<div class="lb-sticky">${rowHtml(standing)}</div>` : '' };
    },
  },
  guilds: {
    tab: 'hudChrome.leaderboard.tabGuilds',
    empty: 'hudChrome.leaderboard.guildEmpty',
    async load(world, wanted) {
      const page = await world.guildLeaderboard(wanted, PAGE_SIZE);
      const { table } = tableOf('lb-row-guild', guildLeaderboardPage(page, world.player.guild), [
        ['hudChrome.leaderboard.guildName', 'lb-name', (row) => `<b>${escapeHtml(row.name)}</b>`],
        ['hudChrome.leaderboard.members', 'lb-number', (row) => whole(row.memberCount)],
        ['hudChrome.leaderboard.topLevel', 'lb-number', (row) => whole(row.topLevel)],
        ['hudChrome.leaderboard.guildXp', 'lb-number', (row) => whole(row.totalLifetimeXp)],
      ]);
      return { page, table };
    },
  },
  deeds: {
    tab: 'hudChrome.deeds.lbTab',
    empty: 'hudChrome.deeds.lbEmpty',
    note: 'hudChrome.deeds.lbScopeNote',
    async load(world, wanted) {
      const page = await world.deedsLeaderboard(wanted, PAGE_SIZE);
      const realm = (name: string) => ` <span class="lb-realm">${escapeHtml(name)}</span>`;
      const { table } = tableOf('lb-row-deeds', deedsLeaderboardPage(page), [
        ['game.leaderboard.name', 'lb-name', (row) => namedWithPips(row) + you(row) + realm(row.realm)],
        ['hudChrome.deeds.renownLabel', 'lb-number', (row) => whole(row.renown)],
        ['hudChrome.deeds.lbTitleCol', 'lb-title', (row) => escapeHtml(titleName(row.title))],
      ]);
      return { page, table, below: page.self && selfLineHtml(page.self) };
    },
  },
  devs: {
    tab: 'hudChrome.leaderboard.tabDevs',
    empty: 'hudChrome.leaderboard.devEmpty',
    async load(world, wanted) {
      const page = await world.devLeaderboard(wanted, PAGE_SIZE);
      const crest = (url?: string) => (url ? `<img class="lb-dev-badge" src="${url}" alt="" draggable="false">` : '');
      const rows = devLeaderboardPage(page, world.player.githubLogin).map((row) => ({
        ...row,
        badge: developerBadge(row.devTier, 32),
      }));
      const { table } = tableOf('lb-row-dev', rows, [
        [
          'hudChrome.leaderboard.devName',
          'lb-name',
          (row) => `${crest(row.badge?.url)}<b>@${escapeHtml(row.login)}</b>${you(row)}`,
        ],
        ['hudChrome.leaderboard.devTierCol', 'lb-title', (row) => escapeHtml(row.badge?.label ?? '')],
        ['hudChrome.leaderboard.mergedPrs', 'lb-number', (row) => whole(row.mergedPrs)],
      ]);
      return { page, table };
    },
  },
  daily: {
    tab: 'hudChrome.dailyRewards.leaderboard',
    empty: 'hudChrome.dailyRewards.noLeaders',
    async load(world, wanted) {
      const page = await world.dailyRewardLeaderboard(wanted, PAGE_SIZE);
      const { table } = tableOf('lb-daily', page.leaders, [
        ['game.leaderboard.name', 'lb-name', (row) => `<b>${escapeHtml(row.name)}</b>${you(row)}`],
        ['hudChrome.dailyRewards.score', 'lb-number', (row) => whole(row.points)],
      ]);
      const total = textHtml(`hudChrome.dailyRewards.totalPlayer${page.total === 1 ? '' : 's'}`, {
        count: whole(page.total),
      });
      return { page, table, above: `<div class="lb-total">${total}</div>` };
    },
  },
} satisfies Record<string, Board>;

export type BoardName = keyof typeof boards;
