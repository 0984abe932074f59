import { type Color, Matrix4, Vector3 } from 'three';

/** How far a plant is drawn: `core` trees to the end of sight, `fill` trees less far, and so on down. */
export type PlantReach = 'core' | 'fill' | 'rock' | 'bush' | 'small';

const placement = new Matrix4();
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
    look: { turn: number; stretch?: number; leaves: Color; solid: Color },
  ) {
    placement
      .makeRotationY(look.turn)
      .scale(scaling.set(scale, scale * (look.stretch ?? 1), scale))
      .setPosition(x, y, z);
    this.matrix = new Float32Array(placement.elements);
    this.leafTint = Float32Array.of(look.leaves.r, look.leaves.g, look.leaves.b);
    this.solidTint = Float32Array.of(look.solid.r, look.solid.g, look.solid.b);
    this.radius = (this.isTree ? 5 : 2) * scale;
  }

  get isTree(): boolean {
    return this.reach === 'core' || this.reach === 'fill';
  }
}
