// Which program a mesh will need, told from the outside: equal keys share one, so only a new key is worth a compile.
import {
  type BatchedMesh,
  type BufferGeometry,
  type InstancedMesh,
  type Material,
  type Mesh,
  NormalBlending,
  type Object3D,
  type ShaderMaterial,
  type Texture,
} from 'three';

const SWITCHES = [
  'map',
  'normalMap',
  'bumpMap',
  'roughnessMap',
  'metalnessMap',
  'aoMap',
  'emissiveMap',
  'alphaMap',
  'envMap',
  'lightMap',
  'displacementMap',
  'specularMap',
  'gradientMap',
  'transparent',
  'alphaToCoverage',
  'alphaHash',
  'dithering',
  'premultipliedAlpha',
  'vertexColors',
  'flatShading',
] as const;

/** What of a mesh, besides its material, is part of its program. */
export function meshVariantKey(mesh: Mesh): string {
  const { attributes, morphAttributes } = mesh.geometry as BufferGeometry;
  const instanced = mesh as InstancedMesh;
  return [
    'isSkinnedMesh' in mesh ? 's' : 'isPoints' in mesh ? 'p' : 'm',
    instanced.isInstancedMesh ? 'i' : '',
    instanced.isInstancedMesh && instanced.instanceColor ? 'ic' : '',
    (mesh as BatchedMesh).isBatchedMesh ? 'b' : '',
    morphAttributes.position ? 'P' : '',
    `p${morphAttributes.position?.length ?? 0}n${morphAttributes.normal?.length ?? 0}k${morphAttributes.color?.length ?? 0}`,
    attributes.tangent ? 't' : '',
    attributes.normal ? 'N' : '',
    `v${attributes.color?.itemSize ?? 0}`,
    mesh.castShadow ? 'c' : '',
  ].join('');
}

const sized = (text: string | undefined): string => (text ? `${text.length}:${text}` : '');

export function materialKey(material: Material): string {
  const { vertexShader, fragmentShader, defines } = material as ShaderMaterial;
  const fields = material as unknown as Record<string, Texture | boolean | number | undefined>;
  const opaque = !material.transparent && material.blending === NormalBlending && !material.alphaToCoverage;
  const flags = SWITCHES.map((name) => (fields[name] ? 1 : 0)).join('');
  return [
    material.type,
    material.customProgramCacheKey(),
    sized(vertexShader),
    sized(fragmentShader),
    defines ? JSON.stringify(Object.entries(defines)) : '',
    flags,
    Number(opaque),
    Number(material.alphaTest > 0),
    Number(fields.fog !== false),
    material.side,
  ].join('|');
}

/** One for each material; none for a mesh without any. */
export function programKeysOf(mesh: Mesh): string[] {
  const variant = meshVariantKey(mesh);
  return [mesh.material ?? []].flat().map((material) => `${variant}:${materialKey(material)}`);
}

const isDrawn = (object: Object3D): object is Mesh =>
  'isMesh' in object || 'isPoints' in object || 'isLine' in object || 'isSprite' in object;

export function programKeysUnder(root: Object3D): string[] {
  const keys = new Set<string>();
  root.traverse((object) => {
    if (isDrawn(object)) for (const key of programKeysOf(object)) keys.add(key);
  });
  return [...keys];
}
