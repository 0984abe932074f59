// Paints plants into the atlas: each side twice, once its colours and once which way it faces and what it is made of.
// So a sprite takes the light of its hour and place as its mesh does. Both are multiplied by how much of a texel the
// model covers, and nothing bleeds in from beside it. Houses come as finished pictures, and are only copied in.
import {
  BufferGeometry,
  Color,
  GLSL3,
  Group,
  LinearFilter,
  LinearMipmapLinearFilter,
  Mesh,
  NoBlending,
  OrthographicCamera,
  Scene,
  ShaderMaterial,
  type Side,
  type Texture,
  type WebGLRenderer,
  WebGLRenderTarget,
} from 'three';
import { FullScreenQuad } from 'three/addons/postprocessing/Pass.js';
import { flatTexture } from '../../assets/painted';
import { fullAlphaShader } from '../plants/foliageMaterial';
import type { AtlasRect } from './atlas';

export interface ImpostorPart {
  geometry: BufferGeometry;
  picture: Texture | null;
  side: Side;
  /** Leaves take a tint of their own and let light through; stone and bark don't. */
  isLeaf: boolean;
  cutoff: number;
}

/** Of all parts together, in yards. */
export interface ImpostorBounds {
  minY: number;
  height: number;
  /** From the axis to the farthest corner. */
  radius: number;
}

export function impostorBounds(parts: readonly Pick<ImpostorPart, 'geometry'>[]): ImpostorBounds {
  let [minY, maxY, radius] = [Infinity, -Infinity, 0.1];
  for (const { geometry } of parts) {
    if (!geometry.boundingBox) geometry.computeBoundingBox();
    const { min, max } = geometry.boundingBox ?? {};
    if (!min || !max || min.x > max.x) continue;
    minY = Math.min(minY, min.y);
    maxY = Math.max(maxY, max.y);
    radius = Math.max(radius, Math.hypot(Math.max(-min.x, max.x), Math.max(-min.z, max.z)));
  }
  if (minY > maxY) return { minY: 0, height: 1, radius: 0.5 };
  return { minY, height: Math.max(0.1, maxY - minY), radius };
}

const captureVertex = /* glsl */ `
in vec3 color;
out vec3 vColour, vFacing;
out vec2 vPicture;
uniform float uTinted;
void main() {
  vColour = mix(vec3(1.0), color, uTinted);
  vFacing = normalMatrix * normal;
  vPicture = uv;
  gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0);
}`;
const captureFragment = /* glsl */ `
in vec3 vColour, vFacing;
in vec2 vPicture;
uniform sampler2D uPicture;
uniform float uLeafy, uCutoff;
layout(location = 0) out vec4 colour;
layout(location = 1) out vec4 nature;
void main() {
  vec4 paint = texture(uPicture, vPicture);
  ${fullAlphaShader('vPicture').replace('diffuseColor.a', 'paint.a')}
  if (paint.a < uCutoff) discard;
  colour = vec4(sqrt(paint.rgb * vColour), 1.0);
  nature = vec4(0.5 + 0.5 * normalize(vFacing), 0.5 * uLeafy);
}`;
const shrinkFragment = /* glsl */ `
in vec2 vUv;
uniform sampler2D uColour, uNature;
layout(location = 0) out vec4 colour;
layout(location = 1) out vec4 nature;
void main() {
  colour = texture(uColour, vUv);
  nature = texture(uNature, vUv);
}`;
const copyFragment = /* glsl */ `
in vec2 vUv;
uniform sampler2D uPicture;
layout(location = 0) out vec4 colour;
layout(location = 1) out vec4 nature;
void main() {
  vec4 paint = texture(uPicture, vec2(vUv.x, 0.5 + 0.5 * vUv.y)), facing = texture(uPicture, vec2(vUv.x, 0.5 * vUv.y));
  vec2 aside = 2.0 * facing.xy - 1.0;
  colour = vec4(paint.rgb, 1.0) * paint.a;
  nature = vec4(facing.xy, 0.5 + 0.5 * sqrt(max(0.0, 1.0 - dot(aside, aside))), 0.5 * facing.z) * paint.a;
}`;
const shrinkVertex = /* glsl */ `
out vec2 vUv;
uniform float uShare;
void main() {
  vUv = uv * uShare;
  gl_Position = vec4(position.xy, 0.0, 1.0);
}`;

