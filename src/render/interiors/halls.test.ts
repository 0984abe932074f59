import { expect, it } from 'vitest';
import { distXZ, type Point } from '../../game/content/shared/geometry';
import { WALL_FACE, wallPiecesOf } from './halls';

it('shows no sky where a corner juts into the hall', () => {
  const waist = [-1, 1].flatMap((side) =>
    [-20, 0, 20].map((z): Point => ({ x: side * (z === 0 ? 9 : 14), z: side * z })),
  );
  const faces = wallPiecesOf(waist).map(({ x, z, yaw, length }) =>
    [-1, 1].map((end): Point => {
      const along = (end * length) / 2;
      return {
        x: x + WALL_FACE * Math.sin(yaw) + along * Math.cos(yaw),
        z: z + WALL_FACE * Math.cos(yaw) - along * Math.sin(yaw),
      };
    }),
  );
  const ends = faces.flat().filter(({ z }) => Math.abs(z) < 2);
  expect(ends).toHaveLength(4);
  for (const end of ends) expect(ends.filter((other) => distXZ(end, other) < 0.01)).toHaveLength(2);
});
