// A weapon skin's effect: its metal glows where it is painted to, and its layers move about it.
import {
  AdditiveBlending,
  BackSide,
  Box3,
  BoxGeometry,
  type BufferGeometry,
  CanvasTexture,
  CircleGeometry,
  Color,
  Group,
  type IUniform,
  type Material,
  Mesh,
  MeshBasicMaterial,
  type MeshLambertMaterial,
  MeshStandardMaterial,
  type Object3D,
  PointLight,
  ShaderMaterial,
  SphereGeometry,
  type Texture,
} from 'three';
import { createWorldMaterial } from '../../assets/materials';
import { inCategory } from '../../measuring/renderCategory';
import { meshesOf } from '../skinning';
import { buildWeaponGlowTextures, type WeaponGlowParams, weaponGlowTexturePool } from './glowTextures';
import { anchorOf, buildLayer, type FxLayer } from './layers';
import { type ShellRecord, type WeaponVfxSpec, type WeaponVfxTier, weaponVfxSpecs, weaponVfxTiers } from './skinSpecs';
import { cloudNoise, skyTexture } from './sprites';

const UNMASKED_INTENSITY = 0.3;
const SHELL_GROWTH = 1.015;
/** Half the height that one unit fills at a distance of one, in a view of 35 degrees. */
const HALF_VIEW = Math.tan((17.5 * Math.PI) / 180);
const LIGHT_HEIGHT = 0.7;

const isOurs = (mesh: Mesh): boolean => mesh.userData.__vfx === true;
const materialsOf = ({ material }: Mesh): Material[] => (Array.isArray(material) ? material : [material]);
const uniformsOf = (material: Material) => (material instanceof ShaderMaterial ? material.uniforms : {});

/** Weak machines draw the plainer one, which glows as well. */
type GlowingMaterial = MeshStandardMaterial | MeshLambertMaterial;
const canGlow = (material: Material): material is GlowingMaterial => 'emissiveMap' in material;

interface Patched {
  material: GlowingMaterial;
  saved: Partial<MeshStandardMaterial>;
  poolKey: string | null;
}
const PATCHED_FIELDS = [
  'emissiveIntensity',
  'emissiveMap',
  'map',
  'metalness',
  'roughness',
  'metalnessMap',
  'roughnessMap',
  'envMapIntensity',
] as const;

function readable(map: Texture | null): map is Texture {
  const image = map?.image as { width?: number } | undefined;
  return !!map && !!image?.width && !('isCompressedTexture' in map);
}

/** Matte, and lit from within where the picture is bright in the collection's colour. */
function patchWeaponMaterial(material: GlowingMaterial, glow: WeaponGlowParams): Patched {
  const saved = Object.fromEntries(
    PATCHED_FIELDS.flatMap((field) => (field in material ? [[field, Reflect.get(material, field)]] : [])),
  );
  const patched: Patched = { material, saved: { ...saved, emissive: material.emissive.clone() }, poolKey: null };
  const { map } = material;
  if (material instanceof MeshStandardMaterial)
    Object.assign(material, { metalness: 0, roughness: 1, metalnessMap: null, roughnessMap: null, envMapIntensity: 1 });
  if (!readable(map)) {
    material.emissive.set(glow.tint);
    material.emissiveIntensity = UNMASKED_INTENSITY;
    return patched;
  }
  const key = `${map.source.uuid} ${JSON.stringify(glow)}`;
  const textures = weaponGlowTexturePool.acquire(key, () => buildWeaponGlowTextures(map, glow));
  patched.poolKey = key;
  material.emissive.set(0xffffff);
  Object.assign(material, { emissiveMap: textures.glow, emissiveIntensity: glow.intensity, map: textures.albedo });
  material.needsUpdate = true;
  return patched;
}

function restore({ material, saved: { emissive, ...fields }, poolKey }: Patched): void {
  Object.assign(material, fields);
  if (emissive) material.emissive.copy(emissive);
  material.needsUpdate = true;
  if (poolKey) weaponGlowTexturePool.release(poolKey);
}

