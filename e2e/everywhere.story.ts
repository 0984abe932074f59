// One browser that goes everywhere: each window and tab of both games, then each land and each kind of instance.
// `PICTURES=folder` keeps what was seen, `WINDOWS=bags,char` opens only those, `LANGUAGES=ja_JP` in that one, and
// `GFX=medium` shows the places as most players have them.
import { mkdirSync } from 'node:fs';
import { afterEach, expect, it } from 'vitest';
import { activeWorld, zonesOf } from '../src/game/content/activeWorld';
import { arenaOrigin } from '../src/game/content/contests/arenas';
import { battlegroundOrigin } from '../src/game/content/contests/battleground';
import { devuOrigin } from '../src/game/content/contests/devuMaze';
import { delveDefs } from '../src/game/content/instances/delves/delveDefs';
import { dungeonDefs } from '../src/game/content/instances/dungeonDefs';
import { dungeonInstanceOrigin } from '../src/game/content/instances/space';
import { kal7ArcMaps } from '../src/game/content/kal7/arc/arcMaps';
import { isSupportedLanguage } from '../src/game/language/languages';
import { type WindowName, windowRows } from '../src/ui/hud/windows';
import { queueForFiesta } from './contests/fiestaByKeys';
import { englishTexts, wordsOn } from './englishLeft';
import type { GivenCharacter } from './givenCharacter';
import { openWindow } from './hud/openWindow';
import { endOccasion, lent, occasions } from './hud/rareWindows';
import { hiddenFromThumbs, openWindows, unfold, windowNames } from './hud/windowWalk';
import { enterDelve, leaveDelve } from './instances/delveStation';
import { lookInside } from './instances/interiorStation';
import { enterRift, leaveRift, riftThemeViews } from './instances/riftStation';
import { stageCollector } from './kal7/kal7CollectionStation';
import { goToKal7View, kal7MapViews } from './kal7/kal7MapStation';
import { goAndSee, passUnnoticed } from './lands/zoneStation';
import { touredZones } from './lands/zoneViews';
import { pageFaults, tangledWords } from './pageFaults';
import { ScriptedPlayer } from './player';
import { view } from './view';

const { PICTURES, WINDOWS, GFX = 'low', LANGUAGES = 'en,de_DE' } = process.env;
const isAsked = (name: string) => WINDOWS?.split(',').includes(name) ?? true;
if (PICTURES) mkdirSync(PICTURES, { recursive: true });

/** A character who has been about, so that few windows have nothing to show. */
const TRAVELLER: GivenCharacter = {
  cls: 'mage',
  level: 20,
  at: { x: 2, z: 6 },
  copper: 123_456,
  bags: { baked_bread: 4, spring_water: 3, militia_vest: 1, minor_healing_potion: 5, arcane_dust: 12 },
  quests: { q_wolves: [3], q_boars: [0] },
};
/** Entries of the game's menu that lead out of it. */
const WAYS_OUT = ['nav.wiki', 'hudChrome.unstuck.menuButton', 'hud.options.logout', 'hud.options.returnToGame'];

/** It begins with its reagent. */
const UNTOGGLED = 'enchanting';
/** Pages of one window; a long list of alike things shows itself by its first few. */
const MOST_TABS = 12;
/** What the browser says of software drawing, and of the next loading screen's painting, which is fetched long before. */
const UNAVOIDABLE = /GL Driver Message|KHR_parallel_shader_compile|\/textures\/loading\/.* was preloaded/;

let player: ScriptedPlayer;
/** What nobody should read who plays in another language. */
let foreign: ReadonlySet<string> = new Set();
const found: Record<string, string[]> = {};

afterEach(async () => {
  await player?.leave();
  foreign = new Set();
  for (const place of Object.keys(found)) delete found[place];
});

async function speak(language: string): Promise<void> {
  if (isSupportedLanguage(language)) foreign = await englishTexts(language);
}

async function visit(query: string): Promise<ScriptedPlayer> {
  player = await ScriptedPlayer.visit({ width: 1280, height: 720, query });
  player.page.on('console', (message) => {
    if (message.type() === 'warning' && !UNAVOIDABLE.test(message.text()))
      player.faults.push(`warning: ${message.text()}`);
  });
  return player;
}

/** Notes what is wrong here, with whatever was logged on the way. */
async function inspect(place: string): Promise<void> {
  const { page } = player;
  const english = foreign.size > 0 ? (await wordsOn(page)).filter((words) => foreign.has(words)) : [];
  const faults = [
    ...english.map((words) => `English: ${words}`),
    ...(await pageFaults(page)),
    ...(await tangledWords(page)),
    ...((await page.$('body.mobile-touch')) ? await hiddenFromThumbs(page) : []),
    ...player.faults.splice(0),
  ];
  if (faults.length > 0) found[place] = faults;
  if (faults.length > 0) console.info(place, faults);
}

