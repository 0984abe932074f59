// Where the creatures of a camp stand.
import { activeWorld, zoneAt, zonesOf } from '../../../content/activeWorld';
import { angleToward, distXZ, type Point } from '../../../content/shared/geometry';
import { fnv1aHash, SeededRandom, shuffle } from '../../../content/shared/random';
import type { Steps } from '../../../content/shared/steps';
import { findSolidSpots } from '../../../content/terrain/growth/scatterSpots';
import { groundHeight, slopeAt } from '../../../content/terrain/height';
import { roadDistance } from '../../../content/terrain/roads';
import { currentWaterLevel } from '../../../content/terrain/water';
import { placeDecor } from '../../../content/towns/placedDecor';
import type { WorldAssembly } from '../../../content/zones/assembly';
import type { MobTemplate, SpawnCamp } from '../../../content/zones/mob';
import { MAX_WANDER_RADIUS } from '../../mobs/calmWander';
import { linkRadius } from '../../mobs/packs';
import { detectionRadius } from '../../mobs/senses';
import { mobTemplateOf, rollSpawnLevel } from '../../mobs/templates';
import { collisionWorldFor, isBlocked } from '../../movement/colliders';
import { walkingHeight } from '../../movement/ground';
import { findSafePos } from '../../movement/paths';
import type { Entity } from '../entity';
import type { WorldContext } from '../worldContext';
import { createMob } from './units';

// yards
const SPACING = 2.5;
const EGG_SPACING = 1.5;
const PEOPLE_CLEARANCE = 3;
const ROAD_CLEARANCE = 4;
const OBSTACLE_CLEARANCE = 2;
const SWIMMER_DEPTH = 2;
const DRY_MARGIN = 0.1;
/** Who has somebody to leave alone strolls no farther. */
const SHORT_STROLL = 3;
/** Who fights moves about. */
const BEGINNERS_MARGIN = 5;
const CLEARING_RADIUS = 14;

/** Nobody of a camp stands within so many yards of it, as far as the camp allows. */
interface Clearing extends Point {
  room: number;
}

const MAX_SLOPE = 1;
const TRIES = 16;
/** Who has to keep his distance has few places left. */
const SPACED_TRIES = 200;
const PACK_TRIES = 400;
/** By then everybody has the room that there is. */
const ROUNDS = 8;

function* findObstacles(world: WorldAssembly, seed: number): Steps {
  yield* placeDecor(world, seed);
  for (const zone of zonesOf(world)) yield* findSolidSpots(zone, seed);
  for (const { center, radius } of world.camps) {
    const [minX, minZ] = [center.x - radius, center.z - radius];
    collisionWorldFor(seed).collectCollidersInBox(minX, minZ, minX + 2 * radius, minZ + 2 * radius, []);
    yield;
  }
}

/**
 * Ground and obstacles are worked out when first asked for, which is most of the work of making a world. Whoever will make
 * one can have that done before, step by step.
 */
export function* surveyCamps(seed: number): Steps {
  const world = activeWorld();
  for (const _step of findObstacles(world, seed)) {
    yield;
    // Another one has been entered since.
    if (activeWorld() !== world) return;
  }
}

/**
 * Each camp draws from a generator of its own, so adding one never moves another that it doesn't overlap.
 * `keptFree` takes long to find: whoever fills many camps asks for it once.
 */
export function spawnCamp(ctx: WorldContext, camp: SpawnCamp, keptFree = ctx.rules.clearings(ctx)): Entity[] {
  const template = mobTemplateOf(camp.mobId, ctx.kal7RuntimeMobTemplates);
  if (!template) return [];
  const { seed } = ctx.cfg;
  const name = `${camp.mobId}${camp.center.x},${camp.center.z}`;
  const random = new SeededRandom(seed ^ fnv1aHash(name));
  const ground = groundOf(ctx, camp, template, keptFree);
  const places = camp.spacing ? spread(camp, ground, random) : [];
  // Drawn apart, so that nobody grows stronger when the ground changes. Who comes from the town meets the weakest first.
  const luck = new SeededRandom(seed ^ fnv1aHash(`luck${name}`));
  const levels = places.map(() => rollSpawnLevel(template, camp, luck)).sort((a, b) => a - b);
  const pack: Entity[] = [];
  while (pack.length < camp.count) {
    const { x, z } = places[pack.length] ?? findPlace(ctx, camp, ground, pack, random);
    const level = levels[pack.length] ?? rollSpawnLevel(template, camp, random);
    const mob = createMob(ctx.nextId++, template, level, { x, y: walkingHeight(seed, x, z), z });
    const anyWay = random.range(-Math.PI, Math.PI);
    mob.facing = template.rare || template.boss ? (facingToRoad(ctx, mob.pos) ?? anyWay) : anyWay;
    mob.prevFacing = mob.facing;
    mob.wanderRadius = Math.min(wanderRadiusOf(mob, camp), ground.keepsAway ? SHORT_STROLL : Infinity);
    mob.wanderTimer = random.range(2, 8);
    ctx.addEntity(mob);
    pack.push(mob);
  }
  return pack;
}

