// Stormspire: a bolt of copper has been let into the slate, from the door to the dais, for the lightning to run in. It rains.

import type { HallLayout } from '../../../../game/content/instances/rooms';
import { sharedUniforms } from '../../../assets/air';
import { spaceShader, spaceUniforms } from '../../../look/spaceBackdrop';
import { type Finish, UNDIMMED } from '../../kitPlacements';
import { arcsBetween } from '../arcs';
import type { RiftWorks } from '../furniture';
import { raiseLandmark } from '../landmark';
import type { RiftFace } from '../riftFaces';
import { spansOf } from '../spans';

const BOLT = /* glsl */ `
  ${spaceShader}
  const float STROKE = 5.4;
  float chance(float k) { return fract(sin(12.99 * mod(k, 61.0) + 1.0) * 437.585); }
  /** Yards to the edge of a stroke that narrows on its way; negative within. */
  float strokeAt(vec2 p, vec2 a, vec2 b, float wide, float narrow) {
    vec2 way = b - a, from = p - a;
    float share = clamp(dot(from, way) / dot(way, way), 0.0, 1.0);
    return length(from - way * share) - mix(wide, narrow, share);
  }
  vec2 cornerAt(float k) {
    return vec2((mod(k, 2.0) * 2.0 - 1.0) * (0.8 + 3.6 * chance(k)), STROKE * (k + 0.7 * (chance(k + 0.5) - 0.5)));
  }
  /** To the edge of its copper, and to its heart. */
  vec2 boltAt(vec2 p) {
    vec2 q = vec2(p.x - uDais.x, uDais.y - uDais.z - p.y);
    float first = floor(q.y / STROKE), edge = 99.0, heart = 99.0;
    for (float next = -2.0; next < 2.0; next++) {
      float k = first + next, side = mod(k, 2.0) * 2.0 - 1.0;
      if (k < -1.0) continue;
      float isForked = step(0.4, chance(k + 0.6));
      vec2 a = cornerAt(k), b = cornerAt(k + 1.0);
      float main = strokeAt(q, a, b, 0.0, 0.0);
      // Where it turns, a part of it goes on.
      vec2 c = a + vec2(side * (4.5 + 3.0 * chance(k + 0.2)), 2.0 + 4.0 * chance(k + 0.3)), d = c + vec2(side * (1.0 + 3.0 * chance(k + 0.7)), 5.5);
      float fork = min(strokeAt(q, a, c, 0.32, 0.2), min(strokeAt(q, c, d, 0.2, 0.0), strokeAt(q, mix(a, c, 0.8), c + vec2(side * 6.5, -0.5 + 2.0 * chance(k + 0.9)), 0.18, 0.0))) + 99.0 * (1.0 - isForked);
      edge = min(edge, min(main - 0.42, fork));
      heart = min(heart, min(main, fork + 0.3));
    }
    return vec2(edge, heart);
  }
  /** Where drops fall: how the water leans. */
  vec2 rainAt(vec2 p, float salt) {
    vec2 cell = floor(p), chance = fract(sin(vec2(dot(mod(cell, 83.0), vec2(12.7, 31.1)), dot(mod(cell, 83.0), vec2(26.9, 18.3))) + salt) * 437.5);
    float age = fract(1.1 * uTime + chance.x + 0.37 * chance.y), reach = 0.42 * age;
    vec2 q = fract(p) - 0.5 - 0.12 * (chance - 0.5);
    float away = length(q), ring = (away - reach) / 0.05;
    return q / max(away, 0.02) * ring * exp(-ring * ring) * (1.0 - age) * step(0.3, chance.y);
  }
  vec3 floorColour(vec3 place, vec3 stone) {
    vec2 p = place.xz;
    vec4 broad = texture2D(uMottle, 0.02 * p + 0.4), middle = texture2D(uMottle, 0.041 * p), close = texture2D(uMottle, 0.27 * p);
    float seen = 1.0 - smoothstep(12.0, 30.0, length(vViewPosition)), joint = smoothstep(0.55, 0.9, middle.b);
    vec3 colour = mix(vec3(0.028, 0.032, 0.04), vec3(0.095, 0.1, 0.115), 0.6 * close.g + 0.5 * middle.r) * (1.0 - 0.7 * joint);
    vec2 bolt = boltAt(p);
    float copper = smoothstep(0.04, -0.04, bolt.x);
    vec3 metal = mix(vec3(0.62, 0.25, 0.09), vec3(0.12, 0.3, 0.24), smoothstep(0.5, 0.8, 0.6 * close.r + 0.5 * broad.g));
    colour = mix(colour, metal * (0.6 + 0.6 * close.g), copper) * (1.0 - 0.85 * smoothstep(0.2, 0.06, abs(bolt.x)));
    // What has fallen stands in the hollows, and the sky in it.
    float puddle = smoothstep(0.44, 0.53, broad.r + 0.14 * (close.r - 0.5) + 0.1 * joint) * (1.0 - copper);
    colour *= 1.0 - 0.6 * puddle;
    groundTilt = (rainAt(1.05 * p, 0.0) + rainAt(0.72 * p + 0.5, 2.0)) * seen * mix(0.25, 0.8, puddle);
    groundRough = mix(0.5, 0.1, max(puddle, 0.6 * copper));
    vec3 toward = towardPlace(), back = normalize(vec3(toward.x, -toward.y, toward.z) - 0.35 * vec3(groundTilt.x, 0.0, groundTilt.y));
    float glance = 0.08 + 0.92 * pow(max(0.0, 1.0 + toward.y), 2.5);
    // Risers of steps mirror nothing.
    groundGlow = spaceAt(back) * smoothstep(0.28, 0.42, stone.g) * glance * mix(0.22, 1.1, puddle) + 0.05 * puddle * max(0.0, groundTilt.y);
    // It comes down from the dais, again and again.
    float run = fract(0.009 * (uDais.y - p.y) - 0.3 * uTime), pulse = exp(-20.0 * run), jitter = 0.75 + 0.5 * close.r;
    float core = bolt.y + 0.3 * (texture2D(uMottle, 0.23 * p + vec2(0.11, 0.07) * mod(floor(6.0 * uTime), 61.0)).g - 0.5);
    groundGlow += vec3(0.25, 0.62, 1.0) * jitter * ((0.9 + 2.6 * pulse) * exp(-70.0 * core * core) + (0.05 + 0.3 * pulse) * exp(-1.1 * bolt.y));
    return colour * stone * 2.0;
  }`;

/** From above one looks down on what happens there. */
const OVER_THE_WAY: Finish = { overhead: true, runOut: UNDIMMED, seenFrom: 'below' };

function* furnish(works: RiftWorks, layout: HallLayout): Generator<void> {
  const { cast, floorAt } = works;
  for (const { z, half } of spansOf(layout, 22, 24))
    cast.add('storm_span', 0, floorAt(0, z), z, 0, [half / 20, 1, 1], OVER_THE_WAY);
  yield;
  const { dais, zMax } = layout;
  const flash = arcsBetween(
    [-4, 4].map((x) => ({ x: dais.x + x, z: zMax - 0.9 })),
    works.torch.light,
    (x, z) => floorAt(x, z - 1) - 1.6,
  );
  if (flash) works.group.add(flash);
  raiseLandmark(works, layout, { piece: 'storm_ringOfStorms', light: 0xa0d8ff });
}

export const face: RiftFace = {
  // It stands still for who wants little motion.
  ground: { shader: BOLT, uniforms: { ...spaceUniforms, uTime: sharedUniforms.uVeilTime }, grain: 0.2 },
  furnish,
};
