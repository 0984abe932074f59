// The yard of the sunken bastion: rough paving, and a carriageway of worn slabs to its gate, along which the carts
// went. The lake has been over it, and left silt and pools.

export const bastionFloorShader = /* glsl */ `
  float chance(vec2 stone) { return fract(sin(dot(stone, vec2(12.99, 78.23))) * 437.585); }
  vec3 floorColour(vec3 place, vec3 _stone) {
    vec2 p = place.xz;
    vec4 broad = texture2D(uMottle, 0.012 * p + 0.11), middle = texture2D(uMottle, 0.047 * p), close = texture2D(uMottle, 0.21 * p), grit = texture2D(uMottle, 0.8 * p);
    float away = length(vViewPosition), seen = 1.0 - smoothstep(13.0, 34.0, away);
    vec2 sway = 0.7 * (middle.rg - 0.5) + 0.16 * (close.rg - 0.5);
    // Stones of any shape, as they were found.
    float between = texture2D(uMottle, 0.056 * (p + 0.5 * sway + 0.14 * (grit.rg - 0.5))).b;
    float joint = smoothstep(0.66, 0.9, between) * (0.35 + 0.65 * seen), worn = smoothstep(0.25, 0.62, between);
    vec3 colour = vec3(0.15, 0.155, 0.132) * (0.5 + 1.0 * middle.r) * (0.76 + 0.48 * close.g) * mix(1.0, 0.8 + 0.4 * grit.r, seen);
    colour *= (1.0 - 0.16 * worn) * (1.0 - 0.6 * joint);
    // The carriageway, and its kerbs.
    float x = p.x + 0.5 * sway.x, out2 = abs(x);
    float slab = (p.y + 0.5 * sway.y + 0.35 * sin(0.9 * p.y)) / 2.3, line = floor(slab), at = (x + 0.12 * sway.x) / 2.7 + 0.62 * chance(vec2(line, 7.0));
    vec2 edge = (0.5 - abs(vec2(fract(at), fract(slab)) - 0.5)) * vec2(2.7, 2.3);
    float gap = 1.0 - smoothstep(0.02, 0.09, min(edge.x, edge.y));
    vec3 way = vec3(0.27, 0.255, 0.2) * (0.72 + 0.5 * chance(vec2(floor(at), line))) * (0.66 + 0.7 * middle.g) * mix(1.0, 0.84 + 0.32 * grit.g, seen) * (1.0 - 0.6 * gap * (0.4 + 0.6 * seen));
    way *= 1.0 - 0.34 * smoothstep(0.34, 0.12, abs(out2 - 1.25 + 0.1 * close.g));
    float kerb = smoothstep(0.3, 0.24, abs(out2 - 3.35));
    colour = mix(colour, way, smoothstep(3.14, 3.06, out2));
    colour = mix(colour, vec3(0.25, 0.245, 0.2) * (0.7 + 0.5 * chance(vec2(floor(p.y / 1.1), sign(x)))) * (1.0 - 0.6 * smoothstep(0.42, 0.48, abs(fract(p.y / 1.1) - 0.5))), kerb);
    colour *= 1.0 - 0.55 * smoothstep(0.12, 0.0, abs(out2 - 3.68));
    // Silt, thick before the openings.
    float aside = smoothstep(5.0, 21.0, out2);
    float drift = smoothstep(0.42, 0.58, 0.46 * aside + 1.5 * (middle.r - 0.5) + 2.0 * (broad.r - 0.46));
    float combed = sin(5.0 * p.x + 3.0 * sin(0.6 * p.y) + 9.0 * middle.g);
    colour = mix(colour, vec3(0.15, 0.15, 0.1) * (0.84 + 0.1 * combed * seen + 0.5 * (close.r - 0.5)), 0.8 * drift);
    return colour * (1.0 - 0.42 * pooled(p));
  }`;

/** `pooled(p)`: where water is left standing. Floor and water both ask. */
export const bastionPools = /* glsl */ `
  float pooled(vec2 p) {
    float lies = 0.7 * texture2D(uMottle, 0.017 * p + 0.4).r + 0.3 * texture2D(uMottle, 0.071 * p).g;
    return smoothstep(0.505, 0.535, lies - 0.05 * smoothstep(4.2, 2.6, abs(p.x)));
  }`;
