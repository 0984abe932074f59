// In which order solid things are drawn. By material the driver has the least to change between two calls; from front to
// back the card paints the fewest pixels that something nearer covers again.
import type { RenderItem, WebGLRenderer } from 'three';
import type { Point } from '../../game/content/shared/geometry';

export interface OpaqueSortPolicyInput {
  /** Of the last frame, with its shadows. */
  drawCalls: number;
  elapsedSeconds: number;
  /** What the camera looks at. */
  focusX: number;
  focusZ: number;
  previousFocusX: number;
  previousFocusZ: number;
}

/** Up to so many calls the page's thread bears the changes of material; it gives up where there are clearly more. */
const FEW_CALLS = 700;
const MANY_CALLS = 850;
/** A square with people coming and going must not make it waver. */
const HOLD_SECONDS = 2;
const ELSEWHERE = 40; // yards in one frame: another place, whose number of calls says nothing of the last one's

export class OpaqueSortPolicy {
  private frontToBack = false;
  private heldSeconds = HOLD_SECONDS;

  /** Whether solid things should be drawn from front to back. */
  decide(input: OpaqueSortPolicyInput): boolean {
    this.heldSeconds += input.elapsedSeconds;
    const moved = Math.hypot(input.focusX - input.previousFocusX, input.focusZ - input.previousFocusZ);
    if (moved > ELSEWHERE) this.heldSeconds = HOLD_SECONDS;
    const wanted = input.drawCalls <= (this.frontToBack ? MANY_CALLS : FEW_CALLS);
    if (wanted === this.frontToBack || this.heldSeconds < HOLD_SECONDS) return this.frontToBack;
    this.heldSeconds = 0;
    this.frontToBack = wanted;
    return wanted;
  }
}

/** What a thing says of its own place in the order still comes first. */
export const frontToBackOrder = (a: RenderItem, b: RenderItem): number =>
  a.groupOrder - b.groupOrder || a.renderOrder - b.renderOrder || a.z - b.z || a.id - b.id;

export class OpaqueDrawOrder {
  private readonly policy = new OpaqueSortPolicy();
  private readonly opaqueSortPolicyInput: OpaqueSortPolicyInput = {
    drawCalls: 0,
    elapsedSeconds: 0,
    focusX: 0,
    focusZ: 0,
    previousFocusX: 0,
    previousFocusZ: 0,
  };
  private frontToBack = false;

  constructor(private readonly webgl: Pick<WebGLRenderer, 'setOpaqueSort'>) {}

  /** Before each frame is drawn. */
  updateOpaqueDrawOrder(dt: number, drawCalls: number, { x, z }: Point): void {
    const { opaqueSortPolicyInput: input } = this;
    input.drawCalls = drawCalls;
    input.elapsedSeconds = dt;
    input.focusX = x;
    input.focusZ = z;
    const frontToBack = this.policy.decide(input);
    input.previousFocusX = x;
    input.previousFocusZ = z;
    if (frontToBack === this.frontToBack) return;
    this.frontToBack = frontToBack;
    this.webgl.setOpaqueSort(frontToBack ? frontToBackOrder : null);
  }
}
