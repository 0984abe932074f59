// Many of one thing in one draw call a part, of which any may fade: it then leaves the batch, and a single copy that can
// turn see-through stands in until the view is clear again.

import { type Frustum, Group, type InstancedMesh, Matrix4, Sphere, Vector3 } from 'three';
import { isInTheWay, type Obstacle, Occluder } from '../occluder';
import type { DressingFrame } from '../ownDressing';
import { boxOfPieces, instanceMatrices, meshOf, type TemplatePiece } from '../zoneFeature';

interface Instance extends Obstacle {
  index: number;
  place: Matrix4;
  ball: Sphere;
  inView: boolean;
  /** Made when it is first needed. */
  standIn?: Occluder;
}

/** Of an instance that isn't drawn. */
export const COLLAPSED = new Matrix4().makeScale(0, 0, 0);

export class FadingInstances {
  readonly group = new Group();
  readonly batches: InstancedMesh[];
  private readonly instances: Instance[];
  private shown: number;

  /** `unfading` are parts that can't turn see-through: they are gone while the rest is faded. `houses` go by place. */
  constructor(
    private readonly parts: readonly TemplatePiece[],
    places: readonly Matrix4[],
    unfading: readonly TemplatePiece[] = [],
    houses: readonly (Obstacle | undefined)[] = [],
  ) {
    this.batches = [...parts, ...unfading].map((part) => instanceMatrices(part, places));
    this.group.add(...this.batches);
    this.shown = places.length;
    for (const batch of this.batches) {
      batch.onBeforeShadow = () => {
        batch.count = places.length;
      };
      batch.onAfterShadow = () => {
        batch.count = this.shown;
      };
    }
    const box = boxOfPieces(parts);
    const ball = box.getBoundingSphere(new Sphere());
    this.instances = places.map((place, index) => {
      const middle = box.getCenter(new Vector3()).applyMatrix4(place);
      const half = box.getSize(new Vector3()).multiply(new Vector3().setFromMatrixScale(place)).multiplyScalar(0.5);
      const rot = Math.atan2(place.elements[8], place.elements[10]);
      return {
        index,
        place,
        footprint: { x: middle.x, z: middle.z, rot, hw: half.x, hd: half.z },
        topY: middle.y + half.y,
        house: houses[index],
        ball: ball.clone().applyMatrix4(place),
        inView: true,
      };
    });
  }

  update({ eye, subject, frustum, dt, reducedMotion }: DressingFrame): void {
    if (frustum) this.leaveOutUnseen(frustum);
    for (const instance of this.instances) {
      if (!instance.standIn?.body.visible) {
        if (!isInTheWay(instance, eye, subject)) continue;
        this.swap(instance, true);
      }
      const { standIn } = instance;
      standIn?.update(eye, subject, dt, reducedMotion);
      if (standIn?.alpha === 1 && !standIn.hidden) this.swap(instance, false);
    }
  }

  dispose(): void {
    for (const { standIn } of this.instances) standIn?.dispose();
  }

  /** They go to the end of the batch, where only the shadow pass finds them: a town's wall is never in view all round. */
  private leaveOutUnseen(frustum: Frustum): void {
    let changed = false;
    for (const instance of this.instances) {
      const inView = frustum.intersectsSphere(instance.ball);
      changed ||= inView !== instance.inView;
      instance.inView = inView;
    }
    if (!changed) return;
    let next = 0;
    for (const instance of this.instances) if (instance.inView) this.moveTo(next++, instance);
    this.shown = next;
    for (const instance of this.instances) if (!instance.inView) this.moveTo(next++, instance);
    for (const batch of this.batches) {
      batch.count = this.shown;
      batch.instanceMatrix.addUpdateRange(0, 16 * next);
      batch.instanceMatrix.needsUpdate = true;
    }
  }

  private moveTo(index: number, instance: Instance): void {
    instance.index = index;
    for (const batch of this.batches)
      batch.setMatrixAt(index, instance.standIn?.body.visible ? COLLAPSED : instance.place);
  }

  private swap(instance: Instance, fading: boolean): void {
    if (!instance.standIn) {
      const body = new Group().add(...this.parts.map(meshOf));
      body.matrixAutoUpdate = false;
      body.matrix.copy(instance.place);
      this.group.add(body);
      body.updateMatrixWorld(true);
      instance.standIn = new Occluder(body, instance.footprint, instance.topY, instance.house);
    }
    instance.standIn.body.visible = fading;
    for (const batch of this.batches) {
      batch.setMatrixAt(instance.index, fading ? COLLAPSED : instance.place);
      batch.instanceMatrix.addUpdateRange(16 * instance.index, 16);
      batch.instanceMatrix.needsUpdate = true;
    }
  }
}
