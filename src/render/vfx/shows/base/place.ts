import { type Camera, Matrix4, Quaternion, Vector3 } from 'three';
import type { Pos } from '../../../../game/content/shared/geometry';

const UP = new Vector3(0, 1, 0);
const step = new Matrix4();
const turn = new Quaternion();
const heading = new Vector3();

/** Where a thing is, told step by step: each step happens within the frame that the steps before it have made. */
export class Place {
  readonly matrix = new Matrix4();

  at({ x, y, z }: Pos): this {
    this.matrix.makeTranslation(x, y, z);
    return this;
  }

  within({ matrix }: Place): this {
    this.matrix.copy(matrix);
    return this;
  }

  on(matrix: Matrix4): this {
    this.matrix.copy(matrix);
    return this;
  }

  move(x: number, y: number, z: number): this {
    const e = this.matrix.elements;
    for (let k = 0; k < 3; k++) e[12 + k] += x * e[k] + y * e[4 + k] + z * e[8 + k];
    return this;
  }

  /** Onto a level circle; the angle counts from x toward z. */
  orbit(angle: number, radius: number, height: number): this {
    return this.move(radius * Math.cos(angle), height, radius * Math.sin(angle));
  }

  turnX(angle: number): this {
    return this.mix(4, 8, angle);
  }

  turnY(angle: number): this {
    return this.mix(8, 0, angle);
  }

  turnZ(angle: number): this {
    return this.mix(0, 4, angle);
  }

  turn(x: number, y: number, z: number): this {
    return this.turnX(x).turnY(y).turnZ(z);
  }

  scale(x: number, y = x, z = x): this {
    const e = this.matrix.elements;
    for (let k = 0; k < 3; k++) {
      e[k] *= x;
      e[4 + k] *= y;
      e[8 + k] *= z;
    }
    return this;
  }

  /** Lays the y axis along a direction. */
  aim(direction: Pos): this {
    if (heading.copy(direction).lengthSq() < 1e-6) return this;
    this.matrix.multiply(step.makeRotationFromQuaternion(turn.setFromUnitVectors(UP, heading.normalize())));
    return this;
  }

  /** Turns the x-y plane to the eye, and forgets all turns and scales so far. */
  face({ matrixWorld }: Camera): this {
    for (let k = 0; k < 12; k++) this.matrix.elements[k] = matrixWorld.elements[k];
    return this;
  }

  point(out: Vector3, x = 0, y = 0, z = 0): Vector3 {
    return out.set(x, y, z).applyMatrix4(this.matrix);
  }

  /** Turns the axis that starts at element `a` toward that at `b`. */
  private mix(a: number, b: number, angle: number): this {
    const e = this.matrix.elements;
    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    for (let k = 0; k < 3; k++) {
      const first = e[a + k];
      e[a + k] = cos * first + sin * e[b + k];
      e[b + k] = cos * e[b + k] - sin * first;
    }
    return this;
  }
}

export const places = (count: number): Place[] => Array.from({ length: count }, () => new Place());
