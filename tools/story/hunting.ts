// Looking for prey: to the camps where it lives, and there for the one that can be had alone.
import { isTameableFamily, wouldNeverFollow } from '../../src/game/content/pets/petTraits';
import { TICK_SECONDS } from '../../src/game/content/shared/constants';
import { distXZ } from '../../src/game/content/shared/geometry';
import { mobTemplates } from '../../src/game/content/zones/allMobs';
import { campList } from '../../src/game/content/zones/allZones';
import type { MobTemplate, SpawnCamp } from '../../src/game/content/zones/mob';
import { linkRadius } from '../../src/game/sim/mobs/packs';
import type { Entity } from '../../src/game/sim/world/entity';
import { type Adventurer, least } from './adventurer';
import {
  findRefuge,
  isAlive,
  isChampion,
  isFormidable,
  isOverpowering,
  riskAt,
  riskOfPulling,
  watchers,
  wouldNotice,
} from './dangers';
import { advance, attendToSelf } from './survival';

/** How many levels he wants to have on a creature's highest before he looks for it. */
const EDGE = { common: -1, named: 0, boss: 1, elite: 3 };
// yards
/** From here he sees the whole of a camp. */
const CAMP_OUTSKIRTS = 22;
const ENGAGING_DISTANCE = 27;
/** Who stands this near to noticing him at the quarry's side is dealt with first. */
const ESCORT_MARGIN = 2;
/** He walks this far rather than fight one more at once. */
const YARDS_PER_RISK = 45;
const YARDS_PER_LEVEL = 12;
/** A champion is put off as if so many came with him. */
const CHAMPION_LAST = 1.5;
const TAMING_DISTANCE = 19;
// seconds
/** Creatures stroll apart. For each such wait he will take on one more. */
const PATIENCE = 20;
/** For each such time spent on the quarry's company, he minds one of them less. */
const WEARY_AFTER = 300;
const SECOND_LOOK = 1;
const LONGEST_TAMING = 900;

export function campsOf(isPrey: (kind: MobTemplate) => boolean): SpawnCamp[] {
  return campList.filter(({ mobId }) => isPrey(mobTemplates[mobId]));
}

/** From which he looks for that kind. */
export function levelToFace(kind: MobTemplate): number {
  const { maxLevel, elite, boss, rare } = kind;
  const company = Math.min(...campsOf((each) => each === kind).map(companyIn));
  return maxLevel + EDGE[elite ? 'elite' : boss ? 'boss' : rare ? 'named' : 'common'] + Math.round(company);
}

/** How many come along, on average, when one of that camp calls. Each is worth a level. */
function companyIn({ mobId, radius, count, spacing }: SpawnCamp): number {
  const { family, moveSpeed } = mobTemplates[mobId];
  return spacing || moveSpeed === 0 ? 0 : (count - 1) * Math.min(1, (linkRadius(family) / radius) ** 2);
}

export class Hunt {
  private readonly camps: SpawnCamp[];
  /** World times at which he last found each camp bare. */
  private readonly foundBare = new Map<SpawnCamp, number>();
  private prey: Entity | undefined;
  private chosenAt = -Infinity;
  private waitedTicks = 0;
  /** When he set out, or last went for what he has come for. */
  private metQuarryAt: number;

  constructor(
    private readonly hero: Adventurer,
    private readonly isPrey: (kind: MobTemplate) => boolean,
  ) {
    this.camps = campsOf(isPrey);
    this.metQuarryAt = hero.world.time;
    if (this.camps.length === 0) hero.giveUp('looks for a creature that lives nowhere');
  }

  /** One tick. The fight that it ends in is `attendToSelf`'s. */
  step(): void {
    const prey = this.stalk(ENGAGING_DISTANCE);
    if (prey) this.hero.foe = prey;
  }

  /** One tick. Answers the creature once he stands within `reach` of it, and likes the odds. */
  stalk(reach: number): Entity | undefined {
    const { hero } = this;
    const { time } = hero.world;
    if (time >= this.chosenAt + SECOND_LOOK || (this.prey && !isAlive(this.prey))) {
      this.prey = this.choose();
      this.chosenAt = time;
    }
    const { prey } = this;
    if (!prey) return void this.search();
    if (!advance(hero, prey.pos, reach)) return undefined;
    if (riskOfPulling(hero, prey) > Math.floor((this.waitedTicks * TICK_SECONDS) / PATIENCE))
      return void this.lieInWait();
    this.waitedTicks = 0;
    if (prey.template && this.isPrey(prey.template)) this.metQuarryAt = time;
    return prey;
  }

