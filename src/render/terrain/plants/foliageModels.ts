import { type BufferGeometry, Mesh, type MeshStandardMaterial, type Texture } from 'three';
import { openParcel } from '../../../game/files/parcels';
import { loadGltf, releaseGltf } from '../../assets/loaders';

export interface PlantPart {
  geometry: BufferGeometry;
  /** The material's name: `Bark`, `Leaves`, `Flowers`, `Fern`, `Mushroom`, `Rock` or `CinderRock`. */
  surface: string;
  picture: Texture | null;
}

/** `far` is a lighter copy, where the file has one. */
export interface PlantModel {
  near: PlantPart[];
  far: PlantPart[];
}

/** The same boulders, of the stone of burnt lands. */
export const CINDER = 'CinderRock';

const VARIED = ['oak', 'pine', 'twisted', 'dead', 'rock'];
const SINGLE = ['bush', 'bush_flowers', 'fern', 'mushroom'];
const MODEL_NAMES = [
  ...VARIED.flatMap((kind) => [1, 2, 3].map((n) => `${kind}_${n}`)),
  ...SINGLE.map((kind) => `${kind}_1`),
];

const pathOf = (name: string) => `/models/foliage/${name}.glb`;
export const FOLIAGE_PATHS = MODEL_NAMES.map(pathOf);

/** Those that are drawn from afar too, as pictures. */
export const FAR_PLANTS: readonly string[] = MODEL_NAMES.filter((name) => !/^(fern|mushroom)/.test(name));

/** By file name. What is missing here simply doesn't grow. */
export const foliageModels = new Map<string, PlantModel>();
/** All files of one kind embed the same picture: the first copy serves. */
const pictures = new Map<string, Texture>();

async function loadModel(name: string): Promise<void> {
  if (foliageModels.has(name)) return;
  const path = pathOf(name);
  const { scene } = await loadGltf(path);
  const model: PlantModel = { near: [], far: [] };
  scene.traverse((mesh) => {
    if (!(mesh instanceof Mesh)) return;
    const { name: surface, map } = mesh.material as MeshStandardMaterial;
    const key = `${name.split('_')[0]}:${surface}`;
    if (map && !pictures.has(key)) pictures.set(key, map);
    model[mesh.name.endsWith('Far') ? 'far' : 'near'].push({
      geometry: mesh.geometry,
      surface,
      picture: pictures.get(key) ?? null,
    });
  });
  if (model.near.length === 0) throw new Error(`foliage model has no meshes: ${path}`);
  foliageModels.set(name, model);
  if (name.startsWith('rock')) {
    const near = model.near.map((part) => ({ ...part, surface: CINDER }));
    foliageModels.set(name.replace('rock', 'cinder'), { near, far: [] });
  }
  releaseGltf(path);
}

/** Settles file by file, then throws the first failure. */
export async function loadFoliageModels(): Promise<void> {
  openParcel('plants');
  const failure = (await Promise.allSettled(MODEL_NAMES.map(loadModel))).find(
    (outcome) => outcome.status === 'rejected',
  );
  if (failure) throw failure.reason;
}
