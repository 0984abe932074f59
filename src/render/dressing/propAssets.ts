import { Color, type InstancedMesh, type Material, NoBlending, Vector3 } from 'three';
import { LEAFAGE } from '../../game/content/models/leafage';
import type { Dyes } from '../../game/content/models/villageLooks';
import { type GraphicsProfile, graphicsProfile } from '../../game/settings/graphics';
import { leafage } from '../assets/leafage';
import { type LitMaterial, markSharedGeometry, markSharedMaterial } from '../assets/materials';
import { applySurfaceDetail, surfaceDetailFamily } from '../assets/surfaceDetail';
import { patchShader } from '../assets/worldMaterial';
import { leafMaterial } from '../terrain/plants/foliageMaterial';
import { dressingModel, MissingModelError, modelForgotten } from './dressingModels';
import { bakeMaterial, mergeAll } from './merging/geometry';
import { patchSightHole } from './merging/sightHole';
import { createDressingMaterial, createGlowMaterial, createTownMaterial } from './town/townMaterials';
import {
  bakeTemplatePieces,
  boxOfPieces,
  groupedBy,
  instancePlacements,
  isGlowing,
  normalizeTemplatePieces,
  type PropPlacement,
  type TemplatePiece,
} from './zoneFeature';

/** Shared by all who draw it: never change or free its parts. */
export interface PreparedPropAsset {
  parts: TemplatePiece[];
  size: Vector3;
}

// By profile, so that a change of graphics gets new materials and lets the old ones go.
const caches = new WeakMap<GraphicsProfile, Map<string, unknown>>();

export function cachedForProfile<Value>(key: string, make: () => Value): Value {
  const cache = caches.get(graphicsProfile()) ?? new Map<string, unknown>();
  caches.set(graphicsProfile(), cache);
  if (!cache.has(key)) cache.set(key, make());
  return cache.get(key) as Value;
}

/** The forms that a model was given. Where one is still drawn, the card gets it again. */
modelForgotten.add((url) => {
  const cache = caches.get(graphicsProfile());
  for (const [key, made] of cache ?? []) {
    if (key !== plantKey(url) && !key.startsWith(`${url}|`)) continue;
    const parts = Array.isArray(made) ? (made as TemplatePiece[]) : (made as PreparedPropAsset).parts;
    for (const { geometry, material } of parts) {
      geometry.dispose();
      // Plants alone bring a picture of their own.
      if (key === plantKey(url)) (material as LitMaterial).map?.dispose();
    }
    cache?.delete(key);
  }
});

export const plantKey = (url: string): string => `plant:${url}`;

export function sharedMaterial(name: string, make: (name: string) => Material): Material {
  return cachedForProfile(name, () => markSharedMaterial(make(name)));
}

export const propGlowMaterial = (): Material => sharedMaterial('prop:glow', createGlowMaterial);
export const townPropMaterial = (): Material => sharedMaterial('prop:town', createTownMaterial);

const LEAF_GLOW = 0.15;

export const isLeafage = ({ name }: Material): boolean => name === LEAFAGE;

/** Painted leaves stand in the light of the woods. */
const leafageMaterial = (): Material =>
  sharedMaterial(LEAFAGE, (name) => {
    const material = patchShader(leafMaterial(leafage.picture, LEAF_GLOW), 'cut-and-fade', (shader) => {
      // Cut out as sharply while the whole plant fades.
      shader.fragmentShader = shader.fragmentShader.replace(
        '#include <alphatest_fragment>',
        'if (diffuseColor.a < alphaTest * opacity) discard;\ndiffuseColor.a = opacity;',
      );
    });
    return Object.assign(patchSightHole(material), { name, blending: NoBlending });
  });

/** Colours live in the vertices, so all props share one material for each kind of relief; without relief, one in all. */
export function propMaterial(source: Material, plain = false): Material {
  if (isGlowing(source)) return propGlowMaterial();
  if (isLeafage(source)) return leafageMaterial();
  const { surfaceDetail, standardMaterials } = graphicsProfile();
  const detail = surfaceDetail && standardMaterials && !plain ? surfaceDetailFamily(source.name) : null;
  return sharedMaterial(`prop:${detail?.family ?? 'plain'}`, (name) => {
    const material = createDressingMaterial(name, { roughness: 0.9 });
    return detail ? applySurfaceDetail(material, detail.family, { strength: detail.strength }) : material;
  });
}

export function dye(
  {
    geometry: {
      attributes: { color },
    },
  }: TemplatePiece,
  hex: number,
): void {
  const { r, g, b } = new Color(hex);
  for (let i = 0; i < color.count; i++) color.setXYZ(i, color.getX(i) * r, color.getY(i) * g, color.getZ(i) * b);
}

/**
 * A model as one part for each material, standing on y 0 and centred, unless it is to stay `asBuilt`.
 * Small things are `plain`: on them relief isn't worth a draw call for each kind. `dyes` colour it by what it is made of.
 */
export function propAssetMeshes(
  url: string,
  { asBuilt = false, plain = false, dyes = {} as Dyes } = {},
): PreparedPropAsset {
  return cachedForProfile(`${url}|${asBuilt}|${plain}|${JSON.stringify(dyes)}`, () => {
    const model = dressingModel(url);
    if (!model) throw new MissingModelError(url, `prop asset not preloaded: ${url}`);
    const pieces = asBuilt ? bakeTemplatePieces(model) : normalizeTemplatePieces(model);
    if (pieces.length === 0) throw new Error(`prop asset has no meshes: ${url}`);
    for (const [stuff, colour] of Object.entries(dyes))
      for (const piece of pieces) if (piece.material.name === stuff) dye(piece, colour);
    const parts = [...groupedBy(pieces, (piece) => propMaterial(piece.material, plain))].flatMap(
      ([material, alike]) => {
        const geometry = mergeAll(alike.map(bakeMaterial));
        return geometry ? { geometry: markSharedGeometry(geometry), material } : [];
      },
    );
    return { parts, size: boxOfPieces(parts).getSize(new Vector3()) };
  });
}

/** Many of one small thing, in a call for each of its materials. */
export function propBatch(url: string, placements: readonly PropPlacement[]): InstancedMesh[] {
  return propAssetMeshes(url, { plain: true }).parts.flatMap(
    ({ geometry, material }) => instancePlacements(geometry, material, placements) ?? [],
  );
}
