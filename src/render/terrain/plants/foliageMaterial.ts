// Leaves and blades are cards whose pictures must not thin out far away, lit softly from both sides.
// All plants share two programs, one for cards and one for solid parts; what differs are uniforms.
import { DoubleSide, type Material, type Texture } from 'three';
import { sharedUniforms, windShader } from '../../assets/air';
import { createWorldMaterial } from '../../assets/materials';
import { applySurfaceDetail, surfaceDetailFamily } from '../../assets/surfaceDetail';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';
import { createLandMaterial } from '../landMaterial';
import { CINDER, type PlantPart } from './foliageModels';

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

/**
 * Rock that has cooled too fast: joints run through it three ways, and deep in some it still glows. Only a uniform tells it
 * from other solids, or the first one in sight would have to wait for a program.
 */
function patchEmberJoints<M extends Material>(material: M, isCinder: boolean): M {
  return patchShader(material, 'ember-joints', (shader) => {
    shader.uniforms.uCinder = { value: isCinder };
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: 'uniform bool uCinder;',
      emissivemap_fragment: /* glsl */ `
      #ifdef USE_FOG
        if (uCinder) {
          vec3 bent = vWorldPlace + 0.3 * sin(2.1 * vWorldPlace.yzx + 0.7 * vWorldPlace.zxy);
          vec3 block = 1.25 * vec3(dot(bent, vec3(0.86, 0.31, 0.4)), dot(bent, vec3(-0.42, 0.24, 0.87)), dot(bent, vec3(0.2, 1.1, -0.3)));
          // Yards along the surface, or a joint would be as wide as the face that it runs under.
          float pixel = length(fwidth(vWorldPlace));
          vec3 toJoints = abs(fract(block) - 0.5) * pixel / max(fwidth(block), 0.0001);
          float joint = 1.0 - smoothstep(0.012, 0.04 + pixel, min(toJoints.x, min(toJoints.y, toJoints.z)));
          joint /= 1.0 + 12.0 * pixel;
          float heat = smoothstep(0.0, 0.5, sin(1.3 * bent.x + 0.6 * bent.y) * sin(1.1 * bent.z - 0.8 * bent.y) + 0.15);
          vec3 own = fract(floor(block + 0.5) * vec3(0.37, 0.71, 0.53));
          diffuseColor.rgb = mix(vec3(dot(diffuseColor.rgb, vec3(0.33))), diffuseColor.rgb, 0.35);
          diffuseColor.rgb *= (0.55 + 0.3 * (own.x + own.y + own.z)) * (1.0 - 0.85 * joint);
          totalEmissiveRadiance += joint * heat * vec3(1.9, 0.4, 0.05);
        }
      #endif`,
    });
  });
}

/** A new material for a part of a model. `glow` is how much sunlight comes through its leaves. */
export function convertFoliageMaterial(part: PlantPart, glow: number, wind: boolean): Material {
  if (part.picture) return patchWindSway(leafMaterial(part.picture, glow), wind ? WIND_STRENGTH : 0);
  const material = createWorldMaterial({ vertexColors: true, roughness: 0.9 });
  const { family, strength } = surfaceDetailFamily(part.surface) ?? { family: 'plaster', strength: 0.2 };
  return patchEmberJoints(applySurfaceDetail(material, family, { strength }), part.surface === CINDER);
}

/** Makes a plant's material see-through by `alpha`, which is applied after the leaves' own cut-out. */
export function asGhostMaterial(material: Material, alpha: { value: number }): Material {
  material.transparent = material.forceSinglePass = true;
  return patchShader(material, 'ghost', (shader) => {
    shader.uniforms.uGhostAlpha = alpha;
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: 'uniform float uGhostAlpha;',
      opaque_fragment: 'gl_FragColor.a = uGhostAlpha;',
    });
  });
}
