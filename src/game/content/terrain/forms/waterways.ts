// Rivers, and lakes that lie along the border between two columns of zones.

import { distanceToSegment, type Point } from '../../shared/geometry';
import { smoothstep } from '../../shared/numbers';
import { landField } from './landField';
import { boundsAround, lowerTo, type Shaper, WATER_LEVEL as W } from './shaper';

export interface River {
  points: Point[];
  /** Half its width. */
  hw: number;
}

export interface BorderLake {
  /** The stretch of the border that it may shape. */
  zLo: number;
  zHi: number;
  borderX: number;
  /** Here a way stays dry. */
  passZ: number;
  /** The stretch that holds water. */
  lakeLo: number;
  lakeHi: number;
}

/** No line from the Sapphire Lagoon to the sea keeps clear of roads and camps. */
export const rivers: River[] = [];
/** The border channels already part the columns. */
export const borderLakes: BorderLake[] = [];

const VALLEY = { width: 16, floor: -3.2 };

export function riverShaper({ points, hw }: River): Shaper {
  return {
    bounds: boundsAround(points.map((point) => ({ ...point, radius: hw + VALLEY.width }))),
    shape(x, z, height) {
      let out = Infinity;
      for (let leg = 1; leg < points.length; leg++)
        out = Math.min(out, distanceToSegment(points[leg - 1], points[leg], x, z));
      const valley = lowerTo(VALLEY.floor, height, 1 - smoothstep(hw, hw + VALLEY.width, out));
      return lowerTo(W - 1.6, valley, 1 - smoothstep(0.4 * hw, hw + 2, out));
    },
  };
}

const LAKE_BED = W - 2.5;
/** Yards from the border, beyond which the outer bank is higher than any hill. */
const BANK_REACH = 120;

/** The most that the outer shore may rise to, so many yards from the border. */
const borderProfile = (out: number): number => LAKE_BED + 0.34 * Math.max(0, out - 12) + 0.005 * out * out;

export function borderLakeShaper({ zLo, zHi, borderX, passZ, lakeLo, lakeHi }: BorderLake): Shaper {
  return {
    bounds: { minX: borderX - BANK_REACH, maxX: borderX + BANK_REACH, minZ: zLo, maxZ: zHi },
    shape(x, z, height) {
      const outward = (x - borderX) * Math.sign(borderX);
      if (z <= zLo || z > zHi || Math.abs(outward) > BANK_REACH) return height;
      const along =
        smoothstep(26, 52, Math.abs(z - passZ)) *
        smoothstep(lakeLo - 20, lakeLo + 20, z) *
        (1 - smoothstep(lakeHi - 20, lakeHi + 20, z));
      if (along === 0) return height;
      const onBorder = 1 - smoothstep(2, 12, Math.abs(outward));
      // On the inner side it floods only low ground that nothing stands on.
      const inner = smoothstep(8, 16, -outward) * (1 - smoothstep(34, 46, -outward)) * (1 - smoothstep(1, 8, height));
      const bays = inner > 0 ? inner * (1 - smoothstep(-0.16, 0.1, landField(x, z))) : 0;
      const flooded = lowerTo(LAKE_BED, height, along * Math.max(onBorder, bays));
      return lowerTo(borderProfile(Math.abs(outward)), flooded, along * smoothstep(-4, 4, outward));
    },
  };
}
