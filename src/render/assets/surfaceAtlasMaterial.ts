// The town's models share one picture in which each kind of surface has a cell. It is near-white relief,
// multiplied by the model's own colours.
import {
  Box3,
  BoxGeometry,
  BufferAttribute,
  type BufferGeometry,
  Group,
  type Material,
  Mesh,
  MeshStandardMaterial,
  type Object3D,
  type Texture,
  Vector3,
} from 'three';
import { TOWN_ATLAS_GUTTER, TOWN_ATLAS_URL, type TownSurface } from '../../game/content/models/townSurfaces';
import { graphicsProfile } from '../../game/settings/graphics';
import { isRenderFeatureOff } from '../../game/settings/renderFeatures';
import { loadTexture } from './loaders';
import { createWorldMaterial, markSharedMaterial, materialsOf } from './materials';
import { applySurfaceDetail, type SurfaceFamily } from './surfaceDetail';

/** In the order of the cells, four a row from the top, each with the relief laid over it near the camera. */
const CELLS = {
  lightStoneBlocks: ['stone', 0.4],
  mediumGrayStone: ['stone', 0.4],
  darkStoneBlocks: ['stone', 0.4],
  warmPlaster: ['plaster', 0.35],
  horizontalWarmTimber: ['wood', 0.35],
  verticalDarkTimber: ['wood', 0.35],
  cobaltPaintedPlanks: ['wood', 0.25],
  cobaltRoofShingles: ['stone', 0.3],
  warmGoldMetal: ['metal', 0.35],
  darkForgedMetal: ['metal', 0.35],
  darkBrownLeather: ['fabric', 0.3],
  cyanCrystal: null,
  blueCreamCanvas: ['fabric', 0.3],
  plain: null,
} satisfies Record<TownSurface, [SurfaceFamily, number] | null>;
export type SurfaceSemantic = keyof typeof CELLS;
const surfaceSemantics = Object.keys(CELLS) as SurfaceSemantic[];

const SEMANTIC_BY_NAME: [RegExp, SurfaceSemantic][] = [
  [/arcane|crystal/i, 'cyanCrystal'],
  [/bronze|gold/i, 'warmGoldMetal'],
  [/iron|metal/i, 'darkForgedMetal'],
  [/cobalt|painted/i, 'cobaltPaintedPlanks'],
  [/walnut/i, 'horizontalWarmTimber'],
  [/timber|wood/i, 'verticalDarkTimber'],
  [/leather/i, 'darkBrownLeather'],
  [/plaster/i, 'warmPlaster'],
  [/stone/i, 'lightStoneBlocks'],
];

const SURFACE_ATLAS_URL = TOWN_ATLAS_URL;
const GUTTER = TOWN_ATLAS_GUTTER;
const NORMAL_STRENGTH = 0.6;
const STANDARD_MODEL_HEIGHT = 1.3; // yards

/** Null until loaded, and where a file is missing: models then keep their plain colours. */
export const surfaceAtlas: Record<'map' | 'normal' | 'roughness', Texture | null> = {
  map: null,
  normal: null,
  roughness: null,
};

export async function loadSurfaceAtlas(): Promise<void> {
  const slots = graphicsProfile().standardMaterials ? (['map', 'normal', 'roughness'] as const) : (['map'] as const);
  const loads = slots.map(async (slot) => {
    const url = slot === 'map' ? SURFACE_ATLAS_URL : SURFACE_ATLAS_URL.replace('.webp', `_${slot}.webp`);
    const texture = await loadTexture(url, { srgb: slot === 'map' });
    texture.anisotropy = slots.length > 1 ? 4 : 1;
    surfaceAtlas[slot] = texture;
  });
  const failure = (await Promise.allSettled(loads)).find((outcome) => outcome.status === 'rejected');
  if (failure) throw failure.reason;
}

export function surfaceSemanticForMaterial(name: string): SurfaceSemantic {
  return SEMANTIC_BY_NAME.find(([pattern]) => pattern.test(name))?.[1] ?? 'mediumGrayStone';
}

/** A copy whose faces show their cell, projected along the axis they face; one cell spans the bounding box. */
export function addBoxProjectedUv(
  source: BufferGeometry,
  semantic: SurfaceSemantic | ((vertex: number) => SurfaceSemantic),
): BufferGeometry {
  if (!source.hasAttribute('position')) throw new Error('Eastbrook surface geometry requires positions');
  const geometry = source.clone();
  if (!geometry.hasAttribute('normal')) geometry.computeVertexNormals();
  geometry.computeBoundingBox();
  const { position, normal } = geometry.attributes;
  const box = geometry.boundingBox ?? new Box3();
  const size = box.getSize(new Vector3()).max(new Vector3(1e-6, 1e-6, 1e-6));
  const point = new Vector3();
  const inCell = (share: number) => GUTTER + share * (1 - 2 * GUTTER);
  // Nothing is allocated for a corner: towns have very many, and one is built before the first step.
  const uvs = new Float32Array(2 * position.count);
  for (let vertex = 0; vertex < position.count; vertex++) {
    const { x, y, z } = point.fromBufferAttribute(position, vertex).sub(box.min).divide(size);
    const nx = Math.abs(normal.getX(vertex));
    const ny = Math.abs(normal.getY(vertex));
    const nz = Math.abs(normal.getZ(vertex));
    const facesX = nx >= ny && nx >= nz;
    const facesY = !facesX && ny >= nz;
    const cell = surfaceSemantics.indexOf(typeof semantic === 'function' ? semantic(vertex) : semantic);
    uvs[2 * vertex] = ((cell % 4) + inCell(facesX ? z : x)) / 4;
    uvs[2 * vertex + 1] = (3 - Math.floor(cell / 4) + inCell(facesY ? z : y)) / 4;
  }
  return geometry.setAttribute('uv', new BufferAttribute(uvs, 2));
}

