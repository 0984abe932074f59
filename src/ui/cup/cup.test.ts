// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest';
import type { ValeCupInfo, VcupMatchView, VcupRosterRow } from '../../game/sim/world/views';
import { createDomWriter } from '../kit/createDomWriter';
import { CardDuelPanel } from '../windows/cardDuel/cardDuelPanel';
import { find, MARKUP, openOver, textsOf } from '../windows/testHud';
import { ValeCupQueueWindow } from '../windows/valecup/valeCupQueueWindow';
import { valeCupBriefingModel, valeCupIndicatorModel, valeCupMatchModel, valeCupSpectatorModel } from './cupModels';
import { ValeCupBets } from './valeCupBets';
import { ValeCupBriefing } from './valeCupBriefing';
import { ValeCupMatchHud } from './valeCupMatchHud';

const player = (pid: number, more: Partial<VcupRosterRow> = {}): VcupRosterRow => ({
  pid,
  name: `${MARKUP}${pid}`,
  role: 'allrounder' as const,
  me: false,
  bot: true,
  ready: false,
  ...more,
});

const match: VcupMatchView = {
  id: 4,
  phase: 'briefing',
  rated: false,
  practice: true,
  countdown: 0,
  timeLeft: 307,
  golden: false,
  scoreA: 0,
  scoreB: 0,
  nationA: 'vale',
  nationB: 'vale',
  awayPalette: true,
  team: 'A',
  teamA: [player(1, { me: true, bot: false }), player(2, { ready: true })],
  teamB: [player(3, { ready: true }), player(4, { ready: true }), player(5, { ready: true })],
  ballId: 9,
  kickoffTeam: 'A',
  holderPid: null,
  briefingLeft: 29.2,
  iAmReady: false,
  bets: { poolA: 0, poolB: 0, open: true, mySide: null, myStake: 0, count: 0 },
  origin: { x: 0, z: 0 },
};

const idle: ValeCupInfo = {
  standing: { wins: 1, losses: 2, draws: 3 },
  queued: false,
  bracket: null,
  nation: null,
  role: 'allrounder',
  position: 0,
  queueSizes: { 1: 0, 2: 0, 3: 2, 4: 0, 5: 0 },
  deserterFor: 0,
  match: null,
  spectate: null,
  betRecord: { wins: 0, losses: 0, net: 0 },
  live: { id: 4, nationA: 'ogre', nationB: 'moon', scoreA: 2, scoreB: 1, bracket: 3, clock: 65.9 },
  board: [{ name: MARKUP, wins: 3 }],
  guildBoard: [{ name: MARKUP, wins: 3, losses: 1 }],
  myGuild: MARKUP,
  guildStanding: { wins: 0, losses: 0 },
  practicing: [MARKUP],
};

const deps = { writers: createDomWriter(), layer: () => document.body };

vi.mock('../../icons/images', () => ({ iconImageUrl: (_kind: string, id: string) => `icon:${id}` }));

beforeEach(() => document.body.replaceChildren());

it('the book of fixtures queues only who may, and follows the queue that he is in', () => {
  const world = {
    cupInfo: idle,
    playerId: 1,
    partyInfo: null as object | null,
    vcupQueueJoin: vi.fn(),
    vcupSetRole: vi.fn(),
  };
  const book = openOver(ValeCupQueueWindow, world);
  const queue = () => find<HTMLButtonElement>('[data-act=queue]');
  expect(document.querySelector('img:not(.vcup-rose)')).toBeNull();
  expect(queue().disabled).toBe(true);
  find('[data-nation=moon]').click();
  find('[data-bracket="2"]').click();
  world.partyInfo = { leader: 7, members: [{}, {}, {}] };
  book.render();
  expect(queue().disabled).toBe(true);
  world.partyInfo = { leader: 1, members: [{}, {}] };
  book.render();
  queue().click();
  expect(world.vcupQueueJoin).toHaveBeenCalledWith(2, 'moon', 'allrounder', true);

  world.cupInfo = { ...idle, queued: true, bracket: 3, nation: 'ogre', position: 2 };
  book.render();
  expect(find('[data-bracket="3"]').getAttribute('aria-pressed')).toBe('true');
  expect(find<HTMLButtonElement>('[data-nation=vale]').disabled).toBe(true);
  find('[data-role=keeper]').click();
  expect(world.vcupSetRole).toHaveBeenCalledWith('keeper');
});