  private choose(): Entity | undefined {
    const { hero } = this;
    const known = new Set([...hero.around, ...(this.prey && hero.world.entities.has(this.prey.id) ? [this.prey] : [])]);
    const quarry = [...known].filter((unit) => isAlive(unit) && !!unit.template && this.isPrey(unit.template));
    // Where each of the quarry has company, the company will do.
    const escorts = quarry.every((unit) => riskOfPulling(hero, unit) > 0 || isFormidable(hero, unit))
      ? watchers(hero).filter(
          (unit) =>
            !isOverpowering(hero, unit) && quarry.some(({ pos }) => wouldNotice(hero, unit, pos, ESCORT_MARGIN)),
        )
      : [];
    // Company that stands up again as fast as he fells it would keep him busy for ever.
    const weariness = (YARDS_PER_RISK * (hero.world.time - this.metQuarryAt)) / WEARY_AFTER;
    const bother = (unit: Entity) =>
      hero.distanceTo(unit) +
      (quarry.includes(unit) ? 0 : weariness) +
      YARDS_PER_RISK * (riskOfPulling(hero, unit) + (isFormidable(hero, unit) ? CHAMPION_LAST : 0)) +
      YARDS_PER_LEVEL * Math.max(0, unit.level - hero.me.level) -
      (unit === this.prey ? YARDS_PER_LEVEL : 0);
    return least([...quarry, ...escorts], bother);
  }

  /** From camp to camp, the one that he hasn't seen for longest first. */
  private search(): void {
    const { hero, foundBare } = this;
    const { pos } = hero.me;
    const seenAt = (each: SpawnCamp) => foundBare.get(each) ?? 0;
    const [camp] = this.camps.toSorted(
      (a, b) => seenAt(a) - seenAt(b) || distXZ(pos, a.center) - distXZ(pos, b.center),
    );
    const isThere = distXZ(pos, camp.center) <= camp.radius + CAMP_OUTSKIRTS;
    if (!isThere) advance(hero, camp.center, camp.radius + CAMP_OUTSKIRTS - 2);
    else {
      foundBare.set(camp, hero.world.time);
      keepClear(hero);
    }
  }

  private lieInWait(): void {
    this.waitedTicks++;
    keepClear(this.hero);
  }
}

/** One tick of waiting, out of the way of whatever strolls up. */
export function keepClear(hero: Adventurer): void {
  if (riskAt(hero, hero.me.pos, 3) > 0) hero.approach(findRefuge(hero), 1);
}

/** The strongest common creatures that he is ready for. */
export function fairGame({ me }: Adventurer, also: (kind: MobTemplate) => boolean = () => true): MobTemplate[] {
  const isCommon = (kind: MobTemplate) => !isChampion(kind) && !kind.dummy && !wouldNeverFollow(kind) && also(kind);
  const camps = campsOf((kind) => isCommon(kind) && levelToFace(kind) <= me.level);
  const top = Math.max(...camps.map(({ mobId }) => mobTemplates[mobId].maxLevel));
  return camps.map(({ mobId }) => mobTemplates[mobId]).filter(({ maxLevel }) => maxLevel >= top - 1);
}

/** A hunter who has learnt how, and has none. */
export function tameCompanion(hero: Adventurer): void {
  const { world, me } = hero;
  if (me.petId !== null || !world.resolvedAbility('tame_beast')) return;
  const kinds = fairGame(hero, (kind) => isTameableFamily(kind.family) && kind.maxLevel <= me.level);
  const hunt = new Hunt(hero, (kind) => kinds.includes(kind));
  hero.until(
    'taming a beast',
    LONGEST_TAMING,
    () => me.petId !== null,
    () => {
      if (me.castingAbility === 'tame_beast' || attendToSelf(hero)) return;
      const beast = hunt.stalk(TAMING_DISTANCE);
      if (!beast) return;
      hero.halt(beast);
      if (beast.template && kinds.includes(beast.template)) world.castAbilityOn('tame_beast', beast.id);
      else hero.foe = beast;
    },
  );
}
