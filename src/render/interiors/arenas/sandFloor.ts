// Ash and sand, raked in rings about the middle. The sun comes through the sails over the seats in broad rays.

/** The rings are laid about a point. */
export const sandShader = (x: number, z: number): string => /* glsl */ `
  vec3 floorColour(vec3 place, vec3 _stone) {
    vec2 p = place.xz - vec2(${x.toFixed(1)}, ${z.toFixed(1)});
    float r = length(p), turn = atan(p.x, p.y);
    vec4 broad = texture2D(uMottle, 0.013 * p + 0.23), middle = texture2D(uMottle, 0.049 * p), close = texture2D(uMottle, 0.21 * p), grit = texture2D(uMottle, 0.85 * p), grain = texture2D(uMottle, 3.7 * p);
    float seen = 1.0 - smoothstep(10.0, 40.0, length(vViewPosition));
    // Where many have stood the rake's lines are gone, and it is darker.
    float trodden = smoothstep(0.42, 0.58, 0.62 * middle.r + 0.45 * close.g);
    float rake = sin(7.5 * r + 2.4 * broad.r + 0.8 * middle.g);
    vec3 sand = vec3(0.46, 0.385, 0.29) * (0.72 + 0.5 * broad.g) * (0.86 + 0.28 * middle.r);
    sand *= 1.0 + seen * (0.17 * rake * (1.0 - trodden) + 0.3 * (close.r - 0.5) + 0.34 * (grit.g - 0.5) + 0.3 * (grain.r - 0.5));
    // Ash has drifted to the walls, and lies in tongues.
    float ash = smoothstep(0.46, 0.62, 0.013 * r + 0.6 * broad.r + 0.3 * (middle.g - 0.5));
    sand = mix(sand, vec3(0.235, 0.215, 0.21) * (0.75 + 0.6 * close.g), 0.8 * ash);
    float scorched = smoothstep(0.66, 0.78, 0.75 * middle.g + 0.3 * broad.r + 0.1 * close.r);
    sand = mix(sand, vec3(0.1, 0.07, 0.06), 0.55 * scorched);
    // Sun and shade.
    float ray = cos(10.0 * turn + 0.12 * sin(0.35 * uTime + 3.0 * turn)), soft = 0.08 + 0.4 / (0.4 * r + 1.0);
    float shade = smoothstep(-soft, soft, ray) * smoothstep(10.4, 11.6, r + 0.7 * cos(10.0 * turn));
    return sand * mix(vec3(1.2, 1.1, 0.94), vec3(0.46, 0.47, 0.6), shade);
  }`;
