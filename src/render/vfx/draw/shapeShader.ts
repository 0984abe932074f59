// Every effect that isn't a sprite is a few triangles and one of these pictures, worked out per pixel: sharp at any size.

import { overBodiesShader } from './bodiesInSight';
import { DECAL_GRID } from './sharedVfxTextures';
import { pulledShader, shineShader } from './vfxMaterial';

/**
 * Each answers its ink (colour, white heat, cover). It is given `uv` (-1 to 1), `d` and `turn` (the same as distance and
 * share of a full turn), and the two numbers `p` and `x` that its painter passes.
 */
const PICTURES = {
  // p: heat of the core, below 0 for a dark one; x: the core's share of the width
  ribbon: `
    float flow = noise(vec2(uv.x * 0.35 - uTime * 0.9, uv.y * 0.09)), across = abs(uv.y);
    float body = (1.0 - smoothstep(0.1, 1.0, across + 0.35 * (0.5 - flow))) * (1.0 - across * across);
    float core = 1.0 - smoothstep(0.4 * x, x, across);
    return vec3(body * (0.7 + 0.6 * flow) * (1.0 + min(p, 0.0) * core), max(p, 0.0) * core, 0.8 * body);`,
  // uv.x: how fresh; uv.y: from a blade's grip to its point
  sweep: `
    float fresh = max(uv.x, 0.0), edge = 1.0 - smoothstep(0.94, 1.0, uv.y);
    float body = smoothstep(0.85 - 0.28 * fresh, 1.0, uv.y) * edge * smoothstep(0.0, 0.5, fresh);
    body *= 0.7 + 0.5 * noise(vec2(0.3, uv.y * 0.5));
    body *= 1.0 - smoothstep(0.1, 0.25, pixel); // seen from its edge it would be a row of dots
    return vec3(body, 0.6 * body * line(uv.y - 0.92, 0.1), 0.65 * body);`,
  vine: `
    float body = 1.0 - smoothstep(0.8, 1.0, abs(uv.y));
    return body * vec3((0.75 + 0.45 * uv.y) * (1.0 - 0.6 * uv.y * uv.y) * (0.5 + noise(uv * vec2(0.3, 0.1))), 0.0, 1.0);`,
  // p: heat of its edges
  crystal: `
    float rise = 0.5 + 0.5 * uv.y, across = uv.x / max(0.01, min(0.65 + 0.6 * rise, 2.4 * (1.0 - rise)));
    float body = 1.0 - smoothstep(0.88, 1.0, abs(across));
    float facet = across < -0.3 ? 1.0 : across < 0.35 ? 0.62 : 0.3;
    return body * vec3(facet * (0.55 + 0.7 * rise), p * (0.6 * line(across + 0.3, 0.12) + facet * rise * rise), 0.93);`,
  // p: how fast the light runs up it, or down
  pillar: `
    float rise = 0.5 + 0.5 * uv.y, streaks = noise(vec2(uv.x * 0.42 + x, rise * 0.07 - uTime * 0.16 * p));
    float body = (1.0 - uv.x * uv.x) * (1.0 - rise * rise) * smoothstep(0.0, 0.03, rise);
    body *= body * (0.3 + smoothstep(0.3, 0.9, streaks));
    return vec3(body, 0.45 * body * line(uv.x, 0.4), 0.5 * body);`,
  // A wall of wind that turns, with dirt at its foot. p: the daylight on it; x: a seed
  funnel: `
    float rise = 0.5 + 0.5 * uv.y, across = clamp(1.2 * uv.x, -1.0, 1.0), bow = sqrt(max(0.0, 1.0 - across * across));
    float wall = 0.1592 * asin(clamp(across, -1.0, 1.0)), spun = fract(x - 1.1 * uTime), height = rise - 0.1 * bow * (rise - 0.35);
    vec2 near = vec2(spun + wall, 3.0 * height - spun - wall), far = vec2(spun + 0.5 - wall, 3.0 * height - spun - 0.5 + wall);
    float strand = noise(near), fine = noise(2.0 * near + 0.3), behind = noise(far);
    float edge = 1.0 - smoothstep(-0.16, 0.04, abs(uv.x) - 0.66 - 0.3 * strand);
    edge *= smoothstep(0.0, 0.06, rise) * (1.0 - smoothstep(0.75, 1.0, rise));
    float band = smoothstep(0.15, 0.9, 0.8 * strand + 0.2 * fine), lit = 0.62 + 0.3 * across + 0.25 * bow;
    hue = mix(vec3(0.34, 0.27, 0.17) * (0.25 + 0.75 * p), hue, smoothstep(0.0, 0.4, rise + 0.3 * (strand - 0.5)));
    return edge * vec3(lit * (0.5 + 0.85 * band), 0.1 * p * band * band, 0.62 + 0.3 * max(band, behind));`,
  // Wind that is seen by what it carries along. x: a seed
  gale: `
    float flow = noise(vec2(0.2 * uv.x + x, 0.55 * uv.y + x)), ends = (1.0 - uv.x * uv.x) * (1.0 - uv.y * uv.y);
    float body = ends * ends * smoothstep(0.4, 0.9, flow);
    return vec3(body, 0.25 * body * body, 0.6 * body);`,
  // Smoke and dust, lit from above. p: how far it has thinned; x: a seed
  billow: `
    float curls = noise(uv * 0.15 + x - vec2(0.0, uTime * 0.012)), grain = noise(uv * 0.42 - x) - 0.5;
    float body = smoothstep(0.0, 0.3, 1.08 - d - 0.72 * (1.0 - curls) + 0.3 * grain - p) * (1.0 - smoothstep(0.8, 1.0, d));
    body *= overBodies(); // it lies in many layers
    float lit = clamp(0.55 + 0.42 * uv.y + 0.9 * (curls - 0.5) + 0.5 * grain, 0.16, 1.5);
    return vec3(body * lit, 0.0, 0.92 * body);`,
  // For a post, from its point up to its feathers.
  arrow: `
    float up = 0.5 + 0.5 * uv.y, across = abs(uv.x), vane = smoothstep(0.72, 0.75, up - 0.05 * across);
    float head = (1.0 - smoothstep(0.8, 1.0, across * 0.16 / max(up, 0.01))) * step(up, 0.14);
    float body = max(max(head, 1.0 - smoothstep(0.14, 0.24, across)), vane * (1.0 - smoothstep(0.75, 0.9, across)) * step(fract(up * 22.0), 0.8));
    hue = mix(mix(vec3(0.3, 0.17, 0.08), vec3(0.5), step(up, 0.14)), hue, vane);
    return body * vec3(0.8 + 0.5 * uv.x, 0.0, 1.0);`,
  // uv.x: from the pole outward. p: the daylight on it; x: how far the wind has got
  banner: `
    float along = 0.5 + 0.5 * uv.x, cut = 0.8 + 0.2 * abs(uv.y), fold = sin(7.0 * along - x + 0.8 * uv.y);
    float body = step(along, cut), hem = max(smoothstep(0.82, 0.86, abs(uv.y)), smoothstep(-0.07, -0.05, along - cut));
    float emblem = 1.0 - smoothstep(0.3, 0.34, abs(2.2 * along - 0.95) + 0.75 * abs(uv.y));
    hue = mix(hue, vec3(1.0, 0.62, 0.16), max(hem, emblem)) * p;
    return body * vec3(0.95 + 0.35 * fold * along, 0.0, 1.0);`,
  shell: `
    float facing = sqrt(max(0.0, 1.0 - d * d)), inside = 1.0 - smoothstep(0.96, 1.0, d);
    float rim = pow(max(0.0, 1.0 - facing), 1.7);
    float veins = line(noise(uv / (1.0 + facing) * 0.22 + uTime * vec2(0.02, -0.035)) - 0.5, 0.07) * (1.0 - 0.7 * facing);
    float gleam = line(length(uv - vec2(-0.38, 0.5)), 0.2);
    return inside * vec3(0.1 + 1.7 * rim + 0.5 * veins, rim * rim + 0.4 * gleam, 0.1 + 0.75 * rim + 0.2 * veins);`,

  // On the ground. p: where the front has got to
  ring: `
    float band = smoothstep(p - x, p - 0.02, d) * (1.0 - smoothstep(p - 0.02, p, d));
    band *= band * smoothstep(0.1, 0.7, noise(vec2(turn * 3.0, d * 0.12 - p * 0.1)) + (1.0 - p) * 0.6);
    return vec3(band, 0.55 * band * band * band, 0.7 * band);`,
  // p: how far it has dissolved; x: its cell
  decal: `
    vec2 grid = vec2(${DECAL_GRID.columns}.0, ${DECAL_GRID.rows}.0);
    vec2 cell = floor(vec2(mod(x + 0.5, grid.x), (x + 0.5) / grid.x));
    vec2 mark = texture2D(uDecals, (cell + 0.5 + 0.5 * uv) / grid).rg * step(d, 0.99);
    float grain = noise(uv * 0.4), body = smoothstep(p - 0.2, p, grain);
    return vec3(mark.r * body, mark.r * (0.25 * body * mark.r + line(grain - p + 0.1, 0.06)), max(0.75 * mark.r, 0.85 * mark.g) * body);`,
  // p: the radius of the hole in it
  zone: `
    float inside = step(d, 1.0) * step(p, d), edge = line(d - 0.975, 0.022) + step(0.01, p) * line(d - p, 0.02);
    float veins = line(noise(uv * x * 0.035 + uTime * 0.012) - 0.5, 0.075) * (0.35 + noise(uv * 0.2 - uTime * 0.06));
    float body = inside * (0.1 + 0.3 * d * d * d * d + 0.6 * veins);
    return vec3(body + edge, 0.35 * edge + 0.25 * inside * veins * veins, 0.8 * (body + edge));`,
  // p: how far it has drifted
  mist: `
    float curls = noise(uv * 0.22 + vec2(p, -0.6 * p)), body = smoothstep(0.0, 0.45, 1.0 - d) * smoothstep(0.05, 0.6, curls + 0.35);
    return vec3(body * (0.5 + 0.6 * curls), 0.0, 0.9 * body);`,
  // Arms that wind inward about a darkness.
  vortex: `
    float arms = noise(vec2(turn * 2.0 + 0.9 * d + 0.22 * uTime, 0.3 * d + 0.05 * uTime)), body = 1.0 - smoothstep(0.82, 1.0, d + 0.12 * arms);
    float lit = smoothstep(0.5, 0.95, arms) * sqrt(d);
    return body * vec3(0.05 + lit, 0.2 * lit * lit, 0.5 * (1.0 - d) + 0.4 * lit + 0.25);`,
  // p: how near the blow is; x: half the width of its lines
  danger: `
    warns = 1.0;
    float rim = d - 1.0 + x;
    float body = step(d, 1.0) * (0.2 + 0.25 * step(d, p) + line(d - p, x)) + line(rim, x);
    return vec3(body, 0.2 * line(rim, 0.4 * x), 0.9 * body);`,
  // p: below 0 for a dark line within it; x: half its width
  edge: `
    warns = 1.0;
    float rim = d - 1.0 + x, body = line(rim, x), lining = max(-p, 0.0) * line(rim + 1.8 * x, 1.4 * x);
    return vec3(body, 0.15 * line(rim, 0.33 * x), max(1.6 * body, lining));`,
  aura: `
    float body = line(d - 0.88, 0.05) * (0.35 + smoothstep(-0.3, 0.3, sin(turn * 18.85))) + 0.3 * d * d * (1.0 - smoothstep(0.8, 0.9, d));
    return vec3(body, p * line(d - 0.88, 0.02), 0.6 * body);`,
  // x: half the width of its lines
  reticle: `
    float ticks = line((fract(turn * 12.0) - 0.5) * d * 0.52, x) * step(0.82, d) * step(d, 1.0 - x);
    float lines = line(d - 1.0 + 1.5 * x, 1.5 * x) + 0.52 * line(d - 0.62, x) + 0.82 * ticks;
    float body = lines + step(d, 1.0 - x) * (0.06 + 0.15 * step(0.82, d));
    return vec3(body, 0.3 * lines, body);`,
  // Cones: uv.x across the opening, uv.y outward. p: strength of the fill; x: of a dark line within the edge
  sector: `
    warns = 1.0;
    float edge = max(smoothstep(0.94, 0.99, abs(uv.x)), smoothstep(0.96, 0.99, uv.y));
    float lining = x * max(smoothstep(0.88, 0.95, abs(uv.x)), smoothstep(0.92, 0.97, uv.y));
    return vec3(p + edge, 0.3 * edge, p + max(0.8 * edge, lining));`,
  wave: `
    float body = smoothstep(-1.0, 0.8, uv.y + noise(vec2(uv.x * 0.5 + x, uv.y * 0.04)) - 0.5);
    body *= (1.0 - smoothstep(0.8, 1.0, uv.y)) * (1.0 - smoothstep(0.8, 1.0, abs(uv.x)));
    return vec3(body, 0.4 * body * body * body, 0.7 * body);`,

  // Bursts. p: from 0 to 1 over their half second; x: a seed
  flame: `
    float billow = noise(uv * 0.15 + x - vec2(0.0, 0.14 * p)) - 0.5;
    float fuel = 1.0 - length(uv - vec2(0.0, 0.18 * p)) / (0.34 + 0.42 * swift(p)) + (0.55 + p) * billow - 1.05 * p * p;
    float body = smoothstep(0.0, 0.07, fuel) * (1.0 - smoothstep(0.88, 1.0, d)), heat = 1.5 * fuel - 0.55 * p;
    return body * vec3(0.3 + 0.8 * smoothstep(-0.2, 0.3, heat), 0.4 * smoothstep(0.3, 0.36, heat) + 0.9 * smoothstep(0.7, 0.85, heat), 0.92);`,
  smoke: `
    float body = smoothstep(0.35, 0.8, noise(uv * 0.16 + x - vec2(0.0, 0.1 * p))) * (1.0 - smoothstep(0.35, 0.9, d));
    return vec3(body, 0.0, body);`,
  shatter: `
    float spoke = turn * 11.0, side = fract(spoke) - 0.5;
    float tip = (0.3 + 0.7 * swift(p)) * (0.55 + 0.45 * hash(floor(spoke) + x)), along = (d - tip * p * p) / (tip * (1.001 - p * p));
    float body = smoothstep(0.0, 0.012, 0.16 * (1.0 - 0.6 * p) * min(2.6 * along, 1.5 * (1.0 - along)) - abs(side) * d);
    float flash = line(d, 0.4) * (1.0 - swift(p));
    return vec3(body * (side < 0.0 ? 1.0 : 0.45) + flash, body * step(side, 0.0) * (0.8 - 0.6 * along) + 1.5 * flash, 0.92 * body + 0.3 * flash);`,
  electric: `
    float flicker = x + 0.37 * floor(p * 8.0);
    float spoke = turn * 7.0 + 1.1 * (noise(uv * 0.3 + flicker) - 0.5) + flicker;
    float reach = 1.0 - smoothstep(0.5, 1.0, d / (0.45 + 0.55 * swift(p)));
    float off = (fract(spoke) - 0.5) * d, flash = line(d, 0.42) * (1.0 - p);
    float body = line(off, 0.09) * reach * smoothstep(p - 0.4, p - 0.2, d);
    return vec3(body + flash, 1.3 * line(off, 0.022) * body + flash * flash, 0.7 * body + 0.5 * flash);`,
  void: `
    float rim = 0.42 * sin(3.14 * sqrt(p)), hole = 1.0 - smoothstep(rim - 0.06, rim, d);
    float arms = smoothstep(0.35, 0.75, noise(vec2(turn + d * 0.42 + p * 0.25, d * 0.1 + x + p * 0.1)));
    arms *= (1.0 - smoothstep(0.35, 0.6 + 0.4 * swift(p), d)) * (1.0 - hole);
    float edge = line(d - rim, 0.06);
    return vec3(0.9 * arms + edge + 0.03 * hole, 0.5 * edge, 0.95 * max(hole, arms));`,
  verdant: `
    float spoke = turn * 7.0 + d * 0.9 - p * 0.9 + x, side = fract(spoke) - 0.5;
    float tip = 0.35 + 0.62 * swift(p), along = clamp((d - 0.85 * tip * p) / (tip * (1.0 - 0.85 * p)), 0.0, 1.0);
    float body = smoothstep(0.005, 0.025, 0.15 * (1.0 - 0.6 * p) * sin(3.14 * along) - abs(side) * d);
    float flash = line(d, 0.4) * (1.0 - swift(p));
    return vec3(body * (side < 0.0 ? 0.95 : 0.5) + flash, 0.5 * body * line(side * d, 0.02) + 1.4 * flash, 0.9 * body + 0.3 * flash);`,
  radiance: `
    float rays = pow(abs(cos(turn * 12.566)), 24.0) + 0.6 * pow(abs(sin(turn * 12.566)), 30.0) + 0.45 * noise(vec2(turn * 3.0, x + 0.05 * p));
    float body = (1.0 - smoothstep(0.0, 1.0, d / (min(rays + 0.2, 1.0) * (0.5 + 0.5 * swift(p))))) * (1.3 - p);
    float halo = 0.7 * line(d - 0.2 - 0.5 * swift(p), 0.025);
    return vec3(1.3 * body + halo, body * body + 0.3 * halo, 0.85 * body + 0.6 * halo);`,
};

