// Venomweald: somebody has spun her webs over the whole forest floor, from wall to wall, and one walks on them.

import type { HallLayout } from '../../../../game/content/instances/rooms';
import { drawAt } from '../../dressings';
import { type Finish, UNDIMMED } from '../../kitPlacements';
import type { RiftWorks } from '../furniture';
import { raiseLandmark } from '../landmark';
import type { RiftFace } from '../riftFaces';
import { scrapShader } from '../scraps';
import { spansOf, wallAt } from '../spans';

const WEBS = /* glsl */ `
  ${scrapShader}
  const float APART = 31.0, SPOKES = 15.0;
  float chance(vec2 id) { return fract(sin(dot(mod(id, 97.0), vec2(12.99, 78.23))) * 437.585); }
  /** Spokes stand unevenly. */
  float bentAt(float spoke, float row) { return 0.5 * (chance(vec2(mod(spoke + SPOKES, SPOKES), row)) - 0.5); }
  /** How much silk lies at a place, how much of its shade, and how thickly it is woven there. */
  vec3 websAt(vec2 p) {
    vec2 across = vec2(dFdx(p.x), dFdy(p.x)), along = vec2(dFdx(p.y), dFdy(p.y));
    float row = floor((uDais.y - p.y) / APART + 0.5);
    vec2 q = p - vec2(row < 0.5 ? uDais.x : 9.0 * (chance(vec2(row, 3.0)) - 0.5), uDais.y - APART * row);
    float r = length(q), turn = (atan(q.x, q.y) / 6.2831853 + 0.5) * SPOKES, sector = floor(turn), u = turn - sector;
    vec2 outward = q / max(r, 0.01), aside = vec2(outward.y, -outward.x);
    float blurOut = length(across * outward.x + along * outward.y), blurAside = length(across * aside.x + along * aside.y);
    float shift = u < bentAt(sector, row) ? -1.0 : u > 1.0 + bentAt(sector + 1.0, row) ? 1.0 : 0.0;
    sector = mod(sector + shift + SPOKES, SPOKES);
    u -= shift;
    float from = bentAt(sector, row), to = 1.0 + bentAt(sector + 1.0, row), share = (u - from) / (to - from);
    float spoke = min(u - from, to - u) * 6.2831853 / SPOKES * r;
    // To the sides some run on to the walls.
    float ends = abs(outward.x) > 0.5 ? 99.0 : 14.6;
    float held = smoothstep(0.3, 0.0, r - ends) * smoothstep(0.06 + blurAside, 0.06 - 0.3 * blurAside, spoke) * min(1.0, 0.1 / blurAside);
    // Between two spokes each thread hangs toward the middle.
    float slack = 0.1 + 0.14 * chance(vec2(sector, row + 13.0)), reach = r * (1.0 + slack * 4.0 * share * (1.0 - share));
    float turns = reach / 1.5, thread = (0.5 - abs(fract(turns) - 0.5)) * 1.5, torn = chance(vec2(sector + 31.0 * floor(turns + 0.5), row));
    float last = step(8.5, floor(turns + 0.5)), spun = max(last, step(0.14, torn)) * step(reach, 14.9) * step(1.0, r);
    float threads = spun * smoothstep(0.035 + 0.02 * last + blurOut, 0.035 + 0.02 * last - 0.3 * blurOut, thread) * min(1.0, 0.07 / blurOut);
    float shade = smoothstep(0.42, 0.05, min(r < ends ? spoke : 9.0, spun > 0.5 ? thread + 0.06 : 9.0));
    float woven = step(reach, 13.5) * (smoothstep(6.0, 0.0, r) + 0.8 * smoothstep(11.0, 7.0, r) * step(0.72, chance(vec2(sector + 17.0 * floor(turns), row + 3.0))));
    return vec3(max(held, 0.85 * threads), shade, woven);
  }
  vec3 floorColour(vec3 place, vec3 stone) {
    vec2 p = place.xz;
    vec4 broad = texture2D(uMottle, 0.016 * p + 0.3), middle = texture2D(uMottle, 0.06 * p), close = texture2D(uMottle, 0.31 * p);
    float grit = grainAt(6.0 * p), mossy = smoothstep(0.42, 0.6, 0.6 * broad.r + 0.4 * middle.g + 0.1 * (close.r - 0.5));
    float seen = 1.0 - smoothstep(12.0, 30.0, length(vViewPosition));
    vec3 colour = mix(vec3(0.085, 0.035, 0.105), vec3(0.23, 0.105, 0.2), 0.55 * close.g + 0.45 * grit) * (0.6 + 0.7 * middle.r);
    colour = mix(colour, vec3(0.05, 0.075, 0.045) * (0.5 + 1.1 * close.r), 0.8 * mossy);
    // Leaves that have lain for long.
    vec3 leaf = scrapAt(1.7 * p, vec2(0.36, 0.13)), under = scrapAt(1.3 * p + 0.4, vec2(0.34, 0.15));
    colour = mix(colour, mix(vec3(0.3, 0.1, 0.09), vec3(0.16, 0.1, 0.2), under.z) * 0.8, seen * under.x * step(under.y, 0.6));
    colour = mix(colour, mix(vec3(0.36, 0.17, 0.07), vec3(0.2, 0.17, 0.1), leaf.z), seen * leaf.x * step(0.45, leaf.y));
    vec3 web = websAt(p);
    colour *= 1.0 - 0.55 * web.y;
    float dew = smoothstep(0.8, 0.95, grainAt(5.0 * p)) * (0.6 + 0.4 * sin(2.0 * uTime + 9.0 * middle.g + p.x));
    float silk = max(web.x * (0.7 + 0.4 * close.r), 0.16 * web.z * (0.4 + close.g));
    groundGlow = vec3(0.07, 0.065, 0.14) * silk + vec3(0.5, 0.6, 0.5) * dew * web.x;
    return mix(colour, vec3(0.66, 0.56, 0.98), silk) * stone * 2.0;
  }`;

function* furnish(works: RiftWorks, layout: HallLayout): Generator<void> {
  const { cast, floorAt } = works;
  for (const { z } of spansOf(layout, 19, 17))
    for (const side of [-1, 1]) {
      const wall = wallAt(layout, side, z + 3 * side);
      const yaw = wall.yaw + 0.5 * (drawAt(z, side) - 0.5);
      const finish: Finish = { overhead: true, runOut: UNDIMMED, seenFrom: wall };
      cast.add('venom_leg', wall.x, floorAt(wall.x - side, z), wall.z, yaw, 0.95 + 0.2 * drawAt(side, z), finish);
    }
  yield;
  raiseLandmark(works, layout, { piece: 'venom_mother', size: 1.3, light: 0xe8e0ff });
}

export const face: RiftFace = { ground: { shader: WEBS, grain: 0.3 }, furnish };
