// What falls from the sky: points in boxes around the camera, and behind them veils, all moved by their shaders alone.
// Each asks the plan what falls at its own place.
import {
  BufferAttribute,
  BufferGeometry,
  Color,
  Group,
  InstancedBufferAttribute,
  InstancedBufferGeometry,
  Mesh,
  PlaneGeometry,
  Points,
  ShaderMaterial,
  Vector4,
} from 'three';
import { followShare, lerp } from '../../game/content/shared/numbers';
import { SeededRandom } from '../../game/content/shared/random';
import { biomeLooks } from '../../game/content/terrain/biomes';
import { currentWaterLevel } from '../../game/content/terrain/water';
import type { BiomeId } from '../../game/content/zones/zoneDef';
import { airShader, airUniforms, sharedUniforms } from '../assets/air';
import type { Frame } from '../stage';
import type { Atmosphere } from './atmosphere';
import { skyUniforms } from './sky';
import { SHAPES, STRENGTHS, WEATHERS, WeatherPlan, weatherStrength, weatherStyles } from './weatherPlan';

/** Every third drop falls in the wide box behind the small one. Behind both hang veils, and the clouds they fall from. */
const COUNTS = { high: { drops: 9000, veils: 150 }, low: { drops: 3000, veils: 70 } };
const WIDE_HALF = 70; // yards
const VEIL_REACH = 230;
const FADE_RATE = 0.6; // a second

const planShader = /* glsl */ `
uniform sampler2D uPlan;
uniform vec4 uPlanRect; // corner; one over the size
uniform float uStrengths[${STRENGTHS}];
uniform float uAmount, uTime;
// The style's number, or -1; and how hard it falls.
int fallsAt(vec2 place, out float strength) {
  vec2 cell = floor(texture2D(uPlan, (place - uPlanRect.xy) * uPlanRect.zw).rg * 255.0 + 0.5);
  strength = uStrengths[int(cell.y)] * uAmount;
  return int(cell.x) - 1;
}
// A fringe in place of a line: at a border the drops thin out.
vec2 raggedly(vec2 place, vec2 chance) { return place + (chance - 0.5) * 44.0; }
vec2 aroundEye(vec2 share, float box) {
  return mod(share * box - cameraPosition.xz, box) - 0.5 * box;
}`;

const shapeNumbers = SHAPES.map((shape, number) => `const int ${shape.toUpperCase()} = ${number};`).join('\n');

