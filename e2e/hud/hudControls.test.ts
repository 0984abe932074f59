import { afterAll, beforeAll, expect, it } from 'vitest';
import { english } from '../../src/game/language/en/english';
import { localeLoaders } from '../../src/game/language/localeLoaders';
import { ScriptedPlayer } from '../player';

let player: ScriptedPlayer;

const press = (name: string) =>
  player.page.locator('#options-menu').getByRole('button', { name, exact: true }).last().click();
const boxOf = async (selector: string) => (await player.page.locator(selector).boundingBox()) ?? expect.unreachable();

async function drag(selector: string, dx: number, dy: number, across = 0.5): Promise<void> {
  const { mouse } = player.page;
  const { x, y, width, height } = await boxOf(selector);
  await mouse.move(x + width * across, y + height / 2);
  await mouse.down();
  await mouse.move(x + width * across + dx, y + height / 2 + dy);
  await mouse.up();
}

beforeAll(async () => {
  player = await (await ScriptedPlayer.visit({ width: 1280, height: 720 })).enterAs({ level: 20 });
  await player.page.evaluate(() => window.__game.world.applyTalents({ spec: 'arms', rows: {} }));
});
afterAll(() => player.leave());

it('emotes when R is let go over a slot, and not over nothing, after Escape, or when the page loses the focus', async () => {
  const { page } = player;
  const state = () =>
    page.evaluate(() => {
      const { world, input } = window.__game;
      return { emote: world.player.overheadEmoteId, yaw: input.camYaw };
    });
  const before = await state();
  const endings = [
    () => page.mouse.move(40, 300),
    () => page.keyboard.press('Escape'),
    () => page.evaluate(() => void dispatchEvent(new Event('blur'))),
    async () => {},
  ];
  for (const end of endings) {
    expect(await state()).toEqual(before);
    await page.mouse.move(500, 400);
    await page.mouse.down({ button: 'right' });
    await page.keyboard.down('r');
    await page.mouse.move(715, 255, { steps: 3 });
    await page.mouse.up({ button: 'right' });
    await end();
    await page.keyboard.up('r');
    expect(await page.isVisible('#emote-wheel')).toBe(false);
  }
  expect(await state()).toEqual({ ...before, emote: 'bow' });
});

it('puts a key on slot 24, which does nothing until it is bound, and gives the keys back', async () => {
  const { page } = player;
  const slot = '[data-hotbar-slot="23"]';
  await player.open('options-menu');
  await press('Key Bindings');
  await page.click('.kb-actionbar-edit');
  await page.dragAndDrop('[data-hotbar-slot="2"]', slot);
  expect(await page.getAttribute(slot, 'data-action')).toBe('');
  await page.evaluate(() => {
    const { actionBars } = window.__game.hud;
    actionBars.applyLoadoutBar([...Array(22).fill(null), 'bloodrage']);
  });
  await page.click(slot);
  await page.keyboard.press('b');
  expect(await page.textContent('.actionbar-bind-status')).toMatch(/is now on B, which Bags has lost\.$/);
  expect(await page.textContent(`${slot} .keybind`)).toBe('B');
  expect(await page.getAttribute('#mm-bag', 'aria-label')).toBe('Bags');
  const hasCast = () => window.__game.world.player.cooldowns.has('bloodrage');
  expect([await page.evaluate(hasCast), await page.isVisible('#bags')]).toEqual([false, false]);

  await page.click('[data-hotbar-slot="30"]');
  await page.click('#actionbar-bind-banner .btn-primary');
  await page.keyboard.press('b');
  await player.until(hasCast);
});

it('recolours, moves and reorders an alert, on the screen and on the ground at once', async () => {
  const { page } = player;
  const rings = () => page.evaluate(() => window.__game.renderer.effects.auraRings.rings);
  const card = '.aura-settings-card[data-proc=sudden_death]';
  const icon = '#aura-overlays [data-proc=sudden_death] img';
  await player.open('options-menu');
  await press('Proc Alerts');
  await page.fill(`${card} [type=color]`, '#00ff88');
  await page.click(`${card} .aura-order-up`);
  await press('Reposition');
  const home = await boxOf(icon);
  await drag(icon, 500, -100);
  await page.keyboard.press('ArrowDown');
  expect((await boxOf(icon)).x - home.x).toBeCloseTo(500, -1);
  expect((await boxOf(icon)).y - home.y).toBeCloseTo(-93, -1);
  expect((await rings())[1]).toMatchObject({ id: 'sudden_death', color: '#00ff88', visible: true });

  await page.keyboard.press('Escape');
  await page.waitForSelector('.aura-setup-btn:focus');
  await page.evaluate(() => window.__game.world.applyTalents({ spec: 'prot', rows: {} }));
  await page.waitForSelector('.aura-settings-card[data-proc=revenge_free]');
  await page.keyboard.press('Escape');
  await player.wait(0.1);
  expect((await rings()).filter(({ visible }) => visible)).toEqual([]);
});

