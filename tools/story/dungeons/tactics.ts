// Who does what in a dungeon fight: some are put to sleep, the tank holds the others and turns them away, the healer
// mends, the rest kill one thing at a time, and nobody stays where a blow is about to fall, if he can still get away.

import { TICK_SECONDS } from '../../../src/game/content/shared/constants';
import { angleToward, distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { MOVEMENT } from '../../../src/game/content/shared/movement';
import { FULL_TURN } from '../../../src/game/content/shared/numbers';
import { CHANNEL_CASTS } from '../../../src/game/content/zones/mob';
import { isBlocked } from '../../../src/game/sim/movement/colliders';
import { straightPathWalkable } from '../../../src/game/sim/movement/paths';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { isAsleep } from '../rotations/scene';
import { type ComingBlow, castBlow, isWithin, wayOut } from './comingBlows';
import type { Delver } from './delver';

// yards
const FARTHEST_RETREAT = 20;
const STRIDE = 0.5;
/** If it is nearly near enough he runs all the same. */
const HOPE = 1.5;
const SPELL_RANGE = 28;
/** A melee fighter stands this far behind a foe's back. */
const AT_ITS_BACK = 3;
/** At this distance from the tank a foe is his. */
const WITHIN_GRASP = 9;
const HEADINGS = 32;
// seconds
/** It takes this long to see a mark and begin to run. */
export const REACTION = 0.5;
const HEAD_START = 1.5;
const LONGEST_RETREAT = 8;
/** A hold is renewed when it has no more than this left. */
const RENEWAL = 2.5;
/** Spells that put one enemy out of the fight for as long as they are kept up. */
const HOLDS: { spell: string; families?: string[] }[] = [
  { spell: 'hibernate', families: ['beast', 'dragonkin'] },
  { spell: 'polymorph', families: ['beast', 'humanoid'] },
  { spell: 'entangling_roots' },
];

export class Tactics {
  private circles: ComingBlow[] = [];
  /** All that can be seen in this tick. */
  private blows: ComingBlow[] = [];
  /** World times at which each enemy came to the tank. */
  private readonly metAt = new Map<number, number>();
  /** Who keeps which enemy asleep. */
  private readonly holders = new Map<number, Delver>();
  /** Where the tank brings what he has pulled. */
  private camp: Point | null = null;
  private campUntil = 0;

  constructor(protected readonly party: readonly Delver[]) {}

  protected get time(): number {
    return this.party[0].seat.time;
  }

  notice(event: WorldEvent): void {
    if (event.type !== 'spellfxAt' || !this.isWarning(event.fx)) return;
    const { x, z, radius: reach = 0, duration = 0, sourceId } = event;
    const source = this.party[0].seat.entities.get(sourceId ?? -1);
    // Where one blast of a channel has fallen all others will.
    const isSame = (circle: ComingBlow) => circle.sourceId === sourceId && circle.until >= this.time - TICK_SECONDS;
    const known = this.circles.find((circle) => isSame(circle) && distXZ(circle, event) < 1);
    const lasts = source?.castingAbility === CHANNEL_CASTS.infernoChannel ? source.castRemaining : duration;
    if (known) known.until = this.time + lasts;
    else this.circles.push({ x, z, reach, since: this.time, until: this.time + lasts, sourceId });
  }

  protected isWarning(fx: string): boolean {
    return fx === 'runeCircle';
  }

  /** What threatens them in this tick, seen or not yet. */
  protected comingBlows(enemies: readonly Entity[]): ComingBlow[] {
    const { time } = this;
    const { entities } = this.party[0].seat;
    this.circles = this.circles.filter(({ until, sourceId }) => until > time && !entities.get(sourceId ?? -1)?.dead);
    return [...this.circles, ...enemies.flatMap((foe) => castBlow(foe, time) ?? [])];
  }

  /** A fight begins, with these. */
  begin(camp: Point, pack: readonly Entity[]): void {
    this.camp = camp;
    this.campUntil = this.time + LONGEST_RETREAT;
    this.metAt.clear();
    this.holders.clear();
    this.assignHolders(pack);
  }

  /** One tick of the opening, from afar: whoever walked up to them would wake their neighbours too. */
  open(foe: Entity): void {
    const units = this.party.map(({ me }) => me);
    const sleepers = new Set(this.holders.values());
    const archer = this.party.find((member) => member.role === 'dps' && !member.isMelee) ?? this.party[0];
    for (const member of this.party) {
      if (sleepers.has(member)) this.keepHold(member);
      else if (member === archer && sleepers.size === 0) member.strike(foe, units);
      else member.stand(foe.pos);
    }
  }

  /** One tick of everybody's part in a fight. */
  fight(enemies: readonly Entity[]): void {
    const { time, party } = this;
    this.blows = this.comingBlows(enemies).filter(({ since }) => since <= time - REACTION);
    const tanks = party.filter(({ role, me }) => role === 'tank' && !me.dead);
    const isMet = (foe: Entity) => tanks.length === 0 || tanks.some((tank) => tank.distanceTo(foe) < WITHIN_GRASP);
    for (const foe of enemies) if (!this.metAt.has(foe.id) && isMet(foe)) this.metAt.set(foe.id, time);
    this.assignHolders(enemies);
    const awake = enemies.filter((unit) => !this.holders.has(unit.id) && !isAsleep(unit));
    const prey = preyAmong(awake.length > 0 ? awake : enemies);
    const units = party.map(({ me }) => me);
    for (const member of party) {
      member.drinkPotion();
      if (member.me.dead || this.stepOut(member)) continue;
      this.act(member, awake, prey, units);
      if (this.isAtRim(member)) member.stand();
    }
  }

  protected act(member: Delver, awake: readonly Entity[], prey: Entity, units: readonly Entity[]): void {
    if (member.role === 'tank') this.hold(member, awake, prey, units);
    else if (!this.keepHold(member)) this.support(member, prey, units);
  }

  /** All but one are taken out of the fight, as far as there are spells for it. */
  private assignHolders(enemies: readonly Entity[]): void {
    const { holders, party } = this;
    const sleepy = enemies.filter((unit) => unit.mobElite && !unit.ccImmune && !unit.template?.ccImmune);
    const spared = sleepy.length === enemies.length ? preyAmong(sleepy) : null;
    for (const [id, { me }] of holders)
      if (id === spared?.id || me.dead || !enemies.some((unit) => unit.id === id)) holders.delete(id);
    const busy = new Set(holders.values());
    const free = party.filter((member) => member.role !== 'tank' && !member.me.dead && !busy.has(member));
    for (const unit of sleepy) {
      if (unit === spared || holders.has(unit.id)) continue;
      const at = free.findLastIndex((member) => holdFor(member, unit));
      if (at < 0) continue;
      holders.set(unit.id, free[at]);
      free.splice(at, 1);
    }
  }

  /** True while it keeps him busy. */
  private keepHold(member: Delver): boolean {
    const { seat, me } = member;
    const id = [...this.holders].find(([, holder]) => holder === member)?.[0];
    const unit = seat.entities.get(id ?? -1);
    const spell = unit && holdFor(member, unit);
    if (!unit || !spell) return false;
    const left = Math.max(
      0,
      ...unit.auras.filter((aura) => aura.id.startsWith(spell)).map(({ remaining }) => remaining),
    );
    if (left > RENEWAL || me.cooldowns.has(spell)) return false;
    member.stand(unit.pos);
    if (me.castingAbility || me.gcdRemaining > 0) return true;
    if (member.distanceTo(unit) > SPELL_RANGE) member.walk(unit.pos, SPELL_RANGE - 1);
    else seat.castAbilityOn(spell, unit.id);
    return true;
  }

  /** A blow will fall there that he can still get away from. */
  private isMarked({ me }: Delver, point: Point): boolean {
    const inReach = (blow: ComingBlow) => (blow.until - this.time) * MOVEMENT.runSpeed + HOPE;
    const canLeave = (blow: ComingBlow) => wayOut(blow, me.pos) <= inReach(blow);
    return this.blows.some((blow) => blow.sparedId !== me.id && isWithin(blow, point) && canLeave(blow));
  }

  /** He doesn't stay there. */
  protected isUnsafe(member: Delver, point: Point): boolean {
    return this.isMarked(member, point);
  }

  /** Another step would take him into what he has kept out of. */
  private isAtRim(member: Delver): boolean {
    const { pos, facing } = member.me;
    const ahead = { x: pos.x + Math.sin(facing), z: pos.z + Math.cos(facing) };
    return this.isMarked(member, ahead) && !this.isMarked(member, pos);
  }

  private stepOut(member: Delver): boolean {
    const refuge = this.isUnsafe(member, member.me.pos) && this.nearestRefuge(member);
    if (!refuge) return false;
    member.walk(refuge, 0.2);
    return true;
  }

  private nearestRefuge(member: Delver): Point | undefined {
    const { me, seat } = member;
    const { seed } = seat.cfg;
    const threat = this.blows.find((blow) => isWithin(blow, me.pos));
    const away = threat ? angleToward(threat, me.pos) : 0;
    let detour: Point | undefined;
    for (let yards = STRIDE; yards <= FARTHEST_RETREAT; yards += STRIDE) {
      for (let step = 0; step < HEADINGS; step++) {
        const heading = away + (step / HEADINGS) * FULL_TURN;
        const place = { x: me.pos.x + Math.sin(heading) * yards, z: me.pos.z + Math.cos(heading) * yards };
        if (this.isUnsafe(member, place) || isBlocked(seed, place.x, place.z, MOVEMENT.bodyRadius)) continue;
        if (straightPathWalkable(me.pos, place, { seed })) return place;
        detour ??= place;
      }
    }
    return detour;
  }

  /** He goes for whatever is after somebody else, and stands with the enemy between himself and his friends. */
  protected hold(tank: Delver, awake: readonly Entity[], prey: Entity, units: readonly Entity[]): void {
    if (this.camp && this.time < this.campUntil && !tank.walk(this.camp, 3)) return;
    this.camp = null;
    const astray = awake.find(({ aggroTargetId }) => aggroTargetId !== tank.me.id && aggroTargetId !== null);
    const foe = astray ?? prey;
    const isDangerous = foe.mobBoss || foe.template?.cleave !== undefined;
    this.assail(
      tank,
      foe,
      units,
      isDangerous && foe.aggroTargetId === tank.me.id ? this.farSideOf(foe, tank) : undefined,
    );
  }

  /** Whoever would have to go where a blow is about to fall waits for it. */
  private assail(member: Delver, foe: Entity, units: readonly Entity[], place?: Point): void {
    const isOutside = member.distanceTo(foe) > member.fighter.reach && !this.isMarked(member, member.me.pos);
    if (member.isMelee && isOutside && this.isMarked(member, foe.pos)) member.stand(foe.pos);
    else member.strike(foe, units, place);
  }

  private farSideOf(foe: Entity, tank: Delver): Point | undefined {
    const others = this.party.filter((member) => member !== tank && !member.me.dead);
    const mean = (axis: keyof Point) => others.reduce((sum, { me }) => sum + me.pos[axis], 0) / others.length;
    if (others.length === 0) return undefined;
    const place = beyond({ x: mean('x'), z: mean('z') }, foe.pos, tank.fighter.reach - 1);
    // It follows him as he goes round, so one turn has to do.
    return distXZ(place, tank.me.pos) > tank.fighter.reach ? place : undefined;
  }

  /** With whom the most dangerous enemy is. */
  protected get leadingTank(): Delver | undefined {
    return this.party.find(({ role, me }) => role === 'tank' && !me.dead);
  }

  private support(member: Delver, prey: Entity, units: readonly Entity[]): void {
    const tank = this.leadingTank;
    if (member.role === 'healer') {
      if (tank && !member.me.castingAbility && member.distanceTo(tank.me) > SPELL_RANGE)
        member.walk(tank.me.pos, SPELL_RANGE - 3);
      else member.strike(prey, units);
      return;
    }
    const isEarly = this.time < (this.metAt.get(prey.id) ?? Infinity) + HEAD_START;
    if (tank && isEarly && prey.aggroTargetId !== member.me.id) member.stand(prey.pos);
    else
      this.assail(member, prey, units, member.isMelee && tank ? beyond(tank.me.pos, prey.pos, AT_ITS_BACK) : undefined);
  }
}

function holdFor({ seat }: Delver, { mobFamily }: Entity): string | undefined {
  return HOLDS.find(
    ({ spell, families }) => seat.resolvedAbility(spell) && (!families || families.includes(mobFamily ?? '')),
  )?.spell;
}

/** What mends the others goes first, then what is nearest to death; the boss last. */
function preyAmong(enemies: readonly Entity[]): Entity {
  const rank = ({ template, mobBoss, hp }: Entity) =>
    (mobBoss ? 1e9 : 0) - (template?.mendAlly || template?.channelHeal ? 1e8 : 0) + hp;
  return enemies.reduce((best, unit) => (rank(unit) < rank(best) ? unit : best));
}

/** On the line from one point through another, some yards past it. */
export function beyond(from: Point, through: Point, yards: number): Point {
  const length = distXZ(from, through) || 1;
  const past = (length + yards) / length;
  return { x: from.x + (through.x - from.x) * past, z: from.z + (through.z - from.z) * past };
}
