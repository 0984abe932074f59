// Draws far trees, rocks and houses as flat pictures that turn to the camera. A sprite chooses by itself whether it is
// shown: it stands in for its mesh from where that ends, so nothing needs to be done on the page as the camera moves.
import {
  DataTexture,
  DoubleSide,
  FloatType,
  NearestFilter,
  RGBAFormat,
  ShaderMaterial,
  type Texture,
  Vector4,
} from 'three';
import { airShader, airUniforms, daylightUniforms, sharedUniforms, windShader } from '../../assets/air';
import { flatTexture } from '../../assets/painted';
import { WIND_STRENGTH } from '../plants/foliageMaterial';

/** Whose mesh it stands in for. After them come the buildings, a class for each zone, since each is dressed by itself. */
export const PLANT_CLASSES = ['core', 'fill', 'rock', 'bush'] as const;
export const CLASSES = 32;
const ROCKS = PLANT_CLASSES.indexOf('rock');

export const spriteUniforms = () => ({
  ...airUniforms,
  ...daylightUniforms,
  uLampGlow: sharedUniforms.uLampGlow,
  uTime: sharedUniforms.uTime,
  uColour: { value: flatTexture(0) as Texture },
  uNature: { value: flatTexture(0) as Texture },
  uAtlasSize: { value: 1 },
  /** Two texels a model: radius, foot, height, views; and the first cell's corner, its size, the leaves' glow. */
  uModels: { value: modelTable(1) as Texture },
  /** By class, the yards from which a sprite is shown, and at which it ends. */
  uFrom: { value: new Float32Array(CLASSES) },
  uTo: { value: new Float32Array(CLASSES) },
  /** 1 for each square whose far ground is drawn, on which its sprites then stand. */
  uOnFarGround: { value: new Vector4() },
  /** 0 to 1, while they come up for the first time. */
  uShown: { value: 0 },
});
export type SpriteUniforms = ReturnType<typeof spriteUniforms>;

export function modelTable(models: number): DataTexture {
  const texture = new DataTexture(new Float32Array(8 * models), models, 2, RGBAFormat, FloatType);
  return Object.assign(texture, { minFilter: NearestFilter, magFilter: NearestFilter, needsUpdate: true });
}

const vertexShader = /* glsl */ `
attribute vec4 aPlace; // and how it is turned
attribute vec4 aForm; // model, width and height as factors, and how much lower the far ground lies
attribute vec4 aLeaves, aSolid; // tints as square roots of a half; class; square
uniform highp sampler2D uModels;
uniform float uFrom[${CLASSES}], uTo[${CLASSES}], uShown, uTime;
uniform vec4 uOnFarGround;
varying vec4 vCells; // two views beside each other
varying vec2 vIn;
varying float vNext, vGlow, vThin;
varying vec3 vLeaves, vSolid, vRight, vToEye, vThrough, vAdded;
${airShader}${windShader}
void main() {
  int model = int(aForm.x), kind = int(aLeaves.w * 255.0 + 0.5), square = int(aSolid.w * 255.0 + 0.5);
  vec4 shape = texelFetch(uModels, ivec2(model, 0), 0), cell = texelFetch(uModels, ivec2(model, 1), 0);
  vec2 toEye = cameraPosition.xz - aPlace.xz;
  float away = length(toEye);
  toEye /= max(away, 0.01);
  gl_Position = vec4(0.0, 0.0, 2.0, 1.0);
  if (shape.x <= 0.0 || away < uFrom[kind] || away > uTo[kind]) return;

  vToEye = vec3(toEye.x, 0.0, toEye.y);
  vRight = vec3(toEye.y, 0.0, -toEye.x);
  vec3 place = aPlace.xyz;
  place.y -= aForm.w * uOnFarGround[square];
  place += vRight * position.x * 2.0 * shape.x * aForm.y;
  place.y += (shape.y + position.y * shape.z) * aForm.z;
  if (cell.w > 0.0 && kind != ${ROCKS}) {
    float phase = dot(aPlace.xz, vec2(0.15, 0.17)) + 0.45 * position.y * shape.z;
    place.xz += vec2(1.0, 0.6) * windSway(aPlace.xz, phase) * ${WIND_STRENGTH} * aForm.y * position.y;
  }
  gl_Position = projectionMatrix * viewMatrix * vec4(place, 1.0);

  float view = fract((aPlace.w - atan(toEye.x, toEye.y)) / 6.2831853) * shape.w, first = floor(view);
  vCells = vec4(cell.x + first * cell.z, cell.y, cell.x + mod(first + 1.0, shape.w) * cell.z, cell.z);
  vNext = smoothstep(0.3, 0.7, view - first);
  vIn = vec2(position.x + 0.5, position.y);
  vGlow = cell.w;
  vLeaves = 2.0 * aLeaves.rgb * aLeaves.rgb;
  vSolid = 2.0 * aSolid.rgb * aSolid.rgb;
  vThin = smoothstep(0.93 * uTo[kind], uTo[kind], away) + 1.0 - uShown;
  airBetween(place - cameraPosition, vThrough, vAdded);
  vThrough *= cloudShade(place);
}`;

