// What is painted once for a renderer must be painted again for the next, wherever one stands.

import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import type { Texture } from 'three';
import { afterAll, expect, it } from 'vitest';
import { palmreachZone } from '../src/game/content/zones/palmreach/zone';
import { changeGraphics, PRESETS, watchGpuObjects } from './gpuObjects';
import { goAndSee, ONLY_THE_WORLD, passUnnoticed } from './lands/zoneStation';
import { touredZones } from './lands/zoneViews';
import { ScriptedPlayer } from './player';

const GRID = { columns: 8, rows: 5 };
const NOON = 0.45;
/** Clouds, waves and leaves move on between two pictures. */
const LEAST_LIGHT = 0.6;

const folder = mkdtempSync(join(tmpdir(), 'graphics-'));
let player: ScriptedPlayer;
afterAll(async () => {
  await player?.leave();
  rmSync(folder, { recursive: true });
});

/** How bright each part of the picture is. */
async function lightOf(name: string): Promise<number[]> {
  const file = join(folder, `${name}.png`);
  await player.picture(file);
  const { columns, rows } = GRID;
  const pen = createCanvas(columns, rows).getContext('2d');
  pen.drawImage(await loadImage(file), 0, 0, columns, rows);
  const { data } = pen.getImageData(0, 0, columns, rows);
  return Array.from({ length: columns * rows }, (_, cell) => data[4 * cell] + data[4 * cell + 1] + data[4 * cell + 2]);
}

/** By name, the share of texels that hold anything at all. */
const paintedShares = async (): Promise<Record<string, number>> => {
  const { renderer, world } = window.__game;
  const { land, atmosphere, webgl } = renderer;
  const gl = webgl.getContext() as WebGL2RenderingContext;
  const shareOf = (texture: Texture): number => {
    const { width, height } = texture.image as { width: number; height: number };
    const { __webglTexture: handle } = webgl.properties.get(texture) as { __webglTexture: WebGLTexture };
    const before = gl.getParameter(gl.FRAMEBUFFER_BINDING);
    const frame = gl.createFramebuffer();
    gl.bindFramebuffer(gl.FRAMEBUFFER, frame);
    gl.framebufferTexture2D(gl.FRAMEBUFFER, gl.COLOR_ATTACHMENT0, gl.TEXTURE_2D, handle, 0);
    const isFloat = gl.getParameter(gl.IMPLEMENTATION_COLOR_READ_TYPE) !== gl.UNSIGNED_BYTE;
    const texels = isFloat ? new Float32Array(4 * width * height) : new Uint8Array(4 * width * height);
    gl.readPixels(0, 0, width, height, gl.RGBA, isFloat ? gl.FLOAT : gl.UNSIGNED_BYTE, texels);
    gl.bindFramebuffer(gl.FRAMEBUFFER, before);
    gl.deleteFramebuffer(frame);
    let painted = 0;
    for (let at = 0; at < texels.length; at += 4) if (texels[at] || texels[at + 1] || texels[at + 2]) painted++;
    return painted / (width * height);
  };
  renderer.disturbWater(world.player.pos, 1);
  for (let frames = 0; frames < 10; frames++) await new Promise(requestAnimationFrame);
  return {
    farWoods: shareOf(Reflect.get(land.sprites?.gallery ?? {}, 'uniforms').uColour.value),
    meadow: shareOf(Reflect.get(land, 'grassBake').texture),
    waves: shareOf(land.waves.uniforms.uWaveState.value),
    air: shareOf(Reflect.get(Reflect.get(atmosphere, 'haze'), 'texture')),
  };
};

it('after four changes of graphics in a far land all is as bright as before, and nothing is left on the card', async () => {
  player = await ScriptedPlayer.visit({
    settings: { graphicsPreset: PRESETS.medium },
    keepsPictures: true,
  });
  const { page } = player;
  await page.evaluate(watchGpuObjects);
  await player.enter();
  await passUnnoticed(player);
  await page.addStyleTag({ content: ONLY_THE_WORLD });
  const lagoon = touredZones.find(({ zone }) => zone === palmreachZone)?.sights.the_sapphire_lagoon;
  if (!lagoon) throw new Error('Nobody knows where the lagoon is');
  await goAndSee(player, lagoon);
  // What is painted while nobody draws would stay black.
  await page.setViewportSize({ width: 320, height: 180 });
  await player.setDrawing(true);
  const settle = async () => {
    await page.evaluate((phase) => window.__game.fixDayPhase(phase), NOON);
    await player.until(() => window.__game.renderer.land.sprites?.gallery.isIdle, undefined, 120);
  };
  await settle();
  const before = await lightOf('before');
  for (const preset of [PRESETS.low, PRESETS.medium, PRESETS.low, PRESETS.medium]) {
    const left = await changeGraphics(player, preset);
    expect(Object.entries(left).filter(([, count]) => count > 0)).toEqual([]);
  }
  await settle();
  const after = await lightOf('after');
  const shares = await page.evaluate(paintedShares);
  console.info({ before, after, shares });
  for (const [cell, light] of after.entries()) expect(light / before[cell]).toBeGreaterThan(LEAST_LIGHT);
  expect(shares).toEqual({ farWoods: expect.any(Number), meadow: 1, waves: expect.any(Number), air: 1 });
  expect(Math.min(...Object.values(shares))).toBeGreaterThan(0);
  expect(player.faults).toEqual([]);
});
