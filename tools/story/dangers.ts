// What a seasoned player reads off the creatures around him: who would notice him where, and who would come along.
import { MELEE_RANGE } from '../../src/game/content/shared/constants';
import { distXZ, type Point } from '../../src/game/content/shared/geometry';
import type { MobTemplate } from '../../src/game/content/zones/mob';
import { isCorpse } from '../../src/game/sim/loot/taking';
import { linkRadius } from '../../src/game/sim/mobs/packs';
import { detectionRadius, isGreyMob } from '../../src/game/sim/mobs/senses';
import { hasLineOfSightBetween } from '../../src/game/sim/movement/sight';
import type { Entity } from '../../src/game/sim/world/entity';
import type { Adventurer } from './adventurer';
import { type Hazard, tollAt } from './routes';

/** The yards that he adds to a creature's notice, and the detour that he makes to spare himself one yard within them. */
const BERTH = { common: { margin: 2.5, toll: 8 }, overpowering: { margin: 4, toll: 150 } };
/** To sit down, he wants this much more between himself and anything that strolls. */
const RESTING_MARGIN = 4; // yards
// How long they take, in seconds.
const A_FIGHT = 15;
const A_REST = 60;
const REFUGE_RINGS = [0, 6, 12, 18, 26, 34]; // yards
const REFUGE_BEARINGS = 12;
/** A champion who joins in counts as this many. */
const CHAMPION_WEIGHT = 6;
// levels
const OUTGROWN = 2;
const FAR_ABOVE = 3;

export function isAlive(unit: Entity): boolean {
  return unit.kind === 'mob' && unit.hostile && unit.ownerId === null && !unit.dead && unit.aiState !== 'evade';
}

export function isChampion({ elite, boss, rare }: MobTemplate): boolean {
  return !!(elite || boss || rare);
}

/** Too much to take on in passing: an elite, another champion whom he hasn't outgrown, or anything far above him. */
export function isFormidable({ me }: Adventurer, { template, level }: Entity): boolean {
  if (!template || !isChampion(template)) return level >= me.level + FAR_ABOVE;
  return !!template.elite || level > me.level - OUTGROWN;
}

/** He runs from such a one, unless it is what he has come for, or he has two friends with him. */
export function isOverpowering(hero: Adventurer, unit: Entity): boolean {
  return (
    isFormidable(hero, unit) && !hero.dares.has(unit.templateId) && (hero.party.length < 3 || !!unit.template?.rare)
  );
}

/** Those who would go for him, and haven't yet. */
export function watchers({ around, me }: Adventurer): Entity[] {
  const isWatchful = (unit: Entity) => !!unit.template?.aggroRadius && unit.moveSpeed > 0 && !isGreyMob(unit, me);
  return me.dead ? [] : around.filter((unit) => isAlive(unit) && !unit.inCombat && isWatchful(unit));
}

/** The fallen who will stand up again within that time, as they will stand then. */
function risers({ around, me }: Adventurer, seconds: number): Hazard[] {
  const isDue = (unit: Entity) => isCorpse(unit) && !unit.summonedAdd && unit.respawnTimer < seconds;
  return around
    .filter((unit) => isDue(unit) && unit.moveSpeed > 0 && !isGreyMob(unit, me))
    .map((unit) => ({
      ...unit.spawnPos,
      radius: detectionRadius(unit, me) + BERTH.common.margin,
      toll: BERTH.common.toll,
    }));
}

export function wouldNotice(hero: Adventurer, unit: Entity, spot: Point, margin: number): boolean {
  return distXZ(unit.pos, spot) < detectionRadius(unit, hero.me) + margin;
}

export function hazardsFor(hero: Adventurer, extraMargin = 0): Hazard[] {
  return watchers(hero)
    .filter((unit) => unit !== hero.foe)
    .map((unit) => {
      const { margin, toll } = BERTH[isFormidable(hero, unit) ? 'overpowering' : 'common'];
      return { x: unit.pos.x, z: unit.pos.z, radius: detectionRadius(unit, hero.me) + margin + extraMargin, toll };
    });
}

/** Those who would notice him there. A champion counts for many. */
export function riskAt(hero: Adventurer, spot: Point, margin = 0): number {
  return weigh(
    hero,
    watchers(hero).filter((unit) => wouldNotice(hero, unit, spot, margin)),
  );
}

export function isGuarded(hero: Adventurer, spot: Point, margin = 1): boolean {
  return watchers(hero).some((unit) => isFormidable(hero, unit) && wouldNotice(hero, unit, spot, margin));
}

/** Those who would join in if he went for this one from where he stands: its pack, and who sees him on the way. */
export function riskOfPulling(hero: Adventurer, prey: Entity): number {
  const { pos } = hero.me;
  const distance = Math.max(1, hero.distanceTo(prey));
  // Who can't shoot walks up until he is noticed, and waits there.
  const isSeen = hasLineOfSightBetween(hero.world.cfg.seed, pos, prey.pos);
  const yards = isSeen ? Math.max(hero.fighter.reach, detectionRadius(prey, hero.me)) : MELEE_RANGE;
  const share = Math.min(1, yards / distance);
  const stand = { x: prey.pos.x + (pos.x - prey.pos.x) * share, z: prey.pos.z + (pos.z - prey.pos.z) * share };
  const isPack = (unit: Entity) =>
    unit.templateId === prey.templateId && distXZ(unit.pos, prey.pos) < linkRadius(prey.mobFamily) + 1;
  const joining = watchers(hero).filter((unit) => unit !== prey && (isPack(unit) || wouldNotice(hero, unit, stand, 2)));
  return weigh(hero, joining) + risers(hero, A_FIGHT).filter((spot) => distXZ(spot, stand) < spot.radius).length;
}

function weigh(hero: Adventurer, units: readonly Entity[]): number {
  return units.reduce((sum, unit) => sum + (isFormidable(hero, unit) ? CHAMPION_WEIGHT : 1), 0);
}

/** The nearest dry spot in plain reach where nothing is likely to stroll by; else the best there is. */
export function findRefuge(hero: Adventurer): Point {
  const { pos } = hero.me;
  const hazards = [...hazardsFor(hero, RESTING_MARGIN), ...risers(hero, A_REST)];
  let best = { spot: { x: pos.x, z: pos.z }, toll: Infinity };
  for (const radius of REFUGE_RINGS) {
    for (let bearing = 0; bearing < (radius > 0 ? REFUGE_BEARINGS : 1); bearing++) {
      const angle = (2 * Math.PI * bearing) / REFUGE_BEARINGS;
      const along = (share: number) => ({
        x: pos.x + Math.sin(angle) * radius * share,
        z: pos.z + Math.cos(angle) * radius * share,
      });
      const spot = along(1);
      const toll =
        tollAt(spot, hazards) + (radius > 0 ? 20 * (riskAt(hero, along(0.33), 1) + riskAt(hero, along(0.66), 1)) : 0);
      if (toll < best.toll && hero.routes.isDryFooting(spot) && hero.legs.isClear(pos, spot)) best = { spot, toll };
    }
    if (best.toll === 0) break;
  }
  return best.spot;
}
