// The governor takes quality away while frames are long, and gives it back: neither may cost a program.
import { afterEach, expect, it } from 'vitest';
import type { RenderBudgetSample } from '../../src/render/pacing/governor';
import { ScriptedPlayer } from '../player';
import { PRESETS } from './gpuObjects';
import { takeLateLinks } from './parallelCompile';

let player: ScriptedPlayer;
afterEach(() => player?.leave());

/** Each frame stands for so many seconds, since the governor takes its time between two steps. */
const dt = 5;
const OVERLOADED = { dt, frameMs: 60, totalMs: 30, submitMs: 20, calls: 2500, triangles: 3e6, grassVisibleTufts: 3e4 };
const CALM = { dt, frameMs: 10, totalMs: 4, submitMs: 2, calls: 200, triangles: 3e5, grassVisibleTufts: 2000 };

/** From now on the governor believes that frames are like this one. */
const feed = (sample: Partial<RenderBudgetSample>) =>
  player.page.evaluate((recorded) => {
    const { governor } = window.__game.renderer.screen;
    const { update } = Object.getPrototypeOf(governor) as typeof governor;
    governor.update = (own) => update.call(governor, { ...own, ...recorded });
  }, sample);

const levels = () => player.page.evaluate(() => ({ ...window.__game.renderer.screen.governor.state.levels }));

it('walks down its ladder and back without linking a program in a shown frame', async () => {
  // With a preset in the address it would be off.
  player = await ScriptedPlayer.visit({ settings: { graphicsPreset: PRESETS.medium }, framesToLink: 3 });
  await player.enter('mage');
  await feed(CALM);
  // What the curtain left over is another story's concern.
  await player.until(() => window.__game.renderer.lastPrewarmStats?.resume.status !== 'scheduled', undefined, 300);
  const full = await levels();
  await takeLateLinks(player);

  await feed(OVERLOADED);
  await player.until(
    () => {
      const { grass, foliage, vfx, lighting } = window.__game.renderer.screen.governor.state.levels;
      return Math.max(grass, foliage, vfx, lighting) < 0.36;
    },
    undefined,
    60,
  );
  expect(await takeLateLinks(player)).toEqual([]);

  await feed(CALM);
  await player.until(
    (before) => {
      const { levels } = window.__game.renderer.screen.governor.state;
      return (Object.keys(before) as (keyof typeof before)[]).every((name) => levels[name] >= before[name] - 0.001);
    },
    full,
    120,
  );
  expect(await takeLateLinks(player)).toEqual([]);
  expect(player.faults).toEqual([]);
});
