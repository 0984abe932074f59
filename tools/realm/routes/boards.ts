// Who is who: the rankings, and the search for a name.
import { isArenaFormat, isRated } from '../../../src/game/content/contests/arenas';
import { clamp } from '../../../src/game/content/shared/formulas';
import { own } from '../../../src/game/content/shared/records';
import { refusals } from '../../../src/game/session/api/refusals';
import type { Boards, PageWish } from '../store/boards';
import { ownCharacter } from './characters';
import { type Call, openRoute, Refusal, route } from './route';

const DEFAULT_PAGE_SIZE = 50;
const LARGEST_PAGE_SIZE = 100;
const MOST_MATCHES = 20;
const CONTEST_LEADERS = 20;

const boardsByName: Record<string, (boards: Boards, realm: string, wish: PageWish, accountId?: number) => object> = {
  players: (boards, realm, wish) => boards.players(realm, wish),
  guilds: (boards, realm, wish) => boards.guilds(realm, wish),
  deeds: (boards, realm, wish, accountId) => boards.deeds(realm, wish, accountId),
  devs: (boards, _realm, wish) => boards.developers(wish),
};

export const pageIn = ({ page, pageSize }: Call['query']): PageWish => ({
  page: Math.floor(Number(page)) || 0,
  pageSize: clamp(Math.floor(Number(pageSize)) || DEFAULT_PAGE_SIZE, 1, LARGEST_PAGE_SIZE),
});

export const boardRoutes = [
  openRoute('GET leaderboard', null, ({ query, store, account, realm }) => {
    const read = own(boardsByName, query.board ?? 'players');
    if (!read) throw new Refusal(404, refusals.notFound);
    return read(store.boards, realm.name, pageIn(query), account?.id);
  }),

  openRoute('GET arena/leaderboard', null, ({ query, store, realm }) => {
    const { format = '1v1' } = query;
    if (!isArenaFormat(format)) throw new Refusal(404, refusals.notFound);
    return { leaders: isRated(format) ? store.boards.contest(realm.name, `arena_${format}`, CONTEST_LEADERS) : [] };
  }),

  openRoute('GET battleground/leaderboard', null, ({ store, realm }) => ({
    leaders: store.boards.contest(realm.name, 'battleground', CONTEST_LEADERS),
  })),

  route('GET characters/:id/standing', null, (call) =>
    call.store.boards.standing(ownCharacter(call, call.params.id).id),
  ),

  route('GET characters/search', null, ({ query, store, realm }) => {
    const start = query.name?.trim() ?? '';
    const isName = start !== '' && !start.includes('\0');
    return { characters: isName ? store.people.beginningWith(realm.name, start, MOST_MATCHES) : [] };
  }),
];
