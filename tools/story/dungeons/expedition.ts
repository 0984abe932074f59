// A party that walks in at a dungeon's door, clears it, shares the loot and leaves. Level, gear and place are set before
// the door; after it there are only commands.

import { builtinWorld } from '../../../src/game/content/builtinWorld';
import { type DungeonDef, dungeonDefs } from '../../../src/game/content/instances/dungeonDefs';
import { dungeonAtX, isInstanceSpace } from '../../../src/game/content/instances/space';
import { DEFAULT_SEED, type DungeonDifficulty, TICK_SECONDS } from '../../../src/game/content/shared/constants';
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { PARTY_SIZE } from '../../../src/game/sim/groups/party';
import { addItem } from '../../../src/game/sim/items/bags';
import { tamePet } from '../../../src/game/sim/pets/taming';
import type { Entity } from '../../../src/game/sim/world/entity';
import { addMob, teleport } from '../../../src/game/sim/world/testWorld';
import { World } from '../../../src/game/sim/world/world';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import type { Build } from '../training/trainingGround';
import { Delver } from './delver';
import { Tactics } from './tactics';
import { dress, type Finery } from './wardrobe';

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

export interface Report {
  cleared: boolean;
  minutes: number;
  deaths: number;
  /** Names of the bosses, with the seconds that each fight took. */
  bosses: Map<string, number>;
  wipes: number;
  events: WorldEvent[];
}

const PROVISIONS = { roast_mountain_goat: 60, glacier_melt: 60, healing_potion: 10 };
// yards
const MEETING_PLACE = 7;
const HALL_LENGTH = 300;
/** Nobody gets up this near a living enemy. */
const SAFE_DISTANCE = 25;
const CAMP_DISTANCE = 27;
const PACK_RADIUS = 10;
// seconds
const LONGEST_REST = 240;
const LONGEST_WALK = 120;
const LONGEST_FIGHT = 600;
const LONGEST_RUN = 5400;
const MOST_WIPES = 4;

/** The doors are all it takes of the world outside. */
const emptyLand = { ...builtinWorld, camps: [], npcs: {}, groundObjects: [] };

export class Expedition {
  readonly world: World;
  readonly party: Delver[];
  private readonly dungeon: DungeonDef;
  private readonly tactics: Tactics;
  /** By which they came in. */
  private exit: Point = { x: 0, z: 0 };
  private readonly report: Report = {
    cleared: false,
    minutes: 0,
    deaths: 0,
    bosses: new Map(),
    wipes: 0,
    events: [],
  };

  constructor(private readonly plan: Plan) {
    const { dungeonId, difficulty, builds, seed = DEFAULT_SEED } = plan;
    this.dungeon = dungeonDefs[dungeonId];
    this.world = new World({ seed, world: emptyLand });
    this.party = builds.map((build, index) => this.enlist(build, index));
    const [{ seat: leader }, ...others] = this.party;
    for (const { seat } of others) {
      if (leader.partyInfo?.members.length === PARTY_SIZE) leader.convertPartyToRaid();
      leader.partyInvite(seat.playerId);
      seat.partyAccept();
    }
    leader.setDungeonDifficulty(difficulty);
    this.tactics = plan.tactics?.(this.party) ?? new Tactics(this.party);
  }

  private enlist(build: Build, index: number): Delver {
    const { world, plan, dungeon } = this;
    const { ctx } = world;
    const pid = world.addPlayer(build.cls, `Delver${'ABCDEFGHIJ'[index]}`);
    world.setPlayerLevel(plan.level, pid);
    dress(ctx, pid, build.spec, plan.finery);
    for (const questId of plan.questsDone ?? []) ctx.players.get(pid)?.questsDone.add(questId);
    for (const [itemId, count] of Object.entries(PROVISIONS)) addItem(ctx, pid, itemId, count);
    const member = new Delver(world.seat(pid), build);
    const { x, z } = dungeon.doorPos;
    const angle = (index / plan.builds.length) * 2 * Math.PI;
    teleport(world, member.me, { x: x + MEETING_PLACE * Math.sin(angle), z: z + MEETING_PLACE * Math.cos(angle) });
    if (build.cls === 'hunter') tamePet(ctx, member.me, addMob(world, 'forest_wolf', member.me.pos));
    member.me.hp = member.me.maxHp;
    return member;
  }

