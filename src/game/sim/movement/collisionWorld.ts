// Which obstacles stand where: a grid of cells over the open world and the instances, one for each world and seed.
import { hasCustomTopology } from '../../content/activeWorld';
import { practiceBoards } from '../../content/contests/vcup';
import {
  currentObstacles,
  type InteriorSite,
  interiorSitesNear,
  interiorsRevision,
} from '../../content/instances/interiors';
import { INSTANCE_SPACE_FROM, isInstanceSpace, spaceAt } from '../../content/instances/space';
import type { CollisionShape } from '../../content/shared/geometry';
import { scatterCollider, scatterInBounds } from '../../content/terrain/growth/scatter';
import { solidSpotsIn } from '../../content/terrain/growth/scatterSpots';
import type { RoadsideSite } from '../../content/terrain/roadside';
import { propColliders } from '../../content/towns/propColliders';
import type { BlockerSegment, WorldAssembly } from '../../content/zones/assembly';
import { jumpKinds } from '../../content/zones/thornpeak/stables';
import { Collider } from './collider';

const CELL = 16; // yards
/** An obstacle is listed in every cell this near, so that a body need only ask the cell it stands in. */
const MARGIN = 2;
const LARGEST_DECORATION_REACH = 3;
const DECORATION_CLEARANCE = MARGIN + LARGEST_DECORATION_REACH;
const FENCE_HALF_WIDTH = 0.15;
const BLOCKER_HALF_WIDTH = 0.5;
const NONE: readonly Collider[] = [];
const FIRST_INSTANCE_CELL = Math.floor(INSTANCE_SPACE_FROM / CELL);

const cellOf = (coordinate: number) => Math.floor(coordinate / CELL);
const cellKey = (cx: number, cz: number) => cx * 65536 + cz;
const isInteriorCell = (cx: number) => cx >= FIRST_INSTANCE_CELL && isInstanceSpace(cx * CELL);

/** Fences and the unseen walls of a map are lines; neither hides anything. */
function boxAlong({ x1, z1, x2, z2 }: BlockerSegment, halfWidth: number): CollisionShape {
  const centre = { x: (x1 + x2) / 2, z: (z1 + z2) / 2 };
  const hw = Math.hypot(x2 - x1, z2 - z1) / 2 + halfWidth;
  return { type: 'obb', ...centre, rot: Math.atan2(z1 - z2, x2 - x1), hw, hd: halfWidth, cameraTopY: -Infinity };
}

export class CollisionWorld {
  private readonly builtCells = new Map<number, Collider[]>();
  /** Buildings and decoration together, filled as cells are asked for. */
  private readonly combinedCells = new Map<number, readonly Collider[]>();
  /** By position: a tree that reaches four cells has one body. */
  private readonly decorationBodies = new Map<string, Collider | null>();
  /** Apart from the open world's, since rooms are laid out and cleared away while others play. */
  private readonly interiorCells = new Map<number, readonly Collider[]>();
  private readonly interiorBodies = new WeakMap<InteriorSite, readonly Collider[]>();
  private readonly obstacleBodies = new WeakMap<readonly CollisionShape[], readonly Collider[]>();
  private furnishing = interiorsRevision();
  private stamp = 0;
  roadsideSites: readonly RoadsideSite[] = [];

  constructor(
    readonly assembly: WorldAssembly,
    readonly seed: number,
  ) {
    for (const shape of propColliders(assembly, seed)) this.add(new Collider(shape));
    for (const line of assembly.blockers) this.add(new Collider(boxAlong(line, BLOCKER_HALF_WIDTH)));
    for (const line of assembly.props.fences) {
      this.add(new Collider(boxAlong(line, line.width ? line.width / 2 : FENCE_HALF_WIDTH), true));
    }
    for (const { x, z, dir, kind } of assembly.props.raceCourse?.jumps ?? []) {
      const bar = { x, z, rot: dir, hw: jumpKinds[kind].width / 2, hd: FENCE_HALF_WIDTH };
      this.add(new Collider({ type: 'obb', ...bar, cameraTopY: -Infinity }, true));
    }
  }

  add(collider: Collider): void {
    const { x, z, reachX, reachZ } = collider;
    for (let cx = cellOf(x - reachX - MARGIN); cx <= cellOf(x + reachX + MARGIN); cx++) {
      for (let cz = cellOf(z - reachZ - MARGIN); cz <= cellOf(z + reachZ + MARGIN); cz++) {
        const key = cellKey(cx, cz);
        this.builtCells.set(key, [...(this.builtCells.get(key) ?? []), collider]);
        this.combinedCells.delete(key);
      }
    }
  }

