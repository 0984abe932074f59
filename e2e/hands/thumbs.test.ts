import { afterAll, afterEach, beforeAll, expect, it } from 'vitest';
import type { PersistedPetRecord } from '../../src/game/sim/pets/savedPet';
import { resize } from '../browser';
import { layoutFaults } from '../hud/layoutFaults';
import { openWindow } from '../hud/openWindow';
import { lent, occasions } from '../hud/rareWindows';
import { byThumb, hiddenFromThumbs, walkWindows } from '../hud/windowWalk';
import { Thumbs } from './thumbs';

const SCREENS = [
  [667, 375],
  [390, 844],
  [1024, 768],
  [844, 390],
  [360, 740],
];

/** No wolf, which is what he goes looking for. */
const PET: PersistedPetRecord = {
  templateId: 'wild_boar',
  name: 'Ash',
  mode: 'passive',
  autoTaunt: false,
  autoWaterJet: false,
  autoSkill: false,
  dead: false,
  hp: 300,
};

let thumbs: Thumbs;

beforeAll(async () => {
  thumbs = await Thumbs.visit();
  await thumbs.enter('hunter', 'Tamsin');
  await thumbs.player.become({
    level: 20,
    bags: { baked_bread: 4, minor_healing_potion: 3, wolf_fang: 5 },
    quests: { q_wolves: [2] },
    saved: { pet: PET, raidLockouts: { 'hollow_crypt:heroic': Date.now() + 3_600_000 } },
  });
});
afterEach(() => thumbs.fingers.lose());
afterAll(() => thumbs.player.leave());

it('walks, looks round and attacks with three fingers at once, and never moves the page', async () => {
  const { page, fingers, player } = thumbs;
  await player.meet('forest_wolf', 15);
  const before = await page.evaluate(() => window.__game.input.camYaw);
  const stick = await fingers.middleOf('#mobile-move-joystick');
  await fingers.press(0, stick);
  await fingers.slide(0, { x: stick.x, y: stick.y - 50 });
  await fingers.press(1, { x: 480, y: 190 });
  await fingers.slide(1, { x: 520, y: 190 }, 3);
  await fingers.tap('#mobile-action-attack', 2);
  await player.until(() => window.__game.world.player.targetId !== null && window.__game.input.readMoveInput().forward);
  const after = await page.evaluate(() => ({
    yaw: window.__game.input.camYaw,
    page: [scrollX, scrollY, visualViewport?.scale, getSelection()?.toString()],
  }));
  expect(after.yaw).toBeLessThan(before);
  expect(after.page).toEqual([0, 0, 1, '']);
  await fingers.lose();
  expect(await page.evaluate(() => window.__game.input.anyMoveHeld())).toBe(false);
});

it('has every control large enough, on the screen and clear of the others, for both hands', async () => {
  const { page, player } = thumbs;
  // In a town, with a letter and a lockout: more signs than there is room for beside the map.
  await player.standBy('marshal_redbrook');
  await page.evaluate(() => window.__game.world.targetEntity(window.__game.world.playerId));
  for (const shown of ['#petbar .pet-btn', '#target-frame', '#mm-town-focus', '#mail-indicator', '#raid-lockout'])
    await page.waitForSelector(shown);
  for (const [width, height] of SCREENS) {
    await resize(page, width, height);
    for (const left of [true, false]) {
      await page.evaluate((on) => window.__game.settings.set('leftHandedTouch', on), left);
      expect(await layoutFaults(page), `${width} x ${height}, ${left ? 'left' : 'right'} hand`).toEqual([]);
    }
  }
});

