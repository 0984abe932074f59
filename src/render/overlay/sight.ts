// Who is hidden behind houses and hills: he has no plate, and can't be pointed at.
import { Vector3 } from 'three';
import { activeWorld } from '../../game/content/activeWorld';
import type { Pos } from '../../game/content/shared/geometry';
import { lerp } from '../../game/content/shared/numbers';
import { groundHeight } from '../../game/content/terrain/height';
import { type Collider, colliderOverlaps, colliderTopAt } from '../../game/sim/movement/collider';
import { collisionWorldFor } from '../../game/sim/movement/colliders';
import { blocksView } from '../dressing/occluder';
import type { EntityView } from '../entityView';
import type { Frame } from '../stage';

// Yards.
const STEP = 0.6;
/** Roofs stand out over their walls. */
const EAVES = 0.15;
/** Posts and trunks hide nobody for long; their half width is less than this. */
const SLENDER = 0.9;
/** What the owner leans on doesn't hide him. */
const OWN_ROOM = 0.8;
const GROUND_EVERY = 4; // steps
const FACE_SHARE = 0.88; // of the way from the feet to the crown

/** For the rules a well ends at its rim. For the eye it has a roof, between these heights. */
const WELL_ROOF = { low: 2, high: 3.3 };

function passesWellRoof(seed: number, from: Pos, to: Pos, length: number): boolean {
  for (const { x, z, r } of activeWorld().props.wells) {
    const share = ((x - from.x) * (to.x - from.x) + (z - from.z) * (to.z - from.z)) / length ** 2;
    if (
      !(share > 0 && share < 1) ||
      Math.hypot(lerp(from.x, to.x, share) - x, lerp(from.z, to.z, share) - z) > r + EAVES
    )
      continue;
    const height = lerp(from.y, to.y, share) - groundHeight(x, z, seed);
    if (height > WELL_ROOF.low && height < WELL_ROOF.high) return true;
  }
  return false;
}

/** `isFaint` names what turns see-through, and then hides nobody. */
export function isSightBlocked(
  seed: number,
  from: Pos,
  to: Pos,
  isFaint: (body: Collider) => boolean = () => false,
): boolean {
  const world = collisionWorldFor(seed);
  const length = Math.hypot(to.x - from.x, to.z - from.z);
  if (passesWellRoof(seed, from, to, length)) return true;
  for (let step = 1; step * STEP < length - OWN_ROOM; step++) {
    const share = (step * STEP) / length;
    const x = lerp(from.x, to.x, share);
    const y = lerp(from.y, to.y, share);
    const z = lerp(from.z, to.z, share);
    if (step % GROUND_EVERY === 0 && groundHeight(x, z, seed) > y) return true;
    for (const body of world.builtAt(x, z)) {
      if (body.cameraTopY <= y || Math.max(body.hw, body.hd) < SLENDER || !colliderOverlaps(body, x, z, EAVES))
        continue;
      // A hut that somebody is sent to stands where it is itself.
      if (colliderOverlaps(body, to.x, to.z, 0)) continue;
      if ((!body.topSlope || colliderTopAt(body, x, z) > y) && !isFaint(body)) return true;
    }
  }
  return false;
}

const face = new Vector3();

export class Sight {
  private readonly eye = new Vector3();
  private readonly subject = new Vector3();

  constructor(private readonly seed: number) {}

  update({ eye, subject }: Frame): void {
    this.eye.copy(eye);
    this.subject.copy(subject);
  }

  isBlocked(point: Pos): boolean {
    return isSightBlocked(this.seed, this.eye, point, this.isFaint);
  }

  /** As the houses themselves judge it: they stand before the hero, or close to the lens. */
  private readonly isFaint = ({ x, z, hw, hd, sin, cos, cameraTopY }: Collider): boolean =>
    blocksView({ x, z, hw, hd, rot: Math.atan2(sin, cos) }, cameraTopY, this.eye, this.subject);

  /** Whether his face can't be seen, nor the point of him that is asked for. */
  hides({ group, drawnHeight, entity }: EntityView, point?: Pos): boolean {
    face.copy(group.position).y += FACE_SHARE * drawnHeight * entity.scale;
    return this.isBlocked(face) && (!point || this.isBlocked(point));
  }
}
