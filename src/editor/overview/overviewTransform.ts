import type { Point } from '../../game/content/shared/geometry';
import { clamp } from '../../game/content/shared/numbers';

export interface ScreenPoint {
  sx: number;
  sy: number;
}
export interface ScreenSize {
  width: number;
  height: number;
}

/** East is to the right, and z grows downwards. */
export class OverviewTransform {
  pxPerYard: number;

  constructor(
    readonly center: Point = { x: 0, z: 0 },
    zoom = 2,
    private readonly minZoom = 0.25,
    private readonly maxZoom = 16,
  ) {
    this.pxPerYard = this.limited(zoom);
  }

  worldToScreen({ x, z }: Point, { width, height }: ScreenSize): ScreenPoint {
    const { center, pxPerYard } = this;
    return { sx: width / 2 + (x - center.x) * pxPerYard, sy: height / 2 + (z - center.z) * pxPerYard };
  }

  screenToWorld({ sx, sy }: ScreenPoint, { width, height }: ScreenSize): Point {
    const { center, pxPerYard } = this;
    return { x: center.x + (sx - width / 2) / pxPerYard, z: center.z + (sy - height / 2) / pxPerYard };
  }

  panByPixels(dx: number, dy: number): void {
    this.center.x -= dx / this.pxPerYard;
    this.center.z -= dy / this.pxPerYard;
  }

  /** What lies under the pointer stays there. */
  zoomAt(at: ScreenPoint, factor: number, size: ScreenSize): void {
    const before = this.screenToWorld(at, size);
    this.pxPerYard = this.limited(this.pxPerYard * factor);
    const after = this.screenToWorld(at, size);
    this.center.x += before.x - after.x;
    this.center.z += before.z - after.z;
  }

  frame(min: Point, max: Point, { width, height }: ScreenSize, margin = 0.08): void {
    this.center.x = (min.x + max.x) / 2;
    this.center.z = (min.z + max.z) / 2;
    const usable = 1 - 2 * margin;
    const across = (width * usable) / Math.max(1, max.x - min.x);
    const along = (height * usable) / Math.max(1, max.z - min.z);
    this.pxPerYard = this.limited(Math.min(across, along));
  }

  private limited(zoom: number): number {
    return clamp(zoom, this.minZoom, this.maxZoom);
  }
}
