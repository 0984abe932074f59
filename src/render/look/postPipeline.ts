// The finish: soft shade in corners, bloom, the grade, brush strokes and ripples, smooth edges.
import type { N8AOPass } from 'n8ao';
import {
  Color,
  HalfFloatType,
  type PerspectiveCamera,
  type Scene,
  ShaderMaterial,
  Vector2,
  Vector3,
  Vector4,
  type WebGLRenderer,
  WebGLRenderTarget,
} from 'three';
import { FullScreenQuad } from 'three/addons/postprocessing/Pass.js';
import type { SMAAPass } from 'three/addons/postprocessing/SMAAPass.js';
import { clamp } from '../../game/content/shared/formulas';
import type { GraphicsProfile } from '../../game/settings/graphics';
import type { RenderRegion } from '../pacing/viewport';
import { BloomPassNoDepth } from './bloomPass';
import { fullScreenVertexShader, outputGradeShader, RIPPLE_SECONDS, RIPPLE_SLOTS, screenFxShader } from './postShaders';
import { richPasses } from './richPasses';

export type PostFlags = Pick<GraphicsProfile, 'ao' | 'aoFullRes' | 'bloom' | 'smaa' | 'fxaa' | 'msaaSamples'> & {
  gradeOnly: boolean;
  brush: boolean;
  /** Bloom from a picture of this share of the frame's size. */
  bloomScale: number;
};

export interface PostPlan {
  composerPasses: ('ao-scene' | 'render' | 'bloom' | 'output-grade' | 'screen-fx' | 'smaa')[];
  aoScale: 1 | 0.5 | null;
  gradeFxaa: boolean;
  brush: boolean;
  bloomScale: number;
  composerSamples: number;
  /** Only the grade can read a part of its input; every other pass needs the whole frame. */
  supportsDynamicResolution: boolean;
}

export function planPostPipeline(flags: PostFlags): PostPlan {
  const full = !flags.gradeOnly;
  const ao = full && flags.ao;
  const smaa = full && flags.smaa;
  const composerPasses: PostPlan['composerPasses'] = [ao ? 'ao-scene' : 'render'];
  if (full && flags.bloom) composerPasses.push('bloom');
  composerPasses.push('output-grade');
  if (full) composerPasses.push('screen-fx');
  if (smaa) composerPasses.push('smaa');
  return {
    composerPasses,
    aoScale: ao ? (flags.aoFullRes ? 1 : 0.5) : null,
    gradeFxaa: flags.fxaa && !smaa,
    brush: full && flags.brush,
    bloomScale: flags.bloomScale,
    composerSamples: ao ? 0 : Math.max(0, flags.msaaSamples),
    supportsDynamicResolution: !full,
  };
}

function createAoPass(scene: Scene, camera: PerspectiveCamera, scale: number): N8AOPass | null {
  const pass = richPasses.ao && new richPasses.ao(scene, camera, 1, 1);
  if (!pass) return null;
  pass.setQualityMode(scale === 1 ? 'Medium' : 'Low');
  Object.assign(pass.configuration, {
    aoRadius: 1.8, // yards
    distanceFalloff: 1, // with more, every tuft of grass gets a dark halo
    intensity: 1.45,
    color: new Color(0.1, 0.07, 0.16), // violet, never black
    gammaCorrection: false,
    transparencyAware: false,
    denoiseIterations: 2,
    halfRes: scale < 1,
    depthAwareUpsampling: true,
  });
  pass.autoDetectTransparency = false;
  return pass;
}

/** The threshold lies above a sunlit cloud, whose glow would veil all below it. A smaller picture spreads it wider. */
function createBloomPass(scale: number): BloomPassNoDepth {
  return new BloomPassNoDepth(0.14 + 0.08 * scale, 0.75 * scale, 1.2);
}

function fullScreen(
  name: string,
  fragmentShader: string,
  uniforms: ShaderMaterial['uniforms'],
  defines: Record<string, boolean>,
) {
  const shader = {
    name,
    vertexShader: fullScreenVertexShader,
    fragmentShader,
    uniforms,
    defines: Object.fromEntries(Object.entries(defines).filter(([, isOn]) => isOn)),
  };
  return new FullScreenQuad(new ShaderMaterial({ ...shader, depthTest: false, depthWrite: false, toneMapped: false }));
}

const projected = new Vector3();

export class PostPipeline {
  /** The scene in linear light. Programs must be compiled with it bound, or they are the wrong ones. */
  readonly sceneTarget: WebGLRenderTarget;
  private readonly graded = new WebGLRenderTarget(1, 1, { depthBuffer: false });
  private readonly painted = new WebGLRenderTarget(1, 1, { depthBuffer: false });
  private readonly ao: N8AOPass | null;
  private readonly bloom: BloomPassNoDepth | null;
  private readonly smaa: SMAAPass | null;
  private readonly grade: FullScreenQuad;
  private readonly screenFx: FullScreenQuad | null;
  private readonly gradeUniforms;
  private readonly fxUniforms = {
    tDiffuse: { value: this.graded.texture },
    uRipples: { value: Array.from({ length: RIPPLE_SLOTS }, () => new Vector4(0, 0, 0, 0)) },
    uFlash: { value: 0 },
    uAspect: { value: 1 },
    uStep: { value: new Vector2() },
  };
  private readonly ripples = Array.from({ length: RIPPLE_SLOTS }, () => ({ at: new Vector3(), age: 0, strength: 0 }));
  private fxActive = false;
  private isNew = true;

