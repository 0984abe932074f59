import { BoxGeometry, Group, Mesh, MeshStandardMaterial, Texture } from 'three';
import { expect, it } from 'vitest';
import { weaponSkinList } from '../../../game/content/items/weaponSkins';
import { WeaponVfxPool, weaponGlowMask } from './glowTextures';
import { weaponVfxSpecs, weaponVfxTiers } from './skinSpecs';
import { createWeaponSkinVfx } from './weaponSkinVfx';

it('only the bright parts in the hue of the collection shine, and darken beneath', () => {
  const ember = [255, 122, 28, 255];
  const [iron, white] = [
    [46, 42, 44, 255],
    [250, 250, 250, 255],
  ];
  const glow = new Uint8ClampedArray([...ember, ...iron, ...white]);
  const albedo = glow.slice();
  weaponGlowMask(glow, albedo, weaponVfxTiers.forge.emissive);
  expect(glow[0]).toBeGreaterThan(150);
  expect([...glow.slice(4)]).toEqual([0, 0, 0, 255, 0, 0, 0, 255]);
  expect(albedo[0]).toBeLessThan(150);
  expect([...albedo.slice(4)]).toEqual([...iron, ...white]);
});

it('the pool keeps the values that went idle last', () => {
  const gone: string[] = [];
  const pool = new WeaponVfxPool<string>(2, (value) => gone.push(value));
  for (const key of ['a', 'b', 'c', 'b']) pool.acquire(key, () => key);
  for (const key of ['a', 'b', 'c']) pool.release(key);
  expect([gone, pool.size, pool.release('a'), pool.release('never')]).toEqual([[], 3, false, false]);
  pool.release('b');
  expect([gone, pool.size]).toEqual([['a'], 2]);
  expect([pool.drain(), pool.size, gone]).toEqual([['c', 'b'], 0, ['a']]);
});

it('an effect leaves the weapon as it found it', () => {
  const material = new MeshStandardMaterial({ map: new Texture(), metalness: 0.7 });
  const weapon = new Mesh(new BoxGeometry(0.1, 1, 0.1), material);
  const root = new Group().add(weapon, new Mesh(weapon.geometry, material));
  const { map } = material;
  const vfx = createWeaponSkinVfx(root, { tier: 'forge', fx: [] }, { grounded: false });
  vfx.update(0.3);
  expect([material.metalness, weapon.children.length, vfx.sceneExtras.children.length]).toEqual([0, 1, 0]);
  vfx.dispose();
  vfx.dispose();
  expect([material.metalness, material.map, material.emissive.getHex()]).toEqual([0.7, map, 0]);
  expect([root.children.length, weapon.children.length]).toEqual([2, 0]);
});

it('every skin beyond the plain steel of the guild glows', () => {
  const glowing = weaponSkinList.filter(({ collection }) => collection !== 'guildmark').map(({ id }) => id);
  expect(Object.keys(weaponVfxSpecs).sort()).toEqual(glowing.sort());
});
