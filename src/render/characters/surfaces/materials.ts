// All bodies of one kind, skin and colour draw with the same materials, held here by claims.
import {
  Color,
  type InstancedMesh,
  type Material,
  type Mesh,
  type MeshBasicMaterial,
  MeshLambertMaterial,
  MeshStandardMaterial,
  type Object3D,
  type Texture,
} from 'three';
import { clamp } from '../../../game/content/shared/numbers';
import { graphicsProfile } from '../../../game/settings/graphics';
import { markSharedMaterial } from '../../assets/materials';
import { applySurfaceDetail, surfaceDetailFamily } from '../../assets/surfaceDetail';
import { applyWorldMaterialPatch, FOE_LIGHT, patchRim } from '../../assets/worldMaterial';
import { isSkinned, meshesOf } from '../skinning';
import type { VisualDefinition } from '../visualDefinition';
import { applyArmorDye } from './armorDye';
import { ClaimLruCache } from './claimLruCache';
import { applyLookPaint } from './lookPaint';

export type PaintedMaterial = MeshStandardMaterial | MeshLambertMaterial | MeshBasicMaterial;
export type Claims = Set<string>;

export interface Tinting {
  tint: number | null;
  strength: number;
  skin: Texture | null;
  kind: 'body' | 'weapon';
  /** One can fight him, and it shows. */
  foe: boolean;
}

export const HALO_NAME = 'class_halo';
const DEFAULT_TINT_STRENGTH = 0.4;
const IDLE_MATERIALS = 96;
const GLOW_INTENSITY = 1.6;
const WEAPON_HIGHLIGHT = new Color(0xfff4dc);

export const tintedMaterials = new ClaimLruCache<Material>(IDLE_MATERIALS, (material) => material.dispose());
const baseMaterials = new WeakMap<Mesh, Material>();
const recipes = new WeakMap<Material, () => PaintedMaterial>();

export const isPainted = (material: Material): material is PaintedMaterial => 'color' in material;

/** What makes the same material need another program on another mesh. */
export function programVariantOfMesh(mesh: Mesh) {
  const { attributes, morphAttributes } = mesh.geometry;
  const instanced = (mesh as InstancedMesh).isInstancedMesh === true;
  return {
    skinned: isSkinned(mesh),
    instanced,
    instanceColor: instanced && !!(mesh as InstancedMesh).instanceColor,
    morphTexture: instanced && !!(mesh as InstancedMesh).morphTexture,
    vertexTangents: !!attributes.tangent,
    vertexAlphas: attributes.color?.itemSize === 4,
    morphPosition: !!morphAttributes.position,
    morphNormal: !!morphAttributes.normal,
    morphColor: !!morphAttributes.color,
    morphCount: (morphAttributes.position ?? morphAttributes.normal ?? morphAttributes.color)?.length ?? 0,
  };
}

export function tuneWeaponMaterial(material: PaintedMaterial): void {
  material.color.lerp(WEAPON_HIGHLIGHT, 0.08);
  if (!(material instanceof MeshStandardMaterial)) return;
  material.roughness = Math.min(material.roughness, 0.55);
  material.metalness = Math.max(material.metalness, 0.12);
  if (material.metalness > 0.3) material.envMapIntensity = 1.6;
  if (!material.name.includes('Glow')) material.emissive.copy(material.color).multiplyScalar(0.025);
}

/** A shaft is thin, and held before the camera. */
const WEAPON_WOOD = { strength: 0.3, tileScale: 1.6 };

function standardCopy(source: PaintedMaterial, kind: Tinting['kind']): PaintedMaterial {
  const material = source.clone();
  if (!(material instanceof MeshStandardMaterial)) return material;
  if (material.name.includes('Glow')) material.emissiveIntensity = GLOW_INTENSITY;
  const detail = surfaceDetailFamily(material.name);
  const look = kind === 'weapon' && detail?.family === 'wood' ? WEAPON_WOOD : detail;
  if (detail) applySurfaceDetail(material, detail.family, { ...look, objectSpace: true });
  return material;
}

function lambertCopy(source: PaintedMaterial): PaintedMaterial {
  if (!('emissive' in source)) return source.clone();
  const { name, map, color, emissive, vertexColors, transparent, opacity, side, depthWrite, alphaTest } = source;
  const { polygonOffset, polygonOffsetFactor, polygonOffsetUnits, forceSinglePass, shadowSide } = source;
  return new MeshLambertMaterial({
    name,
    map,
    color,
    emissive,
    vertexColors,
    transparent,
    opacity,
    side,
    depthWrite,
    alphaTest,
    polygonOffset,
    polygonOffsetFactor,
    polygonOffsetUnits,
    forceSinglePass,
    shadowSide,
  });
}

