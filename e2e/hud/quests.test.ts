import { afterAll, afterEach, beforeAll, describe, expect, test } from 'vitest';
import { DEFAULT_SEED } from '../../src/game/content/shared/constants';
import { distXZ, type Point } from '../../src/game/content/shared/geometry';
import { waterDepthAt } from '../../src/game/content/terrain/shore';
import { type MapPoint, toMap, toWorld } from '../../src/ui/map/projection';
import { ScriptedPlayer } from '../player';

let player: ScriptedPlayer;

const AT_THE_MARSHAL = { x: 4, z: 2.5 };
const LAKE = { x: -92, z: 88 };

const textOf = (selector: string) => player.page.innerText(selector);
const shows = (selector: string, text: string) =>
  player.until(([where, wanted]) => document.querySelector(where)?.textContent?.includes(wanted), [selector, text]);

beforeAll(async () => {
  player = await ScriptedPlayer.visit({ width: 1024, height: 576 });
  await player.enter('mage');
});
afterEach(() => expect(player.faults.splice(0)).toEqual([]));
afterAll(() => player?.leave());

describe('a quest', () => {
  test('is accepted by keys alone, abandoned in the log, and taken again with the mouse', async () => {
    const { page } = player;
    await player.placeAt(AT_THE_MARSHAL);
    await player.talk('marshal_redbrook');
    await page.keyboard.press('Enter');
    expect(await textOf('#quest-dialog .qd-text')).toContain('Brannoc');
    await page.keyboard.press('Enter');
    await shows('#quest-tracker', ': 0/');

    await player.open('quest-log-window');
    await page.click('#quest-log-window [data-abandon]');
    await page.click('#confirm-dialog .btn-primary');
    await shows('#quest-log-window', 'You have no quests.');
    await page.waitForSelector('#quest-tracker', { state: 'hidden' });
    await page.click('#quest-log-window [data-close]');

    await player.talk('marshal_redbrook');
    await page.click('#quest-dialog [data-quest=q_wolves]');
    await page.click('#quest-dialog .btn-primary');
    await shows('#quest-tracker', ': 0/');
  });

  test('stays in sight beside the windows of every day', async () => {
    const { page } = player;
    await page.setViewportSize({ width: 1280, height: 720 });
    const covering = () =>
      page.$eval('#quest-tracker', (tracker) => {
        const { left, top, width, height } = tracker.getBoundingClientRect();
        const corners = [left + 4, left + width - 4].map((x) => document.elementFromPoint(x, top + height / 2));
        return corners.flatMap((met) => met?.closest('.window')?.id ?? []);
      });
    for (const names of [['quest-log-window'], ['bags'], ['char-window', 'bags']] as const) {
      for (const name of names) await player.open(name);
      expect(await covering(), `beside ${names}`).toEqual([]);
      for (const name of names) await page.click(`#${name} [data-close]`);
    }
    await page.setViewportSize({ width: 1024, height: 576 });
    for (const name of ['char-window', 'bags'] as const) await player.open(name);
    await page.click('#char-window [data-close]');
    expect(await covering(), 'beside the bags that the sheet has left').toEqual([]);
    await page.click('#bags [data-close]');
  });

  test('counts the wolf that is killed and looted', async () => {
    const wolf = await player.meet('forest_wolf', 14, { hp: 1 });
    await player.fight(wolf, 'fireball');
    await shows('#quest-tracker', ': 1/');
    await player.loot(wolf);
    await player.until(() => window.__game.world.copper > 0);
  });

  test('turns into a hand-in while the talk is open, and pays', async () => {
    const { page } = player;
    await player.placeAt(AT_THE_MARSHAL);
    await player.talk('marshal_redbrook');
    expect(await page.isVisible('#quest-dialog [data-quest=q_wolves]')).toBe(false);
    // Not a thing a player can do: the other wolves fall while he stands here.
    const before = await page.evaluate(() => {
      const { questLog, copper } = window.__game.world;
      Object.assign(questLog.get('q_wolves') ?? {}, { counts: [99], state: 'ready' });
      return copper;
    });
    await shows('#quest-tracker', 'Return to Marshal Redbrook');
    await page.click('#quest-dialog [data-quest=q_wolves]:has(.ready)');
    await page.click('#quest-dialog .btn-primary');
    await player.until(
      (had) => window.__game.world.questsDone.has('q_wolves') && window.__game.world.copper > had,
      before,
    );
    await page.waitForSelector('#quest-dialog [data-quest=q_greyjaw]');
    await player.hold('s', 2.5);
    expect(await page.isVisible('#quest-dialog')).toBe(false);
  });
});

