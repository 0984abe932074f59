// All parts of a look as one mesh. Their paint sheets lie side by side in one picture, and each vertex says which of
// the look's paints it wears: a player is one draw call, however many pieces he was put together from.
import {
  BufferAttribute,
  BufferGeometry,
  CanvasTexture,
  type Material,
  type Mesh,
  type MeshStandardMaterial,
  type Object3D,
  type SkinnedMesh,
  Texture,
} from 'three';
import { type ModularAppearance, morphInfluences } from '../../game/content/models/appearance';
import { BODY_SLOTS, type BodySlot } from '../../game/content/models/bodyParts';
import { markSharedGeometry } from '../assets/materials';
import { throwShadowShape } from './coarseGeometry';
import { mergeSkinnedMeshes } from './mergeSkinned';
import { isSkinned, meshesOf } from './skinning';

/** A material of the file, and what it covers. */
export interface Paint {
  source: Material;
  lips: boolean;
  jewel: boolean;
  /** Of dear armour: it shines by itself. */
  ember: boolean;
  /** Where clothes and armour are worn: each piece has a rank of its own. */
  slot?: BodySlot;
}

/** Where the vertices of one part begin, and how sliders push them about. */
interface Part {
  firstVertex: number;
  pushes: Map<string, ArrayLike<number>>;
}

export interface LookBody {
  /** Shaped as the art has it. Each player shows a copy with places of its own. */
  geometry: BufferGeometry;
  paints: Paint[];
  parts: Part[];
  /** 1 for each vertex of the face and what lies on it. */
  face: Uint8Array;
}

interface SheetAtlas {
  picture: Texture;
  places: ReadonlyMap<Texture | null, number>;
}

const SHEETS_ACROSS = 4;
const OF_FACE = /_head$|_(eye|white|lash|mouth|brow|ear|beard)_/;
const atlases = new WeakMap<Object3D, SheetAtlas>();

const sheetOf = (mesh: Mesh) => (mesh.material as MeshStandardMaterial).map;

function joinSheets(sheets: readonly (Texture | null)[]): Texture {
  const [first] = sheets;
  // Node has neither pictures nor a canvas, and no test looks at one.
  const { width: size = 0 } = (first?.image ?? {}) as { width?: number };
  if (!first || !size) return new Texture();
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = size * SHEETS_ACROSS;
  // Each renderer reads it back.
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  for (const [place, sheet] of sheets.entries()) {
    const [column, row] = [place % SHEETS_ACROSS, Math.floor(place / SHEETS_ACROSS)];
    pen?.drawImage(sheet?.image as CanvasImageSource, column * size, row * size, size, size);
  }
  const { colorSpace, flipY, minFilter, magFilter, generateMipmaps } = first;
  return Object.assign(new CanvasTexture(canvas), { colorSpace, flipY, minFilter, magFilter, generateMipmaps });
}

function sheetAtlasOf(scene: Object3D): SheetAtlas {
  let atlas = atlases.get(scene);
  if (!atlas) {
    const sheets = [...new Set(meshesOf(scene).map(sheetOf))];
    if (sheets.length > SHEETS_ACROSS ** 2) throw new Error(`${sheets.length} paint sheets are too many for a look`);
    atlas = { picture: joinSheets(sheets), places: new Map(sheets.map((sheet, place) => [sheet, place])) };
    atlases.set(scene, atlas);
  }
  return atlas;
}

function pushesOf({ geometry, morphTargetDictionary = {} }: Mesh): Part['pushes'] {
  const targets = geometry.morphAttributes.position ?? [];
  return new Map(Object.entries(morphTargetDictionary).map(([name, index]) => [name, targets[index].array]));
}

