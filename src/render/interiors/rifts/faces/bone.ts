// Boneyard: one walks up the spine of something that would not fit under any roof. Its ribs are the hall.

import { drawAt } from '../../dressings';
import { UNDIMMED } from '../../kitPlacements';
import type { RiftFace } from '../riftFaces';
import { halfWidthAt, wallAt } from '../spans';

/** Yards from one pair of ribs to the next, and how far back they have swept, for every yard out. */
const RIBS = { every: 5.2, sweep: 0.34, bend: 0.005 };

const SPINE = /* glsl */ `
  const float EVERY = ${RIBS.every.toFixed(2)}, SWEEP = ${RIBS.sweep.toFixed(2)};
  // Yards over the earth of a round thing, by how far out of its middle a point is, of 1.
  float roundAt(float out_) { return sqrt(max(0.0, 1.0 - out_ * out_)); }
  vec3 floorColour(vec3 place, vec3 stone) {
    vec2 p = place.xz;
    float far = smoothstep(16.0, 50.0, length(vViewPosition)), x = abs(p.x), grit = haze(0.9 * p), blotch = haze(0.15 * p);
    // Ribs run out from the spine, bent back toward the way in.
    float at = p.y + SWEEP * x + ${RIBS.bend} * x * x, rib = floor(at / EVERY), v = at - (rib + 0.5) * EVERY;
    float own = grainAt(vec2(rib + 80.0, 4.5 + sign(p.x)));
    v += 0.5 * (own - 0.5) * smoothstep(4.0, 12.0, x);
    float half_ = mix(0.62, 0.82, smoothstep(2.0, 9.0, x)) * (0.85 + 0.3 * own);
    float high = 0.62 * roundAt(v / half_) * smoothstep(1.4, 2.6, x);
    // Of each pair's vertebra: a body with a waist, a crest, and two wings that hold the ribs.
    float u = v / EVERY, fore = (p.y - floor(p.y / EVERY) * EVERY) / EVERY - 0.5;
    float waist = 1.25 + 2.6 * fore * fore, knuckle = smoothstep(0.485, 0.42, abs(fore));
    high = max(high, 0.95 * roundAt(x / waist) * knuckle);
    high = max(high, (0.72 + 0.12 * smoothstep(2.2, 2.9, x)) * roundAt(v / mix(0.95, 0.66, smoothstep(1.2, 3.4, x))) * smoothstep(3.7, 3.2, x));
    high = max(high, 1.25 * roundAt(x / 0.34) * smoothstep(0.36, 0.22, abs(fore + 0.1)));
    // The crown of its skull is the dais: three plates, grown together.
    vec2 crown = p - uDais.xy;
    float reach = length(crown) / (uDais.z + 1.6);
    float seam = min(abs(crown.x + 0.22 * sin(7.0 * crown.y)) + 9.0 * step(0.0, -crown.y - 1.0), abs(crown.y + 1.0 + 0.06 * crown.x * crown.x + 0.22 * sin(6.0 * crown.x)));
    if (reach < 1.0) high = 1.6 * roundAt(reach) + 0.6;
    // Half sunk: in places dust has covered them.
    float dust = 0.34 * smoothstep(0.42, 0.7, haze(0.22 * p + 0.4)) * step(1.0, reach);
    float shown = smoothstep(dust, dust + 0.16, high);
    vec2 slope = slopeOf(high, p) * shown * (1.0 - 0.6 * far);
    groundTilt = 0.6 * slope;
    // Crumbs of those who came before.
    vec2 crumb = 2.1 * p, cell = floor(crumb), lot = vec2(grainAt(cell + 0.5), grainAt(cell + 61.5)), off = crumb - cell - 0.3 - 0.4 * lot;
    vec2 along = vec2(cos(6.28 * lot.x), sin(6.28 * lot.x));
    float thick = mix(0.05, 0.085, smoothstep(0.1, 0.26, abs(dot(off, along))));
    float bits = step(0.7, lot.y) * smoothstep(thick, 0.6 * thick, abs(dot(off, vec2(-along.y, along.x)))) * step(abs(dot(off, along)), 0.28) * (1.0 - far);
    vec3 earth = mix(vec3(0.05, 0.04, 0.03), vec3(0.125, 0.1, 0.075), blotch) * (0.5 + 1.0 * grit);
    earth = mix(earth, vec3(0.25, 0.21, 0.155), 0.8 * bits);
    // They throw their shade toward the way in.
    earth *= mix(0.42, 1.0, smoothstep(half_, half_ + (v < 0.0 ? 1.1 : 0.5), abs(v))) * mix(0.5, 1.0, smoothstep(1.6, 3.0, x));
    vec3 bone = mix(vec3(0.2, 0.155, 0.1), vec3(0.45, 0.4, 0.31), smoothstep(0.05, 0.6, high)) * (0.66 + 0.5 * blotch) * (0.76 + 0.48 * haze(2.3 * p));
    bone *= clamp(1.0 + 0.55 * dot(slope, vec2(0.5, -0.85)), 0.4, 1.5);
    // A few have split along their grain.
    float crack = smoothstep(0.016, 0.0, abs(haze(vec2(0.11 * p.x, 0.24 * p.y) + 0.31 * rib) - 0.5)) * (1.0 - far) * step(1.0, reach);
    bone *= 1.0 - 0.45 * max(crack, step(reach, 1.0) * smoothstep(0.13, 0.04, seam));
    groundRough = mix(0.95, 0.6, shown);
    return mix(earth, bone, shown) * 2.0 * stone.g;
  }`;

export const face: RiftFace = {
  ground: { shader: SPINE, grain: 0.3 },
  // Where they meet the walls, ribs rise out of the ground and close over the hall.
  *furnish({ cast, floorAt }, layout) {
    const { zMin, zMax } = layout;
    const { every, sweep, bend } = RIBS;
    for (const side of [-1, 1])
      for (let rib = Math.ceil(zMin / every); rib * every < zMax + 20; rib++) {
        const root = (rib + 0.5) * every;
        let z = root;
        // The wall leans, so that one looks again from where the last look led.
        for (let look = 0; look < 4; look++) {
          const half = halfWidthAt(layout, z);
          z = root - sweep * half - bend * half * half;
        }
        if (z < zMin + 2 || z > zMax - 3) continue;
        const wall = wallAt(layout, side, z);
        const size = 0.9 + 0.25 * drawAt(rib, side);
        const y = floorAt(wall.x - side, z);
        const finish = { floor: y, runOut: UNDIMMED, seenFrom: wall };
        const isBroken = drawAt(side, rib) < 0.2;
        cast.add(isBroken ? 'bone_stump' : 'bone_rib', wall.x, y, wall.z, wall.yaw, [1, size, size], finish);
        if (!isBroken)
          cast.add('bone_arch', wall.x, y, wall.z, wall.yaw, [1, size, size], { ...finish, overhead: true });
      }
    yield;
  },
};