export function buildTintedMaterial(source: PaintedMaterial, tinting: Tinting): PaintedMaterial {
  const material = graphicsProfile().standardMaterials ? standardCopy(source, tinting.kind) : lambertCopy(source);
  // On cheap materials too: else the outfit a player chose would depend on the graphics preset.
  if (source.userData.lookPaint) applyLookPaint(material, source.userData.lookPaint);
  if (source.userData.armorDye) applyArmorDye(material, source.userData.armorDye);
  if ('emissive' in material) applyWorldMaterialPatch(patchRim(material, FOE_LIGHT[tinting.foe ? 'full' : 'none']));
  if (tinting.tint !== null) material.color.lerp(new Color(tinting.tint), tinting.strength);
  if (tinting.skin) material.map = tinting.skin;
  if (tinting.kind === 'weapon') tuneWeaponMaterial(material);
  if (material instanceof MeshStandardMaterial) {
    if (tinting.kind === 'body') material.roughness = clamp(material.roughness, 0.55, 0.9);
  }
  recipes.set(material, () => buildTintedMaterial(source, tinting));
  return material;
}

/** A private copy of a tinted material, shader edits included, which `clone` would lose. */
export function copyOfTinted(material: Material): PaintedMaterial | null {
  return recipes.get(material)?.() ?? null;
}

/** One claim for each set and key. Without a set the material only stays as an idle entry. */
export function claimTintedMaterial(
  source: Material,
  tinting: Tinting,
  claims: Claims | null,
  scope: 'rig' | 'far',
  variant: string,
): Material {
  if (!isPainted(source)) return source;
  const { tint, strength, skin, kind, foe } = tinting;
  const profile = graphicsProfile().standardMaterials ? 's' : 'l';
  const key = [
    source.uuid,
    tint ?? 'n',
    tint === null ? 0 : strength,
    profile,
    skin?.uuid ?? 'n',
    kind,
    scope,
    foe ? `${variant}foe` : variant,
  ].join('|');
  const held = claims?.has(key) && tintedMaterials.peek(key);
  if (held) return held;
  const material = tintedMaterials.claim(key, () => markSharedMaterial(buildTintedMaterial(source, tinting)));
  if (claims) claims.add(key);
  else tintedMaterials.release(key);
  return material;
}

export function releaseClaims(claims: Claims): void {
  for (const key of claims) tintedMaterials.release(key);
  claims.clear();
}

export function bodyTinting(def: VisualDefinition, entityColor: number, skin: Texture | null, foe: boolean): Tinting {
  const tint = def.tint === 'entity' ? entityColor : (def.tint ?? null);
  return { tint, strength: def.tintStrength ?? DEFAULT_TINT_STRENGTH, skin, kind: 'body', foe };
}

/** Halos and auras bring their own look. */
export const isSolid = (mesh: Mesh) => !mesh.userData.weaponVfxMesh && mesh.name !== HALO_NAME;
/** A weapon that glows is painted by its skin alone. */
const takesTint = (mesh: Mesh) => isSolid(mesh) && !mesh.userData.weaponSkinIsolated;

/** What the mesh had before it was first tinted. */
export const baseMaterialOf = (mesh: Mesh): Material => baseMaterials.get(mesh) ?? (mesh.material as Material);

export function tintCharacterMaterials(
  model: Object3D,
  def: VisualDefinition,
  entityColor: number,
  skin: Texture | null,
  claims: Claims | null,
  foe = false,
): void {
  const body = bodyTinting(def, entityColor, skin, foe);
  const accessory = { ...body, skin: null };
  const weapon: Tinting = { ...accessory, tint: null, strength: 0, kind: 'weapon' };
  for (const mesh of meshesOf(model).filter(takesTint)) {
    const base = baseMaterialOf(mesh);
    baseMaterials.set(mesh, base);
    const tinting = mesh.userData.weaponMesh ? weapon : mesh.userData.bodyMesh ? body : accessory;
    mesh.material = claimTintedMaterial(
      base,
      tinting,
      claims,
      'rig',
      Object.values(programVariantOfMesh(mesh)).map(Number).join(''),
    );
  }
}
