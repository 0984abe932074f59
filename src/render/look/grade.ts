import { CustomToneMapping, ShaderChunk, type WebGLRenderer } from 'three';

export const DAY_EXPOSURE = 1.25;

/** From exposed linear light to linear display colour: a film curve, cool shade, warm light. */
export const gradeShader = /* glsl */ `
vec3 gradeFilm(vec3 x) { return x * (2.2 * x + 0.06) / (x * (2.1 * x + 0.75) + 0.22); }
vec3 grade(vec3 c) {
  const vec3 LUMA = vec3(0.2126, 0.7152, 0.0722);
  c = max(c, 0.0);
  float luma = dot(c, LUMA);
  c = mix(gradeFilm(c), min(c * gradeFilm(vec3(luma)).x / max(luma, 1e-4), 1.2), 0.35); // lights keep their hue
  luma = dot(c, LUMA);
  c = mix(vec3(luma), c, 1.12);
  vec3 cool = c * vec3(0.93, 0.97, 1.10) + vec3(0.004, 0.003, 0.012), warm = c * vec3(1.045, 1.005, 0.93);
  return mix(cool, warm, smoothstep(0.04, 0.62, luma));
}`;

/** Gives what a renderer draws straight to its canvas the colours that the post-processing chain gives. */
export function installGrade(webgl: WebGLRenderer): void {
  ShaderChunk.tonemapping_pars_fragment = ShaderChunk.tonemapping_pars_fragment.replace(
    'vec3 CustomToneMapping( vec3 color ) { return color; }',
    `${gradeShader}\nvec3 CustomToneMapping(vec3 c) { return saturate(grade(c * toneMappingExposure)); }`,
  );
  webgl.toneMapping = CustomToneMapping;
  webgl.toneMappingExposure = DAY_EXPOSURE;
}
