// @vitest-environment happy-dom
// A pad on the real page, over a mage's world.
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { BUTTON, BUTTON_COUNT } from '../../game/input/gamepad/padButtons';
import type { InputCallbacks } from '../../game/input/inputCallbacks';
import { InputManager } from '../../game/input/inputManager';
import { translate } from '../../game/language/translate';
import { localizeSystemText } from '../../game/language/worldText';
import { Sparring } from '../../game/sim/classes/testSparring';
import { bandTogether } from '../../game/sim/groups/testParty';
import { delveMessages } from '../../game/sim/instances/delves/messages';
import type { World } from '../../game/sim/world/world';
import { ArenaFiestaHud } from '../contests/arenaFiestaHud';
import type { HudController } from '../hud/hudController';
import type { HudServices } from '../hud/services';
import { wholeHud } from '../hud/testWholeHud';
import { element } from '../kit/testPage';
import { buildPadLayer, type PadLayer } from './padLayer';

vi.mock('../../icons/images', async (real) =>
  Object.fromEntries(Object.keys(await real()).map((name) => [name, () => ''])),
);
vi.mock('../../icons/warming', () => ({ warmIcon: () => null }));

const buttons = Array.from({ length: BUTTON_COUNT }, () => ({ pressed: false, value: 0 }));
const pad = { id: 'DualSense', index: 0, connected: true, axes: [0, 0, 0, 0], buttons };
let hud: HudController;
let layer: PadLayer;

beforeEach(async () => {
  Object.assign(navigator, { getGamepads: () => [pad] });
  vi.spyOn(document, 'hasFocus').mockReturnValue(true);
  const mage = new Sparring('mage', { roll: null });
  mage.world.setPlayerLevel(8);
  hud = await wholeHud(mage.world);
  // As its style sheet has it.
  element('#ctx-menu').style.display = 'none';
  const input = { setGamepadMove() {}, setGamepadLookActive() {}, hoverAt() {} } as unknown as InputManager;
  layer = buildPadLayer(hud, input, { settings: () => hud.settings.values, act: () => {}, autoTarget: () => {} });
});
afterEach(() => layer.input.stop());

Element.prototype.checkVisibility = function (this: HTMLElement): boolean {
  return !this.hidden && this.style.display !== 'none' && (this.parentElement?.checkVisibility() ?? true);
};

function press(...down: number[]): void {
  for (const held of [true, false]) {
    for (const button of down) buttons[button].pressed = held;
    layer.input.poll(0.05);
  }
}

it('tells of the buttons of the pad in hand, and of keys again when it is put away', () => {
  const told = () => [
    ...['interact', 'slot0', 'slot1'].map((id) => hud.bindings.primaryLabel(id)),
    translate('itemUi.tooltip.clickBuy'),
  ];
  const corners = () => ['mm-bag', 'mm-talents'].map((id) => element(`#${id} .keybind`).dataset.key);
  expect([told(), corners()]).toEqual([
    ['✕', '□', 'L2 + →', '✕ buys it.'],
    ['↑', ''],
  ]);
  expect(localizeSystemText(delveMessages.stairsOpen)).toContain('✕ at the stairs');
  layer.setEnabled(false);
  expect(corners()).toEqual(['B', 'N']);
  expect(told().slice(0, 3)).toEqual(['F', '1', '2']);
});

it('clears a cell, and fills it from the spellbook', async () => {
  const first = () => layer.hotbar.store.setActions(0)[0]?.id;
  expect(first()).toBe('attack');
  press(BUTTON.LB, BUTTON.Y);
  expect(document.querySelector('.pad-focus')).toBe(element('#cross-hotbar [data-cell="0"]'));
  press(BUTTON.B);
  expect(first()).toBeUndefined();
  press(BUTTON.A);
  await vi.waitFor(() => expect(hud.loadedWindow('spellbook')?.isOpen).toBe(true));
  element('.spell-row[data-ability-id=frostbolt]').focus();
  press(BUTTON.A);
  expect(hud.loadedWindow('spellbook')?.isOpen).toBe(false);
  press(BUTTON.A);
  expect(first()).toBe('frostbolt');
});

it('charges what grows while it is held, until the button comes up', () => {
  const done: string[] = [];
  vi.spyOn(hud.actionBars.use, 'isCharged').mockReturnValue(true);
  vi.spyOn(hud, 'pressSlot').mockImplementation((slot) => void done.push(`press ${slot}`));
  vi.spyOn(hud, 'releaseSlot').mockImplementation((slot) => void done.push(`release ${slot}`));
  buttons[BUTTON.LT].value = 1;
  press(BUTTON.RIGHT);
  buttons[BUTTON.LT].value = 0;
  expect(done).toEqual(['press 1', 'release 1']);
});

it('marks the cell whose action is being carried, and the half that shows the other set', () => {
  const carried = () => document.querySelector<HTMLElement>('.xhb-carried')?.dataset.cell;
  press(BUTTON.LB, BUTTON.Y);
  press(BUTTON.A);
  expect(carried()).toBe('0');
  layer.hotbar.cycleSet();
  expect(carried()).toBeUndefined();
  layer.hotbar.cycleSet();
  press(BUTTON.A);
  expect(carried()).toBeUndefined();

  hud.settings.set('gamepadCrossHotbarExpand', true);
  const signs = () => [...document.querySelectorAll('.xhb-trigger')].map(({ children }) => children.length);
  layer.hotbar.hold(true, false);
  layer.hotbar.hold(true, true);
  expect(signs()).toEqual([2, 1]);
  layer.hotbar.hold(true, false);
  expect(signs()).toEqual([1, 1]);
});

