// Some drivers link programs in the background and never say when they are done.
import { afterAll, expect, it } from 'vitest';
import { gatherLookers } from './crowd/lookers';
import { changeGraphics, PRESETS } from './gpuObjects';
import { NEVER } from './parallelCompile';
import { ScriptedPlayer } from './player';

let player: ScriptedPlayer;
afterAll(() => player?.leave());

const allAreShown = () => {
  const { views } = window.__game.renderer;
  return views.size > 10 && [...views.values()].every(({ group }) => group.visible);
};

it('everything appears all the same, the game soon stops asking, and a change of graphics ends', async () => {
  player = await ScriptedPlayer.visit({ query: 'gfx=medium', framesToLink: NEVER });
  const warnings: string[] = [];
  player.page.on('console', (message) => message.type() === 'warning' && warnings.push(message.text()));
  await player.enter('rogue');
  await gatherLookers(player, 10);
  await player.until(allAreShown, undefined, 60);
  // Once he is found out, nobody waits for him any more.
  await player.wait(5);
  const patience = warnings.filter((text) => text.includes('never settled')).length;
  console.info('gave up after so many waits:', patience);
  await gatherLookers(player, 20);
  await player.until(allAreShown, undefined, 5);
  expect(warnings.filter((text) => text.includes('never settled')).length).toBe(patience);
  await changeGraphics(player, PRESETS.medium);
  await player.until(allAreShown, undefined, 60);
  expect(player.faults).toEqual([]);
});
