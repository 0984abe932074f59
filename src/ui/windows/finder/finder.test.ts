// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';
import type { PlayerClass } from '../../../game/content/shared/constants';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { run, testWorld } from '../../../game/sim/world/testWorld';
import { focusNextPane } from '../../hud/focusPanes';
import type { HudServices } from '../../hud/services';
import { byId, within } from '../../kit/elements';
import { DungeonFinderWindow } from './dungeonFinderWindow';
import { DungeonFinderProposalPopup } from './proposalPopup';

vi.mock('../../../game/audio/soundEffects', () => ({ soundEffects: { click() {}, duelChallenge() {} } }));
vi.mock('../../../icons/images', () => ({ iconImageUrl: () => '' }));

const CRYPT = 'hollow_crypt_normal';

beforeEach(() => {
  document.body.innerHTML = `<canvas id="game-canvas" tabindex="-1"></canvas><div id="prompt-stack"></div>
    <div id="target-frame" class="unit-frame" tabindex="0" style="display: none"></div>
    <div id="player-frame" class="unit-frame" tabindex="0"></div><div id="finder"></div>`;
});

function lobby() {
  const world = testWorld();
  const seeker = (name: string, cls: PlayerClass = 'warrior', spec = 'arms'): GameWorld => {
    const seat = world.seat(world.addPlayer(cls, name));
    world.setPlayerLevel(8, seat.playerId);
    seat.applyTalents({ spec, rows: {} });
    seat.dungeonFinderSetRoles([seat.talentRole ?? 'dps']);
    return seat;
  };
  const me = seeker('Ann', 'warrior', 'prot');
  const focus = { activeFocusable: () => null, restore() {} };
  const hud = { world: () => me, focus, closeOtherWindows() {}, hideTooltip() {}, attachTooltip() {} };
  const root = byId('finder');
  const window = new DungeonFinderWindow(hud as unknown as HudServices, root);
  const popup = new DungeonFinderProposalPopup(hud as unknown as HudServices);
  const press = (...selectors: string[]) => {
    for (const selector of selectors) within(root, selector).click();
  };
  const wait = (seconds: number) => {
    run(world, seconds);
    window.refreshIfChanged();
    popup.render();
  };
  window.open();
  return { me, seeker, root, window, popup, press, wait };
}

function nextPane(): Element | null {
  focusNextPane();
  return document.activeElement;
}

test('a lone player queues, waits without a repaint, and reaches the popup by key', () => {
  const { me, seeker, root, popup, press, wait } = lobby();
  press('[data-tab="queue"]', `[data-opt="${CRYPT}"]`, '[data-act="join"]');
  const clock = within(root, '[data-df-clock="waited"]');
  wait(2);
  expect([clock.isConnected, clock.textContent]).toEqual([true, 'In the queue for 0:02']);
  expect([nextPane()?.id, nextPane()?.id]).toEqual(['player-frame', 'game-canvas']);

  const others = [seeker('Bob', 'paladin', 'holy'), seeker('Cai'), seeker('Dee'), seeker('Eli')];
  for (const seat of others) seat.dungeonFinderQueueJoin([CRYPT]);
  wait(0.1);
  for (const seat of others) seat.dungeonFinderRespond(true);
  wait(0.1);
  expect(within(root, '[data-df-clock="accepted"]').textContent).toBe('4 of 5 accepted');
  (nextPane() as HTMLElement).click();
  expect([me.partyInfo?.members.length, popup.isOpen]).toEqual([5, false]);
});

test('only who has chosen a role may join, and nobody chooses it for her', () => {
  const { me, root, window, press, wait } = lobby();
  me.dungeonFinderSetRoles([]);
  window.close();
  window.open();
  press('[data-tab="queue"]', `[data-opt="${CRYPT}"]`);
  expect([me.dungeonFinderInfo?.roles, root.querySelector('[data-act="join"]:disabled') !== null]).toEqual([[], true]);
  press('[data-role="tank"]');
  wait(1);
  expect([me.dungeonFinderInfo?.roles, root.querySelector('[data-act="join"]:disabled')]).toEqual([['tank'], null]);
});

test('the focus stays on the button that takes the place of the pressed one', () => {
  const { root, press, wait } = lobby();
  press('[data-tab="queue"]', `[data-opt="${CRYPT}"]`);
  const pressed = within(root, '[data-act="join"]');
  pressed.focus();
  pressed.click();
  wait(0.1);
  expect(document.activeElement).toBe(within(root, '[data-act="leavequeue"]'));
});

test('listings are applied to, published and answered, and names stay text', () => {
  const { me, seeker, root, press, wait } = lobby();
  const other = seeker('<img src=x>');
  other.dungeonFinderListingCreate(CRYPT, []);
  const roles = me.dungeonFinderInfo?.roles ?? [];
  const NEEDS_ROLE = 'Select a Dungeon Finder role first.';
  me.dungeonFinderSetRoles([]);
  press('[data-tab="board"]');
  expect([root.querySelector('[data-apply]:disabled') !== null, root.textContent?.includes(NEEDS_ROLE)]).toEqual([
    true,
    true,
  ]);
  me.dungeonFinderSetRoles(roles);
  wait(0.1);
  expect(root.textContent).not.toContain(NEEDS_ROLE);
  press('[data-apply]');
  expect(other.dungeonFinderInfo?.myListing?.applicants).toHaveLength(1);

  press('[data-act="withdraw"]', '[data-tag="learning"]', '[data-act="create"]');
  expect(me.dungeonFinderInfo?.myListing).toMatchObject({ activityId: CRYPT, tags: ['learning'] });
  other.dungeonFinderApply(2);
  wait(0.1);
  expect([root.querySelector('img'), root.textContent?.split('<img src=x>').length]).toEqual([null, 3]);
  press('[data-appacc]');
  expect(me.partyInfo?.members).toHaveLength(2);
});
