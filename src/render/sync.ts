// The steps of a frame's picture, in their order.
import { Matrix4, Vector3 } from 'three';
import type { Id } from '../game/content/shared/constants';
import type { WorldPhase } from '../game/perf/rendererStats';
import type { GameWorld } from '../game/sim/world/gameWorld';
import { sharedUniforms } from './assets/air';
import { interpolatedPosition } from './entityView';
import type { RampFrame } from './pacing/farDistanceRamp';
import type { FrameClock } from './pacing/frameClock';
import { type MotionInput, SelfMotionPredictor } from './selfMotion';
import { smoothViewPosition } from './smoothing';
import type { Frame, PictureSystem } from './stage';
import type { WorldRenderer } from './worldRenderer';

const LOW_SUN = 0.3; // below it hills throw shadows
const NEIGHBOURS_AFTER = 1; // seconds of frames; before, far zones would hold up the first picture
const target = new Vector3();
const viewProjection = new Matrix4();

/** Where the own character is drawn: between two ticks, or where the keys held will have taken it. */
export class SelfPosition {
  readonly position = new Vector3();
  private readonly offset = new Vector3();
  private id: Id | null = null;
  private wasPredicted = false;
  private predictor: SelfMotionPredictor | null = null;

  /** The predictor, if it drove the last frame. */
  get prediction(): SelfMotionPredictor | null {
    return this.wasPredicted ? this.predictor : null;
  }

  update(
    { player, cfg }: Pick<GameWorld, 'player' | 'cfg'>,
    alpha: number,
    dt: number,
    smoothing: number,
    motionInput: MotionInput | null,
    snap: boolean,
    capSpeed: boolean,
  ): void {
    const { position, offset } = this;
    const ready = this.id === player.id;
    this.id = player.id;
    if (motionInput) this.predictor ??= new SelfMotionPredictor(cfg);
    const predicted = (motionInput && this.predictor?.step(player, motionInput, snap || !ready)) ?? null;
    if (predicted) {
      // Taking over from the interpolation shows no jump: their difference fades.
      if (snap || !ready) offset.set(0, 0, 0);
      else if (!this.wasPredicted) offset.copy(position).sub(predicted);
      position.copy(predicted).add(offset.multiplyScalar(Math.exp(-15 * Math.max(0, dt))));
    } else {
      const limit = capSpeed && smoothing === 0 ? 1.5 * player.moveSpeed : Infinity;
      smoothViewPosition(
        position,
        interpolatedPosition(player, alpha, target),
        ready,
        dt,
        smoothing > 0 || capSpeed,
        snap,
        limit,
      );
    }
    this.wasPredicted = predicted !== null;
  }
}

const rampFrame: RampFrame = {
  enabled: true,
  targetFar: 0,
  compileReady: true,
  terrainReadyFar: 0,
  frameMs: 0,
  externallyPaced: false,
};

/** Yards to which things are shown: all the land's reach, but for the first seconds in a world. */
function entryFar({ farRamp, land, frame, screen, hasCompileDebt }: WorldRenderer): number {
  rampFrame.targetFar = land.sight;
  rampFrame.compileReady = !hasCompileDebt;
  rampFrame.terrainReadyFar = farRamp.active ? land.terrain.readyFar : Infinity;
  rampFrame.frameMs = frame.dt * 1000;
  rampFrame.externallyPaced = screen.governor.state.externalFrameCap;
  return farRamp.advanceFromFrame(rampFrame);
}