async function inspectWindow(place: string): Promise<void> {
  await player.page.waitForTimeout(250);
  await inspect(place);
  if (PICTURES) await shootWindows(`${PICTURES}/${place}.jpg`);
}

/** Only what is open, so that many fit side by side. */
async function shootWindows(path: string): Promise<void> {
  const clip = await player.page.evaluate((margin) => {
    const boxes = [...document.querySelectorAll('[data-window-open]')].map((root) => root.getBoundingClientRect());
    if (boxes.length === 0) return undefined;
    const x = Math.max(0, Math.min(...boxes.map(({ left }) => left)) - margin);
    const y = Math.max(0, Math.min(...boxes.map(({ top }) => top)) - margin);
    const right = Math.min(innerWidth, Math.max(...boxes.map((box) => box.right)) + margin);
    const bottom = Math.min(innerHeight, Math.max(...boxes.map((box) => box.bottom)) + margin);
    return { x, y, width: right - x, height: bottom - y };
  }, 12);
  await player.page.screenshot({ path, type: 'jpeg', quality: 85, clip });
}

const PAGES =
  '[data-window-open] :is([role=tab], .tab-strip button, .opt-list button, [data-cat], [data-nav], [data-filter])';

/** Turns to a tab that hasn't been seen yet, wherever it came to light; answers its name. */
const turnToNextTab = (seen: string[]) =>
  player.page.evaluate(
    async ([known, waysOut, pages]) => {
      const nameOf = (tab: HTMLElement) => tab.dataset.focusKey ?? tab.id ?? tab.textContent ?? '';
      const back = document.querySelector<HTMLElement>('#options-menu[data-window-open] [data-back]');
      const next = () =>
        [...document.querySelectorAll<HTMLElement>(pages)]
          .filter((tab) => tab.checkVisibility() && !tab.matches(':disabled, [aria-disabled=true]'))
          .find((tab) => !known.includes(nameOf(tab)) && !waysOut.includes(nameOf(tab)));
      let tab = next();
      if (!tab && back) {
        back.click();
        tab = next();
      }
      if (!tab) return null;
      const name = nameOf(tab);
      tab.click();
      for (let frames = 3; frames > 0; frames--) await new Promise(requestAnimationFrame);
      return name;
    },
    [seen, WAYS_OUT, PAGES] as const,
  );

async function seeAllTabs(place: string): Promise<void> {
  await unfold(player.page);
  await inspectWindow(place);
  const seen: string[] = [];
  while (seen.length < MOST_TABS) {
    const name = await turnToNextTab(seen);
    if (name === null) break;
    seen.push(name);
    await inspectWindow(`${place}-${name.replace(/\W+/g, '_')}`);
  }
}

async function closeAll(): Promise<void> {
  for (let tries = 0; tries < 5 && (await openWindows(player.page)).length > 0; tries++)
    await player.page.keyboard.press('Escape');
  expect.soft(await openWindows(player.page)).toEqual([]);
}

async function seeWindows(game: string): Promise<void> {
  const { page } = player;
  for (const name of await windowNames(page)) {
    if (!isAsked(name) || name === UNTOGGLED || !(await openWindow(page, name))) continue;
    await seeAllTabs(`${game}-${name}`);
    await closeAll();
  }
}

async function seeOccasions(game: string): Promise<void> {
  const { page } = player;
  for (const [occasion, stage] of Object.entries(occasions)) {
    const name = occasion.split('-')[0] as WindowName;
    if (!isAsked(name)) continue;
    const root = `#${windowRows[name].id}`;
    await page.evaluate(stage, lent);
    await page.waitForSelector(root, { state: 'visible' });
    await inspectWindow(`${game}-${occasion}`);
    expect(await page.isVisible(root), `${occasion} stays open`).toBe(true);
    await page.keyboard.press('Escape');
    await page.waitForSelector(root, { state: 'hidden' });
    await page.evaluate(endOccasion);
  }
}

it.each(LANGUAGES.split(','))('every window and every tab, in %s', async (language) => {
  await speak(language);
  await visit(`gfx=low&lang=${language}`);
  await player.enterAs(TRAVELLER);
  await inspect(`${language}-hud`);
  await seeOccasions(language);
  await seeWindows(language);
  expect(found).toEqual({});
});

it.each(LANGUAGES.split(','))('every window and every tab of the second game, in %s', async (language) => {
  await speak(language);
  const { page } = await visit(`gfx=low&profile=kal7-gameplay-port&lang=${language}`);
  await player.enter();
  await page.evaluate(stageCollector);
  await page.evaluate(() => {
    for (let skip = true; skip; ) {
      const button = document.querySelector<HTMLElement>('.kal7-result-skip');
      button?.click();
      skip = button !== null;
    }
  });
  await inspect('kal7-hud');
  await seeWindows('kal7');
  expect(found).toEqual({});
});