const fragmentShader = /* glsl */ `
uniform sampler2D uColour, uNature;
uniform vec3 uSunlight, uSunward, uFillSky, uFillGround;
uniform float uLampGlow, uAtlasSize;
varying vec4 vCells;
varying vec2 vIn;
varying float vNext, vGlow, vThin;
varying vec3 vLeaves, vSolid, vRight, vToEye, vThrough, vAdded;
void main() {
  vec2 inCell = clamp(vIn, 0.01, 0.99) * vCells.w, dx = dFdx(inCell), dy = dFdy(inCell);
  vec2 a = vCells.xy + inCell, b = vec2(vCells.z, vCells.y) + inCell;
  vec4 paint = mix(textureGrad(uColour, a, dx, dy), textureGrad(uColour, b, dx, dy), vNext);
  // Smaller copies average the gaps between leaves with the leaves.
  float smaller = 0.5 * log2(max(dot(dx, dx), dot(dy, dy)) * uAtlasSize * uAtlasSize);
  if (paint.a < mix(0.5, 0.22, saturate(smaller / 4.0))) discard;
  if (vThin > 0.0 && fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715)))) < vThin) discard;
  vec4 nature = mix(textureGrad(uNature, a, dx, dy), textureGrad(uNature, b, dx, dy), vNext) / paint.a;
  vec3 own = paint.rgb / paint.a, facing = 2.0 * nature.xyz - 1.0;
  vec3 normal = normalize(facing.x * vRight + vec3(0.0, facing.y, 0.0) + facing.z * vToEye);
  // A plant's fourth part says how far a texel is leaf, a house's how far it is a lit pane.
  float leaf = vGlow > 0.0 ? saturate(2.0 * nature.w) : 0.0, pane = vGlow > 0.0 ? 0.0 : saturate(2.0 * nature.w);
  vec3 colour = own * own * mix(vSolid, vLeaves, leaf);
  float toSun = max(0.0, dot(-vToEye, uSunward));
  vec3 light = uSunlight * max(0.0, dot(normal, uSunward)) + mix(uFillGround, uFillSky, 0.5 + 0.5 * normal.y)
    + leaf * vGlow * uSunlight * vec3(1.05, 1.0, 0.55) * (0.35 + 1.6 * toSun * toSun);
  colour = colour * light * RECIPROCAL_PI + pane * uLampGlow * vec3(1.6, 0.95, 0.4);
  gl_FragColor = vec4(colour * vThrough + vAdded, 1.0);
  #include <tonemapping_fragment>
  #include <colorspace_fragment>
}`;

export function createSpriteMaterial(uniforms: SpriteUniforms): ShaderMaterial {
  return new ShaderMaterial({
    name: 'impostor',
    uniforms,
    vertexShader,
    fragmentShader: `#include <common>\n${fragmentShader}`,
    side: DoubleSide,
  });
}