export type Shape = keyof typeof PICTURES;

export const shapeVertexShader = /* glsl */ `
attribute vec3 aUv; // and yards toward the eye
attribute vec4 aColor;
attribute vec3 aShape;
varying vec2 vUv;
varying vec4 vColor;
flat varying vec3 vShape;
${pulledShader}
void main() {
  vec3 seen = (viewMatrix * vec4(position, 1.0)).xyz;
  vUv = aUv.xy;
  vColor = vec4(aColor.rgb, aColor.a * clearOfLens(seen));
  vShape = aShape;
  gl_Position = pulled(seen, aUv.z);
}`;

const fragmentShaderOf = (pictures: string[], pens: string) => /* glsl */ `
uniform sampler2D uNoise, uDecals;
uniform float uTime;
varying vec2 vUv;
varying vec4 vColor;
flat varying vec3 vShape;
vec3 hue;
float pixel; // its size in uv
float warns = 0.0; // of a blow, and so shows over bodies too
${shineShader}
${overBodiesShader}
float noise(vec2 at) { return clamp(textureLod(uNoise, at, 0.0).r * 2.1 - 0.49, 0.0, 1.0); }
float hash(float n) { return fract(sin(n * 91.7) * 437.5); }
float line(float off, float width) { return 1.0 - smoothstep(0.0, width, abs(off)); }
float swift(float p) { float left = 1.0 - p; return 1.0 - left * left * left; }
${pens}
vec3 inkOf(int shape, vec2 uv, float p, float x) {
  float d = length(uv), turn = atan(uv.y, uv.x + 1e-6) / 6.2832 + 0.5;
  ${pictures.map((picture, k) => `if (shape == ${k}) {${picture}\n  }`).join('\n  ')}
  return vec3(0.0);
}
void main() {
  hue = vColor.rgb;
  pixel = max(0.5 * length(fwidth(vUv)), 1e-4);
  vec3 ink = max(inkOf(int(vShape.x + 0.5), vUv, vShape.y, vShape.z), 0.0);
  if ((ink.x + ink.z) * vColor.a < 0.004) discard;
  gl_FragColor = shine(hue, ink, vColor.a * max(warns, overBodies()));
}`;

/** Pictures that share a program. */
export interface ShapeSet<Name extends string> {
  name: string;
  numbers: Record<Name, number>;
  fragmentShader: string;
}

/** `pens` are further functions that its pictures call. */
export function shapeSet<Name extends string>(name: string, pictures: Record<Name, string>, pens = ''): ShapeSet<Name> {
  const numbers = Object.fromEntries(Object.keys(pictures).map((picture, k) => [picture, k])) as Record<Name, number>;
  return { name, numbers, fragmentShader: fragmentShaderOf(Object.values(pictures), pens) };
}

export const everydayShapes = shapeSet('vfx-shapes', PICTURES);
