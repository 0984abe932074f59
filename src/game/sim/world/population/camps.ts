// Where the creatures of a camp stand.
import { zoneAt } from '../../../content/activeWorld';
import { angleToward, distXZ, type Point } from '../../../content/shared/geometry';
import { fnv1aHash, SeededRandom } from '../../../content/shared/random';
import { groundHeight, slopeAt } from '../../../content/terrain/height';
import { roadDistance } from '../../../content/terrain/roads';
import { currentWaterLevel } from '../../../content/terrain/water';
import type { MobTemplate, SpawnCamp } from '../../../content/zones/mob';
import { linkRadius } from '../../mobs/packs';
import { detectionRadius } from '../../mobs/senses';
import { mobTemplateOf, rollSpawnLevel } from '../../mobs/templates';
import { isBlocked } from '../../movement/colliders';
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
const MAX_WANDER_RADIUS = 8;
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

/** Each camp draws from a generator of its own, so adding one never moves another that it doesn't overlap. */
export function spawnCamp(ctx: WorldContext, camp: SpawnCamp): Entity[] {
  const template = mobTemplateOf(camp.mobId, ctx.kal7RuntimeMobTemplates);
  if (!template) return [];
  const { seed } = ctx.cfg;
  const random = new SeededRandom(seed ^ fnv1aHash(`${camp.mobId}${camp.center.x},${camp.center.z}`));
  const pack: Entity[] = [];
  const others = othersAt(ctx, camp, template);
  while (pack.length < camp.count) {
    const { x, z } = camp.radius > 0 ? findSpot(ctx, camp, template, others, pack, random) : camp.center;
    const level = rollSpawnLevel(template, camp, random);
    const mob = createMob(ctx.nextId++, template, level, { x, y: walkingHeight(seed, x, z), z });
    const anyWay = random.range(-Math.PI, Math.PI);
    mob.facing = template.rare || template.boss ? (facingToRoad(ctx, mob.pos) ?? anyWay) : anyWay;
    mob.prevFacing = mob.facing;
    mob.wanderRadius = Math.min(wanderRadiusOf(mob, camp), others.keepsAway ? SHORT_STROLL : Infinity);
    mob.wanderTimer = random.range(2, 8);
    ctx.addEntity(mob);
    pack.push(mob);
  }
  if (camp.spacing) makeRoom(ctx, camp, template, others, pack, random);
  return pack;
}

/** Where those who came first have left the last too little room, all look again, and draw nearer to others' prey. */
function makeRoom(
  ctx: WorldContext,
  camp: SpawnCamp,
  template: MobTemplate,
  others: ReturnType<typeof othersAt>,
  pack: readonly Entity[],
  random: SeededRandom,
): void {
  const easyPrey = others.easyPrey.map((at) => ({ ...at, room: at.room - BEGINNERS_MARGIN }));
  const roomOf = (spot: Point, rest: Entity[]) => Math.min(...rest.map(({ pos }) => distXZ(pos, spot)));
  for (const mob of [...pack, ...pack, ...pack]) {
    const rest = pack.filter((mate) => mate !== mob);
    const room = roomOf(mob.pos, rest);
    const spot =
      room < (camp.spacing ?? 0) ? findSpot(ctx, camp, template, { ...others, easyPrey }, rest, random) : mob.pos;
    if (roomOf(spot, rest) <= room) continue;
    for (const at of [mob.pos, mob.prevPos, mob.spawnPos]) {
      Object.assign(at, { x: spot.x, y: walkingHeight(ctx.cfg.seed, spot.x, spot.z), z: spot.z });
    }
    ctx.rebucket(mob);
  }
}

function wanderRadiusOf(mob: Entity, { radius, spacing = Infinity }: SpawnCamp): number {
  if (mob.template?.pasture) return MAX_WANDER_RADIUS;
  return Math.min(radius, MAX_WANDER_RADIUS, (spacing - linkRadius(mob.mobFamily)) / 2);
}

/** Yards from beginners at that prey within which none of the kind may stand, lest it join in. */
function berthOf(template: MobTemplate, prey: MobTemplate): number {
  const { aggroRadius, maxLevel: level } = template;
  if (!aggroRadius) return 0;
  return detectionRadius({ template, level }, { level: prey.minLevel }) + SHORT_STROLL + BEGINNERS_MARGIN;
}

