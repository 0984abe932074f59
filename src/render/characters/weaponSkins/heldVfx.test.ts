// @vitest-environment happy-dom
import { BoxGeometry, Group, Mesh, MeshLambertMaterial, MeshStandardMaterial } from 'three';
import { expect, it } from 'vitest';
import { EffectMaterials } from '../surfaces/effectMaterials';
import { weaponVfxOf } from './heldVfx';

it.each([MeshStandardMaterial, MeshLambertMaterial])('a glowing weapon outlasts its owner’s stealth', (Kind) => {
  const steel = new Kind({ color: 0x808080 });
  const blade = new Mesh(new BoxGeometry(0.1, 1, 0.1), steel);
  const holder = Object.assign(new Group().add(blade), {
    userData: { swapWeaponHolder: true, weaponModel: 'emberbite' },
  });
  const effects = new EffectMaterials(new Group());
  effects.track([blade]);
  const [vfx] = weaponVfxOf(new Group().add(holder), 'emberbite', effects);
  const glowing = blade.material;
  expect([glowing === steel, glowing.emissive.getHex() > 0]).toEqual([false, true]);
  effects.set('auraGlowIntensity', 1);
  expect(blade.material).toBe(glowing);
  effects.set('ghost', true);
  expect(blade.material.transparent).toBe(true);
  effects.set('ghost', false);
  expect(blade.material).toBe(glowing);
  effects.clear();
  expect(blade.material).toBe(glowing);
  vfx.dispose();
});
