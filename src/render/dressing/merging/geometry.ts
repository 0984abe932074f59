import { BufferAttribute, BufferGeometry, type Material, MeshStandardMaterial } from 'three';
import { mergeGeometries } from 'three/addons/utils/BufferGeometryUtils.js';
import { DAY_GLOW } from '../town/townMaterials';
import { isGlowing, type TemplatePiece } from '../zoneFeature';

const LIT_AT_DUSK = /^(paneGlow|glow|flame|lampGlow|lampFlame)$/;
const CRYSTAL = /^(amethyst|bloodglass|crystal|jade|rift|rose|ruby|sky|storm|teal)Glow$/;
const dayGlowOf = (name: string): number => (LIT_AT_DUSK.test(name) ? 0 : CRYSTAL.test(name) ? 2 : 1);

/** Null for an empty list, and for geometries whose attributes differ. */
export function mergeAll(geometries: BufferGeometry[]): BufferGeometry | null {
  if (!geometries.every(({ index }) => index)) return mergeGeometries(geometries);
  if (geometries.length === 0) return null;
  // The library would collect the corners one by one, which takes longer than all the rest.
  const merged = mergeGeometries(
    geometries.map(({ attributes }) => Object.assign(new BufferGeometry(), { attributes })),
  );
  return merged?.setIndex(joinCorners(geometries)) ?? null;
}

export function joinCorners(geometries: readonly BufferGeometry[]): BufferAttribute {
  const vertices = geometries.reduce((sum, { attributes }) => sum + attributes.position.count, 0);
  const corners = geometries.reduce((sum, { index }) => sum + (index?.count ?? 0), 0);
  const joined = vertices > 65_535 ? new Uint32Array(corners) : new Uint16Array(corners);
  let vertex = 0;
  let corner = 0;
  for (const { index, attributes } of geometries) {
    const own = index?.array ?? [];
    for (let i = 0; i < own.length; i++) joined[corner + i] = vertex + own[i];
    vertex += attributes.position.count;
    corner += own.length;
  }
  return new BufferAttribute(joined, 1);
}

export function withConstant(geometry: BufferGeometry, name: string, value: number): BufferGeometry {
  return geometry.setAttribute(
    name,
    new BufferAttribute(new Float32Array(geometry.attributes.position.count).fill(value), 1),
  );
}

/** Moves what the piece's material says into its vertices, so that many pieces can share one white material. */
export function bakeMaterial({ geometry, material }: TemplatePiece): BufferGeometry {
  const colours = geometry.attributes.color;
  const { r, g, b } = material instanceof MeshStandardMaterial ? material.color : { r: 1, g: 1, b: 1 };
  for (let i = 0; i < colours.count; i++)
    colours.setXYZ(i, colours.getX(i) * r, colours.getY(i) * g, colours.getZ(i) * b);
  return isGlowing(material) ? withConstant(geometry, DAY_GLOW, dayGlowOf(material.name)) : geometry;
}

export function baseColourOf(material: Material): number {
  return material instanceof MeshStandardMaterial ? material.color.getHex() : 0xffffff;
}

/** A mirror image of an indexed geometry, its faces turned outward again. */
export function mirrorGeometryX(geometry: BufferGeometry): BufferGeometry {
  const mirrored = geometry.clone().scale(-1, 1, 1);
  const corners = mirrored.index?.array ?? [];
  for (let i = 0; i < corners.length; i += 3) [corners[i + 1], corners[i + 2]] = [corners[i + 2], corners[i + 1]];
  return mirrored;
}
