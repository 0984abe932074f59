// The library's bloom, but left in a picture of its own. Laid over the scene, as it comes, it takes a pass over every pixel
// in half floats and, where edges are smoothed by samples, a second resolve of them all. The grade reads it instead.
import { type ShaderMaterial, type Texture, Vector2, type WebGLRenderer, type WebGLRenderTarget } from 'three';
import { FullScreenQuad } from 'three/addons/postprocessing/Pass.js';
import { UnrealBloomPass } from 'three/addons/postprocessing/UnrealBloomPass.js';

const ACROSS = new Vector2(1, 0);
const DOWN = new Vector2(0, 1);

export class BloomPassNoDepth extends UnrealBloomPass {
  private readonly quad = new FullScreenQuad();

  constructor(strength: number, radius: number, threshold: number) {
    super(new Vector2(2, 2), strength, radius, threshold);
    this.compositeMaterial.uniforms.bloomRadius.value = radius;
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
