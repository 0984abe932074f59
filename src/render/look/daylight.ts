// Light by the hour and the place. Everything that shines, shades or fades asks here, so the picture keeps one mood.
import { Color, type Vector3 } from 'three';
import type { SkyState } from '../../game/content/shared/dayCycle';
import { clamp01, lerp, smoothstep } from '../../game/content/shared/numbers';

const LOWEST_KEY_LIGHT = 0.26; // y of its direction: at sunset the ground stays golden under long shadows

/** Colours are linear. */
export class Daylight {
  readonly zenith = new Color();
  readonly horizon = new Color();
  readonly key = new Color();
  readonly fillSky = new Color();
  readonly fillGround = new Color();
  sunIntensity = 0;
  hemiIntensity = 0;
  envIntensity = 0;
  rim = 1;
}

// Warm light, blue shade, at every hour; nights are dark in hue, not in value.
// biome-ignore format: a table
const HOURS = [
  // sun.y  zenith    horizon   key light       fill: sky  ground    strength
  [-0.2,  0x0b1230, 0x1c2748, 0x9fb8f0, 1.05, 0x3a4c86, 0x20263a, 1.5], // night
  [-0.06, 0x2a3160, 0x8a6078, 0xd0a0a0, 0.8,  0x5c5c88, 0x2e2a30, 1.6],
  [0.05,  0x5272b4, 0xf4b27e, 0xffa25a, 3.2,  0x8c9cd0, 0x6a5040, 1.7], // sunrise, sunset
  [0.3,   0x4585cc, 0xb9d3e2, 0xffd9a0, 3.2,  0xa9c4ee, 0x76684a, 2],
  [0.8,   0x3579cc, 0xb4d4ea, 0xffefd2, 3.6,  0xb4cef4, 0x7c7450, 2.2], // noon
].map(([sunHeight, zenith, horizon, key, sunIntensity, fillSky, fillGround, hemiIntensity]) => ({
  sunHeight, sunIntensity, hemiIntensity,
  zenith: new Color(zenith), horizon: new Color(horizon), key: new Color(key),
  fillSky: new Color(fillSky), fillGround: new Color(fillGround),
}));
const COLOURS = ['zenith', 'horizon', 'key', 'fillSky', 'fillGround'] as const;

export function daylightAt(sunHeight: number, light: Daylight): void {
  let next = 1;
  while (next < HOURS.length - 1 && sunHeight > HOURS[next].sunHeight) next++;
  const before = HOURS[next - 1];
  const after = HOURS[next];
  const share = clamp01((sunHeight - before.sunHeight) / (after.sunHeight - before.sunHeight));
  for (const colour of COLOURS) light[colour].lerpColors(before[colour], after[colour], share);
  light.sunIntensity = lerp(before.sunIntensity, after.sunIntensity, share);
  light.hemiIntensity = lerp(before.hemiIntensity, after.hemiIntensity, share);
  light.envIntensity = 0.15 * smoothstep(-0.16, 0.22, sunHeight);
  light.rim = 1;
}

/** From sun to moon, and never grazing. They stand opposite, so the light passes overhead on its way. */
export function keyDirection({ sunDir, moonDir }: Pick<SkyState, 'sunDir' | 'moonDir'>, out: Vector3): Vector3 {
  const share = smoothstep(0, 1, (0.05 - sunDir.y) / 0.2);
  out.copy(sunDir).lerp(moonDir, share);
  out.y = Math.max(0, out.y) + share * (1 - share);
  out.normalize();
  if (out.y >= LOWEST_KEY_LIGHT) return out;
  const flat = Math.sqrt(1 - LOWEST_KEY_LIGHT ** 2) / Math.hypot(out.x, out.z);
  return out.set(out.x * flat, LOWEST_KEY_LIGHT, out.z * flat);
}

/** Moves a point so that the shadow map's texels stay fixed on the ground while the map follows the player. */
export function snapToShadowTexels(direction: Vector3, point: Vector3, texel: number): void {
  const flat = Math.hypot(direction.x, direction.z);
  if (!(texel > 0) || flat < 1e-4) return;
  const rightX = direction.z / flat;
  const rightZ = -direction.x / flat;
  const upX = direction.y * rightZ;
  const upZ = -direction.y * rightX;
  const across = rightX * point.x + rightZ * point.z;
  const up = upX * point.x + flat * point.y + upZ * point.z;
  const slideAcross = Math.round(across / texel) * texel - across;
  const slideUp = Math.round(up / texel) * texel - up;
  point.x += rightX * slideAcross + upX * slideUp;
  point.y += flat * slideUp;
  point.z += rightZ * slideAcross + upZ * slideUp;
}
