/*
 * Draws dark round smudges at given points, as instances of one flat plane sharing a generated
 * texture. A round of drawing runs begin, then push for each shadow, then commit: begin restarts
 * the slot counter, push fills slots in call order, and commit hands the count to the mesh. Slots
 * remember their values between rounds, so an unchanged shadow in an unchanged slot costs only a
 * comparison.
 */
import {
  DataTexture,
  DynamicDrawUsage,
  InstancedMesh,
  LinearFilter,
  MathUtils,
  Matrix4,
  MeshBasicMaterial,
  PlaneGeometry,
} from 'three';

export interface BlobShadow {
  visible: boolean;
  x: number;
  y: number;
  z: number;
  scale: number;
}

const CAPACITY = 64;
const RADIUS = 0.55; // yards
const OPACITY = 0.8;
const TEXTURE_SIZE = 64;

const placement = new Matrix4();

/**
 * `out` is 0 at the centre and 1 at the middle of an edge; 0.875 gives 0.175. Corners reach about
 * 1.41, where the line would fall below zero, hence the clamp.
 */
function smudgeAlpha(out: number): number {
  if (out < 0.4) return 0.55;
  return out < 0.75
    ? MathUtils.mapLinear(out, 0.4, 0.75, 0.55, 0.35)
    : Math.max(0, MathUtils.mapLinear(out, 0.75, 1, 0.35, 0));
}

function smudgeTexture(): DataTexture {
  const pixels = new Uint8Array(TEXTURE_SIZE ** 2 * 4);
  const middle = (TEXTURE_SIZE - 1) / 2;
  for (let i = 0; i < TEXTURE_SIZE ** 2; i++) {
    const out = Math.hypot((i % TEXTURE_SIZE) - middle, Math.floor(i / TEXTURE_SIZE) - middle) / middle;
    pixels.set([10, 8, 5, Math.round(smudgeAlpha(out) * 255)], i * 4);
  }
  const texture = new DataTexture(pixels, TEXTURE_SIZE, TEXTURE_SIZE);
  return Object.assign(texture, { magFilter: LinearFilter, minFilter: LinearFilter, needsUpdate: true });
}

/** Soft contact shadows where there is no shadow map: one draw call, uploaded only when somebody moved. */
export class BlobShadowBatch {
  readonly mesh: InstancedMesh<PlaneGeometry, MeshBasicMaterial>;
  /** x, y, z and scale of each slot as last written. */
  private readonly written = new Float64Array(CAPACITY * 4).fill(Number.NaN);
  private count = 0;
  private dirty = false;

  constructor() {
    const material = new MeshBasicMaterial({
      map: smudgeTexture(),
      // The smudge's own brown is lighter than the ground of a rainy night.
      color: 0x000000,
      transparent: true,
      opacity: OPACITY,
      depthWrite: false,
      polygonOffset: true,
      polygonOffsetFactor: -1,
      polygonOffsetUnits: -1,
    });
    this.mesh = new InstancedMesh(new PlaneGeometry(RADIUS * 2, RADIUS * 2).rotateX(-Math.PI / 2), material, CAPACITY);
    // Culling is off because the instances are spread about and move, while three.js keeps bounds
    // it has once computed.
    Object.assign(this.mesh, {
      name: 'character-blob-shadows',
      frustumCulled: false,
      renderOrder: 1,
      count: 0,
      visible: false,
    });
    this.mesh.instanceMatrix.setUsage(DynamicDrawUsage);
  }

  begin(): void {
    this.count = 0;
    this.dirty = false;
  }

  push({ visible, x, y, z, scale }: BlobShadow): void {
    // A hidden shadow takes no slot, so those after it move down one; past 64 they are dropped.
    if (!visible || this.count >= CAPACITY) return;
    const slot = this.count++;
    const { written } = this;
    const at = slot * 4;
    // The initial NaN equals nothing, so a slot's first push is written. Doubles keep the numbers
    // exact; rounded to floats, most fractions would never match again.
    if (written[at] === x && written[at + 1] === y && written[at + 2] === z && written[at + 3] === scale) return;
    written[at] = x;
    written[at + 1] = y;
    written[at + 2] = z;
    written[at + 3] = scale;
    this.mesh.setMatrixAt(slot, placement.makeScale(scale, scale, scale).setPosition(x, y, z));
    this.dirty = true;
  }

  commit(): void {
    // Set even when nothing is dirty: if the last shadow leaves, no matrix changes but the count
    // does.
    this.mesh.count = this.count;
    this.mesh.visible = this.count > 0;
    if (this.dirty) this.mesh.instanceMatrix.needsUpdate = true;
  }

  dispose(): void {
    this.mesh.removeFromParent();
    this.mesh.geometry.dispose();
    // Disposing of a material does not free its texture.
    this.mesh.material.map?.dispose();
    this.mesh.material.dispose();
    this.mesh.dispose();
  }
}