it('the briefing counts who is ready, and asks only once', () => {
  const onReady = vi.fn();
  const briefing = new ValeCupBriefing({ ...deps, onReady });
  const show = (change: Partial<VcupMatchView>) =>
    briefing.update(valeCupBriefingModel({ ...idle, match: { ...match, ...change } }));
  show({});
  expect(document.querySelector('img[src=x]')).toBeNull();
  expect(textsOf('[data-count], [data-whistle]')).toEqual(['4 of 5 ready', 'The whistle blows in 30s.']);
  expect(document.activeElement).toBe(find('[data-ready]'));
  find('[data-ready]').click();
  show({ iAmReady: true, bets: { ...match.bets, poolA: 1, poolB: 2 } });
  find('[data-ready]').click();
  expect(onReady).toHaveBeenCalledOnce();
  expect(find('[data-bets]').textContent).toMatch(/33% \/ 67%/);
  show({ phase: 'countdown' });
  expect(find('#vcup-briefing').style.display).toBe('none');
});

it('who is writing when his match is found writes on, and only then is asked whether he is ready', () => {
  const duel = openOver(CardDuelPanel, { cardMinigameInfo: { queued: true, available: true, match: null } });
  duel.close();
  const field = document.body.appendChild(document.createElement('textarea'));
  field.focus();
  duel.onEvent({ type: 'cardDuelMatchStart', pid: 1 });
  expect([duel.isOpen, document.activeElement]).toEqual([true, field]);
  const briefing = new ValeCupBriefing({ ...deps, onReady() {} });
  const update = () => briefing.update(valeCupBriefingModel({ ...idle, match }));
  update();
  expect(document.activeElement).toBe(field);
  field.blur();
  update();
  expect(document.activeElement).toBe(find('[data-ready]'));
});

it('in the stands one bets on one side only, and reads what it pays', () => {
  const onBet = vi.fn();
  const bets = new ValeCupBets({ ...deps, onBet });
  const show = (change: Partial<VcupMatchView['bets']>) => {
    const spectate = { ...match, team: null, bets: { ...match.bets, ...change } };
    bets.update(valeCupSpectatorModel({ ...idle, spectate }));
  };
  show({});
  expect(textsOf('[data-pct-a], [data-pct-b], [data-odds-A]')).toEqual(['50%', '50%', '–']);
  find('[data-back=A]').click();
  expect(onBet).toHaveBeenCalledWith('A', 100);
  show({ poolA: 100, poolB: 300, mySide: 'A', myStake: 100 });
  expect(find('[data-odds-A]').textContent).toBe('×4');
  find('[data-back=B]').click();
  expect(onBet).toHaveBeenCalledOnce();
});

it.each([
  [{ phase: 'active' }, '5:07', ''],
  [{ phase: 'active', timeLeft: 9, golden: true }, '0:09', 'GOLDEN GOAL'],
  [{ phase: 'goal' }, '5:07', 'GOAL!'],
  [{ phase: 'countdown', countdown: 3 }, '5:07', 'Kickoff in 3'],
] as [Partial<VcupMatchView>, string, string][])('the board tells of %o', (change, clock, phase) => {
  new ValeCupMatchHud(deps).update(valeCupMatchModel({ ...idle, match: { ...match, ...change } }));
  expect(textsOf('#vcup-match-hud time, #vcup-match-hud strong')).toEqual([clock, phase]);
});

it('the chip tells of the queue first, then of the match near by, and of nothing to who plays', () => {
  const queued = { ...idle, queued: true, bracket: 3 as const, position: 1 };
  const kinds = [
    valeCupIndicatorModel(queued, true),
    valeCupIndicatorModel(idle, true),
    valeCupIndicatorModel(idle, false),
    valeCupIndicatorModel({ ...queued, match }, true),
  ].map(({ kind }) => kind);
  expect(kinds).toEqual(['queued', 'live', 'hidden', 'hidden']);
});

