// What a delve's bosses ask for: a hand on a grave, dry feet, and a step aside from whatever is marked or rolls.
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { MOVEMENT } from '../../../src/game/content/shared/movement';
import { FULL_TURN } from '../../../src/game/content/shared/numbers';
import { isBlocked } from '../../../src/game/sim/movement/colliders';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import type { Delver } from '../dungeons/delver';
import { Tactics } from '../dungeons/tactics';
import type { Wader } from './wader';

/** To leave out some of what one should do. */
export interface Neglect {
  graves?: boolean;
  /** He steps out of nothing. */
  marks?: boolean;
  /** He fights a boss from the deepest water near him. */
  water?: boolean;
}

interface Danger extends Point {
  radius: number;
  until: number;
}

const GRAVE_REACH = 5; // yards
const BELL_REACH = 4.5;
const STEPS = 16;

export class DelveTactics extends Tactics {
  private dangers: Danger[] = [];

  constructor(
    protected readonly waders: readonly Wader[],
    private readonly neglect: Neglect = {},
  ) {
    super(waders);
  }

  override notice(event: WorldEvent): void {
    super.notice(event);
    if (event.type !== 'spellfxAt' || !event.duration) return;
    const { x, z, radius = 0, duration } = event;
    this.dangers.push({ x, z, radius, until: this.time + duration });
  }

  override fight(enemies: readonly Entity[]): void {
    this.dangers = this.dangers.filter(({ until }) => until > this.time);
    const caller = enemies.find(({ castingAbility }) => castingAbility === 'raise_dead');
    const [hero] = this.waders.filter(({ me }) => !me.dead);
    const grave = caller && !this.neglect.graves && hero ? nearestGrave(hero) : undefined;
    // The bells only pass: nobody fights them.
    const foes = enemies.filter(({ templateId }) => templateId !== 'tolling_bell');
    if (foes.length === 0) return;
    if (grave && hero.walk(grave.pos, GRAVE_REACH)) hero.seat.delveInteract(grave.id);
    else if (!grave) super.fight(foes);
  }

  protected override act(member: Delver, awake: readonly Entity[], prey: Entity, units: readonly Entity[]): void {
    const isHers = prey.mobBoss || awake.some(({ mobBoss }) => mobBoss);
    const pool = this.neglect.water && isHers && this.waders.find((wader) => wader === member)?.nearestDeepWater();
    if (pool) member.strike(prey, units, pool);
    else super.act(member, awake, prey, units);
  }

  private threatensAt(point: Point, seat: Delver['seat']): boolean {
    if (this.dangers.some((danger) => distXZ(danger, point) < danger.radius + 0.6)) return true;
    for (const unit of seat.entities.values())
      if (unit.templateId === 'tolling_bell' && !unit.dead && distXZ(unit.pos, point) < BELL_REACH) return true;
    return false;
  }

  /** To the nearest place that is neither marked nor wet. */
  protected override stepOut(member: Delver): boolean {
    if (this.neglect.marks) return false;
    const { me, seat } = member;
    const wader = this.waders.find((each) => each === member);
    const isWet = (point: Point) => wader?.depthAt(point) === 'deep';
    if (!this.threatensAt(me.pos, seat) && !isWet(me.pos)) return false;
    for (const yards of [2, 4, 6, 9, 13]) {
      for (let step = 0; step < STEPS; step++) {
        const angle = (step / STEPS) * FULL_TURN;
        const place = { x: me.pos.x + Math.sin(angle) * yards, z: me.pos.z + Math.cos(angle) * yards };
        if (isWet(place) || this.threatensAt(place, seat)) continue;
        if (isBlocked(seat.cfg.seed, place.x, place.z, MOVEMENT.bodyRadius)) continue;
        member.walk(place, 0.3);
        return true;
      }
    }
    return false;
  }
}

function nearestGrave(hero: Wader): Entity | undefined {
  const graves = [...hero.seat.entities.values()].filter(({ templateId }) => templateId === 'delve_cracked_grave');
  return graves.sort((a, b) => hero.distanceTo(a) - hero.distanceTo(b))[0];
}
