// Wakes and rings that stay where they were made. A small square of water follows the camera, and the card works out
// how every cell of it pulls at its neighbours. Six seconds after the last disturbance it costs nothing.
import {
  ClampToEdgeWrapping,
  Color,
  DataTexture,
  HalfFloatType,
  LinearFilter,
  Mesh,
  OrthographicCamera,
  PlaneGeometry,
  ShaderMaterial,
  type Texture,
  Vector2,
  Vector4,
  type WebGLRenderer,
  WebGLRenderTarget,
} from 'three';
import { clamp } from '../../../game/content/shared/formulas';
import { clamp01 } from '../../../game/content/shared/numbers';
import type { GraphicsProfile } from '../../../game/settings/graphics';

const CELL = 0.7; // yards
/**
 * Reached in full at 30 steps a second, where the coefficient is (10.5 / 30 / 0.7)² = 0.25. At 24
 * it would be 0.39 and the limit below cuts it to 0.38, so waves there run slightly slower.
 */
const WAVE_SPEED = 10.5; // yards a second
/** Faster than this a wave would cross a cell in one step, and the water would burst. */
const STEEPEST = 0.38;
/**
 * Raised to the power of the step's length, so the tiers calm alike: at 24 steps a second one step
 * keeps 0.9875, and 24 of them 0.74.
 */
const KEPT_SPEED = 0.74; // of the water's movement, after a second
const SMOOTHING = 0.003; // the shortest waves die first
/**
 * Also the length of the shader's arrays and the bound of its loop, so the vectors on this side
 * must be as many.
 */
const IMPULSES = 8;
const AWAKE_SECONDS = 6;
const CALMING_SECONDS = 1.25;
const MOST_PASSES = 2;
const LONGEST_FRAME = 0.1; // seconds
/** The camera may leave the middle by this share of the field before the field follows. */
const SLACK = 0.15;

/**
 * Cells along one side, and steps a second. The cell stays 0.7 yards, so a better tier reaches
 * further and is no finer: 44.8 yards at medium, 89.6 at ultra. A tier that is not listed gets the
 * smallest plan.
 */
const PLANS: Partial<Record<GraphicsProfile['waterTier'], { side: number; rate: number }>> = {
  medium: { side: 64, rate: 20 },
  high: { side: 96, rate: 24 },
  ultra: { side: 128, rate: 30 },
  insane: { side: 128, rate: 30 },
};
const SMALLEST = { side: 48, rate: 15 };

export interface WaveSchedule {
  active: boolean;
  pendingCount: number;
  /** Seconds of simulation owed. */
  accumulator: number;
  awakeUntil: number;
  stepSeconds: number;
}
export const WOKE = 1;
export const MAY_SLEEP = 2;

/** Answers the flags above. */
export function wakeWaterSimulation(schedule: WaveSchedule, enabled: boolean, now: number, dt: number): number {
  // Drops what waits but leaves `active` as it is: putting the field to sleep is the caller's
  // part.
  if (!enabled) {
    schedule.pendingCount = schedule.accumulator = 0;
    return schedule.active && now >= schedule.awakeUntil ? MAY_SLEEP : 0;
  }
  let flags = 0;
  // The count is left standing; the step that takes the impulses clears it. A new disturbance
  // starts the six seconds afresh.
  if (schedule.pendingCount > 0) {
    schedule.active = true;
    schedule.awakeUntil = now + AWAKE_SECONDS;
    // A splash shows in the frame in which it happens.
    schedule.accumulator = Math.max(schedule.accumulator, schedule.stepSeconds);
    flags = WOKE;
  }
  if (!schedule.active) return flags;
  if (now >= schedule.awakeUntil && schedule.pendingCount === 0) return flags | MAY_SLEEP;
  // No more than two steps are owed, so after a slow frame the waves lag instead of piling up
  // work. At 30 steps a second a frame of 0.1 seconds is worth three, and one is forgotten.
  schedule.accumulator = Math.min(schedule.accumulator + Math.max(0, dt), 2 * schedule.stepSeconds);
  return flags;
}

const vertexShader = /* glsl */ `
varying vec2 vUv;
void main() {
  vUv = uv;
  gl_Position = vec4(position.xy, 0.0, 1.0);
}`;

