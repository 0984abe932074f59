import type { ScreenBox } from './plateCrowd';

/** Measuring forces a layout, and the interface seldom moves. */
const MEASURE_SECONDS = 0.5;

/** Where the parts of the page that are marked `data-covers-world` lie over a layer. */
export class InterfaceCover {
  readonly boxes: ScreenBox[] = [];
  private measureAt = 0;

  constructor(private readonly layer: HTMLElement) {}

  update(time: number): void {
    if (time < this.measureAt) return;
    this.measureAt = time + MEASURE_SECONDS;
    const origin = this.layer.getBoundingClientRect();
    this.boxes.length = 0;
    for (const part of document.querySelectorAll('[data-covers-world]')) {
      const { left, bottom, width, height } = part.getBoundingClientRect();
      if (width > 0 && height > 0)
        this.boxes.push({ sx: left + width / 2 - origin.left, sy: bottom - origin.top, width, height });
    }
  }
}
