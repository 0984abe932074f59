// @vitest-environment happy-dom
// The controls for thumbs on the real page, over a druid's world.
import { beforeAll, expect, it, vi } from 'vitest';
import { CARRIED_FLAG_AURA } from '../../game/content/contests/battleground';
import { makeAura } from '../../game/sim/auras/makeAura';
import { Sparring } from '../../game/sim/classes/testSparring';
import { ringSlot } from '../bars/ringSlots';
import type { HudController } from '../hud/hudController';
import { WINDOW_BUTTONS } from '../hud/overlays/sideBar';
import type { OptionsHooks } from '../hud/services';
import { wholeHud } from '../hud/testWholeHud';
import { byId } from '../kit/elements';
import { element, textsOf } from '../kit/testPage';
import { buildTouchPage, TouchLayer } from './touchLayer';

vi.mock('../../icons/images', async (real) =>
  Object.fromEntries(Object.keys(await real()).map((name) => [name, () => ''])),
);
vi.mock('../../icons/warming', () => ({ warmIcon: () => null }));

const bout = new Sparring('druid', { roll: null });
const { world } = bout;
const attackNearest = vi.fn(() => world.targetEntity(bout.foe.id));
const autoTarget = vi.fn();
let hud: HudController;
let layer: TouchLayer;
let now = 0;

function frames(count: number): void {
  for (let frame = 0; frame < count; frame++) {
    hud.handleEvents(world.tick().filter(({ pid = world.playerId }) => pid === world.playerId));
    now += 100;
    hud.updateHud(now, 0.05);
  }
}

const noHands = () => ({
  controls: {
    setActive: (on: boolean) => document.body.classList.toggle('mobile-touch', on),
    bindButton: vi.fn(),
    bindChatButton: vi.fn(),
    followRun: vi.fn(),
  } as never,
  act: vi.fn(),
  jump: vi.fn(),
  nextTarget: vi.fn(),
  autoTarget,
});

function press(control: HTMLElement, way?: { x: number; y: number }): void {
  const send = (type: string, x = 0, y = 0) =>
    control.dispatchEvent(
      new PointerEvent(type, {
        bubbles: true,
        cancelable: true,
        pointerId: 7,
        pointerType: 'touch',
        clientX: x,
        clientY: y,
      }),
    );
  send('pointerdown');
  if (way) send('pointermove', way.x, way.y);
  send('pointerup', way?.x, way?.y);
}

const button = (index: number) => element(`.mobile-action-slot[data-mobile-index="${index}"]`);

beforeAll(async () => {
  localStorage.setItem('qel_chat_tabs', '["party"]');
  hud = await wholeHud(world);
  buildTouchPage();
  HTMLElement.prototype.setPointerCapture = () => {};
  layer = new TouchLayer(hud, { ...noHands(), attackNearest });
  hud.addPiece(layer);
  layer.setActive(true);
  frames(3);
});

it('asks for no measures in a frame: for each answer a phone would lay its page out', () => {
  const asked = vi.spyOn(Element.prototype, 'getBoundingClientRect');
  frames(12);
  expect(asked).not.toHaveBeenCalled();
  asked.mockRestore();
});

it('reaches the last slot by page, direction and button, and follows the druid into his bear', () => {
  hud.actionBars.putAt(33, { type: 'ability', id: 'bear_form' });
  press(byId('mobile-action-page-toggle'));
  frames(1);
  expect(ringSlot(1, 0, 3)).toBe(33);
  press(button(0), { x: 0, y: 60 });
  frames(3);
  expect(world.player.auras.some(({ kind }) => kind === 'form_bear')).toBe(true);
  press(byId('mobile-action-page-toggle'));
  frames(2);
  expect(button(0).dataset.action).toBe(hud.actionBars.actions[0]?.id);
  expect(hud.actionBars.actions.map((action) => action?.id)).toContain('maul');
});

