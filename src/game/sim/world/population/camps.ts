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
/** Even then he lacks this much to notice a beginner at his prey. */
const BEGINNERS_MARGIN = 5;
const CLEARING_RADIUS = 14;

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
    mob.wanderRadius = others.keepsAway ? SHORT_STROLL : wanderRadiusOf(mob, camp);
    mob.wanderTimer = random.range(2, 8);
    ctx.addEntity(mob);
    pack.push(mob);
  }
  return pack;
}

function wanderRadiusOf(mob: Entity, { radius, spacing = Infinity }: SpawnCamp): number {
  if (mob.template?.pasture) return MAX_WANDER_RADIUS;
  return Math.min(radius, MAX_WANDER_RADIUS, (spacing - linkRadius(mob.mobFamily)) / 2);
}

/** Yards from a beginner's prey at which none of that kind joins in. */
function berthOf(template: MobTemplate): number {
  const { aggroRadius, maxLevel: level } = template;
  if (!aggroRadius) return 0;
  return detectionRadius({ template, level }, { level: 1 }) + SHORT_STROLL + BEGINNERS_MARGIN;
}

/** Who stood there before the camp's own. */
function othersAt(ctx: WorldContext, { center, radius, spacing }: SpawnCamp, template: MobTemplate) {
  const creatures = [...ctx.entities.values()];
  const beginnersKinds = ctx.worldContent.camps.filter((camp) => camp.spacing).map(({ mobId }) => mobId);
  const berth = berthOf(template);
  const easyPrey = creatures.filter(
    ({ templateId, pos }) =>
      templateId !== template.id && beginnersKinds.includes(templateId) && distXZ(pos, center) < radius + berth,
  );
  const clearings = ctx.rules.clearings(ctx).filter((at) => distXZ(at, center) < radius + CLEARING_RADIUS);
  return {
    people: Object.values(ctx.worldContent.npcs ?? {}).filter((npc) => !npc.dynamic),
    // Camps may overlap, but their creatures may not.
    neighbours: creatures.filter(({ pos }) => distXZ(pos, center) < radius + EGG_SPACING),
    kin: spacing ? creatures.filter(({ templateId }) => templateId === template.id) : [],
    easyPrey,
    berth,
    clearings,
    keepsAway: easyPrey.length > 0 || clearings.length > 0,
  };
}

function findSpot(
  ctx: WorldContext,
  camp: SpawnCamp,
  template: MobTemplate,
  { people, neighbours, kin, easyPrey, berth, clearings, keepsAway }: ReturnType<typeof othersAt>,
  pack: Entity[],
  random: SeededRandom,
): Point {
  const { seed } = ctx.cfg;
  const { center } = camp;
  const lowest = currentWaterLevel() + (template.canSwim ? -SWIMMER_DEPTH : DRY_MARGIN);
  const spacing = template.broodEgg ? EGG_SPACING : SPACING;
  // Those whom beginners crowd into a part of their camp would else all come at once.
  const elbowRoom = easyPrey.length > 0 ? 2 * linkRadius(template.family) : 0;
  const isWithin = (yards: number, spot: Point) => (mob: Entity) => distXZ(mob.pos, spot) < yards;
  // A small camp has to do with less.
  const leavesFree = (spot: Point, attempt: number): boolean =>
    clearings.every((at) => distXZ(at, spot) >= CLEARING_RADIUS * (1 - attempt / SPACED_TRIES));
  for (let attempt = 0; attempt < (camp.spacing || keepsAway ? SPACED_TRIES : TRIES); attempt++) {
    const angle = random.range(0, 2 * Math.PI);
    const distance = camp.radius * Math.sqrt(random.next());
    const spot = { x: center.x + Math.sin(angle) * distance, z: center.z + Math.cos(angle) * distance };
    const { x, z } = spot;
    const tooNear = isWithin(camp.spacing ?? Math.max(spacing, elbowRoom * (1 - attempt / SPACED_TRIES)), spot);
    if (pack.some(tooNear) || kin.some(tooNear) || neighbours.some(isWithin(EGG_SPACING, spot))) continue;
    if (easyPrey.some(isWithin(berth, spot))) continue;
    if (!leavesFree(spot, attempt)) continue;
    if (people.some((npc) => distXZ(npc.pos, spot) < PEOPLE_CLEARANCE) || roadDistance(x, z) < ROAD_CLEARANCE) continue;
    if (groundHeight(x, z, seed) < lowest || slopeAt(x, z, seed) > MAX_SLOPE) continue;
    if (zoneAt(x, z) === zoneAt(center.x, center.z) && !isBlocked(seed, x, z, OBSTACLE_CLEARANCE)) return spot;
  }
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