/** Pictures are drawn larger than their cell and shrunk, so that leaves have soft edges. */
const OVERSIZE = 2;
const SAMPLES = 4;
const CLEAR = new Color(0);

/** Covers what it is drawn on with what its shader makes of some textures. */
const sheetMaterial = (name: string, fragmentShader: string, textures: Record<string, Texture | null>) =>
  new ShaderMaterial({
    name,
    glslVersion: GLSL3,
    uniforms: {
      uShare: { value: 1 },
      ...Object.fromEntries(Object.entries(textures).map(([uniform, value]) => [uniform, { value }])),
    },
    vertexShader: shrinkVertex,
    fragmentShader,
    blending: NoBlending,
    depthTest: false,
    depthWrite: false,
  });

function twoTextures(size: number, samples: number, mipmaps: boolean): WebGLRenderTarget {
  const target = new WebGLRenderTarget(size, size, { count: 2, samples, depthBuffer: !mipmaps });
  for (const texture of target.textures) {
    texture.magFilter = LinearFilter;
    texture.minFilter = mipmaps ? LinearMipmapLinearFilter : LinearFilter;
    texture.generateMipmaps = false;
  }
  return target;
}

export class ImpostorPainter {
  /** Colours, and natures: which way a texel faces, and whether it is leaf or lit pane. */
  readonly target: WebGLRenderTarget;
  private readonly easel: WebGLRenderTarget;
  private readonly scene = new Scene();
  private readonly model = new Group();
  private readonly camera = new OrthographicCamera();
  private readonly materials: ShaderMaterial[] = [];
  private readonly shrinking: ShaderMaterial;
  private readonly copying = sheetMaterial('impostor-copy', copyFragment, { uPicture: null });
  private readonly quad = new FullScreenQuad();

  constructor(
    private readonly webgl: WebGLRenderer,
    private readonly size: number,
    largestCell: number,
  ) {
    this.target = twoTextures(size, 0, true);
    const anisotropy = Math.min(4, webgl.capabilities.getMaxAnisotropy());
    for (const texture of this.target.textures) texture.anisotropy = anisotropy;
    this.easel = twoTextures(OVERSIZE * largestCell, SAMPLES, false);
    const [uColour, uNature] = this.easel.textures;
    this.shrinking = sheetMaterial('impostor-shrink', shrinkFragment, { uColour, uNature });
    this.scene.add(this.model);
    this.wipe();
  }

  /** Links what painting needs, aside where the platform can. */
  async prepare(parts: readonly ImpostorPart[]): Promise<void> {
    this.pose(parts.slice(0, 1));
    // Without normals, as what they are drawn on: a program is linked for what its geometry has.
    const flat = new BufferGeometry().setAttribute('position', parts[0].geometry.attributes.position);
    const sheets = [this.shrinking, this.copying].map((material) => new Mesh(flat, material));
    const sheet = new Scene().add(...sheets);
    const before = this.webgl.getRenderTarget();
    this.webgl.setRenderTarget(this.easel);
    const linked = [this.scene, sheet].map((scene) => this.webgl.compileAsync(scene, this.camera));
    this.webgl.setRenderTarget(before);
    await Promise.all(linked);
  }

  /** All sides of a model, into the cells that begin at `rect`. */
  paint(parts: readonly ImpostorPart[], rect: AtlasRect, views: number): ImpostorBounds {
    const { webgl, camera, model, size, easel } = this;
    const bounds = impostorBounds(parts);
    const { minY, height, radius } = bounds;
    const cell = Math.round((rect.u1 - rect.u0) * size);
    const [left, top] = [Math.round(rect.u0 * size), Math.round(rect.v0 * size)];
    Object.assign(camera, { left: -radius, right: radius, bottom: minY, top: minY + height });
    Object.assign(camera, { near: 0.1, far: 4 * radius + 1 });
    camera.position.set(0, 0, 2 * radius + 0.5);
    camera.updateProjectionMatrix();
    this.shrinking.uniforms.uShare.value = (OVERSIZE * cell) / easel.width;
    this.pose(parts);
    this.quad.material = this.shrinking;
    this.aside(() => {
      for (let view = 0; view < views; view++) {
        model.rotation.y = (2 * Math.PI * view) / views;
        easel.viewport.set(0, 0, OVERSIZE * cell, OVERSIZE * cell);
        webgl.setRenderTarget(easel);
        webgl.clear();
        webgl.render(this.scene, camera);
        this.drawSheet(left + view * cell, top, cell, cell);
      }
    });
    this.model.clear();
    return bounds;
  }

