// Level ground on which fighters are set against whatever a trial needs. Once they are ready, nothing helps them.

import { type PlayerClass, TICK_SECONDS } from '../../../src/game/content/shared/constants';
import { MAX_LEVEL } from '../../../src/game/content/shared/formulas';
import { angleToward, distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { emptyMoveInput } from '../../../src/game/content/shared/moveInput';
import { tamePet } from '../../../src/game/sim/pets/taming';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { GameWorld } from '../../../src/game/sim/world/gameWorld';
import { addMob, teleport, testWorld } from '../../../src/game/sim/world/testWorld';
import type { World } from '../../../src/game/sim/world/world';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { Fighter } from '../rotations/fighter';
import type { Company } from '../rotations/scene';
import { wearOutfit } from './outfit';

const TAMING_LEVEL = 10;
const LONGEST_PREPARATION = 60; // seconds

export interface Build {
  cls: PlayerClass;
  spec: string;
}

export interface Trainee {
  seat: GameWorld;
  me: Entity;
  fighter: Fighter;
}

interface Run {
  act?(time: number): void;
  until?(): boolean;
  watch?(event: WorldEvent): void;
}

export class TrainingGround {
  readonly world: World;

  constructor(
    seed: number,
    private readonly level = MAX_LEVEL,
  ) {
    this.world = testWorld({ seed, config: { playerClass: undefined } });
  }

  /** Dressed for his specialisation, and with no will of his own. */
  addPlayer({ cls, spec }: Build): Entity {
    const { world } = this;
    const pid = world.addPlayer(cls, `Trainee${'ABCDEFGH'[world.ctx.players.size]}`);
    world.setPlayerLevel(this.level, pid);
    wearOutfit(world.ctx, pid, spec);
    const unit = world.seat(pid).player;
    unit.hp = unit.maxHp;
    return unit;
  }

  /** Dressed, blessed and rested; a hunter has tamed a wolf. */
  enlist(build: Build, company: Company): Trainee {
    const { world } = this;
    const me = this.addPlayer(build);
    const seat = world.seat(me.id);
    const fighter = new Fighter(seat, build.spec, company);
    if (build.cls === 'hunter' && this.level >= TAMING_LEVEL) {
      tamePet(world.ctx, me, addMob(world, 'forest_wolf', me.pos));
    }
    for (const deadline = world.time + LONGEST_PREPARATION; fighter.prepare(); world.tick()) {
      if (world.time > deadline) throw new Error(`a ${build.spec} ${build.cls} never gets ready`);
      // Between two fights he could drink.
      if (me.resourceType === 'mana') me.resource = me.maxResource;
    }
    me.hp = me.maxHp;
    if (me.resourceType !== 'rage') me.resource = me.maxResource;
    return { seat, me, fighter };
  }

  /** With his pets. */
  place({ me }: Pick<Trainee, 'me'>, at: Point): void {
    for (const id of [me.id, ...me.summonedIds]) {
      const unit = this.world.ctx.entities.get(id);
      if (unit) teleport(this.world, unit, at);
    }
  }

  /** Calls `act` before every tick, for that long or `until`, and hands `watch` all that happens. Answers the seconds. */
  run(seconds: number, { act, until, watch }: Run): number {
    let ticks = 0;
    for (; ticks < Math.round(seconds / TICK_SECONDS) && !until?.(); ticks++) {
      act?.(ticks * TICK_SECONDS);
      for (const event of this.world.tick()) watch?.(event);
    }
    return ticks * TICK_SECONDS;
  }
}

/** One tick: he faces the foe, walks straight at it until it is within his reach, and plays his rotation. */
export function engage({ seat, me, fighter }: Trainee, foe: Entity, party?: readonly Entity[]): void {
  const facing = angleToward(me.pos, foe.pos);
  seat.setMoveInput(emptyMoveInput(), facing);
  fighter.fight(foe, party);
  const forward = !me.castingAbility && distXZ(me.pos, foe.pos) > fighter.reach;
  if (forward) seat.setMoveInput({ ...emptyMoveInput(), forward }, facing);
}