/** Who stood there before the camp's own, and what ground it leaves to others. */
function othersAt(ctx: WorldContext, { center, radius, spacing, shuns = [] }: SpawnCamp, template: MobTemplate) {
  const { camps, npcs } = ctx.worldContent;
  const creatures = [...ctx.entities.values()];
  const isWithin = (yards: number) => (at: Clearing) => distXZ(at, center) < yards + at.room;
  const beginnersKinds = camps.filter((camp) => camp.spacing && camp.mobId !== template.id).map(({ mobId }) => mobId);
  const easyPrey = creatures
    .flatMap(({ template: prey, pos: { x, z } }): Clearing[] =>
      prey && beginnersKinds.includes(prey.id) ? [{ x, z, room: berthOf(template, prey) }] : [],
    )
    // Some stroll far.
    .filter(isWithin(radius + MAX_WANDER_RADIUS - SHORT_STROLL));
  const shunned = camps.flatMap(({ mobId, center: { x, z }, radius: room }): Clearing[] => {
    const stranger = shuns.includes(mobId) && mobTemplateOf(mobId);
    return stranger ? [{ x, z, room: room + berthOf(stranger, template) }] : [];
  });
  const granted = ctx.rules.clearings(ctx).map(({ x, z }): Clearing => ({ x, z, room: CLEARING_RADIUS }));
  const clearings = [...shunned, ...granted].filter(isWithin(radius));
  return {
    people: Object.values(npcs ?? {}).filter((npc) => !npc.dynamic),
    // Camps may overlap, but their creatures may not.
    neighbours: creatures.filter(({ pos }) => distXZ(pos, center) < radius + EGG_SPACING),
    kin: spacing ? creatures.filter(({ templateId }) => templateId === template.id) : [],
    easyPrey,
    clearings,
    keepsAway: easyPrey.length > 0 || clearings.length > 0,
  };
}

function findSpot(
  ctx: WorldContext,
  camp: SpawnCamp,
  template: MobTemplate,
  { people, neighbours, kin, easyPrey, clearings, keepsAway }: ReturnType<typeof othersAt>,
  pack: Entity[],
  random: SeededRandom,
): Point {
  const { seed } = ctx.cfg;
  const { center } = camp;
  const lowest = currentWaterLevel() + (template.canSwim ? -SWIMMER_DEPTH : DRY_MARGIN);
  const spacing = template.broodEgg ? EGG_SPACING : SPACING;
  // Those whom beginners crowd into a part of their camp would else all come at once.
  const elbowRoom = camp.spacing ?? Math.max(spacing, easyPrey.length > 0 ? 2 * linkRadius(template.family) : 0);
  /** 1 where it leaves its kind and the clearings all the room they should have. */
  const freedomOf = (spot: Point): number =>
    Math.min(
      1,
      ...[...pack, ...kin].map(({ pos }) => distXZ(pos, spot) / elbowRoom),
      ...clearings.map((at) => distXZ(at, spot) / at.room),
    );
  // A small camp has to do with less.
  let freest: Point | null = null;
  let freedom = 0;
  for (let attempt = 0; attempt < (camp.spacing || keepsAway ? SPACED_TRIES : TRIES) && freedom < 1; attempt++) {
    const angle = random.range(0, 2 * Math.PI);
    const distance = camp.radius * Math.sqrt(random.next());
    const spot = { x: center.x + Math.sin(angle) * distance, z: center.z + Math.cos(angle) * distance };
    const { x, z } = spot;
    const here = freedomOf(spot);
    if (here <= freedom || [...neighbours, ...pack].some(({ pos }) => distXZ(pos, spot) < EGG_SPACING)) continue;
    if (easyPrey.some((at) => distXZ(at, spot) < at.room)) continue;
    if (people.some((npc) => distXZ(npc.pos, spot) < PEOPLE_CLEARANCE) || roadDistance(x, z) < ROAD_CLEARANCE) continue;
    if (groundHeight(x, z, seed) < lowest || slopeAt(x, z, seed) > MAX_SLOPE) continue;
    if (zoneAt(x, z) !== zoneAt(center.x, center.z) || isBlocked(seed, x, z, OBSTACLE_CLEARANCE)) continue;
    freest = spot;
    freedom = here;
  }
  if (freest) return freest;
  // Each starts from another side of the centre, so that two who find no place don't stand in each other.
  const aside = pack.length > 0 ? spacing : 0;
  return findSafePos(
    ctx,
    center.x + Math.sin(pack.length * 2.4) * aside,
    center.z + Math.cos(pack.length * 2.4) * aside,
    lowest,
  );
}

function facingToRoad(ctx: WorldContext, from: Point): number | undefined {
  const [nearest] = ctx.worldContent.roads.flat().sort((a, b) => distXZ(a, from) - distXZ(b, from));
  return nearest && angleToward(from, nearest);
}
