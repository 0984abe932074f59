// The dust of ages, and who has gone through it. For floors that `paintFloor` paints.

/**
 * Needs `float wayAt(float z)`, which says where something heavy has been dragged along a hall. `dustAt` says how thick it lies,
 * and in y how far it has been pushed up.
 */
export const DUST = /* glsl */ `
  /** 1 where it has been swept away by a foot: two a step, beside what was dragged. */
  float footprint(vec2 p) {
    float pace = 1.15, k = floor(p.y / pace), side = mod(k, 2.0) * 2.0 - 1.0, z = (k + 0.5) * pace;
    vec2 from = p - vec2(wayAt(z) - 1.75 + 0.27 * side, z);
    from.x -= 0.04 * side * from.y;
    float sole = length(from / vec2(0.115, 0.19)), heel = length((from + vec2(0.0, 0.3)) / vec2(0.088, 0.1));
    float arch = length((from + vec2(0.03 * side, 0.17)) / vec2(0.066, 0.14));
    return smoothstep(1.15, 0.85, min(min(sole, heel), arch));
  }
  vec2 dustAt(vec2 p) {
    float lies = 0.6 + 1.45 * (haze(0.1 * p + 4.0) - 0.5) + 0.34 * smoothstep(5.0, 17.0, abs(p.x)) + 0.5 * (haze(vec2(0.9, 0.3) * p + 1.5 * grainAt(0.2 * p)) - 0.5);
    float away = abs(p.x - wayAt(p.y)), ragged = 0.22 * (grainAt(2.3 * p) - 0.5) + 0.1 * (grainAt(vec2(9.0 * p.x, 0.8 * p.y)) - 0.5);
    float swept = smoothstep(0.98, 0.74, away + ragged);
    float ridge = smoothstep(0.3, 0.0, abs(away + ragged - 1.08));
    float streaks = 0.16 * smoothstep(0.5, 0.8, grainAt(vec2(11.0 * (p.x - wayAt(p.y)), 0.35 * p.y)));
    float left = clamp(smoothstep(0.18, 0.75, lies), 0.0, 1.0);
    left = mix(left, streaks, swept) * (1.0 - footprint(p));
    return vec2(max(left, 0.9 * ridge * (1.0 - swept)), ridge * (1.0 - swept));
  }
  vec3 dustColour(vec2 p, vec2 dust) {
    return vec3(0.2, 0.176, 0.152) * (0.7 + 0.6 * haze(0.35 * p)) * (0.86 + 0.28 * grainAt(7.0 * p)) * (1.0 + 0.4 * dust.y);
  }`;
