// Close by, a crown is more than cards: clusters of leaves stand out of it, and between them it is dark. The relief is
// laid on from three sides, in the world's own space, and is gone before the crown's lighter copy takes over.
import type { Material, Texture } from 'three';
import type { GraphicsProfile } from '../../../game/settings/graphics';
import { isRenderFeatureOff } from '../../../game/settings/renderFeatures';
import { loadTexture } from '../../assets/loaders';
import { flatTexture } from '../../assets/painted';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';

/** Of the picture's red channel, as the art tool makes it: the crown is as bright with the relief as without. */
export const CANOPY_OCCLUSION_MEAN = 0.57;
const OCCLUSION_DEPTH = 1.1;
// Yards.
const FADE = { from: 26, to: 52 };

interface Canopy {
  /** How far the relief bends the light. */
  strength: number;
  /** Tiles a yard. */
  tileScale: number;
  aoDepth: number;
  creviceShade: number;
  desat: number;
}
const CANOPIES: Record<string, Canopy | undefined> = {
  oak: { strength: 0.7, tileScale: 0.22, aoDepth: 1.1, creviceShade: 0.35, desat: 0.04 },
  twisted: { strength: 0.65, tileScale: 0.25, aoDepth: 1, creviceShade: 0.3, desat: 0.06 },
  pine: { strength: 0.45, tileScale: 0.35, aoDepth: 0.8, creviceShade: 0.3, desat: 0.05 },
  willow: { strength: 0.45, tileScale: 0.3, aoDepth: 0.8, creviceShade: 0.25, desat: 0.04 },
  bush: { strength: 0.5, tileScale: 0.5, aoDepth: 0.8, creviceShade: 0.2, desat: 0.03 },
};

/** Flat until the pictures are there, so that no program changes when they come. */
const pictures = {
  uCanopyNormalTex: { value: flatTexture(0x8080ff) },
  uCanopyAoTex: { value: flatTexture(Math.round(255 * CANOPY_OCCLUSION_MEAN) * 0x10101) },
};
let loading: Promise<void> | null = null;

const isOn = (profile: GraphicsProfile): boolean => profile.canopyDetail && !isRenderFeatureOff('canopy');

/** After a failure the next call tries again. */
export function ensureCanopyTextures(profile: GraphicsProfile): Promise<void> {
  if (!isOn(profile)) return Promise.resolve();
  const load = async (map: string): Promise<Texture> =>
    Object.assign(await loadTexture(`/textures/detail/Canopy_${map}.jpg`, { repeat: true }), { anisotropy: 4 });
  loading ??= Promise.all([load('NormalGL'), load('AmbientOcclusion')]).then(
    ([normals, occlusion]) => {
      pictures.uCanopyNormalTex.value = normals;
      pictures.uCanopyAoTex.value = occlusion;
    },
    (error) => {
      loading = null;
      throw error;
    },
  );
  return loading;
}

const declarations = /* glsl */ `
uniform sampler2D uCanopyNormalTex, uCanopyAoTex;
uniform float uCanopyStrength, uCanopyTile, uCanopyAoLo, uCanopyAoSpan, uCanopyCrevice, uCanopyDesat;`;

const relief = /* glsl */ `
#ifdef USE_FOG
float canopyNear = 1.0 - smoothstep(${FADE.from.toFixed(1)}, ${FADE.to.toFixed(1)}, distance(vWorldPlace, cameraPosition));
vec3 canopyNormal = normalize((vec4(vNormal, 0.0) * viewMatrix).xyz), canopySides = pow(abs(canopyNormal), vec3(4.0));
canopySides /= canopySides.x + canopySides.y + canopySides.z;
vec3 canopyPlace = vWorldPlace * uCanopyTile;
if (canopyNear > 0.0) {
  float ao = dot(canopySides, vec3(texture2D(uCanopyAoTex, canopyPlace.zy).r, texture2D(uCanopyAoTex, canopyPlace.xz).r,
    texture2D(uCanopyAoTex, canopyPlace.xy).r));
  float shade = mix(1.0, uCanopyAoLo + ao * uCanopyAoSpan, canopyNear);
  shade *= 1.0 - canopyNear * uCanopyCrevice * smoothstep(0.15, 0.8, -canopyNormal.y);
  diffuseColor.rgb *= shade;
  diffuseColor.rgb = mix(diffuseColor.rgb, vec3(dot(diffuseColor.rgb, vec3(0.299, 0.587, 0.114))), uCanopyDesat * canopyNear);
}
#endif`;

const bentNormal = /* glsl */ `
#ifdef USE_FOG
if (canopyNear > 0.0) {
  vec3 n = canopyNormal;
  vec3 a = texture2D(uCanopyNormalTex, canopyPlace.zy).xyz * 2.0 - 1.0, b = texture2D(uCanopyNormalTex, canopyPlace.xz).xyz * 2.0 - 1.0,
    c = texture2D(uCanopyNormalTex, canopyPlace.xy).xyz * 2.0 - 1.0;
  a = vec3(a.xy + n.zy, abs(a.z) * n.x);
  b = vec3(b.xy + n.xz, abs(b.z) * n.y);
  c = vec3(c.xy + n.xy, abs(c.z) * n.z);
  vec3 bent = normalize(a.zyx * canopySides.x + b.xzy * canopySides.y + c * canopySides.z);
  normal = normalize(mix(normal, (viewMatrix * vec4(bent, 0.0)).xyz, uCanopyStrength * canopyNear));
}
#endif`;

/** `name` is the kind of tree. Others than those above stay as they are. */
export function applyCanopyDetail<M extends Material>(material: M, name: string, profile: GraphicsProfile): M {
  const canopy = CANOPIES[name];
  if (!canopy || !isOn(profile) || material.type !== 'MeshLambertMaterial') return material;
  const span = OCCLUSION_DEPTH * canopy.aoDepth;
  material.userData.canopyDetail = name;
  return patchShader(material, 'canopy-detail', (shader) => {
    Object.assign(shader.uniforms, pictures, {
      uCanopyStrength: { value: canopy.strength },
      uCanopyTile: { value: canopy.tileScale },
      uCanopyAoLo: { value: 1 - span * CANOPY_OCCLUSION_MEAN },
      uCanopyAoSpan: { value: span },
      uCanopyCrevice: { value: canopy.creviceShade },
      uCanopyDesat: { value: canopy.desat },
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: declarations,
      alphatest_fragment: relief,
      normal_fragment_maps: bentNormal,
    });
  });
}
