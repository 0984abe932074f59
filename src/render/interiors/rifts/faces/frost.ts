// Frostbound: the sea broke in, and froze as it broke. One walks over what came with it.

import { spaceShader, spaceUniforms } from '../../../look/spaceBackdrop';
import type { RiftFace } from '../riftFaces';
import { raiseBreaker } from './breaker';

/** Clear ice, into which one sees: cracks hang in it like curtains, and below them lies a beast as long as the hall. */
const ICE = /* glsl */ `
  ${spaceShader}
  // Cracks that all run one way, seen down to where they end: how white they are at a point.
  float curtains(vec2 p, vec2 slant, vec2 across, float apart, float salt) {
    float at = dot(p, across), row = floor(at / apart);
    vec2 own = fract(sin((row + salt) * vec2(12.9, 78.2)) * 4375.8);
    float off = at - (row + 0.2 + 0.6 * own.x) * apart, reach = 1.25 * dot(slant, across);
    // From where it breaks the surface to where its foot is seen.
    float down = -off / (abs(reach) < 0.02 ? 0.02 : reach);
    float sheet = step(0.0, down) * pow(max(0.0, 1.0 - down), 1.6) * 0.55;
    return max(smoothstep(0.05, 0.012, abs(off)), sheet)
      * smoothstep(0.42, 0.56, grainAt(vec2(0.11 * dot(p, vec2(-across.y, across.x)) + 40.0 * own.y, row + salt)));
  }
  // Its head lies before the dais, its tail at the way in. x: how far within it a point is, of 1; y: how much of it is there.
  vec2 beastAt(vec2 p) {
    float ahead = uDais.y - uDais.z - 6.0 - p.y;
    float middle = 4.6 * sin(0.075 * p.y + 0.9) * smoothstep(0.0, 26.0, ahead), aside = abs(p.x - middle);
    // From a blunt snout over the neck to a body, and out into the tail.
    float half_ = mix(2.5, 3.7, smoothstep(14.0, 40.0, ahead)) * sqrt(clamp(ahead / 3.0, 0.0, 1.0)) * mix(0.22, 1.0, smoothstep(-22.0, 34.0, p.y));
    half_ *= 1.0 - 0.34 * smoothstep(7.0, 11.0, ahead) * smoothstep(19.0, 12.0, ahead);
    // Rays of a fin stand off it on both sides.
    float ray = fract((p.y + 0.9 * aside) / 3.1 - 0.2 * sign(p.x - middle));
    float fin = half_ + 2.6 * smoothstep(0.06, 0.7, ray) * smoothstep(1.0, 0.93, ray) * smoothstep(10.0, 18.0, ahead);
    float body = smoothstep(0.4, -0.4, aside - half_), web = smoothstep(0.3, -0.3, aside - fin);
    return vec2(clamp(1.0 - aside / max(0.1, half_), 0.0, 1.0), max(body, 0.6 * web));
  }
  vec3 floorColour(vec3 place, vec3 stone) {
    vec2 p = place.xz;
    vec3 toward = towardPlace();
    // Ice bends what one sees of its depth toward the upright.
    vec2 slant = 0.72 * toward.xz / max(0.4, -toward.y);
    float far = smoothstep(16.0, 50.0, length(vViewPosition)), middle = haze(0.3 * p), broad = haze(0.07 * p + 0.3);
    vec3 colour = mix(vec3(0.035, 0.12, 0.15), vec3(0.10, 0.27, 0.31), smoothstep(0.3, 0.7, broad));
    vec2 below = p + 1.5 * slant, beast = beastAt(below);
    vec2 scale = fract(vec2(below.x + 0.5 * floor(below.y / 0.8), below.y / 0.8)) - 0.5;
    vec3 hide = mix(vec3(0.002, 0.008, 0.014), vec3(0.014, 0.045, 0.055), beast.x * (0.5 + 0.9 * length(scale)));
    colour = mix(colour, hide, 0.97 * beast.y);
    // One eye has stayed open.
    vec2 eye = below - vec2(1.5, uDais.y - uDais.z - 9.5);
    float lid = length(eye * vec2(1.0, 0.8));
    groundGlow = vec3(0.3, 0.75, 0.8) * smoothstep(0.62, 0.45, lid) * smoothstep(0.07, 0.16, abs(eye.x + 0.2 * eye.y)) * (0.6 + 0.2 * sin(0.6 * uTime));
    vec2 bent = p + 1.2 * haze(0.16 * p) + 0.3 * haze(0.9 * p);
    float sheet = max(curtains(bent, slant, vec2(0.94, 0.34), 8.5, 3.0), max(curtains(bent, slant, vec2(0.07, 0.998), 11.0, 21.0), curtains(bent, slant, vec2(-0.8, 0.6), 7.0, 47.0)));
    colour += vec3(0.26, 0.40, 0.47) * sheet * (1.0 - 0.4 * far);
    // Air, frozen on its way up.
    vec2 rising = 0.9 * (p + 0.35 * slant), cell = floor(rising), own = vec2(grainAt(cell + 0.5), grainAt(cell + 17.5));
    float size = 0.3 * own.y * step(0.72, own.x), away = length(rising - cell - 0.3 - 0.4 * own.yx);
    colour += vec3(0.2, 0.32, 0.38) * smoothstep(size, 0.8 * size, away) * (0.4 + 0.6 * smoothstep(0.4 * size, size, away)) * step(0.01, size) * (1.0 - far);
    // What the wind has left: by the walls, and in tongues across the way.
    float drift = clouds(vec2(0.09 * p.x + 0.12 * p.y, 0.05 * p.y) + 60.0) + 0.09 * smoothstep(6.0, 17.0, abs(p.x)) + 0.8 * (0.5 - stone.g);
    float snow = smoothstep(0.58, 0.64, drift + 0.06 * (middle - 0.5));
    // Combed by it, too.
    float comb = sin(2.2 * p.y + 0.9 * p.x + 9.0 * middle + 14.0 * broad) * smoothstep(0.35, 0.65, haze(0.11 * p + 0.7));
    vec3 white = vec3(0.36, 0.46, 0.56) * (0.78 + 0.24 * middle + 0.07 * comb);
    groundTilt = 0.5 * slopeOf((0.5 + 0.12 * middle + 0.05 * comb) * snow, p) * (1.0 - far);
    groundRough = mix(0.16 + 0.3 * sheet, 0.95, snow);
    // It mirrors the sky of the rift.
    vec3 up = normalize(vec3(0.05 * (middle - 0.5), 1.0, 0.05 * (broad - 0.5)));
    groundGlow = (groundGlow + 0.5 * (0.06 + 0.94 * pow(max(0.0, 1.0 + toward.y), 4.0)) * spaceAt(reflect(toward, up))) * (1.0 - snow);
    return mix(colour, white, snow) * (0.35 + 1.3 * stone.g);
  }`;

export const face: RiftFace = {
  ground: { shader: ICE, uniforms: spaceUniforms, grain: 0 },
  *furnish({ cast, floor }, layout) {
    yield* raiseBreaker(cast, layout, floor.seed % 2 ? -1 : 1);
  },
};