/** A rim of light round the whole weapon, of its own geometry. */
function buildWeaponShell(root: Object3D, { color, strength, power }: ShellRecord): FxLayer {
  const material = new ShaderMaterial({
    transparent: true,
    depthWrite: false,
    blending: AdditiveBlending,
    premultipliedAlpha: true,
    uniforms: {
      uTime: { value: 0 },
      uColor: { value: new Color(color) },
      uStrength: { value: strength },
      uPower: { value: power },
    },
    vertexShader: `varying vec3 vNormal; varying vec3 vToEye;
      void main() {
        vec4 seen = modelViewMatrix * vec4(position, 1.0);
        vNormal = normalMatrix * normal; vToEye = -seen.xyz;
        gl_Position = projectionMatrix * seen;
      }`,
    // Facing the eye, rounding may put the base below 0, whose power is no number.
    fragmentShader: `uniform float uTime; uniform vec3 uColor; uniform float uStrength; uniform float uPower;
      varying vec3 vNormal; varying vec3 vToEye;
      void main() {
        float rim = pow(max(0.0, 1.0 - abs(dot(normalize(vNormal), normalize(vToEye)))), uPower);
        float strength = rim * uStrength * (0.85 + 0.15 * sin(1.7 * uTime));
        gl_FragColor = vec4(uColor * strength, strength);
      }`,
  });
  const shells = meshesOf(root)
    .filter((host) => host.geometry && !isOurs(host))
    .map((host) => {
      const shell = new Mesh(host.geometry, material);
      shell.scale.setScalar(SHELL_GROWTH);
      shell.frustumCulled = false;
      Object.assign(shell.userData, { __vfx: true, weaponVfxMesh: true });
      return [host, shell] as const;
    });
  for (const [host, shell] of shells) host.add(shell);
  return {
    kind: 'shell',
    node: null,
    mats: [material],
    dispose() {
      for (const [, shell] of shells) shell.removeFromParent();
    },
  };
}

function buildPool({ pool: { color, opacity, radius } }: WeaponVfxTier): FxLayer {
  const material = new ShaderMaterial({
    transparent: true,
    depthWrite: false,
    blending: AdditiveBlending,
    premultipliedAlpha: true,
    uniforms: {
      uTime: { value: 0 },
      uColor: { value: new Color(color) },
      uOpacity: { value: opacity },
      uNoise: { value: cloudNoise() },
    },
    vertexShader: `varying vec2 vAt; void main() { vAt = uv - 0.5; gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0); }`,
    fragmentShader: `uniform float uTime; uniform vec3 uColor; uniform float uOpacity; uniform sampler2D uNoise; varying vec2 vAt;
      void main() {
        float turn = 0.1 * uTime;
        vec2 turned = mat2(cos(turn), sin(turn), -sin(turn), cos(turn)) * vAt;
        float noise = texture2D(uNoise, (turned + 0.5) * 1.7 + 0.008 * uTime).r;
        float fade = 1.0 - smoothstep(0.18, 1.0, 2.0 * length(vAt));
        float strength = fade * (0.5 + 0.5 * noise) * uOpacity * (0.82 + 0.18 * sin(1.2 * uTime));
        gl_FragColor = vec4(uColor * strength, strength);
      }`,
  });
  const disc = new Mesh(new CircleGeometry(radius, 48).rotateX(-Math.PI / 2), material);
  disc.position.y = 0.02;
  return { kind: 'pool', node: disc, mats: [material] };
}

const SKY_RADIUS = 9;

function buildBackdrop({ sky }: WeaponVfxTier): FxLayer {
  const material = new MeshBasicMaterial({
    map: skyTexture(sky),
    side: BackSide,
    transparent: true,
    depthWrite: false,
    toneMapped: false,
  });
  const dome = new Mesh(new SphereGeometry(SKY_RADIUS, 32, 16), material);
  dome.renderOrder = -1;
  return { kind: 'backdrop', node: dome, mats: [material] };
}

export interface WeaponVfxOptions {
  /** With a pool of light under it: for a showcase. */
  grounded?: boolean;
  backdrop?: boolean;
  /** Its light shows when the renderer's budget says so. */
  budgetedLight?: boolean;
  /** The weapon's materials are copies made for this effect, and go with it. */
  ownsMaterials?: boolean;
}

export class WeaponSkinVfx {
  readonly group = inCategory('vfx', Object.assign(new Group(), { name: 'weapon_vfx' }));
  readonly sceneExtras = inCategory('vfx', Object.assign(new Group(), { name: 'weapon_vfx_extras' }));
  readonly light: PointLight;
  readonly tier: WeaponVfxTier;
  private readonly glow: WeaponGlowParams;
  private readonly flicker: { intensity: number; flicker: number; hz: number };
  private readonly patched: Patched[] = [];
  private readonly layers: FxLayer[];
  private readonly foreign: ReadonlySet<BufferGeometry>;
  private readonly clocks: IUniform<number>[];
  private elapsed = 0;
  private disposed = false;

