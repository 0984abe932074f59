import {
  Color,
  DoubleSide,
  Group,
  InstancedMesh,
  Matrix4,
  MeshBasicMaterial,
  PlaneGeometry,
  Quaternion,
  RingGeometry,
  Vector3,
} from 'three';
import type { CollisionShape } from '../../game/content/shared/geometry';
import { rotateOffset } from '../../game/content/towns/plan';

export interface Outline {
  shape: CollisionShape;
  /** Of the ground where it lies. */
  y: number;
  color: number;
}

const LIFT = 0.25;
const LINE = 0.4; // yards wide, of a box
const DRAWN_AFTER = 4;
const UP = new Vector3(0, 1, 0);

const place = new Vector3();
const turn = new Quaternion();
const size = new Vector3();
const tint = new Color();

/** Circles and boxes on the ground, seen through whatever stands on them. */
export class GroundOutlines {
  readonly group = new Group();
  private readonly ring = new RingGeometry(0.9, 1, 48).rotateX(-Math.PI / 2);
  private readonly side = new PlaneGeometry(1, 1).rotateX(-Math.PI / 2);
  private readonly material = new MeshBasicMaterial({
    color: 0xffffff,
    transparent: true,
    opacity: 0.8,
    depthTest: false,
    side: DoubleSide,
    toneMapped: false,
  });

  show(outlines: readonly Outline[]): void {
    this.clear();
    const [rings, sides]: { matrix: Matrix4; color: number }[][] = [[], []];
    for (const { shape, y, color } of outlines) {
      const lie = (x: number, z: number, rot: number, width: number, depth: number): Matrix4 => {
        place.set(x, y + LIFT, z);
        return new Matrix4().compose(place, turn.setFromAxisAngle(UP, rot), size.set(width, 1, depth));
      };
      if (shape.type === 'circle') {
        rings.push({ matrix: lie(shape.x, shape.z, 0, shape.r, shape.r), color });
        continue;
      }
      const { hw, hd, rot } = shape;
      for (const way of [-1, 1]) {
        const front = rotateOffset(shape, rot, 0, way * hd);
        const flank = rotateOffset(shape, rot, way * hw, 0);
        sides.push({ matrix: lie(front.x, front.z, rot, 2 * hw + LINE, LINE), color });
        sides.push({ matrix: lie(flank.x, flank.z, rot, LINE, 2 * hd - LINE), color });
      }
    }
    for (const [geometry, lines] of [
      [this.ring, rings],
      [this.side, sides],
    ] as const) {
      if (lines.length === 0) continue;
      const mesh = new InstancedMesh(geometry, this.material, lines.length);
      for (const [index, { matrix, color }] of lines.entries()) {
        mesh.setMatrixAt(index, matrix);
        mesh.setColorAt(index, tint.setHex(color));
      }
      mesh.frustumCulled = false;
      mesh.renderOrder = DRAWN_AFTER;
      this.group.add(mesh);
    }
  }

  dispose(): void {
    this.clear();
    for (const part of [this.ring, this.side, this.material]) part.dispose();
  }

  private clear(): void {
    for (const mesh of this.group.children) (mesh as InstancedMesh).dispose();
    this.group.clear();
  }
}
