import type { Camera, Vector3 } from 'three';
import type { Point, Pos } from '../../../../game/content/shared/geometry';
import { Cloth, GROUND_LIFT } from '../../draw/drape';
import { ShapeBatch, type Taper, vectors } from '../../draw/shapeBatch';
import type { VfxUniforms } from '../../draw/vfxMaterial';
import type { GroundAt } from '../../host';
import { type Picture, showPictures } from './pictures';
import type { Place } from './place';

const CLOTHS = 64;
/** Yards over the land from which on one stands on a deck or a roof. */
export const OFF_THE_LAND = 0.6;
const ends = vectors(2);
const [corner] = vectors(1);

export const EVEN: Taper = () => 1;

/** Sigils in the air: on a square in any position, or along a line. */
export class AirPictures extends ShapeBatch<Picture> {
  constructor(uniforms: VfxUniforms, camera: Camera) {
    super('vfx-show-air', 8192, 6, uniforms, camera, showPictures);
  }

  /** From -1 to 1 in the place's x-y plane. */
  card(place: Place, pull = 0): void {
    if (!this.grid(1, 1, pull)) return;
    for (let k = 0; k < 4; k++) {
      const u = k & 1 ? 1 : -1;
      const v = k & 2 ? 1 : -1;
      const { x, y, z } = place.point(corner, u, v);
      this.vertex(x, y, z, u, v);
    }
  }

  line(from: Vector3, to: Vector3, width: number, pull = 0): void {
    ends[0].copy(from);
    ends[1].copy(to);
    this.strip(ends, 2, width, EVEN, pull);
  }
}

/** Sigils on the land. What lies where it lay a frame ago finds its cloth again, with the heights in it. */
export class GroundPictures extends ShapeBatch<Picture> {
  private readonly cloths: Cloth[];
  private readonly usedAt = new Float64Array(CLOTHS);
  private uses = 0;

  constructor(
    uniforms: VfxUniforms,
    camera: Camera,
    private readonly groundAt: GroundAt,
  ) {
    super('vfx-show-ground', 16_384, 2.5, uniforms, camera, showPictures);
    this.cloths = Array.from({ length: CLOTHS }, () => new Cloth(groundAt));
  }

  drape({ x, z }: Point, radius: number, spin = 0): void {
    const { cloths, usedAt } = this;
    let best = 0;
    for (let k = 0; k < CLOTHS; k++) {
      const found = cloths[k].x === x && cloths[k].z === z && cloths[k].radius === radius;
      if (found || usedAt[k] < usedAt[best]) best = k;
      if (found) break;
    }
    usedAt[best] = ++this.uses;
    cloths[best].lay(x, z, radius).draw(this, spin);
  }

  /** Round somebody's feet: on a bridge it lies level with them, and not in the river below. */
  underfoot(feet: Pos, radius: number, spin = 0): void {
    const { x, y, z } = feet;
    if (y - this.groundAt(x, z) < OFF_THE_LAND) {
      this.drape(feet, radius, spin);
      return;
    }
    if (!this.grid(1, 1, 0)) return;
    const cos = Math.cos(spin);
    const sin = Math.sin(spin);
    for (let k = 0; k < 4; k++) {
      const u = k & 1 ? 1 : -1;
      const v = k & 2 ? 1 : -1;
      this.vertex(x + radius * u, y + GROUND_LIFT, z + radius * v, u * cos - v * sin, u * sin + v * cos);
    }
  }
}
