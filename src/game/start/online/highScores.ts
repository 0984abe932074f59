// The start page's list of the realm's best.

import '../../language/en/socialWindows';
import { byId, within } from '../../../ui/kit/elements';
import { rankedNameHtml, whole } from '../../../ui/windows/leaderboard/rankedName';
import { escapeHtml, textHtml } from '../../language/format';
import { registerRelocalizer, translateMarked, unregisterRelocalizer } from '../../language/page';
import type { TextKey } from '../../language/translate';
import type { LeaderboardPage, LeaderboardRow } from '../../sim/world/views';
import { showTopView } from '../screens/topViews';
import { api } from './api';
import { mount, text } from './markup';
import './highScores.css';

const ROWS_SHOWN = 100;
const TOP_RANKS = 3;

const MARKUP = `<section id="highscores-view" class="top-view page-view panel ridge front" hidden>
  ${text('h2', 'nav.highscores', 'class="auth-title"')}
  <div id="hs-leaderboard" tabindex="0"></div>
</section>`;

/** After rank and name. */
const COLUMNS: [label: TextKey, cell: (row: LeaderboardRow) => string][] = [
  ['game.leaderboard.realmCol', ({ realm = '' }) => escapeHtml(realm)],
  ['game.leaderboard.level', ({ level }) => whole(level)],
  ['game.leaderboard.vlevel', ({ virtualLevel }) => whole(virtualLevel)],
  ['game.leaderboard.lifetimeXp', ({ lifetimeXp }) => whole(lifetimeXp)],
];

function headHtml(): string {
  const labels: TextKey[] = ['game.leaderboard.rank', 'game.leaderboard.name', ...COLUMNS.map(([label]) => label)];
  return `<div class="hs-row hs-head">${labels.map((label) => text('span', label)).join('')}</div>`;
}

function rowHtml(row: LeaderboardRow): string {
  const cells = COLUMNS.map(([label, cell]) => `<span data-label="${textHtml(label)}">${cell(row)}</span>`);
  return `<div class="hs-row${row.rank <= TOP_RANKS ? ' hs-top' : ''}"><span>${whole(row.rank)}</span>
    <span class="hs-name">${rankedNameHtml(row, 'hs')}</span>${cells.join('')}</div>`;
}

export async function openHighScores(): Promise<void> {
  if (!document.getElementById('highscores-view')) mount(within(byId('start-screen'), 'main'), MARKUP);
  showTopView('#highscores-view');
  const list = byId('hs-leaderboard');
  const note = (key: TextKey) => text('p', key, 'class="list-note"');
  const show = (markup: string) => {
    list.innerHTML = markup;
    translateMarked(list);
  };
  if (!list.querySelector('.hs-row')) show(note('game.leaderboard.loading'));
  try {
    const { leaders } = await api.call<LeaderboardPage>('GET', `leaderboard?metric=lifetimeXp&pageSize=${ROWS_SHOWN}`);
    const paint = () =>
      show(leaders.length > 0 ? headHtml() + leaders.map(rowHtml).join('') : note('game.leaderboard.empty'));
    paint();
    registerRelocalizer(list.id, paint);
  } catch {
    unregisterRelocalizer(list.id);
    show(note('game.leaderboard.retry'));
  }
}