it('the cards are put away behind who walks off from the table, unless he waits for somebody or plays', () => {
  const match = { hand: [7], opponent: { pid: 2, name: 'Wenna' } };
  const world = {
    player: { pos: { x: 0, z: 12 } },
    entities: new Map([[5, { pos: { x: 0, z: 0 } }]]),
    cardMinigameInfo: { queued: true, available: true, match: null },
  };
  const panel = openOver(CardDuelPanel, world);
  panel.close();
  panel.open(5);
  expect(panel.isOpen).toBe(true);
  world.cardMinigameInfo = { queued: false, available: true, match: match as never };
  panel.refreshIfChanged();
  expect(panel.isOpen).toBe(true);
  world.cardMinigameInfo.match = null;
  panel.refreshIfChanged();
  expect(panel.isOpen).toBe(false);
});

it('a card is played once a round, and both lie open when it is over', () => {
  const duel = { hand: [7, 7, 2, 10], deckCount: 16, discardCount: 0, myRounds: 0, opponentRounds: 0 };
  const info = {
    queued: false,
    available: true,
    match: { ...duel, opponent: { pid: 2, name: MARKUP }, waitingOnOpponent: false },
  };
  const world = { cardMinigameInfo: info, playCardInDuel: vi.fn() };
  const panel = openOver(CardDuelPanel, world);
  expect(document.querySelector('img')).toBeNull();
  find('[data-play="7"]').click();
  expect(world.playCardInDuel).toHaveBeenCalledWith(7);
  world.cardMinigameInfo = { ...info, match: { ...info.match, waitingOnOpponent: true } };
  panel.render();
  expect(document.querySelectorAll('[data-play]:not(:disabled)')).toHaveLength(0);
  panel.onEvent({ type: 'cardRoundResolved', mine: 7, theirs: 10, outcome: 'lose', reshuffled: false, pid: 1 });
  expect(textsOf('.cd-table .cd-face b:first-child, .cd-line')).toEqual(['7', '10', 'The round is lost']);

  // He had lost a round before the page was opened anew: the last one makes two.
  world.cardMinigameInfo = { ...info, match: { ...info.match, opponentRounds: 1 } };
  panel.render();
  world.cardMinigameInfo = { ...info, match: null as never };
  panel.onEvent({ type: 'cardRoundResolved', mine: 2, theirs: 9, outcome: 'lose', reshuffled: false, pid: 1 });
  panel.onEvent({ type: 'cardDuelMatchEnd', won: false, pid: 1 });
  expect(document.querySelectorAll('.cd-score .won')).toHaveLength(2);
});

it.each([
  ['You forfeit the Card Duel.', { won: false }],
  ['Your opponent forfeited the Card Duel. You win!', { won: true }],
  ['The Card Duel ends without a winner.', null],
])('an abandoned duel leaves the table with: %s', (sentence, end) => {
  vi.useFakeTimers();
  const duel = { hand: [7], deckCount: 16, discardCount: 0, myRounds: 1, opponentRounds: 0, waitingOnOpponent: false };
  const match = { ...duel, opponent: { pid: 2, name: 'Wenna' } };
  const world = { cardMinigameInfo: { queued: false, available: true, match } };
  const panel = openOver(CardDuelPanel, world);
  world.cardMinigameInfo = { ...world.cardMinigameInfo, match: null as never };
  panel.render();
  if (end) panel.onEvent({ type: 'cardDuelMatchEnd', pid: 1, ...end });
  expect([textsOf('.cd-line'), document.querySelector('[data-play], [data-forfeit]')]).toEqual([[sentence], null]);
  vi.runAllTimers();
  expect(textsOf('[data-join]')).toEqual(['Sit down to a duel']);

  // The next one ends behind the closed window.
  world.cardMinigameInfo = { ...world.cardMinigameInfo, match };
  panel.render();
  panel.close();
  world.cardMinigameInfo = { ...world.cardMinigameInfo, match: null as never };
  if (end) panel.onEvent({ type: 'cardDuelMatchEnd', pid: 1, ...end });
  vi.runAllTimers();
  panel.open();
  expect(textsOf('.cd-line')).toEqual([]);
  vi.useRealTimers();
});