const phones = LANGUAGES.split(',').flatMap((language) =>
  ['', '&profile=kal7-gameplay-port'].map((game) => [language, game]),
);

it.each(phones)('every window and every tab on a phone, in %s%s', async (language, game) => {
  await speak(language);
  const { page } = await visit(`gfx=low&lang=${language}${game}`);
  await (game ? player.enter() : player.enterAs(TRAVELLER));
  await page.setViewportSize({ width: 390, height: 844 });
  await page.evaluate(() => window.__game.settings.set('interfaceMode', 2));
  await page.waitForSelector('#mobile-controls');
  await seeWindows(`phone-${language}${game && '-kal7'}`);
  expect(found).toEqual({});
});

async function inspectPlace(place: string): Promise<void> {
  await inspect(place);
  if (PICTURES) await player.picture(`${PICTURES}/${place}.png`);
}

async function seeLands(): Promise<void> {
  const squares = new Map(touredZones.map(({ zone, square }) => [zone.id, square]));
  for (const { id, hub } of zonesOf(activeWorld())) {
    await goAndSee(player, squares.get(id) ?? view(hub.x, hub.z - 10, 0));
    await player.revealed();
    await inspectPlace(`land-${id}`);
  }
}

async function seeHalls(): Promise<void> {
  for (const [id, { index, entry }] of Object.entries(dungeonDefs)) {
    const { x, z } = dungeonInstanceOrigin(index, 0);
    await lookInside(player, view(x + entry.x, z + entry.z, 0));
    await player.revealed();
    await inspectPlace(`hall-${id}`);
  }
  for (const id of Object.keys(delveDefs)) {
    await enterDelve(player, id);
    await player.wait(1);
    await inspectPlace(`delve-${id}`);
    await leaveDelve(player);
  }
  for (const { themeId, seed, at } of riftThemeViews()) {
    const { x, z } = await enterRift(player, seed);
    await lookInside(player, view(x + at.x, z + at.z, 0));
    await inspectPlace(`rift-${themeId}`);
    await leaveRift(player);
  }
}

async function seeContests(): Promise<void> {
  const [arena, court, maze, field] = [arenaOrigin(0), arenaOrigin(1), devuOrigin(0), battlegroundOrigin(0)];
  const grounds = {
    arena: view(arena.x, arena.z - 8, 0),
    court: view(court.x, court.z - 8, 0),
    maze: view(maze.x + 2, maze.z + 2, 0),
    battleground: view(field.x, field.z - 60, 0),
    ballField: view(-6, -80, Math.PI),
  };
  for (const [name, ground] of Object.entries(grounds)) {
    await lookInside(player, ground);
    await player.revealed();
    await inspectPlace(`contest-${name}`);
  }
}

async function seeFiesta(): Promise<void> {
  await queueForFiesta(player);
  await player.until(() => window.__game.sim.arenaInfo?.match?.state === 'active', undefined, 40);
  await player.revealed();
  await inspectPlace('contest-fiesta');
  await player.page.evaluate(() => {
    const match = window.__game.sim.ctx.arenaMatches.get(window.__game.sim.playerId);
    if (match) match.timer = 1e6;
  });
  await player.until(() => !window.__game.sim.arenaInfo?.match, undefined, 60);
  await player.revealed();
}

async function seePractice(): Promise<void> {
  await player.page.evaluate(() => window.__game.sim.vcupPracticeStart(1));
  await player.until(() => window.__game.world.cupInfo?.match, undefined, 30);
  await player.revealed();
  await player.wait(3);
  await inspectPlace('contest-practice');
}

it('every land, every kind of instance and every contest', async () => {
  await visit(`gfx=${GFX}`);
  await player.enterAs(TRAVELLER);
  await passUnnoticed(player);
  await player.page.evaluate(() => window.__game.fixDayPhase(0.42));
  await seeLands();
  await seeHalls();
  await seeContests();
  await seeFiesta();
  await seePractice();
  expect(found).toEqual({});
});

it('every map of the second game', async () => {
  await visit(`gfx=${GFX}&profile=kal7-gameplay-port`);
  await player.enter();
  await passUnnoticed(player);
  await player.page.evaluate(() => window.__game.fixDayPhase(0.42));
  for (const { sequence, mapId } of kal7ArcMaps) {
    const { hub, seal } = kal7MapViews(sequence);
    for (const [name, seen] of Object.entries({ hub, seal })) {
      await goToKal7View(player, seen);
      await inspectPlace(`kal7-${mapId}-${name}`);
    }
  }
  expect(found).toEqual({});
});
