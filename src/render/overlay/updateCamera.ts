import type { PerspectiveCamera } from 'three';
import type { AmbientPoint } from '../../game/audio/ambience';
import { hasCustomTopology, zoneContaining } from '../../game/content/activeWorld';
import { type InteriorKind, interiorFloorAt } from '../../game/content/instances/interiors';
import { isInstanceSpace } from '../../game/content/instances/space';
import { hedgeMazeCameraFloor } from '../../game/content/mazes/hedgeMaze';
import type { Id } from '../../game/content/shared/constants';
import { clamp } from '../../game/content/shared/formulas';
import type { Point, Pos } from '../../game/content/shared/geometry';
import { lerp } from '../../game/content/shared/numbers';
import { biomeAt, biomeLooks } from '../../game/content/terrain/biomes';
import { groundHeight, landHeight } from '../../game/content/terrain/height';
import { currentWaterLevel, waterSurfaceHeight } from '../../game/content/terrain/water';
import type { BiomeId } from '../../game/content/zones/zoneDef';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { WEATHERS } from '../look/weatherPlan';
import type { Frame } from '../stage';
import {
  CameraBoom,
  CameraDirector,
  CameraFeel,
  type CameraPose,
  cameraFollowSpring,
  stepCameraFeel,
} from './cameraMotion';
import { GroundGuard } from './groundGuard';
import { WallGuard } from './wallGuard';

/** What the picture tells the ears. */
export interface AudioSink {
  setListener(x: number, y: number, z: number, forwardX: number, forwardY: number, forwardZ: number): void;
  ambience?(
    biome: BiomeId,
    instanced: boolean,
    weather: 'rain' | 'snow' | null,
    nearWater: boolean,
    crowd: number,
    sources: readonly AmbientPoint[],
  ): void;
  mountEngineReset?(id: Id): void;
}

export interface CameraHost {
  readonly sim: GameWorld;
  readonly seed: number;
  readonly camera: PerspectiveCamera;
  readonly camYaw: number;
  readonly camPitch: number;
  readonly camDist: number;
  readonly editorCam: { pos: Pos; target: Pos } | null;
  readonly audioSink: AudioSink | null;
  readonly weather: { enabled: boolean };
  readonly ambientPointSources: readonly AmbientPoint[];
  /** How loud the crowd at the ball game is heard there, from 0 to 1. */
  crowdAt(at: Point): number;
}

// Yards.
const LOOK_HEIGHT = 2;
const CHEST_HEIGHT = 1.3;
const GROUND_CLEARANCE = 0.6;
const WATER_MARGIN = 0.7;
const TELEPORT_SPEED = 30; // a second

/** Interiors without a roof, and the land that they sound like. */
const OPEN_AIR: Partial<Record<InteriorKind, BiomeId>> = {
  wildheart: 'jungle',
  battleground: 'vale',
  devuMaze: 'vale',
};

/** Shares of the way from the player to the camera. */
const BOOM_PROBES = [0.25, 0.4, 0.55, 0.7, 0.85, 1];

export class CameraRig {
  /** Degrees. */
  baseFov = 60;
  readonly boom = new CameraBoom();
  readonly feel = new CameraFeel();
  readonly director = new CameraDirector();
  private readonly walls = new WallGuard();
  private readonly hills = new GroundGuard();
  private readonly pose: CameraPose = { yaw: 0, pitch: 0, dist: 0 };
  private readonly lastChosen: CameraPose = { yaw: NaN, pitch: 0, dist: 0 };
  private readonly lastFocus = { x: NaN, z: NaN };
  private selfId: Id | null = null;
  private wasDead = false;
  private deathDriftArmed = false;
  private readonly zonesSeen = new Set<string>();

  constructor(private readonly host: CameraHost) {}

  addShake(amount: number): void {
    this.feel.shake = Math.min(1, this.feel.shake + amount);
  }

  /** Widens the view by so many degrees, or narrows it, for a moment. */
  punchFov(degrees: number): void {
    this.feel.fovOffset += degrees;
  }

  /** `lift` is how far a mount has raised the player. */
  updateCamera(frame: Frame, submerged: boolean, lift = 0): void {
    const { camera, editorCam } = this.host;
    if (editorCam) {
      camera.position.copy(editorCam.pos);
      frame.lookAt.copy(editorCam.target);
      frame.subject.copy(editorCam.pos);
    } else {
      this.follow(frame);
      this.direct(frame);
      this.place(frame, submerged, lift);
      frame.subject.copy(frame.focus).y += CHEST_HEIGHT + lift;
    }
    const fov = editorCam ? this.baseFov : clamp(this.baseFov + this.feel.fovOffset, 50, 100);
    if (Math.abs(fov - camera.fov) > 0.01) {
      camera.fov = fov;
      camera.updateProjectionMatrix();
    }
    camera.lookAt(frame.lookAt);
    camera.updateMatrixWorld();
    if (!editorCam) this.tellAudio(frame);
  }

  private follow({ focus, dt, reducedMotion }: Frame): void {
    const { lastFocus, feel } = this;
    cameraFollowSpring(this.boom, focus.x, focus.y, focus.z, dt, reducedMotion ? 4 : 1);
    const vx = (focus.x - lastFocus.x) / dt;
    const vz = (focus.z - lastFocus.z) / dt;
    const travelling = dt > 0.0001 && vx * vx + vz * vz <= TELEPORT_SPEED ** 2;
    lastFocus.x = focus.x;
    lastFocus.z = focus.z;
    const landing = stepCameraFeel(feel, focus.y, travelling ? vx : 0, travelling ? vz : 0, dt, !reducedMotion);
    if (landing <= 0) return;
    this.punchFov(-3.5 * landing);
    this.addShake(0.1 + 0.3 * landing);
  }

