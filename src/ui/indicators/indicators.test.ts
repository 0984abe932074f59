// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { SettingsStore } from '../../game/settings/settings';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { ArenaInfoView, ArenaMatchView, DailyRewardStatus, RaidLockout } from '../../game/sim/world/views';
import type { OptionsHooks } from '../hud/services';
import { element, testHud, textsOf } from '../kit/testPage';
import { ArenaStrip } from './arenaStrip';
import { GoodsBadges } from './goodsBadges';
import { RaidLockouts } from './raidLockouts';
import { RewardLaunchers } from './rewardLaunchers';

const MINUTE = 60_000;
const shownBadges = () => [...document.querySelectorAll('.minimap-badge:not([hidden])')].map(({ id }) => id);

it('shows letters and market goods while they wait, and opens the market only at the Merchant', () => {
  const world = { mailUnread: 0, marketCollectPending: false, marketInfo: null as GameWorld['marketInfo'] };
  const toggleWindow = vi.fn();
  const badges = new GoodsBadges(testHud(world, { toggleWindow, isOpen: () => false }).hud);
  const after = (change: object) => {
    Object.assign(world, change);
    badges.everyQuarter();
    return shownBadges();
  };
  expect(after({})).toEqual([]);
  expect(after({ mailUnread: 3, marketCollectPending: true })).toEqual(['mail-indicator', 'market-indicator']);
  element('#market-indicator').click();
  after({ mailUnread: 12, marketInfo: {} });
  element('#market-indicator').click();
  expect([textsOf('.mail-indicator-count'), toggleWindow.mock.calls]).toEqual([['12'], [['market']]]);
  expect(after({ mailUnread: 0, marketCollectPending: false })).toEqual([]);
});

it('lists lockouts by the time left, rounded down, and goes with the last', () => {
  let lockouts: RaidLockout[] = [
    { id: 'forest_wolf', msRemaining: (49 * 60 + 59) * MINUTE },
    { id: 'wild_boar', msRemaining: 120 * MINUTE - 1 },
    { id: 'b:heroic', msRemaining: MINUTE - 1 },
    { id: 'a', msRemaining: MINUTE - 1 },
    { id: 'over', msRemaining: 0 },
  ];
  const indicator = new RaidLockouts(testHud({ raidLockouts: () => lockouts }).hud);
  indicator.everyQuarter();
  element('#raid-lockout').click();
  expect(textsOf('#raid-lockout-panel li')).toEqual(['a<1m', 'Heroic b<1m', 'Wild Boar1h 59m', 'Forest Wolf2d 1h']);
  lockouts = [];
  indicator.everyQuarter();
  expect(textsOf('#raid-lockout-panel')[0]).toContain('All raids ready');
  expect([indicator.dismiss(), shownBadges(), textsOf('#raid-lockout-panel')]).toEqual([true, [], []]);
});

it('asks for the daily rewards only online, seldom, and believes the newest answer', async () => {
  const answers: ((status: DailyRewardStatus) => void)[] = [];
  const optionsHooks = { online: false } as OptionsHooks;
  const { hud } = testHud(
    { dailyRewards: () => new Promise((answer) => answers.push(answer)) },
    { settings: new SettingsStore(), optionsHooks },
  );
  const launchers = new RewardLaunchers(hud);
  const status = (claimed: boolean) => ({ eligibility: { eligible: true }, spin: { claimed } }) as DailyRewardStatus;
  launchers.everyQuarter(0);
  expect([answers, shownBadges()]).toEqual([[], []]);

  Object.assign(optionsHooks, { online: true });
  launchers.everyQuarter(0);
  launchers.everyQuarter(250);
  const newest = launchers.refreshDailyRewardsLauncher(300);
  answers[1](status(false));
  answers[0](status(true));
  await newest;
  expect([answers.length, document.querySelectorAll('.spin-ready').length]).toEqual([2, 2]);
  hud.settings.set('showDailyRewardsChest', false);
  launchers.everyQuarter(500);
  expect([shownBadges(), document.querySelector('.spin-ready')]).toEqual([[], null]);
});

const fighter = (name: string) => ({ pid: 1, name, cls: 'mage', level: 20 }) as const;

it.each<[Partial<ArenaMatchView> | null, string[]]>([
  [
    { state: 'countdown', oppName: '<b>Osk</b>', oppClass: 'mage', oppLevel: 20 },
    ['vs <b>Osk</b>Level 20 MageGet ready'],
  ],
  [
    { format: '2v2', allies: [fighter('Ada')], enemies: [fighter('<i>'), fighter('Bo')] },
    ['You - Adavs<i> - BoFight!'],
  ],
  [{ devu: {} as never }, []],
  [
    { devu: {} as never, state: 'over', returnIn: 4, oppName: 'Bo', oppClass: 'x' as never, oppLevel: 1 },
    ['vs BoLevel 1 xReturning in 4'],
  ],
  [null, []],
])('the arena strip follows the match %j', (match, texts) => {
  const running = { state: 'active', format: '1v1' } as ArenaMatchView;
  const arenaInfo = { match: running as ArenaMatchView | null } as ArenaInfoView;
  const strip = new ArenaStrip(testHud({ arenaInfo }).hud);
  strip.everyQuarter();
  arenaInfo.match = match && { ...running, ...match };
  strip.everyQuarter();
  expect(textsOf('#arena-status')).toEqual(texts);
});