function wanderRadiusOf(mob: Entity, { radius, spacing = Infinity }: SpawnCamp): number {
  if (mob.template?.pasture) return MAX_WANDER_RADIUS;
  // Where neither calls the other.
  return Math.min(radius, MAX_WANDER_RADIUS, (spacing - linkRadius(mob.mobFamily)) / 2);
}

/** Yards from beginners at that prey within which none of the kind may stand, lest it join in. */
function berthOf(template: MobTemplate, prey: MobTemplate): number {
  const { aggroRadius, maxLevel: level } = template;
  if (!aggroRadius) return 0;
  return detectionRadius({ template, level }, { level: prey.minLevel }) + SHORT_STROLL + BEGINNERS_MARGIN;
}

function gapTo(others: readonly Point[], spot: Point): number {
  return others.reduce((least, at) => Math.min(least, distXZ(at, spot)), Infinity);
}

const reaches =
  ({ center }: SpawnCamp, yards: number) =>
  (at: Clearing) =>
    distXZ(at, center) < yards + at.room;

/** Where beginners hunt, as far as anybody of this camp could come to notice them. */
function huntingGrounds(
  creatures: readonly Entity[],
  camp: SpawnCamp,
  template: MobTemplate,
  camps: readonly SpawnCamp[],
) {
  const kinds = camps.filter(({ spacing, mobId }) => spacing && mobId !== template.id).map(({ mobId }) => mobId);
  // A berth allows for a short stroll, and some stroll far.
  const strollsBeyond = camp.radius + MAX_WANDER_RADIUS - SHORT_STROLL;
  return creatures
    .flatMap(({ template: prey, pos: { x, z } }): Clearing[] =>
      prey && kinds.includes(prey.id) ? [{ x, z, room: berthOf(template, prey) }] : [],
    )
    .filter(reaches(camp, strollsBeyond));
}

/** The camps that this one shuns, whole. */
function shunnedCamps({ shuns = [] }: SpawnCamp, template: MobTemplate, camps: readonly SpawnCamp[]): Clearing[] {
  return camps.flatMap(({ mobId, center: { x, z }, radius }) => {
    const stranger = shuns.includes(mobId) && mobTemplateOf(mobId);
    return stranger ? [{ x, z, room: radius + berthOf(stranger, template) }] : [];
  });
}

