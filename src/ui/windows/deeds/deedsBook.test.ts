import { expect, it } from 'vitest';
import { type Deed, deeds, title } from '../../../game/content/deeds/deed';
import { deedsBookModel, summarizeDeedUnlocks } from './deedsBook';

const KILLS = { kind: 'stat', stat: 'kills' } as const;
const rows: Deed[] = [
  ...deeds('combat', [
    ['few', 'Few', 'x', 5, { ...KILLS, count: 10 }],
    ['many', 'Many', 'x', 10, { ...KILLS, count: 100 }, title],
    ['feat', 'Feat', 'x', 10, { ...KILLS, count: 50 }, { feat: true }],
  ]),
  ...deeds('hidden', [['secret', 'Secret', 'x', 5, { ...KILLS, count: 1000 }, { hidden: true }]]),
];
const table = Object.fromEntries(rows.map((deed) => [deed.id, deed]));

const bookOf = (deedsEarned: [string, string][], more: Partial<Parameters<typeof deedsBookModel>[0]> = {}) =>
  deedsBookModel({
    deedsEarned: new Map(deedsEarned),
    deedStats: { counters: { kills: 20 }, itemsDiscovered: new Set(), visited: new Set(), dungeonClears: new Map() },
    renown: 5,
    activeTitle: null,
    activeBorder: null,
    deeds: table,
    order: rows.map(({ id }) => id),
    category: 'combat',
    filter: 'all',
    search: '',
    watched: new Set(),
    searchText: (id) => id,
    recentOrder: null,
    sessionUnlocks: [],
    focusDeedId: null,
    ...more,
  });

it('the book counts what is shown, and keeps secrets until they are earned', () => {
  const book = bookOf([['few', '2026-01-01']]);
  expect(book.entries.map(({ id, earned, progress }) => [id, earned, progress?.current])).toEqual([
    ['few', true, undefined],
    ['many', false, 20],
    ['feat', false, 20],
  ]);
  expect(book.summary).toMatchObject({ earned: 1, visibleTotal: 2, completion: 0.5, nearest: [{ id: 'many' }] });
  expect(bookOf([['secret', '']], { category: 'exploration' }).entries).toMatchObject([
    { id: 'secret', hiddenBadge: true },
  ]);
});

it('the newest come first, and a title that is worn is marked', () => {
  const earned: [string, string][] = [
    ['few', '2026-01-02'],
    ['many', '2026-01-01'],
  ];
  const { summary, titles } = bookOf(earned, { sessionUnlocks: ['many'], activeTitle: 'many' });
  expect(summary.recent.map(({ id }) => id)).toEqual(['many', 'few']);
  expect(titles).toEqual([
    { id: null, active: false },
    { id: 'many', active: true },
  ]);
});

it('a batch of unlocks is told by its last, and what lies in the past only by its number', () => {
  expect(
    summarizeDeedUnlocks(
      [{ deedId: 'few' }, { deedId: 'feat', retro: true }, { deedId: 'many' }, { deedId: 'x' }],
      table,
    ),
  ).toEqual({
    logIds: ['few', 'many'],
    bannerId: 'many',
    titleHintIds: ['many'],
    borderHintIds: [],
    playSound: true,
    retroCount: 1,
  });
});
