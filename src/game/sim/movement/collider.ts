// One static obstacle, and how a body (a circle) meets it.
import type { CollisionShape, Point, TopSlope } from '../../content/shared/geometry';

const TINY = 1e-9;

/** A `CollisionShape` made ready for many questions: one layout for boxes and circles, the turn worked out once. */
export class Collider {
  readonly x: number;
  readonly z: number;
  readonly round: boolean;
  /** Half extents in its own frame; both are the radius of a circle. */
  readonly hw: number;
  readonly hd: number;
  readonly rot: number;
  readonly cos: number;
  readonly sin: number;
  /** Half extents along the world's axes. */
  readonly reachX: number;
  readonly reachZ: number;
  readonly moveTopY: number;
  readonly cameraTopY: number;
  readonly standable: boolean;
  readonly raisedGround: boolean;
  readonly topSlope: TopSlope | undefined;
  /** The last box query that listed it. */
  stamp = 0;

  /** A fence stops feet but not a jump. */
  constructor(
    shape: CollisionShape,
    readonly fence = false,
  ) {
    const box = shape.type === 'obb' ? shape : { hw: shape.r, hd: shape.r, rot: 0 };
    this.x = shape.x;
    this.z = shape.z;
    this.round = shape.type === 'circle';
    this.hw = box.hw;
    this.hd = box.hd;
    this.rot = box.rot;
    this.cos = Math.cos(box.rot);
    this.sin = Math.sin(box.rot);
    this.reachX = Math.abs(this.cos) * box.hw + Math.abs(this.sin) * box.hd;
    this.reachZ = Math.abs(this.sin) * box.hw + Math.abs(this.cos) * box.hd;
    this.moveTopY = shape.moveTopY ?? Infinity;
    this.cameraTopY = shape.cameraTopY ?? Infinity;
    this.standable = shape.standable === true && shape.moveTopY !== undefined;
    this.raisedGround = shape.raisedGround === true;
    this.topSlope = shape.topSlope;
  }

  localX(x: number, z: number): number {
    return (x - this.x) * this.cos - (z - this.z) * this.sin;
  }

  localZ(x: number, z: number): number {
    return (x - this.x) * this.sin + (z - this.z) * this.cos;
  }
}

/** The normal points from the collider to the body. Sweeps fill `t`, the share of the move; overlaps fill `depth`. */
export interface Contact {
  nx: number;
  nz: number;
  t: number;
  depth: number;
}

export function colliderTopAt(collider: Collider, x: number, z: number): number {
  const roof = collider.topSlope;
  if (!roof) return collider.moveTopY;
  const lx = collider.localX(x, z);
  const lz = collider.localZ(x, z);
  const cone = roof.kind === 'cone' || collider.round;
  const fromRidge = cone ? Math.sqrt(lx * lx + lz * lz) : Math.abs(roof.axis === 'z' ? lx : lz);
  return Math.max(roof.eaveY, collider.moveTopY - fromRidge * roof.pitch);
}

export function colliderOverlaps(collider: Collider, x: number, z: number, radius: number): boolean {
  const lx = collider.localX(x, z);
  const lz = collider.localZ(x, z);
  const reach = collider.hw + radius;
  if (collider.round) return lx * lx + lz * lz < reach * reach;
  return Math.abs(lx) < reach && Math.abs(lz) < collider.hd + radius;
}

/** Moves `point` out by the shortest way; false when it was clear. */
export function colliderPushOut(collider: Collider, point: Point, radius: number): boolean {
  if (!colliderOverlaps(collider, point.x, point.z, radius)) return false;
  let lx = collider.localX(point.x, point.z);
  let lz = collider.localZ(point.x, point.z);
  const halfX = collider.hw + radius;
  const halfZ = collider.hd + radius;
  if (collider.round) {
    const distance = Math.sqrt(lx * lx + lz * lz);
    lx = distance < 1e-6 ? halfX : (lx / distance) * halfX;
    lz = distance < 1e-6 ? 0 : (lz / distance) * halfX;
  } else if (halfX - Math.abs(lx) < halfZ - Math.abs(lz)) lx = lx < 0 ? -halfX : halfX;
  else lz = lz < 0 ? -halfZ : halfZ;
  point.x = collider.x + lx * collider.cos + lz * collider.sin;
  point.z = collider.z - lx * collider.sin + lz * collider.cos;
  return true;
}

