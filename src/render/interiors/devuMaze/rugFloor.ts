// The maze stands on a rug, as all toys do. Each team's half has its colour, and every cell a paw.

/** `pitch` is how far the maze's cells lie apart, one of them in the middle. */
export const rugShader = (pitch: number): string => /* glsl */ `
  const float KNOT = 0.13;
  float pad(vec2 at, vec2 middle, vec2 size) { return smoothstep(1.12, 0.92, length((at - middle) / size)); }
  float paw(vec2 at) {
    at.x = abs(at.x);
    return max(max(pad(at, vec2(0.0, -0.36), vec2(0.62, 0.48)), pad(at, vec2(0.24, 0.62), vec2(0.2, 0.31))), pad(at, vec2(0.7, 0.3), vec2(0.19, 0.28)));
  }
  vec3 floorColour(vec3 place, vec3 _stone) {
    float seen = 1.0 - smoothstep(9.0, 30.0, length(vViewPosition));
    vec2 p = place.xz, knot = (floor(p / KNOT) + 0.5) * KNOT;
    vec4 broad = texture2D(uMottle, 0.013 * p + 0.4), close = texture2D(uMottle, 0.17 * p);
    vec2 on = mix(p, knot, seen), cell = floor(on / ${pitch.toFixed(2)} + 0.5), at = on - cell * ${pitch.toFixed(2)};
    float mine = smoothstep(-1.0, 1.0, on.x + on.y);
    vec3 field = mix(vec3(0.2, 0.085, 0.08), vec3(0.115, 0.175, 0.29), mine), deep = mix(vec3(0.125, 0.05, 0.056), vec3(0.072, 0.105, 0.195), mine);
    vec3 cream = vec3(0.44, 0.36, 0.25), ochre = vec3(0.38, 0.22, 0.08);
    float diamond = (abs(at.x) + abs(at.y)) / ${pitch.toFixed(2)};
    vec3 colour = diamond < 0.42 ? field : deep;
    colour = abs(diamond - 0.42) < 0.014 ? ochre : colour;
    colour = abs(diamond - 0.375) < 0.007 ? cream : colour;
    // Where four cells meet.
    colour = diamond > 0.86 ? ochre : diamond > 0.8 ? cream : colour;
    // They walk toward the other side.
    vec2 ahead = vec2(at.x - at.y, at.x + at.y) * mix(0.7071, -0.7071, mine);
    colour = mix(colour, mix(cream, ochre, mod(cell.x + cell.y, 2.0) * 0.55), 0.85 * paw(ahead * 1.05));
    // Pile: each knot has its own wool, rows run across, and it is worn where one walks.
    float wool = texture2D(uMottle, (floor(p / KNOT) + 0.5) / 256.0).a, row = 0.5 + 0.5 * cos(6.2831853 * p.y / KNOT);
    colour *= mix(1.0, (0.78 + 0.4 * wool) * (0.8 + 0.26 * row), seen) * (1.05 + 0.55 * broad.g);
    float worn = smoothstep(0.5, 0.72, 0.6 * broad.r + 0.5 * close.r);
    return mix(colour, vec3(0.3, 0.235, 0.17) * (0.8 + 0.4 * close.g), 0.42 * worn);
  }`;
