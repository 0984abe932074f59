// The maps that are laid out by hand, place by place.
import type { Point } from '../../shared/geometry';
import type { BiomePaint, DecorProp, TerrainEdit, TownProps } from '../../zones/assembly';
import type { Circle } from '../../zones/zoneDef';
import { shiftedCampaignMap } from './land/ancientForest';
import { highlandCity } from './land/highlandCity';
import { villageValley } from './land/villageValley';
import { wetlandTrail } from './land/wetlandTrail';
import type { Kal7MissionSite } from './placement';

export interface Kal7ObjectiveAnchor {
  readonly questId: string;
  readonly stageIndex: number;
  /** One for each step; the last serves for any beyond. */
  readonly points: readonly Point[];
}

export interface Kal7AuthoredMap {
  readonly mapId: string;
  readonly bounds: { readonly xMin: number; readonly xMax: number; readonly zMin: number; readonly zMax: number };
  readonly hub: Point;
  readonly graveyard: Point;
  readonly portalIn: Point;
  readonly portalOut: Point;
  readonly missionSites: readonly Kal7MissionSite[];
  readonly pointsOfInterest: readonly { readonly id: string; readonly label: string; readonly pos: Point }[];
  readonly biomePaint?: BiomePaint;
  readonly roads: readonly (readonly Point[])[];
  readonly litRoads: readonly (readonly Point[])[];
  readonly camps: readonly {
    readonly mobId: string;
    readonly center: Point;
    readonly radius: number;
    readonly count: number;
    readonly levelRange: readonly [number, number];
  }[];
  readonly objectiveAnchors: readonly Kal7ObjectiveAnchor[];
  readonly lakes: readonly Circle[];
  readonly terrainEdits: readonly TerrainEdit[];
  readonly ruinRings: TownProps['ruinRings'];
  readonly decorPlacements: readonly (DecorProp & { readonly poiId?: string; readonly origin?: string })[];
  readonly npcPlacements: readonly { readonly npcId: string; readonly pos: Point; readonly facing: number }[];
  readonly noticeboard: Point;
  readonly buildings: TownProps['buildings'];
}

export const kal7AuthoredMaps: Readonly<Record<string, Kal7AuthoredMap>> = {
  [villageValley.mapId]: villageValley,
  [wetlandTrail.mapId]: wetlandTrail,
  [shiftedCampaignMap.mapId]: shiftedCampaignMap,
  [highlandCity.mapId]: highlandCity,
};
