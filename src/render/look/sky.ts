// The sky: a gradient of the hour with painted clouds on it. A cloud sheet holds no colours (red: light on the cloud,
// green: cover), so one picture serves noon, sunset and night. Sun, moon and stars are drawn behind the clouds.
import { BackSide, Color, Mesh, ShaderMaterial, SphereGeometry, Vector3 } from 'three';
import { MOON_PHASES, type SkyState } from '../../game/content/shared/dayCycle';
import { airShader, airUniforms, sharedUniforms } from '../assets/air';
import { flatTexture } from '../assets/painted';
import { paintMoon } from './moon';
import type { BiomeBlend } from './skyBlend';
import { domeTexture } from './skyResidency';

const CLOUDLESS = 0x000000;
const TURNS_A_SECOND = 1 / 5400;

/** Shared with the water, which mirrors this sky. */
export const skyUniforms = {
  ...airUniforms,
  uSkyA: { value: flatTexture(CLOUDLESS) },
  uSkyB: { value: flatTexture(CLOUDLESS) },
  uMix: { value: 0 },
  /** A land's factors on the band between horizon and zenith, and on the lit side of its clouds. */
  uMiddleTint: { value: new Color(1, 1, 1) },
  uCloudTint: { value: new Color(1, 1, 1) },
  uCloudTurn: { value: 0 },
  /** 1 under water and indoors, where nothing but the air's colour is left of the sky. */
  uVeil: { value: 0 },
  /** 1 where the clouds hang grey, and the sun is no more than a pale spot behind them. */
  uOvercast: { value: 0 },
};

export const skyShader = /* glsl */ `
${airShader}
uniform sampler2D uSkyA, uSkyB;
uniform vec3 uMiddleTint, uCloudTint;
uniform float uMix, uCloudTurn, uVeil, uOvercast;

vec2 cloudAt(vec3 d) { // light, cover
  vec2 uv = vec2(atan(d.z, d.x) / 6.2831853 + 0.5 + uCloudTurn, asin(clamp(d.y, 0.0, 1.0)) / 1.57079633);
  vec2 cloud = textureLod(uSkyA, uv, 0.0).rg;
  if (uMix <= 0.0) return cloud;
  vec2 other = textureLod(uSkyB, uv, 0.0).rg;
  float cover = mix(cloud.g, other.g, uMix);
  return vec2(mix(cloud.r * cloud.g, other.r * other.g, uMix) / max(cover, 0.004), cover);
}
vec3 sky(vec3 d, vec3 behindClouds) {
  float height = clamp(d.y, 0.0, 1.0), s = max(dot(d, uSunDir), 0.0);
  vec3 rim = airAtRim(d);
  vec3 colour = mix(rim, mix(uFog, uZenith, 0.55) * uMiddleTint, smoothstep(0.0, 0.30, height));
  colour = mix(colour, uZenith, smoothstep(0.18, 0.85, height));
  float s8 = s * s * s * s;
  s8 *= s8;
  float sunGlow = 0.30 * (0.25 + 0.75 * uDuskWarm) * s8 + 0.35 * pow(s, 90.0);
  colour += uKey * mix(0.05 * pow(s, 40.0), sunGlow, uSunAmt) * smoothstep(-0.02, 0.04, d.y);

  vec2 cloud = cloudAt(d);
  vec3 lit = mix(mix(vec3(0.50, 0.64, 1.05), vec3(1.0, 0.975, 0.93), uSunAmt), uKey, 0.25 + 0.65 * uDuskWarm);
  lit *= uCloudTint * (0.085 + 1.035 * uSunAmt);
  vec3 shade = mix(uZenith, uFog, 0.62) * (1.0 - 0.3 * uDark) * mix(vec3(1.0), vec3(0.98, 0.90, 1.0), uDuskWarm);
  vec3 painted = mix(shade, lit, smoothstep(0.12, 0.95, cloud.r));
  painted = mix(painted, uFog * mix(0.5, 1.15, cloud.r), uOvercast);
  painted += 0.5 * uKey * s8 * s * s * (1.0 - 0.5 * cloud.g) * (1.0 - uDark); // thin edges light up before the sun
  painted = mix(rim, painted, 0.35 + 0.65 * smoothstep(0.02, 0.22, height)); // far clouds drown in the air
  colour = mix(colour + behindClouds * (1.0 - 0.8 * uOvercast), painted, 0.96 * cloud.g * smoothstep(-0.01, 0.05, d.y));
  return mix(colour, airColour(vec3(d.x, height, d.z)), uVeil);
}`;

const vertexShader = /* glsl */ `
varying vec3 vDirection;
void main() {
  vDirection = position;
  gl_Position = (projectionMatrix * vec4(mat3(viewMatrix) * position, 1.0)).xyww; // behind everything
  gl_Position.z *= 0.999999;
}`;