const scrollShader = /* glsl */ `
uniform sampler2D uInput;
uniform vec2 uShift;
varying vec2 vUv;
void main() {
  vec2 from = vUv + uShift;
  vec2 inside = step(0.0, from) * step(from, vec2(1.0));
  gl_FragColor = texture2D(uInput, from) * inside.x * inside.y;
}`;

// Red is height, green its speed; blue and alpha are the slope along x and z.
const stepShader = /* glsl */ `
uniform sampler2D uInput;
uniform vec2 uTexel, uOrigin;
uniform float uFieldSize, uCellSize, uDamping, uWaveCoefficient;
uniform int uImpulseCount;
uniform vec4 uImpulseEndpoints[${IMPULSES}]; // from, to
uniform vec4 uImpulseShapes[${IMPULSES}]; // axis; radius, strength
varying vec2 vUv;
// A smooth bump as long as a body that moves along the axis.
float capsuleProfile(vec2 place, vec2 centre, vec2 axis, float radius) {
  vec2 offset = place - centre;
  float along = clamp(dot(offset, axis) / max(dot(axis, axis), 0.0001), -1.0, 1.0);
  float radial = max(0.0, 1.0 - length(offset - axis * along) / max(radius, 0.05));
  return radial * radial * (3.0 - 2.0 * radial);
}
void main() {
  vec4 here = texture2D(uInput, vUv);
  float east = texture2D(uInput, vUv + vec2(uTexel.x, 0.0)).r, west = texture2D(uInput, vUv - vec2(uTexel.x, 0.0)).r;
  float north = texture2D(uInput, vUv + vec2(0.0, uTexel.y)).r, south = texture2D(uInput, vUv - vec2(0.0, uTexel.y)).r;
  float corners = texture2D(uInput, vUv + uTexel).r + texture2D(uInput, vUv - uTexel).r
    + texture2D(uInput, vUv + vec2(uTexel.x, -uTexel.y)).r + texture2D(uInput, vUv - vec2(uTexel.x, -uTexel.y)).r;
  // With the corners rings are round; without them they turn into squares.
  float pull = (4.0 * (east + west + north + south) + corners - 20.0 * here.r) / 6.0;
  float speed = (here.g + pull * uWaveCoefficient) * uDamping;
  float height = here.r + speed + ${SMOOTHING} * pull;
  vec2 place = uOrigin + vUv * uFieldSize;
  for (int i = 0; i < ${IMPULSES}; i++) {
    if (i >= uImpulseCount) break;
    vec4 ends = uImpulseEndpoints[i], shape = uImpulseShapes[i];
    float pressed = capsuleProfile(place, ends.zw, shape.xy, shape.z);
    vec2 moved = ends.zw - ends.xy;
    // The water closes behind who moves, and gives way where he arrives.
    if (dot(moved, moved) > 0.000001) height += (capsuleProfile(place, ends.xy, shape.xy, shape.z) - pressed) * shape.w;
    else height += pressed * shape.w;
  }
  // The rim swallows what reaches it, or it would come back.
  vec2 toRim = min(vUv, 1.0 - vUv);
  float interior = smoothstep(0.0, 0.12, min(toRim.x, toRim.y));
  speed *= mix(0.55, 1.0, interior);
  height *= mix(0.72, 1.0, interior);
  vec2 slope = vec2(east - west, north - south) * 0.5 / max(uCellSize, 0.001);
  gl_FragColor = vec4(clamp(height, -0.65, 0.65), clamp(speed, -0.24, 0.24), clamp(slope, -0.5, 0.5));
}`;

function passMaterial(name: string, fragmentShader: string, uniforms: ShaderMaterial['uniforms']): ShaderMaterial {
  // The four channels are numbers, not a colour: blending would weigh them by alpha, which is a
  // slope, and tone mapping would bend them. Zero is three's NoBlending.
  const asItIs = { depthTest: false, depthWrite: false, toneMapped: false, blending: 0 as const };
  return new ShaderMaterial({ name, vertexShader, fragmentShader, uniforms, ...asItIs });
}

/**
 * One texel of zeros reads as flat water wherever it is sampled, so materials can keep reading
 * while no waves run.
 */
const zeroTexture = (): DataTexture => {
  const texture = new DataTexture(new Uint8Array(4), 1, 1);
  return Object.assign(texture, { name: 'water-wave-zero', needsUpdate: true });
};

const canRun = ({ extensions, capabilities }: WebGLRenderer, profile: GraphicsProfile): boolean =>
  profile.standardMaterials && capabilities.maxVertexTextures > 0 && extensions.has('EXT_color_buffer_float');

