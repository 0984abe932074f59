// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { soundEffects } from '../../../game/audio/soundEffects';
import type {
  ArenaInfoView,
  BattlegroundFighterView,
  BattlegroundInfoView,
  BattlegroundMatchView,
} from '../../../game/sim/world/views';
import type { HudServices } from '../../hud/services';
import { createDomWriter } from '../../kit/createDomWriter';
import { ModalFocusStack } from '../../kit/focus';
import { pvpTabStrip } from '../../windows/pvp/pvpModels';
import { PvpPanel } from '../../windows/pvp/pvpPanel';
import { BattlegroundHud } from './battlegroundHud';
import { battlegroundOfferModel, battlegroundResultBanner, battlegroundScoreModel } from './fieldModels';
import { killLineHtml } from './killFeed';
import { BattlegroundScoreboard } from './scoreboard';

vi.mock('../../../game/audio/soundEffects', () => ({ soundEffects: { duelChallenge: vi.fn(), click: vi.fn() } }));

const NASTY = '<b>Osk</b>';
const fighter = (pid: number, team: 0 | 1, name = `P${pid}`): BattlegroundFighterView => ({
  pid,
  team,
  name,
  cls: 'mage',
  carrying: false,
  dead: false,
  kills: 0,
  deaths: 0,
  captures: 0,
  assists: 0,
});
const home = { state: 'home', carrierPid: null, carrierName: null, carrierTeam: null } as const;
const match: BattlegroundMatchView = {
  state: 'active',
  myTeam: 1,
  capsToWin: 3,
  scores: [1, 2],
  flags: [home, { ...home, state: 'carried' }],
  players: [fighter(4, 1), fighter(2, 0, NASTY)],
  countdown: 0,
  timeLeft: 249.9,
  waveIn: [3, 4],
  respawnIn: 0,
  winner: null,
};
const info = (changes: Partial<BattlegroundMatchView>) =>
  ({ match: { ...match, ...changes }, proposal: null }) as unknown as BattlegroundInfoView;

it('the board opens at the end, and a press beside it closes it until the next match', () => {
  const board = new BattlegroundScoreboard(() => document.body, createDomWriter());
  const show = (changes: Partial<BattlegroundMatchView>) => board.update(battlegroundScoreModel(info(changes), 4));
  show({});
  const root = document.getElementById('bg-scoreboard') as HTMLElement;
  const text = (selector: string) => root.querySelector(selector)?.textContent;
  expect([text('.bg-clock'), text('.bg-score.azure'), root.querySelectorAll('.bg-name b').length]).toEqual([
    '4:09',
    '2',
    0,
  ]);
  expect(text('.bg-roster.crimson .bg-name')).toContain(NASTY);
  show({ state: 'ended', winner: 1, countdown: 11.2 });
  expect([root.classList.contains('expanded'), text('.bg-result')]).toEqual([true, 'Victory!']);
  document.body.dispatchEvent(new Event('pointerdown', { bubbles: true }));
  show({ state: 'ended', winner: 1, countdown: 10 });
  expect(root.classList.contains('expanded')).toBe(false);
  board.update(battlegroundScoreModel(null, 4));
  show({ state: 'ended', winner: 0 });
  expect([root.classList.contains('expanded'), text('.bg-result')]).toEqual([true, 'Defeat']);
  board.dispose();
});

it('a name stays a name in the feed, whoever felled whom', () => {
  const line = { killerName: NASTY, killerTeam: 0, victimName: 'Wren', victimTeam: 1 } as const;
  expect(killLineHtml(line)).toContain(
    '<b class="crimson">&lt;b&gt;Osk&lt;/b&gt;</b><span> felled </span><b class="azure">Wren',
  );
  expect(killLineHtml({ ...line, killerName: null, killerTeam: null })).toContain('class="bg-kill plain"');
});

it('the end is told with its cause, its bonus and a signed change', () => {
  const end = {
    type: 'bgEnd',
    draw: false,
    won: true,
    scoreCrimson: 2,
    scoreAzure: 1,
    ratingBefore: 1500,
    ratingAfter: 1500,
  } as const;
  const { lines, cue } = battlegroundResultBanner({ ...end, ended: 'timer', firstWinBonus: 20 });
  expect(lines).toEqual([
    'Time expired',
    'Thornhollow Fields 2:1. Rating 1500 (+0)',
    'First win of the day: +20 Honor',
  ]);
  expect([cue, battlegroundResultBanner({ ...end, draw: true, ended: 'caps', firstWinBonus: 0 }).cue]).toEqual([
    'victory',
    null,
  ]);
  expect(battlegroundOfferModel(info({}))).toBeNull();
});

it('an offer that came before its display is heard once', () => {
  document.body.innerHTML = '<div id="prompt-stack"></div>';
  const proposal = { id: 1, kind: 'match', accepted: 0, size: 10, remaining: 30, myResponse: 'pending' };
  const world = { bgInfo: { proposal, match: null }, playerId: 4, time: 0 };
  const display = new BattlegroundHud({ world: () => world, writer: createDomWriter() } as unknown as HudServices);
  display.onEvent({ type: 'bgProposed', seconds: 30, pid: 4 });
  display.update();
  expect(soundEffects.duelChallenge).toHaveBeenCalledTimes(1);
  expect(document.querySelectorAll('[data-bgp]').length).toBe(2);
});

it('lets who has had enough leave, once he has been told what it costs', () => {
  const root = document.createElement('div');
  document.body.replaceChildren(root);
  const bgInfo = { ...info({}), rating: 1500, wins: 0, losses: 0, captures: 0, ladder: [] };
  const bgLeave = vi.fn();
  const world = { bgInfo, arenaInfo: null, partyInfo: null, playerId: 4, player: { name: 'Osk', level: 20 }, bgLeave };
  const hud = { world: () => world, focus: new ModalFocusStack(), closeOtherWindows: vi.fn(), confirmDialog: vi.fn() };
  new PvpPanel(hud as unknown as HudServices, root).open();
  root.querySelector<HTMLElement>('[data-act=abandon]')?.click();
  expect(bgLeave).not.toHaveBeenCalled();
  hud.confirmDialog.mock.lastCall?.[4]();
  expect(bgLeave).toHaveBeenCalledOnce();
});

it('who waits for an arena and the battleground comes to both tabs, and to no other', () => {
  const queued = { ...info({}), match: null, queued: true };
  const strip = pvpTabStrip('2v2', { format: '2v2' } as ArenaInfoView, queued);
  expect(strip.tabs.flatMap(({ id, locked }) => (locked ? [] : id))).toEqual(['ravenrift', '2v2']);
  expect(strip.active).toBe('2v2');
});
