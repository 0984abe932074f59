// How waves break on a shore, run up it and leave their foam. Ground and water both draw them, and so keep the same time.

/** Needs `uTime`. */
export const surfShader = /* glsl */ `
const vec2 WIND = vec2(-0.944, 0.33); // as it lays the grass over
uniform vec3 uLake; // the nearest one's middle and radius
// A lake has no room for surf.
float openTo(vec2 place) { return smoothstep(0.0, 8.0, distance(place, uLake.xy) - 1.5 * uLake.z); }
// How many have broken, so many yards out: one does where this is whole. Each stretch of a shore keeps its own time.
float wavesAt(vec2 place, float offshore) {
  return 0.16 * uTime + 0.4 * sin(0.07 * place.x + 1.7 * sin(0.041 * place.y)) + 0.3 * sin(0.093 * place.y + 0.031 * place.x) + offshore / 2.4;
}
float bubble(vec2 cell) {
  cell = 17.0 * fract(cell * vec2(0.3183099, 0.3678794) + 0.1);
  return fract(cell.x * cell.y * (cell.x + cell.y));
}
float froth(vec2 p) {
  vec2 cell = floor(p), f = smoothstep(0.0, 1.0, fract(p));
  return mix(mix(bubble(cell), bubble(cell + vec2(1.0, 0.0)), f.x), mix(bubble(cell + vec2(0.0, 1.0)), bubble(cell + 1.0), f.x), f.y);
}
// Thick foam is whole, and thin foam a lace, of which one sees only an even veil from afar: finer than a pixel it would glitter.
float foamAt(vec2 place, float thick, float away) {
  vec2 p = mat2(1.04, -0.78, 0.78, 1.04) * place, bent = 1.1 * vec2(froth(0.6 * p), froth(0.6 * p + 9.0));
  float net = 0.1 + 0.6 * abs(2.0 * froth(p + bent) - 1.0) + 0.26 * abs(2.0 * froth(2.3 * p.yx + bent.yx) - 1.0);
  if (away < 16.0) net += 0.25 * (froth(9.0 * p + bent) - 0.5) * (1.0 - smoothstep(5.0, 16.0, away));
  net = mix(net, 0.5, smoothstep(14.0, 60.0, away));
  return smoothstep(net - 0.12, net + 0.34, thick) * smoothstep(0.0, 0.12, thick);
}
// Yards from the rim of the last wave, which runs up the beach and back, to what lies so deep behind it.
float behindRim(vec2 place, float sunk, float rise, float runUp, float since) {
  return (sunk + runUp * sin(3.1416 * pow(since, 0.7))) / rise + 0.3 * froth(place * 1.7) + 0.5 * froth(place * 0.6) - 0.4;
}
// How thick its foam lies there.
float washAt(float behind, float since) {
  float rim = 0.74 * (1.0 - smoothstep(0.1, 0.55, behind)), trail = (0.66 - 0.36 * since) * (1.0 - smoothstep(0.0, 2.6, behind));
  return max(rim, trail) * smoothstep(-0.15, 0.1, behind) * smoothstep(0.0, 0.12, since) * (1.0 - smoothstep(0.7, 1.0, since));
}`;
