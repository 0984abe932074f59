// Who is hidden behind houses and hills: he has no plate, and can't be pointed at.
import { Vector3 } from 'three';
import { activeWorld } from '../../game/content/activeWorld';
import { isInstanceSpace } from '../../game/content/instances/space';
import { decorModels } from '../../game/content/models/decor';
import type { Point, Pos } from '../../game/content/shared/geometry';
import { lerp } from '../../game/content/shared/numbers';
import { oncePer } from '../../game/content/terrain/cellIndex';
import { groundHeight } from '../../game/content/terrain/height';
import { STALL_RADIUS, WELL_RADIUS } from '../../game/content/towns/villagePieces';
import type { WorldAssembly } from '../../game/content/zones/assembly';
import { type Collider, colliderOverlaps, colliderTopAt } from '../../game/sim/movement/collider';
import { collisionWorldFor } from '../../game/sim/movement/colliders';
import { isInSightHole } from '../dressing/merging/sightHole';
import { type Footprint, isFadedAt, segmentRectEntry } from '../dressing/occluder';
import type { EntityView } from '../entityView';
import type { Frame } from '../stage';

// Yards.
const STEP = 0.6;
/** What is drawn reaches a little beyond a wall, and doesn't fill the corners of a bulky body. */
const MARGIN = { thin: 0.15, post: 0, bulky: -0.5 };
/** Half the depth from which on a body is bulky. */
const BULKY = 1;
/** Posts and trunks hide nobody for long; their half width is less than this. */
const SLENDER = 0.9;
/** What the owner leans on doesn't hide him. */
const OWN_ROOM = 0.8;
const GROUND_EVERY = 4; // steps
const FACE_SHARE = 0.88; // of the way from the feet to the crown

/** For the rules a well ends at its rim, and a stall at its counter. For the eye each has a roof, between two heights. */
interface Roof extends Footprint {
  low: number;
  high: number;
}

const WELL_EAVES = 2; // yards
/** A cloth slopes from the top down to its front: in the middle it is at this share of the height. */
const CLOTH = 0.87;

const roofsOf = oncePer(({ props: { wells, stalls } }: WorldAssembly): Roof[] => [
  ...wells.map(({ x, z, r, height, model = 'well' }) => {
    const high = height ?? (decorModels[model].size[1] * r) / WELL_RADIUS;
    return { x, z, rot: 0, hw: r * Math.SQRT1_2, hd: r * Math.SQRT1_2, low: WELL_EAVES, high };
  }),
  ...stalls.map(({ x, z, rot, r, w, d, height, model = 'stall' }) => {
    const [width, tall, depth] = decorModels[model].size.map((yards) => (yards * r) / STALL_RADIUS);
    const cloth = CLOTH * (height ?? tall);
    return { x, z, rot, hw: (w ?? width) / 2, hd: (d ?? depth) / 2, low: cloth, high: cloth };
  }),
]);

function passesRoof(seed: number, roof: Roof, from: Pos, to: Pos, hero: Pos): boolean {
  const enter = segmentRectEntry(roof, from.x, from.z, to.x, to.z);
  if (enter > 1 || isFadedAt(roof.x, roof.z)) return false;
  const leave = Math.max(enter, 1 - segmentRectEntry(roof, to.x, to.z, from.x, from.z));
  const ground = groundHeight(roof.x, roof.z, seed);
  const [near, far] = [lerp(from.y, to.y, enter) - ground, lerp(from.y, to.y, leave) - ground];
  if (Math.max(near, far) < roof.low || Math.min(near, far) > roof.high) return false;
  const share = (enter + leave) / 2;
  return !isInSightHole(lerp(from.x, to.x, share), lerp(from.y, to.y, share), lerp(from.z, to.z, share), from, hero);
}

/** Indoors all that stands between the camera and the hero opens, as does a wall that one looks through from behind. */
const opensFor = (hero: Point, eye: Point, body: Collider): boolean =>
  isInstanceSpace(body.x) && segmentRectEntry(body, hero.x, hero.z, eye.x, eye.z) <= 1;

function covers(body: Collider, x: number, y: number, z: number): boolean {
  if (body.cameraTopY <= y || Math.max(body.hw, body.hd) < SLENDER) return false;
  const build = Math.min(body.hw, body.hd) >= BULKY ? 'bulky' : body.round ? 'post' : 'thin';
  return colliderOverlaps(body, x, z, MARGIN[build]) && (!body.topSlope || colliderTopAt(body, x, z) > y);
}

/** What has turned see-through for the `hero` hides nobody. */
export function isSightBlocked(seed: number, from: Pos, to: Pos, hero: Pos = from): boolean {
  for (const roof of roofsOf(activeWorld())) if (passesRoof(seed, roof, from, to, hero)) return true;
  const world = collisionWorldFor(seed);
  const length = Math.hypot(to.x - from.x, to.z - from.z);
  for (let step = 1; step * STEP < length - OWN_ROOM; step++) {
    const share = (step * STEP) / length;
    const x = lerp(from.x, to.x, share);
    const y = lerp(from.y, to.y, share);
    const z = lerp(from.z, to.z, share);
    if (step % GROUND_EVERY === 0 && groundHeight(x, z, seed) > y) return true;
    for (const body of world.builtAt(x, z)) {
      if (!covers(body, x, y, z) || isInSightHole(x, y, z, from, hero)) continue;
      if (isFadedAt(body.x, body.z) || opensFor(hero, from, body)) continue;
      // A hut that somebody is sent to stands where it is itself. Who is on a roof may be behind its ridge.
      if (!colliderOverlaps(body, to.x, to.z, 0) || colliderTopAt(body, to.x, to.z) < to.y) return true;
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

  /** Whether his face can't be seen, nor the point of him that is asked for. A gate before the camera may have faded. */
  hides({ group, drawnHeight, entity, object }: EntityView, point?: Pos): boolean {
    if (object?.isFaded?.()) return true;
    face.copy(group.position).y += FACE_SHARE * drawnHeight * entity.scale;
    return this.isBlocked(face) && (!point || this.isBlocked(point));
  }
}