const vectors = () => Array.from({ length: IMPULSES }, () => new Vector4());
/**
 * Whole cells, so that a scroll copies texel onto texel; a fraction would let the linear filter
 * blur the waves at each move. -19.3 becomes -28 cells, or -19.6.
 */
const snap = (at: number): number => Math.round(at / CELL) * CELL;

/**
 * Keeps height, speed and slope in a pair of textures: a pass reads one, writes the other and
 * swaps them. Disturbances wait in uniform slots until `update` runs a step. `update` moves the
 * window first, then either spends the time owed or, once the six seconds are over, puts the field
 * to sleep. The window has no place before the first `update` or after `reset`, and what happens
 * then is dropped. Where the card can't run it, the uniforms keep showing flat water.
 */
export class WaterWaveSimulation {
  readonly enabled: boolean;
  /** Taken by reference by every water material. */
  readonly uniforms;
  readonly schedule: WaveSchedule;
  private readonly size: number;
  private readonly side: number;
  private readonly zero = zeroTexture();
  private readonly step;
  private readonly scrolling;
  private readonly stepMaterial: ShaderMaterial;
  private readonly scrollMaterial: ShaderMaterial;
  private readonly quad: Mesh<PlaneGeometry, ShaderMaterial>;
  private readonly camera = new OrthographicCamera();
  private read: WebGLRenderTarget | null = null;
  private write: WebGLRenderTarget | null = null;
  /**
   * The textures may hold old waves and must be cleared before the next step.
   */
  private needsReset = true;
  private anchored = false;
  private lastTime = -1;

  constructor(
    private readonly webgl: WebGLRenderer,
    profile: GraphicsProfile,
  ) {
    const { side, rate } = PLANS[profile.waterTier] ?? SMALLEST;
    const stepSeconds = 1 / rate;
    this.enabled = canRun(webgl, profile);
    this.side = side;
    this.size = side * CELL;
    this.schedule = { active: false, pendingCount: 0, accumulator: 0, awakeUntil: 0, stepSeconds };
    this.uniforms = {
      uWaveState: { value: this.zero as Texture },
      /** How far the waves are applied: they calm down together. */
      uWaveEnabled: { value: 0 },
      uWaveOrigin: { value: new Vector2() },
      uWaveSize: { value: this.size },
    };
    // `uOrigin` is the same object that the water reads, so moving the window moves both at once.
    // It is the corner with the least x and z, not the middle.
    this.step = {
      uInput: { value: this.zero as Texture },
      uTexel: { value: new Vector2(1 / side, 1 / side) },
      uOrigin: this.uniforms.uWaveOrigin,
      uFieldSize: { value: this.size },
      uCellSize: { value: CELL },
      uDamping: { value: KEPT_SPEED ** stepSeconds },
      uWaveCoefficient: { value: Math.min(STEEPEST, ((WAVE_SPEED * stepSeconds) / CELL) ** 2) },
      uImpulseCount: { value: 0 },
      uImpulseEndpoints: { value: vectors() },
      uImpulseShapes: { value: vectors() },
    };
    // Shares `uInput` with the step, so `draw` sets it once for either material.
    this.scrolling = { uInput: this.step.uInput, uShift: { value: new Vector2() } };
    this.stepMaterial = passMaterial('water-wave-step', stepShader, this.step);
    this.scrollMaterial = passMaterial('water-wave-scroll', scrollShader, this.scrolling);
    this.quad = new Mesh(new PlaneGeometry(2, 2), this.stepMaterial);
    // The vertex shader ignores the camera, so culling by it would mean nothing and could lose the
    // pass.
    this.quad.frustumCulled = false;
    if (this.enabled) this.prewarm();
  }

  /** Answers how many passes were drawn. `x` and `z` are the camera's. */
  update(time: number, x: number, z: number): number {
    if (!this.enabled) return 0;
    const { schedule, uniforms } = this;
    const dt = this.lastTime < 0 ? 0 : clamp(time - this.lastTime, 0, LONGEST_FRAME);
    this.lastTime = time;
    // Before the steps, since they place impulses by the new origin and must find the old waves
    // already moved there.
    let passes = this.reanchor(x, z) ? 1 : 0;
    const flags = wakeWaterSimulation(schedule, true, time, dt);
    if (flags & MAY_SLEEP) {
      this.sleep();
      return passes;
    }
    if (!schedule.active) return passes;
    uniforms.uWaveEnabled.value = clamp01((schedule.awakeUntil - time) / CALMING_SECONDS);
    // After a scroll there is room for one step, and a waiting splash has made sure that a step is
    // owed, so it still shows in this frame.
    for (let first = true; passes < MOST_PASSES && schedule.accumulator >= schedule.stepSeconds; first = false) {
      this.advance(first);
      schedule.accumulator -= schedule.stepSeconds;
      passes++;
    }
    return passes;
  }

