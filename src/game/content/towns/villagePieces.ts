// Which models of the village set show the plots, wells, stalls and race course of a world. A record that names an
// `assetId` belongs to an authored town, which draws it.

import { type DecorKey, decorModels } from '../models/decor';
import type { Point } from '../shared/geometry';
import type { BuildingPlot, FullTownProps } from '../zones/assembly';
import { buildingHeight, footprintPoint } from './buildings';
import { pointAtBearing } from './plan';

export interface VillagePiece extends Point {
  key: DecorKey;
  rot: number;
  scale?: number;
  /** Factors on width, height and depth, for what must fill a plot. */
  stretch?: readonly [number, number, number];
}

/** The circles that the models of a well and a stall fill. */
export const WELL_RADIUS = 1.5;
export const STALL_RADIUS = 1.5;

function building(plot: BuildingPlot): VillagePiece[] {
  const { x, z, w, d, rot, kind, model: key = kind } = plot;
  const [width, height, depth] = decorModels[key].size;
  if (key !== 'chapel') return [{ key, x, z, rot, stretch: [w / width, buildingHeight(plot) / height, d / depth] }];
  // A chapel's height is that of its tower, which stands inside the plot at the door's end.
  const [, towerHeight, towerDepth] = decorModels.bellTower.size;
  const rise = buildingHeight(plot) / towerHeight;
  return [
    { key, x, z, rot, stretch: [w / width, rise, d / depth] },
    { key: 'bellTower', ...footprintPoint(plot, 0, (d - towerDepth) / 2), rot, stretch: [1, rise, 1] },
  ];
}

export function villagePieces({ buildings, wells, stalls, mines, raceCourse }: FullTownProps): VillagePiece[] {
  const unauthored = ({ assetId }: { assetId?: string }) => !assetId;
  const gates = raceCourse ? [{ ...raceCourse.arch, kind: 'arch' as const }, ...raceCourse.jumps] : [];
  const gateModels = { arch: 'raceArch', vertical: 'jumpVertical', oxer: 'jumpOxer' } as const;
  return [
    ...buildings.filter(unauthored).flatMap(building),
    ...wells
      .filter(unauthored)
      .map(({ x, z, r, model: key = 'well' }): VillagePiece => ({ key, x, z, rot: 0, scale: r / WELL_RADIUS })),
    ...stalls.filter(unauthored).map(
      ({ x, z, rot, r, smithy, model: key = smithy ? 'stallSmithy' : 'stall' }): VillagePiece => ({
        key,
        x,
        z,
        rot,
        scale: r / STALL_RADIUS,
      }),
    ),
    ...mines.flatMap(({ moundOffset = 0, moundRadius, ...mine }): VillagePiece[] => {
      if (!moundRadius) return [];
      const scale = (2 * moundRadius) / decorModels.mineMound.size[0];
      return [{ key: 'mineMound', ...pointAtBearing(mine, mine.rot, -moundOffset), rot: mine.rot, scale }];
    }),
    ...gates.map(({ x, z, dir, kind }) => ({ key: gateModels[kind], x, z, rot: dir })),
  ];
}
