import { type Color, Matrix4, Quaternion, Vector3 } from 'three';

/** How far a plant is drawn: `core` trees to the end of sight, `fill` trees less far, and so on down. */
export type PlantReach = 'core' | 'fill' | 'rock' | 'bush' | 'small';

/** How much the ground rises for each yard along x and along z. */
export type Rise = readonly [x: number, z: number];

const UP = new Vector3(0, 1, 0);
const placement = new Matrix4();
const lying = new Matrix4();
const tilt = new Quaternion();
const scaling = new Vector3();

/** One tree, rock or bush, with all that is needed to draw it worked out once. */
export class Plant {
  readonly matrix: Float32Array;
  /** Of leaves; of bark, stone and blossoms. Linear. */
  readonly leafTint: Float32Array;
  readonly solidTint: Float32Array;
  /** Of a ball that holds it, in yards. */
  readonly radius: number;
  /** A ghost stands in for it. */
  ghosted = false;

  constructor(
    readonly model: string,
    readonly reach: PlantReach,
    readonly x: number,
    readonly y: number,
    readonly z: number,
    readonly scale: number,
    look: { turn: number; stretch?: number; leaves: Color; solid: Color; rise?: Rise },
  ) {
    placement.makeRotationY(look.turn).scale(scaling.set(scale, scale * (look.stretch ?? 1), scale));
    if (look.rise) {
      const [alongX, alongZ] = look.rise;
      tilt.setFromUnitVectors(UP, scaling.set(-alongX, 1, -alongZ).normalize());
      placement.premultiply(lying.makeRotationFromQuaternion(tilt));
    }
    placement.setPosition(x, y, z);
    this.matrix = new Float32Array(placement.elements);
    this.leafTint = Float32Array.of(look.leaves.r, look.leaves.g, look.leaves.b);
    this.solidTint = Float32Array.of(look.solid.r, look.solid.g, look.solid.b);
    this.radius = (this.isTree ? 5 : 2) * scale;
  }

  get isTree(): boolean {
    return this.reach === 'core' || this.reach === 'fill';
  }
}
