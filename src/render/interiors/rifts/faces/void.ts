// Voidscar: something has struck the place, and it is still coming apart.

import { spaceShader, spaceUniforms } from '../../../look/spaceBackdrop';
import { drawAt } from '../../dressings';
import { UNDIMMED } from '../../kitPlacements';
import type { RiftFace } from '../riftFaces';
import { halfWidthAt } from '../spans';
import { blackSun } from './blackSun';

/** Slabs of what was one great seal, each a little out of its place; between them one looks down at stars. */
const SHATTERED = /* glsl */ `
  ${spaceShader}
  vec2 chanceAt(vec2 id) {
    return fract(sin(vec2(dot(id, vec2(127.1, 311.7)), dot(id, vec2(269.5, 183.3)))) * 4375.85);
  }
  // The slab that a point lies on; how far the middle of the next gap is, and the way to it.
  vec2 slabAt(vec2 p, out float edge, out vec2 outward) {
    vec2 cell = floor(p), inCell = p - cell, nearest, first = vec2(9.0), second = vec2(9.0);
    for (int j = -1; j <= 1; j++) for (int i = -1; i <= 1; i++) {
      vec2 step_ = vec2(float(i), float(j)), to = step_ + 0.1 + 0.8 * chanceAt(mod(cell + step_, 89.0)) - inCell;
      if (dot(to, to) < dot(first, first)) { second = first; first = to; nearest = cell + step_; }
      else if (dot(to, to) < dot(second, second)) second = to;
    }
    outward = normalize(second - first);
    edge = dot(0.5 * (first + second), outward);
    return mod(nearest, 89.0);
  }
  const vec2 SLAB = vec2(3.1, 3.6);
  vec3 floorColour(vec3 place, vec3 stone) {
    vec2 p = place.xz, outward;
    vec3 toward = towardPlace();
    float far = smoothstep(20.0, 50.0, length(vViewPosition)), x = abs(p.x), edge;
    vec2 slab = slabAt(p / SLAB + 0.25 * haze(0.3 * p), edge, outward), own = chanceAt(slab + 3.0);
    edge *= 3.3;
    // Torn wider toward the walls. Nobody falls: nothing here has a way down.
    float torn = 0.05 + 0.3 * smoothstep(0.45, 0.75, haze(0.13 * p)) + 0.012 * min(14.0, x);
    float gone = step(0.86, own.x) * step(5.0, x) * step(uDais.z + 3.0, length(p - uDais.xy));
    float open_ = max(gone, smoothstep(0.015, -0.015, edge - torn));
    // The far side of a gap shows how thick the slabs are.
    float thick = 0.5 * dot(toward.xz, outward) / max(0.3, -toward.y);
    float side = gone > 0.5 ? 0.0 : step(torn + edge, thick) * (1.0 - (torn + edge) / max(0.01, thick)) + step(torn - edge, -thick) * (1.0 - (torn - edge) / max(0.01, -thick));
    vec3 abyss = 0.5 * pow(spaceAt(toward), vec3(1.5)) + 0.5 * step(0.985, grainAt(floor(260.0 * toward.xz / -toward.y))) * vec3(0.8, 0.85, 1.0) * step(far, 0.5);
    // The seal, as it was before: rings about the dais, and rays.
    vec2 was = p - uDais.xy + 1.2 * (own - 0.5);
    float reach = length(was), turn = atan(was.x, was.y) / 6.2831853, ring = fract(reach / 8.0);
    float band = step(ring, 0.22), line = max(step(abs(ring - 0.27), 0.014), step(abs(ring - 0.95), 0.014));
    float ray = step(abs(fract(24.0 * turn) - 0.5), 0.4 / max(8.0, reach)) * (1.0 - band);
    float grit = haze(0.8 * p), broad = haze(0.2 * p);
    vec3 colour = mix(vec3(0.075, 0.075, 0.09), vec3(0.25, 0.25, 0.27), own.y * own.y) * (0.7 + 0.6 * broad) * (0.75 + 0.5 * grit);
    colour = mix(colour, vec3(0.045, 0.035, 0.07) * (0.8 + 0.4 * grit), 0.7 * band);
    colour = mix(colour, vec3(0.52, 0.5, 0.5), 0.75 * max(line, ray));
    groundTilt = 0.4 * (own - 0.5) * (1.0 - open_);
    colour *= 1.0 + 0.6 * smoothstep(0.1, 0.03, edge - torn);
    groundGlow = open_ * (side > 0.0 ? vec3(0.10, 0.04, 0.2) * side * side : abyss);
    groundRough = mix(0.5, 0.85, grit);
    return colour * 2.0 * stone.g * (1.0 - open_);
  }`;

export const face: RiftFace = {
  ground: { shader: SHATTERED, uniforms: spaceUniforms, grain: 0.35 },
  // What is missing in the ground has risen, and goes where everything here goes.
  *furnish({ cast, group, floorTint }, layout) {
    const { zMin, zMax } = layout;
    for (let z = zMin + 14; z < zMax; z += 4.2)
      for (const side of [-1, 1]) {
        const draw = drawAt(z, side);
        const half = halfWidthAt(layout, z);
        const x = side * (half - 5 + 9 * draw);
        const y = 5.4 + 3.2 * drawAt(side, z) + 0.02 * (z - zMin);
        const size = 0.7 + 0.8 * drawAt(x, z);
        cast.add(draw < 0.5 ? 'void_slabA' : 'void_slabB', x, y, z, 6.3 * drawAt(z, z), size, {
          tint: floorTint,
          overhead: true,
          runOut: UNDIMMED,
        });
      }
    yield;
    group.add(blackSun(zMax));
  },
};