  /** Something falls into the water. */
  addSplash(x: number, z: number, radius: number, intensity = 1): void {
    // Negative presses the water down. Start and end are the same and the axis is zero, so the
    // shader makes a round dent, with a strength of 0.16 at intensity 1.
    this.enqueue(x, z, x, z, 0, 0, radius, -0.16 * clamp(intensity, 0.15, 1.8));
  }

  enterContact(x: number, z: number, radius: number, speed: number, dirX: number, dirZ: number, intensity = 1): void {
    this.contact(x, z, x, z, radius, speed, dirX, dirZ, -0.13 * clamp(intensity, 0.15, 1.8));
  }

  releaseContact(x: number, z: number, radius: number, speed: number, dirX: number, dirZ: number, intensity = 1): void {
    this.contact(x, z, x, z, radius, speed, dirX, dirZ, 0.09 * clamp(intensity, 0.15, 1.8));
  }

  moveContact(
    fromX: number,
    fromZ: number,
    toX: number,
    toZ: number,
    radius: number,
    speed: number,
    dirX: number,
    dirZ: number,
    intensity = 1,
  ): void {
    const strength = 0.075 * clamp(intensity, 0.2, 1.8);
    // A move lifts the water at its start and presses it down at its end. If one end is outside,
    // just the other half is played, standing still, with the sign it would have had.
    const starts = this.insideField(fromX, fromZ);
    const ends = this.insideField(toX, toZ);
    if (starts && ends) this.contact(fromX, fromZ, toX, toZ, radius, speed, dirX, dirZ, strength);
    else if (starts) this.contact(fromX, fromZ, fromX, fromZ, radius, speed, dirX, dirZ, strength);
    else if (ends) this.contact(toX, toZ, toX, toZ, radius, speed, dirX, dirZ, -strength);
  }

  insideField(x: number, z: number): boolean {
    const { x: minX, y: minZ } = this.uniforms.uWaveOrigin.value;
    return this.anchored && x >= minX && x <= minX + this.size && z >= minZ && z <= minZ + this.size;
  }

  /** After a jump, or when the player wants no waves. */
  reset(): void {
    this.lastTime = -1;
    this.anchored = false;
    this.sleep();
  }

  dispose(): void {
    for (const part of [this.read, this.write, this.quad.geometry, this.stepMaterial, this.scrollMaterial, this.zero])
      part?.dispose();
  }

  private contact(
    fromX: number,
    fromZ: number,
    toX: number,
    toZ: number,
    radius: number,
    speed: number,
    dirX: number,
    dirZ: number,
    strength: number,
  ): void {
    // The axis is half the length of the bump's core, at most 1.6 yards however long the direction
    // is: (3, 4) at speed 2 gives (0.96, 1.28). A zero direction gives a zero axis, not a division
    // by zero.
    const length = clamp(speed, 0, 1.6) / Math.max(0.0001, Math.hypot(dirX, dirZ));
    this.enqueue(fromX, fromZ, toX, toZ, dirX * length, dirZ * length, radius, strength);
  }

  private enqueue(
    fromX: number,
    fromZ: number,
    toX: number,
    toZ: number,
    axisX: number,
    axisZ: number,
    radius: number,
    strength: number,
  ): void {
    if (!this.enabled || !(this.insideField(fromX, fromZ) || this.insideField(toX, toZ))) return;
    const { schedule, step } = this;
    // When all eight are taken the newest replaces the last, and the first seven stay.
    const slot = Math.min(schedule.pendingCount, IMPULSES - 1);
    step.uImpulseEndpoints.value[slot].set(fromX, fromZ, toX, toZ);
    // A point in the field is at most 0.495 yards from the nearest cell's middle, so a radius of
    // 0.56 or more is sure to touch one.
    step.uImpulseShapes.value[slot].set(axisX, axisZ, clamp(radius, 0.8 * CELL, 2.8), strength);
    schedule.pendingCount = slot + 1;
  }

