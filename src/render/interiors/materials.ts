import { type Material, MeshBasicMaterial, Vector4 } from 'three';
import { airUniforms } from '../assets/air';
import { createWorldMaterial } from '../assets/materials';
import { applySurfaceDetail } from '../assets/surfaceDetail';
import { patchShader, patchZoneHaze, spliceChunks } from '../assets/worldMaterial';
import { sharedMaterial } from '../dressing/propAssets';
import { glowBrightness } from '../dressing/town/townMaterials';
import { patchFlooded } from './flooded/ripples';
import { patchGivingWay } from './givingWay';
import type { Layer } from './kitPlacements';

/** Under an open sky walls crumble instead of running out; in water they are stained, and shimmer. */
export type Setting = 'roofed' | 'open' | 'flooded';

/** Where halls stand open to the sky: the colour of the edge at which they crumble, and 1. Elsewhere 0. */
export const brink = { value: new Vector4(1, 1, 1, 1) };
const ROOFED = { value: new Vector4(0, 0, 0, 0) };

/** Everything runs out upward into the air's colour. */
function patchRunOut<M extends Material>(material: M, edge: { value: Vector4 }): M {
  return patchShader(material, 'interior', (shader) => {
    Object.assign(shader.uniforms, { uFog: airUniforms.uFog, uBrink: edge });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: 'uniform vec3 uFog; uniform vec4 uBrink;',
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'before', {
      tonemapping_fragment: /* glsl */ `
        #ifdef USE_FOG
        if (uBrink.w > 0.0 && vColor.a < 0.999) {
          // Whole stones are missing: few at first, then all.
          vec3 crumb = mod(floor(vWorldPlace * 2.1), 61.0);
          float left = vColor.a - 0.9 * pow(fract(sin(dot(crumb, vec3(12.99, 78.23, 37.72))) * 437.585), 1.6);
          if (left < 0.04) discard;
          gl_FragColor.rgb += uBrink.rgb * exp(-16.0 * left);
        } else
        #endif
        gl_FragColor.rgb = mix(uFog, gl_FragColor.rgb, vColor.a);`,
    });
  });
}

export function interiorMaterial(layer: Layer, setting: Setting = 'roofed'): Material {
  return sharedMaterial(`interior:${layer}${setting === 'roofed' || layer === 'glow' ? '' : `:${setting}`}`, (name) => {
    if (layer === 'glow') {
      const glow = new MeshBasicMaterial({ name, vertexColors: true });
      glow.color.setScalar(0.8 * glowBrightness());
      return patchGivingWay(patchZoneHaze(glow), layer);
    }
    const material = createWorldMaterial({ vertexColors: true, roughness: layer === 'plain' ? 0.8 : 0.92 });
    material.name = name;
    // The pieces lie in the interior's own frame, so the relief doesn't suffer from how far out it stands.
    if (layer !== 'plain') applySurfaceDetail(material, 'stone', { strength: 0.5, objectSpace: true });
    if (setting === 'flooded') patchFlooded(material, layer === 'plain' ? 0.3 : 1);
    return patchRunOut(patchGivingWay(material, layer), setting === 'open' ? brink : ROOFED);
  });
}