/** Where a camp's creatures can stand, and whom they leave how much room. */
function groundOf(ctx: WorldContext, camp: SpawnCamp, template: MobTemplate, keptFree: readonly Point[]) {
  const { center, radius } = camp;
  const { seed } = ctx.cfg;
  const { camps, npcs } = ctx.worldContent;
  const creatures = [...ctx.entities.values()];
  const hunted = huntingGrounds(creatures, camp, template, camps);
  const granted = keptFree.map(({ x, z }): Clearing => ({ x, z, room: CLEARING_RADIUS }));
  const clearings = [...hunted, ...[...shunnedCamps(camp, template, camps), ...granted].filter(reaches(camp, radius))];

  const people = Object.values(npcs ?? {}).filter((npc) => !npc.dynamic);
  // Camps may overlap, but their creatures may not.
  const neighbours = creatures.map(({ pos }) => pos).filter((pos) => distXZ(pos, center) < radius + EGG_SPACING);
  const kin = camp.spacing
    ? creatures.filter(({ templateId }) => templateId === template.id).map(({ pos }) => pos)
    : [];
  const spacing = template.broodEgg ? EGG_SPACING : SPACING;
  // Those whom beginners crowd into a part of their camp would else all come at once.
  const elbowRoom = camp.spacing ?? Math.max(spacing, hunted.length > 0 ? 2 * linkRadius(template.family) : 0);
  const lowest = currentWaterLevel() + (template.canSwim ? -SWIMMER_DEPTH : DRY_MARGIN);
  return {
    spacing,
    lowest,
    keepsAway: clearings.length > 0,
    /** 1 where everybody has all the room that he should have, 0 where there is none. */
    freedomAt(spot: Point, pack: readonly Point[]): number {
      const mates = gapTo(pack, spot);
      if (Math.min(mates, gapTo(neighbours, spot)) < EGG_SPACING) return 0;
      const room = Math.min(mates, gapTo(kin, spot)) / elbowRoom;
      return clearings.reduce((least, at) => Math.min(least, distXZ(at, spot) / at.room), Math.min(1, room));
    },
    carries(spot: Point): boolean {
      const { x, z } = spot;
      if (people.some((npc) => distXZ(npc.pos, spot) < PEOPLE_CLEARANCE)) return false;
      if (roadDistance(x, z) < ROAD_CLEARANCE || groundHeight(x, z, seed) < lowest) return false;
      if (slopeAt(x, z, seed) > MAX_SLOPE || zoneAt(x, z) !== zoneAt(center.x, center.z)) return false;
      return !isBlocked(seed, x, z, OBSTACLE_CLEARANCE);
    },
  };
}

type Ground = ReturnType<typeof groundOf>;

function* spotsIn({ center, radius }: SpawnCamp, random: SeededRandom, tries: number): Generator<Point> {
  for (let attempt = 0; attempt < tries; attempt++) {
    const angle = random.range(0, 2 * Math.PI);
    const distance = radius * Math.sqrt(random.next());
    yield { x: center.x + Math.sin(angle) * distance, z: center.z + Math.cos(angle) * distance };
  }
}

/** The first that leaves nothing to wish for. A small camp has to do with less. */
function freest(spots: Iterable<Point>, ground: Ground, pack: readonly Point[]): Point | undefined {
  let best: Point | undefined;
  let freedom = 0;
  for (const spot of spots) {
    const here = ground.freedomAt(spot, pack);
    if (here <= freedom || !ground.carries(spot)) continue;
    best = spot;
    freedom = here;
    if (freedom === 1) break;
  }
  return best;
}

/**
 * Beginners' foes take turns in choosing, so that who came first leaves the last his room.
 * Those nearest to the town come first.
 */
function spread(camp: SpawnCamp, ground: Ground, random: SeededRandom): Point[] {
  const { count, center } = camp;
  const spots = [...spotsIn(camp, random, PACK_TRIES)].filter((spot) => ground.carries(spot));
  let places: Point[] = [];
  for (let turn = 0; turn < ROUNDS * count; turn++) {
    const rest = places.length < count ? places : places.slice(1);
    const place = freest(shuffle(random, spots), ground, rest);
    if (!place) break;
    places = [...rest, place];
  }
  const { hub } = zoneAt(center.x, center.z);
  return places.sort((a, b) => distXZ(a, hub) - distXZ(b, hub));
}

function findPlace(
  ctx: WorldContext,
  camp: SpawnCamp,
  ground: Ground,
  pack: readonly Entity[],
  random: SeededRandom,
): Point {
  const { center } = camp;
  if (camp.radius === 0) return center;
  const taken = pack.map(({ pos }) => pos);
  const free = freest(spotsIn(camp, random, ground.keepsAway ? SPACED_TRIES : TRIES), ground, taken);
  if (free) return free;
  // Each starts from another side of the centre, so that two who find no place don't stand in each other.
  const aside = pack.length > 0 ? ground.spacing : 0;
  return findSafePos(
    ctx,
    center.x + Math.sin(pack.length * 2.4) * aside,
    center.z + Math.cos(pack.length * 2.4) * aside,
    ground.lowest,
  );
}

function facingToRoad(ctx: WorldContext, from: Point): number | undefined {
  const [nearest] = ctx.worldContent.roads.flat().sort((a, b) => distXZ(a, from) - distXZ(b, from));
  return nearest && angleToward(from, nearest);
}
