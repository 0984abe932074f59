import { BufferAttribute, BufferGeometry, type Material, Mesh, type Texture } from 'three';
import { bgFieldHeightLocal } from '../../../game/content/contests/field/ground';
import { bgFieldDecals, type FieldDecal } from '../../../game/content/contests/field/lights';
import { loadTexture } from '../../assets/loaders';
import { createWorldMaterial } from '../../assets/materials';
import { mergeAll } from '../../dressing/merging/geometry';
import { sharedMaterial } from '../../dressing/propAssets';

const ABOVE_GROUND = 0.02; // yards
const CELLS = 6;

/** A cloth that lies on the ground as it is. */
function draped({ x, z, size, rot }: FieldDecal): BufferGeometry {
  const side = CELLS + 1;
  const positions = new Float32Array(3 * side * side);
  const normals = new Float32Array(positions.length);
  const uvs = new Float32Array(2 * side * side);
  const indices: number[] = [];
  const [cos, sin] = [Math.cos(rot), Math.sin(rot)];
  for (let n = 0; n < side * side; n++) {
    const [u, v] = [(n % side) / CELLS, Math.floor(n / side) / CELLS];
    const [across, along] = [(u - 0.5) * size, (v - 0.5) * size];
    const at = { x: x + across * cos + along * sin, z: z - across * sin + along * cos };
    positions.set([at.x, bgFieldHeightLocal(at.x, at.z) + ABOVE_GROUND, at.z], 3 * n);
    normals[3 * n + 1] = 1;
    uvs.set([u, v], 2 * n);
    if (n % side < CELLS && n < CELLS * side) indices.push(n, n + side, n + 1, n + 1, n + side, n + side + 1);
  }
  return new BufferGeometry()
    .setAttribute('position', new BufferAttribute(positions, 3))
    .setAttribute('normal', new BufferAttribute(normals, 3))
    .setAttribute('uv', new BufferAttribute(uvs, 2))
    .setIndex(indices);
}

function stain(map: Texture): Material {
  const material = createWorldMaterial({ map, roughness: 0.35 });
  return Object.assign(material, {
    transparent: true,
    depthWrite: false,
    polygonOffset: true,
    polygonOffsetFactor: -2,
  });
}

/** Without its picture a stain is left out. */
export async function buildDecals(): Promise<Mesh[]> {
  const kinds = ['blood_pool', 'blood_splatter'] as const;
  const meshes = await Promise.all(
    kinds.map(async (tex) => {
      const map = await loadTexture(`/textures/decals/${tex}.png`, { srgb: true }).catch((error: unknown) => {
        console.error(error);
        return null;
      });
      const geometry = mergeAll(bgFieldDecals.filter((decal) => decal.tex === tex).map(draped));
      if (!map || !geometry) return [];
      const mesh = new Mesh(
        geometry,
        sharedMaterial(`decal:${tex}`, () => stain(map)),
      );
      return Object.assign(mesh, { receiveShadow: true, renderOrder: 1 });
    }),
  );
  return meshes.flat();
}
