// The lists: fighters in their gear, a world in which nothing else lives, and the time that passes.
import { type PlayerClass, TICK_SECONDS } from '../../../src/game/content/shared/constants';
import { tamePet } from '../../../src/game/sim/pets/taming';
import { addMob, teleport, testWorld } from '../../../src/game/sim/world/testWorld';
import type { World } from '../../../src/game/sim/world/world';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { wearOutfit } from '../training/outfit';
import type { Build } from '../training/trainingGround';
import { Contestant } from './contestant';
import type { Mind } from './minds';

const LONGEST_PREPARATION = 60; // seconds

export const build = (cls: PlayerClass, spec: string): Build => ({ cls, spec });

/** Every class, for a battle of ten. */
export const tenBuilds: readonly Build[] = [
  build('warrior', 'arms'),
  build('rogue', 'combat'),
  build('priest', 'holy'),
  build('mage', 'frost'),
  build('hunter', 'marksmanship'),
  build('paladin', 'retribution'),
  build('druid', 'restoration'),
  build('warlock', 'affliction'),
  build('shaman', 'enhancement'),
  build('mage', 'fire'),
];

export class Lists {
  readonly world: World;
  readonly fighters: Contestant[];
  /**
   * Everything since the world began, the preparation included. It is filled by tick alone, so a
   * caller who ticks the world directly loses those events.
   */
  readonly events: WorldEvent[] = [];

  constructor(builds: readonly Build[], seed = 1, level = 20) {
    this.world = testWorld({ seed, config: { playerClass: undefined } });
    this.fighters = builds.map((one, index) => this.enlist(one, level, index));
    const isReady = ({ me, fighter }: Contestant) => !fighter.prepare([me]) && !me.castingAbility;
    // Asking whether a fighter is ready also makes him prepare. The map therefore asks all of them
    // on every tick; every on its own would stop at the first who is busy, and they would prepare
    // one after another.
    this.until(LONGEST_PREPARATION, () => this.fighters.map(isReady).every(Boolean));
  }

  private enlist(one: Build, level: number, index: number): Contestant {
    const { world } = this;
    const { ctx } = world;
    // Twenty letters, so up to twenty fighters have names that differ.
    const pid = world.addPlayer(one.cls, `Osk${'ABCDEFGHIJKLMNOPQRST'[index]}`);
    world.setPlayerLevel(level, pid);
    wearOutfit(ctx, pid, one.spec);
    const seat = world.seat(pid);
    teleport(world, seat.player, { x: 4 * index, z: 0 });
    if (one.cls === 'hunter' && level >= 10) tamePet(ctx, seat.player, addMob(world, 'forest_wolf', seat.player.pos));
    // Comes after level and gear, which both bear on maxHp, so that he starts at full health.
    seat.player.hp = seat.player.maxHp;
    return new Contestant(seat, one);
  }

  tick(): void {
    this.events.push(...this.world.tick());
  }

  /** False when it takes longer than that. */
  until(seconds: number, done: () => boolean, act?: () => void): boolean {
    // The question comes before the count, so done is asked once more after the last tick, and a
    // goal reached just in time still counts. If it holds at the outset, nothing acts and no time
    // passes.
    for (let ticks = Math.round(seconds / TICK_SECONDS); !done(); ticks--) {
      if (ticks <= 0) return false;
      act?.();
      this.tick();
    }
    return true;
  }

  /** They play it to its end. False when it has none. */
  play(mind: Mind, seconds: number, isOver: () => boolean): boolean {
    return this.until(seconds, isOver, () => {
      // All of them act before the world ticks, and nobody does once the match is over.
      for (const fighter of this.fighters) mind(fighter);
    });
  }
}
