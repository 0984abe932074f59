// From the start page to a dead wolf, in the browsers that no other test plays the game in. It leaves pictures in `looks`.
import { mkdirSync } from 'node:fs';
import { expect, it, onTestFinished } from 'vitest';
import type { ModularAppearance } from '../../src/game/content/models/appearance';
import { findBrowser } from '../browser';
import { bringTo, HEATH } from '../wild';
import { launchFirefox } from './firefox';
import { RemotePage } from './remotePage';
import { watchSite } from './watchedSite';
import { launchWebKit } from './webkit';

const BROWSERS = {
  Firefox: { launch: launchFirefox, programs: ['firefox', 'firefox-esr'], packages: 'firefox-esr' },
  WebKit: { launch: launchWebKit, programs: ['WebKitWebDriver'], packages: 'libwebkit2gtk-4.1-0 webkit2gtk-driver' },
};
const SIZE = [1280, 720] as const;
const PICTURES = 'looks/browsers';
/** Of a control's width. On a wheel, where red is at the top, that is a faint green. */
const PRESSED_AT = 0.7;
/**
 * Follows from `PRESSED_AT`: a click lands at 0.7 of the width and half of the height, so 0.2 to
 * the right of the centre. The radius is 0.5, and 0.2 / 0.5 gives strength 0.4; a quarter turn
 * from the top is hue 90.
 */
const WHEEL_GREEN = { hue: 90, strength: 0.4 };

/** Marks the next control of the open page that nobody has pressed yet. */
const markNext = () => {
  // Looked up afresh before every press, as a press may change what the page shows. With no
  // control left the answer is undefined, which `evaluate` turns into null, and that ends the
  // loop.
  const controls = document.querySelectorAll('.look-page:not([hidden]) :is(button, input, select, canvas)');
  const next = [...controls].find((control) => control.checkVisibility() && !control.matches('[data-pressed]'));
  next?.setAttribute('data-pressed', 'not yet');
  return next?.outerHTML.slice(0, 120);
};

/** Presses all that the look editor has, and answers what the pointer didn't reach. */
async function pressLookEditor(page: RemotePage): Promise<string[]> {
  const missed: string[] = [];
  // The capture phase comes before handlers of the page that might stop the event. A control that
  // the pointer really hits gets an empty mark; one that something else covers keeps `not yet`.
  await page.evaluate(() =>
    addEventListener(
      'pointerdown',
      ({ target }) => (target as Element).closest('button, input, select, canvas')?.setAttribute('data-pressed', ''),
      true,
    ),
  );
  for (const tab of [1, 2, 3, 4]) {
    await page.click(`.look-tabs [role=tab]:nth-child(${tab})`);
    for (let control = await page.evaluate(markNext); control; control = await page.evaluate(markNext)) {
      await page.click('[data-pressed="not yet"]', PRESSED_AT);
      // A list lies over its neighbours until it is closed.
      if (control.startsWith('<select')) await page.press('Escape');
      // The mark has to change even after a miss, or the next click's selector could find this
      // control again. One that its own press took off the page counts as reached.
      const isMissed = await page.evaluate(() => {
        const control = document.querySelector('[data-pressed="not yet"]');
        control?.setAttribute('data-pressed', 'missed');
        return control !== null;
      });
      if (isMissed) missed.push(control);
    }
  }
  return missed;
}

async function slayWolf(page: RemotePage): Promise<void> {
  // Goes as text, because the source of `bringTo` has to travel inside it. The wolf is placed 4
  // further along z than the spot where the player is put below.
  const wolf = await page.evaluate<number>(
    `() => (${bringTo})(__game.world, { templateId: 'forest_wolf', spots: [{ x: ${HEATH.x}, z: ${HEATH.z + 4} }] })[0]`,
  );
  await page.evaluate(async ({ x, z }) => {
    const { world, input } = window.__game;
    Object.assign(world.player.pos, world.ctx.groundPos(x, z));
    world.player.facing = 0;
    world.ctx.rebucket(world.player);
    await new Promise(requestAnimationFrame);
    input.camYaw = 0;
  }, HEATH);
  await page.press('Tab');
  await page.until((id) => window.__game.world.player.targetId === id, wolf);
  await page.press('j');
  // An entity that is gone already gives undefined, which counts as dead too.
  await page.until((id) => window.__game.world.entities.get(id)?.dead !== false, wolf);
}

it.for(Object.entries(BROWSERS))(
  'leads from the start page to a dead wolf in %s',
  async ([name, browser], { skip }) => {
    const program = findBrowser(browser.programs, browser.packages);
    if (!program || !findBrowser(['Xvfb'], 'xvfb')) return skip(`${name} or Xvfb is not installed`);
    mkdirSync(PICTURES, { recursive: true });
    const site = await watchSite(process.env.GAME_URL ?? 'http://localhost:5173/');
    // Registered as soon as there is something to close, so that a later failure still cleans up.
    // Vitest runs these in reverse order: the page closes before its site.
    onTestFinished(() => site.close());
    const page = new RemotePage(await browser.launch(program, ...SIZE));
    onTestFinished(() => page.close());
    await page.open(`${site.url}?gfx=low&perfReport=0`);
    await page.click('#btn-play');
    expect(await pressLookEditor(page)).toEqual([]);
    const look = await page.evaluate(() => JSON.parse(localStorage.qel_appearance) as ModularAppearance);
    // `toBeCloseTo` allows half a unit of the given digit: with -1 that is 5, so a hue from 85 to
    // 95, and with 1 it is 0.05, so a strength from 0.35 to 0.45.
    for (const part of ['skin', 'eye', 'hair', 'lash'] as const) {
      expect(look[`${part}Hue`]).toBeCloseTo(WHEEL_GREEN.hue, -1);
      expect(look[`${part}Sat`]).toBeCloseTo(WHEEL_GREEN.strength, 1);
    }
    await page.picture(`${PICTURES}/${name}-creation.png`);

    await page.click('#char-name');
    await page.type('Brannoc');
    await page.click('#btn-start-offline');
    // The overlay ends the wait too, which would otherwise go on for ten minutes. The picture then
    // shows it.
    await page.until(() => window.__loadProfile || document.getElementById('disconnect-overlay'));
    await page.picture(`${PICTURES}/${name}-square.png`);
    const looksRound = await page.evaluate(() => window.__game.input.camYaw);
    await page.drag({ x: 300, y: 150 }, 100);
    const { camYaw, perPixel } = await page.evaluate(() => {
      const { camYaw, lookSensitivity: perPixel } = window.__game.input;
      return { camYaw, perPixel };
    });
    // The drag goes 100 pixels to the right and should lower the yaw by 100 times `perPixel`, give
    // or take 5 pixels.
    expect((looksRound - camYaw) / perPixel).toBeCloseTo(100, -1);
    await slayWolf(page);
    expect(site.faults).toEqual([]);
  },
);
