import { afterAll, beforeAll, expect, it } from 'vitest';
import { changeGraphics, PRESETS, watchGpuObjects } from '../drawing/gpuObjects';
import { ScriptedPlayer } from '../player';
import { playCrowd, startCrowdFight } from './crowdFight';

const LOST_MODEL = /velociraptor.*\.glb/;
let player: ScriptedPlayer;

beforeAll(async () => {
  player = await ScriptedPlayer.visit({ settings: { graphicsPreset: PRESETS.low } });
  await player.page.evaluate(watchGpuObjects);
  await player.page.route(LOST_MODEL, (route) => route.fulfill({ body: 'no model' }));
  await startCrowdFight(await player.enter('mage'));
});
afterAll(() => player.leave());

const spiritsAreReady = () => window.__game.renderer.effects.spells.fx.spirits?.puppets.size === 12;
const effectPrograms = () =>
  player.page.evaluate(() =>
    window.__game.renderer.webgl.info.programs?.flatMap(({ name, id }) => (name.startsWith('vfx-') ? id : [])),
  );

it('shows a fight of forty within its draw calls and compiles nothing for it; a lost model costs only its spirit', async () => {
  await player.until(spiritsAreReady, undefined, 60);
  const before = await effectPrograms();
  const { calls, callsBesideShows, abilities } = await playCrowd(player, 6);
  expect(abilities).toBeGreaterThan(60);
  expect(calls).toBeLessThanOrEqual(80);
  expect(callsBesideShows).toBeLessThanOrEqual(12);
  expect(await effectPrograms()).toEqual(before);
});

it('leaves nothing on the graphics card when the picture is built anew in the thick of it', async () => {
  expect(await changeGraphics(player, PRESETS.medium)).toEqual({});
  await player.setDrawing(false);
  await player.until(() => window.__game.renderer.effects.spells.director.shows?.ground.mesh.visible, undefined, 60);
  expect(player.faults).toEqual([]);
});
