/*
 * Packs the pieces of a plant into one binary glTF. Each piece becomes a node of its own in a
 * single scene, with one mesh, while materials are shared by name and all numbers go into one
 * buffer.
 */
import { Document, NodeIO, VertexLayout } from '@gltf-transform/core';
import type { PlantMesh } from './plantMesh';

export interface Piece {
  material: 'Bark' | 'Leaves' | 'Flowers' | 'Fern' | 'Mushroom' | 'Rock' | 'Ice';
  mesh: PlantMesh;
  picture?: () => Uint8Array;
  far?: boolean;
}

export function writePlant(pieces: Piece[]): Promise<Uint8Array> {
  const document = new Document();
  const buffer = document.createBuffer();
  const scene = document.createScene();
  const floats = (type: 'VEC2' | 'VEC3' | 'VEC4', values: number[]) =>
    document.createAccessor().setType(type).setArray(new Float32Array(values)).setBuffer(buffer);
  // The first piece of a name settles its material. Later ones get the same, and their own
  // `picture` is never called, so pieces that share a name must agree on it.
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
    // Indices are stored in 16 bits, so one piece can hold at most 65,536 vertices; a higher index
    // would wrap round to a wrong corner.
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
