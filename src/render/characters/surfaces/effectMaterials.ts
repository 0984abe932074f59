// Looks that lie over a body's own materials for a while: ghost, shadow, fury, the glow of an aura.
import { Color, Group, type Material, type Mesh, type Object3D } from 'three';
import { cloneWithEdits, patchShader, spliceChunks } from '../../assets/worldMaterial';
import { copyOfTinted, isPainted, type PaintedMaterial } from './materials';

/** Compiles the programs of a hidden node, then calls back. */
export type CompileGate = (node: Object3D, onCompiled: () => void) => void;

export interface EffectState {
  soulRend: boolean;
  /** Released from its body; `ghost` alone is one who hides. */
  spirit: boolean;
  ghost: boolean;
  moonkin: boolean;
  shadowform: boolean;
  ferocityStage: number;
  ascended: boolean;
  runeTint: number | null;
  auraGlowColor: number;
  auraGlowIntensity: number;
}

interface EffectLook {
  /** Effects of one name share their materials, which are painted anew when a number changes. */
  name: string;
  tint?: number;
  glow: number;
  glowStrength: number;
  opacity?: number;
  /** Its outline shines, and is solid. */
  rim?: boolean;
}

const SOUL_REND: EffectLook = { name: 'soulRend', tint: 0x8a4fd0, glow: 0x7a2cff, glowStrength: 0.5, opacity: 0.6 };
const GHOST: EffectLook = { name: 'ghost', tint: 0xa8d4ff, glow: 0x6fa8dc, glowStrength: 0.22, opacity: 0.45 };
const SPIRIT: EffectLook = { ...GHOST, name: 'spirit', glowStrength: 0.3, opacity: 0.6, rim: true };
const MOONKIN: EffectLook = { name: 'moonkin', tint: 0xb9c4ff, glow: 0x5a66d8, glowStrength: 0.25, opacity: 0.85 };
const SHADOWFORM: EffectLook = { name: 'shadowform', tint: 0x4a2c6e, glow: 0x2a0f4a, glowStrength: 0.4, opacity: 0.82 };
const ASCENSION: EffectLook = { name: 'ascension', tint: 0xfff0c0, glow: 0xffc84a, glowStrength: 0.1 };

const PREWARMED = { soulRend: SOUL_REND, ghost: GHOST, spirit: SPIRIT };
export type PrewarmedEffect = keyof typeof PREWARMED;

export const noEffects = (): EffectState => ({
  soulRend: false,
  spirit: false,
  ghost: false,
  moonkin: false,
  shadowform: false,
  ferocityStage: 0,
  ascended: false,
  runeTint: null,
  auraGlowColor: 0,
  auraGlowIntensity: 0,
});

function lookOf(state: EffectState): EffectLook | null {
  if (state.soulRend) return SOUL_REND;
  if (state.spirit) return SPIRIT;
  if (state.ghost) return GHOST;
  if (state.moonkin) return MOONKIN;
  if (state.shadowform) return SHADOWFORM;
  if (state.ferocityStage > 0) return { name: 'ferocity', glow: 0xff3a14, glowStrength: 0.07 * state.ferocityStage };
  if (state.ascended) return ASCENSION;
  if (state.runeTint !== null) return { name: 'rune', glow: state.runeTint, glowStrength: 0.12 };
  if (state.auraGlowIntensity > 0.01)
    return { name: 'aura', glow: state.auraGlowColor, glowStrength: 0.3 * state.auraGlowIntensity };
  return null;
}

const tintColor = new Color();

/** The world of the dead is grey, so only brightness can tell a spirit from it. */
function patchShiningRim(material: Material): void {
  patchShader(material, 'shiningRim', (shader) => {
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      lights_fragment_end: /* glsl */ `
        float outline = smoothstep(0.3, 0.75, 1.0 - abs(dot(geometryNormal, geometryViewDir)));
        totalEmissiveRadiance += vec3(1.5, 2.0, 2.4) * outline;
        diffuseColor.a = mix(diffuseColor.a, 1.0, outline);`,
    });
  });
}

/** A mesh, one of its own materials, and what lies over that. */
interface EffectSlot {
  source: Mesh;
  under: Material;
  overlay: Material;
}

/** The effect materials of one body. They are its own; the materials under them are shared. */
export class EffectMaterials {
  readonly state = noEffects();
  gate: CompileGate | null = null;
  private readonly originalMaterials = new Map<Mesh, Material | Material[]>();
  private readonly made = new Map<string, Map<Material, Material>>();
  /** By look, the materials whose see-through copies have their programs. */
  private readonly linkedEffectMaterials = new Map<string, WeakSet<Material>>();
  private effectSwapScratch: Group | null = null;

  constructor(private readonly host: Object3D) {}

  /** Takes the meshes' present materials as what lies under the effects. */
  track(meshes: Iterable<Mesh>): void {
    for (const mesh of meshes) this.originalMaterials.set(mesh, mesh.material);
    this.applyVisualMaterials();
  }

