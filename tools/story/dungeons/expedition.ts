// A party that walks in at a dungeon's door, clears it, shares the loot and leaves.

import { type DungeonDef, dungeonDefs } from '../../../src/game/content/instances/dungeonDefs';
import { dungeonAtX, isInstanceSpace } from '../../../src/game/content/instances/space';
import { DEFAULT_SEED, type DungeonDifficulty } from '../../../src/game/content/shared/constants';
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { FULL_TURN } from '../../../src/game/content/shared/numbers';
import type { Entity } from '../../../src/game/sim/world/entity';
import { World } from '../../../src/game/sim/world/world';
import type { Build } from '../training/trainingGround';
import { Delver } from './delver';
import { Tactics } from './tactics';
import {
  blankChronicle,
  type Chronicle,
  emptyLand,
  enlist,
  joinHands,
  LONGEST_REST,
  LONGEST_WALK,
  SAFE_DISTANCE,
  Troop,
} from './troop';
import type { Finery } from './wardrobe';

export interface Plan {
  dungeonId: string;
  difficulty: DungeonDifficulty;
  level: number;
  finery: Finery;
  /** The tank first. */
  builds: readonly Build[];
  /** What they had to do before the door opens to them. */
  questsDone?: readonly string[];
  /** Who does what, where a dungeon asks for more than strength. */
  tactics?: (party: readonly Delver[]) => Tactics;
  /** In the dungeon's own frame: by this way they first creep past all who live there. */
  wayIn?: readonly Point[];
  /** After so many defeats they go home. */
  mostWipes?: number;
  seed?: number;
}

export interface Report extends Chronicle {
  /** Names of the bosses, with the seconds that each fight took. */
  bosses: Map<string, number>;
}

// yards
const MEETING_PLACE = 7;
const HALL_LENGTH = 300;
const LONGEST_RUN = 5400; // seconds
const MOST_WIPES = 4;

export class Expedition extends Troop<Delver> {
  readonly party: Delver[];
  protected readonly tactics: Tactics;
  protected readonly report: Report = { ...blankChronicle(), bosses: new Map() };
  private readonly dungeon: DungeonDef;
  /** By which they came in. */
  private exit: Point = { x: 0, z: 0 };

  /** `guests`: those who live in a world already, and stand near the door. */
  constructor(
    private readonly plan: Plan,
    guests?: { world: World; party: Delver[] },
  ) {
    super(guests?.world ?? new World({ seed: plan.seed ?? DEFAULT_SEED, world: { ...emptyLand, npcs: {} } }));
    this.dungeon = dungeonDefs[plan.dungeonId];
    this.party = guests?.party ?? plan.builds.map((build, index) => this.call(build, index));
    joinHands(this.party);
    this.party[0].seat.setDungeonDifficulty(plan.difficulty);
    this.tactics = plan.tactics?.(this.party) ?? new Tactics(this.party);
  }

  private call(build: Build, index: number): Delver {
    const { world, plan, dungeon } = this;
    const { x, z } = dungeon.doorPos;
    const angle = (index / plan.builds.length) * FULL_TURN;
    const at = { x: x + MEETING_PLACE * Math.sin(angle), z: z + MEETING_PLACE * Math.cos(angle) };
    const seat = enlist(world, { ...plan, build, at }, index);
    for (const questId of plan.questsDone ?? []) world.ctx.players.get(seat.playerId)?.questsDone.add(questId);
    return new Delver(seat, build);
  }

  /** The creatures of their copy. */
  protected get creatures(): Entity[] {
    const { exit } = this;
    return [...this.world.entities.values()].filter(
      (unit) => unit.kind === 'mob' && unit.ownerId === null && unit.hostile && distXZ(unit.pos, exit) < HALL_LENGTH,
    );
  }

  private nearestExit(): Point {
    const { pos } = this.party[0].me;
    const exits = [...this.world.entities.values()].filter(({ templateId }) => templateId === 'dungeon_exit');
    return exits.reduce((best, unit) => (distXZ(unit.pos, pos) < distXZ(best.pos, pos) ? unit : best)).pos;
  }

  play(): Report {
    const { report, world, party } = this;
    const start = world.time;
    this.getReady();
    this.until(LONGEST_WALK, () => party.map((member) => this.goIn(member)).every(Boolean));
    this.exit = this.nearestExit();
    for (const corner of this.plan.wayIn ?? []) this.creepTo(corner);

    while (report.wipes < (this.plan.mostWipes ?? MOST_WIPES) && world.time - start < LONGEST_RUN) {
      this.until(LONGEST_REST, () => this.regroup());
      const next = this.nextFoe();
      if (!next) break;
      const { lords, seconds } = this.engage(next);
      for (const { dead, name } of lords) if (dead) report.bosses.set(name, seconds);
    }
    report.cleared = this.nextFoe() === undefined;
    if (report.cleared) this.walkOut(this.nearestExit());
    report.minutes = (world.time - start) / 60;
    return report;
  }

  private creepTo({ x, z }: Point): void {
    const { exitOffset } = this.dungeon;
    const goal = { x: this.exit.x + x - exitOffset.x, z: this.exit.z + z - exitOffset.z };
    const arrive = () => this.party.map((member) => member.walk(goal, 2)).every(Boolean);
    if (!this.until(LONGEST_WALK, arrive)) throw new Error(`no way to ${x}, ${z}`);
  }

  /** One tick of the way in, through another dungeon where the door is in there. True once he is inside. */
  private goIn(member: Delver): boolean {
    const { dungeon, world } = this;
    const { pos } = member.me;
    const isInside = dungeonAtX(pos.x) === dungeon;
    if (isInside) member.stand();
    else if (!isInstanceSpace(pos.x)) member.walk(dungeon.doorPos, 0.5);
    else {
      const doors = [...world.entities.values()].filter((unit) => unit.dungeonId === dungeon.id);
      const door = doors.find((unit) => unit.templateId === 'dungeon_door' && distXZ(unit.pos, pos) < HALL_LENGTH);
      if (door) member.walk(door.pos, 0.5);
    }
    return isInside;
  }

  /** One tick of the time between two fights: the fallen come back, all take their loot, eat and drink. */
  private regroup(): boolean {
    const corpses = this.creatures.filter((unit) => unit.dead && unit.loot);
    const guards = this.creatures.filter((unit) => !unit.dead);
    const isGuarded = (place: Point) => guards.some(({ pos }) => distXZ(pos, place) < SAFE_DISTANCE);
    const isReady = (member: Delver): boolean => {
      const { me } = member;
      if (!this.goIn(member)) return false;
      if (me.dead) member.seekLife(isGuarded, this.exit);
      else return !me.inCombat && !member.loot(corpses) && member.rest(this.units);
      return false;
    };
    return this.party.map(isReady).every(Boolean);
  }

  /** The nearest to the entrance that still lives. */
  private nextFoe(): Entity | undefined {
    const alive = this.creatures.filter(({ dead }) => !dead);
    const depth = ({ pos }: Entity) => distXZ(pos, this.living[0]?.me.pos ?? this.exit);
    return alive.reduce<Entity | undefined>(
      (best, unit) => (!best || depth(unit) < depth(best) ? unit : best),
      undefined,
    );
  }
}
