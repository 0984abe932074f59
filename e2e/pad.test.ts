import { afterAll, beforeAll, expect, it } from 'vitest';
import { nearestInDirection } from '../src/ui/gamepad/nearestInDirection';
import { PadHands } from './padHands';
import { ScriptedPlayer } from './player';

let player: ScriptedPlayer;
let pad: PadHands;

beforeAll(async () => {
  player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=low' });
  await player.enterAs({ cls: 'mage', level: 12, at: { x: 2, z: 6 }, bags: { baked_bread: 4, spring_water: 3 } });
  pad = await PadHands.plugIn(player);
});
afterAll(() => player?.leave());

const openWindows = () => player.page.evaluate(() => document.querySelectorAll('[data-window-open]').length);

/** Which of the open window's controls no way of pushes leads to, by the names that they bear. */
async function unreached(): Promise<string[]> {
  const controls = await player.page.evaluate(() =>
    (window.__game.hud.padLayer?.focus.controls() ?? []).map((control) => {
      const { left, top, width, height } = control.getBoundingClientRect();
      return {
        left,
        top,
        width,
        height,
        name: control.dataset.focusKey || control.id || control.outerHTML.slice(0, 80),
      };
    }),
  );
  const reached = new Set([0]);
  for (const index of reached) {
    for (const way of ['up', 'down', 'left', 'right'] as const) reached.add(nearestInDirection(controls, index, way));
  }
  return controls.flatMap(({ name }, index) => (reached.has(index) ? [] : [name]));
}

it('reaches every control of every window, and leaves each by one button', async () => {
  const windows = await player.page.evaluate(() =>
    ['char', 'spellbook', 'talents', 'questlog', 'professions', 'map', 'bags', 'social', 'calendar', 'leaderboard']
      .concat('options')
      .filter((name) => window.__game.hud.answersTo(name)),
  );
  expect(windows.length).toBeGreaterThan(8);
  const lost: Record<string, string[]> = {};
  for (const name of windows) {
    await player.page.evaluate((action) => window.__game.hud.toggleWindow(action), name);
    await player.page.waitForSelector('[data-window-open] .pad-focus');
    const names = await unreached();
    if (names.length > 0) lost[name] = names;
    await pad.press('B');
    expect(await openWindows(), name).toBe(0);
  }
  expect(lost).toEqual({});
});

it('casts from the held half, walks by the stick, and stops when it is pulled out', async () => {
  const wolf = await player.find('forest_wolf');
  await player.approach(wolf, 18);
  await player.target(wolf);
  await pad.down('LT');
  await pad.press('RIGHT');
  await player.until(() => window.__game.world.player.castingAbility !== null);
  await pad.up('LT');

  await pad.stick('left', 0, -1);
  await player.until(() => window.__game.input.readMoveInput().forward);
  await pad.pullOut();
  expect(await player.page.evaluate(() => window.__game.input.readMoveInput().forward)).toBe(false);
  expect(player.faults).toEqual([]);
});
