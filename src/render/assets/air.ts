// Haze and cloud shadows give the picture its depth. One function, `airColour`, serves far hills,
// the sky's rim and what the water mirrors, so that nothing shows a seam.
import { Color, DataTexture, type Texture, Vector2, Vector3, Vector4 } from 'three';

/** Written once a frame; any shader may take these records by reference. */
export const sharedUniforms = {
  /** 0 to 1: how far it rains where the camera is. */
  uRain: { value: 0 },
  /** Seconds since the renderer started. */
  uTime: { value: 0 },
  /** The same for the veils in gates, which stand still for who wants little motion. */
  uVeilTime: { value: 0 },
  /** The player's x and z, and the radius of the grass carpet. */
  uCarpetRing: { value: new Vector3() },
  /** 0 by day, 1 at night. */
  uNight: { value: 0 },
  /** How far lamps and windows are lit, 0 to 1. */
  uLampGlow: { value: 0 },
  uRimBoost: { value: 1 },
  /** How far a steady wind lays the grass over. */
  uGale: { value: 0 },
};

/** The two great lights, for shaders that do their own lighting. */
export const daylightUniforms = {
  uSunlight: { value: new Color() },
  uSunward: { value: new Vector3(0, 1, 0) },
  uFillSky: { value: new Color() },
  uFillGround: { value: new Color() },
};

/** Where no land has air of its own. */
export const NO_HAZE: Texture = Object.assign(new DataTexture(new Uint8Array(4), 1, 1), { needsUpdate: true });

export const airUniforms = {
  uFog: { value: new Color(0xb4d4ea) },
  uZenith: { value: new Color(0x3579cc) },
  uKey: { value: new Color(0xffefd2) },
  uKeyDir: { value: new Vector3(0, 1, 0) },
  /** The moon's at night. */
  uSunDir: { value: new Vector3(0, 1, 0) },
  uSunAmt: { value: 1 },
  uDuskWarm: { value: 0 },
  uDark: sharedUniforms.uNight,
  /** Yards: where haze begins, in how many it thickens, and where it must hide the end of the drawn world. */
  uAirReach: { value: new Vector3(40, 640, 2000) },
  uCloudDrift: { value: new Vector2(300, 300) },
  /** Each land's own air on a map of the world: colour, and how thick it is. */
  uHaze: { value: NO_HAZE },
  /** The map's corner, and one over its size. */
  uHazeRect: { value: new Vector4() },
  /** What the map says at the camera. */
  uHazeHere: { value: new Vector4() },
  /** What the hour makes of the map's colours; black where no land is seen. */
  uHazeGrade: { value: new Color(0) },
};

export const airShader = /* glsl */ `
uniform vec3 uFog, uZenith, uKey, uKeyDir, uSunDir, uAirReach;
uniform float uSunAmt, uDuskWarm, uDark;
uniform vec2 uCloudDrift;
uniform sampler2D uHaze;
uniform vec4 uHazeRect, uHazeHere;
uniform vec3 uHazeGrade;

// By how much the air over another land differs from ours, in colour and thickness. One sees most of it from half a mile;
// from farther off our own lies before it, and the lands run into each other.
vec4 foreignAir(vec2 place) {
  float away = distance(place, cameraPosition.xz), near = max(0.0, away - 110.0) / 300.0, far = max(0.0, away - 720.0) / 900.0;
  vec4 land = textureLod(uHaze, (place - uHazeRect.xy) * uHazeRect.zw, max(0.0, 1.3 * log2(away / 200.0)));
  vec4 other = vec4((land.rgb - uHazeHere.rgb) * uHazeGrade, max(0.0, land.a - uHazeHere.a));
  return other * (0.5 * (1.0 - exp(-near * near)) - 0.3 * (1.0 - exp(-far * far)));
}

vec3 airColour(vec3 direction) {
  float towardSun = dot(direction, uSunDir), s = max(towardSun, 0.0), s6 = s * s * s;
  s6 *= s6;
  vec3 colour = mix(uFog, uZenith, 0.45 * clamp(direction.y * 2.2, 0.0, 1.0));
  // at dusk the side away from the sun turns violet
  colour *= mix(vec3(1.0), vec3(0.80, 0.84, 1.12), 0.7 * uDuskWarm * (1.0 - smoothstep(-0.2, 0.9, towardSun)));
  float glow = (0.10 + 0.45 * uSunAmt) * (0.3 + 0.7 * uSunAmt);
  return colour + uKey * glow * s6 * (0.55 + 0.35 * s6 * s6 * s6);
}

float airHash(vec2 p) {
  p = 17.0 * fract(p * vec2(0.3183099, 0.3678794) + 0.1);
  return fract(p.x * p.y * (p.x + p.y));
}
float airNoise(vec2 p) {
  vec2 i = floor(p), f = fract(p);
  f = f * f * (3.0 - 2.0 * f);
  return mix(mix(airHash(i), airHash(i + vec2(1, 0)), f.x), mix(airHash(i + vec2(0, 1)), airHash(i + vec2(1, 1)), f.x), f.y);
}
vec3 cloudShade(vec3 place) { // shadows fall along the light
  vec2 p = place.xz - uKeyDir.xz * place.y / uKeyDir.y + uCloudDrift;
  float cloud = smoothstep(0.5, 0.68, 0.65 * airNoise(p * 0.0125) + 0.35 * airNoise(p * 0.031 + 7.0));
  return mix(vec3(1.0), vec3(0.6, 0.66, 0.77), cloud * (1.0 - uDark));
}

// The air at the end of all land in a direction: what the ground fades into, and the sky begins with.
vec3 airAtRim(vec3 direction) {
  vec2 ahead = direction.xz * inversesqrt(max(dot(direction.xz, direction.xz), 1e-6));
  return max(airColour(vec3(direction.x, 0.0, direction.z)) + foreignAir(cameraPosition.xz + ahead * uAirReach.z).rgb, 0.0);
}

// What the air lets through of a surface's colour, and what it adds.
void airBetween(vec3 view, out vec3 through, out vec3 added) {
  float away = length(view);
  float low = exp(-0.045 * max(cameraPosition.y + view.y, 0.0)); // thicker in the valley
  float amount = 1.0 - exp(-1.35 * max(0.0, away - uAirReach.x) / uAirReach.y * (0.5 + 0.5 * low));
  vec4 foreign = foreignAir(cameraPosition.xz + view.xz);
  amount = 1.0 - (1.0 - amount) * (1.0 - foreign.a);
  amount = mix(amount, 1.0, smoothstep(0.6 * uAirReach.z, uAirReach.z, away));
  // far things turn blue before they fade
  through = mix(vec3(1.0), vec3(0.86, 0.95, 1.10), 0.6 * smoothstep(0.0, 0.55, amount)) * (1.0 - amount);
  view /= max(away, 0.001);
  added = max(airColour(vec3(view.x, max(view.y, 0.0), view.z)) + foreign.rgb, 0.0) * amount;
}
`;

/** One wind for leaves and grass: gusts that travel over the land. Needs `uTime`. */
export const windShader = /* glsl */ `
float windSway(vec2 root, float phase) {
  float gust = 0.65 + 0.35 * sin(uTime * 0.9 - root.x * 0.06 - root.y * 0.04) * sin(uTime * 0.37 - root.y * 0.021);
  return (sin(1.7 * uTime + phase) + 0.5 * sin(3.1 * uTime + 1.3 * phase)) * gust;
}
`;
