// What one sees over the walls of a rift in place of a sky: a painted whole of clouds and worlds, turned so that each
// rift has its own sight before it, and stars that stay sharp.

import { BackSide, Color, Mesh, RepeatWrapping, ShaderMaterial, SphereGeometry, type Texture } from 'three';
import { airUniforms, sharedUniforms } from '../assets/air';
import { loadTexture } from '../assets/loaders';
import { markSharedMaterial } from '../assets/materials';
import { flatTexture } from '../assets/painted';

const PICTURE = '/env/space_galaxy.jpg';
const PLACEHOLDER = 0x0a0a18;

interface SpaceVariant {
  /** Whole turns that bring its sight to the far end of a floor. */
  rotation: number;
  tint: number;
  /** What the far haze takes on of it. */
  fog: number;
}

const variants: readonly SpaceVariant[] = [
  { rotation: 0.58, tint: 0xffffff, fog: 0x3a2c70 },
  { rotation: 0.25, tint: 0xffe8d8, fog: 0x5a3048 },
  { rotation: 0.92, tint: 0xd8f4ff, fog: 0x1c4a5c },
];

/** One is shown at a time, and what lies smooth on the floor mirrors it. */
export const spaceUniforms = {
  uSpace: { value: flatTexture(PLACEHOLDER) as Texture },
  uSpaceTurn: { value: 0 },
  uSpaceTint: { value: new Color(1, 1, 1) },
};

export const spaceShader = /* glsl */ `
uniform sampler2D uSpace;
uniform vec3 uSpaceTint;
uniform float uSpaceTurn;
vec3 spaceAt(vec3 d) {
  vec2 uv = vec2(atan(d.z, d.x) / 6.2831853 + 0.5 + uSpaceTurn, 0.5 + asin(clamp(d.y, -1.0, 1.0)) / 3.14159265);
  return textureLod(uSpace, uv, 0.0).rgb * uSpaceTint;
}`;

const vertexShader = /* glsl */ `
varying vec3 vDirection;
void main() {
  vDirection = position;
  gl_Position = (projectionMatrix * vec4(mat3(viewMatrix) * position, 1.0)).xyww;
  gl_Position.z *= 0.999998; // behind all things, but before the world's own sky
}`;

const fragmentShader = /* glsl */ `
varying vec3 vDirection;
uniform vec3 uFog, uHaze;
uniform float uTime;
${spaceShader}
float chance(vec2 p) {
  p = fract(p * vec2(123.34, 456.21));
  p += dot(p, p + 45.32);
  return fract(p.x * p.y);
}
float starsAt(vec3 d, float fine) {
  vec2 grid = vec2(atan(d.z, d.x) + 6.2831853 * uSpaceTurn, asin(clamp(d.y, -1.0, 1.0))) * fine, cell = floor(grid);
  float own = chance(cell);
  vec2 off = fract(grid) - 0.5 - 0.6 * (vec2(chance(cell + 3.0), chance(cell + 7.0)) - 0.5);
  off.x *= length(d.xz);
  float twinkle = 0.8 + 0.2 * sin(1.6 * uTime + 400.0 * own);
  return (1.0 - smoothstep(0.0, 0.05 + 0.1 * own * own, length(off))) * step(0.72, own) * twinkle;
}
void main() {
  vec3 d = normalize(vDirection), colour = spaceAt(d);
  colour = 1.15 * colour + vec3(0.85, 0.92, 1.0) * (0.9 * starsAt(d, 46.0) + 0.5 * starsAt(d, 90.0));
  // Low down one looks through all the air of the hall.
  vec3 haze = uFog + 0.5 * uHaze;
  gl_FragColor = vec4(mix(haze, colour, smoothstep(-0.06, 0.2, d.y)), 1.0);
  #include <tonemapping_fragment>
  #include <colorspace_fragment>
}`;

const haze = { value: new Color() };

/** Shared by all rifts: one of its own would have its program linked anew for each, and kept. */
const domeMaterial = markSharedMaterial(
  new ShaderMaterial({
    name: 'space',
    side: BackSide,
    depthWrite: false,
    uniforms: { ...spaceUniforms, uTime: sharedUniforms.uTime, uFog: airUniforms.uFog, uHaze: haze },
    vertexShader,
    fragmentShader,
  }),
);

export class SpaceBackdrop {
  readonly variantCount = variants.length;
  private requested = false;
  private current = -1;
  readonly dome = new Mesh(new SphereGeometry(1, 40, 24), domeMaterial);

  constructor() {
    this.dome.frustumCulled = false;
    this.dome.renderOrder = 3; // after the world's own sky, which it covers
  }

  /** Any whole number names one. The picture may come later, or never: then there are only stars. */
  setVariant(index: number): void {
    const shown = this.indexOf(index);
    if (!this.requested) {
      this.requested = true;
      loadTexture(PICTURE, { srgb: true, repeat: true }).then(
        (picture) => {
          picture.wrapS = RepeatWrapping;
          spaceUniforms.uSpace.value = picture;
        },
        () => {},
      );
    }
    if (shown === this.current) return;
    this.current = shown;
    const { rotation, tint } = variants[shown];
    spaceUniforms.uSpaceTurn.value = rotation;
    spaceUniforms.uSpaceTint.value.set(tint);
    haze.value.set(this.fogFor(shown));
  }

  fogFor(index: number): number {
    return variants[this.indexOf(index)].fog;
  }

  private indexOf(index: number): number {
    const { variantCount } = this;
    return ((index % variantCount) + variantCount) % variantCount;
  }
}
