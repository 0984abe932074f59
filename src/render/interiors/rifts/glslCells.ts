/** Plates and what runs between them: x is the distance to the nearest middle, y how much farther the next one is. */
export const cellShader = /* glsl */ `
vec2 cellsAt(vec2 p, float moved) {
  vec2 cell = floor(p), inCell = fract(p);
  float first = 8.0, second = 8.0;
  for (int j = -1; j <= 1; j++) for (int i = -1; i <= 1; i++) {
    vec2 step = vec2(float(i), float(j)), id = mod(cell + step, 89.0);
    vec2 chance = fract(sin(vec2(dot(id, vec2(127.1, 311.7)), dot(id, vec2(269.5, 183.3)))) * 4375.85);
    float away = length(step + 0.5 + 0.4 * sin(moved + 6.2831853 * chance) - inCell);
    second = min(second, max(first, away));
    first = min(first, away);
  }
  return vec2(first, second - first);
}`;
