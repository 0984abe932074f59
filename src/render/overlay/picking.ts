import { type Intersection, type Object3D, type PerspectiveCamera, type Ray, Raycaster, Vector2, Vector3 } from 'three';
import type { Id } from '../../game/content/shared/constants';
import type { Pos } from '../../game/content/shared/geometry';
import { clamp01 } from '../../game/content/shared/numbers';
import { groundHeight } from '../../game/content/terrain/height';
import { currentWaterLevel } from '../../game/content/terrain/water';
import { corpseAvailability } from '../../game/sim/loot/taking';
import { landingHeight } from '../../game/sim/movement/ground';
import { isFoe } from '../../game/sim/pvp/opponents';
import type { Entity } from '../../game/sim/world/entity';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { EntityView } from '../entityView';
import type { Viewport, ViewportSize } from '../pacing/viewport';
import type { Stage } from '../stage';
import type { Sight } from './sight';

export interface PickHost extends Pick<Stage, 'sim' | 'seed' | 'camera' | 'views' | 'gatherNodeMeshes'> {
  readonly screen: { viewport: Viewport };
  readonly sight: Sight;
  readonly entities: { clickTargets: Object3D[] };
}

const SLOPPY_RADIUS = 26; // pixels
/** Yards. Whoever is farther off is a speck without a name, and must be hit himself. */
const SLOPPY_REACH = 60;
const GROUND_REACH = 400; // yards

/** Turns a world point into pixels of the viewport, in place. False when it lies behind the camera or beyond its reach. */
export function projectToViewport(point: Vector3, camera: PerspectiveCamera, { width, height }: ViewportSize): boolean {
  point.project(camera);
  point.x = (point.x * 0.5 + 0.5) * width;
  point.y = (-point.y * 0.5 + 0.5) * height;
  return Math.abs(point.z) <= 1;
}

/** Another's kill is as empty to the player as one that he has looted. */
const isEmptyCorpse = (entity: Entity, sim: Pick<GameWorld, 'playerId' | 'partyInfo'>): boolean =>
  entity.kind === 'mob' && entity.dead && !corpseAvailability(sim, entity).canOpen;

/** Among the entities under one point, nearest first. Repeated clicks on a calm pack step through it. */
export function chooseOverlappedPick(ids: readonly Id[], sim: GameWorld): Id | null {
  const hit = [...new Set(ids)].flatMap((id) => sim.entities.get(id) ?? []);
  if (hit.some((entity) => entity.kind === 'object' && !entity.lootable)) return null;
  const [first, ...others] = hit.filter((entity) => !isEmptyCorpse(entity, sim));
  if (first?.kind !== 'mob') return first?.id ?? null;
  const isFriendlyPet = (mob: Entity) => mob.ownerId !== null && !isFoe(sim, mob);
  // Who clicks a creature twice, to attack it, doesn't mean the pet behind it.
  const mobs = [first, ...others.filter((mob) => mob.kind === 'mob' && (isFriendlyPet(first) || !isFriendlyPet(mob)))];
  // In the middle of a fight nobody takes the click from the nearest attacker, least of all a corpse or a pet.
  const attacker = mobs.find((mob) => !mob.dead && mob.inCombat && isFoe(sim, mob));
  return attacker?.id ?? mobs[(mobs.findIndex((mob) => mob.id === sim.player.targetId) + 1) % mobs.length].id;
}

const point = new Vector3();
const top = new Vector3();
const crown = new Vector3();

const isWithin = ({ x, y }: Vector3, { width, height }: ViewportSize): boolean =>
  x >= 0 && y >= 0 && x <= width && y <= height;

interface Passing {
  id: Id;
  /** Yards over the ground by which the ray passes beside the body itself; 0 where it meets it. */
  beside: number;
  /** Yards over the ground until it is there. */
  ahead: number;
}

/** What is clicked is wider than a body, to be easy to hit. From above a body is an oval. */
function passingOf(
  { origin, direction }: Ray,
  { object, distance }: Intersection,
  { entity, group, visual, mount, motion, liveScale }: EntityView,
): Passing {
  const length = Math.hypot(direction.x, direction.z);
  const [dx, dz] = [direction.x / length, direction.z / length];
  const body = object === mount?.visual.clickProxy ? mount.visual : visual;
  if (!body || motion.dead) return { id: entity.id, beside: 0, ahead: distance * length };
  const { front, back, side } = body.outline;
  const [halfWidth, halfLength] = [liveScale * side, (liveScale * (front + back)) / 2];
  const [sin, cos] = [Math.sin(group.rotation.y), Math.cos(group.rotation.y)];
  const toMiddle = (liveScale * (front - back)) / 2;
  const x = group.position.x + sin * toMiddle - origin.x;
  const z = group.position.z + cos * toMiddle - origin.z;
  // The ray's own way, in the body's frame.
  const [across, along] = [dx * cos - dz * sin, dx * sin + dz * cos];
  const reach = Math.hypot(along * halfWidth, across * halfLength);
  const depth = Math.hypot(across * halfWidth, along * halfLength);
  const off = Math.abs(x * dz - z * dx);
  return {
    id: entity.id,
    beside: Math.max(0, off - reach),
    ahead: x * dx + z * dz - depth * Math.sqrt(Math.max(0, 1 - (off / reach) ** 2)),
  };
}

/** Screen points are client pixels. */
export class Picker {
  private readonly raycaster = new Raycaster();
  private readonly pointer = new Vector2();
  private readonly hits: Intersection[] = [];

  constructor(private readonly host: PickHost) {}

