// Spires of ice, in fields that the roads pass and don't cross. Where they stand is the same in every world.

import type { CollisionShape, Pos } from '../../shared/geometry';
import { hash01 } from '../../shared/noise';
import { FULL_TURN } from '../../shared/numbers';

/** Yards, at a scale of 1. */
export const ICE_SPIRE = { height: 5, radius: 0.8 };

// biome-ignore format: a table
const ICE_FIELDS = [
  [10, 1460], [-30, 1512], [10, 1576], [-66, 1596], [2, 1632], [-90, 1648], [90, 1676], [18, 1688], [-94, 1704],
  [126, 1720], [-6, 1744], [70, 1752], [-50, 1780], [58, 1808], [-94, 1816], [122, 1820], [122, 1876],
].map(([x, z], index) => ({ x, z, radius: 8, count: 5 + (index % 4) }));
/**
 * Chosen by `Math.floor(hash * 4)`: a hash of 0.6 gives 2.4, so the third tint. Another colour in
 * the list would change the tint of spires that already stand.
 */
const ICE_TINTS = [0xffffff, 0xd0ecff, 0xb8e4f8, 0xd8dcff];
/** Lower ground is shore or water. */
const LOWEST_GROUND = -3;

/**
 * One spire as placed, with `y` the height of the ground at its foot.
 */
export interface IceSpire extends Pos {
  /**
   * From 0.75 up to 2.15; it multiplies the height and radius in `ICE_SPIRE`.
   */
  scale: number;
  yaw: number;
  /**
   * Radians, at most 0.25 to either side of upright; `tiltAxisYaw` turns the direction of the
   * lean.
   */
  tilt: number;
  tiltAxisYaw: number;
  tint: number;
  /** 0, 1 or 2. */
  variant: number;
  /**
   * Index into `ICE_FIELDS`, shared by the 5 to 8 spires of one field.
   */
  fieldIndex: number;
}

/**
 * Lists the spires of all fields, then places them by hashes of their numbers alone, so the same
 * ground gives the same ice. `k` counts through all 109 before the low ones are dropped, so a
 * change in the ground can remove a spire without altering the lean of those after it. A field
 * added anywhere but at the end renumbers the later ones and moves their ice.
 */
export function iceFieldPlacements(heightAt: (x: number, z: number) => number): IceSpire[] {
  return ICE_FIELDS.flatMap((field, i) => Array.from({ length: field.count }, (_, a) => ({ field, i, a })))
    .map(({ field, i, a }, k) => {
      // A field has at most 8 spires, so steps of 17 keep `a + 17 * i` different for every spire.
      const angle = hash01(a + 17 * i, 5, 4021) * FULL_TURN;
      // The square root spreads spires evenly over the area; without it they would crowd the
      // middle. A hash of 0.25 gives half the radius, 4 yards, and that inner circle is a quarter
      // of the field.
      const distance = Math.sqrt(hash01(a, i + 9, 4031)) * field.radius;
      const [x, z] = [field.x + Math.sin(angle) * distance, field.z + Math.cos(angle) * distance];
      return {
        x,
        y: heightAt(x, z),
        z,
        scale: 0.75 + hash01(a, i, 4041) * 1.4,
        yaw: hash01(i, a, 4051) * FULL_TURN,
        tilt: (hash01(k, 7, 4071) - 0.5) * 0.5,
        tiltAxisYaw: hash01(k, i, 4081) * FULL_TURN,
        tint: ICE_TINTS[Math.floor(hash01(a + i, 3, 4061) * ICE_TINTS.length)],
        variant: (a + i) % 3,
        fieldIndex: i,
      };
    })
    .filter(({ y }) => y >= LOWEST_GROUND);
}

/**
 * Ignores lean and variant: the body is an upright circle about the foot.
 */
export function iceSpireBody({ x, y, z, scale }: IceSpire): CollisionShape {
  // At scale 1 the radius is 0.8 and `cameraTopY` is 3 above the foot, 0.6 of the spire's height
  // of 5.
  return { type: 'circle', x, z, r: ICE_SPIRE.radius * scale, cameraTopY: y + 0.6 * ICE_SPIRE.height * scale };
}
