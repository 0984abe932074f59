import { PerspectiveCamera, type PointLight, Scene } from 'three';
import { expect, test } from 'vitest';
import { FlashLightPool } from '../look/flashLightPool';
import { throwLight } from './flashes';

const eye = new PerspectiveCamera();
eye.position.set(0, 5, 10);
const victim = { x: 0, y: 1, z: 0 };

test('spells that meet at a spot share the light of one, which falls on it from behind', () => {
  const scene = new Scene();
  const pool = new FlashLightPool(scene, 4);
  const lightsAfter = (at: typeof victim, peak: number) => {
    throwLight(pool, eye, at, 'fire', peak, 1);
    pool.update(0);
    return (scene.children as PointLight[]).map(({ intensity }) => intensity).filter((intensity) => intensity > 0);
  };
  expect(lightsAfter(victim, 10)).toEqual([10]);
  expect(scene.children[0].position.z).toBeLessThan(-1);
  expect(lightsAfter(victim, 10)).toEqual([10, 8]);
  expect(lightsAfter(victim, 10)).toEqual([10, 8]);
  expect(lightsAfter({ ...victim, x: 9 }, 22)).toEqual([10, 8, 22]);
});
