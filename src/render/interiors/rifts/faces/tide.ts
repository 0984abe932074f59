// Sunken: the sea is still over it. Its light moves on the sand, and now and then something huge swims through that light.

import type { HallLayout } from '../../../../game/content/instances/rooms';
import { sharedUniforms } from '../../../assets/air';
import { drawAt } from '../../dressings';
import { type Finish, UNDIMMED } from '../../kitPlacements';
import type { RiftWorks } from '../furniture';
import { raiseLandmark } from '../landmark';
import type { RiftFace } from '../riftFaces';
import { scrapShader } from '../scraps';
import { spansOf, wallAt } from '../spans';

const SHADOW = /* glsl */ `
  ${scrapShader}
  const float BETWEEN = 40.0;
  float oval(vec2 q, vec2 middle, float turn, vec2 size) {
    q -= middle;
    q = vec2(cos(turn) * q.x + sin(turn) * q.y, cos(turn) * q.y - sin(turn) * q.x) / size;
    return (length(q) - 1.0) * min(size.x, size.y);
  }
  /** One whale after the other, on the way to the dais: 0 in the light, 1 in its shadow. */
  float whaleAt(vec2 p) {
    float along = p.y - uDais.y - 1.5 * uTime, k = floor(along / BETWEEN), side = mod(k, 2.0) * 2.0 - 1.0;
    // Yards to a tenth of its length.
    vec2 q = vec2(p.x - 5.5 * side - 1.6 * sin(0.06 * p.y), along - BETWEEN * (k + 0.5)) / (1.55 + 0.3 * side);
    q = vec2(q.x + 0.16 * side * q.y, q.y);
    float back = clamp((1.0 - q.y) / 6.0, 0.0, 1.0);
    q.x -= 0.9 * back * back * sin(1.1 * uTime + 1.5 * back + k);
    float body = max(abs(q.x) - 1.35 * sqrt(max(0.0, 1.0 - pow(abs(q.y - 1.6) / (q.y > 1.6 ? 3.4 : 7.0), 1.6))), abs(q.y) - 5.2);
    vec2 m = vec2(abs(q.x), q.y);
    float fin = oval(m, vec2(2.3, 0.9), 0.85, vec2(0.46, 1.7)), fluke = oval(m, vec2(0.95, -5.2), 1.05, vec2(0.5, 1.35));
    return smoothstep(0.22, -0.2, min(body, min(fin, fluke)));
  }
  float netAt(vec2 p) {
    vec2 sway = 0.35 * vec2(sin(0.5 * p.y + 0.8 * uTime), cos(0.55 * p.x + 0.7 * uTime));
    float first = texture2D(uMottle, 0.062 * (p + sway) + vec2(0.009, 0.004) * uTime).b, second = texture2D(uMottle, 0.083 * (p.yx - sway) - vec2(0.006, 0.011) * uTime).b;
    return min(first, second) + 0.3 * first * second;
  }
  vec3 floorColour(vec3 place, vec3 stone) {
    vec2 p = place.xz;
    vec4 broad = texture2D(uMottle, 0.013 * p + 0.15), middle = texture2D(uMottle, 0.05 * p), close = texture2D(uMottle, 0.33 * p);
    float seen = 1.0 - smoothstep(10.0, 34.0, length(vViewPosition));
    // What the tide has combed.
    vec2 way = normalize(vec2(0.35 + 0.5 * (broad.g - 0.5), 1.0));
    float phase = 4.6 * dot(p, way) + 9.0 * middle.g + 5.0 * broad.r, crest = sin(phase) + 0.3 * sin(2.0 * phase + 1.0);
    float combed = smoothstep(0.3, 0.5, broad.r + 0.2 * middle.r) * seen;
    groundTilt = -0.5 * way * cos(phase) * combed;
    vec3 colour = mix(vec3(0.2, 0.18, 0.125), vec3(0.42, 0.37, 0.26), 0.5 * middle.r + 0.4 * close.g) * (1.0 + 0.2 * crest * combed);
    colour *= 0.85 + 0.3 * grainAt(7.0 * p);
    vec3 shell = scrapAt(1.1 * p, vec2(0.11, 0.07));
    colour = mix(colour, mix(vec3(0.62, 0.5, 0.44), vec3(0.09, 0.1, 0.1), step(0.6, shell.z)), 0.85 * shell.x * step(0.55, shell.y) * seen);
    float shade = whaleAt(p);
    groundGlow = colour * vec3(0.7, 1.15, 1.0) * pow(netAt(p), 1.3) * (1.0 - shade) * stone * 1.5;
    return colour * mix(vec3(0.8, 0.95, 0.95), vec3(0.16, 0.24, 0.3), shade) * stone * 1.5;
  }`;

function* furnish(works: RiftWorks, layout: HallLayout): Generator<void> {
  const { cast, floorAt } = works;
  for (const { z } of spansOf(layout, 9, 8))
    for (const side of [-1, 1]) {
      if (drawAt(z, side) < 0.3) continue;
      const wall = wallAt(layout, side, z);
      const size = 0.85 + 0.35 * drawAt(side, z);
      const finish: Finish = { runOut: UNDIMMED, seenFrom: wall };
      cast.add('tide_forest', wall.x, floorAt(wall.x - side, z), wall.z, wall.yaw, size, finish);
    }
  yield;
  raiseLandmark(works, layout, { piece: 'tide_anchor', light: 0xb0a58a });
}

export const face: RiftFace = {
  // It stands still for who wants little motion.
  ground: { shader: SHADOW, uniforms: { uTime: sharedUniforms.uVeilTime }, grain: 0 },
  furnish,
};
