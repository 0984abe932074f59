// The rings round the player's feet that the HUD lights for his procs.
import {
  AdditiveBlending,
  type BufferGeometry,
  Color,
  DoubleSide,
  Group,
  InstancedMesh,
  Mesh,
  MeshBasicMaterial,
  Object3D,
  RingGeometry,
  Shape,
  ShapeGeometry,
  Vector2,
} from 'three';
import { FULL_TURN } from '../../game/content/shared/numbers';
import { drapedHeight, groundHeight } from '../../game/content/terrain/height';
import { supportHeight } from '../../game/sim/movement/ground';
import { inCategory } from '../measuring/renderCategory';
import type { Frame, PictureSystem, Stage } from '../stage';
import type { GroundAt } from './host';

/**
 * The place in the list counts too: it decides how far out a ring lies.
 */
export interface AuraRing {
  id: string;
  scale: number;
  color: string;
  opacity: number;
  visible: boolean;
}

/** Opacities are a base and what the pulse adds to it. */
const QUALITY = {
  low: { segments: 32, ornaments: 0.5, glow: [0.06, 0.03], ornament: [0.58, 0.16] },
  medium: { segments: 48, ornaments: 0.75, glow: [0.1, 0.05], ornament: [0.62, 0.18] },
  high: { segments: 64, ornaments: 1, glow: [0.16, 0.08], ornament: [0.68, 0.22] },
};
/**
 * Applied only with bloom on, where it lifts the colours beyond their plain values.
 */
const BLOOM_GAIN = { core: 1.8, glow: 1.35, ornaments: 2 };
// Yards.
const LIFT = { glow: 0.045, core: 0.055, ornaments: 0.065, perRing: 0.003 };
/**
 * Multiplied by the ring's scale. At scale 1 the first band runs from 0.85 to 0.91, the second
 * from 1.05 to 1.11.
 */
const RADII = { first: 0.85, apart: 0.2, width: 0.06 };
/**
 * The outlines are about one unit from centre to tip, and this scales them down.
 */
const ORNAMENT_SIZE = 0.13;
/** A deck this little above the feet still carries the rings. */
const FOOT_SLACK = 0.3;

// biome-ignore format: outlines
const ORNAMENTS = [
  { kind: 'shield', count: 6, speed: 0.35, outline: [[-0.7, 0.58], [0.7, 0.58], [0.62, -0.2], [0, -0.9], [-0.62, -0.2]] },
  { kind: 'triangle', count: 8, speed: -0.6, outline: [[-0.72, 0.58], [0.72, 0.58], [0, -0.9]] },
  { kind: 'diamond', count: 8, speed: 0.5, outline: [[0, 0.85], [0.68, 0], [0, -0.85], [-0.68, 0]] },
  { kind: 'chevron', count: 10, speed: 0.9,
    outline: [[-0.85, 0.52], [-0.24, 0], [-0.85, -0.52], [-0.42, -0.78], [0.3, 0], [-0.42, 0.78]] },
].map(({ outline, ...spec }) => ({
  ...spec,
  geometry: new ShapeGeometry(new Shape(outline.map(([x, y]) => new Vector2(x, y)))).rotateX(-Math.PI / 2),
}));
/**
 * Matches anywhere in the id, not only whole words.
 */
const WARDS = /guard|resolve|bulwark|ward/;

/** What protects has shields; the others take a shape by their name, so that each keeps its own. */
function ornamentOf(id: string) {
  const letters = [...id].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);
  // Entry 0 is the shield, so the sum picks among the other three: `enrage` adds up to 626, which
  // leaves 2 when divided by 3, and gets entry 3, the chevron.
  return ORNAMENTS[WARDS.test(id) ? 0 : 1 + (letters % (ORNAMENTS.length - 1))];
}

/**
 * Scratch objects for all rings; they hold nothing between calls.
 */
const placer = new Object3D();
const tint = new Color();

/**
 * Each mesh needs a material of its own, since colour and opacity differ by ring and part. They
 * write no depth, so the overlapping layers don't cut each other out, and the polygon offset keeps
 * them from flickering against the ground.
 */
const glowingMaterial = () =>
  new MeshBasicMaterial({
    transparent: true,
    depthWrite: false,
    blending: AdditiveBlending,
    side: DoubleSide,
    forceSinglePass: true,
    fog: false,
    polygonOffset: true,
    polygonOffsetFactor: -1,
    polygonOffsetUnits: -1,
  });

