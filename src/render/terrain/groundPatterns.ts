// What is drawn over the ground's tiles and worked out on the spot: it follows every slope, never repeats, and costs
// nothing where it isn't.

export const groundPatternShader = /* glsl */ `
vec3 chance3(vec2 cell) {
  vec3 p = fract(cell.xyx * vec3(0.1031, 0.103, 0.0973));
  p += dot(p, p.yxz + 33.33);
  return fract((p.xxy + p.yzz) * p.zyx);
}
float drift(vec2 p) {
  vec2 cell = floor(p), f = smoothstep(0.0, 1.0, fract(p));
  return mix(mix(chance3(cell).x, chance3(cell + vec2(1.0, 0.0)).x, f.x),
    mix(chance3(cell + vec2(0.0, 1.0)).x, chance3(cell + 1.0).x, f.x), f.y);
}

// Leaves, or round chips, one to a cell in each of three layers, each with a shadow on one side.
vec3 strewLitter(vec3 ground, vec2 p, float amount, bool leaves, float pixel) {
  vec3 colour = ground;
  for (float layer = 0.0; layer < 3.0; layer++) {
    p = mat2(0.8, 0.6, -0.6, 0.8) * p + 7.3;
    vec2 cells = p * (4.6 + 1.2 * layer);
    vec3 own = chance3(floor(cells));
    vec2 way = normalize(own.xy - 0.499), at = fract(cells) - 0.5 - 0.3 * (own.yz - 0.5);
    at = vec2(dot(at, way), at.y * way.x - at.x * way.y) / (leaves ? 0.2 + 0.14 * own.x : 0.12 + 0.2 * own.x * own.x);
    float inside = 1.0 - at.x * at.x - (leaves ? 1.9 * abs(at.y) : 1.5 * at.y * at.y);
    if (fract(own.z * 7.0) > 0.8 * amount) continue;
    vec3 tone = ground * (leaves ? (0.7 + 1.25 * own.z) * mix(vec3(1.0), vec3(1.25, 0.98, 0.7), own.y) : vec3(0.78 + 0.54 * own.y));
    colour = mix(colour * (1.0 - 0.35 * smoothstep(-0.7, 0.0, inside) * step(0.0, at.y)), tone, smoothstep(0.0, 0.2, inside));
  }
  return mix(colour, ground, smoothstep(0.02, 0.07, pixel));
}

// Courses of slabs of uneven length. Toward the rim more and more are missing.
vec3 layFlagstones(vec3 ground, vec2 p, float amount, float pixel, float grain) {
  p += 0.16 * vec2(drift(p * 0.9), drift(p * 0.9 + 9.0));
  float course = floor(p.y / 0.95);
  vec3 ofCourse = chance3(vec2(course, 3.0));
  vec2 size = vec2(1.0 + 0.7 * ofCourse.x, 0.95), cells = p / size + vec2(ofCourse.y, 0.0);
  vec3 own = chance3(floor(cells));
  vec2 toEdge = (0.5 - abs(fract(cells) - 0.5)) * size - 0.02 - 0.04 * own.xy;
  float inside = 0.14 - length(max(0.14 - toEdge, 0.0));
  vec3 slab = mix(vec3(0.2, 0.2, 0.195), vec3(0.33, 0.3, 0.245), own.x) * (0.75 + 0.4 * own.y) * (0.45 + 0.55 * grain);
  slab = mix(slab, vec3(0.1, 0.14, 0.06), 0.6 * smoothstep(0.6, 0.85, drift(p * 0.6))) * (0.72 + 0.28 * smoothstep(0.0, 0.1, inside));
  return mix(ground, slab, smoothstep(-pixel, pixel, inside) * smoothstep(0.0, 0.04, amount * 0.93 - 0.08 - own.z * 0.95));
}

// Two tracks that carts have worn, now deeper and now shallower: steep and dark on the inside, with crumbs pushed out.
vec3 rollWheels(vec3 road, vec2 p, float across, float worn, float pixel) {
  float yards = abs(across + 0.5 * (drift(p * 0.21) - 0.5)) - 0.85 + 0.16 * (drift(p * 1.7) - 0.5) + 0.05 * (drift(p * 7.0) - 0.5);
  float wide = 0.1 + 0.1 * drift(p * 0.6 + 4.0), edge = 0.03 + pixel;
  float deep = worn * smoothstep(0.2, 0.6, drift(p * 0.17 + 31.0)) * (1.0 - smoothstep(0.06, 0.25, pixel));
  float rut = 1.0 - smoothstep(wide, wide + edge, abs(yards)), rim = 1.0 - smoothstep(0.0, 0.06 + edge, abs(yards - wide - 0.09));
  float tone = 0.14 * rim * (0.5 + drift(p * 5.0)) - rut * mix(0.36, 0.12, smoothstep(-wide, wide, yards)) * (0.75 + 0.5 * drift(p * 3.1));
  return road * (1.0 + deep * tone * vec3(0.92, 1.0, 1.1));
}

// Beds of rock some yards thick, which dip and pinch out: the scale above the tile's. x is a factor on the colour;
// y is 1 on a ledge's tread and -1 in the shade under its lip.
vec2 strataAt(vec3 place) {
  float level = place.y * 0.3 + 1.5 * drift(place.xz * 0.035) + 0.35 * drift(place.xz * 0.19) + 0.02 * place.x;
  // The beds lie higher or lower block by block and bend in between, for a cut would show as a line. Weather gnaws at their edges.
  float along = place.x + place.z + 3.0 * drift(vec2(place.y * 0.35, 0.1 * (place.x - place.z)));
  float fold = floor(along / 6.5);
  vec3 block = mix(chance3(vec2(fold, 2.0)), chance3(vec2(fold + 1.0, 2.0)), smoothstep(0.55, 1.0, fract(along / 6.5)));
  level += 0.3 * block.x + 0.12 * drift(place.xz * 0.9 + place.y) + 0.3 * sin(level * 2.3);
  float bed = floor(level), up = fract(level);
  float stands = smoothstep(0.3, 0.5, drift(place.xz * 0.17 + 17.0 * bed));
  float ledge = (smoothstep(0.8, 0.84, up) - (1.0 - smoothstep(0.0, 0.26, up))) * stands;
  float streak = drift(vec2(place.x + place.z, place.y * 0.12 + 5.0 * bed) * 0.45);
  return vec2((0.68 + 0.5 * chance3(vec2(bed, 1.0)).x) * (0.68 + 0.44 * streak + 0.24 * block.y), ledge);
}`;
