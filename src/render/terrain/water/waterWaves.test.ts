/*
 * Runs the wave simulation against a renderer that draws nothing, so what is checked is
 * bookkeeping: passes counted, the strength of the waves, where the window lies, and how many
 * disturbances wait. Time is handed in as plain seconds, so the six seconds of a splash pass in a
 * loop. An update comes before the first splash or contact, because that call places the window
 * and whatever falls outside it is dropped. The last test goes on to the mesh that reads the
 * simulation's uniforms.
 */
import { Color, ShaderMaterial, Vector4, type WebGLRenderer } from 'three';
import { describe, expect, it } from 'vitest';
import type { GraphicsProfile } from '../../../game/settings/graphics';
import { WakeSurface } from './wakeSurface';
import { SHEET_CELL, sheetGeometry } from './waterSheet';
import { WaterWaveSimulation } from './waterWaves';

/**
 * The high tier has 96 cells of 0.7 yards and 24 steps a second: a field of 67.2 yards, which
 * follows once the camera is more than 10.08 from its middle.
 */
const profile = { standardMaterials: true, waterTier: 'high' } as GraphicsProfile;

/** Draws nothing, and knows how to draw into numbers or not. */
function card(drawsFloats = true): WebGLRenderer {
  const calls = { getRenderTarget: () => null, getClearColor: () => new Color(), getClearAlpha: () => 1 };
  const quiet = Object.fromEntries(
    ['setRenderTarget', 'setClearColor', 'clear', 'compile', 'render'].map((name) => [name, () => {}]),
  );
  const has = () => drawsFloats;
  return { ...calls, ...quiet, extensions: { has }, capabilities: { maxVertexTextures: 16 } } as never;
}

describe('the wave field', () => {
  it('works from a splash until six seconds after it, in at most two passes a frame', () => {
    const waves = new WaterWaveSimulation(card(), profile);
    expect(waves.update(10, 0, 0)).toBe(0);
    waves.addSplash(3, 3, 1);
    expect(waves.update(10.01, 0, 0)).toBe(1);
    const { uWaveEnabled } = waves.uniforms;
    // The splash was taken at 10.01, so the waves sleep at 16.01 and fade from 14.76; this loop
    // ends before that. At about 12.5 the camera is 10.08 yards out, and the scroll takes one of
    // the two passes.
    for (let time = 10.03; time < 14.7; time += 0.05) {
      // The camera runs on, and the field after it.
      expect(waves.update(time, 4 * (time - 10), 0)).toBeLessThanOrEqual(2);
      expect(uWaveEnabled.value).toBe(1);
    }
    // (16.01 - 15.385) / 1.25 is 0.5.
    waves.update(15.385, 20, 0);
    expect(uWaveEnabled.value).toBeCloseTo(0.5);
    for (let time = 16.02; time < 20; time += 0.05) expect(waves.update(time, 20, 0)).toBe(0);
    expect(uWaveEnabled.value).toBe(0);
  });

  it('keeps the water where it is in the world while its window moves', () => {
    const waves = new WaterWaveSimulation(card(), profile);
    waves.update(0, 0, 0);
    const before = waves.uniforms.uWaveOrigin.value.clone();
    waves.update(0.1, 10, 0);
    expect(waves.uniforms.uWaveOrigin.value).toEqual(before);
    // The window's corner goes from -33.6 to -19.6, which is 20 whole cells; -25 was inside before
    // and no longer is.
    waves.update(0.2, 14, 0);
    const cells = (waves.uniforms.uWaveOrigin.value.x - before.x) / 0.7;
    expect(cells).toBeCloseTo(20);
    expect([waves.insideField(14, 0), waves.insideField(-25, 0)]).toEqual([true, false]);
  });

  it('hears of nothing outside its window, and of nothing at all where it can’t run', () => {
    const waves = new WaterWaveSimulation(card(), profile);
    waves.update(0, 0, 0);
    waves.moveContact(50, 0, 60, 0, 1, 1, 1, 0);
    expect(waves.schedule.pendingCount).toBe(0);
    // There are eight slots, so the last twelve calls keep overwriting the eighth.
    for (let k = 0; k < 20; k++) waves.moveContact(0, 0, 1, 0, 1, 1, 1, 0);
    expect(waves.schedule.pendingCount).toBe(8);

    const idle = new WaterWaveSimulation(card(false), profile);
    idle.update(0, 0, 0);
    idle.addSplash(0, 0, 1);
    expect([idle.update(0.1, 0, 0), idle.schedule.pendingCount]).toEqual([0, 0]);
  });
});

it('wakes lift those cells of the water that touch the field, for as long as there are any', () => {
  const waves = new WaterWaveSimulation(card(), profile);
  const lake = { minX: -40, maxX: 100, minZ: -200, maxZ: 200 };
  const sheet = sheetGeometry(lake, (x) => (x > 0 ? 3 : -3));
  const uniforms = { uCut: { value: new Vector4() }, uInPieces: { value: 1 } };
  if (!sheet) throw new Error('The lake is dry');
  const surface = new WakeSurface(sheet, new ShaderMaterial({ uniforms }), waves.uniforms, SHEET_CELL);
  waves.update(0, 0, 0);
  waves.addSplash(3, 3, 1);
  waves.update(0.1, 0, 0);
  surface.sync();
  // The field reaches 33.6 yards to each side, and the shore lies at 0.
  expect(uniforms.uCut.value.toArray()).toEqual([-8, -40, 40, 40]);
  // 48 by 80 yards in 6 by 10 instances makes cells of 8 yards.
  expect([surface.mesh.visible, surface.mesh.geometry.instanceCount]).toEqual([true, 6 * 10]);
  waves.reset();
  surface.sync();
  expect([surface.mesh.visible, uniforms.uCut.value.toArray()]).toEqual([false, [0, 0, 0, 0]]);
});
