// What the lords of the rifts ask for beside strength: nobody may stand where their zones burn out.
import type { Point } from '../../../src/game/content/shared/geometry';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { ComingBlow } from '../dungeons/comingBlows';
import type { Delver } from '../dungeons/delver';
import { Tactics } from '../dungeons/tactics';
import type { RiftWalker } from './riftWalker';

export class RiftTactics extends Tactics {
  constructor(
    private readonly walkers: readonly RiftWalker[],
    private readonly ignoresZones = false,
  ) {
    super(walkers);
  }

  protected override comingBlows(enemies: readonly Entity[]): ComingBlow[] {
    const { time } = this;
    const zones = this.ignoresZones ? [] : this.walkers[0].seat.riftBossDeathZones();
    const deadly = zones.map(({ x, z, radius: reach, remaining, total }) => ({
      x,
      z,
      reach,
      since: time - total + remaining,
      until: time + remaining,
    }));
    return [...deadly, ...super.comingBlows(enemies)];
  }

  protected override isUnsafe(member: Delver, point: Point): boolean {
    const walker = this.walkers.find((each) => each === member);
    return super.isUnsafe(member, point) || walker?.depthAt(point) === 'deep';
  }

  /** Out of a zone the tank fights on from its rim. */
  override fight(enemies: readonly Entity[]): void {
    if (enemies.length > 0) super.fight(enemies);
  }
}
