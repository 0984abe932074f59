import { type Material, MeshBasicMaterial, Vector4 } from 'three';
import { airUniforms } from '../assets/air';
import { createWorldMaterial } from '../assets/materials';
import { applySurfaceDetail } from '../assets/surfaceDetail';
import { patchShader, patchZoneHaze, spliceChunks } from '../assets/worldMaterial';
import { sightSubject } from '../dressing/merging/sightHole';
import { sharedMaterial } from '../dressing/propAssets';
import { glowBrightness } from '../dressing/town/townMaterials';
import type { Layer } from './kitPlacements';

/** 0 while nothing stands between the camera and the player, 1 when it has been cut open. */
export const sightOpen = { value: 0 };
const NEVER = { value: -1 };

/** Where halls stand open to the sky: the colour of the edge at which they crumble, and 1. Elsewhere 0. */
export const brink = { value: new Vector4(1, 1, 1, 1) };
const ROOFED = { value: new Vector4() };

/** Pillars and furniture open in a cone before the camera; everything runs out upward into the air's colour. */
function patchInterior<M extends Material>(material: M, open: { value: number }, edge: { value: Vector4 }): M {
  return patchShader(material, 'interior', (shader) => {
    Object.assign(shader.uniforms, {
      uFog: airUniforms.uFog,
      uSightSubject: sightSubject,
      uSightOpen: open,
      uBrink: edge,
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: 'uniform vec3 uSightSubject, uFog; uniform vec4 uBrink; uniform float uSightOpen;',
      clipping_planes_fragment: /* glsl */ `
        #ifdef USE_FOG
        if (uSightOpen >= 0.0) {
          vec3 sight = uSightSubject - cameraPosition, here = vWorldPlace - cameraPosition;
          float reach = max(length(sight), 0.001), along = dot(here, sight) / reach;
          // What is right before the lens always gives way.
          float radius = max(uSightOpen, 1.0 - smoothstep(1.8, 3.6, along)) * mix(4.2, 1.5, clamp(along / reach, 0.0, 1.0));
          float cut = (1.0 - smoothstep(0.72 * radius, radius, distance(here, sight * along / reach)))
            * smoothstep(0.5, 1.1, reach - along) * smoothstep(-0.9, -0.5, vWorldPlace.y - uSightSubject.y);
          if (cut > fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715))))) discard;
        }
        #endif`,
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

export function interiorMaterial(layer: Layer, open = false): Material {
  return sharedMaterial(`interior:${layer}${open && layer !== 'glow' ? ':open' : ''}`, (name) => {
    if (layer === 'glow') {
      const glow = new MeshBasicMaterial({ name, vertexColors: true });
      glow.color.setScalar(0.8 * glowBrightness());
      return patchZoneHaze(glow);
    }
    const material = createWorldMaterial({ vertexColors: true, roughness: layer === 'plain' ? 0.8 : 0.92 });
    material.name = name;
    // The pieces lie in the interior's own frame, so the relief doesn't suffer from how far out it stands.
    if (layer !== 'plain') applySurfaceDetail(material, 'stone', { strength: 0.5, objectSpace: true });
    return patchInterior(material, layer === 'shell' ? NEVER : sightOpen, open ? brink : ROOFED);
  });
}
