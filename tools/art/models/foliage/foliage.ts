// Trees, rocks and undergrowth as files. A tree holds a second, light copy of itself in the meshes named `…Far`.
import type { ArtRow } from '../../pipeline/artRow';
import { blossoms, leafCluster, needleBranch } from './leafPictures';
import { type Piece, writePlant } from './plantFile';
import { dead, oak, pine, twisted } from './trees';
import { bush, bushBlossoms, fern, mushrooms, rock } from './undergrowth';

/**
 * Describes each plant or rock as a row whose pieces are built only when make runs, so listing
 * them costs no modelling. Trees come in three variants of four kinds, and near and far copies
 * share one file.
 */
const row = (name: string, pieces: () => Piece[]): ArtRow => ({
  path: `/models/foliage/${name}.glb`,
  wave: 1,
  make: () => writePlant(pieces()),
});

const VARIANTS = [1, 2, 3];
const treeRows = Object.entries({ oak, pine, twisted, dead }).flatMap(([name, grow]) =>
  VARIANTS.map((variant) =>
    row(`${name}_${variant}`, () =>
      [false, true].flatMap((far) => {
        const { bark, leaves } = grow(variant, far);
        const pieces: Piece[] = [{ material: 'Bark', mesh: bark, far }];
        // Chosen by comparing the function itself, so a wrapped pine would get broad leaves.
        const picture = grow === pine ? needleBranch : leafCluster;
        // A tree without leaves gives only its bark, so no empty mesh is written.
        if (leaves) pieces.push({ material: 'Leaves', mesh: leaves, picture, far });
        return pieces;
      }),
    ),
  ),
);

export const rows: ArtRow[] = [
  ...treeRows,
  ...VARIANTS.map((variant) => row(`rock_${variant}`, () => [{ material: 'Rock', mesh: rock(variant) }])),
  row('bush_1', () => [{ material: 'Leaves', mesh: bush(), picture: leafCluster }]),
  row('bush_flowers_1', () => [
    { material: 'Leaves', mesh: bush(), picture: leafCluster },
    { material: 'Flowers', mesh: bushBlossoms(), picture: blossoms },
  ]),
  row('fern_1', () => [{ material: 'Fern', mesh: fern(1), picture: needleBranch }]),
  row('mushroom_1', () => [{ material: 'Mushroom', mesh: mushrooms() }]),
];
