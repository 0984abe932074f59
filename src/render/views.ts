// Every entity in sight has a view. Building one is the costliest thing a frame can do,
// so they are made a few at a time, the most pressing first, and their bodies are used again.

import { type Object3D, Sphere, Vector3 } from 'three';
import type { Id } from '../game/content/shared/constants';
import { groundHeight } from '../game/content/terrain/height';
import type { RendererFrameStats } from '../game/perf/rendererStats';
import { pushPointOut } from '../game/sim/movement/colliders';
import { isFoe, isOpponent } from '../game/sim/pvp/opponents';
import type { Entity } from '../game/sim/world/entity';
import { disposeTree } from './assets/materials';
import { trimBodies } from './characters/assembly';
import { BlobShadowBatch } from './characters/blobShadowBatch';
import { type CharacterVisual, createEntityVisual } from './characters/characterVisual';
import { entityAssetCheck, entityBody, entityFormKey } from './characters/definitions';
import { CharacterLod, type CharacterLodPlan } from './characters/lodPlan';
import { PendingSkinQueue, type SkinRequest } from './characters/weaponSkins/pendingSkinQueue';
import type { WornLights } from './characters/weaponSkins/skinGlow';
import { attachGated } from './compiling';
import { EntityView, interpolatedPosition } from './entityView';
import { recordBuild } from './measuring/buildLedger';
import { inCategory } from './measuring/renderCategory';
import { MeleeRing } from './melee/meleeRing';
import { createObjectBody, isThing, type ObjectBody, objectPoolKey } from './objectBodies';
import { GPU_PRIORITY } from './pacing/gpuPriority';
import { yieldToMain } from './pacing/gpuWorkQueue';
import { Mounting } from './riding/mounting';
import type { Frame, Stage } from './stage';
import type { SelfPosition } from './sync';
import {
  entityBuildPriority,
  FIRST_SIGHT,
  isEntityShown,
  isInteractionLandmark,
  SparePool,
  VIEW_CREATE_RANGE,
  VIEW_DESTROY_RANGE,
  type ViewBudgetInputs,
  ViewCreateRetryCooldown,
  viewCreateBudgetForFrame,
  viewReach,
} from './viewPlanning';

export interface ViewHost extends Pick<Stage, 'sim' | 'seed' | 'profile' | 'lowGfx' | 'scene'> {
  readonly showAllQuestObjects: boolean;
  readonly camYaw: number;
  /** How hard the governor finds the frame pressed; 1 is exactly at its budget. */
  readonly budgetPressure: number;
  /** Whether programs link in the background, so that it pays to hide a new body until they have. */
  readonly gatesCompiles: boolean;
  /** The same, while anybody looks. */
  readonly hidesStrangers: boolean;
  readonly lights: { readonly points: WornLights };
  compileGate(root: Object3D, priority?: number): Promise<void>;
  /** Whether it can be drawn without a new program. */
  isLinked(root: Object3D): boolean;
  viewAdded(view: EntityView): void;
  viewRemoved(view: EntityView): void;
}

interface ViewCandidate {
  entity: Entity;
  priority: number;
  distSq: number;
}

const CREATE_SLICE_MS = 4;
/** All that is made ready for the most crowded land, and a few who have just left. */
const SPARE_BODIES = 64;
/** How soon to ask again for an object whose model was still on its way: the asking costs nothing. */
const OBJECT_RETRY_MS = 200;
const LANDMARKS_LIMIT_MS = 5000;
/** Of an entity's first body, beside the forms that it changes into. */
const FIRST_BODY = 'view';
const BLOB_LIFT = 0.15; // yards; the ground is seldom flat, and some of it lies under boards
const WALL_CLEARANCE = 0.45; // yards
const DETAIL_TURNS = 16; // frames
const morePressing = (a: ViewCandidate, b: ViewCandidate): number => a.priority - b.priority || a.distSq - b.distSq;

