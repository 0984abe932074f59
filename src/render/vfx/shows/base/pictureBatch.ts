/*
 * Two batches draw the same set of sigils, one in the air and one on the land. A caller picks the
 * sigil and its colour with `brush`, then gives the shape that carries it. In the air that is a
 * flat square or a strip between two points; on the ground it is a cloth that `ClothPress` lays
 * and draws into the batch. The scratch vectors are shared, so their contents hold only within a
 * call.
 */
import type { Camera, Vector3 } from 'three';
import type { Point, Pos } from '../../../../game/content/shared/geometry';
import { onTheGround } from '../../draw/bodiesInSight';
import { ClothPress } from '../../draw/drape';
import { ShapeBatch, type Taper, vectors } from '../../draw/shapeBatch';
import type { VfxUniforms } from '../../draw/vfxMaterial';
import type { GroundAt } from '../../host';
import { type Picture, showPictures } from './pictures';
import type { Place } from './place';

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
    // When the batch grants no grid, no vertex may be written.
    if (!this.grid(1, 1, pull)) return;
    for (let k = 0; k < 4; k++) {
      // The low bit of k picks the side and the next the height: (-1,-1), (1,-1), (-1,1), (1,1).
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

/** Sigils on the land. */
export class GroundPictures extends ShapeBatch<Picture> {
  private readonly cloths: ClothPress;

  constructor(uniforms: VfxUniforms, camera: Camera, groundAt: GroundAt) {
    super('vfx-show-ground', 16_384, 2.5, onTheGround(uniforms), camera, showPictures);
    this.cloths = new ClothPress(groundAt);
  }

  drape({ x, z }: Point, radius: number, spin = 0, from?: number): void {
    this.cloths.lay(x, z, radius, from).draw(this, spin);
  }

  /** Round somebody's feet, on whatever he stands. */
  underfoot(feet: Pos, radius: number, spin = 0): void {
    // Passes the height of the feet on as `from`, which a plain `drape` may leave out.
    this.drape(feet, radius, spin, feet.y);
  }
}
