import type { Material, WebGLProgramParametersWithUniforms } from 'three';
import { nightLightShaderChunk, nightLightUniforms } from '../look/nightLights';
import { airShader, airUniforms, sharedUniforms } from './air';

export type ShaderSource = WebGLProgramParametersWithUniforms;

const patchNames = new WeakMap<Material, Set<string>>();

/**
 * Adds an edit to a library material's shader, after those it has; a second one of the same name is ignored.
 * Materials with the same names share a program, so the name must say all that the edit's text depends on.
 * `clone()` loses the edits, `cloneWithEdits` keeps them.
 */
export function patchShader<M extends Material>(material: M, name: string, edit: (shader: ShaderSource) => void): M {
  const names = patchNames.get(material) ?? new Set();
  if (names.has(name)) return material;
  patchNames.set(material, names.add(name));

  const earlierEdit = material.onBeforeCompile;
  // The library's own key is the hook's text, and so must be read before the hook changes.
  const ownKey = Object.hasOwn(material, 'customProgramCacheKey') ? material.customProgramCacheKey : null;
  const hookText = Object.hasOwn(material, 'onBeforeCompile') ? earlierEdit.toString() : '';
  material.onBeforeCompile = (shader, renderer) => {
    earlierEdit.call(material, shader, renderer);
    edit(shader);
  };
  material.customProgramCacheKey = () => `${name}|${ownKey ? ownKey.call(material) : hookText}`;
  material.needsUpdate = true;
  return material;
}

/** A copy with the same shader, and so the same program. */
export function cloneWithEdits<M extends Material>(source: M): M {
  const copy = source.clone() as M;
  for (const hook of ['onBeforeCompile', 'customProgramCacheKey'] as const)
    if (Object.hasOwn(source, hook)) Object.assign(copy, { [hook]: source[hook] });
  patchNames.set(copy, new Set(patchNames.get(source)));
  return copy;
}

/** Puts code before or after the library's chunks, by their names; the chunks stay, for later edits to find. */
export function spliceChunks(source: string, where: 'before' | 'after', code: Record<string, string>): string {
  let result = source;
  for (const [chunk, text] of Object.entries(code)) {
    const include = `#include <${chunk}>`;
    result = result.replace(include, () => (where === 'before' ? `${text}\n${include}` : `${include}\n${text}`));
  }
  return result;
}

const inWorld = (code: string): string => `#ifdef USE_FOG\n${code}\n#endif`;
const AIR_VARYINGS = 'varying vec3 vAirThrough, vAirAdded, vWorldPlace;';

/**
 * The world's haze and cloud shadows in place of the library's fog. Both change slowly, so they are worked out
 * per vertex. In a scene without fog (a portrait, a preview) the material stays as it was.
 */
export function patchZoneHaze<M extends Material>(material: M): M {
  return patchShader(material, 'air', (shader) => {
    Object.assign(shader.uniforms, airUniforms);
    shader.vertexShader = shader.vertexShader
      .replace('#include <fog_pars_vertex>', inWorld(AIR_VARYINGS + airShader))
      .replace(
        '#include <fog_vertex>',
        inWorld(/* glsl */ `
          vec3 fromEye = (vec4(mvPosition.xyz, 0.0) * viewMatrix).xyz;
          vWorldPlace = cameraPosition + fromEye;
          airBetween(fromEye, vAirThrough, vAirAdded);
          vAirThrough *= cloudShade(vWorldPlace);`),
      );
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'before', {
      tonemapping_fragment: inWorld('gl_FragColor.rgb = gl_FragColor.rgb * vAirThrough + vAirAdded;'),
    })
      .replace('#include <fog_pars_fragment>', inWorld(AIR_VARYINGS))
      .replace('#include <fog_fragment>', '');
  });
}

/** What every lit material of the world needs: air, and the light of lamps and fires at night. */
export function applyWorldMaterialPatch<M extends Material>(material: M): M {
  return patchShader(patchZoneHaze(material), 'night-lights', (shader) => {
    Object.assign(shader.uniforms, nightLightUniforms);
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'before', {
      clipping_planes_pars_fragment: inWorld(nightLightShaderChunk),
      lights_fragment_end: inWorld(/* glsl */ `
        vec3 lampLight = nightLightAt(vWorldPlace, (vec4(normal, 0.0) * viewMatrix).xyz);
        reflectedLight.directDiffuse += lampLight * BRDF_Lambert(diffuseColor.rgb);`),
    });
  });
}

/** How much of the light behind foes falls on a figure. A number, not another text, so that all share a program. */
export const FOE_LIGHT = { none: { value: 0 }, full: { value: 1 } };

/**
 * For figures: a thin cool light along the outline, which sets them off from the ground. Whom one can fight has a warm one
 * besides, brighter and from above, as from a low sun behind him. Close to the lens figures fade.
 */
export function patchRim<M extends Material>(material: M, foeLight = FOE_LIGHT.none): M {
  return patchShader(material, 'rim', (shader) => {
    shader.uniforms.uRimBoost = sharedUniforms.uRimBoost;
    shader.uniforms.uFoeLight = foeLight;
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: '#define IS_FIGURE\nuniform float uRimBoost, uFoeLight;',
      clipping_planes_fragment: inWorld(/* glsl */ `
        float figureScreen = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715))));
        if (1.0 / gl_FragCoord.w < 0.9 + 0.9 * figureScreen) discard;`),
      lights_fragment_end: /* glsl */ `
        float turnedAway = 1.0 - saturate(dot(geometryNormal, geometryViewDir));
        reflectedLight.indirectDiffuse += (diffuseColor.rgb + 0.15) * vec3(0.26, 0.3, 0.38) * pow(turnedAway, 3.0) * uRimBoost;
        float upward = dot(geometryNormal, (viewMatrix * vec4(0.0, 1.0, 0.0, 0.0)).xyz);
        // Softer and fainter on what is smaller than a pixel, or the tips of a far coat would sparkle.
        float blur = min(1.0, fwidth(turnedAway) + 4.0 * length(fwidth(geometryPosition)));
        float foeRim = uFoeLight * smoothstep(0.7, 0.95 + blur, turnedAway) * smoothstep(-0.5, 0.6, upward) * (1.0 - 0.7 * blur);
        vec3 behind = vec3(1.7, 0.9, 0.4) * (0.9 + 0.45 * uRimBoost);
        reflectedLight.indirectDiffuse += (0.9 * diffuseColor.rgb + 0.3) * behind * foeRim;`,
    });
  });
}