const at = new Vector3();
const bounds = new Sphere();
const blob = { visible: true, x: 0, y: 0, z: 0, scale: 1 };

export class EntityViews {
  readonly byId = new Map<Id, EntityView>();
  readonly clickTargets: Object3D[] = [];
  readonly visualPool: SparePool<CharacterVisual>;
  private readonly objectPool = new SparePool<ObjectBody>(24, (body) => disposeTree(body.root));
  private readonly viewCandidatePool: ViewCandidate[] = [];
  private readonly viewCandidates: ViewCandidate[] = [];
  private readonly viewCreateRetry = new ViewCreateRetryCooldown();
  private readonly budget: ViewBudgetInputs;
  private readonly backOff = { backoffSeconds: 0 };
  private readonly blobShadows = new BlobShadowBatch();
  private readonly ring = new MeleeRing();
  private readonly mounting: Mounting;
  private readonly lod = new CharacterLod();
  private readonly pendingSkins = new PendingSkinQueue();
  private readonly skinsInTurn: SkinRequest[] = [];
  private visibleRigs = 0;
  private reconciledAt = Number.NaN;
  private disposed = false;

  constructor(private readonly host: ViewHost) {
    const { profile, lowGfx, scene } = host;
    const { constrainedMemory, budget } = profile;
    this.budget = {
      lowGfx,
      constrainedMemory,
      dropFrameMs: budget.dropFrameMs,
      entryElapsedMs: 0,
      dt: 0,
      frameMsEma: 0,
    };
    this.visualPool = new SparePool(constrainedMemory ? 12 : SPARE_BODIES, (visual) => visual.dispose());
    this.mounting = new Mounting(host, (rider) => this.compilePriorityOf(rider), this.clickTargets);
    scene.add(inCategory('entity:shadow', this.blobShadows.mesh));
  }

  /** Who is there, and what he looks like, changes only with it. The editor's world stands still, and there it is never the same. */
  private get tick(): number {
    return this.host.showAllQuestObjects ? Number.NaN : this.host.sim.time;
  }

  /** Removes the views that are over and makes as many new ones as this frame can bear. */
  reconcile({ dt, time }: Pick<Frame, 'dt' | 'time'>, frameMsEma: number, stats: RendererFrameStats): void {
    const { entities, player } = this.host.sim;
    stats.removedViews = stats.createdViews = stats.createdViewTypes.length = 0;
    this.budget.dt = dt;
    this.budget.entryElapsedMs = time * 1000;
    this.budget.frameMsEma = frameMsEma;
    let allowed = viewCreateBudgetForFrame(this.budget, this.backOff);
    const { tick } = this;
    if (tick === this.reconciledAt && this.viewCandidates.length === 0) return;
    this.reconciledAt = tick;
    const now = performance.now();
    this.viewCreateRetry.prune(now, entities);
    for (const view of this.byId.values()) {
      const entity = entities.get(view.entity.id);
      // A realm that has restarted may have given the id to somebody else.
      if (entity?.templateId === view.entity.templateId && this.wanted(entity, VIEW_DESTROY_RANGE, player))
        view.entity = entity;
      else {
        this.removeView(view.entity.id);
        stats.removedViews++;
      }
    }
    if (stats.removedViews > 0) trimBodies();
    this.collectMissingViewCandidates();
    for (const { entity, priority } of this.viewCandidates) {
      // The player and his target don't wait.
      if (priority >= 0 && (allowed <= 0 || performance.now() > now + CREATE_SLICE_MS)) break;
      if (!this.createView(entity)) continue;
      stats.createdViews++;
      stats.createdViewTypes.push(entity.kind);
      if (priority >= 0) allowed--;
    }
    stats.candidateViews = this.viewCandidates.length - stats.createdViews;
    stats.activeViews = this.byId.size;
  }