  /** Answers whether the state had to be moved. */
  private reanchor(x: number, z: number): boolean {
    const { size, uniforms } = this;
    const origin = uniforms.uWaveOrigin.value;
    const half = size / 2;
    const away = Math.max(Math.abs(x - origin.x - half), Math.abs(z - origin.y - half));
    if (this.anchored && away <= SLACK * size) return false;
    const [toX, toZ] = [snap(x - half), snap(z - half)];
    const [du, dv] = [(toX - origin.x) / size, (toZ - origin.y) / size];
    // Asked before `anchored` is set below, or a first placement would count as a move. Textures
    // due to be cleared hold nothing worth moving.
    const holdsWaves = this.anchored && this.schedule.active && !this.needsReset;
    origin.set(toX, toZ);
    this.anchored = true;
    if (!holdsWaves || (du === 0 && dv === 0)) return false;
    // In shares of the field: 14 yards of 67.2 are 0.208. The shader reads that much further on,
    // and what comes in from outside is flat.
    this.scrolling.uShift.value.set(du, dv);
    this.draw(this.scrollMaterial);
    return true;
  }

  /** Only the first step of a frame takes what has happened since the last. */
  private advance(takesImpulses: boolean): void {
    if (this.needsReset) this.clearState();
    // The vectors keep their old values; the count alone decides what the shader reads. A second
    // step in the frame sees none, or the same splash would strike twice.
    this.step.uImpulseCount.value = takesImpulses ? this.schedule.pendingCount : 0;
    if (takesImpulses) this.schedule.pendingCount = 0;
    this.draw(this.stepMaterial);
  }

  private draw(material: ShaderMaterial): void {
    const { webgl, read, write, quad } = this;
    if (!read || !write) return;
    const before = webgl.getRenderTarget();
    // A texture can't be sampled while it is drawn into, hence two that swap. The locals still
    // hold the old pair, so `write.texture` below is the fresh state.
    this.step.uInput.value = read.texture;
    quad.material = material;
    webgl.setRenderTarget(write);
    webgl.render(quad, this.camera);
    webgl.setRenderTarget(before);
    this.read = write;
    this.write = read;
    this.uniforms.uWaveState.value = write.texture;
  }

  private sleep(): void {
    const { schedule, uniforms } = this;
    schedule.active = false;
    schedule.accumulator = schedule.pendingCount = 0;
    // Clearing waits until a step needs it, so falling asleep draws nothing; the water reads the
    // flat texture meanwhile.
    this.needsReset = true;
    uniforms.uWaveEnabled.value = 0;
    uniforms.uWaveState.value = this.zero;
  }

  private clearState(): void {
    const { webgl, read, write } = this;
    const before = webgl.getRenderTarget();
    const [colour, alpha] = [webgl.getClearColor(new Color()), webgl.getClearAlpha()];
    // Alpha must be zero as well, since it holds the slope along z.
    webgl.setClearColor(0, 0);
    for (const target of [read, write]) {
      webgl.setRenderTarget(target);
      webgl.clear(true, false, false);
    }
    webgl.setClearColor(colour, alpha);
    webgl.setRenderTarget(before);
    this.needsReset = false;
  }

  /** Behind the curtain, so that the first splash waits for nothing. */
  private prewarm(): void {
    const { webgl, quad, side } = this;
    const create = (name: string): WebGLRenderTarget => {
      const target = new WebGLRenderTarget(side, side, {
        type: HalfFloatType,
        depthBuffer: false,
        generateMipmaps: false,
        minFilter: LinearFilter,
        magFilter: LinearFilter,
        wrapS: ClampToEdgeWrapping,
        wrapT: ClampToEdgeWrapping,
      });
      target.texture.name = name;
      return target;
    };
    this.read = create('water-wave-state-a');
    this.write = create('water-wave-state-b');
    const before = webgl.getRenderTarget();
    // Compiled with the target bound, as three fits a program's output to it.
    webgl.setRenderTarget(this.write);
    for (const material of [this.scrollMaterial, this.stepMaterial]) {
      quad.material = material;
      webgl.compile(quad, this.camera);
    }
    webgl.setRenderTarget(before);
    // Binds both targets too, so three creates them on the card now and not at the first splash.
    this.clearState();
  }
}