it('attacks the nearest when nobody is targeted, and no one anew while it swings', () => {
  world.targetEntity(null);
  press(byId('mobile-action-attack'));
  frames(10);
  expect(world.player.autoAttack).toBe(true);
  press(byId('mobile-action-attack'));
  frames(1);
  expect(world.player.autoAttack).toBe(false);
  expect(attackNearest).toHaveBeenCalledOnce();
});

it('finds an enemy also for what has taken the seat of the attack', () => {
  hud.actionBars.setAttackOnBar(false);
  frames(2);
  const { seatAction } = hud.actionBars;
  press(byId('mobile-action-attack'));
  expect([seatAction?.type, autoTarget.mock.lastCall]).toEqual(['ability', [seatAction]]);
  hud.actionBars.setAttackOnBar(true);
  frames(2);
});

it('ends an effect, and drops the flag that nobody can dispel, by a tap and an answer', () => {
  const cancel = vi.spyOn(world, 'cancelAura').mockReturnValue(true);
  const wear = (id: string, name: string, undispellable: boolean) =>
    world.player.auras.push(makeAura(world.player, id, name, 'thorns', 60, 3, 'nature', { undispellable }));
  wear('thorns', 'Thorns', false);
  wear(CARRIED_FLAG_AURA, 'Carrying the Flag', true);
  frames(2);
  element('#buff-bar [aria-label="Thorns"]').click();
  element('#ctx-menu .ctx-item').click();
  element('#buff-bar [aria-label="Carrying the Flag"]').click();
  expect(cancel.mock.calls).toEqual([['thorns']]);
  element('#confirm-dialog [data-ok]').click();
  expect(cancel).toHaveBeenLastCalledWith(CARRIED_FLAG_AURA);
  cancel.mockRestore();
  world.player.auras = world.player.auras.filter(({ kind }) => kind !== 'thorns');
});

it('lets the menus fade while nobody touches anything, until the next touch', () => {
  const isFaded = () => document.body.classList.contains('mobile-chrome-faded');
  Object.assign(world.player, { inCombat: false, autoAttack: false });
  document.body.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, pointerType: 'mouse' }));
  world.player.inCombat = true;
  now += 9000;
  hud.updateHud(now, 0.05);
  expect(isFaded()).toBe(false);
  world.player.inCombat = false;
  now += 6100;
  hud.updateHud(now, 0.05);
  expect(isFaded()).toBe(true);
  document.body.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, pointerType: 'mouse' }));
  expect(isFaded()).toBe(false);
});

it('strikes the opponent whom the player has chosen, whoever stands nearer', () => {
  const bo = world.addPlayer('warrior', 'Bo');
  world.player.autoAttack = false;
  world.targetEntity(bo);
  const duel = vi.spyOn(world, 'duelInfo', 'get').mockReturnValue({ state: 'active', otherPid: bo });
  attackNearest.mockClear();
  frames(1);
  press(byId('mobile-action-attack'));
  expect([attackNearest.mock.calls.length, world.player.targetId]).toEqual([0, bo]);
  duel.mockRestore();
});

it('has a way to every window that has a button elsewhere', async () => {
  const drawer = await hud.window('moreDrawer');
  drawer.open();
  const onStrip = ['map', 'bags', 'social', 'questlog', 'char', 'spellbook'];
  const wanted = WINDOW_BUTTONS.filter(([action]) => hud.answersTo(action) && !onStrip.includes(action));
  expect(textsOf('.more-grid .mobile-label').length).toBeGreaterThanOrEqual(wanted.length + 3);
  expect(document.body.classList.contains('mobile-window-open')).toBe(false);
  // He has talents to choose.
  frames(6);
  expect([...document.querySelectorAll('.more-grid > .calling')].map(({ id }) => id)).toEqual(['mobile-talents']);
  const offered = (id: string) => document.getElementById(id) !== null;
  expect(['mobile-meters', 'mobile-target-auras', 'mobile-rewards'].map(offered)).toEqual([true, false, false]);
  hud.optionsHooks = { online: true } as OptionsHooks;
  drawer.relocalize?.();
  expect(offered('mobile-rewards')).toBe(true);
  hud.optionsHooks = null;
  document.body.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, pointerType: 'mouse' }));
  expect(drawer.isOpen).toBe(false);
});