/**
 * Expects a geometry that already lies flat, with x and z counted from the player. It sets the
 * height rather than adding to it, so it can run again at each new spot.
 */
function drape({ attributes: { position } }: BufferGeometry, heightAt: GroundAt, lift: number): void {
  for (let vertex = 0; vertex < position.count; vertex++) {
    position.setY(vertex, heightAt(position.getX(vertex), position.getZ(vertex)) + lift);
  }
  position.needsUpdate = true;
}

/**
 * One ring: a sharp band, a wider glow behind it and ornaments that circle on it. `show` takes
 * what the HUD wants, `update` brings it to the materials and the ground.
 */
class RingView {
  readonly group = new Group();
  /** Whether it lies on the ground where the player now stands. */
  draped = false;
  private readonly core;
  private readonly glow;
  private readonly ornaments;
  private readonly speed: number;
  private readonly radius: number;
  private opacity = 1;
  /**
   * Equals nothing, not even itself, so it can't pass for a turn already placed.
   */
  private turn = Number.NaN;

  constructor(
    { id, scale }: AuraRing,
    private readonly index: number,
    private readonly quality: (typeof QUALITY)['low'],
  ) {
    const inner = (RADII.first + RADII.apart * index) * scale;
    const outer = inner + RADII.width * scale;
    // The glow reaches this far past both edges. The second ring at scale 1 is 0.06 wide and gets
    // 0.048; narrower ones keep at least 0.045.
    const widening = Math.max(0.045, (outer - inner) * 0.8);
    const band = (from: number, to: number) =>
      new Mesh(new RingGeometry(from, to, quality.segments).rotateX(-Math.PI / 2), glowingMaterial());
    const { kind, geometry, count, speed } = ornamentOf(id);
    this.core = band(inner, outer);
    this.glow = band(Math.max(0.05, inner - widening), outer + widening);
    // Rounded up, and never fewer than three: 10 chevrons at medium quality make 7.5, so 8.
    this.ornaments = new InstancedMesh(geometry, glowingMaterial(), Math.max(3, Math.ceil(count * quality.ornaments)));
    this.ornaments.name = `player_aura_ornament_${id}_${kind}`;
    this.speed = speed;
    this.radius = (inner + outer) / 2;
    this.group.add(this.ornaments, this.glow, this.core);
    // Draping moves the vertices without renewing the bounds, so culling could drop a ring that is
    // in view.
    for (const mesh of this.group.children) mesh.frustumCulled = false;
  }

  /**
   * The opacity is only stored here, because the pulse has to be multiplied in at each update.
   */
  show({ visible, opacity, color }: AuraRing, bloom: boolean): void {
    this.group.visible = visible;
    this.opacity = opacity;
    for (const part of ['core', 'glow', 'ornaments'] as const) {
      this[part].material.color.copy(tint.set(color)).multiplyScalar(bloom ? BLOOM_GAIN[part] : 1);
    }
  }

  update({ time, reducedMotion }: Frame, heightAt: GroundAt): void {
    const { core, glow, ornaments, quality, index, opacity, radius } = this;
    // Swings between 0.72 and 1, each ring out of step with the next. Reduced motion holds it at
    // the top.
    const pulse = reducedMotion ? 1 : 0.86 + 0.14 * Math.sin(time * 4.2 + index * 1.7);
    core.material.opacity = opacity * pulse;
    glow.material.opacity = opacity * (quality.glow[0] + quality.glow[1] * pulse);
    ornaments.material.opacity = opacity * (quality.ornament[0] + quality.ornament[1] * pulse);

    const turn = reducedMotion ? 0 : time * this.speed;
    // The opacities above are set on each call; the costly placing is skipped when neither the
    // ground nor the turn has changed. Under reduced motion the turn stays 0, so a player at rest
    // costs nothing more.
    if (this.draped && turn === this.turn) return;
    // Separates the rings in height, so that overlapping glows don't share a plane.
    const lift = index * LIFT.perRing;
    // The bands don't turn, so they are draped only after a move; the ornaments below need new
    // heights whenever they turn.
    if (!this.draped) {
      drape(glow.geometry, heightAt, LIFT.glow + lift);
      drape(core.geometry, heightAt, LIFT.core + lift);
    }
    this.draped = true;
    this.turn = turn;
    placer.scale.setScalar(ORNAMENT_SIZE);
    for (let ornament = 0; ornament < ornaments.count; ornament++) {
      const angle = (ornament / ornaments.count) * FULL_TURN + turn;
      const x = Math.cos(angle) * radius;
      const z = Math.sin(angle) * radius;
      placer.position.set(x, heightAt(x, z) + LIFT.ornaments + lift, z);
      // Points the top of the outline outwards: at angle 0 the ornament sits on +x, and the
      // quarter turn back takes its top from -z to +x.
      placer.rotation.y = -Math.PI / 2 - angle;
      placer.updateMatrix();
      ornaments.setMatrixAt(ornament, placer.matrix);
    }
    ornaments.instanceMatrix.needsUpdate = true;
  }