  constructor(
    root: Object3D,
    readonly spec: WeaponVfxSpec,
    private readonly options: WeaponVfxOptions,
  ) {
    const { grounded = true, backdrop = grounded, budgetedLight = false } = options;
    const tier = weaponVfxTiers[spec.tier];
    this.tier = tier;
    this.glow = { ...tier.emissive, ...spec.emissive };
    const weapon = meshesOf(root).filter((mesh) => !isOurs(mesh));
    this.foreign = new Set(weapon.map(({ geometry }) => geometry));
    const box = new Box3();
    for (const { geometry } of weapon) {
      if (!geometry.boundingBox) geometry.computeBoundingBox();
      if (geometry.boundingBox) box.union(geometry.boundingBox);
    }
    try {
      for (const material of new Set(weapon.flatMap(materialsOf)))
        if (canGlow(material)) this.patched.push(patchWeaponMaterial(material, this.glow));
    } catch (error) {
      this.patched.forEach(restore);
      throw error;
    }

    const light = { ...tier.light, ...spec.light };
    this.flicker = light;
    this.light = new PointLight(light.color, light.intensity, light.distance, 2);
    this.light.userData.budgetDynamic = true;
    this.light.visible = !budgetedLight;
    this.light.position.copy(anchorOf(box, { yF: LIGHT_HEIGHT, ...light.at }));

    const worn = (spec.fx ?? []).flatMap((record) => buildLayer(box, record, root) ?? []);
    const shown = [...(backdrop ? [buildBackdrop(tier)] : []), ...(grounded ? [buildPool(tier)] : [])];
    this.layers = [buildWeaponShell(root, { ...tier.shell, ...spec.shell }), ...worn, ...shown];
    this.clocks = this.layers.flatMap(({ mats }) => mats.flatMap((material) => uniformsOf(material).uTime ?? []));
    for (const { kind, node } of this.layers) if (node) node.name = `vfx_${kind}`;
    this.group.add(this.light, ...worn.flatMap(({ node }) => node ?? []));
    for (const { node } of shown) if (node) this.sceneExtras.add(node);
    for (const mesh of [...meshesOf(this.group), ...meshesOf(this.sceneExtras)])
      Object.assign(mesh.userData, { __vfx: true, weaponVfxMesh: true });
    root.add(this.group);
  }

  setBackdropVisible(visible: boolean): void {
    const backdrop = this.layers.find(({ kind }) => kind === 'backdrop')?.node;
    if (backdrop) backdrop.visible = visible;
  }

  /** Points are as large as they would be to an eye of 35 degrees. */
  setPixelScale(height: number): void {
    for (const { mats } of this.layers)
      for (const material of mats) {
        const { uScale } = uniformsOf(material);
        if (uScale) uScale.value = (height * 0.5) / HALF_VIEW;
      }
  }

  update(dt: number): void {
    this.elapsed += dt;
    const { elapsed, glow, flicker } = this;
    for (const clock of this.clocks) clock.value = elapsed;
    for (const layer of this.layers) layer.update?.(elapsed);
    const beat = 1 - glow.pulse / 2 + (glow.pulse / 2) * Math.sin(2 * Math.PI * glow.pulseHz * elapsed);
    for (const { material } of this.patched) material.emissiveIntensity = glow.intensity * beat;
    const unrest = 0.6 * Math.sin(6.4 * flicker.hz * elapsed) + 0.4 * Math.sin(17.3 * flicker.hz * elapsed);
    this.light.intensity = flicker.intensity * (1 - flicker.flicker + flicker.flicker * unrest);
  }

  dispose(): void {
    if (this.disposed) return;
    this.disposed = true;
    this.group.removeFromParent();
    this.sceneExtras.removeFromParent();
    for (const { node, mats, dispose } of this.layers) {
      dispose?.();
      node?.traverse((part) => {
        if ('geometry' in part && !('isSprite' in part) && !this.foreign.has(part.geometry as BufferGeometry))
          (part.geometry as BufferGeometry).dispose();
      });
      for (const material of mats) material.dispose();
    }
    this.light.dispose();
    for (const patched of this.patched.splice(0)) {
      restore(patched);
      if (this.options.ownsMaterials) patched.material.dispose();
    }
  }
}

export const createWeaponSkinVfx = (
  root: Object3D,
  spec: WeaponVfxSpec,
  options: WeaponVfxOptions = {},
): WeaponSkinVfx => new WeaponSkinVfx(root, spec, options);

/** Something small with all the programs that the skin will want. The caller disposes the effect, and with it the host. */
export function buildWeaponVfxPrewarmHost(model: string): { group: Group; dispose(): void } {
  const spec = (weaponVfxSpecs as Readonly<Record<string, WeaponVfxSpec | undefined>>)[model];
  if (!spec) throw new Error(`unknown weapon VFX prewarm skin: ${model}`);
  const group = inCategory('prewarm', Object.assign(new Group(), { name: `weapon-vfx-program-prewarm:${model}` }));
  // Its glow is worked out from a picture that can be painted, as that of a weapon's file can.
  const map = new CanvasTexture(Object.assign(document.createElement('canvas'), { width: 1, height: 1 }));
  const host = new Mesh(new BoxGeometry(0.1, 1, 0.1), createWorldMaterial({ map, rim: true }));
  host.name = `prewarm-skin-host:${model}`;
  host.frustumCulled = false;
  host.castShadow = true;
  const vfx = createWeaponSkinVfx(host, spec, { grounded: false });
  vfx.light.visible = false;
  group.add(host, vfx.sceneExtras);
  const dispose = () => {
    vfx.dispose();
    host.geometry.dispose();
    host.material.dispose();
    map.dispose();
  };
  return { group, dispose };
}
