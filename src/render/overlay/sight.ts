// Who is hidden behind houses and hills: he has no plate, and can't be pointed at.
import { Vector3 } from 'three';
import { activeWorld } from '../../game/content/activeWorld';
import { isInstanceSpace } from '../../game/content/instances/space';
import { type DecorKey, decorModels } from '../../game/content/models/decor';
import type { Point, Pos } from '../../game/content/shared/geometry';
import { lerp } from '../../game/content/shared/numbers';
import { groundHeight } from '../../game/content/terrain/height';
import type { FullTownProps } from '../../game/content/zones/assembly';
import { type Collider, colliderOverlaps, colliderTopAt } from '../../game/sim/movement/collider';
import { collisionWorldFor } from '../../game/sim/movement/colliders';
import { isFadedAt, segmentRectEntry } from '../dressing/occluder';
import type { EntityView } from '../entityView';
import type { Frame } from '../stage';

// Yards.
const STEP = 0.6;
/** What is drawn reaches a little beyond a thin body, and doesn't fill the corners of a bulky one. */
const MARGIN = { thin: 0.15, bulky: -0.5 };
/** Half the depth from which on a body is bulky. */
const BULKY = 1;
/** Posts and trunks hide nobody for long; their half width is less than this. */
const SLENDER = 0.9;
/** What the owner leans on doesn't hide him. */
const OWN_ROOM = 0.8;
const GROUND_EVERY = 4; // steps
const FACE_SHARE = 0.88; // of the way from the feet to the crown

interface Roof {
  /** What stands there unless the land has its own. */
  model: DecorKey;
  /** The share of its radius that the roof covers. */
  breadth: number;
}

/**
 * For the rules a well ends at its rim, and a stall at its counter. For the eye each has a roof from this height to its top,
 * if it is as high as that.
 */
const ROOF_FROM = 2;
const WELL_ROOF: Roof = { model: 'well', breadth: 1 };
const STALL_ROOF: Roof = { model: 'stall', breadth: 0.5 };

function passesRoof(
  seed: number,
  { x, z, r, height: top, model }: FullTownProps['wells'][number],
  { breadth, model: usual }: Roof,
  from: Pos,
  to: Pos,
): boolean {
  const dx = to.x - from.x;
  const dz = to.z - from.z;
  const share = ((x - from.x) * dx + (z - from.z) * dz) / (dx ** 2 + dz ** 2);
  if (!(share > 0 && share < 1)) return false;
  if (Math.hypot(from.x + dx * share - x, from.z + dz * share - z) > r * breadth) return false;
  const height = lerp(from.y, to.y, share) - groundHeight(x, z, seed);
  return height > ROOF_FROM && height < (top ?? decorModels[model ?? usual].size[1]) && !isFadedAt(x, z);
}

/** Indoors all that stands between the camera and the hero opens, as does a wall that one looks through from behind. */
const opensFor = (hero: Point, eye: Point, body: Collider): boolean =>
  isInstanceSpace(body.x) && segmentRectEntry(body, hero.x, hero.z, eye.x, eye.z) <= 1;

function covers(body: Collider, x: number, y: number, z: number): boolean {
  if (body.cameraTopY <= y || Math.max(body.hw, body.hd) < SLENDER) return false;
  const margin = Math.min(body.hw, body.hd) < BULKY ? MARGIN.thin : MARGIN.bulky;
  return colliderOverlaps(body, x, z, margin) && (!body.topSlope || colliderTopAt(body, x, z) > y);
}

/** What has turned see-through for the `hero` hides nobody. */
export function isSightBlocked(seed: number, from: Pos, to: Pos, hero: Point = from): boolean {
  const { wells, stalls } = activeWorld().props;
  for (const well of wells) if (passesRoof(seed, well, WELL_ROOF, from, to)) return true;
  for (const stall of stalls) if (passesRoof(seed, stall, STALL_ROOF, from, to)) return true;
  const world = collisionWorldFor(seed);
  const length = Math.hypot(to.x - from.x, to.z - from.z);
  for (let step = 1; step * STEP < length - OWN_ROOM; step++) {
    const share = (step * STEP) / length;
    const x = lerp(from.x, to.x, share);
    const y = lerp(from.y, to.y, share);
    const z = lerp(from.z, to.z, share);
    if (step % GROUND_EVERY === 0 && groundHeight(x, z, seed) > y) return true;
    for (const body of world.builtAt(x, z)) {
      if (!covers(body, x, y, z) || isFadedAt(body.x, body.z) || opensFor(hero, from, body)) continue;
      // A hut that somebody is sent to stands where it is itself.
      if (!colliderOverlaps(body, to.x, to.z, 0)) return true;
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
    return isSightBlocked(this.seed, this.eye, point, this.subject);
  }

  /** Whether his face can't be seen, nor the point of him that is asked for. */
  hides({ group, drawnHeight, entity }: EntityView, point?: Pos): boolean {
    face.copy(group.position).y += FACE_SHARE * drawnHeight * entity.scale;
    return this.isBlocked(face) && (!point || this.isBlocked(point));
  }
}
