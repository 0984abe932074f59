import { AdditiveBlending, DoubleSide, Group, Mesh, MeshBasicMaterial, type Object3D, PlaneGeometry } from 'three';
import { ridingLessonAnchor } from '../../game/content/riding/course';

export type GroundHeight = (x: number, z: number) => number;

const BASE_COLOR = 0xd9962e;
const INNER_COLOR = 0xffe9a8;
const RIM = 0.8; // yards

function glowingSquare(size: number, y: number, color: number): Mesh<PlaneGeometry, MeshBasicMaterial> {
  const glow = { color, transparent: true, blending: AdditiveBlending, depthWrite: false };
  const seenFrom = { side: DoubleSide, forceSinglePass: true };
  const square = new Mesh(
    new PlaneGeometry(size, size).rotateX(-Math.PI / 2),
    new MeshBasicMaterial({ ...glow, ...seenFrom }),
  );
  square.position.y = y;
  return square;
}

/** The square that pulses where a race can be started. */
export class RidingLessonPad {
  private readonly group = new Group();
  private readonly base = glowingSquare(ridingLessonAnchor.size, 0.06, BASE_COLOR);
  private readonly inner = glowingSquare(ridingLessonAnchor.size - RIM, 0.09, INNER_COLOR);

  constructor(parent: Object3D, groundAt: GroundHeight) {
    const { x, z } = ridingLessonAnchor;
    this.group.position.set(x, groundAt(x, z), z);
    this.group.visible = false;
    this.group.renderOrder = 3;
    parent.add(this.group.add(this.base, this.inner));
  }

  update(visible: boolean, time: number): void {
    this.group.visible = visible;
    if (!visible) return;
    const pulse = 0.5 + 0.5 * Math.sin(3.4 * time);
    this.base.material.opacity = 0.35 + 0.22 * pulse;
    this.inner.material.opacity = 0.18 + 0.22 * pulse;
    this.inner.scale.setScalar(0.96 + 0.04 * pulse);
  }
}