  /**
   * Behind the loading screen: the most pressing of those in plain sight, each as soon as his files are there. In empty
   * land the first few come from farther off.
   */
  async createAll(most: number, least = 0): Promise<void> {
    this.collectMissingViewCandidates();
    const isAwaited = ({ distSq }: ViewCandidate, place: number) => place < least || distSq < FIRST_SIGHT ** 2;
    const inSight = this.viewCandidates.filter(isAwaited).slice(0, most);
    const builds = inSight.map(async ({ entity }) => {
      if (!isThing(entity)) await entityAssetCheck(entity);
      await yieldToMain();
      this.createNow(entity);
    });
    await Promise.allSettled(builds);
  }

  /** Behind the loading screen too: mailbox, gate and lever must be there however many people stand about them. */
  async createMandatoryLandmarkViews(): Promise<void> {
    const { sim } = this.host;
    const isMissing = (entity: Entity) =>
      sim.entities.get(entity.id) === entity && !this.byId.has(entity.id) && this.wanted(entity, FIRST_SIGHT);
    const landmarks = [...sim.entities.values()].filter(isInteractionLandmark);
    const deadline = performance.now() + LANDMARKS_LIMIT_MS;
    for (;;) {
      for (const landmark of landmarks) if (isMissing(landmark)) this.createNow(landmark);
      if (this.disposed || !landmarks.some(isMissing)) return;
      if (performance.now() > deadline) throw new Error('Mandatory interaction landmark views did not become ready');
      await new Promise((resolve) => setTimeout(resolve, OBJECT_RETRY_MS));
    }
  }

  /** Behind the curtain, when all programs have been seen to. */
  revealAll(): void {
    for (const { group } of this.byId.values()) group.visible = true;
  }

  /** The own view goes first, because the camera hangs on it. */
  placeOwn(
    { position, prediction }: SelfPosition,
    facing: number | null,
    alpha: number,
    dt: number,
  ): EntityView | undefined {
    const view = this.byId.get(this.host.sim.playerId);
    view?.place(position, facing, alpha, dt, this.host.seed, prediction ?? view.entity);
    return view;
  }

  sync(frame: Frame, alpha: number, stats: RendererFrameStats): void {
    const { profile } = this.host;
    const lod = this.lod.update(this.visibleRigs, profile.farCharacterAnimScale, this.host.budgetPressure, frame.dt);
    this.visibleRigs = stats.visibleViews = 0;
    this.placeOthers(alpha, frame.dt);
    this.blobShadows.begin();
    const { tick } = this;
    for (const view of this.byId.values()) {
      const { entity, group } = view;
      const { x, y, z } = group.position;
      view.distance = Math.sqrt((x - frame.focus.x) ** 2 + (z - frame.focus.z) ** 2);
      const shadowed = profile.shadowMap > 0 && view.distance < lod.shadow;
      const size = (view.height + view.mountLift) * view.liveScale;
      bounds.center.set(x, y + size / 2, z);
      bounds.radius = size + (shadowed ? 4 : 1); // a shadow may fall into the picture from outside
      view.onScreen = frame.frustum.intersectsSphere(bounds);
      if (view.onScreen) stats.visibleViews++;
      if (view.object) {
        view.object.root.visible = view.onScreen;
        if (view.onScreen) view.object.sync?.(entity, frame);
      }
      if (view.visual && view.comparedAt !== tick) this.compare(view, tick);
      this.animate(view, frame, lod, shadowed);
    }
    this.blobShadows.commit();
    for (const { viewId, skinId } of this.pendingSkins.take(1, this.skinOf, this.skinsInTurn, this.distanceOf))
      this.byId.get(viewId)?.visual?.setWeaponSkin(skinId);
  }

  private compare(view: EntityView, tick: number): void {
    view.comparedAt = tick;
    if (!view.visual?.fits(view.entity)) this.updateBaseVisual(view);
    view.isFoe = isFoe(this.host.sim, view.entity);
  }

