// A delver on the floors of a rift: he goes round what burns, what rolls and what slides.
import { buildRiftFloor } from '../../../src/game/content/instances/rifts/buildRiftFloor';
import { isOnIce } from '../../../src/game/content/instances/rifts/iceSlide';
import type { RiftFloor } from '../../../src/game/content/instances/rifts/riftFloor';
import { riftPoolAt } from '../../../src/game/content/instances/rifts/riftInterior';
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { emptyMoveInput } from '../../../src/game/content/shared/moveInput';
import { Wader } from '../delves/wader';
import { wayOffIce } from './iceWays';

const ROLLER_BERTH = 1.2; // yards
const POOL_BERTH = 0.7;

/**
 * Sees to it that his walking and his judgement of the ground take account of the floor he is on.
 * Points come in and go out in the world's frame; the floor's own shapes need local first.
 */
export class RiftWalker extends Wader {
  private floor: RiftFloor | null = null;
  private floorKey = '';

  /** The floor that he stands on, as any client builds it. */
  get riftFloor(): RiftFloor | null {
    const { riftFloor: state } = this.seat;
    const key = state ? `${state.instanceId}:${state.floorIndex}` : '';
    // The floor is read at every step and for every point judged, so it is built again only when
    // the instance or the floor index changes. Off a rift the key is blank and the floor null.
    if (key !== this.floorKey) {
      this.floorKey = key;
      this.floor = state && buildRiftFloor(state.seed, state.baseLevel, state.floorIndex, state.upgrade);
    }
    return this.floor;
  }

  /** From the floor's own frame into the world's. */
  place({ x, z }: Point): Point {
    const origin = this.seat.riftFloor?.origin ?? { x: 0, z: 0 };
    return { x: origin.x + x, z: origin.z + z };
  }

  /**
   * Undoes place: with the origin at x 1000, z 200, the world's 1003, 210 becomes 3, 10. Without a
   * floor both leave a point as it is.
   */
  local({ x, z }: Point): Point {
    const origin = this.seat.riftFloor?.origin ?? { x: 0, z: 0 };
    return { x: x - origin.x, z: z - origin.z };
  }

  /** On the ice he lets himself slide, until he is off it. */
  override walk(goal: Point, reach: number): boolean {
    const { me, seat, riftFloor } = this;
    const ice = riftFloor?.iceZone;
    const at = this.local(me.pos);
    // On the ice the goal is set aside unless it is already within reach; the way to firm ground
    // comes first.
    if (!ice || !isOnIce(ice, at) || distXZ(me.pos, goal) <= reach) return super.walk(goal, reach);
    const { x, z } = wayOffIce(ice, at);
    // Forward is pressed only to start a slide, and let go while one lasts.
    seat.setMoveInput({ ...emptyMoveInput(), forward: !me.riftSliding }, Math.atan2(x, z));
    return false;
  }

  protected override get watchesHisStep(): boolean {
    return this.riftFloor !== null;
  }

  override depthAt(point: Point): 'dry' | 'shallow' | 'deep' {
    const floor = this.riftFloor;
    if (!floor) return 'dry';
    const at = this.local(point);
    // Widened by the berth on both axes. A round pool has only r, so 3 yards become 3.7.
    const pools = floor.hazards.map((pool) => ({
      ...pool,
      rx: (pool.rx ?? pool.r) + POOL_BERTH,
      rz: (pool.rz ?? pool.r) + POOL_BERTH,
    }));
    if (riftPoolAt(pools, at.x, at.z) || (floor.iceZone && isOnIce(floor.iceZone, at))) return 'deep';
    // The whole lane of a roller is closed, wherever it is just now: with r at 1, that is 2.2
    // yards to either side and two beyond each end.
    const rolls = floor.rollers.some(
      ({ x, z0, z1, r }) => Math.abs(at.x - x) < r + ROLLER_BERTH && at.z > z0 - r - 1 && at.z < z1 + r + 1,
    );
    return rolls ? 'deep' : 'dry';
  }
}
