/** What lies about, one in each cell and turned as it fell: how far a point is on it, and two numbers that are its own. */
export const scrapShader = /* glsl */ `
vec3 scrapAt(vec2 p, vec2 size) {
  vec2 cell = mod(floor(p), 89.0), own = fract(sin(vec2(dot(cell, vec2(127.1, 311.7)), dot(cell, vec2(269.5, 183.3)))) * 437.585);
  vec2 q = fract(p) - 0.5 - 0.3 * (own - 0.5), turn = vec2(sin(6.2831853 * own.x), cos(6.2831853 * own.x));
  q = vec2(dot(q, turn), dot(q, vec2(turn.y, -turn.x))) / size;
  return vec3(smoothstep(1.0, 0.8, abs(q.y) + q.x * q.x), own);
}`;
