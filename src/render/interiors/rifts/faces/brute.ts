// Warcamp: the ground is mud, and somebody much larger than an ogre has gone before, barefoot, his club behind him.

import type { HallLayout } from '../../../../game/content/instances/rooms';
import { spaceShader, spaceUniforms } from '../../../look/spaceBackdrop';
import { type Finish, UNDIMMED } from '../../kitPlacements';
import type { RiftWorks } from '../furniture';
import { raiseLandmark } from '../landmark';
import type { RiftFace } from '../riftFaces';
import { scrapShader } from '../scraps';
import { spansOf } from '../spans';

const FOOTPRINTS = /* glsl */ `
  ${spaceShader}
  ${scrapShader}
  const float STEP = 7.6;
  /** Where he walked. */
  float wayAt(float z) { return 2.6 * sin(0.045 * z + 1.0) + 1.1 * sin(0.11 * z); }
  /** Yards from the edge of the nearest footprint; negative within. */
  float footAt(vec2 p) {
    float first = uDais.y - uDais.z - 5.5, k = max(0.0, floor((first - p.y) / STEP + 0.5)), z = first - STEP * k;
    float side = mod(k, 2.0) * 2.0 - 1.0, turn = 0.13 * side + 0.05 * sin(z);
    vec2 q = p - vec2(wayAt(z) + 1.9 * side, z);
    q = vec2(side * (cos(turn) * q.x - sin(turn) * q.y), cos(turn) * q.y + sin(turn) * q.x) / 2.75;
    float heel = length((q - vec2(0.02, -0.62)) * vec2(1.0, 0.86)) - 0.33;
    float ball = length((q - vec2(0.0, 0.2)) * vec2(0.92, 1.12)) - 0.44;
    float arch = length(vec2(q.x - 0.12, max(0.0, abs(q.y + 0.25) - 0.3))) - 0.2;
    float blend = clamp(0.5 + 1.6 * (arch - heel), 0.0, 1.0), sole = mix(arch, heel, blend) - 0.3 * blend * (1.0 - blend);
    blend = clamp(0.5 + 1.6 * (sole - ball), 0.0, 1.0);
    float foot = mix(sole, ball, blend) - 0.3 * blend * (1.0 - blend);
    for (float toe = 0.0; toe < 5.0; toe++)
      foot = min(foot, length(q - vec2(-0.36 + 0.19 * toe, 0.82 - 0.012 * toe - 0.022 * toe * toe)) - (toe < 0.5 ? 0.185 : 0.125 - 0.01 * toe));
    return 2.75 * foot;
  }
  vec3 floorColour(vec3 place, vec3 stone) {
    vec2 p = place.xz;
    vec4 broad = texture2D(uMottle, 0.014 * p + 0.2), middle = texture2D(uMottle, 0.07 * p), close = texture2D(uMottle, 0.3 * p);
    float seen = 1.0 - smoothstep(14.0, 40.0, length(vViewPosition));
    float foot = footAt(p) + 0.3 * (close.g - 0.5);
    // What he drags behind him.
    float club = abs(p.x - wayAt(p.y + 9.0) - 6.6 - 0.8 * sin(0.3 * p.y)) - 0.75 + 0.5 * (close.r - 0.5);
    club = max(club, uDais.z + 2.5 - distance(p, uDais.xy));
    float dent = min(foot, club + 0.25), pressed = smoothstep(0.12, -0.3, dent), rim = exp(-9.0 * (dent - 0.22) * (dent - 0.22)) * step(0.0, dent);
    float lumps = 0.5 * middle.r + 0.3 * close.g + 0.25 * texture2D(uMottle, 0.9 * p).r;
    float height = 0.32 * lumps + 0.26 * rim - 0.45 * pressed;
    groundTilt = slopeOf(height, p) * mix(0.3, 1.0, seen);
    vec3 colour = mix(vec3(0.062, 0.036, 0.023), vec3(0.165, 0.108, 0.068), smoothstep(0.36, 0.68, lumps)) * (0.75 + 0.5 * broad.r);
    colour *= 1.0 + 0.45 * rim - 0.5 * pressed;
    // Straw, for those who sleep here, and stones.
    float strewn = smoothstep(0.46, 0.6, broad.g + 0.25 * (close.r - 0.5)) * seen * (1.0 - pressed);
    vec3 straw = scrapAt(2.1 * p, vec2(0.42, 0.035)), under = scrapAt(1.6 * p + 0.3, vec2(0.44, 0.03)), pebble = scrapAt(0.9 * p, vec2(0.1, 0.08));
    colour = mix(colour, vec3(0.3, 0.21, 0.09), strewn * max(0.8 * under.x, straw.x));
    colour = mix(colour, vec3(0.16, 0.14, 0.13), pebble.x * step(0.5, pebble.y) * seen);
    // Rain has stood in it since.
    float water = smoothstep(-0.2, -0.42, foot + 0.25 * (middle.g - 0.5));
    colour = mix(colour, vec3(0.02, 0.016, 0.018), 0.85 * water);
    groundTilt *= 1.0 - water;
    groundRough = mix(0.85, 0.12, water);
    vec3 toward = towardPlace();
    groundGlow = water * smoothstep(0.28, 0.42, stone.g) * (0.4 + 0.9 * pow(max(0.0, 1.0 + toward.y), 2.0)) * spaceAt(vec3(toward.x, -toward.y, toward.z) + 0.05 * vec3(middle.r - 0.5, 0.0, close.g - 0.5));
    return colour * stone * 2.0;
  }`;

/** From above one looks down on what happens there. */
const OVER_THE_WAY: Finish = { overhead: true, runOut: UNDIMMED, seenFrom: 'below' };

function* furnish(works: RiftWorks, layout: HallLayout): Generator<void> {
  const { cast, floorAt } = works;
  for (const { z, half } of spansOf(layout, 24, 30).filter(({ z }) => z < layout.dais.z - 30))
    cast.add('brute_span', 0, floorAt(0, z), z, 0, [half / 20, 1, 1], OVER_THE_WAY);
  yield;
  raiseLandmark(works, layout, { piece: 'brute_giant', size: 1.35, light: 0xd8c8c0 });
}

export const face: RiftFace = { ground: { shader: FOOTPRINTS, uniforms: spaceUniforms, grain: 0 }, furnish };
