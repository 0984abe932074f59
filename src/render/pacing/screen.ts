// The way from a scene to pixels: the GPU context, the finish, and how many pixels the governor allows.
import { PCFShadowMap, type PerspectiveCamera, type Scene, WebGLRenderer } from 'three';
import { clamp } from '../../game/content/shared/formulas';
import { readDeviceProfile } from '../../game/settings/device';
import type { GraphicsProfile } from '../../game/settings/graphics';
import { keepFaceNormalsFinite } from '../look/faceNormals';
import { installGrade } from '../look/grade';
import { PostPipeline, planPostPipeline } from '../look/postPipeline';
import { richPasses } from '../look/richPasses';
import { createDrawStats, type DrawCounters } from '../measuring/drawStats';
import { registerWebglRenderer } from '../registerWebglRenderer';
import { trackContextObjects } from './contextLedger';
import {
  type QualityChange,
  RenderBudgetGovernor,
  type RenderBudgetLevels,
  type RenderBudgetSample,
  ShadowCadence,
} from './governor';
import { steadyDepthMaterial } from './steadyDepthMaterial';
import { LOWEST_RENDER_SCALE, measureViewport, renderTargetSize, type Viewport, watchViewport } from './viewport';

const VIEWPORT_POLL_SECONDS = 0.25;
/** Below this share of the chosen scale the picture loses more than the frame rate gains. */
const GOVERNED_SHARE = 0.65;
/** Of the interface, on a phone or tablet. */
const MOBILE_UI_LEVEL = 0.9;

/** A copy for reports, where nobody reads more than three decimals. */
const reported = <Reported>(record: Reported): Reported =>
  JSON.parse(
    JSON.stringify(record, (_, value) => (typeof value === 'number' ? Math.round(1000 * value) / 1000 : value)),
  );

function createPost(
  webgl: WebGLRenderer,
  scene: Scene,
  camera: PerspectiveCamera,
  profile: GraphicsProfile,
): PostPipeline | null {
  const halfFloat =
    webgl.extensions.has('EXT_color_buffer_float') || webgl.extensions.has('EXT_color_buffer_half_float');
  if (!halfFloat || !(profile.composer || profile.levels.antiAliasing > 0)) return null;
  const flags = {
    ...profile,
    ao: profile.ao && richPasses.ao !== undefined,
    smaa: profile.smaa && richPasses.smaa !== undefined,
    gradeOnly: !profile.composer,
    brush: profile.levels.effectsQuality > 2,
    bloomScale: profile.levels.bloomQuality > 1 ? 1 : 0.5,
  };
  return new PostPipeline(webgl, scene, camera, planPostPipeline(flags));
}

export class Screen {
  readonly gl: WebGL2RenderingContext;
  readonly webgl: WebGLRenderer;
  readonly post: PostPipeline | null;
  readonly governor: RenderBudgetGovernor;
  readonly identity: { glVendor: string; glRenderer: string };
  /** Tests turn it on to take the gated road on a platform that lacks the extension. */
  asyncCompileSupported: boolean;
  shadowCadence = new ShadowCadence();
  viewport: Viewport;
  /** The player's choice, and what the governor leaves of it. */
  renderScale = 1;
  effectiveRenderScale = 1;
  renderPixelHeight = 1;
  lastQualityChange: QualityChange | null = null;
  contextLostCount = 0;
  contextRestoredCount = 0;
  /** Filled in by the frame. */
  readonly sample: RenderBudgetSample & DrawCounters = {
    dt: 0,
    frameMs: 0,
    totalMs: 0,
    submitMs: 0,
    calls: 0,
    triangles: 0,
    points: 0,
    lines: 0,
    grassVisibleTufts: 0,
    minRenderScale: 1,
    maxRenderScale: 1,
  };
  private readonly listeners = new AbortController();
  private readonly releaseContextObjects: () => void;
  private readonly unregister: () => void;
  private readonly appliedBudgetLevels: RenderBudgetLevels;
  private readonly shadowPass = { shadowCalls: 0, shadowTriangles: 0 };
  private readonly drawStats = createDrawStats();
  private pollTimer = 0;
  private devicePixelRatio = 0;

