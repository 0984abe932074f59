// The floor of the sunken bastion: a keep's yard that has become a harbour. Its paving lies in silt, and beside the middle
// it goes down into black water.

export const bastionFloorShader = /* glsl */ `
  vec3 floorColour(vec3 place, vec3 _stone) {
    vec2 p = place.xz;
    vec4 broad = texture2D(uMottle, 0.012 * p + 0.11), middle = texture2D(uMottle, 0.047 * p), close = texture2D(uMottle, 0.21 * p), grit = texture2D(uMottle, 0.8 * p);
    float seen = 1.0 - smoothstep(12.0, 38.0, length(vViewPosition));
    // Stones of any shape, worn round.
    vec2 sway = 0.5 * vec2(middle.g, middle.r);
    float joint = smoothstep(0.45, 0.85, texture2D(uMottle, 0.088 * (p + sway)).b) * seen;
    vec3 colour = vec3(0.175, 0.165, 0.125) * (0.45 + 1.1 * middle.r) * (0.72 + 0.56 * close.g) * mix(1.0, 0.8 + 0.4 * grit.r, seen) * (1.0 - 0.16 * joint);
    float below = abs(p.x) - 9.6 + 0.8 * (broad.g - 0.5) + 0.25 * (close.g - 0.5), tread = below / 1.25;
    float deep = clamp(floor(tread) + 1.0, 0.0, 3.0), nosing = tread > -0.12 && tread < 2.0 ? fract(tread + 0.1) : 1.0;
    colour *= nosing < 0.1 ? 1.3 : 1.0 - 0.65 * (1.0 - smoothstep(0.1, 0.42, nosing));
    float aside = smoothstep(2.0, 13.0, abs(p.x) + 7.0 * (broad.g - 0.5));
    float drift = smoothstep(0.36, 0.56, 0.3 * aside + 1.6 * (middle.r - 0.48) + 2.2 * (broad.r - 0.38));
    float combed = sin(6.0 * p.y + 4.0 * sin(0.7 * p.x) + 12.0 * middle.g);
    colour = mix(colour, vec3(0.215, 0.17, 0.098) * (0.8 + 0.12 * combed * seen + 0.5 * (close.r - 0.5)), 0.93 * drift);
    float weed = smoothstep(0.45, 0.62, aside * 0.45 + 1.2 * (middle.g - 0.42) + 0.4 * (close.g - 0.5));
    colour = mix(colour, vec3(0.04, 0.07, 0.03) * (0.5 + 1.2 * close.g), 0.85 * weed);
    return colour * pow(vec3(0.6, 0.74, 0.7), vec3(deep));
  }`;