  dispose(): void {
    // The ornaments' geometry is missing on purpose: all rings share it through the table, and it
    // has to outlive this one.
    for (const { geometry } of [this.core, this.glow]) geometry.dispose();
    for (const { material } of [this.core, this.glow, this.ornaments]) material.dispose();
    // Frees the instance buffers, not the shared geometry.
    this.ornaments.dispose();
    this.group.removeFromParent();
  }
}

/**
 * `setRings` decides what exists and how it looks, `sync` then places it each frame. The group
 * sits at the player's feet, and all heights inside it count from there.
 */
export class PlayerAuraRings implements PictureSystem {
  readonly group = new Group();
  /** As they were asked for last: a renderer that replaces this one takes them over. */
  rings: readonly AuraRing[] = [];
  private views: RingView[] = [];
  private signature = '';
  /** The top of the bridge or deck that he stands on; on bare ground the rings also reach downhill. */
  private support = Number.NEGATIVE_INFINITY;

  constructor(private readonly stage: Pick<Stage, 'scene' | 'seed' | 'profile' | 'compileGate'>) {
    this.group.name = 'player_aura_rings';
    this.group.visible = false;
    stage.scene.add(inCategory('vfx', this.group));
  }

  /** Only another list or another size builds anything; colour, opacity and visibility don't. */
  setRings(rings: readonly AuraRing[]): void {
    const { tier, bloom } = this.stage.profile;
    // Three decimals absorb tiny changes of scale. The order of the list is part of the key,
    // because a ring's index sets its radius and lift.
    const signature = rings.map(({ id, scale }) => `${id}:${scale.toFixed(3)}`).join('|');
    this.rings = rings;
    if (signature !== this.signature) {
      // Read only when something is built, so a changed tier alone doesn't rebuild the rings.
      // Tiers other than low and medium use the high set.
      const quality = QUALITY[tier === 'low' || tier === 'medium' ? tier : 'high'];
      this.signature = signature;
      for (const view of this.views) view.dispose();
      this.views = rings.map((ring, index) => new RingView(ring, index, quality));
      for (const view of this.views) this.group.add(view.group);
      // Now, or the first proc of a fight would wait for its shaders.
      this.stage.compileGate(this.group).catch(() => {});
    }
    // An equal signature means the same ids in the same order, so views and rings still match by
    // index.
    for (const [index, view] of this.views.entries()) view.show(rings[index], bloom);
    this.group.visible = rings.some(({ visible }) => visible);
  }

  sync(frame: Frame): void {
    const { group } = this;
    // While all rings are dark the position isn't followed; the comparison below catches up on the
    // first visible frame.
    if (!group.visible) return;
    const { focus } = frame;
    if (!group.position.equals(focus)) {
      group.position.copy(focus);
      const top = supportHeight(this.stage.seed, focus.x, focus.z, focus.y + FOOT_SLACK);
      // A support no higher than the ground is dropped. Kept as a floor, it would hold the rings
      // level where the slope falls away.
      this.support = top > groundHeight(focus.x, focus.z, this.stage.seed) ? top : Number.NEGATIVE_INFINITY;
      // Dark rings are marked too, so that they are draped afresh once they are lit.
      for (const view of this.views) view.draped = false;
    }
    for (const view of this.views) if (view.group.visible) view.update(frame, this.heightAt);
  }

  dispose(): void {
    for (const view of this.views) view.dispose();
    this.group.removeFromParent();
  }

  /** All from the player's feet. */
  private readonly heightAt: GroundAt = (x, z) => {
    // An arrow function, because it is handed to the views as a bare value and still needs `this`.
    const { position } = this.group;
    const ground = drapedHeight(position.x + x, position.z + z, this.stage.seed, position.y);
    return Math.max(ground, this.support) - position.y;
  };
}
