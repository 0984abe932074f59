// Trees, rocks and undergrowth as files. A tree holds a second, light copy of itself in the meshes named `…Far`.
import { Document, NodeIO, VertexLayout } from '@gltf-transform/core';
import type { ArtRow } from '../../pipeline/artRow';
import { blossoms, leafCluster, needleBranch } from './leafPictures';
import type { PlantMesh } from './plantMesh';
import { dead, oak, pine, twisted } from './trees';
import { bush, bushBlossoms, fern, mushrooms, rock } from './undergrowth';

interface Piece {
  material: 'Bark' | 'Leaves' | 'Flowers' | 'Fern' | 'Mushroom' | 'Rock';
  mesh: PlantMesh;
  picture?: () => Uint8Array;
  far?: boolean;
}

function writePlant(pieces: Piece[]): Promise<Uint8Array> {
  const document = new Document();
  const buffer = document.createBuffer();
  const scene = document.createScene();
  const floats = (type: 'VEC2' | 'VEC3' | 'VEC4', values: number[]) =>
    document.createAccessor().setType(type).setArray(new Float32Array(values)).setBuffer(buffer);
  const materialFor = ({ material: name, picture }: Piece) => {
    const known = document
      .getRoot()
      .listMaterials()
      .find((material) => material.getName() === name);
    if (known) return known;
    const material = document.createMaterial(name).setMetallicFactor(0).setRoughnessFactor(0.85);
    if (!picture) return material;
    const texture = document.createTexture(name).setImage(picture()).setMimeType('image/png');
    return material.setBaseColorTexture(texture).setAlphaMode('MASK').setAlphaCutoff(0.4).setDoubleSided(true);
  };
  for (const piece of pieces) {
    const { mesh } = piece;
    const primitive = document
      .createPrimitive()
      .setAttribute('POSITION', floats('VEC3', mesh.positions))
      .setAttribute('NORMAL', floats('VEC3', mesh.normals))
      .setAttribute('COLOR_0', floats('VEC4', mesh.colours))
      .setIndices(document.createAccessor().setArray(new Uint16Array(mesh.indices)).setBuffer(buffer))
      .setMaterial(materialFor(piece));
    if (piece.picture) primitive.setAttribute('TEXCOORD_0', floats('VEC2', mesh.uvs));
    const name = piece.material + (piece.far ? 'Far' : '');
    scene.addChild(document.createNode(name).setMesh(document.createMesh(name).addPrimitive(primitive)));
  }
  return new NodeIO().setVertexLayout(VertexLayout.SEPARATE).writeBinary(document);
}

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
        const picture = grow === pine ? needleBranch : leafCluster;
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
