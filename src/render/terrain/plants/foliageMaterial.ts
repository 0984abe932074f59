// Leaves and blades are cards whose pictures must not thin out far away, lit softly from both sides.
// All plants share two programs, one for cards and one for solid parts; what differs are uniforms.
import { DoubleSide, type Material, type Texture } from 'three';
import { sharedUniforms, windShader } from '../../assets/air';
import { createWorldMaterial } from '../../assets/materials';
import { applySurfaceDetail, surfaceDetailFamily } from '../../assets/surfaceDetail';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';
import { createLandMaterial } from '../landMaterial';
import type { PlantPart } from './foliageModels';

export const LEAF_CUTOFF = 0.4;
export const WIND_STRENGTH = 0.05; // yards

/** Smaller mipmaps average the alpha away; giving it back keeps far crowns full. */
export const fullAlphaShader = (uv: string): string => /* glsl */ `
  vec2 texel = ${uv} * 256.0;
  diffuseColor.a *= 1.0 + 0.14 * max(0.0, log2(max(dot(dFdx(texel), dFdx(texel)), dot(dFdy(texel), dFdy(texel)))));`;

export function patchWindSway<M extends Material>(material: M, strength: number): M {
  return patchShader(material, 'wind', (shader) => {
    shader.uniforms.uTime = sharedUniforms.uTime;
    shader.uniforms.uWindStrength = { value: strength };
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: `uniform float uTime, uWindStrength;${windShader}`,
      begin_vertex: /* glsl */ `
        vec2 root = instanceMatrix[3].xz;
        // Each bough is a little behind the next.
        float phase = dot(root, vec2(0.15, 0.17)) + 0.45 * (position.x + position.y + position.z);
        transformed.xz += vec2(1.0, 0.6) * windSway(root, phase) * uWindStrength * smoothstep(0.0, 1.0, position.y);`,
    });
  });
}

// From near, a card seen edge on is a long splinter. The cheap material goes without this.
const hideEdgeOn = /* glsl */ `
#ifdef LAMBERT
  vec3 face = cross(dFdx(vViewPosition), dFdy(vViewPosition));
  float faceOn = abs(dot(face, normalize(vViewPosition))) * inversesqrt(max(dot(face, face), 1e-30));
  diffuseColor.a *= smoothstep(0.1, 0.4, faceOn + vViewPosition.z / 120.0);
#endif`;

export function leafMaterial(picture: Texture | null, glow: number): Material {
  const material = createLandMaterial(
    { map: picture, vertexColors: true, alphaTest: LEAF_CUTOFF, side: DoubleSide },
    glow,
  );
  return patchShader(material, 'leaves', (shader) => {
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      // A camera that brushes a bush sees through it.
      map_fragment: `${fullAlphaShader('vMapUv')}\ndiffuseColor.a *= smoothstep(0.6, 1.8, 1.0 / gl_FragCoord.w);${hideEdgeOn}`,
    });
  });
}

/** A new material for a part of a model. `glow` is how much sunlight comes through its leaves. */
export function convertFoliageMaterial(part: PlantPart, glow: number, wind: boolean): Material {
  if (part.picture) return patchWindSway(leafMaterial(part.picture, glow), wind ? WIND_STRENGTH : 0);
  const material = createWorldMaterial({ vertexColors: true, roughness: 0.9 });
  const { family, strength } = surfaceDetailFamily(part.surface) ?? { family: 'plaster', strength: 0.2 };
  return applySurfaceDetail(material, family, { strength });
}

/** Makes a plant's material see-through by `alpha`, which is applied after the leaves' own cut-out. */
export function asGhostMaterial(material: Material, alpha: { value: number }): Material {
  material.transparent = material.forceSinglePass = true;
  return patchShader(material, 'ghost', (shader) => {
    shader.uniforms.uGhostAlpha = alpha;
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: 'uniform float uGhostAlpha;',
      // Boughs right before the lens would veil the whole picture: they fade altogether.
      opaque_fragment: /* glsl */ `
        gl_FragColor.a = uGhostAlpha * mix(smoothstep(3.0, 6.0, 1.0 / gl_FragCoord.w), 1.0, smoothstep(0.25, 1.0, uGhostAlpha));
        if (gl_FragColor.a < 0.04) discard;`,
    });
  });
}
