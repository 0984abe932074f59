// Domes that have fallen in at their crown, and the bright sky over them.

import { Color } from 'three';
import type { Point } from '../../../game/content/shared/geometry';
import { drawAt } from '../dressings';
import { UNDIMMED } from '../kitPlacements';
import { MASONRY, Stonework, type Triple } from '../stonework';
import type { Works } from '../works';

export interface Dome extends Point {
  /** Of the whole, and of what has fallen out of it. */
  radius: number;
  hole: number;
  rise: number;
  /** Between which walls it lies. */
  from: number;
  to: number;
}

/** Yards to where they begin. */
export const FOOT = 16;
const COURSES = 8;
const SKY = { height: 36, radius: 40, colour: new Color(0xcfe4e2) };

export function raiseDome({ cast, wallTint }: Works, wallX: number, dome: Dome): void {
  const { x, z, radius, hole, rise } = dome;
  const stone = new Stonework();
  const sectors = Math.round(2.6 * radius);
  const point = (turn: number, out: number): Triple => [
    x + out * Math.sin(turn),
    FOOT + rise * Math.sqrt(Math.max(0, 1 - (out / (radius + 0.5)) ** 2)),
    z + out * Math.cos(turn),
  ];
  const outside = (turn: number): Triple => {
    const [dx, dz] = [Math.sin(turn), Math.cos(turn)];
    const end = dz > 0 ? dome.to - z : z - dome.from;
    const reach = Math.min(wallX / Math.max(1e-6, Math.abs(dx)), end / Math.max(1e-6, Math.abs(dz)));
    return [x + dx * reach, FOOT, z + dz * reach];
  };
  const rim = (turn: number): Triple => [x + SKY.radius * Math.sin(turn), SKY.height, z + SKY.radius * Math.cos(turn)];
  for (let k = 0; k < sectors; k++) {
    const [from, to] = [(2 * Math.PI * k) / sectors, (2 * Math.PI * (k + 1)) / sectors];
    const isRib = k % 10 === 0;
    // Its inner courses have fallen, but for what the ribs still hold.
    const kept = 4.2 + 2.6 * drawAt(Math.floor(k / 3), 7.7) + drawAt(k, 1.3) + (isRib ? 3 : 0);
    for (let course = -1; course < COURSES && course <= kept; course++) {
      const [outer, inner] = [course, course + 1].map((step) => radius - ((radius - 0.75 * hole) * step) / COURSES);
      stone.face(
        course < 0
          ? [outside(to), outside(from), point(from, radius), point(to, radius)]
          : [point(to, outer), point(from, outer), point(from, inner), point(to, inner)],
        MASONRY,
        (isRib ? 0.8 : 0.45) * (0.85 + 0.3 * drawAt(course, 3.1 * k)) + 0.05 * Math.max(0, course),
      );
    }
    cast.face([rim(to), rim(from), [x, SKY.height, z]], SKY.colour, 'glow');
  }
  cast.lay(stone.mould(), { tint: wallTint, overhead: true, seenFrom: 'below', runOut: UNDIMMED });
}