  /** The farther off a body is, the more seldom it moves and the fewer triangles it has; in the end it is a statue. */
  private animate(view: EntityView, frame: Frame, lod: CharacterLodPlan, shadowed: boolean): void {
    const { entity, group } = view;
    if (!view.visual) return;
    this.mounting.follow(view);
    const { visual, mount } = view;
    visual.setActive(view.onScreen);
    mount?.visual.setActive(view.onScreen);
    visual.syncEntity(entity);
    visual.setFoe(view.isFoe && !view.motion.dead);
    this.followWeaponSkin(entity, visual);
    if (!view.onScreen) {
      visual.advanceOffscreen(frame.dt);
      return;
    }
    const important = view.distance < lod.near || entity.id === this.host.sim.player.targetId;
    // A statue can't sit in a saddle.
    const far = !important && !mount && view.distance > lod.statue * Math.max(1, view.liveScale);
    // The first of a kind pays for its lighter meshes, so a crowd that comes into view changes over by turns.
    if (!far || (frame.index + entity.id) % DETAIL_TURNS === 0) visual.setFar(far);
    if (!far) {
      this.visibleRigs++;
      const away = group.position.distanceTo(frame.eye) / Math.max(1, view.liveScale);
      visual.setCoarseness(away > lod.plain ? 2 : away > lod.fine ? 1 : 0);
    }
    visual.setShadow(shadowed);
    const animate = important || (frame.index + entity.id) % lod.stride === 0;
    visual.setWeaponVfxPixelScale(frame.pixelHeight);
    visual.update(frame.dt, view.motion, animate);
    view.footwork.step(view, this.foeOf(entity), frame.dt);
    mount?.visual.setShadow(shadowed);
    mount?.carry(visual.root, frame.dt, view.motion, animate);
    if (!far && group.visible) this.addBlobShadow(view, mount?.visual ?? visual, shadowed ? 0.6 : 1);
  }

  private readonly skinOf = (id: Id) => this.byId.get(id)?.entity.weaponSkinId;
  private readonly distanceOf = (id: Id) => this.byId.get(id)?.distance;

  /** The player sees his own at once. */
  private followWeaponSkin({ id, weaponSkinId }: Entity, visual: CharacterVisual): void {
    const skinId = weaponSkinId ?? null;
    if (skinId === visual.weaponSkinId) return;
    if (skinId === null || id === this.host.sim.playerId) {
      this.pendingSkins.cancel(id);
      visual.setWeaponSkin(skinId);
    } else this.pendingSkins.enqueue(id, skinId);
  }

  removeView(id: Id): void {
    const view = this.byId.get(id);
    if (!view) return;
    this.byId.delete(id);
    this.pendingSkins.cancel(id);
    this.host.viewRemoved(view);
    view.group.removeFromParent();
    this.clickTargets.splice(this.clickTargets.indexOf(view.clickTarget), 1);
    this.mounting.dismount(view);
    if (view.visual) this.retire(view.visual);
    if (view.object) this.poolObject(view.entity, view.object);
  }

  poolObject(entity: Entity, body: ObjectBody): void {
    body.root.removeFromParent();
    body.rest?.();
    this.objectPool.put(objectPoolKey(entity), body);
    if (this.disposed) this.objectPool.drain();
  }

  dispose(): void {
    this.disposed = true;
    for (const id of this.byId.keys()) this.removeView(id);
    this.visualPool.drain();
    this.objectPool.drain();
    this.blobShadows.dispose();
  }

