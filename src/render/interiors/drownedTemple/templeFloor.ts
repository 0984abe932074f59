// The floor of the drowned temple: a way that feet have worn, the god's sign in mosaic, and what the water has laid over
// both.

/** The middle of the sign, and how far it reaches. */
const SIGN = { z: 13, radius: 11.5 };

/** Beyond the gate it is his eye, which weeps toward whoever comes. */
const EYE = { z: 90, halfWidth: 8.6, halfHeight: 4.4 };

export const templeFloorShader = /* glsl */ `
  const vec3 IVORY = vec3(0.38, 0.35, 0.26), LAPIS = vec3(0.025, 0.07, 0.14), OCHRE = vec3(0.36, 0.20, 0.06),
    CLAY = vec3(0.24, 0.085, 0.05), SEA = vec3(0.045, 0.16, 0.16), SAND = vec3(0.33, 0.27, 0.16), FLAG = vec3(0.185, 0.185, 0.15);
  const float TESSERA = 0.115;
  // A wave that runs along u and curls over, between v = 0 and 1.
  float breaker(float u, float v) {
    float k = fract(u), swell = 0.16 + 0.66 * pow(smoothstep(0.0, 0.66, k), 1.6) * (1.0 - smoothstep(0.66, 0.74, k));
    float curl = length(vec2((k - 0.76) * 2.1, v - 0.55));
    return max(step(v, swell), step(abs(curl - 0.25), 0.085) * step(0.3, v));
  }
  vec3 signColour(float r, float turn) {
    float t = turn / 6.2831853;
    if (r < 0.8) return OCHRE;
    if (r < 1.1) return LAPIS;
    if (r < 5.5) { // rays, long and short
      float ray = abs(fract(t * 16.0) - 0.5) * 2.0, which = mod(floor(t * 16.0), 2.0);
      return r < mix(5.3, 3.7, which) - 3.5 * (1.0 - ray) ? mix(IVORY, OCHRE, which) : LAPIS;
    }
    if (r < 5.8) return IVORY;
    if (r < 7.9) return mix(SEA, IVORY, breaker(t * 18.0, (r - 5.8) / 2.1));
    if (r < 8.2) return IVORY;
    if (r < 8.5) return CLAY;
    if (r < 10.5) { // fish, one after the other
      float k = fract(t * 16.0) * 3.7, v = abs(r - 9.5);
      float body = 0.52 * sqrt(max(0.0, 1.0 - pow(abs(k - 2.1) / 1.15, 2.0))), tail = k < 1.15 && k > 0.45 ? 0.62 * (1.15 - k) + 0.06 : 0.0;
      if (length(vec2(k - 2.75, r - 9.62)) < 0.11) return LAPIS;
      return v < max(body, tail) ? mix(OCHRE, IVORY, step(r, 9.32)) : LAPIS;
    }
    if (r < 10.8) return CLAY;
    return IVORY;
  }
  // Below 0 outside of its lids and of its tears.
  float eyeAt(vec2 q, out float tear) {
    tear = -1.0;
    for (int k = -1; k < 2; k++) {
      vec2 drop = q - vec2(3.4 * float(k), -7.6 - 1.3 * (1.0 - abs(float(k))));
      tear = max(tear, 0.62 - length(vec2(drop.x * (drop.y > 0.0 ? 1.0 + 0.75 * drop.y : 1.0), 0.52 * drop.y)));
    }
    float share = q.x / ${EYE.halfWidth.toFixed(1)};
    return ${EYE.halfHeight.toFixed(1)} * (1.0 - share * share) - abs(q.y);
  }
  bool isOfEye(vec2 q) {
    float tear, lid = eyeAt(q, tear);
    return max(lid, tear) > 0.0;
  }
  vec3 eyeColour(vec2 q) {
    float tear, lid = eyeAt(q, tear), r = length(q * vec2(1.0, 0.82)), ray = abs(fract(atan(q.x, q.y) * 3.8197186) - 0.5);
    if (lid < 0.0) return tear > 0.16 ? SEA : IVORY;
    if (lid < 0.42) return LAPIS;
    if (lid < 0.66) return OCHRE;
    if (r < 1.15) return LAPIS;
    if (r < 2.7) return ray < 0.1 + 0.13 * (r - 1.15) ? OCHRE : SEA;
    return r < 3.0 ? LAPIS : IVORY;
  }
  vec3 floorColour(vec3 place, vec3 _stone) {
    vec2 p = place.xz;
    vec4 broad = texture2D(uMottle, 0.011 * p + 0.37), middle = texture2D(uMottle, 0.043 * p), close = texture2D(uMottle, 0.19 * p);
    float seen = 1.0 - smoothstep(9.0, 30.0, length(vViewPosition));
    float blotch = 0.5 * broad.r + 0.34 * middle.g + 0.16 * close.r;
    // Worn stone, without a joint.
    vec4 grit = texture2D(uMottle, 0.8 * p);
    vec3 stone = FLAG * (0.45 + 1.15 * middle.r) * (0.7 + 0.6 * close.g) * mix(1.0, 0.82 + 0.36 * grit.r, seen);
    // Long cracks, in which it is dark.
    float crack = abs(middle.g - 0.5 + 0.14 * (close.r - 0.5)) + 0.08 * smoothstep(0.3, 0.6, broad.g);
    stone *= mix(1.0, 0.45 + 0.55 * smoothstep(0.004, 0.016, crack), seen);
    vec2 fromSign = p - vec2(0.0, ${SIGN.z.toFixed(1)});
    float r = length(fromSign), turn = atan(fromSign.x, fromSign.y) + 3.14159265, hold = 0.0;
    vec2 tessera = vec2(0.5);
    vec3 laid = stone;
    if (r < ${SIGN.radius.toFixed(1)}) {
      float count = floor(6.2831853 * (floor(r / TESSERA) + 0.5));
      tessera = vec2(r / TESSERA, turn / 6.2831853 * count);
      vec2 set = floor(tessera) + 0.5;
      laid = signColour(mix(r, set.x * TESSERA, seen), mix(turn, set.y / count * 6.2831853, seen));
      hold = 0.62 - 0.09 * smoothstep(5.0, 11.5, r);
    } else if (p.y > 70.0 && isOfEye(p - vec2(0.0, ${EYE.z.toFixed(1)}))) {
      tessera = p / TESSERA;
      laid = eyeColour(mix(p, (floor(tessera) + 0.5) * TESSERA, seen) - vec2(0.0, ${EYE.z.toFixed(1)}));
      hold = 0.68;
    } else if (abs(abs(p.x) - 6.3) < 0.9 && p.y > 13.0) {
      tessera = p / TESSERA;
      vec2 set = mix(p, (floor(tessera) + 0.5) * TESSERA, seen);
      float across = (abs(set.x) - 5.4) / 1.8;
      laid = across < 0.12 || across > 0.88 ? IVORY : mix(SEA, IVORY, breaker(set.y * 0.5, (across - 0.12) / 0.76));
      hold = 0.5;
    }
    vec2 inset = abs(fract(tessera) - 0.5);
    float grain = texture2D(uMottle, (floor(tessera) + 0.5) / 256.0).a;
    laid *= mix(1.0, (0.7 + 0.55 * grain) * (1.0 - 0.4 * smoothstep(0.36, 0.5, max(inset.x, inset.y))), seen);
    // Time has taken it in patches: first single stones, then all.
    float lost = smoothstep(hold - 0.03, hold + 0.03, blotch + 0.14 * (close.g - 0.5) + 0.07 * seen * (grain - 0.5));
    vec3 colour = mix(stone * (1.0 - 0.3 * step(0.1, hold) * (1.0 - abs(2.0 * lost - 1.0))), laid, step(0.1, hold) * (1.0 - lost));
    // The way and the round place stand above the aisles by three steps, beyond which the water is dark.
    float below = min(max(abs(p.x) - 8.4, 13.0 - p.y), r - 12.4) + 0.5 * (broad.g - 0.5) + 0.22 * (close.g - 0.5), tread = below / 1.15;
    float deep = clamp(floor(tread) + 1.0, 0.0, 4.0), nosing = tread > -0.12 && tread < 3.0 ? fract(tread + 0.1) : 1.0;
    // Sand lies where no feet go, and in the lee of the walls.
    float aside = smoothstep(4.0, 17.0, abs(p.x) + 8.0 * (broad.g - 0.5));
    float drift = smoothstep(0.4, 0.56, 0.55 * aside + 1.3 * (middle.r - 0.5) + 1.7 * (broad.r - 0.42) + 0.1 * smoothstep(-3.0, -8.0, p.y) - 0.12 * smoothstep(3.0, 0.0, abs(p.x + 3.0 * (broad.g - 0.5))));
    float combed = sin(7.0 * p.y + 3.0 * sin(0.8 * p.x) + 11.0 * middle.g);
    vec3 sand = SAND * (0.84 + 0.1 * combed * seen + 0.4 * (close.r - 0.5));
    colour *= nosing < 0.1 ? 0.9 + 0.8 * smoothstep(0.35, 0.6, close.r) : 1.0 - 0.65 * (1.0 - smoothstep(0.1, 0.45, nosing));
    colour = mix(colour, sand, 0.94 * drift);
    float weed = smoothstep(0.42, 0.62, aside * 0.5 + 1.1 * (middle.g - 0.42) + 0.4 * (close.g - 0.5)) * smoothstep(0.2, 0.8, aside);
    colour = mix(colour, vec3(0.035, 0.085, 0.045) * (0.5 + 1.2 * close.g), 0.88 * weed);
    return colour * pow(vec3(0.74, 0.87, 0.88), vec3(deep));
  }`;
