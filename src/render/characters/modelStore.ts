// Parsed files, read without waiting: whoever builds a body has them fetched first.
import { ClampToEdgeWrapping, LinearFilter, type MeshStandardMaterial, type Texture } from 'three';
import type { GLTF } from 'three/addons/loaders/GLTFLoader.js';
import { loadGltf, loadTexture, releaseGltf } from '../assets/loaders';
import { markSharedGeometry, materialsOf } from '../assets/materials';
import { meshesOf } from './skinning';

const models = new Map<string, GLTF>();
const skins = new Map<string, Texture>();

export const hasModel = (url: string) => models.has(url);

export function storeModel(url: string, model: GLTF): void {
  for (const mesh of meshesOf(model.scene)) markSharedGeometry(mesh.geometry);
  models.set(url, model);
}

export function storedModel(url: string): GLTF {
  const model = models.get(url);
  if (!model) throw new Error(`model not loaded: ${url}`);
  return model;
}

/** Lets go of a file that nobody is drawn from. Whoever still holds a part of it may go on; the card gets it again. */
export function forgetModel(url: string): void {
  const model = models.get(url);
  if (!model) return;
  for (const mesh of meshesOf(model.scene)) {
    mesh.geometry.dispose();
    for (const material of materialsOf(mesh)) (material as MeshStandardMaterial).map?.dispose();
  }
  models.delete(url);
  releaseGltf(url);
}

export async function fetchModel(url: string): Promise<void> {
  const model = await loadGltf(url);
  if (!models.has(url)) storeModel(url, model);
}

/** Null when all are there already. */
export function fetchModels(urls: readonly string[]): Promise<void> | null {
  const missing = urls.filter((url) => !models.has(url));
  return missing.length ? Promise.all(missing.map(fetchModel)).then(() => undefined) : null;
}

export const storedSkin = (url: string | null): Texture | null => (url && skins.get(url)) || null;

/** Sampled like the paint sheet inside a model: unflipped, and without mipmaps, in which swatches would bleed. */
export async function fetchSkin(url: string): Promise<void> {
  const texture = await loadTexture(url, { srgb: true });
  if (skins.has(url)) return;
  texture.flipY = texture.generateMipmaps = false;
  texture.minFilter = LinearFilter;
  texture.wrapS = texture.wrapT = ClampToEdgeWrapping;
  skins.set(url, texture);
}