const pointVertexShader = /* glsl */ `
${planShader}
${shapeNumbers}
uniform vec4 uMotions[${weatherStyles.length}]; // fall, its spread, sway, drift
uniform vec4 uLooks[${weatherStyles.length}]; // colour, opacity
uniform vec4 uShapes[${weatherStyles.length}]; // size, nearest, breadth, number of its shape
uniform float uShares[${weatherStyles.length}];
uniform float uPixels, uLight, uWaterLevel;
varying vec4 vColour;
varying vec4 vForm; // where its end points to; half its breadth and one pixel, as shares of half its length
varying float vChance;
flat varying int vShape;
const vec2 WIND = vec2(0.8, 0.6);
const vec2 NEAR = vec2(44.0, 30.0), WIDE = vec2(${(2 * WIDE_HALF).toFixed(1)}, 56.0);
void main() {
  gl_Position = vec4(2.0, 2.0, 2.0, 1.0);
  gl_PointSize = 0.0;
  bool wide = gl_VertexID % 3 == 2;
  vec2 box = wide ? WIDE : NEAR;
  float chance = fract(position.x * 97.0 + position.z * 31.0), strength;
  vec3 fromEye;
  fromEye.xz = aroundEye(position.xz, box.x);
  int style = fallsAt(raggedly(cameraPosition.xz + fromEye.xz, fract(position.zy * 53.0)), strength);
  if (style < 0) return;
  // When it falls less hard, fewer fall: they don't turn pale.
  float falls = clamp(12.0 * (uShares[style] * sqrt(strength) - fract(chance * 5.0)), 0.0, 1.0);
  vec4 motion = uMotions[style], look = uLooks[style], shape = uShapes[style];
  fromEye.y = mod(position.y * box.y - (motion.x + chance * motion.y) * uTime - cameraPosition.y, box.y) - 0.5 * box.y;
  if (cameraPosition.y + fromEye.y < uWaterLevel) return;
  fromEye.x -= cos(uTime * 0.8 + chance * 40.0) * motion.z;
  fromEye.xz -= WIND * motion.w * fromEye.y;
  vec3 seen = mat3(viewMatrix) * fromEye;
  float away = length(fromEye);
  // One far drop stands for many.
  float fade = wide ? 0.7 * smoothstep(11.0, 22.0, away) * (1.0 - smoothstep(48.0, 68.0, away))
    : smoothstep(1.0, 3.0, -seen.z) * (1.0 - smoothstep(14.0, 22.0, away));
  vColour = vec4(look.rgb * uLight, look.a * falls * fade);
  if (vColour.a < 0.004) return;
  vShape = int(shape.w);
  vChance = chance;
  float pixels = shape.x * uPixels * (wide ? 1.7 : 1.0) / max(shape.y, -seen.z);
  if (vShape == STREAK) {
    // From above one looks along the rain: it runs together underfoot, and each streak is short.
    vec3 way = mat3(viewMatrix) * vec3(WIND * motion.w, -1.0).xzy;
    vec2 trail = way.xy + seen.xy * way.z / max(1.0, -seen.z);
    float stretch = clamp(length(trail), 0.15, 1.2);
    float breadth = shape.z * pixels;
    pixels *= stretch;
    // What is finer than a pixel is faint instead.
    vColour.a *= clamp(breadth, 0.45, 1.0);
    vForm = vec4(normalize(trail), max(1.3, breadth) / pixels, 0.0);
  } else {
    float turned = chance * 40.0 + uTime * (chance - 0.5) * 3.0;
    float tumbled = 0.3 + 0.7 * abs(cos(chance * 70.0 + uTime * (1.0 + chance)));
    float large = fract(chance * 7.0), hue = fract(chance * 13.0);
    pixels *= vShape == FLAKE || vShape == SCRAP ? 0.8 + large * large * large : 0.7 + 0.6 * large;
    vForm = vec4(cos(turned), sin(turned), shape.z * tumbled, 2.0 / pixels);
    // What drifts past the lens is out of focus.
    if (vShape == FLAKE) vColour.a *= mix(0.4, 1.0, smoothstep(1.0, shape.y, -seen.z));
    // No two leaves of a tree have the same colour: from gold to wine.
    else if (vShape == LEAF) vColour.rgb *= mix(vec3(1.15, 1.5, 1.1), vec3(0.75, 0.5, 0.8), hue);
    else if (vShape == PETAL) vColour.rgb *= mix(vec3(1.0, 1.4, 1.2), vec3(1.0, 0.6, 0.8), hue);
    else if (vShape == SCRAP) vColour.rgb *= mix(0.08, 1.1, hue);
    else {
      // It shines by itself, by night too, and never for long.
      vColour.rgb = look.rgb * mix(vec3(3.4, 2.0, 0.5), vec3(1.2, 2.4, 2.6), hue);
      float lit = 0.5 + 0.5 * sin(uTime * (0.7 + chance) + chance * 90.0);
      vColour.a *= 0.15 + 0.85 * lit * lit;
    }
  }
  gl_PointSize = pixels;
  gl_Position = projectionMatrix * vec4(seen, 1.0);
}`;