/** The part's own geometry with its place in the joint picture, and the number of its paint. */
function painted({ attributes, index }: BufferGeometry, sheet: number, paint: number): BufferGeometry {
  const { count } = attributes.position;
  const uv = new BufferAttribute(new Float32Array(count * 2), 2);
  const [column, row] = [sheet % SHEETS_ACROSS, Math.floor(sheet / SHEETS_ACROSS)];
  for (let vertex = 0; vertex < count; vertex++) {
    const [u, v] = [attributes.uv.getX(vertex), attributes.uv.getY(vertex)];
    uv.setXY(vertex, (u + column) / SHEETS_ACROSS, (v + row) / SHEETS_ACROSS);
  }
  const geometry = new BufferGeometry().setIndex(index);
  geometry.attributes = { ...attributes, uv, paint: new BufferAttribute(new Float32Array(count).fill(paint), 1) };
  return geometry;
}

/** Joins all skinned meshes under `root`, which was cloned from `scene`. */
export function joinLookParts(root: Object3D, scene: Object3D): LookBody {
  const { picture, places } = sheetAtlasOf(scene);
  const meshes = meshesOf(root).filter(isSkinned);
  const common = Object.assign((meshes[0].material as MeshStandardMaterial).clone(), {
    name: 'mod_look',
    map: picture,
  });
  const paints: Paint[] = [];
  const parts: Part[] = [];
  const face = new Uint8Array(meshes.reduce((sum, { geometry }) => sum + geometry.attributes.position.count, 0));
  let firstVertex = 0;
  for (const mesh of meshes) {
    const source = mesh.material as Material;
    const wanted = {
      source,
      lips: mesh.name.includes('_mouth_') && source.name === 'mod_skin',
      jewel: mesh.name.startsWith('earring_'),
      ember: source.name === 'mod_jewel' && !mesh.name.startsWith('earring_'),
      slot: source.name.startsWith('kit_') ? BODY_SLOTS.find((slot) => mesh.name.includes(`_${slot}`)) : undefined,
    };
    const known = paints.findIndex(
      ({ source, lips, jewel, ember, slot }) =>
        source === wanted.source &&
        lips === wanted.lips &&
        jewel === wanted.jewel &&
        ember === wanted.ember &&
        slot === wanted.slot,
    );
    const paint = known < 0 ? paints.push(wanted) - 1 : known;
    parts.push({ firstVertex, pushes: pushesOf(mesh) });
    const { count } = mesh.geometry.attributes.position;
    if (OF_FACE.test(mesh.name)) face.fill(1, firstVertex, firstVertex + count);
    firstVertex += count;
    mesh.geometry = painted(mesh.geometry, places.get(sheetOf(mesh)) ?? 0, paint);
    mesh.material = common;
    mesh.morphTargetInfluences = mesh.morphTargetDictionary = undefined;
  }
  meshes[0].userData.lookMesh = true;
  const [geometry] = mergeSkinnedMeshes(root);
  return { geometry: markSharedGeometry(geometry), paints, parts, face };
}

/** The joint mesh of an assembled look. */
export function lookMeshOf(model: Object3D): SkinnedMesh | undefined {
  return meshesOf(model).find((mesh): mesh is SkinnedMesh => mesh.userData.lookMesh === true);
}

/** Gives a clone of the joint mesh places of its own. */
export function ownShape(mesh: SkinnedMesh, { geometry }: LookBody): void {
  const own = new BufferGeometry().setIndex(geometry.index);
  own.attributes = { ...geometry.attributes, position: geometry.attributes.position.clone() };
  mesh.geometry = markSharedGeometry(own);
  throwShadowShape(mesh);
}

export function shapeLook(mesh: SkinnedMesh, { geometry, parts }: LookBody, app: ModularAppearance): void {
  const { position } = mesh.geometry.attributes;
  const places = position.array as Float32Array;
  places.set(geometry.attributes.position.array);
  const weights = morphInfluences(app);
  for (const { firstVertex, pushes } of parts) {
    for (const [name, weight] of weights) {
      const push = pushes.get(name);
      for (let i = 0, at = firstVertex * 3; push && i < push.length; i++, at++) places[at] += weight * push[i];
    }
  }
  (position as BufferAttribute).needsUpdate = true;
}

/** What other players still draw with stays on the card. */
export function disposeShape({ geometry }: SkinnedMesh, isLast: boolean): void {
  if (!isLast) {
    geometry.attributes = { position: geometry.attributes.position };
    geometry.index = null;
  }
  geometry.dispose();
}
