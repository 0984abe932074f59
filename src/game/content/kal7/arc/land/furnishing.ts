// Sets the things of the open land down where nobody walks and no errand has anything to look for.
import { type DecorKey, decorModels } from '../../../models/decor';
import { distXZ, type Point, wrapAngle } from '../../../shared/geometry';
import { hash01 } from '../../../shared/noise';
import { FULL_TURN } from '../../../shared/numbers';
import { own } from '../../../shared/records';
import { CellIndex, length } from '../../../terrain/cellIndex';
import { bearingTo, pointAtBearing } from '../../../towns/plan';
import type { DecorProp } from '../../../zones/assembly';
import type { SpawnCamp } from '../../../zones/mob';
import { NO_TREES, NO_UNDERGROWTH, type Place } from '../../../zones/place';
import type { Circle } from '../../../zones/zoneDef';
import { kal7StageTargets } from '../arcQuest';
import { kal7ArcQuests } from '../arcQuests';
import { besideObjective, kal7PlacedStep, kal7StageObjectivePoint } from '../objectivePoints';
import type { Kal7MapPlacement } from '../placement';
import { pointsAlong } from './alongRoad';
import { withBody } from './dressings';
import { kal7ErrandThings } from './errandThings';
import { kal7OpenLand, type OpenLand, type Thing } from './openLand';

/** Yards. */
const FROM = { rim: 8, road: 4, errand: 2, hub: 36, portal: 12, site: 6, foe: 9, camp: 4 };
const WAYSIDE = { every: 17, verge: 4.8 };
const APART = 1;
/** Half as wide as the largest thing. */
const LARGEST = 16;
const BEHIND_SITE = 16;
/** From the spot where an errand is done to the near side of what it names. */
const BESIDE_ERRAND = 2.2;
/** Several steps or errands so near to each other share what they name. */
const SAME_SPOT = 5;
const SITE_CLEARING = 17;
const HUB_CLEARING = 36;
const SQUARE = 18;
/** The ring stays open to the hub, and to where the errand is done. */
const FOE = { ring: 13, stones: 10, open: FULL_TURN / 7, ground: 12, clearing: 20 };
/** How far a thing may be moved aside to find room. */
const STEP_ASIDE = FULL_TURN / 24;

interface Furnished {
  readonly decorProps: readonly DecorProp[];
  readonly places: readonly Place[];
}

/** Half of its width: of its body if it has one. */
export function reachOf({ key, scale = 1, r }: DecorProp): number {
  const { size, bodies } = decorModels[key as DecorKey];
  const extents = bodies.map(
    (body) => length(body.x ?? 0, body.z ?? 0) + ('r' in body ? body.r : Math.max(body.hw, body.hd)),
  );
  return r ?? scale * Math.max(0.42 * Math.min(size[0], size[2]), ...extents);
}

/** Bands that cover a whole map, and little beyond it. */
function* bandsOver({ xMin, xMax, zMin, zMax }: Kal7MapPlacement): Generator<Pick<Place, 'x' | 'z' | 'radius' | 'to'>> {
  const bands = Math.ceil((zMax - zMin) / 130);
  const half = (zMax - zMin) / bands / 2;
  for (let band = 0; band < bands; band++) {
    const z = zMin + (2 * band + 1) * half;
    yield { x: xMin + half, z, to: { x: xMax - half, z }, radius: Math.SQRT2 * half };
  }
}

interface Stands {
  readonly errands: readonly Point[];
  readonly foes: readonly (Point & { readonly errand: Point })[];
  /** What an errand's words name, with where it is done. */
  readonly named: readonly { readonly thing: Thing; readonly errand: Point }[];
}

