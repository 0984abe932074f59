import { BufferAttribute, type BufferGeometry, type Material, MeshStandardMaterial, Texture } from 'three';
import { mergeGeometries } from 'three/addons/utils/BufferGeometryUtils.js';
import { DAY_GLOW } from '../town/townMaterials';
import { isGlowing, type TemplatePiece } from '../zoneFeature';

const LIT_AT_DUSK = /^(paneGlow|glow|flame)$/;

/** Null for an empty list, and for geometries whose attributes differ. */
export function mergeAll(geometries: BufferGeometry[]): BufferGeometry | null {
  return geometries.length > 0 ? mergeGeometries(geometries) : null;
}

/**
 * For what is merged for good: directions in bytes, colours in half their bits, and no uv where there is no picture to lay
 * on. It then takes half the room, and merges with nothing any more.
 */
export function packed(geometry: BufferGeometry, material: Material): BufferGeometry {
  const { normal, color } = geometry.attributes;
  const bytes = new Int8Array(normal.count * 4);
  for (let vertex = 0; vertex < normal.count; vertex++) {
    bytes[4 * vertex] = Math.round(127 * normal.getX(vertex));
    bytes[4 * vertex + 1] = Math.round(127 * normal.getY(vertex));
    bytes[4 * vertex + 2] = Math.round(127 * normal.getZ(vertex));
  }
  geometry.setAttribute('normal', new BufferAttribute(bytes, 4, true));
  if (color) {
    const shades = Uint16Array.from(color.array, (shade) => Math.round(65_535 * Math.min(1, shade)));
    geometry.setAttribute('color', new BufferAttribute(shades, 3, true));
  }
  if (!Object.values(material).some((value) => value instanceof Texture)) geometry.deleteAttribute('uv');
  return geometry;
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
  return isGlowing(material) ? withConstant(geometry, DAY_GLOW, LIT_AT_DUSK.test(material.name) ? 0 : 1) : geometry;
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
