// Plants too large or too orderly for the woods, drawn with the same leaves and light as the woods.

import { Color, type InstancedMesh, Mesh, type MeshStandardMaterial } from 'three';
import { markSharedGeometry } from '../assets/materials';
import { convertFoliageMaterial } from '../terrain/plants/foliageMaterial';
import { dressingModel } from './dressingModels';
import { patchSightHole } from './merging/sightHole';
import { cachedForProfile, plantKey } from './propAssets';
import { instancePlacements, type PropPlacement, type TemplatePiece } from './zoneFeature';

const LEAF_GLOW = 0.1;

function plantPieces(url: string, wind: boolean): (TemplatePiece & { isLeaf: boolean })[] {
  const model = dressingModel(url);
  if (!model) return [];
  return cachedForProfile(plantKey(url), () =>
    model.getObjectsByProperty('isMesh', true).flatMap((mesh) => {
      if (!(mesh instanceof Mesh)) return [];
      const { name: surface, map: picture } = mesh.material as MeshStandardMaterial;
      const material = convertFoliageMaterial({ geometry: mesh.geometry, surface, picture }, LEAF_GLOW, wind);
      return {
        geometry: markSharedGeometry(mesh.geometry),
        material: patchSightHole(material),
        isLeaf: picture !== null,
      };
    }),
  );
}

/** One mesh for each part of the model, or none while it is missing. A placement's `tint` is that of its leaves. */
export function instancePlants(
  url: string,
  placements: readonly PropPlacement[],
  { bark = 0xffffff, wind = false } = {},
): InstancedMesh[] {
  return plantPieces(url, wind).flatMap(({ geometry, material, isLeaf }) => {
    const mesh = instancePlacements(geometry, material, placements, true);
    for (let n = 0; mesh && !isLeaf && n < mesh.count; n++) mesh.setColorAt(n, new Color(bark));
    return mesh ?? [];
  });
}