/** Everything between the own position being known and the picture being drawn. */
export function syncPicture(renderer: WorldRenderer, alpha: number, shownFacing: number | null): void {
  const { frame, clock, screen, entities, atmosphere, land, camera, sim, farRamp } = renderer;
  const { eye, focus, dt } = frame;
  sharedUniforms.uTime.value = frame.time;
  if (!frame.reducedMotion) sharedUniforms.uVeilTime.value = frame.time;
  entities.reconcile(frame, screen.governor.state.frameMsEma, clock.last);
  const own = entities.placeOwn(renderer.self, shownFacing, alpha, dt);
  focus.copy(own?.group.position ?? renderer.self.position);
  sharedUniforms.uCarpetRing.value.set(focus.x, focus.z, renderer.profile.bladeCarpetRadius);
  clock.mark('setup');

  renderer.rig.updateCamera(frame, own?.motion.submerged ?? false, own?.mountLift);
  frame.frustum.setFromProjectionMatrix(
    viewProjection.multiplyMatrices(camera.projectionMatrix, camera.matrixWorldInverse),
  );
  clock.markWorld('camera');

  entities.sync(frame, alpha, clock.last);
  clock.mark('entities');

  atmosphere.sync(frame);
  const reach = entryFar(renderer);
  frame.cullFar = Math.min(reach, atmosphere.sight);
  clock.markWorld('sky');
  atmosphere.syncDome(frame);
  clock.markWorld('sunSprites');
  renderer.weather.sync(frame, atmosphere);
  renderer.underwaterView.update(frame, camera, atmosphere.underwaterBlend);
  clock.markWorld('ambience');
  renderer.godRays?.sync(frame, atmosphere);
  clock.markWorld('godRays');
  renderer.lights.sync(frame, entities.byId);
  clock.markWorld('lights');
  land.water.update(frame, atmosphere, entities.byId);
  clock.markWorld('water');
  land.terrain.update(eye.x, eye.z, farRamp.active ? farRamp.nextCap(land.sight) : Infinity);
  land.farTerrain.update(eye.x, eye.z, land.terrain.covered);
  clock.markWorld('terrain');
  land.terrain.setCastShadow(atmosphere.sun.castShadow && Math.abs(atmosphere.sky.sunDir.y) < LOW_SUN);
  clock.markWorld('shadows');
  const settled = frame.time > NEIGHBOURS_AFTER;
  if (!frame.outdoors) renderer.zones.dropVisibleZonePrepares();
  else if (settled && renderer.zones.queueVisibleZonePrepares(eye, frame.lookAt, reach)) {
    renderer.evictFarZones();
    const { residency, blend } = atmosphere;
    residency.updateSkyResidency(eye, land.sight, [blend.from, blend.to], (biome) =>
      renderer.warmSky(biome, 'idle', 'sky-residency-pmrem'),
    );
  }
  clock.markWorld('zoneVisibility');
  land.foliage.sync(frame, camera, atmosphere);
  land.scree.update(frame);
  land.sprites?.update(frame, land.terrain.covered, land.foliage, renderer.scenery.dressing);
  clock.markWorld('foliage');
  renderer.features.sync(frame);
  clock.markWorld('zoneFeatures');
  syncGuarded(renderer.scenery, frame, clock, 'props');
  renderer.placedAssets?.sync(frame);
  renderer.targetCone?.sync(frame.focus, sim.player.facing);
  renderer.marks.sync(frame, sim, entities.byId);
  syncGuarded(renderer.effects, frame, clock, 'vfx');
  screen.post?.updateScreenFx(dt);
  clock.markWorld('vfx');

  renderer.sight.update(frame);
  renderer.nameplates.update(frame);
  renderer.bubbles.update();
  clock.mark('nameplates');
}

const reported = new WeakSet<PictureSystem>();

/** Systems whose time is booked apart from that of the others. */
const OWN_PHASES: Record<string, WorldPhase | undefined> = { ambientLife: 'ambientScenery', waterLife: 'fish' };

/** One system's fault must not stop the picture, nor flood the log. */
function syncGuarded(systems: Record<string, PictureSystem>, frame: Frame, clock: FrameClock, phase: WorldPhase): void {
  for (const name in systems) {
    try {
      systems[name].sync(frame);
    } catch (error) {
      if (!reported.has(systems[name])) console.error(`Picture system "${name}" failed`, error);
      reported.add(systems[name]);
    }
    clock.markWorld(OWN_PHASES[name] ?? phase);
  }
}
