import { gradeShader } from './grade';

export const RIPPLE_SLOTS = 4;
export const RIPPLE_SECONDS = 0.6;

export const fullScreenVertexShader =
  'varying vec2 vUv; void main() { vUv = uv; gl_Position = vec4(position.xy, 0.0, 1.0); }';

export const outputGradeShader = /* glsl */ `
varying vec2 vUv;
uniform sampler2D tDiffuse;
uniform float toneMappingExposure;
uniform vec4 uInputUvRect; // scale and largest coordinates of the drawn region
uniform vec2 uInputTexelSize;
#ifdef BLOOM_PREPARED
uniform sampler2D tBloom;
#endif
${gradeShader}
vec3 scene(vec2 uv) { return texture2D(tDiffuse, min(uv, uInputUvRect.zw)).rgb; }

#ifdef FXAA_GRADE
// Near enough to what the grade will make of it, at a fraction of the cost.
float shown(vec3 c) { float luma = dot(c, vec3(0.3, 0.6, 0.1)); return luma / (luma + 0.25); }
vec3 smoothed(vec2 uv) {
  vec2 half1 = 0.5 * uInputTexelSize, half2 = vec2(half1.x, -half1.y);
  vec3 middle = scene(uv);
  float a = shown(scene(uv - half1)), b = shown(scene(uv + half2)), c = shown(scene(uv - half2)), d = shown(scene(uv + half1));
  float low = min(min(a, b), min(c, d)), high = max(max(a, b), max(c, d));
  if (high - low < 0.06) return middle;
  vec2 along = vec2((c + d) - (a + b), (a + c) - (b + d));
  along = clamp(along / (min(abs(along.x), abs(along.y)) + 0.03), -4.0, 4.0) * uInputTexelSize;
  vec3 near = 0.5 * (scene(uv - along / 6.0) + scene(uv + along / 6.0));
  vec3 wide = 0.5 * near + 0.25 * (scene(uv - along * 0.5) + scene(uv + along * 0.5));
  return shown(wide) < low || shown(wide) > high ? near : wide;
}
#else
#define smoothed scene
#endif

void main() {
  vec2 fromMiddle = vUv - 0.5;
  vec3 light = smoothed(vUv * uInputUvRect.xy);
#ifdef BLOOM_PREPARED
  light += texture2D(tBloom, vUv).rgb;
#endif
  vec3 c = grade(light * toneMappingExposure);
  c = clamp(c * (1.0 - 0.42 * dot(fromMiddle, fromMiddle)), 0.0, 1.0);
  c = mix(c * 12.92, 1.055 * pow(c, vec3(1.0 / 2.4)) - 0.055, step(0.0031308, c));
  // Half a step of noise keeps a night sky from showing bands.
  gl_FragColor = vec4(c + (fract(dot(gl_FragCoord.xy, vec2(0.7548777, 0.5698403))) - 0.5) / 255.0, 1.0);
}`;

export const screenFxShader = /* glsl */ `
varying vec2 vUv;
uniform sampler2D tDiffuse;
uniform vec4 uRipples[${RIPPLE_SLOTS}]; // place on the screen, age, strength
uniform float uFlash, uAspect;
uniform vec2 uStep;

#ifdef BRUSH
// The calmest of the four patches around a pixel wins: flat strokes with firm edges instead of leaf noise.
vec3 painted(vec2 uv) {
  vec3 sum = vec3(0.0);
  float total = 0.0;
  for (int quarter = 0; quarter < 4; quarter++) {
    vec2 toward = vec2((quarter & 1) == 0 ? -1.0 : 1.0, quarter < 2 ? -1.0 : 1.0) * uStep;
    vec3 mean = vec3(0.0), squares = vec3(0.0);
    for (int j = 0; j < 3; j++) for (int i = 0; i < 3; i++) {
      vec3 c = texture2D(tDiffuse, uv + vec2(i, j) * toward).rgb;
      mean += c;
      squares += c * c;
    }
    mean /= 9.0;
    float unrest = 900.0 * dot(abs(squares / 9.0 - mean * mean), vec3(1.0));
    float weight = 1.0 / (1.0 + unrest * unrest * unrest);
    sum += mean * weight;
    total += weight;
  }
  // Where it would paint over something small and strong, an eye or a buckle, the brush holds back.
  vec3 plain = texture2D(tDiffuse, uv).rgb, stroke = sum / total;
  return mix(plain, stroke, 0.8 - 0.65 * smoothstep(0.08, 0.25, distance(plain, stroke)));
}
#else
vec3 painted(vec2 uv) { return texture2D(tDiffuse, uv).rgb; }
#endif

void main() {
  vec2 uv = vUv;
  for (int i = 0; i < ${RIPPLE_SLOTS}; i++) {
    if (uRipples[i].w <= 0.0) continue;
    vec2 outward = (vUv - uRipples[i].xy) * vec2(uAspect, 1.0);
    float life = uRipples[i].z / ${RIPPLE_SECONDS}, away = length(outward), offRing = (away - 0.5 * life) * 22.0;
    // It swells outside the fight, whose faces and legs it would tear apart.
    float swell = smoothstep(0.08, 0.4, away) * 0.05 * uRipples[i].w * (1.0 - life);
    uv -= normalize(outward + 1e-6) * offRing * exp(-offRing * offRing) * swell;
  }
  gl_FragColor = vec4(mix(painted(uv), vec3(1.0, 0.97, 0.9), uFlash), 1.0);
}`;