  private placeOthers(alpha: number, dt: number): void {
    const { sim, seed, camYaw } = this.host;
    const { playerId } = sim;
    for (const view of this.byId.values()) {
      const { entity, visual, motion } = view;
      const foe = entity.kind === 'mob' && !motion.dead ? this.byId.get(entity.aggroTargetId ?? -1) : undefined;
      if (!foe || !visual || entity.moveSpeed === 0) continue;
      const halfWidth = visual.outline.side * view.liveScale;
      this.ring.join(view.ring, interpolatedPosition(entity, alpha, at), halfWidth, foe.entity.id, foe.group.position);
    }
    this.ring.arrange(playerId, this.byId.get(sim.player.targetId ?? -1)?.ring, camYaw);
    for (const view of this.byId.values()) {
      const { entity, ring } = view;
      if (entity.id === playerId) continue;
      // A corpse lies where it was seen to fall.
      if (!entity.dead) ring.step(dt);
      interpolatedPosition(entity, alpha, at);
      if (ring.offset.x !== 0 || ring.offset.z !== 0) {
        const aboveGround = at.y - groundHeight(at.x, at.z, seed);
        at.x += ring.offset.x;
        at.z += ring.offset.z;
        pushPointOut(seed, at, WALL_CLEARANCE);
        at.y = groundHeight(at.x, at.z, seed) + aboveGround;
      }
      view.place(at, null, alpha, dt, seed);
    }
  }

  /** Whom a player faces between his blows. Creatures are turned by the rules. */
  private foeOf(unit: Entity): EntityView | undefined {
    const target = unit.kind === 'player' && unit.inCombat ? this.byId.get(unit.targetId ?? -1) : undefined;
    if (!target || target.motion.dead) return undefined;
    const { sim } = this.host;
    const isRival = target.entity.kind === 'player' && isOpponent(sim, unit) !== isOpponent(sim, target.entity);
    return target.entity.hostile || isRival ? target : undefined;
  }

  private wanted(entity: Entity, range: number, { pos, id, targetId } = this.host.sim.player): boolean {
    const { sim, showAllQuestObjects } = this.host;
    const reach = range * viewReach(entity);
    const near = (entity.pos.x - pos.x) ** 2 + (entity.pos.z - pos.z) ** 2 <= reach * reach;
    return (near || entity.id === id || entity.id === targetId) && isEntityShown(entity, sim, showAllQuestObjects);
  }

  private collectMissingViewCandidates(): void {
    const { viewCandidates, viewCandidatePool } = this;
    const { player, entities } = this.host.sim;
    viewCandidates.length = 0;
    for (const entity of entities.values()) {
      if (!this.wanted(entity, VIEW_CREATE_RANGE, player) || this.byId.has(entity.id)) continue;
      viewCandidatePool[viewCandidates.length] ??= { entity, priority: 0, distSq: 0 };
      const candidate = viewCandidatePool[viewCandidates.length];
      candidate.entity = entity;
      candidate.distSq = (entity.pos.x - player.pos.x) ** 2 + (entity.pos.z - player.pos.z) ** 2;
      candidate.priority = entityBuildPriority(entity, player, candidate.distSq);
      viewCandidates.push(candidate);
    }
    viewCandidates.sort(morePressing);
  }

  private createNow(entity: Entity): void {
    this.viewCreateRetry.markSucceeded(entity.id, FIRST_BODY);
    if (!this.disposed && !this.byId.has(entity.id)) this.createView(entity);
  }

  private createView(entity: Entity): boolean {
    const startedAt = performance.now();
    if (!this.viewCreateRetry.canAttempt(entity.id, FIRST_BODY, startedAt)) return false;
    const thing = isThing(entity);
    const object = thing ? (this.objectPool.take(objectPoolKey(entity)) ?? createObjectBody(entity)) : null;
    const visual = thing ? null : this.obtainVisual(entity, FIRST_BODY);
    const body = object ?? visual;
    if (!body) {
      this.viewCreateRetry.markFailed(entity.id, FIRST_BODY, performance.now(), thing ? OBJECT_RETRY_MS : undefined);
      return false;
    }
    const view = Object.assign(new EntityView(entity), { object, visual, height: body.height });
    view.clickTarget = visual?.clickProxy ?? object?.clickTarget ?? body.root;
    view.group.add(body.root);
    view.place(at.copy(entity.pos), null, 1, 0, this.host.seed);
    this.byId.set(entity.id, view);
    this.clickTargets.push(view.clickTarget);
    this.host.viewAdded(view);
    const priority = this.compilePriorityOf(entity);
    const isStrange = this.host.hidesStrangers && !this.host.isLinked(view.group);
    attachGated(
      this.host.scene,
      view.group,
      isStrange ? (group) => this.host.compileGate(group, priority) : null,
      () => this.byId.get(entity.id) !== view,
    ).catch(() => {}); // it has gone again
    recordBuild(`view:${entity.kind}`, startedAt);
    return true;
  }

