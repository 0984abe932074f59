// The light that comes in where the lake stands in the walls of the sunken bastion, and the shadows of those who stand in it.

import type { Texture } from 'three';
import { cryptHallLayout } from '../../../game/content/instances/halls';
import { SEA_GATE, SEA_WINDOWS } from '../sunkenBastion/seaWindows';
import { watchShader, watchTexture } from '../sunkenBastion/watch';

export const seaUniforms = {
  /** 1 where it does. */
  uSeaLit: { value: 0 },
  uWatch: { value: null as Texture | null },
};

/** Yards up to which silt has piled against the openings, and of an arch to where it begins, and to its crown. */
export const SILT = 0.4;
export const ARCH = { half: 6.9, spring: 3.4, crown: 7.1 };
/** What walks in the first row throws the shadows. */
export const FIRST_ROW = { step: 3.1, left: 3, right: 4, gate: 5 };

/** Than those who throw them. */
const LARGER = 1.7;

const { wallX, zMax } = cryptHallLayout;
const decimal = (value: number) => value.toFixed(3);

/**
 * `seaLight(place, facing)` in the hall's own frame. It comes in aslant, from above; and alike from both sides, for they meet in
 * the middle.
 */
export const seaLightShader = /* glsl */ `
  uniform float uSeaLit;
  ${watchShader}
  // Toward whoever comes in, so that he sees whose shadows they are.
  const float SLANT = 0.9;
  const vec3 LAKE = vec3(0.42, 1.0, 0.78);
  float pastTheWatch(float along, float up, float row, float away) {
    return 1.0 - 0.86 * rank(vec2(along, up - ${decimal(SILT)}) / ${decimal(LARGER)}, row, ${decimal(FIRST_ROW.step)}, 0.05 + 0.009 * away).x;
  }
  vec3 seaLight(vec3 place, vec3 facing) {
    if (uSeaLit < 0.5) return vec3(0.0);
    float side = sign(place.x), away = max(0.0, ${decimal(wallX)} - abs(place.x)), up = place.y + 0.27 * away + ${decimal(SILT)};
    float soft = 0.04 + 0.01 * away, along = place.z + SLANT * away, from = along - ${decimal(SEA_WINDOWS.from)};
    float across = (mod(from, ${decimal(SEA_WINDOWS.step)}) - ${decimal(SEA_WINDOWS.length / 2)}) / ${decimal(ARCH.half)};
    float arch = ${decimal(ARCH.spring)} + ${decimal(ARCH.crown - ARCH.spring)} * sqrt(max(0.0, 1.0 - across * across));
    float lit = smoothstep(1.0 + soft, 1.0 - soft, abs(across)) * smoothstep(arch + 4.0 * soft, arch - 4.0 * soft, up)
      * step(0.0, from) * step(from, ${decimal(SEA_WINDOWS.middles.length * SEA_WINDOWS.step)});
    float sum = 0.0;
    if (lit > 0.01) sum = lit * pastTheWatch(along, up, ${decimal(FIRST_ROW.left)}, away)
      * exp(-0.025 * away) * max(0.0, dot(facing, vec3(0.9 * side, 0.44, 0.0)));
    away = ${decimal(zMax)} - place.z;
    up = place.y + 0.2 * away + ${decimal(SILT)};
    lit = smoothstep(${decimal(SEA_GATE - 3)}, ${decimal(SEA_GATE - 6)}, abs(place.x)) * smoothstep(12.0, 9.0, up);
    if (lit > 0.01) sum += lit * pastTheWatch(place.x, up, ${decimal(FIRST_ROW.gate)}, away) * exp(-0.03 * away) * max(0.0, dot(facing, vec3(0.0, 0.44, 0.9)));
    return sum * LAKE;
  }`;

export function letSeaIn(isOpen: boolean): void {
  seaUniforms.uSeaLit.value = isOpen ? 1 : 0;
  if (isOpen) seaUniforms.uWatch.value = watchTexture();
}
