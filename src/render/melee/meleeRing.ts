// Creatures all run at the same point, and would end in one body behind the hero's back. Only their drawn bodies
// are fanned out round him, each at its true distance; the rules never hear of it.
import type { Id } from '../../game/content/shared/constants';
import { angleToward, distXZ, type Point, wrapAngle } from '../../game/content/shared/geometry';
import { FULL_TURN, followShare } from '../../game/content/shared/numbers';

// Yards.
const RING_RANGE = 14;
const ELBOW_ROOM = 1.1;
/** Of two attackers, one this much farther out stands behind the other, not in it. */
const SECOND_ROW = 2.5;
/** Well within the reach of looting, so that a corpse can be looted where it is seen. */
const FARTHEST_ASIDE = 3;
const SIDESTEP_SPEED = 4; // a second
/**
 * Within this range the hero hides what stands behind him, as far as this to each side of the camera's line: from its usual
 * height one looks over his head at the ground 7.4 yards beyond.
 */
const BLIND = { range: 7.4, yards: 1.3, nearShare: 0.75 };
/** Radians between the places that it may choose from. */
const SHIFT_STEP = 0.06;
/** What a place costs, counted in radians from the true one. A change costs too, or two who jostle would keep swapping sides. */
const COST = { change: 0.6, shieldSide: 0.1, overlap: 8 };
const FOLLOW_RATE = 9;

/** A body that may be drawn beside its true place. */
export class RingPlace {
  /** From the true place to the drawn one. */
  readonly offset: Point = { x: 0, z: 0 };
  /** Radians that it must turn to face its foe from there. */
  turn = 0;
  foeId: Id | null = null;
  readonly foe: Point = { x: 0, z: 0 };
  // As seen from the foe.
  bearing = 0;
  distance = 0;
  /** Radians round the foe. */
  shift = 0;
  halfWidth = 0;

  /** Walks toward where the ring wants it, or home when it is in none. */
  step(dt: number): void {
    const { offset, bearing, distance, shift } = this;
    const ringed = this.foeId !== null;
    const dx = (ringed ? distance * (Math.sin(bearing + shift) - Math.sin(bearing)) : 0) - offset.x;
    const dz = (ringed ? distance * (Math.cos(bearing + shift) - Math.cos(bearing)) : 0) - offset.z;
    const left = Math.hypot(dx, dz);
    const share = left < 0.005 ? 1 : Math.min(followShare(FOLLOW_RATE, dt), (SIDESTEP_SPEED * dt) / left);
    offset.x += dx * share;
    offset.z += dz * share;
    const drawn = Math.atan2(distance * Math.sin(bearing) + offset.x, distance * Math.cos(bearing) + offset.z);
    this.turn = ringed ? wrapAngle(drawn - bearing) : 0;
    if (!ringed) this.shift = 0;
    this.foeId = null;
  }
}

export class MeleeRing {
  private readonly places: RingPlace[] = [];
  /** The camera's direction when somebody last moved: looking round must not push anybody about. */
  private sightLine = 0;
  private stirred = false;

  /** Each frame, for every creature that is after somebody. */
  join(place: RingPlace, at: Point, halfWidth: number, foeId: Id, foe: Point): void {
    const distance = distXZ(at, foe);
    if (distance > RING_RANGE || distance < 0.1) return;
    this.stirred ||= Math.abs(distance - place.distance) > 0.001 || distXZ(foe, place.foe) > 0.001;
    place.foeId = foeId;
    place.foe.x = foe.x;
    place.foe.z = foe.z;
    place.bearing = angleToward(foe, at);
    place.distance = distance;
    place.halfWidth = halfWidth;
    this.places.push(place);
  }

  /** Settles all who have joined since the last call, one after the other. The hero's `target` chooses first. */
  arrange(heroId: Id, target: RingPlace | undefined, cameraYaw: number): void {
    const { places } = this;
    if (this.stirred) this.sightLine = cameraYaw;
    const first = target ? places.indexOf(target) : -1;
    if (target && first > 0) places.copyWithin(1, 0, first)[0] = target;
    for (let turn = 0; turn < places.length; turn++) {
      const place = places[turn];
      const steps = Math.floor((2 * Math.asin(Math.min(1, FARTHEST_ASIDE / (2 * place.distance)))) / SHIFT_STEP);
      let best = 0;
      let leastCost = Infinity;
      for (let step = -steps; step <= steps; step++) {
        const shift = step * SHIFT_STEP;
        const hidden = place.foeId === heroId ? this.hiddenBy(place, shift) : 0;
        const walked =
          Math.abs(shift) + COST.change * Math.abs(shift - place.shift) + (shift > 0 ? COST.shieldSide : 0);
        const cost = walked + COST.overlap * (hidden + this.crowdedBy(turn, shift));
        if (cost >= leastCost) continue;
        leastCost = cost;
        best = shift;
      }
      place.shift = best;
    }
    places.length = 0;
    this.stirred = false;
  }

  /** Radians by which it would stand too near the camera's line through the hero. */
  private hiddenBy({ bearing, distance }: RingPlace, shift: number): number {
    if (distance > BLIND.range) return 0;
    const blind = Math.asin(Math.min(0.75, BLIND.yards / distance));
    const off = Math.abs(wrapAngle(bearing + shift - this.sightLine));
    // On the camera's side it is the hero who would be hidden, by every leap at him.
    return Math.max(0, blind - off, BLIND.nearShare * blind - (Math.PI - off));
  }

  /** How badly it would stand in those who chose before it. A deep overlap weighs more, so a throng shares what room there is. */
  private crowdedBy(turn: number, shift: number): number {
    const place = this.places[turn];
    let overlap = 0;
    for (let before = 0; before < turn; before++) {
      const other = this.places[before];
      if (other.foeId !== place.foeId || Math.abs(other.distance - place.distance) > SECOND_ROW) continue;
      const room = (place.halfWidth + other.halfWidth + ELBOW_ROOM) / Math.min(place.distance, other.distance);
      const lacking =
        Math.min(room, FULL_TURN / 6) - Math.abs(wrapAngle(place.bearing + shift - other.bearing - other.shift));
      if (lacking > 0) overlap += lacking * (1 + 2 * lacking);
    }
    return overlap;
  }
}
