// Rings on the ground: where one clicked, and who is targeted.
// Each is a small cloth draped over the land, with the ring drawn on it by one shared shader.
import { Color, Group, Mesh, PlaneGeometry, ShaderMaterial, Vector3 } from 'three';
import type { Id } from '../../game/content/shared/constants';
import { distXZ, type Pos } from '../../game/content/shared/geometry';
import { clamp01 } from '../../game/content/shared/numbers';
import { drapedHeight, groundHeight } from '../../game/content/terrain/height';
import { landingHeight } from '../../game/sim/movement/ground';
import { isFoe } from '../../game/sim/pvp/opponents';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { disposeTree } from '../assets/materials';
import type { EntityView } from '../entityView';
import type { Frame } from '../stage';

const POOL_SIZE = 8;
const OVER_SPELLS = 10;
const LIFETIME = 0.6; // seconds
/** Yards from which a ring lies on planks, a crate or the water, and not on the slope beneath. */
const OFF_THE_LAND = 0.25;
const LIFT = 0.06; // yards
const COLOURS = { hostile: 0xff5f4f, plain: 0xffe9a8, friend: 0x6fcf5a, dead: 0xb8b8b8 };
/** Above the bloom's threshold, where there is bloom. */
const GLOW = 1.6;
/** A wider ring is four arcs and nothing within. Closed and filled, it would look like a place where a blow will fall. */
const WIDEST_DISC = 2; // yards

/** Yards by which a ring counts as nearer than it is: it shows over the grass, or over those who crowd its bearer. */
const PULL = { grass: 0.7, crowd: 6 };
/** So many bodies within so many yards hide a target's feet. */
const CROWD = { bodies: 5, yards: 5, opacity: 0.45 };
/** So many foes about him hide the player himself. His ring stays until few are left, and needs `fade` seconds to go. */
const HORDE = { foes: 4, stillFoes: 2, radius: 0.9, opacity: 0.7, fade: 0.3 };

const vertexShader = /* glsl */ `
varying vec2 vAt;
varying float vBehind;
uniform float uPull;
void main() {
  vAt = uv * 2.0 - 1.0;
  vBehind = dot(vAt, vec2(-modelViewMatrix[0].z, modelViewMatrix[2].z));
  vec3 seen = (modelViewMatrix * vec4(position, 1.0)).xyz;
  gl_Position = projectionMatrix * vec4(seen * max(0.5, 1.0 - uPull / length(seen)), 1.0);
}`;
const fragmentShader = /* glsl */ `
varying vec2 vAt;
varying float vBehind;
uniform vec3 uColor;
uniform vec3 uShape; // radius and thickness as shares of the cloth; 1 for a cross in the middle
uniform float uOpacity;
uniform bool uIsWide;
uniform bool uIsOpen;
void main() {
  float out1 = length(vAt), blur = fwidth(out1);
  float ring = 1.0 - smoothstep(0.5 * uShape.y - blur, 0.5 * uShape.y + blur, abs(out1 - uShape.x + uShape.y));
  if (uIsWide) ring *= smoothstep(0.0, 0.04, abs(fract(0.6366 * atan(vAt.y, vAt.x)) - 0.5) - 0.12);
  if (uIsOpen) ring *= 1.0 - smoothstep(0.35, 0.65, vBehind);
  float wash = uIsWide || uIsOpen ? 0.0 : 0.3 * pow(out1 / uShape.x, 3.0) * step(out1, uShape.x - uShape.y);
  float mark = uShape.z * step(min(abs(vAt.x), abs(vAt.y)), 0.045) * step(out1, 0.45 * uShape.x);
  gl_FragColor = vec4(uColor, uOpacity * max(max(ring, mark), wash));
  #include <tonemapping_fragment>
  #include <colorspace_fragment>
}`;

const place = new Vector3();

class Mark {
  elapsed = 0;
  readonly uniforms = {
    uColor: { value: new Color() },
    uShape: { value: new Vector3() },
    uOpacity: { value: 1 },
    uIsWide: { value: false },
    uIsOpen: { value: false },
    uPull: { value: PULL.grass },
  };
  readonly mesh: Mesh<PlaneGeometry, ShaderMaterial>;
  private radius = 0;
  private isLevel = false;

  constructor(
    private readonly cells: number,
    private readonly seed: number,
  ) {
    const shader = { name: 'ground-mark', uniforms: this.uniforms, vertexShader, fragmentShader };
    const material = new ShaderMaterial({
      ...shader,
      transparent: true,
      depthWrite: false,
    });
    this.mesh = new Mesh(new PlaneGeometry(2, 2, cells, cells), material);
    this.mesh.visible = this.mesh.frustumCulled = false;
  }

  /** `lift` is yards above the ground, on which the place is. */
  lay({ x, y, z }: Pos, radius: number, lift: number, colour: number, glow: number): void {
    const { mesh, cells } = this;
    mesh.visible = true;
    this.elapsed = 0;
    this.uniforms.uColor.value.setHex(colour).multiplyScalar(glow);
    this.uniforms.uShape.value.set(1, Math.min(0.12, 0.13 / radius), 0);
    this.uniforms.uIsWide.value = radius > WIDEST_DISC;
    const isLevel = lift > OFF_THE_LAND;
    const { position } = mesh;
    const moved = position.x !== x || position.z !== z || this.radius !== radius || this.isLevel !== isLevel;
    position.set(x, lift, z);
    this.radius = radius;
    this.isLevel = isLevel;
    if (!moved) return;
    const points = mesh.geometry.attributes.position;
    for (let point = 0; point < points.count; point++) {
      const dx = ((2 * (point % (cells + 1))) / cells - 1) * radius;
      const dz = ((2 * Math.floor(point / (cells + 1))) / cells - 1) * radius;
      points.setXYZ(point, dx, isLevel ? y : drapedHeight(x + dx, z + dz, this.seed, y), dz);
    }
    points.needsUpdate = true;
  }
}

