// A party under the earth: who it is made of, the time that passes for it, and its fights. Where it goes, and what it does
// there beside, is told by those who lead one: an expedition, a foray into a rift, a descent into a delve. Level, gear and
// place are set before the door; after it there are only commands.
import { builtinWorld } from '../../../src/game/content/builtinWorld';
import { isInstanceSpace } from '../../../src/game/content/instances/space';
import { TICK_SECONDS } from '../../../src/game/content/shared/constants';
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { PARTY_SIZE } from '../../../src/game/sim/groups/party';
import { addItem } from '../../../src/game/sim/items/bags';
import { tamePet } from '../../../src/game/sim/pets/taming';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { GameWorld } from '../../../src/game/sim/world/gameWorld';
import { addMob, teleport } from '../../../src/game/sim/world/testWorld';
import type { World } from '../../../src/game/sim/world/world';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import type { Build } from '../training/trainingGround';
import type { Delver } from './delver';
import type { Tactics } from './tactics';
import { dress, type Finery } from './wardrobe';

/** What can be told of every way down. */
export interface Chronicle {
  cleared: boolean;
  minutes: number;
  deaths: number;
  wipes: number;
  events: WorldEvent[];
}

export const blankChronicle = (): Chronicle => ({ cleared: false, minutes: 0, deaths: 0, wipes: 0, events: [] });

/** The doors and their keepers are all it takes of the world outside. */
export const emptyLand = { ...builtinWorld, camps: [], groundObjects: [] };

const PROVISIONS = { roast_mountain_goat: 60, glacier_melt: 60, healing_potion: 10 };
// yards
const CAMP_DISTANCE = 27;
const PACK_RADIUS = 10;
/** Nobody gets up this near a living enemy. */
export const SAFE_DISTANCE = 25;
// seconds
export const LONGEST_REST = 240;
export const LONGEST_WALK = 120;
const OPENING = 15;
const LONGEST_FIGHT = 600;

export interface Recruit {
  build: Build;
  level: number;
  finery: Finery;
  at: Point;
}

/** Dressed, fed and in his place. */
export function enlist(world: World, { build, level, finery, at }: Recruit, index: number): GameWorld {
  const { ctx } = world;
  const pid = world.addPlayer(build.cls, `Delver${'ABCDEFGHIJ'[index]}`);
  world.setPlayerLevel(level, pid);
  dress(ctx, pid, build.spec, finery);
  for (const [itemId, count] of Object.entries(PROVISIONS)) addItem(ctx, pid, itemId, count);
  const seat = world.seat(pid);
  const { player } = seat;
  teleport(world, player, at);
  if (build.cls === 'hunter') tamePet(ctx, player, addMob(world, 'forest_wolf', player.pos));
  player.hp = player.maxHp;
  return seat;
}

export function joinHands([{ seat: leader }, ...others]: readonly Delver[]): void {
  for (const { seat } of others) {
    if (leader.partyInfo?.members.length === PARTY_SIZE) leader.convertPartyToRaid();
    leader.partyInvite(seat.playerId);
    seat.partyAccept();
  }
}

export abstract class Troop<Member extends Delver> {
  abstract readonly party: readonly Member[];
  protected abstract readonly tactics: Tactics;
  protected abstract readonly report: Chronicle;

  constructor(readonly world: World) {}

  protected get units(): Entity[] {
    return this.party.map(({ me }) => me);
  }

  protected get living(): Member[] {
    return this.party.filter(({ me }) => !me.dead);
  }

  /** All who live where they are, the slain too. */
  protected abstract get creatures(): Entity[];

  protected get enemies(): Entity[] {
    const ours = new Set(this.party.flatMap(({ me }) => [me.id, ...me.summonedIds]));
    return this.creatures.filter((unit) => !unit.dead && unit.aggroTargetId !== null && ours.has(unit.aggroTargetId));
  }

  protected tick(): void {
    for (const event of this.world.tick()) {
      this.report.events.push(event);
      this.tactics.notice(event);
      if (event.type === 'death' && this.party.some(({ me }) => me.id === event.entityId)) this.report.deaths++;
    }
  }

  /** False when it takes longer than that. */
  protected until(seconds: number, done: () => boolean, act?: () => void): boolean {
    for (let ticks = Math.round(seconds / TICK_SECONDS); !done(); ticks--) {
      if (ticks <= 0) return false;
      act?.();
      this.tick();
    }
    return true;
  }

  protected getReady(): void {
    this.until(LONGEST_REST, () => this.party.map((member) => member.rest(this.units)).every(Boolean));
  }

  /**
   * They make their stand well before the enemy, and the tank fetches him there: whoever stands behind him stays out.
   * Answers the lords among those whom they fought, and for how many seconds.
   */
  protected engage(foe: Entity): { lords: Entity[]; seconds: number } {
    const { world, report } = this;
    const [tank] = this.party;
    const isSettled = () => this.enemies.length > 0 || foe.dead;
    const goNear = (reach: number) => () => {
      for (const member of this.party) member.walk(foe.pos, reach);
    };
    const isNear = () => isSettled() || this.living.every((member) => member.distanceTo(foe) <= CAMP_DISTANCE + 1);
    const came = this.until(LONGEST_WALK, isNear, goNear(CAMP_DISTANCE));
    const pack = this.creatures.filter((unit) => !unit.dead && distXZ(unit.pos, foe.pos) < PACK_RADIUS);
    this.tactics.begin({ x: tank.me.pos.x, z: tank.me.pos.z }, pack);
    // Behind a corner no spell reaches it.
    const isWoken =
      this.until(OPENING, isSettled, () => this.tactics.open(foe)) || this.until(LONGEST_WALK, isSettled, goNear(4));
    if (!came || !isWoken) throw new Error(`nobody reaches ${foe.name} at ${JSON.stringify(foe.pos)}`);

    const start = world.time;
    const lords = new Set<Entity>();
    const isOver = () => this.enemies.length === 0 || this.living.length === 0;
    this.until(LONGEST_FIGHT, isOver, () => {
      const { enemies } = this;
      for (const unit of enemies) if (unit.mobBoss || unit.template?.ccImmune) lords.add(unit);
      this.tactics.fight(enemies);
    });
    // Whoever was still running would run on, and perhaps out of the door.
    for (const member of this.living) member.stand();
    if (this.living.length === 0) report.wipes++;
    return { lords: [...lords], seconds: world.time - start };
  }

  protected walkOut(exit: Point): void {
    const isOutside = ({ me }: Member) => !isInstanceSpace(me.pos.x);
    const go = () => {
      for (const member of this.party) {
        if (isOutside(member)) member.stand();
        else member.walk(exit, 0.5);
      }
    };
    if (!this.until(LONGEST_WALK, () => this.party.every(isOutside), go)) throw new Error('nobody finds the way out');
  }
}
