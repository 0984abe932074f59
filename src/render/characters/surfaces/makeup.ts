// Blush and eyeshadow: a second, see-through skin on the front of the head, painted as seen from straight ahead.
import {
  BufferAttribute,
  BufferGeometry,
  DataTexture,
  LinearFilter,
  type Material,
  MeshStandardMaterial,
  type SkinnedMesh,
  SRGBColorSpace,
} from 'three';
import type { ModularAppearance } from '../../../game/content/models/appearance';
import { makeupColors } from '../../../game/content/models/bodyParts';
import { markSharedGeometry } from '../../assets/materials';

const SIZE = 128;
/** What the picture covers of the head at rest, metres. */
const FACE = { halfWidth: 0.11, bottom: 1.54, height: 0.17, back: 0.035 };

const spot = (x: number, y: number, [cx, cy, rx, ry]: readonly number[]) =>
  Math.exp(-((((Math.abs(x) - cx) / rx) ** 2 + ((y - cy) / ry) ** 2) ** 1.5));
const LID = [0.048, 1.664, 0.031, 0.015];
const CHEEK = [0.058, 1.603, 0.026, 0.02];

const materials = new Map<string, Material>();
const geometries = new WeakMap<BufferGeometry, BufferGeometry>();

function paintMakeup(eyeshadow: number | null, blush: number | null): DataTexture {
  const pixels = new Uint8Array(SIZE * SIZE * 4);
  for (let i = 0; i < SIZE * SIZE; i++) {
    const x = ((((i % SIZE) + 0.5) / SIZE) * 2 - 1) * FACE.halfWidth;
    const y = FACE.bottom + ((Math.floor(i / SIZE) + 0.5) / SIZE) * FACE.height;
    const onLid = eyeshadow === null ? -1 : spot(x, y, LID) * 0.7;
    const onCheek = blush === null ? -1 : spot(x, y, CHEEK) * 0.45;
    const color = (onLid >= onCheek ? eyeshadow : blush) ?? 0xffffff;
    pixels.set([color >> 16, (color >> 8) & 255, color & 255, Math.round(Math.max(onLid, onCheek) * 255)], i * 4);
  }
  const texture = new DataTexture(pixels, SIZE, SIZE);
  return Object.assign(texture, {
    colorSpace: SRGBColorSpace,
    magFilter: LinearFilter,
    minFilter: LinearFilter,
    needsUpdate: true,
  });
}

/** Shares the head's vertices and morphs; only triangles and picture coordinates are its own. */
function faceGeometry(head: BufferGeometry): BufferGeometry {
  const known = geometries.get(head);
  if (known) return known;
  const position = head.getAttribute('position');
  const uv = new BufferAttribute(new Float32Array(position.count * 2), 2);
  for (let i = 0; i < position.count; i++) {
    uv.setXY(i, position.getX(i) / FACE.halfWidth / 2 + 0.5, (position.getY(i) - FACE.bottom) / FACE.height);
  }
  const all = Array.from(head.index?.array ?? []);
  const inFront = (first: number) => all.slice(first, first + 3).every((vertex) => position.getZ(vertex) > FACE.back);
  const geometry = new BufferGeometry().setIndex(all.filter((_, i) => inFront(i - (i % 3))));
  geometry.attributes = { ...head.attributes, uv };
  geometry.morphAttributes = head.morphAttributes;
  geometry.morphTargetsRelative = head.morphTargetsRelative;
  geometries.set(head, markSharedGeometry(geometry));
  return geometry;
}

export function makeupDecalMesh(head: SkinnedMesh, { eyeshadow, blush }: ModularAppearance): SkinnedMesh | null {
  if (!makeupColors[eyeshadow] && !makeupColors[blush]) return null;
  const key = `${eyeshadow}|${blush}`;
  const material =
    materials.get(key) ??
    new MeshStandardMaterial({
      name: 'mod_makeup_skin',
      map: paintMakeup(makeupColors[eyeshadow], makeupColors[blush]),
      roughness: 0.85,
      transparent: true,
      depthWrite: false,
      polygonOffset: true,
      polygonOffsetFactor: 0,
      polygonOffsetUnits: -4,
    });
  materials.set(key, material);
  const decal = head.clone(false);
  decal.geometry = faceGeometry(head.geometry);
  decal.material = material;
  decal.name = 'ModMakeupDecal';
  decal.userData = { decal: true };
  decal.renderOrder = head.renderOrder + 1;
  return decal;
}
