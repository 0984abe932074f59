/*
 * Checks the numbers behind two particle recipes without drawing anything. A real emitter has its
 * `spawn` replaced by a recorder, so the tests judge where particles start, how fast they leave
 * and how many there are. The recipes draw at random, so the tests assert bounds rather than exact
 * values.
 */
import { type Color, PerspectiveCamera } from 'three';
import { expect, test, vi } from 'vitest';
import type { Pos } from '../../game/content/shared/geometry';
import { createVfxUniforms } from './draw/vfxMaterial';
import type { VfxHost } from './host';
import { Recipes } from './recipes';
import { VfxEmitter } from './vfxEmitter';

function recipes() {
  const emitter = new VfxEmitter(createVfxUniforms());
  const spawned: { at: Pos; speed: number; colour: number; sprite?: string }[] = [];
  vi.spyOn(emitter, 'spawn').mockImplementation((at, vx, vy, vz, colour: Color, _size, _life, _gravity, sprite) => {
    // Copied at once, because the recipes reuse one position and one colour object for many
    // particles.
    spawned.push({ at: { ...at }, speed: Math.hypot(vx, vy, vz), colour: colour.getHex(), sprite });
  });
  const host = { camera: new PerspectiveCamera() } as Partial<VfxHost> as VfxHost;
  return { recipes: new Recipes(emitter, host), spawned };
}

test.each([0.6, 1.5])('a firework of scale %f is a ball of that size', (scale) => {
  const { recipes: all, spawned } = recipes();
  all.fireworkBurst({ x: 0, y: 9, z: 0 }, [0xff0000, 0x0000ff], 200, scale);
  const speeds = spawned.filter(({ sprite }) => sprite === 'star' || sprite === 'sparkle').map(({ speed }) => speed);
  expect(speeds).toHaveLength(200);
  // Scale 1.5 allows speeds from 6.45 to 14.1; the 1.2 is the upward push each star gets.
  expect(Math.max(...speeds)).toBeLessThan(8.6 * scale + 1.2);
  expect(Math.min(...speeds)).toBeGreaterThan(6 * 0.85 * scale - 1.2);
});

test('a machine smokes behind itself, and more under way', () => {
  const { recipes: all, spawned } = recipes();
  const puffs = (moving: boolean) => {
    spawned.length = 0;
    for (let k = 0; k < 600; k++) all.mountExhaust({ x: 0, y: 0, z: 0 }, 0, 1 / 60, moving);
    // 600 steps of a sixtieth are ten seconds, so this is puffs a second.
    return spawned.length / 10;
  };
  expect(puffs(true)).toBeGreaterThan(28);
  expect(spawned.every(({ at }) => at.z < -0.9)).toBe(true);
  expect(puffs(false)).toBeLessThan(18);
});