export class GroundMarks {
  readonly group = new Group();
  private readonly clicks: Mark[];
  private readonly selection: Mark;
  /** The same ring, faintly, through whoever stands before it. */
  private readonly inCrowd: Mesh;
  /** Round the player's own feet, through whoever stands before him. */
  private readonly own: Mark;
  private readonly glow: number;
  private nextClick = 0;

  constructor(
    private readonly seed: number,
    lowGfx: boolean,
  ) {
    const mark = (cells: number): Mark => {
      const made = new Mark(cells, seed);
      this.group.add(made.mesh);
      return made;
    };
    this.clicks = Array.from({ length: POOL_SIZE }, () => mark(3));
    this.selection = mark(4);
    // After the spells, whose light would drown it where many fight on one spot.
    const { mesh, uniforms } = this.selection;
    const material = mesh.material.clone();
    material.uniforms = { ...uniforms, uPull: { value: PULL.crowd }, uOpacity: { value: CROWD.opacity } };
    this.inCrowd = new Mesh(mesh.geometry, material);
    this.inCrowd.frustumCulled = false;
    this.own = mark(4);
    this.own.uniforms.uPull.value = PULL.crowd;
    // Behind him, or it would run across his own legs.
    this.own.uniforms.uIsOpen.value = true;
    mesh.renderOrder = this.inCrowd.renderOrder = this.own.mesh.renderOrder = OVER_SPELLS;
    mesh.add(this.inCrowd);
    this.glow = lowGfx ? 1 : GLOW;
  }

  spawnClickMarker(x: number, z: number, hostile: boolean): void {
    const mark = this.clicks[this.nextClick++ % POOL_SIZE];
    place.set(x, groundHeight(x, z, this.seed), z);
    const standsOn = landingHeight(this.seed, x, z) - place.y;
    mark.lay(place, 0.9, standsOn + LIFT, hostile ? COLOURS.hostile : COLOURS.plain, this.glow);
    mark.uniforms.uShape.value.z = 1;
  }

  sync({ dt }: Frame, sim: GameWorld, views: ReadonlyMap<Id, EntityView>): void {
    for (const mark of this.clicks) age(mark, dt, 1, 0.55);
    const target = views.get(sim.player.targetId ?? -1);
    this.selection.mesh.visible = false;
    if (target?.visual && target.onScreen) {
      const { entity, visual } = target;
      const colour = entity.dead ? COLOURS.dead : isFoe(sim, entity) ? COLOURS.hostile : COLOURS.friend;
      layUnder(this.selection, target, visual.clickRadius + 0.35, colour);
      this.selection.uniforms.uOpacity.value = 0.85;
      this.inCrowd.visible = isCrowded(target, views.values());
    }
    this.syncOwn(dt, views.get(sim.playerId), views);
  }

  private syncOwn(dt: number, own: EntityView | undefined, views: ReadonlyMap<Id, EntityView>): void {
    const { mesh, uniforms } = this.own;
    const { foes, stillFoes, radius, opacity, fade } = HORDE;
    const isLost = own?.visual && !own.entity.dead && foesAbout(views.values()) >= (mesh.visible ? stillFoes : foes);
    const shown = mesh.visible ? uniforms.uOpacity.value / opacity : 0;
    const share = clamp01(shown + (isLost ? dt : -dt) / fade);
    mesh.visible = false;
    if (!own || share === 0) return;
    layUnder(this.own, own, radius, COLOURS.plain);
    uniforms.uOpacity.value = share * opacity;
  }

  dispose(): void {
    disposeTree(this.group);
  }
}

/** Where the body is drawn: a leap at its foe takes it yards from its view's place. */
function layUnder(mark: Mark, view: EntityView, radius: number, colour: number): void {
  const { group, liveScale, ground, motion, footwork } = view;
  const standsOn = motion.airborne ? 0 : group.position.y - ground;
  place.addVectors(group.position, footwork.offset).y = ground;
  mark.lay(place, radius * liveScale, standsOn + LIFT, colour, 1);
}

function foesAbout(views: Iterable<EntityView>): number {
  let foes = 0;
  for (const { isFoe, entity, distance } of views) if (isFoe && !entity.dead && distance < CROWD.yards) foes++;
  return foes;
}

function isCrowded(target: EntityView, views: Iterable<EntityView>): boolean {
  let bodies = 0;
  for (const { visual, onScreen, group } of views) {
    if (visual && onScreen && distXZ(group.position, target.group.position) < CROWD.yards) bodies++;
  }
  return bodies > CROWD.bodies;
}

/** The ring runs from one size to the other and fades. */
function age(mark: Mark, dt: number, from: number, to: number): void {
  if (!mark.mesh.visible) return;
  mark.elapsed += dt;
  const life = Math.min(1, mark.elapsed / LIFETIME);
  mark.mesh.visible = life < 1;
  mark.uniforms.uShape.value.x = to + (from - to) * (1 - life) ** 3;
  mark.uniforms.uOpacity.value = 1 - life * life;
}
