// Short forms for the maps that are laid out by hand.
import type { Point } from '../../../shared/geometry';
import { WATER_LEVEL } from '../../../terrain/forms/shaper';
import type { BuildingKind, DecorProp, TownProps } from '../../../zones/assembly';
import { circle } from '../../../zones/zoneDef';
import type { Kal7AuthoredMap } from '../authoredMaps';
import type { Kal7MissionSite } from '../placement';
import { pointsAlong } from './alongRoad';
import { type Strewn, strew } from './strewing';
import { waysidePacks } from './waysidePacks';

type Pair = readonly [x: number, z: number];
type Lake = readonly [x: number, z: number, radius: number];
const point = ([x, z]: Pair): Point => ({ x, z });

/** So near each other that they are one water. */
const streamLakes = ({ along, radius }: NonNullable<AuthoredRows['stream']>): Lake[] =>
  [...pointsAlong(along.map(point), radius)].map(({ x, z }) => [x, z, radius]);

/** What beginners live through: so many in a pack, and so many packs within so many yards. One more kills them. */
export const BEARABLE = {
  pack: 3,
  /** One is alone there with his first skills. */
  firstErrand: { packs: 1, within: 25 },
  /** Who holds a post can't choose his moment. */
  heldPost: { packs: 2, within: 30 },
} as const;

export interface AuthoredRows {
  readonly mapId: string;
  readonly bounds: Kal7AuthoredMap['bounds'];
  readonly hub: Pair;
  readonly graveyard: Pair;
  readonly portalIn: Pair;
  readonly portalOut: Pair;
  /** How high the ground lies at each, which is levelled there: on a slope one foot of the gate would hang in the air. */
  readonly gateHeights: readonly [portalIn: number, portalOut: number];
  readonly noticeboard: Pair;
  /** In the order of the map's quests, with what one does there. */
  readonly sites: readonly (readonly [id: string, x: number, z: number, dangerTier: number, label: string])[];
  readonly roads: readonly (readonly Pair[])[];
  readonly lakes: readonly Lake[];
  /** From edge to edge, and so shallow at its fords that one wades through. */
  readonly stream?: { readonly along: readonly Pair[]; readonly radius: number; readonly fords: readonly Pair[] };
  /**
   * Packs of three, 10 to 16 yards from where an errand has one stop, so that an area skill is worth its mana. None joins in
   * where somebody strong appears, and all keep to what is `BEARABLE`. Along the roads between them `waysidePacks` adds more.
   */
  readonly camps: readonly (readonly [
    mobId: string,
    x: number,
    z: number,
    radius: number,
    count: number,
    from: number,
    to: number,
  ])[];
  readonly people: readonly (readonly [npcId: string, x: number, z: number])[];
  readonly buildings?: readonly (readonly [
    kind: BuildingKind,
    x: number,
    z: number,
    w: number,
    d: number,
    rot: number,
  ])[];
  readonly ruinRings?: TownProps['ruinRings'];
  readonly decor?: readonly (readonly [
    key: string,
    x: number,
    z: number,
    rot?: number,
    scale?: number,
    float?: number,
  ])[];
  readonly strewn: readonly Strewn[];
  readonly objectiveAnchors?: Kal7AuthoredMap['objectiveAnchors'];
  readonly terrainEdits?: readonly (readonly [x: number, z: number, radius: number, delta: number])[];
  readonly biomePaint?: Kal7AuthoredMap['biomePaint'];
}

const GATE = { radius: 14, falloff: 'smooth', mode: 'level' } as const;
const FORD = { radius: 36, delta: WATER_LEVEL - 0.2, falloff: 'smooth', mode: 'level' } as const;
const ROUND_HUB = 44; // yards
const ROUND_SITE = 19;
/** No pack stands there but the map's own. */
const QUIET = { hub: 60, portal: 30, site: 40 };

export function authoredMap(rows: AuthoredRows): Kal7AuthoredMap {
  const { mapId, bounds, sites, camps, people, decor = [], buildings = [], ruinRings = [], stream } = rows;
  const lakes = [...rows.lakes, ...(stream ? streamLakes(stream) : [])];
  const sequence = Number(mapId.slice(1, 3));
  const roads = rows.roads.map((road) => road.map(point));
  const hub = point(rows.hub);
  const missionSites = sites.map(
    ([id, x, z, dangerTier, label], index): Kal7MissionSite => ({
      id,
      pos: { x, z },
      dangerTier,
      label,
      questId: `M${mapId.slice(1, 3)}-Q0${index + 1}`,
    }),
  );
  const placed = decor.map(([key, x, z, rot = 0, scale = 1, float]): DecorProp => ({ key, x, z, rot, scale, float }));
  const clear = {
    roads,
    places: [
      { at: hub, radius: ROUND_HUB },
      { at: point(rows.portalIn), radius: 14 },
      { at: point(rows.portalOut), radius: 14 },
      { at: point(rows.graveyard), radius: 9 },
      ...missionSites.map(({ pos }) => ({ at: pos, radius: ROUND_SITE })),
      ...placed.map((at) => ({ at, radius: 8 })),
      ...buildings.map(([, x, z]) => ({ at: { x, z }, radius: 9 })),
      ...ruinRings.map((at) => ({ at, radius: at.ringR + 4 })),
      ...lakes.map(([x, z, radius]) => ({ at: { x, z }, radius: 1.5 * radius })),
    ],
  };
  const ownCamps = camps.map(([mobId, x, z, radius, count, from, to]) => ({
    mobId,
    center: { x, z },
    radius,
    count,
    levelRange: [from, to] as const,
  }));
  return {
    mapId,
    bounds,
    hub,
    graveyard: point(rows.graveyard),
    portalIn: point(rows.portalIn),
    portalOut: point(rows.portalOut),
    noticeboard: point(rows.noticeboard),
    missionSites,
    pointsOfInterest: missionSites.map(({ id, label = id, pos }) => ({ id: `kal7_${mapId}_${id}`, label, pos })),
    ...(rows.biomePaint && { biomePaint: rows.biomePaint }),
    roads,
    litRoads: roads.slice(0, 1),
    camps: waysidePacks(
      ownCamps,
      clear,
      [
        circle(...rows.hub, QUIET.hub),
        ...[rows.portalIn, rows.portalOut].map((at) => circle(...at, QUIET.portal)),
        ...sites.map(([, x, z]) => circle(x, z, QUIET.site)),
      ],
      [...missionSites.map(({ pos }) => pos), point(rows.portalOut)].map((goal) => [hub, goal]),
    ),
    objectiveAnchors: rows.objectiveAnchors ?? [],
    lakes: lakes.map((row) => circle(...row)),
    terrainEdits: [
      ...(rows.terrainEdits ?? []).map(([x, z, radius, delta]) => ({
        x,
        z,
        radius,
        delta,
        falloff: 'smooth' as const,
      })),
      ...[rows.portalIn, rows.portalOut].map((at, index) => ({
        ...point(at),
        ...GATE,
        delta: rows.gateHeights[index],
      })),
      // Twice, so that it is flat from bank to bank.
      ...(stream?.fords ?? []).flatMap(([x, z]) => [FORD, FORD].map((ford) => ({ x, z, ...ford }))),
    ],
    ruinRings,
    decorPlacements: [...placed, ...strew(sequence, bounds, clear, rows.strewn)],
    npcPlacements: people.map(([npcId, x, z]) => ({
      npcId,
      pos: { x, z },
      facing: Math.atan2(hub.x - x, hub.z - z),
    })),
    buildings: buildings.map(([kind, x, z, w, d, rot]) => ({ kind, x, z, w, d, rot })),
  };
}
