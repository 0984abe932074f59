// A delve by keys and mouse, from its keeper's board to the stairs: in the page's own world, and on a realm.
import { afterEach, expect, it } from 'vitest';
import { delveModulePassage, reliquaryModuleLayouts } from '../../src/game/content/instances/delves/delveRooms';
import { delveModuleOffset, delveSites } from '../../src/game/content/instances/delves/delveSpace';
import { lockToolKeys } from '../../src/game/content/instances/delves/lockTables';
import { furnish } from '../../src/game/content/instances/interiors';
import type { Point } from '../../src/game/content/shared/geometry';
import { bestEpicGear } from '../../src/game/sim/items/gearKits';
import { nextMove } from '../../tools/story/delves/lockpicker';
import type { GivenCharacter } from '../givenCharacter';
import type { ScriptedPlayer } from '../player';
import { offlineVenue, realmVenue, type Venue } from './venues';

/** Far above the dead of the first delve, even if the page is slow: what is told here are the hands, not the fights. */
const VISITOR: GivenCharacter = {
  level: 20,
  at: { x: -5, z: -48 },
  facing: Math.PI,
  copper: 5000,
  bags: {},
  saved: { delveMarks: 30, equipment: bestEpicGear('warrior', null) },
};

let venue: Venue;
afterEach(() => venue?.leave());

const runOf = ({ page }: ScriptedPlayer) => page.evaluate(() => window.__game.world.delveRun);
const thingsOf = ({ page }: ScriptedPlayer, pattern: string) =>
  page.evaluate((wanted) => {
    const { world } = window.__game;
    const away = ({ x, z }: Point) => Math.hypot(x - world.player.pos.x, z - world.player.pos.z);
    return [...world.entities.values()]
      .filter(({ templateId, pos }) => new RegExp(wanted).test(templateId) && away(pos) < 120)
      .sort((a, b) => away(a.pos) - away(b.pos))
      .map(({ id, pos: { x, z } }) => ({ id, x, z }));
  }, pattern);

async function visitBoard(player: ScriptedPlayer): Promise<void> {
  const { page } = player;
  await player.wait(1);
  await player.click(await player.find('brother_halven'), 'right');
  await page.click('[data-companion-upgrade]');
  await player.until(() => window.__game.world.delveMarks === 15);
  await page.click('[data-board-tab="shop"]');
  await page.click('[data-buy]:enabled');
  await page.click('#confirm-dialog .btn-primary');
  await player.until(() => window.__game.world.delveMarks === 5);
  await page.click('[data-board-tab="delve"]');
  await page.click('[data-delve-enter]');
  await player.until(() => window.__game.world.delveRun !== null);
  await player.revealed();
  const run = await runOf(player);
  // Whoever steers here finds his way by the same walls.
  if (run) for (const site of delveSites(run.origin, run.modules)) furnish(site);
}

async function clearRoom(player: ScriptedPlayer): Promise<void> {
  for (;;) {
    const foe = await player.page.evaluate(() => {
      const { world } = window.__game;
      const away = ({ x, z }: Point) => Math.hypot(x - world.player.pos.x, z - world.player.pos.z);
      const [nearest] = [...world.entities.values()]
        .filter(({ kind, hostile, dead, pos }) => kind === 'mob' && hostile && !dead && away(pos) < 120)
        .sort((a, b) => away(a.pos) - away(b.pos));
      return nearest?.id ?? null;
    });
    if (foe !== null) {
      await player.approach(foe, 4);
      await player.fight(foe);
      continue;
    }
    const [plate] = await thingsOf(player, '^delve_pressure_plate$');
    if (!plate) return;
    await player.walkTo(plate, 1.5);
    await player.wait(0.3);
  }
}

async function goThrough(player: ScriptedPlayer): Promise<void> {
  for (let run = await runOf(player); run && run.moduleIndex < run.moduleCount - 1; run = await runOf(player)) {
    await clearRoom(player);
    const { origin, modules, moduleIndex } = run;
    const { x, z } = delveModulePassage(reliquaryModuleLayouts[modules[moduleIndex]]);
    // Nearer than that it would take him along in mid-step, and he would look for the way back.
    await player.walkTo({ x: origin.x + x, z: origin.z + delveModuleOffset(modules, moduleIndex) + z - 4 }, 1.5);
    await player.face(0);
    await player.page.keyboard.down('w');
    await player.until((index) => window.__game.world.delveRun?.moduleIndex === index, moduleIndex + 1);
    await player.page.keyboard.up('w');
  }
  await clearRoom(player);
}

/** The first presses may go to the slain who lie beside it. */
async function useUntil(player: ScriptedPlayer, wanted: string): Promise<void> {
  for (let tries = 0; tries < 8; tries++) {
    await player.page.keyboard.press('f');
    if (await player.within(2, (selector) => document.querySelector(selector), wanted)) return;
  }
  throw new Error([`${wanted} would not open`, ...player.faults].join('\n'));
}

async function pickTheLock(player: ScriptedPlayer): Promise<void> {
  const { page } = player;
  const lock = () => page.evaluate(() => window.__game.world.lockpickState);
  await player.until(() =>
    [...window.__game.world.entities.values()].some((e) => e.templateId === 'delve_locked_chest'),
  );
  const [chest] = await thingsOf(player, 'delve_locked_chest');
  await player.approach(chest.id, 3);
  await useUntil(player, '[data-ante]');
  await page.click('[data-ante="3"]');
  // Nobody touches a key, and a pick is lost all the same.
  await player.until(() => window.__game.world.lockpickState?.tries === 2, undefined, 15);
  await page.keyboard.press('Escape');
  await page.waitForSelector('#lockpick-panel', { state: 'hidden' });
  await page.keyboard.press('f');
  await page.click('[data-ante="2"]');
  for (let state = await lock(); state; state = await lock()) {
    const tool = nextMove(state);
    await page.keyboard.press(lockToolKeys.find(({ action }) => action === tool)?.key ?? 'Escape');
    await player.wait(0.15);
  }
  await page.click('.delve-take');
  await player.until(() => window.__game.world.inventory.length > 1);
}

async function playDelve({ player }: Venue): Promise<void> {
  const { page } = player;
  await visitBoard(player);
  await goThrough(player);
  await pickTheLock(player);
  const [stairs] = await thingsOf(player, 'delve_surface_exit');
  await player.approach(stairs.id, 4);
  await page.keyboard.press('f');
  await player.until(() => window.__game.world.delveRun === null);
  await player.revealed();
  const { x, z } = await player.me();
  expect(Math.hypot(x + 5, z + 52)).toBeLessThan(8);
  expect(player.faults).toEqual([]);
}

it('is played from the board to the stairs in the page', async () => {
  venue = await offlineVenue(VISITOR);
  await playDelve(venue);
});

it('is played from the board to the stairs on a realm', async () => {
  venue = await realmVenue(VISITOR);
  await playDelve(venue);
});
