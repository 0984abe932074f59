import type { BufferGeometry, Mesh } from 'three';
import type { Steps } from '../../../game/content/shared/steps';
import { materialsOf } from '../../assets/materials';
import { coarsenInSteps, withoutStrays } from '../../characters/coarseGeometry';
import { isGlowing } from '../zoneFeature';
import { isLeafy, thinLeaves } from './thinLeaves';

/** Of each yard of distance, in yards: about two pixels. Triangles of that size may go. */
const GRAIN_SHARE = 1 / 430;
/** At twice as many yards every second leaf may go, and so on. */
const ALL_LEAVES_UNTIL = 60;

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

  /** Answers whether it has the shape for that distance. Until that is made, the whole one stands in. */
  show(distance: number): boolean {
    const { mesh, shapes } = this;
    const own = shapes[this.stepAt(distance)];
    mesh.geometry = own ?? shapes[0];
    return own !== undefined;
  }

  *makeFor(distance: number): Steps {
    const { mesh, shapes, steps } = this;
    const step = this.stepAt(distance);
    if (shapes[step]) return;
    // It stays where no other can be made, or every frame would try again.
    shapes[step] = shapes[0];
    // A lit pane is seen from any distance.
    const [material] = materialsOf(mesh);
    if (isGlowing(material)) return;
    const from = steps[step - 1];
    if (!isLeafy(material)) shapes[step] = yield* withoutStrays(yield* coarsenInSteps(shapes[0], from * GRAIN_SHARE));
    else if (from > ALL_LEAVES_UNTIL) shapes[step] = yield* thinLeaves(shapes[0], from / ALL_LEAVES_UNTIL);
  }

  dispose(): void {
    for (const shape of this.shapes) shape?.dispose();
  }

  private stepAt(distance: number): number {
    let step = 0;
    while (step < this.steps.length && distance > this.steps[step]) step++;
    return step;
  }
}