  /** A finished picture of all sides, into the cells that begin at `rect`. */
  copy(picture: Texture, rect: AtlasRect, views: number): void {
    const cell = Math.round((rect.u1 - rect.u0) * this.size);
    const [left, top] = [Math.round(rect.u0 * this.size), Math.round(rect.v0 * this.size)];
    this.quad.material = this.copying;
    this.copying.uniforms.uPicture.value = picture;
    this.aside(() => this.drawSheet(left, top, views * cell, cell));
    this.copying.uniforms.uPicture.value = null;
  }

  /** After some models: what is seen from afar is read from smaller copies. */
  finish(): void {
    const { target, webgl } = this;
    target.viewport.set(0, 0, this.size, this.size);
    target.scissorTest = false;
    for (const texture of target.textures) texture.generateMipmaps = true;
    this.aside(() => {
      webgl.setRenderTarget(target);
      webgl.render(new Scene(), this.camera);
    });
    for (const texture of target.textures) texture.generateMipmaps = false;
  }

  /** Frees what only plants are painted with. */
  putAway(): void {
    this.easel.dispose();
    this.shrinking.dispose();
    for (const material of this.materials.splice(0)) material.dispose();
  }

  dispose(): void {
    this.putAway();
    this.quad.dispose();
    this.copying.dispose();
    this.target.dispose();
  }

  private drawSheet(x: number, y: number, width: number, height: number): void {
    const { target, webgl } = this;
    target.viewport.set(x, y, width, height);
    target.scissor.copy(target.viewport);
    target.scissorTest = true;
    webgl.setRenderTarget(target);
    this.quad.render(webgl);
  }

  private wipe(): void {
    this.aside(() => {
      this.webgl.setRenderTarget(this.target);
      this.webgl.clear();
    });
    this.finish();
  }

  private pose(parts: readonly ImpostorPart[]): void {
    this.model.clear();
    for (const [index, { geometry, picture, side, isLeaf, cutoff }] of parts.entries()) {
      this.materials[index] ??= new ShaderMaterial({
        name: 'impostor-capture',
        glslVersion: GLSL3,
        uniforms: {
          uPicture: { value: null },
          uTinted: { value: 0 },
          uLeafy: { value: 0 },
          uCutoff: { value: 0 },
        },
        vertexShader: captureVertex,
        fragmentShader: captureFragment,
        blending: NoBlending,
      });
      const material = this.materials[index];
      const { uniforms } = material;
      material.side = side;
      uniforms.uPicture.value = picture ?? flatTexture(0xffffff);
      uniforms.uTinted.value = geometry.hasAttribute('color') ? 1 : 0;
      uniforms.uLeafy.value = isLeaf ? 1 : 0;
      uniforms.uCutoff.value = cutoff;
      const mesh = new Mesh(geometry, material);
      mesh.frustumCulled = false;
      this.model.add(mesh);
    }
  }

  /** Whatever happens, the next frame finds the renderer as it was. */
  private aside(work: () => void): void {
    const { webgl } = this;
    const before = { target: webgl.getRenderTarget(), alpha: webgl.getClearAlpha(), autoClear: webgl.autoClear };
    webgl.getClearColor(clearColour);
    webgl.setClearColor(CLEAR, 0);
    webgl.autoClear = false;
    try {
      work();
    } finally {
      webgl.setRenderTarget(before.target);
      webgl.setClearColor(clearColour, before.alpha);
      webgl.autoClear = before.autoClear;
    }
  }
}

const clearColour = new Color();