it('moves and resizes a meter and the chat, and brings each home by its own reset', async () => {
  const { page } = player;
  await page.keyboard.press('Shift+M');
  await page.click('.mt-tab[data-tab=heal]', { button: 'right' });
  await page.click('.ctx-item');
  const homes = [await boxOf('#heal-window'), await boxOf('#chatlog-wrap')];
  await drag('#heal-window .mt-view', -600, -200);
  await drag('#heal-window .frame-grip', 60, 40, 0.8);
  await drag('#chatlog-tabs', 30, -200, 0.95);
  const moved = await boxOf('#heal-window');
  expect([moved.x - homes[0].x, moved.width - homes[0].width].map((pixels) => Math.round(pixels / 10))).toEqual([
    -60, 6,
  ]);

  await player.open('options-menu');
  await press('Interface');
  await page.click('#opt-tab-frames');
  await page.click('[data-focus-key="hudChrome.frameReset.label"]');
  expect(await boxOf('#heal-window')).toEqual(homes[0]);
  expect(await boxOf('#chatlog-wrap')).not.toEqual(homes[1]);
  await page.click('#opt-tab-chat');
  await page.click('[data-focus-key="hudChrome.chatWindow.reset"]');
  expect(await boxOf('#chatlog-wrap')).toEqual(homes[1]);
  await page.keyboard.press('Escape');
});

it('keeps the trackers below the badges and the lockouts', async () => {
  const { page } = player;
  await page.evaluate(() => {
    const lockouts = [{ id: 'forest_wolf', msRemaining: 9e6 }];
    Object.defineProperties(window.__game.world, { mailUnread: { value: 3 }, raidLockouts: { value: () => lockouts } });
  });
  await page.click('#raid-lockout');
  await player.until(() => {
    const box = (id: string) => document.getElementById(id)?.getBoundingClientRect() ?? new DOMRect();
    return box('raid-lockout-panel').height > 0 && box('right-tracker-stack').top > box('raid-lockout-panel').bottom;
  });
});

it('leaves no English behind that German has a text for, with every window and panel open', async () => {
  const { page } = player;
  const german = await localeLoaders.de_DE();
  const stillRight = new Set(Object.entries(english).map(([key, text]) => german[key] ?? text));
  const stale = Object.values<string>(english).filter((text) => !stillRight.has(text));
  await page.evaluate(() => {
    const { hud } = window.__game;
    for (const action of hud.bindings.defaults().keys())
      if (hud.answersTo(action) && !hud.isOpen(action)) hud.toggleWindow(action);
  });
  await page.waitForFunction(() => {
    const { hud } = window.__game;
    return [...hud.bindings.defaults().keys()].every((action) => !hud.answersTo(action) || hud.isOpen(action));
  });
  await page.evaluate(() => window.__game.hud.overlays.emoteWheel.dismiss());
  await page.evaluate(() => window.__game.hud.toggleWindow('options'));
  // The other windows lie over the menu.
  const way = ['[data-focus-key="hud.options.interface"]', '#opt-tab-general', '.set-lang-select button'];
  for (const control of [...way, '.ui-dd-item[data-val=de_DE]']) await page.dispatchEvent(control, 'click');
  await page.waitForSelector('html[lang=de-DE]');
  await player.wait(1.2);
  const shown = await page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('#ui *')]
      // What was said stays as it was said.
      .filter((element) => element.checkVisibility({ opacityProperty: true }) && !element.closest('.chat-lines'))
      .flatMap((element) => [
        ...[...element.childNodes].map((node) => (node instanceof Text ? node.data.trim() : '')),
        ...['aria-label', 'title', 'placeholder'].map((name) => element.getAttribute(name) ?? ''),
      ]),
  );
  expect([...new Set(shown)].filter((text) => stale.includes(text))).toEqual([]);
  expect(player.faults).toEqual([]);
});
