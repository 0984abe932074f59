// The library's bloom, but left in a picture of its own. Laid over the scene, as it comes, it takes a pass over every pixel
// in half floats and, where edges are smoothed by samples, a second resolve of them all. The grade reads it instead.
import { type ShaderMaterial, type Texture, Vector2, type WebGLRenderer, type WebGLRenderTarget } from 'three';
import { FullScreenQuad } from 'three/addons/postprocessing/Pass.js';
import { UnrealBloomPass } from 'three/addons/postprocessing/UnrealBloomPass.js';

const ACROSS = new Vector2(1, 0);
const DOWN = new Vector2(0, 1);

/**
 * What glows. A pixel that holds no number, or none that ends, stays out: the blur would spread it over the whole picture.
 * It is known by its bits, since comparing it is answered differently by each driver.
 */
const brightShader = /* glsl */ `
varying vec2 vUv;
uniform sampler2D tDiffuse;
uniform float luminosityThreshold, smoothWidth;
void main() {
  vec3 light = texture2D(tDiffuse, vUv).rgb;
  float bright = dot(light, vec3(0.2126, 0.7152, 0.0722));
  bool isNumber = (floatBitsToUint(bright) & 0x7f800000u) != 0x7f800000u;
  float share = smoothstep(luminosityThreshold, luminosityThreshold + smoothWidth, bright);
  gl_FragColor = isNumber ? vec4(light * share, share) : vec4(0.0);
}`;

export class BloomPassNoDepth extends UnrealBloomPass {
  private readonly quad = new FullScreenQuad();

  constructor(strength: number, radius: number, threshold: number) {
    super(new Vector2(2, 2), strength, radius, threshold);
    this.compositeMaterial.uniforms.bloomRadius.value = radius;
    this.materialHighPassFilter.fragmentShader = brightShader;
  }

  /** A texture for life, whatever its size. */
  get bloomTexture(): Texture {
    return this.renderTargetsHorizontal[0].texture;
  }

  override render(webgl: WebGLRenderer, _to: WebGLRenderTarget, { texture: scene }: WebGLRenderTarget): void {
    const { materialHighPassFilter: highPass, renderTargetsHorizontal: across, renderTargetsVertical: down } = this;
    highPass.uniforms.tDiffuse.value = scene;
    this.draw(webgl, highPass, this.renderTargetBright);
    let input = this.renderTargetBright;
    for (let level = 0; level < this.nMips; level++) {
      const blur = this.separableBlurMaterials[level];
      blur.uniforms.colorTexture.value = input.texture;
      blur.uniforms.direction.value = ACROSS;
      this.draw(webgl, blur, across[level]);
      blur.uniforms.colorTexture.value = across[level].texture;
      blur.uniforms.direction.value = DOWN;
      this.draw(webgl, blur, down[level]);
      input = down[level];
    }
    this.draw(webgl, this.compositeMaterial, across[0]);
  }

  private draw(webgl: WebGLRenderer, material: ShaderMaterial, target: WebGLRenderTarget): void {
    this.quad.material = material;
    webgl.setRenderTarget(target);
    this.quad.render(webgl);
  }
}