  /** The player's own orbit, under whatever the director lays over it: a drift over the corpse, a look round a new land. */
  private direct({ dt, reducedMotion }: Frame): void {
    const { director, pose, lastChosen, host } = this;
    const { player } = host.sim;
    const dead = player.dead && !player.ghost;
    const sameCharacter = player.id === this.selfId;
    if (!sameCharacter || dead !== this.wasDead) this.deathDriftArmed = sameCharacter && dead;
    if (reducedMotion || !sameCharacter || (dead && !this.wasDead) || (!dead && director.kind === 'deathDrift'))
      director.release();
    this.selfId = player.id;
    this.wasDead = dead;
    if (this.deathDriftArmed && !reducedMotion && !director.kind) {
      director.start('deathDrift');
      this.deathDriftArmed = false;
    }
    if (this.entersNewZone() && !reducedMotion && !director.kind && !player.dead) director.start('vista');
    if (player.inCombat && director.kind === 'vista') director.release();
    const change =
      Math.abs(host.camYaw - lastChosen.yaw) +
      Math.abs(host.camPitch - lastChosen.pitch) +
      Math.abs(host.camDist - lastChosen.dist);
    pose.yaw = lastChosen.yaw = host.camYaw;
    pose.pitch = lastChosen.pitch = host.camPitch;
    pose.dist = lastChosen.dist = host.camDist;
    director.override(pose, dt, change > 0.0001);
  }

  /** On foot only: who appears somewhere has not come over a pass. */
  private entersNewZone(): boolean {
    const { pos, prevPos } = this.host.sim.player;
    const zone = zoneContaining(pos.x, pos.z);
    if (!zone || this.zonesSeen.has(zone.id)) return false;
    this.zonesSeen.add(zone.id);
    return this.zonesSeen.size > 1 && (pos.x !== prevPos.x || pos.z !== prevPos.z);
  }

  private place({ focus, eye, lookAt, time, dt }: Frame, submerged: boolean, lift: number): void {
    const { boom, feel, pose } = this;
    const { seed } = this.host;
    // Both points shake together, so the picture jolts without turning.
    const jolt = 0.22 * feel.shake;
    lookAt.x = boom.x + feel.leadX + jolt * Math.sin(time * 61);
    lookAt.y = boom.y + LOOK_HEIGHT + lift + jolt * Math.sin(time * 47 + 1);
    lookAt.z = boom.z + feel.leadZ + jolt * Math.sin(time * 53 + 2);
    const back = Math.cos(pose.pitch) * pose.dist;
    eye.set(
      lookAt.x - Math.sin(pose.yaw) * back,
      lookAt.y + Math.sin(pose.pitch) * pose.dist,
      lookAt.z - Math.cos(pose.yaw) * back,
    );
    this.walls.keepOut(eye, lookAt, dt);
    if (!isInstanceSpace(lookAt.x)) this.hills.keepOver(eye, lookAt, dt, seed);
    const surface = waterSurfaceHeight(focus.x, focus.z, seed);
    if (submerged && Number.isFinite(surface)) {
      eye.y = Math.min(eye.y, surface - WATER_MARGIN);
      lookAt.y = Math.min(lookAt.y, surface - WATER_MARGIN / 2);
    }
    // High enough to stand clear of the ground, and to look over a raised floor between it and the player.
    for (const share of BOOM_PROBES) {
      const x = lerp(lookAt.x, eye.x, share);
      const z = lerp(lookAt.z, eye.z, share);
      const ground = isInstanceSpace(x) ? interiorFloorAt(x, z) : landHeight(x, z, seed);
      const floor = ground + GROUND_CLEARANCE;
      eye.y = Math.max(eye.y, lookAt.y + (floor - lookAt.y) / share);
      // It need only be above a hedge: what of that still hides the player gets a hole.
      const hedge = hedgeMazeCameraFloor(x, z);
      if (hedge > 0 && !hasCustomTopology()) eye.y = Math.max(eye.y, floor + hedge);
    }
  }

  private tellAudio({ eye, lookAt, outdoors }: Frame): void {
    const { audioSink, seed, weather, ambientPointSources } = this.host;
    if (!audioSink) return;
    const length = eye.distanceTo(lookAt) || 1;
    audioSink.setListener(
      eye.x,
      eye.y,
      eye.z,
      (lookAt.x - eye.x) / length,
      (lookAt.y - eye.y) / length,
      (lookAt.z - eye.z) / length,
    );
    const { site } = this.walls.interior;
    const place = site?.interior.kind;
    const own = place && OPEN_AIR[place];
    const underSky = outdoors || own !== undefined;
    const biome = own ?? biomeAt(lookAt.x, lookAt.z);
    const falling = weather.enabled && outdoors ? biomeLooks[biome].weather : undefined;
    const onShore = outdoors && groundHeight(lookAt.x, lookAt.z, seed) < currentWaterLevel() + 0.4;
    const crowd = this.host.crowdAt(lookAt);
    audioSink.ambience?.(
      biome,
      !underSky,
      falling ? WEATHERS[falling].sound : null,
      onShore || place === 'temple',
      crowd,
      ambientPointSources,
    );
  }
}
