// Who does what in a dungeon fight: the tank holds the enemies and turns them away, the healer mends, the others control,
// kill one thing at a time, and nobody stays in a circle that he can still get out of.

import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { MOVEMENT } from '../../../src/game/content/shared/movement';
import { CHANNEL_CASTS } from '../../../src/game/content/zones/mob';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { isAsleep } from '../rotations/scene';
import type { Delver } from './delver';

/** Where a blow is about to fall. */
interface Circle extends Point {
  radius: number;
  until: number;
}

// yards
const CLEARANCE = 0.8;
const CONTROL_RANGE = 28;
/** A melee fighter stands this far behind a foe's back. */
const AT_ITS_BACK = 3;
// seconds
const HEAD_START = 2.5;
/** A hold is renewed when it has no more than this left. */
const RENEWAL = 2.5;
/** Holds that last long enough to fight somebody else meanwhile, the longest first. */
const HOLDS = ['hibernate', 'polymorph', 'fear'];

export class Tactics {
  private readonly circles: Circle[] = [];
  /** World times at which each enemy joined in. */
  private readonly metAt = new Map<number, number>();
  private readonly holders = new Map<number, Delver>();

  constructor(private readonly party: readonly Delver[]) {}

  private get time(): number {
    return this.party[0].seat.time;
  }

  notice(event: WorldEvent): void {
    if (event.type !== 'spellfxAt' || event.fx !== 'runeCircle') return;
    const { x, z, radius = 0, duration = 0 } = event;
    this.circles.push({ x, z, radius, until: this.time + duration });
  }

  /** One tick of everybody's part in a fight. */
  fight(enemies: readonly Entity[]): void {
    const { time, party } = this;
    for (let at = this.circles.length - 1; at >= 0; at--)
      if (this.circles[at].until <= time) this.circles.splice(at, 1);
    for (const { id } of enemies) if (!this.metAt.has(id)) this.metAt.set(id, time);
    const units = party.map(({ me }) => me);
    const awake = enemies.filter((unit) => !isAsleep(unit));
    const prey = this.preyAmong(awake.length > 0 ? awake : enemies);
    this.assignHolders(enemies, prey);
    for (const member of party) {
      member.drinkPotion();
      if (member.me.dead || this.stepOut(member)) continue;
      if (member.role === 'tank') this.hold(member, awake, prey, units);
      else if (!this.keepHold(member)) this.support(member, prey, units);
    }
  }

  /** What mends or shields the others goes first, then what is nearest to death; the boss last. */
  private preyAmong(enemies: readonly Entity[]): Entity {
    const rank = ({ template, mobBoss, hp }: Entity) =>
      (mobBoss ? 1e9 : 0) - (template?.mendAlly || template?.channelHeal ? 1e8 : 0) + hp;
    return enemies.reduce((best, unit) => (rank(unit) < rank(best) ? unit : best));
  }

  private assignHolders(enemies: readonly Entity[], prey: Entity): void {
    for (const [id, { me }] of this.holders)
      if (id === prey.id || me.dead || !enemies.some((unit) => unit.id === id)) this.holders.delete(id);
    const free = this.party.filter(
      (member) => member.role === 'dps' && !member.me.dead && ![...this.holders.values()].includes(member),
    );
    // One enemy is the tank's; each of the others may be taken out.
    for (const unit of enemies) {
      const isHeld = this.holders.has(unit.id);
      if (unit === prey || isHeld || unit.ccImmune || unit.template?.ccImmune || !unit.mobElite) continue;
      const holder = free.findIndex((member) => holdOf(member) !== undefined);
      if (holder >= 0) this.holders.set(unit.id, ...free.splice(holder, 1));
    }
  }

  private keepHold(member: Delver): boolean {
    const { seat, me } = member;
    for (const [id, holder] of this.holders) {
      const unit = seat.entities.get(id);
      const spell = holder === member && holdOf(member);
      if (!unit || !spell) continue;
      const left = Math.max(
        0,
        ...unit.auras.filter(({ sourceId }) => sourceId === me.id).map(({ remaining }) => remaining),
      );
      if (isAsleep(unit) && left > RENEWAL) return false;
      member.stand(unit.pos);
      if (me.castingAbility || me.gcdRemaining > 0) return true;
      if (member.distanceTo(unit) > CONTROL_RANGE) member.walk(unit.pos, CONTROL_RANGE);
      else seat.castAbilityOn(spell, unit.id);
      return true;
    }
    return false;
  }