it('marks where a slide leads, and closes the windows that would hide his death', () => {
  const up = () => button(0).style.getPropertyValue('--slide-up');
  const slot = ringSlot(0, 0, 1) ?? 0;
  const before = hud.actionBars.actions[slot - 1];
  const marks = [{ type: 'ability', id: 'bear_form' } as const, null].map((action) => {
    hud.actionBars.putAt(slot, action);
    frames(4);
    return up();
  });
  expect(marks).toEqual(['8px', '0']);
  hud.actionBars.putAt(slot, before);

  const { player } = world;
  hud.windows.bags.open();
  frames(2);
  expect(hud.windows.bags.isOpen).toBe(true);
  const { hp } = player;
  Object.assign(player, { dead: true, hp: 0 });
  frames(3);
  expect(hud.windows.bags.isOpen).toBe(false);
  Object.assign(player, { dead: false, hp });
  frames(2);
});

it('edits the bar of the form he is in, and not while the bars are locked', async () => {
  const editor = await hud.window('barEditor');
  editor.open();
  const ids = () => hud.actionBars.actions.map((action) => action?.id);
  const [first, second] = ids();
  element('[data-slot="1"]').click();
  element('[data-slot="2"]').click();
  expect(ids().slice(0, 2)).toEqual([second, first]);
  element('[data-clear]').click();
  element('[data-slot="1"]').click();
  expect(ids()[0]).toBeUndefined();
  hud.settings.set('lockActionBars', true);
  element('[data-slot="2"]').click();
  expect(ids()[1]).toBe(first);
  expect(byId('error-line').textContent).toBe('Action bars are locked in Interface options.');
  editor.close();
});

it('speaks of taps while thumbs play, and of clicks, keys and dragging again when the mouse is back', async () => {
  expect(hud.bindings.shortcutLabel('bags')).toBe('');
  const channel = () => element('.chat-tab[data-tab=party]');
  expect(channel().draggable).toBe(false);
  const hint = () => element('.spell-foot').textContent;
  (await hud.window('spellbook')).toggle();
  expect(hint()).toContain('drag it onto the ring');
  layer.setActive(false);
  expect(hud.bindings.shortcutLabel('bags')).toBe('B');
  expect(hint()).toContain('action bar');
  expect(channel().draggable).toBe(true);
});

it('draws breath while the thumb rests on the button, and looses the more fire for it', async () => {
  const mage = new Sparring('mage', { spec: 'fire', roll: 0.5 });
  const stage = await wholeHud(mage.world);
  buildTouchPage();
  const thumbs = new TouchLayer(stage, { ...noHands(), attackNearest });
  stage.addPiece(thumbs);
  thumbs.setActive(true);
  stage.actionBars.putAt(1, { type: 'ability', id: 'dragons_breath' });
  const breathe = (ticks: number): number => {
    mage.player.cooldowns.clear();
    mage.player.resource = mage.player.maxResource;
    const before = mage.foe.hp;
    button(0).dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, pointerId: 1, pointerType: 'touch' }));
    for (let tick = 0; tick < ticks; tick++) mage.world.tick();
    button(0).dispatchEvent(new PointerEvent('pointerup', { bubbles: true, pointerId: 1, pointerType: 'touch' }));
    for (let tick = 0; tick < 40; tick++) mage.world.tick();
    return before - mage.foe.hp;
  };
  const short = breathe(14);
  expect(short).toBeGreaterThan(0);
  expect(breathe(44)).toBeGreaterThan(short * 1.5);
});
