import {
  BoxGeometry,
  type BufferGeometry,
  Euler,
  Group,
  Matrix4,
  Mesh,
  MeshStandardMaterial,
  type Object3D,
  Quaternion,
  Vector3,
} from 'three';
import { townSurfaceOf, townSurfaces } from '../../../game/content/models/townSurfaces';
import { distXZ, type Point } from '../../../game/content/shared/geometry';
import { lerp } from '../../../game/content/shared/numbers';
import { rotateOffset, segmentFootprint } from '../../../game/content/towns/plan';
import type { Dimensions } from '../../../game/content/towns/town';
import { addBoxProjectedUv } from '../../assets/surfaceAtlasMaterial';
import { dressingModel, MissingModelError } from '../dressingModels';
import { bakeMaterial, baseColourOf, mergeAll } from '../merging/geometry';
import { boxOfPieces, isGlowing, normalizeTemplatePieces, type TemplatePiece } from '../zoneFeature';

export type GroundAt = (x: number, z: number) => number;

/** A model as two geometries at most, centred and standing on y 0, its colours and atlas cells in the vertices. */
export interface TownTemplate {
  opaque: BufferGeometry | null;
  emissive: BufferGeometry | null;
  size: Vector3;
  chimney?: Vector3;
  /** The foot of an open fire. */
  hearth?: Vector3;
}

const FOUNDATION_OVERLAP = 0.05;

/** How a town lays its atlas on a piece of a model. */
export interface TownCoat {
  town: string;
  dress(piece: TemplatePiece, glowing: boolean): BufferGeometry;
}

const eastbrookCoat: TownCoat = {
  town: 'Eastbrook',
  // The cell follows the material's colour, not the shaded one, so that a dark corner keeps its stone.
  dress: (piece) => addBoxProjectedUv(bakeMaterial(piece), townSurfaceOf(baseColourOf(piece.material))),
};

export function bakeTownTemplate(model: Object3D, name: string, { town, dress } = eastbrookCoat): TownTemplate {
  model.traverse((mesh) => {
    if (!(mesh instanceof Mesh)) return;
    if (Array.isArray(mesh.material)) throw new Error(`${town} town asset uses an unsupported material array: ${name}`);
    if (!mesh.geometry.hasAttribute('position')) throw new Error(`${town} town asset has no positions: ${name}`);
  });
  const pieces = normalizeTemplatePieces(model);
  if (pieces.length === 0) throw new Error(`${town} town asset has no meshes: ${name}`);
  const merged = (glowing: boolean) =>
    mergeAll(pieces.filter(({ material }) => isGlowing(material) === glowing).map((piece) => dress(piece, glowing)));
  return {
    opaque: merged(false),
    emissive: merged(true),
    size: boxOfPieces(pieces).getSize(new Vector3()),
    chimney: model.getObjectByName('Socket_Smoke')?.position,
    hearth: model.getObjectByName('Socket_Fire')?.position,
  };
}

const templates = new WeakMap<Object3D, TownTemplate>();

export function townTemplate(url: string): TownTemplate {
  const model = dressingModel(url);
  if (!model) throw new MissingModelError(url, `Eastbrook town template is missing: ${url}`);
  const template = templates.get(model) ?? bakeTownTemplate(model, url);
  templates.set(model, template);
  return template;
}

/** Masonry from y 0 down, for the side of a building where the ground falls away. */
export function foundationGeometry(width: number, depth: number, drop: number, coat?: TownCoat): BufferGeometry | null {
  const block = new Mesh(
    new BoxGeometry(width - 0.08, drop + FOUNDATION_OVERLAP, depth - 0.08),
    new MeshStandardMaterial({ color: townSurfaces.mediumGrayStone[0] }),
  );
  return bakeTownTemplate(new Group().add(block), 'foundation', coat).opaque?.translate(0, -drop, 0) ?? null;
}

export function stretchTo({ size }: Pick<TownTemplate, 'size'>, { width, height, depth }: Dimensions): Vector3 {
  return new Vector3(width, height, depth).divide(size);
}

export function standingAt(
  template: TownTemplate,
  { x, z }: Point,
  rot: number,
  size: Dimensions,
  groundAt: GroundAt,
): Matrix4 {
  return new Matrix4().makeRotationY(rot).scale(stretchTo(template, size)).setPosition(x, groundAt(x, z), z);
}

/** A piece of wall or fence from `start` to `end`: tilted with the ground, and lowered until no light shows under it. */
export function segmentOnTerrain(
  template: Pick<TownTemplate, 'size'>,
  start: Point,
  end: Point,
  height: number,
  depth: number,
  groundAt: GroundAt,
): Matrix4 {
  const { center, rotation } = segmentFootprint('', start, end, depth);
  const length = distXZ(start, end);
  const [from, to] = [groundAt(start.x, start.z), groundAt(end.x, end.z)];
  const steps = Math.max(1, Math.ceil(length / 0.5));
  let hollow = 0;
  for (let step = 0; step <= steps; step++) {
    for (const across of [-depth / 2, depth / 2]) {
      const { x, z } = rotateOffset(center, rotation, (step / steps - 0.5) * length, across);
      hollow = Math.min(hollow, groundAt(x, z) - lerp(from, to, step / steps));
    }
  }
  return new Matrix4().compose(
    new Vector3(center.x, (from + to) / 2 + hollow, center.z),
    new Quaternion().setFromEuler(new Euler(0, rotation, Math.atan2(to - from, length), 'YXZ')),
    stretchTo(template, { width: Math.hypot(length, to - from), height, depth }),
  );
}
