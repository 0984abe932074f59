import {
  BoxGeometry,
  BufferAttribute,
  BufferGeometry,
  CatmullRomCurve3,
  LatheGeometry,
  SphereGeometry,
  Vector2,
  Vector3,
} from 'three';
import { clamp01, FULL_TURN } from '../../../../src/game/content/shared/numbers';
import { type Coat, coated, type Mesh, type Triple } from './mesh';

/** A surface over the unit square. */
export function sheet(columns: number, rows: number, placeAt: (u: number, v: number) => Triple, coat: Coat): Mesh {
  const positions = new Float32Array((columns + 1) * (rows + 1) * 3);
  const indices = new Uint32Array(columns * rows * 6);
  for (let row = 0; row <= rows; row++) {
    for (let column = 0; column <= columns; column++) {
      const corner = row * (columns + 1) + column;
      const above = corner + columns + 1;
      positions.set(placeAt(column / columns, row / rows), corner * 3);
      if (row < rows && column < columns)
        indices.set([corner, above, corner + 1, corner + 1, above, above + 1], (row * columns + column) * 6);
    }
  }
  const geometry = new BufferGeometry().setAttribute('position', new BufferAttribute(positions, 3));
  return coated(geometry.setIndex(new BufferAttribute(indices, 1)), coat);
}

/** A limb, a pole or a flame, bent smoothly through knots of [x, y, z, radius]. */
export function tube(coat: Coat, ...knots: Triple[]): Mesh {
  const spine = new CatmullRomCurve3(knots.map(([x, y, z]) => new Vector3(x, y, z)));
  const girth = new CatmullRomCurve3(knots.map(([, , , radius], at) => new Vector3(at, radius, 0)));
  const steps = knots.length * 4;
  const aside = new Vector3(0.1, 0.05, 1);
  // One more ring at each end, drawn together, closes it.
  return sheet(
    8,
    steps + 2,
    (u, v) => {
      const ring = Math.round(v * (steps + 2)) - 1;
      const along = clamp01(ring / steps);
      const radius = girth.getPoint(along).y;
      const ahead = spine.getTangent(along);
      if (ring < 0 || ring > steps)
        return spine
          .getPoint(along)
          .addScaledVector(ahead, Math.sign(ring) * radius * 0.6)
          .toArray();
      const out = ahead
        .clone()
        .cross(aside)
        .setLength(radius)
        .applyAxisAngle(ahead, u * FULL_TURN);
      return spine.getPoint(along).add(out).toArray();
    },
    coat,
  );
}

export const ball = (coat: Coat, [x, y, z]: Triple, radius: number, tallness = 1): Mesh =>
  coated(new SphereGeometry(radius, 12, 9).scale(1, tallness, 1).translate(x, y, z), coat);

/** Stands on its place. */
export const box = (coat: Coat, [x, y, z]: Triple, [width, height, depth]: Triple, lean = 0): Mesh =>
  coated(
    new BoxGeometry(width, height, depth)
      .translate(0, height / 2, 0)
      .rotateZ(lean)
      .translate(x, y, z),
    coat,
  );

/** Turned on a lathe through rings of [radius, height], with flat sides. */
export const turned = (coat: Coat, [x, y, z]: Triple, sides: number, ...rings: Triple[]): Mesh =>
  coated(
    new LatheGeometry(
      rings.map(([radius, height]) => new Vector2(radius, height)),
      sides,
    )
      .translate(x, y, z)
      .toNonIndexed(),
    coat,
  );
