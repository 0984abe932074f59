// Somebody's first game of this kind: he goes for the nearest prey, and gives no thought to what stands beside it.
import { builtinWorld } from '../../src/game/content/builtinWorld';
import { MELEE_RANGE, type PlayerClass } from '../../src/game/content/shared/constants';
import { LOOT_REACH, lootFor } from '../../src/game/sim/loot/taking';
import { hasLineOfSightBetween } from '../../src/game/sim/movement/sight';
import type { Entity } from '../../src/game/sim/world/entity';
import type { WorldEvent } from '../../src/game/sim/world/worldEvent';
import { Adventurer } from './adventurer';
import { isAlive } from './dangers';
import { accept, handIn, visit } from './errands';
import { attackers } from './fighting';
import { healthShare } from './rotations/scene';
import { consume, manaShare, seekLife } from './survival';

/** In the order of the levels that they are for. */
const FIRST_EVENING = [
  ['q_wolves', 'forest_wolf'],
  ['q_boars', 'wild_boar'],
  ['q_spiders', 'webwood_spider'],
  ['q_murlocs', 'mudfin_murloc'],
] as const;
const PROVISIONS = { baked_bread: 4, spring_water: 4 };
// Shares of health and mana.
const HUNGRY_BELOW = 0.6;
const FED = 0.97;
const LONGEST_HUNT = 3600; // seconds

export class Newcomer extends Adventurer {
  /** Each time he fell: the kinds that were after him. */
  readonly falls: string[][] = [];
  private pursuers: string[] = [];
  private isResting = false;
  private prey = '';

  constructor(cls: PlayerClass, secondsInTown = 0) {
    super(cls, { isHeedless: true });
    // Who sets out later meets the creatures elsewhere on their strolls.
    while (this.world.time < secondsInTown) this.tick();
  }

  /** The first quest, up to the last wolf. */
  huntWolves(): void {
    this.hunt(...FIRST_EVENING[0]);
  }

  /** Level 1 to 4. What he earns he spends on food. */
  spendEvening(): void {
    for (const [questId, prey] of FIRST_EVENING) {
      this.hunt(questId, prey);
      handIn(this, questId);
      const { id } = visit(this, 'trader_wilkes');
      for (const [itemId, count] of Object.entries(PROVISIONS)) this.world.buyItem(id, itemId, { count });
    }
  }

  private hunt(questId: string, prey: string): void {
    accept(this, questId);
    this.prey = prey;
    const isDone = () => this.world.questState(questId) === 'ready';
    this.until(`the hunt of ${prey}`, LONGEST_HUNT, isDone, () => this.blunderOn());
  }

  override live(events: readonly WorldEvent[]): void {
    const { deaths } = this;
    super.live(events);
    if (this.deaths > deaths) this.falls.push(this.pursuers);
    this.pursuers = attackers(this).map(({ templateId }) => templateId);
  }

  private blunderOn(): void {
    const { me } = this;
    if (me.dead) seekLife(this, 'healer');
    else if (!this.fight() && !this.loot() && !this.eat()) this.seekPrey();
  }

  /** To the end, whoever joins in. */
  private fight(): boolean {
    if (!this.foe || !isAlive(this.foe)) this.foe = attackers(this)[0] ?? null;
    const { foe, me } = this;
    if (!foe) return false;
    this.halt(foe);
    this.fighter.fight(foe);
    if (me.castingAbility) return true;
    const isSeen = hasLineOfSightBetween(this.world.cfg.seed, me.pos, foe.pos);
    this.approach(foe.pos, isSeen ? Math.max(MELEE_RANGE - 1, this.fighter.reach - 1) : MELEE_RANGE - 1);
    return true;
  }

  private loot(): boolean {
    const isFull = (unit: Entity) => {
      const { copper, items } = lootFor(unit, this.me.id, [], false);
      return copper > 0 || items.length > 0;
    };
    const corpse = this.nearest((unit) => !!unit.loot && isFull(unit));
    if (!corpse) return false;
    if (this.approach(corpse.pos, LOOT_REACH - 0.5)) this.world.lootCorpse(corpse.id);
    return true;
  }

  private eat(): boolean {
    const { me } = this;
    const vigour = Math.min(healthShare(me), manaShare(me));
    this.isResting = vigour < (this.isResting ? FED : HUNGRY_BELOW);
    if (!this.isResting || me.inCombat) return this.isResting;
    if (healthShare(me) < FED && !me.eating) consume(this, 'foodHp');
    if (manaShare(me) < FED && !me.drinking) consume(this, 'drinkMana');
    return true;
  }

  private seekPrey(): void {
    this.foe = this.nearest((unit) => unit.templateId === this.prey && isAlive(unit)) ?? null;
    const camp = builtinWorld.camps.find(({ mobId }) => mobId === this.prey);
    if (!this.foe && camp) this.approach(camp.center, 5);
  }
}