test('a shop opens through the talk with its keeper', async () => {
  const { page } = player;
  await player.standBy('trader_wilkes', { yards: 2 });
  await player.talk('trader_wilkes');
  await page.click('#quest-dialog [data-vendor]');
  await page.waitForSelector('#vendor-window .vendor-item');
  expect(await page.isVisible('#quest-dialog')).toBe(false);
  for (const window of ['#vendor-window', '#bags']) await page.click(`${window} [data-close]`);
});

describe('the map', () => {
  const model = async () => {
    await player.wait(0.3);
    const painted = await player.page.evaluate(() => window.__game.hud.windows.map.model);
    if (!painted) throw new Error('No zone is shown');
    return painted;
  };
  const sheet = () => player.page.$eval('#map-canvas', (canvas) => canvas.getBoundingClientRect().toJSON() as DOMRect);

  async function screenPointOf(point: Point) {
    const [{ view }, { x, y, width }] = [await model(), await sheet()];
    const { mx, my } = toMap(view, point);
    return { x: Math.round(x + (mx * width) / view.size), y: Math.round(y + (my * width) / view.size) };
  }

  async function worldPointAt(at: { x: number; y: number }) {
    const [{ view }, { x, y, width }] = [await model(), await sheet()];
    return toWorld(view, { mx: ((at.x - x) * view.size) / width, my: ((at.y - y) * view.size) / width });
  }

  const isBlueAt = (point: MapPoint, size: number) =>
    player.page.$eval(
      '#map-canvas',
      (canvas: HTMLCanvasElement, [mx, my, side]) => {
        const scale = canvas.width / side;
        const [red, , blue] = canvas.getContext('2d')?.getImageData(mx * scale, my * scale, 1, 1).data ?? [];
        return blue > red;
      },
      [point.mx, point.my, size],
    );

  test('keeps the point under the pointer while it zooms, and shows the player at the shore where he stands', async () => {
    const { page } = player;
    const shore = { ...LAKE };
    while (waterDepthAt(shore.x, shore.z, DEFAULT_SEED) > 0) shore.z += 0.25;
    await player.placeAt(shore);
    await player.open('map-window');
    await player.until(
      () => window.__game.hud.windows.map.backgrounds.known('eastbrook_vale')?.finished,
      undefined,
      60,
    );

    const pointer = await screenPointOf({ x: shore.x + 9, z: shore.z - 14 });
    const held = await worldPointAt(pointer);
    const wholeZone = (await model()).view.scale;
    await page.mouse.move(pointer.x, pointer.y);
    for (const zoom of [1.5, 2, 3, 4]) {
      await page.mouse.wheel(0, -100);
      expect(distXZ(await worldPointAt(pointer), held)).toBeLessThan(0.05);
      expect((await model()).view.scale / wholeZone).toBeCloseTo(zoom);
    }

    // Three yards to either side of his arrow: the lake to the south, land to the north.
    const { view, markers } = await model();
    const { mx = 0, my = 0 } = markers.find(({ label }) => label === 'you') ?? {};
    expect(await isBlueAt({ mx, my: my + 3 * view.scale }, view.size)).toBe(true);
    expect(await isBlueAt({ mx, my: my - 3 * view.scale }, view.size)).toBe(false);
  });

  test('follows a drag, and names the herb under the pointer', async () => {
    const { mouse } = player.page;
    const from = await screenPointOf(LAKE);
    const to = { x: from.x - 30, y: from.y + 50 };
    const held = await worldPointAt(from);
    await mouse.move(from.x, from.y);
    await mouse.down();
    await mouse.move(to.x, to.y, { steps: 3 });
    await mouse.up();
    expect(distXZ(await worldPointAt(to), held)).toBeLessThan(0.05);

    const herb = await screenPointOf({ x: -59, z: 91 });
    await mouse.move(herb.x, herb.y);
    await shows('#tooltip', 'Herb');
    expect(await player.page.textContent('#map-marker-summary')).toMatch(/You: here.*Herb/);
  });

  test('leads by keys from all lands into another zone', async () => {
    const { page } = player;
    await page.click('#map-canvas', { button: 'right' });
    await page.mouse.move(2, 2);
    await shows('#map-summary', 'You are in Eastbrook Vale.');
    await page.focus('#map-canvas');
    await page.keyboard.press('ArrowUp');
    await page.keyboard.press('Enter');
    await shows('#map-summary', 'Map of Mirefen Marsh.');
  });
});
