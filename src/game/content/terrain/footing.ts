import { activeWorld } from '../activeWorld';
import { interiorSiteAt } from '../instances/interiors';
import { isInstanceSpace } from '../instances/space';
import { isWildheartWater } from '../instances/wildheartField';
import { decorModels } from '../models/decor';
import type { Point, Pos } from '../shared/geometry';
import { type Lot, lotContainsPoint } from '../towns/buildings';
import { placedDecor } from '../towns/placedDecor';
import type { Bounds } from '../zones/zoneDef';
import { terrainBounds } from './chunk';
import { slopeAt } from './height';
import { terrainHeight } from './lattice';
import { paintGround } from './paint/groundPaint';
import { currentWaterLevel } from './water';

export type Footing = 'grass' | 'dirt' | 'stone' | 'wood' | 'water' | 'snow';

// Yards.
const SPLASHES_FROM = 0.1;
const RAISED_FROM = 0.15;
const PLANK_SQUARE = 64;
const LONGEST_DOCK = 24;

const WOODEN = /^(dock|crate)/;

function interiorFooting(x: number, y: number, z: number): Footing {
  const site = interiorSiteAt(x, z);
  if (site?.interior.kind === 'wildheart') {
    return isWildheartWater(x - site.origin.x, z - site.origin.z) ? 'water' : 'grass';
  }
  const own = site?.interior.footingAt?.(x - site.origin.x, z - site.origin.z);
  if (own) return own;
  return site?.interior.kind === 'temple' && y < SPLASHES_FROM ? 'water' : 'stone';
}

/** What a foot comes down on. It asks the ground's painter, so that what is heard is what is seen. */
export class FootingMap {
  private readonly bounds: Bounds = terrainBounds();
  private readonly planks = new Map<number, Lot[]>();

  constructor(private readonly seed: number) {}

  at({ x, y, z }: Pos): Footing {
    const { seed } = this;
    if (isInstanceSpace(x)) return interiorFooting(x, y, z);
    if (y < currentWaterLevel() - SPLASHES_FROM) return 'water';
    const height = terrainHeight(x, z, seed);
    if (y > height + RAISED_FROM)
      return this.planksAround(x, z).some((lot) => lotContainsPoint(lot, x, z, 0.5)) ? 'wood' : 'stone';
    const { splat, extra } = paintGround(
      { x, z, height, slope: slopeAt(x, z, seed), curvature: 0 },
      seed,
      this.bounds,
      false,
    );
    const [grass, , rock] = splat;
    if (extra[1] > 0.5) return 'snow';
    return rock > 0.5 || extra[3] > 0.5 ? 'stone' : grass > 0.5 ? 'grass' : 'dirt';
  }

  /** Those of one square at a time: to set down all that stands in the world takes long. */
  private planksAround(x: number, z: number): Lot[] {
    const [i, j] = [Math.floor(x / PLANK_SQUARE), Math.floor(z / PLANK_SQUARE)];
    const known = this.planks.get(i * 65536 + j);
    if (known) return known;
    const isNear = (at: Point): boolean =>
      Math.abs(at.x - (i + 0.5) * PLANK_SQUARE) < PLANK_SQUARE / 2 + LONGEST_DOCK &&
      Math.abs(at.z - (j + 0.5) * PLANK_SQUARE) < PLANK_SQUARE / 2 + LONGEST_DOCK;
    const planks = placedDecor(activeWorld(), this.seed, isNear)
      .filter(({ key }) => WOODEN.test(key))
      .map(({ key, x, z, rot, scale }) => {
        const [width, , depth] = decorModels[key].size;
        return { x, z, rot, w: width * scale, d: depth * scale };
      });
    this.planks.set(i * 65536 + j, planks);
    return planks;
  }
}