/** Where something is to be done on a map, and where great foes are met. */
export function kal7Stands(mapId: string): Stands {
  // Many are done at the same spot.
  const errands = new Map<string, Point>();
  const foes: Stands['foes'][number][] = [];
  const named: Stands['named'][number][] = [];
  for (const { questId, stages } of kal7ArcQuests.filter((quest) => quest.mapId === mapId)) {
    for (const stage of stages) {
      for (let step = 0; step < (stage.goal ?? 1); step++) {
        const errand = kal7StageObjectivePoint(questId, stage, step);
        if (!errand) continue;
        const thing = own(kal7ErrandThings[mapId] ?? {}, kal7StageTargets(stage)[0] ?? '');
        const isNew =
          kal7PlacedStep(stage, step) === step &&
          !named.some((other) => other.thing === thing && distXZ(other.errand, errand) < SAME_SPOT);
        if (thing && isNew) named.push({ thing, errand });
        errands.set(`${errand.x} ${errand.z}`, errand);
        if (stage.kind === 'guardian-resolution') foes.push({ ...besideObjective(errand), errand });
      }
    }
  }
  return { errands: [...errands.values()], foes, named };
}

/** What is still free of a map, and what has been set down on it. */
class Room {
  readonly decorProps: DecorProp[] = [];
  private readonly kept = new CellIndex<Circle>(16);

  constructor(private readonly bounds: Kal7MapPlacement) {}

  keep(points: readonly Point[], radius: number): void {
    for (const { x, z } of points) this.kept.add({ x, z, radius }, x, z, radius + LARGEST);
  }

  /** Answers whether there was room. */
  add(prop: DecorProp): boolean {
    const { xMin, xMax, zMin, zMax } = this.bounds;
    const { x, z } = prop;
    const reach = reachOf(prop);
    const margin = reach + FROM.rim;
    if (x < xMin + margin || x > xMax - margin || z < zMin + margin || z > zMax - margin) return false;
    if (this.kept.at(x, z).some((circle) => distXZ(circle, prop) <= reach + circle.radius)) return false;
    this.decorProps.push(prop);
    this.keep([prop], reach + APART);
    return true;
  }

  /** At a bearing from something, which it looks at, or as near to there as there is room. */
  addBeside([key, scale = 1, turn = 0]: Thing, middle: Point, bearing: number, yards: number, aside = 5): void {
    for (let out = 0; out <= 8; out += 2) {
      for (let step = 0; step <= 2 * aside; step++) {
        const turned = bearing + (step % 2 ? 1 : -1) * Math.ceil(step / 2) * STEP_ASIDE;
        const at = pointAtBearing(middle, turned, yards + out);
        if (this.add(withBody({ key, ...at, rot: turned + Math.PI + turn, scale, wild: true }))) return;
      }
    }
  }
}

function ringFoes(room: Room, { foes }: Stands, hub: Point, [key, scale = 1, turn]: Thing): void {
  for (const foe of foes) {
    const ways = [hub, foe.errand].map((from) => bearingTo(foe, from));
    for (let stone = 0; stone < FOE.stones; stone++) {
      const bearing = (stone / FOE.stones) * FULL_TURN;
      if (ways.some((way) => Math.abs(wrapAngle(bearing - way)) < FOE.open)) continue;
      const size = scale * (0.8 + 0.4 * hash01(foe.x, stone, 4401));
      room.addBeside([key, size, turn], foe, bearing, FOE.ring, 1);
    }
  }
}

function lineRoads(room: Room, roads: readonly (readonly Point[])[], { foes }: Stands, land: OpenLand): void {
  const { wayside, every = WAYSIDE.every, paved } = land;
  for (const road of roads) {
    for (const { pair, bearing, ...on } of pointsAlong(road, every)) {
      const [key, scale = 1, turn = 0] = wayside[pair % wayside.length];
      for (const side of [-1, 1]) {
        const size = scale * (0.85 + 0.3 * hash01(on.x, on.z + side, 4402));
        const prop = withBody({ key, x: 0, z: 0, scale: size, wild: true });
        const at = pointAtBearing(on, bearing + (side * Math.PI) / 2, WAYSIDE.verge + reachOf(prop));
        if (foes.some((foe) => distXZ(foe, at) < FOE.clearing)) continue;
        room.add({ ...prop, ...at, rot: bearingTo(at, on) + turn });
      }
    }
  }
  if (!paved) return;
  for (const { x, z, bearing } of pointsAlong(roads[0], decorModels[paved].size[0]))
    room.decorProps.push({ key: paved, x, z, rot: bearing - Math.PI / 2, scale: 1.04, wild: true });
}

