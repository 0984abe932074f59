// What the lords of the rifts ask for beside strength: nobody may stand where their zones burn out.
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { MOVEMENT } from '../../../src/game/content/shared/movement';
import { FULL_TURN } from '../../../src/game/content/shared/numbers';
import { isBlocked } from '../../../src/game/sim/movement/colliders';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { Delver } from '../dungeons/delver';
import { Tactics } from '../dungeons/tactics';
import type { RiftWalker } from './riftWalker';

const STEPS = 16;
const CLEAR = 1; // yards beyond a zone's rim

export class RiftTactics extends Tactics {
  constructor(
    private readonly walkers: readonly RiftWalker[],
    private readonly ignoresZones = false,
  ) {
    super(walkers);
  }

  private isDeadly(member: Delver, point: Point): boolean {
    if (this.ignoresZones) return false;
    return member.seat.riftBossDeathZones().some((zone) => distXZ(zone, point) < zone.radius + CLEAR);
  }

  /** The nearest place where nothing burns, now or soon. */
  protected override stepOut(member: Delver): boolean {
    const { me, seat } = member;
    const walker = this.walkers.find((each) => each === member);
    const isHot = (point: Point) => walker?.depthAt(point) === 'deep';
    if (!this.isDeadly(member, me.pos) && !isHot(me.pos)) return super.stepOut(member);
    for (const yards of [2, 4, 6, 8, 10, 12, 15, 19]) {
      for (let step = 0; step < STEPS; step++) {
        const angle = (step / STEPS) * FULL_TURN;
        const place = { x: me.pos.x + Math.sin(angle) * yards, z: me.pos.z + Math.cos(angle) * yards };
        if (this.isDeadly(member, place) || isHot(place)) continue;
        if (isBlocked(seat.cfg.seed, place.x, place.z, MOVEMENT.bodyRadius)) continue;
        member.walk(place, 0.3);
        return true;
      }
    }
    return false;
  }

  /** Out of a zone the tank fights on from its rim. */
  override fight(enemies: readonly Entity[]): void {
    if (enemies.length > 0) super.fight(enemies);
  }
}