  constructor(
    private readonly webgl: WebGLRenderer,
    private readonly scene: Scene,
    private readonly camera: PerspectiveCamera,
    readonly plan: PostPlan,
  ) {
    const has = (pass: PostPlan['composerPasses'][number]) => plan.composerPasses.includes(pass);
    this.sceneTarget = new WebGLRenderTarget(1, 1, {
      type: HalfFloatType,
      samples: plan.composerSamples,
      depthBuffer: has('render'),
      resolveDepthBuffer: false, // nobody reads it
    });
    this.ao = plan.aoScale ? createAoPass(scene, camera, plan.aoScale) : null;
    this.bloom = has('bloom') ? createBloomPass(plan.bloomScale) : null;
    this.smaa = has('smaa') && richPasses.smaa ? Object.assign(new richPasses.smaa(), { renderToScreen: true }) : null;
    this.gradeUniforms = {
      tDiffuse: { value: this.sceneTarget.texture },
      tBloom: { value: this.bloom?.bloomTexture ?? null },
      toneMappingExposure: { value: 1 },
      uInputUvRect: { value: new Vector4(1, 1, 1, 1) },
      uInputTexelSize: { value: new Vector2() },
    };
    this.grade = fullScreen('OutputGradeShader', outputGradeShader, this.gradeUniforms, {
      FXAA_GRADE: plan.gradeFxaa,
      BLOOM_PREPARED: has('bloom'),
    });
    this.screenFx = has('screen-fx')
      ? fullScreen('ScreenFxShader', screenFxShader, this.fxUniforms, { BRUSH: plan.brush })
      : null;
  }

  /** In device pixels. */
  setSize(width: number, height: number): void {
    for (const part of [this.sceneTarget, this.graded, this.painted, this.ao, this.smaa]) part?.setSize(width, height);
    this.bloom?.setSize(Math.ceil(width * this.plan.bloomScale), Math.ceil(height * this.plan.bloomScale));
    this.gradeUniforms.uInputTexelSize.value.set(1 / width, 1 / height);
    this.gradeUniforms.uInputUvRect.value.set(1, 1, 1, 1);
    this.fxUniforms.uAspect.value = width / height;
    this.fxUniforms.uStep.value.set(1 / width, 1 / height).multiplyScalar(Math.max(1, height / 620));
  }

  /** Draws into a corner of the full-size target, so that a change of scale needs no new one. */
  setRenderRegion(region: RenderRegion): void {
    const { sceneTarget: target } = this;
    const [width, height] = [Math.min(target.width, region.renderWidth), Math.min(target.height, region.renderHeight)];
    target.viewport.set(0, 0, width, height);
    target.scissor.set(0, 0, width, height);
    target.scissorTest = width < target.width || height < target.height;
    this.gradeUniforms.uInputUvRect.value.set(region.uvScaleX, region.uvScaleY, region.uvMaxX, region.uvMaxY);
  }

  screenRipple(x: number, y: number, z: number, strength: number): void {
    const slot =
      this.ripples.find((ripple) => ripple.strength <= 0) ?? this.ripples.reduce((a, b) => (b.age > a.age ? b : a));
    slot.at.set(x, y, z);
    slot.age = 0;
    slot.strength = 0.55 * clamp(strength, 0, 1.4);
  }

  screenFlash(amount: number): void {
    const { uFlash } = this.fxUniforms;
    uFlash.value = Math.min(0.4, Math.max(uFlash.value, amount));
  }

  updateScreenFx(dt: number): void {
    const { uFlash, uRipples } = this.fxUniforms;
    uFlash.value = Math.max(0, uFlash.value - 5 * dt);
    this.fxActive = this.plan.brush || uFlash.value > 0.003;
    for (let slot = 0; slot < RIPPLE_SLOTS; slot++) {
      const ripple = this.ripples[slot];
      ripple.age += dt;
      if (ripple.age > RIPPLE_SECONDS) ripple.strength = 0;
      const seen = ripple.strength > 0 && Math.abs(projected.copy(ripple.at).project(this.camera).z) <= 1;
      uRipples.value[slot].set((projected.x + 1) / 2, (projected.y + 1) / 2, ripple.age, seen ? ripple.strength : 0);
      this.fxActive ||= seen;
    }
  }

  render(): void {
    const { webgl, sceneTarget } = this;
    if (this.ao) this.ao.render(webgl, sceneTarget, sceneTarget, 0, false);
    else {
      webgl.setRenderTarget(sceneTarget);
      webgl.render(this.scene, this.camera);
    }
    this.bloom?.render(webgl, sceneTarget, sceneTarget);
    // Behind the curtain once both ways, so that the first critical hit finds its programs linked.
    if (this.isNew) this.finish(this.screenFx);
    this.isNew = false;
    this.finish(this.fxActive ? this.screenFx : null);
  }

  private finish(screenFx: FullScreenQuad | null): void {
    const { webgl, sceneTarget, smaa } = this;
    this.gradeUniforms.toneMappingExposure.value = webgl.toneMappingExposure;
    webgl.setRenderTarget(screenFx || smaa ? this.graded : null);
    this.grade.render(webgl);
    if (screenFx) {
      webgl.setRenderTarget(smaa ? this.painted : null);
      screenFx.render(webgl);
    }
    smaa?.render(webgl, sceneTarget, screenFx ? this.painted : this.graded, 0, false);
  }

  dispose(): void {
    const owned = [
      this.sceneTarget,
      this.graded,
      this.painted,
      this.ao,
      this.bloom,
      this.smaa,
      this.grade.material,
      this.screenFx?.material,
    ];
    for (const part of owned) part?.dispose();
  }
}