  private compilePriorityOf(entity: Entity): number {
    const { playerId, player } = this.host.sim;
    const { id, kind, hostile } = entity;
    if (id === playerId || id === player.targetId) return GPU_PRIORITY.ACTIONABLE_VIEW;
    return kind === 'player' || hostile || isInteractionLandmark(entity)
      ? GPU_PRIORITY.LIVE_VIEW
      : GPU_PRIORITY.VISIBLE_PREWARM;
  }

  /** Null while its files load; their arrival ends the entity's cooldown early. */
  private obtainVisual(entity: Entity, kind: string): CharacterVisual | null {
    const loading = entityAssetCheck(entity);
    if (loading) {
      loading.then(
        () => this.viewCreateRetry.markSucceeded(entity.id, kind),
        (error) => console.warn(`No body for ${entity.templateId}`, error),
      );
      return null;
    }
    const { key, look } = entityBody(entity);
    const visual = (look ? null : this.visualPool.take(key)) ?? createEntityVisual(entity);
    if (this.host.gatesCompiles) visual?.setCompileGate((node, done) => void this.host.compileGate(node).then(done));
    visual?.setLights(this.host.lights.points);
    return visual;
  }

  /** A body that nobody wears any more, or yet. */
  retire(visual: CharacterVisual): void {
    visual.root.removeFromParent();
    // A walking suit holds the weapons of its wearer's class.
    if (visual.look || visual.key === 'player_mech' || this.disposed) visual.dispose();
    else {
      visual.reset();
      this.visualPool.put(visual.key, visual);
    }
  }

  /** A new form or new armour. The old body stays until the new one can be drawn without a stall. */
  private updateBaseVisual(view: EntityView): void {
    const { entity } = view;
    if (view.visualCompilePending) return;
    const form = entityFormKey(entity) ?? entity.templateId;
    const startedAt = performance.now();
    if (!this.viewCreateRetry.canAttempt(entity.id, form, startedAt)) return;
    const next = this.obtainVisual(entity, form);
    recordBuild('view:new-look', startedAt);
    if (!next) {
      this.viewCreateRetry.markFailed(entity.id, form, performance.now());
      return;
    }
    const swap = (): void => {
      view.visualCompilePending = false;
      const removed = this.byId.get(entity.id) !== view;
      const spare = removed ? next : view.visual;
      if (spare) this.retire(spare);
      if (removed) return;
      this.clickTargets[this.clickTargets.indexOf(view.clickTarget)] = next.clickProxy;
      Object.assign(view, { visual: next, clickTarget: next.clickProxy, height: next.height, comparedAt: Number.NaN });
      view.group.add(next.root);
    };
    view.visualCompilePending = true;
    if (this.host.gatesCompiles && !this.host.isLinked(next.root))
      void this.host.compileGate(next.root, this.compilePriorityOf(entity)).then(swap);
    else swap();
  }

  /** A shadow map is too coarse for feet, so a small blob stays even where there is one. */
  private addBlobShadow(
    { group, ground, motion, entity, liveScale, footwork }: EntityView,
    visual: CharacterVisual,
    size: number,
  ): void {
    if (motion.swimming || entity.ghost) return;
    const lift = motion.airborne ? group.position.y - ground : 0;
    blob.x = group.position.x + footwork.offset.x;
    blob.y = group.position.y - lift + footwork.footing + BLOB_LIFT;
    blob.z = group.position.z + footwork.offset.z;
    blob.scale = (Math.max(1.3, 2 * visual.clickRadius) * liveScale * size) / (1 + 0.3 * lift);
    this.blobShadows.push(blob);
  }
}
