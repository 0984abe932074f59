import type { Mesh, Object3D } from 'three';
import { own } from '../../../game/content/shared/records';
import { cloneWithEdits } from '../../assets/worldMaterial';
import { findNode, meshesOf } from '../skinning';
import type { CompileGate } from '../surfaces/effectMaterials';
import { weaponHoldersOf } from '../weapons';
import { weaponVfxSpecs } from './skinSpecs';
import { createWeaponSkinVfx, type WeaponSkinVfx } from './weaponSkinVfx';

/** One for each weapon that shows the skin. They stay hidden until they can be drawn. */
export function weaponVfxOf(model: Object3D, skinId: string, gate: CompileGate | null): WeaponSkinVfx[] {
  const spec = own(weaponVfxSpecs, skinId);
  if (!spec) return [];
  return weaponHoldersOf(model)
    .filter(({ userData }) => userData.weaponModel === skinId)
    .map((holder) => {
      for (const mesh of meshesOf(holder)) isolate(mesh);
      const options = { grounded: false, budgetedLight: true, ownsMaterials: true };
      const vfx = createWeaponSkinVfx(findNode(holder, 'grip') ?? holder, spec, options);
      if (gate) {
        holder.visible = false;
        gate(holder, () => {
          holder.visible = true;
        });
      }
      return vfx;
    });
}

/** What glows is painted on a copy: others hold the same weapon, and tints are shared. */
function isolate(mesh: Mesh): void {
  if (mesh.userData.weaponSkinIsolated || Array.isArray(mesh.material)) return;
  mesh.material = cloneWithEdits(mesh.material);
  mesh.userData.weaponSkinIsolated = true;
}