it('takes no cell of a window for one of the bar that is being arranged', () => {
  const { store } = layer.hotbar;
  const before = store.layout;
  press(BUTTON.LB, BUTTON.Y);
  element('#ui').insertAdjacentHTML('beforeend', '<button id="bag-cell" data-cell="0"></button>');
  element('#bag-cell').focus();
  press(BUTTON.B);
  expect(store.layout).toBe(before);
  element('#bag-cell').remove();
  if (layer.hotbar.isEditing) press(BUTTON.LB, BUTTON.Y);
});

it('arranges the bar beside an open window, and closes that afterwards', async () => {
  vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(40);
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(40);
  const { store } = layer.hotbar;
  const [first, second] = store.setActions(0);
  hud.toggleWindow('bags');
  press();
  press(BUTTON.LB, BUTTON.Y);
  press(BUTTON.A);
  element('#cross-hotbar [data-cell="1"]').focus();
  press(BUTTON.A);
  expect(store.setActions(0).slice(0, 2)).toEqual([second, first]);
  press(BUTTON.START);
  expect([layer.hotbar.isEditing, hud.isOpen('bags')]).toEqual([false, true]);
  press(BUTTON.B);
  expect(hud.isOpen('bags')).toBe(false);
});

it('leads to what waits for an answer, and to what lies about the screen', () => {
  vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(40);
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(40);
  const { focus } = layer;
  const pick = vi.fn();
  const offer = { tier: 'gold', wave: 1, choices: ['a', 'b', 'c'] };
  const fiesta = { teamA: [], teamB: [], augments: [], offer, down: true, respawnIn: 5 };
  const match = { state: 'active', fiesta };
  const world = { arenaInfo: { match }, arenaAugmentPick: pick };
  expect(focus.answerWaiting()).toBe(false);
  new ArenaFiestaHud({ world: () => world } as unknown as HudServices).update();
  expect(focus.answerWaiting()).toBe(true);
  press();
  press(BUTTON.A);
  expect(pick).toHaveBeenCalledWith('a');
  expect(focus.isPointerMode()).toBe(false);

  const trackers = element('#right-tracker-stack');
  trackers.innerHTML = '<button class="it-leave"></button>';
  trackers.insertAdjacentHTML('afterend', '<div id="bg-scoreboard" role="button" tabindex="0"></div>');
  element('#chatlog-wrap').insertAdjacentHTML('beforeend', '<p class="store-promo-card"><button></button></p>');
  focus.turnToPanels();
  const reached = ['.it-leave', '#bg-scoreboard', '.store-promo-card > button'].map((control) => element(control));
  expect(focus.controls()).toEqual(expect.arrayContaining(reached));
  vi.restoreAllMocks();
});

it('finds a ghost’s way back only at its body, for a card without a button would hold it for good', () => {
  const panel = element('#death-panel');
  const button = panel.querySelector('button') as HTMLElement;
  panel.hidden = false;
  hud.world().player.ghost = true;
  const found = [true, false].map((isFar) => {
    button.hidden = isFar;
    return layer.focus.answerWaiting();
  });
  expect(found).toEqual([false, true]);
});

it('fights on when he becomes the leader, and finds the loot settings among what waits', async () => {
  vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(40);
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(40);
  const world = hud.world() as World;
  bandTogether(world.ctx, [world.playerId, world.addPlayer('mage', 'Ann')]);
  const settings = await hud.window('lootSettings');
  const { focus } = layer;
  settings.openAside();
  expect([focus.isPointerMode(), focus.answerWaiting(), focus.isPointerMode()]).toEqual([false, true, true]);
  settings.close();
  vi.restoreAllMocks();
});

it('closes one thing at a time', async () => {
  vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(40);
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(40);
  // The page's own keys hear whatever nobody has kept from them.
  const callbacks = { onUiKey: () => hud.closeAll() } as unknown as InputCallbacks;
  new InputManager(document.createElement('canvas'), callbacks, hud.bindings);
  const open = () => [...document.querySelectorAll('[data-window-open]')].map(({ id }) => id).sort();
  const back = async () => {
    press();
    press(BUTTON.B);
    // A window's mark follows its style a moment later.
    await Promise.resolve();
    return open();
  };
  for (const name of ['spellbook', 'bags']) hud.toggleWindow(name);
  await vi.waitFor(() => expect(open()).toEqual(['bags', 'spellbook']));
  layer.focus.turnToPanels();
  const declined = vi.fn();
  hud.confirmDialog('Buy it?', '', 'Yes', 'No', () => {}, declined);
  expect(await back()).toHaveLength(2);
  expect(declined).toHaveBeenCalledOnce();
  expect(layer.focus.controls()).toContain(element('#minimap-zoom-in'));
  expect(await back()).toHaveLength(2);
  expect(layer.focus.controls()).not.toContain(element('#minimap-zoom-in'));
  expect(await back()).toHaveLength(1);
  expect(await back()).toEqual([]);
  vi.restoreAllMocks();
});