/** Ground and growth, from the whole map to where single foes stand. */
function placesOf(
  placement: Kal7MapPlacement,
  camps: readonly Pick<SpawnCamp, 'center' | 'radius'>[],
  { foes }: Stands,
  { land = [], square, ground }: OpenLand,
): Place[] {
  const { hub, portalIn, portalOut, sites } = placement;
  const bands = [...bandsOver(placement)];
  const clearings: Circle[] = foes.map(({ x, z }) => ({ x, z, radius: FOE.clearing }));
  // The biome's own trees keep away by themselves.
  if (land.some(({ trees }) => trees)) {
    clearings.push(
      { ...hub, radius: HUB_CLEARING },
      ...[portalIn, portalOut].map((portal) => ({ ...portal, radius: FROM.portal })),
      ...sites.map(({ pos }) => ({ ...pos, radius: SITE_CLEARING })),
      ...camps.map(({ center, radius }) => ({ ...center, radius: radius + 3 })),
    );
  }
  const bare = { edge: 4, flowers: 0, reeds: 0, undergrowth: NO_UNDERGROWTH };
  return [
    ...land.flatMap((look) => bands.map((band): Place => ({ ...look, ...band, belowRoads: true }))),
    ...(square ? [{ ...hub, radius: SQUARE, edge: 5, ground: square, strength: 0.85 }] : []),
    ...clearings.map((at): Place => ({ ...at, trees: NO_TREES })),
    ...foes.map(({ x, z }): Place => ({ x, z, radius: FOE.ground, ground, ...bare })),
  ];
}

interface AsItIs {
  /** From point to point: so the story leads whom it walks. */
  readonly roads: readonly (readonly Point[])[];
  /** And as they are drawn. */
  readonly walked: readonly (readonly Point[])[];
  readonly camps: readonly Pick<SpawnCamp, 'center' | 'radius'>[];
  readonly taken: readonly Circle[];
}

export function kal7Furnishing(placement: Kal7MapPlacement, { roads, walked, camps, taken }: AsItIs): Furnished {
  const { mapId, hub, portalIn, portalOut, sites } = placement;
  const land = kal7OpenLand[mapId];
  const stands = kal7Stands(mapId);
  const spots = sites.map(({ pos }) => pos);
  const room = new Room(placement);
  room.keep([hub], FROM.hub);
  room.keep([portalIn, portalOut], FROM.portal);
  room.keep(spots, FROM.site);
  room.keep(stands.foes, FROM.foe);
  room.keep(stands.errands, FROM.errand);
  // Most are no larger, and their foes would stand in the reeds or under a hut.
  room.keep(
    camps.map(({ center }) => center),
    FROM.camp,
  );
  for (const road of walked) room.keep(road, FROM.road);
  for (const road of roads) room.keep([...pointsAlong(road, 4)], FROM.road);
  for (const thing of taken) room.keep([thing], thing.radius + APART);

  ringFoes(room, stands, hub, land.ring);
  for (const [index, thing] of land.sites.entries()) {
    if (!thing) continue;
    const [key, scale] = thing;
    const yards = BEHIND_SITE + reachOf({ key, scale, x: 0, z: 0 }) / 2;
    room.addBeside(thing, spots[index], bearingTo(hub, spots[index]), yards);
  }
  for (const { thing, errand } of stands.named) {
    const [key, scale] = thing;
    room.addBeside(thing, errand, bearingTo(hub, errand), BESIDE_ERRAND + reachOf({ key, scale, x: 0, z: 0 }), 12);
  }
  lineRoads(room, walked, stands, land);
  return { decorProps: room.decorProps, places: placesOf(placement, camps, stands, land) };
}
