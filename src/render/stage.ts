// What the systems of the picture are given: a stage to build on, and a record of each frame.
import type { Frustum, Object3D, PerspectiveCamera, PointLight, Scene, Vector3, WebGLRenderer } from 'three';
import type { AmbientPoint } from '../game/audio/ambience';
import type { Id } from '../game/content/shared/constants';
import type { Point } from '../game/content/shared/geometry';
import type { ZoneDef } from '../game/content/zones/zoneDef';
import type { GraphicsProfile } from '../game/settings/graphics';
import type { QuestsOfPlayer } from '../game/sim/quests/objectives';
import type { GameWorld } from '../game/sim/world/gameWorld';
import type { ZoneFeature } from './dressing/zoneFeature';
import type { EntityView } from './entityView';
import type { FlashLightPool } from './look/flashLightPool';
import type { RenderBudgetLevels } from './pacing/governor';

export interface Stage {
  readonly sim: GameWorld;
  readonly seed: number;
  readonly profile: GraphicsProfile;
  readonly lowGfx: boolean;
  readonly webgl: WebGLRenderer;
  readonly scene: Scene;
  readonly camera: PerspectiveCamera;
  readonly views: ReadonlyMap<Id, EntityView>;
  readonly lightPulses: FlashLightPool;
  /** What `pickGatherNode` tests. Each holds `userData.gatherNodeId`, an instanced mesh `userData.gatherNodeIds`. */
  readonly gatherNodeMeshes: Object3D[];
  /** Fires and forges that can be heard. */
  readonly ambientPointSources: AmbientPoint[];
  /** Adds a group once its programs are ready; it is then culled by distance, updated and freed with the renderer. */
  attachZoneFeature(feature: ZoneFeature, makeStatic?: boolean): void;
  detachZoneFeature(feature: ZoneFeature): void;
  /** Hands a point light to the budget that keeps their visible number constant. Features' and objects' lights are adopted by themselves. */
  adoptFireLight(light: PointLight): void;
  /** Compiles a tree's programs, hidden parts too, without holding up a frame where the platform can. */
  compileGate(root: Object3D, priority?: number): Promise<void>;
  /** The point at a fraction of an entity's height, as it is drawn. False when there is no such entity. */
  anchorOf(id: Id, heightFraction: number, out: Vector3): boolean;
  /** Rings spread over the water from there. `strength` 1 is a body that falls in. */
  disturbWater(at: Point, strength: number): void;
  addShake(amount: number): void;
  punchFov(degrees: number): void;
  screenFlash(amount: number): void;
  screenRipple(x: number, y: number, z: number, strength: number): void;
}

/** One record, rewritten every frame: copy what you want to keep. */
export interface Frame {
  /** Seconds. */
  dt: number;
  time: number;
  /** Counts frames, in 16 bits. */
  index: number;
  /** Where the player is drawn. */
  readonly focus: Vector3;
  /** Where the camera stands, and the point it looks at. */
  readonly eye: Vector3;
  readonly lookAt: Vector3;
  /** What must stay in view: things between the eye and it fade. The eye itself for a camera that follows nobody. */
  readonly subject: Vector3;
  readonly frustum: Frustum;
  /** Yards beyond which nothing but ground need be drawn. */
  cullFar: number;
  outdoors: boolean;
  /** 0 by day, 1 at night. */
  nightAmount: number;
  /** How far lamps and windows are lit, 0 to 1. */
  lampGlow: number;
  reducedMotion: boolean;
  /** The player has letters that he hasn't read. */
  mailWaits: boolean;
  /** What he has done with a thing is shown to him as done, others see it for a while. */
  readonly quests: QuestsOfPlayer;
  /** Height of the drawn picture in device pixels, for point sprites. */
  pixelHeight: number;
  /** What the governor allows just now. */
  readonly levels: RenderBudgetLevels;
}

export interface PictureSystem {
  /** What it still loads or builds; the loading screen waits for it. */
  readonly ready?: Promise<void>;
  /** Called when a zone is prepared, which after an edit may happen again. The zone waits for a promise. */
  ensureZone?(zone: ZoneDef): Promise<void> | void;
  /** Frees what it holds of a far zone, which is then prepared anew. */
  forgetZone?(zone: ZoneDef): void;
  sync(frame: Frame): void;
  dispose(): void;
}
