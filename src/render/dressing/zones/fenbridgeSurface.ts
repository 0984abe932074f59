// How Fenbridge's models are dressed in its atlas.

import { BufferAttribute, type BufferGeometry, Mesh, MeshStandardMaterial, type Object3D, type Texture } from 'three';
import {
  FENBRIDGE_ATLAS_URLS,
  FENBRIDGE_TILE,
  type FenbridgeSurface,
  fenbridgeSurfaceList,
  fenbridgeSurfaceOf,
} from '../../../game/content/models/fenbridgeSurfaces';
import { TOWN_ATLAS_COLUMNS as COLUMNS, TOWN_ATLAS_GUTTER as GUTTER } from '../../../game/content/models/townSurfaces';
import { graphicsProfile } from '../../../game/settings/graphics';
import { loadTexture } from '../../assets/loaders';
import { type LitMaterial, materialsOf } from '../../assets/materials';
import { bakeMaterial, baseColourOf, mergeAll } from '../merging/geometry';
import { createTownMaterial, DAY_GLOW } from '../town/townMaterials';
import { bakeTownTemplate, type TownCoat, type TownTemplate } from '../town/townTemplates';

/** Null where a file is missing, or the profile has no use for it. */
export type FenbridgeTextures = Record<keyof typeof FENBRIDGE_ATLAS_URLS, Texture | null>;

export async function loadFenbridgeTextures(): Promise<FenbridgeTextures> {
  const { standardMaterials } = graphicsProfile();
  const load = async (slot: keyof FenbridgeTextures) => {
    if (slot !== 'map' && !standardMaterials) return null;
    try {
      const texture = await loadTexture(FENBRIDGE_ATLAS_URLS[slot], { srgb: slot === 'map', large: true });
      return Object.assign(texture, { anisotropy: standardMaterials ? 4 : 1 });
    } catch (error) {
      console.error(error);
      return null;
    }
  };
  const [map, normal, roughness] = await Promise.all([load('map'), load('normal'), load('roughness')]);
  return { map, normal, roughness };
}

/** 0 to 1 and back again, so that no face lies across a jump. */
const mirroredTile = (yards: number) => 1 - Math.abs(1 - (Math.abs(yards / FENBRIDGE_TILE) % 2));
const levelTile = (yards: number) => mirroredTile(yards + FENBRIDGE_TILE / 2);

/** A copy whose faces show their cell, projected along the axis they face, at one scale on all models. */
export function addFenbridgeSurfaceUv(source: BufferGeometry, surface: FenbridgeSurface): BufferGeometry {
  if (!source.hasAttribute('position')) throw new Error('Fenbridge surface geometry requires positions');
  const geometry = source.clone();
  if (!geometry.hasAttribute('normal')) geometry.computeVertexNormals();
  const { position, normal } = geometry.attributes;
  const cell = fenbridgeSurfaceList.indexOf(surface);
  const [column, row] = [cell % COLUMNS, COLUMNS - 1 - Math.floor(cell / COLUMNS)];
  const inAtlas = (first: number, share: number) => (first + GUTTER + share * (1 - 2 * GUTTER)) / COLUMNS;
  const uvs = new Float32Array(2 * position.count);
  for (let vertex = 0; vertex < position.count; vertex++) {
    const nx = Math.abs(normal.getX(vertex));
    const ny = Math.abs(normal.getY(vertex));
    const nz = Math.abs(normal.getZ(vertex));
    const facesX = nx >= ny && nx >= nz;
    const facesUp = !facesX && ny >= nz;
    const u = levelTile(facesX ? position.getZ(vertex) : position.getX(vertex));
    const v = facesUp ? levelTile(position.getZ(vertex)) : mirroredTile(position.getY(vertex));
    uvs[2 * vertex] = inAtlas(column, u);
    uvs[2 * vertex + 1] = inAtlas(row, v);
  }
  return geometry.setAttribute('uv', new BufferAttribute(uvs, 2));
}

/** Where the atlas gives the colour, the corners keep only their baked shade. */
export function fenbridgeCoat({ map }: FenbridgeTextures): TownCoat {
  return {
    town: 'Fenbridge',
    dress(piece, glowing) {
      const surface = glowing ? 'plain' : fenbridgeSurfaceOf(baseColourOf(piece.material));
      return addFenbridgeSurfaceUv(map && surface !== 'plain' ? piece.geometry : bakeMaterial(piece), surface);
    },
  };
}

/** On the cheapest profile a model is one draw call, and its panes are only painted. */
export function bakeFenbridgeTemplate(model: Object3D, name: string, textures: FenbridgeTextures): TownTemplate {
  const template = bakeTownTemplate(model, name, fenbridgeCoat(textures));
  const { opaque, emissive } = template;
  if (graphicsProfile().standardMaterials || !emissive) return template;
  emissive.deleteAttribute(DAY_GLOW);
  return { ...template, opaque: opaque ? mergeAll([opaque, emissive]) : emissive, emissive: null };
}

export function createFenbridgeMaterial(textures: FenbridgeTextures): LitMaterial {
  const material = createTownMaterial('fenbridgeTownOpaque', textures);
  if (material instanceof MeshStandardMaterial) material.metalnessMap = textures.roughness;
  return material;
}

export function fenbridgeSurfaceAtlasStats(group: Object3D, { map }: FenbridgeTextures) {
  const materials = group
    .getObjectsByProperty('isMesh', true)
    .flatMap((mesh) => (mesh instanceof Mesh ? materialsOf(mesh) : []));
  const hasRelief = (material: MeshStandardMaterial) =>
    material.normalMap && material.roughnessMap && material.metalnessMap === material.roughnessMap;
  return {
    url: FENBRIDGE_ATLAS_URLS.map,
    normalUrl: FENBRIDGE_ATLAS_URLS.normal,
    roughnessUrl: FENBRIDGE_ATLAS_URLS.roughness,
    textureUuid: map?.uuid ?? null,
    materialBindings: materials.filter((material) => map && 'map' in material && material.map === map).length,
    pbrBindings: materials.filter((material) => material instanceof MeshStandardMaterial && hasRelief(material)).length,
  };
}
