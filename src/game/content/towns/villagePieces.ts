// Which models of the village set show the plots, wells, stalls and race course of a world. A record that names an
// `assetId` belongs to an authored town, which draws it.

import { type DecorKey, decorModels } from '../models/decor';
import type { Point } from '../shared/geometry';
import { biomeAt } from '../terrain/biomes';
import type { BuildingKind, BuildingPlot, FullTownProps } from '../zones/assembly';
import type { BiomeId } from '../zones/zoneDef';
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
const WELL_RADIUS = 1.5;
const STALL_RADIUS = 1.5;

type VillageKind = BuildingKind | 'well' | 'stall' | 'fence';

/** Lands that build with models of their own. Where one leaves a kind out, it has the common village's. */
const ownVillages: Partial<Record<BiomeId, Partial<Record<VillageKind, DecorKey>>>> = {
  haunt: {
    house: 'tarredHouse',
    inn: 'tarredInn',
    chapel: 'rooflessChapel',
    well: 'gallowsWell',
    stall: 'candleStall',
    fence: 'coffinFence',
  },
};

export const ownPiece = (kind: VillageKind, { x, z }: Point): DecorKey | undefined =>
  ownVillages[biomeAt(x, z)]?.[kind];

function building(plot: BuildingPlot): VillagePiece[] {
  const { x, z, w, d, rot } = plot;
  const own = ownPiece(plot.kind, plot);
  const key = own ?? plot.kind;
  const [width, height, depth] = decorModels[key].size;
  if (own || key !== 'chapel')
    return [{ key, x, z, rot, stretch: [w / width, buildingHeight(plot) / height, d / depth] }];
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
    ...wells.filter(unauthored).map(
      ({ x, z, r }): VillagePiece => ({
        key: ownPiece('well', { x, z }) ?? 'well',
        x,
        z,
        rot: 0,
        scale: r / WELL_RADIUS,
      }),
    ),
    ...stalls.filter(unauthored).map(
      ({ x, z, rot, r, smithy }): VillagePiece => ({
        key: smithy ? 'stallSmithy' : (ownPiece('stall', { x, z }) ?? 'stall'),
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