  pickDirect(x: number, y: number): Id | null {
    const { sim, views, entities, sight, screen, camera } = this.host;
    // One yard away.
    const pixelsPerYard = screen.viewport.height / 2 / Math.tan((camera.fov * Math.PI) / 360);
    const passed: Passing[] = [];
    for (const hit of this.cast(x, y, entities.clickTargets)) {
      const view = views.get(ownerOf(hit.object, 'entityId')?.userData.entityId);
      if (!view?.group.visible || !view.onScreen || !this.canBePicked(view.entity)) continue;
      const passing = passingOf(this.raycaster.ray, hit, view);
      if ((passing.beside * pixelsPerYard) / hit.distance > SLOPPY_RADIUS || sight.hides(view, hit.point)) continue;
      passed.push(passing);
    }
    this.hits.length = 0;
    passed.sort((a, b) => a.ahead - b.ahead);
    // Who stands farther off, but under the pointer, goes before whom it only passes.
    const met = passed.filter(({ beside }) => beside === 0);
    const meant = met.length > 0 ? met : passed;
    return chooseOverlappedPick(
      meant.map(({ id }) => id),
      sim,
    );
  }

  /** The character drawn nearest to a point that missed them all, measured to a line from its waist to its name. */
  pickSloppy(clientX: number, clientY: number): Id | null {
    const { sim, views, camera, screen, sight } = this.host;
    const [x, y] = [clientX - screen.viewport.left, clientY - screen.viewport.top];
    let best: Id | null = null;
    let nearest = SLOPPY_RADIUS;
    for (const view of views.values()) {
      const { entity, visual, group, height, liveScale, mountLift } = view;
      if (!visual || !group.visible || view.distance > SLOPPY_REACH) continue;
      if (!this.canBePicked(entity) || isEmptyCorpse(entity, sim)) continue;
      point.copy(group.position).y += height * liveScale * (entity.dead ? 0.15 : 0.5);
      if (!projectToViewport(point, camera, screen.viewport)) continue;
      crown.copy(group.position).y += view.drawnHeight * entity.scale;
      const isShown =
        isWithin(point, screen.viewport) ||
        (projectToViewport(crown, camera, screen.viewport) && isWithin(crown, screen.viewport));
      if (!isShown) continue;
      top.copy(group.position).y += (height + mountLift) * entity.scale + 1;
      if (entity.dead || !projectToViewport(top, camera, screen.viewport)) top.copy(point);
      const [dx, dy] = [top.x - point.x, top.y - point.y];
      const along = clamp01(((x - point.x) * dx + (y - point.y) * dy) / (dx * dx + dy * dy || 1));
      const distance = Math.hypot(x - point.x - dx * along, y - point.y - dy * along);
      if (distance >= nearest || sight.hides(view)) continue;
      nearest = distance;
      best = entity.id;
    }
    return best;
  }

  pickGatherNode(x: number, y: number): string | null {
    const { gatherNodeMeshes, sight } = this.host;
    const hit = this.cast(x, y, gatherNodeMeshes).find(
      ({ object, point }) => object.visible && !sight.isBlocked(point),
    );
    this.hits.length = 0;
    if (!hit) return null;
    return (
      hit.object.userData.gatherNodeIds?.[hit.instanceId ?? 0] ??
      ownerOf(hit.object, 'gatherNodeId')?.userData.gatherNodeId ??
      null
    );
  }

  /** Walks the ray over the heights that feet stand on. Where it meets none, the level plane at `fallbackY` serves. */
  groundPoint(x: number, y: number, fallbackY: number): Pos | null {
    const { ray } = this.aim(x, y);
    const { seed } = this.host;
    // A diver looks at the bed.
    const underWater = ray.origin.y < currentWaterLevel();
    const floorAt = (): number =>
      underWater ? groundHeight(point.x, point.z, seed) : landingHeight(seed, point.x, point.z);
    const clearance = (along: number): number => ray.at(along, point).y - floorAt();
    for (let near = 0, far = 1; far < GROUND_REACH; near = far, far += 1 + far * 0.02) {
      if (clearance(far) > 0) continue;
      for (let halving = 0; halving < 10; halving++) {
        const middle = (near + far) / 2;
        if (clearance(middle) > 0) near = middle;
        else far = middle;
      }
      return { x: point.x, y: point.y, z: point.z };
    }
    const along = (fallbackY - ray.origin.y) / ray.direction.y;
    if (!(along > 0 && Number.isFinite(along))) return null;
    ray.at(along, point);
    return { x: point.x, y: point.y, z: point.z };
  }

  worldToScreen(x: number, y: number, z: number): { x: number; y: number; behind: boolean } {
    const { camera, screen } = this.host;
    const inFront = projectToViewport(point.set(x, y, z), camera, screen.viewport);
    return { x: point.x + screen.viewport.left, y: point.y + screen.viewport.top, behind: !inFront };
  }

  private canBePicked({ id, templateId }: Entity): boolean {
    const { player } = this.host.sim;
    // A memory at a grave: nothing can be done with it, and it stands before the grave.
    if (templateId.startsWith('vision_')) return false;
    return id !== player.id && (templateId !== 'spirit_healer' || player.ghost);
  }

  private aim(x: number, y: number): Raycaster {
    const { left, top, width, height } = this.host.screen.viewport;
    this.pointer.set(((x - left) / width) * 2 - 1, -((y - top) / height) * 2 + 1);
    this.raycaster.setFromCamera(this.pointer, this.host.camera);
    return this.raycaster;
  }

  private cast(x: number, y: number, targets: Object3D[]): Intersection[] {
    return this.aim(x, y).intersectObjects(targets, true, this.hits);
  }
}

function ownerOf(object: Object3D | null, field: string): Object3D | null {
  return !object || field in object.userData ? object : ownerOf(object.parent, field);
}
