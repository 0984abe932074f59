import type { Mesh, Object3D } from 'three';
import { own } from '../../../game/content/shared/records';
import { cloneWithEdits } from '../../assets/worldMaterial';
import { findNode, meshesOf } from '../skinning';
import type { EffectMaterials } from '../surfaces/effectMaterials';
import { weaponHoldersOf } from '../weapons';
import { weaponVfxSpecs } from './skinSpecs';
import { createWeaponSkinVfx, type WeaponSkinVfx } from './weaponSkinVfx';

/** One for each weapon that shows the skin. They stay hidden until they can be drawn. */
export function weaponVfxOf(model: Object3D, skinId: string, effects: EffectMaterials): WeaponSkinVfx[] {
  const spec = own(weaponVfxSpecs, skinId);
  if (!spec) return [];
  return weaponHoldersOf(model)
    .filter(({ userData }) => userData.weaponModel === skinId)
    .map((holder) => {
      const meshes = meshesOf(holder);
      for (const mesh of meshes) isolate(mesh, effects);
      const options = { grounded: false, budgetedLight: true, ownsMaterials: true };
      const vfx = createWeaponSkinVfx(findNode(holder, 'grip') ?? holder, spec, options);
      effects.track(meshes);
      if (effects.gate) {
        holder.visible = false;
        effects.gate(holder, () => {
          holder.visible = true;
        });
      }
      return vfx;
    });
}

/** What glows is painted on a copy: others hold the same weapon, and tints are shared. */
function isolate(mesh: Mesh, effects: EffectMaterials): void {
  const material = effects.under(mesh);
  if (mesh.userData.weaponSkinIsolated || Array.isArray(material)) return;
  mesh.material = cloneWithEdits(material);
  mesh.userData.weaponSkinIsolated = true;
}