  /** What people built near a point, without trees and rocks. */
  builtAt(x: number, z: number): readonly Collider[] {
    const [cx, cz] = [cellOf(x), cellOf(z)];
    if (isInteriorCell(cx)) return this.interiorCell(cx, cz);
    return this.builtCells.get(cellKey(cx, cz)) ?? NONE;
  }

  /** All that a body at this point can touch. The list is shared: don't change it. */
  at(x: number, z: number): readonly Collider[] {
    return this.cellColliders(cellOf(x), cellOf(z));
  }

  /** Appends what stands in and around a box, each once. */
  collectCollidersInBox(minX: number, minZ: number, maxX: number, maxZ: number, out: Collider[]): Collider[] {
    const stamp = ++this.stamp;
    for (let cx = cellOf(minX); cx <= cellOf(maxX); cx++) {
      for (let cz = cellOf(minZ); cz <= cellOf(maxZ); cz++) {
        for (const collider of this.cellColliders(cx, cz)) {
          if (collider.stamp === stamp) continue;
          collider.stamp = stamp;
          const { x, z, reachX, reachZ } = collider;
          if (x + reachX >= minX && x - reachX <= maxX && z + reachZ >= minZ && z - reachZ <= maxZ) out.push(collider);
        }
      }
    }
    return out;
  }

  private cellColliders(cx: number, cz: number): readonly Collider[] {
    if (isInteriorCell(cx)) return this.interiorCell(cx, cz);
    const key = cellKey(cx, cz);
    let list = this.combinedCells.get(key);
    if (!list) {
      list = [...(this.builtCells.get(key) ?? []), ...this.decorationIn(cx, cz)];
      this.combinedCells.set(key, list);
    }
    return list;
  }

  private interiorCell(cx: number, cz: number): readonly Collider[] {
    const key = cellKey(cx, cz);
    if (this.furnishing !== interiorsRevision()) {
      this.furnishing = interiorsRevision();
      this.interiorCells.clear();
    }
    let list = this.interiorCells.get(key);
    if (!list) {
      const [midX, midZ, reach] = [(cx + 0.5) * CELL, (cz + 0.5) * CELL, CELL / 2 + MARGIN];
      list = [
        ...interiorSitesNear(midX, midZ, reach).flatMap((site) => this.bodiesOf(site)),
        ...[...currentObstacles()].flatMap((shapes) => this.bodiesOfObstacles(shapes)),
        ...(spaceAt(midX) === 'practicePitch' ? this.bodiesOfObstacles(practiceBoards) : []),
      ].filter(
        (body) => Math.abs(body.x - midX) <= body.reachX + reach && Math.abs(body.z - midZ) <= body.reachZ + reach,
      );
      this.interiorCells.set(key, list.length > 0 ? list : NONE);
    }
    return list;
  }

  private bodiesOfObstacles(shapes: readonly CollisionShape[]): readonly Collider[] {
    let bodies = this.obstacleBodies.get(shapes);
    if (!bodies) {
      bodies = shapes.map((shape) => new Collider(shape));
      this.obstacleBodies.set(shapes, bodies);
    }
    return bodies;
  }

  private bodiesOf(site: InteriorSite): readonly Collider[] {
    let bodies = this.interiorBodies.get(site);
    if (!bodies) {
      const { origin, interior } = site;
      bodies = interior.colliders.map(
        (shape) => new Collider({ ...shape, x: origin.x + shape.x, z: origin.z + shape.z }),
      );
      this.interiorBodies.set(site, bodies);
    }
    return bodies;
  }

  private decorationIn(cx: number, cz: number): Collider[] {
    const midX = (cx + 0.5) * CELL;
    const midZ = (cz + 0.5) * CELL;
    const half = CELL / 2 + DECORATION_CLEARANCE;
    const bounds = { minX: midX - half, maxX: midX + half, minZ: midZ - half, maxZ: midZ + half };
    const bodies: Collider[] = [];
    for (const item of scatterInBounds(this.seed, bounds)) {
      const place = `${item.x},${item.z}`;
      let body = this.decorationBodies.get(place);
      if (body === undefined) {
        const shape = scatterCollider(item, this.seed);
        body = shape ? new Collider(shape) : null;
        this.decorationBodies.set(place, body);
      }
      if (!body) continue;
      const gap = Math.max(Math.abs(body.x - midX) - body.reachX, Math.abs(body.z - midZ) - body.reachZ);
      if (gap <= CELL / 2 + MARGIN) bodies.push(body);
    }
    for (const { x, y, z, r } of hasCustomTopology(this.assembly) ? [] : solidSpotsIn(this.seed, bounds)) {
      const place = `${x},${z}`;
      const body = this.decorationBodies.get(place) ?? new Collider({ type: 'circle', x, z, r, cameraTopY: y });
      this.decorationBodies.set(place, body);
      bodies.push(body);
    }
    return bodies;
  }
}