const pointFragmentShader = /* glsl */ `
${shapeNumbers}
varying vec4 vColour;
varying vec4 vForm;
varying float vChance;
flat varying int vShape;
void main() {
  vec2 card = vec2(2.0, -2.0) * (gl_PointCoord - 0.5);
  float along = dot(card, vForm.xy), aside = dot(card, vec2(vForm.y, -vForm.x));
  vec3 colour = vColour.rgb;
  float body;
  if (vShape == FLAKE) {
    // A few crystals that have caught on one another.
    vec2 clump = vec2(along, 1.3 * aside) + 0.17 * sin(vec2(5.0 * aside, 6.0 * along) + vChance * vec2(40.0, 70.0));
    body = 1.0 - smoothstep(0.0, 0.8, length(clump));
  } else if (vShape == STREAK) body = (1.0 - smoothstep(0.3, 1.0, abs(aside) / vForm.z)) * smoothstep(-1.0, 0.6, along) * (1.0 - smoothstep(0.8, 1.0, along));
  else if (vShape == LEAF) {
    // Broadest near its stalk, with a rib that parts a lit half from a shaded one.
    float edge = vForm.z * (1.0 - along * along) * (1.0 - 0.4 * along);
    body = 1.0 - smoothstep(edge - vForm.w, edge + 0.5 * vForm.w, abs(aside));
    colour *= aside > 0.0 ? 1.15 : 0.8;
    colour *= 0.65 + 0.35 * smoothstep(0.03, 0.05 + vForm.w, abs(aside));
  } else if (vShape == PETAL) {
    // Broadest near its tip, which has a notch; curled, and flushed toward its stalk.
    aside += 0.3 * along * along - 0.1;
    float edge = vForm.z * sqrt(max(0.0, 1.0 - along * along)) * (0.75 + 0.35 * along);
    float notch = 0.8 * (along - 0.65);
    body = (1.0 - smoothstep(edge - vForm.w, edge + 0.5 * vForm.w, abs(aside))) * smoothstep(notch - 0.5 * vForm.w, notch + 0.5 * vForm.w, abs(aside));
    colour *= mix(vec3(0.9, 0.5, 0.65), vec3(1.0), smoothstep(-1.0, 0.3, along)) * (1.0 + 0.25 * aside / vForm.z);
  } else if (vShape == SCRAP) {
    // Five straight tears, each as near to its middle as chance wants it, with crumbled edges.
    vec2 spot = vec2(along, aside / vForm.z);
    float edge = 0.12 * sin(7.0 * spot.x + 60.0 * vChance) * sin(9.0 * spot.y + 30.0 * vChance), furthest = 0.0;
    for (float tear = 0.0; tear < 5.0; tear++)
      furthest = max(furthest, dot(spot, vec2(cos(1.2566 * tear), sin(1.2566 * tear))) - 0.45 * fract(vChance * (17.0 + 7.0 * tear)));
    body = 1.0 - smoothstep(0.3 - vForm.w, 0.3 + vForm.w, furthest + edge);
    colour *= 1.0 + 0.35 * sin(5.0 * spot.x - 4.0 * spot.y + 30.0 * vChance);
  } else {
    float rim = max(0.0, 1.0 - length(card));
    body = smoothstep(0.6, 0.85, rim) + 0.4 * rim * rim;
  }
  gl_FragColor = vec4(colour, vColour.a * body);
  #include <tonemapping_fragment>
  #include <colorspace_fragment>
}`;

