// The model of a thing that an author has placed. It may come from anybody: only its meshes are taken.

import { Box3, Color, Group, type Material, Mesh, type Object3D, Vector3 } from 'three';
import { DUNGEON_KIT, type PlacedModelFile, placedModelFile } from '../../game/content/models/placedModels';
import { USUAL_ROOF } from '../../game/content/models/villageLooks';
import { hasOwnBody } from '../../game/content/towns/placements';
import { apiUrl } from '../../game/session/origin';
import { loadLeafageFor } from '../assets/leafage';
import { loadGltf, loadModelIndex, releaseGltf } from '../assets/loaders';

const UPLOAD_SIDE = 4; // yards, the longest

export interface PlacedModel {
  /** In the file's own materials, standing on y 0. Shared: copy what you change. */
  readonly body: Object3D;
  readonly kind: 'plant' | 'thing' | 'upload';
  /** With geometries and materials of its own. */
  copy(): Object3D;
}

const models = new Map<string, Promise<PlacedModel | null>>();
/** Those that stand on a map. */
const placed = new Set<string>();
/** How many looks are being taken at each file. */
const looks = new Map<string, number>();

/** Null for an id that names nothing. */
export function loadPlacedModel(assetId: string): Promise<PlacedModel | null> {
  placed.add(assetId);
  return sharedModel(assetId);
}

/** An author looks through hundreds and places a few: what stands on no map is let go of after the look. */
export async function lookAtModel(assetId: string, look: (model: PlacedModel | null) => void): Promise<void> {
  const file = placedModelFile(assetId);
  const address = file && addressOf(file);
  if (address) looks.set(address, (looks.get(address) ?? 0) + 1);
  try {
    look(await sharedModel(assetId));
  } finally {
    // By then the next piece of the same file has been asked for, if there is one.
    if (address) setTimeout(() => letGo(assetId, address));
  }
}

function letGo(assetId: string, address: string): void {
  const others = (looks.get(address) ?? 1) - 1;
  looks.set(address, others);
  if (!placed.has(assetId)) models.delete(assetId);
  if (others === 0) releaseGltf(address);
}

function sharedModel(assetId: string): Promise<PlacedModel | null> {
  let model = models.get(assetId);
  if (!model) {
    model = readModel(assetId).catch((error: unknown) => {
      models.delete(assetId);
      throw error;
    });
    models.set(assetId, model);
  }
  return model;
}

function addressOf(file: PlacedModelFile): string {
  if (file.kind === 'upload') return apiUrl(`/api/editor/assets/${file.sha256}`);
  return file.kind === 'model' ? file.url : DUNGEON_KIT;
}

async function readModel(assetId: string): Promise<PlacedModel | null> {
  const file = placedModelFile(assetId);
  if (!file || (file.kind === 'model' && !(await loadModelIndex()).has(file.url))) return null;
  const { scene } = await loadGltf(addressOf(file));
  if (file.kind === 'upload') return modelOf(scene, 'upload');
  if (file.kind === 'model') {
    await loadLeafageFor(scene);
    return modelOf(scene, file.isPlant ? 'plant' : 'thing', hasOwnBody(assetId));
  }
  const piece = scene.children.find(({ name }) => name === file.piece);
  return piece ? modelOf(piece, 'thing') : null;
}

/** In the files roofs are white, for each land to colour. */
const roofed = (material: Material): Material =>
  material.name === 'Roof' ? Object.assign(material.clone(), { color: new Color(USUAL_ROOF) }) : material;

function modelOf(source: Object3D, kind: PlacedModel['kind'], hasBody = false): PlacedModel {
  const meshes = new Group();
  source.updateMatrixWorld(true);
  source.traverse((mesh) => {
    // Plants bring a lighter copy of themselves for the distance.
    if (!(mesh instanceof Mesh) || mesh.name.endsWith('Far')) return;
    const still = new Mesh(mesh.geometry, kind === 'thing' ? roofed(mesh.material) : mesh.material);
    still.applyMatrix4(mesh.matrixWorld);
    meshes.add(still);
  });
  const box = new Box3().setFromObject(meshes);
  const { x, y, z } = box.getSize(new Vector3());
  const scale = kind === 'upload' ? UPLOAD_SIDE / Math.max(x, y, z, 1e-6) : 1;
  const centre = box.getCenter(new Vector3());
  if (hasBody) centre.set(0, 0, 0);
  // A tree stands on its trunk, wherever its crown leans, and what has a body stands where that was measured.
  if (kind !== 'plant' && !box.isEmpty()) meshes.position.set(-centre.x * scale, -box.min.y * scale, -centre.z * scale);
  meshes.scale.setScalar(scale);
  const body = new Group().add(meshes);
  body.updateMatrixWorld(true);
  return { body, kind, copy: () => copyOf(body) };
}

function copyOf(body: Object3D): Object3D {
  const copy = body.clone(true);
  const own = (material: Material): Material => material.clone();
  copy.traverse((mesh) => {
    if (!(mesh instanceof Mesh)) return;
    mesh.geometry = mesh.geometry.clone();
    mesh.material = Array.isArray(mesh.material) ? mesh.material.map(own) : own(mesh.material);
  });
  return copy;
}
