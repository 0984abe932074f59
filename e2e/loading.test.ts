import { gzipSync } from 'node:zlib';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { ScriptedPlayer } from './player';

/** Gzipped kilobytes, for the finished game. */
const BUDGET = { scriptsBeforeClick: 250, scriptsToFirstStep: 1600, allToFirstStep: 10_000 };
const SCRIPT = /\.js$/;
const STREAMED = /\/(music|film)\/|\/main-theme\./;

let player: ScriptedPlayer;
/** The paths of all that page and workers have asked for. */
const asked = new Set<string>();
let beforeClick: string[];
let beforeEntering: string[];
let toFirstStep: string[];

beforeAll(async () => {
  player = await ScriptedPlayer.visit();
  const { page } = player;
  await page.waitForSelector('#btn-play:enabled');
  page.context().on('request', (request) => {
    if (request.method() === 'GET' && request.url().startsWith('http')) asked.add(new URL(request.url()).pathname);
  });
  // The page's own word that the world is there. On a busy machine later code is on its way before this test wakes.
  page.on('console', (message) => {
    if (message.text().startsWith('[load-profile]')) toFirstStep = [...asked];
  });
  await page.reload({ waitUntil: 'networkidle' });
  beforeClick = [...asked];
  const startCame = [/_vale\.parcel/, /_people\.parcel/].map((parcel) => page.waitForResponse(parcel));
  await page.click('#btn-play');
  await Promise.all(startCame);
  beforeEntering = [...asked];
  await player.enter();
});
afterAll(() => player.leave());

const sizes = new Map<string, number>();

async function sizeOf(path: string): Promise<number> {
  const known = sizes.get(path);
  if (known !== undefined) return known;
  const response = await fetch(new URL(path, player.page.url()));
  const size = gzipSync(await response.arrayBuffer()).length / 1000;
  sizes.set(path, size);
  return size;
}

async function expectWithin(kilobytes: number, paths: string[]): Promise<void> {
  const files: { path: string; size: number }[] = [];
  // One after another: hundreds at once are more than a busy machine serves.
  for (const path of paths) files.push({ path, size: await sizeOf(path) });
  const total = files.reduce((sum, { size }) => sum + size, 0);
  const largest = files.toSorted((a, b) => b.size - a.size).slice(0, 8);
  const list = largest.map(({ path, size }) => `${path} ${Math.round(size)} KB`).join('\n');
  expect(total).toBeGreaterThan(0);
  expect(total, `The largest files:\n${list}\n`).toBeLessThanOrEqual(kilobytes);
}

it('keeps within the three budgets', async () => {
  const scripts = (paths: string[]) => paths.filter((path) => SCRIPT.test(path));
  await expectWithin(BUDGET.scriptsBeforeClick, scripts(beforeClick));
  await expectWithin(BUDGET.scriptsToFirstStep, scripts(toFirstStep));
  await expectWithin(
    BUDGET.allToFirstStep,
    toFirstStep.filter((path) => !STREAMED.test(path)),
  );
});

it('has fetched what stands about the start while he made his character', () => {
  const about = /^\/(parcels\/(body|plants|eastbrook)|env\/|textures\/terrain\/)/;
  expect(toFirstStep.filter((path) => about.test(path) && !beforeEntering.includes(path))).toEqual([]);
});

it('fetches a late window at its first use, and plays on when it cannot', async () => {
  const { page } = player;
  const late =
    /spellbook|talentsWindow|questLogWindow|optionsWindow|touchLayer|touchControls|mobileMoreMenu|barEditor|perfOverlay|diagnosticsPanel|monitorBox|perfDoctor|\/reporting|join(Shell|World|NativeApp)|desktopOptions|downloadView|handoff|storePanel|wallet|armory/i;
  expect(toFirstStep.filter((path) => late.test(path))).toEqual([]);

  expect(toFirstStep.filter((path) => /buildInterior|models\/dungeon\/(kit|keep|marsh|wildheart)/.test(path))).toEqual(
    [],
  );

  expect(
    toFirstStep.filter((path) => /onlineScreens|gameSession|apiClient|charactersCreated|\/api-/.test(path)),
  ).toEqual([]);

  const held = page.waitForRequest(/spellbookWindow.*\.js/);
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(/spellbookWindow.*\.js/, (route) => released.then(() => route.continue()));
  await player.revealed();
  await page.keyboard.press('p');
  await held;
  await page.keyboard.press('p');
  release();
  expect(await page.evaluate(async () => (await window.__game.hud.window('spellbook')).isOpen)).toBe(false);
  await player.open('spellbook');
  expect(player.faults).toEqual([]);

  await page.route(/talentsWindow.*\.js/, (route) => route.abort());
  await page.keyboard.press('n');
  await player.until(() => document.getElementById('error-line')?.textContent.includes('could not be loaded'));
  await player.open('bags');
});
