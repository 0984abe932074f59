// How waves break on a shore. Ground and water both draw them, and so keep the same time.

/** Needs `uTime`. `noise` is the shader's own, of a place in the plane. */
export const surfShader = (noise: string): string => /* glsl */ `
const vec2 WIND = vec2(-0.944, 0.33); // as it lays the grass over
uniform vec3 uLake; // the nearest one's middle and radius
// A lake has no room for surf.
float openTo(vec2 place) { return smoothstep(0.0, 8.0, distance(place, uLake.xy) - 1.5 * uLake.z); }
// How many have broken, so many yards out: one does where this is whole. Each stretch of a shore keeps its own time.
float wavesAt(vec2 place, float offshore) {
  return 0.16 * uTime + 0.4 * sin(0.07 * place.x + 1.7 * sin(0.041 * place.y)) + 0.3 * sin(0.093 * place.y + 0.031 * place.x) + offshore / 2.4;
}
// Thick foam is whole, and thin foam a net.
float foamAt(vec2 place, float thick) {
  vec2 torn = place * 1.5;
  float net = 0.75 * abs(2.0 * ${noise}(torn + 2.0 * ${noise}(torn * 0.5)) - 1.0) + 0.25 * ${noise}(torn * 4.6);
  return smoothstep(net, net + 0.2, thick);
}`;
