import type { BufferGeometry, Mesh } from 'three';
import { materialsOf } from '../../assets/materials';
import { coarsen, withoutStrays } from '../../characters/coarseGeometry';
import { isGlowing } from '../zoneFeature';

/** Of each yard of distance, in yards: about two pixels. Triangles of that size may go. */
const GRAIN_SHARE = 1 / 430;

/** A merged mesh that has fewer triangles from afar. They are worked out when it is first seen from there. */
export class FarShape {
  private readonly shapes: BufferGeometry[];

  constructor(
    private readonly mesh: Mesh,
    /** Yards, ascending. From each on it has a simpler shape. */
    private readonly steps: readonly number[],
  ) {
    this.shapes = [mesh.geometry];
  }

  /** Answers whether a shape had to be made, which may take some milliseconds: one a frame is enough. */
  show(distance: number, mayMake: boolean): boolean {
    const { mesh, steps, shapes } = this;
    let step = 0;
    while (step < steps.length && distance > steps[step]) step++;
    const makes = mayMake && !shapes[step];
    if (makes) shapes[step] = this.shapeFor(steps[step - 1]);
    mesh.geometry = shapes[step] ?? shapes[0];
    return makes;
  }

  dispose(): void {
    for (const shape of this.shapes) shape?.dispose();
  }

  private shapeFor(distance: number): BufferGeometry {
    const [whole] = this.shapes;
    // A lit pane is seen from any distance.
    return isGlowing(materialsOf(this.mesh)[0]) ? whole : withoutStrays(coarsen(whole, distance * GRAIN_SHARE));
  }
}