const converted = new WeakMap<Material, Map<string, Material>>();
const usesAtlas = (material: Material, atlas: Texture | null): boolean =>
  atlas !== null && material instanceof MeshStandardMaterial && (material.map ?? atlas) === atlas;

/** The profile's form of a model's material, with the atlas wherever the model brings no picture. Shared. */
export function surfaceAtlasMaterial(source: Material, atlas = surfaceAtlas.map): Material {
  if (!(source instanceof MeshStandardMaterial)) return source;
  const { standardMaterials } = graphicsProfile();
  const key = `${standardMaterials ? 'standard' : 'lambert'}|${atlas?.uuid ?? 'none'}`;
  const forms = converted.get(source) ?? new Map<string, Material>();
  const known = forms.get(key);
  if (known) return known;

  const bound = usesAtlas(source, atlas);
  const normalMap = source.normalMap ?? (bound ? surfaceAtlas.normal : null);
  const roughnessMap = source.roughnessMap ?? (bound ? surfaceAtlas.roughness : null);
  const { vertexColors, aoMap, metalness, emissiveIntensity, side } = source;
  const material = createWorldMaterial({
    vertexColors,
    aoMap,
    metalness,
    emissiveIntensity,
    side,
    normalMap,
    roughnessMap,
    map: source.map ?? atlas,
    roughness: roughnessMap === source.roughnessMap ? source.roughness : 1,
    flatShading: !standardMaterials || source.flatShading,
  });
  material.color.copy(source.color);
  material.emissive.copy(source.emissive);
  material.name = source.name;
  material.userData = { ...source.userData };
  if (normalMap !== source.normalMap) material.normalScale.setScalar(NORMAL_STRENGTH);
  if (bound) {
    const semantic = surfaceSemanticForMaterial(source.name);
    const detail = isRenderFeatureOff('ebdetail') ? null : CELLS[semantic];
    Object.assign(material.userData, { eastbrookSurfaceAtlas: SURFACE_ATLAS_URL, eastbrookSurfaceSemantic: semantic });
    if (detail) applySurfaceDetail(material, detail[0], { strength: detail[1] });
  }
  converted.set(source, forms.set(key, markSharedMaterial(material)));
  return material;
}

/** A copy of a model in atlas materials, scaled to a height and standing on y 0. */
export function instantiateSurfaceAtlasModel(
  template: Object3D,
  atlas = surfaceAtlas.map,
  height = STANDARD_MODEL_HEIGHT,
): Group {
  const model = template.clone();
  let materialBindings = 0;
  model.traverse((mesh) => {
    if (!(mesh instanceof Mesh)) return;
    const bound = materialsOf(mesh).filter((material) => usesAtlas(material, atlas));
    materialBindings += bound.length;
    if (bound[0]) mesh.geometry = addBoxProjectedUv(mesh.geometry, surfaceSemanticForMaterial(bound[0].name));
    const materials = materialsOf(mesh).map((material) => surfaceAtlasMaterial(material, atlas));
    mesh.material = Array.isArray(mesh.material) ? materials : materials[0];
    mesh.castShadow = mesh.receiveShadow = true;
  });
  const box = new Box3().setFromObject(model);
  if (box.max.y - box.min.y > 0.0001) model.scale.multiplyScalar(height / (box.max.y - box.min.y));
  model.position.y -= box.setFromObject(model).min.y;
  const group = new Group().add(model);
  group.userData.eastbrookSurfaceAtlas = { url: SURFACE_ATLAS_URL, textureUuid: atlas?.uuid ?? null, materialBindings };
  return group;
}

const chestWood = new MeshStandardMaterial({ name: 'walnut', color: 0x5a351b, roughness: 0.82 });
const chestIron = new MeshStandardMaterial({ name: 'iron', color: 0x6b5b3e, roughness: 0.52, metalness: 0.7 });

export function buildSurfaceAtlasChest(atlas = surfaceAtlas.map): Group {
  const chest = new Group().add(
    new Mesh(new BoxGeometry(1.5, 0.78, 0.86).translate(0, 0.39, 0), chestWood),
    new Mesh(new BoxGeometry(1.58, 0.48, 0.94).translate(0, 1.02, 0), chestWood),
    new Mesh(new BoxGeometry(0.18, 0.28, 0.05).translate(0, 0.88, 0.495), chestIron),
  );
  return instantiateSurfaceAtlasModel(chest, atlas, 1.26);
}
