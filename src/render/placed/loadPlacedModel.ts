// The model of a thing that an author has placed. It may come from anybody: only its meshes are taken.

import { Box3, Group, type Material, Mesh, type Object3D, Vector3 } from 'three';
import { DUNGEON_KIT, placedModelFile } from '../../game/content/models/placedModels';
import { apiUrl } from '../../game/session/origin';
import { loadLeafageFor } from '../assets/leafage';
import { loadGltf, loadModelIndex } from '../assets/loaders';

const UPLOAD_SIDE = 4; // yards, the longest

export interface PlacedModel {
  /** In the file's own materials, standing on y 0. Shared: copy what you change. */
  readonly body: Object3D;
  readonly kind: 'plant' | 'thing' | 'upload';
  /** With geometries and materials of its own. */
  copy(): Object3D;
}

const models = new Map<string, Promise<PlacedModel | null>>();

/** Null for an id that names nothing. */
export function loadPlacedModel(assetId: string): Promise<PlacedModel | null> {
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

async function readModel(assetId: string): Promise<PlacedModel | null> {
  const file = placedModelFile(assetId);
  if (!file) return null;
  if (file.kind === 'upload') {
    const { scene } = await loadGltf(apiUrl(`/api/editor/assets/${file.sha256}`));
    return modelOf(scene, 'upload');
  }
  if (file.kind === 'model') {
    if (!(await loadModelIndex()).has(file.url)) return null;
    const { scene } = await loadGltf(file.url);
    await loadLeafageFor(scene);
    return modelOf(scene, file.isPlant ? 'plant' : 'thing');
  }
  const piece = (await loadGltf(DUNGEON_KIT)).scene.children.find(({ name }) => name === file.piece);
  return piece ? modelOf(piece, 'thing') : null;
}

function modelOf(source: Object3D, kind: PlacedModel['kind']): PlacedModel {
  const meshes = new Group();
  source.updateMatrixWorld(true);
  source.traverse((mesh) => {
    // Plants bring a lighter copy of themselves for the distance.
    if (!(mesh instanceof Mesh) || mesh.name.endsWith('Far')) return;
    const still = new Mesh(mesh.geometry, mesh.material);
    still.applyMatrix4(mesh.matrixWorld);
    meshes.add(still);
  });
  const box = new Box3().setFromObject(meshes);
  const { x, y, z } = box.getSize(new Vector3());
  const scale = kind === 'upload' ? UPLOAD_SIDE / Math.max(x, y, z, 1e-6) : 1;
  const centre = box.getCenter(new Vector3());
  // A tree stands on its trunk, wherever its crown leans.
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
