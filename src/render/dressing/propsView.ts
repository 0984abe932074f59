import { Box3, Group, type Object3D } from 'three';
import type { Point } from '../../game/content/shared/geometry';
import { smoothstep } from '../../game/content/shared/numbers';
import type { Steps } from '../../game/content/shared/steps';
import { runInSlices, yieldToMain } from '../pacing/gpuWorkQueue';
import {
  type FarBakeCell,
  farBakeProps,
  holdFarBakeCell,
  mergeStaticMeshes,
  setFarBakeCellMode,
} from './merging/farBake';
import { FarShape } from './merging/farShape';
import { type Footprint, isFadedAt, Occluder } from './occluder';
import type { DressingFrame, DressingView } from './ownDressing';

/** Beyond the camera's longest reach nothing can hide the player. Both forms of a cell look the same. */
const FAR_FROM = 36; // yards
/** Crates, crops and headstones are a few pixels by then. */
const SMALL_THINGS_UNTIL = 130;
const SMALL_COARSER_FROM = [50, 85];
/** They sink this deep over their last yards, since a whole field that goes at once catches the eye. */
const SINKING = { depth: 2.5, over: 30 };
const ARRIVAL = 0.4; // seconds
const SPIN = 0.35; // radians a second

/** The props of a zone: culled by distance, merged where they can be, and faded where they hide the player. */
export class PropsView implements DressingView {
  readonly group = Object.assign(new Group(), { name: 'worldProps' });
  private readonly small = new Group();
  private readonly registrations: Occluder[] = [];
  private readonly spinners: { sails: Object3D; mill: Point }[] = [];
  private cells: FarBakeCell[] = [];
  private isShaping = false;
  /** Seconds since it began to come in pieces. */
  private age = Infinity;
  private batches: { mesh: Object3D; bounds: Box3; shape: FarShape }[] = [];

  /** For what never hides anybody. */
  addStatic(body: Object3D): void {
    this.small.add(body);
  }

  registerProp(body: Object3D, footprint: Footprint, topY: number): void {
    this.group.add(body);
    this.registrations.push(new Occluder(body, footprint, topY));
  }

  /** They turn round their own z axis, and go when the mill fades. */
  addSpinner(sails: Object3D, mill: Point): void {
    this.group.add(sails);
    this.spinners.push({ sails, mill });
  }

  /** Once, when all props are in. */
  *bake(): Steps {
    this.batches = (yield* mergeStaticMeshes(this.small)).map((mesh) => ({
      mesh,
      bounds: new Box3().setFromObject(mesh),
      shape: new FarShape(mesh, SMALL_COARSER_FROM),
    }));
    for (const { mesh } of this.batches) this.group.add(mesh);
    this.small.clear();
    this.cells = yield* farBakeProps(this.group, this.registrations);
    this.group.traverse((object) => {
      object.matrixAutoUpdate = this.spinners.some(({ sails }) => sails === object);
    });
  }

  comeInPieces(): void {
    this.age = 0;
  }

  update({ eye, subject, cullFar, dt, reducedMotion }: DressingFrame): void {
    this.age += dt;
    const due = (this.age / ARRIVAL) * (this.batches.length + this.cells.length);
    let place = 0;
    for (const { mesh, bounds, shape } of this.batches) {
      const distance = bounds.distanceToPoint(eye);
      const sunk = smoothstep(SMALL_THINGS_UNTIL - SINKING.over, SMALL_THINGS_UNTIL, distance);
      mesh.visible = place++ < due && sunk < 1 && distance < cullFar;
      if (mesh.visible) this.shape(shape, distance);
      if (mesh.position.y === -sunk * SINKING.depth) continue;
      mesh.position.y = -sunk * SINKING.depth;
      mesh.updateMatrix();
    }
    for (const cell of this.cells) {
      holdFarBakeCell(cell, place++ >= due);
      if (cell.held) continue;
      const distance = cell.bounds.distanceToPoint(eye);
      if (distance < cullFar) for (const shape of cell.shapes) this.shape(shape, distance);
      setFarBakeCellMode(cell, distance > FAR_FROM, distance < cullFar);
      if (!cell.farMode) for (const hideable of cell.hideables) hideable.update(eye, subject, dt, reducedMotion);
    }
    for (const { sails, mill } of this.spinners) {
      sails.visible = sails.position.distanceTo(eye) < cullFar && !isFadedAt(mill.x, mill.z);
      if (!reducedMotion) sails.rotation.z -= SPIN * dt;
    }
  }

  /** A missing one is made between the frames, and one after another. */
  private shape(shape: FarShape, distance: number): void {
    if (shape.show(distance) || this.isShaping) return;
    this.isShaping = true;
    void yieldToMain()
      .then(() => runInSlices(shape.makeFor(distance), 'zone:far-shape'))
      .catch(console.error)
      .finally(() => {
        this.isShaping = false;
      });
  }

  dispose(): void {
    for (const registration of this.registrations) registration.dispose();
    for (const shape of [...this.batches, ...this.cells].flatMap((part) =>
      'shape' in part ? part.shape : part.shapes,
    ))
      shape.dispose();
  }
}
