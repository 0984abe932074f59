// The rules let a blow land from some yards off. The drawn body turns to its foe, leaps over what its clip doesn't reach,
// and bends down to what is low.
import { Vector3 } from 'three';
import { BLOW_SHARE } from '../../game/content/models/blows';
import { angleToward, distXZ, type Point, type Pos, wrapAngle } from '../../game/content/shared/geometry';
import { clamp, followShare, smoothstep } from '../../game/content/shared/numbers';
import type { EntityView } from '../entityView';

/** Shares of the attack clip in which the body goes forward, and comes back. */
const LEAP = { from: 0.2, to: BLOW_SHARE - 0.02 };
const RETURN = { from: 0.62, to: 0.98 };
// Yards.
const LONGEST_LUNGE = 3;
const FACING_RANGE = 8;
/** A blow goes this far into the body, or it would seem to stop at the fur. */
const BITE = 0.22;
/** Yards of height for each yard of lunge: a long one is a leap, not a slide. */
const HOP = 0.13;
/** Shares of a body's height: where its blows land, and where it is best struck. */
const HEIGHTS = { blow: 0.62, mark: 0.58 };
const DEEPEST_STOOP = 0.5; // radians
/** Radians. Turned further from his foe than this, a fighter means to look elsewhere. */
const WIDEST_AIM = 1.4;
const AIM_RATE = 12;
/** How fast a lunge is taken back when its clip is cut short. */
const RECOVERY_RATE = 14;
/** Of a body that is thrown back: how long it flies, and how high for each yard. */
const FLIGHT = { seconds: 0.4, rise: 0.4 };

const UP = new Vector3(0, 1, 0);
const foeAt = new Vector3();

/** Yards from a body's middle to its skin, on the side that `from` sees. */
export function girthToward({ group, visual, liveScale }: EntityView, from: Point): number {
  if (!visual) return 0;
  const { front, back, side } = visual.outline;
  const bearing = angleToward(group.position, from) - group.rotation.y - visual.root.rotation.y;
  const ahead = Math.cos(bearing);
  return liveScale / Math.hypot(ahead / (ahead > 0 ? front : back), Math.sin(bearing) / side);
}

/** Moves and turns a body within its view, so that camera and nameplate stay calm. */
export class Footwork {
  /** From the view's place to the body's, in the world. */
  readonly offset = new Vector3();
  /** How much higher the ground is there. What else the offset rises is air. */
  footing = 0;
  /** Whom its latest blow is meant for. */
  victim: EntityView | null = null;
  /** Yards above the ground. It is asked for anew in each frame, so that nobody is left hanging in the air. */
  hover = 0;
  private aim = 0;
  private yards = 0;
  private stoop = 0;
  /** Where the slain lies from the place of his fall, and for how long he has been on the way there. */
  private readonly thrown = new Vector3();
  private thrownFor = Infinity;

  throwBack(way: Pos): void {
    this.thrown.copy(way);
    this.thrownFor = 0;
  }

  /** `target` is whom the body faces between its blows. */
  step(view: EntityView, target: EntityView | undefined, dt: number): void {
    const { group, visual, motion, liveScale } = view;
    if (!visual) return;
    const share = visual.animator.strikeShare;
    if (share === null) this.victim = null;
    const { victim, offset } = this;
    const foe = victim ?? (motion.moving || motion.dead ? undefined : target);
    let lift = this.hover;
    this.hover = 0;
    if (!motion.dead) this.thrownFor = Infinity;
    const isThrown = this.thrownFor < Infinity;
    if (!foe && this.aim === 0 && this.yards === 0 && this.stoop === 0 && offset.y === lift && !isThrown) return;
    this.footing = 0;

    const near =
      foe !== undefined && distXZ(group.position, foe.group.position) <= FACING_RANGE * Math.max(1, liveScale);
    const bearing = near ? wrapAngle(angleToward(group.position, foe.group.position) - group.rotation.y) : 0;
    const aim = victim || Math.abs(bearing) <= WIDEST_AIM ? bearing : 0;
    // A corpse lies as it fell.
    if (!motion.dead)
      this.aim = Math.abs(aim - this.aim) < 0.002 ? aim : this.aim + (aim - this.aim) * followShare(AIM_RATE, dt);

    if (victim && near && share !== null && !motion.mounted) {
      foeAt.addVectors(victim.group.position, victim.footwork.offset);
      const reach = visual.strikeReach * liveScale + girthToward(victim, group.position) - BITE;
      const gap = clamp(distXZ(group.position, foeAt) - reach, 0, LONGEST_LUNGE);
      const out = smoothstep(LEAP.from, LEAP.to, share);
      const back = smoothstep(RETURN.from, RETURN.to, share);
      this.yards = gap * (out - back);
      lift += HOP * gap * (Math.sin(Math.PI * out) + 0.5 * Math.sin(Math.PI * back));
      const drop = HEIGHTS.blow * view.height * liveScale - HEIGHTS.mark * victim.height * victim.liveScale;
      this.stoop = clamp(Math.atan2(drop, visual.strikeReach * liveScale), 0, DEEPEST_STOOP) * (out - back);
      // On a slope the leap ends as high as its foe stands.
      this.footing = ((victim.group.position.y - group.position.y) * this.yards) / Math.max(1, gap + reach);
      lift += this.footing;
    } else {
      const left = this.yards + this.stoop < 0.01 ? 0 : 1 - followShare(RECOVERY_RATE, dt);
      this.yards *= left;
      this.stoop *= left;
    }
    visual.stoop(this.stoop);

    const heading = group.rotation.y + this.aim;
    offset.set(Math.sin(heading) * this.yards, lift, Math.cos(heading) * this.yards);
    if (isThrown) {
      const { thrown } = this;
      this.thrownFor += dt;
      const way = Math.min(1, this.thrownFor / FLIGHT.seconds);
      const share = 1 - (1 - way) ** 2;
      offset.addScaledVector(thrown, share);
      this.footing = thrown.y * share;
      offset.y += FLIGHT.rise * Math.hypot(thrown.x, thrown.z) * Math.sin(Math.PI * way);
    }
    visual.root.position.copy(offset).applyAxisAngle(UP, -group.rotation.y).divideScalar(liveScale);
    if (visual.root.rotation.y !== this.aim) visual.root.rotation.y = this.aim;
  }
}
