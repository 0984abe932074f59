// The shimmer of an imbued weapon, and the halo of a holy head.
import {
  AdditiveBlending,
  BufferAttribute,
  type BufferGeometry,
  DoubleSide,
  IcosahedronGeometry,
  type Material,
  MathUtils,
  Mesh,
  MeshBasicMaterial,
  type MeshBasicMaterialParameters,
  MeshLambertMaterial,
  type Object3D,
  TorusGeometry,
  Vector3,
} from 'three';
import { clamp01 } from '../../../game/content/shared/numbers';
import { disposeTree, markSharedGeometry } from '../../assets/materials';
import { meshesOf } from '../skinning';
import { weaponHoldersOf } from '../weapons';
import { HALO_NAME } from './materials';

export interface WeaponAura {
  color: number | null;
  mode: 'glow' | 'stonebound';
  /** Fades the glow out toward the grip. */
  tip: boolean;
}

const TIP_START = 0.3;
const TIP_SPAN = 0.5;
/** x, share of the height, z, three scales, turn about z. */
const STONE_SHARDS = [
  [-0.42, 0.7, 0, 0.2, 0.13, 0.11, -0.35],
  [0.42, 0.7, 0, 0.2, 0.13, 0.11, 0.35],
  [0, 0.53, 0.2, 0.24, 0.18, 0.11, 0],
] as const;
const shardGeometry = markSharedGeometry(new IcosahedronGeometry(0.5));
/** Lit and faceted: stone that shone by itself at night would be none. */
const stoneOf = (color: number) => new MeshLambertMaterial({ color, flatShading: true });

/** A copy whose vertices grow opaque along the longest side, away from the grip at the origin. */
export function weaponAuraTipGeometry(geometry: BufferGeometry): BufferGeometry | null {
  geometry.computeBoundingBox();
  const box = geometry.boundingBox;
  const sides = box?.getSize(new Vector3()).toArray() ?? [0];
  const longest = Math.max(...sides);
  if (!box || longest <= 1e-6) return null;
  const axis = sides.indexOf(longest);
  const ends = [box.min.getComponent(axis), box.max.getComponent(axis)];
  const [grip, tip] = Math.abs(ends[1]) >= Math.abs(ends[0]) ? ends : ends.reverse();
  const position = geometry.getAttribute('position');
  const color = new BufferAttribute(new Float32Array(position.count * 4).fill(1), 4);
  for (let i = 0; i < position.count; i++) {
    const along = MathUtils.inverseLerp(grip, tip, position.getComponent(i, axis));
    color.setW(i, clamp01((along - TIP_START) / TIP_SPAN));
  }
  return geometry.clone().setAttribute('color', color);
}

const lightOf = (look: MeshBasicMaterialParameters) =>
  new MeshBasicMaterial({ transparent: true, depthWrite: false, side: DoubleSide, forceSinglePass: true, ...look });

function overlay(parent: Object3D, geometry: BufferGeometry, material: Material): Mesh {
  const mesh = new Mesh(geometry, material);
  mesh.renderOrder = 3;
  mesh.userData.weaponVfxMesh = true;
  parent.add(mesh);
  return mesh;
}

function coat(weapon: Mesh, geometry: BufferGeometry, growth: number, material: Material): Mesh {
  const mesh = overlay(weapon.parent ?? weapon, geometry, material);
  mesh.position.copy(weapon.position);
  mesh.quaternion.copy(weapon.quaternion);
  mesh.scale.copy(weapon.scale).multiplyScalar(growth);
  return mesh;
}

/** The caller owns the meshes: see `disposeOverlays`. */
export function buildWeaponAura(model: Object3D, poseWrap: Object3D, height: number, aura: WeaponAura): Mesh[] {
  const holders = weaponHoldersOf(model);
  if (aura.mode === 'stonebound') {
    const crusts = holders.flatMap(meshesOf).map((weapon) => coat(weapon, weapon.geometry, 1.14, stoneOf(0x9a9384)));
    const shards = STONE_SHARDS.map(([x, up, z, width, tall, depth, roll]) => {
      const shard = overlay(poseWrap, shardGeometry, stoneOf(0x777065));
      shard.position.set(x, up * height, z);
      shard.scale.set(width, tall, depth);
      shard.rotation.z = roll;
      return shard;
    });
    return [...crusts, ...shards];
  }
  const { color } = aura;
  const main = holders.find(({ userData }) => userData.heldSlot === 0) ?? holders[0];
  if (color === null || !main) return [];
  return meshesOf(main).map((weapon) => {
    const faded = aura.tip ? weaponAuraTipGeometry(weapon.geometry) : null;
    const look = { color, opacity: 0.42, blending: AdditiveBlending, vertexColors: !!faded };
    return coat(weapon, faded ?? weapon.geometry, 1.08, lightOf(look));
  });
}

export function buildHalo(head: Object3D, color: number, up = 0.36, radius = 0.15): Mesh {
  const ring = new TorusGeometry(radius, radius * 0.09, 6, 28);
  const halo = overlay(head, ring, lightOf({ color, opacity: 0.9, blending: AdditiveBlending }));
  halo.name = HALO_NAME;
  halo.position.set(0, up, -0.03);
  halo.rotation.x = Math.PI * 0.42;
  return halo;
}

export function disposeOverlays(meshes: Mesh[]): void {
  for (const mesh of meshes.splice(0)) disposeTree(mesh.removeFromParent());
}
