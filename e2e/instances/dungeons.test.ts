/*
 * Takes one character through a death in a dungeon: in by the door, a lost fight, out as a ghost,
 * then in again and alive. It all happens in one browser page, opened before the test and closed
 * after it. The waits read the world the page shows, while the fight is cut short by writing into
 * the simulation behind it. Each step starts where the last one left him, so their order matters.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { builtinWorld } from '../../src/game/content/builtinWorld';
import { dungeonDefs } from '../../src/game/content/instances/dungeonDefs';
import { angleToward } from '../../src/game/content/shared/geometry';
import { doorFacing } from '../../src/game/content/towns/fixtures';
import { pointAtBearing } from '../../src/game/content/towns/plan';
import { ScriptedPlayer } from '../player';

const { doorPos } = dungeonDefs.hollow_crypt;
/** Of instance space. */
const isFarOut = (inside: boolean) => window.__game.world.player.pos.x > 100_000 === inside;

let player: ScriptedPlayer;
beforeAll(async () => {
  player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=low' });
});
afterAll(() => player.leave());

/** Runs on until he has been carried through a door. */
async function runThrough(heading: number, inward: boolean): Promise<void> {
  await player.face(heading);
  await player.page.keyboard.down('w');
  // Inside means an x beyond 100,000, so one check serves both ways: given false, it waits for an
  // x of at most that. The key stays down until then.
  await player.until(isFarOut, inward, 6);
  await player.page.keyboard.up('w');
  await player.revealed();
}

it('one walks into the Hollow Crypt, falls in a fight, walks out as a spirit, and lives again inside', async () => {
  const before = pointAtBearing(doorPos, doorFacing(builtinWorld, doorPos), 9);
  await player.enterAs({ level: 8, at: before });
  const inward = angleToward(before, doorPos);
  await runThrough(inward, true);

  await player.approach(await player.track('crypt_shambler'), 8);
  // Health must be lost first: it shows that the fight is on, so that the next blow can end it
  // once he has 1 left.
  await player.until(() => window.__game.world.player.hp < window.__game.world.player.maxHp);
  // The rest of a lost fight would only take time.
  await player.page.evaluate(() => Object.assign(window.__game.sim.player, { hp: 1 }));
  await player.until(() => window.__game.world.player.dead);
  await player.page.click('#death-panel button');
  await player.until(() => window.__game.world.player.ghost);

  // He has risen at the entrance, with the way out at his back.
  await runThrough(Math.PI, false);
  expect(await player.page.evaluate(() => window.__game.world.player.ghost)).toBe(true);
  await runThrough(inward, true);
  await player.until(() => !window.__game.world.player.dead);
  await runThrough(Math.PI, false);
  expect(player.faults).toEqual([]);
});
