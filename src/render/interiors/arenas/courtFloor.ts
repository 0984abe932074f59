// The court's floor: squares of pale and dark marble, as for a game between two kings. The sea has left its sand on it.

export const courtFloorShader = /* glsl */ `
  const float SQUARE = 4.57;
  vec3 floorColour(vec3 place, vec3 _stone) {
    vec2 p = place.xz - vec2(0.0, 2.0);
    vec4 broad = texture2D(uMottle, 0.012 * p + 0.31), middle = texture2D(uMottle, 0.046 * p), close = texture2D(uMottle, 0.2 * p), grit = texture2D(uMottle, 0.8 * p);
    float seen = 1.0 - smoothstep(12.0, 44.0, length(vViewPosition));
    vec2 on = p / SQUARE, cell = floor(on), inset = abs(fract(on) - 0.5);
    float isPale = mod(cell.x + cell.y, 2.0), own = texture2D(uMottle, (cell + 9.5) / 256.0).a;
    // Marble is clouded, and has veins.
    float vein = abs(middle.g - 0.5 + 0.2 * (close.r - 0.5));
    vec3 pale = vec3(0.39, 0.4, 0.345) * (0.78 + 0.34 * own) * (0.82 + 0.36 * close.g) * (0.72 + 0.28 * smoothstep(0.0, 0.035, vein));
    vec3 dark = vec3(0.075, 0.125, 0.135) * (0.75 + 0.5 * own) * (0.75 + 0.5 * close.g) + 0.07 * smoothstep(0.02, 0.0, vein);
    vec3 colour = mix(dark, pale, isPale) * mix(1.0, 0.86 + 0.28 * grit.r, seen);
    float edge = max(inset.x, inset.y) + 0.012 * (close.r - 0.5);
    colour *= 1.0 - 0.62 * smoothstep(0.484, 0.494, edge);
    colour *= 1.0 + 0.35 * smoothstep(0.462, 0.476, edge) * (1.0 - smoothstep(0.478, 0.486, edge));
    // Sand in the lee of the walls, combed by the tide, and a little of it everywhere.
    float aside = smoothstep(12.0, 33.0, max(abs(p.x), abs(p.y)) + 8.0 * (broad.g - 0.5));
    float drift = smoothstep(0.44, 0.6, 0.4 * aside + 1.2 * (middle.r - 0.42) + 1.3 * (broad.r - 0.42));
    float combed = sin(6.0 * p.y + 3.0 * sin(0.7 * p.x) + 11.0 * middle.g);
    colour = mix(colour, vec3(0.4, 0.36, 0.24) * (0.82 + 0.1 * combed * seen + 0.4 * (close.r - 0.5)), 0.88 * drift);
    return colour;
  }`;
