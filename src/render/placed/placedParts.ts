import type { MeshStandardMaterial } from 'three';
import { createWorldMaterial } from '../assets/materials';
import { bakeMaterial, mergeAll } from '../dressing/merging/geometry';
import { propMaterial } from '../dressing/propAssets';
import { bakeTemplatePieces, groupedBy, type TemplatePiece } from '../dressing/zoneFeature';
import { convertFoliageMaterial } from '../terrain/plants/foliageMaterial';
import { LEAFY, leafGlowOf } from '../terrain/plants/plantSurfaces';
import type { PlacedModel } from './loadPlacedModel';

export interface PlacedPart extends TemplatePiece {
  /** It takes the colour of the land's leaves. */
  isLeaf: boolean;
  /** Its material is nobody else's. */
  own: boolean;
}

/** A placed model in the world's light and air, as few parts as it has kinds of surface. */
export function placedParts(assetId: string, { body, kind }: PlacedModel): PlacedPart[] {
  const pieces = bakeTemplatePieces(body);
  if (kind === 'plant') {
    const glow = leafGlowOf(assetId.slice(assetId.indexOf('/') + 1));
    return pieces.map(({ geometry, material: source }) => {
      const { name: surface, map: picture } = source as MeshStandardMaterial;
      const material = convertFoliageMaterial({ geometry, surface, picture }, glow, true);
      return { geometry, material, isLeaf: LEAFY.has(surface), own: true };
    });
  }
  if (kind === 'upload') {
    return pieces.map(({ geometry, material: source }) => {
      const { color, map, roughness, metalness, side } = source as Partial<MeshStandardMaterial>;
      const look = { color: color?.getHex(), map, roughness, metalness, side, vertexColors: true };
      return { geometry, material: createWorldMaterial(look), isLeaf: false, own: true };
    });
  }
  const alike = groupedBy(pieces, ({ material }) => propMaterial(material));
  return [...alike].flatMap(([material, same]) => {
    const geometry = mergeAll(same.map(bakeMaterial));
    return geometry ? { geometry, material, isLeaf: false, own: false } : [];
  });
}
