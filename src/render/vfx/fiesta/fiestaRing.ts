// The wall of light that closes in on a Fiesta, and the gems that lie within it.
import {
  AdditiveBlending,
  BackSide,
  BufferAttribute,
  type BufferGeometry,
  CylinderGeometry,
  DoubleSide,
  Group,
  IcosahedronGeometry,
  Mesh,
  MeshBasicMaterial,
  NormalBlending,
  type Scene,
} from 'three';
import { mergeGeometries } from 'three/addons/utils/BufferGeometryUtils.js';
import { groundHeight } from '../../../game/content/terrain/height';
import type { FiestaMatchView } from '../../../game/sim/world/views';
import { inCategory } from '../../measuring/renderCategory';

type Powerup = FiestaMatchView['powerups'][number];

/** Yards. The floor lies `lift` below the wall's middle, and its foot is seen from outside too. */
const RING = { color: 0xff3df0, height: 8, segments: 48, lift: 3, foot: 0.5 };
const GEM_RADIUS = 0.8;

const glowing = (color: number, opacity: number) =>
  new MeshBasicMaterial({
    color,
    opacity,
    transparent: true,
    depthWrite: false,
    blending: AdditiveBlending,
    side: DoubleSide,
    forceSinglePass: true,
    fog: false,
  });

/**
 * Bright where it stands on the floor, and nothing at its top: one must see who is behind it. Only its inner face is drawn,
 * so that the colour of danger lies on what burns alone, from wherever one looks.
 */
function wallGeometry(): BufferGeometry {
  const { height, segments, lift, foot } = RING;
  const inner = new CylinderGeometry(1, 1, height, segments, 1, true);
  const buried = height / 2 - lift;
  const outer = new CylinderGeometry(1, 1, buried + foot, segments, 1, true);
  // Mirrored, it turns its face outward.
  outer.translate(0, (buried + foot - height) / 2, 0).scale(-1, 1, 1);
  const wall = mergeGeometries([inner, outer]);
  const { position } = wall.attributes;
  const colors = new Float32Array(position.count * 3);
  for (let vertex = 0; vertex < position.count; vertex++)
    colors.fill(position.getY(vertex) < 0 ? 1 : 0, 3 * vertex, 3 * vertex + 3);
  wall.setAttribute('color', new BufferAttribute(colors, 3));
  return wall;
}

export class FiestaRing {
  private readonly group = new Group();
  private readonly wall = new Mesh(wallGeometry(), glowing(RING.color, 0.3));
  private readonly gem = new IcosahedronGeometry(GEM_RADIUS, 0);
  private readonly gems = new Map<number, Mesh<IcosahedronGeometry, MeshBasicMaterial>>();
  private time = 0;

  constructor(
    private readonly scene: Scene,
    private readonly seed: number,
  ) {
    this.group.name = 'fiesta';
    Object.assign(this.wall.material, { vertexColors: true, side: BackSide });
    this.group.add(this.wall);
    scene.add(inCategory('vfx', this.group));
  }

  update(view: FiestaMatchView | null, dt: number): void {
    this.time += dt;
    this.group.visible = view !== null;
    if (!view) return;
    const { cx, cz, radius } = view.ring;
    this.wall.position.set(cx, groundHeight(cx, cz, this.seed) + RING.lift, cz);
    this.wall.scale.set(radius, 1, radius);
    this.wall.rotation.y += 0.35 * dt;
    this.wall.material.opacity = 0.24 + 0.08 * Math.sin(4 * this.time);
    for (const powerup of view.powerups) this.float(powerup, dt);
    if (this.gems.size === view.powerups.length) return;
    for (const [id, gem] of this.gems) {
      if (view.powerups.some((powerup) => powerup.id === id)) continue;
      this.group.remove(gem);
      gem.material.dispose();
      this.gems.delete(id);
    }
  }

  private float({ id, x, z, state, frac, color }: Powerup, dt: number): void {
    let gem = this.gems.get(id);
    if (!gem) {
      gem = new Mesh(this.gem, glowing(color, 0.9));
      // Added to a bright floor every colour would be white.
      gem.material.blending = NormalBlending;
      this.gems.set(id, gem);
      this.group.add(gem);
    }
    const forms = state === 'spawning';
    const lift = forms ? 0.7 : 1.1 + 0.25 * Math.sin(2 * this.time + id);
    gem.position.set(x, groundHeight(x, z, this.seed) + lift, z);
    gem.scale.setScalar(forms ? 0.25 + 0.85 * frac : 1);
    gem.material.opacity = forms ? 0.3 + 0.4 * Math.abs(Math.sin(9 * this.time)) : 0.9;
    gem.rotation.y += 1.6 * dt;
  }

  dispose(): void {
    this.scene.remove(this.group);
    this.wall.geometry.dispose();
    this.wall.material.dispose();
    this.gem.dispose();
    for (const { material } of this.gems.values()) material.dispose();
  }
}