  private get units(): Entity[] {
    return this.party.map(({ me }) => me);
  }

  private get living(): Delver[] {
    return this.party.filter(({ me }) => !me.dead);
  }

  /** The creatures of their copy. */
  private get creatures(): Entity[] {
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

  private tick(): void {
    for (const event of this.world.tick()) {
      this.report.events.push(event);
      this.tactics.notice(event);
      if (event.type === 'death' && this.party.some(({ me }) => me.id === event.entityId)) this.report.deaths++;
    }
  }

  /** False when it takes longer than that. */
  private until(seconds: number, done: () => boolean, act?: () => void): boolean {
    for (let ticks = Math.round(seconds / TICK_SECONDS); !done(); ticks--) {
      if (ticks <= 0) return false;
      act?.();
      this.tick();
    }
    return true;
  }

  play(): Report {
    const { report, world, party } = this;
    const start = world.time;
    this.until(LONGEST_REST, () => party.map((member) => member.rest(this.units)).every(Boolean));
    this.until(LONGEST_WALK, () => party.map((member) => this.goIn(member)).every(Boolean));
    this.exit = this.nearestExit();
    for (const corner of this.plan.wayIn ?? []) this.creepTo(corner);

    while (report.wipes < (this.plan.mostWipes ?? MOST_WIPES) && world.time - start < LONGEST_RUN) {
      this.until(LONGEST_REST, () => this.regroup());
      const next = this.nextFoe();
      if (!next) break;
      this.engage(next);
    }
    report.cleared = this.nextFoe() === undefined;
    if (report.cleared) this.leave();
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

  private get enemies(): Entity[] {
    const ours = new Set(this.party.flatMap(({ me }) => [me.id, ...me.summonedIds]));
    return this.creatures.filter((unit) => !unit.dead && unit.aggroTargetId !== null && ours.has(unit.aggroTargetId));
  }

  /** They make their stand well before the enemy, and the tank fetches him there: whoever stands behind him stays out. */
  private engage(foe: Entity): void {
    const { world, report } = this;
    const [tank] = this.party;
    const isSettled = () => this.enemies.length > 0 || foe.dead;
    const goNear = () => {
      for (const member of this.party) member.walk(foe.pos, CAMP_DISTANCE);
    };
    const isNear = () => isSettled() || this.living.every((member) => member.distanceTo(foe) <= CAMP_DISTANCE + 1);
    const came = this.until(LONGEST_WALK, isNear, goNear);
    const pack = this.creatures.filter((unit) => !unit.dead && distXZ(unit.pos, foe.pos) < PACK_RADIUS);
    this.tactics.begin({ x: tank.me.pos.x, z: tank.me.pos.z }, pack);
    if (!came || !this.until(LONGEST_WALK, isSettled, () => this.tactics.open(foe)))
      throw new Error(`nobody reaches ${foe.name}`);

    const start = world.time;
    const bosses = new Set<Entity>();
    const isOver = () => this.enemies.length === 0 || this.living.length === 0;
    this.until(LONGEST_FIGHT, isOver, () => {
      const { enemies } = this;
      for (const unit of enemies) if (unit.mobBoss || unit.template?.ccImmune) bosses.add(unit);
      this.tactics.fight(enemies);
    });
    if (this.living.length === 0) report.wipes++;
    for (const boss of bosses) if (boss.dead) report.bosses.set(boss.name, world.time - start);
  }

  private leave(): void {
    const exit = this.nearestExit();
    const isOutside = ({ me }: Delver) => !isInstanceSpace(me.pos.x);
    const walkOut = () => {
      for (const member of this.party) {
        if (isOutside(member)) member.stand();
        else member.walk(exit, 0.5);
      }
    };
    if (!this.until(LONGEST_WALK, () => this.party.every(isOutside), walkOut))
      throw new Error('nobody finds the way out');
  }
}