  /** The material that the mesh has under its effects. */
  under(mesh: Mesh): Material | Material[] {
    return this.originalMaterials.get(mesh) ?? mesh.material;
  }

  /** Takes all effects off and lets go of the meshes. */
  clear(): void {
    this.dropPendingEffectSwap();
    for (const [mesh, source] of this.originalMaterials) mesh.material = source;
    this.originalMaterials.clear();
    for (const bySource of this.made.values()) for (const material of bySource.values()) material.dispose();
    this.made.clear();
  }

  set<Key extends keyof EffectState>(key: Key, value: EffectState[Key]): void {
    if (this.state[key] === value) return;
    const before = lookOf(this.state);
    this.state[key] = value;
    // A glow that fades beneath a ghost's look changes nothing, and would have the wait for its programs begin anew.
    if (lookOf(this.state) !== before) this.applyVisualMaterials();
  }

  private effectMaterial(source: Material, look: EffectLook | null): Material {
    if (!look) return source;
    const bySource = this.made.get(look.name) ?? new Map<Material, Material>();
    this.made.set(look.name, bySource);
    let material = bySource.get(source);
    if (!material) {
      const copy = copyOfTinted(source) ?? this.copyOfGlowing(source, look);
      if (!copy) return source;
      if (look.tint !== undefined) copy.color.multiply(tintColor.set(look.tint));
      if (look.opacity !== undefined) Object.assign(copy, { transparent: true, opacity: look.opacity * copy.opacity });
      if (look.rim) patchShiningRim(copy);
      material = copy;
      bySource.set(source, material);
    }
    if ('emissive' in material) (material.emissive as Color).set(look.glow).multiplyScalar(look.glowStrength);
    return material;
  }

  /** A weapon that glows does so whatever its owner shines with, but hides with him. */
  private copyOfGlowing(source: Material, { opacity }: EffectLook): PaintedMaterial | null {
    return opacity !== undefined && isPainted(source) ? cloneWithEdits(source) : null;
  }

  /**
   * See-through materials need a program of their own: it is compiled on hidden copies before they are shown. What has
   * been shown before follows at once, or who hides would be seen for a moment whenever he draws his weapon.
   */
  private applyVisualMaterials(): void {
    this.dropPendingEffectSwap();
    const look = lookOf(this.state);
    this.commitVisualMaterials(look);
    const unlinked = this.collectUnlinkedEffectMaterials(look);
    if (look && unlinked.length) this.stageEffectSwap(unlinked, look);
  }

  /** Others are compiled already, with what lies under them or ahead of time. */
  private isGated(look: EffectLook | null): look is EffectLook {
    return this.gate !== null && look?.opacity !== undefined && look !== SOUL_REND;
  }

  private isLinked(material: Material, look: EffectLook): boolean {
    return this.linkedEffectMaterials.get(look.name)?.has(material) ?? false;
  }

  private collectUnlinkedEffectMaterials(look: EffectLook | null): EffectSlot[] {
    return this.isGated(look) ? this.pairs(look).filter(({ under }) => !this.isLinked(under, look)) : [];
  }

  private pairs(look: EffectLook): EffectSlot[] {
    return [...this.originalMaterials].flatMap(([source, materials]) =>
      [materials].flat().map((under) => ({ source, under, overlay: this.effectMaterial(under, look) })),
    );
  }

  /** What must show at once has its programs compiled ahead of time, from these. */
  slots(effect: PrewarmedEffect): EffectSlot[] {
    return this.pairs(PREWARMED[effect]);
  }

  private stageEffectSwap(waiting: EffectSlot[], look: EffectLook): void {
    const scratch = Object.assign(new Group(), { name: 'character_effect_compile_scratch', visible: false });
    for (const { source, overlay } of waiting)
      scratch.add(Object.assign(source.clone(false), { material: overlay, visible: true }));
    this.effectSwapScratch = scratch;
    this.host.add(scratch);
    try {
      this.gate?.(scratch, () => {
        if (this.effectSwapScratch !== scratch) return;
        const linked = this.linkedEffectMaterials.get(look.name) ?? new WeakSet();
        this.linkedEffectMaterials.set(look.name, linked);
        for (const { under } of waiting) linked.add(under);
        this.dropPendingEffectSwap();
        this.commitVisualMaterials(look);
      });
    } catch (error) {
      console.warn('character effect compile gate rejected', error);
      this.dropPendingEffectSwap();
    }
  }

  private commitVisualMaterials(look: EffectLook | null): void {
    for (const [mesh, source] of this.originalMaterials) {
      if (this.isGated(look) && ![source].flat().every((one) => this.isLinked(one, look))) continue;
      mesh.material = Array.isArray(source)
        ? source.map((one) => this.effectMaterial(one, look))
        : this.effectMaterial(source, look);
    }
  }

  private dropPendingEffectSwap(): void {
    this.effectSwapScratch?.removeFromParent();
    this.effectSwapScratch = null;
  }
}