function setNormal(contact: Contact, collider: Collider, localX: number, localZ: number): true {
  contact.nx = localX * collider.cos + localZ * collider.sin;
  contact.nz = localZ * collider.cos - localX * collider.sin;
  return true;
}

const side = (value: number) => (value < 0 ? -1 : 1);

/** Corners are round here, as in the sweep: else a body that slides round one would be thrown off it. */
export function colliderPenetration(collider: Collider, x: number, z: number, radius: number, out: Contact): boolean {
  const lx = collider.localX(x, z);
  const lz = collider.localZ(x, z);
  const pastX = Math.abs(lx) - (collider.round ? 0 : collider.hw);
  const pastZ = Math.abs(lz) - (collider.round ? 0 : collider.hd);
  if (collider.round || (pastX > 0 && pastZ > 0)) {
    const distance = Math.sqrt(pastX * pastX + pastZ * pastZ);
    out.depth = radius + (collider.round ? collider.hw : 0) - distance;
    if (out.depth <= 0) return false;
    if (distance < TINY) return setNormal(out, collider, 1, 0);
    return setNormal(out, collider, (side(lx) * pastX) / distance, (side(lz) * pastZ) / distance);
  }
  out.depth = radius - Math.max(pastX, pastZ);
  if (out.depth <= 0) return false;
  return pastX >= pastZ ? setNormal(out, collider, side(lx), 0) : setNormal(out, collider, 0, side(lz));
}

/** A point at (x, z) moves by (dx, dz): does it meet the circle of `radius` around (cx, cz)? */
export function sweepCircleToCircle(
  x: number,
  z: number,
  dx: number,
  dz: number,
  cx: number,
  cz: number,
  radius: number,
  hit: Contact,
): boolean {
  const ox = x - cx;
  const oz = z - cz;
  const gap = ox * ox + oz * oz - radius * radius;
  let t = 0;
  if (gap > 0) {
    const lengthSq = dx * dx + dz * dz;
    const approach = ox * dx + oz * dz;
    const discriminant = approach * approach - lengthSq * gap;
    if (approach >= 0 || discriminant < 0) return false;
    t = (-approach - Math.sqrt(discriminant)) / lengthSq;
    if (t > 1) return false;
  }
  const nx = ox + dx * t;
  const nz = oz + dz * t;
  const length = Math.sqrt(nx * nx + nz * nz);
  hit.t = t;
  hit.nx = length > TINY ? nx / length : 1;
  hit.nz = length > TINY ? nz / length : 0;
  return true;
}

export function sweepCircleToCollider(
  collider: Collider,
  x: number,
  z: number,
  dx: number,
  dz: number,
  radius: number,
  hit: Contact,
): boolean {
  const { hw, hd, cos, sin } = collider;
  if (collider.round) return sweepCircleToCircle(x, z, dx, dz, collider.x, collider.z, hw + radius, hit);
  const lx = collider.localX(x, z);
  const lz = collider.localZ(x, z);
  const ldx = dx * cos - dz * sin;
  const ldz = dx * sin + dz * cos;

  // The box widened by the body is two slabs; the path must be inside both at once.
  const enterX = slabEntry(lx, ldx, hw + radius);
  const enterZ = slabEntry(lz, ldz, hd + radius);
  const enter = Math.max(0, enterX, enterZ);
  if (enter > 1 || enter > -slabEntry(lx, -ldx, hw + radius) || enter > -slabEntry(lz, -ldz, hd + radius)) return false;

  const atX = lx + ldx * enter;
  const atZ = lz + ldz * enter;
  if (Math.abs(atX) > hw && Math.abs(atZ) > hd) {
    if (!sweepCircleToCircle(lx, lz, ldx, ldz, side(atX) * hw, side(atZ) * hd, radius, hit)) return false;
    return setNormal(hit, collider, hit.nx, hit.nz);
  }
  hit.t = enter;
  const throughX = Math.abs(atX) - hw >= Math.abs(atZ) - hd;
  return throughX ? setNormal(hit, collider, side(atX), 0) : setNormal(hit, collider, 0, side(atZ));
}

/** When a coordinate moving by `step` enters −half … half. Run backwards and negated it tells when it leaves. */
function slabEntry(at: number, step: number, half: number): number {
  if (Math.abs(step) < TINY) return Math.abs(at) < half ? -Infinity : Infinity;
  return (-side(step) * half - at) / step;
}