  /** Out of a circle, if there is time for it. */
  private stepOut(member: Delver): boolean {
    const { me, seat } = member;
    const circle = this.circles.find((each) => distXZ(each, me.pos) < each.radius + CLEARANCE);
    if (!circle) return false;
    const out = distXZ(circle, me.pos);
    const yards = circle.radius + CLEARANCE - out;
    if (yards > (circle.until - seat.time) * MOVEMENT.runSpeed) return false;
    const [dx, dz] = out > 0.1 ? [(me.pos.x - circle.x) / out, (me.pos.z - circle.z) / out] : [0, -1];
    member.walk({ x: me.pos.x + dx * (yards + 1), z: me.pos.z + dz * (yards + 1) }, 0.2);
    return true;
  }

  /** He goes for whatever is after somebody else, and stands with the enemy between himself and his friends. */
  private hold(tank: Delver, awake: readonly Entity[], prey: Entity, units: readonly Entity[]): void {
    const astray = awake.find(({ aggroTargetId }) => aggroTargetId !== tank.me.id && aggroTargetId !== null);
    const foe = astray ?? prey;
    const isDangerous = foe.mobBoss || foe.template?.cleave !== undefined;
    tank.strike(foe, units, isDangerous && foe.aggroTargetId === tank.me.id ? this.farSideOf(foe, tank) : undefined);
  }

  private farSideOf(foe: Entity, tank: Delver): Point | undefined {
    const others = this.party.filter((member) => member !== tank && !member.me.dead);
    if (others.length === 0) return undefined;
    const middle = {
      x: others.reduce((sum, { me }) => sum + me.pos.x, 0) / others.length,
      z: others.reduce((sum, { me }) => sum + me.pos.z, 0) / others.length,
    };
    const away = distXZ(foe.pos, middle);
    if (away < 2) return undefined;
    const place = beyond(middle, foe.pos, tank.fighter.reach - 1);
    // It follows him as he goes round, so one turn has to do.
    return distXZ(place, tank.me.pos) > tank.fighter.reach ? place : undefined;
  }

  private support(member: Delver, prey: Entity, units: readonly Entity[]): void {
    const tank = this.party.find(({ role, me }) => role === 'tank' && !me.dead);
    const isEarly = this.time < (this.metAt.get(prey.id) ?? 0) + HEAD_START;
    if (member.role === 'healer') {
      if (tank && member.distanceTo(tank.me) > CONTROL_RANGE) member.walk(tank.me.pos, CONTROL_RANGE - 3);
      else member.strike(prey, units);
      return;
    }
    if (tank && isEarly && prey.aggroTargetId !== member.me.id) member.stand(prey.pos);
    else if (member.isMelee && this.isMarked(prey, member)) member.stand(prey.pos);
    else member.strike(prey, units, member.isMelee && tank ? beyond(tank.me.pos, prey.pos, AT_ITS_BACK) : undefined);
  }

  /** It stands in a circle of its own that he has just left. */
  private isMarked({ pos, castingAbility }: Entity, { me }: Delver): boolean {
    const circle = this.circles.find((each) => distXZ(each, pos) < 1);
    const isOutside = !!circle && distXZ(circle, me.pos) >= circle.radius;
    return isOutside || castingAbility === CHANNEL_CASTS.infernoChannel;
  }
}

function holdOf({ seat }: Delver): string | undefined {
  return HOLDS.find((id) => seat.resolvedAbility(id) && !seat.player.cooldowns.has(id));
}

/** On the line from one point through another, some yards past it. */
function beyond(from: Point, through: Point, yards: number): Point {
  const length = distXZ(from, through) || 1;
  const past = (length + yards) / length;
  return { x: from.x + (through.x - from.x) * past, z: from.z + (through.z - from.z) * past };
}
