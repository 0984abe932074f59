// Near the camera, tiling relief is laid over a material's own colour. It is projected from three sides,
// so models need no uv for it.
import { type Material, MeshStandardMaterial, type Texture } from 'three';
import type { GraphicsProfile } from '../../game/settings/graphics';
import { loadTexture } from './loaders';
import { patchShader, spliceChunks } from './worldMaterial';

type Slot = 'normal' | 'ao' | 'rough' | 'disp' | 'metal';
interface Family {
  /** Yards that one tile covers. */
  repeat: number;
  meanRoughness: number;
  /** How dark the occlusion map may get; 0 without such a map. */
  aoSpan: number;
  metalMix?: number;
  /** Yards. */
  parallaxDepth: number;
  /** Whose pictures it shows, if it has none of its own. */
  pictures?: string;
  /** Tiles with the object, so that what hangs down a roof does so whichever way the house is turned. */
  objectSpace?: boolean;
}

const families = {
  bark: { repeat: 1.6, meanRoughness: 0.9, aoSpan: 0.5, parallaxDepth: 0.05 },
  thatch: { repeat: 1.1, meanRoughness: 0.9, aoSpan: 0.7, parallaxDepth: 0.05, pictures: 'bark', objectSpace: true },
  felt: { repeat: 2.6, meanRoughness: 0.85, aoSpan: 0.6, parallaxDepth: 0.01, pictures: 'stone', objectSpace: true },
  hide: { repeat: 2.2, meanRoughness: 0.8, aoSpan: 0.9, parallaxDepth: 0.01, pictures: 'stone', objectSpace: true },
  /** Veins of petals, and the long fibres of paper. */
  fibre: { repeat: 1.5, meanRoughness: 0.9, aoSpan: 0.9, parallaxDepth: 0.01, pictures: 'bark', objectSpace: true },
  wood: { repeat: 1.5, meanRoughness: 0.75, aoSpan: 0, parallaxDepth: 0.012 },
  stone: { repeat: 2, meanRoughness: 0.85, aoSpan: 0.6, parallaxDepth: 0.03 },
  rock: { repeat: 2.5, meanRoughness: 0.9, aoSpan: 0.5, parallaxDepth: 0.05 },
  plaster: { repeat: 2, meanRoughness: 0.9, aoSpan: 0, parallaxDepth: 0.012 },
  metal: { repeat: 1.2, meanRoughness: 0.45, aoSpan: 0, metalMix: 0.6, parallaxDepth: 0.008 },
  fabric: { repeat: 0.6, meanRoughness: 0.95, aoSpan: 0, parallaxDepth: 0.004 },
} satisfies Record<string, Family>;
export type SurfaceFamily = keyof typeof families;

export interface SurfaceDetailOptions {
  strength?: number;
  tileScale?: number;
  /** Tile with the object, for things that move. */
  objectSpace?: boolean;
}

const MAP_FILES: Record<Slot, string> = {
  normal: 'NormalGL',
  ao: 'AmbientOcclusion',
  rough: 'Roughness',
  disp: 'Displacement',
  metal: 'Metalness',
};
const maps = new Map<string, Texture>();
let wanted = { detail: false, parallax: false };

export async function loadSurfaceDetailTextures(profile: GraphicsProfile): Promise<void> {
  wanted = { detail: profile.surfaceDetail, parallax: profile.surfaceDetailTaps > 0 };
  if (!wanted.detail) return;
  const loads = Object.entries<Family>(families).flatMap(([name, family]) => {
    if (family.pictures) return [];
    const slots: Slot[] = ['normal', 'rough'];
    if (family.aoSpan > 0) slots.push('ao');
    if (wanted.parallax) slots.push('disp');
    if (family.metalMix) slots.push('metal');
    return slots.map(async (slot) => {
      maps.set(
        `${name}.${slot}`,
        await loadTexture(`/textures/detail/${name}_${MAP_FILES[slot]}.jpg`, { repeat: true }),
      );
    });
  });
  const failure = (await Promise.allSettled(loads)).find((outcome) => outcome.status === 'rejected');
  if (failure) throw failure.reason;
}

const FAMILY_BY_NAME: [RegExp, SurfaceFamily | null, number][] = [
  [/glow|flame|leaf|leaves|flower|fern|glass|water|crystal|skin|hair|eye/i, null, 0],
  [/bark|trunk/i, 'bark', 0.5],
  [/^Thatch$/, 'thatch', 0.6],
  [/^(Felt|Snow)$/, 'felt', 0.4],
  [/^(Rawhide|Clay)$/, 'hide', 0.7],
  [/^(Petal|Paper)$/, 'fibre', 0.18],
  [/cloth|fabric|canvas|banner|rope/i, 'fabric', 0.3],
  [/metal|iron|steel|bronze|gold|copper/i, 'metal', 0.35],
  [/wood|timber|plank|walnut/i, 'wood', 0.35],
  [/roof|shingle|marble/i, 'stone', 0.3],
  [/rock|cliff|boulder/i, 'rock', 0.5],
  [/stone|brick|cobble/i, 'stone', 0.4],
  [/plaster/i, 'plaster', 0.35],
];

export function surfaceDetailFamily(materialName: string): { family: SurfaceFamily; strength: number } | null {
  const row = FAMILY_BY_NAME.find(([pattern]) => pattern.test(materialName));
  return row?.[1] ? { family: row[1], strength: row[2] } : null;
}

