// The wooden pieces that the ground is put together from. They are merged, so that a whole bank costs one draw call.

import { Box3, type BufferGeometry, Matrix4, type Object3D, Vector3 } from 'three';
import { townSurfaceOf } from '../../game/content/models/townSurfaces';
import { addBoxProjectedUv } from '../assets/surfaceAtlasMaterial';
import { bakeMaterial, baseColourOf, mergeAll } from '../dressing/merging/geometry';
import { bakeTemplatePieces, isGlowing } from '../dressing/zoneFeature';

export interface KitPiece {
  solid: BufferGeometry;
  /** Lantern glass. */
  glow: BufferGeometry | null;
  size: Vector3;
  /** Where its lanterns hang. */
  lamps: Vector3[];
}

const pieces = new Map<string, KitPiece>();

export function registerValeCupKitPiece(name: string, model: Object3D): KitPiece {
  const parts = bakeTemplatePieces(model);
  if (parts.length === 0) throw new Error(`vuza roz kit piece has no meshes: ${name}`);
  const merged = (glowing: boolean) => {
    const alike = parts.filter(({ material }) => isGlowing(material) === glowing);
    const geometries = alike.map((part) =>
      addBoxProjectedUv(bakeMaterial(part), townSurfaceOf(baseColourOf(part.material))),
    );
    return mergeAll(geometries);
  };
  const solid = merged(false);
  if (!solid) throw new Error(`vuza roz kit piece merge failed: ${name}`);
  solid.computeBoundingBox();
  const size = (solid.boundingBox ?? new Box3()).getSize(new Vector3());
  const lamps = model.children.filter((child) => child.name.startsWith('Lamp')).map(({ position }) => position.clone());
  const piece = { solid, glow: merged(true), size, lamps };
  pieces.set(name, piece);
  return piece;
}

export interface PieceAt {
  x: number;
  z: number;
  y?: number;
  /** Its front looks to +z, turned by so many radians. */
  rot?: number;
  /** Factor on its width. */
  wide?: number;
}

const placeOf = ({ x, z, y = 0, rot = 0, wide = 1 }: PieceAt): Matrix4 =>
  new Matrix4()
    .makeRotationY(rot)
    .scale(new Vector3(wide, 1, 1))
    .setPosition(x, y, z);

/** A copy of a piece in its place. */
export const pieceSolidAt = (name: string, at: PieceAt): BufferGeometry | undefined =>
  pieces.get(name)?.solid.clone().applyMatrix4(placeOf(at));

/** What is set down together, is drawn together. */
export class Slice {
  private readonly solids: BufferGeometry[] = [];
  private readonly glows: BufferGeometry[] = [];
  readonly lamps: Vector3[] = [];

  put(name: string, at: PieceAt): this {
    const piece = pieces.get(name);
    if (!piece) return this;
    const place = placeOf(at);
    this.solids.push(piece.solid.clone().applyMatrix4(place));
    if (piece.glow) this.glows.push(piece.glow.clone().applyMatrix4(place));
    this.lamps.push(...piece.lamps.map((lamp) => lamp.clone().applyMatrix4(place)));
    return this;
  }

  /** A row of pieces from one point to another, side by side and facing to the left of the way. */
  row(names: readonly string[], from: readonly [number, number], to: readonly [number, number], width: number): this {
    const [dx, dz] = [to[0] - from[0], to[1] - from[1]];
    const length = Math.hypot(dx, dz);
    const count = Math.max(1, Math.round(length / width));
    for (let k = 0; k < count; k++) {
      const share = (k + 0.5) / count;
      this.put(names[k % names.length], {
        x: from[0] + dx * share,
        z: from[1] + dz * share,
        rot: Math.atan2(-dz, dx),
        wide: length / count / width,
      });
    }
    return this;
  }

  solid = (): BufferGeometry | null => mergeAll(this.solids);
  glow = (): BufferGeometry[] => this.glows;
}
