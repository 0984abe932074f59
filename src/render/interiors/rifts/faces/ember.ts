// Emberforge: giants had their smithy here. Their last sword still lies in the floor in which it was cast.

import { UNDIMMED } from '../../kitPlacements';
import type { RiftFace } from '../riftFaces';
import { spansOf, wallAt } from '../spans';

const FORGE = /* glsl */ `
  // Where in its column of basalt a point is, and which column.
  vec4 columnAt(vec2 p, out float edge) {
    const vec2 s = vec2(1.0, 1.7320508);
    vec4 cell = floor(vec4(p, p - vec2(0.5, 1.0)) / s.xyxy) + 0.5;
    vec4 off = vec4(p - cell.xy * s, p - (cell.zw + 0.5) * s);
    vec4 found = dot(off.xy, off.xy) < dot(off.zw, off.zw) ? vec4(off.xy, cell.xy) : vec4(off.zw, cell.zw + 0.5);
    vec2 q = abs(found.xy);
    edge = 0.5 - max(dot(q, 0.5 * s), q.x);
    return found;
  }
  float strokeAt(vec2 p, vec2 a, vec2 b) {
    vec2 to = b - a, from = p - a;
    return length(from - to * clamp(dot(from, to) / dot(to, to), 0.0, 1.0));
  }
  const float GUARD = 0.5;
  // Yards into the sword, negative beside it. Its pommel lies at the way in, its point before the dais.
  float swordAt(vec2 p) {
    float x = abs(p.x), tip = uDais.y - uDais.z - 1.5;
    float blade = min(min(mix(5.4, 4.5, smoothstep(GUARD, tip, p.y)), 0.34 * (tip - p.y)) - x, p.y - GUARD);
    float guard = min(13.0 - x, 1.5 + 0.7 * smoothstep(9.0, 12.0, x) - abs(p.y - GUARD - 0.012 * x * x));
    float grip = min(1.45 + 0.2 * cos(0.5 * (p.y + 1.0)) - x, 6.0 - abs(p.y + 5.0));
    return max(max(blade, guard), max(grip, 2.7 - length(p - vec2(0.0, -13.0))));
  }
  vec3 floorColour(vec3 place, vec3 stone) {
    vec2 p = place.xz;
    float far = smoothstep(18.0, 50.0, length(vViewPosition)), x = abs(p.x), tip = uDais.y - uDais.z - 1.5;
    float soot = haze(0.7 * p), into = swordAt(p), heat = mix(0.25, 1.0, smoothstep(20.0, tip, p.y));
    vec3 colour;
    if (into > 0.0) {
      // Hammered, folded, and worn by feet.
      float folds = sin(26.0 * clouds(vec2(0.22 * p.x, 0.035 * p.y) + 14.0)), dent = haze(1.3 * p);
      colour = vec3(0.13, 0.2, 0.36) * (0.7 + 0.5 * soot) * (1.0 + 0.14 * folds);
      groundTilt = 0.16 * slopeOf(dent, p) * (1.0 - far);
      groundRough = 0.32 + 0.3 * soot;
      if (p.y > GUARD + 1.6) {
        float bevel = smoothstep(1.2, 1.08, into), fuller = smoothstep(1.62, 1.5, x) * smoothstep(tip - 26.0, tip - 30.0, p.y);
        groundTilt.x += -0.3 * sign(p.x) * bevel + 0.5 * sign(p.x) * smoothstep(1.0, 1.3, x) * fuller;
        colour = mix(colour, vec3(0.34, 0.5, 0.8), 0.75 * bevel) * (1.0 - 0.45 * fuller);
        // In its fuller stand the words of him who ordered it.
        float which = floor(p.y / 3.4);
        vec2 word = vec2(p.x, p.y - (which + 0.5) * 3.4), own = vec2(grainAt(vec2(which, 3.5)), grainAt(vec2(which, 9.5))) - 0.5;
        float stroke = strokeAt(word, vec2(-0.45, -1.2), vec2(-0.45, 1.2));
        stroke = min(stroke, strokeAt(word, vec2(-0.45, 1.1 * own.x + 0.5), vec2(0.6, 0.9 * own.y + 0.3)));
        stroke = min(stroke, strokeAt(word, vec2(own.x > 0.0 ? -0.45 : 0.6, -0.9 - 0.4 * own.x), vec2(0.6, 0.9 * own.y + (own.y > 0.1 ? 0.3 : -0.7))));
        float letter = smoothstep(0.13, 0.07, stroke) * fuller;
        colour *= 1.0 - 0.6 * letter;
        // It was never quenched: toward its point it is still dull red.
        groundGlow = vec3(0.5, 0.1, 0.012) * letter * heat + vec3(0.17, 0.018, 0.003) * smoothstep(tip - 24.0, tip, p.y) * (0.5 + dent);
      } else if (x < 1.7 && p.y < GUARD - 1.6 && p.y > -10.6) {
        // Strips of hide, wound about it.
        float wound = fract(0.62 * p.y + 0.3 * p.x);
        colour = vec3(0.13, 0.075, 0.05) * (0.7 + 0.5 * soot) * (0.4 + 0.75 * smoothstep(0.0, 0.25, wound));
        groundTilt = vec2(-0.34 * p.x, 0.5 * (0.5 - wound));
        groundRough = 0.9;
      } else {
        colour = mix(colour, vec3(0.25, 0.165, 0.08) * (0.8 + 0.4 * soot), 0.8) * (1.0 - 0.5 * smoothstep(0.1, 0.0, abs(into - 0.55)));
        groundTilt *= 2.0;
        // In the pommel sits a stone as large as a cart.
        vec2 gem = p - vec2(0.0, -13.0);
        float facet = floor(atan(gem.x, gem.y) * 1.27324), cut = length(gem);
        if (cut < 1.35) {
          colour = vec3(0.2, 0.012, 0.008) * (0.5 + 0.5 * fract(0.618 * facet + 0.4 * step(0.7, cut))) * smoothstep(1.35, 1.25, cut);
          groundTilt = 0.5 * step(0.7, cut) * -gem / max(0.1, cut);
          groundRough = 0.15;
        }
      }
      colour *= smoothstep(0.0, 0.1, into);
    } else {
      vec2 bent = p + 0.9 * vec2(haze(0.4 * p), haze(0.4 * p + 0.5));
      float edge;
      vec4 column = columnAt(bent / 1.5, edge);
      vec2 id = mod(2.0 * column.zw, 251.0);
      float own = grainAt(id + 0.5), other = grainAt(id.yx + 77.5);
      colour = mix(vec3(0.075, 0.062, 0.06), vec3(0.17, 0.135, 0.12), own) * (0.65 + 0.7 * soot);
      colour *= mix(1.0, 0.55, smoothstep(0.5, 0.9, other) * smoothstep(0.22, 0.0, edge));
      float gap = smoothstep(0.05, 0.02, edge) * (1.0 - 0.6 * far);
      colour *= (1.0 + 0.35 * smoothstep(0.12, 0.06, edge)) * (1.0 - 0.9 * gap);
      groundTilt = (0.24 * (vec2(own, other) - 0.5) - 0.7 * column.xy * smoothstep(0.14, 0.05, edge)) * (1.0 - far);
      // It breathes, dull and slow: what shines brightly on this floor is a danger.
      float fire = smoothstep(0.56, 0.74, haze(0.12 * p + 0.2) + 0.01 * min(14.0, x));
      fire *= 0.65 + 0.35 * sin(0.7 * uTime + 0.2 * p.y + 6.0 * own);
      groundGlow = vec3(0.42, 0.065, 0.006) * 0.75 * fire * (gap + 0.08 * smoothstep(0.2, 0.0, edge));
      groundRough = mix(0.55, 0.95, soot);
    }
    // Along its outline the metal hasn't cooled.
    groundGlow += vec3(0.62, 0.13, 0.014) * exp(-6.0 * abs(into + 0.05)) * heat * (0.8 + 0.2 * sin(0.9 * uTime + 0.3 * p.y)) * step(GUARD, p.y);
    colour *= 1.0 - 0.6 * smoothstep(0.6, 0.0, -into) * step(into, 0.0);
    return colour * 2.0 * stone.g;
  }`;

export const face: RiftFace = {
  ground: { shader: FORGE, grain: 0.4 },
  // Crucibles that nobody has emptied since, on chains that nobody could lift.
  *furnish({ cast, fires, torch, floorAt }, layout) {
    for (const [k, { z }] of spansOf(layout, 24, 16).entries())
      for (const side of [-1, 1]) {
        const wall = wallAt(layout, side, z + 5 * side);
        const y = floorAt(wall.x - side, wall.z);
        cast.add('ember_crucible', wall.x, y, wall.z, wall.yaw, 1, {
          overhead: true,
          runOut: UNDIMMED,
          seenFrom: wall,
        });
        fires.light(wall.x - 4 * side, y + 4, wall.z, torch.light, 80, 17, 0.5);
        fires.addTorchGlow(wall.x - 2.4 * side, wall.z, torch.emissive, y + 0.07, k % 2 ? 0.8 : 1);
      }
    yield;
  },
};