  constructor(
    readonly canvas: HTMLCanvasElement,
    private readonly scene: Scene,
    private readonly camera: PerspectiveCamera,
    private readonly profile: GraphicsProfile,
  ) {
    // A canvas hands out the same context again, which is how a rebuilt renderer takes over the old one's.
    // Its own antialiasing could never be changed, so samples are taken on targets.
    const gl = canvas.getContext('webgl2', {
      antialias: false,
      alpha: false,
      stencil: false,
      powerPreference: 'high-performance',
    });
    if (!gl) throw new Error('WebGL2 is not available');
    this.gl = gl;
    this.releaseContextObjects = trackContextObjects(gl);
    const webgl = new WebGLRenderer({ canvas, context: gl });
    webgl.shadowMap.enabled = profile.shadowMap > 0;
    webgl.shadowMap.type = PCFShadowMap;
    webgl.shadowMap.autoUpdate = false;
    webgl.info.autoReset = false;
    installGrade(webgl);
    keepFaceNormalsFinite();
    this.webgl = webgl;
    if (profile.shadowMap > 0) steadyDepthMaterial(scene);
    this.countShadowPass();
    this.unregister = registerWebglRenderer(webgl);
    this.asyncCompileSupported = gl.getExtension('KHR_parallel_shader_compile') !== null;
    const unmasked = gl.getExtension('WEBGL_debug_renderer_info');
    this.identity = {
      glVendor: gl.getParameter(unmasked?.UNMASKED_VENDOR_WEBGL ?? gl.VENDOR) ?? '',
      glRenderer: gl.getParameter(unmasked?.UNMASKED_RENDERER_WEBGL ?? gl.RENDERER) ?? '',
    };

    const { signal } = this.listeners;
    canvas.addEventListener('webglcontextlost', () => this.contextLostCount++, { signal });
    canvas.addEventListener('webglcontextrestored', () => this.contextRestoredCount++, { signal });
    // Resizing clears the canvas, so it waits for the next frame.
    watchViewport(() => {
      this.pollTimer = VIEWPORT_POLL_SECONDS;
    }, signal);
    this.viewport = measureViewport(canvas);
    this.post = createPost(webgl, scene, camera, profile);
    this.governor = new RenderBudgetGovernor(profile);
    this.appliedBudgetLevels = { ...this.governor.state.levels };
    this.setRenderScale(1);
  }

  /** Also starts the governor afresh. */
  setRenderScale(scale: number): void {
    this.renderScale = this.effectiveRenderScale = clamp(scale, LOWEST_RENDER_SCALE, 1);
    const { sample } = this;
    sample.maxRenderScale = this.renderScale;
    sample.minRenderScale = Math.max(LOWEST_RENDER_SCALE, this.renderScale * GOVERNED_SHARE);
    sample.submitMs = sample.totalMs = 0;
    this.governor.reset(this.renderScale, sample.minRenderScale, sample.maxRenderScale);
    this.shadowCadence = new ShadowCadence();
    this.applyResolution();
  }

  updateAdaptiveResolution(dt: number): void {
    if (!(dt > 0 && Number.isFinite(dt))) return;
    this.sample.dt = dt;
    this.sample.frameMs = dt * 1000;
    const state = this.governor.update(this.sample);
    this.shadowCadence.update(dt, state.pressure);
    this.noteQualityChange();
    if (Math.abs(state.levels.resolution - this.effectiveRenderScale) < 0.001) return;
    this.effectiveRenderScale = state.levels.resolution;
    this.applyResolution();
  }

  /** Not every change of size comes with an event. */
  pollViewport(dt: number): void {
    this.pollTimer += dt;
    if (dt > 0 && this.pollTimer < VIEWPORT_POLL_SECONDS) return;
    this.pollTimer = 0;
    const size = measureViewport(this.canvas);
    const same = size.width === this.viewport.width && size.height === this.viewport.height;
    this.viewport = size;
    if (!same || this.devicePixelRatio !== window.devicePixelRatio) this.applyResolution();
  }

  draw(): void {
    this.drawOnce(this.shadowCadence.renderThisFrame);
    this.drawStats.beginFrame(this.webgl.info.render, this.sample);
  }

  /** Without a word to the books. */
  drawOnce(withShadows: boolean): void {
    const { webgl } = this;
    webgl.shadowMap.needsUpdate = withShadows;
    if (this.post) this.post.render();
    else webgl.render(this.scene, this.camera);
  }

  /** What was drawn up to now belongs to no frame. */
  discardOutOfBand(): void {
    this.webgl.info.reset();
    this.drawStats.noteOutOfBand();
  }

  /** The canvas can be read only in the task that drew it, hence a frame of its own. */
  async capture(maxWidth: number, quality: number): Promise<Blob> {
    const { canvas } = this;
    this.draw();
    const scale = Math.min(1, maxWidth / canvas.width);
    const copy = new OffscreenCanvas(Math.round(canvas.width * scale), Math.round(canvas.height * scale));
    copy.getContext('2d')?.drawImage(canvas, 0, 0, copy.width, copy.height);
    return copy.convertToBlob({ type: 'image/jpeg', quality });
  }

