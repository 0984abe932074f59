// @vitest-environment happy-dom
import { readFileSync } from 'node:fs';
import { expect, it, vi } from 'vitest';
import { HudNavigation } from '../../../ui/gamepad/hudNavigation';
import { focusNextPane } from '../../../ui/hud/focusPanes';
import type { HudController } from '../../../ui/hud/hudController';
import { switchLanguage } from '../../language/page';
import type { Character, NewsEntry, Realm } from '../../session/api/records';
import { parseLastCharacter } from '../arrival/resumeMarker';
import { passwordChangeRefusal } from './account/accountForms';
import { api } from './api';
import { showCharactersCreated } from './charactersCreated';
import { showReconnectingOverlay } from './connectionOverlays';
import { fillNewsFeed } from './news';
import { fillRealmList, realmPopulation } from './roster/realmList';
import { figureOf, sortCharacters } from './roster/rosterModel';
import { handleSessionEnded } from './signedIn';

it.each([
  [false, 3, 0, 'offline'],
  [true, 80, 80, 'full'],
  [true, 80, 0, 'high'],
  [true, 15, 200, 'med'],
  [true, 14, 200, 'low'],
])('rates a realm (online %s, %i of %i) as %s', (online, players, cap, cls) =>
  expect(realmPopulation(online, players, cap).cls).toBe(cls),
);

it('recommends the quietest realm that is online, whichever game it plays', async () => {
  document.body.innerHTML = '<div id="realm-list"></div>';
  const players = { Busy: 9, Quiet: 2, Down: 0 };
  const realms = Object.keys(players).map(
    (name): Realm => ({
      name,
      url: name,
      type: 'Normal',
      profile: name === 'Quiet' ? 'kal7-gameplay-port' : 'qel-classic',
    }),
  );
  vi.spyOn(api, 'realmStatus').mockImplementation(async (url) => ({
    online: url !== 'Down',
    players: players[url as keyof typeof players],
    cap: 0,
  }));
  await fillRealmList({ current: '', realms, characters: {} });
  const marked = document.querySelectorAll('.realm-row:has(.realm-recommended:not([hidden]))');
  expect(Array.from(marked, (row) => row.getAttribute('data-name'))).toEqual(['Quiet']);
});

it('sorts a roster by its key, then by name as a reader would, and leaves the list alone', () => {
  const roster = Object.freeze([
    { id: 1, name: 'Bryn', level: 10, lastPlayedAt: 5 },
    { id: 2, name: 'anya', level: 10, lastPlayedAt: null },
    { id: 3, name: 'Zed', level: 11, lastPlayedAt: 2 },
  ]) as Character[];
  const order = (['level', 'name', 'recent'] as const).map((mode) => sortCharacters(roster, mode).map(({ id }) => id));
  expect(order.map((ids) => ids.join(''))).toEqual(['321', '213', '132']);
});

it('shows a character with empty hands as such, not with what his class starts with', () => {
  const figure = figureOf({ class: 'warrior', appearance: null, equipped: {} } as Character);
  expect([figure.mainhand, figure.offhand]).toEqual([null, null]);
});

it('reads a resume marker only when all of it is sound', () => {
  const sound = { characterId: 7, realm: 'Eastbrook', savedAt: 1 };
  expect(parseLastCharacter(JSON.stringify({ ...sound, more: 1 }))).toEqual({ ...sound, attempts: 0 });
  const faults = [{ characterId: 0 }, { characterId: 1.5 }, { characterId: '7' }, { realm: '' }, { attempts: -1 }];
  for (const text of ['{', ...faults.map((fault) => JSON.stringify({ ...sound, ...fault }))])
    expect(parseLastCharacter(text)).toBeNull();
});

it.each([
  ['', 'abcdef', 'abcdef', 'errCurrentRequired'],
  ['old one', 'abcde', 'abcde', 'errPasswordShort'],
  ['old one', 'abcdef', 'abcdeg', 'errPasswordConfirm'],
  ['old one', 'old one', 'old one', 'errPasswordUnchanged'],
])('refuses the password change "%s" → "%s", "%s"', (current, wanted, again, key) =>
  expect(passwordChangeRefusal(current, wanted, again)).toBe(`hudChrome.account.${key}`),
);

it('counts characters from a fresh cache without asking, and from a stale one when asking fails', async () => {
  document.body.innerHTML = '<b class="js-stat-characters">-</b>';
  const ask = vi.spyOn(api, 'projectStats').mockRejectedValue(new TypeError('Failed to fetch'));
  for (const [count, timestamp, asked] of [
    [12, Date.now(), 0],
    [9, 0, 1],
  ]) {
    localStorage.setItem('qel_project_stats', JSON.stringify({ characters_created: count, timestamp }));
    await showCharactersCreated();
    expect([document.body.textContent, ask.mock.calls.length]).toEqual([String(count), asked]);
  }
});

it('writes the news in the language that is chosen while they are read, and counts them as seen once', async () => {
  document.body.innerHTML = '<div id="news-feed"></div>';
  const feed = document.body.firstElementChild as HTMLElement;
  const release: NewsEntry = { name: 'Two', tag: 'v2', body: '', publishedAt: '2026-05-04T00:00:00Z' };
  vi.spyOn(api, 'releases').mockResolvedValue([release]);
  localStorage.setItem('qel_news_seen', '2026-01-01');
  await fillNewsFeed(feed);
  const shown = () => [feed.querySelector('time')?.textContent, feed.querySelectorAll('.news-badge').length];
  expect(shown()).toEqual(['May 4, 2026', 1]);
  await switchLanguage('de_DE');
  expect(shown()).toEqual(['04.05.2026', 1]);
  await switchLanguage('en');
});

it.each([
  ['old', null],
  ['new', '{"token":"new"}'],
])('forgets a session that the realm has ended, but none that another tab has begun since: "%s"', (token, left) => {
  [, document.body.innerHTML] = readFileSync('index.html', 'utf8').split(/<\/?body[^>]*>/);
  localStorage.setItem('qel_session', JSON.stringify({ token }));
  api.token = 'old';
  handleSessionEnded();
  expect([api.token, localStorage.getItem('qel_session')]).toEqual(['', left]);
});

it('has a way out for keys and pad alike while it looks for the realm', () => {
  vi.useFakeTimers();
  document.body.innerHTML = '<canvas id="game-canvas" tabindex="-1"></canvas><div id="prompt-stack"></div>';
  const hud = { world: () => ({ player: { ghost: false } }), openWindows: () => [] };
  const pad = new HudNavigation(hud as unknown as HudController);
  showReconnectingOverlay(1, 9, Date.now());
  vi.advanceTimersByTime(1000);
  const leave = document.querySelector('#reconnect-overlay button');
  focusNextPane();
  expect(document.activeElement).toBe(leave);
  expect(pad.answerWaiting()).toBe(true);
  vi.useRealTimers();
});