const VARYINGS = 'varying vec3 vDetailPlace, vDetailNormal;';
const declarations = /* glsl */ `${VARYINGS}
uniform sampler2D uDetailNormal, uDetailRough, uDetailAo, uDetailDisp, uDetailMetal;
uniform vec4 uDetail;      // strength, tiles a yard, distance at which it is gone, parallax depth
uniform vec3 uDetailBlend; // span of occlusion, mean roughness, share of metal`;

const DOWN_THE_SLOPE = '(detailSide.x > detailSide.z + 0.1 ? vDetailPlace.zx : vDetailPlace.xz)';

/** `fromAbove` is the plane of what looks up. */
const choosePlane = (fromAbove: string) => /* glsl */ `
vec3 detailSide = abs(vDetailNormal);
vec2 detailUv = uDetail.y * (detailSide.y > max(detailSide.x, detailSide.z) ? ${fromAbove}
  : detailSide.x > detailSide.z ? vDetailPlace.zy : vDetailPlace.xy);
float detailShare = uDetail.x * (1.0 - smoothstep(0.5 * uDetail.z, uDetail.z, length(vViewPosition)));
vec3 detailDx = dFdx(-vViewPosition), detailDy = dFdy(-vViewPosition), detailFace = cross(detailDx, detailDy);
detailFace *= inversesqrt(max(dot(detailFace, detailFace), 1e-30)); // 0 on a face seen edge on
vec2 detailUx = dFdx(detailUv), detailUy = dFdy(detailUv);
vec3 detailAcross = cross(detailDy, detailFace) * detailUx.x + cross(detailFace, detailDx) * detailUy.x;
vec3 detailAlong = cross(detailDy, detailFace) * detailUx.y + cross(detailFace, detailDx) * detailUy.y;
float detailLength = inversesqrt(max(max(dot(detailAcross, detailAcross), dot(detailAlong, detailAlong)), 1e-20));
detailAcross *= detailLength;
detailAlong *= detailLength;`;

const parallax = /* glsl */ `
vec3 detailEye = normalize(vViewPosition);
detailUv += vec2(dot(detailEye, detailAcross), dot(detailEye, detailAlong))
  * (texture2D(uDetailDisp, detailUv).r - 0.5) * uDetail.w * uDetail.y;`;

/**
 * Patches a standard material in place; any other, or one whose maps haven't loaded, stays as it is.
 * What differs between families are uniforms, so that they share a few programs.
 */
export function applySurfaceDetail<M extends Material>(
  material: M,
  familyName: SurfaceFamily,
  { strength = 0.4, tileScale = 1, objectSpace }: SurfaceDetailOptions = {},
): M {
  const family: Family = families[familyName];
  const withObject = objectSpace ?? family.objectSpace ?? false;
  const map = (slot: Slot): Texture | null => maps.get(`${family.pictures ?? familyName}.${slot}`) ?? null;
  const loaded = map('normal') && map('rough') && (family.aoSpan === 0 || map('ao'));
  if (!wanted.detail || !loaded || !(material instanceof MeshStandardMaterial)) return material;

  const deep = wanted.parallax && !withObject && map('disp') !== null;
  const metallic = map('metal') !== null;
  const key = ['surface-detail', deep ? 'p' : '-', metallic ? 'met' : '-', withObject ? 'o' : 'w'].join(':');
  return patchShader(material, key, (shader) => {
    Object.assign(shader.uniforms, {
      uDetailNormal: { value: map('normal') },
      uDetailRough: { value: map('rough') },
      uDetailAo: { value: map('ao') ?? map('rough') },
      uDetailDisp: { value: map('disp') },
      uDetailMetal: { value: map('metal') },
      uDetail: { value: [strength, tileScale / family.repeat, 30 + 600 * family.parallaxDepth, family.parallaxDepth] },
      uDetailBlend: { value: [family.aoSpan, family.meanRoughness, family.metalMix ?? 0] },
    });
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: VARYINGS,
      project_vertex: withObject
        ? 'vDetailPlace = position; vDetailNormal = normal;'
        : `vDetailPlace = cameraPosition + (vec4(mvPosition.xyz, 0.0) * viewMatrix).xyz;
           vDetailNormal = (vec4(transformedNormal, 0.0) * viewMatrix).xyz;`,
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: declarations,
      color_fragment: `${choosePlane(withObject ? DOWN_THE_SLOPE : 'vDetailPlace.xz')}${deep ? parallax : ''}
        diffuseColor.rgb *= 1.0 - 2.0 * detailShare * uDetailBlend.x * (0.85 - texture2D(uDetailAo, detailUv).r);`,
      roughnessmap_fragment:
        'roughnessFactor = saturate(roughnessFactor + detailShare * (texture2D(uDetailRough, detailUv).g - uDetailBlend.y));',
      metalnessmap_fragment: metallic
        ? 'metalnessFactor = mix(metalnessFactor, texture2D(uDetailMetal, detailUv).r, detailShare * uDetailBlend.z);'
        : '',
      normal_fragment_maps: `vec2 detailTilt = (texture2D(uDetailNormal, detailUv).xy * 2.0 - 1.0) * 2.0 * detailShare;
        normal = normalize(normal + detailAcross * detailTilt.x + detailAlong * detailTilt.y);`,
    });
  });
}
