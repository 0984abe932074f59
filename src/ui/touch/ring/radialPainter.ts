import type { DomWriter } from '../../kit/createDomWriter';
import { byId } from '../../kit/elements';
import { DIRECTIONS, type Direction, type RingPlacement } from './gestureGeometry';

const px = (value: number) => `${Math.round(value)}px`;

/** Puts the petals of an open radial round its origin. What they show is their owner's. */
export class RadialPetalsPainter {
  readonly overlay;
  readonly cancel;
  readonly petals: readonly { direction: Direction; element: HTMLElement }[];

  constructor(
    private readonly writer: DomWriter,
    overlayId: string,
    cancelId: string,
  ) {
    this.overlay = byId(overlayId);
    this.cancel = byId(cancelId);
    const byDirection = new Map(
      [...this.overlay.querySelectorAll<HTMLElement>('[data-radial-dir]')].map((petal) => [
        petal.dataset.radialDir,
        petal,
      ]),
    );
    this.petals = DIRECTIONS.slice(1).map((direction) => ({
      direction,
      element: byDirection.get(direction) as HTMLElement,
    }));
  }

  paint(placement: RingPlacement | null, live: Direction | null, cancelLive: boolean): void {
    const { writer, overlay, cancel } = this;
    writer.toggleClass(overlay, 'open', placement !== null);
    if (!placement) return;
    const { originX, originY } = placement;
    writer.setStyleProp(overlay, '--x', px(originX));
    writer.setStyleProp(overlay, '--y', px(originY));
    writer.toggleClass(cancel, 'live', cancelLive);
    for (const [index, { direction, element }] of this.petals.entries()) {
      const { dx, dy } = placement.petals[index + 1];
      writer.setStyleProp(element, '--dx', px(dx));
      writer.setStyleProp(element, '--dy', px(dy));
      writer.toggleClass(element, 'live', direction === live);
    }
  }
}
