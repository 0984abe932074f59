// One who fights other players. He knows only what his seat shows him, and has nothing but its commands.
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { isOpponent } from '../../../src/game/sim/pvp/opponents';
import type { Entity } from '../../../src/game/sim/world/entity';
import { Delver } from '../dungeons/delver';
import { healthShare, isAsleep } from '../rotations/scene';

// yards
const NOTICES = 34;
const CHASES = 46;

export class Contestant extends Delver {
  private quarry: Entity | undefined;

  /** The players on his side who are still standing, himself among them. */
  mates: Entity[] = [this.me];

  opponentsWithin(yards: number, from: Point = this.me.pos): Entity[] {
    const { entities } = this.seat;
    return [...entities.values()].filter(
      (unit) => !unit.dead && !unit.stealthed && isOpponent(this.seat, unit) && distXZ(unit.pos, from) <= yards,
    );
  }

  /** Stays with the one whom he hunts; else takes the weakest of those at hand, players before their pets. */
  choose(within = NOTICES): Entity | undefined {
    const { quarry, seat } = this;
    const isKept =
      quarry && seat.entities.get(quarry.id) === quarry && !quarry.dead && !quarry.stealthed && !isAsleep(quarry);
    if (isKept && isOpponent(seat, quarry) && this.distanceTo(quarry) <= CHASES) return quarry;
    const worth = (unit: Entity) =>
      healthShare(unit) + this.distanceTo(unit) / within + (unit.kind === 'player' ? 0 : 2) + (isAsleep(unit) ? 4 : 0);
    this.quarry = this.opponentsWithin(within).sort((a, b) => worth(a) - worth(b))[0];
    return this.quarry;
  }

  /** One tick of a fight with whoever is at hand. False when nobody is. */
  brawl(within?: number): boolean {
    const foe = this.choose(within);
    if (!foe) return false;
    this.drinkPotion();
    this.strike(foe, this.mates);
    return true;
  }

  /** One tick of looking after the others. */
  nurse(): boolean {
    return this.role === 'healer' && this.fighter.tend(this.mates);
  }
}
