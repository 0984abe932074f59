// By keys across the lake of the vale. Only the pictures in which the waves are worked out are drawn.
import type { WebGLRenderTarget } from 'three';
import { afterAll, expect, it } from 'vitest';
import type { Point } from '../../src/game/content/shared/geometry';
import { ScriptedPlayer } from '../player';
import { goAndSee, passUnnoticed } from './zoneStation';

const SHORE = { at: { x: -50, z: 88 }, facing: -Math.PI / 2 };
const MIDDLE = { x: -90, z: 88 };
const AWAKE_SECONDS = 6;
const A_FRAME = 0.2; // seconds, of a slow machine
/** Waves are worked out from `medium` on; what else that draws would only keep him waiting. */
const QUERY = 'gfx=medium&gfxset=composer:0,dynamicShadows:0,fxaa:0';

let player: ScriptedPlayer;
afterAll(() => player?.leave());

interface Waves {
  origin: Point;
  size: number;
  /** Row by row. */
  heights: number[];
}

const readWaves = (): Promise<Waves> =>
  player.page.evaluate(() => {
    const { renderer } = window.__game;
    const { webgl, land } = renderer;
    const { uWaveOrigin, uWaveSize } = land.waves.uniforms;
    const state = Reflect.get(land.waves, 'read') as WebGLRenderTarget;
    const gl = webgl.getContext();
    const texels = new Float32Array(4 * state.width * state.height);
    const before = webgl.getRenderTarget();
    webgl.setRenderTarget(state);
    gl.readPixels(0, 0, state.width, state.height, gl.RGBA, gl.FLOAT, texels);
    webgl.setRenderTarget(before);
    const { x, y: z } = uWaveOrigin.value;
    return { origin: { x, z }, size: uWaveSize.value, heights: Array.from(texels.filter((_, at) => at % 4 === 0)) };
  });

/** Where the water is most stirred, of what lies in both windows. */
function middleOf({ origin, size, heights }: Waves, other: Waves): Point & { stir: number } {
  const side = Math.sqrt(heights.length);
  const sum = { x: 0, z: 0, stir: 0 };
  for (const [texel, height] of heights.entries()) {
    const x = origin.x + (((texel % side) + 0.5) * size) / side;
    const z = origin.z + ((Math.floor(texel / side) + 0.5) * size) / side;
    const isShared =
      Math.max(Math.abs(x - other.origin.x - size / 2), Math.abs(z - other.origin.z - size / 2)) < size / 2;
    if (!isShared) continue;
    sum.x += x * height ** 2;
    sum.z += z * height ** 2;
    sum.stir += height ** 2;
  }
  return { x: sum.x / sum.stir, z: sum.z / sum.stir, stir: sum.stir };
}

/** From now on, what each frame drew for the waves, and where the swimmer was. */
const watchPasses = () =>
  player.page.evaluateHandle(() => {
    const frames: { time: number; passes: number; x: number; z: number }[] = [];
    void (async () => {
      for (; ; await new Promise(requestAnimationFrame)) {
        const { renderer, world } = window.__game;
        const { x, z } = renderer.views.get(world.playerId)?.group.position ?? world.player.pos;
        frames.push({ time: renderer.frame.time, passes: renderer.land.water.wavePasses, x, z });
      }
    })();
    return frames;
  });

it('leaves a wake that stays in place while the camera goes on, and costs nothing six seconds later', async () => {
  player = await ScriptedPlayer.visit({ query: QUERY, keepsPictures: true });
  await player.enter();
  await passUnnoticed(player);
  // Nobody else may stir the water, nor any fish.
  await player.findAllSlain(120);
  await player.page.evaluate(() => {
    window.__game.renderer.effects.waterLife.sync = () => {};
  });
  await goAndSee(player, SHORE);
  const watch = await watchPasses();
  await player.walkTo(MIDDLE);
  expect(
    await player.page.evaluate(() => {
      const { renderer, world } = window.__game;
      return renderer.views.get(world.playerId)?.motion.swimming;
    }),
  ).toBe(true);

  const before = await readWaves();
  // The camera swings round to his other side, and the window after it.
  await player.face((await player.me()).facing + Math.PI);
  await player.until(
    ({ x, z }) => {
      const { value } = window.__game.renderer.land.waves.uniforms.uWaveOrigin;
      return Math.hypot(value.x - x, value.y - z) > 5;
    },
    before.origin,
    3,
  );
  const after = await readWaves();
  const [made, found] = [middleOf(before, after), middleOf(after, before)];
  expect(Math.min(made.stir, found.stir)).toBeGreaterThan(0);
  expect(Math.hypot(found.x - made.x, found.z - made.z)).toBeLessThan(3);

  await player.wait(AWAKE_SECONDS + 3);
  const frames = await watch.evaluate((all) => all);
  const last = frames[frames.length - 1];
  const stopped = frames.findLast(({ x, z }) => Math.hypot(x - last.x, z - last.z) > 0.05)?.time ?? 0;
  const calm = frames.filter(({ time }) => time > stopped + AWAKE_SECONDS + A_FRAME);
  expect(Math.max(...frames.map(({ passes }) => passes))).toBeGreaterThan(0);
  expect(frames.filter(({ passes }) => passes > 2)).toEqual([]);
  expect(calm.length).toBeGreaterThan(5);
  expect(calm.filter(({ passes }) => passes > 0)).toEqual([]);

  // From as far off as he can be seen he still swims well inside the window.
  for (let notch = 0; notch < 12; notch++) await player.page.mouse.wheel(0, 100);
  await player.hold('w', 1.5);
  const { origin, size } = await readWaves();
  const { x, z } = await player.me();
  const fromMiddle = Math.max(Math.abs(x - origin.x - size / 2), Math.abs(z - origin.z - size / 2));
  expect(fromMiddle / size).toBeLessThan(0.38);
  expect(player.faults).toEqual([]);
});
