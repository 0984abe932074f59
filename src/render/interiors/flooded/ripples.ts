// The light that water throws on stone, and the stain that it leaves there.

import { type Material, Vector4 } from 'three';
import { sharedUniforms } from '../../assets/air';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';
import { mottleTexture } from '../mottle';
import { letSeaIn, seaLightShader, seaUniforms } from './seaLight';

/** How the day gets into the place that was flooded last. */
export const dayUniforms = {
  /** The pools that it draws on the floor: x, z, radius and strength. The first is the largest. */
  uPools: { value: [0, 1, 2].map(() => new Vector4()) },
  /** The z of the wall that it washes over; below -900 there is none. */
  uWashed: { value: 0 },
  ...seaUniforms,
};

const NO_POOL = new Vector4(0, -900, 1, 0);
/**
 * `ripples(place)` is the net of light under the water there, 0 to 1. `daylight(place, facing)` falls through the broken
 * roof, past what is left of its ribs, and on the face at the end.
 */
export const ripplesShader = /* glsl */ `
  ${seaLightShader}
  const vec3 DAYLIGHT = vec3(1.0, 0.9, 0.7);
  uniform vec4 uPools[3];
  uniform float uWashed;
  float ripples(vec2 p) {
    vec2 sway = 0.3 * vec2(sin(0.55 * p.y + 0.8 * uTime), cos(0.6 * p.x + 0.7 * uTime));
    float first = texture2D(uMottle, 0.105 * (p + sway) + vec2(0.009, 0.004) * uTime).b;
    float second = texture2D(uMottle, 0.135 * (p.yx - sway) - vec2(0.006, 0.011) * uTime).b;
    return min(first, second) + 0.25 * first * second;
  }
  float daylight(vec3 place, vec3 facing) {
    float pool = 0.0;
    for (int k = 0; k < 3; k++) {
      vec2 from = place.xz - uPools[k].xy + place.y * vec2(0.2, 0.3);
      float away = length(from);
      if (away > uPools[k].z + 4.0) continue;
      away += 0.5 * uPools[k].z * (textureLod(uMottle, 0.2 * from / uPools[k].z + 0.2, 0.0).r - 0.5);
      float rib = smoothstep(0.25, 0.7, abs(sin(3.5 * atan(from.y, from.x) + 0.7)) * away / 2.6), share = away / uPools[k].z;
      pool += uPools[k].w * (1.0 - smoothstep(0.86, 1.08, share)) * mix(1.0, rib, 0.058 * uPools[k].z * smoothstep(0.3, 0.6, share));
    }
    pool *= 0.2 + 0.8 * max(0.0, facing.y);
    vec2 onFace = (place.xy - vec2(2.0, 9.0)) / vec2(13.0, 6.5);
    float wash = smoothstep(5.0, 2.0, abs(place.z - uWashed + 0.5)) * exp(-dot(onFace, onFace));
    return pool + 1.9 * wash * max(0.0, dot(facing, vec3(0.5, 0.62, -0.6)));
  }`;

/** For what stands in the water, in the hall's own frame. `stain` says how green it has grown up to the tide's line. */
export function patchFlooded<M extends Material>(material: M, stain: number): M {
  return patchShader(material, 'flooded', (shader) => {
    Object.assign(shader.uniforms, {
      uMottle: { value: mottleTexture() },
      uTime: sharedUniforms.uTime,
      ...dayUniforms,
      uStain: { value: stain },
    });
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: 'varying vec3 vHall;',
      project_vertex: 'vHall = position;',
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: `varying vec3 vHall; uniform float uTime, uStain; uniform sampler2D uMottle; ${ripplesShader}`,
      color_fragment: /* glsl */ `
        float tide = 0.9 + 1.6 * texture2D(uMottle, 0.05 * vec2(vHall.x + vHall.z, 0.3 * vHall.y)).r;
        diffuseColor.rgb *= mix(vec3(1.0), vec3(0.36, 0.52, 0.42), uStain * (1.0 - 0.85 * max(0.0, (vec4(vNormal, 0.0) * viewMatrix).y)) * (1.0 - smoothstep(0.25, tide, vHall.y)));`,
      lights_fragment_end: /* glsl */ `
        vec3 facing = (vec4(normal, 0.0) * viewMatrix).xyz;
        float day = daylight(vHall, facing), thrown = ripples(0.7 * (vHall.xz + vHall.y * vec2(0.45, 0.8)));
        reflectedLight.directDiffuse += diffuseColor.rgb * (0.8 * day * DAYLIGHT + vec3(0.6, 0.95, 0.95) * thrown * thrown
          * (0.22 + 0.7 * exp(-0.006 * dot(vHall.xz - uPools[0].xy, vHall.xz - uPools[0].xy)))
          * exp(-0.2 * max(0.0, vHall.y - 0.5)) * (0.65 - 0.35 * facing.y)
          + 3.2 * (0.7 + 0.8 * thrown) * seaLight(vHall, facing));`,
    });
  });
}

/** `isBesieged`: the lake stands in its walls. */
export function letDayIn(pools: readonly Vector4[], washed = -999, isBesieged = false): void {
  letSeaIn(isBesieged);
  for (const [k, pool] of dayUniforms.uPools.value.entries()) pool.copy(pools[k] ?? NO_POOL);
  dayUniforms.uWashed.value = washed;
}