  stats() {
    const { memory } = this.webgl.info;
    return {
      ...this.identity,
      width: this.viewport.width,
      height: this.viewport.height,
      ...this.shadowPass,
      renderScale: this.renderScale,
      effectiveRenderScale: this.effectiveRenderScale,
      renderBudget: reported(this.governor.state),
      shadowCadenceHalfRate: this.shadowCadence.halfRate,
      pixelRatio: this.webgl.getPixelRatio(),
      calls: this.sample.calls,
      triangles: this.sample.triangles,
      geometries: memory.geometries,
      textures: memory.textures,
      programs: this.programCount,
      contextLost: this.contextLostCount,
      contextRestored: this.contextRestoredCount,
    };
  }

  get programCount(): number {
    return this.webgl.info.programs?.length ?? 0;
  }

  qualityChange() {
    const change = this.lastQualityChange;
    return change && { ...structuredClone(change), ageMs: Math.round(performance.now() - change.atMs) };
  }

  stopListening(): void {
    // A plain reason: the default one is an error, whose stack would keep the whole renderer in memory.
    this.listeners.abort('shut down');
    this.unregister();
  }

  dispose(): void {
    this.post?.dispose();
    this.webgl.resetState();
    this.webgl.dispose();
    this.releaseContextObjects();
    // Materials that outlive it go on knowing the library's renderer, which must know nothing large any more.
    const { info, shadowMap } = this.webgl;
    shadowMap.render = () => {};
    for (const program of info.programs ?? [])
      for (const part of Object.keys(program)) Reflect.deleteProperty(program, part);
  }

  private noteQualityChange(): void {
    const { appliedBudgetLevels, governor } = this;
    const { levels, mode, reason } = governor.state;
    const names = Object.keys(appliedBudgetLevels) as (keyof RenderBudgetLevels)[];
    if (names.every((name) => Math.abs(levels[name] - appliedBudgetLevels[name]) < 0.001)) return;
    const previousLevels = { ...appliedBudgetLevels };
    Object.assign(appliedBudgetLevels, levels);
    this.lastQualityChange = { atMs: performance.now(), mode, reason, previousLevels, levels: { ...levels } };
  }

  /** What is left of each part of the picture, of the profile's own amount. */
  graphicsBucketLevels(): GraphicsProfile['bucketBaselines'] {
    const { grass, foliage, vfx, lighting } = this.governor.state.levels;
    const { bucketBaselines, standardMaterials } = this.profile;
    return {
      ...bucketBaselines,
      resolution: Math.round(this.effectiveRenderScale * 100) / 100,
      grass,
      foliage,
      vfx,
      lighting,
      characters: 1,
      weapons: 1,
      worldStreaming: standardMaterials ? 1 : bucketBaselines.worldStreaming,
      ui: Math.min(bucketBaselines.ui, readDeviceProfile().platform === 'other' ? 1 : MOBILE_UI_LEVEL),
    };
  }

  /** The library counts all passes as one. */
  private countShadowPass(): void {
    const { shadowMap, info } = this.webgl;
    const render = shadowMap.render.bind(shadowMap);
    shadowMap.render = (lights, scene, camera) => {
      const { calls, triangles } = info.render;
      render(lights, scene, camera);
      if (scene !== this.scene) return;
      this.shadowPass.shadowCalls = info.render.calls - calls;
      this.shadowPass.shadowTriangles = info.render.triangles - triangles;
    };
  }

  private applyResolution(): void {
    const { viewport, post, canvas, sample } = this;
    this.devicePixelRatio = window.devicePixelRatio;
    const ratio = Math.min(this.devicePixelRatio || 1, this.profile.pixelRatioCap);
    const region = renderTargetSize(
      viewport,
      ratio,
      this.effectiveRenderScale,
      sample.maxRenderScale,
      sample.minRenderScale,
    );
    const inRegion = post?.plan.supportsDynamicResolution;
    const pixelRatio = ratio * (inRegion ? this.renderScale : this.effectiveRenderScale);
    this.webgl.setDrawingBufferSize(viewport.width, viewport.height, pixelRatio);
    post?.setSize(Math.max(1, canvas.width), Math.max(1, canvas.height));
    if (inRegion) post.setRenderRegion(region);
    this.renderPixelHeight = region.renderHeight;
    this.camera.aspect = viewport.width / viewport.height;
    this.camera.updateProjectionMatrix();
  }
}
