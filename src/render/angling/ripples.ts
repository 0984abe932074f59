import {
  AdditiveBlending,
  Color,
  Float32BufferAttribute,
  InstancedMesh,
  Matrix4,
  MeshBasicMaterial,
  RingGeometry,
} from 'three';
import type { Pos } from '../../game/content/shared/geometry';

/** `size` is the first ring's radius in yards; `strength` runs from 0 to 1. */
export type Splash = (x: number, z: number, size: number, strength: number) => void;

const RINGS = 24;
const LIFE = 1.3; // seconds
const GROWTH = 3.2; // times its first size
const ABOVE_WATER = 0.05; // yards
const NIGHT_DIMMING = 0.75;

/** How bright it is from its inner edge to its outer one: a low wave behind a high one, without hard edges. */
const SWELLS = [0, 0.35, 0, 0, 1, 0];
const SEGMENTS = 28;

function ringGeometry(): RingGeometry {
  const ring = new RingGeometry(0.62, 1, SEGMENTS, SWELLS.length - 1).rotateX(-Math.PI / 2);
  const light = SWELLS.flatMap((swell) => Array<number>(3 * (SEGMENTS + 1)).fill(swell));
  ring.setAttribute('color', new Float32BufferAttribute(light, 3));
  return ring;
}

const matrix = new Matrix4();
const glint = new Color();

/** Rings that widen and fade on the water. The oldest makes way for a new one. */
export class Ripples {
  readonly mesh = new InstancedMesh(
    ringGeometry(),
    new MeshBasicMaterial({
      transparent: true,
      vertexColors: true,
      depthWrite: false,
      blending: AdditiveBlending,
      fog: false,
    }),
    RINGS,
  );
  private readonly rings = Array.from({ length: RINGS }, () => ({ x: 0, y: 0, z: 0, size: 0, strength: 0, age: LIFE }));
  private next = 0;

  constructor() {
    this.mesh.frustumCulled = false;
    // After the water, which is transparent too.
    this.mesh.renderOrder = 5;
    this.mesh.setColorAt(0, glint);
  }

  add(at: Pos, size: number, strength: number): void {
    const ring = Object.assign(this.rings[this.next++ % RINGS], at);
    ring.size = size;
    ring.strength = strength;
    ring.age = 0;
  }

  update(dt: number, nightAmount: number): void {
    const { mesh } = this;
    mesh.count = 0;
    for (const ring of this.rings) {
      ring.age += dt;
      if (ring.age >= LIFE) continue;
      const left = 1 - ring.age / LIFE;
      const radius = ring.size * (GROWTH - (GROWTH - 1) * left * left);
      mesh.setMatrixAt(
        mesh.count,
        matrix.makeScale(radius, 1, radius).setPosition(ring.x, ring.y + ABOVE_WATER, ring.z),
      );
      mesh.setColorAt(mesh.count++, glint.setScalar(ring.strength * left * left * (1 - NIGHT_DIMMING * nightAmount)));
    }
    mesh.visible = mesh.instanceMatrix.needsUpdate = mesh.count > 0;
    if (mesh.visible && mesh.instanceColor) mesh.instanceColor.needsUpdate = true;
  }
}
