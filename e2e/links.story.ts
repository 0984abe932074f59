// Some drivers link programs in the background and never say when they are done.
import { afterAll, expect, it } from 'vitest';
import { gatherLookers } from './crowd/lookers';
import { changeGraphics, PRESETS, watchGpuObjects } from './gpuObjects';
import { NEVER } from './parallelCompile';
import { ScriptedPlayer } from './player';

let player: ScriptedPlayer;
afterAll(() => player?.leave());

const allAreShown = () => {
  const { views } = window.__game.renderer;
  return views.size > 10 && [...views.values()].every(({ group }) => group.visible);
};

it('everything appears all the same, each warning comes once, and a change of graphics ends', async () => {
  player = await ScriptedPlayer.visit({ width: 320, height: 180, query: 'gfx=medium', framesToLink: NEVER });
  const warnings: string[] = [];
  player.page.on('console', (message) => message.type() === 'warning' && warnings.push(message.text()));
  await player.page.evaluate(watchGpuObjects);
  await player.enter('rogue');
  await gatherLookers(player, 10);
  await player.until(allAreShown, undefined, 60);
  console.info(warnings);
  expect(new Set(warnings).size).toBe(warnings.length);
  await changeGraphics(player, PRESETS.low);
  await player.until(allAreShown, undefined, 60);
  expect(player.faults).toEqual([]);
});
