// What one sees with the eyes under water: light that falls in shafts through a green dusk, and bubbles that rise past.
import {
  BufferAttribute,
  BufferGeometry,
  Group,
  Mesh,
  type PerspectiveCamera,
  PlaneGeometry,
  Points,
  ShaderMaterial,
  Vector2,
} from 'three';
import { SeededRandom } from '../../game/content/shared/random';
import { currentWaterLevel } from '../../game/content/terrain/water';
import { airUniforms, sharedUniforms } from '../assets/air';
import type { Frame } from '../stage';

const BUBBLES = { high: 140, low: 40 };
const SEEN_FROM = 0.002; // share of being under water
/** Over all the world, but under what only the hand of the player sees. */
const RENDER_ORDER = 9990;

const veilVertexShader = /* glsl */ `
uniform vec2 uLens; // tangents of half the angles of view
varying vec3 vRay;
varying vec2 vSpot;
void main() {
  vSpot = 2.0 * position.xy;
  vRay = vec3(vSpot * uLens, -1.0) * mat3(viewMatrix);
  gl_Position = vec4(vSpot, 0.0, 1.0);
}`;

const veilFragmentShader = /* glsl */ `
uniform vec3 uFog, uKeyDir;
uniform float uTime, uOpacity;
varying vec3 vRay;
varying vec2 vSpot;
float wave(float at, float speed) { return 0.5 + 0.5 * sin(at + uTime * speed); }
void main() {
  vec3 ray = normalize(vRay);
  // Shafts part from where the light stands, and flicker with the waves above.
  vec3 across = cross(uKeyDir, vec3(0.0, 0.0, 1.0));
  across /= max(length(across), 1e-6);
  vec3 along = cross(uKeyDir, across);
  vec2 aside = vec2(dot(ray, across), dot(ray, along));
  float turn = atan(aside.y, aside.x);
  float shafts = wave(5.0 * turn, 0.31) * wave(9.0 * turn, -0.47) + 0.5 * wave(14.0 * turn, 0.83) * wave(3.0 * turn, -0.23);
  shafts = smoothstep(0.35, 1.1, shafts) * smoothstep(-0.5, 0.3, ray.y) * smoothstep(0.1, 0.5, length(aside));
  float deep = smoothstep(0.25, -0.9, ray.y), rim = dot(vSpot, vSpot) * 0.5;
  vec3 colour = uFog * (0.75 - 0.45 * deep - 0.25 * rim) + uFog * vec3(1.1, 1.3, 1.15) * 1.6 * shafts;
  gl_FragColor = vec4(colour, uOpacity * clamp(0.16 + 0.22 * deep + 0.22 * rim + 0.28 * shafts, 0.0, 0.75));
  #include <tonemapping_fragment>
  #include <colorspace_fragment>
}`;

const bubbleVertexShader = /* glsl */ `
uniform float uTime, uPixels, uSurface;
varying float vFade;
const vec3 BOX = vec3(13.0, 9.0, 13.0);
void main() {
  float chance = fract(position.x * 97.0 + position.z * 31.0), age = uTime * (0.55 + 1.15 * chance);
  vec3 place = position * BOX;
  place += vec3(0.09 * sin(2.1 * age + 40.0 * chance), age, 0.09 * cos(1.7 * age + 60.0 * chance));
  vec3 fromEye = mod(place - cameraPosition, BOX) - 0.5 * BOX;
  vec3 seen = mat3(viewMatrix) * fromEye;
  float depth = uSurface - cameraPosition.y - fromEye.y;
  vFade = smoothstep(0.7, 1.6, -seen.z) * (1.0 - smoothstep(4.5, 6.5, length(fromEye))) * smoothstep(0.02, 0.3, depth);
  gl_PointSize = (0.03 + 0.07 * chance * chance) * uPixels / max(0.7, -seen.z);
  gl_Position = projectionMatrix * vec4(seen, 1.0);
}`;

const bubbleFragmentShader = /* glsl */ `
uniform vec3 uFog;
uniform float uOpacity, uDark;
varying float vFade;
void main() {
  vec2 at = 2.0 * gl_PointCoord - 1.0;
  float out1 = length(at), skin = smoothstep(0.55, 0.9, out1) * (1.0 - smoothstep(0.9, 1.0, out1));
  float glint = 1.0 - smoothstep(0.08, 0.26, length(at - vec2(-0.3, -0.38)));
  float body = 0.14 * (1.0 - smoothstep(0.9, 1.0, out1));
  // Lighter than the water, which is bright itself where one looks up by day.
  vec3 light = mix(vec3(0.74, 0.89, 1.0), 2.2 * uFog, uDark);
  gl_FragColor = vec4(light + 0.25 * glint, uOpacity * vFade * min(1.0, body + 0.55 * skin + 0.9 * glint));
  #include <tonemapping_fragment>
  #include <colorspace_fragment>
}`;

export class UnderwaterEffect {
  readonly group = new Group();
  private readonly uniforms = {
    uFog: airUniforms.uFog,
    uDark: airUniforms.uDark,
    uKeyDir: airUniforms.uKeyDir,
    uTime: sharedUniforms.uTime,
    uOpacity: { value: 0 },
    uLens: { value: new Vector2() },
    uPixels: { value: 1 },
    uSurface: { value: 0 },
  };
  private readonly parts: (Mesh<BufferGeometry, ShaderMaterial> | Points<BufferGeometry, ShaderMaterial>)[];

  constructor(lowGfx: boolean) {
    const random = new SeededRandom(7126);
    const places = Float32Array.from({ length: 3 * (lowGfx ? BUBBLES.low : BUBBLES.high) }, () => random.next());
    const bubbles = new BufferGeometry().setAttribute('position', new BufferAttribute(places, 3));
    this.parts = [
      new Mesh<BufferGeometry, ShaderMaterial>(
        new PlaneGeometry(1, 1),
        this.material('underwater-veil', veilVertexShader, veilFragmentShader),
      ),
      new Points(bubbles, this.material('underwater-bubbles', bubbleVertexShader, bubbleFragmentShader)),
    ];
    this.group.name = 'underwater';
    this.group.visible = false;
    for (const [order, part] of this.parts.entries())
      this.group.add(Object.assign(part, { frustumCulled: false, renderOrder: RENDER_ORDER + order }));
  }

  /** `blend`: 0 in the air, 1 well under water. */
  update({ pixelHeight }: Frame, { projectionMatrix }: PerspectiveCamera, blend: number): void {
    this.group.visible = blend > SEEN_FROM;
    if (!this.group.visible) return;
    const { uniforms } = this;
    uniforms.uOpacity.value = blend;
    uniforms.uLens.value.set(1 / projectionMatrix.elements[0], 1 / projectionMatrix.elements[5]);
    uniforms.uPixels.value = 0.87 * pixelHeight;
    uniforms.uSurface.value = currentWaterLevel();
  }

  dispose(): void {
    for (const { geometry, material } of this.parts) {
      geometry.dispose();
      material.dispose();
    }
  }

  private material(name: string, vertexShader: string, fragmentShader: string): ShaderMaterial {
    return new ShaderMaterial({
      name,
      vertexShader,
      fragmentShader,
      uniforms: this.uniforms,
      transparent: true,
      depthWrite: false,
      depthTest: name !== 'underwater-veil',
    });
  }
}