const veilVertexShader = /* glsl */ `
attribute vec3 aSpot;
${planShader}
${airShader}
uniform vec4 uVeils[${weatherStyles.length}]; // colour, thickness
uniform float uLight, uOvercast;
varying vec2 vCard;
varying vec3 vColour;
varying vec2 vLook; // opacity; how far it is drawn out into threads, or less than 0 for the cloud it falls from
const float BOX = ${(2 * VEIL_REACH).toFixed(1)};
void main() {
  gl_Position = vec4(2.0, 2.0, 2.0, 1.0);
  vec2 spot = aroundEye(aSpot.xy, BOX);
  float away = length(spot), strength;
  int style = fallsAt(raggedly(cameraPosition.xz + spot, fract(aSpot.yz * 7.0)), strength);
  float shown = smoothstep(38.0, 75.0, away) * (1.0 - smoothstep(0.3 * BOX, 0.48 * BOX, away));
  if (style < 0 || uVeils[style].w * shown * strength < 0.01) return;
  vec2 across = vec2(-spot.y, spot.x) / away;
  // Under a covered sky nobody sees where the one cloud ends.
  bool cloud = aSpot.z < 0.3;
  if (cloud) shown *= 1.0 - uOvercast;
  vec2 size = cloud ? vec2(74.0 + 90.0 * aSpot.z, 24.0) : vec2(26.0 + 18.0 * aSpot.z, 50.0);
  vec3 fromEye = vec3(spot + across * position.x * size.x, 0.0).xzy;
  fromEye.y = (cloud ? 36.0 + 40.0 * aSpot.z : 13.0) + size.y * position.y;
  if (!cloud) fromEye.xz += across * 5.0 * position.y; // the wind leans on it
  vCard = vec2(position.x + 0.5, position.y + 0.5);
  vec3 through, added;
  airBetween(fromEye, through, added);
  vec3 colour = mix(uVeils[style].rgb * uLight, uFog, 0.5);
  vColour = colour * (cloud ? 0.75 : 1.0) * through + added;
  vLook = cloud ? vec2(shown * uAmount * (0.55 + 0.45 * strength), -1.0) : vec2(0.5 * uVeils[style].w * shown * (0.3 + 0.7 * strength), uVeils[style].w);
  gl_Position = projectionMatrix * viewMatrix * vec4(cameraPosition + fromEye, 1.0);
}`;

const veilFragmentShader = /* glsl */ `
uniform float uTime;
varying vec2 vCard;
varying vec3 vColour;
varying vec2 vLook;
float chance(vec2 p) {
  p = fract(p * vec2(0.3183099, 0.3678794) + 0.1) * 17.0;
  return fract(p.x * p.y * (p.x + p.y));
}
float soft(vec2 p) {
  vec2 i = floor(p), f = smoothstep(0.0, 1.0, fract(p));
  return mix(mix(chance(i), chance(i + vec2(1, 0)), f.x), mix(chance(i + vec2(0, 1)), chance(i + vec2(1, 1)), f.x), f.y);
}
void main() {
  vec2 rim = vCard * (1.0 - vCard) * 4.0;
  if (vLook.y < 0.0) {
    float billows = soft(vec2(vCard.x * 5.0 + uTime * 0.02, vCard.y * 2.5)) + 0.5 * soft(vec2(vCard.x * 12.0, vCard.y * 5.0 + uTime * 0.03));
    float body = smoothstep(0.12, 0.55, rim.x * rim.y * (0.45 + 0.8 * billows));
    gl_FragColor = vec4(vColour * (0.78 + 0.3 * vCard.y + 0.12 * billows), min(0.85, vLook.x) * body);
    #include <tonemapping_fragment>
    #include <colorspace_fragment>
    return;
  }
  float threads = soft(vec2(vCard.x * mix(9.0, 34.0, vLook.y), vCard.y * mix(6.0, 1.6, vLook.y) + uTime * mix(0.12, 1.1, vLook.y)));
  // Rounded at its corners: a shower that stands alone would else show its card against a clear sky.
  float body = rim.x * smoothstep(0.0, 0.85, rim.x * rim.y);
  gl_FragColor = vec4(vColour, vLook.x * body * (0.35 + 0.9 * threads));
  #include <tonemapping_fragment>
  #include <colorspace_fragment>
}`;

const scratch = new Color();
const perStyle = (values: (look: (typeof WEATHERS)[keyof typeof WEATHERS]) => Vector4): Vector4[] =>
  weatherStyles.map((style) => values(WEATHERS[style]));
const tinted = (hex: number, w: number): Vector4 => {
  const { r, g, b } = scratch.setHex(hex);
  return new Vector4(r, g, b, w);
};

const rainOf = (biome: BiomeId): number => (biomeLooks[biome].weather === 'rain' ? 1 : 0);

