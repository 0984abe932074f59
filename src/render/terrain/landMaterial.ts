// Ground, leaves and grass cover most of the screen, often several layers deep. They are finely divided and never
// shine, so without a shadow map to look up, their light can be worked out per vertex, at a fraction of the cost.
import { type Material, MeshBasicMaterial, MeshLambertMaterial, type Side, type Texture } from 'three';
import { graphicsProfile } from '../../game/settings/graphics';
import { daylightUniforms } from '../assets/air';
import { applyWorldMaterialPatch, patchShader, patchZoneHaze, spliceChunks } from '../assets/worldMaterial';
import { nightLightShaderChunk, nightLightUniforms } from '../look/nightLights';

export interface LandMaterialOptions {
  map?: Texture | null;
  vertexColors?: boolean;
  alphaTest?: number;
  side?: Side;
}

/** Sunlight that comes through leaves, most when one looks toward the sun. */
const declarations = /* glsl */ `
uniform vec3 uSunlight, uSunward, uFillSky, uFillGround;
uniform float uLeafGlow;
vec3 shineThrough(vec3 place) {
  float toSun = max(0.0, dot(normalize(place - cameraPosition), uSunward));
  return uSunlight * vec3(1.05, 1.0, 0.55) * uLeafGlow * (0.35 + 1.6 * toSun * toSun);
}`;

const vertexLight = /* glsl */ `
#ifdef USE_INSTANCING
  vec3 landNormal = normalize(mat3(instanceMatrix) * normal);
#else
  vec3 landNormal = normal;
#endif
vAirThrough *= RECIPROCAL_PI * (uSunlight * max(0.0, dot(landNormal, uSunward)) + shineThrough(vWorldPlace)
  + mix(uFillGround, uFillSky, 0.5 + 0.5 * landNormal.y) + nightLightAt(vWorldPlace, landNormal));`;

/** For meshes that stand in the world's own space. `leafGlow` is how much sunlight comes through. */
export function createLandMaterial(options: LandMaterialOptions, leafGlow = 0): Material {
  const uniforms = { ...daylightUniforms, ...nightLightUniforms, uLeafGlow: { value: leafGlow } };
  if (!graphicsProfile().shadowMap) {
    return patchShader(patchZoneHaze(new MeshBasicMaterial(options)), 'vertex-light', (shader) => {
      Object.assign(shader.uniforms, uniforms);
      shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
        common: declarations + nightLightShaderChunk,
      });
      shader.vertexShader = shader.vertexShader.replace(/}\s*$/, `${vertexLight}\n}`);
    });
  }
  return patchShader(applyWorldMaterialPatch(new MeshLambertMaterial(options)), 'land-light', (shader) => {
    Object.assign(shader.uniforms, uniforms);
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: declarations,
      // The painted normal holds for both sides of a card.
      normal_fragment_begin: 'normal = normalize(vNormal);',
      lights_fragment_end:
        'reflectedLight.directDiffuse += BRDF_Lambert(diffuseColor.rgb) * shineThrough(vWorldPlace);',
    })
      // The mirrored sky adds nothing to a leaf that the fill light doesn't.
      .replace('#include <lights_fragment_maps>', '')
      .replace('#include <envmap_fragment>', '');
  });
}