const fragmentShader = /* glsl */ `
varying vec3 vDirection;
uniform vec3 uSunDirLive, uMoon, uMoonLight;
uniform float uStarAmt, uTime;
uniform sampler2D uMoonFace;
${skyShader}
float starHash(vec2 p) {
  p = fract(p * vec2(123.34, 456.21));
  p += dot(p, p + 45.32);
  return fract(p.x * p.y);
}
float stars(vec3 d) { // one in seven cells of the grid has a star
  vec2 grid = vec2(atan(d.z, d.x) * 60.0, asin(clamp(d.y, -1.0, 1.0)) * 60.0), cell = floor(grid);
  float chance = starHash(cell);
  vec2 offset = fract(grid) - 0.5 - (vec2(starHash(cell + 3.0), starHash(cell + 7.0)) - 0.5) * 0.6;
  offset.x *= length(d.xz);
  float twinkle = 0.75 + 0.25 * sin(uTime * 2.0 + chance * 400.0);
  return (1.0 - smoothstep(0.0, 0.13, length(offset))) * step(0.86, chance) * twinkle * smoothstep(0.05, 0.3, d.y);
}
vec2 aside(vec3 d, vec3 from) { // to the right and up
  vec3 right = normalize(vec3(-from.z, 0.0, from.x));
  return vec2(dot(d, right), dot(d, cross(right, from)));
}
vec4 moon(vec2 face) {
  float out2 = dot(face, face);
  float lit = smoothstep(-0.08, 0.15, dot(vec3(face, sqrt(max(0.0, 1.0 - out2))), uMoonLight));
  return vec4(textureLod(uMoonFace, face * 0.48 + 0.5, 1.0).rgb * (0.03 + 1.15 * lit), 1.0 - smoothstep(0.88, 1.0, out2));
}
void main() {
  vec3 d = normalize(vDirection);
  vec3 lights = mix(vec3(3.3, 2.95, 2.2), vec3(5.0, 3.3, 1.6), uDuskWarm) * smoothstep(0.99952, 0.9997, dot(d, uSunDirLive));
  if (dot(d, uSunDirLive) > 0.975) { // a streak across it, as in a half-closed eye
    float streak = max(0.0, 1.0 - length(aside(d, uSunDirLive) / vec2(0.21, 0.05)));
    lights += mix(vec3(0.2, 0.17, 0.12), vec3(0.3, 0.11, 0.03), uDuskWarm) * streak * streak;
  }
  if (uDark > 0.0) {
    lights += vec3(0.8, 0.9, 1.0) * stars(d) * uStarAmt;
    if (dot(d, uMoon) > 0.99) {
      vec2 at = aside(d, uMoon) / 0.045;
      float halo = max(0.0, 1.0 - length(at) / 3.0) * (0.575 + 0.425 * uMoonLight.z); // a thin moon has little
      vec4 face = moon(at);
      lights = mix(lights + 0.3 * vec3(0.62, 0.74, 1.0) * halo * halo * uDark, face.rgb * uDark, face.a);
    }
  }
  gl_FragColor = vec4(sky(d, lights * smoothstep(-0.01, 0.015, d.y)), 1.0);
  #include <tonemapping_fragment>
  #include <colorspace_fragment>
}`;

export class SkyDome {
  private readonly uniforms = {
    ...skyUniforms,
    uTime: sharedUniforms.uTime,
    uSunDirLive: { value: new Vector3() },
    uMoon: { value: new Vector3() },
    uMoonLight: { value: new Vector3() },
    uMoonFace: { value: paintMoon() },
    uStarAmt: { value: 0 },
  };
  readonly dome = new Mesh(
    new SphereGeometry(1, 32, 20),
    new ShaderMaterial({
      name: 'sky',
      side: BackSide,
      depthWrite: false,
      uniforms: this.uniforms,
      vertexShader,
      fragmentShader,
    }),
  );

  constructor() {
    this.dome.frustumCulled = false;
    this.dome.renderOrder = 2; // last of the opaque things, so that only what is left open is painted
  }

  /** A biome whose clouds haven't arrived borrows its neighbour's, or has none. */
  sync(blend: BiomeBlend, sky: SkyState, moonPhase: number, time: number): void {
    const { uniforms } = this;
    const from = domeTexture(blend.from);
    const to = domeTexture(blend.to);
    uniforms.uSkyA.value = from ?? to ?? flatTexture(CLOUDLESS);
    uniforms.uSkyB.value = to ?? uniforms.uSkyA.value;
    uniforms.uMix.value = uniforms.uSkyA.value === uniforms.uSkyB.value ? 0 : blend.t;
    uniforms.uCloudTurn.value = time * TURNS_A_SECOND;
    uniforms.uSunDirLive.value.copy(sky.sunDir);
    uniforms.uMoon.value.copy(sky.moonDir);
    uniforms.uStarAmt.value = sky.starAmt;
    const angle = (2 * Math.PI * (moonPhase + 0.5)) / MOON_PHASES;
    uniforms.uMoonLight.value.set(Math.sin(angle), 0.2, 0.35 - Math.cos(angle)).normalize();
  }

  dispose(): void {
    this.dome.geometry.dispose();
    this.dome.material.dispose();
    this.uniforms.uMoonFace.value.dispose();
  }
}