export class WeatherParticles {
  enabled = true;
  readonly group = new Group();
  readonly plan = new WeatherPlan();
  private readonly points: Points<BufferGeometry, ShaderMaterial>;
  private readonly veils: Mesh<InstancedBufferGeometry, ShaderMaterial>;
  private readonly uniforms = {
    ...airUniforms,
    uTime: sharedUniforms.uTime,
    uPlan: { value: this.plan.texture },
    uPlanRect: { value: this.plan.rectangle },
    uStrengths: { value: new Float32Array(STRENGTHS) },
    uMotions: {
      value: perStyle((look) => new Vector4(look.fall, look.fallVar, look.sway, 'drift' in look ? look.drift : 0)),
    },
    uLooks: { value: perStyle(({ color, opacity }) => tinted(color, opacity)) },
    uVeils: { value: perStyle((look) => tinted(look.color, 'veil' in look ? look.veil : 0)) },
    uShapes: {
      value: perStyle(
        ({ size, nearest, breadth, shape }) => new Vector4(size, nearest, breadth, SHAPES.indexOf(shape)),
      ),
    },
    uShares: { value: weatherStyles.map((style) => WEATHERS[style].share) },
    /** All of it comes and goes with this. */
    uAmount: { value: 0 },
    uPixels: { value: 1 },
    uLight: { value: 1 },
    uWaterLevel: { value: 0 },
    uOvercast: skyUniforms.uOvercast,
  };

  constructor(lowGfx: boolean) {
    const counts = lowGfx ? COUNTS.low : COUNTS.high;
    const random = new SeededRandom(24301);
    const chances = (count: number) => Float32Array.from({ length: 3 * count }, () => random.next());
    const drops = new BufferGeometry();
    drops.setAttribute('position', new BufferAttribute(chances(counts.drops), 3));
    const cards = new InstancedBufferGeometry();
    const card = new PlaneGeometry(1, 1);
    cards.setIndex(card.index).setAttribute('position', card.attributes.position);
    cards.setAttribute('aSpot', new InstancedBufferAttribute(chances(counts.veils), 3));
    this.points = new Points(drops, this.material('weather', pointVertexShader, pointFragmentShader));
    this.veils = new Mesh(cards, this.material('weather-veils', veilVertexShader, veilFragmentShader));
    for (const part of [this.veils, this.points])
      this.group.add(Object.assign(part, { frustumCulled: false, visible: false, renderOrder: 3 }));
  }

  sync({ eye, dt, outdoors, nightAmount, pixelHeight }: Frame, { underwaterBlend, blend }: Atmosphere): void {
    const { uniforms, plan, points, veils } = this;
    const { uAmount, uStrengths } = uniforms;
    const wanted = this.enabled && outdoors ? 1 - underwaterBlend : 0;
    // Nobody sees the weather fade who has gone indoors or dived.
    uAmount.value += (wanted - uAmount.value) * followShare(outdoors && underwaterBlend < 0.01 ? FADE_RATE : 8, dt);
    sharedUniforms.uRain.value = uAmount.value * lerp(rainOf(blend.from), rainOf(blend.to), blend.t);
    const falls = uAmount.value > 0.01 && outdoors;
    points.visible = falls && plan.anyWithin(eye.x, eye.z, WIDE_HALF + 22);
    veils.visible = falls && plan.anyWithin(eye.x, eye.z, VEIL_REACH, true);
    if (!points.visible && !veils.visible) return;
    const now = Date.now();
    for (let zone = 0; zone < STRENGTHS; zone++) uStrengths.value[zone] = weatherStrength(zone, now);
    uniforms.uLight.value = 1 - 0.75 * nightAmount;
    uniforms.uPixels.value = 0.87 * pixelHeight;
    uniforms.uWaterLevel.value = currentWaterLevel();
  }

  dispose(): void {
    this.plan.texture.dispose();
    for (const { geometry, material } of [this.points, this.veils]) {
      geometry.dispose();
      material.dispose();
    }
  }

  private material(name: string, vertexShader: string, fragmentShader: string): ShaderMaterial {
    const { uniforms } = this;
    return new ShaderMaterial({ name, uniforms, vertexShader, fragmentShader, transparent: true, depthWrite: false });
  }
}