it('shows what an item is while it is held, drags it onto the ring, and drinks it from there', async () => {
  const { page, fingers, player } = thumbs;
  await thumbs.quickAction('mobile-menu-bags');
  const potion = await fingers.middleOf('#bags [data-stack="1"]');
  const held = () =>
    page.evaluate(() => window.__game.world.inventory.map(({ itemId, count }) => `${itemId} ${count}`));
  const before = await held();
  await fingers.press(0, potion);
  await page.waitForSelector('#tooltip:has-text("Minor Healing Potion")');
  await page.evaluate(({ x, y }) => {
    const menu = new PointerEvent('contextmenu', { bubbles: true, cancelable: true, clientX: x, clientY: y });
    document.elementFromPoint(x, y)?.dispatchEvent(menu);
  }, potion);
  await fingers.lift(0);
  expect(await held()).toEqual(before);

  // Sooner it would be the second half of a double tap, where frames come slowly.
  await player.wait(0.3);
  await fingers.press(0, potion);
  // The bags have changed, but mustn't be painted anew under his finger.
  await page.evaluate(() => {
    const { ctx, playerId } = window.__game.sim;
    Object.assign(ctx.players.get(playerId) ?? {}, { copper: 7 });
  });
  await page.waitForSelector('.touch-drag-ghost');
  await fingers.slide(0, await fingers.middleOf('.mobile-action-slot[data-mobile-index="2"]'), 4);
  await fingers.lift(0);
  await thumbs.tap('#bags [data-close]');
  await page.evaluate(() => {
    window.__game.world.player.hp = 10;
  });
  await thumbs.tap('.mobile-action-slot[data-mobile-index="2"]');
  await player.until(() =>
    window.__game.world.inventory.some(({ itemId, count }) => /potion/.test(itemId) && count === 2),
  );
});

it('shows every window whole, and closes it by its corner; the bags with their counter', async () => {
  const { page, fingers } = thumbs;
  expect((await walkWindows(page, byThumb(page, fingers))).length).toBeGreaterThan(23);
});

it('shows the whole bags beside a notch, and closes them', async () => {
  const { page, fingers } = thumbs;
  await resize(page, 844, 390);
  await fingers.setNotch(47);
  await openWindow(page, 'bags');
  expect(await hiddenFromThumbs(page)).toEqual([]);
  await fingers.tap('#bags [data-close]');
  await page.waitForSelector('#bags', { state: 'hidden' });
  await fingers.setNotch(0);
});

it('shows a whole report, with its buttons', async () => {
  const { page, fingers } = thumbs;
  await page.evaluate(occasions.report, lent);
  await page.waitForSelector('#report-window', { state: 'visible' });
  expect(await byThumb(page, fingers).unreached()).toEqual([]);
  await thumbs.tap('#report-window [data-close]');
});

it('is out of the chat as soon as the left thumb walks on, wherever it comes down', async () => {
  const { page, fingers } = thumbs;
  const { x, y } = await fingers.middleOf('#mobile-move-joystick');
  for (const aside of [0, 100]) {
    await thumbs.quickAction('mobile-menu-chat');
    await page.waitForSelector('.mobile-chat-open');
    await fingers.tap({ x: x + aside, y: y + aside / 2 });
    await page.waitForSelector('.mobile-chat-open', { state: 'detached' });
  }
});

it('scrolls past a slider without moving it', async () => {
  const { page, fingers } = thumbs;
  await openWindow(page, 'options');
  await thumbs.tap('#options-menu [data-focus-key="hud.options.interface"]');
  const opacity = () => page.evaluate(() => window.__game.settings.get('hudOpacity'));
  const before = await opacity();
  const { x, y } = await fingers.middleOf('#options-menu .set-slider');
  await fingers.press(0, { x, y });
  await fingers.slide(0, { x, y: y - 90 }, 9);
  await fingers.lift(0);
  await page.waitForFunction(() => (document.querySelector('.opt-body')?.scrollTop ?? 0) > 0);
  expect(await opacity()).toBe(before);
  await thumbs.tap('#options-menu [data-close]');
});

it('changes the controls in play, both ways', async () => {
  const { page } = thumbs;
  const choose = (mode: number) => page.evaluate((wanted) => window.__game.settings.set('interfaceMode', wanted), mode);
  await choose(1);
  await page.waitForSelector('#actionbar');
  expect(await page.isVisible('#mobile-controls')).toBe(false);
  await choose(0);
  await page.waitForSelector('#mobile-action-attack');
  expect(await page.isVisible('#actionbar')).toBe(false);
  expect(thumbs.player.faults).toEqual([]);
});
